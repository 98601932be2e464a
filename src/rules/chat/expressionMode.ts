const HIGHEST_LEVEL = 3;

interface Period {
  isActive: boolean;
  /** Milliseconds; 0 when there is no end. */
  expiresAt: number;
}

export function getEffectiveMaxLevel(configured?: number): number {
  return Math.min(HIGHEST_LEVEL, configured ?? HIGHEST_LEVEL);
}

export function canUseLevel(level: number, maxLevel: number): boolean {
  return level <= maxLevel;
}

export function isExpressionModeExpired({ isActive, expiresAt }: Period): boolean {
  return isActive && expiresAt !== 0 && Date.now() >= expiresAt;
}

/** Whole seconds until the mode ends. */
export function calculateRemainingTime({ isActive, expiresAt }: Period, now = Date.now()): number {
  return isActive && expiresAt ? Math.max(0, Math.floor((expiresAt - now) / 1000)) : 0;
}

export function formatRemainingTime(seconds: number): { minutes: number; seconds: string } {
  return { minutes: Math.floor(seconds / 60), seconds: String(seconds % 60).padStart(2, '0') };
}

export function validateAndPrepareActivation(
  level: number,
  settings: { maxLevel?: number },
): { success: true; timestamp: number } | { success: false; reason: 'level_not_available' } {
  return canUseLevel(level, getEffectiveMaxLevel(settings.maxLevel))
    ? { success: true, timestamp: Date.now() }
    : { success: false, reason: 'level_not_available' };
}
