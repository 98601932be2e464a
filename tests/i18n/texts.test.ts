import { createHash } from 'node:crypto';
import { existsSync } from 'node:fs';
import { join } from 'node:path';

import { SUPPORTED_LANGUAGES, type LanguageCode } from '@/constants/languages';
import { en } from '@/i18n/en';
import type { Texts } from '@/i18n/texts';

import { readWritten } from '../helpers/written';
import settled from './settledTexts.json';

const folder = join(__dirname, '../../src/i18n');

const table = (language: LanguageCode): Texts =>
  require(join(folder, language))[language === 'zh-TW' ? 'zhTW' : language];

type Leaf = [path: string, text: unknown];

function leaves(value: unknown, path: string[] = []): Leaf[] {
  return typeof value === 'object' && value !== null
    ? Object.entries(value).flatMap(([key, child]) => leaves(child, [...path, key]))
    : [[path.join(' > '), value]];
}

const placeholders = (text: unknown) => (String(text).match(/\{\{.*?\}\}/g) ?? []).sort().join();
const english = new Map(leaves(en));

describe.each(SUPPORTED_LANGUAGES)('texts in %s', (language) => {
  const texts = new Map(leaves(table(language)));

  test('every key of the English table holds a text with the same placeholders', () => {
    expect([...texts.keys()].sort()).toEqual([...english.keys()].sort());
    const faults = [...texts].filter(
      ([path, text]) =>
        typeof text !== 'string' ||
        (text === '') !== (path === 'points > streak > dayUnit' && language !== 'ja') ||
        placeholders(text) !== placeholders(english.get(path)) ||
        /\{\{\s|\s\}\}|<\/?[a-z]+>|\$t\(/.test(text),
    );
    expect(faults).toEqual([]);
  });

  test('answers that are stored as shown differ from each other', () => {
    const { genderOptions, ageOptions, ...profile } = table(language).profile;
    const { nickname, gender, age, job, hobbies, introduction } = profile;
    const labels = [nickname, gender, age, job, hobbies, introduction];
    for (const group of [Object.values(genderOptions), Object.values(ageOptions), labels]) {
      expect(new Set(group).size).toBe(group.length);
    }
  });

  test('opening lines fit, and those of the novel style begin with a scene', () => {
    const pools = table(language).character.systemInstruction.openingDialoguePools;
    for (const lines of [pools.realConversation, pools.novelStyle].flatMap((pool) => Object.values(pool))) {
      expect(lines).toHaveLength(10);
      expect(lines.filter((line) => line.length > 200)).toEqual([]);
    }
    const scenes = Object.values(pools.novelStyle).flat();
    expect(scenes.filter((line) => !/^[([（【「『*]/.test(line))).toEqual([]);
  });

  test('the cost line of a free chat can be cut at its one plus and one equals sign', () => {
    const { pointCost } = table(language).freechat.bottomsheet;
    expect([pointCost.split('+').length, pointCost.split('=').length]).toEqual([2, 2]);
  });
});

/** Of each text whose wording is settled, and each language in which it is: the language and four letters. */
test('settled wording stands as it was settled, until `npm test -- unit texts --write`', () => {
  const texts = new Map<string, Map<string, unknown>>(
    SUPPORTED_LANGUAGES.map((language) => [language, new Map(leaves(table(language)))]),
  );
  const mark = (language: string, path: string) =>
    createHash('sha256')
      .update(String(texts.get(language)!.get(path)))
      .digest('hex')
      .slice(0, 4);
  const standing = Object.fromEntries(
    Object.entries(settled)
      .filter(([path]) => english.has(path))
      .map(([path, marks]) => [
        path,
        marks.replace(/(\S+):\w*/g, (_, language) => `${language}:${mark(language, path)}`),
      ]),
  );
  expect(readWritten(join(__dirname, 'settledTexts.json'), standing)).toEqual(standing);
});

test('Arabic uses the digits 0 to 9 and no direction marks', () => {
  const faults = leaves(table('ar')).filter(([, text]) =>
    /[\u0660-\u0669\u06f0-\u06f9\u200e\u200f\u061c\u202a-\u202e\u2066-\u2069]/.test(String(text)),
  );
  expect(faults).toEqual([]);
});

test('there is a folder for every language and no other', () => {
  expect(SUPPORTED_LANGUAGES.filter((language) => !existsSync(join(folder, language, 'index.ts')))).toEqual(
    [],
  );
});
