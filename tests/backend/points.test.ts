import { look, ready, server } from '@/backend/engine/server';
import { answerPaid } from '@/backend/functions/paidAnswer';
import { charge } from '@/backend/functions/points';
import { getAuth, signInAnonymously, signOut } from '@/platform/firebase/auth';
import { getFunctions, httpsCallable } from '@/platform/firebase/functions';

let uid: string;
let devices = 0;

const call = async (name: string, data: object = {}) =>
  (await httpsCallable<object, Record<string, unknown>>(getFunctions(), `onCall${name}`)(data)).data;

/** The new balance, or the code and message of the refusal. */
const outcome = (name: string, data?: object) =>
  call(name, data).then(
    (result) => result.newPoints,
    ({ code, message }) => `${code} ${message}`,
  );

const stored = (place: string) => look(({ tree }) => tree.get(`users/${uid}/${place}`));
const user = () => look(({ documents }) => documents.get(`users/${uid}`));
const history = () => Object.values((stored('pointHistory') ?? {}) as Record<string, object>);

const inJapan = (time: string) => jest.mocked(server.now).mockReturnValue(Date.parse(`${time}+09:00`));

async function signInAnew(): Promise<void> {
  await signOut(getAuth());
  uid = (await signInAnonymously(getAuth())).user.uid;
}

beforeAll(ready);
beforeEach(async () => {
  jest.spyOn(server, 'now');
  // A change may run twice, when another tab has written meanwhile: the first time must leave no trace.
  const { change } = server;
  jest.spyOn(server, 'change').mockImplementation((work) => {
    let runs = 0;
    return change((both) => {
      if (!runs++) look(work);
      return work(both);
    });
  });
  inJapan('2024-05-08T12:00');
  await signInAnew();
});
afterEach(() => jest.restoreAllMocks());

const firstPoints = { amount: 300, reason: 'initialPoints' };
const startWithPoints = () => call('ClaimInitialPoints', { deviceId: `device-${++devices}` });

describe('the first points', () => {
  test('come once for an account and once for a device, and always leave a balance', async () => {
    expect(stored('points')).toBeNull();
    await call('ClaimInitialPoints', { deviceId: 'shared' });
    expect(stored('points')).toBe(300);
    expect(user()).toMatchObject({ hasReceivedInitialPoints: true });
    await call('ClaimInitialPoints', { deviceId: 'shared' });
    await call('ClaimInitialPoints', { deviceId: 'another' });
    expect(stored('points')).toBe(300);

    await signInAnew();
    await call('ClaimInitialPoints', { deviceId: 'shared' });
    expect(stored('points')).toBe(0);
  });

  test('are added to what the account has earned before, and a lost balance is mended', async () => {
    await call('ClaimVipDailyBonus');
    await startWithPoints();
    expect(stored('points')).toBe(1100);
    server.change(({ tree }) => tree.set(`users/${uid}/points`, null));
    await startWithPoints();
    expect(stored('points')).toBe(0);
  });

  test.each([undefined, '', 'a/b', 7])('need a device: %p', async (deviceId) => {
    expect(await outcome('ClaimInitialPoints', { deviceId })).toContain('functions/invalid-argument');
    expect(stored('points')).toBeNull();
  });
});

describe('spending', () => {
  test('takes what is there, notes it, and refuses the rest', async () => {
    await startWithPoints();
    expect(await outcome('SpendPoints', { amount: 260, reason: null })).toBe(40);
    expect(await outcome('SpendPoints', { amount: 41 })).toContain('ポイントが不足');
    expect(await outcome('SpendPoints', { amount: 40 })).toBe(0);
    expect(history()).toMatchObject([firstPoints, { amount: -260 }, { amount: -40 }]);
  });

  test.each([-100, 0.5, '10', null])('takes no amount such as %p', async (amount) => {
    await startWithPoints();
    expect(await outcome('SpendPoints', { amount })).toContain('functions/invalid-argument');
    expect(stored('points')).toBe(300);
  });

  test('is refunded once, and only what was spent', async () => {
    await startWithPoints();
    const refund = (amount: number) => outcome('AddPoints', { amount, reason: 'refund' });
    await call('SpendPoints', { amount: 60 });
    expect(await refund(61)).toContain('NOTHING_TO_REFUND');
    expect(await refund(60)).toBe(300);
    expect(await refund(60)).toContain('NOTHING_TO_REFUND');
    expect(history()).toMatchObject([firstPoints, { amount: -60 }, { amount: 60, reason: 'refund' }]);
  });

  test('gives each payment an id, by which it is refunded once, and by nobody else', async () => {
    await startWithPoints();
    const pay = async () => (await call('SpendPoints', { amount: 50 })).paymentId;
    const refund = (paymentId: unknown, amount = 50) =>
      outcome('AddPoints', { amount, reason: 'refund', paymentId });
    const [first, second] = [await pay(), await pay()];
    expect(await refund(first, 49)).toContain('NOTHING_TO_REFUND');
    expect(await refund(first)).toBe(250);
    expect(await refund(first)).toContain('NOTHING_TO_REFUND');
    for (const forged of ['', '../points', null, {}, { toString: second }]) {
      expect(await refund(forged)).toContain('NOTHING_TO_REFUND');
    }
    // What a function has charged for its own work is not the app's to take back.
    const { paymentId } = await server.change((change) => charge(change, uid, 50, 'gift'));
    expect(await refund(paymentId)).toContain('NOTHING_TO_REFUND');

    await startWithPoints();
    const mine = uid;
    await signInAnew();
    expect(await refund(second)).toContain('NOTHING_TO_REFUND');
    expect(look(({ tree }) => tree.get(`users/${mine}/points`))).toBe(200);
  });

  test('can be named by the app, which may not know whether it got through', async () => {
    await startWithPoints();
    const pay = (paymentId: unknown) => outcome('SpendPoints', { amount: 50, paymentId });
    const refund = (paymentId = 'mine') => outcome('AddPoints', { amount: 50, reason: 'refund', paymentId });
    // On a bad connection the payment may come after its refund, which isn't asked for again.
    expect(await refund('late')).toContain('NOTHING_TO_REFUND');
    expect([await pay('late'), stored('points')]).toEqual([expect.stringContaining('ALREADY_PAID'), 300]);
    expect([await pay('mine'), await refund()]).toEqual([250, 300]);
    // One name, one payment; and it names no other place.
    expect(await pay('mine')).toContain('ALREADY_PAID');
    expect(await pay('../points')).toContain('INVALID_ID');
    expect(await refund()).toContain('NOTHING_TO_REFUND');
  });
});

