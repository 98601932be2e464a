// What people built for their gods and kings.
import { mix, repeat } from './pen.mjs';
import {
  books,
  box,
  bulb,
  circle,
  dashes,
  eaves,
  glassIn,
  hill,
  inHour,
  interior,
  isDark,
  jars,
  lantern,
  n1,
  open,
  oval,
  peak,
  pick,
  pine,
  rect,
  ridge,
  shape,
  stroke,
  tree,
  water,
} from './scenery.mjs';

const onion = (x, y, w, high) =>
  `M${n1(x - w * 0.42)} ${y}C${n1(x - w * 0.66)} ${n1(y - high * 0.36)} ${n1(x - w * 0.36)} ${n1(y - high * 0.66)} ${x} ${n1(y - high)}C${n1(x + w * 0.36)} ${n1(y - high * 0.66)} ${n1(x + w * 0.66)} ${n1(y - high * 0.36)} ${n1(x + w * 0.42)} ${y}Z`;
const pointed = (x, y, w, high) =>
  `M${n1(x - w / 2)} ${y}V${n1(y - high * 0.6)}C${n1(x - w / 2)} ${n1(y - high * 0.84)} ${n1(x - w * 0.2)} ${n1(y - high * 0.92)} ${x} ${n1(y - high)}C${n1(x + w * 0.2)} ${n1(y - high * 0.92)} ${n1(x + w / 2)} ${n1(y - high * 0.84)} ${n1(x + w / 2)} ${n1(y - high * 0.6)}V${y}Z`;

/** A great dome that stands around the head, and towers beside it. */
function domes(h, r, { wall, dome, trim, ground, moon, pond }) {
  const c = inHour(h);
  const minaret = (x) =>
    rect(x - 19, 250, 38, 480, c(wall)) +
    rect(x + 5, 250, 14, 480, '#2A1840', 'opacity=".12"') +
    [330, 480]
      .map(
        (y) => rect(x - 30, y, 60, 14, c(trim)) + rect(x - 25, y - 15, 50, 15, c(mix(wall, '#2A1840', 0.12))),
      )
      .join('') +
    rect(x - 13, 214, 26, 40, glassIn(h)) +
    shape(onion(x, 220, 52, 80), c(dome)) +
    stroke(`M${x} 142V116`, c(trim), 5) +
    (moon ? circle(x, 110, 8, 'none', `stroke="${c(trim)}" stroke-width="4"`) : '');
  return (
    open(h, r) +
    rect(-40, 520, 850, 250, c(wall)) +
    rect(-40, 510, 850, 17, c(trim)) +
    repeat(
      9,
      (n) =>
        shape(pointed(n * 96, 770, 74, 210), c(mix(wall, '#4A3A6A', 0.3))) +
        shape(pointed(n * 96, 770, 54, 180), isDark(h) ? '#FFD58A' : c(mix(wall, '#2E3A6A', 0.55))),
    ) +
    rect(130, 400, 508, 130, c(mix(wall, '#FFFFFF', 0.25))) +
    repeat(9, (n) => shape(pointed(160 + n * 56, 510, 28, 76), glassIn(h))) +
    shape('M140 404C60 260 210 150 384 120C558 150 708 260 628 404Z', c(dome)) +
    shape('M384 120C558 150 708 260 628 404H520C570 270 500 170 384 120Z', '#2A1840', 'opacity=".12"') +
    stroke('M220 400C170 270 260 170 384 124M548 400C598 270 508 170 384 124M140 404H628', c(trim), 6) +
    stroke('M384 124V96', c(trim), 7) +
    minaret(58) +
    minaret(710) +
    [120, 648]
      .map((x) => shape(onion(x, 520, 90, 100), c(dome)) + stroke(`M${x} 422V400`, c(trim), 5))
      .join('') +
    rect(-40, 764, 850, 330, c(ground)) +
    (pond
      ? box(
          [
            [250, 770],
            [518, 770],
            [760, 1080],
            [10, 1080],
          ],
          c('#7FB8CC'),
        ) + repeat(8, (n) => pine(n < 4 ? 30 + n * 56 : 560 + (n - 4) * 56, 800, 90, c('#4E8A5A')))
      : stroke(
          'M-40 800H810M-40 860H810M300 764L120 1080M468 764L648 1080',
          c(mix(ground, '#2A1840', 0.2)),
          4,
        ))
  );
}

