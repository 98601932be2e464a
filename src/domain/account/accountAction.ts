import {
  assertCurrent,
  currentAccount,
  whileCurrent,
  type AccountScope,
} from '@/services/account/accountScope';
import { selectAuthUser } from '@/state/selectors';
import { store } from '@/state/store';

let latest: AbortController | undefined;

/**
 * Signs in, links, signs out or deletes: one at a time in the whole app. An action ends when another one begins, and
 * with the screen that asked for it. Its account is the one from before; without any, the user's id is empty.
 */
export async function runAccountAction<T>(
  screen: AbortSignal,
  work: (account: AccountScope) => Promise<T>,
): Promise<T> {
  const before = currentAccount();
  // While the store is behind, nobody can tell whose account the action would change.
  const isKnown = selectAuthUser(store.getState())?.uid === before?.userId;
  assertCurrent({ isCurrent: () => isKnown && !screen.aborted });

  latest?.abort();
  const action = (latest = new AbortController());
  const { signal } = action;
  const end = () => action.abort();
  screen.addEventListener('abort', end);
  const account: AccountScope = {
    userId: before?.userId ?? '',
    isCurrent: () => !signal.aborted && currentAccount() === before,
    signal,
  };
  try {
    return await whileCurrent({ isCurrent: () => !signal.aborted }, () => work(account));
  } finally {
    screen.removeEventListener('abort', end);
  }
}
