import { parse, type Part, type Path } from './parse';
import { KANJI, type Mend } from './phrases';
import { read } from './read';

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

/** What isn't known may make another word with what is beside it. */
const isUnclear = (parts: Part[], { part }: Mend) =>
  parts.some(
    ({ isForeign, text, start, end }) =>
      isForeign && KANJI.test(text) && start <= part.end && end >= part.start,
  );

/** In signs. Nobody who learns writes longer sentences, and reading them would take too long. */
const LONGEST = 80;

const GAPS = /[\s\u3000]/;

/** Puts what is meant where it was said otherwise, and leaves the learner's gaps alone. */
export function write(text: string, places: number[], mends: Mend[]): string {
  let mended = text;
  for (const { part, mended: by } of [...mends].sort((one, other) => other.part.start - one.part.start)) {
    const to = places[part.end - 1]! + 1;
    const from = part.end > part.start ? places[part.start]! : to;
    mended = mended.slice(0, from) + by + mended.slice(to);
  }
  return mended;
}

/** They are never said so, whatever else stands around them. */
const NEVER = (
  [
    [/(?<=なければ(?:いけ|なり))ます/g, 'ません', 'form'],
    [/(?<=い)です(?=のに)/g, '', 'adjectiveIs'],
    [/(?<=か月|ヶ月|カ月|週間|時間|日間|年間|かげつ|しゅうかん|じかん)(?:ごろ|頃)/g, 'ぐらい', 'mark'],
    [/(?<=たくさん)(?:で|に|を)(?![すも])/g, '', 'mark'],
    [/(?<=^[^と]+と[^と]+と、?)どれ(?=が)/g, 'どちら', 'mark'],
    [/(?<=[ただ]ばかり)(?=時|とき)/g, 'の', 'withNo'],
    [/時半間/g, '時間半', 'counting'],
    [/(?<=[早速遅長短高安多暑寒悪強弱重軽広狭新古])くです/g, 'いです', 'form'],
    [/ないで(?=もいい)/g, 'なくて', 'form'],
    [/なくて(?=ください|下さい)/g, 'ないで', 'form'],
    [/(?<=でした|ました|ません)です(?!か)/g, '', 'twice'],
    [/(?<![をが、])始めて(?=[\u3400-\u9fff])/g, '初めて', 'spelling'],
    [/一所に/g, '一緒に', 'spelling'],
    [/(?<=った|んだ)(?=あり(?:ます|ません))/g, 'ことが', 'nominal'],
    [/(?<=[ただ])ところ(?=があり(?:ます|ません))/g, 'こと', 'nominal'],
    [/しって(?=いません)/g, 'しり', 'form'],
  ] as const
).map(([said, mended, mistake]) => ({ said, mended, mistake }));

const neverSaid = (text: string): Mend[] =>
  NEVER.flatMap(({ said, mended, mistake }) =>
    [...text.matchAll(said)].map(({ 0: found, index }) => ({
      part: { start: index, end: index + found.length, text: found, to: '' },
      ...{ mended, mistake },
    })),
  );

interface Candidate {
  path: Path;
  mends: Mend[];
  isDoubtful: boolean;
  cost: number;
}

const mistakesIn = ({ mends }: Candidate) => [...new Set(mends.map(({ mistake }) => mistake))];

/** The words of a sentence without what stands between them, where each sign of them is, and where there is room. */
export function strip(sentence: string): { plain: string; places: number[]; gaps: Set<number> } {
  const places: number[] = [];
  const gaps = new Set([0]);
  let plain = '';
  for (const { 0: sign, index } of sentence.matchAll(/./gsu)) {
    const isPoint = sign === '.' && /\d/.test(sentence[index + 1] ?? '');
    if (isPoint || /[\p{L}\p{N}々、,%]/u.test(sign)) {
      plain += sign === ',' ? '、' : sign;
      places.push(index);
    } else if (GAPS.test(sign)) gaps.add(plain.length);
  }
  return { plain, places, gaps };
}

function readingsOf(sentence: string): { places: number[]; found: Candidate[]; never: Mend[] } {
  const { plain, places, gaps } = strip(sentence);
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
    never: neverSaid(plain),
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

/** By the rules alone. What is mended is checked in its turn, and is right in the end or isn't offered. */
export function checkByRules(sentence: string, rounds = 3): Checked {
  const { places, found, never } = readingsOf(sentence);
  const sure = found.filter(({ isDoubtful }) => !isDoubtful);
  const least = Math.min(...found.map(({ cost }) => cost));
  const best = sure.find(({ mends, cost }) => mends.length && cost <= least + UNLIKELY);
  const isLikely = (each: Candidate) =>
    !each.mends.length && each.cost <= (best?.cost ?? Infinity) + FARFETCHED;
  const right = sure.find(isLikely);
  const as = ({ path }: Candidate): Checked => ({ mended: sentence, found: [], parts: path.parts });
  if (never.length) {
    const after = rounds ? checkByRules(write(sentence, places, never), rounds - 1) : undefined;
    const parts = found[0]?.path.parts ?? [];
    if (after?.isRight === undefined) return { mended: sentence, found: [], parts };
    const mistakes = [...never.map(({ mistake }) => mistake), ...after.found];
    return { isRight: false, mended: after.mended, found: [...new Set(mistakes)], parts };
  }
  if (right) return { ...as(right), isRight: true };
  // What may be right isn't corrected.
  const doubtful = found.find(isLikely) ?? found[0];
  const unsure = doubtful ? as(doubtful) : { mended: sentence, found: [], parts: [] };
  if (!best || best.mends.length > MOST_MENDS || found.some(isLikely)) return unsure;
  const mended = write(sentence, places, best.mends);
  const after = rounds ? checkByRules(mended, rounds - 1) : unsure;
  if (after.isRight === undefined) return unsure;
  const mistakes = [...new Set([...mistakesIn(best), ...after.found])];
  return { ...as(best), isRight: false, mended: after.mended, found: mistakes };
}
