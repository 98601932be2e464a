import { runAccountAction } from '@/domain/account/accountAction';
import { getAuth, signInAnonymously, signOut } from '@/platform/firebase/auth';
import { OWNER_CHANGED, type AccountScope } from '@/services/account/accountScope';
import { clearUser } from '@/state/slices/authSlice';
import { store } from '@/state/store';

import { signInAnew } from '../../helpers/account';

const onScreen = () => new AbortController();

/** An action that is under way until it is let go. */
function begin({ signal } = onScreen()) {
  const action = { account: null as AccountScope | null, end: () => {}, result: Promise.resolve('') };
  action.result = runAccountAction(signal, (account) => {
    action.account = account;
    return new Promise((resolve) => (action.end = () => resolve('done')));
  });
  return action;
}

test('a new action ends the one before it, which leaves the new one alone', async () => {
  await signInAnew();
  const [first, second] = [begin(), begin()];
  expect([first, second].map(({ account }) => account!.isCurrent())).toEqual([false, true]);
  first.end();
  await expect(first.result).rejects.toThrow(OWNER_CHANGED);
  expect(second.account!.isCurrent()).toBe(true);
  second.end();
  expect(await second.result).toBe('done');
});

test('an action ends with its screen, and begins on none that is gone', async () => {
  await signInAnew();
  const screen = onScreen();
  const action = begin(screen);
  screen.abort();
  expect([action.account!.isCurrent(), action.account!.signal.aborted]).toEqual([false, true]);
  action.end();
  await expect(action.result).rejects.toThrow(OWNER_CHANGED);
  await expect(begin(screen).result).rejects.toThrow(OWNER_CHANGED);
});

test('it works for the account from before, which may be none, and only for one that the store knows', async () => {
  const { userId } = await signInAnew();
  await signOut(getAuth());
  await expect(begin().result).rejects.toThrow(OWNER_CHANGED);
  store.dispatch(clearUser());
  const action = begin();
  expect([action.account!.userId, action.account!.isCurrent()]).toEqual(['', true]);
  await signInAnonymously(getAuth());
  expect(getAuth().currentUser!.uid).not.toBe(userId);
  expect(action.account!.isCurrent()).toBe(false);
  action.end();
  // The change may be its own work.
  expect(await action.result).toBe('done');
});
