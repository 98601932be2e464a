// Where few people live: villages of different countries, what grows around them, and the roofs from above.
import { mix, repeat } from './pen.mjs';
import {
  box,
  circle,
  eaves,
  glassIn,
  halo,
  hill,
  inHour,
  isDark,
  n1,
  open,
  oval,
  palm,
  peak,
  pick,
  rect,
  ridge,
  shape,
  stroke,
  tree,
  water,
} from './scenery.mjs';

/** With a roof of tiles and a chimney; its floor is at `y`. */
const cottage = (h, c, x, y, s, wall, roof, far = 0) =>
  `<g transform="translate(${x} ${y}) scale(${s})">${rect(-90, -130, 180, 130, c(wall, far))}${rect(40, -240, 26, 60, c('#A8705A', far))}${shape('M-112 -124L-74 -220H74L112 -124Z', c(roof, far))}${[-64, 24].map((at) => rect(at, -100, 40, 46, glassIn(h, far)) + rect(at - 10, -100, 9, 46, c('#5E8A6A', far)) + rect(at + 41, -100, 9, 46, c('#5E8A6A', far))).join('')}${rect(-16, -70, 32, 70, c('#7A4E38', far))}</g>`;

/** Thick straw over wood, as in warm countries; on legs when it floods. */
const thatched = (h, c, x, y, s, legs = 0) =>
  `<g transform="translate(${x} ${y}) scale(${s})">${
    legs
      ? stroke(
          repeat(4, (n) => `M${-96 + n * 64} 0V${-legs}`),
          c('#6E4E38'),
          13,
        ) + stroke(`M110 0L70 ${-legs}M90 ${-legs * 0.3}h16M80 ${-legs * 0.6}h16`, c('#8A6448'), 8)
      : ''
  }<g transform="translate(0 ${-legs})">${rect(-110, -110, 220, 110, c('#B88A5C'))}${stroke(
    repeat(10, (n) => `M${-100 + n * 22} -110V0`),
    c('#96683E'),
    5,
  )}${rect(-24, -84, 48, 84, c('#5E3E2C'))}${rect(-90, -84, 44, 40, glassIn(h))}${rect(46, -84, 44, 40, glassIn(h))}${shape('M-150 -96C-110 -150 -70 -220 -50 -240H50C70 -220 110 -150 150 -96C100 -104 -100 -104 -150 -96Z', c('#C8A25E'))}${stroke(
    repeat(13, (n) => `M${n1((n - 6) * 8)} -236L${(n - 6) * 23} -102`),
    c('#A07C40'),
    5,
  )}</g></g>`;

