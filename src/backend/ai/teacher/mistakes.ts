import {
  isDated,
  judge,
  judgeDeed,
  judgeNext,
  judgeNoun,
  judgeOrder,
  kindOf,
  POSITIONS,
  recount,
  wordOf,
  type Deed,
  type Mend,
  type Phrase,
} from './frames';
import { parse, type Part, type Path } from './parse';

/* Tells whether a sentence is right, wrong or beyond the teacher. It is wrong only where nothing right can be read in it. */

export type MistakeId =
  | 'greeting'
  | 'topic'
  | 'object'
  | 'direction'
  | 'negative'
  | 'polite'
  | 'twice'
  | 'likes'
  | 'adjectivePast'
  | 'adjectiveNot'
  | 'adjectiveIs'
  | 'noAdjective'
  | 'beforeNoun'
  | 'withoutNo'
  | 'alive'
  | 'lifeless'
  | 'goal'
  | 'living'
  | 'place'
  | 'day'
  | 'past'
  | 'oneself'
  | 'honour'
  | 'also'
  | 'becomes'
  | 'counting'
  | 'does'
  | 'form'
  | 'future'
  | 'gives'
  | 'mark'
  | 'means'
  | 'meets'
  | 'never'
  | 'nominal'
  | 'noun'
  | 'order'
  | 'ownVerb'
  | 'pair'
  | 'spelling'
  | 'these'
  | 'verbBefore'
  | 'when'
  | 'withNo';

export interface Checked {
  /** Undefined in doubt. */
  isRight?: boolean;
  mended: string;
  found: MistakeId[];
  /** The words, as they are most likely meant. */
  parts: Part[];
}

const isWord = (part: Part) => !!(part.piece ?? part.counted) || !!part.isForeign;
const HELPERS = new Set(
  'いる ある おる みる 見る しまう くれる もらう あげる 置く 来る 行く いただく 下さる くださる 欲しい ほしい'.split(
    ' ',
  ),
);

const KANJI = /[\u3400-\u9fff]/;

/** The next verb may be meant. */
const LEADING = /^(?:ながら|ば|り|ら|れば|たら)$/;

/** What isn't known may make another word with what is beside it. */
const isUnclear = (parts: Part[], { part }: Mend) =>
  parts.some(
    ({ isForeign, text, start, end }) =>
      isForeign && /[\u3400-\u9fff]/.test(text) && start <= part.end && end >= part.start,
  );

interface Reading {
  mends: Mend[];
  /** Something in it can't be judged. */
  isDoubtful: boolean;
}

/** A word with all that follows it up to the next, and with the verbs that help it. */
function cut(parts: Part[]): { at: number; rest: Part[]; next?: Part }[] {
  const groups: { at: number; rest: Part[]; next?: Part }[] = [];
  for (let at = 0; at < parts.length; at++) {
    const part = parts[at]!;
    if (!isWord(part)) continue;
    let end = at + 1;
    for (; end < parts.length && parts[end]!.text !== '、'; end++) {
      const { piece } = parts[end]!;
      const isHelper =
        part.piece?.opens === 'verb' &&
        parts[end - 1]!.to === 'T' &&
        HELPERS.has(piece?.word ?? '') &&
        piece!.opens === 'verb';
      if (isWord(parts[end]!) && !isHelper) break;
    }
    groups.push({ at, rest: parts.slice(at + 1, end), next: parts[end] });
    at = end - 1;
  }
  return groups;
}

/** Signs from other languages, and Chinese ones, make longer words. */
const isCompound = (one: Part, next: Part, gaps: Set<number>) =>
  next.start === one.end &&
  !gaps.has(next.start) &&
  /[^ぁ-ん]$/.test(one.text) &&
  /^[^ぁ-ん]/.test(next.text);

const opensAs = ({ piece }: Part) => piece?.opens ?? 'noun';
const isNoun = (part: Part) => /^(?:noun|dependent)$/.test(opensAs(part));

