import type { LanguageCode } from '@/constants/languages';
import { parseMessageWithPsychologicalDescriptions } from '@/rules/chat/replySegments';
import { cleanVoiceText } from '@/rules/chat/voiceText';
import { isVeltrisSpeakerId, resolveEngineBySpeakerId } from '@/rules/voices/speakerIdentity';
import type { AccountScope } from '@/services/account/accountScope';
import { ApiError, callFunction } from '@/services/api';
import { logger } from '@/services/shared/logger';
import { getSpeakerById } from '@/services/speakers/speakerCatalogue';

interface Spoken {
  sessionId: string;
  text: string;
  speakerId: string;
  speakerStyleId: number;
  language?: LanguageCode;
  paymentId?: string;
}

const TIMEOUT_MS = 300_000;

const failure = (reason: string) => new ApiError(`error.voice.${reason}`, 0, 'VOICE_GENERATION_ERROR');

/** Lets a text be spoken, without what it merely describes, and gives the address under which that can be played. */
export async function generateVoice(account: AccountScope, spoken: Spoken): Promise<string> {
  const { sessionId, speakerId, speakerStyleId, language, paymentId } = spoken;
  const { voiceText } = parseMessageWithPsychologicalDescriptions(spoken.text);
  const text = cleanVoiceText(voiceText) || cleanVoiceText(spoken.text);
  if (!text) throw failure('noText');

  const isNamed = speakerId !== '' && speakerId !== 'default';
  const speaker = isNamed
    ? await getSpeakerById(speakerId, { sessionId }).catch((error) => {
        // The id tells enough, and the back end looks again.
        logger.warn('VOICE_SPEAKER_NOT_READ', error);
        return undefined;
      })
    : undefined;
  const voiceEngine = resolveEngineBySpeakerId(speakerId, speaker?.engine);
  if (speaker === null && isVeltrisSpeakerId(speakerId)) throw failure('noSpeaker');

  const voice = await callFunction(
    account,
    'onCallChatGenerateVoiceUnified',
    {
      text,
      speakerId,
      speakerStyleId,
      voiceEngine,
      aiResponseLanguage: language,
      sessionId,
      ...(paymentId && { paymentId }),
    },
    { timeout: TIMEOUT_MS },
  );
  if (!voice?.audioContent) throw failure('noData');
  return voice.audioStorageUrl || voice.audioContent;
}
