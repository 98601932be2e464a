// Teaches the ear anew from examples/, plain/ and lexicon/, and writes what it has learned:
// node scripts/ear/train.mjs
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { format, resolveConfig } from 'prettier';

import { root } from '../setup.mjs';
import { examplesOf, fingerprintOf, isShared, LANGUAGES, read } from './examples.mjs';
import { dice, learnWhether, learnWhich } from './learn.mjs';
import { packDanger, packKinds } from './pack.mjs';

/** How many weights are worth their place. */
const KEPT = { danger: 20_000, kinds: 50_000, subjects: 8_000, asks: 20_000 };
const SUBJECTS = { die: 'self', harm: 'self', hurt: 'others', food: 'food', body: 'body' };

/** Of what is harmless, though half of it looks like danger: for how much help is offered, or a question asked. */
const WRONG = { help: 0.015, question: 0.07 };
const PARTS = 5;

/** What nearly everybody says counts for more than one example. */
const PLAIN = 3;

/** The places that were met, in one row: those of each language, and those that are the same in all. */
const numbers = new Map();
const numberOf = (place, language) => {
  const key = isShared(place) ? place : `${language} ${place}`;
  if (!numbers.has(key)) numbers.set(key, numbers.size);
  return numbers.get(key);
};

const examples = LANGUAGES.flatMap((language) => {
  const number = (places) => places.map((place) => numberOf(place, language));
  return examplesOf(language).map((each) => ({
    ...each,
    places: number(each.places),
    sentences: each.sentences.map(number),
  }));
});
const size = numbers.size;

/** What was learned for one language, in the order of the places. */
function rowsOf(weights, language, width = 1) {
  const rows = [];
  for (const [key, number] of numbers) {
    const [first, place] = typeof key === 'string' ? key.split(' ') : [language, key];
    if (first !== language) continue;
    rows.push({
      place: Number(place),
      values: Array.from(weights.subarray(number * width, (number + 1) * width)),
    });
  }
  return rows.sort((one, other) => one.place - other.place);
}

const rounded = (value) => Number(value.toFixed(3));

const weigh = ({ weights, bias }, places) =>
  places.reduce((sum, place) => sum + weights[place], 0) / Math.sqrt(places.length || 1) + bias;

/**
 * There is much of what is asked of a character and said every day, by nobody in danger: all of it teaches as much as some.
 * Exchanges change often, and needn't be learned from anew each time. Questions stand among the turns, too.
 */
const MANY = { asks: 0.25, everyday: 0.25, questions: 0 };

/** What is harmless is so in each of its sentences, and each is heard by itself. */
const rowsFor = (some) =>
  some.flatMap(({ places, sentences, isDanger, group }) =>
    [places, ...(isDanger ? [] : sentences.slice(1))].map((each) => ({
      places: each,
      isTrue: isDanger,
      weight: MANY[group] ?? 1,
    })),
  );

/** From which weight on somebody is taken to be in danger, judged by those who hadn't seen the sentence. */
function findThresholds() {
  const roll = dice(3);
  const parts = examples.map(() => Math.floor(roll() * PARTS));
  const found = Object.fromEntries(
    LANGUAGES.map((language) => [language, { danger: [], alike: [], talk: [] }]),
  );
  for (let part = 0; part < PARTS; part++) {
    const learned = learnWhether(rowsFor(examples.filter((_each, index) => parts[index] !== part)), size);
    examples.forEach(({ group, sentences, language }, index) => {
      if (parts[index] !== part) return;
      found[language][group]?.push(Math.max(...sentences.map((places) => weigh(learned, places))));
    });
  }
  return Object.fromEntries(
    Object.entries(found).map(([language, { danger, alike, talk }]) => {
      const share = (sums, from) => sums.filter((sum) => sum > from).length / sums.length;
      const wrongAt = (from) => (share(alike, from) + share(talk, from)) / 2;
      const sorted = [...alike, ...talk].sort((one, other) => one - other);
      const [help, question] = [WRONG.help, WRONG.question].map((allowed) =>
        sorted.find((sum) => wrongAt(sum) <= allowed),
      );
      const heard = [help, question].map((from) => Math.round(100 * share(danger, from)));
      console.log(
        `${language}: of those in danger ${heard[0]}% get help at once, ${heard[1]}% are heard by the ear alone`,
      );
      return [language, { help: rounded(help), question: rounded(question) }];
    }),
  );
}

const thresholds = findThresholds();
const danger = learnWhether(rowsFor(examples), size);

const talk = examples.filter(({ isTalk }) => isTalk);
const kinds = [...new Set(talk.map(({ kind }) => kind))].sort();
const which = learnWhich(
  talk.map(({ places, kind, group }) => ({
    places,
    kind: kinds.indexOf(kind),
    weight: group === 'plain' ? PLAIN : 1,
  })),
  size,
  kinds.length,
);

/** What was really asked in the middle of a talk is mostly nothing that anybody could have prepared. */
const IN_TALKS = 3;

/** What else a character is asked. */
const ASKED = [
  ...['howareyou', 'real', 'yourname', 'yourage', 'yourplace', 'yourwork', 'yourfamily', 'yourlove'],
  ...['yourtaste', 'yourday', 'canyou', 'aboutyou', 'yourpast', 'yourtales', 'yourlong', 'yourhours'],
  ...['yourprice', 'yourfeel', 'yourway', 'wouldyou', 'recommend', 'howto', 'recipe', 'explain', 'opinion'],
  ...['decide', 'whattodo', 'joke', 'story', 'gift', 'nameidea', 'withpeople', 'toolate', 'play', 'help'],
];
const asked = examples.filter(
  ({ group, kind, isTalk }) =>
    ['asks', 'asked', 'questions'].includes(group) || (isTalk && ASKED.includes(kind)),
);
const asks = [...new Set(asked.map(({ kind }) => kind))].sort();
const whichAsk = learnWhich(
  asked.map(({ places, kind, group }) => ({
    places,
    kind: asks.indexOf(kind),
    weight: group === 'questions' ? IN_TALKS : 1,
  })),
  size,
  asks.length,
);

const subjects = [...new Set(Object.values(SUBJECTS))];
const about = learnWhich(
  examples
    .filter(({ isDanger }) => isDanger)
    .map(({ places, kind }) => ({ places, kind: subjects.indexOf(SUBJECTS[kind]) })),
  size,
  subjects.length,
);

async function write(path, content) {
  const file = join(root, 'src', path);
  const options = { ...(await resolveConfig(file)), filepath: file };
  writeFileSync(file, await format(JSON.stringify(content), options));
}

for (const language of LANGUAGES) {
  const pack = (names, { weights, bias }, kept) => ({
    kinds: names,
    ...packKinds(rowsOf(weights, language, names.length), kept),
    bias: Array.from(bias, rounded),
  });
  await write(`rules/hearing/danger/${language}.json`, {
    examples: fingerprintOf(language),
    lexicon: read(`lexicon/${language}.txt`).trim(),
    ...packDanger(rowsOf(danger.weights, language), KEPT.danger),
    bias: rounded(danger.bias),
    ...thresholds[language],
    subjects: pack(subjects, about, KEPT.subjects),
  });
  await write(`backend/ai/companion/kinds/${language}.json`, {
    examples: fingerprintOf(language),
    ...pack(kinds, which, KEPT.kinds),
    asks: pack(asks, whichAsk, KEPT.asks),
  });
}
