import { getIosIdForVendorAsync } from 'expo-application';

import { ready, server } from '@/backend/engine/server';
import { functionAreas } from '@/backend/functions';
import { FunctionError, type Callable, type FunctionArea } from '@/backend/functions/types';
import { getInitializePointsUseCase } from '@/domain/points';
import type { PointsObserver } from '@/domain/points/pointsSubscription';
import { getAuth, signInAnonymously, signOut } from '@/platform/firebase/auth';
import { releaseSessionResources } from '@/services/account/sessionResources';

jest.mock('expo-application', () => ({ getIosIdForVendorAsync: jest.fn() }));
const deviceId = jest.mocked(getIosIdForVendorAsync);

const balances = getInitializePointsUseCase();
const claims = jest.fn();
/** What happens to a claim on its way to the back end. */
let onTheWay: (() => void) | undefined;
const claimInitialPoints = functionAreas
  .map((area) => area.callable?.onCallClaimInitialPoints)
  .find(Boolean) as Callable;
const road: FunctionArea = {
  callable: {
    onCallClaimInitialPoints(data, call) {
      claims();
      onTheWay?.();
      return claimInitialPoints(data, call);
    },
  },
};
const failWith = (code: 'unavailable' | 'permission-denied') => () => {
  throw new FunctionError(code, code);
};

let uid: string;
let shown: number[];
let errors: string[];
const observer: PointsObserver = {
  onUserId: () => {},
  onLoading: () => {},
  onBalance: (balance) => shown.push(balance),
  onError: (error) => errors.push(error),
  getBalance: () => shown.at(-1) ?? 0,
};

async function signInAnew(): Promise<void> {
  await signOut(getAuth());
  uid = (await signInAnonymously(getAuth())).user.uid;
}

const scopeOf = (userId: string) => ({ userId, isCurrent: () => true });
const setBalance = (balance: number | null) =>
  server.change(({ tree }) => tree.set(`users/${uid}/points`, balance));
const grantFlag = () =>
  server.change(({ documents }) => documents.set(`users/${uid}`, { hasReceivedInitialPoints: true }));
const pass = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);

/** Follows the balance for a while; tells whether one had arrived by then. */
async function follow(seconds: number): Promise<boolean | 'waiting'> {
  const scope = scopeOf(uid);
  void balances.execute(observer, uid, scope);
  let received: boolean | 'waiting' = 'waiting';
  void balances.waitForAuthoritativeBalance(scope).then((answer) => (received = answer));
  await pass(seconds);
  return received;
}

let devices = 0;
beforeAll(async () => {
  functionAreas.unshift(road);
  await ready();
});
beforeEach(async () => {
  await signInAnew();
  jest.useFakeTimers();
  deviceId.mockResolvedValue(`device-${++devices}`);
  claims.mockClear();
  onTheWay = undefined;
  [shown, errors] = [[], []];
});
afterEach(() => {
  balances.dispose();
  jest.useRealTimers();
});

test('a new account gets its first points once, and every later balance is shown', async () => {
  expect(await follow(1)).toBe(true);
  setBalance(250);
  setBalance(0);
  expect(shown).toEqual([300, 250, 0]);
  await balances.retryPendingClaim();
  balances.dispose();
  setBalance(20);
  expect(await follow(1)).toBe(true);
  expect(shown).toEqual([300, 250, 0, 20]);
  expect(errors).toEqual([]);
});

test('a second account on the device begins with a balance of 0, and is told so', async () => {
  await follow(1);
  await signInAnew();
  shown = [];
  expect(await follow(1)).toBe(true);
  expect(shown).toEqual([0]);
});

test('an account that had its points asks again only when its balance is lost', async () => {
  grantFlag();
  setBalance(70);
  expect(await follow(10)).toBe(true);
  expect(claims).not.toHaveBeenCalled();

  await signInAnew();
  grantFlag();
  // The first try fails, and the account must not stay without a balance for it.
  onTheWay = () => {
    onTheWay = undefined;
    failWith('unavailable')();
  };
  expect(await follow(10)).toBe(true);
  expect(claims).toHaveBeenCalledTimes(2);
  expect(shown).toEqual([70, 0]);
});

test('without a connection the claim is tried four times, and again when the app comes back', async () => {
  onTheWay = failWith('unavailable');
  expect(await follow(8.9)).toBe('waiting');
  expect(claims).toHaveBeenCalledTimes(3);
  await pass(60);
  expect(claims).toHaveBeenCalledTimes(4);
  expect(errors).toEqual(Array(4).fill('error.points.initError'));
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

  await signInAnew();
  deviceId.mockResolvedValue(null);
  expect(await follow(3.2)).toBe(false);
});

test('a balance that cannot be followed is tried four times', async () => {
  const scope = scopeOf('somebody-else');
  void balances.execute(observer, scope.userId, scope);
  const received = balances.waitForAuthoritativeBalance(scope);
  await pass(20);
  expect(await received).toBe(false);
  expect(errors.filter((error) => error === 'error.points.realtimeError')).toHaveLength(4);
});

test.each([
  ['another user is started', () => balances.execute(observer, 'somebody-else')],
  ['the session ends', () => releaseSessionResources(uid)],
])('when %s, nothing of the first one is shown any more', async (_case, end) => {
  onTheWay = failWith('unavailable');
  const scope = scopeOf(uid);
  void balances.execute(observer, uid, scope);
  const received = balances.waitForAuthoritativeBalance(scope);
  await pass(1);
  void end();
  expect(await received).toBe(false);
  setBalance(50);
  expect(shown).toEqual([]);
  expect(await balances.waitForAuthoritativeBalance(scope)).toBe(false);
});
