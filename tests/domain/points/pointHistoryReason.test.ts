import { resolvePointHistoryReason } from '@/domain/points/pointHistoryReason';
import i18n from '@/i18n';

test.each([
  ['gacha', 'Gacha'],
  ['gacha (ストリーク倍率 ×1.2)', 'Gacha (Streak ×1.2)'],
  ['広告視聴報酬 (ストリーク倍率 ×1.1)', 'Ad Reward (Streak ×1.1)'],
  ['デイリーガチャ報酬', 'デイリーガチャ報酬'],
  ['points.reward.dailyGacha', 'Daily gacha reward'],
  [' signInBonus ', 'Sign-in Bonus'],
  ['salvage_free', 'salvage_free'],
  ['reply_voice', 'Voice Reply'],
  [undefined, ''],
])('the reason %j is shown as %j', (stored, shown) => {
  expect(resolvePointHistoryReason(i18n.t, stored)).toBe(shown);
});
