import { countedWords, NUMBER, signOf, SIGNS, type Counted } from './counting';
import { toHiragana } from './dictionary';
import { FOLLOWING, FRAGMENT, LAST, LEFT_OUT, OPEN, type State, type Step } from './grammar';
import { getLexicon, roughly, type Piece } from './lexicon';
import type { MistakeId } from './mistakes';

/* Cuts a sentence into words in all ways that the grammar allows, and the likeliest first. */

/** A stretch of a sentence: a word, or what follows one. */
export interface Part {
  start: number;
  end: number;
  text: string;
  to: State;
  piece?: Piece;
  counted?: Pick<Counted, 'number' | 'sign'>;
  /** Isn't in the dictionary. */
  isForeign?: boolean;
  /** And may be misspelled. */
  isUnknown?: boolean;
  mended?: string;
  mistake?: MistakeId;
  cost?: number;
}

export interface Path {
  parts: Part[];
  cost: number;
  /** Leaves something open. */
  isFragment: boolean;
}

interface Node {
  part?: Part;
  before?: Node;
  state: State;
  cost: number;
  mistakes: number;
}

/** Commas stand after whatever could stand alone, and hold nothing together. */
const PAUSE = '、';
const LONGEST_WORD = 16;
/** Ways that are followed at each place, and those that reach the end. */
const [MOST_WAYS, MOST_PATHS] = [150, 40];
const MOST_ALIKE = 5;
const MISTAKE = 10;
const MOST_MISTAKES = 4;

/** Of words that sound alike the first is mostly meant. */
const RARER = 0.4;
const UNLIKELY = 1.6;

const isKanji = (sign = '') => /[\u3400-\u9fff々]/.test(sign);
const AFTER_WORDS = /^(?:$|、|です|でした|さん|[はがをにへでともの])/;
const AFTER_NUMBERS = /^(?:$|、|です|でした|[のはにがを]|ごろ|から|まで|[ぐく]らい|だけ)/;
const FOREIGN = /^(?:[ァ-ヶー・]+|[A-Za-zÀ-ÿ]+)/;
const KANJI = /^[\u3400-\u9fff々]+/;
/** A small sign that was written as a large one, or dots in place of a ring, in a word from another language. */
const enlarged = (word: string) =>
  word
    .replace(/ツ(?=[カキクケコサシスセソタチテトパピプペポドグ])/g, 'ッ')
    .replace(/(?<=^[ァ-ヶー]{2,})[ビブボ](?=[ァ-ヶー]{2})/g, (sign) => 'ピプポ'['ビブボ'.indexOf(sign)]!);
const WITHIN = /[ァ-ヶー]{2}|[A-Za-zÀ-ÿ]{2}|\d{2}/;

let counting: Map<string, Counted[]> | undefined;

function getCounting() {
  if (counting) return counting;
  counting = new Map();
  for (const counted of countedWords()) {
    const known = counting.get(counted.text);
    // What sounds right for one thing isn't a mistake for another.
    if (!known) counting.set(counted.text, [counted]);
    else if (!counted.mended || known[0]!.mended) known.push(counted);
  }
  return counting;
}

