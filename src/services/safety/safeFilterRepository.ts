import { deviceStorage } from '@/platform/deviceStorage';
import {
  doc,
  getDoc,
  getFirestore,
  serverTimestamp,
  setDoc,
  type DocumentData,
} from '@/platform/firebase/firestore';
import { whileCurrent, type AccountScope } from '@/services/account/accountOwner';
import { UserDocumentCache } from '@/services/account/userDocumentCache';
import { trackFirebaseCall } from '@/services/api/callAudit';
import { TaskQueue } from '@/services/shared/taskQueue';

const userDocument = (userId: string) => doc(getFirestore(), 'users', userId);

/** Everybody confirms their own age, also those who share a device. */
const ageKey = (userId: string) => `safeFilter_ageVerified:${userId}`;

/** The user's safe filter in the back end, and the confirmation of the age on the device. */
export class SafeFilterRepository {
  /** A reading waits for the changes before it. */
  private readonly queue = new TaskQueue();

  /** The user's document, which holds the filter and the age in the profile. */
  async read({ userId, isCurrent }: AccountScope): Promise<DocumentData | undefined> {
    const snapshot = await this.queue.run(userId, () =>
      whileCurrent(isCurrent, () =>
        trackFirebaseCall(
          { database: 'firestore', operation: 'getDoc', caller: 'SafeFilterRepository.read' },
          () => getDoc(userDocument(userId)),
          (found) => (found.exists() ? 1 : 0),
        ),
      ),
    );
    return snapshot.data();
  }

  write({ userId, isCurrent }: AccountScope, safeFilterEnabled: boolean): Promise<void> {
    return this.queue.run(userId, () =>
      whileCurrent(isCurrent, async () => {
        const change = { preferences: { safeFilterEnabled }, updatedAt: serverTimestamp() };
        try {
          await setDoc(userDocument(userId), change, { merge: true });
        } finally {
          UserDocumentCache.getInstance().invalidate(userId);
        }
      }),
    );
  }

  async isAgeConfirmed({ userId, isCurrent }: AccountScope): Promise<boolean> {
    return (await whileCurrent(isCurrent, () => deviceStorage.getItem(ageKey(userId)))) === 'true';
  }

  confirmAge({ userId, isCurrent }: AccountScope): Promise<void> {
    return whileCurrent(isCurrent, () => deviceStorage.setItem(ageKey(userId), 'true'));
  }
}
