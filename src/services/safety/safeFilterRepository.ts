import { doc, getFirestore, serverTimestamp } from '@/platform/firebase/firestore';
import type { PolicyUser } from '@/rules/safety/contentPolicy';
import { readPolicyUser } from '@/rules/safety/policyUser';
import { TaskQueue } from '@/rules/shared/taskQueue';
import { whileCurrent, type AccountScope } from '@/services/account/accountScope';
import { UserDocumentCache } from '@/services/account/userDocumentCache';
import { audited } from '@/services/api/audited';
import { withTimeout } from '@/services/shared/withTimeout';

/** What the user's document keeps under `preferences`. */
interface SafetyPreferences {
  safeFilterEnabled?: boolean;
  /** The user's word that they are an adult. It belongs to the account, on whatever device. */
  ageConfirmed?: boolean;
}

const userDocument = (userId: string) => doc(getFirestore(), 'users', userId);

/** The user's safe filter, and the confirmation of their age. */
export class SafeFilterRepository {
  /** A reading waits for the changes before it. */
  private readonly queue = new TaskQueue();

  async read(account: AccountScope): Promise<PolicyUser> {
    const snapshot = await this.queue.run(account.userId, () =>
      whileCurrent(account, () => audited('SafeFilterRepository.read').getDoc(userDocument(account.userId))),
    );
    return readPolicyUser(snapshot.data());
  }

  write(account: AccountScope, preferences: SafetyPreferences): Promise<void> {
    const { userId } = account;
    return this.queue.run(userId, () =>
      whileCurrent(account, async () => {
        const change = { preferences, updatedAt: serverTimestamp() };
        try {
          // Without a connection there may be neither an answer nor an error.
          await withTimeout(
            audited('SafeFilterRepository.write').setDoc(userDocument(userId), change, { merge: true }),
          );
        } finally {
          UserDocumentCache.getInstance().invalidate(userId);
        }
      }),
    );
  }
}
