import type { TextKey } from '@/i18n';
import { needsOpeningAudio } from '@/rules/characters/openingAudio';
import type { SessionSettings } from '@/rules/characters/sessionCharacter';
import { isSpeakersOwnChat } from '@/rules/safety/chatPolicy';
import { engineOf, fitVoice } from '@/rules/voices/voiceChoice';
import { isOwnerChanged, type AccountScope } from '@/services/account/accountScope';
import { characterRepository } from '@/services/characters/characterRepository';
import { requestOpeningAudio } from '@/services/characters/openingAudio';
import { logger } from '@/services/shared/logger';
import { getSpeakersByEngine } from '@/services/speakers/speakerCatalogue';

const NOT_FOUND: TextKey = 'character.errors.loadError';

export interface EditedCharacter {
  settings: SessionSettings;
  isAdult: boolean;
  /** What is made of a built-in speaker is changed elsewhere. */
  isSpeaker: boolean;
}

export class LoadSessionSettingsUseCase {
  /** A character of the user's own, with a voice that its engine has. */
  async execute(account: AccountScope, { sessionId }: { sessionId: string }): Promise<EditedCharacter> {
    const character = await characterRepository.read(account, sessionId);
    if (character?.publicInfo.creatorUserId !== account.userId) throw new Error(NOT_FOUND);
    const { settings, isAdult } = character;
    const speakers = await getSpeakersByEngine(account, engineOf(settings)).catch((error) => {
      if (isOwnerChanged(error)) throw error;
      logger.warn('SPEAKERS_NOT_READ', error);
      return [];
    });
    return {
      settings: { ...settings, ...fitVoice(speakers, settings, { keepsUnknown: true }) },
      isAdult,
      isSpeaker: isSpeakersOwnChat({ isSpeakerDefault: settings.isSpeakerDefault, settings }),
    };
  }
}

let load: LoadSessionSettingsUseCase | undefined;

export const getLoadSessionSettingsUseCase = () => (load ??= new LoadSessionSettingsUseCase());

interface Changes {
  sessionId: string;
  value: SessionSettings;
  /** The user's changes over what is stored by now. */
  over: (stored: SessionSettings) => SessionSettings;
}

export class SaveSessionSettingsUseCase {
  async execute(account: AccountScope, { sessionId, value, over }: Changes): Promise<void> {
    // With another engine chosen, its voices may not have come yet.
    const voice = value.speakerId
      ? null
      : fitVoice(await getSpeakersByEngine(account, engineOf(value)), value);
    const saved = await characterRepository.save(account, sessionId, (stored) => ({
      ...over(stored),
      ...voice,
    }));
    if (needsOpeningAudio(saved)) requestOpeningAudio(account, { sessionId, force: true });
  }
}

let save: SaveSessionSettingsUseCase | undefined;

export const getSaveSessionSettingsUseCase = () => (save ??= new SaveSessionSettingsUseCase());
