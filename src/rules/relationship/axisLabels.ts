import { DEFAULT_INTIMACY_AXIS_KEYS, INTIMACY_AXIS_COUNT, type AxisTarget } from '@/constants/intimacyAxes';
import type { ContentVerdict } from '@/rules/safety/contentPolicy';
import { speaksOfRomance } from '@/rules/safety/romanceSigns';

type Verdict = Pick<ContentVerdict, 'romance'>;

/** In some languages passion is love, so that friends grow in something else. */
export const getAxisKeys = ({ romance }: Verdict) =>
  DEFAULT_INTIMACY_AXIS_KEYS.map((key) => (key === 'passion' && !romance ? 'friendship' : key));

type AxisKey = ReturnType<typeof getAxisKeys>[number];

/** The character's own names of its axes, when all five have one. */
export function getEffectiveAxisLabels(
  custom: readonly { label?: string }[] | null | undefined,
  verdict: Verdict,
  labelOf: (key: AxisKey) => string,
): string[] {
  const labels = Array.isArray(custom) ? custom.map((axis) => axis?.label?.trim() ?? '') : [];
  const isComplete = labels.length === INTIMACY_AXIS_COUNT && labels.every(Boolean);
  const isShown = isComplete && (verdict.romance || !labels.some(speaksOfRomance));
  return isShown ? labels : getAxisKeys(verdict).map(labelOf);
}

export const getAxisTargetLabelKey = (target: AxisTarget, verdict: Verdict) =>
  target === 'all' ? 'relationship.axisAll' : (`relationship.axis.${getAxisKeys(verdict)[target]!}` as const);
