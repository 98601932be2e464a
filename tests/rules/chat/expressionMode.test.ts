import {
  calculateRemainingTime,
  canUseLevel,
  formatClock,
  isExpressionModeExpired,
} from '@/rules/chat/expressionMode';
import { rootReducer, type RootState } from '@/state/rootReducer';
import { setProfile } from '@/state/slices/authSlice';
import reducer, { activate, deactivate, updateLevel } from '@/state/slices/expressionModeSlice';

const start = reducer(undefined, { type: 'start' });
const BEGIN = 1_000_000;
const END = BEGIN + 600_000;
afterEach(() => jest.useRealTimers());

test('the mode lasts ten minutes, whatever its level becomes', () => {
  const on = reducer(reducer(start, activate({ level: 2, timestamp: 5 })), updateLevel({ level: 3 }));
  expect(on.current).toEqual({ isActive: true, level: 3, activatedAt: 5, expiresAt: 600_005 });
  expect(reducer(on, deactivate())).toEqual(start);
});

test.each([
  ['a second before its end', { isActive: true }, END - 1000, false, 1],
  ['less than a second before', { isActive: true }, END - 999, false, 0],
  ['at its end', { isActive: true }, END, true, 0],
  ['without an end', { isActive: true, expiresAt: 0 }, END, false, 0],
  ['while it is off', { isActive: false }, END + 1, false, 0],
  ['with a clock that was set right', { isActive: true }, BEGIN - 2000, false, 602],
  ['with a clock that was set back an hour', { isActive: true }, BEGIN - 3_600_000, true, 4200],
])('%s', (_when, more, now, isExpired, left) => {
  jest.useFakeTimers({ now });
  const period = { activatedAt: BEGIN, expiresAt: END, ...more };
  expect([isExpressionModeExpired(period), calculateRemainingTime(period)]).toEqual([isExpired, left]);
});

test('the remaining time reads as a clock', () => {
  expect([600, 65, 0].map(formatClock)).toEqual(['10:00', '1:05', '0:00']);
});

test('no level above the highest allowed one', () => {
  expect([canUseLevel(3), canUseLevel(4), canUseLevel(4, 9), canUseLevel(3, 2)]).toEqual([
    true,
    false,
    false,
    false,
  ]);
});

describe('the mode that is on', () => {
  const filter = (outcome: string, isEnabled?: boolean) => ({
    type: `safeFilter/updateStatus/${outcome}`,
    meta: { requestId: '1', arg: isEnabled },
    payload: { isEnabled, timestamp: 1 },
  });
  const says = (age: string) =>
    setProfile({ name: '', gender: '', age, job: '', hobbies: '', description: '' });

  test.each([
    ['ends with the safe filter', filter('fulfilled', true), false],
    ['stays without it', filter('fulfilled', false), true],
    ['stays while nobody knows of the filter', filter('rejected'), true],
    ["ends with a minor's profile", says('Teens'), false],
    ["stays with an adult's", says('30s'), true],
    ['stays without a word on the age', says(''), true],
  ])('%s', (_what, action, isOn) => {
    const on = rootReducer(undefined, activate({ level: 1, timestamp: 5 }));
    expect((rootReducer(on, action) as RootState).expressionMode.current.isActive).toBe(isOn);
  });
});