/** What each verb of a sentence has to do with the words before it. */
function read({ parts }: Path, gaps: Set<number>, isQuestion: boolean): Reading | undefined {
  const mends: Mend[] = [];
  let doubts = 0;
  let open: Phrase[] = [];
  for (const { at, rest, next } of cut(parts)) {
    const part = parts[at]!;
    const before = parts[at - 1];
    const last = rest.at(-1) ?? part;
    mends.push(...judgeNext(part, before));
    // だと belongs to what is said.
    const said = rest.findIndex(({ to }) => to !== 'N' && to !== 'こと');
    const mark = ['C', 'W'].includes(rest[said]?.to ?? '') ? rest[said] : undefined;
    const isSaid = !next || rest.some(({ to }) => ['M', 'だ', 'ん', 'E', 'L', 'Y', 'K'].includes(to));
    const isMaking =
      /^(?:する|できる)$/.test(next?.piece?.word ?? '') && part.piece?.kind === 'deed' && !rest.length;
    if (isMaking) continue;

    const isMeasure = rest[0]?.text === 'さ';
    if ((isNoun(part) || isMeasure) && (mark || !isSaid)) {
      if ((last.to === 'の' && next?.piece?.opens !== 'verb') || (last.to === 'B' && rest.length)) continue;
      const as = last.to === 'の' ? 'の' : (mark?.text.replace(/^(.)[はも]$/, '$1') ?? '');
      // Before something that takes place is a time.
      const owner = parts[at - 2];
      const isPlace = wordOf(part) !== '前' || (!!owner && kindOf(owner) === 'place');
      const isPosition = before?.to === 'の' && POSITIONS.test(wordOf(part)) && isPlace;
      const phrase: Phrase = { noun: part, mark, as, next, isPosition };
      // One thing after the other, each with its number.
      if (part.counted && mark?.text === 'と' && open.at(-1)?.as === 'を') {
        open.pop();
        continue;
      }
      // What is counted comes first, or の stands between.
      const isThings = part.counted && /^[つ個枚本冊台匹杯人]$/.test(part.counted.sign);
      if (isThings && !rest.length && next && isNoun(next) && !next.counted) doubts++;
      const of = part.counted && open.findLast((other) => /^[がを]$/.test(other.as))?.noun;
      if (of && (!mark || (mark.text === 'を' && open.at(-1)?.as === 'を'))) {
        const recounted = recount(part, of);
        if (recounted) mends.push(...recounted);
        else doubts++;
        if (mark) mends.push({ part: mark, mended: '', mistake: 'counting' });
        if (mark) continue;
      } else if (!mark && next && next.text !== '、' && !['time', 'number'].includes(kindOf(part))) {
        if (!isCompound(part, next, gaps)) {
          const after = { ...part, start: part.end };
          const pointing = { これ: 'この', それ: 'その', あれ: 'あの' }[part.text];
          const isSaidOf = isNoun(next) && parts[parts.indexOf(next) + 1]?.text === 'です';
          if (/^(?:私|僕|俺)$/.test(wordOf(part)) && isSaidOf) {
            const isOwner = open.some((other) => other.as === 'は');
            mends.push({ part: after, mended: isOwner ? 'の' : 'は', mistake: isOwner ? 'withNo' : 'topic' });
          } else if (pointing && isNoun(next) && (gaps.has(next.start) || /^[\u3400-\u9fff]/.test(next.text)))
            mends.push({ part, mended: pointing, mistake: 'these' });
          else if (isNoun(next) || (part.isForeign && KANJI.test(part.text))) doubts++;
          else phrase.as = '-';
        }
      }
      open.push(phrase);
      continue;
    }
    if (opensAs(part) === 'adverb' && !rest.some(({ to }) => to === 'M')) {
      if (/^(?:あまり|とても|まだ|全然|ぜんぜん)$/.test(wordOf(part)))
        open.push({ noun: part, as: '', next });
      continue;
    }
    const isManner = part.piece?.kind === 'quality' && rest.length === 1 && ['C', 'なる'].includes(last.to);
    if (isManner || opensAs(part) === 'interjection' || part.piece?.kind === 'before') continue;

    const isMade = /^(?:する|できる)$/.test(wordOf(part)) && before?.piece?.kind === 'deed';
    const isBefore =
      !!next && opensAs(next) === 'noun' && isWord(next) && ['V', 'Y', 'A', 'B'].includes(last.to);
    const word =
      isMade && wordOf(part) === 'する' ? wordOf(before!) : wordOf(part).replace(/(?<=.)する$/, '');
    const isAsked = isQuestion || rest.some(({ text, to }) => to === 'E' && /^(?:か|の)/.test(text));
    const deed: Deed = { head: part, word, rest, phrases: open, isMade, isBefore, next, isAsked };
    mends.push(...judgeNoun(deed, before), ...judgeOrder(deed));
    const objects = open.filter(({ as }) => as === 'を');
    const made = objects.at(-1);
    if (objects.length > 1 && word === 'する' && made === open.at(-1) && made!.noun.piece?.kind === 'deed') {
      mends.push({ part: made!.mark!, mended: '', mistake: 'does' });
      open.pop();
    } else if (objects.length > 1 && !isBefore) doubts++;
    const whole = judgeDeed(deed);
    if (Array.isArray(whole)) mends.push(...whole);
    else if (whole === 'never') return undefined;
    else if (!whole) doubts++;
    const left: Phrase[] = [];
    for (const phrase of open) {
      const verdict = judge(phrase, deed);
      if (verdict === 'never') return undefined;
      if (verdict === true) {
        if (isBefore && ['は', 'も'].includes(phrase.as) && !isDated(phrase)) left.push(phrase);
      } else if (opensAs(phrase.noun) === 'adverb' && next) left.push(phrase);
      else if (isBefore) left.push({ ...phrase, isDoubtful: !verdict });
      else if (verdict && !phrase.isDoubtful) mends.push(...verdict);
      else if (!verdict && (['T', 'に'].includes(last.to) || LEADING.test(last.text)))
        left.push({ ...phrase, isDoubtful: true });
      else doubts++;
    }
    open = left;
    // What somebody does can be spoken of like a thing.
    const named = rest.find(({ to }) => to === 'こと');
    if (named && mark) open.push({ noun: named, mark, as: mark.text, next });
  }
  // What is done among others ends in する.
  const listed = parts.findLastIndex(({ text, to }) => text === 'り' && to === 'L');
  if (listed >= 0 && parts[listed + 1]?.piece?.word !== 'する') doubts++;
  doubts += open.filter(({ as }) => /^[をへの]$/.test(as)).length;
  return { mends, isDoubtful: doubts > 0 };
}

