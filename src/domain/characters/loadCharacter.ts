import type { CustomCharacter } from '@/rules/characters/customCharacter';
import type { SessionCharacter } from '@/rules/characters/sessionCharacter';
import type { Speaker, SpeakerCatalogue } from '@/rules/characters/speaker';
import { whileCurrent, type AccountScope } from '@/services/account/accountScope';
import { characterRepository } from '@/services/characters/characterRepository';
import { customCharacterRepository } from '@/services/characters/customCharacterRepository';
import { convertSettingsToSpeaker } from '@/services/characters/sessionSpeaker';

export interface LoadedRegularCharacter {
  speaker: Speaker;
  /** What the user has made of the speaker. */
  customCharacter: CustomCharacter | null;
}

export interface LoadedSessionCharacter extends SessionCharacter {
  /** The character in the form of a speaker. */
  speaker: Speaker;
  /** The built-in speaker whose voice the character has, and what the user has made of it. */
  baseSpeaker: Speaker | null;
  customCharacter: CustomCharacter | null;
}

/** A built-in speaker as the user knows it; null when there is none. */
export class LoadRegularCharacterUseCase {
  constructor(private readonly speakers: SpeakerCatalogue) {}

  async execute(
    account: AccountScope,
    { speakerId }: { speakerId: string },
  ): Promise<LoadedRegularCharacter | null> {
    const speaker = await whileCurrent(account, () => this.speakers.getSpeakerById(speakerId));
    if (!speaker) return null;
    return { speaker, customCharacter: await customCharacterRepository.read(account, speakerId) };
  }
}

export const getLoadRegularCharacterUseCase = (speakers: SpeakerCatalogue) =>
  new LoadRegularCharacterUseCase(speakers);

/** The character of a chat session, with the speaker behind it; null when there is none. */
export class LoadSessionCharacterUseCase {
  constructor(private readonly speakers: SpeakerCatalogue) {}

  async execute(
    account: AccountScope,
    { sessionId }: { sessionId: string },
  ): Promise<LoadedSessionCharacter | null> {
    const character = await characterRepository.read(account, sessionId);
    if (!character) return null;
    const { speakerId } = character.settings;
    const [baseSpeaker, customCharacter] = speakerId
      ? await whileCurrent(account, () =>
          Promise.all([
            this.speakers.getSpeakerById(speakerId),
            customCharacterRepository.read(account, speakerId),
          ]),
        )
      : [null, null];
    const speaker = convertSettingsToSpeaker(sessionId, character.settings);
    return { ...character, speaker, baseSpeaker, customCharacter };
  }
}

export const getLoadSessionCharacterUseCase = (speakers: SpeakerCatalogue) =>
  new LoadSessionCharacterUseCase(speakers);
