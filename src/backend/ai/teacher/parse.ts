import { countedWords, NUMBER, readLarge, signOf, SIGNS, type Counted } from './counting';
import { toHiragana } from './dictionary';
import { FOLLOWING, FRAGMENT, LAST, LEFT_OUT, OPEN, type State, type Step } from './grammar';
import { getLexicon, nearTo, roughly, type Piece } from './lexicon';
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
const UNKNOWN = 1;
const UNLIKELY = 1.6;
/** There is room in the midst of what would be one word. */
const TORN = 1.5;

const isKanji = (sign = '') => /[\u3400-\u9fff々]/.test(sign);
const AFTER_WORDS = /^(?:$|、|です|でした|さん|じん|[はがをにへでともの])/;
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

const isMadeOf = (sound: string) => {
  const { pieces } = getLexicon();
  const isNoun = (text: string) =>
    text.length > 1 &&
    !!pieces.get(text)?.some(({ to, opens, mistake }) => to === 'N' && opens === 'noun' && !mistake);
  return [...sound].some((_sign, at) => isNoun(sound.slice(0, at)) && isNoun(sound.slice(at)));
};

/** Two words from other languages that are written as one, the second not quite as it should be. */
function misspeltEnd(part: Omit<Part, 'to'>): Part[] {
  const { pieces, similar } = getLexicon();
  for (let at = 3; at <= part.text.length - 3; at++) {
    const [one, other] = [part.text.slice(0, at), part.text.slice(at)];
    if (!pieces.has(toHiragana(one)) || pieces.has(toHiragana(other))) continue;
    const meant = similar.get(roughly(other))?.find(({ text }) => /[ァ-ヶ]/.test(text));
    if (meant) return [{ ...part, to: 'N', piece: meant, mended: one + meant.text, mistake: 'spelling' }];
  }
  return [];
}

/** A stretch of a sentence that may be a word. */
interface Span {
  start: number;
  end: number;
  text: string;
  /** In hiragana. */
  sound: string;
  /** What comes after it. */
  after: string;
  /** The signs of another language that begin here. */
  foreign?: string;
  /** There is room before it. */
  isFirst: boolean;
  /** There is room after it. */
  isLast: boolean;
  /** There is room in it. */
  isTorn: boolean;
  /** There is room after the next sign. */
  isMarked: boolean;
  /** It stands between others that aren't kana, or gaps. */
  isAlone: boolean;
}

const partOf = ({ start, end, text }: Span) => ({ start, end, text });

/** The words that are known, and forms of them that only learners make. */
function listedWords(span: Span, before: string | undefined, isSplit: boolean): Part[] {
  const { text, sound, after, foreign, isFirst, isLast, isTorn } = span;
  const isShort = /^[ぁ-ん]$/.test(text);
  const isApart = (isFirst || before === PAUSE) && (isLast || AFTER_WORDS.test(after));
  let rank = -1;
  return (getLexicon().pieces.get(sound) ?? []).flatMap((piece) => {
    const { to, mended, mistake, opens, kind, sorts } = piece;
    if (!mistake) rank++;
    // Animals, plants and food are written with these signs too.
    const isNative = text === foreign && !/[ァ-ヶ]/.test(piece.text);
    const isName = isNative && (opens !== 'noun' || (kind === 'person' && !sorts?.includes('animal')));
    // Right after a word it is the small word, not a verb.
    const isSmall = text === 'に' && opens === 'verb' && !isFirst;
    // By itself it is too short to tell.
    const isUnclear = mistake === 'form' && to === 'T' && sound.length < 3;
    const isClear = isFirst && /^(?:ください|い(?:ます|まし|る)|も?いい)/.test(after);
    const isCut = opens === 'noun' && ((isShort && !isApart) || isSplit);
    const isCall =
      opens !== 'interjection' || text.length > 2 || isLast || !after || /^[、\u3400-\u9fff]/.test(after);
    if (isName || isSmall || (isUnclear && !isClear) || isCut || !isCall) return [];
    const isSure = !!mistake || isKanji(text[0]);
    const cost = isSure ? 0 : Math.min(rank, 3) * RARER + (isShort && opens === 'noun' ? 1 : 0);
    const torn = isTorn && opens !== 'interjection' ? TORN : 0;
    return [{ ...partOf(span), to, piece, cost: cost + torn, mended, mistake }];
  });
}

