import { server } from '@/backend/engine/server';
import { readFilters } from '@/backend/search/filters';
import * as textIndex from '@/backend/search/textIndex';
import { search } from '@/platform/firebase/search';
import type { SearchRequest } from '@/rules/search/searchIndex';

import { signInAnew } from '../helpers/account';
import { put, removeAll } from '../helpers/backEnd';

const CHARACTERS = 'publicSessionCharacters';
const shown = { isPublic: true, isDeleted: false, isAdult: true, likeCount: 0, createdAt: 1 };
const add = (id: string, settings: object, more: object = {}) =>
  put(`${CHARACTERS}/${id}`, {
    ...shown,
    sessionId: id,
    settings: { ageGroup: 'adult', ...settings },
    ...more,
  });

async function ask(request: Partial<SearchRequest>) {
  const { results } = await search([{ indexName: 'sessionCharacters', query: '', ...request }]);
  return results[0]!;
}
const find = async (query: string) => (await ask({ query })).hits.map(({ objectID }) => objectID);

beforeEach(async () => {
  await signInAnew();
  await removeAll(CHARACTERS);
});

test.each([
  ['', true],
  ['isPublic:true', true],
  ['isPublic:false', false],
  ['NOT isDeleted:true', true],
  ['settings.tags:for-men', true],
  ['settings.tags:FOR-MEN AND settings.gender:female', true],
  ['settings.tags:for', false],
  ['settings.gender:male OR settings.tags:bl', true],
  ['isPublic:true AND (settings.gender:male OR settings.gender:other)', false],
  ['(settings.gender:male OR settings.gender:female) AND NOT settings.tags:sexy', true],
  ['settings.tags:"so far AND away"', true],
])('the filter "%s" says %s', (expression, expected) => {
  const record = {
    isPublic: true,
    settings: { gender: 'female', tags: ['bl', 'for-men', 'so far AND away'] },
  };
  expect(readFilters(expression)(record)).toBe(expected);
});

test.each(['isPublic', 'a:b AND', '(a:b', 'a:b c:d', 'a:b)', 'a:b OR OR c:d'])(
  'the filter "%s" is refused',
  (expression) => expect(() => readFilters(expression)).toThrow('filters'),
);

// It stands before all other searches for words: only the first one loads their script.
test('a search that failed without a connection succeeds at the next try', async () => {
  await add('wanted', { speakerName: 'Amelia' });
  jest.spyOn(textIndex, 'createTextIndex').mockImplementationOnce(() => {
    throw new Error('offline');
  });
  await expect(find('amelia')).rejects.toThrow('offline');
  expect(await find('amelia')).toEqual(['wanted']);
});

test.each([
  ['ja', 'サクラ', 'さくら'],
  ['ja, inside', '東京の魔法使い', '魔法'],
  ['en', 'Captain Moonlight', 'moon'],
  ['en, inside', 'Captain Moonlight', 'light'],
  ['fr', 'Éloïse la pâtissière', 'patis'],
  ['pt', 'João Conceição', 'conceicao'],
  ['ar', 'الأميرة ليلى', 'اميره'],
  ['es', 'Señor Peñalosa', 'penal'],
  ['id', 'Putri Kusumawardani', 'wardani'],
  ['vi', 'Đặng Thùy Trâm', 'dang thuy'],
  ['de', 'Großmeister Jürgen', 'grossm'],
  ['ko', '별빛고등학교수', '고등'],
  ['zh', '龙学院的图书管理员', '图书'],
  ['zh-TW', '龍學院的圖書管理員', '圖書'],
  ['ja, without the space', '氷室 怜司', '氷室怜司'],
  ['ja, without the dot', 'アミル・ラシード', 'アミルラシード'],
  ['ja, misspelt', 'アミル・ラシード', 'アミール'],
])('a part of a name is enough (%s)', async (_language, speakerName, query) => {
  await add('wanted', { speakerName });
  await add('other', { speakerName: 'Xyz 乙' });
  expect(await find(query)).toEqual(['wanted']);
});

test('the best answer comes first: without a typing error, by name, whole, then the most liked', async () => {
  await add('inText', { speakerName: 'Bo', customPersonality: 'Knows Marina well' }, { likeCount: 900 });
  await add('begins', { speakerName: 'Marinara' }, { likeCount: 800 });
  await add('whole', { speakerName: 'Marina' });
  await add('liked', { speakerName: 'Marina' }, { likeCount: 3 });
  await add('typo', { speakerName: 'Martina' }, { likeCount: 999 });
  expect(await find('marina')).toEqual(['liked', 'whole', 'begins', 'inText', 'typo']);
  expect(await find('marnia')).toContain('whole');
  expect(await find('marina knows')).toEqual(['inText']);
});

test.each([
  ['sad', 'listener'],
  ['somebody to talk to', 'listener'],
  ['einsam', 'listener'],
  ['癒し', 'listener'],
  ['funy', 'joker'],
  ['웃긴사람', 'joker'],
  ['Drachen', 'knight'],
  ['juegoderol', 'knight'],
  ['吸血gui', 'knight'],
  ['chefs', 'cook'],
  ['kind cook', 'cook'],
])('"%s" finds somebody who is like that, in whose texts it doesn’t stand', async (query, wanted) => {
  const aiResponseLanguage = 'en';
  await add('listener', {
    aiResponseLanguage,
    customPersonality: 'Patient and gentle. Waits for your words.',
  });
  await add('joker', { aiResponseLanguage, customPersonality: 'Turns each mishap into a joke.' });
  await add('knight', { aiResponseLanguage, tags: ['fantasy'], conversationMode: 'rpg' });
  await add('cook', { aiResponseLanguage, occupation: 'Baker', customPersonality: 'Soft hands, kind eyes.' });
  await add('nobody', { aiResponseLanguage, customPersonality: 'Counts buses.' });
  expect((await find(query))[0]).toBe(wanted);
  expect(await find(query)).not.toContain('nobody');
});

