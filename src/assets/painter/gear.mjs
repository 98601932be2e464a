// What only looks like something else: each of these has a likeness that nobody wants for it.
import { darker, lighter, line, path, repeat } from './pen.mjs';
import { at, box, disc, GOLD, inArms, oval, ring, rod, STEEL, WOOD } from './shapes.mjs';

const spark = (x, y, turn) => at(x, y, turn, line('M0 -18V-46', '#FFD45A', 5) + disc(0, -58, 4, '#FFF4C0'));

export const GEAR = {
  weldtorch: {
    front: () =>
      at(
        172,
        812,
        10,
        `${disc(-84, -176, 74, '#8FD0FF', 'opacity=".3"')}${repeat(9, (n) => spark(-90, -182, n * 34 - 140))}${path('M-16 -92C-44 -104 -74 -134 -96 -186C-54 -158 -24 -132 -6 -104Z', '#3C9CF8')}${path('M-18 -96C-40 -108 -56 -126 -70 -152C-44 -136 -26 -120 -14 -102Z', '#F4FBFF')}${line('M0 -20V-62C0 -82 -8 -92 -18 -98', GOLD, 15)}${box(-22, -30, 44, 30, GOLD, 6)}${rod(-15, -4, 30, 168, '#3A3440', 9)}${disc(26, -14, 11, '#C8342E')}`,
      ),
  },
  spatula: {
    front: () =>
      at(
        156,
        800,
        18,
        `${rod(-8, 10, 16, 200, '#3A2A33', 7)}${line('M0 14V-40', STEEL, 11)}${path('M-34 -36L-42 -140C-20 -152 20 -152 42 -140L34 -36C20 -28 -20 -28 -34 -36Z', '#D4DAE4')}${line('M-18 -56L-21 -122M0 -54V-124M18 -56L21 -122', '#8E96A6', 7)}`,
      ),
  },
  tieredcake: {
    color: '#F8E4E8',
    front: (c) =>
      at(
        30,
        836,
        0,
        `${oval(0, 78, 168, 20, '#F4F0EC')}${[
          [140, 4, 72],
          [100, -70, 74],
          [60, -142, 72],
        ]
          .map(
            ([wide, y, high]) =>
              `${box(-wide, y, wide * 2, high, lighter(c, 0.3), 10)}${path(`M${-wide} ${y + 8}C${-wide} ${y - 8} ${wide} ${y - 8} ${wide} ${y + 8}V${y + 20}${repeat(6, (n) => `q${-wide / 6} ${n % 2 ? 20 : 8} ${-wide / 3} 0`)}Z`, darker(c, 0.08))}${line(`M${-wide + 8} ${y + high - 8}H${wide - 8}`, darker(c, 0.2), 8, 'stroke-dasharray="1 17"')}`,
          )
          .join(
            '',
          )}${disc(-14, -150, 12, '#D8343A')}${disc(12, -152, 12, '#D8343A')}${disc(0, -164, 12, '#E8505A')}`,
      ),
  },
  honeyframe: {
    front: () =>
      at(
        40,
        880,
        -4,
        `${box(-176, -112, 352, 24, WOOD, 4)}${box(-140, -96, 280, 196, '#E8A02E', 4)}${repeat(45, (n) => path('M0 -15L13 -7.5V7.5L0 15L-13 7.5V-7.5Z', n % 7 === 3 ? '#F8DC8A' : '#F4BC4A', `stroke="#B8742A" stroke-width="3" transform="translate(${-119 + (n % 9) * 29 + (Math.floor(n / 9) % 2) * 14} ${-66 + Math.floor(n / 9) * 34})"`))}${line('M-140 -96V100H140V-96', WOOD, 18)}${path('M-40 108C-46 130 -30 140 -28 124L-30 108Z', '#F4BC4A')}`,
      ),
  },
  duckring: {
    color: '#F8CC3E',
    front: (c) =>
      inArms(
        `${ring(0, 20, 96, c, 56)}${line('M-92 -14C-80 -50 -50 -72 -14 -78', '#fff', 9, 'opacity=".5"')}${path('M64 -20C60 -70 76 -130 124 -130C166 -130 178 -84 156 -58C140 -36 130 -20 128 10Z', c)}${path('M158 -104C190 -108 206 -94 200 -82C186 -74 168 -74 158 -80Z', '#E8803C')}${disc(134, -98, 8, '#2A2630')}${disc(137, -101, 3, '#fff')}`,
      ),
  },
  featherfan: {
    color: '#F8F5EE',
    front: (c) =>
      at(
        146,
        868,
        10,
        `${repeat(9, (n) => at(0, 0, (n - 4) * 17, path('M-5 -20C-34 -80 -30 -150 0 -186C30 -150 34 -80 5 -20Z', n % 2 ? c : darker(c, 0.07)) + line('M0 -20V-168', darker(c, 0.3), 3)))}${disc(0, -14, 20, '#B8272F')}${rod(-8, -4, 16, 96, WOOD, 6)}${line('M0 92C8 112 -6 122 2 142', '#B8272F', 6)}`,
      ),
  },
};

/** On the head, or from the mouth. */
export const GEAR_WORN = {
  // Of an animal that has caught one.
  fishinmouth: {
    face: () =>
      `<g transform="translate(6 566) rotate(-4)">${path('M-112 0C-70 -40 40 -42 92 -6L136 -34C128 -8 128 14 138 38L92 10C40 42 -70 40 -112 0Z', '#7FA4B8')}${path('M-112 0C-70 34 40 36 92 8C40 42 -70 40 -112 0Z', '#E4ECF2')}${disc(-80, -7, 8, '#fff')}${disc(-80, -7, 4, '#241F2A')}${line('M-52 -22C-44 -6 -44 8 -52 22', '#5E7888', 4)}</g>`,
  },
  beads: {
    front: () =>
      [
        [74, 60],
        [98, 104],
        [120, 150],
      ]
        .map(([wide, deep], row) =>
          repeat(23, (k) => {
            const t = (k / 22) * 2 - 1;
            return `<circle cx="${(t * wide).toFixed(0)}" cy="${(660 + (1 - t * t) * deep).toFixed(0)}" r="7.6" fill="${['#D8343A', '#F2C24E', '#3C78B8', '#3E9A58', '#F6F0EA'][(k + row * 2) % 5]}"/>`;
          }),
        )
        .join(''),
  },
  printedcloth: {
    face: () =>
      [
        [-104, 330],
        [-70, 262],
        [-18, 226],
        [40, 236],
        [88, 282],
        [112, 346],
        [-28, 276],
        [30, 282],
      ]
        .map(
          ([x, y], n) =>
            `<g transform="translate(${x} ${y}) scale(.72)">${repeat(5, (k) => `<ellipse transform="rotate(${k * 72})" cy="-13" rx="9" ry="13" fill="${['#F6F0EA', '#F08AA8', '#F2C24E'][n % 3]}"/>`)}<circle r="6" fill="#D8503E"/></g>`,
        )
        .join(''),
  },
};
