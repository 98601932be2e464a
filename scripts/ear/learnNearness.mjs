// What exchanges learn with: which messages want the same answer lies near each other in a space of few dimensions.
import { dice, shuffle } from './learn.mjs';

const ROUNDS = 25;
const RATE = 0.1;
/** How much nearer the right ones should be than the others. */
const SHARPNESS = 8;
/** So many groups are told apart at a time. */
const BATCH = 256;
/** Leaves out some of what stands in a sentence, so that no single word is relied on. */
const DROPPED = 0.1;

/**
 * Where a sentence lies: the sum of its places, as far from the middle as all others. Writes it into `found`, from `at` on.
 */
export function locate(vectors, dimensions, places, found = new Float32Array(dimensions), at = 0) {
  found.fill(0, at, at + dimensions);
  for (const place of places) {
    for (let way = 0; way < dimensions; way++) found[at + way] += vectors[place * dimensions + way];
  }
  let length = 0;
  for (let way = 0; way < dimensions; way++) length += found[at + way] ** 2;
  length = Math.sqrt(length) || 1;
  for (let way = 0; way < dimensions; way++) found[at + way] /= length;
  return { found, length };
}

/**
 * `groups`: messages that want the same answer, each as a list of its places, of which there are `size`. `large` groups are
 * told apart from all others each time.
 */
export function learnNearness(groups, large, size, dimensions) {
  const roll = dice(11);
  const vectors = Float32Array.from(
    { length: size * dimensions },
    () => (roll() + roll() + roll() - 1.5) / 5,
  );
  const moved = new Float32Array(size).fill(0.01);
  const some = (places) => {
    const left = places.filter(() => roll() >= DROPPED);
    return left.length ? left : places;
  };
  const draw = (group) => {
    const one = Math.floor(roll() * group.length);
    const other = (one + 1 + Math.floor(roll() * (group.length - 1))) % group.length;
    return [group[one], group[other]].map(some);
  };

  function step(pairs) {
    const sides = [0, 1].map((side) => {
      const lies = new Float32Array(pairs.length * dimensions);
      const lengths = pairs.map(
        (pair, row) => locate(vectors, dimensions, pair[side], lies, row * dimensions).length,
      );
      return { lies, lengths, faults: new Float32Array(pairs.length * dimensions) };
    });
    const [one, other] = sides;
    const near = new Float32Array(pairs.length ** 2);
    const rows = new Float32Array(pairs.length);
    const columns = new Float32Array(pairs.length);
    for (let row = 0; row < pairs.length; row++) {
      for (let column = 0; column < pairs.length; column++) {
        let sum = 0;
        for (let way = 0; way < dimensions; way++) {
          sum += one.lies[row * dimensions + way] * other.lies[column * dimensions + way];
        }
        sum = Math.exp(SHARPNESS * (sum - 1));
        near[row * pairs.length + column] = sum;
        rows[row] += sum;
        columns[column] += sum;
      }
    }
    for (let row = 0; row < pairs.length; row++) {
      for (let column = 0; column < pairs.length; column++) {
        const sum = near[row * pairs.length + column];
        const fault = SHARPNESS * ((sum / rows[row] + sum / columns[column]) / 2 - (row === column ? 1 : 0));
        // What is as good as right needs no step.
        if (Math.abs(fault) < 1e-3) continue;
        for (let way = 0; way < dimensions; way++) {
          one.faults[row * dimensions + way] += fault * other.lies[column * dimensions + way];
          other.faults[column * dimensions + way] += fault * one.lies[row * dimensions + way];
        }
      }
    }
    sides.forEach(({ lies, lengths, faults }, side) => {
      pairs.forEach((pair, row) => {
        const at = row * dimensions;
        let along = 0;
        for (let way = 0; way < dimensions; way++) along += faults[at + way] * lies[at + way];
        let size = 0;
        for (let way = 0; way < dimensions; way++) {
          faults[at + way] = (faults[at + way] - along * lies[at + way]) / lengths[row];
          size += faults[at + way] ** 2;
        }
        for (const place of pair[side]) {
          moved[place] += size;
          const share = (RATE * Math.sqrt(dimensions)) / Math.sqrt(moved[place]);
          for (let way = 0; way < dimensions; way++)
            vectors[place * dimensions + way] -= share * faults[at + way];
        }
      });
    });
  }

  const taught = groups.filter((group) => group.length > 1);
  for (let round = 0; round < ROUNDS; round++) {
    shuffle(taught, roll);
    for (let from = 0; from < taught.length; from += BATCH)
      step([...taught.slice(from, from + BATCH), ...large].map(draw));
  }
  return vectors;
}
