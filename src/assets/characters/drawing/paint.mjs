// What all drawings are made with. A figure's origin is the middle of the shoulders' axis; y runs as on the canvas.
export const mirrored = (parts) => `${parts}<g transform="scale(-1 1)">${parts}</g>`;
export const path = (d, fill, more = '') => `<path d="${d}" fill="${fill}" ${more}/>`;
export const line = (d, color, width, more = '') =>
  `<path d="${d}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${more}/>`;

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

/** Lighter or darker lines, as of hair or cloth. */
export const strands = (ds, color, width = 3, opacity = 0.45) =>
  ds.map((d) => line(d, color, width, `opacity="${opacity}"`)).join('');