/** Words that can begin here. `gaps` are the places where the learner left room. */
function wordsAt(text: string, sounds: string, at: number, gaps: Set<number>): Part[] {
  const { pieces, similar } = getLexicon();
  const found: Part[] = [];
  const rest = text.slice(at);
  const foreign = FOREIGN.exec(rest)?.[0];
  for (let end = Math.min(text.length, at + LONGEST_WORD); end > at; end--) {
    const sound = sounds.slice(at, end);
    const part = { start: at, end, text: text.slice(at, end) };
    const isShort = end === at + 1 && /[ぁ-ん]/.test(part.text);
    const isEnded = gaps.has(end) || AFTER_WORDS.test(text.slice(end));
    const isApart = (gaps.has(at) || text[at - 1] === PAUSE) && isEnded;
    // Signs that make a word together aren't two.
    const isSplit =
      isKanji(text[end - 1]) && isKanji(text[end]) && found.some((other) => other.piece && !other.mistake);
    let rank = -1;
    for (const piece of pieces.get(sound) ?? []) {
      if (!piece.mistake) rank++;
      const isName = part.text === foreign && !/[ァ-ヶ]/.test(piece.text) && piece.opens !== 'noun';
      if (isName || (isShort && piece.opens === 'noun' && !isApart) || (isSplit && piece.opens === 'noun'))
        continue;
      if (piece.opens === 'interjection' && part.text.length < 3 && !gaps.has(end) && text[end] !== PAUSE)
        continue;
      const cost =
        piece.mistake || isKanji(part.text[0])
          ? 0
          : Math.min(rank, 3) * RARER + (isShort && piece.opens === 'noun' ? 1 : 0);
      found.push({ ...part, to: piece.to, piece, cost, mended: piece.mended, mistake: piece.mistake });
    }
    const isAlone =
      (gaps.has(at) || !/[ぁ-ん]/.test(text[at - 1]!)) &&
      (gaps.has(end) || AFTER_NUMBERS.test(text.slice(end)));
    const isBroken =
      part.text.length < 4 && [...part.text].some((_sign, index) => index && gaps.has(at + index));
    for (const { mended, ...counted } of getCounting().get(part.text) ?? [])
      if (isBroken) continue;
      else if ((!mended && counted.sign) || isAlone)
        found.push({
          ...{ ...part, to: 'N', counted, cost: pieces.has(sound) ? RARER : 0 },
          ...(mended && { mended, mistake: 'counting' }),
        });
    const isWhole = foreign
      ? end === at + foreign.length
      : gaps.has(at) && isEnded && (sound.length > 2 || /[づぢ]/.test(sound));
    const isNamed = /^(?:さん|くん|ちゃん)/.test(text.slice(end));
    // Between a gap and a small word stands a noun, though nobody may know which.
    const isMarked =
      /^[はがをにへでともの]/.test(text.slice(end)) && (gaps.has(end + 1) || end + 1 === text.length);
    const isPlain =
      /^(?![^は]*[はをがのに])[ぁ-んー]{2,6}$/.test(sound) &&
      ![...sound].some((_sign, index) => index && gaps.has(at + index));
    const isNoun = gaps.has(at) && (isMarked || isNamed || text.startsWith('です', end));
    if (isNoun && !foreign && !pieces.has(sound) && !pieces.has(sound.replace(/い$/, '')) && isPlain)
      found.push({ ...part, to: 'N', isForeign: true, isUnknown: true, cost: RARER });
    if (isWhole && !isNamed && !pieces.has(sound)) {
      for (const piece of similar.get(roughly(part.text)) ??
        similar.get(roughly(enlarged(part.text))) ??
        []) {
        const mended = piece.text;
        if (/[ァ-ヶ]/.test(mended) !== !!foreign || mended === part.text) continue;
        found.push({ ...part, to: piece.to, piece, mended, mistake: 'spelling' });
      }
    }
  }
  const number = NUMBER.exec(rest)?.[0];
  if (number) {
    const after = rest.slice(number.length);
    const signs = [...SIGNS.filter((each) => after.startsWith(each)), ...kanaCounterOf(after), ''];
    for (const sign of new Set(signs)) {
      const end = at + number.length + sign.length;
      const isAge = sign === 'つ' && !/^[1-9一二三四五六七八九]$/.test(number);
      found.push({
        ...{
          start: at,
          end,
          text: text.slice(at, end),
          to: 'N',
          counted: { number: NaN, sign: signOf(sign) },
        },
        ...(isAge && { mended: `${number}歳`, mistake: 'counting' }),
      });
    }
  }
  const unknown = foreign ?? KANJI.exec(rest)?.[0];
  if (unknown && !found.some(({ end, mistake }) => end === at + unknown.length && mistake === 'spelling')) {
    const isKnown = foreign
      ? found.some(({ end }) => end === at + unknown.length)
      : found.some(({ piece, counted }) => piece ?? counted);
    const part: Part = { start: at, end: at + unknown.length, text: unknown, to: 'N', isForeign: true };
    // Countries make other words in other languages.
    const country = /^(.{3,})ン$/.exec(unknown)?.[1];
    const isPerson = foreign && country && country !== 'イタリア' && text.startsWith('です', part.end);
    if (isPerson && pieces.get(toHiragana(country))?.some(({ kind }) => kind === 'place'))
      found.push({ ...part, mended: `${country}じん`, mistake: 'spelling' });
    else if (!isKnown) found.push(part);
  }
  return found;
}