test('an answer is paid in its last step, and once however often it is asked for', async () => {
  await startWithPoints();
  const caller = { uid, provider: 'anonymous', email: null, authTime: 0 };
  let asked = 0;
  const ask = jest.fn(async () => ({ text: `answer ${++asked}` }));
  const answer = (id: string, price = 60) =>
    answerPaid({ caller, server }, { id, price, reason: 'chat' }, ask).catch(({ message }) => message);

  ask.mockRejectedValueOnce(new Error('no model'));
  expect([await answer('m1'), stored('points')]).toEqual(['no model', 300]);
  const [first, second] = await Promise.all([answer('m1'), answer('m1')]);
  expect(second).toEqual(first);
  expect(await answer('m1')).toEqual({ text: first.text, newPoints: 240 });
  expect(history()).toMatchObject([firstPoints, { amount: -60, reason: 'chat' }]);

  ask.mockClear();
  expect(await answer('m2', 241)).toContain('ポイントが不足');
  expect(ask).not.toHaveBeenCalled();
});

describe('rewards that the app asks for', () => {
  test.each([
    // reason, largest amount, times, until, when they come again
    ['points.reward.dailyGacha', 3000, 2, '2024-05-08T23:59', '2024-05-09T00:00'],
    ['points.reward.adGacha', 3000, 7, '2024-05-12T23:59', '2024-05-13T00:00'],
    ['adReward', 75, 7, '2024-05-12T23:59', '2024-05-13T00:00'],
  ])('%s: at most %i points, %i times', async (reason, largest, times, until, again) => {
    const ask = (amount: number) => outcome('AddPoints', { amount, reason });
    expect(await ask(largest + 1)).toContain('NO_SUCH_REWARD');
    for (let time = 1; time <= times; time++) expect(await ask(largest)).toBe(time * largest);
    inJapan(until);
    expect(await ask(1)).toContain('REWARD_LIMIT_REACHED');
    inJapan(again);
    expect(await ask(1)).toBe(times * largest + 1);
    // The app notes these itself.
    expect(history()).toEqual([]);
  });

  test('free points come only to a low balance, and once a day', async () => {
    const ask = (amount = 300) => outcome('AddPoints', { amount, reason: 'salvage_free' });
    expect(await ask(301)).toContain('NO_SUCH_REWARD');
    expect(await ask(100)).toBe(100);
    expect(await ask()).toContain('ENOUGH_POINTS');
    await call('SpendPoints', { amount: 1 });
    expect(await ask()).toContain('REWARD_LIMIT_REACHED');
    inJapan('2024-05-09T12:00');
    expect(await ask()).toBe(399);
  });

  test.each(['gift', 'toString', undefined])('there is none for %p', async (reason) => {
    expect(await outcome('AddPoints', { amount: 1, reason })).toContain('NO_SUCH_REWARD');
  });
});

test('a notification pays once, and what the back end has promised', async () => {
  server.change(({ documents }) => documents.set(`users/${uid}/pointRewards/n1`, { amount: 50 }));
  const claim = (notificationId: string) => outcome('ClaimPointReward', { notificationId, amount: 9999 });
  expect(await call('ClaimPointReward', { notificationId: 'n1', amount: 9999 })).toEqual({ success: true });
  expect(await claim('n1')).toContain('functions/already-exists');
  expect(await claim('n2')).toContain('functions/not-found');
  expect(stored('points')).toBe(50);
});

