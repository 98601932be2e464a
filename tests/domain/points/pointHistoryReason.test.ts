import { resolvePointHistoryReason } from '@/domain/points/pointHistoryReason';
import i18n from '@/i18n';
import { HISTORY_REASONS } from '@/rules/points/rewards';

test.each([
  ['gacha', 'Gacha'],
  ['gacha (ストリーク倍率 ×1.2)', 'Gacha (Streak ×1.2)'],
  ['広告視聴報酬 (ストリーク倍率 ×1.1)', 'Extra Credits (Streak ×1.1)'],
  ['デイリーガチャ報酬', 'デイリーガチャ報酬'],
  ['points.reward.dailyGacha', 'Daily gacha reward'],
  [' signInBonus ', 'Sign-in Bonus'],
  ['デイリーログインボーナス (3日目 継続)', 'Daily Login Bonus (3/12)'],
  ['reply_voice', 'Voice Reply'],
  [undefined, ''],
])('the reason %j is shown as %j', (stored, shown) => {
  expect(resolvePointHistoryReason(i18n.t, stored)).toBe(shown);
});

test('no reason that the back end writes is shown as its code', () => {
  expect(HISTORY_REASONS.filter((reason) => resolvePointHistoryReason(i18n.t, reason) === reason)).toEqual(
    [],
  );
});
