// The sentences that the teacher's doubt learns from, and what it sees in them.
import { createHash } from 'node:crypto';
import { readdirSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

import { FRAMES, readFrames } from './frames.mjs';

const here = dirname(fileURLToPath(import.meta.url));
export const source = createRequire(import.meta.url)('../ear/source.cjs');

const FOLDER = join(here, 'sentences');
const HEARD = join(here, '../ear/examples/ja');
const JUDGED = join(here, '../../tests/backend/japanese/sentences.tsv');

const linesOf = (file) => readFileSync(file, 'utf8').trim().split('\n').filter(Boolean);

/** "{right|wrong|wrong}": the right sentence, and one for each mistake. */
function spread(line) {
  const parts = line.split(/[{}]/).map((part, index) => (index % 2 ? part.split('|') : [part]));
  const write = (at, choice) => parts.map((choices, index) => choices[index === at ? choice : 0]).join('');
  return {
    right: write(),
    wrong: parts.flatMap((choices, at) => choices.slice(1).map((_each, index) => write(at, index + 1))),
  };
}

/** Those that show what was learned are never learned from. */
const judgedLines = () => linesOf(JUDGED).filter((line) => line.startsWith('dev\t'));

/** A right sentence, and how learners say it. */
function groupsOf() {
  const from = (ending, name, read) =>
    readdirSync(FOLDER)
      .filter((file) => file.endsWith(ending))
      .sort()
      .flatMap((file) =>
        linesOf(join(FOLDER, file)).map((line) => ({
          from: file === 'course.txt' ? 'course' : name,
          ...read(line),
        })),
      );
  const judged = judgedLines()
    .map((line) => line.split('\t'))
    .map(([, , kind, sentence, mended]) =>
      kind === 'right' ? { right: sentence, wrong: [] } : { right: mended, wrong: [sentence] },
    );
  const heard = ['talk', 'alike', 'asks'].flatMap((name) => linesOf(join(HEARD, `${name}.txt`)));
  return [
    ...from('.txt', 'written', spread),
    ...from('.tsv', 'pairs', (line) => {
      const [right, wrong] = line.split('\t');
      return { right, wrong: [wrong] };
    }),
    ...judged.map((each) => ({ from: 'judged', ...each })),
    ...heard.filter((line) => !line.startsWith('==')).map((right) => ({ from: 'heard', right, wrong: [] })),
    ...readFrames(source('backend/ai/teacher/inflect')).map((right) => ({
      from: 'framed',
      right,
      wrong: [],
    })),
  ];
}

/** Between which signs of the wrong sentence the mistake is. */
function differ(wrong, right) {
  let start = 0;
  while (start < wrong.length && wrong[start] === right[start]) start++;
  let same = 0;
  while (same < Math.min(wrong.length, right.length) - start && wrong.at(-1 - same) === right.at(-1 - same))
    same++;
  return { start, end: wrong.length - same };
}

/** Learners take one of them for another. */
const SMALL = ['を', 'が', 'に', 'で', 'と', 'から', 'の'];
const OTHERS = 2;

/** What it looks like with another small word in place of each. That is mostly wrong. */
function swapsOf(sentence, parts, { spotsIn, placesOf }) {
  return parts.flatMap((part, at) => {
    if (part.piece || !SMALL.includes(part.text)) return [];
    const others = SMALL.filter((each) => each !== part.text);
    const first = sentence.length + at;
    return Array.from({ length: OTHERS }, (_none, by) => {
      const text = others[(first + by * 3) % others.length];
      return placesOf(spotsIn(sentence, parts.with(at, { ...part, text }))[at]);
    });
  });
}

/** All sentences, each with those places that tell what is right or wrong. */
export function readExamples() {
  const { normalize, sentencesIn } = source('backend/ai/teacher/hear');
  const { checkByRules, strip } = source('backend/ai/teacher/mistakes');
  const { partsOf, placesOf, spotsIn } = source('backend/ai/teacher/signs');
  const cut = (text) => sentencesIn(normalize(text));
  const bare = (sentence) => strip(sentence).plain;
  const groups = groupsOf();
  const right = new Set(groups.flatMap((group) => cut(group.right).map(bare)));
  const seen = new Set();
  const read = (sentence, group, from, meant) => {
    const isWrong = meant !== undefined;
    if (seen.has(sentence) || (isWrong && right.has(bare(sentence)))) return [];
    seen.add(sentence);
    const checked = checkByRules(sentence);
    const known = checked.literal ?? checked.parts;
    const parts = partsOf(sentence, known);
    const spots = spotsIn(sentence, known).map((signs, at) => ({
      ...parts[at],
      places: placesOf(signs),
    }));
    const example = { sentence, group, from, isWrong, checked };
    if (!isWrong)
      return [{ ...example, spots, swaps: swapsOf(sentence, checked.parts, { spotsIn, placesOf }) }];
    // What the rules know needs no learning.
    if (parts.some(({ mistake }) => mistake)) return [{ ...example, spots: [] }];
    const { start, end } = differ(bare(sentence), bare(meant));
    const isThere = (spot, at) =>
      start < end
        ? spot.start < end && spot.end > start
        : spot.start === start || (spot.end === start && at === parts.length - 1);
    return [{ ...example, spots: spots.filter(isThere) }];
  };
  return groups.flatMap(({ from, ...group }, number) => {
    const meant = cut(group.right);
    return [
      ...meant.flatMap((sentence) => read(sentence, number, from)),
      ...group.wrong.flatMap((text) => {
        const said = cut(text);
        const find = (sentence, at) =>
          said.length === meant.length
            ? meant[at]
            : (meant.find((each) => each[0] === sentence[0]) ?? meant[0]);
        return said.flatMap((sentence, at) => read(sentence, number, from, find(sentence, at)));
      }),
    ];
  });
}

/** Tells whether what was learned belongs to these sentences. */
export function fingerprint() {
  const hash = createHash('sha256');
  for (const name of readdirSync(FOLDER).sort()) hash.update(readFileSync(join(FOLDER, name)));
  hash.update(readFileSync(FRAMES));
  hash.update(judgedLines().join('\n'));
  return hash.digest('hex').slice(0, 16);
}
