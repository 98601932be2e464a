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
}
