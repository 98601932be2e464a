import { doc, getFirestore, type DocumentData } from '@/platform/firebase/firestore';
import { audited } from '@/services/api/audited';
import { AsyncReadCache } from '@/services/shared/asyncReadCache';

import { accountOf, whileCurrent, type AccountScope } from './accountScope';

/** The signed-in user's own document, `users/{uid}`. Whoever writes it calls `invalidate` afterwards. */
export class UserDocumentCache {
  private static instance?: UserDocumentCache;

  /** Whose document is kept. */
  private account: AccountScope | null = null;
  private readonly cache = new AsyncReadCache<DocumentData | null>(300_000);
  private writes = 0;

  static getInstance(): UserDocumentCache {
    return (this.instance ??= new UserDocumentCache());
  }

  /** The document's data, or null when there is none. */
  async get(uid: string): Promise<DocumentData | null> {
    const account = accountOf(uid);
    if (this.account !== account) this.clear();
    this.account = account;

    const { writes } = this;
    const data = await whileCurrent(account, () => this.cache.get(uid, () => this.read(uid)));
    // While an account is prepared its document is written beside the first readers.
    return this.writes === writes ? data : this.get(uid);
  }

  async getField(uid: string, name: string): Promise<unknown> {
    return (await this.get(uid))?.[name];
  }

  invalidate(uid: string): void {
    this.writes += 1;
    this.cache.invalidate(uid);
  }

  clear(): void {
    this.writes += 1;
    this.cache.clear();
  }

  private async read(uid: string): Promise<DocumentData | null> {
    const snapshot = await audited('UserDocumentCache.get').getDoc(doc(getFirestore(), 'users', uid));
    return snapshot.data() ?? null;
  }
}
