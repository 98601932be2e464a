const WEEKLY = [
  'weeklyInteractions',
  'weeklyNewUsers',
  'weeklyActiveUsers',
  'weeklyGifts',
  'trendScore',
] as const;

/** How much a character or a speaker is talked with, by everybody together. */
export interface SpeakerStats extends Partial<Record<(typeof WEEKLY)[number], number>> {
  /** The character's session, or the speaker. */
  speakerId: string;
  totalInteractions: number;
  uniqueUsers: number;
  lastUpdated: number;
  /** From 1; only in lists that hold the first of all. */
  rank?: number;
}

/** From the counters as they are stored; what is no number is not known. */
export function readSpeakerStats(speakerId: string, stored: unknown): SpeakerStats {
  const counters = (stored ?? {}) as Record<string, unknown>;
  const numberIn = (field: string) =>
    Number.isFinite(counters[field]) ? (counters[field] as number) : undefined;
  const weekly = WEEKLY.map((field) => [field, numberIn(field)] as const);
  return {
    speakerId,
    totalInteractions: numberIn('totalInteractions') ?? 0,
    uniqueUsers: numberIn('uniqueUsers') ?? 0,
    lastUpdated: numberIn('lastUpdated') ?? 0,
    ...Object.fromEntries(weekly.filter(([, value]) => value !== undefined)),
  };
}

/** The most used first, and those used as much by their ids. */
export const byUse = (a: SpeakerStats, b: SpeakerStats): number =>
  b.totalInteractions - a.totalInteractions || (a.speakerId < b.speakerId ? -1 : 1);
