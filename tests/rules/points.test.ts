import { ExecuteAppShareUseCase } from '@/domain/points/executeAppShare';
import {
  applyClaim,
  getClaimableAmountForToday,
  getTodayCycleIndex,
  initNewCycle,
  isCycleComplete,
  reconcileCycleForClient,
} from '@/rules/points/dailyLoginBonus';
import { getCooldownRemaining, shouldGrantFreePoints } from '@/rules/points/salvage';
import { applyStreakMultiplier, calculateStreakMultiplier } from '@/rules/points/streakMultiplier';

const HOUR = 60 * 60 * 1000;

describe('the cycle of login bonuses', () => {
  const cycle = initNewCycle('2024-05-01');

  test.each([
    ['2024-04-30', null, 0],
    ['2024-05-01', 1, 50],
    ['2024-05-07', 7, 100],
    ['2024-05-12', 12, 270],
    ['2024-05-13', null, 0],
  ])('%s is day %p and earns %i', (today, day, amount) => {
    expect(getTodayCycleIndex(cycle.cycleStartDate, today)).toBe(day);
    expect(getClaimableAmountForToday(cycle, today)).toBe(amount);
    expect(reconcileCycleForClient(cycle, today)).toEqual(day ? cycle : initNewCycle(today));
  });

  test('a missed day is lost, and no day is claimed twice', () => {
    const first = applyClaim(cycle, '2024-05-01')!.state;
    const second = applyClaim(first, '2024-05-03')!;
    expect(second).toMatchObject({ state: { claimedDays: [1, 3] }, reward: { amount: 50 } });
    expect(applyClaim(second.state, '2024-05-03')).toBeNull();
    expect(isCycleComplete(second.state.claimedDays)).toBe(false);
  });
});

test.each([
  [0, 1],
  [3, 1.05],
  [4, 1.1],
  [8, 1.2],
  [15, 1.3],
  [30, 1.3],
  [1000, 1.5],
])('a streak of %i days multiplies by %d', (days, multiplier) => {
  expect(calculateStreakMultiplier(days)).toBe(multiplier);
});

test.each([
  [270, 1.05, 283],
  [50, 2, 75],
  [50, 0.5, 50],
])('%i points times %d are %i', (base, multiplier, points) => {
  expect(applyStreakMultiplier(base, multiplier)).toBe(points);
});

test('free points are offered to a quarter of those who had none for a day', () => {
  const now = Date.now();
  expect(getCooldownRemaining(null, now)).toBe(0);
  expect(getCooldownRemaining(now - 23 * HOUR, now)).toBe(HOUR);
  expect(shouldGrantFreePoints(0.2499, null, now)).toBe(true);
  expect(shouldGrantFreePoints(0.25, now - 24 * HOUR, now)).toBe(false);
  expect(shouldGrantFreePoints(0, now - 23 * HOUR, now)).toBe(false);
});

test('sharing the app is rewarded again after seven full days', () => {
  const share = new ExecuteAppShareUseCase();
  const hoursAgo = (hours: number) => new Date(Date.now() - hours * HOUR);
  expect(share.checkWeeklyStatus(null)).toEqual({ canShare: true, daysRemaining: 0 });
  expect(share.checkWeeklyStatus(hoursAgo(7 * 24 - 1))).toEqual({ canShare: false, daysRemaining: 1 });
  expect(share.checkWeeklyStatus(hoursAgo(7 * 24))).toEqual({ canShare: true, daysRemaining: 0 });
});
