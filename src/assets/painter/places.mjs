// Where people are. Lines run together in the distance, far things take the colour of the air, and lamps burn when it is dark.
import { lit } from './light.mjs';
import { BESIDE, HOUSEHOLD, USUALLY } from './beside.mjs';
import { LANDS } from './lands.mjs';
import { MONUMENTS } from './monuments.mjs';
import { darker, mix, repeat } from './pen.mjs';
import { OUTINGS } from './outings.mjs';
import { ROOMS } from './rooms.mjs';
import {
  alley,
  books,
  box,
  bulb,
  circle,
  dots,
  fieldOf,
  flower,
  GLASS,
  ground,
  halo,
  heavens,
  hill,
  interior,
  jars,
  lantern,
  n1,
  oval,
  pane,
  peak,
  pick,
  pine,
  plant,
  rect,
  ridge,
  row,
  shape,
  sky,
  skyline,
  stroke,
  table,
  tree,
  water,
  windowIn,
} from './scenery.mjs';
import { GROUNDS, SHOPS } from './shops.mjs';
import { SHORES } from './shores.mjs';
import { STREETS } from './streets.mjs';
import { VILLAGES } from './villages.mjs';
import { WORKS } from './works.mjs';
import { WORLDS } from './worlds.mjs';

/** The inside of a mountain. */
const rocks = (r) =>
  rect(-40, -40, 850, 1110, '#2E2628') +
  oval(390, 540, 400, 470, '#4A3E3C') +
  oval(400, 560, 290, 370, '#5E504A') +
  oval(420, 580, 170, 250, '#3A302E') +
  repeat(9, (n) => shape(`M${n * 96 - 30} -40 h90 l-44 ${n1(r(120, 300))}Z`, '#241E20')) +
  repeat(13, () => {
    const [x, y, s] = [r(-20, 790), r(780, 1000), r(40, 110)];
    return shape(
      `M${n1(x - s)} ${n1(y + s)}L${n1(x - s * 0.6)} ${n1(y)}L${n1(x + s * 0.2)} ${n1(y - s * 0.3)}L${n1(x + s)} ${n1(y + s)}Z`,
      pick(r, ['#3E3432', '#54463F', '#6A584C']),
    );
  });