function countedThings(span: Span): Part[] {
  if (span.isTorn && span.text.length < 4) return [];
  return (getCounting().get(span.text) ?? []).flatMap(({ mended, ...counted }) => {
    // Ten begins other words.
    if (!span.isAlone && (mended || !counted.sign || span.text === 'とお')) return [];
    const cost = getLexicon().pieces.has(span.sound) ? RARER : 0;
    return [
      { ...partOf(span), to: 'N', counted, cost, ...(mended && { mended, mistake: 'counting' as const }) },
    ];
  });
}

/** Whatever else may be meant where no word is known. */
function meantWords(span: Span, found: Part[]): Part[] {
  const { text, sound, after, foreign, isFirst, isLast, isTorn } = span;
  const { pieces, similar } = getLexicon();
  const isNamed = /^(?:さん|くん|ちゃん)/.test(after);
  // Between a gap and a small word stands a noun, though nobody may know which.
  const isMarked = span.isMarked && /^[はがをにへでともの]/.test(after);
  const isPlain = /^(?![^は]*[はをがのに])[ぁ-んー]{2,6}$/.test(sound) && !isTorn;
  const isNoun = isFirst && !foreign && isPlain && (isMarked || isNamed || after.startsWith('です'));
  const made: Part[] = [];
  const other = { ...partOf(span), to: 'N', isForeign: true };
  if (isNoun && !pieces.has(sound) && !pieces.has(sound.replace(/い$/, '')))
    made.push({ ...other, isUnknown: true, cost: UNKNOWN });
  const isLong = sound.length > 2 || /[づぢ]|^きて$/.test(sound);
  const isWhole = foreign ? text === foreign : isFirst && isLong && (isLast || AFTER_WORDS.test(after));
  // A verb doesn't stand before them.
  const isThing = /^[をが]/.test(after);
  const isWord = found.some(
    ({ end, piece, mistake }) =>
      end === span.end && piece && !mistake && !(isThing && piece.opens === 'verb'),
  );
  if (!isWhole || isWord) return made;
  if (foreign) made.push(...misspeltEnd(partOf(span)));
  // Two words that are known make one that is right, though nobody has listed it.
  else if (isPlain && isMadeOf(sound)) return [...made, other];
  // Some leave out the last sign of such words.
  const isTechnical = foreign && /^.{4,}[タザバダリア]$/.test(text) && pieces.has(`${sound}ー`);
  // A known word with a small one after it isn't another word.
  const isWithSmall = /[はがをにへでともの]$/.test(sound) && pieces.has(sound.slice(0, -1));
  if (isTorn || isNamed || isTechnical || isWithSmall) return made;
  // Whoever draws a word out knows how it is written.
  const drawn = text.replace(/[ぁぃぅぇぉあいうえおー]$/, '');
  const isMeant = ({ text: mended }: Piece) =>
    /[ァ-ヶ]/.test(mended) === !!foreign && mended !== text && mended !== drawn;
  for (const find of [
    () => similar.get(roughly(text)),
    () => similar.get(roughly(enlarged(text))),
    () => nearTo(text),
  ]) {
    const meant = find()?.filter(isMeant);
    if (!meant?.length) continue;
    return [
      ...made,
      ...meant.map((piece) => ({
        ...{ ...partOf(span), to: piece.to, piece, mended: piece.text },
        mistake: 'spelling' as const,
      })),
    ];
  }
  return made;
}

/** Written with digits or Chinese signs, or from a hundred on. */
function numbersAt(text: string, at: number, isAlone: (end: number) => boolean): Part[] {
  const rest = text.slice(at);
  const found: Part[] = [];
  const large = readLarge(rest);
  const largeEnd = at + (large?.text.length ?? 0);
  if (large && isAlone(largeEnd))
    found.push({
      ...{ start: at, end: largeEnd, text: large.text, to: 'N', counted: { number: NaN, sign: large.sign } },
      ...(large.mended !== large.text && { mended: large.mended, mistake: 'counting' }),
    });
  const number = NUMBER.exec(rest)?.[0];
  if (!number) return found;
  const after = rest.slice(number.length);
  const signs = [...SIGNS.filter((each) => after.startsWith(each)), ...kanaCounterOf(after), ''];
  for (const sign of new Set(signs)) {
    const end = at + number.length + sign.length;
    const isAge = sign === 'つ' && !/^[1-9一二三四五六七八九]$/.test(number);
    found.push({
      ...{ start: at, end, text: text.slice(at, end), to: 'N' },
      counted: { number: NaN, sign: signOf(sign) },
      ...(isAge && { mended: `${number}歳`, mistake: 'counting' }),
    });
  }
  return found;
}

