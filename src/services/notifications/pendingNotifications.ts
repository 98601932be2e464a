import { deviceStorage } from '@/platform/deviceStorage';
import type { StoredNotification } from '@/rules/notifications/storedNotification';
import { TaskQueue } from '@/rules/shared/taskQueue';
import { isOwnerChanged, whileCurrent, type AccountScope } from '@/services/account/accountScope';
import { logger } from '@/services/shared/logger';

/** One list for all users of the device. */
const KEY = 'pendingNotifications';
const changes = new TaskQueue();

async function readList(): Promise<StoredNotification[]> {
  const list: unknown = JSON.parse((await deviceStorage.getItem(KEY)) || '[]');
  if (!Array.isArray(list)) throw new Error('NOTIFICATION_STORAGE_INVALID');
  return list.filter(Boolean);
}

const change = (account: AccountScope, edit: (list: StoredNotification[]) => StoredNotification[]) =>
  changes.run(KEY, async () => {
    const list = edit(await whileCurrent(account, readList));
    await whileCurrent(account, () => deviceStorage.setItem(KEY, JSON.stringify(list)));
  });

/** Those that the device keeps for this user. */
export async function getPendingNotifications({ userId }: AccountScope): Promise<StoredNotification[]> {
  try {
    return (await readList()).filter((entry) => entry.userId === userId);
  } catch (error) {
    logger.error('NOTIFICATION_STORAGE_READ_FAILED', error);
    return [];
  }
}

export const clearPendingNotifications = (account: AccountScope) =>
  change(account, (list) => list.filter(({ userId }) => userId !== account.userId));

export const markNotificationAsRead = (account: AccountScope, id: string) =>
  change(account, (list) =>
    list.map((entry) =>
      entry.id === id && entry.userId === account.userId ? { ...entry, read: true } : entry,
    ),
  );

/** Takes away what has been dealt with. An entry that has changed since it was read stays. */
export async function consumePendingNotifications(
  account: AccountScope,
  entries: StoredNotification[],
): Promise<void> {
  const done = new Set(entries.map((entry) => JSON.stringify(entry)));
  try {
    await change(account, (list) => list.filter((entry) => !done.has(JSON.stringify(entry))));
  } catch (error) {
    if (!isOwnerChanged(error)) logger.error('NOTIFICATION_STORAGE_CONSUME_FAILED', error);
  }
}
