import { parseDailyLoginBonusState } from '@/rules/points/dailyLoginBonus';

const start = '2024-05-01';

test.each([
  [
    { cycleStartDate: start, claimedDays: [3, 1, 3], lastClaimedDate: null },
    { cycleStartDate: start, claimedDays: [1, 3] },
  ],
  [
    { cycleStartDate: start, claimedDays: [], lastClaimedDate: start },
    { cycleStartDate: start, claimedDays: [], lastClaimedDate: start },
  ],
  [{ cycleStartDate: '2024-02-30', claimedDays: [] }, undefined],
  [{ cycleStartDate: '2024-5-1', claimedDays: [] }, undefined],
  [{ cycleStartDate: start, claimedDays: [0] }, undefined],
  [{ cycleStartDate: start, claimedDays: [13] }, undefined],
  [{ cycleStartDate: start, claimedDays: [2.5] }, undefined],
  [{ cycleStartDate: start, claimedDays: [], lastClaimedDate: 'yesterday' }, undefined],
  [{ cycleStartDate: start }, undefined],
  [null, undefined],
])('%j is read as %j', (stored, expected) => {
  expect(parseDailyLoginBonusState(stored)).toEqual(expected);
});