/** Red columns with dragons around them. */
const column = (c, x, top, low) =>
  rect(x - 21, top, 42, low - top, c('#B02E28')) +
  rect(x - 21, top, 12, low - top, '#FFF', 'opacity=".16"') +
  stroke(
    repeat(
      5,
      (n) =>
        `${n ? 'S' : `M${x - 20} ${top + 30}C${x + 34} ${top + 44} `}${x + (n % 2 ? -34 : 34)} ${top + 60 + n * 76} ${x + (n % 2 ? 20 : -20)} ${top + 96 + n * 76}`,
    ),
    c('#E8B64C'),
    11,
  ) +
  rect(x - 30, low - 30, 60, 34, c('#A8A49C'));

export const MONUMENTS = {
  mosque: (h, r) =>
    domes(h, r, { wall: '#F4E8D4', dome: '#4E9AA8', trim: '#E0B452', ground: '#E8DCC4', moon: true }),
  marbleTomb: (h, r) =>
    domes(h, r, { wall: '#F8F4EE', dome: '#FFFFFF', trim: '#D8C8B0', ground: '#9AC07A', pond: true }),
  temple(h, r) {
    const c = inHour(h);
    const dragon = (x, side) =>
      `<g transform="translate(${x} 132) scale(${side} 1)">${stroke('M0 0C30 -50 60 10 90 -30S130 -40 140 -14', c('#2E9A7A'), 15)}${stroke('M6 -16l-6 -17M36 -32l0 -18M70 -22l6 -16M104 -44l8 -14', c('#E8603C'), 7)}${circle(142, -16, 13, c('#E8B64C'))}</g>`;
    return (
      open(h, r) +
      rect(-40, 250, 850, 560, c('#8E2A24')) +
      [150, 540]
        .map(
          (x) =>
            rect(x, 330, 84, 470, c('#C83A2E')) +
            rect(x + 9, 350, 66, 200, c('#2E6A6A')) +
            circle(x + 42, 450, 28, c('#E8B64C')) +
            rect(x + 9, 570, 66, 200, c('#A82A24')),
        )
        .join('') +
      column(c, 44, 270, 820) +
      column(c, 724, 270, 820) +
      rect(-40, 250, 850, 30, c('#2E5E8E')) +
      repeat(17, (n) => rect(n * 50 - 36, 254, 30, 22, c(n % 2 ? '#E8B64C' : '#C83A2E'))) +
      eaves(384, 252, 900, 130, c('#E07A32'), c('#F6D27A')) +
      stroke('M150 126C250 150 518 150 618 126', c('#C83A2E'), 17) +
      dragon(200, -1) +
      dragon(568, 1) +
      repeat(8, (n) =>
        n > 2 && n < 5 ? '' : lantern(10 + n * 107, 344, 0.62, n % 2 ? '#F2B83E' : '#E0342E', isDark(h)),
      ) +
      rect(-40, 790, 850, 290, c('#C4BCB0')) +
      stroke('M-40 830H810M-40 900H810', c('#A09890'), 5) +
      `<g transform="translate(640 800)">${shape('M-80 -130H80C84 -70 56 -40 0 -40S-84 -70 -80 -130Z', c('#B8862E'))}${rect(-90, -146, 180, 20, c('#D8A84A'), 'rx="8"')}${stroke('M-50 -46L-62 10M50 -46L62 10', c('#B8862E'), 17)}${repeat(9, (n) => stroke(`M${n * 14 - 56} -146V${-200 - (n % 3) * 17}`, c('#C83A2E'), 4) + circle(n * 14 - 56, -203 - (n % 3) * 17, 4, '#FFB04E'))}${stroke('M-20 -220c-30 -50 30 -80 0 -140s30 -70 10 -120M30 -220c-20 -60 30 -80 10 -130', '#FFFFFF', 17, 'opacity=".34" filter="url(#blend)"')}</g>`
    );
  },
  goldenTemple(h, r) {
    const c = inHour(h);
    const gable = (x, y, w, high) =>
      box(
        [
          [x - w, y],
          [x, y - high],
          [x + w, y],
        ],
        c('#C8402E'),
      ) +
      box(
        [
          [x - w * 0.7, y],
          [x, y - high * 0.72],
          [x + w * 0.7, y],
        ],
        c('#E8B64C'),
      ) +
      stroke(`M${x - w - 8} ${y + 6}L${x} ${y - high}L${x + w + 8} ${y + 6}`, c('#2E8A5E'), 14) +
      stroke(
        `M${x - w - 8} ${y + 6}q-18 -6 -16 -32M${x + w + 8} ${y + 6}q18 -6 16 -32M${x} ${y - high}q-6 -26 10 -50`,
        c('#F2C85A'),
        8,
      );
    return (
      open(h, r) +
      repeat(8, (n) => tree(n * 120 - 20, 660, 110, c('#7FAE6A', 0.25), c('#7A5A48', 0.2), r)) +
      rect(-30, 430, 250, 300, c('#FBF4E4')) +
      [0, 60, 120, 180].map((x) => rect(x - 4, 430, 22, 300, c('#E8B64C'))).join('') +
      rect(74, 520, 50, 210, c('#A8322C')) +
      gable(96, 436, 150, 150) +
      gable(96, 360, 110, 130) +
      gable(96, 290, 74, 110) +
      `<g transform="translate(640 720)">${rect(-130, -44, 260, 50, c('#FBF4E4'))}${rect(-108, -84, 216, 42, c('#E8B64C'))}${rect(-88, -120, 176, 38, c('#F2C85A'))}${shape('M-86 -118C-80 -220 -70 -270 -34 -300H34C70 -270 80 -220 86 -118Z', c('#E8B64C'))}${rect(-30, -326, 60, 28, c('#F2C85A'))}${shape('M-26 -326L0 -620L26 -326Z', c('#E8B64C'))}${stroke(
        repeat(9, (n) => `M${n1(-22 + n * 2.2)} ${-344 - n * 26}H${n1(22 - n * 2.2)}`),
        c('#B8862E'),
        6,
      )}${shape('M10 -300H34C70 -270 80 -220 86 -118H40C44 -200 36 -260 10 -300Z', '#6E3A1E', 'opacity=".24"')}${stroke('M-52 -280C-66 -240 -68 -180 -70 -130', '#FFFBE0', 9, 'opacity=".7"')}</g>` +
      rect(-40, 720, 850, 370, c('#E4D8C4')) +
      stroke('M-40 770H810M-40 850H810', c('#C4B49C'), 5)
    );
  },
  pagoda(h, r) {
    const c = inHour(h);
    const x = 628;
    return (
      open(h, r) +
      ridge(600, 170, c('#7FA0A0', 0.45), r) +
      repeat(8, (n) => tree(n * 120 - 20, 680, 120, c('#7FAE6A', 0.22), c('#7A5A48', 0.2), r)) +
      stroke(`M${x} 200V100`, c('#B8862E'), 8) +
      stroke(`M${x - 14} 176H${x + 14}M${x - 11} 158H${x + 11}M${x - 8} 140H${x + 8}`, c('#E8B64C'), 6) +
      repeat(5, (n) => {
        const [w, y] = [150 + n * 34, 226 + n * 96];
        return (
          rect(x - w * 0.3, y - 4, w * 0.6, 78, c('#B8382E')) +
          repeat(3, (k) => rect(x - w * 0.24 + k * w * 0.18, y + 18, w * 0.12, 46, glassIn(h))) +
          eaves(x, y, w * 1.24, 44, c('#3E4A56'))
        );
      }) +
      rect(x - 110, 680, 220, 40, c('#B8B0A4')) +
      hill(716, 24, c('#8AB06A')) +
      tree(40, 800, 240, c('#E8804E'), c('#6E4A3E'), r)
    );
  },
  splitGate(h, r) {
    const c = inHour(h);
    const half = (side) => {
      const at = (x) => 384 + side * x;
      return (
        shape(
          `M${at(180)} 110V860H${at(430)}V730H${at(352)}V660H${at(330)}V580H${at(310)}V500H${at(288)}V420H${at(266)}V340H${at(244)}V260H${at(224)}V180H${at(202)}V110Z`,
          c('#B8704E'),
        ) +
        [660, 580, 500, 420, 340, 260, 180]
          .map(
            (y, n) =>
              rect(Math.min(at(176), at(364 - n * 22)), y, 188 - n * 22, 17, c('#8E8A86')) +
              shape(
                `M${at(364 - n * 22)} ${y + 4}q${side * 16} -12 ${side * 12} -38q${-side * 20} 8 ${-side * 34} 36Z`,
                c('#A8A49E'),
              ),
          )
          .join('') +
        rect(Math.min(at(180), at(194)), 110, 14, 750, '#2A1840', 'opacity=".1"') +
        [300, 460, 620].map((y) => circle(at(212), y, 11, c('#D8A07A'))).join('')
      );
    };
    return (
      open(h, r) +
      peak(384, 640, 330, 400, c('#7A90A8', 0.4), '', c('#5A6E8A', 0.4)) +
      ridge(640, 60, c('#6E9A7A', 0.3), r) +
      repeat(9, (n) => tree(n * 100 - 20, 690, 80, c('#6EA45C', 0.15), c('#6E4E3E', 0.1), r)) +
      half(-1) +
      half(1) +
      [-1, 1]
        .map(
          (side) =>
            `<g transform="translate(${384 + side * 330} 800) scale(${side} 1)">${rect(-30, -60, 60, 70, c('#8E8A86'))}${circle(0, -90, 34, c('#A8A49E'))}${rect(-32, -60, 64, 34, '#FFFFFF')}${repeat(8, (n) => rect(-32 + (n % 4) * 16, n < 4 ? -60 : -43, 16, 17, (n + (n > 3 ? 1 : 0)) % 2 ? '#2A2630' : '#FFFFFF'))}</g>`,
        )
        .join('') +
      rect(-40, 806, 850, 280, c('#A8A098')) +
      stroke('M-40 850H810M-40 910H810', c('#8A827A'), 6)
    );
  },
  palace(h, r) {
    const c = inHour(h);
    const wall = '#F6DFA8';
    return (
      open(h, r) +
      rect(-40, 380, 850, 330, c(wall)) +
      shape('M-40 384L0 310H250L270 384ZM498 384L518 310H770L810 384Z', c('#6E8090')) +
      rect(-40, 372, 850, 18, c('#FFFFFF')) +
      repeat(
        13,
        (n) =>
          rect(n * 66 - 34, 380, 14, 330, c('#FFFFFF')) +
          rect(n * 66 - 12, 430, 32, 84, glassIn(h)) +
          rect(n * 66 - 12, 560, 32, 120, glassIn(h)) +
          box(
            [
              [n * 66 - 20, 426],
              [n * 66 + 4, 406],
              [n * 66 + 28, 426],
            ],
            c('#FFFFFF'),
          ),
      ) +
      rect(230, 330, 308, 380, c(mix(wall, '#FFFFFF', 0.3))) +
      box(
        [
          [214, 334],
          [384, 250],
          [554, 334],
        ],
        c('#FFFFFF'),
      ) +
      shape('M210 300C210 150 300 124 384 116C468 124 558 150 558 300Z', c('#5E9088')) +
      stroke('M290 296C280 190 320 140 384 120M478 296C488 190 448 140 384 120', c('#E0B452'), 6) +
      rect(20, 290, 70, 90, c(wall)) +
      shape('M10 294C10 220 100 220 100 294Z', c('#5E9088')) +
      rect(680, 290, 70, 90, c(wall)) +
      shape('M670 294C670 220 760 220 760 294Z', c('#5E9088')) +
      rect(-40, 706, 850, 380, c('#E8DCC0')) +
      repeat(6, (n) => {
        const x = n < 3 ? n * 74 + 10 : 590 + (n - 3) * 74;
        return (
          shape(`M${x - 28} 780L${x} 620L${x + 28} 780Z`, c('#4E8A52')) +
          rect(x - 22, 776, 44, 34, c('#C8C0B4'))
        );
      }) +
      [-40, 540]
        .map(
          (x) =>
            rect(x, 800, 270, 50, c('#5E9A56'), 'rx="20"') +
            repeat(9, (n) => circle(x + 20 + n * 28, 800, 9, c(n % 2 ? '#F07A9A' : '#FFFFFF'))),
        )
        .join('')
    );
  },
  eastPalace(h, r) {
    const c = inHour(h);
    return (
      open(h, r) +
      rect(-20, 390, 810, 250, c('#A82E28')) +
      repeat(
        11,
        (n) =>
          rect(n * 78 - 16, 390, 24, 250, c('#C83A2E')) +
          rect(n * 78 + 16, 440, 38, 200, isDark(h) ? '#FFD58A' : c('#5E2A24')) +
          stroke(
            `M${n * 78 + 28} 440V640M${n * 78 + 42} 440V640M${n * 78 + 16} 490H${n * 78 + 54}M${n * 78 + 16} 540H${n * 78 + 54}`,
            c('#E0A84A'),
            3,
          ),
      ) +
      rect(-40, 372, 850, 40, c('#2E6A7A')) +
      repeat(20, (n) => rect(n * 42 - 34, 380, 24, 22, c(n % 2 ? '#4EA08A' : '#E8B64C'))) +
      eaves(384, 376, 880, 100, c('#E8A63A'), c('#FBE09A')) +
      rect(120, 262, 528, 40, c('#2E6A7A')) +
      eaves(384, 268, 660, 140, c('#E8A63A'), c('#FBE09A')) +
      repeat(
        3,
        (n) =>
          rect(-40, 640 + n * 44, 850, 44, c(['#FBF8F2', '#EDE8E0', '#DDD6CC'][n])) +
          repeat(21, (k) => rect(k * 42 - 36, 622 + n * 44, 11, 40, c('#FFFFFF'))) +
          stroke(`M-40 ${634 + n * 44}H810`, c('#D0C8BC'), 6),
      ) +
      rect(-40, 772, 850, 310, c('#C8C0B4')) +
      stroke('M-40 810H810M-40 880H810M260 772L80 1080M508 772L688 1080', c('#A8A094'), 5)
    );
  },
  greatWall(h, r) {
    const c = inHour(h);
    const fort = (x, y, s, far) =>
      `<g transform="translate(${x} ${y}) scale(${s})">${rect(-50, -100, 100, 110, c('#B8A488', far))}${repeat(5, (n) => rect(-56 + n * 25, -120, 14, 24, c('#B8A488', far)))}${[-26, 10].map((at) => rect(at, -70, 17, 34, c('#4A3E44', far), 'rx="8"')).join('')}</g>`;
    const wall = (d, wide, far) =>
      stroke(d, c('#8E7C68', far), wide + 10) +
      stroke(d, c('#D0BE9E', far), wide) +
      dashes(d, c('#8E7C68', far), wide + 16, '4 15', 'opacity=".7"') +
      stroke(d, c('#D8C8AA', far), wide * 0.8);
    return (
      open(h, r) +
      ridge(520, 260, c('#7FA098', 0.5), r, 7) +
      wall('M330 420C400 390 450 330 520 320S600 250 660 230S740 170 830 190', 10, 0.35) +
      fort(660, 234, 0.5, 0.35) +
      shape('M-40 520C60 440 160 420 260 500S440 560 560 470S760 400 830 430V1080H-40Z', c('#7A9A6A', 0.2)) +
      wall('M-40 470C40 440 110 400 180 440S260 540 380 540S540 470 600 440S740 380 830 400', 24, 0.12) +
      fort(120, 424, 0.9, 0.12) +
      fort(640, 430, 1, 0.1) +
      shape('M-40 700C160 600 300 720 460 680S700 600 830 640V1080H-40Z', c('#6E9458')) +
      repeat(22, () =>
        circle(r(-20, 790), r(700, 820), r(20, 44), c(pick(r, ['#5E8A4E', '#7FA65E', '#8AB068']))),
      ) +
      rect(-40, 800, 850, 290, c('#B8A488')) +
      repeat(8, (n) => rect(n * 110 - 50, 754, 66, 60, c('#C4B296')))
    );
  },
  cathedral(h, r) {
    const c = inHour(h);
    const stone = '#B4AAA0';
    const tower = (x) =>
      rect(x - 74, 330, 148, 480, c(stone)) +
      rect(x + 34, 330, 40, 480, '#2A1840', 'opacity=".14"') +
      [-74, 66]
        .map(
          (at) =>
            rect(x + at, 300, 18, 510, c(mix(stone, '#FFFFFF', 0.2))) +
            box(
              [
                [x + at - 3, 302],
                [x + at + 9, 230],
                [x + at + 21, 302],
              ],
              c(mix(stone, '#3A3048', 0.25)),
            ),
        )
        .join('') +
      box(
        [
          [x - 56, 332],
          [x, 92],
          [x + 56, 332],
        ],
        c(mix(stone, '#3A3048', 0.18)),
      ) +
      stroke(
        repeat(6, (n) => `M${n1(x - 6 - n * 9)} ${128 + n * 36}H${n1(x + 6 + n * 9)}`),
        c(mix(stone, '#FFFFFF', 0.25)),
        6,
      ) +
      [-26, 26].map((at) => shape(pointed(x + at, 500, 36, 130), glassIn(h))).join('') +
      shape(pointed(x, 800, 84, 230), c(mix(stone, '#3A3048', 0.4))) +
      stroke(`M${x - 70} 530H${x + 70}M${x - 70} 550H${x + 70}`, c(mix(stone, '#FFFFFF', 0.25)), 6);
    return (
      open(h, r) +
      rect(150, 360, 468, 440, c(stone)) +
      box(
        [
          [190, 364],
          [384, 210],
          [578, 364],
        ],
        c(mix(stone, '#3A3048', 0.1)),
      ) +
      circle(384, 480, 110, c(mix(stone, '#FFFFFF', 0.25))) +
      circle(384, 480, 96, c('#5E4A8A')) +
      repeat(
        12,
        (n) =>
          `<path transform="translate(384 480) rotate(${n * 30})" d="M0 -20L-20 -88H20Z" fill="${c(['#E0605E', '#F2C65E', '#5AA8D8'][n % 3])}"/>`,
      ) +
      tower(90) +
      tower(678) +
      rect(-40, 796, 850, 290, c('#C4BCB0')) +
      stroke('M-40 830H810M-40 890H810', c('#A49C90'), 5)
    );
  },
  villageChurch(h, r) {
    const c = inHour(h);
    return (
      open(h, r) +
      ridge(600, 130, c('#7F9AA8', 0.45), r) +
      hill(640, 60, c('#A8C88A', 0.3)) +
      rect(470, 480, 190, 220, c('#FBF6EA')) +
      shape('M456 486L500 400H660V486Z', c('#A8543C')) +
      [500, 570].map((x) => shape(pointed(x, 640, 30, 96), glassIn(h))).join('') +
      rect(610, 290, 100, 410, c('#FFFBF2')) +
      rect(680, 290, 30, 410, '#2A1840', 'opacity=".1"') +
      shape('M600 294L660 130L720 294Z', c('#5E7A86')) +
      stroke('M660 134V96M648 108H672', c('#E0B452'), 7) +
      circle(660, 350, 24, c('#FFFFFF')) +
      circle(660, 350, 24, 'none', `stroke="${c('#3A3440')}" stroke-width="5"`) +
      stroke('M660 350V334M660 350L670 356', c('#3A3440'), 4) +
      shape(pointed(660, 470, 36, 70), c('#5E4A50')) +
      shape(pointed(660, 700, 56, 120), c('#7A4A34')) +
      hill(720, 30, c('#8FBE6E')) +
      tree(80, 760, 210, c('#74A65C'), c('#6E4E3E'), r) +
      shape('M640 700C600 760 700 820 560 1080H800C830 900 720 780 680 700Z', c('#E6D3AE')) +
      [240, 540, 590]
        .map(
          (x, n) =>
            rect(x - 4, 740 + n * 8, 9, 44, c('#8E8A92')) + rect(x - 17, 750 + n * 8, 34, 8, c('#8E8A92')),
        )
        .join('')
    );
  },
  throneHall(h, r) {
    const { c, drawn } = interior({ ...h, dark: Math.max(h.dark, 0.12) }, r, {
      wall: '#A8A0B0',
      floor: '#6E6478',
      window: null,
      lamp: false,
    });
    const stones = repeat(40, () =>
      rect(r(-20, 760), 100 + Math.floor(r(0, 16)) * 40, r(50, 100), 4, '#2A1E3A', 'opacity=".16"'),
    );
    const banner = (x, color) =>
      shape(`M${x - 46} 120H${x + 46}V440L${x} 400L${x - 46} 440Z`, c(color)) +
      stroke(`M${x - 36} 130V410M${x + 36} 130V410`, c('#E8B64C'), 5) +
      shape(`M${x} 200l13 30l32 3l-24 22l8 32l-29 -17l-29 17l8 -32l-24 -22l32 -3Z`, c('#E8B64C')) +
      rect(x - 56, 110, 112, 13, c('#5E3E2E'));
    const torch = (x) =>
      rect(x - 7, 510, 14, 90, '#5E3A2A') +
      bulb(x, 490, 22) +
      shape(
        `M${x} 440C${x + 24} 474 ${x + 18} 500 ${x} 506C${x - 18} 500 ${x - 24} 474 ${x} 440Z`,
        '#FFB03C',
      );
    return (
      drawn +
      stones +
      [188, 580]
        .map(
          (x) =>
            rect(x - 24, -40, 48, 800, c('#C4BCCC')) +
            rect(x - 24, -40, 14, 800, '#FFF', 'opacity=".3"') +
            rect(x - 34, 716, 68, 46, c('#B0A8B8')),
        )
        .join('') +
      banner(92, '#A8283A') +
      banner(676, '#A8283A') +
      torch(92) +
      torch(676) +
      rect(-40, 740, 850, 30, c('#8A8094')) +
      rect(120, 720, 528, 40, c('#9A90A4')) +
      shape('M244 760V210C244 150 320 130 384 104C448 130 524 150 524 210V760Z', c('#D8A43E')) +
      shape('M264 760V224C264 176 330 160 384 136C438 160 504 176 504 224V760Z', c('#9A1E34')) +
      repeat(12, (n) => circle(290 + (n % 4) * 62, 230 + Math.floor(n / 4) * 110, 7, c('#E8B64C'))) +
      [244, 524].map((x) => circle(x, 214, 21, c('#F2C85A')) + circle(x - 5, 208, 7, '#FFFBE0')).join('') +
      circle(384, 120, 17, c('#5EC0E0')) +
      rect(196, 600, 60, 160, c('#D8A43E'), 'rx="10"') +
      rect(512, 600, 60, 160, c('#D8A43E'), 'rx="10"') +
      shape('M250 760H518L640 1080H128Z', c('#A8283A')) +
      stroke('M262 760L150 1080M506 760L618 1080', c('#E8B64C'), 7)
    );
  },
  wizardStudy(h, r) {
    const dim = { ...h, dark: Math.max(h.dark, 0.34), shadow: mix(h.shadow, '#2A1A4A', 0.5) };
    const { c, drawn } = interior(dim, r, {
      wall: '#6E5A86',
      floor: '#5E4238',
      window: [560, 130, 170, 270],
      lamp: false,
    });
    return (
      drawn +
      [250, 390, 530]
        .map(
          (y) =>
            rect(-40, y, 270, 15, c('#8A5A3C')) +
            (y === 390
              ? jars(c, r, -20, y, 240, ['#5EE0B0', '#C86AF0', '#F2A84E', '#5AB4F0'])
              : books(c, r, -30, y, 250)),
        )
        .join('') +
      circle(650, 210, 46, 'none', `stroke="${c('#E8B64C')}" stroke-width="5" opacity=".6"`) +
      `<g transform="translate(650 560)">${stroke('M0 30L-50 190M0 30L50 190M0 30V180', c('#8A5A3C'), 11)}<g transform="rotate(-32)">${rect(-110, -22, 200, 44, c('#C8923E'), 'rx="9"')}${rect(84, -29, 34, 58, c('#E8B64C'), 'rx="7"')}${rect(-140, -14, 36, 28, c('#A8722E'), 'rx="5"')}</g></g>` +
      `<g transform="translate(210 150)">${circle(0, 0, 54, 'none', `stroke="${c('#E8B64C')}" stroke-width="6"`)}${oval(0, 0, 54, 17, 'none', `stroke="${c('#E8B64C')}" stroke-width="5" transform="rotate(28)"`)}${oval(0, 0, 17, 54, 'none', `stroke="${c('#E8B64C')}" stroke-width="5" transform="rotate(28)"`)}${circle(0, 0, 15, c('#5AB4F0'))}</g>` +
      rect(-40, 690, 850, 26, c('#8A5A3C')) +
      rect(-40, 716, 850, 400, c('#6E4430')) +
      `<g transform="translate(90 690)">${shape('M-44 0H44L30 -24H-30Z', c('#E8B64C'))}${circle(0, -62, 52, '#9CB8FF', 'opacity=".9"')}${circle(0, -62, 84, '#9CB8FF', 'opacity=".24"')}${shape('M-28 -74C-10 -104 20 -80 6 -60S-20 -30 24 -36', 'none', 'stroke="#FFFFFF" stroke-width="7" opacity=".8"')}${circle(-18, -82, 10, '#FFFFFF', 'opacity=".8"')}</g>` +
      [200, 560, 720]
        .map(
          (x, n) => rect(x - 11, 690 - 60 - n * 12, 22, 60 + n * 12, '#FBF2DC') + bulb(x, 616 - n * 12, 12),
        )
        .join('') +
      repeat(26, () =>
        circle(r(0, 768), r(110, 680), r(2, 5), pick(r, ['#FFE9A0', '#C8A8FF', '#8CE0FF']), 'opacity=".85"'),
      )
    );
  },
  waterTemple: (h, r) => {
    const c = inHour(h);
    return (
      open(h, r) +
      ridge(600, 160, c('#7F9AA8', 0.45), r) +
      water(h, r, 610, '#4E92A8') +
      rect(530, 300, 32, 440, c('#D8452E')) +
      rect(710, 300, 32, 440, c('#D8452E')) +
      rect(500, 360, 272, 26, c('#D8452E')) +
      shape('M470 270C560 296 710 296 802 270L794 318C700 332 570 332 478 318Z', c('#D8452E')) +
      shape('M464 256C560 286 712 286 808 256L802 280C706 306 566 306 470 280Z', c('#2E2A38')) +
      repeat(5, (n) => rect(520 + n * 8, 740 + n * 22, 230 - n * 16, 8, c('#D8452E'), 'opacity=".4"'))
    );
  },
};
