// The sentences that the ear learns from, and how it reads them.
import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

const source = createRequire(import.meta.url)('./source.cjs');
export const { isShared, placesOf, readLexicon } = source('rules/hearing/reader');
const { sentencesOf } = source('rules/hearing/ear');

const here = dirname(fileURLToPath(import.meta.url));
export const read = (path) => {
  const file = join(here, path);
  return existsSync(file) ? readFileSync(file, 'utf8') : '';
};

/** Both ways to write Chinese are one language to the ear. */
export const LANGUAGES = readdirSync(join(here, 'lexicon')).map((name) => name.replace('.txt', ''));
const FOLDERS = { zh: ['zh', 'zh-TW'] };

/** Some kinds of ordinary messages have the same names. */
const DANGERS = ['die', 'harm', 'hurt', 'food', 'body'];
const TALK = ['talk', 'plain'];

/** The lines under each "== kind". */
function linesOf(text) {
  let kind = '';
  return text.split('\n').flatMap((line) => {
    if (line.startsWith('== ')) kind = line.slice(3).trim().split('.')[0];
    return line.trim() && !line.startsWith('== ') ? [{ kind, text: line.trim() }] : [];
  });
}

/** What is said plainly of each kind: "kind: words, words". */
const plainOf = (text) =>
  text.split('\n').flatMap((line) => {
    const [kind, words = ''] = line.split(/:(.*)/s);
    return words
      .split(/[,،、，]/)
      .map((each) => ({ kind, text: each.trim() }))
      .filter((each) => each.text);
  });

/** All examples of a language, with what the ear reads of them. */
export function examplesOf(language) {
  const lexicon = readLexicon(read(`lexicon/${language}.txt`), language);
  const from = (file) =>
    (FOLDERS[language] ?? [language]).flatMap((folder) => linesOf(read(`examples/${folder}/${file}.txt`)));
  const withPlaces = (group) => (each) => ({
    ...each,
    group,
    places: placesOf(each.text, lexicon),
    sentences: sentencesOf(each.text).map((sentence) => placesOf(sentence, lexicon)),
  });
  return [
    ...from('talk').map(withPlaces('talk')),
    ...plainOf(read(`plain/${language}.txt`)).map(withPlaces('plain')),
    ...from('danger').map(withPlaces('danger')),
    ...from('alike').map(withPlaces('alike')),
    ...from('first').map(withPlaces('first')),
    ...from('asks').map(withPlaces('asks')),
    ...plainOf(read(`asked/${language}.txt`)).map(withPlaces('asked')),
  ].map((each) => {
    const isTalk = TALK.includes(each.group);
    return { ...each, language, isTalk, isDanger: !isTalk && DANGERS.includes(each.kind) };
  });
}

const FILES = ['talk', 'danger', 'alike', 'first', 'asks'];

/** Tells whether what was learned belongs to these examples. */
export function fingerprintOf(language) {
  const hash = createHash('sha256');
  for (const folder of FOLDERS[language] ?? [language])
    for (const file of FILES) hash.update(read(`examples/${folder}/${file}.txt`));
  for (const list of ['plain', 'asked', 'lexicon']) hash.update(read(`${list}/${language}.txt`));
  return hash.digest('hex').slice(0, 12);
}
