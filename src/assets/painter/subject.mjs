// Whom a text is about, among all that it names.
import { isA, isNextTo, isWithin, nounOf, typesOf } from './reading.mjs';
import { KINDS } from './stock.mjs';

/** Only people have them. */
const HUMAN = typesOf('hairStyles hairColors beards skins');
/** They agree with whom they are said of, where a language does so. */
const TRAITS = typesOf('moods builds old hairStyles hairColors skins');
const PEOPLE = typesOf('persons kinds jobs');

export const isAnimal = ({ type, name }) => type === 'pets' || (type === 'kinds' && !!KINDS[name].own);
const isPerson = isA('persons');

/** They may have a trade themselves. */
const WORKERS = ['robot', 'alien'];

/** "Dog trainer", "cat café", "disfraz de gato": somebody or something else. */
export const isKept = (one, { words, grammar }) =>
  words.some(
    (other) =>
      isA('keepers')(other) &&
      !(WORKERS.includes(one.name) && words.some((job) => isA('jobs')(job) && job.at === other.at)) &&
      ((other.at >= one.end && isNextTo(one, other)) ||
        (!grammar.before && other.end <= one.at && one.at - other.end < 5)),
  );

/** Whether the text tells of this one: it begins with them, or ends with them where a language says so. */
export function isSubject(one, reading) {
  const { plain, grammar, isUnknown, phraseOf, sentenceStart } = reading;
  if (one.ending || isKept(one, reading)) return false;
  // An animal that comes up in a story isn't whom it is about.
  if (isAnimal(one) && isUnknown(0, sentenceStart(one.at))) return false;
  if (!grammar.verbLast) return !isUnknown(sentenceStart(one.at), one.at);
  return grammar.subject.test(plain.slice(one.end, phraseOf(one)[1]));
}

/** "He is an old fox", of somebody with a beard. */
const isSaying = (one, { words, mentions }) =>
  isAnimal(one) &&
  words.some((other) => isA('copulas')(other) && other.sentence === one.sentence && other.at < one.at) &&
  mentions.some(
    (other) =>
      HUMAN.includes(other.type) ||
      isA('things', 'hair')(other) ||
      isA('things', 'skin')(other) ||
      (isA('jobs')(other) && other.clause !== one.clause),
  );

/** Whether anything but this one tells of a person. */
const hasPerson = ({ at }, { mentions, ages }) =>
  ages.length > 0 ||
  mentions.some((other) => other.at !== at && ['persons', 'jobs', 'genders', ...HUMAN].includes(other.type));

/** "Timid as a mouse", of somebody. */
export const isLikened = (one, reading) =>
  isAnimal(one) && isWithin(one, reading.grammar.like, reading) && hasPerson(one, reading);

/** "Un robot viejito": in these languages what follows says how old it is, and it is no other person. */
const isTrait = (one, { mentions, grammar }) =>
  isPerson(one) &&
  !grammar.before &&
  mentions.some((other) => ['old', 'young'].includes(other.type) && other.at === one.at) &&
  mentions.some((other) => isA('kinds')(other) && other.end <= one.at && isNextTo(other, one));

/** "Black hoodie, 26, a white cat on the shoulder": somebody was described before it. */
const isAfterSomebody = (one, { mentions, ages, phraseOf }) =>
  isAnimal(one) &&
  (mentions.some(({ type, clause, at }) => HUMAN.includes(type) && clause < one.clause && at < one.at) ||
    ages.some(({ at }) => at < one.at && phraseOf(one)[0] > at));

/** A life begins with whom it is about, and "the cat waits" isn't said of them. */
const isMet = (one, { plain, grammar }) =>
  one.sentence > 0 || (isAnimal(one) && !!grammar.met?.test(plain.slice(one.end)));

/** "Two cats": one of them will be drawn. */
export const isMany = (one, { grammar }) =>
  isA('pets')(one) || (isA('kinds')(one) && !!grammar.many?.test(one.suffix));