test('love finds nobody for whom it may be closed', async () => {
  const settings = { aiResponseLanguage: 'en', customPersonality: 'Charming, dances the tango.' };
  await add('dancer', settings);
  const { userId } = await signInAnew();
  expect(await find('romance')).toEqual(['dancer']);
  await put(`users/${userId}`, { age: 'Teens' });
  expect(await find('romance')).toEqual([]);
  expect(await find('tango')).toEqual(['dancer']);
});

test('no adult is found as the minor that somebody asks for', async () => {
  await add('woman', { aiResponseLanguage: 'en', gender: 'female' });
  expect(await find('woman')).toEqual(['woman']);
  expect(await find('teenage woman')).toEqual([]);
});

test('among those who fit as well, whoever is wished for comes first; a name comes before that', async () => {
  const speaks = (aiResponseLanguage: string, more: object) => ({ aiResponseLanguage, ...more });
  await add('en', speaks('en', { tags: ['music'] }), { likeCount: 9 });
  await add('de', speaks('de', { tags: ['Musik'] }));
  await add('named', speaks('en', { speakerName: 'Musikant' }));
  const optionalFilters = ['settings.aiResponseLanguage:de'];
  const wish = async (query: string) =>
    (await ask({ query, optionalFilters })).hits.map(({ objectID }) => objectID);
  expect(await wish('')).toEqual(['de', 'en', 'named']);
  expect(await wish('musik')).toEqual(['named', 'de', 'en']);
});

test('a changed character is found as it is now, and a withdrawn one no more', async () => {
  await add('one', { speakerName: 'Amelia' });
  expect(await find('amelia')).toEqual(['one']);
  await add('one', { speakerName: 'Beatrix' });
  expect(await find('amelia')).toEqual([]);
  expect(await find('beatrix')).toEqual(['one']);
  await removeAll(CHARACTERS);
  expect(await find('beatrix')).toEqual([]);
});

test('nobody who may be a minor is found under an adult tag', async () => {
  await add('unjudged', { speakerName: 'Kim', tags: ['sexy'] }, { isAdult: false });
  await add('teen', { speakerName: 'Kim', tags: ['girlfriend'], ageGroup: 'teen' });
  await add('friend', { speakerName: 'Kim', tags: ['chess'] }, { isAdult: false });
  await add('adult', { speakerName: 'Kim', tags: ['sexy'] });
  expect((await find('kim')).sort()).toEqual(['adult', 'friend']);
  expect((await find('')).sort()).toEqual(['adult', 'friend']);
});

test('a page holds what was asked for', async () => {
  for (let index = 0; index < 5; index++) {
    await add(`c${index}`, { speakerName: 'Ann', tags: ['x'] }, { likeCount: index });
  }
  const attributesToRetrieve = ['sessionId', 'settings.speakerName', 'settings.missing'];
  const answer = await ask({ page: 1, hitsPerPage: 2, clickAnalytics: true, attributesToRetrieve });
  expect(answer).toMatchObject({ nbHits: 5, nbPages: 3, page: 1, queryID: expect.any(String) });
  expect(answer.hits).toEqual([
    { objectID: 'c2', sessionId: 'c2', settings: { speakerName: 'Ann' } },
    { objectID: 'c1', sessionId: 'c1', settings: { speakerName: 'Ann' } },
  ]);
});

test('2,000 characters are searched in a small part of the time that reading them takes', async () => {
  const syllables = 'ka mi ro ne lu sa to ve di ha'.split(' ');
  const word = (seed: number) =>
    [...String(1000 + ((seed * 7919) % 9000))].map((digit) => syllables[+digit]).join('');
  const text = (seed: number, length: number) =>
    Array.from({ length }, (_, index) => word(seed * length + index)).join(' ');
  await server.change(({ documents }) => {
    for (let index = 0; index < 2000; index++) {
      const settings = { ageGroup: 'adult', speakerName: text(index, 2), customPersonality: text(index, 60) };
      documents.set(`${CHARACTERS}/c${index}`, { ...shown, sessionId: `c${index}`, settings });
    }
  });
  const measure = async (query: string) => {
    const start = process.cpuUsage();
    expect((await ask({ query, filters: 'isPublic:true' })).nbHits).toBeGreaterThan(0);
    // Waiting for a busy machine is no fault of the search.
    return process.cpuUsage(start).user;
  };
  // The first search also makes the index. What that takes tells how fast the machine is.
  const reading = await measure('ka');
  for (const query of ['', 'k', 'kami', word(4000), `${word(20)} ${word(21)}`, `${word(4000)}x`]) {
    const times = [await measure(query), await measure(query), await measure(query), await measure(query)];
    expect(Math.min(...times)).toBeLessThan(reading / 4);
  }
  // A whole page that was pasted into the field.
  expect(await measure(text(20, 60).repeat(10))).toBeLessThan(reading * 3);
});
