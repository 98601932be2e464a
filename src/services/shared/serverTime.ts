import { getDatabase, ref } from '@/platform/firebase/database';
import { audited } from '@/services/api/audited';

import { withTimeout } from './withTimeout';

const PATIENCE_MS = 3000;

let offset = 0;
let told: Promise<void> | undefined;

const followOffset = (): Promise<void> =>
  (told ??= new Promise((resolve) => {
    audited('serverNow').onValue(ref(getDatabase(), '.info/serverTimeOffset'), (found) => {
      offset = Number(found.val() ?? 0);
      resolve();
    });
  }));

/** The time by the back end's clock. The device's own may be some minutes off. */
export function serverNow(): number {
  void followOffset();
  return Date.now() + offset;
}

/** By how much the device's clock is off is known only with the first connection; it is not waited for long. */
export const untilServerTimeKnown = (): Promise<void> =>
  withTimeout(followOffset(), PATIENCE_MS, 'server time').catch(() => {});
