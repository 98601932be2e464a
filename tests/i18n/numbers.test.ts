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
