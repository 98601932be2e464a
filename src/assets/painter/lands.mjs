// Land that people have made theirs, and land that they haven't: fields, deserts, mountains and woods.
import { BESIDE } from './beside.mjs';
import { mix, repeat } from './pen.mjs';
import {
  box,
  circle,
  dots,
  eaves,
  flower,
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
  pine,
  plant,
  rect,
  ridge,
  shape,
  sky,
  stroke,
  tree,
  water,
} from './scenery.mjs';

/** Rows that run together far away, one colour after the other. */
const rows = (c, colors, [x, y] = [384, 604], count = 22) =>
  repeat(count, (n) => {
    const [from, to] = [(n - count / 2) * 130, (n + 0.72 - count / 2) * 130];
    return box(
      [
        [x + from * 0.05, y],
        [x + to * 0.05, y],
        [x + to * 1.5, 1080],
        [x + from * 1.5, 1080],
      ],
      c(colors[n % colors.length]),
    );
  });

/** Branches full of blossoms over a field with more such trees. */
export const blooming = (h, r, { far, trunk = '#8A6058', near, petals, leaf }) => {
  const c = inHour(h);
  return (
    open(h, r) +
    hill(700, 50, c('#A9CB8E', 0.15)) +
    repeat(5, (n) => tree(n * 180 + 20, 700, 130, c(far, 0.3), c(trunk, 0.2), r)) +
    shape(
      'M-40 1080 C20 800 0 600 90 420 C130 330 210 280 300 250 C210 300 150 360 130 440 C90 600 110 800 120 1080Z',
      c('#6E4A44'),
    ) +
    repeat(90, (n) =>
      circle(
        r(-40, 800),
        r(-40, 330),
        r(20, 58),
        c(leaf && n % 3 === 0 ? leaf : pick(r, near)),
        'opacity=".88"',
      ),
    ) +
    repeat(40, () => flower(r(0, 768), r(20, 380), r(0.5, 1), c(petals)))
  );
};

const dunes = (h, r) => {
  const c = inHour(h);
  return (
    open(h, r) +
    ridge(606, 90, c('#C98A6A', 0.4), r, 6) +
    shape('M-40 640C120 540 240 660 400 600S700 580 810 650V1080H-40Z', c('#E4AE72', 0.1)) +
    shape('M-40 770C200 670 300 800 500 750S760 720 810 770V1080H-40Z', c('#D59558'))
  );
};

const sheepAt = (c, x, y, s) =>
  `<g transform="translate(${x} ${y}) scale(${s})">${stroke('M-18 10V28M16 10V28', c('#3A3440'), 6)}${oval(0, 0, 32, 21, c('#F6F0E4'))}${circle(-16, -10, 15, c('#F6F0E4'))}${circle(10, -13, 16, c('#F6F0E4'))}${oval(-34, -8, 11, 13, c('#3A3440'))}</g>`;

const sail = (c, x, y, s) =>
  `<g transform="translate(${x} ${y}) scale(${s})">${shape('M-46 0L-30 -190H30L46 0Z', c('#C87A54'))}${shape('M-36 -186Q0 -250 36 -186Z', c('#5E4A44'))}${rect(-14, -70, 28, 70, c('#5E3A2E'), 'rx="12"')}${circle(0, -140, 13, c('#FFF0C8'))}<g transform="translate(0 -196) rotate(24)">${[0, 90, 180, 270].map((turn) => `<g transform="rotate(${turn})">${rect(-4, -160, 8, 160, c('#6E4E3A'))}${rect(4, -156, 34, 120, c('#FBF6EA'))}${stroke('M4 -126H38M4 -96H38M4 -66H38M20 -156V-36', c('#8A6A50'), 4)}</g>`).join('')}${circle(0, 0, 12, c('#3A2A2E'))}</g></g>`;