/** Each place at any hour `h`, with `r` for what is different each time. */
export const PLACES = {
  street: (h, r, more) => alley(h, r, { walls: ['#E9B08A', '#F1D5A2', '#A9C6BA', '#DE9A86'], ...more }),
  oldtown: (h, r, more) =>
    alley(h, r, { walls: ['#8A5A3C', '#A8744E', '#7A4E38', '#B98257'], old: true, ...more }) +
    repeat(5, (n) =>
      lantern(
        90 + n * 150,
        170 + (n % 2) * 60 + Math.abs(n - 2) * -20,
        0.8 - Math.abs(n - 2) * -0.05,
        '#D8483C',
        h.dark > 0.2,
      ),
    ),
  neon: (h, r, more) =>
    alley({ ...h, ...NIGHT_AIR }, r, {
      walls: ['#2E2A5A', '#3A2C66', '#262C5A', '#44306A'],
      signs: ['#FF4FA0', '#3FE0F0', '#B46CFF', '#FFE14F'],
      ...more,
    }) +
    repeat(6, (n) =>
      rect(
        [60, 150, 600, 690, 230, 520][n],
        [150, 330, 120, 300, 380, 360][n],
        [54, 34, 60, 34, 22, 24][n],
        [230, 150, 200, 170, 110, 120][n],
        pick(r, ['#FF4FA0', '#3FE0F0', '#B46CFF']),
        'rx="8" opacity=".75"',
      ),
    ),
  city: (h, r) => sky(h, 0.7) + heavens(h, r) + skyline(h, r),
  rooftop: (h, r) =>
    sky(h, 0.7) +
    heavens(h, r) +
    skyline(h, r, 420, 620) +
    rect(-40, 760, 850, 330, lit(h, '#8A8694')) +
    rect(-40, 640, 850, 10, lit(h, '#3E4258')) +
    repeat(18, (n) => rect(n * 46 - 20, 640, 6, 130, lit(h, '#3E4258'))),
  sea: (h, r) =>
    sky(h, 0.6) +
    heavens(h, r) +
    ridge(612, 60, lit(h, '#6A8FA0', 0.55), r, 7) +
    water(h, r, 604, '#3F93B8') +
    (h.isWide
      ? shape('M300 1080 C330 760 520 690 810 660 V1080Z', lit(h, '#F0D9AE')) +
        stroke('M300 1080 C326 756 518 686 810 656', '#FFFFFF', 12, 'opacity=".6"')
      : shape('M-40 900 C160 830 420 880 810 960 V1080 H-40Z', lit(h, '#F0D9AE')) +
        stroke('M-40 896 C160 826 420 876 810 956', '#FFFFFF', 12, 'opacity=".6"')),
  lake: (h, r) =>
    sky(h, 0.6) +
    heavens(h, r) +
    peak(180, 610, 260, 300, lit(h, '#6E93A8', 0.4), lit(h, '#FFFFFF', 0.1), lit(h, '#3E5A78', 0.4)) +
    peak(560, 610, 300, 240, lit(h, '#6E93A8', 0.45), lit(h, '#FFFFFF', 0.1), lit(h, '#3E5A78', 0.4)) +
    repeat(26, (n) => pine(n * 32 - 20, 625, r(50, 90), lit(h, '#3E6E58', 0.2))) +
    water(h, r, 622, '#4E9AA8'),
  harbour: (h, r) =>
    sky(h, 0.6) +
    heavens(h, r) +
    repeat(9, (n) => {
      const [x, y, c] = [
        n * 94 - 30,
        r(430, 520),
        lit(h, ['#E9A36B', '#F3D9A4', '#C9685B', '#8FB0A9', '#F0E4D2'][n % 5], 0.15),
      ];
      return (
        rect(x, y, 92, 200, c) +
        box(
          [
            [x - 4, y],
            [x + 46, y - 40],
            [x + 96, y],
          ],
          lit(h, '#8E4A3E', 0.15),
        ) +
        repeat(6, (k) =>
          rect(
            x + 14 + (k % 3) * 25,
            y + 24 + Math.floor(k / 3) * 50,
            14,
            24,
            h.dark > 0.2 ? '#FFD58A' : '#5E7E8E',
          ),
        )
      );
    }) +
    water(h, r, 620, '#3F86A8') +
    repeat(
      3,
      (n) =>
        `<g transform="translate(${80 + n * 290} ${690 + (n % 2) * 30}) scale(1.1)">${shape('M-80 0 H80 L56 40 H-60Z', lit(h, ['#F4F0E6', '#C34A43', '#2E5E86'][n]))}${rect(-3, -170, 6, 170, lit(h, '#6E4B35'))}${shape('M6 -160 L70 -20 H6Z', lit(h, '#FFF9EE'))}${shape('M-6 -140 L-56 -20 H-6Z', lit(h, '#F3E6D0'))}</g>`,
    ),
  mountains: (h, r) =>
    sky(h, 0.65) +
    heavens(h, r) +
    repeat(4, (n) =>
      peak(
        n * 240 + r(-40, 40),
        640,
        r(190, 260),
        r(220, 380),
        lit(h, '#7F9FB4', 0.5),
        lit(h, '#FFFFFF', 0.14),
        lit(h, '#46628A', 0.4),
      ),
    ) +
    repeat(3, (n) =>
      peak(
        n * 330 + 60 + r(-40, 40),
        700,
        r(220, 280),
        r(150, 230),
        lit(h, '#5E7F92', 0.22),
        '',
        lit(h, '#38506A', 0.2),
      ),
    ) +
    repeat(30, (n) => pine(n * 28 - 20, r(700, 730), r(50, 100), lit(h, '#3E6A56', 0.12))) +
    hill(750, 50, lit(h, '#6E9A5E')),
  forest: (h, r) =>
    sky(h, 0.7) +
    repeat(14, (n) => rect(n * 60 - 20 + r(-14, 14), -40, r(12, 22), 760, lit(h, '#7E9A84', 0.6))) +
    repeat(20, () =>
      circle(r(-20, 790), r(-20, 280), r(60, 120), lit(h, '#9CC48A', r(0.3, 0.55)), 'opacity=".8"'),
    ) +
    (h.dark > 0.5
      ? repeat(26, () => circle(r(0, 768), r(300, 800), r(2, 5), '#F4F6A0', 'opacity=".9"'))
      : repeat(5, (n) =>
          box(
            [
              [100 + n * 130, -40],
              [180 + n * 130, -40],
              [40 + n * 150, 900],
              [-80 + n * 150, 900],
            ],
            '#FFF6CC',
            'opacity=".2"',
          ),
        )) +
    repeat(7, (n) => {
      const [x, w] = [n * 130 - 40 + r(-30, 30), r(30, 52)];
      return (
        shape(
          `M${n1(x)} -40 C${n1(x + 8)} 300 ${n1(x - 4)} 560 ${n1(x - 20)} 860 H${n1(x + w + 22)} C${n1(x + w + 4)} 560 ${n1(x + w + 10)} 300 ${n1(x + w)} -40Z`,
          lit(h, '#5E4A3E', 0.12),
        ) + rect(x + w * 0.1, -40, w * 0.24, 860, '#FFF4D0', 'opacity=".14"')
      );
    }) +
    hill(800, 60, lit(h, '#5E8A4E')) +
    repeat(30, () =>
      circle(r(-20, 790), r(820, 1040), r(26, 60), lit(h, pick(r, ['#5E8A4E', '#4A7A48', '#7FA65E']))),
    ),
  bamboo: (h, r) =>
    sky(h, 0.7) +
    repeat(26, (n) => {
      const [x, w, c] = [n * 31 - 16 + r(-10, 10), r(9, 24), lit(h, '#6FA05A', r(0, 0.5))];
      return (
        rect(x, -40, w, 1110, c) +
        rect(x + w * 0.2, -40, w * 0.2, 1110, '#FFF', 'opacity=".24"') +
        repeat(7, (k) => rect(x - 2, k * 150 + r(0, 60), w + 4, 6, mix(c, '#2F5E35', 0.4)))
      );
    }) +
    repeat(60, () =>
      shape(
        'M0 0 C16 -14 50 -14 76 0 C50 12 16 12 0 0Z',
        lit(h, pick(r, ['#6FA05A', '#8CBF62', '#4E8A4E']), 0.1),
        `transform="translate(${n1(r(-20, 760))} ${n1(r(-10, 360))}) rotate(${n1(r(20, 160))})"`,
      ),
    ),
  park: (h, r) =>
    sky(h, 0.62) +
    heavens(h, r) +
    hill(640, 70, lit(h, '#A8C98A', 0.3)) +
    repeat(6, (n) =>
      tree(n * 150 + r(-30, 30), 660, r(80, 120), lit(h, '#7FAE6A', 0.28), lit(h, '#7A5A48', 0.2), r),
    ) +
    hill(720, 50, lit(h, '#8CBA6A'), 60) +
    shape('M330 700 C380 780 260 880 120 1080 H620 C560 900 470 800 440 704Z', lit(h, '#E6D3AE')) +
    tree(40, 840, 260, lit(h, '#6B9E58'), lit(h, '#6E4E3E'), r) +
    tree(740, 820, 230, lit(h, '#78AA60'), lit(h, '#6E4E3E'), r) +
    (h.dark > 0.2 ? bulb(560, 430, 20) + rect(556, 440, 8, 320, '#2A2A40') : ''),
  blossoms: (h, r) =>
    sky(h, 0.62) +
    heavens(h, r) +
    hill(700, 50, lit(h, '#A9CB8E', 0.15)) +
    repeat(5, (n) => tree(n * 180 + 20, 700, 130, lit(h, '#F9CBD8', 0.3), lit(h, '#8A6058', 0.2), r)) +
    shape(
      'M-40 1080 C20 800 0 600 90 420 C130 330 210 280 300 250 C210 300 150 360 130 440 C90 600 110 800 120 1080Z',
      lit(h, '#6E4A44'),
    ) +
    repeat(90, () => {
      const [x, y] = [r(-40, 800), r(-40, 330)];
      return circle(
        x,
        y,
        r(20, 58),
        lit(h, pick(r, ['#F7B0C4', '#FBD0DC', '#FFE9EF', '#F294B0'])),
        'opacity=".88"',
      );
    }) +
    repeat(40, () => flower(r(0, 768), r(20, 380), r(0.5, 1), lit(h, '#FFF1F5'))),
  garden: (h, r) =>
    sky(h, 0.6) +
    heavens(h, r) +
    repeat(5, (n) =>
      tree(n * 190 - 10, 640, r(100, 150), lit(h, '#7FAE6A', 0.25), lit(h, '#7A5A48', 0.2), r),
    ) +
    shape(
      'M470 640 V430 C470 330 640 330 640 430 V640 H620 V436 C620 356 490 356 490 436 V640Z',
      lit(h, '#F6EFE2', 0.1),
    ) +
    hill(690, 40, lit(h, '#7FAE62')) +
    repeat(40, () =>
      circle(r(-20, 790), r(700, 1040), r(26, 58), lit(h, pick(r, ['#6FA25C', '#5B8E50', '#8CBA6A']))),
    ) +
    fieldOf(
      r,
      70,
      660,
      ['#F07C8C', '#FFC65C', '#FFFFFF', '#B98AD6', '#F4A0C0'].map((c) => lit(h, c)),
    ),
  /** Of Mexico: graves full of candles and marigolds. */
  dayOfDead: (h, r) =>
    PLACES.graveyard({ ...h, ...(h.dark ? {} : { dark: 0.3, shadow: '#3E2A5A' }) }, r) +
    halo(384, 800, 460, '#FFA84E', 0.5) +
    fieldOf(
      r,
      90,
      690,
      ['#FF9A2E', '#FFB53E', '#F27A1E'].map((c) => lit({ ...h, dark: h.dark * 0.4 }, c)),
      0.9,
    ) +
    repeat(13, (n) => {
      const [x, y] = [30 + n * 60, 650 + (n % 3) * 46];
      return `${halo(x, y - 54, 62, '#FFD27A', 0.75)}${rect(x - 9, y - 40, 18, 52, '#FBF3E0', 'rx="4"')}${shape(`M${x} ${y - 72}q12 18 0 30q-12 -12 0 -30Z`, '#FFE9A0')}`;
    }),
  /** Of whom one knows under which sky they are, and not where. */
  sky: (h, r) =>
    sky(h, 0.86) +
    heavens(h, r) +
    ridge(760, 60, lit(h, '#8FA8B8', 0.6), r) +
    hill(830, 50, lit(h, '#7E9AA0', 0.4), 60),
  meadow: (h, r) =>
    sky(h, 0.62) +
    heavens(h, r) +
    hill(600, 100, lit(h, '#A9CB8E', 0.45)) +
    hill(660, 90, lit(h, '#8FBE74', 0.2), 120) +
    hill(740, 60, lit(h, '#7FB05E')) +
    fieldOf(
      r,
      60,
      720,
      ['#FFD45C', '#FFFFFF', '#F08A8A', '#9C8AE0'].map((c) => lit(h, c)),
      0.8,
    ),
  sunflowers: (h, r) =>
    sky(h, 0.62) +
    heavens(h, r) +
    hill(640, 40, lit(h, '#B9BE5A', 0.2)) +
    repeat(90, (n) => {
      const t = n / 90;
      const s = 0.3 + t * 1.3;
      return `<g transform="translate(${n1(r(-20, 790))} ${n1(600 + t * t * 420)}) scale(${s.toFixed(2)})"><rect x="-3" width="6" height="200" fill="${lit(h, '#5E8E48')}"/><circle r="26" fill="none" stroke="${lit(h, '#F7C02E')}" stroke-width="26" stroke-dasharray="11 2.6"/><circle r="15" fill="${lit(h, '#5E3A24')}"/></g>`;
    }),
  field: (h, r) =>
    sky(h, 0.62) +
    heavens(h, r) +
    ridge(600, 60, lit(h, '#7F9A8A', 0.45), r) +
    repeat(9, (n) => {
      const y = 580 + n * 60;
      return shape(
        `M-40 ${y} C160 ${y - 50 + n * 5} 300 ${y + 30} 460 ${y - 8} S720 ${y - 50} 810 ${y - 16} V1080 H-40Z`,
        lit(h, n % 2 ? '#8CB85E' : '#BCD67A', Math.max(0, 0.4 - n * 0.06)),
      );
    }),
  snow: (h, r) =>
    sky(h, 0.62) +
    heavens(h, r) +
    peak(200, 640, 280, 300, lit(h, '#9FB8D0', 0.5), lit(h, '#FFFFFF', 0.1), lit(h, '#6E86A8', 0.4)) +
    peak(600, 640, 260, 240, lit(h, '#9FB8D0', 0.5), lit(h, '#FFFFFF', 0.1), lit(h, '#6E86A8', 0.4)) +
    repeat(16, (n) =>
      pine(n * 54 - 20, r(640, 700), r(90, 150), lit(h, '#4E7C84', 0.25), lit(h, '#FFFFFF', 0.06)),
    ) +
    hill(740, 50, lit(h, '#F6F9FD')) +
    repeat(4, (n) => pine([20, 120, 660, 770][n], 880, r(260, 340), lit(h, '#3E6A72'), lit(h, '#FFFFFF'))) +
    hill(900, 40, lit(h, '#FFFFFF'), 90),
  desert: (h, r) =>
    sky(h, 0.62) +
    heavens(h, r) +
    ridge(600, 120, lit(h, '#C98A6A', 0.4), r, 6) +
    shape('M-40 640 C120 520 240 660 400 590 S700 560 810 640 V1080 H-40Z', lit(h, '#E0A468', 0.12)) +
    shape('M-40 760 C200 640 300 800 500 740 S760 700 810 760 V1080 H-40Z', lit(h, '#D08A52')) +
    shape('M160 720 C260 740 300 800 500 740 C420 800 300 820 160 720Z', '#7A3A2E', 'opacity=".3"'),
  market: (h, r) =>
    sky(h, 0.5) +
    heavens(h, r) +
    repeat(9, (n) =>
      rect(n * 96 - 30, r(260, 380), 92, 600, lit(h, ['#C98A6A', '#8A6E86', '#A88A5E'][n % 3], 0.3)),
    ) +
    [-1, 1]
      .flatMap((side) =>
        [2, 1, 0].map((n) => {
          const [f, t] = [n * 0.3, n * 0.3 + 0.27];
          const c = lit(h, ['#D8483C', '#3E8A8A', '#E0A33C'][n]);
          return (
            pane(side, f, t, 520, 1000, lit(h, '#6E4634')) +
            pane(side, f, t, 560, 720, h.dark > 0.2 ? '#FFC878' : lit(h, '#F3DDB8')) +
            pane(side, f - 0.01, t + 0.01, 400, 520, c) +
            repeat(3, (k) =>
              pane(side, f + 0.03 + k * 0.08, f + 0.07 + k * 0.08, 400, 520, '#FFF6E6', 'opacity=".75"'),
            )
          );
        }),
      )
      .join('') +
    ground(lit(h, '#A8927E')) +
    repeat(
      2,
      (k) =>
        stroke(
          `M-20 ${130 + k * 90} C200 ${250 + k * 90} 560 ${250 + k * 90} 800 ${120 + k * 90}`,
          '#2A1830',
          4,
        ) +
        repeat(8, (n) =>
          lantern(
            20 + n * 104,
            178 + k * 90 + Math.sin((n / 7) * Math.PI) * 66,
            0.62,
            pick(r, ['#E4503C', '#F2A93C', '#F6E8D0']),
            h.dark > 0.2,
          ),
        ),
    ),
  shrine: (h, r) =>
    sky(h, 0.62) +
    heavens(h, r) +
    repeat(12, (n) => pine(n * 74 - 20, r(660, 700), r(190, 280), lit(h, '#4E7A62', 0.4))) +
    shape('M250 560 H520 L560 500 C480 480 290 480 210 500Z', lit(h, '#4A4E62', 0.2)) +
    rect(262, 560, 246, 130, lit(h, '#F1E4CE', 0.2)) +
    repeat(5, (n) => rect(262 + n * 58, 560, 14, 130, lit(h, '#B5382E', 0.15))) +
    hill(690, 10, lit(h, '#C4BBA8')) +
    rect(96, 250, 44, 640, lit(h, '#CF4030')) +
    rect(628, 250, 44, 640, lit(h, '#CF4030')) +
    rect(70, 330, 628, 34, lit(h, '#CF4030')) +
    shape('M20 206 C200 240 568 240 748 206 L736 262 C560 282 208 282 32 262Z', lit(h, '#CF4030')) +
    shape('M10 190 C200 226 568 226 758 190 L750 216 C560 246 208 246 18 216Z', lit(h, '#2E2A38')) +
    rect(92, 850, 52, 60, lit(h, '#2E2A38')) +
    rect(624, 850, 52, 60, lit(h, '#2E2A38')) +
    lantern(210, 440, 0.7, '#F6E8D0', h.dark > 0.2) +
    lantern(558, 440, 0.7, '#F6E8D0', h.dark > 0.2),
  castle: (h, r) =>
    sky(h, 0.62) +
    heavens(h, r) +
    ridge(640, 120, lit(h, '#7F93A8', 0.5), r) +
    [
      [60, 330, 110],
      [190, 200, 92],
      [560, 250, 104],
      [690, 380, 110],
      [450, 380, 76],
      [310, 420, 80],
    ]
      .map(([x, y, w], n) => {
        const c = lit(h, '#A9A2B4', 0.25 - n * 0.03);
        return (
          rect(x - w / 2, y, w, 800, c) +
          rect(x - w / 2, y, w * 0.26, 800, '#FFF', 'opacity=".16"') +
          rect(x + w * 0.2, y, w * 0.3, 800, '#1A1030', 'opacity=".16"') +
          shape(`M${x - w * 0.66} ${y} L${x} ${y - w * 1.5} L${x + w * 0.66} ${y}Z`, lit(h, '#4E5A8A', 0.2)) +
          stroke(`M${x} ${y - w * 1.5} v-34`, lit(h, '#4A3A44'), 4) +
          shape(`M${x + 2} ${y - w * 1.5 - 34} l40 12 l-40 14Z`, lit(h, '#C8443C')) +
          repeat(4, (k) =>
            rect(x - 9, y + 44 + k * 96, 18, 42, h.dark > 0.2 ? '#FFD98A' : '#3E3A56', 'rx="9"'),
          )
        );
      })
      .join('') +
    rect(-40, 640, 850, 440, lit(h, '#8E8798')) +
    repeat(11, (n) => rect(n * 78 - 30, 606, 44, 36, lit(h, '#8E8798'))) +
    repeat(40, () =>
      rect(r(-20, 760), 660 + Math.floor(r(0, 13)) * 32, r(40, 80), 3, '#2A1E3A', 'opacity=".2"'),
    ),
  ruins: (h, r) =>
    sky(h, 0.62) +
    heavens(h, r) +
    ridge(640, 140, lit(h, '#7F8FA0', 0.5), r) +
    [30, 170, 610, 740]
      .map((x, n) => {
        const [y, w] = [[150, 330, 250, 90][n], 84];
        const c = lit(h, '#B8AA98', n % 2 ? 0.2 : 0);
        return (
          rect(x - w / 2, y, w, 800, c) +
          repeat(4, (k) => rect(x - w / 2 + 8 + k * 20, y + 30, 6, 760, '#3A2A40', 'opacity=".2"')) +
          rect(x - w * 0.64, y - 6, w * 1.28, 34, mix(c, '#FFF6E0', 0.2))
        );
      })
      .join('') +
    shape('M120 330 C120 200 330 200 330 330 H290 C290 250 160 250 160 330Z', lit(h, '#B8AA98', 0.2)) +
    hill(800, 60, lit(h, '#7E8A62')) +
    repeat(16, () => circle(r(-20, 790), r(820, 1000), r(26, 60), lit(h, pick(r, ['#6E8A52', '#8A9A6A'])))) +
    repeat(14, () => circle(r(60, 720), r(260, 700), r(2, 6), '#9FE8FF', 'opacity=".7"')),
  // Bare rock, and the light of a fire.
  cave: (h, r) => rocks(r) + halo(90, 900, 520, '#FF9A3E', 0.6) + halo(690, 960, 380, '#FFB45E', 0.4),
  treasureCave: (h, r) =>
    rocks(r) +
    halo(384, 800, 600, '#FFCB5E', 0.6) +
    [
      [90, 760, 250, '#C8902A'],
      [690, 730, 270, '#D8A033'],
      [384, 860, 460, '#E8B43E'],
    ]
      .map(([x, y, w, color]) =>
        shape(
          `M${x - w} 1080C${x - w * 0.6} ${y + 40} ${x - 60} ${y - 60} ${x} ${y - 60}S${x + w * 0.6} ${y + 40} ${x + w} 1080Z`,
          color,
        ),
      )
      .join('') +
    repeat(90, () => {
      const [x, y] = [r(-20, 790), r(730, 1060)];
      return oval(
        x,
        y,
        19,
        10,
        pick(r, ['#F8D060', '#FFE490', '#D89A2E', '#F2C24E']),
        'stroke="#A87420" stroke-width="2"',
      );
    }) +
    repeat(14, () => {
      const [x, y] = [r(0, 768), r(740, 980)];
      return shape(
        `M${n1(x)} ${n1(y)}l14 -17h20l14 17l-24 26Z`,
        pick(r, ['#E0405E', '#3EA8D8', '#4EC07E', '#F4F0FF']),
      );
    }),
  crystalCave: (h, r) =>
    rect(-40, -40, 850, 1110, '#2E2740') +
    oval(390, 520, 330, 400, '#4A3E66') +
    oval(400, 540, 230, 310, '#6A5A92') +
    oval(410, 560, 130, 200, '#A8C8E8', 'opacity=".8"') +
    repeat(9, (n) => shape(`M${n * 96 - 30} -40 h90 l-44 ${n1(r(150, 330))}Z`, '#221C34')) +
    repeat(16, () => {
      const [x, y, s] = [r(0, 768), r(620, 980), r(24, 64)];
      const c = pick(r, ['#7FE0F0', '#B79CFF', '#F09CD8']);
      return (
        circle(x, y, s * 1.6, c, 'opacity=".16"') +
        shape(
          `M${n1(x)} ${n1(y)} l${n1(-s * 0.3)} ${n1(-s)} l${n1(s * 0.3)} ${n1(-s * 0.7)} l${n1(s * 0.3)} ${n1(s * 0.7)}Z`,
          c,
        ) +
        shape(
          `M${n1(x)} ${n1(y)} l${n1(-s * 0.3)} ${n1(-s)} l${n1(s * 0.3)} ${n1(-s * 0.7)}Z`,
          '#FFF',
          'opacity=".4"',
        )
      );
    }),
  space: (h, r) =>
    rect(-40, -40, 850, 1110, '#0B0A24') +
    repeat(5, () =>
      oval(
        r(0, 768),
        r(0, 900),
        r(200, 380),
        r(120, 220),
        pick(r, ['#3A2A8A', '#7A2A7E', '#1E4A8E']),
        'opacity=".34" filter="url(#soft)"',
      ),
    ) +
    ['#FFFFFF', '#FFE9C0', '#BFE0FF']
      .map((star, n) => dots(r, 44, [0, 768], [0, 1024], 2 + n * 1.6, star, 'opacity=".85"'))
      .join('') +
    `<g transform="translate(610 240)"><circle r="120" fill="#D98A5E"/><path d="M-118 -20 C-40 -50 60 10 119 -16 M-112 40 C-30 10 40 70 112 36" stroke="#F3BE8E" stroke-width="20" fill="none"/><circle r="120" cx="36" cy="24" fill="#1A1030" opacity=".34"/><ellipse rx="200" ry="34" transform="rotate(-18)" fill="none" stroke="#F0D9B8" stroke-width="12" opacity=".8"/></g>`,
  bridge: (h, r) => {
    const glow = ['#5FD6E8', '#8C9CFF', '#FFB86E'];
    return (
      rect(-40, -40, 850, 1110, '#1A2138') +
      `<clipPath id="view"><path d="M70 90 H698 L740 480 H28Z"/></clipPath><g clip-path="url(#view)">${PLACES.space(h, r)}</g>` +
      stroke('M70 90 H698 L740 480 H28Z', '#4A5878', 20) +
      stroke('M384 90 V480 M226 90 L190 480 M542 90 L578 480', '#4A5878', 12) +
      box(
        [
          [-40, 600],
          [200, 540],
          [568, 540],
          [810, 600],
          [810, 1080],
          [-40, 1080],
        ],
        '#2A3450',
      ) +
      repeat(30, () => {
        const [x, y] = [r(0, 740), r(580, 780)];
        return rect(x, y, r(14, 60), 9, pick(r, glow), `opacity="${r(0.5, 1).toFixed(2)}" rx="4"`);
      }) +
      [120, 640]
        .map(
          (x) =>
            rect(x - 80, 500, 160, 100, '#10182E', 'rx="10"') +
            stroke(`M${x - 64} 560 l26 -30 l30 20 l30 -34 l34 24`, '#5FD6E8', 5),
        )
        .join('')
    );
  },
  deck: (h, r) =>
    sky(h, 0.6) +
    heavens(h, r) +
    water(h, r, 600, '#2F7FA4') +
    [110, 660]
      .map(
        (x) =>
          rect(x - 10, -40, 20, 1000, lit(h, '#6E4634')) +
          repeat(3, (k) => {
            const [y, w] = [20 + k * 170, 120 + k * 22];
            return (
              shape(
                `M${x - w} ${y} H${x + w} C${x + w + 30} ${y + 60} ${x + w + 20} ${y + 110} ${x + w - 8} ${y + 146} H${x - w + 8} C${x - w - 20} ${y + 110} ${x - w - 30} ${y + 60} ${x - w} ${y}Z`,
                lit(h, '#F6ECD6'),
              ) +
              shape(
                `M${x} ${y} H${x + w} C${x + w + 30} ${y + 60} ${x + w + 20} ${y + 110} ${x + w - 8} ${y + 146} H${x}Z`,
                '#3A2440',
                'opacity=".14"',
              )
            );
          }),
      )
      .join('') +
    stroke('M110 0 L-40 620 M110 0 L384 700 M660 0 L384 700 M660 0 L810 620', lit(h, '#4A342C'), 4) +
    rect(-40, 700, 850, 22, lit(h, '#8A5A3C')) +
    repeat(14, (n) => rect(n * 62 - 20, 720, 16, 90, lit(h, '#8A5A3C'))) +
    rect(-40, 806, 850, 280, lit(h, '#A8744E')) +
    repeat(8, (n) =>
      stroke(`M${384 + (n - 3.5) * 70} 806 L${384 + (n - 3.5) * 210} 1080`, lit(h, '#5E3A2A'), 4),
    ) +
    `<g transform="translate(600 800)" fill="none" stroke="${lit(h, '#6E4634')}" stroke-width="12"><circle r="80"/><circle r="18"/>${repeat(8, (k) => `<path transform="rotate(${k * 45})" d="M0 -18 V-104"/>`)}</g>`,
  vineyard: (h, r) =>
    sky(h, 0.62) +
    heavens(h, r) +
    hill(620, 90, lit(h, '#A9C08E', 0.4)) +
    hill(680, 60, lit(h, '#9AB070', 0.2), 90) +
    repeat(7, (n) => {
      const [y, s] = [650 + n * n * 9, 0.4 + n * 0.18];
      return (
        rect(-40, y + 40 * s, 850, 70 * s, lit(h, '#A8845A', 0.1)) +
        repeat(Math.ceil(13 / s), (k) => {
          const x = k * 62 * s - 30 + (n % 2) * 30;
          return (
            rect(x - 3 * s, y - 20 * s, 7 * s, 80 * s, lit(h, '#6E4E3A')) +
            circle(x, y - 10 * s, 36 * s, lit(h, k % 2 ? '#6E9A4A' : '#86AC58')) +
            [-12, 0, 12]
              .map((d) => circle(x + d * s, y + (14 - Math.abs(d) / 3) * s, 8 * s, lit(h, '#5E3A7A')))
              .join('')
          );
        })
      );
    }),
  cabin: (h, r) =>
    sky(h, 0.62) +
    heavens(h, r) +
    repeat(16, (n) => pine(n * 54 - 20, r(650, 700), r(150, 250), lit(h, '#3E6A56', 0.3))) +
    hill(720, 40, lit(h, '#7A9A62')) +
    box(
      [
        [440, 470],
        [760, 470],
        [760, 760],
        [440, 760],
      ],
      lit(h, '#8A5A3C'),
    ) +
    repeat(8, (n) => rect(436, 478 + n * 36, 328, 26, lit(h, n % 2 ? '#9A6844' : '#8A5A3C'), 'rx="12"')) +
    box(
      [
        [400, 480],
        [600, 330],
        [800, 480],
      ],
      lit(h, '#5E3A34'),
    ) +
    rect(680, 340, 40, 80, lit(h, '#8E8798')) +
    rect(480, 560, 90, 84, h.dark > 0.2 ? '#FFD58A' : lit(h, '#BFD8E4')) +
    rect(640, 560, 76, 200, lit(h, '#5E3A2A')) +
    stroke('M525 560V644M480 602H570', lit(h, '#5E3A2A'), 7) +
    (h.dark > 0.2 ? halo(525, 600, 170, '#FFC070', 0.5) : ''),
  church: (h, r) => {
    const glass = ['#E0605E', '#F2C65E', '#5AA8D8', '#7FBF7A', '#A48BE0'];
    return (
      rect(-40, -40, 850, 1110, mix('#B9B0C4', h.shadow, h.dark * 0.5)) +
      [130, 384, 638]
        .map(
          (x) =>
            shape(
              `M${x - 80} 560V250C${x - 80} 150 ${x - 20} 100 ${x} 76C${x + 20} 100 ${x + 80} 150 ${x + 80} 250V560Z`,
              '#5E5468',
            ) +
            `<clipPath id="glass${x}"><path d="M${x - 68} 548V250C${x - 68} 160 ${x - 16} 112 ${x} 94C${x + 16} 112 ${x + 68} 160 ${x + 68} 250V548Z"/></clipPath><g clip-path="url(#glass${x})">${repeat(40, (n) => rect(x - 70 + (n % 5) * 28, 90 + Math.floor(n / 5) * 58, 26, 56, pick(r, glass), `opacity="${h.dark > 0.5 ? 0.6 : 0.95}"`))}</g>`,
        )
        .join('') +
      repeat(
        2,
        (n) =>
          rect(n * 600 + 20, -40, 90, 1110, mix('#D9D2DE', h.shadow, h.dark * 0.4)) +
          rect(n * 600 + 20, -40, 24, 1110, '#FFF', 'opacity=".2"'),
      ) +
      rect(-40, 760, 850, 320, '#6E5A52') +
      repeat(
        5,
        (n) =>
          rect(-40, 720 + n * 70, 300 - n * 20, 40, '#8A5A3C') +
          rect(508 + n * 20, 720 + n * 70, 320, 40, '#8A5A3C'),
      ) +
      bulb(250, 640, 12) +
      bulb(520, 640, 12)
    );
  },
  graveyard: (h, r) =>
    sky(h, 0.62) +
    heavens(h, r) +
    hill(680, 70, lit(h, '#6E8A6A', 0.2)) +
    [
      [90, 640],
      [250, 600],
      [540, 610],
      [690, 650],
    ]
      .map(([x, y], n) => {
        const c = lit(h, '#A8A6B4', 0.15);
        return (
          shape(
            `M${x - 50} ${y + 160}V${y + 20}C${x - 50} ${y - 40} ${x + 50} ${y - 40} ${x + 50} ${y + 20}V${y + 160}Z`,
            c,
          ) +
          (n % 2
            ? stroke(`M${x} ${y}v70M${x - 22} ${y + 24}h44`, mix(c, '#3A3448', 0.5), 9)
            : stroke(
                `M${x - 26} ${y + 30}h52M${x - 26} ${y + 52}h52M${x - 26} ${y + 74}h34`,
                mix(c, '#3A3448', 0.4),
                5,
              ))
        );
      })
      .join('') +
    stroke(
      'M-30 760C60 640 40 480 90 330M70 420C120 380 150 340 160 280M54 520C0 460 -10 420 -20 380M88 360C70 320 64 280 70 240',
      lit(h, '#3A3040'),
      20,
    ) +
    hill(800, 40, lit(h, '#5E7A56')) +
    oval(384, 800, 420, 40, '#E4E8F4', 'opacity=".24" filter="url(#drape)"'),
  underwater: (h, r) =>
    `<linearGradient id="sky" x2="0" y2="1"><stop stop-color="#7FD8E8"/><stop offset=".5" stop-color="#2F8AB4"/><stop offset="1" stop-color="#12406E"/></linearGradient>${rect(-40, -40, 850, 1110, 'url(#sky)')}` +
    repeat(6, (n) =>
      box(
        [
          [60 + n * 120, -40],
          [120 + n * 120, -40],
          [n * 150 - 20, 900],
          [n * 150 - 140, 900],
        ],
        '#E8FBFF',
        'opacity=".13"',
      ),
    ) +
    repeat(30, () =>
      circle(r(0, 768), r(60, 900), r(4, 15), 'none', 'stroke="#E8FBFF" stroke-width="3" opacity=".6"'),
    ) +
    repeat(9, (n) => {
      const [x, y, s] = [r(20, 740), r(140, 640), r(0.5, 1.1)];
      return `<g transform="translate(${n1(x)} ${n1(y)}) scale(${(n % 2 ? s : -s).toFixed(2)} ${s.toFixed(2)})">${shape('M-40 0C-20 -26 20 -26 36 0L62 -18V18L36 0C20 26 -20 26 -40 0Z', pick(r, ['#F2A63D', '#F0708C', '#F6E86E', '#9C8AE0']))}${circle(-22, -4, 4, '#241F2A')}</g>`;
    }) +
    hill(850, 40, '#D9C08A') +
    repeat(14, (n) =>
      stroke(
        `M${n * 58} 900C${n * 58 - 30} 800 ${n * 58 + 30} 740 ${n * 58 + r(-20, 20)} ${r(600, 720)}`,
        pick(r, ['#E8607C', '#F2A05E', '#5FA86A', '#B07AD0']),
        r(12, 26),
      ),
    ),
  moon: (h, r) =>
    rect(-40, -40, 850, 1110, '#0B0A24') +
    dots(r, 90, [0, 768], [0, 620], 3, '#FFFFFF', 'opacity=".85"') +
    `<g transform="translate(590 210)"><circle r="92" fill="#3C8AC8"/><path d="M-60 -50C-20 -70 10 -40 -10 -10C-40 10 -70 -10 -60 -50ZM20 10C60 0 70 40 40 66C10 70 0 30 20 10Z" fill="#6FB86A"/><path d="M-80 20C-40 10 0 30 40 14M-50 60C-20 50 10 62 40 54" stroke="#fff" stroke-width="9" fill="none" opacity=".8"/><circle r="92" cx="20" cy="14" fill="#0B0A24" opacity=".3"/></g>` +
    hill(650, 60, '#9A98A8') +
    hill(740, 40, '#B8B6C4', 90) +
    repeat(12, () => {
      const [x, y, s] = [r(0, 768), r(720, 960), r(20, 70)];
      return oval(x, y, s, s * 0.34, '#8A8898') + oval(x + 3, y + 4, s * 0.84, s * 0.24, '#A09EAE');
    }),
  clouds: (h, r) =>
    sky(h, 0.9) +
    heavens(h, r) +
    repeat(4, (row) =>
      repeat(12, () =>
        circle(
          r(-20, 790),
          620 + row * 90,
          r(50, 110),
          mix(lit(h, '#FFFFFF', 0.1), h.sky[2], 0.4 - row * 0.1),
          'opacity=".9"',
        ),
      ),
    ),
  stadium: (h, r) =>
    sky(h, 0.4) +
    heavens(h, r) +
    rect(-40, 330, 850, 300, lit(h, '#5A6486', 0.2)) +
    repeat(5, (n) =>
      dots(
        r,
        60,
        [-20, 790],
        [350 + n * 52, 380 + n * 52],
        20,
        pick(r, ['#E8A0A8', '#F2D48A', '#A8C4E0', '#F4F0EC', '#C8503E']),
        'opacity=".8"',
      ),
    ) +
    rect(-40, 620, 850, 30, lit(h, '#E8E4EC')) +
    repeat(8, (n) => rect(-40, 650 + n * 60, 850, 60, lit(h, n % 2 ? '#6FAE5A' : '#5E9C4C'))) +
    stroke('M-40 720H810M384 650V1080', '#FFFFFF', 8, 'opacity=".8"') +
    [60, 708]
      .map(
        (x) =>
          rect(x - 5, 120, 10, 260, lit(h, '#8E98A8')) +
          rect(x - 50, 80, 100, 56, lit(h, '#C4CAD6')) +
          repeat(6, (n) => bulb(x - 32 + (n % 3) * 32, 96 + Math.floor(n / 3) * 24, h.dark > 0.2 ? 9 : 4)),
      )
      .join(''),
  station: (h, r) =>
    sky(h, 0.5) +
    heavens(h, r) +
    skyline(h, r, 380, 540) +
    rect(-40, 620, 850, 110, lit(h, '#8A8694')) +
    repeat(9, (n) => rect(n * 100 - 40, 640, 60, 14, lit(h, '#5E4638'))) +
    stroke('M-40 650H810M-40 700H810', lit(h, '#C4CAD6'), 7) +
    shape(
      'M430 300H830V640H430C410 640 400 620 404 590L416 330C418 310 424 300 430 300Z',
      lit(h, '#3E7A8E'),
    ) +
    rect(404, 520, 440, 24, lit(h, '#F2C65E')) +
    repeat(4, (n) =>
      rect(450 + n * 100, 350, 76, 120, h.dark > 0.2 ? '#FFD58A' : lit(h, '#BFE0EC'), 'rx="9"'),
    ) +
    rect(-40, 730, 850, 350, lit(h, '#B9B4BE')) +
    rect(-40, 740, 850, 22, '#F2C24E') +
    rect(-40, 60, 850, 46, lit(h, '#5A6070')) +
    [70, 330].map((x) => rect(x, 100, 20, 660, lit(h, '#6E7A8E'))).join('') +
    rect(130, 130, 170, 60, '#20304E', 'rx="6"') +
    stroke('M146 152H250M146 172H220', '#F2C65E', 7) +
    `<g transform="translate(384 170)"><circle r="44" fill="#FBF6EA" stroke="#2A3040" stroke-width="9"/><path d="M0 0V-28M0 0L20 12" stroke="#2A3040" stroke-width="6"/></g>`,
  stage: (h, r) => {
    const glow = ['#FF8AC8', '#8CB8FF', '#FFE08A'];
    return (
      rect(-40, -40, 850, 1110, '#1C1038') +
      oval(384, 420, 430, 380, '#5A2A7A', 'opacity=".7" filter="url(#soft)"') +
      repeat(7, (n) =>
        box(
          [
            [60 + n * 108, -20],
            [84 + n * 108, -20],
            [r(-200, 760) + n * 40, 1080],
            [r(-200, 500) + n * 40, 1080],
          ],
          pick(r, glow),
          'opacity=".2"',
        ),
      ) +
      repeat(
        7,
        (n) =>
          circle(72 + n * 108, 14, 26, '#FFF8E4') +
          circle(72 + n * 108, 14, 60, pick(r, glow), 'opacity=".4"'),
      ) +
      repeat(46, () => circle(r(0, 768), r(60, 760), r(2, 8), pick(r, glow), 'opacity=".8"')) +
      repeat(2, (side) =>
        repeat(5, (n) =>
          shape(
            `M${side ? 800 - n * 30 : -32 + n * 30} -40 q${side ? -50 : 50} 560 0 1120 h${side ? 50 : -50} V-40Z`,
            n % 2 ? '#7E1E3E' : '#B02E50',
          ),
        ),
      ) +
      rect(-40, 800, 850, 280, '#2E1A4E') +
      oval(384, 820, 330, 40, '#FFD9F0', 'opacity=".3"')
    );
  },
  hearts: (h, r) =>
    `<linearGradient id="sky" x2="1" y2="1"><stop stop-color="#FFD9E6"/><stop offset=".5" stop-color="#E6DCFF"/><stop offset="1" stop-color="#CFEFFF"/></linearGradient>${rect(-40, -40, 850, 1110, 'url(#sky)')}` +
    repeat(46, (n) => {
      const c = pick(r, ['#FFFFFF', '#FFB8D0', '#FFE79A', '#B8E6FF', '#D8C4FF']);
      const at = `transform="translate(${n1(r(0, 768))} ${n1(r(0, 1000))}) rotate(${n1(r(-30, 30))}) scale(${r(0.5, 1.9).toFixed(2)})"`;
      return n % 3
        ? shape('M0 -20 L6 -6 L20 -5 L9 4 L13 18 L0 10 L-13 18 L-9 4 L-20 -5 L-6 -6Z', c, at)
        : shape('M0 16 C-24 0 -16 -18 0 -8 C16 -18 24 0 0 16Z', c, at);
    }),
  shapes: (h, r) => {
    const colors = ['#FF5E7A', '#FFD23F', '#3FC8E0', '#7A5CFF', '#FF9A3F'];
    return (
      rect(-40, -40, 850, 1110, pick(r, ['#FFE14F', '#4FD0E8', '#FF8AB0'])) +
      repeat(22, (n) => {
        const [x, y, s, c] = [r(0, 768), r(0, 1000), r(30, 110), pick(r, colors)];
        return n % 4 === 0
          ? circle(x, y, s, 'none', `stroke="${c}" stroke-width="18"`)
          : n % 4 === 1
            ? box(
                [
                  [x, y - s],
                  [x + s, y + s],
                  [x - s, y + s],
                ],
                c,
              )
            : n % 4 === 2
              ? stroke(`M${n1(x)} ${n1(y)} l40 -40 l40 40 l40 -40 l40 40`, c, 16)
              : shape(
                  'M0 -40 L12 -12 L40 -10 L18 8 L26 36 L0 20 L-26 36 L-18 8 L-40 -10 L-12 -12Z',
                  '#FFFFFF',
                  `transform="translate(${n1(x)} ${n1(y)}) scale(${(s / 50).toFixed(2)})"`,
                );
      })
    );
  },
  plain: (h, r, { color } = {}) => {
    const c = color ? mix(color, '#FFFFFF', 0.12) : pick(r, ['#D9DEE6', '#E9DFD3', '#CFD9D6', '#DCD3DF']);
    return `<radialGradient id="sky" cx=".4" cy=".38" r=".8"><stop stop-color="${mix(c, '#FFFFFF', color ? 0.3 : 0.65)}"/><stop offset="1" stop-color="${mix(c, '#5A5A74', 0.42)}"/></radialGradient>${rect(-40, -40, 850, 1110, 'url(#sky)')}`;
  },
  wash: (h, r) => {
    const c = pick(r, ['#CFE4EE', '#F6DCE0', '#E4E0F4', '#DDEFDF', '#FBEBCF']);
    return (
      rect(-40, -40, 850, 1110, '#FFFDF8') +
      repeat(16, () =>
        oval(
          r(60, 700),
          r(60, 860),
          r(90, 240),
          r(70, 190),
          mix(c, '#FFFFFF', r(0, 0.5)),
          'opacity=".55" filter="url(#soft)"',
        ),
      )
    );
  },

  room: (h, r, { color = '#7F95A8' } = {}) => {
    const { c, drawn, light } = interior(h, r, {
      wall: pick(r, ['#EFDCC4', '#DDE4DC', '#E9D8DC']),
      floor: '#B98257',
    });
    return (
      drawn +
      rect(20, 330, 250, 14, c('#8A5A3C')) +
      books(c, r, 30, 330, 150) +
      rect(60, 120, 150, 120, c('#8A5A3C')) +
      rect(72, 132, 126, 96, c('#9FC8D0')) +
      oval(140, 200, 50, 20, c('#7FA66A')) +
      plant(c, 690, 700, 1.5) +
      shape('M-60 640 C-60 560 230 560 240 640 V860 H-60Z', c(color)) +
      shape('M-60 700 H250 V900 H-60Z', c(color === '#7F95A8' ? '#6E8498' : darker(color, 0.12))) +
      light
    );
  },
  bedroom: (h, r) => {
    const { c, drawn, light } = interior(h, r, { wall: '#E4DCEB', floor: '#C9A284' });
    return (
      drawn +
      shape('M-60 560 H330 V660 H-60Z', c('#8A5A3C')) +
      shape('M-60 660 C60 620 260 640 360 680 V900 H-60Z', c('#F6F1EC')) +
      shape('M-60 740 C100 700 280 730 370 770 V940 H-60Z', c('#A8B8D8')) +
      repeat(
        10,
        (n) =>
          circle(30 + n * 80, 70 + Math.sin(n) * 16, 8, '#FFE9B8') +
          circle(30 + n * 80, 70 + Math.sin(n) * 16, 20, '#FFE9B8', 'opacity=".25"'),
      ) +
      plant(c, 700, 700, 1.3) +
      light
    );
  },
  kitchen: (h, r) => {
    const { c, drawn, light } = interior(h, r, {
      wall: '#F3E6CF',
      floor: '#B98F6A',
      window: [450, 150, 240, 250],
    });
    return (
      drawn +
      rect(-40, 110, 420, 170, c('#7FA49A')) +
      repeat(
        3,
        (n) => rect(-10 + n * 130, 126, 116, 138, c('#8FB4AA')) + circle(90 + n * 130, 200, 6, c('#E8C46C')),
      ) +
      repeat(
        5,
        (n) =>
          stroke(`M${50 + n * 66} 292 v${30 + (n % 2) * 20}`, c('#4A3A44'), 5) +
          oval(50 + n * 66, 350 + (n % 2) * 20, 26, 22, c(['#C8724E', '#8E939C', '#B98A4A'][n % 3])),
      ) +
      rect(-40, 560, 850, 26, c('#F6F0E6')) +
      rect(-40, 586, 850, 220, c('#7FA49A')) +
      rect(80, 500, 150, 62, c('#A8ADB8'), 'rx="10"') +
      jars(c, r, 430, 560, 320, GLASS) +
      repeat(3, () => oval(150 + r(-30, 30), 440 + r(-60, 30), 36, 22, '#FFF', 'opacity=".28"')) +
      light
    );
  },
  cafe: (h, r) => {
    const { c, drawn, light } = interior(h, r, {
      wall: '#D9B48E',
      floor: '#8A5A3C',
      window: [450, 140, 280, 360],
    });
    return (
      drawn +
      rect(20, 90, 340, 190, c('#2E3A38'), 'rx="6"') +
      repeat(6, (n) =>
        stroke(
          `M${50 + (n % 2) * 160} ${130 + Math.floor(n / 2) * 44} h${n1(r(60, 120))}`,
          '#F6F0E0',
          6,
          'opacity=".7"',
        ),
      ) +
      rect(0, 390, 370, 12, c('#6E4634')) +
      jars(c, r, 10, 390, 340, ['#8A5A3C', '#C9A06A', '#F0E4D2', '#5E3A2A']) +
      [90, 300, 520, 700]
        .map(
          (x) =>
            stroke(`M${x} -40 V${90 + (x % 60)}`, '#2A1A20', 4) +
            shape(
              `M${x - 44} ${130 + (x % 60)} C${x - 40} ${80 + (x % 60)} ${x + 40} ${80 + (x % 60)} ${x + 44} ${130 + (x % 60)}Z`,
              c('#3E4A48'),
            ) +
            bulb(x, 138 + (x % 60), 13),
        )
        .join('') +
      table(c, 610, '#8A5A3C') +
      plant(c, 40, 600, 0.9) +
      light
    );
  },
  bar: (h, r) => {
    const { c, drawn, light } = interior({ ...h, dark: Math.max(h.dark, 0.4) }, r, {
      wall: '#5A3A34',
      floor: '#4A2E28',
      window: null,
    });
    return (
      drawn +
      repeat(
        3,
        (n) =>
          rect(-40, 230 + n * 130, 850, 12, c('#A8744E')) +
          jars(c, r, -20, 230 + n * 130, 800, ['#C8843C', '#6E9A6A', '#A83E3E', '#E0C46A', '#5A7AA8']),
      ) +
      repeat(5, (n) => bulb(70 + n * 160, 70, 16)) +
      table(c, 620, '#7A4A34') +
      light
    );
  },
  tavern: (h, r) => {
    const { c, drawn, light } = interior({ ...h, dark: Math.max(h.dark, 0.3) }, r, {
      wall: '#7A5540',
      floor: '#5E3E2E',
      beam: '#4A2E24',
      window: null,
    });
    return (
      drawn +
      repeat(
        4,
        (n) =>
          `<g transform="translate(${60 + n * 220} 300)"><ellipse rx="84" ry="92" fill="${c('#8A5A3C')}"/><ellipse rx="64" ry="72" fill="${c('#B07A4E')}"/><path d="M-60 -30 H60 M-66 4 H66 M-58 36 H58" stroke="${c('#5E3A2A')}" stroke-width="6"/><circle r="9" fill="#2A1820"/></g>`,
      ) +
      rect(-40, 392, 850, 20, c('#4A2E24')) +
      repeat(7, (n) => bulb(n * 124 + 10, 500 + (n % 2) * 50, 13)) +
      table(c, 640, '#8A5A3C') +
      light
    );
  },
  restaurant: (h, r) => {
    const { c, drawn, light } = interior(h, r, {
      wall: '#8E4A44',
      floor: '#5E3A34',
      window: [440, 120, 290, 390],
    });
    return (
      drawn +
      repeat(4, (n) => bulb(80 + n * 200, 80 + (n % 2) * 40, 16)) +
      [60, 660]
        .map(
          (x) =>
            oval(x, 760, 190, 50, c('#FFF9F0')) +
            rect(x - 190, 760, 380, 200, c('#F0E4D8')) +
            oval(x, 752, 60, 14, c('#E4DCD4')) +
            bulb(x, 700, 8) +
            rect(x - 5, 708, 10, 46, '#FFF6E0'),
        )
        .join('') +
      light
    );
  },
  bakery: (h, r) => {
    const { c, drawn, light } = interior(h, r, { wall: '#F0D6AE', floor: '#A8744E', window: null });
    return (
      drawn +
      repeat(4, (n) => {
        const y = 200 + n * 150;
        return (
          rect(-40, y, 850, 18, c('#9A6240')) +
          row(-20, 800, (x) => {
            const w = r(60, 110);
            const bread = c(pick(r, ['#C9803F', '#DE9F56', '#B5682F', '#E8B878']));
            return [
              w + 12,
              oval(x + w / 2, y - 26, w / 2, 28, bread) +
                oval(x + w / 2 - 6, y - 36, w * 0.32, 10, '#FFF1D0', 'opacity=".5"') +
                repeat(3, (k) =>
                  stroke(`M${n1(x + w * (0.28 + k * 0.2))} ${y - 44} q8 10 2 22`, c('#F7E2BE'), 5),
                ),
            ];
          })
        );
      }) +
      light
    );
  },
  flowershop: (h, r) => {
    const { c, drawn, light } = interior(h, r, {
      wall: '#DDE6D4',
      floor: '#A8947E',
      window: [460, 100, 260, 300],
    });
    return (
      drawn +
      repeat(
        3,
        (n) =>
          rect(-40, 420 + n * 150, 850, 14, c('#8A6A4E')) +
          row(-30, 820, (x) => {
            const color = c(pick(r, ['#F07C8C', '#FFC65C', '#FFFFFF', '#B98AD6', '#E85A6E']));
            const y = 420 + n * 150;
            return [
              96,
              rect(x + 18, y - 56, 54, 56, c('#9AB0B8'), 'rx="6"') +
                repeat(7, (k) => circle(x + 20 + k * 9, y - 76 - (k % 3) * 14, 20, c('#6FA06B'))) +
                repeat(6, (k) => flower(x + 16 + k * 12, y - 84 - (k % 2) * 22, 0.9, color)),
            ];
          }),
      ) +
      light
    );
  },
  library: (h, r) => {
    const { c, drawn, light } = interior(h, r, { wall: '#6E4634', floor: '#7A4E38', window: null });
    return (
      drawn +
      repeat(
        6,
        (n) => rect(-40, 130 + n * 136, 850, 16, c('#9A6A48')) + books(c, r, -30, 130 + n * 136, 830),
      ) +
      [250, 540].map((x) => rect(x, -40, 22, 1110, c('#9A6A48'))).join('') +
      halo(150, 170, 380, '#FFD894', 0.45) +
      (light || bulb(150, 90, 18))
    );
  },
  classroom: (h, r) => {
    const { c, drawn, light } = interior(h, r, {
      wall: '#E6E2D4',
      floor: '#B99A78',
      window: [560, 120, 190, 330],
    });
    return (
      drawn +
      rect(30, 130, 480, 270, c('#8A5A3C')) +
      rect(44, 144, 452, 242, c('#2F5A4A')) +
      repeat(7, (n) =>
        stroke(
          `M${80 + (n % 2) * 200} ${190 + Math.floor(n / 2) * 46} h${n1(r(60, 150))}`,
          '#F4F6EE',
          5,
          'opacity=".75"',
        ),
      ) +
      circle(430, 320, 34, 'none', 'stroke="#F4F6EE" stroke-width="5" opacity=".7"') +
      table(c, 640, '#A8744E') +
      books(c, r, 40, 640, 130) +
      light
    );
  },
  office: (h, r) => {
    const { c, drawn, light } = interior(h, r, {
      wall: '#DDE2E8',
      floor: '#8E939C',
      window: [40, 90, 690, 400],
    });
    return (
      drawn +
      `<clipPath id="glass"><rect x="40" y="90" width="690" height="400"/></clipPath><g clip-path="url(#glass)">${skyline(h, r, 200, 420)}</g>` +
      repeat(4, (n) => rect(36 + n * 230, 84, 10, 412, c('#F4F6F8'))) +
      table(c, 640, '#C9B49A') +
      [60, 560]
        .map(
          (x) =>
            rect(x, 520, 150, 100, '#2A3040', 'rx="6"') +
            rect(x + 8, 528, 134, 84, '#8FC4E0') +
            rect(x + 66, 618, 18, 26, c('#4A5060')),
        )
        .join('') +
      plant(c, 740, 640, 0.9) +
      light
    );
  },
  hospital: (h, r) => {
    const { c, drawn, light } = interior(h, r, {
      wall: '#DCECEA',
      floor: '#C4D4D4',
      window: [470, 130, 240, 300],
    });
    return (
      drawn +
      rect(30, 150, 330, 200, c('#F6FAFA'), 'rx="8"') +
      repeat(4, (n) => rect(50, 176 + n * 42, r(120, 260), 12, c('#9CC0C0'), 'rx="6" opacity=".7"')) +
      rect(290, 170, 50, 50, '#FFFFFF', 'rx="8"') +
      shape('M309 178 h12 v11 h11 v12 h-11 v11 h-12 v-11 h-11 v-12 h11Z', '#E0605E') +
      rect(-40, 480, 850, 16, c('#A8C4C4')) +
      jars(c, r, 20, 480, 340, ['#FFFFFF', '#A8D4DC', '#F6E4C4', '#C4E0CC']) +
      table(c, 660, '#F0F4F4') +
      light
    );
  },
  workshop: (h, r) => {
    const { c, drawn, light } = interior(h, r, {
      wall: '#D9B98E',
      floor: '#8A5A3C',
      window: [500, 110, 220, 260],
    });
    return (
      drawn +
      rect(0, 130, 460, 16, c('#7A5138')) +
      repeat(
        7,
        (n) =>
          `<g transform="translate(${34 + n * 62} 146)">${rect(-6, 0, 12, r(90, 170), c(n % 3 ? '#7A5138' : '#C8503E'), 'rx="5"')}${n % 2 ? circle(0, 14, 20, c('#A8ADB8')) : rect(-20, -2, 40, 26, c('#A8ADB8'), 'rx="5"')}</g>`,
      ) +
      table(c, 600, '#A8744E') +
      repeat(5, (n) => circle(80 + n * 60, 560, 30, 'none', `stroke="${c('#B98A4A')}" stroke-width="12"`)) +
      jars(c, r, 430, 600, 330, ['#C8503E', '#6C8F8A', '#E0B45C']) +
      light
    );
  },
  fireplace: (h, r) => {
    const { c, drawn, light } = interior({ ...h, dark: Math.max(h.dark, 0.24) }, r, {
      wall: '#C8A48A',
      floor: '#8A5A3C',
      window: null,
    });
    return (
      drawn +
      rect(420, 300, 330, 470, c('#A8624E')) +
      repeat(9, (n) =>
        row(420 - (n % 2) * 30, 360, (x) => [
          62,
          rect(Math.max(422, x), 306 + n * 50, 56, 44, c(n % 2 ? '#B8705A' : '#9A5646'), 'rx="4"'),
        ]),
      ) +
      rect(396, 280, 378, 34, c('#6E4634')) +
      shape('M480 770V520C480 440 690 440 690 520V770Z', '#2A1820') +
      halo(585, 660, 330, '#FF9A3F', 0.75) +
      shape(
        'M520 760C500 680 560 660 556 590C600 620 590 660 610 680C624 650 620 630 618 610C660 660 670 720 650 760Z',
        '#FF8A2E',
      ) +
      shape('M550 760C540 710 580 700 582 650C612 690 626 720 612 760Z', '#FFD86A') +
      rect(510, 748, 150, 22, '#5E3A2A', 'rx="10"') +
      jars(c, r, 420, 280, 320, ['#E9A0A8', '#F2C879', '#9CC5B0']) +
      rect(50, 140, 210, 160, c('#6E4634')) +
      rect(64, 154, 182, 132, c('#8FB4C0')) +
      shape('M-60 640C-60 540 260 540 270 640V900H-60Z', c('#8E4A4A')) +
      light
    );
  },
  garage: (h, r) => {
    const { c, drawn, light } = interior(h, r, { wall: '#B9BCC6', floor: '#7A7684', window: null });
    return (
      drawn +
      repeat(6, (n) => rect(330, 120 + n * 70, 480, 62, c(n % 2 ? '#A0A6B4' : '#8E96A6'))) +
      shape('M380 640C390 560 450 540 500 530L560 460H740L830 530V760H380Z', c('#C8443C')) +
      shape('M580 480H650V530H536ZM664 480H730L780 530H664Z', c('#BFDCE8')) +
      circle(480, 750, 56, '#2A2A38') +
      circle(480, 750, 27, '#B8C0CE') +
      circle(730, 750, 56, '#2A2A38') +
      circle(730, 750, 27, '#B8C0CE') +
      rect(-20, 160, 300, 190, c('#6E7A8E'), 'rx="8"') +
      repeat(7, (n) =>
        stroke(`M${14 + n * 40} 186V${250 + (n % 3) * 34}`, c(n % 2 ? '#E8E4EC' : '#E0B45C'), 12),
      ) +
      repeat(
        3,
        (n) =>
          `<ellipse cx="90" cy="${750 - n * 46}" rx="80" ry="27" fill="#2E2C38"/><ellipse cx="90" cy="${744 - n * 46}" rx="40" ry="12" fill="#5A5868"/>`,
      ) +
      light
    );
  },
  studio: (h, r) => {
    const { c, drawn, light } = interior(h, r, {
      wall: '#EAE2D6',
      floor: '#B99A78',
      window: [520, 80, 210, 380],
    });
    const colors = ['#E4604E', '#F2B63D', '#3FA392', '#5B7FB8', '#F3A6B0'];
    return (
      drawn +
      repeat(5, (n) => {
        const [x, y, w, high] = [
          [10, 190, 350, 60, 270][n],
          [90, 60, 150, 330, 350][n],
          [160, 140, 140, 190, 190][n],
          [200, 240, 170, 220, 200][n],
        ];
        const [one, two] = [colors[n], colors[(n + 2) % 5]].map((color) => c(color));
        return (
          rect(x, y, w, high, c('#FFFBF2')) +
          circle(x + w * 0.6, y + high * 0.36, w * 0.2, two) +
          shape(
            `M${x + 8} ${y + high * 0.7} Q${x + w * 0.4} ${y + high * 0.36} ${x + w - 8} ${y + high * 0.66} V${y + high - 8} H${x + 8}Z`,
            one,
          )
        );
      }) +
      stroke('M640 560 L560 1000 M700 560 L770 1000', c('#8A5A3C'), 16) +
      rect(560, 480, 230, 280, c('#FFFBF2')) +
      repeat(6, (n) =>
        circle(610 + (n % 3) * 60, 560 + Math.floor(n / 3) * 90, r(26, 50), c(colors[n % 5]), 'opacity=".8"'),
      ) +
      light
    );
  },
  lab: (h, r) => {
    const { c, drawn, light } = interior(h, r, { wall: '#CFDCE6', floor: '#8EA0B0', window: null });
    return (
      drawn +
      repeat(
        3,
        (n) =>
          rect(-40, 220 + n * 140, 850, 12, c('#8EA0B0')) +
          row(-20, 800, (x) => {
            const color = pick(r, ['#7FE0C8', '#F0A0C8', '#FFD56E', '#8CB8FF', '#B79CFF']);
            const y = 220 + n * 140;
            return [
              82,
              shape(
                `M${n1(x + 26)} ${y - 90} h18 v30 l24 50 q2 10 -8 10 h-50 q-10 0 -8 -10 l24 -50Z`,
                '#F4FAFC',
                'opacity=".8"',
              ) + shape(`M${n1(x + 18)} ${y - 44} h34 l16 34 q2 10 -8 10 h-50 q-10 0 -8 -10Z`, color),
            ];
          }),
      ) +
      table(c, 660, '#E6EEF2') +
      light
    );
  },
  train: (h, r) => {
    const { c, drawn, light } = interior(h, r, {
      wall: '#8A5A4A',
      floor: '#5E3A34',
      window: [60, 130, 650, 370],
    });
    return (
      drawn +
      rect(-40, 540, 850, 16, c('#E0B45C')) +
      shape('M-60 620 C-60 560 200 560 210 620 V1000 H-60Z', c('#3E6A6A')) +
      shape('M560 620 C560 560 830 560 840 620 V1000 H560Z', c('#3E6A6A')) +
      bulb(384, 70, 16) +
      light
    );
  },
  gym: (h, r) => {
    const { c, drawn, light } = interior(h, r, {
      wall: '#C9CDD4',
      floor: '#4A5264',
      window: [60, 110, 650, 260],
    });
    return (
      drawn +
      repeat(
        2,
        (n) =>
          rect(-40, 470 + n * 120, 850, 12, c('#4A5060')) +
          row(-20, 800, (x) => [
            104,
            rect(x, 448 + n * 120, 90, 12, c('#A8ADB8')) +
              rect(x, 430 + n * 120, 22, 48, c('#2A2E3A'), 'rx="6"') +
              rect(x + 68, 430 + n * 120, 22, 48, c(pick(r, ['#2A2E3A', '#D8503E'])), 'rx="6"'),
          ]),
      ) +
      light
    );
  },
  dojo: (h, r) => {
    const { c, drawn, light } = interior(h, r, { wall: '#F6EEDC', floor: '#C9BE8E', window: null });
    return (
      drawn +
      repeat(6, (n) => rect(n * 150 - 20, -40, 14, 800, c('#6E4A38'))) +
      repeat(7, (n) => rect(-40, n * 120, 850, 6, c('#8A6248'))) +
      halo(600, 240, 300, '#FFE9C0', 0.7) +
      rect(300, 90, 130, 370, c('#FFFBF0')) +
      rect(290, 80, 150, 14, c('#4A3028')) +
      rect(290, 456, 150, 14, c('#4A3028')) +
      stroke('M340 160 q50 -20 60 30 q-70 40 -40 90 M330 330 h70 M364 300 v110', '#241C24', 13) +
      light
    );
  },
  hall: (h, r) => {
    const { c, drawn, light } = interior(h, r, {
      wall: '#B8935E',
      floor: '#6E3A3A',
      window: [290, 100, 190, 480],
    });
    return (
      drawn +
      [60, 200, 560, 700]
        .map(
          (x) =>
            rect(x - 22, -40, 44, 900, c('#F0E2C8')) + rect(x - 14, -40, 10, 900, '#FFF', 'opacity=".4"'),
        )
        .join('') +
      `<g transform="translate(384 130)">${repeat(9, (n) => bulb((n - 4) * 34, 40 - Math.abs(n - 4) * 10, 9))}</g>` +
      shape(
        'M250 100 C200 300 230 500 180 700 H280 V100Z M518 100 C568 300 538 500 588 700 H488 V100Z',
        c('#8E2E3E'),
      ) +
      light
    );
  },
  dungeon: (h, r) =>
    rect(-40, -40, 850, 1110, '#2E2A3C') +
    repeat(12, (n) =>
      row(-40 - (n % 2) * 50, 900, (x) => [
        r(90, 130),
        rect(x + 3, n * 92 - 30, 108, 84, mix('#4A4560', '#2A2438', r(0, 0.6)), 'rx="8"'),
      ]),
    ) +
    shape('M250 1080 V440 C250 250 520 250 520 440 V1080Z', '#16121F') +
    [150, 620]
      .map(
        (x) =>
          rect(x - 9, 420, 18, 90, '#5E3A2A') +
          bulb(x, 400, 24) +
          shape(
            `M${x} 350 C${x + 26} 384 ${x + 20} 412 ${x} 418 C${x - 20} 412 ${x - 26} 384 ${x} 350Z`,
            '#FFB03C',
          ),
      )
      .join(''),
  ...SHORES,
  ...STREETS,
  ...LANDS,
  ...MONUMENTS,
  ...ROOMS,
  ...SHOPS,
  ...GROUNDS,
  ...VILLAGES,
  ...OUTINGS,
  ...WORKS,
  ...WORLDS,
};
/** Some places have a light of their own, whatever the hour is. */
const NIGHT_AIR = { sky: ['#120A36', '#3A1E6A', '#8A3A8E'], air: '#4A2A7A', shadow: '#1A1040', dark: 0.3 };
const OWN_LIGHT = {
  neon: { around: '#EBE0FA', lamp: '#FF7AC8', glow: '#8CA8FF', rim: 1, away: '#A89CE0', shade: '#140A36' },
  stage: { around: '#F4E8FA', lamp: '#FFB8E0', glow: '#FFD9A0', rim: 1, away: '#C4A8DC', shade: '#1C0E36' },
  crystalCave: {
    around: '#E8E4F8',
    lamp: '#A8D8FF',
    glow: '#B8A0FF',
    rim: 1,
    away: '#A8A0D0',
    shade: '#140E28',
  },
  cave: { around: '#F8E8DA', lamp: '#FFC06E', glow: '#FFA04E', rim: 1, away: '#BCA8A8', shade: '#160E12' },
  treasureCave: {
    around: '#FCF0D8',
    lamp: '#FFE08A',
    glow: '#FFC84E',
    rim: 1,
    away: '#C8B49A',
    shade: '#1C1208',
  },
  underwater: {
    around: '#DDF2FA',
    lamp: '#B8F4FF',
    glow: '#9CE0F0',
    rim: 1,
    away: '#A8CFE0',
    shade: '#0C2A4E',
  },
  moon: { around: '#ECEAFA', lamp: '#BFDCFF', glow: '#9CB4FF', rim: 1, away: '#B4B4D8', shade: '#0C0A24' },
  space: { around: '#ECEAFA', lamp: '#FFC89A', glow: '#9CB4FF', rim: 1, away: '#A8A8DC', shade: '#0C0A24' },
  bridge: { around: '#E9EEFA', lamp: '#8CE4FF', glow: '#8CC8FF', rim: 1, away: '#A8B8DC', shade: '#0C1028' },
  nightclub: {
    around: '#F0E0FA',
    lamp: '#FF8AD0',
    glow: '#8CA8FF',
    rim: 1,
    away: '#B4A0E0',
    shade: '#140A30',
  },
  gameArcade: {
    around: '#F0E4FA',
    lamp: '#7FE8FF',
    glow: '#FF8AD0',
    rim: 1,
    away: '#B4A4E0',
    shade: '#140A30',
  },
  gamingRoom: {
    around: '#ECE4FA',
    lamp: '#7FE0FF',
    glow: '#D08CFF',
    rim: 1,
    away: '#B4A8E0',
    shade: '#140E30',
  },
  cinema: {
    around: '#EEE4F0',
    lamp: '#E8F0FF',
    glow: '#C8D8FF',
    rim: 0.9,
    away: '#B8A4C0',
    shade: '#140A1E',
  },
  boxingRing: {
    around: '#FAF4EE',
    lamp: '#FFFBE8',
    glow: '#FFF0C8',
    rim: 1,
    away: '#C4C0D8',
    shade: '#141028',
  },
  wizardStudy: {
    around: '#F2E6F2',
    lamp: '#FFD08A',
    glow: '#C8A8FF',
    rim: 1,
    away: '#C0B0DC',
    shade: '#1C1034',
  },
  aquarium: {
    around: '#DDF0FA',
    lamp: '#9CE8FF',
    glow: '#8CD8F0',
    rim: 1,
    away: '#A8C4E0',
    shade: '#0C1A3A',
  },
  underworld: {
    around: '#FAE0D4',
    lamp: '#FF9A4E',
    glow: '#FF7A3E',
    rim: 1,
    away: '#C89A9A',
    shade: '#240A14',
  },
  fairyForest: {
    around: '#E8F4F0',
    lamp: '#C8FFD8',
    glow: '#9CF0C8',
    rim: 1,
    away: '#B0CCD0',
    shade: '#0E2430',
  },
  alienPlanet: {
    around: '#F6E4F2',
    lamp: '#FFB0C8',
    glow: '#E08CE0',
    rim: 1,
    away: '#BCA4D4',
    shade: '#1C1040',
  },
  mine: { around: '#F8E8DA', lamp: '#FFC06E', glow: '#FFB04E', rim: 1, away: '#B8A4A8', shade: '#140C14' },
  dungeon: { around: '#F8E8DA', lamp: '#FFB45E', glow: '#FFA04E', rim: 1, away: '#B8A4B8', shade: '#120C1E' },
};
const INDOORS = [
  ...'room fireplace garage church bedroom kitchen cafe bar tavern restaurant bakery flowershop library classroom office hospital workshop studio lab train gym dojo hall'.split(
    ' ',
  ),
  ...'hangar subway stairs airport throneHall wizardStudy factory warehouse filmSet reception casino attic aquarium mine clockwork'.split(
    ' ',
  ),
  ...Object.keys(ROOMS),
  ...Object.keys(SHOPS),
];
const LAMPLIGHT = {
  around: '#FFF2E4',
  lamp: '#FFCB8C',
  glow: '#FFC988',
  rim: 0.9,
  away: '#D8C0C4',
  shade: '#2E1A30',
};

