import { deviceStorage } from '@/platform/deviceStorage';
import { TaskQueue } from '@/rules/shared/taskQueue';

import { whileCurrent, type AccountScope } from './accountScope';
import { UserRepository } from './userRepository';

const VERSION = 'privacy_consent_pending_version';
const USER = 'privacy_consent_pending_user';
const changes = new TaskQueue();

const read = () => deviceStorage.multiGet([VERSION, USER]);

/** Keeps an agreement that could not be recorded at once, for the user who gave it. */
export const markPendingConsent = (userId: string, version: string): Promise<void> =>
  changes.run(VERSION, () =>
    deviceStorage.multiSet([
      [VERSION, version],
      [USER, userId],
    ]),
  );

export const forgetPendingConsent = (userId: string): Promise<void> =>
  changes.run(VERSION, async () => {
    if ((await deviceStorage.getItem(USER)) === userId) await deviceStorage.multiRemove([VERSION, USER]);
  });

/** Records in the back end what this user has agreed to. */
export async function recordPendingConsent(account: AccountScope): Promise<void> {
  const pending = await whileCurrent(account, read);
  const { [VERSION]: version, [USER]: giver } = Object.fromEntries(pending);
  if (!version || giver !== account.userId) return;
  await UserRepository.getInstance().recordAiConsent(account, version);
  await changes.run(VERSION, async () => {
    // A later agreement may have taken its place meanwhile.
    if (String(await read()) === String(pending)) await deviceStorage.multiRemove([VERSION, USER]);
  });
}
