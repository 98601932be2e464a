import type * as Phone from './lastingStorage';
import { once } from './once';

/** Once a visit: some browsers ask the user, and others agree only after a few. */
export const keepStorage: typeof Phone.keepStorage = once(async () => {
  // Old browsers, and pages without a safe connection, have none.
  await (navigator.storage as Partial<StorageManager> | undefined)?.persist?.();
});
