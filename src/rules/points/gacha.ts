export type GachaResultType = 'miss' | 'megaJackpot' | 'jackpot' | 'normal';

export interface GachaTier {
  type: GachaResultType;
  /** Its part of 1. */
  rate: number;
  minPoints: number;
  maxPoints: number;
  /** The login streak adds nothing to it. */
  fixed: boolean;
}

export interface GachaResult {
  /** With the login streak in it already. */
  points: number;
  type: GachaResultType;
}

export const MEGA_JACKPOT_POINTS = 3000;

/** In the order in which a draw looks at them. What they leave is a normal win. */
const GACHA_TIERS: readonly GachaTier[] = [
  { type: 'miss', rate: 0.25, minPoints: 10, maxPoints: 20, fixed: false },
  {
    type: 'megaJackpot',
    rate: 0.01,
    minPoints: MEGA_JACKPOT_POINTS,
    maxPoints: MEGA_JACKPOT_POINTS,
    fixed: true,
  },
  { type: 'jackpot', rate: 0.1, minPoints: 105, maxPoints: 180, fixed: false },
];
const NORMAL: GachaTier = { type: 'normal', rate: 0, minPoints: 30, maxPoints: 49, fixed: false };

/** The best comes first. */
export const GACHA_DISPLAY_ORDER: readonly GachaResultType[] = ['megaJackpot', 'jackpot', 'normal', 'miss'];

function getGachaTier(type: GachaResultType): GachaTier {
  const tier = type === 'normal' ? NORMAL : GACHA_TIERS.find((other) => other.type === type);
  if (!tier) throw new Error(`Unknown gacha tier type: ${type}`);
  return tier;
}

export function getGachaRates(): Record<GachaResultType, number> {
  const rates = Object.fromEntries(GACHA_TIERS.map(({ type, rate }) => [type, rate]));
  const rest = GACHA_TIERS.reduce((left, { rate }) => left - rate, 1);
  return { ...rates, normal: Math.max(0, rest) } as Record<GachaResultType, number>;
}

const paid = (points: number, { fixed }: GachaTier, multiplier: number) =>
  fixed ? points : Math.max(points, Math.floor(points * multiplier));

/** What a tier pays at least and at most. */
export function getGachaRange(type: GachaResultType, streakMultiplier: number): [min: number, max: number] {
  const tier = getGachaTier(type);
  return [paid(tier.minPoints, tier, streakMultiplier), paid(tier.maxPoints, tier, streakMultiplier)];
}

function drawTier(): GachaTier {
  const drawn = Math.random();
  let sum = 0;
  for (const tier of GACHA_TIERS) {
    sum += tier.rate;
    if (drawn < sum) return tier;
  }
  return NORMAL;
}

function drawPoints({ type, minPoints, maxPoints }: GachaTier): number {
  if (minPoints === maxPoints) return minPoints;
  if (type === 'miss') return Math.random() < 0.5 ? minPoints : maxPoints;
  return minPoints + Math.floor(Math.random() * (maxPoints - minPoints + 1));
}

export function calculateGachaReward(streakMultiplier = 1): GachaResult {
  const tier = drawTier();
  return { points: paid(drawPoints(tier), tier, streakMultiplier), type: tier.type };
}

export const toRatePercent = (rate: number): number => Math.round(rate * 100);
