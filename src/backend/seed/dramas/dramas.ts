export interface Voice {
  gender: 'female' | 'male';
  pitch: number;
  pace: number;
}

const voice = (gender: Voice['gender'], pitch: number, pace: number): Voice => ({ gender, pitch, pace });

/** What the dramas are in every language, in the order in which they are offered. Everybody in them is grown up. */
export const DRAMAS = {
  /** A lighthouse keeper of 44; a man of 67 who has come for a letter. */
  lastFerry: {
    englishTitle: 'The Last Ferry',
    cast: { keeper: voice('female', 1.08, 0.98), guest: voice('male', 0.74, 0.88) },
  },
  /** A night-train conductor of 52; a cellist of 35, whose cello has the better seat; a judge of 60 in pyjamas. */
  carSeven: {
    englishTitle: 'Car Seven',
    cast: {
      conductor: voice('male', 0.84, 1.02),
      cellist: voice('female', 1.26, 1.06),
      judge: voice('female', 0.96, 0.9),
    },
  },
  /** Two old friends of 63 who open their record shop once more; a customer of 38. */
  sideB: {
    englishTitle: 'Side B',
    cast: {
      owner: voice('female', 1, 0.94),
      friend: voice('male', 0.76, 0.98),
      customer: voice('female', 1.3, 1.04),
    },
  },
} satisfies Record<string, { englishTitle: string; cast: Record<string, Voice> }>;

export type DramaName = keyof typeof DRAMAS;
