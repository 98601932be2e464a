import { NotificationType } from '@/constants/notifications';
import { clearNotificationTap, type NotificationTap } from '@/platform/notificationTaps';
import type { NotificationPayload } from '@/rules/notifications/storedNotification';
import type { AccountScope } from '@/services/account/accountScope';
import {
  consumePendingNotifications,
  getPendingNotifications,
} from '@/services/notifications/pendingNotifications';

/** What a notification can do for the signed-in user. */
export interface NotificationActions {
  open: (data: NotificationPayload) => void;
  /** False when it may be tried again later. */
  claimReward: (notificationId: string, amount: number) => Promise<boolean>;
}

const REMEMBERED_TAPS = 128;
const MAX_TRIES = 3;

/** By account and notification. A tap that is dealt with has had all its tries. */
const tries = new Map<string, number>();
const underWay = new Set<string>();

function remember(key: string, count: number) {
  tries.set(key, count);
  if (tries.size > REMEMBERED_TAPS) tries.delete(tries.keys().next().value!);
}

const payloadOf = (data: unknown) => (typeof data === 'object' && data ? data : {}) as NotificationPayload;

const isForAnother = (data: NotificationPayload, userId: string) => !!data.userId && data.userId !== userId;

async function act(
  { userId }: AccountScope,
  data: NotificationPayload,
  actions: NotificationActions,
): Promise<boolean> {
  if (isForAnother(data, userId)) return true;
  if (data.type !== NotificationType.POINT_REWARD) {
    actions.open(data);
    return true;
  }
  const { notificationId } = data;
  const amount = Number(data.amount);
  if (typeof notificationId !== 'string' || !notificationId || !(amount > 0 && amount < Infinity))
    return true;
  return actions.claimReward(notificationId, amount);
}

/** Acts once on a tap, however often the phone tells of it. */
export async function handleNotificationTap(
  account: AccountScope,
  tap: NotificationTap,
  actions: NotificationActions,
): Promise<void> {
  const key = JSON.stringify([account.userId, tap.id]);
  if (!account.isCurrent() || underWay.has(key)) return;
  const tried = tries.get(key) ?? 0;
  if (tap.opened && tried < MAX_TRIES) {
    underWay.add(key);
    const isDone = await act(account, payloadOf(tap.data), actions).finally(() => underWay.delete(key));
    if (!account.isCurrent()) return;
    remember(key, isDone ? MAX_TRIES : tried + 1);
    // The phone keeps the tap, which comes again when the app does.
    if (!isDone && tried + 1 < MAX_TRIES) return;
  }
  clearNotificationTap(tap);
}

/** Follows the newest notification that the device has kept for the user, and forgets them all. */
export async function followStoredNotifications(
  account: AccountScope,
  { open }: NotificationActions,
): Promise<void> {
  const stored = await getPendingNotifications(account);
  const own = stored.filter(({ data }) => !isForAnother(payloadOf(data), account.userId));
  const newest = own.at(-1);
  if (!newest || !account.isCurrent()) return;
  open(payloadOf(newest.data));
  await consumePendingNotifications(account, own);
}
