const HIGHEST_LEVEL = 3;
const CLOCK_TOLERANCE_MS = 60_000;

export interface ExpressionPeriod {
  isActive: boolean;
  /** Milliseconds; 0 while it is off. */
  activatedAt: number;
  expiresAt: number;
}

export const canUseLevel = (level: number, maxLevel = HIGHEST_LEVEL): boolean =>
  level <= Math.min(HIGHEST_LEVEL, maxLevel);

export function isExpressionModeExpired({ isActive, activatedAt, expiresAt }: ExpressionPeriod): boolean {
  const now = Date.now();
  // Setting the clock back makes it no longer.
  return isActive && expiresAt !== 0 && (now >= expiresAt || now < activatedAt - CLOCK_TOLERANCE_MS);
}

/** Whole seconds until the mode ends. */
export function calculateRemainingTime(
  { isActive, expiresAt }: Pick<ExpressionPeriod, 'isActive' | 'expiresAt'>,
  now = Date.now(),
): number {
  return isActive && expiresAt ? Math.max(0, Math.floor((expiresAt - now) / 1000)) : 0;
}

export const formatClock = (seconds: number): string =>
  `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`;
