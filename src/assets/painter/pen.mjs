// What everything is drawn with. A person's origin is the middle of the shoulders' axis; y runs as on the canvas.
export const mirrored = (parts) => `${parts}<g transform="scale(-1 1)">${parts}</g>`;
export const path = (d, fill, more = '') => `<path d="${d}" fill="${fill}" ${more}/>`;
export const line = (d, color, width, more = '') =>
  `<path d="${d}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${more}/>`;
export const repeat = (count, draw) => Array.from({ length: count }, (_, index) => draw(index)).join('');

/** Moves a colour towards another one, 0 to 1. */
export function mix(from, to, amount) {
  const parts = (color) => [1, 3, 5].map((at) => parseInt(color.slice(at, at + 2), 16));
  const [a, b] = [parts(from), parts(to)];
  return `#${a
    .map((value, index) =>
      Math.round(value + (b[index] - value) * amount)
        .toString(16)
        .padStart(2, '0'),
    )
    .join('')}`;
}
export const darker = (color, amount) => mix(color, '#2A1430', amount);
export const lighter = (color, amount) => mix(color, '#FFF6E6', amount);

/** From black, 0, to white, 1. */
export const brightness = (color) =>
  [1, 3, 5].reduce((sum, at) => sum + parseInt(color.slice(at, at + 2), 16), 0) / 765;

/** Lighter or darker lines, as of hair or cloth. */
export const strands = (ds, color, width = 3, opacity = 0.45) =>
  ds.map((d) => line(d, color, width, `opacity="${opacity}"`)).join('');

/** The same numbers for the same picture, every time. */
export function dice(seed) {
  let state = Math.imul(seed + 1, 0x9e3779b1);
  return (from = 0, to = 1) => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return from + (((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296) * (to - from);
  };
}

/** A drawing that stands beside another one: the names in it are its own. */
export function apart(drawing, name) {
  const own = new Set(Array.from(drawing.matchAll(/ id="(\w+)"/g), ([, id]) => id));
  return drawing.replace(/( id="|url\(#)(\w+)/g, (whole, before, id) =>
    own.has(id) ? `${before}${name}${id}` : whole,
  );
}

/** Points, written as "x y, x y". */
export const dots = (text) => text.split(', ').map((pair) => pair.split(' ').map(Number));

/** Whoever touches the screen has a turn between two pieces of work. */
export const rest = () => new Promise((goOn) => setTimeout(goOn));

const round = (value) => Math.round(value * 10) / 10;

/** A soft curve through all points. `isOn` goes on with a path that has begun. */
export function through(points, isOn = false) {
  const [first, second] = points;
  let d = `${isOn ? 'L' : 'M'}${round(first[0])} ${round(first[1])}`;
  for (let n = 1; n < points.length; n++) {
    const [from, to, after] = [points[n - 1], points[n], points[n + 1] ?? points[n]];
    const [x, y] = [0, 1].map((axis) => round(to[axis] - (after[axis] - from[axis]) / 6));
    // Each part goes on as the last one ended.
    d +=
      n > 1
        ? 'S'
        : `C${round(first[0] + (second[0] - first[0]) / 6)} ${round(first[1] + (second[1] - first[1]) / 6)} `;
    d += `${x} ${y} ${round(to[0])} ${round(to[1])}`;
  }
  return d;
}

/** Points at even steps along the soft curve through these ones. */
export function along(points, count) {
  const last = points.length - 1;
  return Array.from({ length: count }, (_, index) => {
    const at = (index / (count - 1)) * last;
    const n = Math.min(last - 1, Math.floor(at));
    const t = at - n;
    const [p, a, b, q] = [
      points[n - 1] ?? points[n],
      points[n],
      points[n + 1],
      points[n + 2] ?? points[n + 1],
    ];
    return [0, 1].map(
      (k) =>
        0.5 *
        (2 * a[k] +
          (b[k] - p[k]) * t +
          (2 * p[k] - 5 * a[k] + 4 * b[k] - q[k]) * t * t +
          (3 * a[k] - p[k] - 3 * b[k] + q[k]) * t * t * t),
    );
  });
}

/** A band along the points, as wide as `width` says for each part of the way. */
export function band(points, width) {
  const last = points.length - 1;
  const sides = [-1, 1].map((side) =>
    points.map(([x, y], n) => {
      const [a, b] = [points[Math.max(0, n - 1)], points[Math.min(last, n + 1)]];
      const length = Math.hypot(b[0] - a[0], b[1] - a[1]) || 1;
      const w = (side * width(n / last)) / 2;
      return [x - ((b[1] - a[1]) / length) * w, y + ((b[0] - a[0]) / length) * w];
    }),
  );
  return `${through(sides[0])}${through(sides[1].reverse(), true)}Z`;
}
