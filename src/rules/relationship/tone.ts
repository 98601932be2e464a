import type { ContentVerdict } from '@/rules/safety/contentPolicy';

/** How somebody speaks; each is put into a sentence of the instruction. */
export interface ToneWords {
  tone: string;
  emotionalExpression: string;
  attitude: string;
  response: string;
}

/** A behaviour at some level. One about bodies or sex says so. */
type Behavior = string | { mature: string };

/** What one language says of the tone that a relationship allows. */
export interface ToneTexts {
  /** Between the items of a list, and before its last. */
  separator: string;
  conjunction: string;
  /** By level of intimacy, what each adds to those below. With line breaks between them all fit into 500 characters. */
  behaviors: readonly (readonly Behavior[])[];
  /** The same in the language in which characters keep behaviours of their own, where that is another one. */
  keptBehaviors?: ToneTexts['behaviors'];
  /** The same of somebody who is a friend and nothing more, but each level stands for itself. */
  friendlyBehaviors: readonly (readonly string[])[];
  /** What may be said, from the strictest to the most open; the last three are for the expression mode. */
  permissions: readonly string[];
  /** Follows those that allow more than a romantic mood. */
  closingNote: string;
  /** For the three levels of the expression mode. */
  expressionWords: readonly ToneWords[];
}

export interface ExpressionMode {
  isActive: boolean;
  /** 1 to 3. */
  level: number;
}

/** By level of intimacy. With the safe filter off a character goes no further either than the two have come. */
const TOLERANCES = [1, 2, 3, 4, 5, 5];
/** By level of the expression mode. */
const EXPRESSION_TOLERANCES = [6, 7, 8];
/** From here on it is more than a romantic mood. */
const SENSUAL = 4;

/** The expression mode as far as it counts: what the verdict closes is off. */
export const findExpressionLevel = (
  mode: ExpressionMode | null | undefined,
  { romance, mature }: ContentVerdict,
): number => (romance && mature && mode?.isActive ? mode.level : 0);

/** How far a character may go, 1 to 8; 0 for a friend. Only what the verdict allows counts, whatever else is switched on. */
export function calculateNsfwTolerance(
  level: number,
  mode: ExpressionMode | null | undefined,
  verdict: ContentVerdict,
): number {
  if (!verdict.romance) return 0;
  const expression = findExpressionLevel(mode, verdict);
  return (expression ? EXPRESSION_TOLERANCES[expression - 1] : TOLERANCES[level]) ?? 0;
}

export function joinPhrases({ separator, conjunction }: ToneTexts, phrases: readonly string[]): string {
  const last = phrases.at(-1) ?? '';
  return phrases.length > 1 ? phrases.slice(0, -1).join(separator) + conjunction + last : last;
}

/** Allows, and never describes. A friend is told nothing of what would be allowed to others. */
export function generateNsfwInstructions(texts: ToneTexts, tolerance: number): string {
  const permission = texts.permissions[tolerance - 1] ?? '';
  return tolerance < SENSUAL ? permission : `${permission}\n${texts.closingNote}`;
}
