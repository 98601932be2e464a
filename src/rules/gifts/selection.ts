import { GIFT_REFUSALS } from './functions';
import type { GiftWrapper } from './gift';
import { isGiftAvailable } from './seasons';
import type { GiftUsageLimitStatus } from './usage';

/** Why a gift can't be given; "NONE" when it can. */
export type GiftObstacle =
  | 'NONE'
  | 'INSUFFICIENT_POINTS'
  | 'SEASONAL_UNAVAILABLE'
  | 'PERMANENT_LIMIT_EXCEEDED'
  | 'USAGE_LIMIT_EXCEEDED';

/** Looks at a gift before it is sent, as the back end will. */
export function validateGiftWrapperSelection(
  { fixedPoints, seasonalAvailability, usageLimit }: GiftWrapper,
  usage: Pick<GiftUsageLimitStatus, 'canUse'> | undefined,
  canAfford: (points: number) => boolean,
): { canSelect: boolean; errorCode: GiftObstacle } {
  const refuse = (errorCode: GiftObstacle) => ({ canSelect: false, errorCode });
  if (!canAfford(fixedPoints)) return refuse('INSUFFICIENT_POINTS');
  if (!isGiftAvailable(seasonalAvailability)) return refuse('SEASONAL_UNAVAILABLE');
  if (usageLimit && usage && !usage.canUse) {
    return refuse(usageLimit.isPermanentLimit ? 'PERMANENT_LIMIT_EXCEEDED' : 'USAGE_LIMIT_EXCEEDED');
  }
  return { canSelect: true, errorCode: 'NONE' };
}

/** How the app tells it, whoever has found it. A lack of points is told as everywhere. */
const OBSTACLE_KEYS = {
  SEASONAL_UNAVAILABLE: 'gift.not_available',
  PERMANENT_LIMIT_EXCEEDED: 'gift.used_up',
  USAGE_LIMIT_EXCEEDED: 'gift.error.usage_limit_exceeded',
} as const;

export const getObstacleKey = (obstacle: keyof typeof OBSTACLE_KEYS) => OBSTACLE_KEYS[obstacle];

/** What stands behind a refusal of the back end's; null for a failure that may pass. */
export function findObstacle(
  code: string | undefined,
  { usageLimit }: Pick<GiftWrapper, 'usageLimit'>,
): Exclude<GiftObstacle, 'NONE'> | null {
  switch (code) {
    case 'failed-precondition':
      return 'INSUFFICIENT_POINTS';
    case GIFT_REFUSALS.outOfSeason:
      return 'SEASONAL_UNAVAILABLE';
    case GIFT_REFUSALS.usedUp:
      return usageLimit?.isPermanentLimit ? 'PERMANENT_LIMIT_EXCEEDED' : 'USAGE_LIMIT_EXCEEDED';
    default:
      return null;
  }
}
