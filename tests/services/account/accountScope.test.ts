import { createProviderAccount, providerToken } from '@/backend/engine/providerAccounts';
import {
  getAuth,
  GoogleAuthProvider,
  linkWithCredential,
  signInAnonymously,
  signInWithCredential,
  signOut,
} from '@/platform/firebase/auth';
import {
  accountOf,
  currentAccount,
  followAccount,
  OWNER_CHANGED,
  until,
  whileCurrent,
  type AccountScope,
} from '@/services/account/accountScope';

const settle = () => new Promise(setImmediate);
let account: AccountScope;

beforeEach(async () => {
  await signOut(getAuth());
  await signInAnonymously(getAuth());
  account = currentAccount()!;
});

test('a scope outlives a renewed token and a link, and ends when the user signs out, also for the same user', async () => {
  const google = GoogleAuthProvider.credential(providerToken(await createProviderAccount('google.com', {})));
  await getAuth().currentUser!.getIdToken(true);
  await linkWithCredential(getAuth().currentUser!, google);
  expect(currentAccount()).toBe(account);
  expect([account.isCurrent(), account.signal.aborted]).toEqual([true, false]);

  // Nobody looks while the user is away.
  await signOut(getAuth());
  await signInWithCredential(getAuth(), google);
  expect(currentAccount()!.userId).toBe(account.userId);
  expect([account.isCurrent(), account.signal.aborted]).toEqual([false, true]);
  expect(currentAccount()).not.toBe(account);

  await signOut(getAuth());
  expect(currentAccount()).toBeNull();
  expect(() => accountOf(account.userId)).toThrow(OWNER_CHANGED);
});

test('who follows the account hears of each change, but never while somebody looks', async () => {
  const heard: (string | undefined)[] = [];
  const listener = () => heard.push(currentAccount()?.userId);
  const stops = [followAccount(listener), followAccount(listener)];
  const signal = jest.fn();
  account.signal.addEventListener('abort', signal);

  const auth = getAuth() as { currentUser: unknown };
  const user = auth.currentUser;
  auth.currentUser = null;
  expect(account.isCurrent()).toBe(false);
  expect([heard.length, signal.mock.calls.length]).toEqual([0, 1]);
  await settle();
  expect(heard).toEqual([undefined, undefined]);

  auth.currentUser = user;
  stops[0]!();
  currentAccount();
  await settle();
  expect(heard).toEqual([undefined, undefined, account.userId]);
  currentAccount();
  stops[1]!();
  await settle();
  expect(heard).toHaveLength(3);
});

test('what reads ends with its screen, and with the account', async () => {
  const [first, second] = [new AbortController(), new AbortController()];
  const readers = [first, second].map(({ signal }) => until(signal, account));
  const standing = () => readers.map((reader) => reader.isCurrent());
  expect(standing()).toEqual([true, true]);
  first.abort();
  expect(standing()).toEqual([false, true]);
  expect(account.isCurrent()).toBe(true);
  await signOut(getAuth());
  expect(standing()).toEqual([false, false]);
});

test.each([
  ['result', () => 'late'],
  ['failure', () => Promise.reject(new Error('late'))],
])('the %s of work is dropped when the account changed meanwhile', async (_case, end) => {
  const work = async () => {
    await signOut(getAuth());
    return end();
  };
  await expect(whileCurrent(account, work)).rejects.toThrow(OWNER_CHANGED);
  const unwanted = jest.fn();
  await expect(whileCurrent(account, unwanted)).rejects.toThrow(OWNER_CHANGED);
  expect(unwanted).not.toHaveBeenCalled();
});
