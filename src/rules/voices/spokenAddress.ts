import type { VoiceGender } from './voiceNames';

/** Words to be spoken by the device's own voices, and how. */
export interface SpokenWords {
  text: string;
  language: string;
  /** 1 is what the voice has by itself; so is it for the pace. */
  pitch: number;
  pace: number;
  /** Whose voice it is to be, where the device has a choice. */
  gender?: VoiceGender;
}

const isGender = (gender: unknown): gender is VoiceGender => gender === 'female' || gender === 'male';

/** The address under which players speak the words, as they would play a file. */
export const spokenAddress = ({
  language,
  pitch,
  pace,
  gender,
  text,
}: Omit<SpokenWords, 'gender'> & { gender?: string }): string =>
  `speech:${language};${pitch};${pace}${isGender(gender) ? `;${gender}` : ''},${text}`;

/** Null for every other address. */
export function readSpokenAddress(address: unknown): SpokenWords | null {
  const [, language, pitch, pace, gender, text] =
    (typeof address === 'string' &&
      /^speech:([A-Za-z-]+);([\d.]+);([\d.]+)(?:;(\w+))?,(.+)$/s.exec(address)) ||
    [];
  if (!text) return null;
  const tone = { pitch: Number(pitch), pace: Number(pace), ...(isGender(gender) && { gender }) };
  return { language: language!, ...tone, text };
}