/** A word that nobody has listed, from another language or in Chinese signs. */
function unknownAt(text: string, at: number, foreign: string | undefined, found: Part[]): Part[] {
  const unknown = foreign ?? KANJI.exec(text.slice(at))?.[0];
  if (!unknown) return [];
  const end = at + unknown.length;
  if (found.some((part) => part.end === end && part.mistake === 'spelling')) return [];
  const isKnown = found.some((part) => (foreign ? part.end === end : (part.piece ?? part.counted)));
  // Signs put together by a learner look like a word that isn't known, and names are.
  const isUnknown = !foreign && !/^(?:さん|くん|ちゃん|先生|様|駅|市|県)/.test(text.slice(end));
  const part: Part = { start: at, end, text: unknown, to: 'N', isForeign: true, isUnknown };
  // Countries make other words in other languages.
  const country = /^(.{3,})ン$/.exec(unknown)?.[1];
  const isPerson = foreign && country && country !== 'イタリア' && text.startsWith('です', end);
  if (
    isPerson &&
    getLexicon()
      .pieces.get(toHiragana(country))
      ?.some(({ kind }) => kind === 'place')
  )
    return [{ ...part, mended: `${country}じん`, mistake: 'spelling' }];
  return isKnown ? [] : [part];
}

/** Words that can begin here. `gaps` are the places where the learner left room. */
function wordsAt(text: string, sounds: string, at: number, gaps: Set<number>): Part[] {
  const found: Part[] = [];
  const before = text[at - 1];
  const isFirst = gaps.has(at);
  const foreign = FOREIGN.exec(text.slice(at))?.[0];
  const isAlone = (end: number) =>
    (isFirst || !/[ぁ-ん]/.test(before!)) && (gaps.has(end) || AFTER_NUMBERS.test(text.slice(end)));
  for (let end = Math.min(text.length, at + LONGEST_WORD); end > at; end--) {
    const word = text.slice(at, end);
    const span: Span = {
      ...{ start: at, end, text: word, sound: sounds.slice(at, end), after: text.slice(end), foreign },
      ...{ isFirst, isLast: gaps.has(end), isAlone: isAlone(end) },
      isMarked: gaps.has(end + 1) || end + 1 === text.length,
      isTorn: [...word].some((_sign, index) => index > 0 && gaps.has(at + index)),
    };
    // Signs that make a word together aren't two.
    const isSplit =
      isKanji(text[end - 1]) && isKanji(text[end]) && found.some(({ piece, mistake }) => piece && !mistake);
    found.push(...listedWords(span, before, isSplit), ...countedThings(span));
    found.push(...meantWords(span, found));
  }
  found.push(...numbersAt(text, at, isAlone));
  return [...found, ...unknownAt(text, at, foreign, found)];
}

const KANA_COUNTERS =
  /^(?:じかん|じ|[ふぷ]ん|さい|にん|[ひびぴ]き|[ほぼぽ]ん|まい|さつ|だい|かい|[はばぱ]い|こ|つ|えん|ねん|がつ|にち)/;
const kanaCounterOf = (text: string) => KANA_COUNTERS.exec(text)?.slice(0, 1) ?? [];

const byCost = (one: Node, other: Node) =>
  one.cost + one.mistakes * MISTAKE - other.cost - other.mistakes * MISTAKE;

