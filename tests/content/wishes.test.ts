import { towns } from '@/backend/seed/characters/people';
import { SUPPORTED_LANGUAGES, type LanguageCode } from '@/constants/languages';
import { loadWishWords } from '@/content/wishes';
import { readWish } from '@/content/wishes/readWish';

import { WISHES } from './wishes';

const read = async (language: LanguageCode, text: string) => readWish(await loadWishWords(language), text);

test.each(SUPPORTED_LANGUAGES)('wishes in %s are read as they were meant', async (language) => {
  const misread: object[] = [];
  for (const [wish, name, gender, isSenior] of WISHES[language]) {
    const told = await read(language, wish);
    // With a title it is still the name.
    const isNamed = name === null ? !told.name : told.name?.endsWith(name) || told.name?.startsWith(name);
    const isOfGender = gender === null || told.gender === gender;
    const isOfAge = isSenior === undefined || told.isSenior === isSenior;
    if (!isNamed || !isOfGender || !isOfAge) misread.push({ wish, ...told });
  }
  expect(misread).toEqual([]);
});

/** Whatever is told of somebody's life speaks of others, of places and of things that have names as well. */
test.each(SUPPORTED_LANGUAGES)(
  'the lives of the official people in %s give nobody a false name',
  async (language) => {
    const { people, guides } = towns[language];
    const misread: object[] = [];
    let named = 0;
    for (const { name, gender, ageGroup, occupation, life, manner } of [...people, ...guides]) {
      const told = await read(language, [occupation, life, manner].join('\n'));
      const isOther = gender !== 'other' && told.gender && told.gender !== gender;
      if (told.name || isOther || (told.isSenior && ageGroup !== 'senior')) misread.push({ life, ...told });
      const known = await read(language, `${name}, ${occupation}`);
      if (known.name && name.includes(known.name)) named++;
    }
    expect(misread).toEqual([]);
    expect(named / (people.length + guides.length)).toBeGreaterThan(0.7);
  },
);
