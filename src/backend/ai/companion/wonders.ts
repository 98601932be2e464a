import type { Line } from './phrasebook';

/**
 * What characters like to ask, and after the arrow what they say to whatever is answered. `People`: the makers' characters,
 * who have questions of their own.
 */
export interface Wonders<People = Record<string, unknown>> {
  people: Record<keyof People, Line[]>;
  anybody: Line[];
}
