import { deviceStorage } from '@/platform/deviceStorage';
import {
  incrementDailyUsage,
  incrementWeeklyUsage,
  loadDailyUsage,
  loadWeeklyUsage,
} from '@/services/points/usageCounters';

const inJapan = (time: string) => jest.setSystemTime(new Date(`${time}+09:00`));

beforeEach(async () => {
  jest.useFakeTimers();
  await deviceStorage.clear();
});
afterEach(() => jest.useRealTimers());

test.each([
  // The week ends on Sunday, the 12th.
  ['day', incrementDailyUsage, loadDailyUsage, '2024-05-08T00:00', '2024-05-08T23:59', '2024-05-09T00:00'],
  ['week', incrementWeeklyUsage, loadWeeklyUsage, '2024-05-06T00:00', '2024-05-12T23:59', '2024-05-13T00:00'],
])('uses are counted by the Japan %s', async (_period, increment, load, first, last, next) => {
  inJapan(first);
  // Both count, though they come at once.
  await Promise.all([increment('ad_view'), increment('ad_view')]);
  inJapan(last);
  expect(await increment('ad_view')).toMatchObject({ count: 3, lastResetDate: first.slice(0, 10) });
  expect((await load('other')).count).toBe(0);
  inJapan(next);
  expect(await load('ad_view')).toMatchObject({ count: 0, lastResetDate: next.slice(0, 10) });
});

test('an unreadable counter starts anew, and is left alone until something is counted', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => {});
  await deviceStorage.setItem('daily_usage:daily_gacha', '{');
  expect((await loadDailyUsage('daily_gacha')).count).toBe(0);
  expect(await deviceStorage.getItem('daily_usage:daily_gacha')).toBe('{');
  await incrementDailyUsage('daily_gacha');
  expect((await loadDailyUsage('daily_gacha')).count).toBe(1);
  expect(warn).toHaveBeenCalledTimes(2);
  warn.mockRestore();
});
