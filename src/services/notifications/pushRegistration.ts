import { child, get, getDatabase, push, ref, serverTimestamp, update } from '@/platform/firebase/database';
import { getPushAddress, type PushAddress } from '@/platform/notifications';
import { whileCurrent, type AccountScope } from '@/services/account/accountOwner';
import { AppsFlyerService } from '@/services/analytics/appsFlyer';
import { createCloudFunctionsClient } from '@/services/api';
import { trackFirebaseCall } from '@/services/api/callAudit';
import { withTimeout } from '@/services/shared/withTimeout';

import { checkPermission } from './permission';

/** Has this device receive the user's notifications. False where the user wants none, or nobody sends any. */
export async function registerDevice(scope: AccountScope): Promise<boolean> {
  const { isCurrent } = scope;
  if (!(await whileCurrent(isCurrent, checkPermission))) return false;
  // A phone without a connection may give neither an address nor an error.
  const address = await whileCurrent(isCurrent, () => withTimeout(getPushAddress()));
  if (!address) return false;
  if (!address.token) throw new Error('NOTIFICATION_TOKEN_INVALID');
  await saveAddress(scope, address);
  await whileCurrent(isCurrent, () => AppsFlyerService.getInstance().updateUninstallToken(address.token));
  await switchNotifications(scope, true);
  return true;
}

async function saveAddress({ userId, isCurrent }: AccountScope, { token, deviceInfo }: PushAddress) {
  const tokens = ref(getDatabase(), `users/${userId}/expoPushTokens`);
  const stored = await whileCurrent(isCurrent, () =>
    trackFirebaseCall(
      { database: 'rtdb', operation: 'get', caller: 'saveAddress' },
      () => get(tokens),
      (snapshot) => snapshot.size,
    ),
  );
  const entries = Object.entries<{ token?: unknown } | null>(stored.val() ?? {});
  const known = entries.find(([, entry]) => entry?.token === token)?.[0];
  const lastUpdated = Date.now();
  await whileCurrent(isCurrent, async () => {
    if (known) await update(child(tokens, known), { deviceInfo, lastUpdated });
    else await push(tokens, { token, deviceInfo, createdAt: lastUpdated, lastUpdated });
  });
}

/** The user's own switch in the back end. */
export function switchNotifications({ userId, isCurrent }: AccountScope, enabled: boolean): Promise<void> {
  return whileCurrent(isCurrent, () =>
    update(ref(getDatabase()), {
      [`users/${userId}/notificationsEnabled`]: enabled,
      [`users/${userId}/lastActivityTimestamp`]: serverTimestamp(),
      [`notificationStatus/${userId}/enabled`]: enabled,
      [`notificationStatus/${userId}/lastActivity`]: serverTimestamp(),
      ...(enabled && { [`notificationStatus/${userId}/hasValidToken`]: true }),
    }),
  );
}

/** The back end forgets every device of the signed-in user. */
export async function unregisterPushTokens(): Promise<void> {
  await createCloudFunctionsClient().call('onCallUnregisterPushTokens');
}
