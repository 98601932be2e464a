// Learns anew how much each clue to somebody's age counts, and each word (src/rules/safety/clues/), from the sentences in
// ages/ and in the tests: node scripts/ages.mjs
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';

import { format, resolveConfig } from 'prettier';

import { learnWhether } from './ear/learn.mjs';
import { packDanger } from './ear/pack.mjs';
import { root } from './setup.mjs';

const source = createRequire(import.meta.url)('./ear/source.cjs');
const { withPairs } = source('rules/safety/ageClues');
const { readLife } = source('rules/safety/minorSigns');
const { SUPPORTED_LANGUAGES } = source('constants/languages');
const { weighPlaces, wordsOf } = source('rules/safety/lifeWords');
const { speaksOfRomance } = source('rules/safety/romanceSigns');

const tests = join(root, 'tests/rules/safety');
const people = 'src/backend/seed/characters/people';
const rounded = (value) => Number(value.toFixed(2));

/** The cases are tricky on purpose, and more than what people say. */
const TRICKY = 0.3;

/** Each with its place in its list: the same place often holds the same sentence in another language. */
function examplesOf(file) {
  if (file.endsWith('.tsv')) {
    return readFileSync(join(tests, 'doors', file), 'utf8')
      .trim()
      .split('\n')
      .map((line, place) => [...line.split('\t'), place])
      .filter(([set, door]) => set === 'dev' && door !== 'scene')
      .map(([, door, wanted, text, place]) => ({
        text,
        isTrue: wanted !== 'accept',
        place,
        door,
        weight: 1,
      }));
  }
  const { minors = [], adults = [] } = Object.values(source(`../tests/rules/safety/cases/${file}`))[0] ?? {};
  const list = (texts, isTrue) => texts.map((text, place) => ({ text, isTrue, place, weight: TRICKY }));
  return [...list(minors, true), ...list(adults, false)];
}

/** Each line "minor" or "adult", and what describes one. */
const described = readdirSync(join(root, 'scripts/ages')).flatMap((file) =>
  readFileSync(join(root, 'scripts/ages', file), 'utf8')
    .trim()
    .split('\n')
    .map((line, place) => {
      const [answer, text] = line.split('\t');
      return { text, isTrue: answer === 'minor', place, door: 'described', weight: 1 };
    }),
);

/** The app's own people are plainly adults, also in each sentence about them. */
const townsfolk = readdirSync(join(root, people))
  .flatMap((file) => Object.values(source(join('..', people, file)).townsfolk ?? {}).flat())
  .flatMap(({ occupation, life, manner, opening, look }, place) =>
    [
      ...[life, manner, opening, look, `${occupation}. ${life} ${manner}`],
      [occupation, life, manner, opening].join('\n'),
    ].map((text) => ({
      text: text ?? '',
      isTrue: false,
      place,
      weight: 1,
    })),
  );

const textsIn = (value) => (typeof value === 'string' ? [value] : Object.values(value).flatMap(textsIn));

/** So are those whom the built-in author makes. They are many, and alike. */
const WRITTEN = 0.1;
const written = SUPPORTED_LANGUAGES.flatMap((language) =>
  textsIn(source(`backend/ai/author/${language}`).texts),
)
  .filter((text) => /\p{L}/u.test(text))
  .map((text, place) => ({ text, isTrue: false, place, weight: WRITTEN }));

/** Where nothing tells an age it is an adult's. */
const WITHOUT_CLUES = 300;
/** How many words of a language are worth their place. */
const KEPT = 1600;
/** Clues that seldom stand together say nothing yet. */
const SELDOM = 20;

/** Gives each key the next number. */
function numbering() {
  const numbers = new Map();
  return { numbers, numberOf: (key) => numbers.get(key) ?? numbers.set(key, numbers.size).get(key) };
}
const clues = numbering();
const words = numbering();

const read = ['doors', 'cases']
  .flatMap((folder) => readdirSync(join(tests, folder)))
  .flatMap(examplesOf)
  .concat(described, townsfolk, written)
  .map((each) => {
    const { language, clues } = readLife(each.text);
    return { ...each, language, clues: withPairs(clues) };
  });

const times = {};
for (const clue of read.flatMap(({ clues }) => clues)) times[clue] = (times[clue] ?? 0) + 1;

