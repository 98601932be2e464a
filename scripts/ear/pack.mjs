// Writes what was learned as letters (see src/rules/hearing/learned.ts).

/** Weights are letters from "1" to "[", "F" for nothing. */
const STEPS = 21;
const NOTHING = 'F'.charCodeAt(0);

/** The few greatest may be cut off. */
const GREAT = 0.9995;

function stepOf(values) {
  const sizes = values.map(Math.abs).sort((one, other) => one - other);
  return Number((sizes[Math.floor(sizes.length * GREAT)] / STEPS).toPrecision(4));
}

const letterOf = (value, step) =>
  String.fromCharCode(NOTHING + Math.max(-STEPS, Math.min(STEPS, Math.round(value / step))));

const NEAREST = ' '.charCodeAt(0);
const FARTHEST = '~'.charCodeAt(0) - NEAREST;

/** `numbers`: from the least to the greatest, each with the letter of its weight, if it has one. */
export function packNumbers(numbers) {
  let last = 0;
  return numbers
    .map(([number, letter = '']) => {
      const distance = number - last;
      last = number;
      const farthest = '~'.repeat(Math.floor(distance / FARTHEST));
      return farthest + String.fromCharCode(NEAREST + (distance % FARTHEST)) + letter;
    })
    .join('');
}

/** The least of the greatest so many. */
const leastOf = (sizes, kept) =>
  sizes.length > kept ? sizes.sort((one, other) => other - one)[kept - 1] : 0;

/** `rows`: { place, values } in the order of their places, with one value each. So many of them are `kept`. */
export function packDanger(rows, kept) {
  const least = leastOf(
    rows.map(({ values }) => Math.abs(values[0])),
    kept,
  );
  const heavy = rows.filter(({ values }) => Math.abs(values[0]) >= least);
  const step = stepOf(heavy.map(({ values }) => values[0]));
  return {
    weights: packNumbers(heavy.map(({ place, values }) => [place, letterOf(values[0], step)])),
    step,
  };
}

/** The same with a value for each kind. */
export function packKinds(rows, kept) {
  const centred = rows.map(({ place, values }) => {
    const mean = values.reduce((sum, value) => sum + value, 0) / values.length;
    return { place, values: values.map((value) => value - mean) };
  });
  const least = leastOf(
    centred.flatMap(({ values }) => values.map(Math.abs)),
    kept,
  );
  const isHeavy = (value) => Math.abs(value) >= least;
  const heavy = centred.filter(({ values }) => values.some(isHeavy));
  const step = stepOf(heavy.flatMap(({ values }) => values.filter(isHeavy)));
  const packKind = (_value, kind) =>
    packNumbers(
      heavy.flatMap(({ values }, row) =>
        isHeavy(values[kind]) ? [[row, letterOf(values[kind], step)]] : [],
      ),
    );
  return {
    places: packNumbers(heavy.map(({ place }) => [place])),
    weights: rows[0].values.map(packKind),
    step,
  };
}