export const VILLAGES = {
  // A door, a window, and a porch before them.
  houseFront(h, r) {
    const c = inHour(h);
    const wall = pick(r, ['#E8DCC4', '#BFD0D4', '#E4C8A8', '#D8D8CC']);
    const pot = (x, y, s, color) =>
      `<g transform="translate(${x} ${y}) scale(${s})">${repeat(7, (n) => circle((n - 3) * 19, -62 - (n % 3) * 19, 21, c('#5E9A5A')))}${repeat(9, (n) => circle((n - 4) * 16, -70 - ((n * 5) % 4) * 13, 10, c(color)))}${shape('M-52 -44H52L40 40H-40Z', c('#C0704C'))}</g>`;
    return (
      rect(-40, -40, 850, 1110, c(wall)) +
      stroke(
        repeat(19, (n) => `M-40 ${n * 42}H810`),
        c('#A89C8C'),
        4,
        'opacity=".4"',
      ) +
      rect(486, 226, 220, 560, c('#F8F4EC')) +
      rect(508, 250, 176, 536, c(pick(r, ['#3E7A6A', '#A8442E', '#2E5A86']))) +
      rect(534, 280, 124, 160, glassIn(h), 'rx="8"') +
      stroke('M596 280V440M534 360H658', c('#F8F4EC'), 7) +
      rect(534, 480, 124, 250, '#1A1030', 'opacity=".14" rx="8"') +
      circle(664, 540, 11, c('#E8BE62')) +
      rect(88, 226, 236, 290, c('#F8F4EC')) +
      rect(106, 244, 200, 254, glassIn(h)) +
      stroke('M206 244V498M106 366H306', c('#F8F4EC'), 9) +
      [40, 330]
        .map(
          (x) =>
            rect(x, 226, 46, 290, c('#5E8A7E')) +
            stroke(
              repeat(9, (n) => `M${x + 7} ${250 + n * 29}h32`),
              '#1A1030',
              3,
              'opacity=".3"',
            ),
        )
        .join('') +
      rect(-40, -40, 850, 150, c('#8A5A42')) +
      rect(-40, 104, 850, 30, c('#F8F4EC')) +
      (isDark(h) ? halo(420, 230, 190, '#FFD08A', 0.9) : '') +
      rect(402, 200, 36, 56, '#FFEEB8', 'rx="9"') +
      rect(-40, 786, 850, 300, c('#B08A66')) +
      stroke('M-40 830H810M-40 884H810M-40 950H810', c('#8A6648'), 6) +
      stroke('M-40 640H400' + repeat(9, (n) => `M${n * 50 - 20} 640V786`), c('#F8F4EC'), 15) +
      [14, 744].map((x) => rect(x - 17, 130, 34, 670, c('#F8F4EC'))).join('') +
      pot(444, 790, 1, '#E0566E') +
      pot(740, 800, 1.2, '#F2B63D')
    );
  },
  village(h, r) {
    const c = inHour(h);
    return (
      open(h, r) +
      ridge(590, 130, c('#8AA0A8', 0.45), r) +
      hill(610, 70, c('#A8C88A', 0.35)) +
      `<g transform="translate(520 640)">${rect(-24, -230, 48, 230, c('#F4ECDC', 0.1))}${box(
        [
          [-32, -228],
          [0, -330],
          [32, -228],
        ],
        c('#7A4A40', 0.1),
      )}${circle(0, -190, 12, c('#5E5468', 0.1))}</g>` +
      cottage(h, c, 250, 640, 0.6, '#F0DCC0', '#B8603E', 0.15) +
      cottage(h, c, 430, 640, 0.55, '#F8F0E0', '#A8543C', 0.15) +
      hill(670, 30, c('#94BE70', 0.05), 90) +
      cottage(h, c, 84, 740, 1.15, '#FBF2DC', '#B8583C') +
      cottage(h, c, 680, 740, 1.25, '#F2D8B0', '#A84E36') +
      tree(196, 740, 110, c('#74A65C'), c('#6E4E3E'), r) +
      hill(770, 14, c('#8AB865')) +
      repeat(14, (n) => rect(n * 60 - 40, 756, 13, 70, c('#E8DCC4'))) +
      stroke('M-40 780H810', c('#E8DCC4'), 10)
    );
  },
  tropicalVillage(h, r) {
    const c = inHour(h);
    return (
      open(h, r) +
      peak(420, 600, 330, 230, c('#7F9FA8', 0.45), '', c('#5E7F92', 0.45)) +
      repeat(8, (n) => tree(n * 116 - 20, 640, r(90, 130), c('#6EA45C', 0.2), c('#6E4E3E', 0.2), r)) +
      hill(660, 24, c('#98C070')) +
      palm(c, 200, 720, 400, -0.12) +
      palm(c, 560, 700, 330, 0.1) +
      thatched(h, c, 70, 740, 1.05) +
      thatched(h, c, 690, 740, 1.15) +
      shape('M330 680C300 780 160 900 60 1080H700C640 900 500 780 450 680Z', c('#C8865A')) +
      repeat(
        3,
        (n) =>
          `<g transform="translate(${[190, 560, 230][n]} ${[790, 800, 830][n]})">${oval(0, 0, 22, 16, c(['#B8583A', '#FBF6EA', '#8A4A34'][n]))}${circle(18, -16, 9, c(['#B8583A', '#FBF6EA', '#8A4A34'][n]))}${shape('M-18 -4L-36 -20L-12 -12Z', c('#3E4A3A'))}${stroke('M16 -27v-6M26 -15h7', '#E0442E', 5)}</g>`,
      )
    );
  },
  stiltHouse(h, r) {
    const c = inHour(h);
    return (
      open(h, r) +
      ridge(590, 200, c('#7F9F9A', 0.45), r) +
      repeat(8, (n) => tree(n * 116 - 20, 640, r(90, 130), c('#6EA45C', 0.2), c('#6E4E3E', 0.2), r)) +
      water(h, r, 660, '#7AA894') +
      palm(c, 230, 700, 360, -0.1) +
      thatched(h, c, 80, 760, 1, 110) +
      thatched(h, c, 676, 780, 1.15, 120) +
      repeat(22, (n) =>
        stroke(
          `M${n < 11 ? n * 22 - 20 : 560 + (n - 11) * 22} 820q${n1(r(-14, 14))} -40 ${n1(r(-20, 20))} ${n1(r(-90, -40))}`,
          c('#8AB85E'),
          6,
        ),
      )
    );
  },
  eastVillage(h, r) {
    const c = inHour(h);
    const house = (x, y, s) =>
      `<g transform="translate(${x} ${y}) scale(${s})">${rect(-130, -110, 260, 110, c('#F4ECDA'))}${stroke('M-130 -110V0M-44 -110V0M44 -110V0M130 -110V0M-130 -40H130', c('#6E4A34'), 11)}${rect(-34, -96, 68, 96, glassIn(h))}${stroke('M0 -96V0M-34 -64H34M-34 -32H34', c('#8E6448'), 5)}${eaves(0, -100, 330, 90, c('#5A626A'))}</g>`;
    return (
      open(h, r) +
      ridge(580, 220, c('#7F9FA0', 0.5), r) +
      ridge(620, 110, c('#6E9680', 0.3), r) +
      house(330, 640, 0.5) +
      house(480, 650, 0.5) +
      repeat(6, (n) =>
        shape(
          `M-40 ${650 + n * 26}C200 ${630 + n * 28} 520 ${670 + n * 24} 810 ${640 + n * 26}V1080H-40Z`,
          c(n % 2 ? '#A8CE6E' : '#8CB85A', 0.1),
        ),
      ) +
      house(70, 750, 1) +
      house(700, 750, 1.1) +
      tree(216, 760, 140, c('#9AA850'), c('#6E4A3E'), r) +
      repeat(14, () => circle(216 + r(-86, 86), 550 + r(-60, 80), 11, c('#F07A2E'))) +
      hill(790, 12, c('#C8B48A')) +
      repeat(5, (n) =>
        shape(
          `M${[20, 90, 560, 620, 760][n]} 840C${[0, 70, 540, 600, 740][n]} 800 ${[10, 80, 550, 610, 750][n]} 770 ${[24, 94, 564, 624, 764][n]} 766H${[44, 114, 584, 644, 784][n]}C${[60, 130, 600, 660, 800][n]} 770 ${[70, 140, 610, 670, 810][n]} 800 ${[50, 120, 590, 650, 790][n]} 840Z`,
          c('#7A4A34'),
        ),
      )
    );
  },
  oldRoofs(h, r) {
    const c = inHour(h);
    const roof = (x, y, w, high, color, far) =>
      box(
        [
          [x - w / 2, y],
          [x - w * 0.3, y - high],
          [x + w * 0.3, y - high],
          [x + w / 2, y],
        ],
        c(color, far),
      ) +
      stroke(
        repeat(
          5,
          (n) =>
            `M${n1(x - w * (0.33 + n * 0.035))} ${n1(y - high * (0.84 - n * 0.18))}H${n1(x + w * (0.33 + n * 0.035))}`,
        ),
        c(mix(color, '#3A1830', 0.3), far),
        4,
      ) +
      rect(x + w * 0.12, y - high - 44, 30, 66, c('#A87460', far)) +
      rect(x + w * 0.12 - 5, y - high - 50, 40, 11, c('#7A5048', far)) +
      rect(x - w * 0.2, y - high * 0.7, w * 0.14, high * 0.4, glassIn(h, far)) +
      rect(x - w / 2 + 12, y, w - 24, 400, c('#F0DEC0', far));
    return (
      open(h, r) +
      `<g transform="translate(560 560)">${rect(-28, -260, 56, 300, c('#E8DCC8', 0.25))}${box(
        [
          [-36, -258],
          [0, -400],
          [36, -258],
        ],
        c('#5E8A86', 0.25),
      )}${circle(0, -216, 14, c('#FFFBEA', 0.2))}</g>` +
      repeat(7, (n) =>
        roof(n * 130 - 10, 540 + (n % 3) * 14, 160, 70, ['#B8684E', '#C87A5A', '#A85A44'][n % 3], 0.3),
      ) +
      repeat(5, (n) =>
        roof(n * 200 - 20, 640 + (n % 2) * 20, 230, 100, ['#B85A3E', '#A84E38', '#C87050'][n % 3], 0.12),
      ) +
      roof(60, 760, 330, 130, '#B8523A', 0) +
      roof(710, 770, 340, 140, '#A84A34', 0) +
      shape('M-40 850L810 830V1080H-40Z', c('#9A4A36')) +
      stroke(
        repeat(7, (n) => `M-40 ${870 + n * 32}L810 ${850 + n * 32}`),
        c('#7A3628'),
        5,
      ) +
      stroke('M130 250q16 -16 28 0q14 -16 30 0M200 300q12 -12 22 0q10 -12 24 0', c('#4A4A5E'), 5)
    );
  },
  vegetableGarden(h, r) {
    const c = inHour(h);
    const cabbage = (x, y, s) =>
      circle(x, y, 30 * s, c('#5E9A5A')) +
      circle(x - 4 * s, y - 5 * s, 22 * s, c('#8AC074')) +
      circle(x - 2 * s, y - 7 * s, 12 * s, c('#C4E0A0'));
    return (
      open(h, r) +
      repeat(6, (n) => tree(n * 160 - 20, 620, 110, c('#7FAE6A', 0.25), c('#7A5A48', 0.2), r)) +
      hill(620, 14, c('#98C272')) +
      `<g transform="translate(660 690)">${rect(-110, -180, 220, 180, c('#7FA8A0'))}${stroke(
        repeat(9, (n) => `M${-96 + n * 24} -180V0`),
        c('#648C84'),
        4,
      )}${shape('M-136 -170L0 -260L136 -170Z', c('#A8543C'))}${rect(-90, -130, 64, 56, glassIn(h))}${rect(20, -130, 60, 130, c('#F4ECDC'))}</g>` +
      tree(60, 720, 190, c('#74A65C'), c('#6E4E3E'), r) +
      repeat(9, () => circle(60 + r(-110, 110), 440 + r(-70, 90), 13, c('#E0342E'))) +
      repeat(
        4,
        (n) =>
          rect(-40, 700 + n * 60, 850, 42, c('#8A5E42')) +
          repeat(15, (k) =>
            n % 2
              ? cabbage(k * 58 - 20, 712 + n * 60, 0.8)
              : stroke(`M${k * 58 - 20} ${724 + n * 60}v-70`, c('#C8A070'), 5) +
                circle(k * 58 - 20, 680 + n * 60, 22, c('#6EA850')) +
                circle(k * 58 - 28, 690 + n * 60, 9, c('#E8442E')) +
                circle(k * 58 - 10, 676 + n * 60, 8, c('#F2782E')),
          ),
      ) +
      repeat(16, (n) => rect(n * 54 - 40, 640, 15, 56, c('#FBF6EA'))) +
      stroke('M-40 662H540', c('#FBF6EA'), 9)
    );
  },
  himalaya(h, r) {
    const c = inHour(h);
    const colors = ['#3E7AC0', '#FFFFFF', '#D8343A', '#4EA05E', '#F2C23E'];
    const flags = (y, deep, size) =>
      stroke(`M-40 ${y}Q384 ${y + deep * 2} 810 ${y - 20}`, '#5E5060', 4) +
      repeat(17, (n) => {
        const t = (n + 0.5) / 17;
        const x = -40 + 850 * t;
        return shape(
          `M${n1(x - size / 2)} ${n1(y + deep * 4 * t * (1 - t) - 20 * t)}h${size}l-4 ${size * 1.2}h${-size + 6}Z`,
          c(colors[n % 5]),
        );
      });
    return (
      open(h, r) +
      repeat(3, (n) =>
        peak(
          [130, 640, 390][n],
          680,
          [300, 320, 260][n],
          [440, 500, 330][n],
          c('#7F9FC0', 0.3 + (n === 2 ? 0.15 : 0)),
          c('#FFFFFF', 0.05),
          c('#46628A', 0.3),
        ),
      ) +
      repeat(3, (n) =>
        peak(n * 330 + 60, 720, 220, 170, c('#6E8AA0', 0.15), c('#FFFFFF', 0.05), c('#4E6A86', 0.15)),
      ) +
      hill(720, 40, c('#A8A072')) +
      `<g transform="translate(650 760)">${rect(-76, -40, 152, 44, c('#FFFFFF'))}${rect(-60, -70, 120, 32, c('#F4F0E8'))}${shape('M-56 -68C-60 -130 60 -130 56 -68Z', c('#FFFFFF'))}${rect(-20, -146, 40, 34, c('#F2C23E'))}${circle(-8, -130, 4, '#2A2630')}${circle(8, -130, 4, '#2A2630')}${shape('M-15 -146L0 -220L15 -146Z', c('#E0A83E'))}</g>` +
      flags(150, 40, 34) +
      flags(230, 60, 40)
    );
  },
  cliffs(h, r) {
    const c = inHour(h);
    return (
      open(h, r, 0.6) +
      water(h, r, 590, '#2F7FA4') +
      shape('M470 1080L500 640L520 560L560 430L600 380H830V1080Z', c('#B8A48E')) +
      stroke(
        'M540 500H820M520 580H820M506 660H820M498 740H820M640 390V600M720 400V700M590 600V800',
        c('#94806E'),
        7,
        'opacity=".7"',
      ) +
      shape('M556 430C580 380 640 360 700 364S790 350 830 356V410C740 420 640 400 556 430Z', c('#7FB058')) +
      shape('M-40 1080V560L40 540L90 560L120 640L150 720L190 1080Z', c('#A8947E', 0.08)) +
      shape('M-40 560C0 520 60 520 96 560C50 570 0 580 -40 590Z', c('#7FB058', 0.08)) +
      repeat(9, (n) =>
        oval(
          [480, 510, 460, 180, 150, 210, 530, 440, 230][n],
          [730, 700, 780, 730, 700, 790, 790, 820, 830][n],
          46,
          11,
          '#FFFFFF',
          'opacity=".75"',
        ),
      ) +
      shape('M-40 830C200 790 560 800 810 830V1080H-40Z', c('#86B65C')) +
      stroke(
        'M260 230q16 -16 28 0q14 -16 30 0M500 200q12 -12 22 0q10 -12 24 0M180 330q12 -12 22 0q10 -12 24 0',
        '#FFFFFF',
        6,
      )
    );
  },
  coffeeFarm(h, r) {
    const c = inHour(h);
    const bush = (x, y, s) =>
      `<g transform="translate(${n1(x)} ${n1(y)}) scale(${s.toFixed(2)})">${repeat(11, (n) => `<path transform="translate(${(n % 4) * 34 - 52} ${-Math.floor(n / 4) * 46}) rotate(${(n % 2 ? 1 : -1) * (20 + n * 5)})" d="M0 0C-30 -24 -30 -70 0 -96C30 -70 30 -24 0 0Z" fill="${c(['#2F7A48', '#4E9A54', '#3E8A4C'][n % 3])}"/>`)}${repeat(12, (n) => circle((n % 4) * 32 - 48 + (n % 3) * 5, -20 - Math.floor(n / 4) * 46, 10, c(n % 3 ? '#D8302A' : '#F2A02E')))}</g>`;
    return (
      open(h, r) +
      ridge(570, 240, c('#7FA0A0', 0.5), r) +
      ridge(610, 130, c('#6E9A7A', 0.3), r) +
      repeat(13, (n) => bush(n * 68 - 20 + r(-9, 9), 660 + (n % 2) * 34, 0.5)) +
      palm(c, 570, 660, 260, 0.12) +
      [
        [30, 800, 1.4],
        [150, 760, 1.1],
        [600, 760, 1.1],
        [730, 810, 1.5],
        [90, 900, 1.5],
        [660, 900, 1.4],
      ]
        .map(([x, y, s]) => bush(x, y, s))
        .join('')
    );
  },
  cornField(h, r) {
    const c = inHour(h);
    const stalk = (x, y, s) =>
      `<g transform="translate(${n1(x)} ${n1(y)}) scale(${s.toFixed(2)})">${stroke('M0 0V-360', c('#6E9A44'), 13)}${[-60, -130, -200, -270].map((at, n) => shape(`M0 ${at}C${n % 2 ? 60 : -60} ${at - 80} ${n % 2 ? 130 : -130} ${at - 60} ${n % 2 ? 150 : -150} ${at + 20}C${n % 2 ? 100 : -100} ${at - 30} ${n % 2 ? 50 : -50} ${at - 20} 0 ${at + 24}Z`, c(n % 2 ? '#7FB04E' : '#5E9440'))).join('')}${shape('M8 -150C34 -170 40 -230 24 -262C4 -240 0 -190 8 -150Z', c('#F6CC3E'))}${shape('M4 -140C30 -150 44 -190 40 -220C24 -200 8 -180 4 -140Z', c('#8ABE5A'))}${stroke('M0 -360l-26 -50M0 -360V-420M0 -360l26 -50', c('#D8B45E'), 6)}</g>`;
    return (
      open(h, r) +
      ridge(590, 90, c('#8AA0A0', 0.45), r) +
      rect(-40, 600, 850, 480, c('#7AA24A')) +
      repeat(20, (n) => stalk(n * 44 - 30, 700, 0.5)) +
      [-10, 70, 150, 220, 560, 630, 710, 780]
        .map((x, n) => stalk(x, 860 + (n % 2) * 30, 1.1 + (n % 3) * 0.12))
        .join('')
    );
  },
  wheatField(h, r) {
    const c = inHour(h);
    return (
      open(h, r) +
      hill(600, 60, c('#C8B874', 0.35)) +
      tree(660, 610, 120, c('#7FA05E', 0.15), c('#7A5A48', 0.1), r) +
      rect(-40, 600, 850, 480, c('#E0B450')) +
      repeat(5, (n) =>
        shape(
          `M-40 ${620 + n * 40}C200 ${600 + n * 44} 520 ${640 + n * 38} 810 ${610 + n * 40}V1080H-40Z`,
          c(n % 2 ? '#E8C05E' : '#D8A844'),
        ),
      ) +
      repeat(64, (n) => {
        const [x, s] = [n % 2 ? r(-30, 250) : r(520, 800), 0.5 + (n / 64) * 0.9];
        return `<g transform="translate(${n1(x)} ${n1(690 + (n / 64) * 230)}) scale(${s.toFixed(2)}) rotate(${n1(r(-12, 12))})"><path d="M0 0V-150" stroke="${c('#C89A3E')}" stroke-width="5"/><path d="M0 -146l-13 -15M0 -146l13 -15M0 -166l-13 -15M0 -166l13 -15M0 -186l-13 -15M0 -186l13 -15M0 -206l-9 -15M0 -206l9 -15M0 -210v-20" stroke="${c(pick(r, ['#F6DC8A', '#E8BE5A', '#F2CE74']))}" stroke-width="11" stroke-linecap="round"/></g>`;
      })
    );
  },
};
