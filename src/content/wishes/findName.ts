import { CAPITAL, LETTER, whole, type Reader } from './reader';
import type { WishWords } from './words';

const NUMBER = /\d|[二两兩三四五六七八九]十/;

const capitalize = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

/** The name that is given outright; what follows it in small letters is none of it. */
export function findTold(
  { named, titles, articles, never, breaks }: WishWords,
  sentence: string,
): string | undefined {
  const groups = named.exec(sentence)?.groups;
  const [first = '', ...more] = (groups?.name ?? groups?.name2)?.split(' ') ?? [];
  // "Tên một cơn mưa" has the name of a rain.
  if ([articles, never, breaks].some((words) => words && whole(words).test(first))) return undefined;
  const isTitled = titles !== undefined && whole(titles).test(first);
  const end = more.findIndex((word, at) => !/^\p{Lu}/u.test(word) && !(isTitled && at === 0));
  return capitalize([first, ...more.slice(0, end < 0 ? undefined : end)].join(' ')) || undefined;
}

/** More words that only say how or what somebody is. */
export type IsNoName = (word: string) => boolean;

const RUN = new RegExp(`(?<![${LETTER}])${CAPITAL}(?: ${CAPITAL}){0,4}`, 'gu');

/** Where names have capitals, one stands behind a word for somebody: "Mein Kumpel Jürgen", "my friend Tom". */
function findBehindPerson(reader: Reader, segment: string, isNoName: IsNoName): string | undefined {
  const { isListed, isTrade, isTitle, isKnown, isNever, person: says, stop, article } = reader;
  for (const run of segment.matchAll(RUN)) {
    const parts = run[0].split(' ');
    const isPerson = (word: string) => isListed(word) || isTrade(word);
    const last = parts.findLastIndex((part, at) => at < parts.length - 1 && isPerson(part) && !isKnown(part));
    const before = segment.slice(0, run.index).trim();
    const words = before.split(' ');
    // "Mi compañera de piso Nuria".
    const isJoined = words.length > 2 && !!stop?.test(words.at(-2)!) && !article.test(words.at(-1)!);
    const person =
      last >= 0 ? parts[last]! : (says.exec(before)?.[0] ?? (isJoined ? words.at(-3)! : words.at(-1)!));
    const [first, ...more] = parts.slice(last + 1) as [string, ...string[]];
    const isLikely = isKnown(first) || reader.genders.some(({ ends }) => ends.test(first));
    // "Le vieux Léon", but not "a fan of Tom".
    const isSpokenOf = before !== '' && isKnown(first) && !stop?.test(words.at(-1)!);
    if (!isListed(person) && !(isTrade(person) && isLikely) && !isSpokenOf) continue;
    // "A French chef".
    const next = segment
      .slice(run.index + run[0].length)
      .trim()
      .split(' ')[0]!;
    if (!isKnown(first) && last < 0 && isPerson(next)) continue;
    if (isListed(first) || isNever([first, ...more].join(' ')) || isNever(first)) continue;
    if (/^\p{Lu}{2,}$/u.test(first)) continue;
    if (!isKnown(first) && isNoName(first)) continue;
    const name = [first, ...more].join(' ');
    if (!isTitle(person)) return name;
    const titles = parts.slice(0, Math.max(last, 0));
    return [
      ...titles.slice(titles.findLastIndex((part) => !isTitle(part)) + 1),
      capitalize(person),
      name,
    ].join(' ');
  }
  return undefined;
}

/** The name with which somebody is introduced: "Vera, a detective", "Vera Lind is …", "Tom the baker". */
function findFirst(reader: Reader, [segment = '', next]: string[], isNoName: IsNoName, isFirst: boolean) {
  const { isListed, isTrade, isKnown, isNever, article, link } = reader;
  const start = segment.replace(new RegExp(`^(?:${reader.words.articles ?? '(?!)'}) (?=\\p{Lu})`, 'iu'), '');
  const name = new RegExp(`^${CAPITAL}(?: ${CAPITAL}){0,3}`, 'u').exec(start)?.[0];
  if (!name) return undefined;
  const parts = name.split(' ');
  const rest = start.slice(name.length);
  const isAlone = !rest && next !== undefined;
  const isAged = isAlone && NUMBER.test(next);
  if (!isFirst) return isKnown(parts[0]!) && (link.test(rest) || isAged) ? name : undefined;
  if (isKnown(parts[0]!) && !isListed(parts[0]!)) return isAlone || /^ \p{Ll}/u.test(rest) ? name : undefined;
  if (parts.some((part) => isListed(part) || isNever(part) || isNoName(part))) return undefined;
  if (isAlone && parts.length > 1) return name;
  const isIntroduced =
    link.test(rest) ||
    (isAlone &&
      (isAged || article.test(next) || next.split(' ').some((word) => isListed(word) || isTrade(word))));
  return isIntroduced && !isTrade(parts[0]!) ? name : undefined;
}

