import { findName, findQuoted, findTold, type IsNoName } from './findName';
import { readerOf, type Reader } from './reader';
import type { WishWords } from './words';

/** Who is wished for, as far as the words tell. */
export interface WishedPerson {
  name?: string;
  gender?: 'female' | 'male';
  /** Past sixty. */
  isSenior: boolean;
}

/** Who it is stands at the beginning; the rest tells of their life. */
const LONGEST_WISH = 1000;

const SEGMENTS = {
  capitals: /[,;:()–—]| - /,
  words: /[,،、;؛:()–—]| - /,
  signs: /[,，、;；:：()（）/—–]/,
};
const YEARS =
  /(?<!\d)(?<years>\d{2,3})(?!\d)(?= ?(?:$|years?|yo(?!\p{L})|y\/o|jahre?|jähr|-jähr|ans(?!\p{L})|años|anos|tahun|thn|tuổi|an(?!\p{L})|多?[歳才代岁歲]|[세살대]|سنة|عام|-year|\+))/iu;

/** By the word for the one who is spoken of: what else is said is about others. */
function findGender(reader: Reader, segments: string[], isFirst: boolean): WishedPerson['gender'] {
  const { genders, stop } = reader;
  for (const [index, segment] of segments.entries()) {
    const end = stop ? segment.search(stop) : -1;
    const head = end < 0 ? segment : segment.slice(0, end);
    const found = genders.flatMap(({ gender, says }) =>
      Array.from(head.matchAll(says), ({ index: at, 0: word }) => ({ gender, at, end: at + word.length })),
    );
    // Where nothing joins the words, who it is stands last.
    found.sort((one, other) =>
      stop ? one.at - other.at || other.end - one.end : other.end - one.end || one.at - other.at,
    );
    const [first] = found;
    const isWhole = isFirst && index === 0;
    const wordsBefore = first ? head.slice(0, first.at).trim().split(' ').filter(Boolean).length : 0;
    if (first && (isWhole || !stop || wordsBefore < 2)) return first.gender;
    const pronoun =
      index > 0 || !isFirst ? genders.find(({ pronoun: stands }) => stands.test(segment)) : undefined;
    if (pronoun) return pronoun.gender;
    const seeming = isFirst && index < 2 ? genders.find(({ seems }) => seems.test(head)) : undefined;
    if (seeming) return seeming.gender;
  }
  return undefined;
}

function genderOf({ genders, isTitle, titled }: Reader, name: string): WishedPerson['gender'] {
  const parts = name.split(' ');
  const own = parts.filter((part) => !isTitle(part));
  const titles = titled.test(name) ? [name.slice(1)] : parts.filter(isTitle);
  return (
    genders.find(({ calls }) => titles.some((title) => calls.test(title.replace(/\.$/, '')))) ??
    genders.find(({ names }) => own.some((part) => names.test(part) || names.test(part.slice(1)))) ??
    genders.find(({ ends }) => ends.test(own[0] ?? ''))
  )?.gender;
}

/** By the years, else by what somebody is called. */
function isOld({ senior, sixty, stop, words }: Reader, parts: string[][]): boolean {
  const years = parts.flat().map((segment) => Number(YEARS.exec(segment)?.groups?.years));
  const age = years.find((count) => count >= 18);
  if (age) return age >= 60 && age < 120;
  return parts.some((segments, index) =>
    segments.some((segment) => {
      if (index > 0)
        return words.writing !== 'signs' && [senior, sixty].some((says) => segment.search(says) === 0);
      const end = stop ? segment.search(stop) : -1;
      return sixty.test(segment) || senior.test(end < 0 ? segment : segment.slice(0, end));
    }),
  );
}

/** Reads who is wished for; `isNoName` knows more words that only say how or what somebody is. */
export function readWish(words: WishWords, text: string, isNoName: IsNoName = () => false): WishedPerson {
  const reader = readerOf(words);
  const plain = text
    .slice(0, LONGEST_WISH)
    .normalize('NFKC')
    // Digits as they are written in Arabic.
    .replace(/[٠-٩]/g, (digit) => String(digit.charCodeAt(0) - 0x0660));
  const sentences = plain
    .split(/(?<=[.!?؟…])(?<!(?<!\p{L})(?:Dr|Mrs?|Ms|St|Sgt|Lt|Capt|Sra?|Dra|M|Mme|Prof|د)\.)\s+|[。！？\n]+/u)
    .map((sentence) => sentence.trim().replace(/[.!?؟…]+$/, ''))
    .map((sentence) => (reader.asks ? sentence.replace(reader.asks, '').trim() : sentence))
    .filter(Boolean);
  const parts = sentences.map((sentence) =>
    sentence
      .split(SEGMENTS[words.writing])
      .map((segment) => segment.trim())
      .filter((segment) => segment && (words.writing === 'signs' || !reader.own.test(segment))),
  );
  // "Hello!" says nothing of anybody.
  const begin = Math.max(
    0,
    parts.findIndex((segments) => segments.join(' ').includes(' ')),
  );
  const first = <T>(find: (segments: string[], isFirst: boolean) => T | undefined) =>
    parts.reduce<T | undefined>(
      (found, segments, index) =>
        found ?? find(segments, index === 0 || (words.writing === 'capitals' && index === begin)),
      undefined,
    );

  const name =
    sentences.map((sentence) => findTold(words, sentence)).find(Boolean) ??
    findQuoted(sentences[0]) ??
    first((segments, isFirst) => findName(reader, segments, isNoName, isFirst));
  const withoutName = (segment: string) => (name ? segment.replace(name, ' ').trim() : segment);
  return {
    name,
    gender:
      first((segments, isFirst) => findGender(reader, segments.map(withoutName).filter(Boolean), isFirst)) ??
      (name ? genderOf(reader, name) : undefined),
    isSenior: isOld(reader, parts),
  };
}
