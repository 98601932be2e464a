// What people play, do sports, ride and fight with.
import { darker, lighter, line, mirrored, path, repeat } from './pen.mjs';
import {
  at,
  box,
  CREAM,
  dim,
  disc,
  glint,
  GOLD,
  inArms,
  inHand,
  INK,
  onTable,
  oval,
  ring,
  rod,
  STEEL,
  WOOD,
} from './shapes.mjs';

const big = (drawn) => at(120, 850, 0, drawn);
const wheel = (x, y, size) =>
  `${ring(x, y, size, '#26242E', 17)}${ring(x, y, size - 12, STEEL, 5)}${line(
    repeat(
      10,
      (n) =>
        `M${x} ${y}L${(x + Math.cos(n * 0.628) * (size - 14)).toFixed(0)} ${(y + Math.sin(n * 0.628) * (size - 14)).toFixed(0)}`,
    ),
    '#E4E8F0',
    3,
  )}${disc(x, y, 13, '#5A6070')}`;
/** Chess pieces, standing on 0 0. */
const PIECES = {
  pawn: 'M-15 0H15C14 -10 7 -14 6 -28H-6C-7 -14 -14 -10 -15 0ZM0 -26A13 13 0 1 0 -0.1 -26Z',
  rook: 'M-18 0H18L14 -12L12 -44H18V-62H10V-54H4V-62H-4V-54H-10V-62H-18V-44H-12L-14 -12Z',
  king: 'M-19 0H19L14 -12C10 -34 12 -46 20 -62H4V-70H10V-78H4V-88H-4V-78H-10V-70H-4V-62H-20C-12 -46 -10 -34 -14 -12Z',
  queen: 'M-19 0H19L14 -12C10 -34 14 -46 22 -72L9 -60L0 -82L-9 -60L-22 -72C-14 -46 -10 -34 -14 -12Z',
  knight:
    'M-19 0H19C16 -20 26 -50 6 -72L2 -82L-6 -70C-20 -62 -28 -46 -30 -34L-20 -26L-8 -34C-6 -24 -18 -14 -19 0Z',
};
const piece = (name, x, y, color, size = 1) =>
  at(x, y, 0, path(PIECES[name], color, `stroke="${darker(color, 0.5)}" stroke-width="3"`), size);
/** A board that lies before somebody: where on it one is, from 0 to 1 both ways. */
const onBoard = (u, v) => [(u - 0.5) * (440 + v * 120), -112 + v * 118];
const quad = (u, v, w, h) =>
  `M${[onBoard(u, v), onBoard(u + w, v), onBoard(u + w, v + h), onBoard(u, v + h)].map((p) => p.map((n) => n.toFixed(0)).join(' ')).join('L')}Z`;
const board = (color, edge) => path(quad(-0.05, -0.06, 1.1, 1.12), edge) + path(quad(0, 0, 1, 1), color);
const stone = (u, v, color, size = 1) => {
  const [x, y] = onBoard(u, v);
  return `${oval(x, y + 3, 23 * size, 13 * size, darker(color, 0.5))}${oval(x, y - 4, 23 * size, 13 * size, color)}`;
};
const tile = (x, turn, face, back = '#F6F0E0') =>
  at(
    x,
    0,
    turn,
    `${box(-33, -96, 72, 100, back, 9)}${box(-39, -94, 70, 98, '#FFFDF6', 8, 'stroke="#C8BCA4" stroke-width="3"')}${face}`,
  );
const pips = (count, y) =>
  ({
    0: [],
    1: [[0, 0]],
    2: [
      [-15, -11],
      [15, 11],
    ],
    3: [
      [-16, -12],
      [0, 0],
      [16, 12],
    ],
    4: [
      [-15, -11],
      [15, 11],
      [15, -11],
      [-15, 11],
    ],
    5: [
      [-16, -12],
      [16, 12],
      [16, -12],
      [-16, 12],
      [0, 0],
    ],
    6: [
      [-16, -13],
      [0, -13],
      [16, -13],
      [-16, 13],
      [0, 13],
      [16, 13],
    ],
  })[count]
    .map(([a, b]) => disc(-4 + a, y + b, 5.5, INK))
    .join('');
const SUITS = {
  heart: ['M0 24C-40 -4 -24 -30 -10 -26C-4 -25 0 -18 0 -14C0 -18 4 -25 10 -26C24 -30 40 -4 0 24Z', '#D0282E'],
  spade: ['M0 -28C36 4 22 20 6 12L10 26H-10L-6 12C-22 20 -36 4 0 -28Z', INK],
  diamond: ['M0 -28L20 0L0 28L-20 0Z', '#D0282E'],
  star: ['M0 -28L8 -9L28 -8L12 5L18 24L0 13L-18 24L-12 5L-28 -8L-8 -9Z', GOLD],
  moon: ['M10 -28A29 29 0 1 0 10 28A24 24 0 1 1 10 -28Z', '#F6E4A8'],
  sun: [
    'M0 -30L6 -12L22 -22L13 -6L30 0L13 6L22 22L6 12L0 30L-6 12L-22 22L-13 6L-30 0L-13 -6L-22 -22L-6 -12Z',
    GOLD,
  ],
};
const cards = (names, paper, edge) =>
  inHand(
    names
      .map((name, n) =>
        at(
          0,
          90,
          (n - (names.length - 1) / 2) * 17,
          box(-42, -200, 84, 124, paper, 9, `stroke="${edge}" stroke-width="4"`) +
            path(SUITS[name][0], SUITS[name][1], 'transform="translate(-14 -166) scale(.62)"') +
            path(SUITS[name][0], SUITS[name][1], 'transform="translate(6 -128)"'),
        ),
      )
      .join(''),
  );
