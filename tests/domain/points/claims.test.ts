import { ready, server } from '@/backend/engine/server';
import { functionAreas } from '@/backend/functions';
import type { FunctionArea } from '@/backend/functions/types';
import {
  getClaimDailyGachaUseCase,
  getClaimDailyLoginBonusUseCase,
  getClaimPointRewardNotificationUseCase,
  getClaimSalvageFreePointsUseCase,
  getClaimVipDailyBonusUseCase,
  getPointSalvageService,
} from '@/domain/points';
import { deviceStorage } from '@/platform/deviceStorage';
import { getAuth, signInAnonymously, signOut } from '@/platform/firebase/auth';
import type { PointRewardContext } from '@/rules/points/rewards';
import { releaseSessionResources } from '@/services/account/sessionResources';

let uid: string;
async function signInAnew(): Promise<void> {
  await signOut(getAuth());
  uid = (await signInAnonymously(getAuth())).user.uid;
}
const ledger = () =>
  server.read(({ tree }) => ({
    points: tree.get(`users/${uid}/points`),
    history: Object.values((tree.get(`users/${uid}/pointHistory`) ?? {}) as object),
  }));
const offerReward = (id: string) =>
  server.change(({ documents }) => documents.set(`users/${uid}/pointRewards/${id}`, { amount: 50 }));

beforeAll(ready);
beforeEach(signInAnew);

test('a third draw of the day is refused; a draw counts even when its points fail to come', async () => {
  const gacha = getClaimDailyGachaUseCase();
  const granted: unknown[] = [];
  const context: PointRewardContext = {
    addReward: async (spec) => {
      granted.push(spec);
      if (granted.length === 1) throw new Error('offline');
      return { finalAmount: spec.baseAmount };
    },
  };
  await expect(gacha.claim(context, 30)).rejects.toThrow('offline');
  expect(await gacha.checkStatus()).toEqual({ count: 1, canClaim: true });
  expect(await gacha.claim(context, 40)).toEqual({ count: 2 });
  await expect(gacha.claim(context, 50)).rejects.toThrow('GACHA_LIMIT_REACHED');
  expect(granted).toHaveLength(2);
  expect(granted[1]).toEqual({ baseAmount: 40, reason: 'points.reward.dailyGacha', applyStreak: false });
});

test('the VIP bonus is remembered on the device', async () => {
  const vip = getClaimVipDailyBonusUseCase();
  expect(await vip.checkStatus()).toEqual({ claimed: false });
  expect(await vip.claim()).toMatchObject({ amount: 800, newPoints: 800 });
  expect(await vip.checkStatus()).toEqual({ claimed: true });
  await expect(vip.claim()).rejects.toThrow('ALREADY_CLAIMED');
});

test('the login bonus is known from the back end, and from the device when that is out of reach', async () => {
  const bonus = getClaimDailyLoginBonusUseCase();
  expect(await bonus.getCycleState(uid)).toBeUndefined();
  const { cycleState } = await bonus.claim(uid);
  expect(cycleState.claimedDays).toEqual([1]);
  expect(await bonus.getCycleState(uid)).toEqual(cycleState);
  await expect(bonus.claim(uid)).rejects.toThrow('ALREADY_CLAIMED');

  const last = uid;
  await signInAnew();
  expect(await bonus.getCycleState(last)).toEqual(cycleState);
  expect(await bonus.getCycleState(uid)).toBeUndefined();
  await expect(bonus.claim(last)).rejects.toThrow('DAILY_BONUS_OWNER_CHANGED');
});

test('free points come once a day for each account, with their entry in the history', async () => {
  const salvage = getClaimSalvageFreePointsUseCase();
  expect(await salvage.execute(uid)).toEqual({ granted: true, newPoints: 300 });
  expect(await salvage.execute(uid)).toEqual({ granted: false, newPoints: 0 });
  expect(await getPointSalvageService().getState()).toMatchObject({ inCooldown: true });
  expect(ledger()).toMatchObject({ points: 300, history: [{ amount: 300, reason: 'salvage_free' }] });
  await deviceStorage.removeItem(`salvage_last_granted_${uid}`);
  await expect(salvage.execute(uid)).rejects.toThrow('REWARD_LIMIT_REACHED');

  await signInAnew();
  expect(await salvage.execute(uid)).toMatchObject({ granted: true });
});

test('the points of a notification are claimed once', async () => {
  offerReward('n1');
  const claim = () => getClaimPointRewardNotificationUseCase().execute(uid, 'n1', 50);
  expect(await claim()).toEqual({ success: true });
  await expect(claim()).rejects.toMatchObject({ status: 'functions/already-exists' });
  expect(ledger().points).toBe(50);
});

test.each([
  [
    'notification',
    'onCallClaimPointReward',
    () => getClaimPointRewardNotificationUseCase().execute(uid, 'n1', 50),
    'NOTIFICATION_REWARD_OWNER_CHANGED',
  ],
  [
    'login bonus',
    'onCallClaimDailyLoginBonus',
    () => getClaimDailyLoginBonusUseCase().claim(uid),
    'DAILY_BONUS_OWNER_CHANGED',
  ],
  [
    'VIP bonus',
    'onCallClaimVipDailyBonus',
    () => getClaimVipDailyBonusUseCase().claim(),
    'ACCOUNT_INITIALIZATION_OWNER_CHANGED',
  ],
])('%s: what arrives after the session has ended is dropped', async (_case, name, claim, code) => {
  offerReward('n1');
  const ask = functionAreas.map((area) => area.callable?.[name]).find(Boolean)!;
  const area: FunctionArea = {
    callable: {
      [name]: (data, call) => {
        releaseSessionResources(uid);
        return ask(data, call);
      },
    },
  };
  functionAreas.unshift(area);
  await expect(claim()).rejects.toThrow(code);
  functionAreas.shift();
});
