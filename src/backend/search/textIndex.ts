import MiniSearch, { type SearchResult } from 'minisearch';

import { fieldOf } from '../engine/documents/values';
import type { Fields } from '../engine/types';
import { beginningsOf, isIn, partsOf, plainText, wordsOfQuery } from './words';

/** Where words are looked for with typing errors forgiven, the most telling place first. */
const PLACES: Record<string, (text: (name: string) => string) => string[]> = {
  name: (text) => beginningsOf(text('speakerName')),
  tags: (text) => beginningsOf(text('tags')),
  parts: (text) => partsOf(`${text('speakerName')} ${text('tags')}`),
};
const places = Object.keys(PLACES);

/** Letters that were typed in the wrong order are one error, not two. */
const swapsOf = (word: string): string[] =>
  word.length < 4
    ? []
    : Array.from(
        { length: word.length - 1 },
        (_, index) => word.slice(0, index) + word[index + 1] + word[index] + word.slice(index + 2),
      );

const typosIn = ({ length }: string) => (length < 4 ? 0 : length < 8 ? 1 : 2);

/** The lower the better: typing errors weigh most, then where the word was found, then whether it is there whole. */
const IN_DESCRIPTION = 10 * places.length;
const rank = ({ match }: SearchResult, word: string) =>
  Math.min(
    ...Object.entries(match).map(
      ([term, where]) =>
        (term.startsWith(word) ? 0 : 1000) +
        10 * Math.min(...where.map((place) => places.indexOf(place))) +
        (term === word ? 0 : 1),
    ),
  );

/** Finds characters by the words in their settings. */
export function createTextIndex() {
  const index = new MiniSearch<{ id: string } & Record<string, string>>({
    fields: places,
    // The words are made here; the index only keeps them.
    tokenize: (words) => words.split(' '),
    processTerm: (word) => word,
  });
  const held = new Map<string, { record: Fields; description: string }>();

  function findWord(word: string): Map<string, number> {
    const found = [
      ...index.search(word, { prefix: true, fuzzy: typosIn(word) }),
      ...swapsOf(word).flatMap((swapped) => index.search(swapped, { prefix: true })),
    ];
    const ranks = new Map<string, number>();
    for (const [id, { description }] of held) if (isIn(description, word)) ranks.set(id, IN_DESCRIPTION);
    for (const one of found) {
      ranks.set(one.id, Math.min(rank(one, word), ranks.get(one.id) ?? Infinity));
    }
    return ranks;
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
        held.set(id, { record, description: plainText(text('customPersonality')) });
      }
    },

    /** Those that hold all the words, each with its rank; null when there is no word to look for. */
    find(query: string): Map<string, number> | null {
      const [first, ...others] = wordsOfQuery(query).map(findWord);
      if (!first) return null;
      const inAll = [...first].filter(([id]) => others.every((ranks) => ranks.has(id)));
      return new Map(
        inAll.map(([id, own]) => [id, others.reduce((sum, ranks) => sum + ranks.get(id)!, own)]),
      );
    },
  };
}