const KANA_COUNTERS =
  /^(?:じかん|じ|[ふぷ]ん|さい|にん|[ひびぴ]き|[ほぼぽ]ん|まい|さつ|だい|かい|[はばぱ]い|こ|つ|えん|ねん|がつ|にち)/;
const kanaCounterOf = (text: string) => KANA_COUNTERS.exec(text)?.slice(0, 1) ?? [];

const byCost = (one: Node, other: Node) =>
  one.cost + one.mistakes * MISTAKE - other.cost - other.mistakes * MISTAKE;

/** What was left out is put in before anything else is read. */
function withLeftOut(ways: Node[], text: string, at: number): Node[] {
  // Nothing is missing between signs that make a longer word.
  if ((isKanji(text[at - 1]) && isKanji(text[at])) || text[at] === 'な') return ways;
  return ways.flatMap((node) => [
    node,
    ...(LEFT_OUT[node.state] ?? []).map((step) => ({
      ...{ part: { start: at, end: at, ...step }, before: node, state: step.to },
      ...{ cost: node.cost + UNLIKELY, mistakes: node.mistakes + 1 },
    })),
  ]);
}

function likeliest(ways: Node[]): Node[] {
  const seen = new Map<string, number>();
  return ways
    .sort(byCost)
    .filter(({ state, mistakes }) => {
      const kind = `${state}${mistakes}`;
      seen.set(kind, (seen.get(kind) ?? 0) + 1);
      return seen.get(kind)! <= MOST_ALIKE;
    })
    .slice(0, MOST_WAYS);
}

/** Nobody is asked for it with two words for giving. */
const isGivenToMe = (node: Node | undefined) => node?.part?.piece?.word === 'くれる';

/** Whether a small word belongs here, after this word. */
function fits(
  step: Step,
  { state, part, before }: Node,
  text: string,
  sounds: string,
  at: number,
  gaps: Set<number>,
) {
  if (!text.startsWith(step.text, at)) return false;
  // In the midst of a sentence these are mostly parts of words.
  const isClear =
    gaps.has(at + 1) || (part!.text.length > 2 && (gaps.has(part!.start) || text[part!.start - 1] === PAUSE));
  if (step.mistake && /^[わおえ]$/.test(step.text) && !isClear) return false;
  // A noun that ends a clause with で has a pause after it.
  if (step.text === 'で' && step.to === 'L' && state === 'N' && text[at + 1] !== PAUSE) return false;
  // Words from other languages can take な, as far as anybody knows.
  if (step.text === 'な' && state === 'N') return !step.mistake === !!part?.isForeign;
  if (step.text === 'ください' && isGivenToMe(before)) return false;
  if (step.text === 'ご' && part?.text === 'じん') return false;
  // Room before it and none after it: a word begins with it.
  if (step.text === 'では' && gaps.has(at + 1) && !gaps.has(at + 2)) return false;
  if (step.text === 'さん' && part?.piece?.word === '先生') return false;
  const whole = sounds.slice(part?.start ?? at, at + step.text.length);
  return (
    step.to !== 'N' ||
    !getLexicon()
      .pieces.get(whole)
      ?.some(({ to }) => to === 'N')
  );
}

