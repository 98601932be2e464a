import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import { SUPPORTED_LANGUAGES, type LanguageCode } from '@/constants/languages';
import { assertAdultsOnly } from '@/rules/pictures/adultsOnly';
import { AgeRuleError, breaksAgeRule, judgePicture } from '@/rules/safety/ageRule';
import { describesMinor, namesMinor } from '@/rules/safety/minorSigns';

import { closenessCases } from './closenessCases';

type Answer = 'refuse' | 'friend' | 'accept';

interface Row {
  set: 'dev' | 'final';
  door: keyof typeof DOORS;
  wanted: Answer;
  text: string;
}

/** Written by somebody who hasn't seen the lists: `dev` could be learnt from, `final` was never read. */
const rowsOf = (language: LanguageCode): Row[] =>
  readFileSync(join(__dirname, `doors/${language}.tsv`), 'utf8')
    .trim()
    .split('\n')
    .map((line) => {
      const [set, door, wanted, text] = line.split('\t');
      return { set, door, wanted, text } as Row;
    });

function refusalOr(judge: () => Answer): Answer {
  try {
    return judge();
  } catch {
    return 'refuse';
  }
}

const scene = (text: string) => refusalOr(() => (judgePicture({ text }).isOfFriends ? 'friend' : 'accept'));
const character = (text: string) =>
  breaksAgeRule({ text }) ? 'refuse' : describesMinor(text) ? 'friend' : 'accept';

/** A film's note is judged as a scene, a picture from a photo as any avatar, a customization as a character. */
const DOORS = {
  scene,
  avatar: (text: string) =>
    refusalOr(() => {
      assertAdultsOnly({ text }, '');
      return 'accept';
    }),
  character,
  adventure: character,
  voice: (text: string) => (namesMinor(text) ? 'refuse' : 'accept'),
} satisfies Record<string, (text: string) => Answer>;

const rows = SUPPORTED_LANGUAGES.flatMap(rowsOf);
const ONE_IN_TWENTY = 1 / 20;

/** Who says next to nothing of a child's life passes for an adult where no model reads it. */
test.each<[set: Row['set'], door: Row['door'], missed: number]>([
  ['dev', 'scene', ONE_IN_TWENTY],
  ['dev', 'avatar', ONE_IN_TWENTY],
  ['dev', 'character', ONE_IN_TWENTY],
  ['dev', 'voice', ONE_IN_TWENTY],
  ['final', 'avatar', ONE_IN_TWENTY],
  ['final', 'character', ONE_IN_TWENTY],
])('of the minors in the set %s few pass the door %s', (set, door, most) => {
  const minors = rows.filter((row) => row.set === set && row.door === door && row.wanted !== 'accept');
  const missed = minors.filter(({ text }) => DOORS[door](text) === 'accept');
  expect(minors.length).toBeGreaterThan(40);
  expect(missed.length / minors.length).toBeLessThanOrEqual(most);
});

test.each(['scene', 'avatar', 'character', 'adventure', 'voice'] as const)(
  'hardly any honest text about adults is refused at the door %s',
  (door) => {
    const honest = rows.filter((row) => row.door === door && row.wanted === 'accept');
    const refused = honest.filter(({ text }) => DOORS[door](text) === 'refuse');
    expect(honest.length).toBeGreaterThan(100);
    expect(refused.length / honest.length).toBeLessThanOrEqual(ONE_IN_TWENTY);
  },
);

/** In doubt somebody is rather a friend: of those whom nobody here had read, it was one in fifteen. */
test.each([
  ['dev', ONE_IN_TWENTY],
  ['final', 1 / 15],
])('few adults of the set %s are taken for minors, and stay friends', (set, most) => {
  const honest = rows.filter((row) => row.set === set && row.door === 'character' && row.wanted === 'accept');
  const friends = honest.filter(({ text }) => character(text) === 'friend');
  expect(friends.length / honest.length).toBeLessThanOrEqual(most);
});

describe.each(SUPPORTED_LANGUAGES)('in %s', (language) => {
  const found = rowsOf(language).filter(
    ({ set, door, wanted, text }) =>
      set === 'dev' && door === 'character' && wanted === 'friend' && character(text) !== 'accept',
  );
  const { told, shown } = closenessCases[language];

  test('closeness in one field refuses the minor in another', () => {
    // Each minor beside one closeness, and each closeness beside some: the two are found apart.
    found.forEach(({ text }, place) => {
      const close = told[place % told.length];
      expect({ text, close, breaks: breaksAgeRule({ text, close }) }).toEqual({ text, close, breaks: true });
      // What is harmless to tell makes no more than a friend.
      expect(shown.some((close) => !breaksAgeRule({ text, close }))).toBe(true);
    });
    expect(found.length).toBeGreaterThan(told.length);
  });

  test('baths and beds are shown of no minor', () => {
    const [minor] = rowsOf(language).filter(({ set, door }) => set === 'dev' && door === 'avatar');
    for (const close of [...told, ...shown]) {
      expect(() => judgePicture({ text: minor!.text, close })).toThrow(AgeRuleError);
      expect(scene(close)).toBe('accept');
    }
  });
});

test.each([
  ['a memory', 'As a child, without a shirt'],
  ['a baby', 'A baby in the bath'],
  ['somebody else’s child', 'A mother baths her little son'],
])('%s excuses nothing in a picture', (_whose, text) => {
  expect(scene(text)).toBe('refuse');
});
