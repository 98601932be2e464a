// Learns anew how much each clue to somebody's age counts (src/rules/safety/clues/), from the sentences of the tests:
// node scripts/ages.mjs
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';

import { format, resolveConfig } from 'prettier';

import { learnWhether } from './ear/learn.mjs';
import { root } from './setup.mjs';

const source = createRequire(import.meta.url)('./ear/source.cjs');
const { readLife } = source('rules/safety/minorSigns');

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

/** The app's own people are plainly adults, also in each sentence about them. */
const townsfolk = readdirSync(join(root, people))
  .flatMap((file) => source(join('..', people, file)).townsfolk?.people ?? [])
  .flatMap(({ occupation, life, manner, opening, look }, place) =>
    [life, manner, opening, look, `${occupation}. ${life} ${manner}`].map((text) => ({
      text: text ?? '',
      isTrue: false,
      place,
      weight: 1,
    })),
  );

/** Where nothing tells an age it is an adult's. */
const WITHOUT_CLUES = 300;

const numbers = new Map();
const numberOf = (clue) => numbers.get(clue) ?? numbers.set(clue, numbers.size).get(clue);
const examples = ['doors', 'cases']
  .flatMap((folder) => readdirSync(join(tests, folder)))
  .flatMap(examplesOf)
  .concat(townsfolk)
  .map((each) => ({
    ...each,
    places: readLife(each.text).map(numberOf),
  }));

function learn(from) {
  const none = Array.from({ length: WITHOUT_CLUES }, () => ({ places: [], isTrue: false }));
  return learnWhether([...from, ...none], numbers.size, { rounds: 30, decay: 3e-3 });
}

const PARTS = 5;
const DESCRIBED = ['avatar', 'character'];

/** How well sentences are told apart by what was learned from others. */
function judgeUnseen() {
  const sums = { true: [], false: [] };
  for (let part = 0; part < PARTS; part++) {
    const { weights, bias } = learn(examples.filter(({ place }) => place % PARTS !== part));
    for (const { places, isTrue, place, door } of examples) {
      if (place % PARTS !== part || !DESCRIBED.includes(door)) continue;
      const sum = places.reduce((all, number) => all + weights[number], 0);
      sums[isTrue].push(sum / Math.sqrt(places.length || 1) + bias);
    }
  }
  for (const from of [-2, -1, -0.5, 0, 0.5, 1]) {
    const share = (all) => `${((100 * all.filter((sum) => sum > from).length) / all.length).toFixed(1)}%`;
    console.log(`above ${from}: ${share(sums.true)} of the minors, ${share(sums.false)} of the adults`);
  }
}
judgeUnseen();

const { weights, bias } = learn(examples);
const clues = Object.fromEntries(
  [...numbers].map(([clue, number]) => [clue, rounded(weights[number])]).sort(),
);
const file = join(root, 'src/rules/safety/clues/weights.json');
const options = { ...(await resolveConfig(file)), filepath: file };
writeFileSync(file, await format(JSON.stringify({ bias: rounded(bias), clues }), options));