const opensAfter = ({ state, part, before }: Node, next: Part): boolean => {
  const opens = next.piece?.opens ?? 'noun';
  if (/^(?:ください|下さる)$/.test(next.piece?.word ?? '') && isGivenToMe(before)) return false;
  if (opens === 'interjection' && next.text.length > 4 && OPEN.adverb.includes(state)) return true;
  if (!OPEN[opens].includes(state)) return false;
  if (state === 'ては' && next.piece?.word === 'いい') return false;
  if (state === '丁と' && next.piece?.word === '思う') return false;
  if (state === 'のが')
    return /^(?:大?好き|大?嫌い|上手|下手|得意|苦手|楽しい)$/.test(next.piece?.word ?? '');
  if (state === 'て形') return next.piece?.word === 'しまう';
  if (state === 'と言') return next.piece!.kind === 'say';
  if (state === 'なる') return /^(?:なる|する)$/.test(next.piece!.word);
  if (part?.text === 'ないで' && (next.piece?.word === 'する' || next.text === 'した')) return false;
  if (part?.text === 'の' && before?.state === 'D' && opens === 'verb') return false;
  const isDone = next.piece?.word === 'する' && state === 'N';
  return !isDone || /^(?:deed|time)$/.test(part?.piece?.kind ?? '') || !!(part?.isForeign ?? part?.counted);
};

export function parse(text: string, gaps: Set<number>): Path[] {
  const sounds = toHiragana(text);
  const nodes: Node[][] = Array.from({ length: text.length + 1 }, () => []);
  nodes[0]!.push({ state: '^', cost: 0, mistakes: 0 });
  const go = (node: Node, part: Part, cost: number) => {
    if (part.end < text.length && WITHIN.test(text.slice(part.end - 1, part.end + 1))) return;
    const mistakes = node.mistakes + (part.mistake ? 1 : 0);
    if (mistakes > MOST_MISTAKES) return;
    const total = node.cost + cost + (part.mistake ? UNLIKELY : 0);
    nodes[part.end]!.push({ part, before: node, state: part.to, mistakes, cost: total });
  };
  for (let at = 0; at < text.length; at++) {
    const ways = withLeftOut(likeliest(nodes[at]!), text, at);
    if (!ways.length) continue;
    if (text[at] === PAUSE) {
      for (const node of ways) {
        const isStem = node.state === 'I' && node.part!.text.length > 1;
        const to = ['C', 'W', '^'].includes(node.state) ? node.state : 'L';
        if (to !== 'L' || LAST.includes(node.state) || isStem)
          go(node, { start: at, end: at + 1, text: PAUSE, to }, 0);
      }
      continue;
    }
    const words = wordsAt(text, sounds, at, gaps);
    for (const node of ways) {
      for (const part of words) {
        if (!opensAfter(node, part)) continue;
        const { piece, counted } = node.part ?? {};
        const isBare =
          node.state === 'N' && part.piece?.opens !== 'adverb' && !counted && piece?.kind !== 'time';
        go(node, part, 1 + (part.cost ?? 0) + (part.isForeign ? 2 : 0) + (isBare ? 1 : 0));
      }
      for (const step of FOLLOWING.get(node.state) ?? []) {
        if (!fits(step, node, text, sounds, at, gaps)) continue;
        const isEnding = node.state === 'R' && /^[るてた]$/.test(step.text);
        go(node, { start: at, end: at + step.text.length, ...step }, isEnding ? 0 : 0.5);
      }
    }
  }
  const whole = nodes[text.length]!.filter(
    ({ state }) => LAST.includes(state) || FRAGMENT.includes(state),
  ).sort(byCost);
  return [true, false]
    .flatMap((isFree) => whole.filter(({ mistakes }) => !mistakes === isFree).slice(0, MOST_PATHS))
    .map((node) => {
      const parts: Part[] = [];
      for (let each: Node | undefined = node; each?.part; each = each.before) parts.unshift(each.part);
      const isFragment = FRAGMENT.includes(node.state);
      return { parts, cost: node.cost + (isFragment ? 1 : 0), isFragment };
    });
}
