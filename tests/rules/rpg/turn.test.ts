import type { ChatMessageMetadata } from '@/rules/chat/messages';
import { diffRPGState, toFeedbackItems } from '@/rules/rpg/changes';
import { clampDifficulty, getStatModifier, resolveCheck, rollD20 } from '@/rules/rpg/dice';
import { withoutRomance } from '@/rules/rpg/friends';
import type { RPGGameState, RPGGoal } from '@/rules/rpg/gameState';
import { getGoalProgress, toPercent } from '@/rules/rpg/goals';
import { resolveLocationType } from '@/rules/rpg/places';
import {
  getPreviousRPGGameState,
  getRPGTurnMeta,
  isAskedFor,
  isFreshTurn,
  sanitizeChoices,
} from '@/rules/rpg/turn';

const player = { hp: 80, maxHp: 100, level: 2, experience: 0, experienceToNext: 100, customStats: {} };
const item = (id: string, quantity: number) => ({ id, name: id, quantity, type: 'key' as const });
const reply = (metadata: object) => ({ metadata: metadata as ChatMessageMetadata });

test.each([
  [{ type: 'forest', name: 'The Old Pub' }, 'forest'],
  [{ type: 'Forest', name: 'Harbor Inn' }, 'tavern'],
  [{ name: 'Seaside' }, undefined],
  [{ name: 'Seaport' }, 'harbor'],
  [{ name: 'Public Library' }, 'library'],
  [{ name: 'Undersea Palace' }, 'underwater'],
  [{ name: '港町' }, 'harbor'],
  [{ name: '城下町' }, 'castle'],
  [{ name: '夜の街' }, 'night'],
  [{ name: '王都の市場' }, 'market'],
  [{ name: 'Rio Grande' }, 'river'],
  [{ name: 'Riobamba' }, undefined],
  [{ name: 'FORÊT NOIRE' }, 'forest'],
  [{ name: 'البرج', description: 'فوق الجبل' }, 'mountain'],
  [{ name: 'Here', description: 'in a cave' }, 'cave'],
  [{ name: 'El puente de mando', description: 'Una nave entre dos lunas, fríos motores' }, 'starship'],
  [{ name: 'The library of the starship' }, 'library'],
  [undefined, undefined],
])('the place %j looks like %s', (location, type) => {
  expect(resolveLocationType(location)).toBe(type);
});

test('dice show 1 to 20, and a stat adds -3 to 5', () => {
  expect([rollD20(() => 0), rollD20(() => 0.999), rollD20(() => 1)]).toEqual([1, 20, 20]);
  const modifiers = [10, 11, 12, 9, 4, 3, 20, 30, NaN].map((stat) =>
    getStatModifier({ customStats: { stat } }, 'stat'),
  );
  expect(modifiers).toEqual([0, 0, 1, -1, -3, -3, 5, 5, 0]);
  expect([getStatModifier(undefined, 'stat'), getStatModifier({ customStats: {} }, 'toString')]).toEqual([
    0, 0,
  ]);
  expect([12.5, 4, 25, undefined, '9'].map(clampDifficulty)).toEqual([13, 5, 20, 12, 12]);
});

test.each([
  [20, 2, 20, { total: 17, success: true, critical: 'success' }],
  [1, 30, 5, { total: 6, success: false, critical: 'failure' }],
  [14, 14, 12, { total: 16, modifier: 2, success: true }],
  [9, 14, 12, { total: 11, success: false }],
])('a roll of %i with a stat of %i against %i', (roll, stat, difficulty, result) => {
  const check = { stat: 'stat', label: 'Jump', difficulty };
  expect(resolveCheck(check, { customStats: { stat } }, roll)).toMatchObject(result);
});

test.each([
  [{ status: 'completed', progress: 40 }, 100],
  [{ progress: 99.5 }, 100],
  [{ progress: 42.4 }, 42],
  [{ progress: -3 }, 0],
  [{ progress: 130 }, 100],
  [{ progress: '50' }, 0],
  [undefined, 0],
])('the goal %j is reached to %i percent', (goal, progress) => {
  expect(getGoalProgress(goal as RPGGoal | undefined)).toBe(progress);
});

test('shares are counted', () => {
  expect([toPercent(1, 4), toPercent(5, 0), toPercent('5', 9), toPercent(9, 3)]).toEqual([25, 0, 0, 100]);
});