/** What was left out is put in before anything else is read. */
function withLeftOut(ways: Node[], text: string, at: number, gaps: Set<number>): Node[] {
  // Nothing is missing between signs that make a longer word.
  const isLonger = isKanji(text[at - 1]) && isKanji(text[at]) && !/[時人]/.test(text[at]!);
  if (isLonger || /^な(?![るりっ])/.test(text.slice(at))) return ways;
  // The last sign of an adjective is missing before a gap, not in the midst of another word.
  const isWhole = ({ state, part }: Node) => state !== 'K' || (gaps.has(at) && part!.text.length > 1);
  return ways.flatMap((node) => [
    node,
    ...((isWhole(node) && LEFT_OUT[node.state]) || []).map((step) => ({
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
  // What somebody does is often a noun too, and then right with です.
  if (state === 'I' && step.mistake === 'form' && /^でし?[すた]/.test(step.text))
    return /^(?:思う|分かる|わかる|食べる|飲む|読む|書く|聞く|見る|買う)$/.test(part!.piece?.word ?? '');
  if (step.text === 'です' && state === 'L') return /^(?:から|り)$/.test(part!.text);
  // Measures from other languages are written with other signs, and follow numbers.
  if (step.to === 'N' && /^[ァ-ヶー]/.test(step.text))
    return (!!part?.counted && !part.counted.sign) || part?.text === 'なん';
  // Only people are called so, and shops.
  const isCalled = part?.isForeign || /^(?:person|place)$/.test(part?.piece?.kind ?? 'person');
  if (step.text === 'さん' && state === 'N' && !isCalled) return false;
  if (step.text === 'に' && state === 'の' && before?.part?.piece?.kind === 'time') return false;
  if (step.text === 'い' && state === 'N') return !!part?.piece?.sorts?.includes('color');
  if (step.text === 'ひと' || step.text === '後') return !!part?.piece?.sorts?.includes('land');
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
  // What is asked is known or told.
  if (state === 'か' && part?.text === 'か' && opens === 'verb')
    return /^(?:知る|分かる|わかる|教える|聞く|忘れる|覚える|考える|決める|言う|調べる|思い出す|見る|話す)$/.test(
      next.piece!.word,
    );
  // Who wants to do something doesn't speak of a country, and nothing is before a reason.
  if (state === 'V' && next.text === 'たい') return !!next.mistake;
  if (state === 'L' && part?.text === 'から' && /^(?:前|まえ)$/.test(next.text)) return false;
  // In kana a way to do something is meant, not a shoulder.
  if (state === 'V' && next.text === 'かた') return !!next.mistake && next.piece?.word !== '言う';
  if (state === 'ては' && next.piece?.word === 'いい') return false;
  if (state === '丁と' && next.piece?.word === '思う') return false;
  if (state === 'のが')
    return /^(?:大?好き|大?嫌い|上手|下手|得意|苦手|楽しい)$/.test(next.piece?.word ?? '');
  if (state === 'て形')
    return /^(?:しまう|くれる|もらう|いただく|いい|いる|みる|あげる)$/.test(next.piece?.word ?? '');
  if (state === 'と言') return next.piece!.kind === 'say';
  if (state === 'なる') return /^(?:なる|する)$/.test(next.piece!.word);
  if (part?.text === 'ないで' && (next.piece?.word === 'する' || next.text === 'した')) return false;
  if (part?.text === 'の' && before?.state === 'D' && opens === 'verb') return false;
  // What was done isn't what is done now.
  if (/^[いし]ま$/.test(part?.text ?? '') && next.text === 'した' && part!.end === next.start) return false;
  // A number goes with what counts, and a country with its people and its language.
  if (part?.counted && !part.counted.sign && SIGNS.includes(next.text)) return false;
  if (part?.piece?.sorts?.includes('land') && part.end === next.start && /^(?:後|ひと)$/.test(next.text))
    return false;
  const isOnly = /^(?:ばかり|だけ|など)$/.test(part?.text ?? '');
  const isDone = !isOnly && next.piece?.word === 'する' && state === 'N';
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
    const ways = withLeftOut(likeliest(nodes[at]!), text, at, gaps);
    if (!ways.length) continue;
    if (text[at] === PAUSE) {
      for (const node of ways) {
        const isStem = node.state === 'I' && node.part!.text.length > 1;
        const to = ['C', 'W', '^', 'と言'].includes(node.state) ? node.state : 'L';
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
        const end = at + step.text.length;
        // Room before a small word and none after it: a longer word begins here.
        const isTorn =
          end === at + 1 && gaps.has(at) && !gaps.has(end) && end < text.length && text[end] !== PAUSE;
        go(node, { start: at, end, ...step }, (isEnding ? 0 : 0.5) + (isTorn ? TORN : 0));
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