/** In signs. Nobody who learns writes longer sentences, and reading them would take too long. */
const LONGEST = 80;

const GAPS = /[\s\u3000]/;

/** Puts what is meant where it was said otherwise, and leaves the learner's gaps alone. */
function write(text: string, places: number[], mends: Mend[]): string {
  let mended = text;
  for (const { part, mended: by } of [...mends].sort((one, other) => other.part.start - one.part.start)) {
    const to = places[part.end - 1]! + 1;
    const from = part.end > part.start ? places[part.start]! : to;
    mended = mended.slice(0, from) + by + mended.slice(to);
  }
  return mended;
}

interface Candidate {
  path: Path;
  mends: Mend[];
  isDoubtful: boolean;
  cost: number;
}

const mistakesIn = ({ mends }: Candidate) => [...new Set(mends.map(({ mistake }) => mistake))];

function readingsOf(sentence: string): { places: number[]; found: Candidate[] } {
  const places: number[] = [];
  const gaps = new Set([0]);
  let plain = '';
  for (const { 0: sign, index } of sentence.matchAll(/./gsu)) {
    if (/[\p{L}\p{N}々、,%.]/u.test(sign)) {
      plain += sign === ',' ? '、' : sign;
      places.push(index);
    } else if (GAPS.test(sign)) gaps.add(plain.length);
  }
  // A topic can be asked about by itself.
  const isAsked = /[はも]\s*[?？]/.test(sentence);
  const found = (plain.length > LONGEST ? [] : parse(plain, gaps)).flatMap((path) => {
    const reading = read(path, gaps, /[?？]/.test(sentence));
    if (!reading) return [];
    const own = path.parts.flatMap((part) =>
      part.mistake ? [{ part, mended: part.mended!, mistake: part.mistake }] : [],
    );
    const mends = [...own, ...reading.mends];
    return {
      path,
      mends,
      isDoubtful:
        reading.isDoubtful ||
        (path.isFragment && !isAsked) ||
        path.parts.some(({ isUnknown }) => isUnknown) ||
        mends.some((each) => isUnclear(path.parts, each)),
      cost: path.cost,
    };
  });
  return {
    places,
    found: found.sort(
      (one, other) => mistakesIn(one).length - mistakesIn(other).length || one.cost - other.cost,
    ),
  };
}

const MOST_MENDS = 4;
/** Nobody reads a sentence so where another way is this much shorter. */
const FARFETCHED = 0.35;
/** And a mistake isn't found in a reading that is longer by this than others. */
const UNLIKELY = 0.6;

/** What is mended is checked in its turn, and is right in the end or isn't offered. */
function checkSentence(sentence: string, rounds = 3): Checked {
  const { places, found } = readingsOf(sentence);
  const sure = found.filter(({ isDoubtful }) => !isDoubtful);
  const least = Math.min(...found.map(({ cost }) => cost));
  const best = sure.find(({ mends, cost }) => mends.length && cost <= least + UNLIKELY);
  const isLikely = (each: Candidate) =>
    !each.mends.length && each.cost <= (best?.cost ?? Infinity) + FARFETCHED;
  const right = sure.find(isLikely);
  const as = ({ path }: Candidate): Checked => ({ mended: sentence, found: [], parts: path.parts });
  if (right) return { ...as(right), isRight: true };
  // What may be right isn't corrected.
  const doubtful = found.find(isLikely) ?? found[0];
  const unsure = doubtful ? as(doubtful) : { mended: sentence, found: [], parts: [] };
  if (!best || best.mends.length > MOST_MENDS || found.some(isLikely)) return unsure;
  const mended = write(sentence, places, best.mends);
  const after = rounds ? checkSentence(mended, rounds - 1) : unsure;
  if (after.isRight === undefined) return unsure;
  const mistakes = [...new Set([...mistakesIn(best), ...after.found])];
  return { ...as(best), isRight: false, mended: after.mended, found: mistakes };
}

/** Stands for whatever somebody is called: names are words like those from other languages. */
const STAND_IN = 'レオ';

/** Whether a sentence is right, and how it is said if not. */
export function check(sentence: string, name?: string): Checked {
  if (!name) return checkSentence(sentence);
  const checked = checkSentence(sentence.replace(name, STAND_IN));
  return { ...checked, mended: checked.mended.replace(STAND_IN, name) };
}
