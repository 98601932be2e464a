import { get, getDatabase, ref, serverTimestamp, update } from '@/platform/firebase/database';
import { doc, getFirestore, runTransaction, setDoc } from '@/platform/firebase/firestore';
import { trackFirebaseCall } from '@/services/api/callAudit';
import { logger } from '@/services/shared/logger';
import { TaskQueue } from '@/services/shared/taskQueue';

import {
  assertAccountInitializationCurrent,
  assertCurrent,
  whileCurrent,
  type AccountScope,
  type Check,
} from './accountOwner';
import { captureOwner } from './currentOwner';
import { registerSessionResource } from './sessionResources';
import { UserDocumentCache } from './userDocumentCache';

export interface EnsureUserDocumentInput {
  userId: string;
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
  scope: AccountScope | undefined;
  isCurrent: Check;
  signature: string;
  result: Promise<EnsureUserDocumentResult>;
}

const userDocument = (uid: string) => doc(getFirestore(), 'users', uid);

/** Makes sure of what every account has: its document, and its place in the realtime database. */
export class UserRepository {
  private static instance?: UserRepository;

  private readonly queue = new TaskQueue();
  /** The latest one of each user; the same wish again gets its result, also when it is done. */
  private readonly attempts = new Map<string, Attempt>();

  private constructor() {
    registerSessionResource((uid) => this.attempts.delete(uid));
  }

  static getInstance(): UserRepository {
    return (this.instance ??= new UserRepository());
  }

  async ensureDocument(
    input: EnsureUserDocumentInput,
    scope?: AccountScope,
  ): Promise<EnsureUserDocumentResult> {
    const { userId } = input;
    const owner = scope && captureOwner(userId, scope);
    const signature = JSON.stringify(input);
    const known = this.attempts.get(userId);
    if (known && known.scope === scope && known.signature === signature && known.isCurrent()) {
      return known.result;
    }

    const attempt: Attempt = {
      scope,
      isCurrent: owner?.isCurrent ?? (() => true),
      signature,
      result: this.queue.run(userId, () => this.ensure(input, owner)),
    };
    this.attempts.set(userId, attempt);
    try {
      return await attempt.result;
    } catch (error) {
      if (this.attempts.get(userId) === attempt) this.attempts.delete(userId);
      if (attempt.isCurrent()) logger.error('ACCOUNT_DOCUMENT_SETUP_FAILED', error);
      throw error;
    }
  }

  /** Whether the user had never been here before. */
  async ensureRTDBUser(uid: string, scope?: AccountScope): Promise<boolean> {
    assertAccountInitializationCurrent(scope, uid);
    const activity = await trackFirebaseCall(
      { database: 'rtdb', operation: 'get', caller: 'UserRepository.ensureRTDBUser' },
      () => get(ref(getDatabase(), `users/${uid}/lastActivityTimestamp`)),
      (snapshot) => snapshot.size,
    );
    await this.updateLastActivity(uid, scope);
    return !activity.exists();
  }

  async updateLastActivity(uid: string, scope?: AccountScope): Promise<void> {
    assertAccountInitializationCurrent(scope, uid);
    await update(ref(getDatabase(), `users/${uid}`), { lastActivityTimestamp: serverTimestamp() });
    assertAccountInitializationCurrent(scope, uid);
  }

  async recordAiConsent(userId: string, version: string): Promise<void> {
    if (!userId) throw new Error('UserRepository.recordAiConsent: userId が指定されていません');
    const consent = { aiDataSharing: { version, agreedAt: Date.now() } };
    await setDoc(userDocument(userId), { consent }, { merge: true });
  }

  private async ensure(
    input: EnsureUserDocumentInput,
    owner: AccountScope | undefined,
  ): Promise<EnsureUserDocumentResult> {
    const { userId } = input;
    const check = owner?.isCurrent ?? (() => true);
    try {
      await whileCurrent(check, () => this.writeDocument(input, check));
    } finally {
      UserDocumentCache.getInstance().invalidate(userId);
    }
    return { isNewUser: await this.ensureRTDBUser(userId, owner) };
  }

  private writeDocument(input: EnsureUserDocumentInput, check: Check): Promise<void> {
    const document = userDocument(input.userId);
    return runTransaction(getFirestore(), async (transaction) => {
      assertCurrent(check);
      const snapshot = await trackFirebaseCall(
        { database: 'firestore', operation: 'transaction.get', caller: 'UserRepository.ensureDocument' },
        () => transaction.get(document),
        (found) => (found.exists() ? 1 : 0),
      );
      assertCurrent(check);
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
