/** Scripts that put no space between words, or write small ones together with the next. */
const DENSE = /^[\u0600-\u06ff\u1100-\u11ff\u3005\u3040-\u30ff\u3400-\u9fff]/;
/** Written in letters, like others; several make a syllable. */
const KOREAN = /^[\u1100-\u11ff]/;

const typosIn = (word: string) => {
  const isSpelled = KOREAN.test(word) || !DENSE.test(word);
  if (word.length < (isSpelled ? 4 : 3)) return 0;
  return word.length < 7 ? 1 : 2;
};

/** How many letters are wrong, missing, too many or in the wrong order. */
function countTypos(one: string, other: string): number {
  let before: number[] = [];
  let last = Array.from({ length: other.length + 1 }, (_, index) => index);
  for (let i = 1; i <= one.length; i++) {
    const row = [i];
    for (let j = 1; j <= other.length; j++) {
      const isOther = Number(one[i - 1] !== other[j - 1]);
      const isSwapped = i > 1 && j > 1 && one[i - 1] === other[j - 2] && one[i - 2] === other[j - 1];
      row[j] = Math.min(
        last[j]! + 1,
        row[j - 1]! + 1,
        last[j - 1]! + isOther,
        isSwapped ? before[j - 2]! + 1 : Infinity,
      );
    }
    [before, last] = [last, row];
  }
  return last[other.length]!;
}

/** Whether one is said by the other: a word that is still being typed, or one with something after it. */
function isPartOf(part: string, whole: string, isTyped: boolean): boolean {
  if (DENSE.test(part)) return part.length >= (KOREAN.test(part) ? 4 : 2) && whole.includes(part);
  // Nobody who types "manga" looks for a man, but a "Hobbydetektiv" is a detective.
  if (whole.startsWith(part)) return part.length >= (isTyped ? 3 : 4);
  return !isTyped && part.length >= 5 && whole.includes(part);
}

export const IS_SAME = 1000;
/** From here on there are no typing errors. */
export const IS_MEANT = 100;

/** How near what somebody types is to a word, both as `lettersOf` gives them; 0 when it is another one. */
export function nearnessOf(word: string, typed: string): number {
  if (word === typed) return IS_SAME;
  const isTyped = typed.length < word.length;
  const [part, whole] = isTyped ? [typed, word] : [word, typed];
  if (isPartOf(part, whole, isTyped)) return IS_MEANT + part.length;
  // Hardly anybody mistakes the first letter, and comparing all words takes its time.
  if (word[0] !== typed[0]) return 0;
  const allowed = typosIn(typed);
  if (Math.abs(word.length - typed.length) > allowed) return 0;
  const typos = countTypos(word, typed);
  return typos > allowed ? 0 : IS_MEANT - 1 - typos;
}
