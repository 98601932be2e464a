import { findVoice, followVoices } from '@/platform/speech';
import { readSpokenAddress } from '@/rules/voices/spokenAddress';
import { readAiListeners } from '@/services/launch/aiListeners';
import { logger } from '@/services/shared/logger';

/** Whether the device speaks a language, as last seen. */
const spoken = new Map<string, boolean>();
/** Whether a model speaks the replies, in any language. */
let hasModel: boolean | undefined;

const listeners = new Set<() => void>();
const tell = () => listeners.forEach((listener) => listener());
let isFollowing = false;

async function look(language: string): Promise<boolean> {
  if (!isFollowing) {
    isFollowing = true;
    // Browsers learn of their voices late, and of some only while the app is open.
    followVoices(() => [...spoken.keys()].forEach(look));
  }
  const isThere = !!(await findVoice(language));
  if (spoken.get(language) !== isThere) {
    spoken.set(language, isThere);
    tell();
  }
  return isThere;
}

async function lookForModel(): Promise<boolean> {
  if (hasModel !== undefined) return hasModel;
  try {
    const found = await readAiListeners();
    hasModel = found.isHosted || !!found.speech;
    tell();
    return hasModel;
  } catch (error) {
    logger.warn('SPEECH_MODEL_UNKNOWN', error);
    return false;
  }
}

/** Whether replies in this language can be heard here, by a speech model's voice or one of the device. */
export const canSpeak = async (language: string): Promise<boolean> =>
  (await lookForModel()) || look(language);

/** Whether the sound at this address can be heard here: some are words that the device itself speaks. */
export async function canPlay(address: string): Promise<boolean> {
  const words = readSpokenAddress(address);
  return !words || look(words.language);
}

/** The same answers as far as they are known, for screens; `followAudible` tells when there are others. */
export const seenToSpeak = (language: string): boolean | undefined =>
  // Until it is known whether a model speaks, a device without a voice says nothing.
  hasModel || spoken.get(language) || (hasModel === undefined ? undefined : spoken.get(language));

export function seenToPlay(address: string): boolean | undefined {
  const words = readSpokenAddress(address);
  return !words || spoken.get(words.language);
}

export function followAudible(listener: () => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
