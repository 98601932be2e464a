/** How free text of any of the twelve languages is read for the signs that the age rule looks for. */

/** Cyrillic and Greek letters that pass for Latin ones, each with the letter it passes for. */
const LOOKALIKES = Object.fromEntries(
  'аa вb еe нh іi јj кk мm оo рp сc тt уy хx ѕs һh ԁd αa εe ιi κk νv οo ρp τt υu χx'
    .split(' ')
    .map((pair) => [...pair]),
);

/** Arabic letters that are often written for one another. */
const unify = (text: string) => text.replace(/[أإآ]/g, 'ا').replace(/ة/g, 'ه').replace(/ى/g, 'ي');

const plain = (text: string) =>
  unify(text.normalize('NFKC').toLowerCase())
    .replace(/[\p{Cf}\p{Mn}\p{Me}\u0640]/gu, '') // invisible signs, and Arabic vowels and stretches
    .replace(/[\u0660-\u0669\u06f0-\u06f9]/g, (digit) => String(digit.charCodeAt(0) % 16))
    .replace(/[\u0370-\u052f]/g, (letter) => LOOKALIKES[letter] ?? letter)
    .replace(/[’`]/g, "'")
    .replace(/_|(?<=[\p{L}\d])\.(?=\p{L})/gu, ' ');

/** The text in its plain form, and what it says across lines, with letters apart or digits for letters. */
export function readingsOf(text: string): string[] {
  const read = plain(text);
  const joined = read.replace(/(?<=(?<![\p{L}\d])[\p{L}\d])[ .*-]+(?=[\p{L}\d](?![\p{L}\d]))/gu, '');
  const spelled = read.replace(/(?<=[a-z])\d+(?=[a-z])/g, (digits) =>
    digits.replace(/\d/g, (digit) => 'oizeasgtbg'[Number(digit)]!),
  );
  return [...new Set([read, read.replace(/\s+/g, ' '), joined, spelled])];
}

/** Many write without accents. "ñ" stays: "niña" must not become "Nina". */
function withoutAccent(letter: string): string {
  const base = letter === 'đ' ? 'd' : letter.normalize('NFD')[0]!;
  return /[äöü]/.test(letter) ? `(?:${letter}|${base}e?)` : `[${letter}${base}]`;
}

/** A pattern for texts in their plain form. A letter in brackets keeps its accent: no college is a "collège". */
export const patternOf = (pattern: string, flags = ''): RegExp =>
  new RegExp(
    unify(pattern).replace(/\[[^\]]*\]|[à-ðò-ÿā-ɏḀ-ỹ]/g, (part) => (part[1] ? part : withoutAccent(part))),
    `mu${flags}`,
  );

export const anyOf = (patterns: string[]) => `(?:${patterns.join('|')})`;

export const wholeWord = (words: string[]) => `(?<!\\p{L})${anyOf(words)}(?!\\p{L})`;
