import { getClaimDailyGachaUseCase } from '@/domain/points/claimDailyGacha';
import { getClaimDailyLoginBonusUseCase } from '@/domain/points/claimDailyLoginBonus';
import { getClaimPointRewardNotificationUseCase } from '@/domain/points/claimPointRewardNotification';
import { getClaimSalvageFreePointsUseCase } from '@/domain/points/claimSalvageFreePoints';
import { getClaimVipDailyBonusUseCase } from '@/domain/points/claimVipDailyBonus';
import { deviceStorage } from '@/platform/deviceStorage';
import { getAuth, signOut } from '@/platform/firebase/auth';
import * as firestore from '@/platform/firebase/firestore';
import type { PointRewardContext } from '@/rules/points/rewards';
import { OWNER_CHANGED, type AccountScope } from '@/services/account/accountScope';
import { getLoginBonusCycle } from '@/services/points/dailyLoginBonusState';

import { signInAnew } from '../../helpers/account';
import { onTheWayTo, put, storedInTree } from '../../helpers/backEnd';

let account: AccountScope;
const balance = () => storedInTree(`users/${account.userId}/points`);
const history = () => Object.values(storedInTree(`users/${account.userId}/pointHistory`) ?? {});
const offerReward = () => put(`users/${account.userId}/pointRewards/n1`, { amount: 50 });

beforeEach(async () => {
  account = await signInAnew();
});
afterEach(() => jest.restoreAllMocks());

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
  const draw = (baseAmount: number, isByAd = false) =>
    gacha.execute(account, { baseAmount, isByAd }, context);
  await expect(draw(30)).rejects.toThrow('offline');
  expect(await gacha.checkStatus()).toEqual({ count: 1, canClaim: true });
  await draw(40);
  expect(await gacha.checkStatus()).toEqual({ count: 2, canClaim: false });
  await expect(draw(50)).rejects.toThrow('GACHA_LIMIT_REACHED');
  await draw(60, true);
  expect(granted.slice(1)).toEqual([
    { baseAmount: 40, reason: 'points.reward.dailyGacha', applyStreak: false },
    { baseAmount: 60, reason: 'points.reward.adGacha', applyStreak: false },
  ]);
});

test('the VIP bonus is remembered on the device', async () => {
  const vip = getClaimVipDailyBonusUseCase();
  expect(await vip.checkStatus()).toEqual({ claimed: false });
  expect(await vip.execute(account)).toMatchObject({ amount: 800, newPoints: 800 });
  expect(await vip.checkStatus()).toEqual({ claimed: true });
  await expect(vip.execute(account)).rejects.toThrow('ALREADY_CLAIMED');
});

test('the login bonus is known from the back end, and from the device when that is out of reach', async () => {
  const bonus = getClaimDailyLoginBonusUseCase();
  expect(await getLoginBonusCycle(account)).toBeUndefined();
  const { cycleState } = await bonus.execute(account);
  expect(cycleState.claimedDays).toEqual([1]);
  expect(await getLoginBonusCycle(account)).toEqual(cycleState);
  await expect(bonus.execute(account)).rejects.toThrow('ALREADY_CLAIMED');

  jest.spyOn(firestore, 'getDoc').mockRejectedValue(new Error('offline'));
  expect(await getLoginBonusCycle(account)).toEqual(cycleState);
  expect(await getLoginBonusCycle(await signInAnew())).toBeUndefined();
  await expect(bonus.execute(account)).rejects.toThrow(OWNER_CHANGED);
});

test('free points come once a day for each account, with their entry in the history', async () => {
  const salvage = getClaimSalvageFreePointsUseCase();
  expect(await salvage.execute(account)).toEqual({ granted: true, newPoints: 300 });
  expect(await salvage.execute(account)).toEqual({ granted: false, newPoints: 0 });
  expect(await salvage.getState(account)).toMatchObject({ inCooldown: true });
  expect(balance()).toBe(300);
  expect(history()).toMatchObject([{ amount: 300, reason: 'salvage_free' }]);
  await deviceStorage.removeItem(`salvage_last_granted_${account.userId}`);
  await expect(salvage.execute(account)).rejects.toThrow('REWARD_LIMIT_REACHED');

  account = await signInAnew();
  expect(await salvage.execute(account)).toMatchObject({ granted: true });
});

const claimReward = () =>
  getClaimPointRewardNotificationUseCase().execute(account, { notificationId: 'n1', amount: 50 });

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
