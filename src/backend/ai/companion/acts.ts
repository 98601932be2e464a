import type { Ranked } from '@/rules/hearing/kinds';

/** What a message does, whatever it is about. An ear has learned them from examples (`scripts/ear/acts/`). */
const ACTS = {
  /** What weighs on somebody. */
  heavy: ['tired', 'trouble', 'sad', 'worried', 'ill'],
  glad: ['glad'],
  /** Tells what is neither good nor bad by itself. */
  news: ['plan', 'doing', 'about', 'taste', 'funny', 'torn'],
  /** Says something to what the character has said. */
  reply: [
    ...(['known', 'yes', 'no', 'unsure', 'laugh', 'ok', 'thanks', 'praise', 'scold', 'puzzled'] as const),
    ...(['sorry', 'hello', 'bye', 'offer', 'goon'] as const),
  ],
  /** Wants to know something. */
  asks: [
    ...(['askyes', 'askeither', 'askbest', 'askday', 'askwhat', 'askwhere', 'askwho', 'askwhen'] as const),
    ...(['askmany', 'askhow', 'askwhy', 'asktip', 'askrec', 'askview', 'askworld', 'askback'] as const),
  ],
} as const;

export type Tone = keyof typeof ACTS;
export type Act = (typeof ACTS)[Tone][number];

const tones = new Map<string, Tone>(
  (Object.keys(ACTS) as Tone[]).flatMap((tone) => ACTS[tone].map((act) => [act, tone] as const)),
);
export const toneOf = (act: Act): Tone => tones.get(act)!;

/** How likely it is that somebody does anything of that tone. */
export const shareOf = (acts: Ranked<Act>[], tone: Tone) =>
  acts.reduce((sum, { kind, chance }) => sum + (toneOf(kind) === tone ? chance : 0), 0);
