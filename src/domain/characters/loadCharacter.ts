import { completeSettings } from '@/rules/characters/avatars';
import type { CustomCharacter } from '@/rules/characters/customCharacter';
import type { SessionCharacter } from '@/rules/characters/sessionCharacter';
import type { Speaker } from '@/rules/characters/speaker';
import { whileCurrent, type AccountScope } from '@/services/account/accountScope';
import { characterRepository } from '@/services/characters/characterRepository';
import { customCharacterRepository } from '@/services/characters/customCharacterRepository';
import { getSpeakerById } from '@/services/speakers/speakerCatalogue';

export interface LoadedSpeaker {
  speaker: Speaker;
  /** What the user has made of the speaker. */
  customCharacter: CustomCharacter | null;
  /** The session in which the two have talked. */
  chatId: string | null;
}

/** Null when there is no such speaker. */
export class LoadSpeakerUseCase {
  async execute(account: AccountScope, { speakerId }: { speakerId: string }): Promise<LoadedSpeaker | null> {
    const speaker = await whileCurrent(account, () => getSpeakerById(speakerId));
    if (!speaker) return null;
    const [customCharacter, chat] = await Promise.all([
      customCharacterRepository.read(account, speakerId),
      characterRepository.findSpeakerDefault(account, speakerId),
    ]);
    return { speaker, customCharacter, chatId: chat?.sessionId ?? null };
  }
}

let loadSpeaker: LoadSpeakerUseCase | undefined;

export const getLoadSpeakerUseCase = () => (loadSpeaker ??= new LoadSpeakerUseCase());

/** The character of a chat session as the user knows them; null when there is none. */
export class LoadSessionCharacterUseCase {
  async execute(
    account: AccountScope,
    { sessionId }: { sessionId: string },
  ): Promise<SessionCharacter | null> {
    const character = await characterRepository.read(account, sessionId);
    if (!character?.customCharacter) return character;
    const { settings, customCharacter } = character;
    const baseSpeaker = await whileCurrent(account, () => getSpeakerById(customCharacter.speakerId));
    return {
      ...character,
      settings: completeSettings({ baseSpeaker, customCharacter, sessionSettings: settings }),
    };
  }
}

let loadSession: LoadSessionCharacterUseCase | undefined;

export const getLoadSessionCharacterUseCase = () => (loadSession ??= new LoadSessionCharacterUseCase());
