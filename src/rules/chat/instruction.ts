import { SUPPORTED_LANGUAGES, type LanguageCode } from '@/constants/languages';
import type { CustomIntimacyBehaviors } from '@/rules/characters/intimacyBehaviors';
import { getPresetTagTitleKey } from '@/rules/characters/presetTags';
import type { ConversationMode } from '@/rules/characters/sessionCharacter';
import { hasNsfwTags } from '@/rules/home/adultTags';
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
  generateNsfwSpecialBehaviors,
  type ExpressionMode,
  type ToneTexts,
} from '@/rules/relationship/tone';
import type { ContentVerdict } from '@/rules/safety/contentPolicy';
import { speaksOfRomance } from '@/rules/safety/romanceSigns';

import { DEFAULT_SPEECH, type SpeechCharacteristics } from './chatSettings';
import { generateCurrentTimeSection } from './currentTime';
import type { InstructionTexts } from './instructionTexts';
import { withoutTrialTags } from './trial';
import { generateUserProfileSection } from './userProfileSection';

export interface SystemInstructionParams {
  speakerName: string;
  personalityText: string;
  characteristics?: SpeechCharacteristics;
  /** 0 (stranger) to 5 (soulmate). */
  intimacyLevel: number;
  /** What the character may be to this user. It holds over everything else here. */
  verdict: ContentVerdict;
  /** The user's profile in one line. */
  userProfile?: string;
  interests?: readonly string[];
  tags?: readonly string[];
  /** Only while the expression mode is on. */
  expressionEnhancement?: ExpressionMode;
  aiResponseLanguage?: string;
  customIntimacyBehaviors?: CustomIntimacyBehaviors;
  currentTime?: Date;
  conversationMode?: ConversationMode;
  gender?: string;
  japaneseLearningLevel?: string;
  deviceLanguage?: string;
}

/** Gives a text in the language of the app, and a key without one as it is. */
type Translate = (key: string) => string;

export const getInstructionLanguage = (language: string = 'ja'): LanguageCode =>
  SUPPORTED_LANGUAGES.find((code) => code === language) ?? 'en';

/** Names and texts of users are put in as they are, whatever signs they hold. */
export const fill = (text: string, values: Record<string, string>) =>
  text.replace(/\{\{(\w+)\}\}/g, (_, name: string) => values[name] ?? '');

const list = ({ separator }: InstructionTexts, items: readonly string[]) => items.join(separator);

/** What differs from the way in which everybody speaks who was given no way of their own. */
function describeSpeech(
  texts: InstructionTexts,
  speech: SpeechCharacteristics | undefined,
  { romance }: ContentVerdict,
  translate: Translate,
): string {
  const items = Object.entries(speech ?? {})
    .filter(([group, option]) => option && option !== DEFAULT_SPEECH[group as keyof SpeechCharacteristics])
    .filter(([, option]) => romance || !speaksOfRomance(option))
    .map(([group, option]) => {
      const title = `speakers.speechCharacteristics.${group}.title`;
      const label = `speakers.speechCharacteristics.${group}.options.${option}`;
      const name = translate(label);
      return `${translate(title)}: ${name === label ? option : name}`;
    });
  return items.length ? fill(texts.speech, { items: list(texts, items) }) : '';
}

function describeStyle(
  texts: InstructionTexts,
  tone: ToneTexts,
  language: LanguageCode,
  { intimacyLevel, verdict, expressionEnhancement, customIntimacyBehaviors }: SystemInstructionParams,
  translate: Translate,
): string[] {
  const { style, friendship } = texts;
  const keepInMind = (phrase: string) =>
    style.asksAlready && phrase.includes(style.asksAlready)
      ? `${phrase}。`
      : fill(style.keepInMind, { phrase });
  const number = (lines: string[]) => lines.map((line, index) => `${index + 1}. ${line}`);

  const expression = findExpressionLevel(expressionEnhancement, verdict);
  const own = findCustomBehaviors(tone, intimacyLevel, language, verdict, customIntimacyBehaviors);
  if (!expression && own?.length) return number(own.map(keepInMind));

  const friend = stepOf(friendship, intimacyLevel);
  const usual = verdict.romance ? getIntimacyLevelSpeechCharacteristics(translate, intimacyLevel) : friend;
  const words = { ...(tone.expressionWords[expression - 1] ?? usual) };
  const special = expression
    ? ''
    : verdict.romance || own
      ? generateIntimacySpecialBehaviors(tone, intimacyLevel, language, verdict, customIntimacyBehaviors)
      : list(texts, friend.behaviors);
  return number([
    fill(style.tone, words),
    fill(style.emotions, words),
    fill(style.attitude, words),
    ...(special ? [keepInMind(special)] : []),
  ]);
}

