import {
  getCurrentJstDateString,
  getCurrentJstWeekString,
  getMsUntilNextJstMidnight,
} from '@/constants/japanTime';

afterEach(() => jest.useRealTimers());

test.each([
  ['2024-03-10T14:59:59.999Z', '2024-03-10', '2024-03-04', 1],
  ['2024-03-10T15:00:00.000Z', '2024-03-11', '2024-03-11', 86_400_000],
  ['2024-03-13T14:59:00.000Z', '2024-03-13', '2024-03-11', 60_000],
  ['2024-12-31T15:00:00.000Z', '2025-01-01', '2024-12-30', 86_400_000],
])('at %s the Japan day is %s, in the week of %s, and lasts %i ms more', (now, day, week, left) => {
  jest.useFakeTimers({ now: new Date(now) });
  expect([getCurrentJstDateString(), getCurrentJstWeekString(), getMsUntilNextJstMidnight()]).toEqual([
    day,
    week,
    left,
  ]);
  expect(getCurrentJstDateString(new Date(now))).toBe(day);
});
