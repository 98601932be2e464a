import { isSessionId } from '@/rules/characters/characterIdentity';
import {
  applyCustomizationToSession,
  createDefaultCustomization,
  customizationFromCustomCharacter,
  customizationFromSession,
  toCustomCharacterInput,
  type CharacterCustomizationForm,
} from '@/rules/characters/customization';
import type { Speaker } from '@/rules/characters/speaker';
import { whileCurrent, type AccountScope } from '@/services/account/accountScope';
import { characterRepository } from '@/services/characters/characterRepository';
import { customCharacterRepository } from '@/services/characters/customCharacterRepository';
import { getSpeakerById } from '@/services/speakers/speakerCatalogue';

export class CharacterCustomizationError extends Error {
  constructor(readonly code: 'session-not-found' | 'session-not-supported') {
    super(code);
  }
}

interface CustomizedCharacter {
  /** Of a built-in speaker, or of a session with one. */
  characterId: string;
  speaker: Speaker;
}

/** Null when there is no such speaker. */
export class LoadCharacterCustomizationUseCase {
  async execute(
    account: AccountScope,
    { characterId }: { characterId: string },
  ): Promise<{ speaker: Speaker; form: CharacterCustomizationForm } | null> {
    const findSpeaker = (id: string) => whileCurrent(account, () => getSpeakerById(id));
    if (!isSessionId(characterId)) {
      const speaker = await findSpeaker(characterId);
      if (!speaker) return null;
      const character = await customCharacterRepository.read(account, characterId);
      return { speaker, form: customizationFromCustomCharacter(character) };
    }
    const character = await characterRepository.read(account, characterId);
    if (!character?.settings.speakerId) throw new CharacterCustomizationError('session-not-found');
    const speaker = await findSpeaker(character.settings.speakerId);
    if (!speaker) throw new CharacterCustomizationError('session-not-supported');
    return { speaker, form: customizationFromSession(character.settings, speaker) };
  }
}

let load: LoadCharacterCustomizationUseCase | undefined;

export const getLoadCharacterCustomizationUseCase = () => (load ??= new LoadCharacterCustomizationUseCase());

async function rewriteSession(
  account: AccountScope,
  { characterId, speaker }: CustomizedCharacter,
  form: CharacterCustomizationForm,
): Promise<void> {
  const character = await characterRepository.read(account, characterId);
  if (!character) throw new CharacterCustomizationError('session-not-found');
  const settings = applyCustomizationToSession(character.settings, speaker, form);
  await characterRepository.save(account, characterId, settings);
}

export class SaveCharacterCustomizationUseCase {
  async execute(
    account: AccountScope,
    input: CustomizedCharacter & { form: CharacterCustomizationForm },
  ): Promise<void> {
    const { characterId, form } = input;
    if (isSessionId(characterId)) return rewriteSession(account, input, form);
    await customCharacterRepository.save(account, characterId, toCustomCharacterInput(characterId, form));
  }
}

let save: SaveCharacterCustomizationUseCase | undefined;

export const getSaveCharacterCustomizationUseCase = () => (save ??= new SaveCharacterCustomizationUseCase());

/** Gives a character back what it has of its speaker. */
export class ResetCharacterCustomizationUseCase {
  async execute(account: AccountScope, input: CustomizedCharacter): Promise<void> {
    if (isSessionId(input.characterId)) {
      return rewriteSession(account, input, createDefaultCustomization());
    }
    await customCharacterRepository.remove(account, input.characterId);
  }
}

let reset: ResetCharacterCustomizationUseCase | undefined;

export const getResetCharacterCustomizationUseCase = () =>
  (reset ??= new ResetCharacterCustomizationUseCase());
