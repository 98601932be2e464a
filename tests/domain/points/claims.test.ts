import { functionAreas } from '@/backend/functions';
import { FunctionError } from '@/backend/functions/types';
import { getAddPointsUseCase } from '@/domain/points/addPoints';
import { getClaimDailyGachaUseCase } from '@/domain/points/claimDailyGacha';
import { getClaimDailyLoginBonusUseCase } from '@/domain/points/claimDailyLoginBonus';
import { getClaimSalvageFreePointsUseCase } from '@/domain/points/claimSalvageFreePoints';
import { getClaimVipDailyBonusUseCase } from '@/domain/points/claimVipDailyBonus';
import { getProcessAdRewardUseCase } from '@/domain/points/processAdReward';
import { getSpendPointsUseCase } from '@/domain/points/spendPoints';
import { readTodaysRewards } from '@/domain/points/todaysRewards';
import { deviceStorage } from '@/platform/deviceStorage';
import { getAuth, signOut } from '@/platform/firebase/auth';
import * as firestore from '@/platform/firebase/firestore';
import { OWNER_CHANGED, type AccountScope } from '@/services/account/accountScope';
import { callFunction } from '@/services/api';
import { getLoginBonusCycle } from '@/services/points/dailyLoginBonusState';
import { setPoints } from '@/state/slices/pointsSlice';
import { store } from '@/state/store';

import { signInAnew } from '../../helpers/account';
import { beOffline, onTheWayTo, put, putInTree, settle, storedInTree } from '../../helpers/backEnd';

let account: AccountScope;
const balance = () => storedInTree(`users/${account.userId}/points`);
const history = () => Object.values(storedInTree(`users/${account.userId}/pointHistory`) ?? {});
const offerReward = () => put(`users/${account.userId}/pointRewards/n1`, { amount: 50 });

beforeEach(async () => {
  await deviceStorage.clear();
  account = await signInAnew();
});
afterEach(() => jest.restoreAllMocks());

const draw = (isByAd = false) =>
  getClaimDailyGachaUseCase().execute(account, { streakMultiplier: 1, isByAd });
const offered = () => readTodaysRewards(account);

test('a draw is the user’s before it is shown, and counts once it is granted', async () => {
  jest.spyOn(Math, 'random').mockReturnValue(0.3);
  onTheWayTo('onCallAddPoints', beOffline);
  await expect(draw()).rejects.toThrow('offline');
  expect([await offered(), balance()]).toMatchObject([{ draws: 2 }, null]);
  functionAreas.shift();

  expect(await draw()).toEqual({ type: 'jackpot', points: 127 });
  expect([await offered(), balance()]).toMatchObject([{ draws: 1 }, 127]);
  await draw();
  await expect(draw()).rejects.toThrow('points.history.gacha.freeSpinsFinished');
  await draw(true);
  await settle();
  expect(balance()).toBe(3 * 127);
  expect(history()).toMatchObject([
    { amount: 127, reason: 'points.reward.dailyGacha' },
    {},
    { reason: 'points.reward.adGacha' },
  ]);
});

test('an ad pays once, with what the streak makes of it, and counts for the week', async () => {
  jest.spyOn(Math, 'random').mockReturnValue(0.99);
  const watch = () => getProcessAdRewardUseCase().execute(account, 3);
  expect(await watch()).toEqual({ amount: 60 });
  expect([await offered(), balance()]).toMatchObject([{ ads: 6 }, 60]);
  onTheWayTo('onCallAddPoints', beOffline);
  await expect(watch()).rejects.toThrow('offline');
  expect(await offered()).toMatchObject({ ads: 5 });
});

test('what another tab has used up, or a date ten days ahead, is refused once and then not offered', async () => {
  const now = Date.now();
  const clock = jest.spyOn(Date, 'now').mockReturnValue(now + 10 * 24 * 60 * 60 * 1000);
  const claims: (() => Promise<unknown>)[] = [
    () => draw(),
    () => getClaimVipDailyBonusUseCase().execute(account),
    () => getClaimDailyLoginBonusUseCase().execute(account),
  ];
  for (const claim of [claims[0]!, ...claims]) await claim();
  const earned = balance();
  const nothing = { draws: 0, hasVipBonus: false, hasLoginBonus: false };
  expect(await offered()).toMatchObject(nothing);

  clock.mockReturnValue(now);
  // The cycle tells by itself; what the device counts is offered until it is refused.
  expect(await offered()).toMatchObject({ draws: 2, hasVipBonus: true, hasLoginBonus: false });
  for (const claim of claims) await expect(claim()).rejects.toThrow(/^points\./);
  expect(await offered()).toMatchObject(nothing);
  expect(balance()).toBe(earned);
});

