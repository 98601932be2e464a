const ALPHABET = '-0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZ_abcdefghijklmnopqrstuvwxyz';
const TIME_LENGTH = 8;
const TAIL_LENGTH = 12;

let lastTime = 0;
let tail: number[] = [];

/** A new key that comes after every key made before it, also within one millisecond or after the clock was set back. */
export function pushKey(): string {
  const now = Date.now();
  if (now > lastTime) {
    lastTime = now;
    // The first place starts in the lower half, so that counting up never runs out.
    tail = Array.from({ length: TAIL_LENGTH }, (_, place) => Math.floor(Math.random() * (place ? 64 : 32)));
  } else {
    let place = TAIL_LENGTH - 1;
    while (tail[place] === 63) tail[place--] = 0;
    tail[place]!++;
  }
  const time = Array.from(
    { length: TIME_LENGTH },
    (_, place) => Math.floor(lastTime / 64 ** (TIME_LENGTH - 1 - place)) % 64,
  );
  return [...time, ...tail].map((digit) => ALPHABET[digit]).join('');
}
