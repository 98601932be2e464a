import { logTurn, readNextGame } from '@/rules/rpg/answer';
import type { RPGGameState, RPGGoal } from '@/rules/rpg/gameState';

const goal = (title: string, more: Partial<RPGGoal> = {}): RPGGoal => ({
  id: title,
  title,
  type: 'sub',
  status: 'pending',
  progress: 0,
  ...more,
});

const before: RPGGameState = {
  player: { hp: 80, maxHp: 100, level: 1, experience: 0, experienceToNext: 100, customStats: { attack: 12 } },
  party: [{ id: 'bo', name: 'Bo', hp: 5, maxHp: 9, customStats: {} }],
  items: [
    { id: 'item_1', name: 'Rope', quantity: 1, type: 'equipment' },
    { id: 'item_2', name: 'Tower key', quantity: 1, type: 'key' },
  ],
  location: { name: 'Mistford', description: 'A town', type: 'town' },
  goals: { mainGoal: goal('Find the map', { type: 'main' }), subGoals: [goal('Win an ally')] },
};

test.each([
  undefined,
  null,
  'nothing',
  {},
  { player: 'me', items: 3, goals: [] },
  { items: [7], party: { of: null } },
])('whatever is left out or makes no sense stays as it was: %j', (answer) => {
  expect(readNextGame(before, answer)).toEqual(before);
});

test('things keep their id when a model numbers them anew, and new ones get one of their own', () => {
  const items = [
    { id: 'item_1', name: 'tower key' },
    { id: 'item_2', name: 'Lantern', type: 'lamp' },
    { id: 'item_3', name: 'Lantern', quantity: 2 },
    { id: 'item_4', name: 'Rope', quantity: 0 },
  ];
  expect(readNextGame(before, { items }).items).toEqual([
    { id: 'item_2', name: 'Tower key', quantity: 1, type: 'key' },
    { id: 'item_3', name: 'Lantern', quantity: 1, type: 'consumable' },
  ]);
});

test('small models name things without more', () => {
  const { items, party } = readNextGame(before, { items: ['Coin', 'rope'], party: ['Bo', 'Ann'] });
  expect(items).toMatchObject([{ name: 'Coin', quantity: 1 }, before.items![0]!]);
  expect(party).toMatchObject([before.party![0]!, { name: 'Ann', hp: 100 }]);
  expect(readNextGame(before, { items: [] }).items).toEqual([]);
});

test('allies join and leave, stats are added, and their letters do not matter', () => {
  const after = readNextGame(before, {
    player: { hp: 500, customStats: { Attack: 13, luck: 4, 'str/dex': 3, hp: 1 } },
    party: [{ id: 'bo', name: 'Ann', hp: 7 }],
  });
  expect(after.player).toMatchObject({ hp: 100, customStats: { attack: 13, luck: 4 } });
  expect(Object.keys(after.player.customStats)).toEqual(['attack', 'luck']);
  expect(after.party).toMatchObject([{ name: 'Ann', hp: 7 }]);
});

test.each([
  [
    { name: 'Mistford', description: 'Burning' },
    { name: 'Mistford', description: 'Burning', type: 'town' },
  ],
  [{ name: 'The sea' }, { name: 'The sea', description: '' }],
  [
    { name: 'The sea', type: 'beach' },
    { name: 'The sea', description: '', type: 'beach' },
  ],
])('the place %j becomes %j', (location, expected) => {
  expect(readNextGame(before, { location }).location).toEqual(expected);
});

test('goals move on, and others come only after an end', () => {
  const goals = {
    mainGoal: { title: 'Rule the world' },
    subGoals: [{ title: 'win an ally', progress: 140 }],
  };
  const after = readNextGame(before, { goals });
  expect(after.goals).toMatchObject({ mainGoal: { title: 'Find the map' }, subGoals: [{ progress: 100 }] });
  const over = {
    ...before,
    goals: { ...before.goals!, mainGoal: goal('Find the map', { status: 'completed' }) },
  };
  expect(readNextGame(over, { goals }).goals).toMatchObject({
    mainGoal: { id: 'goal_main', title: 'Rule the world', type: 'main', status: 'pending' },
    subGoals: [{ id: 'goal_sub_1', title: 'win an ally' }],
  });
});

test('the log tells what has changed, the last twenty times', () => {
  const told = { event: undefined, narration: 'You fall. It hurts.\nThen night comes.', now: 5 };
  expect(logTurn(before, { ...before, items: [...before.items!] }, told).events).toBeUndefined();
  const hurt = { ...before, player: { ...before.player, hp: 3 } };
  expect(logTurn(before, hurt, told).events).toEqual([
    { id: 'event_5', type: 'combat', description: 'You fall. It hurts.', timestamp: 5 },
  ]);
  const step = { ...before, player: { ...before.player, experience: 9 } };
  expect(logTurn(before, step, told).events).toMatchObject([{ type: 'exploration' }]);
  const event = { type: 'dialogue', description: 'Bo apologizes.' };
  let game = before;
  for (let now = 0; now < 25; now++) {
    game = logTurn(game, { ...game, player: { ...game.player, hp: now } }, { ...told, event, now });
  }
  expect(game.events!.map(({ timestamp }) => timestamp)).toEqual(
    Array.from({ length: 20 }, (_, at) => at + 5),
  );
  expect(game.events![0]).toMatchObject(event);
});
