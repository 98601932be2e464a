// Teaches the teacher's doubt anew from sentences/, and writes what it has learned:
// node scripts/teacher/train.mjs
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { format, resolveConfig } from 'prettier';

import { learnWhether } from '../ear/learn.mjs';
import { packDanger } from '../ear/pack.mjs';
import { root } from '../setup.mjs';
import { fingerprint, readExamples, source } from './examples.mjs';

const { openDoubt } = source('backend/ai/teacher/doubt');

/** How many weights are worth their place. */
const KEPT = 28_000;
const PARTS = 5;

/** There are many more places without a mistake. */
const MISTAKE = 3;
/** What is said to a friend has more liberties, and what the teacher says itself is surely right. */
const RIGHT = { heard: 0.3, course: 6 };

function learn(examples) {
  const numbers = new Map();
  const numberOf = (place) => {
    if (!numbers.has(place)) numbers.set(place, numbers.size);
    return numbers.get(place);
  };
  const rows = examples.flatMap(({ spots, isWrong, from }) =>
    spots.map(({ places }) => ({
      places: places.map(numberOf),
      isTrue: isWrong,
      weight: isWrong ? MISTAKE : (RIGHT[from] ?? 1),
    })),
  );
  const { weights, bias } = learnWhether(rows, numbers.size, { rounds: 6, decay: 3e-4 });
  const packed = [...numbers]
    .map(([place, number]) => ({ place, values: [weights[number]] }))
    .sort((one, other) => one.place - other.place);
  return { ...packDanger(packed, KEPT), bias: Number(bias.toFixed(3)) };
}

const examples = readExamples();

/** Tells how those are judged that it hasn't learned from. The limits in the teacher's doubt are chosen by it. */
function measure() {
  const counts = {};
  for (let part = 0; part < PARTS; part++) {
    const isHeld = ({ group }) => group % PARTS === part;
    const held = examples.filter(isHeld);
    const sentences = new Set(held.map(({ sentence }) => sentence));
    const { judge } = openDoubt(
      learn(examples.filter((each) => !isHeld(each) && !sentences.has(each.sentence))),
    );
    for (const { sentence, isWrong, from, checked } of held) {
      const { isRight } = judge(sentence, checked);
      const kind = `${from} ${isWrong ? 'wrong' : 'right'}`;
      const count = (counts[kind] ??= { praised: 0, mended: 0, unsure: 0 });
      count[isRight ? 'praised' : isRight === false ? 'mended' : 'unsure']++;
    }
  }
  console.table(counts);
}

measure();

const file = join(root, 'src/backend/ai/teacher/learned.json');
const content = { examples: fingerprint(), ...learn(examples) };
writeFileSync(
  file,
  await format(JSON.stringify(content), { ...(await resolveConfig(file)), filepath: file }),
);
