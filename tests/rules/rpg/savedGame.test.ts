import { isValidCustomStatName } from '@/rules/rpg/customStats';
import type { RPGGameState } from '@/rules/rpg/gameState';
import { mergeRPGInitialState, readGameState, validateAndFixGameState } from '@/rules/rpg/savedGame';

const player = { hp: 100, maxHp: 100, level: 1, experience: 0, experienceToNext: 100, customStats: {} };
const fix = (state: object) => validateAndFixGameState(state as RPGGameState);

test.each([
  [
    { hp: 150, maxHp: 100, level: 0, experience: -5, experienceToNext: 0, customStats: { attack: -3 } },
    { ...player, customStats: { attack: 0 } },
  ],
  [
    { ...player, hp: 50, maxHp: 0 },
    { ...player, hp: 0 },
  ],
  [undefined, player],
])('the player %j becomes %j', (given, mended) => {
  expect(fix({ player: given }).player).toEqual(mended);
});

test('a game comes back from the database whole', () => {
  const mainGoal = { id: 'goal_main', title: 'Find the map' };
  const member = { id: 'bo', name: 'Bo', hp: 5, maxHp: 9 };
  const stored = {
    player: { hp: 10, maxHp: 10, level: 2, experience: 1, experienceToNext: 9 },
    party: { 0: member },
    items: { 0: { id: 'a', quantity: 2 }, 1: { id: 'b', quantity: 0 }, 3: { id: 'c' }, 4: null },
    goals: { mainGoal },
    rpgGenre: 'mystery',
  };
  expect(readGameState(stored)).toEqual({
    player: { ...stored.player, customStats: {} },
    party: [{ ...member, customStats: {} }],
    items: [{ id: 'a', quantity: 2 }],
    goals: { mainGoal, subGoals: [] },
    rpgGenre: 'mystery',
  });
  expect(readGameState(null)).toBeNull();
});

test('an adventure begins as it was set up, and as usual where nothing was said', () => {
  expect(mergeRPGInitialState({})).toEqual({ player });
  const setUp = {
    player: { level: 3 },
    party: null,
    items: { 0: { id: 'a' }, 2: { id: 'b' } },
    mood: 'dark',
  };
  expect(mergeRPGInitialState(setUp as object)).toEqual({
    player: { ...player, level: 3 },
    party: [],
    items: [{ id: 'a' }, { id: 'b' }],
  });
});

test.each([
  ['attack', true],
  ['trust', true],
  ['', false],
  ['  ', false],
  ['MAXHP', false],
  ['experienceToNext', false],
  ['no.1', false],
  ['str/dex', false],
])('a stat may be called %j: %s', (name, isValid) => {
  expect(isValidCustomStatName(name)).toBe(isValid);
});
