export const DEFAULT_INTIMACY_AXIS_KEYS = ['trust', 'affection', 'passion', 'comfort', 'fun'] as const;
export const INTIMACY_AXIS_COUNT = DEFAULT_INTIMACY_AXIS_KEYS.length;

/** One of the five slots, or an even share for each. */
export type AxisTarget = 0 | 1 | 2 | 3 | 4 | 'all';

export const ZERO_AXIS_VALUES: readonly number[] = Object.freeze([0, 0, 0, 0, 0]);

/** This gift always strengthens every axis. */
export const SPECIAL_INTIMACY_BOOST_WRAPPER_ID = 'special_intimacy_boost_1000';

const GIFT_CATEGORY_AXIS_DEFAULTS: Readonly<Record<string, AxisTarget>> = {
  flowers: 2,
  sweets: 4,
  accessories: 1,
  seasonal: 3,
  luxury: 2,
  limited: 'all',
};

/** The first slots take what does not divide. */
function spreadEvenly(total: number): number[] {
  const base = Math.floor(total / INTIMACY_AXIS_COUNT);
  const remainder = total - base * INTIMACY_AXIS_COUNT;
  return ZERO_AXIS_VALUES.map((_, slot) => (slot < remainder ? base + 1 : base));
}

export function distributeAxisBonus(amount: number, target: AxisTarget): number[] {
  return target === 'all'
    ? spreadEvenly(amount)
    : ZERO_AXIS_VALUES.map((zero, slot) => (slot === target ? amount : zero));
}

export function addAxisValues(values: readonly number[], delta: readonly number[]): number[] {
  return values.map((value, slot) => value + (delta[slot] ?? 0));
}

export function sumAxisValues(values: readonly number[]): number {
  return values.reduce((sum, value) => sum + value, 0);
}

export function splitIntimacyIntoAxes(intimacy: number): number[] {
  return spreadEvenly(Math.max(0, Math.floor(intimacy)));
}

/** Five whole numbers of 0 or more, whatever was stored. */
export function normalizeAxisValues(stored: unknown): number[] {
  const list: unknown[] = Array.isArray(stored) ? stored : [];
  return ZERO_AXIS_VALUES.map((_, slot) => {
    const value = Number(list[slot]);
    return Number.isFinite(value) && value > 0 ? Math.floor(value) : 0;
  });
}

/** The stored axes when they add up to the intimacy, else an even split of it. */
export function resolveConsistentAxisValues(stored: unknown, intimacy: number | null | undefined): number[] {
  const total = Math.max(0, Math.floor(intimacy ?? 0));
  const values = normalizeAxisValues(stored);
  return Array.isArray(stored) && sumAxisValues(values) === total ? values : splitIntimacyIntoAxes(total);
}

export function getGiftAxisTarget(gift: {
  id: string;
  categoryId: string;
  intimacyAxisSlot?: AxisTarget | null;
}): AxisTarget {
  if (gift.id === SPECIAL_INTIMACY_BOOST_WRAPPER_ID) return 'all';
  return gift.intimacyAxisSlot ?? GIFT_CATEGORY_AXIS_DEFAULTS[gift.categoryId] ?? 'all';
}
