// Teaches the teacher's doubt anew from sentences/, and writes what it has learned:
// node scripts/teacher/train.mjs
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { format, resolveConfig } from 'prettier';

import { root } from '../setup.mjs';
import { fingerprint, readExamples, source } from './examples.mjs';
import { learn } from './learn.mjs';

const { openDoubt } = source('backend/ai/teacher/doubt');

const PARTS = 5;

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