test('the turn is read from the character’s line, whatever a model has written there', () => {
  const rpgChoices = [' Go ', 'Go', '', 3, 'Look', 'Ask', 'Rest', 'Run'];
  const line = {
    isRPGCharacterDialogue: true,
    rpgChoices,
    rpgStatus: 'Cleared',
    rpgGameState: { items: {} },
  };
  expect(getRPGTurnMeta([reply({ isRPGNarration: true }), reply(line)])).toEqual({
    choices: ['Go', 'Look', 'Ask', 'Rest'],
    status: 'playing',
    gameState: { player: { ...player, hp: 100, level: 1 }, items: [] },
  });
  const rpgCheck = { stat: 'luck', label: 'Jump', difficulty: 12 };
  expect(getRPGTurnMeta([reply({ rpgCheck, rpgStatus: 'gameover' })])).toEqual({
    choices: [],
    check: rpgCheck,
    status: 'gameover',
  });
  expect(getRPGTurnMeta([reply({ rpgCheck: { ...rpgCheck, difficulty: '12' } })]).check).toBeUndefined();
  expect([getRPGTurnMeta([]), sanitizeChoices('Go')]).toEqual([{ choices: [], status: 'playing' }, []]);
});

test.each([
  [80_000, true],
  [79_999, false],
  [115_000, true],
  [new Date(95_000).toISOString(), true],
  ['soon', false],
  [new Date(100_000), false],
])('a turn of %s is fresh at 100000: %s', (time, isFresh) => {
  expect(isFreshTurn(time, 100_000)).toBe(isFresh);
});

test('the state before a turn is that of the nearest earlier one that has one', () => {
  const told = (hp: number) =>
    reply({ isRPGCharacterDialogue: true, rpgGameState: { player: { ...player, hp } } });
  const messages = [
    told(1),
    told(2),
    reply({ isRPGNarration: true }),
    null,
    reply({ rpgGameState: {} }),
    told(9),
  ];
  expect(getPreviousRPGGameState(messages, 5)!.player.hp).toBe(2);
  expect(getPreviousRPGGameState(messages, 0)).toBeNull();
});

test('what a turn has changed is told with the weightiest first', () => {
  const before: RPGGameState = {
    player,
    items: [item('rope', 2), item('key', 1)],
    location: { name: 'Town', description: '' },
  };
  const after: RPGGameState = {
    player: { ...player, hp: 60, level: 4 },
    items: [item('lamp', 1), item('rope', 5)],
    location: { name: 'Sea', description: '' },
  };
  const items = toFeedbackItems(diffRPGState(before, after));
  expect(
    items.map(({ key, params }) => [key.slice('rpg.feedback.'.length), ...Object.values(params)]),
  ).toEqual([
    ['levelUp', 4],
    ['itemGained', 'lamp', 1],
    ['itemGained', 'rope', 3],
    ['hpDown', 20],
    ['itemLost', 'key', 1],
    ['location', 'Sea'],
  ]);
  expect([diffRPGState(null, after), diffRPGState(before, before)]).toEqual([[], []]);
});

test('whoever plays among friends sees nothing of love', () => {
  const goal = (title: string): RPGGoal => ({
    id: title,
    title,
    type: 'main',
    status: 'pending',
    progress: 0,
  });
  const game: RPGGameState = {
    player: { ...player, customStats: { charm: 3 } },
    rpgGenre: 'romance',
    goals: { mainGoal: goal('Kiss Mia'), subGoals: [] },
    location: { name: 'The lovers’ beach', description: 'Made for a kiss' },
    events: [
      { id: '1', type: 'dialogue', description: 'Mia kissed you.', timestamp: 1 },
      { id: '2', type: 'dialogue', description: 'It rained.', timestamp: 2 },
    ],
  };
  expect(withoutRomance(game)).toEqual({ player, events: [game.events![1]] });
  expect(
    withoutRomance({
      ...game,
      rpgGenre: 'mystery',
      goals: { mainGoal: goal('Find Mia'), subGoals: [goal('Kiss Mia')] },
    }),
  ).toMatchObject({
    rpgGenre: 'mystery',
    goals: { mainGoal: { title: 'Find Mia' }, subGoals: [] },
  });
});

test.each([
  ['“Board the wreck, or hide behind the moon?”', ['Board the wreck', 'Hide behind the moon'], true],
  ['There you are! How was the day?', ['Board the wreck', 'Hide behind the moon'], false],
  ['足跡を追うか、煙のほうへ行くか。どうする？', ['足跡を追う', '煙のほうへ行く'], true],
  ['よく来たね。さて、どうする？', ['足跡を追う', '煙のほうへ行く'], false],
])('whether "%s" asks for %j: %j', (line, choices, isAsked) => {
  expect(isAskedFor(choices, line)).toBe(isAsked);
});
