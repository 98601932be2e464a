import { calculateIntimacyLevel } from '@/rules/relationship/intimacy';
import { applyLoginBonus } from '@/rules/relationship/loginBonus';
import type { RelationshipRecord } from '@/rules/relationship/relationshipRecord';

test.each([
  [1, [1, 1, 0, 1, 0], 3],
  [7, [3, 3, 3, 4, 2], 15],
  [11, [4, 4, 4, 5, 4], 21],
  [365, [4, 4, 4, 5, 4], 21],
])('a streak of %i days adds %j', (days, axisValues, intimacy) => {
  const stranger = { axisValues: [0, 0, 0, 0, 0] } as RelationshipRecord;
  expect(applyLoginBonus({ chat: stranger }, days).chat).toMatchObject({ axisValues, intimacy });
});

test('the level follows from the intimacy', () => {
  const bounds = [0, 50, 51, 200, 201, 500, 501, 1200, 1201, 3000, 3001, 200_000];
  expect(bounds.map(calculateIntimacyLevel)).toEqual([0, 0, 1, 1, 2, 2, 3, 3, 4, 4, 5, 5]);
});
