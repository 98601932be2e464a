export interface Sound {
  /** Samples a second. */
  rate: number;
  /** From -1 to 1, of the first channel. */
  samples: Float32Array;
}

/** A sound file of any kind that the device plays, as samples; null when it can't be unpacked. A phone can't. */
export const unpackSound = async (_file: Uint8Array): Promise<Sound | null> => null;
