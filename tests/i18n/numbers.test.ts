import i18n, { changeLanguage } from '@/i18n';
import { formatNumber } from '@/i18n/numbers';

afterEach(() => changeLanguage('en'));

test.each([
  ['en', '12,345.5', '+300'],
  ['de', '12.345,5', '+300'],
  // A mark keeps the plus before its number where one reads from right to left.
  ['ar', '12,345.5', '\u200E+300'],
] as const)('numbers in %s', async (language, long, gain) => {
  await changeLanguage(language);
  expect([300, 12_345.5, 0].map((value) => formatNumber(value))).toEqual(['300', long, '0']);
  expect(formatNumber(300, { signed: true })).toBe(gain);
  expect(i18n.t('rpg.feedback.hpUp', { amount: 300 })).toBe(
    `${i18n.t('rpg.feedback.hpUp', { amount: '' }).replace('+', '')}${gain}`,
  );
  expect(i18n.t('points.insufficient.shortBy', { points: 12_345.5 })).toContain(long);
});

test('an Arabic text that begins with a Latin word or a sign is laid out from right to left', async () => {
  await changeLanguage('ar');
  expect(i18n.t('points.streak.multiplierActive', { multiplier: 2 })).toMatch(/^\u200Fx2 /);
  expect(i18n.t('points.adInfo.rewardRange', { min: 1, max: 2 })).toMatch(/^\u200F\u200E\+1/);
  expect(i18n.t('common.close')).not.toContain('\u200F');
});
