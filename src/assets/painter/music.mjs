// What people make music with.
import { darker, lighter, line, mirrored, mix, path, repeat } from './pen.mjs';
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

/** Across the chest, the neck to the right; the body is around 0 0. */
const across = (drawn, size = 1) => at(-70, 900, 62, drawn, size);
const strings = (from, to, wide = 9) =>
  line(
    [-1, -0.33, 0.33, 1].map((side) => `M${side * wide} ${from}V${to}`).join(''),
    '#F4ECD8',
    1.9,
    'opacity=".85"',
  );
const pegs = (y, wide = 27) =>
  [0, 1, 2].map((n) => disc(-wide, y + n * 24, 7, '#E4E0D8') + disc(wide, y + n * 24, 7, '#E4E0D8')).join('');
const vinyl = (x, y, size, label) =>
  `${disc(x, y, size, '#1E1A24')}${ring(x, y, size * 0.82, '#4A4454', 2)}${ring(x, y, size * 0.64, '#4A4454', 2)}${disc(x, y, size * 0.34, label)}${disc(x, y, size * 0.06, '#fff')}${line(`M${x - size * 0.7} ${y - size * 0.3}A${size * 0.76} ${size * 0.76} 0 0 1 ${x - size * 0.2} ${y - size * 0.72}`, '#fff', 5, 'opacity=".35"')}`;

/** The body of a violin or a cello, with its neck and strings. */
const strung = (c, size) =>
  `<g transform="scale(${size})">${rod(-9, -250, 18, 170, '#2E2028', 5)}${path('M-16 -262C-30 -290 -4 -306 6 -290C14 -278 2 -268 -4 -276M-16 -262H16V-240H-16Z', '#5A3424')}
    ${path('M0 -92C60 -96 84 -56 62 -20C50 0 56 20 76 46C96 96 50 130 0 130C-50 130 -96 96 -76 46C-56 20 -50 0 -62 -20C-84 -56 -60 -96 0 -92Z', c)}${path('M0 -92C60 -96 84 -56 62 -20C50 0 56 20 76 46C96 96 50 130 0 130Z', '#2A1014', 'opacity=".16"')}
    ${mirrored(line('M34 -8C26 6 42 20 32 36', '#2A1420', 5))}${rod(-12, 50, 24, 60, '#2E2028', 6)}${line('M-6 -240V60M0 -240V60M6 -240V60', '#F4ECD8', 1.8, 'opacity=".8"')}${line('M-24 32H24', '#D9B88A', 6)}</g>`;
const keys = (x, count, w, y, high) =>
  repeat(
    count,
    (n) => `<rect x="${x + n * w}" y="${y}" width="${w - 2}" height="${high}" rx="3" fill="#FFFDF6"/>`,
  ) +
  repeat(count - 1, (n) =>
    [2, 6].includes(n % 7)
      ? ''
      : `<rect x="${x + n * w + w * 0.66}" y="${y}" width="${w * 0.6}" height="${high * 0.6}" rx="2" fill="#2A2430"/>`,
  );

