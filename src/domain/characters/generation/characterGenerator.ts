import { loadCharacterTexts } from '@/content/characterInstructions';
import {
  buildGenderConsistencyDirective,
  CHARACTER_OUTPUT_FORMAT_INSTRUCTION,
  getJapaneseLearningAddition,
} from '@/content/characterInstructions/additions';
import {
  buildReferencePrompt,
  buildSystemInstruction,
  buildUserPrompt,
} from '@/content/characterInstructions/builder';
import { prependDefaultImageStyle } from '@/content/characterInstructions/imageStyle';
import type { CharacterTexts } from '@/content/characterInstructions/texts';
import { YOUNG_READER_NOTE } from '@/content/safetyBan';
import { resolveDeviceLanguage } from '@/i18n/deviceLanguage';
import { getAuth } from '@/platform/firebase/auth';
import type { ConversationMode } from '@/rules/characters/sessionCharacter';
import { assertAgeRule, breaksAgeRule, CHARACTER_REFUSED } from '@/rules/safety/ageRule';
import { isDeclaredMinor } from '@/rules/safety/contentPolicy';
import { isOwnerChanged } from '@/services/account/accountOwner';
import { generateJsonWithQwen } from '@/services/characters/generation/generateJson';
import { readProfileAge } from '@/services/safety/profileAge';
import { logger } from '@/services/shared/logger';

import {
  buildDirectionContext,
  localizeAgeGroup,
  localizeOccupation,
  localizePersonality,
  localizeTone,
  type CharacterDirection,
} from './direction';

export type CharacterGender = 'female' | 'male' | 'other';

export interface GeneratedCharacterProfile {
  name: string;
  personality: string;
  openingDialogue: string;
  avatarPrompt: string;
  /** The one that was asked for, whatever the AI said. */
  gender: CharacterGender;
  /** Every generated character is an adult; who stores it stores this too. */
  ageGroup: AdultAgeGroup;
}

/** The quick creation's answers. An occupation may be the user's own words. */
export interface CharacterVisionInput {
  gender: CharacterGender;
  conversationMode: ConversationMode;
  appearance: string;
  personality: string;
  relationship: string;
  ageGroup?: string;
  occupation?: string;
  personalityType?: string;
  tone?: string;
}

type AdultAgeGroup = 'college' | 'adult' | 'senior';

const toAdultAgeGroup = (ageGroup?: string): AdultAgeGroup =>
  ageGroup === 'college' || ageGroup === 'senior' ? ageGroup : 'adult';

const GENERATION_FAILED = 'error.character.generationFailed';

const FIELDS = {
  name: 'error.character.invalidName',
  personality: 'error.character.invalidPersonality',
  openingDialogue: 'error.character.invalidOpeningLine',
  avatarPrompt: 'error.character.invalidAvatarPrompt',
} as const;

const MODE_LABELS = {
  'real-conversation': 'realConversation',
  'novel-style': 'novelStyle',
  rpg: 'rpg',
  'japanese-learning': 'japaneseLearning',
} as const;

/** Names the mode and the shape of its opening line. */
const getModeContext = (texts: CharacterTexts, mode: ConversationMode): string =>
  texts.request.modes[MODE_LABELS[mode] ?? 'realConversation'];

/** The answers of the quick creation as one text, the way a user would write it down. */
function composeVisionText(
  { request }: CharacterTexts,
  language: string,
  input: CharacterVisionInput,
): string {
  const labels = request.vision;
  const occupation = input.occupation?.trim();
  const profile = [
    [labels.ageGroup, input.ageGroup && localizeAgeGroup(input.ageGroup, language)],
    [labels.occupation, occupation && localizeOccupation(occupation, language)],
    [labels.personalityType, input.personalityType && localizePersonality(input.personalityType, language)],
    [labels.speechTone, input.tone && localizeTone(input.tone, language)],
  ]
    .filter(([, value]) => value)
    .map(([label, value]) => `${label}: ${value}`);
  const block = (heading: string, text: string) => `【${heading}】\n${text}`;
  return [
    ...(profile.length ? [block(labels.profile, profile.join('\n'))] : []),
    block(labels.appearance, input.appearance.trim()),
    block(labels.personality, input.personality.trim()),
    block(labels.relationship, input.relationship.trim()),
    labels.supplement,
    ...(input.conversationMode === 'japanese-learning' ? [] : [labels.greetingFormat]),
  ].join('\n\n');
}

