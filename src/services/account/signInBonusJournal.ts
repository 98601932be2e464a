import { deviceStorage } from '@/platform/deviceStorage';
import { TaskQueue } from '@/services/shared/taskQueue';

import { assertCurrent, whileCurrent, type AccountScope, type Check } from './accountOwner';
import { captureOwner } from './currentOwner';

/** "pending" until the back end has answered the claim, whatever it granted. */
type Status = 'pending' | 'settled';

const keyOf = (uid: string) => `kovani:sign-in-bonus:v1:${encodeURIComponent(uid)}`;
const textOf = (userId: string, status: Status) => JSON.stringify({ schemaVersion: 1, userId, status });

/** Remembers on the device that an account has a bonus to claim, until the claim got through. */
export class SignInBonusJournalRepository {
  private readonly queue = new TaskQueue();
  private readonly listeners = new Map<string, Set<() => void>>();

  async isPending(uid: string, scope: AccountScope): Promise<boolean> {
    const { isCurrent } = captureOwner(uid, scope);
    const text = await whileCurrent(isCurrent, deviceStorage.getItem(keyOf(uid)));
    // A damaged entry was written for a bonus all the same, and the back end grants none twice.
    return text !== null && text !== textOf(uid, 'settled');
  }

  /** Notes a bonus to claim, unless this account has had its answer. */
  async prepare(uid: string, scope: AccountScope): Promise<void> {
    const { isCurrent } = captureOwner(uid, scope);
    await this.queue.run(uid, async () => {
      const text = await whileCurrent(isCurrent, () => deviceStorage.getItem(keyOf(uid)));
      const isKnown = text === textOf(uid, 'pending') || text === textOf(uid, 'settled');
      if (!isKnown) await this.write(uid, 'pending', isCurrent);
    });
  }

  async settle(uid: string, scope: AccountScope): Promise<void> {
    const { isCurrent } = captureOwner(uid, scope);
    await this.queue.run(uid, () => this.write(uid, 'settled', isCurrent));
  }

  /** Tells whenever the entry of the user was written. */
  subscribe(uid: string, listener: () => void): () => void {
    const listeners = this.listeners.get(uid) ?? new Set();
    this.listeners.set(uid, listeners.add(listener));
    return () => {
      listeners.delete(listener);
      if (!listeners.size && this.listeners.get(uid) === listeners) this.listeners.delete(uid);
    };
  }

  private async write(uid: string, status: Status, isCurrent: Check): Promise<void> {
    assertCurrent(isCurrent);
    await deviceStorage.setItem(keyOf(uid), textOf(uid, status));
    [...(this.listeners.get(uid) ?? [])].forEach((listener) => listener());
    assertCurrent(isCurrent);
  }
}