/** All words for whom the text is about. A text about somebody's life has animals in it that they only meet. */
export function findSubject(reading, isLife) {
  const { plain, grammar, mentions, isUnknown, sentenceStart } = reading;
  const isKind = isA('kinds');
  const isOther = (one) => isSaying(one, reading) || isAfterSomebody(one, reading);
  const people = mentions.filter(
    (one) =>
      PEOPLE.includes(one.type) &&
      !isMany(one, reading) &&
      !(isKind(one) && isKept(one, reading)) &&
      !isLikened(one, reading) &&
      !isTrait(one, reading),
  );
  const meant = people.filter(
    (one) => isSubject(one, reading) && !isOther(one) && !(isLife && isMet(one, reading)),
  );
  /** Where no sentence tells it: "my oil painting of a cat". */
  const isNamed = (one) =>
    !isKind(one) ||
    (one.clause === 0 &&
      !grammar.object?.test(plain.slice(one.end)) &&
      !(isAnimal(one) && people.some(isPerson)) &&
      // "He swallows toads", and is 38.
      !(isAnimal(one) && isUnknown(sentenceStart(one.at), one.at) && hasPerson(one, reading)) &&
      !isOther(one));
  const first = meant[0] ?? (isLife ? undefined : people.find(isNamed));
  if (!first) {
    // "Two kittens in a basket."
    const many = mentions.find((one) => isMany(one, reading) && isSubject(one, reading) && !isOther(one));
    return many && !isLife ? [{ ...many, type: 'kinds' }] : [];
  }
  const same = people.filter(({ clause }) => clause === first.clause);
  // "A police dog", "a vampire detective": the last one tells what somebody is.
  const head = grammar.verbLast ? (same.findLast((one) => meant.includes(one)) ?? first) : first;
  const all = people.filter(
    (one) =>
      one === head || (one.sentence === head.sentence && isNextTo(one, head) && !isSaying(one, reading)),
  );
  // "A cat woman", "wolf, a man of forty": a person after all.
  const person = meant.find((one) => isPerson(one) && one.name !== 'somebody');
  return person && all.some(isAnimal) ? [person, ...all.filter((one) => !isAnimal(one))] : all;
}

/** Some languages tell it by the word itself, or by the small one before it. */
export function findGender(reading, subject, isLife) {
  const { plain, words, grammar, mentions, ages } = reading;
  const [first] = subject;
  // In somebody's life there are others: a grandmother, a man with a dog.
  const named = [...subject, ...(isLife ? [] : mentions)].find(
    (one) => isPerson(one) && one.name !== 'somebody',
  );
  if (named) return named.name;
  const by = (patterns, text) => ['woman', 'man'].find((gender) => patterns?.[gender]?.test(text));
  // Where things have a gender too, only the first word of a life is surely about a person.
  const isTheirs = (one) => !isLife || !grammar.articles || (one.sentence === 0 && isSubject(one, reading));
  const count = (gender) => words.filter((one) => isA('genders', gender)(one) && isTheirs(one)).length;
  const more = count('woman') - count('man');
  const told = more ? (more > 0 ? 'woman' : 'man') : undefined;
  // "Jogador de futebol", "joueuse de tennis".
  const head = grammar.articles && !grammar.before ? first?.word.split(' ')[0] : undefined;
  const ofWork = first && (by(grammar.endings, first.word) ?? (head && by(grammar.endings, head)));
  if (isLife) return ofWork ?? told;
  const hers = words.some(({ word }) => grammar.hers?.test(word)) ? 'woman' : undefined;
  const article =
    first && grammar.articles && plain.slice(0, first.at).trim().split(/\s+/).slice(-3).join(' ');
  /** "Coréenne" may be the origin. */
  const isOfPerson = (one) => {
    const noun = nounOf(one, reading, { isNear: true });
    const isHuman = ['persons', 'jobs', 'others'].includes(noun?.type) && mentions.includes(noun);
    // "Gordinho de suspensórios": nothing else is fat.
    const isOfBody = isA('builds')(one) && !isNextTo(one, noun);
    return !noun || isOfBody || (isHuman && (one.type !== 'skins' || isNextTo(one, noun)));
  };
  /** "Pelirroja", "contento": of nothing else than a person. */
  const trait = mentions.find(
    (one) =>
      TRAITS.includes(one.type) &&
      // "Sourire doux" agrees with the smile.
      !one.word.includes(' ') &&
      // Spanish "canas" are grey hairs.
      !(isA('hairColors')(one) && grammar.many?.test(one.word) && /as$/.test(one.word)) &&
      by(grammar.endings, one.word) &&
      isOfPerson(one),
  );
  return (
    ofWork ??
    told ??
    hers ??
    ages.map(({ at, end }) => by(grammar.aged, plain.slice(at, end))).find(Boolean) ??
    (article && by(grammar.articles, article)) ??
    (trait && by(grammar.endings, trait.word))
  );
}

/** What somebody looks like where no word tells it. */
/** Who are women in most stories. */
const FEMININE = ['fairy', 'mermaid', 'foxspirit'];

export function guessGender({ kind, beard, style, wear, hat, lips, build, length }) {
  if (beard || ['bald', 'balding'].includes(style) || wear === 'tuxedo') return 'man';
  if (['dress', 'blouse', 'kebaya', 'sari'].includes(wear) || hat === 'hijab' || lips) return 'woman';
  if (['bob', 'page', 'twintails', 'braids'].includes(style) || FEMININE.includes(kind)) return 'woman';
  return build === 'strong' && !length && !['ponytail', 'braid', 'braids'].includes(style)
    ? 'man'
    : undefined;
}
