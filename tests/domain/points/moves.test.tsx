import { look } from '@/backend/engine/server';
import { functionAreas } from '@/backend/functions';
import { FunctionError, type AnyFunctionArea } from '@/backend/functions/types';
import { usePointSystem } from '@/hooks/points/usePointSystem';
import { OWNER_CHANGED, type AccountScope } from '@/services/account/accountScope';
import { getPointRepository } from '@/services/points/pointRepository';
import { clearUser } from '@/state/slices/authSlice';
import { reset, setPoints } from '@/state/slices/pointsSlice';
import { store } from '@/state/store';

import { signInAnew } from '../../helpers/account';
import { renderHookInApp } from '../../helpers/app';

const start = () => {
  const { result, unmount } = renderHookInApp(usePointSystem);
  unmount();
  return result.current;
};
const shown = () => store.getState().points.points;

let account: AccountScope;
async function signInWith(points: number): Promise<void> {
  account = await signInAnew({ points });
}
const stored = () => look(({ tree }) => tree.get(`users/${account.userId}/points`));

/** Holds every call for a balance until it is let go, or makes it fail. */
const held: { go: () => void; fail: () => void }[] = [];
const hold = (name: string) => {
  const ask = functionAreas.map((area) => area.callable?.[name]).find(Boolean)!;
  const slow: AnyFunctionArea = {
    callable: {
      [name]: async (data, call) => {
        await new Promise<void>((resolve, reject) =>
          held.push({ go: resolve, fail: () => reject(new FunctionError('unavailable', 'offline')) }),
        );
        return ask(data, call);
      },
    },
  };
  functionAreas.unshift(slow);
};
const arrived = async () => {
  while (!held.length) await new Promise(setImmediate);
  return held.shift()!;
};

const known = [...functionAreas];
beforeEach(() => signInWith(300));
afterEach(() => functionAreas.splice(0, Infinity, ...known));

test('spending shows the new balance at once, down to the last point', async () => {
  const { spendPoints } = start();
  hold('onCallSpendPoints');
  const spent = spendPoints(300);
  (await arrived()).go();
  expect(shown()).toBe(0);
  expect(await spent).toBe(true);
  expect(stored()).toBe(0);
  expect(await spendPoints(1)).toBe(false);
});

test('a lack of points is told by false, whoever finds it, and costs nothing', async () => {
  const { spendPoints } = start();
  expect(await spendPoints(301)).toBe(false);
  // The app does not know yet that the points are gone.
  store.dispatch(setPoints(1000));
  expect(await spendPoints(400)).toBe(false);
  expect([shown(), stored()]).toEqual([1000, 300]);
});

test('a failure brings the old balance back, but not over a newer one', async () => {
  const { spendPoints } = start();
  hold('onCallSpendPoints');
  const first = spendPoints(100);
  (await arrived()).fail();
  await expect(first).rejects.toMatchObject({ status: 'functions/unavailable' });
  expect(shown()).toBe(300);

  const second = spendPoints(100);
  const call = await arrived();
  store.dispatch(setPoints(350));
  call.fail();
  await expect(second).rejects.toThrow('offline');
  expect(shown()).toBe(350);
});

test('points that are gone stay gone when only the answer fails to arrive', async () => {
  const stop = getPointRepository().subscribeToBalance(
    account,
    (balance) => balance !== shown() && store.dispatch(setPoints(balance)),
    () => {},
    () => {},
  );
  const spend = functionAreas.map((area) => area.callable?.onCallSpendPoints).find(Boolean)!;
  functionAreas.unshift({
    callable: {
      onCallSpendPoints(data, call) {
        spend(data, call);
        throw new FunctionError('deadline-exceeded', 'too late');
      },
    },
  });
  await expect(start().spendPoints(100)).rejects.toThrow('too late');
  expect([shown(), stored()]).toEqual([200, 200]);
  stop();
});

test('expenses at once leave the balance that there is, whether they succeed or fail', async () => {
  const { spendPoints } = start();
  expect(await Promise.all([spendPoints(200), spendPoints(200)])).toEqual([true, false]);
  expect([shown(), stored()]).toEqual([100, 100]);

  hold('onCallSpendPoints');
  const spent = Promise.allSettled([spendPoints(30), spendPoints(40)]);
  (await arrived()).fail();
  (await arrived()).fail();
  await spent;
  expect([shown(), stored()]).toEqual([100, 100]);
});

test('what is given back is what was spent; a reward must be one that there is', async () => {
  const { spendPoints, refundPoints, addPoints } = start();
  await spendPoints(60);
  await refundPoints(60);
  await expect(refundPoints(60)).rejects.toThrow('NOTHING_TO_REFUND');
  await addPoints(500);
  await expect(addPoints(500, 'gift')).rejects.toThrow('NO_SUCH_REWARD');
  expect([shown(), stored()]).toEqual([800, 800]);
});

test('before the balance is known nothing is spent, and a reward does not pass for the balance', async () => {
  store.dispatch(reset());
  const { spendPoints, addPoints } = start();
  await expect(spendPoints(1)).rejects.toThrow('error.points.notInitialized');
  await addPoints(50, 'adReward');
  expect(store.getState().points.initialized).toBe(false);
  expect(stored()).toBe(350);
});

test.each(['go', 'fail'] as const)(
  'another account does not feel the end of an expense (%s)',
  async (end) => {
    const { spendPoints } = start();
    hold('onCallSpendPoints');
    const spent = spendPoints(100);
    const call = await arrived();
    await signInWith(200);
    call[end]();
    await expect(spent).rejects.toThrow(OWNER_CHANGED);
    expect(shown()).toBe(200);
  },
);

test('nobody signed in spends nothing', async () => {
  store.dispatch(clearUser());
  await expect(start().spendPoints(1)).rejects.toThrow('User is not authenticated');
});
