import { getDatabase, ref, serverTimestamp } from '@/platform/firebase/database';
import { doc, getFirestore } from '@/platform/firebase/firestore';
import { isStorageFailure } from '@/platform/storageFailure';
import { TaskQueue } from '@/rules/shared/taskQueue';
import { audited } from '@/services/api/audited';
import { logger } from '@/services/shared/logger';

import { assertCurrent, whileCurrent, type AccountScope } from './accountScope';
import { UserDocumentCache } from './userDocumentCache';

/** What the sign-in tells of the user. */
export interface EnsureUserDocumentInput {
  displayName: string | null;
  email: string | null;
  photoURL: string | null;
  isAnonymous: boolean;
  providers: string[];
  aiResponseLanguage: string;
}

export interface EnsureUserDocumentResult {
  isNewUser: boolean;
}

interface Attempt {
  account: AccountScope;
  signature: string;
  result: Promise<EnsureUserDocumentResult>;
}

const userDocument = (uid: string) => doc(getFirestore(), 'users', uid);

/** Makes sure of what every account has: its document, and its place in the realtime database. */
export class UserRepository {
  private static instance?: UserRepository;

  private readonly queue = new TaskQueue();
  /** The same wish again gets its result, also when it is done. */
  private latest?: Attempt;

  static getInstance(): UserRepository {
    return (this.instance ??= new UserRepository());
  }

  async ensureDocument(
    account: AccountScope,
    input: EnsureUserDocumentInput,
  ): Promise<EnsureUserDocumentResult> {
    assertCurrent(account);
    const signature = JSON.stringify(input);
    if (this.latest?.account === account && this.latest.signature === signature) return this.latest.result;

    const result = this.queue.run(account.userId, () => this.ensure(account, input));
    const attempt = (this.latest = { account, signature, result });
    try {
      return await result;
    } catch (error) {
      if (this.latest === attempt) this.latest = undefined;
      if (account.isCurrent()) logger.error('ACCOUNT_DOCUMENT_SETUP_FAILED', error);
      throw error;
    }
  }

  /** Whether the user had never been here before. */
  async ensureRTDBUser(account: AccountScope): Promise<boolean> {
    const activity = await whileCurrent(account, () =>
      audited('UserRepository.ensureRTDBUser').get(
        ref(getDatabase(), `users/${account.userId}/lastActivityTimestamp`),
      ),
    );
    await this.updateLastActivity(account);
    return !activity.exists();
  }

  updateLastActivity(account: AccountScope): Promise<void> {
    return whileCurrent(account, () =>
      audited('UserRepository.updateLastActivity').update(ref(getDatabase(), `users/${account.userId}`), {
        lastActivityTimestamp: serverTimestamp(),
      }),
    );
  }

  async recordAiConsent(account: AccountScope, version: string): Promise<void> {
    const consent = { aiDataSharing: { version, agreedAt: Date.now() } };
    await whileCurrent(account, () =>
      audited('UserRepository.recordAiConsent').setDoc(
        userDocument(account.userId),
        { consent },
        { merge: true },
      ),
    );
  }

  private async ensure(
    account: AccountScope,
    input: EnsureUserDocumentInput,
  ): Promise<EnsureUserDocumentResult> {
    try {
      await whileCurrent(account, () => this.writeDocument(account, input));
      return { isNewUser: await this.ensureRTDBUser(account) };
    } catch (error) {
      // A full device keeps nobody out whom it knows: what it holds can be read.
      if (!isStorageFailure(error) || !(await this.hasDocument(account))) throw error;
      return { isNewUser: false };
    } finally {
      UserDocumentCache.getInstance().invalidate(account.userId);
    }
  }

  private async hasDocument(account: AccountScope): Promise<boolean> {
    const document = await whileCurrent(account, () =>
      audited('UserRepository.hasDocument').getDoc(userDocument(account.userId)),
    );
    return document.exists();
  }

  private writeDocument(account: AccountScope, input: EnsureUserDocumentInput): Promise<void> {
    const document = userDocument(account.userId);
    return audited('UserRepository.ensureDocument').runTransaction(getFirestore(), async (transaction) => {
      assertCurrent(account);
      const snapshot = await transaction.get(document);
      assertCurrent(account);
      const stored = snapshot.data();
      const now = Date.now();
      transaction.set(
        document,
        {
          // Whatever wrote the document first may have left these out.
          createdAt: stored?.createdAt ?? now,
          preferences: { safeFilterEnabled: stored?.preferences?.safeFilterEnabled ?? true },
          isAnonymous: input.isAnonymous,
          updatedAt: now,
          providers: input.providers,
          displayName: input.displayName || null,
          email: input.email || null,
          photoURL: input.photoURL || null,
          settings: { aiResponseLanguage: input.aiResponseLanguage },
        },
        { merge: true },
      );
    });
  }
}
