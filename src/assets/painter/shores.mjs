// Beside the water, on it and over it.
import { BESIDE } from './beside.mjs';
import { mix, repeat } from './pen.mjs';
import {
  alley,
  between,
  box,
  bulb,
  car,
  circle,
  glassIn,
  halo,
  hill,
  inHour,
  n1,
  open,
  oval,
  palm,
  pick,
  pine,
  rect,
  ridge,
  shape,
  skyline,
  stroke,
  tree,
  water,
} from './scenery.mjs';

/** A long boat with high ends, whose edge is at `y`. */
const longBoat = (c, x, y, s, color, more = '') =>
  `<g transform="translate(${x} ${y}) scale(${s})">${more}${shape('M-190 -8C-120 26 110 26 160 -6C182 -30 190 -62 192 -92C204 -60 204 -16 176 18C130 62 -120 62 -164 30C-184 18 -192 4 -190 -8Z', c(color))}${stroke('M-186 -6C-120 28 110 28 162 -4', c(mix(color, '#FFF0D0', 0.4)), 7)}</g>`;

/** Houses that stand in the water. */
const waterway = (h, r, { walls, high, color, old }) =>
  alley(h, r, { walls, old }) +
  `<clipPath id="way"><path d="${between(high)}"/></clipPath><g clip-path="url(#way)">${water(h, r, 590, color)}</g>`;

/** Old stone, as an arch over the whole picture. */
const vault = (c) =>
  shape('M-40 -40H810V1080H710V560C710 250 560 190 384 190S58 250 58 560V1080H-40Z', c('#8E8478')) +
  stroke('M58 1080V560C58 250 208 190 384 190S710 250 710 560V1080', c('#B8AC9C'), 26) +
  stroke(
    repeat(15, (n) => {
      const angle = Math.PI * (n / 14);
      const [x, y] = [Math.cos(angle), Math.sin(angle)];
      return `M${n1(384 + x * 326)} ${n1(540 - y * 350)}L${n1(384 + x * 440)} ${n1(530 - y * 480)}`;
    }),
    c('#5E564E'),
    5,
  );

/** A strong rope between two towers, and what hangs on it. */
const cables = (c, left, right, top, deck) => {
  const [middle, wide] = [(left + right) / 2, (right - left) / 2];
  const rope = (x) => deck - 50 - (deck - 50 - top) * (1 - (wide - Math.abs(x - middle)) / wide) ** 2;
  return (
    stroke(
      `M${left} ${top}Q${middle} ${2 * (deck - 50) - top} ${right} ${top}M${left} ${top}L-60 ${deck - 70}M${right} ${top}L850 ${deck - 130}`,
      c('#A83E32'),
      9,
    ) +
    stroke(
      repeat(15, (n) => {
        const x = n1(left + ((n + 1) * (right - left)) / 16);
        return `M${x} ${n1(rope(x))}V${deck}`;
      }),
      c('#C8685A'),
      3,
    )
  );
};

