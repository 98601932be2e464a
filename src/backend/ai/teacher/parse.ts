import { countedWords, NUMBER, readLarge, signOf, SIGNS, type Counted } from './counting';
import { toHiragana } from './dictionary';
import { FOLLOWING, FRAGMENT, LAST, LEFT_OUT, OPEN, type State, type Step } from './grammar';
import { getLexicon, mutedLike, nearTo, ONLY_QUALITIES, ONLY_VERBS, roughly, type Piece } from './lexicon';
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
  /** Somebody has said it. */
  isQuoted?: boolean;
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
const LONGER = 0.5;
const BOOKISH = 1.4;
/** There is room in the midst of what would be one word. */
const TORN = 1.5;

const isKanji = (sign = '') => /[\u3400-\u9fff々]/.test(sign);
const AFTER_WORDS = /^(?:$|、|です|でした|さん|じん|し(?:ます|まし|ません|た|て)|[はがをにへでともの])/;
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
    const isCalled = text === foreign && kind !== 'person' && /^(?:さん|くん|ちゃん)/.test(after);
    const isName =
      isCalled || (isNative && (opens !== 'noun' || (kind === 'person' && !sorts?.includes('animal'))));
    // Right after a word it is the small word, not a verb.
    const isSmall = text === 'に' && opens === 'verb' && !isFirst;
    // By itself it is too short to tell.
    const isUnclear = mistake === 'form' && to === 'T' && sound.length < 3 && !isKanji(text[0]);
    const isClear = isFirst && /^(?:ください|い(?:ます|まし|る)|も?いい)/.test(after);
    // A day, told about.
    const isDay = text === 'ひ' && before === 'の' && /^[にはも]/.test(after);
    const isTooShort =
      mistake === 'form' && to === 'Y' && sound.length < 3 && !isKanji(text[0]) && !isLast && !!after;
    const isCut = opens === 'noun' && ((isShort && !isApart && !isDay) || isSplit);
    const isCall =
      opens !== 'interjection' ||
      text.length > 2 ||
      isLast ||
      !after ||
      /^(?:[、\u3400-\u9fffァ-ヶ]|ちょっと|まだ|もう|とても|すごく|すこし|また|やっぱり)/.test(after);
    if (isName || isSmall || isTooShort || (isUnclear && !isClear) || isCut || !isCall) return [];
    const isSure = !!mistake || isKanji(text[0]);
    const cost = isSure ? 0 : Math.min(rank, 3) * RARER + (isShort && opens === 'noun' ? 1 : 0);
    const torn = isTorn && opens !== 'interjection' ? TORN : 0;
    const bookish = piece.isBookish
      ? { isUnknown: true, cost: cost + torn + BOOKISH }
      : { cost: cost + torn };
    return [{ ...partOf(span), to, piece, ...bookish, mended, mistake }];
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
  const isLong =
    sound.length > 2 ||
    /[づぢ]|^きて$/.test(sound) ||
    (sound.length === 2 && !pieces.has(sound) && /^[をがはにでの]/.test(after));
  const isWhole = foreign ? text === foreign : isFirst && isLong && (isLast || AFTER_WORDS.test(after));
  // Only nouns stand before them.
  const isThing = /^[をが]/.test(after);
  const isWord = found.some(
    ({ end, piece, mistake }) =>
      end === span.end && piece && !mistake && !(isThing && /^(?:verb|adjective|adverb)$/.test(piece.opens)),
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
    () => (text.length > 2 && !foreign ? mutedLike(text) : []),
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
  // Whoever is called so bears a name, though it may sound like a word.
  const isName = !!foreign && /^(?:さん|くん|ちゃん)/.test(text.slice(end));
  const isKnown =
    !isName &&
    found.some((part) =>
      foreign ? part.end === end : part.end >= end && !part.mistake && (part.piece ?? part.counted),
    );
  // Several signs that are known by themselves are mostly as many words.
  const isLonger = !foreign && found.some((part) => !part.mistake && (part.piece ?? part.counted));
  // Signs put together by a learner look like a word that isn't known, and names are.
  const isUnknown = !foreign && !/^(?:さん|くん|ちゃん|先生|様|駅|市|県)/.test(text.slice(end));
  const part: Part = {
    start: at,
    end,
    text: unknown,
    to: 'N',
    isForeign: true,
    isUnknown,
    cost: isLonger ? LONGER : 0,
  };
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
  const isFirst = gaps.has(at) || before === PAUSE;
  const foreign = FOREIGN.exec(text.slice(at))?.[0];
  const isAlone = (end: number) =>
    (isFirst || /[^ぁ-ん]|[をが]/.test(before!) || text.endsWith('がつ', at)) &&
    (gaps.has(end) || AFTER_NUMBERS.test(text.slice(end)));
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

const isDeed = ({ text }: Part) =>
  !!getLexicon()
    .pieces.get(toHiragana(text))
    ?.some(({ to, kind, mistake }) => to === 'N' && kind === 'deed' && !mistake);

/** Whether a small word belongs here, after this word. */
function fits(
  step: Step,
  { state, part, before }: Node,
  text: string,
  sounds: string,
  at: number,
  gaps: Set<number>,
) {
  if (!part || !text.startsWith(step.text, at)) return false;
  // In the midst of a sentence these are mostly parts of words.
  const isClear =
    gaps.has(at + 1) || (part!.text.length > 2 && (gaps.has(part!.start) || text[part!.start - 1] === PAUSE));
  if (step.mistake && /^[わおえ]$/.test(step.text) && !isClear) return false;
  // Whoever corrects themselves adds what they meant.
  if (/^がです/.test(step.text) && /^[よね]/.test(text.slice(at + step.text.length))) return false;
  // Some put it after whatever they say, and wait.
  if (step.text === 'さ' && step.to === 'W') return text[at + 1] === PAUSE;
  // A noun that ends a clause with で has a pause after it.
  if (step.text === 'で' && step.to === 'L' && state === 'N' && text[at + 1] !== PAUSE) return false;
  // Other words end like adjectives.
  const isEnding = state === 'K' && !!step.mistake && /^(?:[でにな]|いいです|なです)$/.test(step.text);
  if (isEnding && (part!.piece?.kind !== 'adjective' || part!.piece.word === '無い' || part!.text === 'な'))
    return false;
  // It sounds like a verb that is put together as others are.
  if (step.text === 'って' && part?.piece?.isBookish && STEM.test(part.text)) return false;
  // What somebody does can lead to what comes next.
  if (step.text === 'し、' && state === 'N') return /^(?:person|place|time)$/.test(part.piece?.kind ?? '');
  // Whoever is so can also do it.
  if (
    state === 'Q' &&
    step.mistake &&
    /^しま/.test(step.text) &&
    !ONLY_QUALITIES.has(part!.piece?.word ?? '')
  )
    return false;
  // What ends like this may be a verb that nobody has listed.
  if (state === 'N' && step.mistake && /^ま(?:す|した)$/.test(step.text) && STEM.test(part!.text))
    return false;
  if (state === 'Q' && step.text === 'なかった' && part!.piece?.word === '必要') return false;
  if (state === 'K' && step.mistake && part!.text === 'よ') return false;
  // Words from other languages can take な, as far as anybody knows.
  if (step.text === 'な' && state === 'N') return !step.mistake === !!part?.isForeign;
  if (step.text === 'ください' && isGivenToMe(before)) return false;
  // What somebody does is often a noun too, by itself or with another one before it.
  if (/^[IR過]$/.test(state) && step.mistake === 'form' && /^(?:で|し(?=ま))/.test(step.text))
    return (
      ONLY_VERBS.test(part!.piece?.word ?? '') &&
      !isDeed(part!) &&
      !(before?.state === 'N' && part!.start === before.part!.end && before.part!.piece?.kind !== 'time')
    );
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
  if (/^(?:では|のか)/.test(step.text) && gaps.has(at + 1) && !gaps.has(at + 2)) return false;
  if (step.text === 'さん' && part?.piece?.word === '先生') return false;
  const whole = sounds.slice(part?.start ?? at, at + step.text.length);
  return (
    step.to !== 'N' ||
    !getLexicon()
      .pieces.get(whole)
      ?.some(({ to }) => to === 'N')
  );
}

const STEM = /[いきしちにひみりぎじびえけせてねへめれげぜでべ]$/;

/** They can stand right after what somebody does. */
const UNMARKED =
  /^(?:いつ|どこ|どれ|誰|だれ|何|なに|私|僕|俺|今日|昨日|後悔|やめる|辞める|忘れる|待つ|手伝う|見る|聞く|知る)$/;

const opensAfter = ({ state, part, before }: Node, next: Part): boolean => {
  const opens = next.piece?.opens ?? 'noun';
  if (/^(?:ください|下さる)$/.test(next.piece?.word ?? '') && (isGivenToMe(before) || part?.text === 'って'))
    return false;
  // Whoever thanks politely does so in full.
  if (part?.text === 'ありがと' && next.text.startsWith('ござ')) return false;
  // A word that was left out stands before nouns.
  if (part?.mistake === 'beforeNoun' && !part.text && /^(?:これ|それ|あれ|ここ|そこ|私|僕)$/.test(next.text))
    return false;
  if (opens === 'interjection' && state === 'L' && next.text.length > 2) return true;
  if (opens === 'interjection' && next.text.length > 4 && OPEN.adverb.includes(state)) return true;
  if (!OPEN[opens].includes(state)) return false;
  // Among friends what somebody does needs no small word before what is asked or felt about it.
  if (state === 'こと')
    return (
      part!.text === 'の' &&
      (opens === 'adjective' || !!next.counted || UNMARKED.test(next.piece?.word ?? ''))
    );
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
  if (state === 'に' && next.piece?.word === 'なる') return false;
  if (state === '時名') return /^(?:時|とき|前|まえ|予定|よてい)$/.test(next.text);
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
  return (
    !isDone ||
    /^(?:deed|time|quality)$/.test(part?.piece?.kind ?? '') ||
    part?.text === '話' ||
    !!(part?.isForeign ?? part?.counted ?? part?.piece?.isBookish)
  );
};

const quotedPart = (text: string, start: number, end: number): Part => ({
  ...{ start, end, text: text.slice(start, end), to: 'N', isForeign: true, isQuoted: true },
});

/** `quotes` are where something begins that somebody has said, and where it ends. */
export function parse(text: string, gaps: Set<number>, quotes: Map<number, number>): Path[] {
  const sounds = toHiragana(text);
  const nodes: Node[][] = Array.from({ length: text.length + 1 }, () => []);
  nodes[0]!.push({ state: '^', cost: 0, mistakes: 0 });
  const go = (node: Node, part: Part, cost: number) => {
    const isCut = part.end < text.length && WITHIN.test(text.slice(part.end - 1, part.end + 1));
    if (isCut && !part.isQuoted && !quotes.has(part.end)) return;
    if ([...quotes.keys()].some((start) => part.start < start && part.end > start)) return;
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
        const isStem =
          node.state === 'く' ||
          (node.state === 'I' && node.part!.text.length > 1) ||
          (node.state === 'R' && isKanji(node.part!.text[0]));
        const to = ['C', 'W', '^', 'と言'].includes(node.state) ? node.state : 'L';
        if (to !== 'L' || LAST.includes(node.state) || isStem)
          go(node, { start: at, end: at + 1, text: PAUSE, to }, 0);
      }
      continue;
    }
    const quoted = quotes.get(at);
    const words = quoted ? [quotedPart(text, at, quoted)] : wordsAt(text, sounds, at, gaps);
    for (const node of ways) {
      for (const part of words) {
        if (!opensAfter(node, part)) continue;
        const { piece, counted } = node.part ?? {};
        const isBare =
          node.state === 'N' && part.piece?.opens !== 'adverb' && !counted && piece?.kind !== 'time';
        go(node, part, 1 + (part.cost ?? 0) + (part.isForeign ? 2 : 0) + (isBare ? 1 : 0));
      }
      for (const step of quoted ? [] : (FOLLOWING.get(node.state) ?? [])) {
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
