import { getDatabase, ref } from '@/platform/firebase/database';
import { audited } from '@/services/api/audited';

let offset = 0;
let isFollowing = false;

/** The time by the back end's clock. The device's own may be some minutes off. */
export function serverNow(): number {
  if (!isFollowing) {
    isFollowing = true;
    audited('serverNow').onValue(ref(getDatabase(), '.info/serverTimeOffset'), (found) => {
      offset = Number(found.val() ?? 0);
    });
  }
  return Date.now() + offset;
}
