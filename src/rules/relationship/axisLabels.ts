import { DEFAULT_INTIMACY_AXIS_KEYS, INTIMACY_AXIS_COUNT, type AxisTarget } from '@/constants/intimacyAxes';

type AxisKey = (typeof DEFAULT_INTIMACY_AXIS_KEYS)[number];

/** The character's own names of its axes, when all five have one. */
export function getEffectiveAxisLabels(
  custom: readonly { label?: string }[] | null | undefined,
  labelOf: (key: AxisKey) => string,
): string[] {
  const labels = Array.isArray(custom) ? custom.map((axis) => axis?.label?.trim() ?? '') : [];
  const isComplete = labels.length === INTIMACY_AXIS_COUNT && labels.every(Boolean);
  return isComplete ? labels : DEFAULT_INTIMACY_AXIS_KEYS.map(labelOf);
}

export const calculateAxisProgress = (value: number, maximum: number): number =>
  maximum > 0 ? Math.min(1, Math.max(0, value / maximum)) : 0;

export const getAxisTargetLabelKey = (target: AxisTarget) =>
  target === 'all'
    ? 'relationship.axisAll'
    : (`relationship.axis.${DEFAULT_INTIMACY_AXIS_KEYS[target]}` as const);
