import type { SessionCharacter } from '@/rules/characters/sessionCharacter';
import { isCustomVoiceSpeaker, isVeltrisSpeakerId } from '@/rules/voices/speakerIdentity';
import { engineOf, fitVoice } from '@/rules/voices/voiceChoice';
import { needsOpeningAudio } from '@/rules/characters/openingAudio';
import type { AccountScope } from '@/services/account/accountScope';
import { characterRepository } from '@/services/characters/characterRepository';
import { requestOpeningAudio } from '@/services/characters/openingAudio';
import { getSpeakersByEngine } from '@/services/speakers/speakerCatalogue';
import { findBuiltInSpeaker } from '@/services/speakers/speakerNodes';
import { isVoiceGone } from '@/services/voices/customVoice';

/** Gives a character of the user's own another voice when its cloned one has ended. */
export class ReplaceLostVoiceUseCase {
  /** Whether it has another one now. */
  async execute(account: AccountScope, { sessionId, settings }: SessionCharacter): Promise<boolean> {
    const { speakerId } = settings;
    if (!speakerId || !isVeltrisSpeakerId(speakerId) || (await findBuiltInSpeaker(speakerId))) return false;
    if (!(await isVoiceGone(account, speakerId))) return false;
    const speakers = await getSpeakersByEngine(account, engineOf(settings));
    const lasting = speakers.filter((speaker) => !isCustomVoiceSpeaker(speaker));
    const voice = fitVoice(lasting, { ...settings, speakerId: '' });
    if (!voice) return false;
    let isReplaced = false;
    const saved = await characterRepository.save(account, sessionId, (stored) => {
      isReplaced = stored.speakerId === speakerId;
      return isReplaced ? { ...stored, ...voice } : stored;
    });
    if (isReplaced && needsOpeningAudio(saved)) requestOpeningAudio(account, { sessionId, force: true });
    return isReplaced;
  }
}

let replace: ReplaceLostVoiceUseCase | undefined;
export const getReplaceLostVoiceUseCase = () => (replace ??= new ReplaceLostVoiceUseCase());
