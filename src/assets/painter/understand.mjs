// What a text says of somebody and of where they are, in twelve languages: who is meant, and what belongs to whom.
import { findBuild, findClothes, findFace, findHair, findYears } from './looks.mjs';
import { CLOTH } from './palette.mjs';
import { isA, nounOf, take, typesOf } from './reading.mjs';
import { findGender, findSubject, guessGender, isAnimal, isKept, isLikened, isSubject } from './subject.mjs';
import * as ar from './words/ar.mjs';
import * as de from './words/de.mjs';
import * as en from './words/en.mjs';
import * as es from './words/es.mjs';
import * as fr from './words/fr.mjs';
import * as id from './words/id.mjs';
import * as ja from './words/ja.mjs';
import * as ko from './words/ko.mjs';
import * as pt from './words/pt.mjs';
import * as vi from './words/vi.mjs';
import * as zh from './words/zh.mjs';

export const TABLES = { ar, de, en, es, fr, id, ja, ko, pt, vi, zh, 'zh-TW': zh };

/** Somebody else's: "my father's dog", "a friend who sings". */
const isFree = (one, { mentions }) =>
  !mentions.some((other) => isA('others')(other) && other.clause === one.clause && other.at < one.at);

function findJob(reading, subject, isLife) {
  const jobs = reading.mentions.filter(isA('jobs'));
  return (
    subject.find(isA('jobs')) ??
    jobs.find((one) => isSubject(one, reading) && (!isLife || one.sentence === 0)) ??
    (isLife ? undefined : jobs.find((one) => one.sentence < 2 && isFree(one, reading)))
  );
}

/** An animal that is with them. */
function findPet(reading, subject, isLife) {
  const { words, mentions, isUnknown, phraseOf, toneOf } = reading;
  const hasCompany = (one) =>
    words.some(
      (other) =>
        isA('company')(other) && Math.abs(other.clause - one.clause) < 2 && Math.abs(other.at - one.at) < 24,
    );
  const isAlone = (one) =>
    !isUnknown(...phraseOf(one)) &&
    !mentions.some((other) => isA('persons')(other) && other.clause === one.clause);
  const pet = mentions.find(
    (one) =>
      isAnimal(one) &&
      !one.ending &&
      !isKept(one, reading) &&
      !isLikened(one, reading) &&
      !subject.some(({ at }) => at === one.at) &&
      isFree(one, reading) &&
      (hasCompany(one) || (!isLife && isAlone(one))),
  );
  return pet && { kind: pet.name, color: toneOf(CLOTH, ({ at }) => at === pet.at) };
}

/** What is named beside a place that tells more. */
const EVERYWHERE = typesOf('street city room park meadow field sea');
const FLOWERY = typesOf('meadow blossoms garden');

function findPlace(reading, hasWork) {
  const { mentions, plain, grammar } = reading;
  const places = mentions.filter(isA('places'));
  // Bread is bought in a bakery, and carried anywhere.
  const isThing = ({ at }) =>
    mentions.some((other) => other.at === at && ['has', 'marks', 'moods', 'jobs'].includes(other.type));
  /** "A dress of flowers" is no meadow. */
  const isPattern = (one) => {
    const fits = ({ type }) => ['clothes', 'hats', 'more'].includes(type);
    const thing = nounOf(one, reading, { isNear: true, fits });
    if (!thing) return false;
    if (thing.at > one.at) return /^\s*(?:の|的|柄の|-)?\s*$/.test(plain.slice(one.end, thing.at));
    return !grammar.before && /^\s*(?:de|a|à)?\s*$/.test(plain.slice(thing.end, one.at));
  };
  // A boat on a lake is no ship at sea.
  const isElsewhere = ({ name }) => name === 'deck' && places.some(isA('places', 'lake'));
  const open = places.filter((one) => !isThing(one) && !isPattern(one) && !isElsewhere(one));
  // "A picnic under cherry blossoms" is about these, and a campfire needn't be in a forest.
  const choose = (all) =>
    all.find(({ name, isLike }) => !EVERYWHERE.includes(name) && !isLike) ??
    all.find(({ isLike }) => !isLike);
  return {
    // Coffee is drunk in a rainy street, too; and a counter is where somebody works.
    place: (choose(open) ?? choose(places) ?? (hasWork ? undefined : places[0]))?.name,
    print: places.some((one) => FLOWERY.includes(one.name) && isPattern(one)) ? 'flowers' : undefined,
  };
}

/**
 * What a text says of somebody and of where they are. `isLife`: it tells of what they do and whom they meet, and hardly of how
 * they look.
 */
export async function understand(text, language, { isLife = false } = {}) {
  const reading = await take(text, TABLES[language] ?? en);
  const { mentions, denied, toneOf } = reading;
  const nameOf = (type) => mentions.find(isA(type))?.name;
  const subject = findSubject(reading, isLife);
  const kind = subject.find(isA('kinds'));
  const thing = mentions.find(isA('more', 'pearls')) ?? mentions.find(isA('has'));
  const job = findJob(reading, subject, isLife)?.name;
  const { place, print } = findPlace(reading, !!job);
  const clothes = findClothes(reading, kind);
  /** "A white robot nurse" is white. */
  const isOwnColor = (noun) =>
    isA('things', 'fur')(noun) || (!!kind && isAnimal(kind) && subject.some(({ at }) => at === noun.at));
  const said = {
    denied: denied.length ? denied.map(({ type, name }) => `${type}.${name}`) : undefined,
    kind: kind?.name,
    job,
    years: findYears(reading, subject),
    build: findBuild(reading),
    ...findHair(reading),
    ...findFace(reading, subject),
    ...clothes,
    print: print ?? clothes.print,
    fur: clothes.fur ?? toneOf(CLOTH, isOwnColor),
    pet: findPet(reading, subject, isLife),
    has: thing?.name ?? clothes.has,
    // A surfer's surfboard is named twice.
    hasColor: thing && toneOf(CLOTH, ({ type, name }) => type === thing.type && name === thing.name),
    place,
    within: !!nameOf('within'),
    yours: !!nameOf('yours'),
    both: !!nameOf('both'),
    time: nameOf('times'),
    weather: nameOf('weathers'),
    gender: findGender(reading, subject, isLife),
  };
  said.seems = guessGender(said);
  return Object.fromEntries(Object.entries(said).filter(([, value]) => value));
}

/** Many describe pictures in English, whatever they speak: it is that where more of the text is understood so. */
export async function findLanguage(text, usual) {
  if (usual === 'en' || !/[a-z]/i.test(text)) return usual;
  const [own, english] = await Promise.all([usual, 'en'].map((language) => take(text, TABLES[language])));
  return english.unread < own.unread ? 'en' : usual;
}

/** What a text names, in any way: nothing of it is to be in the picture. */
export async function findUnwanted(text, language) {
  const { words } = await take(text, TABLES[language] ?? en);
  return words.map(({ type, name }) => `${type}.${name}`);
}
