import type { Line } from './phrasebook';

/** What people ask about a character's life. An ear has learned these questions from examples, too. */
const ASKS = [
  ...(['meal', 'rising', 'likes', 'hardest', 'began', 'soon', 'feast', 'big'] as const),
  ...(['many', 'team', 'regret', 'fear', 'first', 'earn', 'there', 'speaks'] as const),
  ...(['proud', 'mishap', 'misses', 'free', 'hears', 'sweet', 'rich', 'learn'] as const),
  ...(['habit', 'start', 'believes', 'younger', 'others', 'busy'] as const),
] as const;

export type Ask = (typeof ASKS)[number];
export const isAsk = (kind: string): kind is Ask => (ASKS as readonly string[]).includes(kind);

/** How they are answered. `People`: the makers' characters, who answer in their own words. */
export interface Asks<People = Record<string, unknown>> {
  people: Record<keyof People, Record<Ask, Line>>;
  anybody: Record<Ask, Line[]>;
}
