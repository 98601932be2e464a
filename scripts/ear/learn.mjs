// What the ear learns with: straight weights, a step after each example.

/** Numbers that look random, and are the same each time. */
export function dice(seed) {
  let state = seed;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296;
  };
}

export function shuffle(order, roll) {
  for (let at = order.length - 1; at > 0; at--) {
    const other = Math.floor(roll() * (at + 1));
    [order[at], order[other]] = [order[other], order[at]];
  }
}

/** Leaves out some of what stands in a sentence, so that no single word is relied on. */
const DROPPED = 0.25;

/** Weights for yes and no. `rows`: { places, isTrue, weight }. */
export function learnWhether(rows, size, { rounds = 10, rate = 0.5, decay = 1e-4 } = {}) {
  const weights = new Float32Array(size);
  const moved = new Float32Array(size).fill(1e-3);
  let bias = 0;
  let biasMoved = 1e-3;
  const roll = dice(7);
  const order = rows.map((_row, index) => index);
  for (let round = 0; round < rounds; round++) {
    shuffle(order, roll);
    for (const index of order) {
      const { isTrue, weight = 1 } = rows[index];
      const places = rows[index].places.filter(() => roll() >= DROPPED);
      const share = 1 / Math.sqrt(places.length || 1);
      let sum = bias;
      for (const place of places) sum += weights[place] * share;
      const fault = (1 / (1 + Math.exp(-sum)) - (isTrue ? 1 : 0)) * weight;
      for (const place of places) {
        const step = fault * share + decay * weights[place];
        moved[place] += step * step;
        weights[place] -= (rate * step) / Math.sqrt(moved[place]);
      }
      biasMoved += fault * fault;
      bias -= (rate * fault) / Math.sqrt(biasMoved);
    }
  }
  return { weights, bias };
}

/** Weights for one of many kinds, those of a place side by side. `rows`: { places, kind, weight }. */
export function learnWhich(rows, size, kinds, { rounds = 20, rate = 0.5, decay = 3e-4 } = {}) {
  const weights = new Float32Array(size * kinds);
  const moved = new Float32Array(size * kinds).fill(1e-3);
  const bias = new Float32Array(kinds);
  const biasMoved = new Float32Array(kinds).fill(1e-3);
  const sums = new Float32Array(kinds);
  const roll = dice(5);
  const order = rows.map((_row, index) => index);
  for (let round = 0; round < rounds; round++) {
    shuffle(order, roll);
    for (const index of order) {
      const { kind, weight = 1 } = rows[index];
      const places = rows[index].places.filter(() => roll() >= DROPPED);
      const share = 1 / Math.sqrt(places.length || 1);
      sums.fill(0);
      for (const place of places) {
        const from = place * kinds;
        for (let at = 0; at < kinds; at++) sums[at] += weights[from + at];
      }
      let most = -Infinity;
      for (let at = 0; at < kinds; at++) {
        sums[at] = sums[at] * share + bias[at];
        if (sums[at] > most) most = sums[at];
      }
      let all = 0;
      for (let at = 0; at < kinds; at++) all += sums[at] = Math.exp(sums[at] - most);
      for (let at = 0; at < kinds; at++) {
        const fault = (sums[at] / all - (at === kind ? 1 : 0)) * weight;
        // What is as good as right needs no step.
        if (Math.abs(fault) < 2e-3) {
          sums[at] = 0;
          continue;
        }
        biasMoved[at] += fault * fault;
        bias[at] -= (rate * fault) / Math.sqrt(biasMoved[at]);
        sums[at] = fault * share;
      }
      for (let at = 0; at < kinds; at++) {
        if (!sums[at]) continue;
        for (const place of places) {
          const here = place * kinds + at;
          const step = sums[at] + decay * weights[here];
          moved[here] += step * step;
          weights[here] -= (rate * step) / Math.sqrt(moved[here]);
        }
      }
    }
  }
  return { weights, bias };
}
