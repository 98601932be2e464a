import {
  buildRPGInitialState,
  readElements,
  readGoals,
  readNumber,
  resolveRpgGenre,
  type RPGElements,
} from '@/rules/rpg/setUp';

test.each<[string, Parameters<typeof readNumber>[1], number | undefined]>([
  ['007', {}, 7],
  ['1.9', {}, 1],
  ['12 gold', {}, 12],
  ['٣٥', {}, 35],
  ['', {}, 0],
  ['-3', {}, undefined],
  ['gold', {}, undefined],
  ['9'.repeat(400), {}, undefined],
  ['1e2', { isWhole: false }, 100],
  ['2.5', { isWhole: false }, 2.5],
  ['', { least: 1 }, 1],
  ['0', { least: 1 }, undefined],
])('%j is read as a number', (text, options, number) => {
  expect(readNumber(text, options)).toBe(number);
});

test('a genre is drawn where none was picked, and never a love story for friends', () => {
  expect(resolveRpgGenre({ rpgGenre: 'mystery' }, false)).toBe('mystery');
  const drawn = (romance: boolean, rpgGenre: string) =>
    new Set(Array.from({ length: 300 }, () => resolveRpgGenre({ rpgGenre }, romance)));
  expect(drawn(true, 'other').size).toBe(6);
  expect(drawn(false, 'romance').size).toBe(5);
  expect(drawn(false, 'romance')).not.toContain('romance');
});

test('the opening follows the direction of the user', () => {
  const build = (direction: string, elements: Partial<RPGElements>) =>
    buildRPGInitialState('survival', { rpgCustomDirection: direction }, elements);
  expect(build('On the ice', { initialStory: 'The ship is gone.' }).rpgCustomDirection).toBe(
    'On the ice\n\nThe ship is gone.',
  );
  expect(build('', { initialStory: 'The ship is gone.' }).rpgCustomDirection).toBe('The ship is gone.');
  expect(build('On the ice', {})).toEqual({
    rpgGenre: 'survival',
    rpgCustomDirection: 'On the ice',
    player: expect.objectContaining({
      hp: 100,
      customStats: { hunger: 100, hydration: 100, temperature: 36 },
    }),
  });
});

const defaults = {
  location: { name: 'Start', description: 'Here.' },
  story: 'It begins.',
  mainGoal: 'Complete the story',
  subGoal: 'Sub Goal',
};

test('what an AI leaves out of the beginning is filled in', () => {
  const key = { id: 'item_1', name: 'Key', quantity: 1, type: 'key' };
  const items = [key, null, { ...key, quantity: '2' }, { ...key, type: 'weapon' }];
  expect(readElements({ items, location: { name: 'Cave' } }, defaults)).toEqual({
    items: [key],
    location: defaults.location,
    initialStory: defaults.story,
  });
  expect(readElements({ items: { 0: key } }, defaults).items).toEqual([]);
});

test('goals are whole, and no more than three lead to the main one', () => {
  const subGoals = [{ title: 'Find the key', progress: 'none' }, {}, {}, {}, {}];
  const read = readGoals({ subGoals }, defaults);
  expect(read.mainGoal).toEqual({
    id: 'goal_main',
    title: 'Complete the story',
    type: 'main',
    status: 'pending',
    progress: 0,
  });
  expect(read.subGoals.map(({ id, title, progress }) => [id, title, progress])).toEqual([
    ['goal_sub_1', 'Find the key', 0],
    ['goal_sub_2', 'Sub Goal 2', 0],
    ['goal_sub_3', 'Sub Goal 3', 0],
  ]);
  expect(() => readGoals({ subGoals: [null] }, defaults)).toThrow('GOALS_UNREADABLE');
  expect(() => readGoals({ subGoals: 'none' }, defaults)).toThrow('GOALS_UNREADABLE');
});