function parseProfile(
  json: string,
): Pick<GeneratedCharacterProfile, 'name' | 'personality' | 'openingDialogue' | 'avatarPrompt'> {
  let reply;
  try {
    reply = JSON.parse(json);
  } catch {
    throw new Error('error.character.parseFailed', { cause: json });
  }
  for (const [field, code] of Object.entries(FIELDS)) {
    if (typeof reply[field] !== 'string' || !reply[field]) throw new Error(code);
  }
  return { ...reply, avatarPrompt: prependDefaultImageStyle(reply.avatarPrompt) };
}

type Wanted = Pick<CharacterVisionInput, 'gender' | 'conversationMode' | 'ageGroup'>;

/** Has the AI invent a whole character in the device's language. It takes no points and stores nothing. */
export class AICharacterGenerator {
  /** From the options that the user has picked. */
  generateAllSettings(
    gender: CharacterGender,
    conversationMode: ConversationMode,
    direction?: CharacterDirection,
  ): Promise<GeneratedCharacterProfile> {
    const wanted = { gender, conversationMode, ageGroup: direction?.ageGroup };
    return this.generate(wanted, {}, (texts, form) =>
      buildUserPrompt(texts, form, buildDirectionContext(direction)),
    );
  }

  /** From a text in which the user describes the character. */
  generateFromReferenceText(
    referenceText: string,
    gender: CharacterGender,
    conversationMode: ConversationMode,
  ): Promise<GeneratedCharacterProfile> {
    return this.generate({ gender, conversationMode }, { referenceText }, (texts, form) =>
      buildReferencePrompt(texts, form, referenceText),
    );
  }

  /** From the quick creation's answers. */
  generateFromVision(input: CharacterVisionInput): Promise<GeneratedCharacterProfile> {
    return this.generate(input, input, (texts, form, language) =>
      buildReferencePrompt(texts, form, composeVisionText(texts, language, input)),
    );
  }

  private async generate(
    { gender, conversationMode, ageGroup }: Wanted,
    words: object,
    buildMessage: (
      texts: CharacterTexts,
      form: Parameters<typeof buildUserPrompt>[1],
      language: string,
    ) => string,
  ): Promise<GeneratedCharacterProfile> {
    try {
      const userAge = await readProfileAge(getAuth().currentUser?.uid ?? '');
      assertAgeRule(words, userAge);
      const language = resolveDeviceLanguage();
      const texts = await loadCharacterTexts(language);
      const form = {
        gender,
        mode: getModeContext(texts, conversationMode),
        addition: getJapaneseLearningAddition(language, conversationMode),
      };
      const json = await generateJsonWithQwen({
        systemInstruction:
          buildSystemInstruction(texts, conversationMode) +
          CHARACTER_OUTPUT_FORMAT_INSTRUCTION +
          buildGenderConsistencyDirective(gender) +
          (isDeclaredMinor(String(userAge)) ? `\n\n${YOUNG_READER_NOTE}` : ''),
        message: buildMessage(texts, form, language),
        language,
      });
      const profile = parseProfile(json);
      if (breaksAgeRule(profile, userAge)) throw new Error('error.character.ageRule');
      return { ...profile, gender, ageGroup: toAdultAgeGroup(ageGroup) };
    } catch (error) {
      if (isOwnerChanged(error)) throw error;
      const reason = error instanceof Error ? error.message : '';
      logger.error(reason, error);
      throw new Error(reason === CHARACTER_REFUSED ? reason : GENERATION_FAILED);
    }
  }
}

let generator: AICharacterGenerator | undefined;

export const getAICharacterGenerator = (): AICharacterGenerator => (generator ??= new AICharacterGenerator());
