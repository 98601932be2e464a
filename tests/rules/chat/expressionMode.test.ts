import {
  calculateRemainingTime,
  formatRemainingTime,
  isExpressionModeExpired,
  validateAndPrepareActivation,
} from '@/rules/chat/expressionMode';
import reducer, { activate, deactivate, updateLevel } from '@/state/slices/expressionModeSlice';

const start = reducer(undefined, { type: 'start' });
const END = 1_000_000;
afterEach(() => jest.useRealTimers());

test('the mode lasts ten minutes, whatever its level becomes', () => {
  const on = reducer(reducer(start, activate({ level: 2, timestamp: 5 })), updateLevel({ level: 3 }));
  expect(on.current).toEqual({ isActive: true, level: 3, activatedAt: 5, expiresAt: 600_005 });
  expect(reducer(on, deactivate())).toEqual(start);
});

test.each([
  [{ isActive: true, expiresAt: END }, END - 1000, false, 1],
  [{ isActive: true, expiresAt: END }, END - 999, false, 0],
  [{ isActive: true, expiresAt: END }, END, true, 0],
  [{ isActive: true, expiresAt: 0 }, END, false, 0],
  [{ isActive: false, expiresAt: END }, END + 1, false, 0],
])('%j at %i: expired %s, %i s left', (period, now, expired, left) => {
  jest.useFakeTimers({ now });
  expect([isExpressionModeExpired(period), calculateRemainingTime(period)]).toEqual([expired, left]);
});

test('the remaining time is written as minutes and two digits', () => {
  expect([600, 65, 0].map((seconds) => Object.values(formatRemainingTime(seconds)).join(':'))).toEqual([
    '10:00',
    '1:05',
    '0:00',
  ]);
});

test('no level above the highest allowed one', () => {
  const allowed = (level: number, maxLevel?: number) =>
    validateAndPrepareActivation(level, { maxLevel }).success;
  expect([allowed(3), allowed(4), allowed(4, 9), allowed(3, 2)]).toEqual([true, false, false, false]);
});
