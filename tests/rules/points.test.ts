import { SUPPORTED_LANGUAGES } from '@/constants/languages';
import type { Texts } from '@/i18n/texts';
import {
  applyClaim,
  getTodayCycleIndex,
  initNewCycle,
  isCycleComplete,
  reconcileCycleForClient,
} from '@/rules/points/dailyLoginBonus';
import { calculateGachaReward, getGachaRates, toRatePercent } from '@/rules/points/gacha';
import { findInviteCode } from '@/rules/points/inviteCode';
import { getCooldownRemaining, shouldGrantFreePoints } from '@/rules/points/salvage';
import {
  applyStreakMultiplier,
  calculateStreakMultiplier,
  getNeighborTierRange,
  rollStreakMultiplier,
} from '@/rules/points/streakMultiplier';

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
    expect(applyClaim(cycle, today)?.reward.amount ?? 0).toBe(amount);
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

/** The next random numbers, the last of which stays. */
function roll(...numbers: number[]) {
  const random = jest.spyOn(Math, 'random').mockReturnValue(numbers.at(-1)!);
  numbers.forEach((number) => random.mockReturnValueOnce(number));
}
afterEach(() => jest.restoreAllMocks());

test.each([
  [0, { min: 1, max: 1 }, [1, 1]],
  [3, { min: 1.05, max: 1.2 }, [1.1, 1.2]],
  [7, { min: 1.05, max: 1.3 }, [1.1, 1.3]],
  [8, { min: 1.05, max: 1.5 }, [1.1, 1.5]],
  [15, { min: 1.1, max: 1.5 }, [1.1, 1.5]],
  [1000, { min: 1.2, max: 1.5 }, [1.2, 1.5]],
])('after %i days a reward is multiplied within %j', (days, range, rolls) => {
  expect(getNeighborTierRange(days)).toEqual(range);
  const drawn = [0, 0.9999].map((number) => {
    roll(number);
    return rollStreakMultiplier(days);
  });
  expect(drawn).toEqual(rolls);
});

test.each([
  // random numbers, multiplier, result
  [[0, 0.49], 1.05, 'miss', 10],
  [[0.2499, 0.5], 1.05, 'miss', 21],
  [[0.25], 1.5, 'megaJackpot', 3000],
  [[0.26, 0], 1, 'jackpot', 105],
  [[0.3599, 0.9999], 1.5, 'jackpot', 270],
  [[0.36, 0], 1.1, 'normal', 33],
  [[0.9999, 0.9999], 0.5, 'normal', 49],
])('%j times %d is a %s of %i', (numbers, multiplier, type, points) => {
  roll(...numbers);
  expect(calculateGachaReward(multiplier)).toEqual({ type, points });
});

test('the rates that are shown are those of the draw', () => {
  const percents = Object.entries(getGachaRates()).map(([type, rate]) => [type, toRatePercent(rate)]);
  expect(Object.fromEntries(percents)).toEqual({ miss: 25, megaJackpot: 1, jackpot: 10, normal: 64 });
});

test.each([
  [' abcd1234 ', 'ABCD1234'],
  ['my code: abcd1234!', 'ABCD1234'],
  ['コードabcd1234です', 'ABCD1234'],
  ['abcd12345', 'ABCD12345'],
  ['abcd_1234', 'ABCD_1234'],
])('in %j the code is %s', (typed, code) => {
  expect(findInviteCode(typed)).toBe(code);
});

test.each(SUPPORTED_LANGUAGES)('the code is found in the invitation of the app, in %s', (language) => {
  const table: Texts = Object.values(require(`../../src/i18n/${language}`))[0] as Texts;
  for (const url of ['kovani://', 'http://localhost:8081/', 'https://download.example/a']) {
    const message = table.points.invite.share.shareMessage.replace('{{code}}', 'K7M2P9QX');
    expect(findInviteCode(message.replace('{{url}}', url))).toBe('K7M2P9QX');
  }
});

test('free points are offered to a quarter of those who had none for a day', () => {
  const now = Date.now();
  expect(getCooldownRemaining(null, now)).toBe(0);
  expect(getCooldownRemaining(now - 23 * HOUR, now)).toBe(HOUR);
  expect(shouldGrantFreePoints(0.2499, null, now)).toBe(true);
  expect(shouldGrantFreePoints(0.25, now - 24 * HOUR, now)).toBe(false);
  expect(shouldGrantFreePoints(0, now - 23 * HOUR, now)).toBe(false);
});
