import { look } from '@/backend/engine/server';
import { functionAreas } from '@/backend/functions';
import { FunctionError, type AnyFunctionArea } from '@/backend/functions/types';
import { getAddPointsUseCase } from '@/domain/points/addPoints';
import { getSpendPointsUseCase } from '@/domain/points/spendPoints';
import { isInsufficientPoints, priceOf } from '@/rules/points/insufficientPoints';
import { OWNER_CHANGED, type AccountScope } from '@/services/account/accountScope';
import { getPointRepository } from '@/services/points/pointRepository';
import { reset, setPoints } from '@/state/slices/pointsSlice';
import { store } from '@/state/store';

import { signInAnew } from '../../helpers/account';
import { until } from '../../helpers/backEnd';

const spend = (amount: number) => getSpendPointsUseCase().execute(account, amount);
const add = (amount: number, reason: string, paymentId?: string) =>
  getAddPointsUseCase().execute(account, { amount, reason, paymentId });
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
  await until(() => held.length);
  return held.shift()!;
};

const known = [...functionAreas];
beforeEach(() => signInWith(300));
afterEach(() => functionAreas.splice(0, Infinity, ...known));

test('spending shows the new balance at once, down to the last point', async () => {
  hold('onCallSpendPoints');
  const spent = spend(300);
  (await arrived()).go();
  expect(shown()).toBe(0);
  expect(await spent).toMatchObject({ newPoints: 0 });
  expect(stored()).toBe(0);
});

test('a lack of points is told with the price, whoever finds it, and costs nothing', async () => {
  const lack = async (amount: number) => {
    const error = await spend(amount).catch((refusal) => refusal);
    return isInsufficientPoints(error) && priceOf(error);
  };
  expect(await lack(301)).toBe(301);
  // The app does not know yet that the points are gone.
  store.dispatch(setPoints(1000));
  expect(await lack(400)).toBe(400);
  expect([shown(), stored()]).toEqual([1000, 300]);
});

test('a failure brings the old balance back, but not over a newer one', async () => {
  hold('onCallSpendPoints');
  const first = spend(100);
  (await arrived()).fail();
  await expect(first).rejects.toMatchObject({ status: 'functions/unavailable' });
  expect(shown()).toBe(300);

  const second = spend(100);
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
  const take = functionAreas.map((area) => area.callable?.onCallSpendPoints).find(Boolean)!;
  functionAreas.unshift({
    callable: {
      onCallSpendPoints(data, call) {
        take(data, call);
        throw new FunctionError('deadline-exceeded', 'too late');
      },
    },
  });
  await expect(spend(100)).rejects.toThrow('too late');
  expect([shown(), stored()]).toEqual([200, 200]);
  stop();
});

test('expenses at once leave the balance that there is, whether they succeed or fail', async () => {
  const both = await Promise.allSettled([spend(200), spend(200)]);
  expect(both.map(({ status }) => status)).toEqual(['fulfilled', 'rejected']);
  expect([shown(), stored()]).toEqual([100, 100]);

  hold('onCallSpendPoints');
  const spent = Promise.allSettled([spend(30), spend(40)]);
  (await arrived()).fail();
  (await arrived()).fail();
  await spent;
  expect([shown(), stored()]).toEqual([100, 100]);
});

test('what is given back is what was spent; a reward must be one that there is', async () => {
  const { paymentId } = await spend(60);
  await add(60, 'refund', paymentId);
  await expect(add(60, 'refund', paymentId)).rejects.toThrow('NOTHING_TO_REFUND');
  expect(shown()).toBe(300);
  await add(500, 'secretFeature');
  await expect(add(500, 'gift')).rejects.toThrow('NO_SUCH_REWARD');
  // A reward is seen when the back end tells the new balance, which nobody follows here.
  expect([shown(), stored()]).toEqual([300, 800]);
});

test('before the balance is known nothing is spent, and a reward does not pass for the balance', async () => {
  store.dispatch(reset());
  await expect(spend(1)).rejects.toThrow('error.points.notInitialized');
  await add(50, 'adReward');
  expect(store.getState().points.initialized).toBe(false);
  expect(stored()).toBe(350);
});

test.each(['go', 'fail'] as const)(
  'another account does not feel the end of an expense (%s)',
  async (end) => {
    hold('onCallSpendPoints');
    const spent = spend(100);
    const call = await arrived();
    await signInWith(200);
    call[end]();
    await expect(spent).rejects.toThrow(OWNER_CHANGED);
    expect(shown()).toBe(200);
  },
);
