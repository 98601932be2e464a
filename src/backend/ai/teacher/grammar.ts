import type { Entry } from './dictionary';
import type { Role } from './inflect';
import type { Kind } from './words';

/* Right sentences, as rows of letters: one for each kind of word, and a figure for the form of verbs and adjectives. */

const LETTERS: Record<Exclude<Kind, 'particle'>, string> = {
  ...{ person: 'h', place: 'p', time: 't', thing: 'n', deed: 's', quality: 'g', adjective: 'a' },
  ...{ adverb: 'd', before: 'r', interjection: 'i' },
  ...{ act: 'A', go: 'G', stay: 'S', able: 'E', live: 'L', become: 'B', say: 'O', help: 'H' },
};
const ROLES: Record<Role, string> = { polite: '1', wish: '2', joining: '3', plain: '4', leading: '5' };

/** One does something by them, or travels. */
const MEANS =
  /^(?:何|電車|バス|車|自転車|地下鉄|飛行機|テレビ|ラジオ|パソコン|コンピューター|携帯|電話|メール|.+語)$/;
/** They need something before them. */
const EMPTY = /^(?:ほう|こと|つもり)$/;

/** Small words that share a letter, or mean something else by themselves. */
const PARTICLES: Record<string, string> = Object.fromEntries(
  Object.entries({
    c: 'です でした じゃありません ではありません じゃないです じゃありませんでした',
    ...{
      D: 'だ だった',
      J: 'だったら',
      F: 'から',
      C: 'けど',
      T: 'まで',
      Y: 'より',
      P: 'ください',
      y: 'さん',
    },
    ...{ x: 'ぐらい くらい だけ', と: 'や', g: 'どう そう' },
  }).flatMap(([letter, words]) => words.split(' ').map((word) => [word, letter])),
);

function letterOf({ kind, role, word, number }: Entry): string {
  if (kind === 'particle') return PARTICLES[word] ?? word;
  if (EMPTY.test(word)) return 'o';
  if (MEANS.test(word)) return 'm';
  // Hours need their particle, days don't.
  if (kind === 'time' && (number || word === '何時')) return 'k';
  const letter = LETTERS[kind];
  return kind === 'adjective' || /[A-Z]/.test(letter) ? letter + ROLES[role] : letter;
}

/** What a stretch of a sentence can be, written in hiragana. */
export const lettersOf = (text: string, entries: Entry[] = []): Set<string> =>
  new Set([...entries.map(letterOf), ...(PARTICLES[text] ? [PARTICLES[text]] : [])]);

export const FOREIGN_WORD = 'u';
export const COUNTED_THINGS = ['d', 'n'];

const BEFORE = '(?:r|a[24]|gな|[hptknmsu]y?の|[AGSELBOH]4)';
const NOUN = `(?:${BEFORE}*[hptknmsu]y?x?|${BEFORE}+o)`;
const NOUNS = `${NOUN}(?:と${NOUN})*`;
const PEOPLE = `${BEFORE}*[hu]y?`;
const TOPIC = `${NOUNS}(?:[にでとへ]|F|T)?[はも]`;
/** Stands in nearly any sentence. */
const FREE = `${TOPIC}|${BEFORE}*(?:t(?:に|F|T|x)?|k(?:に|F|T)|[mu]で)|d|a5|gに|nx`;
/** Where something is done. */
const PLACE = `${BEFORE}*[ps]で`;

/** With a verb of each kind, and what belongs to it. */
const withVerb = (form: string) =>
  `(?:${[
    `(?:${FREE}|${PLACE}|${NOUNS}(?:を|F|T)|${PEOPLE}[がとに])*s?A`,
    `(?:${FREE}|${PLACE}(?=${NOUNS}[にへ])|${NOUNS}(?:[にへ]|F|T)|${PEOPLE}[がと])*G`,
    `(?:${TOPIC}|${NOUNS}[にが]|${BEFORE}*t|d|${PEOPLE}と)*S`,
    `(?:${FREE}|${PLACE}|${NOUNS}が)*E`,
    `(?:${FREE}|${PLACE}|${BEFORE}*[hnsu]y?が|${NOUNS}(?:F|T)|${PEOPLE}[とに])*L`,
    `(?:${FREE}|${NOUNS}[がに])*B`,
  ].join('|')})${form}`;

const DESCRIBED = `(?:${FREE}|${PLACE}|${NOUNS}(?:が|Y|F|T)|${NOUN}と${NOUN}と)*`;
const PLAIN = withVerb('4');
const IS = '(?:gc|a[24]c?)';

const CLAUSE = `(?:${[
  withVerb('(?:[14]|2c?|3(?:P|[SH](?:1|2c?)|も?a4c))'),
  // What somebody thinks, plans, likes to do or has done.
  `(?:${PLAIN}|${DESCRIBED}(?:a[24]|[ghnps]D|[mnu]))とO(?:1|3S1)`,
  `${PLAIN}[noの](?:c|[がはも]d*(?:[SE]1|${IS}))`,
  `${DESCRIBED}(?:${NOUN}(?:DF)?c|gDFc|a4Fc|${IS})`,
  `(?:${FREE}|${NOUNS}を)*P`,
].join('|')})`;

const LEADING = `(?:${[
  `${CLAUSE}(?:F|C|が)`,
  withVerb('[35]'),
  `(?:${PLAIN}|${DESCRIBED}a4)(?:か|t[には]?)`,
  `${DESCRIBED}[ghnpst](?:DF|DC|J)`,
].join('|')})`;

/** Nothing is done to two things at once. */
const TWICE = '(?!.*を[^A-Z]*を)';

export const RIGHT = new RegExp(
  `^${TWICE}i*(?:i|${LEADING}{0,2}(?:${CLAUSE}|${DESCRIBED}gD?)(?:か|ね|よ|よね)?)$`,
);