export const LANDS = {
  teaField(h, r) {
    const c = inHour(h);
    return (
      open(h, r) +
      ridge(560, 230, c('#7FA0A0', 0.55), r) +
      ridge(600, 130, c('#6E9A80', 0.35), r) +
      oval(180, 560, 320, 34, '#FFFFFF', 'opacity=".5" filter="url(#soft)"') +
      oval(640, 520, 300, 30, '#FFFFFF', 'opacity=".5" filter="url(#soft)"') +
      repeat(10, (n) => {
        const y = 560 + n * n * 3.4 + n * 14;
        const wide = 26 + n * 9;
        const d = `M-60 ${n1(y + 30)}C120 ${n1(y - 50)} 300 ${n1(y + 24)} 460 ${n1(y - 8)}S720 ${n1(y - 60)} 830 ${n1(y - 20)}`;
        const far = Math.max(0, 0.3 - n * 0.05);
        return (
          stroke(d, c('#2F6A3C', far), wide + 9, 'transform="translate(0 9)"') +
          stroke(d, c('#5E9E4A', far), wide) +
          stroke(
            d,
            c('#8CC862', far),
            n1(wide * 0.42),
            `transform="translate(0 ${n1(-wide * 0.24)})" stroke-dasharray="1 ${12 + n * 2}"`,
          )
        );
      }) +
      tree(716, 640, 110, c('#5E9A58', 0.1), c('#6E4E3E'), r)
    );
  },
  riceTerraces(h, r) {
    const c = inHour(h);
    const step = (n) => {
      const y = 470 + n * 34 + n * n * 3;
      const far = Math.max(0, 0.34 - n * 0.05);
      const d = `M-40 ${n1(y - 90 + n * 8)}C60 ${n1(y - 60)} 130 ${n1(y + 30)} 300 ${n1(y + 20)}S560 ${n1(y - 20)} 650 ${n1(y - 70)}S770 ${n1(y - 150)} 810 ${n1(y - 160 + n * 6)}`;
      return (
        shape(`${d}V1080H-40Z`, c('#4E7A3A', far)) +
        shape(
          `${d}V1080H-40Z`,
          n % 2 ? mix(c('#A8D0DC', far), h.sky[1], 0.45) : c('#A4D060', far),
          'transform="translate(0 13)"',
        ) +
        stroke(d, c('#86B84E', far), 9)
      );
    };
    return (
      open(h, r) +
      peak(190, 560, 300, 260, c('#7FA0A0', 0.5), '', c('#5E7F92', 0.5)) +
      ridge(540, 160, c('#6E9A80', 0.35), r) +
      repeat(10, step) +
      palm(c, 690, 560, 250, 0.14) +
      palm(c, 744, 600, 320, -0.1) +
      rect(70, 452, 80, 50, c('#B08A5E')) +
      box(
        [
          [50, 456],
          [110, 406],
          [170, 456],
        ],
        c('#7A5A3E'),
      )
    );
  },
  desertTent(h, r) {
    const c = inHour(h);
    return (
      dunes(h, r) +
      shape('M440 770L486 520L606 440L700 500L830 470V780Z', c('#3A2E34')) +
      shape('M486 520L606 440L700 500L830 470V530L700 560L606 500L480 570Z', c('#F0E0C4')) +
      stroke('M482 552L606 478L700 538L830 506', c('#B8382E'), 17) +
      shape('M560 770L606 510L690 770Z', isDark(h) ? '#FFC06A' : c('#8A5A3E')) +
      stroke('M606 440V500M606 440L440 790M700 500V780M486 520V770', c('#8A6A4A'), 8) +
      shape('M530 780H800L830 830H500Z', c('#A8323C')) +
      stroke('M530 800H810M560 790v34M620 790v34M680 790v34M740 790v34', c('#F2C25E'), 6) +
      `<g transform="translate(110 760)">${stroke('M-40 0L30 -16M-34 -16L36 0', c('#5E3A2A'), 15)}${shape('M-24 -14C-36 -60 0 -70 -4 -110C26 -84 44 -46 24 -14Z', '#FF9A3E')}${shape('M-8 -14C-14 -40 6 -46 4 -70C20 -50 24 -30 14 -14Z', '#FFDF7A')}${isDark(h) ? halo(0, -40, 190, '#FF9A3E', 0.6) : ''}</g>` +
      `<g transform="translate(116 610) scale(.9)">${shape('M-70 0V-50C-64 -74 -44 -70 -34 -84C-24 -104 -6 -104 4 -84C14 -70 30 -74 40 -60C56 -44 62 -70 66 -100L88 -104L98 -92L78 -86C78 -50 66 -26 48 -20V0H38V-24H-50V0Z', c('#B07A4A', 0.1))}${stroke('M-64 0V50M-52 0V50M38 0V50M50 0V50', c('#B07A4A', 0.1), 9)}</g>`
    );
  },
  oasis: (h, r) => {
    const c = inHour(h);
    return (
      dunes(h, r) +
      oval(384, 800, 520, 90, c('#5E8A4A')) +
      oval(384, 806, 470, 70, c('#3FA0B0')) +
      oval(384, 812, 400, 44, '#FFFFFF', 'opacity=".22"') +
      palm(c, 60, 770, 480, 0.16) +
      palm(c, 150, 760, 330, -0.1) +
      palm(c, 700, 770, 500, -0.14) +
      palm(c, 620, 750, 310, 0.1) +
      repeat(22, (n) =>
        stroke(
          `M${n < 11 ? n * 22 - 20 : 560 + (n - 11) * 22} 776q${n1(r(-14, 14))} -40 ${n1(r(-20, 20))} ${n1(r(-90, -50))}`,
          c('#6E9A4A'),
          6,
        ),
      )
    );
  },
  pyramids: (h, r) => {
    const c = inHour(h);
    const pyramid = (x, y, w, far) =>
      box(
        [
          [x - w, y],
          [x, y - w * 1.06],
          [x + w, y],
        ],
        c('#E4BC7E', far),
      ) +
      box(
        [
          [x, y - w * 1.06],
          [x + w, y],
          [x + w * 0.24, y],
        ],
        c('#A8784E', far),
      ) +
      stroke(
        repeat(9, (n) => {
          const t = (n + 1) / 10;
          return `M${n1(x - w * t)} ${n1(y - w * 1.06 * (1 - t))}H${n1(x + w * t)}`;
        }),
        c('#8E6444', far),
        3,
        'opacity=".4"',
      );
    return (
      open(h, r) +
      ridge(600, 30, c('#C98A6A', 0.4), r, 6) +
      pyramid(610, 640, 290, 0.1) +
      pyramid(110, 640, 230, 0.2) +
      pyramid(330, 630, 110, 0.35) +
      shape('M-40 640C200 610 500 640 810 620V1080H-40Z', c('#E4B478')) +
      shape('M-40 770C200 700 300 800 500 750S760 720 810 770V1080H-40Z', c('#D59E62')) +
      palm(c, 720, 760, 230, 0.1)
    );
  },
  seaOfClouds: (h, r) => {
    const c = inHour(h);
    const cloud = (far) => mix(mix(mix('#FFFFFF', '#9CB8DC', far), h.sky[2], 0.25), h.shadow, h.dark * 0.6);
    const billows = (y, size, far) =>
      repeat(13, (n) => {
        const [x, top, wide] = [n * 70 - 40 + r(-16, 16), y + r(-20, 20), r(size * 0.7, size * 1.2)];
        return (
          circle(x, top, wide, cloud(far + 0.34)) +
          circle(x - wide * 0.1, top - wide * 0.14, wide * 0.86, cloud(far))
        );
      }) +
      `<linearGradient id="mist${n1(y)}" x2="0" y2="1"><stop stop-color="${cloud(far)}"/><stop offset="1" stop-color="${cloud(far + 0.4)}"/></linearGradient>${rect(-40, y + size * 0.2, 850, 300, `url(#mist${n1(y)})`)}`;
    return (
      open(h, r, 0.7) +
      peak(120, 640, 150, 290, c('#5E7A92', 0.3), '', c('#3E5470', 0.3)) +
      peak(660, 640, 170, 360, c('#5E7A92', 0.25), '', c('#3E5470', 0.25)) +
      billows(570, 44, 0.34) +
      peak(30, 720, 120, 250, c('#4E6E78', 0.08), '', c('#2E4658', 0.1)) +
      peak(740, 740, 130, 260, c('#4E6E78', 0.08), '', c('#2E4658', 0.1)) +
      repeat(5, (n) =>
        pine([14, 46, 720, 750, 778][n], [520, 560, 540, 510, 570][n], 60, c('#3E6A56', 0.05)),
      ) +
      billows(660, 60, 0.2) +
      billows(760, 84, 0.08) +
      billows(890, 100, 0)
    );
  },
  volcano: (h, r) => {
    const c = inHour(h);
    return (
      open(h, r) +
      repeat(14, (n) =>
        circle(
          604 + n * 9 + r(-24, 24),
          230 - n * 17,
          34 + n * 7,
          c(n % 2 ? '#7A7280' : '#968E98', 0.1),
          'opacity=".8"',
        ),
      ) +
      circle(604, 240, 90, '#FF7A2E', 'opacity=".5" filter="url(#soft)"') +
      shape('M250 660C420 600 500 400 550 250H660C700 400 760 560 900 650V760H250Z', c('#5E4E58', 0.1)) +
      shape('M640 250C690 420 760 580 900 660H700C690 520 660 380 620 250Z', c('#3E3240', 0.1)) +
      oval(605, 252, 56, 13, '#FFB03C') +
      stroke(
        'M590 252C590 330 560 380 566 450S530 560 520 650M616 254C630 340 620 400 646 470S650 580 690 660M602 254V350',
        '#FF6A2A',
        13,
      ) +
      stroke('M590 252C590 330 560 380 566 450M616 254C630 340 620 400 646 470', '#FFD05A', 5) +
      repeat(9, () => circle(604 + r(-90, 90), r(110, 230), r(4, 9), '#FF9A3C')) +
      hill(690, 40, c('#5E8A56', 0.1)) +
      repeat(12, (n) => tree(n * 72 - 20, 740, 66, c('#4E8A50'), c('#5E4438'), r)) +
      hill(780, 30, c('#7FA85A'))
    );
  },
  flamboyant: (h, r) =>
    blooming(h, r, {
      far: '#E8604A',
      near: ['#E8402E', '#F2553C', '#D22E28', '#FF7A52'],
      petals: '#FF9A6E',
      leaf: '#5E9A4E',
    }),
  jacaranda: (h, r) =>
    blooming(h, r, { far: '#B49CE0', near: ['#9A7AD8', '#B494E8', '#8664C4', '#CDB4F2'], petals: '#E4D4FA' }),
  yellowBlossoms: (h, r) =>
    blooming(h, r, {
      far: '#F2D25E',
      near: ['#F6C82E', '#FFD95A', '#E8B020', '#FFE88A'],
      petals: '#FFF4B8',
      leaf: '#8AB04E',
    }),
  lavender: (h, r) => {
    const c = inHour(h);
    return (
      open(h, r) +
      ridge(590, 100, c('#8A9AB8', 0.45), r) +
      hill(600, 30, c('#A8B884', 0.25)) +
      rows(c, ['#8A62C0', '#A67ED8']) +
      repeat(120, (n) => {
        const t = (n / 120) ** 1.6;
        return stroke(
          `M${n1(r(-30, 800))} ${n1(620 + t * 430)}v${n1(-14 - t * 56)}`,
          c(pick(r, ['#7A4EB4', '#B890E8', '#9A70D0'])),
          n1(5 + t * 9),
        );
      }) +
      rect(610, 540, 110, 70, c('#E8D0A8', 0.1)) +
      box(
        [
          [598, 544],
          [665, 500],
          [732, 544],
        ],
        c('#C87A54', 0.1),
      ) +
      stroke('M750 610V500', c('#3E6A4E', 0.1), 30)
    );
  },
  tulips: (h, r) => {
    const c = inHour(h);
    const colors = ['#E0343C', '#F6C22E', '#F07AA8', '#FFFFFF', '#E8602E', '#8A4EB4'];
    return (
      open(h, r) +
      hill(606, 20, c('#9CC07A', 0.3)) +
      sail(c, 640, 620, 1.35) +
      sail(c, 110, 616, 0.7) +
      rows(c, colors, [384, 610], 24) +
      repeat(90, (n) => {
        const t = (n / 90) ** 1.5;
        const s = 0.25 + t * 1.3;
        return `<g transform="translate(${n1(r(-20, 790))} ${n1(630 + t * 420)}) scale(${s.toFixed(2)})"><path d="M0 0V60" stroke="${c('#4E8A4A')}" stroke-width="7"/><path d="M-17 -30L-8 -22L0 -36L8 -22L17 -30C22 0 12 12 0 12S-22 0 -17 -30Z" fill="${c(pick(r, colors))}"/></g>`;
      })
    );
  },
  yellowField: (h, r) => {
    const c = inHour(h);
    return (
      open(h, r) +
      ridge(590, 90, c('#7F9AA8', 0.45), r) +
      hill(620, 40, c('#F2D23E', 0.15)) +
      rows(c, ['#F6CF2E', '#E8BC1E', '#FBDC5A'], [384, 620]) +
      dots(r, 120, [-20, 790], [640, 800], 13, c('#FFE97A')) +
      dots(r, 90, [-20, 790], [760, 1040], 26, c('#FFF0A0')) +
      tree(714, 640, 130, c('#7FAE6A', 0.1), c('#7A5A48'), r)
    );
  },
  savanna: (h, r) => {
    const c = inHour(h);
    const acacia = (x, y, s) =>
      `<g transform="translate(${x} ${y}) scale(${s})">${stroke('M0 0C-6 -90 10 -130 -50 -196M2 -90C20 -130 50 -150 70 -196M0 -60V-190', c('#5E4436'), 15)}${oval(0, -210, 160, 34, c('#6E8A42'))}${oval(-60, -226, 80, 24, c('#86A050'))}${oval(60, -232, 84, 22, c('#7C964A'))}</g>`;
    return (
      open(h, r) +
      ridge(600, 60, c('#B89A7A', 0.45), r, 6) +
      hill(620, 30, c('#E0BC62', 0.15)) +
      acacia(630, 660, 1.6) +
      acacia(90, 630, 0.9) +
      `<g transform="translate(180 640) scale(.8)">${stroke('M-20 0L-14 -70M20 0L16 -70', c('#D09A4A'), 9)}${oval(0, -80, 38, 21, c('#D8A452'))}${shape('M18 -90L44 -210H62L40 -74Z', c('#D8A452'))}${oval(62, -212, 20, 10, c('#D8A452'))}${dots(r, 14, [-28, 30], [-92, -68], 9, c('#8A5A30'))}${stroke('M34 -120v1M42 -150v1M48 -180v1', c('#8A5A30'), 9)}</g>` +
      hill(700, 30, c('#D8AE50')) +
      repeat(90, () => {
        const x = r(-20, 790);
        return stroke(
          `M${n1(x)} ${n1(r(740, 1000))}q${n1(r(-10, 10))} -40 ${n1(r(-24, 24))} ${n1(r(-90, -40))}`,
          c(pick(r, ['#E8C46A', '#C89A44', '#F0D488'])),
          5,
        );
      })
    );
  },
  jungle: (h, r) => {
    const c = inHour(h);
    const leaf = (x, y, s, turn, color) =>
      `<g transform="translate(${n1(x)} ${n1(y)}) rotate(${n1(turn)}) scale(${s.toFixed(2)})">${shape('M0 0C-70 -60 -80 -170 0 -270C80 -170 70 -60 0 0Z', c(color))}${stroke('M0 0V-250M0 -60L-44 -110M0 -60L44 -110M0 -120L-46 -170M0 -120L46 -170M0 -180L-30 -214M0 -180L30 -214', c(mix(color, '#E8F0A0', 0.4)), 5)}</g>`;
    return (
      sky({ ...h, sky: [h.sky[1], c('#A8D08A'), c('#5E9A5E')] }, 0.7) +
      repeat(9, (n) => rect(n * 94 - 20 + r(-14, 14), -40, r(20, 44), 900, c('#5E7A5A', 0.35))) +
      repeat(26, () =>
        circle(
          r(-20, 790),
          r(-20, 300),
          r(50, 100),
          c(pick(r, ['#5E9A52', '#7CB45E', '#3E7A48']), 0.2),
          'opacity=".85"',
        ),
      ) +
      stroke(
        'M60 -40C90 200 190 260 170 420S100 520 130 640M640 -40C600 160 700 260 660 430S720 560 690 660M250 -40Q384 260 540 -40',
        c('#4A6A3A'),
        11,
      ) +
      repeat(5, (n) =>
        box(
          [
            [120 + n * 130, -40],
            [180 + n * 130, -40],
            [60 + n * 150, 900],
            [-40 + n * 150, 900],
          ],
          '#FFF9C8',
          'opacity=".16"',
        ),
      ) +
      repeat(10, (n) =>
        leaf(
          n < 5 ? n * 42 - 20 : 580 + (n - 5) * 46,
          r(760, 860),
          r(0.9, 1.5),
          (n < 5 ? -1 : 1) * r(-40, 30),
          ['#3E8A4A', '#5EA850', '#2F7044'][n % 3],
        ),
      ) +
      repeat(6, (n) =>
        leaf(
          [-20, 60, 10, 790, 700, 770][n],
          [90, 60, 260, 110, 60, 300][n],
          r(0.8, 1.1),
          [120, 160, 100, -120, -160, -100][n],
          ['#2F7044', '#4E9A4E', '#3E8A4A'][n % 3],
        ),
      ) +
      repeat(7, (n) =>
        flower(
          [60, 150, 110, 640, 700, 740, 600][n],
          [640, 720, 560, 600, 720, 540, 760][n],
          1.3,
          c(n % 2 ? '#F05A8A' : '#FF9A3C'),
        ),
      )
    );
  },
  camp: (h, r) => {
    const c = inHour(h);
    return (
      open(h, r) +
      peak(170, 640, 260, 300, c('#7F9FB4', 0.45), c('#FFFFFF', 0.1), c('#46628A', 0.4)) +
      ridge(640, 90, c('#5E7F86', 0.35), r) +
      repeat(16, (n) => pine(n * 54 - 20, r(660, 700), r(150, 250), c('#3E6A56', 0.15))) +
      hill(720, 30, c('#7A9A5E')) +
      BESIDE.camp(h)
    );
  },
  dolmen: (h, r) => {
    const c = inHour(h);
    const stone = '#8E9094';
    return (
      open(h, r) +
      ridge(640, 70, c('#7A8A92', 0.4), r) +
      hill(660, 50, c('#8E7A9A', 0.2)) +
      shape('M64 700C50 560 70 420 110 380C150 410 160 560 156 700Z', c(stone)) +
      shape('M110 380C150 410 160 560 156 700H124C130 560 130 450 110 380Z', '#2A2440', 'opacity=".24"') +
      shape('M520 740C506 640 520 540 540 500H590C600 580 604 660 596 740Z', c(stone)) +
      shape('M700 740C692 640 700 560 712 500H768C776 580 784 660 776 740Z', c(mix(stone, '#3A3448', 0.2))) +
      shape(
        'M474 500C480 440 560 410 660 414S824 440 830 480C810 520 700 516 620 520S490 530 474 500Z',
        c(mix(stone, '#FFFFFF', 0.14)),
      ) +
      shape(
        'M474 500C490 530 540 526 620 520S810 520 830 480V500C810 540 700 536 620 540S494 540 474 500Z',
        '#2A2440',
        'opacity=".3"',
      ) +
      repeat(9, (n) =>
        oval(
          [90, 130, 100, 550, 740, 620, 700, 560, 580][n],
          [450, 540, 620, 600, 640, 450, 470, 680, 440][n],
          17,
          8,
          c('#A8B070'),
          'opacity=".7"',
        ),
      ) +
      hill(740, 30, c('#7E8A56')) +
      repeat(70, () => {
        const x = r(-20, 790);
        return stroke(
          `M${n1(x)} ${n1(r(760, 1040))}q6 -26 ${n1(r(-14, 14))} ${n1(r(-56, -30))}`,
          c(pick(r, ['#A86AB0', '#C088C4', '#6E8A4E', '#8A5A9A'])),
          10,
        );
      })
    );
  },
  steppe: (h, r) => {
    const c = inHour(h);
    const yurt = (x, y, s) =>
      `<g transform="translate(${x} ${y}) scale(${s})">${rect(-130, -110, 260, 110, c('#FBF6EC'))}${shape('M-142 -106C-100 -180 -40 -200 0 -204C40 -200 100 -180 142 -106Z', c('#F0E6D4'))}${oval(0, -202, 26, 7, c('#8A5A3C'))}${stroke('M-130 -80H130M-130 -30H130M-100 -110L-40 -190M100 -110L40 -190M0 -110V-200', c('#C8A47A'), 5)}${rect(-30, -96, 60, 96, c('#C8502E'))}${stroke('M0 -96V0M-20 -76v50M20 -76v50', c('#F2C25E'), 6)}</g>`;
    return (
      open(h, r) +
      ridge(590, 120, c('#8AA0A8', 0.5), r, 6) +
      hill(620, 60, c('#A8C27A', 0.3)) +
      hill(660, 40, c('#96B866', 0.1), 90) +
      yurt(90, 670, 0.7) +
      yurt(640, 730, 1.2) +
      [
        [206, 690, 0.8],
        [150, 740, 1.1],
        [60, 750, 1],
        [500, 690, 0.7],
      ]
        .map(([x, y, s]) => sheepAt(c, x, y, s))
        .join('') +
      hill(770, 16, c('#8AB058'))
    );
  },
  fuji: (h, r) => {
    const c = inHour(h);
    return (
      open(h, r) +
      shape('M40 610C260 540 380 330 470 190H590C660 330 760 520 900 610Z', c('#6E8AB8', 0.2)) +
      shape(
        'M380 340C420 280 446 232 470 190H590C616 240 646 300 680 350L640 330L616 372L580 326L546 384L512 330L470 376L440 326Z',
        c('#FFFFFF', 0.03),
      ) +
      shape('M560 190H590C660 330 760 520 900 610H660C640 440 600 300 560 190Z', '#2A3060', 'opacity=".14"') +
      oval(250, 480, 170, 17, '#FFFFFF', 'opacity=".55"') +
      oval(650, 450, 130, 14, '#FFFFFF', 'opacity=".5"') +
      ridge(640, 50, c('#4E7A6A', 0.2), r) +
      water(h, r, 640, '#4E8AB0') +
      shape('M-40 790C200 760 500 790 810 770V1080H-40Z', c('#7FA860')) +
      stroke(
        'M-40 130C60 150 130 170 200 250M60 146C100 120 150 126 190 110M120 174C110 230 130 250 120 300',
        c('#6E4A44'),
        14,
      ) +
      repeat(34, () =>
        circle(
          r(-30, 220),
          r(100, 290),
          r(11, 26),
          c(pick(r, ['#F7B0C4', '#FBD0DC', '#FFE9EF'])),
          'opacity=".9"',
        ),
      )
    );
  },
  barn: (h, r) => {
    const c = inHour(h);
    return (
      open(h, r) +
      hill(620, 60, c('#A8C88A', 0.35)) +
      hill(670, 40, c('#8FBE6E', 0.1), 90) +
      rect(496, 210, 70, 470, c('#C8CED6')) +
      shape('M490 214A41 44 0 0 1 572 214Z', c('#9AA4B0')) +
      stroke('M496 290H566M496 370H566M496 450H566', c('#9AA4B0'), 4) +
      shape('M556 720V460L590 360L690 310L790 360L830 460V720Z', c('#B8342E')) +
      stroke('M546 466L586 352L690 298L794 352L840 466', c('#F8F2E8'), 15) +
      stroke(
        repeat(8, (n) => `M${580 + n * 32} 400V720`),
        c('#962822'),
        4,
      ) +
      rect(630, 560, 130, 160, c('#F8F2E8')) +
      rect(640, 570, 110, 150, c('#962822')) +
      stroke('M640 570L750 720M750 570L640 720', c('#F8F2E8'), 9) +
      rect(664, 410, 56, 60, isDark(h) ? '#FFD58A' : c('#4A2E2A')) +
      repeat(
        3,
        (n) =>
          `<g transform="translate(${[60, 160, 110][n]} ${[740, 746, 660][n]})">${oval(0, 0, 62, 50, c('#E0B452'))}${circle(0, 0, 38, 'none', `stroke="${c('#B88A34')}" stroke-width="6"`)}${circle(0, 0, 17, 'none', `stroke="${c('#B88A34')}" stroke-width="6"`)}</g>`,
      ) +
      hill(780, 14, c('#86B45C')) +
      repeat(15, (n) => rect(n * 56 - 30, 726, 15, 110, c('#F4ECDC'))) +
      stroke('M-40 752H810M-40 800H810', c('#F4ECDC'), 13)
    );
  },
  orchard: (h, r) => {
    const c = inHour(h);
    const laden = (x, y, size) =>
      tree(x, y, size, c('#6EA454'), c('#7A5644'), r) +
      repeat(14, () =>
        circle(
          x + r(-size * 0.66, size * 0.66),
          y - size * 1.5 + r(-size * 0.5, size * 0.6),
          size * 0.075,
          c(pick(r, ['#E0342E', '#E8503C', '#F2A02E'])),
        ),
      );
    return (
      open(h, r) +
      hill(640, 60, c('#A8C98A', 0.3)) +
      repeat(7, (n) => tree(n * 130 - 20, 660, 90, c('#7FAE6A', 0.25), c('#7A5A48', 0.2), r)) +
      hill(700, 30, c('#92BE66')) +
      laden(70, 830, 250) +
      laden(700, 830, 270) +
      shape('M540 850H690L670 780H560Z', c('#B8864E')) +
      repeat(9, (n) => circle(566 + (n % 5) * 26, 776 - Math.floor(n / 5) * 20, 17, c('#E0342E'))) +
      stroke(
        'M196 840L236 440M256 840L266 440M210 740H258M218 660H260M226 580H262M232 510H264',
        c('#C49A6A'),
        9,
      )
    );
  },
  oliveGrove: (h, r) => {
    const c = inHour(h);
    const old = (x, y, size) =>
      stroke(
        `M${x - size * 0.1} ${y}C${x - size * 0.24} ${y - size * 0.4} ${x + size * 0.16} ${y - size * 0.6} ${x - size * 0.1} ${y - size}M${x + size * 0.12} ${y}C${x} ${y - size * 0.4} ${x + size * 0.3} ${y - size * 0.6} ${x + size * 0.3} ${y - size}`,
        c('#7E7266'),
        size * 0.15,
      ) +
      repeat(26, () =>
        oval(
          x + r(-size * 0.72, size * 0.8),
          y - size * 1.3 + r(-size * 0.42, size * 0.4),
          size * r(0.2, 0.3),
          size * r(0.13, 0.2),
          c(pick(r, ['#8C9E72', '#9AAA82', '#7C8E66', '#AEBA98'])),
        ),
      );
    return (
      open(h, r) +
      hill(640, 50, c('#C8BC8A', 0.3)) +
      repeat(7, (n) => old(n * 130 - 10, 660, 62)) +
      hill(700, 26, c('#D2C48C')) +
      old(90, 850, 250) +
      old(700, 850, 270)
    );
  },
  mars: (h, r) => {
    const c = inHour(h);
    return (
      `<linearGradient id="sky" x2="0" y2="1"><stop stop-color="${c('#8A4A3E')}"/><stop offset=".6" stop-color="${c('#F0B088')}"/></linearGradient>${rect(-40, -40, 850, 1110, 'url(#sky)')}` +
      circle(130, 190, 30, c('#F4E0CC')) +
      circle(220, 150, 13, c('#F4E0CC')) +
      ridge(620, 210, c('#B8603E', 0.2), r, 8) +
      ridge(650, 90, c('#A84E32', 0.1), r, 6) +
      hill(680, 30, c('#C8643C')) +
      shape('M500 720C500 560 780 560 780 720Z', c('#F4F6FA')) +
      shape(
        'M530 710C540 600 640 590 640 590V710ZM656 590C740 600 752 660 752 710H656Z',
        h.dark > 0.2 ? '#FFE0A0' : c('#8FC4D8'),
      ) +
      rect(470, 680, 60, 44, c('#D8DEE6'), 'rx="9"') +
      stroke('M760 590V470M730 486Q760 510 790 486', c('#E4E8EE'), 7) +
      hill(760, 30, c('#B85430'), 90) +
      repeat(18, () =>
        oval(r(-20, 780), r(790, 1000), r(14, 50), r(9, 26), c(pick(r, ['#8E3E28', '#D87A4E', '#A84A2E']))),
      )
    );
  },
  greenhouse: (h, r) => {
    const c = inHour(h);
    const pot = (x, y, s) => plant(c, n1(x), n1(y), s, pick(r, ['#6FA06B', '#86B45C', '#4E8A5A']));
    return (
      open(h, r) +
      repeat(8, (n) => tree(n * 110 - 20, 600, 110, c('#8AB878', 0.35), c('#7A5A48', 0.3), r)) +
      rect(-40, -40, 850, 860, '#E4F6F0', 'opacity=".3"') +
      stroke('M384 90L-60 330M384 90L828 330M384 90V60M-60 330V800M828 330V800', c('#F6FAF6'), 17) +
      stroke(
        repeat(8, (n) => `M${n * 110 - 10} ${n1(330 - (384 - Math.abs(n * 110 - 394)) * 0.5)}V760`) +
          'M-40 420H810M-40 600H810M130 232H640M250 164H520',
        c('#F6FAF6'),
        9,
      ) +
      rect(-40, 700, 850, 390, c('#C8B8A0')) +
      rect(-40, 620, 290, 20, c('#A87E58')) +
      rect(540, 620, 290, 20, c('#A87E58')) +
      [10, 100, 190].map((x) => pot(x, 570, 0.9)).join('') +
      [580, 670, 755].map((x) => pot(x, 570, 0.9)).join('') +
      repeat(14, (n) => {
        const x = n < 7 ? n * 36 - 10 : 560 + (n - 7) * 36;
        return (
          circle(x, 660 + r(0, 50), 28, c(n % 2 ? '#5E9A52' : '#86B85E')) +
          circle(x + 6, 656 + r(0, 40), 11, c(n % 3 ? '#E0443C' : '#F2B83E'))
        );
      }) +
      [90, 680]
        .map(
          (x) =>
            stroke(`M${x} 90V230`, c('#8A929C'), 4) +
            repeat(7, (n) =>
              stroke(
                `M${x} 236q${(n - 3) * 24} 10 ${(n - 3) * 26} ${90 + (n % 2) * 30}`,
                c(n % 2 ? '#6FA85E' : '#4E8A4E'),
                11,
              ),
            ) +
            shape(`M${x - 38} 226H${x + 38}L${x + 26} 270H${x - 26}Z`, c('#C8724E')),
        )
        .join('')
    );
  },
  snowVillage: (h, r) => {
    const c = inHour(h);
    const house = (x, y, s, wall) =>
      `<g transform="translate(${x} ${y}) scale(${s})">${rect(-80, -120, 160, 120, c(wall))}${shape('M-108 -106L0 -230L108 -106C70 -120 40 -100 0 -112S-70 -92 -108 -106Z', c('#FFFFFF'))}${rect(-50, -90, 36, 44, isDark(h) ? '#FFD58A' : c('#8FB4C8'))}${rect(14, -90, 36, 44, isDark(h) ? '#FFD58A' : c('#8FB4C8'))}${rect(40, -220, 24, 50, c('#8E5A4A'))}${isDark(h) ? halo(0, -60, 120, '#FFC070', 0.5) : ''}</g>`;
    return (
      open(h, r) +
      peak(190, 620, 280, 320, c('#9FB8D0', 0.45), c('#FFFFFF', 0.1), c('#6E86A8', 0.4)) +
      peak(610, 620, 260, 260, c('#9FB8D0', 0.45), c('#FFFFFF', 0.1), c('#6E86A8', 0.4)) +
      hill(650, 40, c('#F2F6FC', 0.1)) +
      house(70, 690, 1.1, '#A8543C') +
      house(190, 660, 0.7, '#C88A5A') +
      house(560, 660, 0.8, '#8A5A4A') +
      house(690, 720, 1.3, '#B0664A') +
      hill(740, 30, c('#FFFFFF')) +
      repeat(4, (n) => pine([10, 250, 540, 780][n], 800, 210, c('#3E6A72'), c('#FFFFFF'))) +
      hill(850, 30, c('#FBFDFF'), 90)
    );
  },
  pavilion: (h, r) => {
    const c = inHour(h);
    return (
      open(h, r) +
      ridge(590, 150, c('#7FA0A8', 0.5), r) +
      repeat(7, (n) => tree(n * 130 - 20, 620, 120, c('#7FAE7A', 0.3), c('#7A5A48', 0.3), r)) +
      water(h, r, 616, '#6FA8A0') +
      [540, 590, 690, 740].map((x) => rect(x - 8, 400, 16, 270, c('#A8322C'))).join('') +
      rect(520, 600, 240, 13, c('#A8322C')) +
      stroke(
        repeat(12, (n) => `M${530 + n * 20} 612V660`),
        c('#A8322C'),
        5,
      ) +
      eaves(640, 410, 330, 90, c('#3E6A6A')) +
      eaves(640, 320, 190, 76, c('#3E6A6A')) +
      circle(640, 236, 14, c('#E8B64C')) +
      rect(500, 660, 290, 30, c('#B8B0A4')) +
      shape('M-40 730C60 640 160 640 260 720L240 760C160 690 60 690 -40 780Z', c('#C4BCB0')) +
      stroke('M-40 690C60 600 160 600 260 680M20 660V720M100 624V680M180 640V700', c('#A8A094'), 11) +
      repeat(16, () =>
        oval(r(-20, 790), r(800, 1000), r(40, 80), r(14, 26), c(pick(r, ['#5E9A62', '#7CB474']))),
      ) +
      stroke(
        repeat(12, (n) => `M${-20 + n * 22} 90q${n1(r(-16, 16))} 110 ${n1(r(-10, 10))} ${n1(r(160, 270))}`),
        c('#7FAE5A'),
        8,
      )
    );
  },
};
