import { SUPPORTED_LANGUAGES } from '@/constants/languages';
import { randomId } from '@/platform/randomId';
import { findVoice } from '@/platform/speech';
import { isAdultUser } from '@/rules/safety/contentPolicy';
import { readPolicyUser } from '@/rules/safety/policyUser';
import { LONGEST_SPOKEN_TEXT, type VoiceFunctions } from '@/rules/voices/functions';
import { isVeltrisSpeakerId } from '@/rules/voices/speakerIdentity';
import { spokenAddress } from '@/rules/voices/spokenAddress';

import { isVoiceThere, speakByModel } from '../ai';
import type { Change } from '../engine/types';
import { readSettings, textOf } from './chatRequest';
import { AgainstAgeRule, checkReply } from './chatSafety';
import { readChatPolicy } from './judgement';
import { answerPaidInAdvance, voiceOf } from './paidInAdvance';
import { findClone, findSpeaker, isAdultSpeaker } from './speakers';
import { FunctionError, requireCaller, type Call, type Callable } from './types';
import { toneByName, toneInStyle, type Tone } from './voiceTone';

const LONGEST_WAIT = 60_000;

export interface Voice extends Tone {
  gender: string;
  /** What the speaker says it in, unless another language is asked for. */
  language?: string;
  /** Whether it may say what only adults say to each other. */
  isGrownUp: boolean;
}

const refuse = (message: string) => new FunctionError('invalid-argument', message);

interface Wish {
  id: string;
  styleId: unknown;
  gender: unknown;
  /** It is the character's own voice: when that has ended, another one like it speaks. */
  isOwn?: boolean;
}

/** How this user hears the speaker. */
function chooseVoice(change: Change, uid: string, { id, styleId, gender: wished, isOwn }: Wish): Voice {
  const anyone = typeof wished === 'string' ? wished : 'other';
  // The characters that nobody has chosen a speaker for.
  if (!id || id === 'default') return { ...toneByName('default', anyone), gender: anyone, isGrownUp: true };
  const speaker = findSpeaker(change, id);
  if (speaker) {
    const { gender = anyone, pitch, pace, primaryLanguage } = speaker;
    const own = pitch && pace ? { pitch, pace } : toneByName(id, gender);
    const language = primaryLanguage === 'multi' ? undefined : primaryLanguage;
    const isForAdult = isAdultUser(readPolicyUser(change.documents.get(`users/${uid}`)));
    const tone = toneInStyle(own, speaker, styleId, isForAdult);
    return { ...tone, gender, language, isGrownUp: isAdultSpeaker(speaker) };
  }
  const clone = isVeltrisSpeakerId(id) ? findClone(change, id, uid) : undefined;
  if (!clone) {
    if (isVeltrisSpeakerId(id) && !isOwn) throw new FunctionError('not-found', 'VOICE_NOT_FOUND');
    return { ...toneByName(id, anyone), gender: anyone, isGrownUp: false };
  }
  const { gender, soundsLike = gender, pitch, pace, language, userId } = clone;
  const own = pitch && pace ? { pitch, pace } : toneByName(id, gender);
  // Nobody has lent their voice to others for that.
  return { ...own, gender: soundsLike, language, isGrownUp: userId === uid };
}

/** Has the text said, by a speech model where there is one, else by the device. */
export async function say(
  { server }: Pick<Call, 'server'>,
  uid: string,
  { gender, pitch, pace }: Omit<Voice, 'isGrownUp'>,
  text: string,
  language: string,
): Promise<string> {
  if (await isVoiceThere()) {
    const over = new AbortController();
    const timer = setTimeout(() => over.abort(), LONGEST_WAIT);
    const turn = Math.round(pitch * 100);
    const sound = await speakByModel({ text, gender, turn, pace }, over.signal).finally(() =>
      clearTimeout(timer),
    );
    return server.saveFile(`users/${uid}/voices/${randomId()}.mp3`, sound.bytes, sound.contentType);
  }
  // Said now, so that nobody pays for silence.
  if (!(await findVoice(language))) throw new FunctionError('unavailable', 'NO_VOICE');
  return spokenAddress({ text, language, pitch, pace, gender });
}

export const isLanguage = (language: unknown): language is string =>
  SUPPORTED_LANGUAGES.some((code) => code === language);

interface Words {
  text: string;
  speakerId: string;
  speakerStyleId?: unknown;
  /** Of a character whose speaker has none. */
  gender?: unknown;
  language?: unknown;
  isOwn?: boolean;
}

/** Has a speaker say it in one of the caller's chats, and gives its address. What the age rule forbids is refused. */
export async function speakIn(
  call: Call,
  sessionId: unknown,
  { text, speakerId, speakerStyleId, gender, language, isOwn }: Words,
): Promise<string> {
  const { uid } = requireCaller(call);
  const voice = await call.server.read((change) =>
    chooseVoice(change, uid, { id: speakerId, styleId: speakerStyleId, gender, isOwn }),
  );
  const { romance } = await readChatPolicy(call, sessionId);
  try {
    await checkReply(text, { romance: romance && voice.isGrownUp, mature: false });
  } catch (error) {
    if (!(error instanceof AgainstAgeRule)) throw error;
    throw new FunctionError('failed-precondition', 'VOICE_REFUSED', { code: 'AGE_RULE' });
  }
  return say(call, uid, voice, text, isLanguage(language) ? language : (voice.language ?? 'en'));
}

/** It is paid for with the message, before it is asked. */
export const speakReply: Callable<VoiceFunctions['onCallChatGenerateVoiceUnified']> = async (data, call) => {
  const { uid } = requireCaller(call);
  const { text, speakerId = '', speakerStyleId, aiResponseLanguage, gender } = data;
  if (typeof text !== 'string' || !text.trim() || text.length > LONGEST_SPOKEN_TEXT) {
    throw refuse('BAD_TEXT');
  }
  if (typeof speakerId !== 'string') throw refuse('BAD_SPEAKER');
  const sessionId = textOf(data.sessionId);
  const settings = await readSettings(call, sessionId);

  const speak = async () => ({
    audioContent: await speakIn(call, sessionId, {
      text,
      speakerId,
      speakerStyleId,
      gender,
      language: aiResponseLanguage,
      isOwn: settings?.speakerId === speakerId,
    }),
  });

  const asked = { uid, sessionId, settings, paymentId: data.paymentId };
  return answerPaidInAdvance(call, voiceOf(asked, text), speak);
};
