import { getIosIdForVendorAsync } from 'expo-application';

import { FunctionError } from '@/backend/functions/types';
import { getInitializePointsUseCase } from '@/domain/points/initializePoints';
import { emptyBalance } from '@/domain/points/lowPointsHelp';
import { getAuth, signOut } from '@/platform/firebase/auth';
import type { AccountScope } from '@/services/account/accountScope';
import { getPointRepository } from '@/services/points/pointRepository';
import { store } from '@/state/store';

import { signInAnew } from '../../helpers/account';
import { onTheWayTo, put, putInTree } from '../../helpers/backEnd';

jest.mock('expo-application', () => ({ getIosIdForVendorAsync: jest.fn() }));
const deviceId = jest.mocked(getIosIdForVendorAsync);

const balances = getInitializePointsUseCase();
const claims = jest.fn();
/** What happens to a claim on its way to the back end. */
let onTheWay: (() => void) | undefined;
const failWith = (code: 'unavailable' | 'permission-denied') => () => {
  throw new FunctionError(code, code);
};

let account: AccountScope;
/** Each balance that the user sees, in turn. */
let shown: number[] = [];
store.subscribe(() => {
  const { points, initialized } = store.getState().points;
  if (initialized && shown.at(-1) !== points) shown.push(points);
});
const error = () => store.getState().points.error;

const setBalance = (balance: number | null) => putInTree(`users/${account.userId}/points`, balance);
const grantFlag = () => put(`users/${account.userId}`, { hasReceivedInitialPoints: true });
const pass = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);

/** Follows the balance for a while; tells whether one had arrived by then. */
async function follow(seconds: number): Promise<boolean | 'waiting'> {
  void balances.execute(account);
  let received: boolean | 'waiting' = 'waiting';
  void balances.waitForAuthoritativeBalance(account).then((answer) => (received = answer));
  await pass(seconds);
  return received;
}

async function begin(): Promise<void> {
  account = await signInAnew();
  shown = [];
}

let devices = 0;
beforeEach(async () => {
  await begin();
  jest.useFakeTimers();
  deviceId.mockResolvedValue(`device-${++devices}`);
  claims.mockClear();
  onTheWay = undefined;
  onTheWayTo('onCallClaimInitialPoints', () => {
    claims();
    onTheWay?.();
  });
});
afterEach(() => {
  balances.dispose();
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('a new account gets its first points once, and every later balance is shown', async () => {
  expect(await follow(1)).toBe(true);
  await setBalance(250);
  await setBalance(0);
  expect(shown).toEqual([300, 250, 0]);
  await balances.retryPendingClaim();
  balances.dispose();
  await setBalance(20);
  expect(await follow(1)).toBe(true);
  expect(shown).toEqual([300, 250, 0, 20]);
  expect(error()).toBeNull();
});

test('a second account on the device begins with a balance of 0, and is not told that it has run out', async () => {
  await follow(1);
  await begin();
  expect(await follow(1)).toBe(true);
  expect([shown, await emptyBalance.isLeft(account)]).toEqual([[0], true]);

  await begin();
  await grantFlag();
  await setBalance(0);
  expect(await follow(1)).toBe(true);
  expect([shown, await emptyBalance.isLeft(account)]).toEqual([[0], false]);
});

test('an account that had its points asks again only when its balance is lost', async () => {
  await grantFlag();
  await setBalance(70);
  expect(await follow(10)).toBe(true);
  expect(claims).not.toHaveBeenCalled();

  expect(shown).toEqual([70]);

  await begin();
  await grantFlag();
  // The first try fails, and the account must not stay without a balance for it.
  onTheWay = () => {
    onTheWay = undefined;
    failWith('unavailable')();
  };
  expect(await follow(10)).toBe(true);
  expect(claims).toHaveBeenCalledTimes(2);
  expect(shown).toEqual([0]);
});

test('without a connection the claim is tried four times, and again when the app comes back', async () => {
  onTheWay = failWith('unavailable');
  expect(await follow(8.9)).toBe('waiting');
  expect(claims).toHaveBeenCalledTimes(3);
  await pass(60);
  expect(claims).toHaveBeenCalledTimes(4);
  expect(error()).toBe('error.points.initError');
  onTheWay = undefined;
  await balances.retryPendingClaim();
  await pass(0);
  expect(shown).toEqual([300]);
});

test('a refused claim is not repeated, and nobody waits for its balance', async () => {
  onTheWay = failWith('permission-denied');
  expect(await follow(10)).toBe(false);
  expect(claims).toHaveBeenCalledTimes(1);
});

test('the id of the device is waited for, but not for ever', async () => {
  deviceId.mockResolvedValueOnce(null).mockRejectedValueOnce(new Error('not yet'));
  expect(await follow(0.3)).toBe('waiting');
  await pass(0.2);
  expect(shown).toEqual([300]);

  await begin();
  deviceId.mockResolvedValue(null);
  expect(await follow(3.2)).toBe(false);
});

test('a balance that cannot be followed is tried four times', async () => {
  const subscribe = jest.spyOn(getPointRepository(), 'subscribeToBalance');
  const another: AccountScope = { ...account, userId: 'somebody-else' };
  void balances.execute(another);
  const received = balances.waitForAuthoritativeBalance(another);
  await pass(20);
  expect(await received).toBe(false);
  expect(error()).toBe('error.points.realtimeError');
  expect(subscribe).toHaveBeenCalledTimes(4);
});

test('when the account ends, nothing of it is shown any more', async () => {
  onTheWay = failWith('unavailable');
  void balances.execute(account);
  const received = balances.waitForAuthoritativeBalance(account);
  await pass(1);
  await signOut(getAuth());
  expect(account.isCurrent()).toBe(false);
  expect(await received).toBe(false);
  await setBalance(50);
  await pass(60);
  expect(shown).toEqual([]);
  expect(claims).toHaveBeenCalledTimes(1);
  expect(await balances.waitForAuthoritativeBalance(account)).toBe(false);
});
