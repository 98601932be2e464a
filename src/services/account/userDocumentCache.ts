import { doc, getDoc, getFirestore, type DocumentData } from '@/platform/firebase/firestore';
import { trackFirebaseCall } from '@/services/api/callAudit';
import { AsyncReadCache } from '@/services/shared/asyncReadCache';

import { AccountInitializationOwnerRepository, type AccountScope } from './accountOwner';
import { registerSessionResource } from './sessionResources';

const OWNER_CHANGED = 'USER_DOCUMENT_OWNER_CHANGED';
const READ_INVALIDATED = 'USER_DOCUMENT_READ_INVALIDATED';

/** The signed-in user's own document, `users/{uid}`. Whoever writes it calls `invalidate` afterwards. */
export class UserDocumentCache {
  private static instance?: UserDocumentCache;

  private readonly owner = new AccountInitializationOwnerRepository();
  /** The account under which each user's document was read. */
  private readonly lifetimes = new Map<string, AccountScope>();
  private readonly cache = new AsyncReadCache<DocumentData | null>(300_000);

  private constructor() {
    registerSessionResource((uid) => this.invalidate(uid));
  }

  static getInstance(): UserDocumentCache {
    return (this.instance ??= new UserDocumentCache());
  }

  /** The document's data, or null when there is none. */
  async get(uid: string): Promise<DocumentData | null> {
    try {
      return await this.read(uid);
    } catch (error) {
      // While an account is prepared its document is written beside the first readers.
      if (error instanceof Error && error.message === READ_INVALIDATED) return this.read(uid);
      throw error;
    }
  }

  async getField(uid: string, name: string): Promise<unknown> {
    return (await this.get(uid))?.[name];
  }

  invalidate(uid: string): void {
    this.lifetimes.delete(uid);
    this.cache.invalidate(uid);
  }

  clear(): void {
    this.lifetimes.clear();
    this.cache.clear();
  }

  private async read(uid: string): Promise<DocumentData | null> {
    const lifetime = this.lifetimeOf(uid);
    const check = () => {
      if (!lifetime.isCurrent()) throw new Error(OWNER_CHANGED);
      if (this.lifetimes.get(uid) !== lifetime) throw new Error(READ_INVALIDATED);
    };
    try {
      return await this.cache.get(uid, async () => {
        check();
        const snapshot = await trackFirebaseCall(
          { database: 'firestore', operation: 'getDoc', caller: 'UserDocumentCache.get' },
          () => getDoc(doc(getFirestore(), 'users', uid)),
          (found) => (found.exists() ? 1 : 0),
        );
        check();
        return snapshot.data() ?? null;
      });
    } finally {
      // A throw here replaces the outcome of the read.
      check();
    }
  }

  private lifetimeOf(uid: string): AccountScope {
    const known = this.lifetimes.get(uid);
    if (known?.isCurrent()) return known;
    this.invalidate(uid);
    const lifetime = this.owner.capture(uid, () => true);
    if (!lifetime.isCurrent()) throw new Error(OWNER_CHANGED);
    this.lifetimes.set(uid, lifetime);
    return lifetime;
  }
}
