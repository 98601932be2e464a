import { isSessionId } from '@/rules/characters/characterIdentity';
import type { Speaker, SpeakerCatalogue } from '@/rules/characters/speaker';
import { CustomCharacterService } from '@/services/characters/customCharacterService';
import { SessionSettingsRepository } from '@/services/characters/sessionSettingsRepository';

import {
  applyCustomizationToSession,
  createDefaultCustomization,
  customizationFromCustomCharacter,
  customizationFromSession,
  toCustomCharacterInput,
  type CharacterCustomizationForm,
} from './customizationForm';

export class CharacterCustomizationError extends Error {
  constructor(readonly code: 'session-not-found' | 'session-not-supported') {
    super(code);
  }
}

export interface LoadedCustomization {
  speaker: Speaker;
  form: CharacterCustomizationForm;
}

/** Gives nothing when it was cancelled, or when there is no such speaker. */
export class LoadCharacterCustomizationUseCase {
  private readonly characters = CustomCharacterService.getInstance();
  private readonly sessions = SessionSettingsRepository.getInstance();

  constructor(private readonly speakers: SpeakerCatalogue) {}

  async execute(
    userId: string,
    characterId: string,
    signal?: AbortSignal,
  ): Promise<LoadedCustomization | null> {
    if (signal?.aborted) return null;
    if (isSessionId(characterId)) return this.loadSession(userId, characterId, signal);
    const speaker = await this.speakers.getSpeakerById(characterId);
    if (!speaker || signal?.aborted) return null;
    const character = await this.characters.getCustomCharacter(userId, characterId);
    return signal?.aborted ? null : { speaker, form: customizationFromCustomCharacter(character) };
  }

  private async loadSession(
    userId: string,
    sessionId: string,
    signal?: AbortSignal,
  ): Promise<LoadedCustomization | null> {
    const settings = await this.sessions.getSessionSettings(userId, sessionId, signal);
    if (signal?.aborted) return null;
    if (!settings?.speakerId) throw new CharacterCustomizationError('session-not-found');
    const speaker = await this.speakers.getSpeakerById(settings.speakerId);
    if (signal?.aborted) return null;
    if (!speaker) throw new CharacterCustomizationError('session-not-supported');
    return { speaker, form: customizationFromSession(settings, speaker) };
  }
}

async function rewriteSession(
  userId: string,
  sessionId: string,
  speaker: Speaker,
  form: CharacterCustomizationForm,
  signal?: AbortSignal,
): Promise<void> {
  const sessions = SessionSettingsRepository.getInstance();
  const settings = await sessions.getSessionSettings(userId, sessionId, signal);
  if (signal?.aborted) return;
  if (!settings) throw new CharacterCustomizationError('session-not-found');
  const changed = applyCustomizationToSession(settings, speaker, form);
  await sessions.updateSessionSettings(userId, sessionId, changed, signal);
}

/** Tells whether it ran to its end without being cancelled. */
export class SaveCharacterCustomizationUseCase {
  async execute(
    userId: string,
    characterId: string,
    speaker: Speaker,
    form: CharacterCustomizationForm,
    signal?: AbortSignal,
  ): Promise<boolean> {
    if (signal?.aborted) return false;
    if (isSessionId(characterId)) await rewriteSession(userId, characterId, speaker, form, signal);
    else {
      const input = toCustomCharacterInput(characterId, form);
      await CustomCharacterService.getInstance().saveCustomCharacter(userId, characterId, input);
    }
    return !signal?.aborted;
  }
}

/** Gives a character back what it has of its speaker. Tells the same as saving. */
export class ResetCharacterCustomizationUseCase {
  async execute(
    userId: string,
    characterId: string,
    speaker: Speaker,
    signal?: AbortSignal,
  ): Promise<boolean> {
    if (signal?.aborted) return false;
    if (isSessionId(characterId)) {
      await rewriteSession(userId, characterId, speaker, createDefaultCustomization(), signal);
    } else await CustomCharacterService.getInstance().resetCustomCharacter(userId, characterId);
    return !signal?.aborted;
  }
}
