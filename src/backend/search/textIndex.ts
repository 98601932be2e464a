import MiniSearch, { type SearchResult } from 'minisearch';

import { speaksOfMinor } from '@/rules/safety/minorSigns';
import type { Theme } from '@/rules/search/themes';
import { beginningsOf, closeUp, isIn, partsOf, plainText, wordsOfQuery } from '@/rules/search/words';

import { fieldOf, isMap } from '../engine/documents/values';
import type { Fields } from '../engine/types';
import { add, intersect, LEVELS, unite, type Fit, type Fits } from './fits';
import { IS_MEANT, IS_SAME } from './nearness';
import { createThemeIndex, type Described } from './themeIndex';

/** Where words are looked for with typing errors forgiven, the most telling place first. */
const PLACES: Record<string, (text: (name: string) => string) => string[]> = {
  name: (text) => beginningsOf(`${text('speakerName')} ${closeUp(text('speakerName'))}`),
  tags: (text) => beginningsOf(`${text('tags')} ${text('occupation')}`),
  parts: (text) => partsOf(`${text('speakerName')} ${text('tags')}`),
};
const places = Object.keys(PLACES);

const WORTH: Record<string, number> = { name: 8, tags: 6, parts: 4 };
const IN_DESCRIPTION = 2;

/** Letters that were typed in the wrong order are one error, not two. */
const swapsOf = (word: string): string[] =>
  word.length < 4
    ? []
    : Array.from(
        { length: word.length - 1 },
        (_, index) => word.slice(0, index) + word[index + 1] + word[index] + word.slice(index + 2),
      );

const typosIn = ({ length }: string) => (length < 4 ? 0 : length < 8 ? 1 : 2);

/** By the best place in which the word was found. */
function rate({ match }: SearchResult, word: string): Fit {
  const fits = Object.entries(match).flatMap(([term, where]) =>
    where.map((place): Fit => {
      const isName = place === 'name';
      const level = term.startsWith(word)
        ? LEVELS[isName ? 'name' : 'words']
        : LEVELS[isName ? 'misspeltName' : 'misspeltWords'];
      return { level, worth: WORTH[place]! + Number(term === word) };
    }),
  );
  return fits.sort((a, b) => a.level - b.level || b.worth - a.worth)[0]!;
}

/** Finds characters by the words in their settings, and by what these are about. */
export function createTextIndex() {
  const index = new MiniSearch<{ id: string } & Record<string, string>>({
    fields: places,
    // The words are made here; the index only keeps them.
    tokenize: (words) => words.split(' '),
    processTerm: (word) => word,
  });
  const themes = createThemeIndex();
  const held = new Map<string, Described & { record: Fields }>();

  function findTheme(typed: string, isOpen: (theme: Theme) => boolean) {
    const { nearness, themes: found } = themes.find(typed);
    const open = found.filter(isOpen);
    const fits: Fits = new Map();
    for (const [id, one] of open.length ? held : []) {
      const worth = Math.max(...open.map((theme) => themes.rate(one, theme)));
      const level = nearness < IS_MEANT ? 'misspeltWords' : worth > 1 ? 'words' : 'mention';
      if (worth) fits.set(id, { level: LEVELS[level], worth });
    }
    return { fits, isWhole: nearness === IS_SAME };
  }

  function findWord(word: string, isOpen: (theme: Theme) => boolean) {
    const found: Fits = new Map();
    for (const one of [
      ...index.search(word, { prefix: true, fuzzy: typosIn(word) }),
      ...swapsOf(word).flatMap((swapped) => index.search(swapped, { prefix: true })),
    ]) {
      const fit = rate(one, word);
      if (fit.level < (found.get(one.id)?.level ?? Infinity)) found.set(one.id, fit);
    }
    const { fits } = findTheme(word, isOpen);
    found.forEach((fit, id) => add(fits, id, fit));
    const isTelling = [...fits.values()].some(({ level }) => level <= LEVELS.words);
    for (const [id, { description }] of held) {
      if (isIn(description, word)) add(fits, id, { level: LEVELS.words, worth: IN_DESCRIPTION });
    }
    return { fits, isTelling };
  }

  return {
    /** Takes up what has changed since the last time. */
    hold(records: Map<string, Fields>): void {
      for (const [id, { record }] of held) {
        if (records.get(id) === record) continue;
        index.discard(id);
        held.delete(id);
      }
      for (const [id, record] of records) {
        if (held.has(id)) continue;
        const text = (name: string) => [fieldOf(record, ['settings', name]) ?? ''].flat().join(' ');
        const words = places.map((place) => [place, PLACES[place]!(text).join(' ')]);
        index.add({ id, ...Object.fromEntries(words) });
        held.set(id, {
          record,
          settings: isMap(record.settings) ? record.settings : {},
          about: plainText(`${text('tags')} ${text('occupation')}`),
          description: plainText(text('customPersonality')),
        });
      }
    },

    /** Those who fit, each with how well; null when there is no word to look for. */
    find(query: string, isAdult: boolean): Fits | null {
      const words = wordsOfQuery(query);
      if (!words.length) return null;
      // No adult stands for the minor that somebody asks for, and a minor finds friends.
      const isOfMinor = speaksOfMinor(query);
      const isOpen = (theme: Theme) => !isOfMinor && (isAdult || theme !== 'romance');
      const found = words.map((word) => findWord(word, isOpen));
      const all = intersect(found.map(({ fits }) => fits));
      if (words.length > 1) {
        const phrase = findTheme(query, isOpen);
        if (phrase.isWhole) phrase.fits.forEach((fit, id) => add(all, id, fit));
      }
      // A word that stands only in descriptions, as "to" does, is none that anybody looks for.
      const telling = found.flatMap(({ fits, isTelling }) => (isTelling ? [fits] : []));
      if (all.size || !telling.length) return all;
      const most = intersect(telling);
      return most.size ? most : unite(telling);
    },
  };
}
