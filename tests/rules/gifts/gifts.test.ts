import { SUPPORTED_LANGUAGES } from '@/constants/languages';
import { loadInstructionTexts } from '@/content/chatInstructions';
import type { GiftWrapper } from '@/rules/gifts/gift';
import { getLocalizedGiftNameByLanguage } from '@/rules/gifts/names';
import { calculateGiftPreview } from '@/rules/gifts/preview';
import { generateGiftResponsePrompt } from '@/rules/gifts/replyPrompt';
import { isCurrentlyInSeason, isGiftAvailable } from '@/rules/gifts/seasons';
import { validateGiftWrapperSelection } from '@/rules/gifts/selection';
import { readUsageStatus } from '@/rules/gifts/usage';
import { speaksOfRomance } from '@/rules/safety/romanceSigns';

const rose: GiftWrapper = {
  id: 'rose',
  name: 'Rose',
  categoryId: 'flowers',
  isActive: true,
  rarity: 'common',
  fixedPoints: 100,
  intimacyMultiplier: 1,
};
const on = (date: string) => new Date(`2026-${date}T12:00:00`);
const summer = { startDate: '06-01', endDate: '08-31', specialMultiplier: 1.5 };

test.each<[Partial<GiftWrapper>, string, number]>([
  [{ intimacyMultiplier: 1.5 }, '01-10', 75],
  [{ fixedPoints: 10 }, '01-10', 10],
  [{ fixedPoints: 25 }, '01-10', 12],
  [{ fixedPoints: 500 }, '01-10', 50],
  [{ fixedPoints: 30, intimacyMultiplier: 1.3, characterPreferences: { ann: 1.1 } }, '01-10', 21],
  [{ fixedPoints: 60, intimacyMultiplier: 1.2, seasonalAvailability: summer }, '07-01', 54],
  [{ fixedPoints: 60, intimacyMultiplier: 1.2, seasonalAvailability: summer }, '09-01', 36],
  [{ id: 'special_intimacy_boost_1000' }, '01-10', 1000],
  // 57.99… by the rounding of the machine.
  [{ intimacyMultiplier: 1.16 }, '01-10', 58],
])('a gift %j on %s brings %i', (gift, date, bonus) => {
  const preview = calculateGiftPreview({ ...rose, ...gift }, 'ann', on(date));
  expect(preview.estimatedIntimacyBonus).toBe(bonus);
});

test.each([
  ['12-01', '01-15', { '12-01': true, '12-31': true, '01-15': true, '01-16': false, '11-30': false }],
  ['03-01', '03-31', { '03-01': true, '03-31': true, '04-01': false }],
])('a season from %s to %s', (startDate, endDate, days) => {
  for (const [day, isOpen] of Object.entries(days)) {
    expect(isGiftAvailable({ startDate, endDate }, on(day))).toBe(isOpen);
    expect(isCurrentlyInSeason({ startDate, endDate }, on(day))).toBe(isOpen);
  }
});

test('what stands in the way is told in this order', () => {
  const closed = { seasonalAvailability: {} };
  const ofDay = { usageLimit: { maxUsesPerDay: 3, cooldownHours: 24, isPermanentLimit: false } };
  const ofLife = { usageLimit: { ...ofDay.usageLimit, isPermanentLimit: true, maxUsesTotal: 1 } };
  const used = { canUse: false };
  const check = (gift: Partial<GiftWrapper>, usage?: typeof used, points = 100) =>
    validateGiftWrapperSelection({ ...rose, ...gift }, usage, (price) => points >= price).errorCode;
  expect(check({ ...closed, ...ofDay }, used, 99)).toBe('INSUFFICIENT_POINTS');
  expect(check({ ...closed, ...ofDay }, used)).toBe('SEASONAL_UNAVAILABLE');
  expect(check(ofDay, used)).toBe('USAGE_LIMIT_EXCEEDED');
  expect(check(ofLife, used)).toBe('PERMANENT_LIMIT_EXCEEDED');
  expect(check(ofLife, { canUse: true })).toBe('NONE');

  const lastUsed = on('05-05').getTime();
  const usage = readUsageStatus(ofDay.usageLimit, { count: 3, lastUsed }, lastUsed + 1);
  expect(usage).toMatchObject({ canUse: false, nextAvailableTime: lastUsed + 86_400_000 });
  expect(readUsageStatus(ofLife.usageLimit, { count: 1 }, lastUsed)).toEqual({
    canUse: false,
    currentUsage: 1,
    maxUsesPerDay: 0,
    isPermanentLimit: true,
  });
});

test('a name that is missing in a language is replaced by one that is understood', () => {
  const gift = { name: '薔薇', localization: { en: { name: 'Rose' }, fr: { name: 'La rose' } } };
  const names = ['fr', 'es', 'de'].map((language) => getLocalizedGiftNameByLanguage(gift, language));
  expect(names).toEqual(['La rose', 'Rose', '薔薇']);
});

test.each(SUPPORTED_LANGUAGES)('thanks are asked for in %s, without a word of romance', async (language) => {
  const asked = generateGiftResponsePrompt(await loadInstructionTexts(language), rose, language);
  expect(asked).toContain('Rose');
  expect(speaksOfRomance(asked)).toBe(false);
});
