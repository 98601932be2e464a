import { AI_CHARACTER_GENERATION_COST } from '@/constants/economy';
import {
  getGenerateCharacterProfileUseCase,
  type GenerateCharacterInput,
} from '@/domain/characters/generateCharacter';
import { generateRPGElements } from '@/domain/rpg/generateSetUp';
import { resolveDeviceLanguage } from '@/i18n';
import type { SessionSettings } from '@/rules/characters/sessionCharacter';
import { fillSetUp, ownStoryOf } from '@/rules/creation/adventure';
import { speechOfTone } from '@/rules/creation/speech';
import { InsufficientPoints, isInsufficientPoints } from '@/rules/points/insufficientPoints';
import type { RPGInitialState } from '@/rules/rpg/gameState';
import { pickGenre, resolveRpgGenre, type RPGElements } from '@/rules/rpg/setUp';
import { isAdultUser } from '@/rules/safety/contentPolicy';
import { isOwnerChanged, whileCurrent, type AccountScope } from '@/services/account/accountScope';
import { readStoredPolicyUser } from '@/services/safety/storedPolicyUser';
import { logger } from '@/services/shared/logger';

interface Adventure {
  /** What the user has set up of the adventure. */
  setUp?: RPGInitialState;
  /** What was written for it the last time. */
  written?: Partial<RPGElements>;
}

interface WrittenCharacter {
  settings: Pick<
    SessionSettings,
    'speakerName' | 'customPersonality' | 'openingDialogue' | 'speechCharacteristics' | 'ageGroup'
  > & { rpgInitialState?: RPGInitialState };
  /** Of an adventure; missing when it couldn't be written. */
  written?: RPGElements;
  avatarPrompt: string;
}

/** The set-up with a genre: everything that is written for an adventure needs one. */
export async function drawGenre(
  account: AccountScope,
  setUp: RPGInitialState = {},
): Promise<RPGInitialState> {
  const user = await whileCurrent(account, () => readStoredPolicyUser(account.userId));
  const genre = setUp.rpgGenre === 'other' ? 'other' : resolveRpgGenre(setUp, isAdultUser(user));
  return genre === setUp.rpgGenre ? setUp : { ...setUp, ...pickGenre(setUp.player, genre) };
}

const occupationOf = (input: GenerateCharacterInput) =>
  'appearance' in input ? input.occupation : 'direction' in input ? input.direction?.occupation : undefined;

const toneOf = (input: GenerateCharacterInput) =>
  'appearance' in input ? input.tone : 'direction' in input ? input.direction?.tone : undefined;

/** Has an AI write a whole character, with the adventure that it leads through. The back end charges for it, once. */
export class WriteCharacterUseCase {
  async execute(
    account: AccountScope,
    { setUp: given, written: before, ...input }: GenerateCharacterInput & Adventure,
  ): Promise<WrittenCharacter> {
    const isAdventure = input.conversationMode === 'rpg';
    const setUp = isAdventure ? await drawGenre(account, given) : undefined;
    const story = ownStoryOf(setUp, before);
    const asked = setUp ? { ...input, rpgGenre: setUp.rpgGenre, storySetting: story } : input;
    const profile = await getGenerateCharacterProfileUseCase()
      .execute(account, asked)
      .catch((error) => {
        // The answer over HTTP doesn't say what it costs.
        throw isInsufficientPoints(error) ? new InsufficientPoints(AI_CHARACTER_GENERATION_COST) : error;
      });
    const { name, personality, openingDialogue, gender, ageGroup, avatarPrompt } = profile;
    const settings = {
      speakerName: name,
      customPersonality: personality,
      openingDialogue,
      ageGroup,
      speechCharacteristics: speechOfTone(toneOf(input), gender, resolveDeviceLanguage()),
    };
    if (!setUp) return { settings, avatarPrompt };

    const genre = setUp.rpgGenre!;
    const written = await generateRPGElements(account, {
      genre,
      story,
      character: { name, personality, occupation: occupationOf(input) },
    }).catch((error) => {
      if (isOwnerChanged(error)) throw error;
      logger.warn('RPG_ELEMENTS_NOT_WRITTEN', error);
      return undefined;
    });
    return {
      settings: { ...settings, rpgInitialState: fillSetUp(genre, setUp, written ?? {}, before) },
      written,
      avatarPrompt,
    };
  }
}

let useCase: WriteCharacterUseCase | undefined;

export const getWriteCharacterUseCase = () => (useCase ??= new WriteCharacterUseCase());
