import { deviceStorage } from '@/platform/deviceStorage';
import { doc, getFirestore, serverTimestamp, type DocumentData } from '@/platform/firebase/firestore';
import { whileCurrent, type AccountScope } from '@/services/account/accountScope';
import { UserDocumentCache } from '@/services/account/userDocumentCache';
import { audited } from '@/services/api/audited';
import { TaskQueue } from '@/services/shared/taskQueue';

const userDocument = (userId: string) => doc(getFirestore(), 'users', userId);

/** Everybody confirms their own age, also those who share a device. */
const ageKey = (userId: string) => `safeFilter_ageVerified:${userId}`;

/** The user's safe filter in the back end, and the confirmation of the age on the device. */
export class SafeFilterRepository {
  /** A reading waits for the changes before it. */
  private readonly queue = new TaskQueue();

  /** The user's document, which holds the filter and the age in the profile. */
  async read(account: AccountScope): Promise<DocumentData | undefined> {
    const snapshot = await this.queue.run(account.userId, () =>
      whileCurrent(account, () => audited('SafeFilterRepository.read').getDoc(userDocument(account.userId))),
    );
    return snapshot.data();
  }

  write(account: AccountScope, safeFilterEnabled: boolean): Promise<void> {
    const { userId } = account;
    return this.queue.run(userId, () =>
      whileCurrent(account, async () => {
        const change = { preferences: { safeFilterEnabled }, updatedAt: serverTimestamp() };
        try {
          await audited('SafeFilterRepository.write').setDoc(userDocument(userId), change, { merge: true });
        } finally {
          UserDocumentCache.getInstance().invalidate(userId);
        }
      }),
    );
  }

  async isAgeConfirmed(account: AccountScope): Promise<boolean> {
    const stored = await whileCurrent(account, () => deviceStorage.getItem(ageKey(account.userId)));
    return stored === 'true';
  }

  confirmAge(account: AccountScope): Promise<void> {
    return whileCurrent(account, () => deviceStorage.setItem(ageKey(account.userId), 'true'));
  }
}