/** On the back or beside somebody, from the ground to over the shoulder. */
const beside = (drawn, turn = 9, size = 1) => at(206, 690, turn, drawn, size);
const hilt = (c) => `${rod(-9, 40, 18, 84, c, 7)}`;

export const PLAY = {
  // Games.
  chess: {
    front: () =>
      onTable(
        `${board('#F6E4C0', '#6E4228')}${path(
          repeat(64, (n) =>
            (n + Math.floor(n / 8)) % 2 ? quad((n % 8) / 8, Math.floor(n / 8) / 8, 0.125, 0.125) : '',
          ),
          '#9A5E38',
        )}${piece('rook', -196, -84, INK)}${piece('knight', -130, -84, INK)}${piece('queen', -20, -78, INK)}${piece('king', 46, -88, INK)}${piece('pawn', 130, -62, INK)}${piece('pawn', -90, -44, INK)}${piece('pawn', -170, -10, '#FFFAEC', 1.2)}${piece('knight', 90, -14, '#FFFAEC', 1.2)}${piece('queen', 10, -6, '#FFFAEC', 1.25)}${piece('rook', 210, -4, '#FFFAEC', 1.2)}`,
      ),
  },
  // Long points on both sides, and two dice.
  backgammon: {
    front: () =>
      onTable(
        `${board('#E8CFA0', '#5E3424')}${['#8E3A2A', '#F8EED8']
          .map((color, odd) =>
            path(
              repeat(12, (n) => {
                if (n % 2 !== odd) return '';
                const points = (from, to) =>
                  [onBoard(n / 12, from), onBoard((n + 1) / 12, from), onBoard((n + 0.5) / 12, to)]
                    .map((p) => p.map((one) => one.toFixed(0)).join(' '))
                    .join('L');
                return `M${points(0, 0.4)}ZM${points(1, 0.6)}Z`;
              }),
              color,
            ),
          )
          .join('')}${path(quad(0.49, 0, 0.02, 1), '#5E3424')}${[
          [0.04, 0.1, INK],
          [0.04, 0.24, INK],
          [0.38, 0.1, CREAM],
          [0.63, 0.1, CREAM],
          [0.63, 0.24, CREAM],
          [0.96, 0.1, INK],
          [0.12, 0.9, CREAM],
          [0.12, 0.74, CREAM],
          [0.38, 0.9, INK],
          [0.7, 0.9, INK],
          [0.7, 0.74, INK],
          [0.88, 0.9, CREAM],
        ]
          .map(([u, v, color]) => stone(u, v, color, 0.82))
          .join(
            '',
          )}${[-130, 120].map((x) => box(x, -66, 25, 25, '#FFFDF6', 5, 'stroke="#8E8A92" stroke-width="2"') + disc(x + 8, -58, 3, INK) + disc(x + 17, -49, 3, INK)).join('')}`,
      ),
  },
  // Round pieces with signs, and a river in the middle.
  xiangqi: {
    front: () =>
      onTable(
        `${board('#EBCB8E', '#8A5A34')}${path(quad(0, 0.44, 1, 0.13), '#A8D0D8')}${path(repeat(9, (n) => quad(n / 8.001, 0, 0.002, 0.44) + quad(n / 8.001, 0.57, 0.002, 0.43)) + repeat(5, (n) => quad(0, n * 0.11, 1, 0.004) + quad(0, 0.57 + n * 0.107, 1, 0.004)), 'none', 'stroke="#6E4228" stroke-width="2.4"')}${[
          [0.12, 0.06, 0],
          [0.5, 0.04, 0],
          [0.8, 0.2, 0],
          [0.3, 0.3, 0],
          [0.1, 0.7, 1],
          [0.4, 0.68, 1],
          [0.6, 0.94, 1],
          [0.78, 0.72, 1],
        ]
          .map(([u, v, isRed]) => {
            const [x, y] = onBoard(u, v);
            const c = isRed ? '#C8282E' : INK;
            return `${stone(u, v, '#FFF4D8', 1.7)}<ellipse cx="${x.toFixed(0)}" cy="${(y - 4).toFixed(0)}" rx="31" ry="17" fill="none" stroke="${c}" stroke-width="3.4"/>${line(`M${(x - 15).toFixed(0)} ${(y - 10).toFixed(0)}h30M${x.toFixed(0)} ${(y - 15).toFixed(0)}v22M${(x - 13).toFixed(0)} ${(y + 1).toFixed(0)}h26`, c, 4.4)}`;
          })
          .join('')}`,
      ),
  },
  go: {
    front: () =>
      onTable(
        `${board('#EBC47E', '#B07E40')}${path(
          repeat(11, (n) => quad(n / 10.001, 0, 0.001, 1) + quad(0, n / 10.001, 1, 0.001)),
          'none',
          'stroke="#7A5228" stroke-width="2"',
        )}${[
          [0.2, 0.2],
          [0.3, 0.3],
          [0.4, 0.3],
          [0.5, 0.5],
          [0.7, 0.2],
          [0.6, 0.6],
          [0.3, 0.7],
          [0.8, 0.5],
          [0.4, 0.8],
          [0.7, 0.8],
          [0.2, 0.5],
          [0.6, 0.3],
          [0.9, 0.9],
        ]
          .map(([u, v], n) => stone(u, v, n % 2 ? '#FFFEF8' : '#26242E', 0.95))
          .join('')}`,
      ),
  },
  dominoes: {
    front: () =>
      onTable(
        `${[
          [6, 3],
          [5, 5],
          [2, 4],
          [1, 6],
          [3, 0],
        ]
          .map(([a, b], n) =>
            tile(-176 + n * 86, (n - 2) * 3, pips(a, -70) + line('M-32 -45H24', '#8E8A92', 3) + pips(b, -20)),
          )
          .join('')}`,
        1.04,
        '#4E7A5A',
      ),
  },
  mahjong: {
    front: () => {
      const bamboo = [
        [-18, -66],
        [8, -66],
        [-18, -26],
        [8, -26],
        [-5, -46],
      ]
        .map(([x, y]) => rod(x - 4, y - 12, 9, 24, '#2E8A52', 4))
        .join('');
      const dots = [
        [-18, -68, '#C8282E'],
        [10, -68, '#2E6AA8'],
        [-4, -46, '#2E8A52'],
        [-18, -24, '#2E6AA8'],
        [10, -24, '#C8282E'],
      ]
        .map(([x, y, c]) => disc(x, y, 9, c) + disc(x, y, 3.6, '#fff'))
        .join('');
      const middle = line('M-4 -82V-14M-22 -64H14V-40H-22Z', '#C8282E', 7);
      const green = line('M-20 -74H12M-4 -82V-66M-18 -58H10V-44H-18ZM-20 -32L-4 -14L14 -34', '#2E8A52', 6);
      return onTable(
        `${path('M-260 -24L-200 -52H270L230 0H-260Z', '#2E7A52', 'opacity=".9"')}${[bamboo, middle, dots, green, bamboo].map((face, n) => tile(-172 + n * 84, 0, face, '#2E8A62')).join('')}`,
        1.04,
        '#7A4A34',
      );
    },
  },
  cards: { front: () => cards(['spade', 'heart', 'spade', 'diamond'], '#FFFEFA', '#C9C2D0') },
  tarot: { front: () => cards(['moon', 'star', 'sun'], '#4A3A8A', GOLD) },
  dice: {
    color: '#FFFDF6',
    front: (c) =>
      inHand(
        [
          [-42, 22, -14, 5],
          [42, -18, 16, 3],
        ]
          .map(([x, y, turn, count]) =>
            at(
              x,
              y,
              turn,
              `${box(-40, -36, 86, 84, darker(c, 0.24), 15)}${box(-44, -42, 84, 84, c, 14)}${{
                5: [
                  [-22, -22],
                  [18, -22],
                  [-2, 0],
                  [-22, 22],
                  [18, 22],
                ],
                3: [
                  [-22, -22],
                  [-2, 0],
                  [18, 22],
                ],
              }[count]
                .map(([a, b]) => disc(a, b, 8.5, c === '#FFFDF6' ? '#C8282E' : '#fff'))
                .join('')}`,
            ),
          )
          .join(''),
      ),
  },
  gamepad: {
    color: '#E4E6EE',
    front: (c) =>
      inArms(
        `${path('M-70 -60H70C120 -66 150 20 150 64C150 100 110 104 90 70L64 34H-64L-90 70C-110 104 -150 100 -150 64C-150 20 -120 -66 -70 -60Z', c)}${dim('M150 64C150 100 110 104 90 70L64 34H-64L-90 70C-110 104 -150 100 -150 64C-130 90 -110 60 -80 20H80C110 60 130 90 150 64Z')}${line('M-78 -30V14M-100 -8H-56', INK, 15)}${[
          [78, -32, '#F2C23C'],
          [100, -10, '#D8403E'],
          [78, 12, '#5AB06A'],
          [56, -10, '#3C8AC8'],
        ]
          .map(([x, y, own]) => disc(x, y, 11, own))
          .join(
            '',
          )}${[-34, 34].map((x) => disc(x, 24, 19, '#4A4858') + disc(x, 22, 12, '#7A788A')).join('')}${box(-18, -34, 36, 12, '#8E98A8', 6)}`,
      ),
  },
  puzzlecube: {
    front: () => {
      const colors = ['#D8303A', '#F6D23C', '#3C78C8', '#FFFDF6', '#4EA85A', '#F08A2E'];
      const side = (matrix, shift) =>
        `<g transform="matrix(${matrix})">${box(0, 0, 96, 96, INK, 6)}${repeat(9, (n) => box(4 + (n % 3) * 31, 4 + Math.floor(n / 3) * 31, 27, 27, colors[(n * 5 + shift + (n > 4 ? 2 : 0)) % 6], 4))}</g>`;
      return inHand(
        side('.87 .5 0 1 -83 -40', 0) + side('.87 -.5 0 1 0 8', 2) + side('.87 -.5 .87 .5 -83 -40', 4),
      );
    },
  },
  // Balls, and what they are hit with.
  volleyball: {
    front: () =>
      big(
        `${disc(0, 0, 84, '#FFFDF6')}${path('M-80 -26C-40 -60 30 -60 80 -26A84 84 0 0 0 20 -82C-30 -86 -70 -60 -80 -26Z', '#F2C23C')}${path('M-84 8C-50 20 -20 50 -10 83C-50 80 -80 50 -84 8Z', '#3C78C8')}${path('M84 4C50 20 20 50 8 84C50 82 84 50 84 4Z', '#F2C23C')}${line('M-80 -26C-40 -60 30 -60 80 -26M-84 8C-50 20 -20 50 -10 83M84 4C50 20 20 50 8 84M0 -4L0 -52M0 -4L-46 26M0 -4L46 28', '#5E6A7A', 4)}${disc(-34, -40, 12, '#fff', 'opacity=".6"')}`,
      ),
  },
  baseball: {
    front: () =>
      at(
        176,
        800,
        24,
        `${path('M-9 150C-9 60 -20 -20 -22 -90C-24 -150 24 -150 22 -90C20 -20 9 60 9 150Z', '#D9A05E')}${disc(0, 152, 14, '#B87E3E')}${box(-10, 84, 20, 62, INK, 4)}${glint('M-12 -116L-8 40', 5)}`,
      ) +
      at(
        50,
        868,
        0,
        `${disc(0, 0, 52, '#FFFDF6')}${line('M-34 -38C-10 -16 -10 16 -34 38M34 -38C10 -16 10 16 34 38', '#D0282E', 5)}${line(
          repeat(
            5,
            (n) =>
              `M${-28 + Math.abs(n - 2) * -3} ${-24 + n * 12}h14M${14 + Math.abs(n - 2) * 3} ${-24 + n * 12}h14`,
          ),
          '#D0282E',
          3.4,
        )}`,
      ),
  },
  rugbyball: {
    front: () =>
      big(
        `<g transform="rotate(-24)">${path('M-118 0C-80 -70 80 -70 118 0C80 70 -80 70 -118 0Z', '#9A5230')}${dim('M118 0C80 70 -80 70 -118 0C-40 40 60 40 118 0Z')}${line('M-74 -38C-66 -14 -66 14 -74 38M74 -38C66 -14 66 14 74 38', '#fff', 10)}${line('M-36 -10H36M-28 -22V2M-10 -22V2M10 -22V2M28 -22V2', '#fff', 7)}</g>`,
      ),
  },
  tennis: {
    front: () =>
      at(
        160,
        800,
        24,
        `${`<ellipse cy="-70" rx="68" ry="88" fill="#fff" fill-opacity=".2" stroke="#2C5AA0" stroke-width="14"/>`}${line('M-40 -136V-4M-14 -152V12M14 -152V12M40 -136V-4M-62 -100H62M-66 -72H66M-62 -44H62', '#FFFDF6', 2.6)}${path('M-20 12L0 40L20 12', 'none', 'stroke="#2C5AA0" stroke-width="11"')}${rod(-11, 34, 22, 110, INK)}`,
      ) +
      at(
        40,
        880,
        0,
        `${disc(0, 0, 37, '#D6E64A')}${line('M-26 -26C-8 -10 -8 10 -26 26M26 -26C8 -10 8 10 26 26', '#fff', 5)}`,
      ),
  },
  badminton: {
    front: () =>
      at(
        170,
        800,
        24,
        `${`<ellipse cy="-86" rx="54" ry="72" fill="#fff" fill-opacity=".2" stroke="#D8403E" stroke-width="10"/>`}${line('M-32 -138V-34M-10 -152V-20M12 -152V-20M34 -138V-34M-50 -110H50M-52 -86H52M-50 -62H50', '#FFFDF6', 2.4)}${rod(-4, -14, 8, 110, STEEL)}${rod(-10, 84, 20, 76, INK)}`,
      ) +
      at(
        38,
        880,
        150,
        `${path('M-14 0L-42 -76C-20 -90 20 -90 42 -76L14 0Z', '#FFFEFA', 'stroke="#B9BECC" stroke-width="3"')}${line('M-5 0L-16 -82M5 0L16 -82M-34 -56C-12 -66 12 -66 34 -56', '#B9BECC', 3)}${path('M-17 0C-17 26 17 26 17 0Z', '#D8403E')}`,
      ),
  },
  tabletennis: {
    color: '#C8282E',
    front: (c) =>
      inHand(
        `${rod(-13, 40, 26, 82, '#D9A05E', 9)}${path('M-70 -20C-74 -120 74 -120 70 -20C66 20 30 40 16 52H-16C-30 40 -66 20 -70 -20Z', c)}${dim('M70 -20C66 20 30 40 16 52H0C40 10 50 -60 34 -88C60 -76 72 -50 70 -20Z')}${path('M-34 34C-10 20 10 20 34 34L16 54H-16Z', '#D9A05E')}${glint('M-50 -30C-48 -54 -36 -68 -20 -74', 8)}`,
        24,
      ) +
      disc(56, 872, 24, '#FFFDF6') +
      disc(48, 864, 7, '#fff'),
  },
  golf: {
    front: () =>
      at(
        178,
        790,
        16,
        `${line('M0 -130V108', '#8E98A8', 12)}${rod(-11, -190, 22, 100, INK)}${path('M-10 92C24 92 84 108 80 138C56 152 2 150 -14 130Z', '#5A6274')}${line('M2 116L66 126M0 128L64 138', '#C4CAD6', 3)}`,
      ) +
      at(
        64,
        888,
        0,
        `${line('M0 8V40', '#E0483E', 8)}${disc(0, -18, 27, '#FFFEFA')}${[
          [-10, -26],
          [2, -30],
          [12, -20],
          [-4, -14],
          [8, -8],
          [-14, -12],
        ]
          .map(([x, y]) => disc(x, y, 3, '#D0CCD8'))
          .join('')}`,
      ),
  },
  hockey: {
    front: () =>
      at(
        150,
        780,
        22,
        `${path('M-10 -190H10V110C12 140 50 146 86 144V166C40 170 -10 170 -10 120Z', '#D9A05E')}${path('M8 132C20 146 60 146 86 144V166C40 170 6 166 -4 150Z', INK)}${box(-11, -190, 22, 70, INK, 4)}`,
      ) + `${oval(60, 936, 42, 13, '#1E1A24')}${oval(60, 926, 42, 13, '#3A3848')}`,
  },
  bowling: {
    color: '#3C4A9A',
    front: (c) =>
      at(
        196,
        830,
        8,
        `${path('M-16 -90C-24 -130 24 -130 16 -90C10 -60 14 -50 26 -20C44 30 34 80 24 96H-24C-34 80 -44 30 -26 -20C-14 -50 -10 -60 -16 -90Z', '#FFFEF8')}${line('M-14 -72H14M-14 -60H14', '#D0282E', 7)}`,
      ) +
      at(
        76,
        868,
        0,
        `${disc(0, 0, 72, c)}${dim('M30 -64C80 -30 80 40 30 66C10 74 0 72 0 72C50 30 60 -20 30 -64Z')}${[
          [-20, -30],
          [4, -36],
          [-6, -10],
        ]
          .map(([x, y]) => disc(x, y, 8, '#12101C'))
          .join('')}${glint('M-54 -4C-52 -20 -46 -32 -38 -40', 8)}`,
      ),
  },
  billiards: {
    front: () =>
      line('M250 560L20 1010', '#D9A05E', 13) +
      line('M250 560L236 588', '#3C8AC8', 13) +
      line('M92 870L20 1010', '#4A2C22', 17) +
      at(
        150,
        860,
        0,
        `${disc(0, 0, 54, '#1E1A24')}${disc(-4, -6, 25, '#FFFEF8')}${ring(-4, -13, 6, INK, 4.5)}${ring(-4, 1, 7, INK, 4.5)}${disc(-28, -30, 8, '#fff', 'opacity=".6"')}`,
      ),
  },
  boules: {
    front: () =>
      inHand(
        [
          [-34, 10],
          [34, 14],
          [0, -44],
        ]
          .map(
            ([x, y]) =>
              `${disc(x, y, 36, '#A8B0BE')}${disc(x - 5, y - 6, 27, '#C8CEDA')}${disc(x - 12, y - 14, 9, '#FFFFFF')}`,
          )
          .join('') + disc(60, -52, 12, '#E0703C'),
      ),
  },
  boxinggloves: {
    color: '#C8282E',
    front: (c) =>
      mirrored(
        at(
          112,
          852,
          -8,
          `${path('M-40 60C-80 20 -80 -70 -20 -84C50 -96 84 -50 76 0C72 40 50 56 46 70H-36Z', c)}${path('M-44 40C-84 30 -90 -30 -62 -36C-40 -38 -30 -10 -24 14Z', lighter(c, 0.14), `stroke="${darker(c, 0.4)}" stroke-width="4"`)}${box(-40, 62, 90, 44, '#FFFDF6', 10)}${line('M-30 84H40', c, 6)}${glint('M-10 -64C10 -72 36 -66 48 -50', 9)}`,
        ),
      ),
  },
  trophy: {
    color: GOLD,
    front: (c) =>
      inHand(
        `${mirrored(line('M52 -76C110 -84 100 -4 36 4', c, 13))}${path('M-62 -96H62C62 -20 40 16 0 20C-40 16 -62 -20 -62 -96Z', c)}${dim('M62 -96C62 -20 40 16 0 20C30 -20 34 -60 30 -96Z')}${path('M-9 16H9L16 56H-16Z', darker(c, 0.2))}${box(-48, 54, 96, 36, '#5E3A2A', 5)}${path('M0 -74L9 -52L32 -50L14 -36L20 -14L0 -26L-20 -14L-14 -36L-32 -50L-9 -52Z', lighter(c, 0.6))}${glint('M-48 -84C-48 -50 -40 -26 -28 -12', 8)}`,
        0,
        1.1,
      ),
  },
  // Behind the shoulder.
  skis: {
    color: '#D8403E',
    behind: (c) =>
      [0, 1]
        .map((n) =>
          beside(
            `${path('M-21 420V-330C-22 -390 -8 -420 6 -430C20 -412 22 -380 21 -330V420Z', n ? c : darker(c, 0.2))}${line('M0 -340V380', '#fff', 7, 'opacity=".8"')}${box(-22, 20, 44, 60, INK, 6)}`,
            4 + n * 9,
          ),
        )
        .join('') +
      at(
        -214,
        700,
        -8,
        `${line('M0 -240V420M34 -236V420', STEEL, 9)}${rod(-10, -270, 20, 70, INK)}${rod(24, -266, 20, 70, INK)}`,
      ),
  },
  snowboard: {
    color: '#3C8AC8',
    behind: (c) =>
      beside(
        `${path('M-64 300V-260C-64 -350 64 -350 64 -260V300Z', c)}${path('M-64 -120L64 -190V-130L-64 -60ZM-64 -40L64 -110V-90L-64 -20Z', lighter(c, 0.7))}${line('M-46 -200H46M-46 60H46', INK, 34)}${line('M-46 -200H46M-46 60H46', '#5A6070', 14)}${glint('M-50 -270V260', 6)}`,
        10,
      ),
  },
  iceskates: {
    color: '#FFFDF6',
    front: (c) =>
      [
        [-34, 0, -8],
        [44, 20, 6],
      ]
        .map(([x, y, turn]) =>
          at(
            150 + x,
            824 + y,
            turn,
            `${path('M-30 -80H22V-20C50 -6 66 0 66 26H-32Z', c, `stroke="${darker(c, 0.3)}" stroke-width="3"`)}${line('M-6 -66L22 -56M-4 -48L24 -38M0 -30L30 -20', darker(c, 0.45), 4)}${line('M-20 28V50M44 28V50', '#8E98A8', 8)}${line('M-42 52H74C80 52 82 46 82 42', STEEL, 9)}`,
          ),
        )
        .join(''),
  },
  rollerskates: {
    color: '#F58AB0',
    front: (c) =>
      inHand(
        `${path('M-56 -96H20V-26C60 -10 84 0 84 34H-58Z', c)}${dim('M84 34H-58V10H80C84 20 84 26 84 34Z')}${line('M-10 -80L22 -70M-8 -58L24 -48M-4 -36L32 -26', '#fff', 6)}${box(-66, 32, 158, 13, INK, 5)}${[-40, 62].map((x) => disc(x, 66, 25, '#F2C23C') + disc(x, 66, 10, '#fff')).join('')}${line('M-58 -88H20', '#fff', 8)}`,
      ),
  },
  yogamat: {
    color: '#8A6AB8',
    front: (c) =>
      inArms(
        `${path('M-150 -44H150V44H-150Z', c)}${dim('M-150 14H150V44H-150Z')}${oval(-150, 0, 26, 44, lighter(c, 0.3))}${`<ellipse cx="-150" rx="16" ry="28" fill="none" stroke="${darker(c, 0.3)}" stroke-width="5"/>`}${disc(-150, 0, 7, darker(c, 0.4))}${oval(150, 0, 26, 44, c)}${line('M-80 -44V44M80 -44V44', CREAM, 11)}`,
        -14,
      ),
  },
  bicycle: {
    color: '#3C78B8',
    behind: (c) =>
      `${wheel(-286, 850, 118)}${wheel(286, 850, 118)}${line('M-286 850L-206 640L150 650L-60 850ZM-206 640L-60 850M150 650L286 850', c, 19)}${line('M-214 660L-232 596', STEEL, 11)}${line('M-270 592H-196', INK, 25)}${line('M150 650L140 578C150 556 216 556 232 590', STEEL, 13)}${line('M212 566L238 598', INK, 19)}${disc(196, 622, 21, '#FFF1B8')}${disc(196, 622, 13, '#fff')}`,
  },
  oar: {
    color: '#D9A05E',
    behind: (c) =>
      beside(
        `${rod(-9, -220, 18, 620, c)}${path('M-9 -210C-46 -250 -44 -400 0 -410C44 -400 46 -250 9 -210Z', c)}${line('M0 -390V-220', darker(c, 0.3), 5)}${path('M-36 -340C-30 -390 -14 -404 0 -410C14 -404 30 -390 36 -340Z', '#D8403E')}`,
      ),
  },
  lifering: {
    front: () =>
      inArms(
        `${ring(0, 0, 76, '#FFFDF6', 48)}${`<circle r="76" fill="none" stroke="#E0483E" stroke-width="48" stroke-dasharray="60 59.4"/>`}${ring(0, 0, 104, '#D9B88A', 6)}${glint('M-70 -50C-56 -70 -36 -82 -14 -86', 8)}`,
      ),
  },
  // To fight with.
  katana: {
    front: () =>
      at(
        -176,
        812,
        -20,
        `${path('M-9 40C-14 -60 -16 -180 14 -300L22 -290C10 -190 10 -60 11 40Z', '#E4EAF2')}${path('M-9 40C-14 -60 -16 -180 14 -300C-4 -190 -4 -60 0 40Z', '#A8B4C4')}${oval(0, 44, 30, 9, GOLD)}${rod(-11, 50, 22, 130, '#26242E', 7)}${line('M-8 66L8 84L-8 102L8 120L-8 138L8 156', '#F4ECD8', 4)}`,
      ),
  },
  rapier: {
    front: () =>
      at(
        -172,
        820,
        -20,
        `${path('M-7 40L0 -290L7 40Z', '#E4EAF2')}${path('M-46 40C-40 76 40 76 46 40Z', GOLD)}${line('M-52 42H52', '#B8782A', 8)}${line('M40 52C60 90 30 120 6 118', GOLD, 7)}${rod(-8, 66, 16, 62, '#3A2A33', 6)}${disc(0, 132, 11, GOLD)}`,
      ),
  },
  dagger: {
    front: () =>
      inHand(
        `${path('M-17 10L0 -130L17 10Z', '#E4EAF2')}${path('M0 -130L17 10H0Z', '#A8B4C4')}${line('M-44 14C-20 24 20 24 44 14', GOLD, 13)}${hilt('#5E2A2E')}${disc(0, 126, 14, GOLD)}`,
        24,
      ),
  },
  glowsword: {
    color: '#4FD8F4',
    front: (c) =>
      at(
        -176,
        812,
        -20,
        `${line('M0 20V-270', c, 62, 'opacity=".2"')}${line('M0 20V-270', c, 36, 'opacity=".5"')}${line('M0 20V-270', '#FFFFFF', 15)}${rod(-14, 34, 28, 120, '#8E98A8', 6)}${line('M-12 60H12M-12 80H12M-12 100H12', INK, 7)}${disc(0, 124, 6, '#E0483E')}`,
      ),
  },
  spear: {
    behind: () =>
      beside(
        `${rod(-9, -280, 18, 760, WOOD)}${path('M-26 -280C-40 -330 -14 -390 0 -430C14 -390 40 -330 26 -280Z', STEEL)}${path('M0 -430C14 -390 40 -330 26 -280H0Z', '#F4F8FC')}${line('M-16 -272H16M-16 -256H16', '#C8282E', 9)}${path('M-14 -250C-44 -210 -20 -190 -26 -160C-4 -180 10 -190 12 -250Z', '#C8282E')}`,
        6,
      ),
  },
  trident: {
    color: GOLD,
    behind: (c) =>
      beside(
        `${rod(-10, -250, 20, 740, c)}${line('M-62 -350C-62 -260 62 -260 62 -350M0 -250V-380', c, 17)}${[
          [-62, -350],
          [0, -384],
          [62, -350],
        ]
          .map(([x, y]) => path(`M${x - 20} ${y + 10}L${x} ${y - 50}L${x + 20} ${y + 10}Z`, lighter(c, 0.3)))
          .join('')}`,
        6,
      ),
  },
  club: {
    front: () =>
      at(
        156,
        800,
        24,
        `${path('M-13 140C-12 60 -40 -20 -42 -80C-42 -150 42 -150 42 -80C40 -20 12 60 13 140Z', '#8A5A34')}${dim('M42 -80C40 -20 12 60 13 140H2C10 40 20 -60 10 -130C34 -124 42 -104 42 -80Z')}${[
          [-24, -96],
          [8, -110],
          [-6, -70],
          [24, -72],
          [-26, -46],
          [8, -34],
        ]
          .map(([x, y]) => path(`M${x - 9} ${y + 7}L${x} ${y - 13}L${x + 9} ${y + 7}Z`, '#E4E8F0'))
          .join('')}`,
      ),
  },
  shield: {
    color: '#2C5AA0',
    front: (c) =>
      at(
        152,
        858,
        6,
        `${path('M-112 -104C-60 -92 -30 -104 0 -122C30 -104 60 -92 112 -104C118 0 90 90 0 138C-90 90 -118 0 -112 -104Z', STEEL)}${path('M-96 -88C-54 -80 -28 -88 0 -102C28 -88 54 -80 96 -88C100 0 76 76 0 118C-76 76 -100 0 -96 -88Z', c)}${dim('M0 -102C28 -88 54 -80 96 -88C100 0 76 76 0 118Z')}${path('M-14 -98L0 -102L14 -98V-18H92L88 14H14V110L0 118L-14 110V14H-88L-92 -18H-14Z', GOLD)}`,
      ),
  },
  crossbow: {
    front: () =>
      inArms(
        `${path('M-14 130L-10 -100H10L14 130Z', WOOD)}${line('M-150 -34C-110 -96 -40 -110 0 -110C40 -110 110 -96 150 -34', '#5A4030', 17)}${line('M-150 -34L0 10L150 -34', '#F4ECD8', 4)}${line('M0 20V-140', '#E0C08A', 7)}${path('M-12 -130L0 -166L12 -130Z', STEEL)}`,
        24,
      ),
  },
  // In the air over both hands, behind the head.
  juggling: {
    behind: () =>
      ['#D8403E', '#F2C23C', '#3C8AC8', '#5AB06A', '#E85A92', '#F08A2E', '#7A5AB8']
        .map((c, n) => {
          const [x, y] = [Math.cos(Math.PI * (1 - n / 6)) * 222, 600 - Math.sin((Math.PI * n) / 6) * 440];
          return (
            disc(x.toFixed(0), y.toFixed(0), 37, c) +
            disc((x - 12).toFixed(0), (y - 13).toFixed(0), 9, '#fff', 'opacity=".6"')
          );
        })
        .join(''),
  },
  tennisball: {
    front: () =>
      big(
        `${disc(0, 6, 70, '#D2E444')}${dim('M26 -58C74 -30 74 44 26 72C10 78 0 76 0 76C46 40 50 -20 26 -58Z')}${line('M-48 -44C-14 -16 -14 30 -48 58M48 -44C14 -16 14 30 48 58', '#FFFFFF', 8)}`,
      ),
  },
  bow: {
    behind: () =>
      line('M150 520C300 640 330 860 240 1060', WOOD, 17) +
      line('M150 520L240 1060', '#F4ECD8', 3) +
      at(
        -150,
        640,
        -22,
        repeat(
          4,
          (n) =>
            line(`M${-24 + n * 16} 60V-90`, '#B89068', 6) +
            path(
              'M-8 -90L0 -130L8 -90L8 -60H-8Z',
              n % 2 ? '#E8E0D0' : '#C8503E',
              `transform="translate(${-24 + n * 16} 0)"`,
            ),
        ) + rod(-36, 20, 72, 260, '#6E4A34', 16),
      ),
  },
  axe: {
    front: () =>
      at(
        -176,
        800,
        14,
        `${rod(-12, -120, 24, 420, WOOD)}${path('M8 -110C50 -130 90 -150 112 -128C122 -90 118 -40 104 -8C80 -20 50 -40 8 -46Z', STEEL)}${path('M112 -128C122 -90 118 -40 104 -8C100 -50 104 -90 112 -128Z', '#F4F8FC')}`,
      ),
  },
  ball: {
    front: () =>
      big(
        `${disc(0, 0, 84, '#E07B2E')}${line('M-84 0H84M0 -84V84M-58 -60C-20 -30 -20 30 -58 60M58 -60C20 -30 20 30 58 60', '#4A2A20', 6)}${disc(-32, -34, 18, '#fff', 'opacity=".26"')}`,
      ),
  },
  football: {
    front: () =>
      big(
        `${disc(0, 0, 84, '#F8F8FA')}${path('M0 -34L32 -10L20 28H-20L-32 -10Z', '#2A2A38')}${line('M0 -34V-80M32 -10L78 -24M20 28L48 68M-20 28L-48 68M-32 -10L-78 -24', '#2A2A38', 6)}${disc(-32, -38, 16, '#fff')}`,
      ),
  },
  surfboard: {
    color: '#DBAD7F',
    behind: (c) =>
      at(
        190,
        640,
        8,
        `${path('M0 -420C90 -300 110 0 90 460H-90C-110 0 -90 -300 0 -420Z', c)}${line('M0 -410V460', '#fff', 7)}${line('M-92 -60C-40 -90 40 -90 92 -60M-96 0C-40 -30 40 -30 96 0', '#2E8FA8', 15)}`,
      ),
  },
  skateboard: {
    color: '#D8723E',
    behind: (c) =>
      at(
        196,
        700,
        12,
        `<rect x="-62" y="-260" width="124" height="560" rx="62" fill="${c}"/>${[-170, 170].map((y) => line(`M-56 ${y}H56`, '#8E98A8', 11) + disc(-58, y, 19, '#F4F0E4') + disc(58, y, 19, '#F4F0E4')).join('')}`,
      ),
  },
  dumbbell: {
    front: () =>
      at(
        120,
        850,
        -12,
        `${rod(-100, -11, 200, 22, STEEL, 8)}${mirrored('<rect x="60" y="-58" width="28" height="116" rx="9" fill="#3A3E4A"/><rect x="90" y="-44" width="24" height="88" rx="8" fill="#5A6070"/>')}`,
      ),
  },
  rod: {
    behind: () =>
      line('M150 1060L260 280', WOOD, 11) +
      line('M260 280C300 380 310 460 306 560', '#F4F8FC', 2.6) +
      disc(306, 568, 12, '#E0483E') +
      disc(176, 880, 20, STEEL),
  },
  whistle: {
    front: () =>
      `${line('M-60 668C-50 760 -20 800 4 812M60 668C50 760 30 796 10 812', '#C8443C', 7)}${path('M-40 816H50C56 816 58 834 50 836H30C34 872 -10 886 -34 864C-50 848 -48 826 -40 816Z', '#D8DEE8')}${disc(-8, 848, 11, '#5A6070')}`,
  },
  motorbike: {
    color: '#C8323C',
    behind: (c) =>
      `${[-282, 282].map((x) => disc(x, 872, 116, '#26242E') + disc(x, 872, 74, STEEL) + disc(x, 872, 60, '#5A6070') + disc(x, 872, 20, STEEL)).join('')}${line('M282 872L176 640', STEEL, 24)}${line('M176 640L120 604', '#26242E', 24)}${path('M-396 724C-330 716 -250 740 -190 760L-150 700H150L210 770L150 880H-150L-300 790Z', c)}${path('M-380 716C-300 690 -240 716 -150 716V684C-250 690 -330 660 -392 690Z', '#2E2A36')}${path('M190 790C230 744 340 744 384 800C330 776 240 776 196 812Z', c)}${path('M176 628C226 600 270 630 262 680C240 716 196 706 182 690Z', c)}${disc(236, 660, 31, '#FFF6CC')}${disc(236, 660, 20, '#fff')}${line('M150 616L132 560', '#3A3E4A', 7)}${disc(130, 546, 23, '#8EA8C4')}${line('M-150 910H-372', STEEL, 26)}`,
  },
  sword: {
    behind: (c) =>
      `<g transform="translate(170 700) rotate(28)"><rect x="-11" y="-190" width="22" height="110" rx="9" fill="${c}"/>${path('M-58 -92 C-20 -76 20 -76 58 -92 L54 -66 C20 -54 -20 -54 -54 -66Z', '#E8B64C')}<circle cy="-200" r="17" fill="#E8B64C"/><rect x="-15" y="-70" width="30" height="200" fill="#4A342C"/></g>`,
    front: () => line('M120 706 C60 790 -80 870 -210 930', '#5A3A2C', 18),
  },
};
