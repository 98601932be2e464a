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
  /** From the strictest to the most open: what may be said, and in which words. */
  bands: readonly { permission: string; traits: readonly string[] }[];
  /** In place of the last band's permission at the highest level of the expression mode. */
  unlocked: string;
  closingNote: string;
  /** For the three levels of the expression mode. */
  expressionWords: readonly ToneWords[];
}

export interface ExpressionMode {
  isActive: boolean;
  /** 1 to 3. */
  level: number;
}

/** By level of intimacy. */
const TOLERANCES = [1, 2, 3, 4, 5, 5];
const MOST_WITH_FILTER = 5;
const LEAST_WITHOUT_FILTER = 3;
/** By level of the expression mode. */
const EXPRESSION_TOLERANCES = [6, 7, 8];

/** What the mode adds. Whatever the language of the chat, the models know it by these words. */
const EXPRESSION_NOTES = [
  '基本表現拡張 - より心地よく感じられる表現',
  '中級表現拡張 - 深い愛情表現と親密な関係',
  '最大表現拡張 - 想像を超える体験',
];

export interface NsfwToleranceResult {
  /** The band, 0 to 8. */
  nsfwTolerance: number;
  nsfwUnlocked: boolean;
  enhancementDescription: string;
}

/** The expression mode as far as it counts: what the verdict closes is off. */
export const findExpressionLevel = (
  mode: ExpressionMode | null | undefined,
  { romance, mature }: ContentVerdict,
): number => (romance && mature && mode?.isActive ? mode.level : 0);

/** How far a character may go. Only what the verdict allows counts, whatever else is switched on. */
export function calculateNsfwTolerance(
  level: number,
  mode: ExpressionMode | null | undefined,
  verdict: ContentVerdict,
): NsfwToleranceResult {
  const expression = findExpressionLevel(mode, verdict);
  const base = TOLERANCES[level] ?? 0;
  const plain = { nsfwUnlocked: false, enhancementDescription: '' };
  if (!verdict.romance) return { ...plain, nsfwTolerance: 0 };
  if (!verdict.mature) return { ...plain, nsfwTolerance: Math.min(base, MOST_WITH_FILTER) };
  if (!expression) return { ...plain, nsfwTolerance: Math.max(base, LEAST_WITHOUT_FILTER) };
  return {
    nsfwTolerance: EXPRESSION_TOLERANCES[expression - 1]!,
    nsfwUnlocked: expression === EXPRESSION_TOLERANCES.length,
    enhancementDescription: `\n\n【表現拡張モード有効】\n${EXPRESSION_NOTES[expression - 1]}`,
  };
}

export function joinPhrases({ separator, conjunction }: ToneTexts, phrases: readonly string[]): string {
  const last = phrases.at(-1) ?? '';
  return phrases.length > 1 ? phrases.slice(0, -1).join(separator) + conjunction + last : last;
}

export const generateNsfwSpecialBehaviors = (texts: ToneTexts, { nsfwTolerance }: NsfwToleranceResult) =>
  joinPhrases(texts, texts.bands[nsfwTolerance]!.traits);

/** Allows, and never describes. To a mere friend it doesn't even speak of what is not allowed to them. */
export function generateNsfwInstructions(
  texts: ToneTexts,
  { nsfwTolerance, nsfwUnlocked, enhancementDescription }: NsfwToleranceResult,
): string {
  const permission = nsfwUnlocked ? texts.unlocked : texts.bands[nsfwTolerance]!.permission;
  return nsfwTolerance ? `${permission}${enhancementDescription}\n${texts.closingNote}` : permission;
}
