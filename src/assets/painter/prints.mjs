// Patterns on cloth. Each takes the colour that it is printed in, and some what lies under it.
import { darker, line, path, repeat } from './pen.mjs';

export const flower = (color, x, y, size) =>
  `<g transform="translate(${x} ${y}) scale(${size})">${[0, 72, 144, 216, 288].map((a) => `<ellipse transform="rotate(${a})" cy="-13" rx="9" ry="13" fill="${color}"/>`).join('')}<circle r="6" fill="#F6C453"/></g>`;

/** In rows, each second one shifted by half a place. */
const scatter = (step, draw) =>
  [...Array(Math.ceil(460 / step)).keys()]
    .flatMap((row) =>
      [...Array(Math.ceil(700 / step)).keys()].map((column) =>
        draw(-340 + column * step + (row % 2) * (step / 2), 690 + row * step * 0.8, row + column),
      ),
    )
    .join('');

export const PRINTS = {
  check: (c) =>
    `<g opacity=".4">${repeat(15, (k) => line(`M${-340 + k * 50} 640V1130`, c, 9) + line(`M-350 ${660 + k * 44}H350`, c, 7))}</g>`,
  stripes: (c) => repeat(12, (k) => line(`M-340 ${700 + k * 38}H340`, c, 11, 'opacity=".7"')),
  dots: (c) => scatter(46, (x, y) => `<circle cx="${x}" cy="${y}" r="7.5" fill="${c}"/>`),
  flowers: (c) => scatter(84, (x, y, n) => flower(c, x, y, 0.8 + (n % 3) * 0.22)),
  leaves: (c) =>
    scatter(74, (x, y, n) =>
      path(
        'M0 -26 C18 -10 18 12 0 26 C-18 12 -18 -10 0 -26Z',
        c,
        `transform="translate(${x} ${y}) rotate(${n * 47})"`,
      ),
    ),
  knit: (c) =>
    [0, 1, 2]
      .map((row) =>
        line(
          `M-340 ${760 + row * 74} ${[...Array(18).keys()].map((k) => `l20 ${k % 2 ? 24 : -24}`).join(' ')} ${[...Array(18).keys()].map((k) => `l20 ${k % 2 ? 24 : -24}`).join(' ')}`,
          c,
          8,
        ),
      )
      .join('') +
    scatter(40, (x, y, n) => (n % 2 ? '' : `<circle cx="${x}" cy="${y + 6}" r="3.6" fill="${c}"/>`)),
  quilt: (c) =>
    [0, 1, 2, 3, 4]
      .map((k) =>
        line(`M-340 ${740 + k * 62} C-120 ${716 + k * 62} 120 ${716 + k * 62} 340 ${740 + k * 62}`, c, 6),
      )
      .join(''),
  /** Waves of wax on cotton, as in Java. */
  batik: (c) =>
    scatter(
      104,
      (x, y, n) =>
        `<g transform="translate(${x} ${y}) rotate(${(n % 4) * 45})" opacity=".92">${path('M0 -40C24 -34 34 -8 18 14C10 26 -6 26 -10 14C-14 0 4 -6 8 6C0 2 -4 10 2 14C14 12 16 -14 0 -22C-24 -14 -30 10 -20 30C-44 10 -34 -32 0 -40Z', c)}<circle cx="-26" cy="-26" r="6" fill="${c}"/><circle cx="30" cy="30" r="5" fill="${c}"/><circle cx="-30" cy="34" r="4" fill="${c}"/></g>`,
    ),
  lace: (c) =>
    scatter(
      58,
      (x, y) =>
        `<g transform="translate(${x} ${y})" fill="none" stroke="${c}" stroke-width="4" opacity=".8"><circle r="9"/>${[0, 60, 120, 180, 240, 300].map((a) => `<ellipse transform="rotate(${a})" cy="-18" rx="7" ry="10"/>`).join('')}</g>`,
    ),
  /** Rings of all colours, as they are dyed in a bundle. */
  tiedye: () =>
    repeat(9, (n) =>
      line(
        `M0 ${880 - n * 4}m-${360 - n * 38} 0a${360 - n * 38} ${(360 - n * 38) * 0.86} 0 1 0 ${(360 - n * 38) * 2} 0a${360 - n * 38} ${(360 - n * 38) * 0.86} 0 1 0 -${(360 - n * 38) * 2} 0`,
        ['#E8507A', '#F2A03A', '#F4DC5A', '#5EBE7A', '#4A9EE0', '#9A6ED0'][n % 6],
        27,
        `stroke-dasharray="${31 + n * 3} 6" opacity=".85"`,
      ),
    ),
  leopard: (c) =>
    scatter(
      54,
      (x, y, n) =>
        `<g transform="translate(${x} ${y}) rotate(${n * 57})">${line('M-13 -6C-8 -16 8 -16 13 -5M12 6C6 15 -8 14 -13 5', '#2A1C1C', 7)}<circle r="6" fill="${darker(c, 0.45)}" opacity=".5"/></g>`,
    ),
  camo: () =>
    scatter(96, (x, y, n) =>
      path(
        'M-50 0C-44 -30 -10 -20 4 -34C30 -44 54 -20 44 4C56 24 20 36 0 24C-20 40 -56 28 -50 0Z',
        ['#3E4A34', '#8A7A56', '#5A6A42', '#2E3428'][n % 4],
        `transform="translate(${x} ${y}) rotate(${n * 40}) scale(${0.8 + (n % 3) * 0.2})" opacity=".85"`,
      ),
    ),
  hearts: (c) =>
    scatter(62, (x, y, n) =>
      path(
        'M0 16C-24 -2 -14 -20 0 -7C14 -20 24 -2 0 16Z',
        c,
        `transform="translate(${x} ${y}) rotate(${(n % 3) * 12 - 12})"`,
      ),
    ),
  stars: (c) =>
    scatter(66, (x, y, n) =>
      path(
        'M0 -16L5 -5L16 -4L7 4L10 16L0 9L-10 16L-7 4L-16 -4L-5 -5Z',
        c,
        `transform="translate(${x} ${y}) rotate(${n * 23})"`,
      ),
    ),
  /** Large and bright, as on West African cotton. */
  wax: (c) =>
    scatter(
      120,
      (x, y, n) =>
        `<g transform="translate(${x} ${y})"><circle r="44" fill="${['#E8A13C', '#2F8F83', '#C8403A'][n % 3]}" opacity=".9"/><circle r="30" fill="${c}"/>${repeat(8, (k) => path('M-6 -30L0 -46L6 -30Z', '#2A2430', `transform="rotate(${k * 45})"`))}<circle r="12" fill="#2A2430"/></g>`,
    ),
  tropical: (c) =>
    scatter(92, (x, y, n) =>
      n % 2
        ? flower(c, x, y, 1.5)
        : `<g transform="translate(${x} ${y}) rotate(${n * 50})">${line('M0 -40V40M0 -24L22 -38M0 -24L-22 -38M0 -4L28 -20M0 -4L-28 -20M0 16L24 2M0 16L-24 2', '#2E7A4E', 8)}</g>`,
    ),
};

export const PRINT_NAMES = Object.keys(PRINTS);
