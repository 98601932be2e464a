import type { Kind } from './words';

/** What a word's ending adds; each has a name in every language. */
export type Ending =
  'past' | 'not' | 'notPast' | 'wish' | 'together' | 'joining' | 'while' | 'if' | 'unless' | 'intention';

/** How a verb or an adjective goes on: ends a polite sentence, wishes, joins, is plain, or leads to another sentence. */
export type Role = 'polite' | 'wish' | 'joining' | 'plain' | 'leading';

export type Form = [text: string, role: Role, ending?: Ending];

/** By the last sign: before ます, before ない, before ば, before う, and the て-form. */
const ROWS: Record<string, [i: string, a: string, e: string, o: string, te: string]> = {
  う: ['い', 'わ', 'え', 'お', 'って'],
  く: ['き', 'か', 'け', 'こ', 'いて'],
  ぐ: ['ぎ', 'が', 'げ', 'ご', 'いで'],
  す: ['し', 'さ', 'せ', 'そ', 'して'],
  つ: ['ち', 'た', 'て', 'と', 'って'],
  ぬ: ['に', 'な', 'ね', 'の', 'んで'],
  ぶ: ['び', 'ば', 'べ', 'ぼ', 'んで'],
  む: ['み', 'ま', 'め', 'も', 'んで'],
  る: ['り', 'ら', 'れ', 'ろ', 'って'],
};

/** They look like verbs that only drop their る, and aren't. */
const STRONG =
  /[帰返入走切知要減滑喋蹴参握練焦散照湿茂]る$|^(?:かえる|はいる|はしる|しる|しゃべる|すべる|まいる|にぎる|ふりかえる|もちかえる|はりきる)$/;
/** Before ます they drop their る otherwise. */
const HONOURING = /(?:下さ|くださ|いらっしゃ|なさ|おっしゃ|ござ)る$/;

const WEAK_READING = /[いきしちにひみりぎじびえけせてねへめれげぜでべ]る$/;

export const isWeak = (word: string, reading: string) => WEAK_READING.test(reading) && !STRONG.test(word);

/** Before ます, before ない, before ば, before う, and the て-form. */
export function stemsOf(
  text: string,
  word: string,
  reading: string,
): [i: string, a: string, e: string, o: string, te: string] {
  const root = text.slice(0, -1);
  if (word.endsWith('する')) {
    const noun = root.slice(0, -1);
    return [`${noun}し`, `${noun}し`, `${noun}すれ`, `${noun}しよ`, `${noun}して`];
  }
  if (word === '来る') {
    return text === word ? [root, root, '来れ', '来よ', '来て'] : ['き', 'こ', 'くれ', 'こよ', 'きて'];
  }
  if (isWeak(word, reading)) return [root, root, `${root}れ`, `${root}よ`, `${root}て`];
  const [i, a, e, o, te] = ROWS[text.at(-1)!]!;
  return [
    root + (HONOURING.test(word) ? 'い' : i),
    word === 'ある' ? '' : root + a,
    root + e,
    root + o,
    root + (word === '行く' ? 'って' : te),
  ];
}

function inflectVerb(text: string, word: string, reading: string): Form[] {
  const [i, a, e, o, te] = stemsOf(text, word, reading);
  const ta = te.slice(0, -1) + (te.endsWith('で') ? 'だ' : 'た');
  return [
    [text, 'plain'],
    [`${i}ます`, 'polite'],
    [`${i}ました`, 'polite', 'past'],
    [`${i}ません`, 'polite', 'not'],
    [`${i}ませんでした`, 'polite', 'notPast'],
    [`${i}ましょう`, 'polite', 'together'],
    [`${i}たい`, 'wish', 'wish'],
    [`${i}たくない`, 'wish', 'not'],
    [`${i}たかった`, 'wish', 'past'],
    [`${i}ながら`, 'leading', 'while'],
    [te, 'joining', 'joining'],
    [ta, 'plain', 'past'],
    [`${a}ない`, 'plain', 'not'],
    [`${a}なかった`, 'plain', 'notPast'],
    [`${ta}ら`, 'leading', 'if'],
    [`${ta}り`, 'leading'],
    [`${e}ば`, 'leading', 'if'],
    [`${a}なければ`, 'leading', 'unless'],
    [`${o}う`, 'plain', 'intention'],
  ];
}

function inflectAdjective(text: string): Form[] {
  const root = text === 'いい' ? 'よ' : text.slice(0, -1);
  return [
    [text, 'plain'],
    [`${root}くない`, 'wish', 'not'],
    [`${root}かった`, 'wish', 'past'],
    [`${root}くなかった`, 'wish', 'notPast'],
    [`${root}くありません`, 'polite', 'not'],
    [`${root}くて`, 'joining', 'joining'],
    [`${root}く`, 'leading'],
  ];
}

const VERBS: Kind[] = ['act', 'go', 'stay', 'able', 'live', 'become', 'say', 'help'];

/** All that is made of a word, as it is written or as it is read. */
export const inflect = (text: string, kind: Kind, word: string, reading: string): Form[] =>
  VERBS.includes(kind)
    ? inflectVerb(text, word, reading)
    : kind === 'adjective'
      ? inflectAdjective(text)
      : [[text, 'plain']];
