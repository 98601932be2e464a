import { child, getDatabase, ref, serverTimestamp } from '@/platform/firebase/database';
import { getPushAddress, type PushAddress } from '@/platform/notifications';
import { whileCurrent, type AccountScope } from '@/services/account/accountScope';
import { AppsFlyerService } from '@/services/analytics/appsFlyer';
import { callFunction } from '@/services/api';
import { audited } from '@/services/api/audited';
import { withTimeout } from '@/services/shared/withTimeout';

import { checkPermission } from './permission';

/** Has this device receive the user's notifications. False where the user wants none, or nobody sends any. */
export async function registerDevice(account: AccountScope): Promise<boolean> {
  if (!(await whileCurrent(account, checkPermission))) return false;
  // A phone without a connection may give neither an address nor an error.
  const address = await whileCurrent(account, () => withTimeout(getPushAddress()));
  if (!address) return false;
  if (!address.token) throw new Error('NOTIFICATION_TOKEN_INVALID');
  await saveAddress(account, address);
  await whileCurrent(account, () => AppsFlyerService.getInstance().updateUninstallToken(address.token));
  await switchNotifications(account, true);
  return true;
}

async function saveAddress(account: AccountScope, { token, deviceInfo }: PushAddress) {
  const tokens = ref(getDatabase(), `users/${account.userId}/expoPushTokens`);
  const stored = await whileCurrent(account, () => audited('saveAddress').get(tokens));
  const entries = Object.entries<{ token?: unknown } | null>(stored.val() ?? {});
  const known = entries.find(([, entry]) => entry?.token === token)?.[0];
  const lastUpdated = Date.now();
  await whileCurrent(account, async () => {
    if (known) await audited('saveAddress').update(child(tokens, known), { deviceInfo, lastUpdated });
    else
      await audited('saveAddress').push(tokens, { token, deviceInfo, createdAt: lastUpdated, lastUpdated });
  });
}

/** Whether the user wants no notifications. Whoever has never said so wants them. */
export async function areSwitchedOff(account: AccountScope): Promise<boolean> {
  const place = ref(getDatabase(), `users/${account.userId}/notificationsEnabled`);
  const isEnabled = await whileCurrent(account, () => audited('areSwitchedOff').get(place));
  return isEnabled.val() === false;
}

/** The user's own switch in the back end. */
export function switchNotifications(account: AccountScope, enabled: boolean): Promise<void> {
  const { userId } = account;
  return whileCurrent(account, () =>
    audited('switchNotifications').update(ref(getDatabase()), {
      [`users/${userId}/notificationsEnabled`]: enabled,
      [`users/${userId}/lastActivityTimestamp`]: serverTimestamp(),
      [`notificationStatus/${userId}/enabled`]: enabled,
      [`notificationStatus/${userId}/lastActivity`]: serverTimestamp(),
      ...(enabled && { [`notificationStatus/${userId}/hasValidToken`]: true }),
    }),
  );
}

/** The back end forgets every device of the signed-in user. */
export async function unregisterPushTokens(account: AccountScope): Promise<void> {
  await callFunction(account, 'onCallUnregisterPushTokens');
}
