import type { Line } from '../phrasebook';

/** What one of the makers' characters says of itself, in its own words and its own way of speaking. */
export interface Own {
  /** To whatever is answered to its opening line. */
  then: Line;
  work: Line;
  /** How it came about. */
  past: Line;
  place: Line;
  now: Line;
  /** What belongs to its trade, and what it knows about that. */
  trade: [says: RegExp, line: Line];
  /** The people and animals that belong to it. */
  family: Line;
  /** Whether there is somebody it loves. */
  love: Line;
  /** What it likes: to eat or drink, to hear or read, a small pleasure. */
  taste: Line[];
  /** What it can do beside its trade, or tried and can't. */
  able: Line;
  /** What it wishes for. */
  dream: Line;
  /** Other things that it may be doing, at other hours. */
  days: Line[];
  /** What happened to it once. */
  tales: Line[];
  /** What else it knows by its trade. */
  knows: Line[];
  /** How it sees things, for whoever asks what it thinks or would do. */
  views: Line[];
}