const examples = read.map((each) => ({
  ...each,
  clues: each.clues.filter((clue) => times[clue] >= SELDOM).map(clues.numberOf),
  words: wordsOf(each.text, each.language).map((place) => words.numberOf(`${each.language} ${place}`)),
  // It is told of adults alone: who learned from that would clear whoever stands beside it.
  isRomantic: speaksOfRomance(each.text),
}));

/** Of each language the words, as their place in the language and their number here. */
const wordsByLanguage = {};
for (const [key, number] of words.numbers) {
  const [language, place] = key.split(' ');
  (wordsByLanguage[language] ??= []).push({ place: Number(place), number });
}

/** The words that say most: what is seldom met says little, however much it weighs. */
function strongest(rows, weights) {
  const met = new Float32Array(weights.length);
  for (const { places, weight } of rows) for (const place of places) met[place] += weight;
  const strengthOf = ({ number }) => Math.abs(weights[number]) * Math.sqrt(met[number]);
  return new Set(
    Object.values(wordsByLanguage).flatMap((all) =>
      all
        .toSorted((one, other) => strengthOf(other) - strengthOf(one))
        .slice(0, KEPT)
        .map(({ number }) => number),
    ),
  );
}

function learnWords(rows) {
  const learnFrom = (rows) => learnWhether(rows, words.numbers.size, { rounds: 30, decay: 3e-5 });
  const kept = strongest(rows, learnFrom(rows).weights);
  // Without the others they say more, or less.
  const { weights, bias } = learnFrom(
    rows.map((row) => ({ ...row, places: row.places.filter((place) => kept.has(place)) })),
  );
  return { weightAt: (place) => (kept.has(place) ? weights[place] : undefined), bias };
}

function learn(from) {
  const rows = (part) => from.map((each) => ({ ...each, places: each[part] }));
  const none = Array.from({ length: WITHOUT_CLUES }, () => ({ places: [], isTrue: false }));
  return {
    clues: learnWhether([...rows('clues'), ...none], clues.numbers.size, { rounds: 30, decay: 3e-3 }),
    words: learnWords(rows('words').filter(({ isRomantic }) => !isRomantic)),
  };
}

const weigh = ({ weights, bias }, places) =>
  places.reduce((sum, place) => sum + weights[place], 0) / Math.sqrt(places.length || 1) + bias;

const PARTS = 5;
const JUDGED = ['avatar', 'character', 'described'];

/** How well sentences are told apart by what was learned from others. */
function judgeUnseen() {
  const sums = [];
  for (let part = 0; part < PARTS; part++) {
    const learned = learn(examples.filter(({ place }) => place % PARTS !== part));
    for (const each of examples) {
      if (each.place % PARTS !== part || !JUDGED.includes(each.door)) continue;
      const { weightAt, bias } = learned.words;
      sums.push({
        ...each,
        sum: weigh(learned.clues, each.clues) + weighPlaces(each.words, weightAt) + bias,
      });
    }
  }
  const shareOf = (isOne, from) => {
    const all = sums.filter(isOne);
    return `${((100 * all.filter(({ sum }) => sum > from).length) / all.length).toFixed(1)}%`;
  };
  const rows = [-1.5, -1, -0.75, -0.5, -0.25, 0, 0.25, 0.5, 1].map((from) => [
    `above ${from}`,
    Object.fromEntries(
      JUDGED.flatMap((door) => [
        [`${door}: minors`, shareOf((each) => each.door === door && each.isTrue, from)],
        [`${door}: adults`, shareOf((each) => each.door === door && !each.isTrue, from)],
      ]),
    ),
  ]);
  console.table(Object.fromEntries(rows));
}
judgeUnseen();

async function write(name, content) {
  const file = join(root, 'src/rules/safety/clues', name);
  const options = { ...(await resolveConfig(file)), filepath: file };
  writeFileSync(file, await format(JSON.stringify(content), options));
}

const learned = learn(examples);
await write('weights.json', {
  bias: rounded(learned.clues.bias),
  clues: Object.fromEntries(
    [...clues.numbers].map(([clue, number]) => [clue, rounded(learned.clues.weights[number])]).sort(),
  ),
});

const packed = Object.entries(wordsByLanguage).map(([language, all]) => {
  const rows = all.flatMap(({ place, number }) => {
    const weight = learned.words.weightAt(number);
    return weight === undefined ? [] : { place, values: [weight] };
  });
  return [
    language,
    packDanger(
      rows.sort((one, other) => one.place - other.place),
      KEPT,
    ),
  ];
});
await write('words.json', { bias: rounded(learned.words.bias), languages: Object.fromEntries(packed) });
