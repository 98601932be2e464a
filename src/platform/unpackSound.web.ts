import type * as Phone from './unpackSound';

export type { Sound } from './unpackSound';

/** Enough for a voice, and light for long recordings. */
const RATE = 16_000;

export const unpackSound: typeof Phone.unpackSound = async (file) => {
  try {
    const unpacked = await new OfflineAudioContext(1, 1, RATE).decodeAudioData(file.slice().buffer);
    return { rate: unpacked.sampleRate, samples: unpacked.getChannelData(0) };
  } catch {
    return null;
  }
};
