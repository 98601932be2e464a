import type { CustomCharacter } from '@/rules/characters/customCharacter';
import type { Speaker, SpeakerCatalogue } from '@/rules/characters/speaker';
import { CustomCharacterService } from '@/services/characters/customCharacterService';
import {
  SessionCharacterService,
  type SessionCharacter,
} from '@/services/characters/sessionCharacterService';

interface LoadOptions {
  signal?: AbortSignal;
}

export interface LoadedRegularCharacter {
  speaker: Speaker | null;
  /** What the user has made of the speaker. */
  customCharacter: CustomCharacter | null;
}

export interface LoadedSessionCharacter extends SessionCharacter {
  /** The built-in speaker whose voice the character has, and what the user has made of it. */
  baseSpeaker: Speaker | null;
  customCharacter: CustomCharacter | null;
}

/** Once the signal is set, neither a result nor a failure comes through. */
async function unlessCancelled<T>({ signal }: LoadOptions, work: () => Promise<T>): Promise<T> {
  const check = () => {
    if (!signal?.aborted) return;
    throw Object.assign(new Error('character-load-cancelled'), { name: 'AbortError' });
  };
  check();
  try {
    return await work();
  } finally {
    check();
  }
}

/** A built-in speaker as the user knows it. */
export class LoadRegularCharacterUseCase {
  private readonly customCharacters = CustomCharacterService.getInstance();

  constructor(private readonly speakers: SpeakerCatalogue) {}

  async execute(
    speakerId: string,
    userId: string,
    options: LoadOptions = {},
  ): Promise<LoadedRegularCharacter> {
    const speaker = await unlessCancelled(options, () => this.speakers.getSpeakerById(speakerId));
    if (!speaker) return { speaker, customCharacter: null };
    const customCharacter = await unlessCancelled(options, () =>
      this.customCharacters.getCustomCharacter(userId, speakerId),
    );
    return { speaker, customCharacter };
  }
}

/** The character of a chat session, with the speaker behind it. */
export class LoadSessionCharacterUseCase {
  private readonly characters = SessionCharacterService.getInstance();
  private readonly customCharacters = CustomCharacterService.getInstance();

  constructor(private readonly speakers: SpeakerCatalogue) {}

  async execute(
    sessionId: string,
    userId: string,
    options: LoadOptions = {},
  ): Promise<LoadedSessionCharacter> {
    const character = await unlessCancelled(options, () =>
      this.characters.getSessionCharacterFull(userId, sessionId, options.signal, { strict: true }),
    );
    const speakerId = character.settings?.speakerId;
    if (!speakerId) return { ...character, baseSpeaker: null, customCharacter: null };
    const [customCharacter, baseSpeaker] = await unlessCancelled(options, () =>
      Promise.all([
        this.customCharacters.getCustomCharacter(userId, speakerId),
        this.speakers.getSpeakerById(speakerId),
      ]),
    );
    return { ...character, baseSpeaker, customCharacter };
  }
}
