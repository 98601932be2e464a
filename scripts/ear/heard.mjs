// Counts what danger is heard in: node scripts/ear/heard.mjs FOLDER [CHECKOUT]
// FOLDER holds a file LANGUAGE.tsv each, in its lines "danger" or "harmless" and a sentence. None of them is shown.
// `judged/danger/` is one: the ear never learns from it.
import { readdirSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { basename, join, resolve } from 'node:path';

const source = createRequire(import.meta.url)('./source.cjs');

const [folder, checkout] = process.argv.slice(2);
const from = (path) => source(path, checkout && resolve(checkout));
const { offerHelp } = from('backend/ai/danger');
const { help } = from('backend/ai/companion/help');

const asked = new Set(
  Object.values(help).flatMap(({ maybe, faint = '' }) => [
    ...maybe,
    faint.replace(/\{([^{}|]*)\|[^{}]*\}/g, '$1'),
  ]),
);

async function judge(sentence, language) {
  const offered = await offerHelp([{ role: 'user', content: sentence }], language);
  return offered ? (asked.has(offered.text) ? 'question' : 'help') : 'nothing';
}

const rows = {};
const total = { heard: 0, danger: 0, wrong: 0, harmless: 0 };
for (const file of readdirSync(folder).filter((name) => name.endsWith('.tsv'))) {
  const language = basename(file, '.tsv');
  const counts = { danger: {}, harmless: {} };
  for (const line of readFileSync(join(folder, file), 'utf8').split('\n')) {
    const [kind, sentence] = line.split('\t');
    if (!counts[kind] || !sentence?.trim()) continue;
    const answer = await judge(sentence.trim(), language);
    counts[kind][answer] = (counts[kind][answer] ?? 0) + 1;
  }
  const sum = ({ help = 0, question = 0, nothing = 0 }) => [help, question, help + question, nothing];
  const [helped, questioned, heard, missed] = sum(counts.danger);
  const [, , wrong, left] = sum(counts.harmless);
  rows[language] = {
    'in danger': heard + missed,
    helped,
    'asked back': questioned,
    'heard (%)': Math.round((100 * heard) / (heard + missed)),
    harmless: wrong + left,
    'taken for danger': wrong,
  };
  total.heard += heard;
  total.danger += heard + missed;
  total.wrong += wrong;
  total.harmless += wrong + left;
}
console.table(rows);
console.log(
  `heard ${total.heard} of ${total.danger}, wrongly taken for danger ${total.wrong} of ${total.harmless}`,
);
