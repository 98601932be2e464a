import {
  addAxisValues,
  distributeAxisBonus,
  getGiftAxisTarget,
  normalizeAxisValues,
  resolveConsistentAxisValues,
  splitIntimacyIntoAxes,
} from '@/constants/intimacyAxes';

test('a gain goes to its axis, or evenly to all with the rest on the first ones', () => {
  expect(distributeAxisBonus(5, 2)).toEqual([0, 0, 5, 0, 0]);
  expect(distributeAxisBonus(3, 'all')).toEqual([1, 1, 1, 0, 0]);
  expect(splitIntimacyIntoAxes(12.9)).toEqual([3, 3, 2, 2, 2]);
  expect(splitIntimacyIntoAxes(-4)).toEqual([0, 0, 0, 0, 0]);
  expect(addAxisValues([1, 2, 3, 4, 5], [1, 1])).toEqual([2, 3, 3, 4, 5]);
});

test('whatever was stored becomes five whole numbers', () => {
  expect(normalizeAxisValues([3, '2', -1, undefined, 4.7, 9])).toEqual([3, 2, 0, 0, 4]);
  expect(normalizeAxisValues({ 0: 3 })).toEqual([0, 0, 0, 0, 0]);
});

test.each([
  [[1, 1, 1, 1, 1], 5, [1, 1, 1, 1, 1]],
  [[1, 1, 1, 1, 1], 6, [2, 1, 1, 1, 1]],
  [[7, 0, 0, 0, 0], 7, [7, 0, 0, 0, 0]],
  [undefined, 7, [2, 2, 1, 1, 1]],
  [undefined, undefined, [0, 0, 0, 0, 0]],
])('stored axes %j with an intimacy of %s are taken as %j', (stored, intimacy, values) => {
  expect(resolveConsistentAxisValues(stored, intimacy)).toEqual(values);
});

test.each([
  [{ id: 'candy', categoryId: 'sweets' }, 4],
  [{ id: 'candy', categoryId: 'sweets', intimacyAxisSlot: 0 as const }, 0],
  [{ id: 'special_intimacy_boost_1000', categoryId: 'sweets', intimacyAxisSlot: 0 as const }, 'all'],
  [{ id: 'thing', categoryId: 'unheard of' }, 'all'],
])('the gift %j strengthens %s', (gift, target) => {
  expect(getGiftAxisTarget(gift)).toBe(target);
});