test('the VIP bonus comes once a Japan day', async () => {
  expect(await call('ClaimVipDailyBonus')).toEqual({
    amount: 800,
    newPoints: 800,
    claimedDate: '2024-05-08',
  });
  inJapan('2024-05-08T23:59');
  expect(await outcome('ClaimVipDailyBonus')).toContain('ALREADY_CLAIMED');
  inJapan('2024-05-09T00:00');
  expect(await outcome('ClaimVipDailyBonus')).toBe(1600);
  expect(history()).toHaveLength(2);
});

test('the streak counts each Japan day once and begins anew after a missed one', async () => {
  const visit = async (time: string) => {
    inJapan(time);
    const { updated, consecutiveLoginDays, lastLoginDate, wasBroken } = await call('UpdateStreak');
    expect(user()).toMatchObject({ consecutiveLoginDays, lastLoginDate });
    return [updated, consecutiveLoginDays, lastLoginDate, wasBroken];
  };
  expect(await visit('2024-02-28T23:59')).toEqual([true, 1, '2024-02-28', false]);
  expect(await visit('2024-02-29T00:00')).toEqual([true, 2, '2024-02-29', false]);
  expect(await visit('2024-02-29T23:59')).toEqual([false, 2, '2024-02-29', false]);
  expect(await visit('2024-03-01T08:00')).toEqual([true, 3, '2024-03-01', false]);
  expect(await visit('2024-03-03T08:00')).toEqual([true, 1, '2024-03-03', true]);
});

test('the login bonus follows its cycle, grows with the streak, and starts a new cycle after twelve days', async () => {
  const claim = async (time: string) => {
    inJapan(time);
    const { cycleState, amount, day } = await call('ClaimDailyLoginBonus');
    expect(user()).toMatchObject({ dailyLoginBonusState: cycleState });
    return [day, amount, (cycleState as { claimedDays: number[] }).claimedDays];
  };
  expect(await claim('2024-05-01T00:00')).toEqual([1, 50, [1]]);
  inJapan('2024-05-01T23:59');
  expect(await outcome('ClaimDailyLoginBonus')).toContain('ALREADY_CLAIMED');
  server.change(({ documents }) => documents.merge(`users/${uid}`, { consecutiveLoginDays: 3 }));
  expect(await claim('2024-05-03T00:00')).toEqual([3, 52, [1, 3]]);
  expect(await claim('2024-05-12T00:00')).toEqual([12, 283, [1, 3, 12]]);
  expect(await claim('2024-05-13T00:00')).toEqual([1, 52, [1]]);
  expect(stored('points')).toBe(50 + 52 + 283 + 52);
  expect(history()).toMatchObject([
    { amount: 50, reason: 'デイリーログインボーナス (1日目 START)' },
    { reason: 'デイリーログインボーナス (3日目 継続)' },
    { reason: 'デイリーログインボーナス (12日目 MAX)' },
    {},
  ]);
});

describe('a clock that is moved', () => {
  test('to and fro gives nothing twice', async () => {
    const claims = ['ClaimVipDailyBonus', 'ClaimDailyLoginBonus'];
    const ask = () => Promise.all([...claims.map((name) => outcome(name)), outcome('AddPoints', draw)]);
    const draw = { amount: 1, reason: 'adReward' };
    await ask();
    inJapan('2024-05-15T12:00');
    await ask();
    const balance = stored('points');
    for (const day of ['2024-05-08', '2024-05-01', '2024-05-15', '2024-05-09', '2024-05-14']) {
      inJapan(`${day}T12:00`);
      expect(await Promise.all(claims.map((name) => outcome(name)))).toEqual(
        claims.map(() => expect.stringContaining('ALREADY_CLAIMED')),
      );
    }
    expect(stored('points')).toBe(balance);
  });

  const visits = async (days: string[]) => {
    const counted = [];
    for (const day of days) {
      inJapan(`2024-05-${day}T12:00`);
      const { consecutiveLoginDays } = await call('UpdateStreak');
      const bonus = await outcome('ClaimVipDailyBonus');
      counted.push(typeof bonus === 'number' ? `${consecutiveLoginDays}+` : String(consecutiveLoginDays));
    }
    return counted.join(' ');
  };

  test.each([
    // Each visit gives the streak, and a plus when the bonus of the day came.
    ['never', ['01', '02', '03', '04'], '1+ 2+ 3+ 4+'],
    ['a day ahead for an hour', ['01', '02', '03', '02', '03', '04'], '1+ 2+ 3+ 3 3 4+'],
    ['ten days ahead for an hour', ['01', '02', '12', '02', '03', '12', '13'], '1+ 2+ 1+ 3 3 3 4+'],
    ['a day behind for an hour', ['01', '02', '01', '03'], '1+ 2+ 2 3+'],
    ['ahead, but days were missed by the right date too', ['01', '02', '20', '10', '21'], '1+ 2+ 1+ 1 2+'],
  ])('%s costs no streak and brings no day twice: %j', async (_case, days, expected) => {
    expect(await visits(days)).toBe(expected);
  });
});

test('nothing is given to nobody', async () => {
  await signOut(getAuth());
  expect(await outcome('ClaimVipDailyBonus')).toContain('functions/unauthenticated');
});
