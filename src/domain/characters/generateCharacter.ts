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
import i18n from '@/i18n';
import { resolveDeviceLanguage } from '@/i18n/deviceLanguage';
import { isStorageFailure } from '@/platform/storageFailure';
import {
  buildDirectionContext,
  localizeAgeGroup,
  localizeOccupation,
  localizePersonality,
  localizeTone,
  type CharacterDirection,
} from '@/rules/characters/direction';
import type { CharacterAnswers } from '@/rules/characters/functions';
import { MODE_NAMES, type ConversationMode } from '@/rules/characters/sessionCharacter';
import { isInsufficientPoints } from '@/rules/points/insufficientPoints';
import { assertAgeRule, breaksAgeRule, CHARACTER_REFUSED } from '@/rules/safety/ageRule';
import { isAdultUser } from '@/rules/safety/contentPolicy';
import { isOwnerChanged, type AccountScope } from '@/services/account/accountScope';
import { generateJsonWithQwen } from '@/services/characters/generateJson';
import { readStoredPolicyUser } from '@/services/safety/storedPolicyUser';
import { logger } from '@/services/shared/logger';
import { translateKnown } from '@/services/voices/names';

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
interface CharacterVision {
  appearance: string;
  personality: string;
  relationship: string;
  ageGroup?: string;
  occupation?: string;
  personalityType?: string;
  tone?: string;
}

/** From the options that the user has picked, from a text that describes the character, or from the quick creation. */
export type GenerateCharacterInput = {
  gender: CharacterGender;
  conversationMode: ConversationMode;
  /** Of an adventure. */
  rpgGenre?: string;
  storySetting?: string;
  /** Whoever asks again with the same id gets the same character, and pays once. */
  requestId?: string;
} & ({ direction?: CharacterDirection } | { referenceText: string } | CharacterVision);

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

/** Names the mode and the shape of its opening line. */
const getModeContext = (texts: CharacterTexts, mode: ConversationMode): string =>
  texts.request.modes[MODE_NAMES[mode] ?? 'realConversation'];

const block = (heading: string, text: string) => `【${heading}】\n${text}`;

/** The adventure that the opening line begins. */
function describeAdventure({ conversationMode, rpgGenre, storySetting }: GenerateCharacterInput): string[] {
  if (conversationMode !== 'rpg') return [];
  const genre = rpgGenre && (translateKnown(`rpg.genres.${rpgGenre}.name`) ?? rpgGenre);
  const story = storySetting?.trim();
  return [
    ...(genre ? [block(i18n.t('character.rpg.genre'), genre)] : []),
    ...(story ? [block(i18n.t('character.rpg.storySetting.label'), story)] : []),
  ];
}

/** The answers of the quick creation as one text, the way a user would write it down. */
function composeVisionText(
  { request }: CharacterTexts,
  language: string,
  input: CharacterVision & GenerateCharacterInput,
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
  return [
    ...(profile.length ? [block(labels.profile, profile.join('\n'))] : []),
    block(labels.appearance, input.appearance.trim()),
    block(labels.personality, input.personality.trim()),
    block(labels.relationship, input.relationship.trim()),
    ...describeAdventure(input),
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

function buildMessage(texts: CharacterTexts, language: string, input: GenerateCharacterInput): string {
  const form = {
    gender: input.gender,
    mode: getModeContext(texts, input.conversationMode),
    addition: getJapaneseLearningAddition(language, input.conversationMode),
  };
  if ('referenceText' in input) return buildReferencePrompt(texts, form, input.referenceText);
  if ('appearance' in input) {
    return buildReferencePrompt(texts, form, composeVisionText(texts, language, input));
  }
  const direction = buildDirectionContext(input.direction ?? {}, language);
  return buildUserPrompt(texts, form, [direction, ...describeAdventure(input)].join('\n\n'));
}

/** What the message says in prose. */
function answersOf(given: GenerateCharacterInput): CharacterAnswers {
  const { requestId: _, ...input } = given;
  if ('referenceText' in input) {
    const { referenceText, ...asked } = input;
    return { ...asked, personality: referenceText };
  }
  if ('appearance' in input) return input;
  const { direction, ...asked } = input;
  return { ...asked, ...direction };
}

function ageGroupOf(input: GenerateCharacterInput): string | undefined {
  if ('referenceText' in input) return undefined;
  return 'appearance' in input ? input.ageGroup : input.direction?.ageGroup;
}

/** Has the AI invent a whole character in the device's language, which the back end charges for. It stores nothing. */
export class GenerateCharacterProfileUseCase {
  async execute(account: AccountScope, input: GenerateCharacterInput): Promise<GeneratedCharacterProfile> {
    // The picked options alone describe nobody.
    if ('appearance' in input && !`${input.appearance}${input.personality}${input.relationship}`.trim()) {
      throw new Error('VISION_INPUT_EMPTY');
    }
    try {
      return await this.generate(account, input);
    } catch (error) {
      if (isOwnerChanged(error)) throw error;
      const reason = error instanceof Error ? error.message : '';
      logger.error(reason, error);
      const isTold = reason === CHARACTER_REFUSED || isInsufficientPoints(error) || isStorageFailure(error);
      throw isTold ? error : new Error(GENERATION_FAILED);
    }
  }

  private async generate(
    account: AccountScope,
    input: GenerateCharacterInput,
  ): Promise<GeneratedCharacterProfile> {
    const { gender, conversationMode } = input;
    const user = await readStoredPolicyUser(account.userId);
    // Of the options only those that we offer reach the AI.
    assertAgeRule({ ...input, direction: undefined }, user.profileAge);
    const language = resolveDeviceLanguage();
    const texts = await loadCharacterTexts(language);
    const json = await generateJsonWithQwen(account, {
      systemInstruction:
        buildSystemInstruction(texts, conversationMode) +
        CHARACTER_OUTPUT_FORMAT_INSTRUCTION +
        buildGenderConsistencyDirective(gender) +
        (isAdultUser(user) ? '' : `\n\n${YOUNG_READER_NOTE}`),
      message: buildMessage(texts, language, input),
      language,
      requestId: input.requestId,
      answers: answersOf(input),
    });
    const profile = parseProfile(json);
    if (breaksAgeRule(profile, user.profileAge)) throw new Error('error.character.ageRule');
    return { ...profile, gender, ageGroup: toAdultAgeGroup(ageGroupOf(input)) };
  }
}

let useCase: GenerateCharacterProfileUseCase | undefined;

export const getGenerateCharacterProfileUseCase = () => (useCase ??= new GenerateCharacterProfileUseCase());