/** A name of its own between others things: "a guitar teacher (Miguel, 55)". */
const findAged = ({ isListed, isTrade, isNever }: Reader, segments: string[], isNoName: IsNoName) =>
  segments.find(
    (segment, index) =>
      index > 0 &&
      new RegExp(`^${CAPITAL}$`, 'u').test(segment) &&
      NUMBER.test(segments[index + 1] ?? '') &&
      ![isListed, isTrade, isNever, isNoName].some((is) => is(segment)),
  );

/** In quotation marks, as nicknames are. */
const QUOTED = new RegExp(
  `["“«„「『‘](?<name>${CAPITAL}(?: ${CAPITAL}){0,2}|[一-龠ぁ-んァ-ヶー가-힣]{2,6}|[\\u0621-\\u064a]{2,10})["”»“」』’]`,
  'u',
);

export const findQuoted = (sentence = ''): string | undefined => QUOTED.exec(sentence)?.groups?.name;

/** Without what Korean adds to a name. */
const bare = (name: string) => name.replace(/(?<=[가-힣]{2})(?:이|씨|은|는|이는)$/, '');

/** Names that are written like any other word are known by themselves, next to a word for somebody or alone. */
function findKnown(reader: Reader, segments: string[]): string | undefined {
  const { words, isListed, isTrade, isKnown, isNever, family, titled } = reader;
  const isWritten = words.writing === 'words';
  for (const [index, segment] of segments.entries()) {
    const parts = segment.split(/\s+/);
    if (index === 0 && isWritten && segments.length > 1) {
      // "ليلى حداد، خطاطة", "한서윤, 작가".
      const isFull =
        parts.length > 1 && parts.length < 4 && isKnown(parts[0]!) && !parts.slice(1).some(isListed);
      const isTitled =
        parts.length === 2 &&
        family.test(parts[0]!) &&
        !/[한운는된던]$/.test(parts[0]!) &&
        isListed(parts[1]!);
      if (isTitled && !isListed(parts[0]!) && !isNever(parts[0]!)) return parts[0];
      const isPlain = !isNever(segment) && !isListed(segment) && !isTrade(segment);
      const isAged = parts.length === 1 && /^\d/.test(segments[1]!);
      if (isFull || titled.test(segment) || (isPlain && (isAged || family.test(segment))))
        return bare(segment);
    }
    for (const [at, part] of parts.entries()) {
      const name = isKnown(part) ? part : bare(part);
      const isLast = isWritten && index === 0 && at === parts.length - 1;
      const isBehind = at > 0 && isListed(parts[at - 1]!);
      const isFit = isBehind || isLast || (at === 0 && (isWritten || parts.length === 1));
      if (isFit && isKnown(name) && !isListed(name)) return capitalize(name);
      if (isBehind && isLast && /^[가-힣]{2,3}$/.test(name) && !isListed(name) && !isNever(name)) return name;
    }
  }
  return undefined;
}

/** Longer than any name with what stands before it. */
const LONGEST_PIECE = 30;

function findBySigns(reader: Reader, segments: string[], isNoName: IsNoName): string | undefined {
  const { signs, family, isListed, isNever, isKnown } = reader;
  const isFit = (name: string | undefined): name is string => !!name && !isNever(name) && !isListed(name);
  for (const [index, segment] of segments.entries()) {
    const [first = '', second, ...more] = segment.split(/\s+/);
    const isFull = second && !more.length && !isListed(first) && isKnown(second);
    if (isFull || /^[ァ-ヶー]+・[ァ-ヶー]+$/.test(segment)) return segment;
    if (index === 0 && segments.length > 1 && family.test(segment) && isFit(segment)) return segment;
    // A foreign name stands alone, too.
    if (/^[ァ-ヶー]{2,}$/.test(segment) && segments.length > 1 && isFit(segment) && !isNoName(segment))
      return segment;
    for (const piece of segment.split(/[\s・のな的]/)) {
      if (piece.length > LONGEST_PIECE) continue;
      const { titled, name, full } = signs.exec(piece)?.groups ?? {};
      const called = /^(?<name>[一-龠ァ-ヶー]{1,5}|[ぁ-ん]{2,4})(?:さん|ちゃん|くん|君)$/u.exec(piece)?.groups
        ?.name;
      if (isFit(called) && !isListed(piece)) return piece;
      const found = [name, full].find((one) => isFit(one) && !isNoName(one));
      if (titled ?? found) return titled ?? found;
    }
  }
  return undefined;
}

/** The name in what one sentence says. */
export function findName(
  reader: Reader,
  segments: string[],
  isNoName: IsNoName,
  isFirst: boolean,
): string | undefined {
  const { writing } = reader.words;
  if (writing === 'capitals') {
    return (
      (isFirst
        ? segments.map((segment) => findBehindPerson(reader, segment, isNoName)).find(Boolean)
        : undefined) ??
      findFirst(reader, segments, isNoName, isFirst) ??
      (isFirst ? (findKnown(reader, segments) ?? findAged(reader, segments, isNoName)) : undefined)
    );
  }
  if (!isFirst) return undefined;
  return writing === 'signs' ? findBySigns(reader, segments, isNoName) : findKnown(reader, segments);
}
