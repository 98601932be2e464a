import { formOf, type Piece } from './lexicon';
import type { MistakeId } from './mistakes';
import type { Part } from './parse';

/* A verb with the phrases before it, and what they are, as far as anybody needs to know it to judge them. */

export interface Phrase {
  noun: Part;
  /** The small word after it. */
  mark?: Part;
  /** は, を and others; nothing where it stands alone, `-` where something seems to be missing. */
  as: string;
  next?: Part;
  /** Which part of something: its top, its front. */
  isPosition?: boolean;
  /** An hour with its minutes. */
  isMoment?: boolean;
  /** It says how long ago. */
  isAgo?: boolean;
  /** The day that it is a part of: yesterday's evening. */
  day?: Part;
  /** It stood before another verb. */
  isCarried?: boolean;
  /** Whether it belongs to the verb before can't be told. */
  isDoubtful?: boolean;
}

/** A verb, or whatever else something is said with. */
export interface Deed {
  head: Part;
  /** As dictionaries have it; the noun that する makes a verb. */
  word: string;
  /** What follows it, with other verbs after て. */
  rest: Part[];
  phrases: Phrase[];
  /** Made of a noun and する or できる. */
  isMade: boolean;
  /** Tells what a noun is like. */
  isBefore: boolean;
  next?: Part;
  isAsked: boolean;
  /** How it is done, or what it becomes, stands right before it. */
  isShaped: boolean;
  /** What stands after the next word. */
  following: string;
}

export interface Mend {
  part: Part;
  mended: string;
  mistake: MistakeId;
}

/** Right, perhaps, surely wrong, or never meant. */
export type Verdict = boolean | Mend[] | 'never';

export const among = (words: string) => {
  const all = new Set(words.split(' '));
  return (word: string) => all.has(word);
};

export const ME = /^(?:私|僕|俺)$/;
export const ASKING = /^(?:だれ|誰|何|なに|どこ|どれ|どちら)$/;

export const PAST = /^(?:昨日|先週|先月|去年|おととい|一昨日|一昨年|昨夜|昨晩|夕べ|ゆうべ)$/;
export const FUTURE = /^(?:明日|あさって|明後日|来週|来月|来年|再来週|再来年)$/;
export const RELATIVE = /^(?:今日|今|毎.|今.|最近|さっき|将来)$/;
/** They are when something is done, not how long. */
export const DATES = /曜日|^(?:誕生日|たんじょう日|.曜)$/;

export const KANJI = /[\u3400-\u9fff]/;

export const wordOf = ({ piece, text }: Part) => piece?.word ?? text;
export const kindOf = ({ piece, counted }: Part): Piece['kind'] | 'number' | 'foreign' =>
  counted ? (/[時分月年日歳間週]$/.test(counted.sign) ? 'time' : 'number') : (piece?.kind ?? 'foreign');
/** What it is, as far as verbs mind; `open` can be anything. */
export function sortsOf(part: Part): string[] {
  const kind = kindOf(part);
  if (!part.piece || kind === 'number' || kind === 'foreign') return ['open'];
  const sorts = part.piece.sorts ?? [];
  if (kind === 'thing') return sorts.length ? sorts : ['open'];
  return kind === 'deed' ? [...sorts, kind] : sorts.length ? sorts : [kind];
}
export const kindIn = ({ noun, isPosition }: Phrase) =>
  isPosition ? 'place' : wordOf(noun) === '前' ? 'time' : kindOf(noun);

export const mend = (part: Part | undefined, mended: string, mistake: MistakeId): Mend[] | false =>
  !!part && [{ part, mended, mistake }];

export const has = ({ rest }: Deed, ...texts: string[]) => rest.some(({ text }) => texts.includes(text));
/** Some words only end as if they denied something: 少ない, 危ない, つまらない. */
export const isNegative = (deed: Deed) =>
  has(deed, 'ません', 'ませんでした', 'ないで', 'ず', 'ずに', 'なきゃ', 'なくちゃ') ||
  [deed.head, ...deed.rest].some(
    ({ piece, text, to }) =>
      !(piece?.kind === 'adjective' && piece.word !== '無い') &&
      ((to === 'K' && text.endsWith('な')) || /ない|ありません/.test(text)),
  );
export const isWish = ({ rest }: Deed) => rest.some(({ text, to }) => text === 'た' && to === 'K');
/** Somebody can do it, has it done or lets it be done: who does what is another question then. */
export const isTurned = ({ head, rest }: Deed) =>
  [head, ...rest].some(
    ({ piece, to, text }) => piece?.isTurned || (to === 'R' && /^(?:ら?れ|さ?せ)$/.test(text)),
  );
/** Some leave out the い. */
export const isLasting = ({ head, rest }: Deed) =>
  rest.some(
    ({ piece, to, text }, at) =>
      piece?.word === 'いる' ||
      ((rest[at - 1] ?? head).to === 'T' && /^[VYMKT]$/.test(to) && /^[るたてなま]/.test(text)),
  );

/** Another verb, or another form of the same, where this one stands. */
export function replace({ head, rest }: Deed, word: string, mistake: MistakeId, form?: string): Verdict {
  const isKana = !KANJI.test(head.text) || !KANJI.test(word);
  const next = rest[0];
  const made = formOf(word, isKana, head.to, next?.text ?? '', form);
  const first = !!made && mend(head, made.text, mistake);
  if (!first) return false;
  return made.isWhole && next ? [...first, { part: next, mended: '', mistake }] : first;
}

/** When something is, not how long it takes. */
export const isMoment = ({ noun, isMoment: isKnown }: Phrase) =>
  !!isKnown ||
  /^クリスマス$|正月$|休み$/.test(wordOf(noun)) ||
  DATES.test(wordOf(noun)) ||
  wordOf(noun) === '何時' ||
  /^[時月]$/.test(noun.counted?.sign ?? '');

export const isDated = ({ noun, isAgo, day = noun }: Pick<Phrase, 'noun' | 'isAgo' | 'day'>) =>
  !!isAgo || PAST.test(wordOf(day)) || FUTURE.test(wordOf(day));
