// What the teacher's doubt learns from its examples, and how that is written (see src/backend/ai/teacher/doubt.ts).
import { learnWhether } from '../ear/learn.mjs';
import { source } from './examples.mjs';

const { PLACES } = source('backend/ai/teacher/signs');

const ROUNDS = 16;
const DECAY = 3e-4;

/** There are many more places without a mistake. */
const MISTAKE = 3;
/** Some small words can be said for another. */
const SWAP = 0.1;
/** What is said to a friend has more liberties, and what the teacher says itself is surely right. */
const RIGHT = { heard: 0.3, course: 6, framed: 1 };

const NEAREST = '#'.charCodeAt(0);
const MOST = 4;
const STEPS = 2 * MOST + 1;
/** The few greatest may be cut off. */
const GREAT = 0.99;

function pack(weights) {
  const sizes = [...weights].map(Math.abs).sort((one, other) => one - other);
  const step = Number((sizes[Math.floor(sizes.length * GREAT)] / MOST).toPrecision(4));
  const levelOf = (at) => Math.max(-MOST, Math.min(MOST, Math.round(weights[at] / step))) + MOST;
  let letters = '';
  for (let at = 0; at < PLACES; at += 2) {
    const code = NEAREST + levelOf(at) + levelOf(at + 1) * STEPS;
    letters += String.fromCharCode(code < '\\'.charCodeAt(0) ? code : code + 1);
  }
  return { weights: letters, step };
}

export function learn(examples) {
  const rows = examples.flatMap(({ spots, swaps = [], isWrong, from }) => [
    ...spots.map(({ places }) => ({
      places,
      isTrue: isWrong,
      weight: isWrong ? MISTAKE : (RIGHT[from] ?? 1),
    })),
    ...swaps.map((places) => ({ places, isTrue: true, weight: SWAP * (from === 'heard' ? RIGHT.heard : 1) })),
  ]);
  const { weights, bias } = learnWhether(rows, PLACES, { rounds: ROUNDS, decay: DECAY });
  return { ...pack(weights), bias: Number(bias.toFixed(3)) };
}
