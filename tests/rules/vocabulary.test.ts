import { runInThisContext } from 'node:vm';

import { getActiveStreak, selectDueEntries, updateStudyStreak } from '@/rules/vocabulary/reviewSchedule';
import reducer, { reviewWord, saveWord, type VocabularyState } from '@/state/slices/vocabularySlice';

const DAY = 86_400_000;
const noon = new Date(2024, 4, 10, 12).getTime();
const cat = { word: ' 猫 ', reading: 'ねこ ', meaning: 'cat', example: ' ' };
const run = (actions: Parameters<typeof reducer>[1][], state?: VocabularyState) =>
  actions.reduce(reducer, state ?? reducer(undefined, { type: 'start' }));
const answer = (correct: boolean, now: number) => reviewWord({ id: '猫|ねこ', correct, now });

test('a word is saved once, trimmed, and is due at once', () => {
  const state = run([
    saveWord({ word: cat, now: noon }),
    saveWord({ word: { ...cat, meaning: 'another' }, now: noon }),
    saveWord({ word: { ...cat, word: '  ' }, now: noon }),
    saveWord({ word: { word: '猫' }, now: noon }),
  ]);
  expect(state.entries.map(({ id }) => id)).toEqual(['猫|', '猫|ねこ']);
  expect(state.entries[1]).toMatchObject({ word: '猫', meaning: 'cat', box: 0, dueAt: noon });
  expect(state.entries[1]).not.toHaveProperty('example');
  expect(state.today).toMatchObject({ saved: 2, reviewed: 0 });
});

test('a remembered word waits longer each time, a forgotten one starts again', () => {
  let state = run([saveWord({ word: cat, now: noon })]);
  const steps = [true, true, true, true, true, false].map((correct) => {
    state = run([answer(correct, noon)], state);
    const { box, dueAt } = state.entries[0]!;
    return [box, (dueAt - noon) / DAY];
  });
  expect(steps).toEqual([
    [1, 1],
    [2, 3],
    [3, 7],
    [4, 14],
    [4, 14],
    [0, 0],
  ]);
  expect(state.entries[0]).toMatchObject({ correctCount: 5, wrongCount: 1 });
  expect(run([reviewWord({ id: 'unknown', correct: true, now: noon + DAY })], state)).toEqual(state);
});

test('the streak counts days in a row, and the counts of today those of one day', () => {
  const midnight = new Date(2024, 4, 11).getTime();
  const first = run([saveWord({ word: cat, now: midnight - 60_000 }), answer(true, midnight + 60_000)]);
  expect(first.today).toEqual({ date: '2024-05-11', reviewed: 1, saved: 0 });
  expect(first.streak).toMatchObject({ current: 2, longest: 2 });
  expect([0, 1, 2].map((days) => getActiveStreak(first.streak, midnight + days * DAY))).toEqual([2, 2, 0]);
  expect(run([answer(true, midnight + 2 * DAY)], first).streak).toMatchObject({ current: 1, longest: 2 });
});

test.each([
  ['23 hours', '2024-03-10T12:00', '2024-03-11T00:30'],
  ['25 hours', '2024-11-02T12:00', '2024-11-03T23:30'],
])('the streak goes on over a day of %s', (_hours, ...times) => {
  // What tests call the environment is a copy, which moves no clocks.
  const environment: NodeJS.ProcessEnv = runInThisContext('process.env');
  const { TZ = 'UTC' } = environment;
  environment.TZ = 'America/New_York';
  const [first, next] = times.map(Date.parse) as [number, number];
  const { streak } = run([saveWord({ word: cat, now: first })]);
  const streaks = [getActiveStreak(streak, next), updateStudyStreak(streak, next).current];
  environment.TZ = TZ;
  expect(streaks).toEqual([1, 2]);
});

test('what waits longest is reviewed first', () => {
  const at = (days: number) => ({ word: { word: `${days}` }, now: noon - days * DAY });
  const { entries } = run([saveWord(at(1)), saveWord(at(3)), saveWord(at(2)), saveWord(at(-1))]);
  expect(selectDueEntries(entries, noon, 2).map(({ word }) => word)).toEqual(['3', '2']);
});
