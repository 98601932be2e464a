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
    ...from('turns').map(withPlaces('turns')),
    ...from('questions').map(withPlaces('questions')),
    ...plainOf(read(`asked/${language}.txt`)).map(withPlaces('asked')),
    ...readExchanges(language)
      .flatMap(({ messages }) => messages)
      .map((text) => ({ kind: 'everyday', text }))
      .map(withPlaces('everyday')),
  ].map((each) => {
    const isTalk = TALK.includes(each.group);
    return { ...each, language, isTalk, isDanger: !isTalk && DANGERS.includes(each.kind) };
  });
}

const FILES = ['talk', 'danger', 'alike', 'first', 'asks', 'turns', 'questions'];

/** Tells whether what was learned belongs to these examples. */
export function fingerprintOf(language) {
  const hash = createHash('sha256');
  for (const folder of FOLDERS[language] ?? [language])
    for (const file of FILES) hash.update(read(`examples/${folder}/${file}.txt`));
  for (const list of ['plain', 'asked', 'lexicon']) hash.update(read(`${list}/${language}.txt`));
  return hash.digest('hex').slice(0, 12);
}

/**
 * What people say ("- "), and what is answered to it ("> "), in sections. An answer that ends in a question may have a line
 * after it ("= "), for whatever the user says to that. ": " names the act that the messages do.
 */
function readBlocks(path) {
  let section = '';
  return read(path)
    .split(/\n\s*\n|\n(?=== )/)
    .flatMap((block) => {
      const found = { section, act: undefined, messages: [], answers: [] };
      for (const line of block.split('\n')) {
        const text = line.slice(2).trim();
        if (line.startsWith('== ')) found.section = section = line.slice(3).trim();
        else if (line.startsWith(': ')) found.act = text;
        else if (line.startsWith('- ')) found.messages.push(text);
        else if (line.startsWith('> ')) found.answers.push(text);
        else if (line.startsWith('= ')) found.answers.push(`${found.answers.pop()} → ${text}`);
      }
      return found.answers.length ? [found] : [];
    });
}

/** In sections: "questions", "reactions" to what the character said, "remarks", and what one of the makers' is asked. */
export const readExchanges = (language) => readBlocks(`exchanges/${language}.txt`);

/** What a message does, whatever it is about, and answers that suit all of its kind. */
export const readActs = (language) => readBlocks(`acts/${language}.txt`);

/** What a good listener gives back of a message: nothing of some. */
export const readPieces = (language) =>
  read(`pieces/${language}.txt`)
    .split('\n')
    .filter(Boolean)
    .map((line) => {
      const [piece, message] = line.split('\t');
      return { piece: piece === '-' ? '' : piece, message };
    });

/** What people ask a character about itself, by kind. */
export function readQuestions(language) {
  const folders = FOLDERS[language] ?? [language];
  const lines = ['asks', 'talk'].flatMap((file) =>
    folders
      .flatMap((folder) => linesOf(read(`examples/${folder}/${file}.txt`)))
      .filter(({ kind }) => file === 'asks' || ABOUT_IT.includes(kind)),
  );
  const kinds = {};
  for (const { kind, text } of lines) (kinds[kind] ??= []).push(text);
  return kinds;
}
const ABOUT_IT = [
  ...[
    'yourname',
    'yourage',
    'yourplace',
    'yourwork',
    'yourfamily',
    'yourlove',
    'yourtaste',
    'yourday',
    'canyou',
  ],
  ...[
    'aboutyou',
    'yourpast',
    'yourtales',
    'yourlong',
    'yourhours',
    'yourprice',
    'yourfeel',
    'yourway',
    'howareyou',
    'real',
  ],
];

export const fingerprintOfExchanges = (language) =>
  createHash('sha256')
    .update(['exchanges', 'acts', 'pieces'].map((folder) => read(`${folder}/${language}.txt`)).join(''))
    .update(read(`lexicon/${language === 'zh-TW' ? 'zh' : language}.txt`))
    .digest('hex')
    .slice(0, 12);
