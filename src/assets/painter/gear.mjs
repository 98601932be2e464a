// What only looks like something else: each of these has a likeness that nobody wants for it.
import { darker, lighter, line, path, repeat } from './pen.mjs';
import { at, box, disc, GOLD, inArms, oval, ring, rod, STEEL, WOOD } from './shapes.mjs';

/** Two leaves like jaws. */
const trap = (c) =>
  `${path('M-56 8C-70 -40 -20 -64 40 -56C64 -50 72 -34 66 -20C30 -10 -10 -6 -56 8Z', c)}${path('M-56 8C-40 52 20 62 58 40C74 30 74 14 62 6C20 2 -10 0 -56 8Z', darker(c, 0.12))}${path('M-46 4C-20 -18 30 -30 62 -22C66 -10 66 -4 62 8C20 6 -10 4 -46 4Z', '#D8405E')}${[-22, 0, 22, 44].map((x) => path(`M${x - 8} ${-14 - x * 0.2}L${x} ${6 - x * 0.1}L${x + 8} ${-15 - x * 0.2}Z`, '#FFFDF4')).join('')}`;

const spark = (x, y, turn) => at(x, y, turn, line('M0 -18V-46', '#FFD45A', 5) + disc(0, -58, 4, '#FFF4C0'));

export const GEAR = {
  // Held over the head by its stalk: of a banana, a lotus or a taro plant.
  leafumbrella: {
    color: '#5E9E4C',
    behind: (c) =>
      `${line('M66 40C90 300 120 640 152 1000', darker(c, 0.3), 19)}${line('M66 40C90 300 120 640 152 1000', lighter(c, 0.1), 10)}${path('M40 70C-90 -70 -330 0 -390 250C-330 230 -300 236 -262 262C-214 226 -160 226 -116 250C-60 214 0 214 50 240C110 210 170 214 214 246C262 222 310 226 346 254C372 240 400 236 430 250C400 20 190 -70 40 70Z', c)}${path('M40 70C190 -70 400 20 430 250C400 236 372 240 346 254C310 226 262 222 214 246C170 214 110 210 50 240C60 180 60 120 40 70Z', '#1C0E2C', 'opacity=".16"')}${line('M40 70C0 60 -260 60 -370 226M40 70C-40 90 -210 130 -250 240M40 70C-10 110 -90 170 -112 232M40 70C50 120 54 180 50 226M40 70C90 100 190 160 212 230M40 70C130 70 310 130 342 238M40 70C190 30 370 110 416 226', lighter(c, 0.35), 6, 'opacity=".8"')}`,
  },
  // It has teeth, and a mouth.
  flytrap: {
    color: '#5FA052',
    front: (c) =>
      at(
        152,
        884,
        0,
        `${line('M0 20C-6 -40 10 -90 0 -140M0 20C-30 -10 -60 -30 -84 -34M0 20C30 -6 56 -20 74 -50', darker(c, 0.15), 13)}${at(-96, -44, -30, trap(c), 0.55)}${at(84, -70, 24, trap(c), 0.6)}${at(0, -190, -4, trap(c), 1.15)}${path('M-62 14H62L48 104H-48Z', '#C86A42')}${path('M-70 0H70V26H-70Z', '#D87E54')}`,
      ),
  },
  // Of those who drive fast, with a visor.
  racehelmet: {
    color: '#C8282E',
    front: (c) =>
      at(
        176,
        846,
        -6,
        `${path('M-104 62C-128 -70 -60 -120 6 -120C80 -120 122 -60 112 20C108 60 96 92 66 96H-70C-92 96 -100 82 -104 62Z', c)}${path('M20 -118C84 -110 122 -56 112 20C108 60 96 92 66 96H20C70 60 76 -50 20 -118Z', '#1C0E2C', 'opacity=".18"')}${path('M-110 -6C-108 -60 -40 -66 10 -62C60 -60 92 -40 96 4C70 34 -80 40 -108 22Z', '#262C3C')}${line('M-88 -20C-70 -40 -30 -44 0 -42', '#BFE0FF', 9, 'opacity=".7"')}${line('M-20 -118C0 -110 20 -90 24 -64M-96 66H76', lighter(c, 0.6), 11)}`,
      ),
  },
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

const neckband = (c) =>
  `${path('M-118 624C-70 690 70 690 118 624L122 664C70 728 -70 728 -122 664Z', c)}${line('M-112 640C-66 700 66 700 112 640', lighter(c, 0.4), 5, 'opacity=".6"')}`;
const flame = (size, c) =>
  `<g transform="translate(0 400) scale(${size}) translate(0 -400)">${path('M-150 560C-220 430 -200 300 -140 210C-136 250 -120 262 -104 256C-120 160 -60 90 -20 10C-16 80 10 110 30 110C34 76 50 50 80 30C76 100 110 140 116 190C136 176 142 150 138 126C206 230 220 420 150 560C110 650 -110 650 -150 560Z', c)}</g>`;

/** On the head, or from the mouth. */
export const GEAR_WORN = {
  // Of an animal that wears nothing else.
  necktie: {
    front: (c) =>
      `${neckband('#FBF9F4')}${path('M-24 690H24L16 730L40 880L0 930L-40 880L-16 730Z', c)}${path('M-24 690H24L16 730H-16Z', darker(c, 0.2))}${line('M-22 780L18 760M-30 840L26 812M-34 890L32 858', lighter(c, 0.35), 8, 'opacity=".7"')}`,
  },
  // Of a dog or a cat, with a tag.
  collar: {
    front: (c) =>
      `${neckband(c)}<circle cy="714" r="19" fill="${GOLD}"/><circle cy="714" r="11" fill="#F6DC98"/>`,
  },
  bellcollar: {
    front: (c) =>
      `${neckband(c)}<circle cy="720" r="27" fill="${GOLD}"/>${line('M-25 716H25', '#8A5E1E', 5)}<circle cy="732" r="6" fill="#5E3E14"/>${line('M0 732V746', '#5E3E14', 5)}<circle cx="-9" cy="708" r="6" fill="#fff" opacity=".7"/>`,
  },
  // On the brow and the cheeks.
  scales: {
    face: (c) =>
      `<g clip-path="url(#head)" fill="none" stroke="${darker(c, 0.2)}" stroke-width="4" opacity=".75">${[
        0, 1, 2, 3,
      ]
        .map((row) =>
          repeat(
            6 - row,
            (k) =>
              `<path d="M${72 + k * 18 - row * 2} ${470 + row * 20}q9 17 18 0M${-72 - k * 18 + row * 2} ${470 + row * 20}q-9 17 -18 0"/>`,
          ),
        )
        .join(
          '',
        )}${repeat(5, (k) => `<path d="M${-45 + k * 18} 330q9 17 18 0"/>`)}${repeat(4, (k) => `<path d="M${-36 + k * 18} 348q9 17 18 0"/>`)}${repeat(3, (k) => `<path d="M${-27 + k * 18} 366q9 17 18 0"/>`)}</g>`,
  },
  // Hair that burns.
  firehair: {
    behind: () => flame(1.16, '#E8502E'),
    face: () =>
      `${path('M-128 400C-170 330 -176 250 -128 190C-130 240 -110 250 -96 246C-110 170 -70 130 -34 84C-36 130 -10 150 6 150C10 110 30 80 64 60C52 110 84 140 96 190C112 180 120 160 118 140C160 200 176 320 128 400C124 350 104 318 70 300C20 310 -20 306 -60 296C-100 314 -122 350 -128 400Z', '#F0702E')}${path('M-106 330C-130 290 -126 250 -104 226C-100 260 -80 268 -64 262C-72 210 -46 176 -16 146C-16 190 12 206 30 202C34 176 44 156 60 140C58 180 78 200 84 230C96 226 104 216 106 206C124 250 122 300 104 330C90 306 76 296 62 290C20 300 -20 296 -58 286C-84 296 -96 310 -106 330Z', '#FBB83E')}`,
  },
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
