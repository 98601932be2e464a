import { deviceStorage } from '@/platform/deviceStorage';
import { getDatabase, ref, serverTimestamp } from '@/platform/firebase/database';
import { askToNotify, mayNotify } from '@/platform/notifications';
import { isOwnerChanged, whileCurrent, type AccountScope } from '@/services/account/accountScope';
import { audited } from '@/services/api/audited';
import { logger } from '@/services/shared/logger';

const REQUEST_COUNT = 'notification_request_count';
const LAST_LAUNCH = 'lastPermissionModalLaunchCount';

/** The app's own question comes first at this launch, then after so many more, and only so often. */
const FIRST_LAUNCH = 1;
const LAUNCHES_BETWEEN = 5;
const MAX_REQUESTS = 5;

export interface PermissionAnswer {
  granted: boolean;
  newRequestCount: number;
}

async function readCounter(key: string): Promise<number> {
  try {
    const count = Number(await deviceStorage.getItem(key));
    return Number.isSafeInteger(count) && count > 0 ? count : 0;
  } catch (error) {
    logger.error('NOTIFICATION_COUNTER_READ_FAILED', error);
    return 0;
  }
}

async function storeCounters(counters: Record<string, number>): Promise<void> {
  try {
    await deviceStorage.multiSet(Object.entries(counters).map(([key, count]) => [key, String(count)]));
  } catch (error) {
    logger.error('NOTIFICATION_COUNTER_WRITE_FAILED', error);
  }
}

/** How often the user was asked or has agreed, on this device. */
export const getRequestCount = () => readCounter(REQUEST_COUNT);

export async function checkPermission(): Promise<boolean> {
  try {
    return await mayNotify();
  } catch (error) {
    logger.error('NOTIFICATION_PERMISSION_CHECK_FAILED', error);
    return false;
  }
}

/** Whether to ask the user now. With a yes it counts as asked, also when the question is never seen. */
export async function shouldShowPermissionModal(
  account: AccountScope,
  launchCount: number,
): Promise<boolean> {
  const [requests, lastLaunch] = await whileCurrent(account, () =>
    Promise.all([getRequestCount(), readCounter(LAST_LAUNCH)]),
  );
  const isDue = requests ? launchCount - lastLaunch >= LAUNCHES_BETWEEN : launchCount >= FIRST_LAUNCH;
  if (!isDue || requests >= MAX_REQUESTS) return false;
  await whileCurrent(account, () =>
    storeCounters({ [REQUEST_COUNT]: requests + 1, [LAST_LAUNCH]: launchCount }),
  );
  return true;
}

/** Has the system ask the user. */
export async function requestPermission(account: AccountScope): Promise<PermissionAnswer> {
  const requests = await whileCurrent(account, getRequestCount);
  const granted = await whileCurrent(account, async () => {
    try {
      return await askToNotify();
    } catch (error) {
      logger.error('NOTIFICATION_PERMISSION_REQUEST_FAILED', error);
      return false;
    }
  });
  if (!granted) return { granted, newRequestCount: requests };

  await whileCurrent(account, () => storeCounters({ [REQUEST_COUNT]: requests + 1 }));
  try {
    await recordFirstGrant(account);
  } catch (error) {
    if (isOwnerChanged(error)) throw error;
    logger.error('NOTIFICATION_PERMISSION_RECORD_FAILED', error);
  }
  return { granted, newRequestCount: requests + 1 };
}

async function recordFirstGrant(account: AccountScope): Promise<void> {
  const { userId } = account;
  const place = `users/${userId}/notificationPermissionGrantedAt`;
  const known = await whileCurrent(account, () => audited('recordFirstGrant').get(ref(getDatabase(), place)));
  if (known.exists()) return;
  await whileCurrent(account, () =>
    audited('recordFirstGrant').update(ref(getDatabase()), {
      [place]: { timestamp: serverTimestamp() },
      [`notificationStatus/${userId}/permissionGrantedAt`]: serverTimestamp(),
    }),
  );
}
