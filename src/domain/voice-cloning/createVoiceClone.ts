import type { SoundFile } from '@/platform/soundPicker';
import type { AccountScope } from '@/services/account/accountScope';
import { ApiError } from '@/services/api';
import { inWords } from '@/services/voice-cloning/refusals';
import { createVoiceClone, uploadAudio } from '@/services/voice-cloning/userVoiceClones';

interface Wishes extends Omit<Parameters<typeof createVoiceClone>[1], 'audioUrl'> {
  /** The recording that the voice is made of. */
  sound: SoundFile;
}

/** Has a voice made of a recording. */
export class CreateVoiceCloneUseCase {
  /** Where the recordings lie of which no voice was made yet. Of each there is one voice, however often it is asked for. */
  private readonly uploaded = new WeakMap<SoundFile, string>();

  async execute(account: AccountScope, { sound, ...wishes }: Wishes) {
    try {
      const audioUrl = this.uploaded.get(sound) ?? (await uploadAudio(account, sound)).audio_url;
      this.uploaded.set(sound, audioUrl);
      const made = await createVoiceClone(account, { ...wishes, audioUrl });
      this.uploaded.delete(sound);
      return made;
    } catch (error) {
      // It may be there no longer, or be another account's. An answer that got lost says nothing.
      if (!(error instanceof ApiError && error.code === 'NETWORK_ERROR')) this.uploaded.delete(sound);
      throw inWords(error);
    }
  }
}

let createClone: CreateVoiceCloneUseCase | undefined;
export const getCreateVoiceCloneUseCase = () => (createClone ??= new CreateVoiceCloneUseCase());
