import type { UserVoiceClone } from '@/rules/voices/voiceClone';
import { isOwnerChanged, type AccountScope } from '@/services/account/accountScope';
import { characterRepository } from '@/services/characters/characterRepository';
import { logger } from '@/services/shared/logger';
import { deleteUserVoiceClone } from '@/services/voice-cloning/userVoiceClones';

import { getReplaceLostVoiceUseCase } from './replaceLostVoice';

const findSpeaking = async (account: AccountScope, { cosyVoiceId }: UserVoiceClone) =>
  (await characterRepository.list(account)).filter(({ settings }) => settings.speakerId === cosyVoiceId);

/** Ends a cloned voice. The user's characters that speak with it get another one. */
export class DeleteVoiceCloneUseCase {
  /** Of those characters; nobody is kept from deleting a voice because they can't be read. */
  async findNames(account: AccountScope, voice: UserVoiceClone): Promise<string[]> {
    try {
      const speaking = await findSpeaking(account, voice);
      return speaking.flatMap(({ settings }) => settings.speakerName ?? []);
    } catch (error) {
      logger.warn('SPEAKING_CHARACTERS_NOT_READ', error);
      return [];
    }
  }

  async execute(account: AccountScope, voice: UserVoiceClone): Promise<void> {
    await deleteUserVoiceClone(account, voice.id);
    // Whoever is left out gets one when they are next met.
    try {
      for (const character of await findSpeaking(account, voice)) {
        await getReplaceLostVoiceUseCase().execute(account, character);
      }
    } catch (error) {
      if (isOwnerChanged(error)) throw error;
      logger.warn('LOST_VOICE_NOT_REPLACED', error);
    }
  }
}

let remove: DeleteVoiceCloneUseCase | undefined;
export const getDeleteVoiceCloneUseCase = () => (remove ??= new DeleteVoiceCloneUseCase());