/** Whether there is a roof over it: then the weather is behind the window. */
export const isInside = (name) =>
  [...INDOORS, 'cave', 'crystalCave', 'treasureCave', 'dungeon', 'bridge', 'stage'].includes(name);

/** Rooms whose walls are full. */
const WINDOWLESS =
  'tailorShop bakery library bar tavern lab fireplace garage dojo stoneOven watchShop herbalPharmacy weavingRoom butchery shoeRepair toyShop izakaya sushiBar laundry tattooShop'.split(
    ' ',
  );
/** With all that was named beside it. */
export const drawPlace = (hour, r, place) =>
  PLACES[place.name](hour, r, place) +
  (place.isAtWindow && WINDOWLESS.includes(place.name) ? windowIn(hour, r) : '') +
  (BESIDE[place.beside]?.(hour, place.color) ?? '');

/** Where a boat is no surprise. */
const WATERS =
  'sea beach harbour lake riverbank canal palmBeach cliffs bigBridge lotusPond lighthouse iceberg'.split(' ');
/** What doesn't float stands at the water. */
const ASHORE = { sea: 'beach', lake: 'riverbank' };
/** Places that have it anyway. */
const SHOWN = {
  mirror: ['dressingRoom', 'bathroom', 'barberShop'],
  policeCar: ['ambulance', 'fireStation'],
  barrels: ['tavern', 'wineCellar'],
  car: ['garage', 'raceTrack', 'junkyard', 'flood'],
};
/** Of all that a text names, the place around and what stands in it: a boat at sea, a taxi in an old alley. */
export function arrange(place, places) {
  const names = [place, ...places];
  const beside = names.find((name) => Object.hasOwn(BESIDE, name));
  if (!beside) return { name: place };
  const isAround = (name) =>
    Object.hasOwn(PLACES, name) &&
    !Object.hasOwn(BESIDE, name) &&
    (HOUSEHOLD.includes(beside) || !isInside(name)) &&
    (beside !== 'smallBoat' || WATERS.includes(name));
  const around = isAround(place) || beside === place ? names.find(isAround) : undefined;
  if (SHOWN[beside]?.includes(around)) return { name: around };
  if (around) return { name: (beside !== 'smallBoat' && ASHORE[around]) || around, beside };
  return beside === place && USUALLY[beside] ? { name: USUALLY[beside], beside } : { name: place };
}

/** The light on whoever is there. */
export const LIGHTS = (name, time) =>
  OWN_LIGHT[name] ?? (!['day', 'golden'].includes(time) && INDOORS.includes(name) ? LAMPLIGHT : {});

export const PLACE_NAMES = Object.keys(PLACES);