test('a back end that is only busy has still something to give', async () => {
  onTheWayTo('onCallAddPoints', () => {
    throw new FunctionError('resource-exhausted', 'Rate exceeded.');
  });
  await expect(draw()).rejects.toThrow('Rate exceeded.');
  expect(await offered()).toMatchObject({ draws: 2 });
});

test('a full device keeps nobody from what they have earned', async () => {
  const fill = () => jest.mocked(deviceStorage.setItem).mockRejectedValueOnce(new Error('full'));
  fill();
  const { points } = await draw();
  fill();
  const { amount } = await getProcessAdRewardUseCase().execute(account, 0);
  expect(balance()).toBe(points + amount);

  await putInTree(`users/${account.userId}/points`, 10);
  fill();
  expect(await getClaimSalvageFreePointsUseCase().execute(account)).toEqual({ points: 300 });
});

test('the login bonus is known from the back end, and from the device when that is out of reach', async () => {
  const bonus = getClaimDailyLoginBonusUseCase();
  expect(await getLoginBonusCycle(account)).toBeUndefined();
  const { cycleState } = await bonus.execute(account);
  expect(cycleState.claimedDays).toEqual([1]);
  expect(await getLoginBonusCycle(account)).toEqual(cycleState);
  await expect(bonus.execute(account)).rejects.toThrow('points.dailyLoginBonus.alreadyClaimed');

  jest.spyOn(firestore, 'getDoc').mockRejectedValue(new Error('offline'));
  expect(await getLoginBonusCycle(account)).toEqual(cycleState);
  expect(await getLoginBonusCycle(await signInAnew())).toBeUndefined();
  await expect(bonus.execute(account)).rejects.toThrow(OWNER_CHANGED);
});

test('free points come once a day for each account, with their entry in the history', async () => {
  const claim = () => getClaimSalvageFreePointsUseCase().execute(account);
  const refusal = 'points.insufficient.cooldownMessage';
  expect(await claim()).toEqual({ points: 300 });
  await settle();
  expect(history()).toMatchObject([{ amount: 300, reason: 'salvage_free' }]);
  await expect(claim()).rejects.toThrow(refusal);
  // Another device knows nothing of it.
  await deviceStorage.removeItem(`salvage_last_granted_${account.userId}`);
  await putInTree(`users/${account.userId}/points`, 10);
  await expect(claim()).rejects.toThrow(refusal);
  expect(balance()).toBe(10);

  account = await signInAnew();
  expect(await claim()).toEqual({ points: 300 });
});

const claimReward = () =>
  callFunction(account, 'onCallClaimPointReward', { notificationId: 'n1', amount: 50 });

test('the points of a notification are claimed once', async () => {
  await offerReward();
  expect(await claimReward()).toEqual({ success: true });
  await expect(claimReward()).rejects.toMatchObject({ status: 'functions/already-exists' });
  expect(balance()).toBe(50);
});

test.each([
  ['notification', 'onCallClaimPointReward', claimReward],
  ['login bonus', 'onCallClaimDailyLoginBonus', () => getClaimDailyLoginBonusUseCase().execute(account)],
  ['VIP bonus', 'onCallClaimVipDailyBonus', () => getClaimVipDailyBonusUseCase().execute(account)],
])('%s: what arrives after the user has signed out is dropped', async (_case, name, claim) => {
  await offerReward();
  onTheWayTo(name, () => signOut(getAuth()));
  await expect(claim()).rejects.toThrow(OWNER_CHANGED);
});

test('what an account has used up is there for the next one', async () => {
  await draw();
  await draw();
  await getClaimVipDailyBonusUseCase().execute(account);
  await getProcessAdRewardUseCase().execute(account, 1);
  expect(await offered()).toMatchObject({ draws: 0, hasVipBonus: false, ads: 6 });
  account = await signInAnew();
  expect(await offered()).toMatchObject({ draws: 2, hasVipBonus: true, ads: 7 });
});

test('the history adds up to the balance, after all there is to earn and to pay for', async () => {
  await getClaimSalvageFreePointsUseCase().execute(account);
  await callFunction(account, 'onCallClaimInitialPoints', { deviceId: 'phone' });
  await getClaimDailyLoginBonusUseCase().execute(account);
  await getClaimVipDailyBonusUseCase().execute(account);
  await draw();
  await draw(true);
  await getProcessAdRewardUseCase().execute(account, 40);
  await offerReward();
  await claimReward();
  await callFunction(account, 'onCallAddPoints', { amount: 500, reason: 'secretFeature' });

  store.dispatch(setPoints(balance()));
  const { paymentId } = await getSpendPointsUseCase().execute(account, 120);
  await getSpendPointsUseCase().execute(account, 30);
  await getAddPointsUseCase().execute(account, { amount: 120, reason: 'refund', paymentId });
  await settle();
  const entries = history() as { amount: number }[];
  expect(entries.length).toBeGreaterThan(10);
  expect(entries.reduce((sum, { amount }) => sum + amount, 0)).toBe(balance());
});
