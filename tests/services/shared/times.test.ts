import i18n from '@/i18n';
import { formatDateToMMDD, getLocalDateString } from '@/rules/shared/localDates';
import { timestampToMillis } from '@/rules/shared/timestamps';
import { formatDate, formatRelativeTime } from '@/services/shared/dates';

const now = new Date(2024, 0, 5, 0, 30);
beforeEach(() => jest.useFakeTimers({ now, doNotFake: ['nextTick', 'setImmediate'] }));
afterEach(() => jest.useRealTimers());

const SECOND = 1000;
const DAY = 86_400 * SECOND;

test.each([
  [-5 * SECOND, 'Just now'],
  [59 * SECOND, 'Just now'],
  [60 * SECOND, '1m ago'],
  [3599 * SECOND, '59m ago'],
  [3600 * SECOND, '1h ago'],
  [29 * DAY, '29d ago'],
  [30 * DAY, '1mo ago'],
  [359 * DAY, '11mo ago'],
  [360 * DAY, '1y ago'],
  [NaN, 'Just now'],
])('%i ms ago reads %s', (ago, text) => {
  expect(formatRelativeTime(now.getTime() - ago)).toBe(text);
});

test('a date is written in the language of the app, by the 24-hour clock and the common calendar', async () => {
  expect(formatDate(now)).toBe('01/05/2024, 00:30');
  expect(formatDate(new Date(NaN))).toBe(formatDate());
  await i18n.changeLanguage('ja');
  expect(formatDate(now)).toBe('2024/01/05 00:30');
  // In the same digits as everything else.
  await i18n.changeLanguage('ar');
  expect(formatDate(now)).toMatch(/2024.+00:30/);
  await i18n.changeLanguage('en');
});

test('local dates have two digits for month and day', () => {
  expect([getLocalDateString(), formatDateToMMDD()]).toEqual(['2024-01-05', '01-05']);
});

test.each<[unknown, number | undefined, number]>([
  [null, undefined, now.getTime()],
  [0, undefined, now.getTime()],
  [0, 0, 0],
  ['', 7, 7],
  ['2024-03-10T00:00:00+09:00', undefined, Date.UTC(2024, 2, 9, 15)],
  ['2024-03-10', undefined, Date.UTC(2024, 2, 10)],
  ['soon', undefined, 0],
  ['soon', 7, 7],
  [{ toMillis: () => 5 }, undefined, 5],
  [{ _seconds: 12, _nanoseconds: 499_999_999 }, undefined, 12_499],
  [{ _type: 'timestamp' }, undefined, 0],
  [{ seconds: 12 }, undefined, 0],
  [12, undefined, 12],
])('a stored time of %j (fallback %s) is %i', (value, fallback, millis) => {
  expect(timestampToMillis(value, fallback)).toBe(millis);
});
