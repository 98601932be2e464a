/** The first 32 bits of the fractional parts of the square or cube roots of the first primes. */
function rootsOfPrimes(count: number, root: number): number[] {
  const primes: number[] = [];
  for (let number = 2; primes.length < count; number++) {
    if (primes.every((prime) => number % prime)) primes.push(number);
  }
  return primes.map((prime) => ((prime ** (1 / root) % 1) * 2 ** 32) | 0);
}

const START = rootsOfPrimes(8, 2);
const ROUNDS = rootsOfPrimes(64, 3);

const turn = (word: number, by: number) => (word >>> by) | (word << (32 - by));

/** Two bytes a letter, the end marked, and the length in bits, as words. */
function toWords(text: string): Int32Array {
  const words = new Int32Array((((text.length * 2 + 8) >> 6) + 1) * 16);
  const put = (index: number, unit: number) => (words[index >> 1]! |= unit << (index % 2 ? 0 : 16));
  for (let index = 0; index < text.length; index++) put(index, text.charCodeAt(index));
  put(text.length, 0x8000);
  words[words.length - 1] = text.length * 16;
  return words;
}

/**
 * Tells two texts apart where the answer is needed at once; the phone's own digests let one wait. It is SHA-256 over
 * UTF-16, so that nobody can write another text with the same fingerprint.
 */
export function fingerprintOf(text: string): string {
  const words = toWords(text);
  const state = [...START];
  const schedule = new Int32Array(64);
  for (let block = 0; block < words.length; block += 16) {
    let [a, b, c, d, e, f, g, h] = state as [number, number, number, number, number, number, number, number];
    for (let round = 0; round < 64; round++) {
      if (round < 16) schedule[round] = words[block + round]!;
      else {
        const early = schedule[round - 15]!;
        const late = schedule[round - 2]!;
        schedule[round] =
          schedule[round - 16]! +
          schedule[round - 7]! +
          (turn(early, 7) ^ turn(early, 18) ^ (early >>> 3)) +
          (turn(late, 17) ^ turn(late, 19) ^ (late >>> 10));
      }
      const mixed =
        h +
        (turn(e, 6) ^ turn(e, 11) ^ turn(e, 25)) +
        ((e & f) ^ (~e & g)) +
        ROUNDS[round]! +
        schedule[round]!;
      const most = (turn(a, 2) ^ turn(a, 13) ^ turn(a, 22)) + ((a & b) ^ (a & c) ^ (b & c));
      // Lists in place of these lines would take most of the time that a first start has.
      h = g;
      g = f;
      f = e;
      e = (d + mixed) | 0;
      d = c;
      c = b;
      b = a;
      a = (mixed + most) | 0;
    }
    [a, b, c, d, e, f, g, h].forEach((word, index) => (state[index] = (state[index]! + word) | 0));
  }
  return state.map((word) => (word >>> 0).toString(16).padStart(8, '0')).join('');
}
