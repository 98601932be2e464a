import { SUPPORTED_LANGUAGES, type LanguageCode } from '@/constants/languages';
import { describeCharacter, findOwnSpeech } from '@/rules/characters/describeCharacter';
import type { SessionSettings } from '@/rules/characters/sessionCharacter';
import {
  findCustomBehaviors,
  generateIntimacySpecialBehaviors,
  stepOf,
} from '@/rules/relationship/behaviors';
import { getIntimacyLevelSpeechCharacteristics } from '@/rules/relationship/levelTexts';
import {
  calculateNsfwTolerance,
  findExpressionLevel,
  generateNsfwInstructions,
  type ExpressionMode,
  type ToneTexts,
} from '@/rules/relationship/tone';
import type { ContentVerdict } from '@/rules/safety/contentPolicy';
import type { Language } from '@/rules/shared/language';

import type { SpeechCharacteristics } from './chatSettings';
import type { InstructionTexts } from './instructionTexts';
import type { ChatModel } from './models';
import { generateUserProfileSection } from './userProfileSection';

export interface SystemInstructionParams {
  /** The character as the user knows it. */
  settings: SessionSettings;
  /** 0 (stranger) to 5 (soulmate). */
  intimacyLevel: number;
  /** What the character may be to this user. It holds over everything else here. */
  verdict: ContentVerdict;
  /** The user's profile in one line. */
  userProfile?: string;
  /** Only while the expression mode is on. */
  expressionEnhancement?: ExpressionMode;
  /** The chosen style of the chat. */
  aiModel: ChatModel;
  /** The user's first talk ends with this reply. */
  isParting?: boolean;
}

export const getInstructionLanguage = (language: string = 'ja'): LanguageCode =>
  SUPPORTED_LANGUAGES.find((code) => code === language) ?? 'en';

/** Names and texts of users are put in as they are, whatever signs they hold. */
export const fill = (text: string, values: Record<string, string>) =>
  text.replace(/\{\{(\w+)\}\}/g, (_, name: string) => values[name] ?? '');

function describeStyle(
  texts: InstructionTexts,
  tone: ToneTexts,
  { code, translate }: Language,
  { settings, intimacyLevel, verdict, expressionEnhancement }: SystemInstructionParams,
): string[] {
  const { style, friendship } = texts;
  const keepInMind = (phrase: string) =>
    style.asksAlready && phrase.includes(style.asksAlready)
      ? `${phrase}。`
      : fill(style.keepInMind, { phrase });

  const custom = settings.customIntimacyBehaviors;
  const expression = findExpressionLevel(expressionEnhancement, verdict);
  const own = findCustomBehaviors(tone, intimacyLevel, code, verdict, custom);
  if (!expression && own?.length) return own.map(keepInMind);

  const friend = stepOf(friendship, intimacyLevel);
  const usual = verdict.romance
    ? getIntimacyLevelSpeechCharacteristics((key) => translate(key) ?? '', intimacyLevel)
    : friend;
  const words = { ...(tone.expressionWords[expression - 1] ?? usual) };
  const special = expression
    ? ''
    : verdict.romance || own
      ? generateIntimacySpecialBehaviors(tone, intimacyLevel, code, verdict, custom)
      : friend.behaviors.join(texts.separator);
  // Its own way of speaking stands in the description, and stays whatever the two have become.
  const speaks = (...groups: (keyof SpeechCharacteristics)[]) =>
    !expression && findOwnSpeech(settings, verdict).some(([group]) => groups.includes(group));
  return [
    speaks('speechLevel', 'characterTone') ? '' : fill(style.tone, words),
    speaks('emotionalExpression') ? '' : fill(style.emotions, words),
    fill(style.attitude, words),
    special && keepInMind(special),
  ].filter(Boolean);
}

/**
 * All that a character is told of itself, of the user and of their talk. The caller adds what holds over it: that a
 * friend stays one, and the rule that ends every instruction.
 */
export function buildSystemInstruction(
  texts: InstructionTexts,
  tone: ToneTexts,
  language: Language,
  params: SystemInstructionParams,
): string {
  const { settings, verdict, userProfile, intimacyLevel, expressionEnhancement, aiModel } = params;
  const { conversationMode = 'real-conversation' } = settings;
  const { guidelines, sending, roleRules } = texts;
  const isStory = conversationMode === 'novel-style';
  const rules = [
    guidelines.fun,
    isStory ? guidelines.length.story : guidelines.length.talk,
    ...roleRules,
    isStory ? guidelines.narration : guidelines.noNarration,
  ];
  const style = [...describeStyle(texts, tone, language, params), texts.chatStyles[aiModel]];
  const tolerance = calculateNsfwTolerance(intimacyLevel, expressionEnhancement, verdict);

  const sections = [
    texts.directive,
    `${texts.identity}\n${describeCharacter(settings, verdict, language)}`,
    generateUserProfileSection(userProfile, language.code),
    [`# ${guidelines.title}`, ...rules.map((rule) => `- ${rule}`)].join('\n'),
    conversationMode === 'real-conversation' && `# ${sending.title}\n${sending.line}`,
    [`# ${texts.style.title}`, ...style.map((line, index) => `${index + 1}. ${line}`)].join('\n'),
    verdict.romance && `# ${texts.expressionTitle}\n${generateNsfwInstructions(tone, tolerance)}`,
    params.isParting && texts.notes.parting,
  ];
  return sections.filter(Boolean).join('\n\n');
}
