import { deviceStorage } from '@/platform/deviceStorage';
import { getCooldownRemaining, shouldGrantFreePoints } from '@/rules/points/salvage';
import type { AccountScope } from '@/services/account/accountScope';
import { getLastSalvage } from '@/services/points/salvageRecord';
import { logger } from '@/services/shared/logger';

const INTERVAL = 48 * 60 * 60 * 1000;

const keyOf = ({ userId }: AccountScope) => `salvage_modal_last_shown_${userId}`;

/** What somebody who runs low is shown. */
export interface LowPointsHelp {
  /** Free points are offered; that is drawn anew each time. */
  hasGift: boolean;
  /** Until the next gift may come, in milliseconds. */
  cooldown: number;
}

/** The help that is due, once in two days. */
export async function findLowPointsHelp(account: AccountScope): Promise<LowPointsHelp | null> {
  const lastShown = Number(await deviceStorage.getItem(keyOf(account)).catch(() => null));
  const since = Date.now() - lastShown;
  // A clock may have been ahead when it was shown.
  if (since >= 0 && since < INTERVAL) return null;
  const lastGift = await getLastSalvage(account).catch(() => null);
  return {
    hasGift: shouldGrantFreePoints(Math.random(), lastGift, Date.now()),
    cooldown: getCooldownRemaining(lastGift, Date.now()),
  };
}

export const noteLowPointsHelp = (account: AccountScope): Promise<void> =>
  deviceStorage
    .setItem(keyOf(account), String(Date.now()))
    .catch((error) => logger.warn('LOW_POINTS_HELP_NOT_NOTED', error));

const leftKeyOf = ({ userId }: AccountScope) => `empty_balance_left_${userId}`;
/** Holds also where the device can't note it. */
const leftAtZero = new Set<string>();
const tellFailure = (error: unknown) => logger.warn('EMPTY_BALANCE_NOT_NOTED', error);

/** Who has closed the dialog of an empty balance, or needs none, isn't shown it before they have had points. */
export const emptyBalance = {
  leave(account: AccountScope): void {
    leftAtZero.add(account.userId);
    deviceStorage.setItem(leftKeyOf(account), 'true').catch(tellFailure);
  },
  isLeft: async (account: AccountScope): Promise<boolean> =>
    leftAtZero.has(account.userId) || !!(await deviceStorage.getItem(leftKeyOf(account)).catch(() => null)),
  isOver(account: AccountScope): void {
    leftAtZero.delete(account.userId);
    deviceStorage.removeItem(leftKeyOf(account)).catch(tellFailure);
  },
};
