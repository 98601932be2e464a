import { getCreateChatSessionUseCase } from '@/domain/chat/createChatSession';
import { beginAdventure } from '@/domain/rpg/beginAdventure';
import { resolveDeviceLanguage, type TextKey } from '@/i18n';
import { posthog } from '@/platform/productAnalytics';
import type { SessionSettings } from '@/rules/characters/sessionCharacter';
import { isOwnerChanged, type AccountScope } from '@/services/account/accountScope';
import { characterRepository } from '@/services/characters/characterRepository';
import { requestOpeningAudio } from '@/services/characters/openingAudio';
import { logger } from '@/services/shared/logger';

const NOT_COMPARED: TextKey = 'character.errors.duplicateCheckError';

interface CreatedCharacter {
  sessionId: string;
  /** False: the user has the same character already, in this chat. */
  isNew: boolean;
}

export class CreateCharacterUseCase {
  /** Stores a new character with its chat, unless the user has the same one. */
  async execute(account: AccountScope, settings: SessionSettings): Promise<CreatedCharacter> {
    const same = await characterRepository.findDuplicate(account, settings).catch((error) => {
      throw isOwnerChanged(error) ? error : new Error(NOT_COMPARED, { cause: error });
    });
    if (same) return { sessionId: same.sessionId, isNew: false };

    const sessionId = await getCreateChatSessionUseCase().execute(account, {
      settings: { ...settings, deviceLanguage: resolveDeviceLanguage() },
    });
    // The open chat begins an adventure that this has missed.
    await beginAdventure(account, sessionId).catch((error) => {
      if (isOwnerChanged(error)) throw error;
      logger.warn('ADVENTURE_NOT_BEGUN', error);
    });
    void posthog.capture('character_created', {
      conversation_mode: settings.conversationMode ?? 'real-conversation',
      voice_engine: settings.voiceEngine ?? null,
      gender: settings.gender ?? null,
      age_group: settings.ageGroup ?? null,
      occupation: settings.occupation ?? null,
    });
    if (settings.openingDialogue?.trim()) requestOpeningAudio(account, { sessionId });
    return { sessionId, isNew: true };
  }
}

let useCase: CreateCharacterUseCase | undefined;

export const getCreateCharacterUseCase = () => (useCase ??= new CreateCharacterUseCase());
