// What tells which piece of a message is best given back (see src/backend/ai/companion/pieces.ts).
import { dice, shuffle } from './learn.mjs';

const ROUNDS = 6;
const RATE = 0.1;
const DECAY = 1e-4;

/**
 * `rows`: for each message its `pieces`, each as a list of places, and which of them is `right`, -1 for none. Gives the
 * weights by their places.
 */
export function learnPieces(rows) {
  const weights = new Map();
  const moved = new Map();
  const roll = dice(3);
  const weightOf = (place) => weights.get(place) ?? 0;
  const order = [...rows];
  for (let round = 0; round < ROUNDS; round++) {
    shuffle(order, roll);
    for (const { pieces, right } of order) {
      const likely = pieces.map((places) =>
        Math.exp(places.reduce((sum, place) => sum + weightOf(place), 0)),
      );
      const all = likely.reduce((sum, each) => sum + each, 1);
      pieces.forEach((places, index) => {
        const fault = likely[index] / all - (index === right ? 1 : 0);
        // What is as good as right needs no step.
        if (Math.abs(fault) < 2e-3) return;
        for (const place of places) {
          const size = (moved.get(place) ?? 1e-2) + fault * fault;
          moved.set(place, size);
          weights.set(place, weightOf(place) - (RATE * (fault + DECAY * weightOf(place))) / Math.sqrt(size));
        }
      });
    }
  }
  return weights;
}
