/** Words to be spoken by the device's own voices, and how. */
export interface SpokenWords {
  text: string;
  language: string;
  /** 1 is what the voice has by itself; so is it for the pace. */
  pitch: number;
  pace: number;
}

/** The address under which players speak the words, as they would play a file. */
export const spokenAddress = ({ language, pitch, pace, text }: SpokenWords): string =>
  `speech:${language};${pitch};${pace},${text}`;

/** Null for every other address. */
export function readSpokenAddress(address: unknown): SpokenWords | null {
  const [, language, pitch, pace, text] =
    (typeof address === 'string' && /^speech:([A-Za-z-]+);([\d.]+);([\d.]+),(.+)$/s.exec(address)) || [];
  return text ? { language: language!, pitch: Number(pitch), pace: Number(pace), text } : null;
}
