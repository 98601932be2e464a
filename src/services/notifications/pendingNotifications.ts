import { deviceStorage } from '@/platform/deviceStorage';
import type { StoredNotification } from '@/rules/notifications/storedNotification';
import { isOwnerChanged, whileCurrent, type AccountScope, type Check } from '@/services/account/accountOwner';
import { logger } from '@/services/shared/logger';
import { TaskQueue } from '@/services/shared/taskQueue';

/** One list for all users of the device. */
const KEY = 'pendingNotifications';
const changes = new TaskQueue();

async function readList(): Promise<StoredNotification[]> {
  const list: unknown = JSON.parse((await deviceStorage.getItem(KEY)) || '[]');
  if (!Array.isArray(list)) throw new Error('NOTIFICATION_STORAGE_INVALID');
  return list.filter(Boolean);
}

const change = (isCurrent: Check, edit: (list: StoredNotification[]) => StoredNotification[]) =>
  changes.run(KEY, async () => {
    const list = edit(await whileCurrent(isCurrent, readList));
    await whileCurrent(isCurrent, () => deviceStorage.setItem(KEY, JSON.stringify(list)));
  });

export async function getPendingNotifications(): Promise<StoredNotification[]> {
  try {
    return await readList();
  } catch (error) {
    logger.error('NOTIFICATION_STORAGE_READ_FAILED', error);
    return [];
  }
}

export const clearPendingNotifications = ({ userId, isCurrent }: AccountScope) =>
  change(isCurrent, (list) => list.filter((entry) => entry.userId !== userId));

export const markNotificationAsRead = (id: string, { userId, isCurrent }: AccountScope) =>
  change(isCurrent, (list) =>
    list.map((entry) => (entry.id === id && entry.userId === userId ? { ...entry, read: true } : entry)),
  );

/** Takes away what has been dealt with. An entry that has changed since it was read stays. */
export async function consumePendingNotifications(
  entries: StoredNotification[],
  isCurrent: Check,
): Promise<void> {
  const done = new Set(entries.map((entry) => JSON.stringify(entry)));
  try {
    await change(isCurrent, (list) => list.filter((entry) => !done.has(JSON.stringify(entry))));
  } catch (error) {
    if (!isOwnerChanged(error)) logger.error('NOTIFICATION_STORAGE_CONSUME_FAILED', error);
  }
}