export const SHORES = {
  pier(h, r) {
    const c = inHour(h);
    const post = (side, t) => {
      const [x, y, s] = [384 + side * (84 + 800 * t), 600 + 480 * t, 0.4 + 1.1 * t];
      return (
        rect(x - 14 * s, y - 250 * s, 28 * s, 300 * s, c('#7A5840')) +
        rect(x - 14 * s, y - 250 * s, 9 * s, 300 * s, '#FFF', 'opacity=".16"') +
        oval(x, y - 250 * s, 14 * s, 5 * s, c('#C4A27A'))
      );
    };
    return (
      open(h, r, 0.6) +
      ridge(606, 40, c('#6A8FA0', 0.6), r, 7) +
      water(h, r, 600, '#3A82A4') +
      repeat(7, (n) => rect(n * 130 - 60, 640, 18, 90, c('#5E4636', 0.1))) +
      box(
        [
          [300, 600],
          [468, 600],
          [1270, 1080],
          [-500, 1080],
        ],
        c('#B08A62'),
      ) +
      stroke(
        repeat(15, (n) => {
          const t = (n / 15) ** 1.6;
          return `M${n1(300 - 800 * t)} ${n1(600 + 480 * t)}H${n1(468 + 800 * t)}`;
        }),
        c('#6E4E3A'),
        5,
      ) +
      [-1, 1]
        .map(
          (side) =>
            stroke(
              `M${384 + side * 84} 520L${384 + side * 244} 486L${384 + side * 430} 450`,
              c('#D9C49A'),
              9,
            ) +
            stroke(`M${384 + side * 84} 560L${384 + side * 430} 590`, c('#D9C49A'), 7) +
            [0.04, 0.18, 0.36].map((t) => post(side, t)).join(''),
        )
        .join('') +
      stroke('M628 470V300H668', c('#3E4258'), 9) +
      (h.dark > 0.2 ? bulb(672, 322, 18) : circle(672, 322, 16, '#FFF3D0')) +
      stroke('M150 250q16 -16 28 0q14 -16 30 0M560 190q12 -12 22 0q10 -12 24 0', c('#FFFFFF'), 5)
    );
  },
  lighthouse(h, r) {
    const c = inHour(h);
    const x = 622;
    const band = (from, to) => {
      const wide = (y) => 34 + (y - 250) * 0.05;
      return box(
        [
          [x - wide(from), from],
          [x + wide(from), from],
          [x + wide(to), to],
          [x - wide(to), to],
        ],
        c('#C8392F'),
      );
    };
    return (
      open(h, r, 0.6) +
      water(h, r, 604, '#2F789C') +
      (h.dark > 0.2
        ? box(
            [
              [x, 206],
              [-60, 90],
              [-60, 330],
            ],
            '#FFF0B0',
            'opacity=".34"',
          ) +
          box(
            [
              [x, 206],
              [830, 150],
              [830, 270],
            ],
            '#FFF0B0',
            'opacity=".34"',
          )
        : '') +
      shape('M400 1080C420 800 440 700 500 640C560 590 700 600 830 580V1080Z', c('#7A7468')) +
      shape('M470 676C520 610 600 596 680 600S780 580 830 574V640C700 650 600 640 470 676Z', c('#7FA05E')) +
      shape(`M${x - 54} 620L${x - 34} 250H${x + 34}L${x + 54} 620Z`, c('#FBF6EC')) +
      band(306, 372) +
      band(438, 504) +
      band(570, 620) +
      shape(`M${x + 8} 250H${x + 34}L${x + 54} 620H${x + 14}Z`, '#2A1840', 'opacity=".18"') +
      rect(x - 48, 238, 96, 14, c('#2E3448')) +
      rect(x - 27, 180, 54, 58, h.dark > 0.2 ? '#FFF2B8' : c('#BFE0EA')) +
      stroke(
        `M${x - 9} 180V238M${x + 9} 180V238M${x - 46} 216V238M${x + 46} 216V238M${x - 46} 216H${x + 46}`,
        c('#2E3448'),
        4,
      ) +
      shape(`M${x - 34} 182Q${x} 130 ${x + 34} 182Z`, c('#C8392F')) +
      (h.dark > 0.2 ? halo(x, 208, 130, '#FFE9A0', 0.9) : '') +
      rect(690, 520, 100, 76, c('#F4EADA')) +
      box(
        [
          [680, 524],
          [740, 478],
          [800, 524],
        ],
        c('#B5523E'),
      ) +
      rect(712, 544, 26, 28, glassIn(h)) +
      [
        [40, 690, 70],
        [130, 720, 50],
        [440, 740, 80],
      ]
        .map(([at, y, s]) =>
          shape(
            `M${at - s} ${y + 40}C${at - s * 0.8} ${y - s * 0.5} ${at + s * 0.5} ${y - s * 0.7} ${at + s} ${y + 40}Z`,
            c('#5E6470'),
          ),
        )
        .join('')
    );
  },
  riverbank(h, r) {
    const c = inHour(h);
    return (
      open(h, r, 0.6) +
      skyline(h, r, 420, 560) +
      rect(-40, 566, 850, 30, c('#7FA070', 0.25)) +
      water(h, r, 590, '#4A8CA8') +
      rect(-40, 520, 850, 18, c('#C8CDD6', 0.15)) +
      repeat(7, (n) => rect(n * 130 - 20, 536, 20, 74, c('#A8B0BE', 0.15))) +
      shape('M-40 730C160 690 420 716 810 700V1080H-40Z', c('#86B062')) +
      shape('M-40 760C200 724 480 760 810 728V770C500 796 240 768 -40 806Z', c('#E0D2B4')) +
      repeat(26, (n) => {
        const x = n < 13 ? n * 15 - 20 : 570 + (n - 13) * 17;
        return stroke(
          `M${x} 750q${n1(r(-16, 16))} -70 ${n1(r(-24, 24))} ${n1(r(-170, -100))}`,
          c(n % 2 ? '#6E9A4E' : '#98B868'),
          7,
        );
      }) +
      tree(726, 740, 150, c('#74A65C'), c('#6E4E3E'), r)
    );
  },
  bigBridge(h, r) {
    const c = inHour(h);
    const tower = (x) =>
      rect(x - 30, 190, 20, 430, c('#B8463A')) +
      rect(x + 10, 190, 20, 430, c('#A83E32')) +
      [230, 340, 450].map((y) => rect(x - 24, y, 48, 18, c('#B8463A'))).join('');
    return (
      open(h, r, 0.6) +
      ridge(600, 110, c('#6E8FA0', 0.45), r) +
      (h.dark > 0.2 ? repeat(30, () => circle(r(-20, 790), r(560, 600), 4, '#FFD58A')) : '') +
      water(h, r, 600, '#3F82A4') +
      cables(c, 110, 640, 200, 540) +
      rect(-40, 538, 850, 24, c('#8E342A')) +
      rect(-40, 532, 850, 7, c('#E0887A')) +
      tower(110) +
      tower(640) +
      rect(64, 610, 92, 26, c('#9A948C')) +
      rect(594, 610, 92, 26, c('#9A948C')) +
      (h.dark > 0.2 ? repeat(14, (n) => bulb(n * 60 - 10, 526, 5)) : '')
    );
  },
  underBridge(h, r) {
    const c = inHour(h);
    return (
      open(h, r, 0.6) +
      skyline(h, r, 440, 560) +
      water(h, r, 610, '#5A8C98') +
      rect(-40, 690, 850, 400, c('#A89C8C')) +
      rect(-40, 690, 850, 12, c('#D0C4B0')) +
      stroke(
        repeat(
          6,
          (n) => `M-40 ${730 + n * 50}H810M${384 + (n - 2.5) * 110} 700L${384 + (n - 2.5) * 260} 1080`,
        ),
        c('#7A7064'),
        4,
      ) +
      vault(c) +
      (h.dark > 0.2 ? bulb(90, 300, 18) : '')
    );
  },
  canal(h, r) {
    const c = inHour(h);
    const pole = (x, y) =>
      rect(x - 9, y - 260, 18, 360, c('#F4EEE4')) +
      repeat(6, (n) => shape(`M${x - 9} ${y - 240 + n * 50}l18 -14v22l-18 14Z`, c('#C8443C'))) +
      circle(x, y - 264, 13, c('#E8B64C'));
    return (
      waterway(h, r, { walls: ['#D98E6A', '#E8C08A', '#C8705A', '#E6D2B0'], high: 770, color: '#3E8A86' }) +
      pole(70, 700) +
      pole(150, 660) +
      longBoat(c, 640, 760, 0.9, '#2A2430', rect(-40, -34, 90, 34, c('#A8323C'), 'rx="12"')) +
      pole(590, 690)
    );
  },
  flood: (h, r) => {
    const c = inHour(h);
    return (
      waterway(h, r, { walls: ['#D8A078', '#B8A890', '#A9B8A8', '#CE8A76'], high: 690, color: '#8A7A58' }) +
      `<g transform="translate(640 640) rotate(8)">${rect(-8, -190, 16, 260, c('#B8BEC8'))}${circle(0, -200, 50, '#FFFFFF')}${circle(0, -200, 42, c('#C8342E'))}${rect(-30, -208, 60, 16, '#FFFFFF')}</g>` +
      repeat(3, (n) =>
        oval(640, 700, 60 + n * 40, 10 + n * 7, 'none', 'stroke="#FFF" stroke-width="4" opacity=".4"'),
      ) +
      car(c, 100, 690, 0.95, '#4E7FA0') +
      repeat(3, (n) => oval([120, 690, 50][n], 760 + n * 26, 34, 9, c(['#8A6A44', '#5E8A4E', '#C8503E'][n])))
    );
  },
  pool(h, r) {
    const c = inHour(h);
    const parasol = (x, y, s, color) =>
      `<g transform="translate(${x} ${y}) scale(${s})">${rect(-4, -150, 8, 150, c('#F4F0E8'))}${shape('M-90 -130C-70 -190 70 -190 90 -130Q68 -142 45 -130Q22 -142 0 -130Q-22 -142 -45 -130Q-68 -142 -90 -130Z', c(color))}${shape('M-30 -133C-24 -176 24 -176 30 -133Q14 -142 0 -130Q-14 -142 -30 -133Z', '#FFF', 'opacity=".6"')}</g>`;
    return (
      open(h, r, 0.5) +
      repeat(5, (n) => tree(n * 200 - 30, 560, 100, c('#7FB06A', 0.2), c('#7A5A48', 0.2), r)) +
      rect(-40, 540, 850, 80, c('#EFE6D6')) +
      parasol(96, 600, 1.25, '#F07A5E') +
      parasol(664, 600, 1.25, '#F2B83E') +
      [180, 560]
        .map(
          (x) =>
            shape(`M${x - 60} 596h84l34 -44h14l-36 58h-96Z`, c('#FFFFFF')) +
            stroke(`M${x - 46} 606v16M${x + 24} 606v16`, c('#C4CAD4'), 5),
        )
        .join('') +
      `<linearGradient id="pool" x2="0" y2="1"><stop stop-color="${c('#7FE0E8')}"/><stop offset="1" stop-color="${c('#2FA8CC')}"/></linearGradient>` +
      rect(-40, 632, 850, 450, 'url(#pool)') +
      rect(-40, 618, 850, 16, c('#FFFFFF')) +
      stroke(
        repeat(40, () => {
          const [x, y] = [r(-40, 780), r(660, 1000)];
          return `M${n1(x)} ${n1(y)}q16 -12 32 0t32 0`;
        }),
        '#FFFFFF',
        5,
        'opacity=".5"',
      ) +
      [-1, 1]
        .map((side) => {
          const d = `M${384 + side * 150} 634L${384 + side * 480} 900`;
          return (
            `<path d="${d}" stroke="${c('#E0443C')}" stroke-width="13"/>` +
            `<path d="${d}" stroke="#FFFFFF" stroke-width="13" stroke-dasharray="26 26"/>`
          );
        })
        .join('') +
      stroke(
        'M676 760V590C676 560 712 560 712 590M736 760V590C736 560 772 560 772 590M676 660H736M676 710H736',
        c('#E4EAF0'),
        9,
      )
    );
  },
  beach(h, r) {
    const c = inHour(h);
    const shell = (x, y, n) =>
      n % 3
        ? shape(
            `M${x - 17} ${y}C${x - 20} ${y - 26} ${x + 20} ${y - 26} ${x + 17} ${y}L${x} ${y + 9}Z`,
            c(['#F4C8B8', '#FFFBF2'][n % 2]),
          ) +
          stroke(
            `M${x} ${y + 6}L${x - 9} ${y - 15}M${x} ${y + 6}V${y - 18}M${x} ${y + 6}L${x + 9} ${y - 15}`,
            c('#D89A86'),
            3,
          )
        : shape(
            'M0 -20L6 -6L20 -5L9 4L13 18L0 10L-13 18L-9 4L-20 -5L-6 -6Z',
            c('#F08A5E'),
            `transform="translate(${x} ${y})"`,
          );
    return (
      open(h, r, 0.6) +
      ridge(606, 34, c('#6A8FA0', 0.55), r, 7) +
      water(h, r, 600, '#3F9ABC') +
      shape('M-40 720C120 690 260 730 430 706S700 690 810 716V1080H-40Z', c('#C8B08A')) +
      shape('M-40 736C120 706 260 746 430 722S700 706 810 732V1080H-40Z', c('#F0DAAE')) +
      stroke('M-40 716C120 686 260 726 430 702S700 686 810 712', '#FFFFFF', 15, 'opacity=".85"') +
      stroke('M-40 676C140 656 300 686 480 666S720 656 810 676', '#FFFFFF', 8, 'opacity=".6"') +
      repeat(26, (n) => {
        const x = n < 13 ? n * 13 - 30 : 640 + (n - 13) * 13;
        return stroke(
          `M${x} ${n < 13 ? 800 : 780}q${n1(r(-12, 12))} -50 ${n1(r(-34, 34))} ${n1(r(-130, -70))}`,
          c(n % 2 ? '#B8B070' : '#94A060'),
          5,
        );
      }) +
      [
        [110, 830],
        [190, 800],
        [600, 810],
        [690, 836],
        [40, 850],
      ]
        .map(([x, y], n) => shell(x, y, n))
        .join('') +
      stroke('M180 250q16 -16 28 0q14 -16 30 0M560 210q12 -12 22 0q10 -12 24 0', '#FFFFFF', 5)
    );
  },
  palmBeach: (h, r) => {
    const c = inHour(h);
    return (
      open(h, r, 0.6) +
      water(h, r, 590, '#2FB0B8') +
      shape('M560 596C600 560 700 552 810 560V596Z', c('#6FA07A', 0.35)) +
      shape('M-40 700C160 670 500 690 810 670V1080H-40Z', c('#F4DFB4')) +
      stroke('M-40 700C160 670 500 690 810 670', '#FFFFFF', 12, 'opacity=".7"') +
      palm(c, 30, 800, 600, 0.22) +
      palm(c, 744, 800, 560, -0.2) +
      palm(c, 780, 760, 380, -0.1)
    );
  },
  hammock: (h, r) => {
    const c = inHour(h);
    return (
      SHORES.palmBeach(h, r) +
      stroke('M66 470L120 590M716 470L650 590', c('#E8D8B8'), 8) +
      repeat(5, (n) =>
        stroke(
          `M120 ${590 + n * 10}Q384 ${900 + n * 44} 650 ${590 + n * 10}`,
          c(['#D8503E', '#F2C25E', '#3E8A8A', '#F4ECDA', '#D8503E'][n]),
          30,
        ),
      )
    );
  },
  waterfall: (h, r) => {
    const c = inHour(h);
    const fall = (x, wide, top, low) =>
      rect(x, top, wide, low - top, c('#DDF2F8')) +
      repeat(Math.round(wide / 9), (n) =>
        rect(
          x + n * 9 + r(0, 4),
          top,
          4,
          low - top - r(0, 60),
          c(n % 2 ? '#FFFFFF' : '#9CD0E0'),
          'opacity=".8"',
        ),
      ) +
      repeat(8, () => circle(x + r(-20, wide + 20), low + r(-20, 14), r(22, 48), '#FFFFFF', 'opacity=".4"'));
    return (
      open(h, r, 0.5) +
      shape('M-40 200C60 150 120 190 210 170S420 210 520 160S720 130 810 150V700H-40Z', c('#6E7A72', 0.12)) +
      repeat(16, (n) =>
        rect(n * 52 - 30, r(240, 420), r(14, 34), r(160, 330), c('#56625E', 0.1), 'rx="8" opacity=".6"'),
      ) +
      repeat(20, (n) =>
        circle(n * 44 - 20, 170 + r(-30, 24), r(30, 56), c(pick(r, ['#5E9A58', '#7CB466', '#4A8450']))),
      ) +
      fall(570, 130, 168, 650) +
      fall(90, 66, 190, 650) +
      water(h, r, 640, '#3F9CA4') +
      repeat(12, (n) => {
        const x = n < 6 ? n * 40 - 30 : 560 + (n - 6) * 46;
        return oval(x, 760 + r(-30, 60), r(40, 70), r(24, 44), c(pick(r, ['#7A8480', '#5E6A68', '#93A098'])));
      })
    );
  },
  smallBoat: (h, r) => {
    const c = inHour(h);
    return (
      open(h, r, 0.6) +
      hill(610, 50, c('#8AB07A', 0.35)) +
      repeat(7, (n) => tree(n * 130 - 20, 614, r(80, 130), c('#7FAE6A', 0.22), c('#7A5A48', 0.2), r)) +
      water(h, r, 604, '#5A9A94') +
      BESIDE.smallBoat(h) +
      repeat(8, (n) =>
        oval([60, 90, 130, 100, 660, 690, 720, 640][n], 646 + (n % 3) * 26, 60, 6, '#FFFFFF', 'opacity=".3"'),
      )
    );
  },
  floatingMarket: (h, r) => {
    const c = inHour(h);
    const load = (colors) =>
      repeat(26, (n) =>
        circle(-120 + (n % 9) * 27 + r(-6, 6), -10 - Math.floor(n / 9) * 20, 17, c(pick(r, colors))),
      );
    const seller = (x) =>
      shape(`M${x - 32} 0C${x - 30} -70 ${x + 30} -70 ${x + 32} 0Z`, c('#6E4E86')) +
      circle(x, -74, 17, c('#C99470')) +
      shape(`M${x - 46} -78L${x} -116L${x + 46} -78Z`, c('#E8CF96'));
    return (
      open(h, r, 0.5) +
      repeat(8, (n) => {
        const x = n * 110 - 40;
        return (
          rect(x, 470, 104, 130, c(['#B08A62', '#8FA8A0', '#C49A6A'][n % 3], 0.15)) +
          box(
            [
              [x - 8, 474],
              [x + 52, 420],
              [x + 112, 474],
            ],
            c(['#8A5A44', '#7A6A62'][n % 2], 0.15),
          ) +
          rect(x + 34, 500, 36, 60, glassIn(h, 0.2)) +
          stroke(`M${x + 12} 600v40M${x + 92} 600v40`, c('#5E4634'), 7)
        );
      }) +
      water(h, r, 610, '#7A9A78') +
      longBoat(c, 110, 660, 0.75, '#7A5236', seller(70) + load(['#F2A63D', '#E8C84A'])) +
      longBoat(c, 650, 650, 0.8, '#8A5C3C', seller(-90) + load(['#7FB04E', '#C8443C'])) +
      longBoat(c, 70, 800, 1, '#8A5C3C', load(['#E8506A', '#F2C24E', '#7FB04E'])) +
      longBoat(c, 720, 800, 1, '#7A5236', load(['#F2A63D', '#8A4E9A', '#E8C84A']))
    );
  },
  hotSpring: (h, r) => {
    const c = inHour(h);
    return (
      open(h, r, 0.5) +
      repeat(6, (n) => pine(n * 160 - 20, 500, 280, c('#4E7A62', 0.2))) +
      repeat(24, (n) => rect(n * 36 - 40, 380, 33, 260, c(n % 2 ? '#B08E5E' : '#C4A26E'), 'rx="10"')) +
      stroke('M-40 430H810M-40 560H810', c('#6E4E34'), 10) +
      oval(384, 880, 560, 250, c('#7FC4C4')) +
      oval(384, 900, 500, 220, c('#A0D8D4'), 'opacity=".6"') +
      repeat(18, (n) => {
        const angle = Math.PI * (1 + n / 17);
        const [x, y] = [384 + Math.cos(angle) * 500, 850 + Math.sin(angle) * 220];
        return (
          oval(x, y, r(46, 76), r(34, 54), c(pick(r, ['#8A8C92', '#6E7078', '#A4A49E']))) +
          oval(x - 12, y - 16, 24, 10, '#FFF', 'opacity=".2"')
        );
      }) +
      stoneLantern(c, h, 664, 640) +
      repeat(9, (n) =>
        stroke(
          `M${[60, 130, 200, 560, 620, 690, 740, 100, 650][n]} ${n1(r(700, 800))}c-40 -60 40 -90 0 -150s30 -90 0 -140`,
          '#FFFFFF',
          22,
          'opacity=".32" filter="url(#soft)"',
        ),
      )
    );
  },
  lotusPond: (h, r) => {
    const c = inHour(h);
    return (
      open(h, r, 0.6) +
      hill(600, 70, c('#8DB888', 0.4)) +
      repeat(6, (n) => tree(n * 160 - 20, 610, 110, c('#7FAE6A', 0.3), c('#7A5A48', 0.3), r)) +
      water(h, r, 604, '#6FA8A0') +
      repeat(44, (n) => {
        const t = n / 44;
        const [x, y, s] = [r(-30, 800), 620 + t * t * 400, 0.4 + t];
        return (
          oval(x, y, 70 * s, 22 * s, c(n % 2 ? '#5E9A62' : '#7CB474')) +
          (n % 3 === 0
            ? stroke(`M${n1(x)} ${n1(y)}v${n1(-110 * s)}`, c('#5E8A52'), 5) +
              `<g transform="translate(${n1(x)} ${n1(y - 120 * s)}) scale(${s.toFixed(2)})">${repeat(5, (k) => `<path transform="rotate(${k * 34 - 68})" d="M0 14C-22 -8 -14 -44 0 -58C14 -44 22 -8 0 14Z" fill="${c(k % 2 ? '#F6A8C0' : '#F07FA4')}"/>`)}</g>`
            : '')
        );
      })
    );
  },
};

/** As they stand in gardens. */
const stoneLantern = (c, h, x, y) =>
  rect(x - 14, y - 90, 28, 110, c('#9A9C9E')) +
  rect(x - 34, y - 150, 68, 56, c('#A8AAA8')) +
  rect(x - 16, y - 138, 32, 34, h.dark > 0.2 ? '#FFD58A' : c('#5E6468')) +
  shape(
    `M${x - 62} ${y - 146}Q${x} ${y - 170} ${x - 8} ${y - 200}H${x + 8}Q${x} ${y - 170} ${x + 62} ${y - 146}Z`,
    c('#84888A'),
  );
