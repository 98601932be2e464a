import { isSessionId } from '@/rules/characters/characterIdentity';
import {
  applyCustomization,
  createDefaultCustomization,
  customizedFields,
  readCustomization,
  toCustomCharacterInput,
  type CharacterCustomizationForm,
} from '@/rules/characters/customization';
import type { CustomCharacter } from '@/rules/characters/customCharacter';
import type { SessionCharacter } from '@/rules/characters/sessionCharacter';
import type { Speaker } from '@/rules/characters/speaker';
import { isSpeakersOwnChat } from '@/rules/safety/chatPolicy';
import { whileCurrent, type AccountScope } from '@/services/account/accountScope';
import { characterRepository } from '@/services/characters/characterRepository';
import { customCharacterRepository } from '@/services/characters/customCharacterRepository';
import { getSpeakerById } from '@/services/speakers/speakerCatalogue';

export class CharacterCustomizationError extends Error {
  constructor(readonly code: 'session-not-found' | 'session-not-supported') {
    super(code);
  }
}

interface Stored {
  speaker: Speaker;
  customCharacter: CustomCharacter | null;
  /** The chat with the speaker, once there is one. */
  character: SessionCharacter | null;
}

export interface CustomizedSpeaker {
  speaker: Speaker;
  /** Of the chat with them, once there is one. */
  sessionId?: string;
  form: CharacterCustomizationForm;
}

const findSpeaker = (account: AccountScope, id: string) => whileCurrent(account, () => getSpeakerById(id));

/** By the id of a speaker, or of the chat with them: it is the same one to the user. */
async function find(account: AccountScope, characterId: string): Promise<Stored | null> {
  if (!isSessionId(characterId)) {
    const speaker = await findSpeaker(account, characterId);
    if (!speaker) return null;
    const [chat, customCharacter] = await Promise.all([
      characterRepository.findSpeakerDefault(account, characterId),
      customCharacterRepository.read(account, characterId),
    ]);
    return { speaker, customCharacter, character: chat };
  }
  const character = await characterRepository.read(account, characterId);
  const { settings, publicInfo } = character ?? {};
  if (!settings?.speakerId || publicInfo?.isPublicCharacter) {
    throw new CharacterCustomizationError('session-not-found');
  }
  const isSpeaker = isSpeakersOwnChat({ isSpeakerDefault: settings.isSpeakerDefault, settings });
  const speaker = isSpeaker ? await findSpeaker(account, settings.speakerId) : null;
  if (!speaker) throw new CharacterCustomizationError('session-not-supported');
  return { speaker, customCharacter: character!.customCharacter ?? null, character };
}

const formOf = ({ speaker, customCharacter, character }: Stored) =>
  readCustomization(speaker, { customCharacter, sessionSettings: character?.settings });

/** Null when there is no such speaker. */
export class LoadCharacterCustomizationUseCase {
  async execute(
    account: AccountScope,
    { characterId }: { characterId: string },
  ): Promise<CustomizedSpeaker | null> {
    const stored = await find(account, characterId);
    return (
      stored && { speaker: stored.speaker, sessionId: stored.character?.sessionId, form: formOf(stored) }
    );
  }
}

let load: LoadCharacterCustomizationUseCase | undefined;

export const getLoadCharacterCustomizationUseCase = () => (load ??= new LoadCharacterCustomizationUseCase());

interface Changes {
  characterId: string;
  /** The user's changes over what is stored by now. */
  over: (stored: CharacterCustomizationForm) => CharacterCustomizationForm;
}

/** What a user makes of a speaker lies in two places, which say the same from now on. */
export class SaveCharacterCustomizationUseCase {
  async execute(account: AccountScope, { characterId, over }: Changes): Promise<void> {
    const stored = await find(account, characterId);
    if (!stored) throw new CharacterCustomizationError('session-not-found');
    const { speaker, customCharacter, character } = stored;
    const before = formOf(stored);
    const fields = customizedFields(before, over(before));
    if (fields.length) {
      await customCharacterRepository.save(account, speaker.id, toCustomCharacterInput(over(before), fields));
    }
    if (!character) return;
    // Also without changes: the last time may have come no further than this.
    await characterRepository.save(account, character.sessionId, (settings) => {
      const now = readCustomization(speaker, { customCharacter, sessionSettings: settings });
      return applyCustomization(settings, speaker, over(now), fields);
    });
  }
}

let save: SaveCharacterCustomizationUseCase | undefined;

export const getSaveCharacterCustomizationUseCase = () => (save ??= new SaveCharacterCustomizationUseCase());

/** Gives a speaker back everything that is theirs. */
export class ResetCharacterCustomizationUseCase {
  async execute(account: AccountScope, { characterId }: { characterId: string }): Promise<void> {
    const stored = await find(account, characterId);
    if (!stored) throw new CharacterCustomizationError('session-not-found');
    const { speaker, character } = stored;
    await customCharacterRepository.remove(account, speaker.id);
    if (!character) return;
    const usual = createDefaultCustomization();
    const fields = Object.keys(usual) as (keyof typeof usual)[];
    await characterRepository.save(account, character.sessionId, (settings) =>
      applyCustomization(settings, speaker, usual, fields),
    );
  }
}

let reset: ResetCharacterCustomizationUseCase | undefined;

export const getResetCharacterCustomizationUseCase = () =>
  (reset ??= new ResetCharacterCustomizationUseCase());
