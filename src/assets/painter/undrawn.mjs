// What a description asks for that the painter can't draw, to be told before it is paid for.
import { isA, take } from './reading.mjs';
import { findSubject, isMany, isSubject } from './subject.mjs';
import { TABLES } from './understand.mjs';

/** Nobody else than a person has them. */
const OF_PEOPLE = ['persons', 'jobs', 'genders', 'hairStyles', 'hairColors', 'beards', 'skins', 'marks'];
const OF_PLACES = ['places', 'times', 'weathers', 'colors'];
/** In letters. */
const LONGEST = 60;

const shorten = (words) => (words.length > LONGEST ? `${words.slice(0, LONGEST - 1).trim()}…` : words);

/** Whether anything tells of somebody whom the painter knows. */
function hasSomebody({ mentions, ages, isUnknown, phraseOf }) {
  if (ages.length || mentions.some((one) => OF_PEOPLE.includes(one.type) || isA('things', 'hair')(one)))
    return true;
  // "A red dress and a smile" is a person's, "a lobster in a red dress" a lobster's.
  return !isUnknown(...phraseOf({ at: 0, end: 0 })) && mentions.some(({ type }) => !OF_PLACES.includes(type));
}

/** What is worn or held, and nothing of it is known. */
function findMissing({ plain, grammar, mentions, isUnknown, phraseOf, wordsAt }) {
  return Array.from(plain.matchAll(grammar.carries)).flatMap(({ 0: word, index }) => {
    const after = index + word.length;
    const [, end] = phraseOf({ at: after, end: after });
    // 拿着电锯的女人: whoever holds it follows.
    const of = grammar.spaced ? -1 : plain.slice(after, end).indexOf('的');
    const [from, to] = grammar.verbLast
      ? [phraseOf({ at: index, end: index })[0], index]
      : [after, of < 0 ? end : after + of];
    const isKnown = mentions.some(({ type, at, end }) => type !== 'colors' && at >= from && end <= to);
    return isKnown || !isUnknown(from, to) ? [] : [shorten(wordsAt(from, to))];
  });
}

/** What the language calls a kind. */
function nameOf(kind, { kinds, grammar }) {
  const name = kinds[kind]
    .split('|')[0]
    .replace(/[*?]/g, '')
    .replace(/\[(.).*?\]/g, '$1');
  return grammar.capitals ? name[0].toUpperCase() + name.slice(1) : name;
}

/**
 * `words`: who isn't drawn as they are; `instead`: the animal that is, where it isn't a person; `isGroup`: one of them will be
 * there alone; `missing`: what isn't in the picture. Undefined when all is well. Of a scene one knows who is in it.
 */
export async function findUndrawn(text, language, { isScene = false } = {}) {
  if (!text.trim()) return undefined;
  const table = TABLES[language] ?? TABLES.en;
  const reading = await take(text, table);
  const { words, mentions, phraseOf, wordsAt } = reading;
  const subject = isScene ? [] : findSubject(reading);
  const relative = subject.find(({ isLike }) => isLike);
  const first = wordsAt(...phraseOf({ at: 0, end: 0 }));
  // A name alone; in German all things are written so.
  const isName = !table.grammar.capitals && /^\p{Lu}\p{Ll}+$/u.test(first) && first !== text.trim();
  const isStranger = isScene ? !mentions.length : !subject.length && !hasSomebody(reading) && !isName;
  const isGroup =
    words.some((one) => isA('groups')(one) && isSubject(one, reading)) ||
    mentions.some((one) => isMany(one, reading) && one.at === subject[0]?.at);
  const missing = isStranger ? [] : findMissing(reading);
  if (!(relative || isStranger || isGroup || missing.length)) return undefined;
  return {
    words: relative ? wordsAt(relative.at, relative.end) : isStranger ? shorten(first) : undefined,
    instead: relative && nameOf(relative.name, table),
    isGroup,
    missing,
  };
}