/** As whom a model was told to speak: the user may have renamed the character. */
export function findToldName({ identity }: InstructionTexts, instruction: string): string | undefined {
  const [before, after] = identity.split('{{name}}') as [string, string];
  const start = instruction.indexOf(before);
  const end = start < 0 ? -1 : instruction.indexOf(after, start + before.length);
  return end < 0 ? undefined : instruction.slice(start + before.length, end);
}

/** For requests that bring no instruction of their own. */
export const buildShortInstruction = (
  { directive, identity, guidelines, sending }: InstructionTexts,
  { name, personality, occupation }: { name: string; personality: string; occupation: string },
  isSplit: boolean,
): string =>
  [
    directive,
    fill(identity, { name }),
    occupation,
    personality,
    guidelines.length.talk,
    isSplit && sending.line,
  ]
    .filter(Boolean)
    .join('\n');

/** All that a character is told before it answers. The caller adds the rule that ends every instruction. */
export function buildSystemInstruction(
  texts: InstructionTexts,
  tone: ToneTexts,
  params: SystemInstructionParams,
  translate: Translate,
): string {
  const { verdict, userProfile, gender, conversationMode = 'real-conversation' } = params;
  const { guidelines, sending } = texts;
  const isStory = conversationMode === 'novel-style';
  const language = getInstructionLanguage(params.aiResponseLanguage);

  const interests = (params.interests ?? []).map((interest) => {
    const key = `profile.interests.options.${interest}`;
    const title = translate(key);
    return title === key ? interest : title;
  });
  const tags = withoutTrialTags(params.tags)
    .filter((tag) => verdict.mature || !hasNsfwTags([tag]))
    .filter((tag) => verdict.romance || !speaksOfRomance(tag))
    .map((tag) => {
      const key = getPresetTagTitleKey(tag);
      return key ? translate(key) : tag;
    });
  const tolerance = calculateNsfwTolerance(params.intimacyLevel, params.expressionEnhancement, verdict);

  const sections: string[][] = [
    [texts.directive],
    [
      fill(texts.identity, { name: params.speakerName }),
      params.personalityText,
      ...[describeSpeech(texts, params.characteristics, verdict, translate)].filter(Boolean),
    ],
    gender ? [gender === 'male' || gender === 'female' ? texts.gender[gender] : texts.gender.other] : [],
    params.currentTime ? [generateCurrentTimeSection(params.currentTime, language)] : [],
    [generateUserProfileSection(userProfile, language)],
    [
      `# ${guidelines.title}`,
      userProfile ? guidelines.withProfile : guidelines.flexible,
      guidelines.fun,
      isStory ? guidelines.length.story : guidelines.length.talk,
      isStory ? guidelines.narration : guidelines.noNarration,
    ],
    texts.roleRules.map((rule) => `- ${rule}`),
    conversationMode === 'real-conversation' ? [`# ${sending.title}`, sending.line] : [],
    [`# ${texts.style.title}`, ...describeStyle(texts, tone, language, params, translate)],
    [
      `# ${texts.expressionTitle}`,
      // To a friend nothing is said of what would be allowed to others.
      ...(verdict.romance
        ? [generateNsfwInstructions(tone, tolerance), generateNsfwSpecialBehaviors(tone, tolerance)]
        : [texts.friendsOnly]),
    ],
    interests.length ? [fill(texts.interests, { items: list(texts, interests) })] : [],
    tags.length ? [fill(texts.tags, { items: list(texts, tags) })] : [],
  ];
  return sections
    .map((lines) => lines.join('\n'))
    .filter(Boolean)
    .join('\n\n')
    .trim();
}
