/*
 * What was learned is written in letters, which every script reads and every server packs well: one for how far a number
 * is from the one before, and one for its weight.
 */

const NEAREST = ' '.charCodeAt(0);
/** So far, and more in the next letter. */
const FARTHEST = '~'.charCodeAt(0) - NEAREST;
const NOTHING = 'F'.charCodeAt(0);

/** Tells of each number, and of its weight where `letters` has weights. */
export function readNumbers(
  letters: string,
  hasWeights: boolean,
  tell: (number: number, weight: number) => void,
): void {
  let number = 0;
  for (let at = 0; at < letters.length; at++) {
    const distance = letters.charCodeAt(at) - NEAREST;
    number += distance;
    if (distance < FARTHEST) tell(number, hasWeights ? letters.charCodeAt(++at) - NOTHING : 0);
  }
}
