import { deviceStorage } from '@/platform/deviceStorage';
import { tidyRecords } from '@/platform/recordStore';
import { clearPendingNotifications } from '@/services/notifications/pendingNotifications';
import { forgetAllKept } from '@/services/shared/keeper';

import type { AccountScope } from './accountScope';
import { forgetPendingConsent } from './pendingConsent';

/** Takes from the device what it keeps for an account that is deleted. */
export async function forgetOnDevice({ userId, signal }: AccountScope): Promise<void> {
  // Its turn is over, and these are its own all the same.
  await clearPendingNotifications({ userId, signal, isCurrent: () => true });
  await forgetPendingConsent(userId);
  await forgetAllKept({ userId });
  // Whatever else belongs to one account alone bears its id in the key.
  const keys = await deviceStorage.getAllKeys();
  await deviceStorage.multiRemove(keys.filter((key) => key.includes(userId)));
  // Other tabs of a browser are told by name what is gone.
  await tidyRecords(0);
}
