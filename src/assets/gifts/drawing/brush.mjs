// What all the pictures of gifts are drawn with. Light falls from the upper left.

export const mix = (from, to, share) => {
  const parts = (colour) => [1, 3, 5].map((at) => parseInt(colour.slice(at, at + 2), 16));
  const [a, b] = [parts(from), parts(to)];
  return `#${a
    .map((part, index) =>
      Math.round(part + (b[index] - part) * share)
        .toString(16)
        .padStart(2, '0'),
    )
    .join('')}`;
};

const shades = new Map();

/** A colour with light and shadow on it. */
export function shade(colour, depth = 1) {
  const id = `s${colour.slice(1)}${String(depth).replace('.', '_')}`;
  shades.set(
    id,
    `<linearGradient id="${id}" x1=".1" y1="0" x2=".9" y2="1"><stop stop-color="${mix(colour, '#FFFFFF', 0.34 * depth)}"/><stop offset=".45" stop-color="${colour}"/><stop offset="1" stop-color="${mix(colour, '#3A2160', 0.26 * depth)}"/></linearGradient>`,
  );
  return `url(#${id})`;
}

export const path = (d, fill, more = '') => `<path d="${d}" fill="${fill}" ${more}/>`;
export const line = (d, stroke, width, more = '') =>
  `<path d="${d}" fill="none" stroke="${stroke}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${more}/>`;
export const circle = (x, y, r, fill, more = '') =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}" ${more}/>`;
export const oval = (x, y, rx, ry, fill, more = '') =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}" ${more}/>`;
export const box = (x, y, w, h, r, fill, more = '') =>
  `<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="${r}" fill="${fill}" ${more}/>`;
export const at = (x, y, drawn, { turn = 0, size = 1, flip = false } = {}) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${flip ? -size : size} ${size})">${drawn}</g>`;
export const times = (count, draw) => Array.from({ length: count }, (_, index) => draw(index)).join('');
/** The same thing around a point. */
export const around = (count, drawn, { radius = 0, from = 0 } = {}) =>
  times(count, (index) => {
    const turn = from + (360 / count) * index;
    return `<g transform="rotate(${turn}) translate(0 ${-radius})">${typeof drawn === 'function' ? drawn(index) : drawn}</g>`;
  });
export const shine = (d, width = 7, opacity = 0.6) => line(d, '#FFFFFF', width, `opacity="${opacity}"`);
/** What a thing stands on. */
export const ground = (y = 356, rx = 110) => oval(200, y, rx, 13, '#3F4FB0', 'opacity=".16"');

export const sparkle = (x, y, r, colour = '#FFFFFF') =>
  path(
    `M${x} ${y - r}Q${x + r * 0.16} ${y - r * 0.16} ${x + r} ${y}Q${x + r * 0.16} ${y + r * 0.16} ${x} ${y + r}Q${x - r * 0.16} ${y + r * 0.16} ${x - r} ${y}Q${x - r * 0.16} ${y - r * 0.16} ${x} ${y - r}Z`,
    colour,
  );

export const leaf = (length, colour = '#5FA777') =>
  path(
    `M0 0C${length * 0.42} ${-length * 0.22} ${length * 0.38} ${-length * 0.8} 0 ${-length}C${-length * 0.38} ${-length * 0.8} ${-length * 0.42} ${-length * 0.22} 0 0Z`,
    shade(colour),
  ) + line(`M0 ${-length * 0.08}V${-length * 0.78}`, mix(colour, '#FFFFFF', 0.35), 2.5, 'opacity=".7"');

/** Its knot is at 0, 0. */
export const bow = (colour, size = 1) =>
  at(
    0,
    0,
    path('M-6 6C-16 34 -30 52 -44 66L-22 62L-14 80C-4 56 2 30 4 6Z', shade(mix(colour, '#3A2160', 0.12))) +
      path('M6 6C16 34 30 52 44 66L22 62L14 80C4 56 -2 30 -4 6Z', shade(mix(colour, '#3A2160', 0.12))) +
      path('M0 0C-18 -34 -62 -42 -70 -22C-78 -2 -64 26 -46 26C-28 26 -12 12 0 0Z', shade(colour)) +
      path('M0 0C18 -34 62 -42 70 -22C78 -2 64 26 46 26C28 26 12 12 0 0Z', shade(colour)) +
      line(
        'M-16 -4C-32 -12 -46 -14 -56 -10M16 -4C32 -12 46 -14 56 -10',
        mix(colour, '#3A2160', 0.3),
        3,
        'opacity=".5"',
      ) +
      box(-14, -14, 28, 28, 11, shade(mix(colour, '#FFFFFF', 0.12))),
    { size },
  );

/** Everything drawn, as one square picture. */
export const picture = (drawn) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="400" height="400" viewBox="0 0 400 400"><defs><filter id="soft" x="-50%" y="-50%" width="200%" height="200%"><feGaussianBlur stdDeviation="10"/></filter>${[...shades.values()].join('')}</defs>${drawn}</svg>`;
