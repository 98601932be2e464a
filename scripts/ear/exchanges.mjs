// Learns anew what people say and what is answered to it, from exchanges/ and acts/, and writes it for the companion:
// node scripts/ear/exchanges.mjs [LANGUAGE …]
// With --try it keeps some messages back, and tells how many of them it finds.
import { readdirSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';

import { format, resolveConfig } from 'prettier';

import { root } from '../setup.mjs';
import {
  fingerprintOfExchanges,
  placesOf,
  read,
  readActs,
  readExchanges,
  readLexicon,
  readPieces,
  readQuestions,
} from './examples.mjs';
import { learnWhich } from './learn.mjs';
import { learnNearness, locate } from './learnNearness.mjs';
import { learnPieces } from './learnPieces.mjs';
import { packDanger, packKinds, packNumbers } from './pack.mjs';

const { findPieces } = createRequire(import.meta.url)('./source.cjs')('backend/ai/companion/pieces');

/** Even, as two of them are written in one letter. */
const DIMENSIONS = 64;
/** How many places are worth theirs. */
const KEPT = 10_000;
/** From -4 to 4. */
const STEPS = 4;
/** The few greatest may be cut off. */
const GREAT = 0.998;
/** So many questions of a kind lie together. */
const GATHERED = 8;

const isTrying = process.argv.includes('--try');
const chosen = process.argv.slice(2).filter((word) => !word.startsWith('--'));
const all = readdirSync(join(root, 'scripts/ear/acts')).map((name) => name.replace('.txt', ''));

/** Two numbers in each letter, from "#" on. */
function packVectors(vectors) {
  const sizes = Float32Array.from(vectors, Math.abs).sort();
  const step = sizes[Math.floor(sizes.length * GREAT)] / STEPS || 1;
  const stepOf = (value) => STEPS + Math.max(-STEPS, Math.min(STEPS, Math.round(value / step)));
  const letters = [];
  for (let at = 0; at < vectors.length; at += 2) {
    letters.push(String.fromCharCode(35 + stepOf(vectors[at]) * (2 * STEPS + 1) + stepOf(vectors[at + 1])));
  }
  return letters.join('');
}

const nearness = (one, other) => one.reduce((sum, value, way) => sum + value * other[way], 0);

function middleOf(some) {
  const middle = new Float32Array(DIMENSIONS);
  for (const each of some) each.forEach((value, way) => (middle[way] += value));
  const length = Math.hypot(...middle) || 1;
  return middle.map((value) => value / length);
}

/** Parts them into so many groups of those that lie together. */
function gather(some, count) {
  let middles = some.filter((_each, index) => index % Math.ceil(some.length / count) === 0);
  let groups = [];
  for (let round = 0; round < 8; round++) {
    groups = middles.map(() => []);
    for (const each of some) {
      const near = middles.map((middle) => nearness(each, middle));
      groups[near.indexOf(Math.max(...near))].push(each);
    }
    groups = groups.filter((group) => group.length);
    middles = groups.map(middleOf);
  }
  return groups;
}

/** How many exchanges stand in each, one after the other. */
const sectionsOf = (exchanges) =>
  [...new Set(exchanges.map(({ section }) => section))]
    .map((section) => `${exchanges.filter((each) => each.section === section).length} ${section}`)
    .join('\n');

/** How many weights for acts are worth their place. */
const KEPT_ACTS = 80_000;
/** What was written to tell the acts apart says more than what was written for its answers. */
const SAID_ELSEWHERE = 0.2;

/** What tells which act a message does, whatever it is about. */
function learnActs(acts, exchanges, lexicon) {
  const names = acts.map(({ section }) => section);
  const numbers = new Map();
  const numberOf = (place) => {
    if (!numbers.has(place)) numbers.set(place, numbers.size);
    return numbers.get(place);
  };
  const rowsOf = (act, messages, weight) =>
    messages.map((text) => ({
      kind: names.indexOf(act),
      places: placesOf(text, lexicon).map(numberOf),
      weight,
    }));
  const rows = [
    ...acts.flatMap(({ section, messages }) => rowsOf(section, messages, 1)),
    ...exchanges.flatMap(({ act, messages }) => (act ? rowsOf(act, messages, SAID_ELSEWHERE) : [])),
  ];
  const { weights, bias } = learnWhich(rows, numbers.size, names.length, { rounds: 12 });
  const learned = [...numbers]
    .map(([place, number]) => ({
      place,
      values: Array.from(weights.subarray(number * names.length, (number + 1) * names.length)),
    }))
    .sort((one, other) => one.place - other.place);
  return {
    kinds: names,
    ...packKinds(learned, KEPT_ACTS),
    bias: Array.from(bias, (value) => Number(value.toFixed(3))),
  };
}

/** How many weights for pieces are worth their place. */
const KEPT_PIECES = 12_000;

/** What tells which piece of a message is best given back. */
function learnWhatToGiveBack(language, lexicon) {
  const rows = readPieces(language).flatMap(({ piece, message }) => {
    const pieces = findPieces(message, (text) => placesOf(text, lexicon));
    const right = pieces.findIndex(({ text }) => text.toLowerCase() === piece.toLowerCase());
    return piece && right < 0 ? [] : [{ pieces: pieces.map(({ places }) => places), right }];
  });
  const learned = [...learnPieces(rows)].map(([place, weight]) => ({ place, values: [weight] }));
  return packDanger(
    learned.sort((one, other) => one.place - other.place),
    KEPT_PIECES,
  );
}

function learn(language) {
  const lexicon = readLexicon(read(`lexicon/${language === 'zh-TW' ? 'zh' : language}.txt`), language);
  const exchanges = readExchanges(language);
  const held = [];
  const groups = exchanges.map(({ messages }, index) =>
    messages
      .filter((message, at) => {
        const isHeld = isTrying && at === 2 && index % 3 === 0 && messages.length > 3;
        if (isHeld) held.push({ message, index });
        return !isHeld;
      })
      .map((message) => placesOf(message, lexicon)),
  );
  // Where no exchanges are written yet, nothing tells how far questions lie from anything else.
  const asked = exchanges.length ? readQuestions(language) : {};
  const questions = Object.entries(asked).map(([kind, lines]) => ({
    kind,
    group: lines
      .filter((text, index) => {
        const isHeld = isTrying && index % 5 === 2;
        if (isHeld) held.push({ message: text, kind });
        return !isHeld;
      })
      .map((text) => placesOf(text, lexicon)),
  }));
  const counts = new Map();
  for (const place of [...groups, ...questions.map(({ group }) => group)].flat(2))
    counts.set(place, (counts.get(place) ?? 0) + 1);
  const places = [...counts].filter(([, count]) => count > 1).map(([place]) => place);
  const numbers = new Map(places.map((place, number) => [place, number]));
  const numbered = (some) => some.flatMap((place) => numbers.get(place) ?? []);
  const vectors = learnNearness(
    groups.map((group) => group.map(numbered)),
    questions.map(({ group }) => group.map(numbered)),
    places.length,
    DIMENSIONS,
  );

  // What moves a message far, and stands in many, is kept.
  const worth = (place) => {
    const vector = vectors.subarray(numbers.get(place) * DIMENSIONS, (numbers.get(place) + 1) * DIMENSIONS);
    return Math.hypot(...vector) * Math.sqrt(counts.get(place));
  };
  const kept = places
    .map((place) => ({ place, worth: worth(place) }))
    .sort((one, other) => other.worth - one.worth)
    .slice(0, KEPT)
    .map(({ place }) => place)
    .sort((one, other) => one - other);
  const keptNumbers = new Map(kept.map((place) => [place, numbers.get(place)]));
  const lies = (some) =>
    locate(
      vectors,
      DIMENSIONS,
      some.flatMap((place) => keptNumbers.get(place) ?? []),
    ).found;
  const found = groups.map((group, index) => ({ index, middle: middleOf(group.map(lies)) }));
  // The same can be asked in many ways, which lie apart.
  for (const { kind, group } of questions) {
    for (const cluster of gather(group.map(lies), Math.ceil(group.length / GATHERED))) {
      found.push({ kind, middle: middleOf(cluster) });
    }
  }
  const middles = found.flatMap(({ middle }) => Array.from(middle));

  if (isTrying) {
    const ranksOf = (some) =>
      some.map((each) => {
        const here = lies(placesOf(each.message, lexicon));
        const near = found.map(({ middle }) => nearness(here, middle));
        const right = Math.max(
          ...near.filter((_sum, at) =>
            each.kind ? found[at].kind === each.kind : found[at].index === each.index,
          ),
        );
        return near.filter((sum) => sum > right).length;
      });
    const tell = (name, ranks) => {
      const share = (least) =>
        `${Math.round((100 * ranks.filter((rank) => rank < least).length) / ranks.length)}%`;
      console.log(
        `${language}: of ${ranks.length} ${name} ${share(1)} found at once, ${share(10)} among ten`,
      );
    };
    tell('messages', ranksOf(held.filter(({ kind }) => !kind)));
    tell('questions', ranksOf(held.filter(({ kind }) => kind)));
  }
  const acts = readActs(language);
  return {
    examples: fingerprintOfExchanges(language),
    acts: learnActs(acts, exchanges, lexicon),
    does: exchanges.map(({ act }) => acts.findIndex(({ section }) => section === act)).join(' '),
    suited: Object.fromEntries(acts.map(({ section, answers }) => [section, answers])),
    pieces: learnWhatToGiveBack(language, lexicon),
    places: packNumbers(kept.map((place) => [place])),
    vectors: packVectors(
      kept.flatMap((place) =>
        Array.from(vectors.subarray(numbers.get(place) * DIMENSIONS, (numbers.get(place) + 1) * DIMENSIONS)),
      ),
    ),
    middles: packVectors(middles),
    questions: found.flatMap(({ kind }) => kind ?? []).join(' '),
    sections: sectionsOf(exchanges),
    answers: exchanges.map(({ answers }) => answers.join('\t')).join('\n'),
  };
}

for (const language of chosen.length ? chosen : all) {
  const learned = learn(language);
  if (isTrying) continue;
  const file = join(root, `src/backend/ai/companion/exchanges/${language}.json`);
  const options = { ...(await resolveConfig(file)), filepath: file };
  writeFileSync(file, await format(JSON.stringify(learned), options));
}
