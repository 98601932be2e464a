import { deviceStorage } from '@/platform/deviceStorage';
import { TaskQueue } from '@/rules/shared/taskQueue';

import { assertCurrent, whileCurrent, type AccountScope } from './accountScope';

/* Remembers on the device that an account has a bonus to claim, until the claim got through. */

/** "pending" until the back end has answered the claim, whatever it granted. */
type Status = 'pending' | 'settled';

const changes = new TaskQueue();
const listeners = new Set<() => void>();

const keyOf = ({ userId }: AccountScope) => `kovani:sign-in-bonus:v1:${encodeURIComponent(userId)}`;
const textOf = ({ userId }: AccountScope, status: Status) =>
  JSON.stringify({ schemaVersion: 1, userId, status });

const read = (account: AccountScope) => whileCurrent(account, () => deviceStorage.getItem(keyOf(account)));

const write = (account: AccountScope, status: Status) =>
  whileCurrent(account, () => deviceStorage.setItem(keyOf(account), textOf(account, status)));

export async function isBonusPending(account: AccountScope): Promise<boolean> {
  const text = await read(account);
  // A damaged entry was written for a bonus all the same, and the back end grants none twice.
  return text !== null && text !== textOf(account, 'settled');
}

/** Notes a bonus to claim, unless this account has had its answer, and tells that it is time to claim it. */
export async function noteBonus(account: AccountScope): Promise<void> {
  assertCurrent(account);
  await changes.run(account.userId, async () => {
    const text = await read(account);
    if (text === textOf(account, 'settled')) return;
    if (text !== textOf(account, 'pending')) await write(account, 'pending');
    [...listeners].forEach((listener) => listener());
  });
}

export const settleBonus = (account: AccountScope): Promise<void> =>
  changes.run(account.userId, () => write(account, 'settled'));

/** Tells whenever there is a bonus to claim. */
export function followBonusJournal(listener: () => void): () => void {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}