export const MUSIC = {
  // Of a conductor.
  baton: {
    front: () =>
      at(150, 838, 24, `${line('M0 -10V-230', '#FBFAF6', 8)}${path('M-12 -14H12L8 44H-8Z', '#8A5A3C')}`),
  },
  // Of Brazil: a bow with one string and a gourd.
  berimbau: {
    front: () =>
      at(
        212,
        800,
        5,
        `${line('M-14 -400C84 -230 84 110 -14 300', '#8A5A3C', 17)}${line('M-14 -396V298', '#F4F0E0', 5)}${disc(10, 110, 62, '#D8974E')}${disc(-8, 92, 22, '#F0C080', 'opacity=".6"')}${line('M-14 60C16 84 16 130 -14 150', '#5E3A28', 6)}`,
      ),
  },
  oud: {
    color: '#D09A58',
    front: (c) =>
      across(
        `${box(-13, -240, 26, 160, '#2E2028', 4)}${path('M-14 -232L14 -246L92 -222L86 -196L-4 -208Z', '#5A3424')}${[0, 1, 2, 3].map((n) => rod(16 + n * 18, -258 + n * 5, 8, 24, CREAM, 4) + rod(10 + n * 18, -206 + n * 4, 8, 24, CREAM, 4)).join('')}
        ${path('M0 -104C34 -96 112 -20 112 56C112 134 56 168 0 168C-56 168 -112 134 -112 56C-112 -20 -34 -96 0 -104Z', '#6E3E26')}${path('M0 -94C30 -84 100 -14 100 56C100 126 50 156 0 156C-50 156 -100 126 -100 56C-100 -14 -30 -84 0 -94Z', c)}${dim('M0 -94C30 -84 100 -14 100 56C100 126 50 156 0 156Z')}
        ${disc(0, 20, 31, '#3A2018')}${ring(0, 20, 36, '#F0DCB4', 5)}${repeat(8, (n) => line(`M0 20L${(Math.cos(n * 0.785) * 28).toFixed(0)} ${(20 + Math.sin(n * 0.785) * 28).toFixed(0)}`, '#D9B070', 3))}${disc(-48, 66, 13, '#3A2018')}${disc(48, 66, 13, '#3A2018')}${box(-40, 108, 80, 13, '#4A2C22', 4)}${strings(-236, 112, 10)}`,
      ),
  },
  electricguitar: {
    color: '#C8282E',
    front: (c) =>
      across(
        `${box(-13, -330, 26, 290, '#E0BC84', 4)}${line(
          repeat(9, (n) => `M-11 ${-306 + n * 28}H11`),
          '#8A6A48',
          3,
        )}${path('M-14 -330C-30 -360 -20 -412 26 -420C14 -390 24 -360 14 -330Z', '#E0BC84')}${[0, 1, 2, 3].map((n) => disc(-27 + n * 4, -346 - n * 19, 6, STEEL)).join('')}
        ${path('M-16 -50C-40 -96 -84 -104 -92 -76C-94 -40 -66 -20 -74 14C-112 90 -80 168 0 168C80 168 112 96 78 24C66 -4 88 -24 76 -52C62 -70 30 -62 16 -30Z', c)}${dim('M16 -30C30 -62 62 -70 76 -52C88 -24 66 -4 78 24C112 96 80 168 0 168C70 120 60 40 16 -30Z')}
        ${path('M-20 -24C-50 10 -58 90 -30 130C-10 140 40 130 56 96C40 70 40 20 20 -24Z', '#FBF8F2')}${[-4, 40, 84].map((y) => box(-24, y, 48, 15, INK, 6)).join('')}${box(-28, 112, 56, 15, STEEL, 4)}${disc(60, 110, 9, GOLD)}${disc(52, 134, 9, GOLD)}${strings(-340, 118, 8)}`,
        0.9,
      ),
  },
  banjo: {
    front: () =>
      across(
        `${box(-12, -310, 24, 250, '#6E4A34', 4)}${path('M-22 -376H22L16 -308H-16Z', '#4A2C22')}${pegs(-366, 26)}${disc(0, 50, 112, '#8A5A3C')}${disc(0, 50, 99, STEEL)}${disc(0, 50, 90, '#FFFBF0')}${repeat(12, (n) => disc(Math.cos(n * 0.524) * 100, 50 + Math.sin(n * 0.524) * 100, 5, '#5A6070'))}${box(-26, 92, 52, 11, '#6E4A34', 3)}${strings(-306, 96, 8)}`,
      ),
  },
  // Held upright.
  pipa: {
    color: '#C08A4E',
    front: (c) =>
      at(
        -128,
        868,
        -8,
        `${path('M-12 -160H12L20 -232C34 -244 30 -268 8 -266C-14 -262 -18 -244 -14 -226Z', '#4A2C22')}${repeat(4, (n) => rod(n % 2 ? 14 : -42, -214 + n * 15, 28, 8, CREAM, 4))}${path('M0 -170C26 -160 88 -10 88 70C88 130 50 150 0 150C-50 150 -88 130 -88 70C-88 -10 -26 -160 0 -170Z', '#5E3424')}${path('M0 -158C22 -146 78 -6 78 70C78 122 44 140 0 140C-44 140 -78 122 -78 70C-78 -6 -22 -146 0 -158Z', c)}${dim('M0 -158C22 -146 78 -6 78 70C78 122 44 140 0 140Z')}${line(
          repeat(9, (n) => `M${-13 - n * 3} ${-118 + n * 17}H${13 + n * 3}`),
          '#F6EBD0',
          5,
        )}${box(-34, 96, 68, 12, '#4A2C22', 4)}${strings(-160, 100, 11)}`,
      ),
  },
  shamisen: {
    front: () =>
      across(
        `${box(-10, -350, 20, 330, '#3A2426', 4)}${path('M-14 -350L-10 -410H14L18 -350Z', '#3A2426')}${[-398, -380, -362].map((y, n) => rod(n % 2 ? 12 : -46, y, 34, 9, CREAM, 4)).join('')}${path('M-86 -30C-60 -44 60 -44 86 -30C98 20 98 100 86 140C60 152 -60 152 -86 140C-98 100 -98 20 -86 -30Z', '#6E3A26')}${path('M-76 -22C-50 -32 50 -32 76 -22C86 26 86 92 76 132C50 140 -50 140 -76 132C-86 92 -86 26 -76 -22Z', '#FFFAEC')}${box(-24, 86, 48, 11, '#C9A050', 3)}${strings(-352, 90, 7)}`,
      ) + at(96, 850, -30, path('M-8 0H8L34 74H-34Z', '#FBF6EA')),
  },
  // Two strings on a small drum, and a bow between them.
  erhu: {
    front: () =>
      at(
        -172,
        846,
        -5,
        `${rod(-7, -250, 14, 350, '#5E2A1E')}${path('M-7 -244C-12 -274 10 -286 26 -274C12 -270 8 -258 7 -244Z', '#5E2A1E')}${rod(-50, -210, 52, 14, '#3A1E18', 6)}${rod(-50, -170, 52, 14, '#3A1E18', 6)}${path('M-40 54L40 54L58 84V116L40 142H-40L-58 116V84Z', '#7A3626')}${path('M-28 64H28L42 88V110L28 132H-28L-42 110V88Z', '#C8BC98')}${line('M-28 80L-14 94L0 80L14 94L28 80M-34 100L-18 114L0 100L18 114L34 100', '#6E5E42', 5)}${line('M-4 -200V96M5 -160V96', '#FFF8E4', 2.6)}`,
      ) +
      line('M-250 900C-120 868 60 846 200 836', WOOD, 9) +
      line('M-244 910C-120 884 60 862 196 846', '#FFF8E4', 4),
  },
  // Large and flat, with many strings.
  zither: {
    color: '#9A5A34',
    front: (c) =>
      onTable(
        `${path('M-360 -64L330 -92C352 -92 360 -70 356 -50L-340 8C-366 8 -372 -50 -360 -64Z', c)}${path('M-340 8L356 -50V-26L-336 32Z', darker(c, 0.4))}${line(
          repeat(9, (n) => `M-344 ${-56 + n * 7}L340 ${-84 + n * 4}`),
          '#FFF4D8',
          2.2,
          'opacity=".9"',
        )}${repeat(9, (n) => path('M-8 9L0 -12L8 9Z', '#FFFAEE', `transform="translate(${-210 + n * 54} ${-56 + ((n * 5) % 9) * 4 - n * 2})"`))}${line('M-330 -60L-318 2', '#FFFAEE', 7)}`,
      ),
  },
  djembe: {
    color: '#A8562E',
    front: (c) =>
      inArms(
        `${path('M-100 -70H100C96 0 50 20 40 60C38 90 60 120 60 130H-60C-60 120 -38 90 -40 60C-50 20 -96 0 -100 -70Z', c)}${dim('M100 -70C96 0 50 20 40 60C38 90 60 120 60 130H10C30 60 50 0 50 -70Z')}${line('M-94 -50L-60 10L-30 -46L0 18L30 -46L60 10L94 -50', CREAM, 5)}${line('M-42 50H42M-44 64H44', GOLD, 6)}${oval(0, -70, 104, 30, '#F8EFDC')}${`<ellipse cy="-70" rx="104" ry="30" fill="none" stroke="#5E3424" stroke-width="8"/>`}`,
      ),
  },
  tambourine: {
    color: '#C8443C',
    front: (c) =>
      inHand(
        `${disc(0, 6, 92, c)}${disc(0, 6, 74, '#FFFAEC')}${repeat(8, (n) => at(Math.cos(n * 0.785 + 0.3) * 83, 6 + Math.sin(n * 0.785 + 0.3) * 83, n * 45 + 17, oval(0, 0, 8, 17, GOLD) + oval(0, 0, 3, 11, '#FFF1C0')))}${glint('M-46 -20C-40 -40 -24 -50 -8 -52', 8)}`,
      ),
  },
  maracas: {
    color: '#E0483E',
    front: (c) =>
      [
        [96, -22, c],
        [180, 18, '#F2B63D'],
      ]
        .map(([x, turn, own]) =>
          at(
            x,
            850,
            turn,
            `${rod(-8, -10, 16, 124, WOOD)}${oval(0, -58, 42, 56, own)}${line('M-40 -70C-14 -60 14 -60 40 -70M-40 -44C-14 -34 14 -34 40 -44', '#fff', 7)}${glint('M-24 -84C-20 -92 -14 -96 -8 -98', 7)}`,
          ),
        )
        .join(''),
  },
  oboe: {
    color: INK,
    front: (c) =>
      at(
        30,
        800,
        40,
        `${line('M0 -130V-100', '#E0C08A', 8)}${path('M-12 -106H12L16 120C18 146 36 160 42 172H-42C-36 160 -18 146 -16 120Z', c)}${repeat(7, (n) => disc(0, -70 + n * 28, 8, n % 3 ? STEEL : GOLD))}${line('M-13 -84H13M-17 116H17M-40 168H40', GOLD, 7)}${glint('M-8 -96L-10 110', 4)}`,
      ),
  },
  harmonica: {
    front: () =>
      inHand(
        `${box(-96, -30, 192, 70, '#D8DEE8', 14)}${dim('M-96 10H96V26C96 36 90 40 82 40H-82C-90 40 -96 36 -96 26Z')}${repeat(9, (n) => box(-80 + n * 18, -4, 13, 18, INK, 2))}${line('M-70 -16H70', '#fff', 6)}`,
        -8,
      ),
  },
  bagpipes: {
    color: '#3E6E58',
    front: (c) =>
      `${[
        [-214, 470, -16],
        [-168, 500, -8],
        [-126, 540, 0],
      ]
        .map(([x, y, turn]) =>
          at(
            x,
            y,
            turn,
            rod(-10, 0, 20, 330, INK, 6) +
              box(-14, 60, 28, 16, CREAM, 3) +
              box(-14, 170, 28, 16, CREAM, 3) +
              box(-16, -8, 32, 24, CREAM, 5),
          ),
        )
        .join('')}
      ${path('M-240 820C-230 760 -120 750 -40 780C40 800 90 850 70 900C40 950 -180 960 -230 900Z', c)}${line('M-200 776L-180 940M-130 764L-110 948M-60 776L-40 946M10 802L20 926M-236 840C-120 810 0 840 76 870M-232 890C-120 860 0 890 60 916', lighter(c, 0.6), 5, 'opacity=".6"')}${line('M-180 776L-160 944M-40 786L-20 944', '#C8282E', 7, 'opacity=".7"')}
      ${at(66, 880, 16, rod(-9, 0, 18, 150, INK, 5))}`,
  },
  gong: {
    front: () =>
      inHand(
        `${line('M-50 -140L-30 -70M50 -140L30 -70M-56 -140H56', '#C8282E', 8)}${disc(0, 14, 96, '#B87A26')}${disc(0, 14, 84, GOLD)}${disc(0, 14, 48, '#C98E34')}${disc(0, 12, 30, '#F6D484')}${glint('M-64 -10C-58 -32 -40 -46 -20 -52', 9)}`,
        0,
        0.95,
      ) + at(30, 850, -40, rod(-6, 0, 12, 110, WOOD) + disc(0, -8, 21, '#F4E8D0')),
  },
  xylophone: {
    front: () =>
      onTable(
        `${path('M-250 -30L250 -60L250 -30L-250 6Z', '#6E4A34')}${['#D8403E', '#EB7A28', '#F2C23C', '#7FC05A', '#3FA392', '#3C8AC8', '#6A5AB8', '#C85A9E'].map((c, n) => path(`M${-242 + n * 62} ${-92 + n * 4}l48 -3V${-8 - n * 6}l-48 3Z`, c) + disc(-218 + n * 62, -82 + n * 4, 4, '#fff') + disc(-218 + n * 62, -18 - n * 5, 4, '#fff')).join('')}${line('M-90 -190L-30 -80M170 -200L96 -84', WOOD, 8)}${disc(-28, -78, 15, '#F6F0E4')}${disc(94, -82, 15, '#F6F0E4')}`,
      ),
  },
  turntables: {
    front: () =>
      onTable(
        `${path('M-300 -96H300L330 0H-330Z', '#3A3848')}${path('M-330 0H330V22H-330Z', '#1E1C28')}<g transform="translate(0 -48) scale(1 .56)">${vinyl(-190, 0, 78, '#E85A92')}${vinyl(190, 0, 78, '#4FC8E0')}</g>${line('M-112 -84L-138 -40M268 -84L242 -40', STEEL, 7)}${[-60, -30, 0, 30, 60].map((x, n) => line(`M${x} -78V-14`, '#6A6878', 5) + box(x - 9, -64 + ((n * 17) % 34), 18, 11, ['#F2C24E', '#E85A92', '#fff', '#4FC8E0', '#7FE08A'][n], 3)).join('')}`,
        1,
        '#4A4458',
      ),
  },
  record: {
    color: '#E8843C',
    front: (c) =>
      inArms(
        `${vinyl(52, -8, 104, '#D8403E')}${box(-138, -112, 200, 208, c, 4)}${disc(-38, -8, 62, lighter(c, 0.6))}${path('M-100 60C-60 0 -20 80 24 20V74H-100Z', darker(c, 0.4))}${glint('M-126 -98V80', 5)}`,
        -6,
      ),
  },
  radio: {
    color: '#C8443C',
    front: (c) =>
      inArms(
        `${line('M90 -70L150 -170', STEEL, 6)}${disc(151, -172, 7, STEEL)}${line('M-90 -66C-90 -116 90 -116 90 -66', INK, 11)}${box(-156, -74, 312, 164, c, 18)}${dim('M-156 60H156V72C156 84 148 90 138 90H-138C-148 90 -156 84 -156 72Z')}${[-94, 94].map((x) => disc(x, 18, 52, INK) + ring(x, 18, 40, '#6A6878', 5) + disc(x, 18, 18, '#8E98A8')).join('')}${box(-34, -56, 68, 34, '#FBF6EA', 5)}${line('M-22 -40H22M6 -52V-26', '#C8282E', 4)}${box(-34, -4, 68, 44, '#8E98A8', 5)}${[-16, 16].map((x) => disc(x, 66, 9, CREAM)).join('')}`,
      ),
  },
  bell: {
    front: () =>
      inHand(
        `${rod(-11, -120, 22, 70, WOOD)}${disc(0, 82, 15, '#8A5A1E')}${path('M-24 -48C-24 -64 24 -64 24 -48C30 0 44 40 74 66C60 82 -60 82 -74 66C-44 40 -30 0 -24 -48Z', GOLD)}${dim('M24 -48C30 0 44 40 74 66C60 82 0 80 0 80C30 40 10 0 6 -58Z')}${line('M-66 60C-30 72 30 72 66 60', '#B8782A', 5)}${glint('M-20 -30C-24 0 -34 26 -44 42', 8)}`,
        14,
      ),
  },
  violin: {
    front: () =>
      at(-92, 850, 58, strung('#A8562E', 0.92)) +
      line('M-200 930L40 700', '#5A3424', 7) +
      line('M-196 936L46 708', '#F4ECD8', 2.4),
  },
  cello: {
    front: () => at(-176, 960, -14, strung('#9A4A26', 1.25)) + line('M-300 960L60 860', '#5A3424', 8),
  },
  sax: {
    front: () =>
      line('M-10 690C10 700 20 720 16 760L-4 900C-14 980 90 990 104 900', '#C98A2E', 32) +
      line('M-10 690C10 700 20 720 16 760L-4 900C-14 980 90 990 104 900', '#F2C65E', 18) +
      path('M74 900C60 850 60 820 44 796C90 776 150 790 170 816C140 836 134 870 132 906Z', '#F2C65E') +
      `<ellipse cx="108" cy="804" rx="62" ry="16" transform="rotate(10 108 804)" fill="#B8782A"/>` +
      repeat(5, (n) => disc(12 - n * 4, 770 + n * 30, 8, '#FFF3C4')),
  },
  trumpet: {
    front: () =>
      line('M-40 760H180M20 760V830H120V760', '#D9A03C', 15) +
      line('M-40 757H180', '#FFE9A8', 5) +
      path('M170 746C210 736 240 712 256 686V834C240 808 210 784 170 774Z', '#E8B64C') +
      `<ellipse cx="256" cy="760" rx="13" ry="74" fill="#B8782A"/>` +
      repeat(3, (n) => rod(44 + n * 24, 724, 13, 60, '#F2D48A', 5)),
  },
  flute: {
    front: () =>
      at(
        40,
        790,
        -12,
        `${rod(-200, -11, 400, 22, '#D8DEE8', 10)}${repeat(9, (n) => disc(-90 + n * 28, 0, 7, '#8E98A8'))}`,
      ),
  },
  drum: {
    color: '#BF513D',
    front: (c) =>
      at(
        60,
        890,
        0,
        `${path('M-130 -50H130V90C80 124 -80 124 -130 90Z', c)}<ellipse cy="-50" rx="130" ry="36" fill="#FBF4E4"/><ellipse cy="-50" rx="130" ry="36" fill="none" stroke="#E8B64C" stroke-width="10"/>${line(
          repeat(6, (n) => `M${-120 + n * 48} -20L${-96 + n * 48} 100L${-72 + n * 48} -20`),
          '#FBF4E4',
          5,
        )}`,
      ) +
      line('M-90 760L20 836M210 750L100 834', WOOD, 11) +
      disc(20, 836, 11, '#D9B88A') +
      disc(100, 834, 11, '#D9B88A'),
  },
  piano: {
    front: () =>
      `${path('M-330 838H330V1130H-330Z', '#241F2A')}<rect x="-330" y="838" width="660" height="18" fill="#fff" opacity=".14"/>${keys(-300, 20, 30, 866, 92)}`,
  },
  accordion: {
    color: '#BD493D',
    front: (c) =>
      at(
        20,
        860,
        0,
        `${repeat(9, (n) => path(`M${-70 + n * 16} -84L${-62 + n * 16} -92L${-54 + n * 16} -84V84L${-62 + n * 16} 92L${-70 + n * 16} 84Z`, n % 2 ? '#F4ECD8' : c))}${path('M-130 -96H-66V96H-130Z M74 -96H140V96H74Z', mix(c, '#2A1430', 0.34))}${repeat(7, (n) => `<rect x="-126" y="${-84 + n * 24}" width="44" height="20" rx="3" fill="#FFFDF6"/>`)}${repeat(8, (n) => disc(96 + (n % 2) * 22, -70 + Math.floor(n / 2) * 44, 6, '#F6E8C0'))}`,
      ),
  },
  harp: {
    front: () =>
      '<g transform="translate(-46 66)">' +
      line(
        'M-250 1080C-230 900 -210 760 -170 640C-120 600 -60 660 10 640C-20 800 -110 960 -230 1080',
        '#C9963E',
        20,
      ) +
      line(
        repeat(9, (n) => `M${-160 + n * 16} ${656 + Math.sin(n) * 6}L${-216 + n * 12} ${1050 - n * 28}`),
        '#F8F0D8',
        2.6,
      ) +
      '</g>',
  },
  guitar: {
    front: (c) =>
      `<g transform="translate(-70 900) rotate(62)"><rect x="-14" y="-330" width="28" height="260" rx="5" fill="#4A2C22"/>${path('M-24 -400H24L18 -320H-18Z', '#5A3424')}${mirrored('<circle cx="29" cy="-384" r="7" fill="#E4E0D8"/><circle cx="28" cy="-356" r="7" fill="#E4E0D8"/>')}
      ${path('M0 -90C70 -96 96 -50 76 -8C66 16 76 34 96 66C116 130 60 170 0 170C-60 170 -116 130 -96 66C-76 34 -66 16 -76 -8C-96 -50 -70 -96 0 -90Z', c)}${path('M0 -90C70 -96 96 -50 76 -8C66 16 76 34 96 66C116 130 60 170 0 170Z', '#2A1014', 'opacity=".14"')}<circle cy="6" r="32" fill="#2A1A1E"/><circle cy="6" r="37" fill="none" stroke="#F0DCB4" stroke-width="4"/><rect x="-34" y="88" width="68" height="13" rx="4" fill="#4A2C22"/>${line('M-9 -320V94M-3 -320V94M3 -320V94M9 -320V94', '#F4ECD8', 1.8, 'opacity=".8"')}</g>`,
  },
  mic: {
    front: () =>
      `<g transform="translate(104 790) rotate(-24)">${path('M-15 0H15L10 200H-10Z', '#3A3A4A')}${line('M-7 16L-5 180', '#fff', 4, 'opacity=".3"')}<circle cy="-18" r="35" fill="#9AA0B0"/><circle cx="-11" cy="-28" r="11" fill="#fff" opacity=".55"/>${line('M-33 -12C-12 0 12 0 33 -12M-29 -36C-10 -46 10 -46 29 -36M-12 -50C-22 -30 -22 -6 -12 14M12 -50C22 -30 22 -6 12 14', '#5A6070', 2.6, 'opacity=".7"')}<rect x="-18" y="8" width="36" height="13" rx="4" fill="#E8C46C"/></g>`,
  },
};
