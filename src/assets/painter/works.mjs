// Where people work with large things, or wait for the next order.
import { BESIDE } from './beside.mjs';
import { mix, repeat } from './pen.mjs';
import {
  alley,
  books,
  box,
  bulb,
  car,
  circle,
  crowd,
  dashes,
  dots,
  glassIn,
  halo,
  hill,
  inHour,
  interior,
  isDark,
  n1,
  open,
  oval,
  pick,
  plant,
  rect,
  ridge,
  shape,
  stroke,
  table,
  tree,
  water,
} from './scenery.mjs';

/** Seen from the side, as those who drive to accidents. */
const van = (c, x, y, s, body, stripe, more) =>
  `<g transform="translate(${x} ${y}) scale(${s})">${shape('M-260 -30V-270C-260 -290 -250 -300 -230 -300H90C120 -300 136 -286 150 -260L196 -170L250 -150C264 -144 270 -130 270 -110V-30Z', c(body))}${shape('M96 -270H112C122 -268 130 -256 136 -244L172 -172H96Z', c('#A9CBDA'))}${rect(-260, -150, 524, 44, c(stripe))}${rect(244, -120, 26, 26, '#FFF0B8', 'rx="8"')}${rect(20, -326, 90, 26, '#3E8CF0', 'rx="9"')}${[-160, 160].map((at) => circle(at, -30, 48, '#24242E') + circle(at, -30, 23, '#D0D6DE')).join('')}${more}</g>`;

export const WORKS = {
  parkBench(h, r) {
    const c = inHour(h);
    return (
      open(h, r) +
      hill(640, 70, c('#A8C98A', 0.3)) +
      repeat(6, (n) =>
        tree(n * 150 + r(-30, 30), 660, r(80, 120), c('#7FAE6A', 0.28), c('#7A5A48', 0.2), r),
      ) +
      hill(710, 30, c('#8CBA6A'), 60) +
      tree(20, 740, 230, c('#6B9E58'), c('#6E4E3E'), r) +
      tree(760, 740, 210, c('#78AA60'), c('#6E4E3E'), r) +
      rect(-40, 800, 850, 290, c('#DCC8A4')) +
      BESIDE.parkBench(h) +
      repeat(
        5,
        (n) =>
          `<g transform="translate(${[40, 130, 640, 720, 186][n]} ${[842, 856, 850, 836, 838][n]}) scale(${n % 2 ? -1 : 1} 1)">${oval(0, 0, 24, 15, c('#8E98AC'))}${circle(19, -15, 10, c('#6E7A92'))}${shape('M-20 -4L-44 6L-20 8Z', c('#6E7A92'))}${stroke('M28 -15h8M-2 14v9M7 14v9', '#E0A04E', 4)}</g>`,
      )
    );
  },
  crossing(h, r) {
    const c = inHour(h);
    const signal = (x, y) =>
      rect(x - 7, y, 14, 560, c('#5E6474')) +
      rect(x - 34, y - 20, 68, 176, '#23262F', 'rx="15"') +
      ['#FF4A3E', '#4A3E2A', '#1E3A2E'].map((color, n) => circle(x, y + 14 + n * 52, 20, color)).join('') +
      halo(x, y + 14, 60, '#FF6A5E', 0.7);
    return (
      alley(h, r, { walls: ['#9AA6C0', '#B8BECC', '#8A96B4', '#C0B8C4'] }) +
      rect(-40, 690, 850, 400, c('#5E5E6E')) +
      repeat(11, (n) =>
        box(
          [
            [n * 84 - 70, 710],
            [n * 84 - 26, 710],
            [(n - 5) * 130 + 440, 900],
            [(n - 5) * 130 + 350, 900],
          ],
          c('#F6F4F0'),
        ),
      ) +
      signal(110, 290) +
      signal(650, 240) +
      crowd(c, r, 600, 11, 0.8)
    );
  },
  petrolStation(h, r) {
    const c = inHour(h);
    const pump = (x) =>
      rect(x - 46, 470, 92, 260, c('#F4F4F0'), 'rx="12"') +
      rect(x - 46, 470, 92, 56, c('#E0443C'), 'rx="12"') +
      rect(x - 32, 542, 64, 48, '#1E2A34', 'rx="6"') +
      stroke(`M${x - 20} 558h34M${x - 20} 574h24`, '#7FF0B0', 7) +
      stroke(`M${x + 46} 560C${x + 90} 560 ${x + 80} 700 ${x + 56} 690V640`, '#2A2A36', 9) +
      rect(x - 60, 728, 120, 22, c('#A8ACB4'));
    return (
      open(h, r) +
      ridge(600, 60, c('#8A9AA0', 0.4), r) +
      rect(-40, 680, 850, 400, c('#9A98A4')) +
      rect(190, 230, 30, 480, c('#D0D4DC')) +
      rect(548, 230, 30, 480, c('#D0D4DC')) +
      rect(-40, 150, 850, 96, c('#F6F6F2')) +
      rect(-40, 172, 850, 36, c('#E0443C')) +
      repeat(5, (n) => rect(20 + n * 160, 240, 90, 12, '#FFFFFF')) +
      (isDark(h) ? halo(384, 300, 430, '#F4FAFF', 0.45) : '') +
      pump(96) +
      pump(664) +
      car(c, 230, 730, 0.7, '#3E78A8')
    );
  },
  factory(h, r) {
    const { c, drawn } = interior(h, r, { wall: '#B8C0C8', floor: '#7A8290', window: null, lamp: false });
    return (
      drawn +
      repeat(
        7,
        (n) =>
          rect(n * 122 - 30, 110, 100, 90, glassIn(h)) +
          stroke(`M${n * 122 + 20} 110V200M${n * 122 - 30} 155H${n * 122 + 70}`, c('#6E7886'), 6),
      ) +
      stroke('M-40 240H810M-40 280H200M560 280H810', c('#C87A3E'), 21) +
      stroke('M-40 235H810', '#FFF', 5, 'opacity=".4"') +
      `<g transform="translate(660 640)">${rect(-60, -20, 120, 60, c('#F2A82E'), 'rx="9"')}${stroke('M0 -20L-40 -160L60 -270L-50 -330', c('#F2A82E'), 40, 'stroke-linejoin="round"')}${circle(-40, -160, 26, c('#33363E'))}${circle(60, -270, 22, c('#33363E'))}${stroke('M-50 -330l-34 -9M-50 -330l-17 30', c('#33363E'), 13)}</g>` +
      `<g transform="translate(96 640)">${rect(-90, -250, 180, 270, c('#3E7A8E'), 'rx="9"')}${rect(-70, -230, 140, 90, '#1E2A34', 'rx="7"')}${stroke('M-54 -170l30 -30l24 20l40 -34', '#5FF0B0', 6)}${repeat(8, (n) => circle(-54 + (n % 4) * 36, -110 + Math.floor(n / 4) * 36, 11, ['#E0443C', '#F2C24E', '#5FD08A'][n % 3]))}</g>` +
      rect(-40, 660, 850, 26, c('#33363E')) +
      repeat(15, (n) => circle(n * 60 - 20, 700, 15, c('#8E98A4'))) +
      repeat(8, (n) =>
        n > 2 && n < 5
          ? ''
          : rect(n * 112 - 20, 600, 66, 60, c('#C89A64')) + rect(n * 112 + 6, 600, 12, 60, c('#E8CFA0')),
      )
    );
  },
  warehouse(h, r) {
    const { c, drawn } = interior(h, r, { wall: '#C4C8CE', floor: '#9A9CA4', window: null, lamp: false });
    return (
      drawn +
      repeat(
        4,
        (n) => rect(n * 210 - 10, 110, 130, 15, '#FFFFFF') + halo(n * 210 + 55, 120, 120, '#FFFFFF', 0.3),
      ) +
      repeat(4, (line) => {
        const y = 300 + line * 132;
        return (
          repeat(9, (n) => {
            if (r() < 0.12) return '';
            const [x, w, high] = [n * 94 - 36, r(66, 84), r(54, 100)];
            const tone = pick(r, ['#C89A64', '#D8AE78', '#B8864E']);
            return (
              rect(x, y - high, w, high, c(tone)) +
              rect(x + w * 0.42, y - high, w * 0.16, high, c(mix(tone, '#FFFFFF', 0.35))) +
              rect(x + 6, y - 26, 20, 13, '#FFFFFF')
            );
          }) + rect(-40, y, 850, 15, c('#E8702E'))
        );
      }) +
      [-12, 214, 548, 770].map((x) => rect(x, 150, 17, 640, c('#2E5E9A'))).join('')
    );
  },
  policeCar: (h, r, more) => {
    const c = inHour(h);
    return (
      alley(h, r, { walls: ['#C0A898', '#D8C8B0', '#A8B4BC', '#B89488'], ...more }) +
      rect(-40, 720, 850, 370, c('#6E6C7A')) +
      BESIDE.policeCar(h) +
      [60, 140]
        .map(
          (x) =>
            shape(`M${x - 30} 790L${x} 680L${x + 30} 790Z`, c('#F2702E')) +
            rect(x - 17, 730, 34, 17, '#FFFFFF'),
        )
        .join('')
    );
  },
  ambulance: (h, r, more) => {
    const c = inHour(h);
    const cross = (x, y, s) =>
      shape(
        `M${x - s} ${y - s * 3}h${s * 2}v${s * 2}h${s * 2}v${s * 2}h${-s * 2}v${s * 2}h${-s * 2}v${-s * 2}h${-s * 2}v${-s * 2}h${s * 2}Z`,
        '#E0343A',
      );
    return (
      alley(h, r, { walls: ['#D8C0B0', '#E8DCC8', '#B8C8CC', '#C8A898'], ...more }) +
      rect(-40, 730, 850, 360, c('#74727E')) +
      van(c, 390, 830, 1.55, '#FFFFFF', '#F0583E', cross(-190, -214, 16) + cross(40, -214, 11)) +
      halo(490, 330, 170, '#6EA8FF', 0.9)
    );
  },
  containerPort: (h, r) => {
    const c = inHour(h);
    const colors = ['#C8443C', '#2E6A9A', '#E8A03C', '#3E8A6A', '#8A4A6A', '#D8D4CC'];
    return (
      open(h, r) +
      water(h, r, 600, '#3F7FA0') +
      stroke(
        'M560 700V240M700 700V240M470 240H830M560 460H700M560 240L630 130L700 240M630 130L480 240',
        c('#F2B82E'),
        17,
        'stroke-linejoin="round"',
      ) +
      stroke('M500 244V330', c('#3A3A48'), 5) +
      rect(450, 330, 104, 50, c(colors[0])) +
      repeat(5, (line) =>
        repeat(
          3,
          (n) =>
            rect(-60 + n * 104 - line * 9, 690 - line * 62, 100, 58, c(colors[(n * 2 + line) % 6])) +
            dashes(
              `M${-54 + n * 104 - line * 9} ${719 - line * 62}h90`,
              c(mix(colors[(n * 2 + line) % 6], '#1A1030', 0.25)),
              46,
              '4 9',
            ),
        ),
      ) +
      repeat(3, (line) =>
        repeat(
          2,
          (n) =>
            rect(600 + n * 110, 690 - line * 62, 106, 58, c(colors[(n * 3 + line + 1) % 6])) +
            dashes(
              `M${606 + n * 110} ${719 - line * 62}h96`,
              c(mix(colors[(n * 3 + line + 1) % 6], '#1A1030', 0.25)),
              46,
              '4 9',
            ),
        ),
      ) +
      rect(-40, 748, 850, 340, c('#9A98A0')) +
      stroke('M-40 780H810', c('#F2C24E'), 9)
    );
  },
  mine: (h, r) =>
    rect(-40, -40, 850, 1110, '#3A2E34') +
    oval(384, 480, 260, 310, '#5E4A46') +
    oval(384, 500, 150, 210, '#2A1E26') +
    repeat(40, () =>
      circle(r(-20, 790), r(90, 900), r(26, 60), pick(r, ['#4A3A3E', '#33282E', '#5A484A']), 'opacity=".6"'),
    ) +
    [0, 1]
      .map((n) =>
        stroke(
          [`M110 1080V210H658V1080`, `M230 800V330H538V800`][n],
          ['#8A5E3E', '#6E4A34'][n],
          [44, 26][n],
          'stroke-linejoin="round"',
        ),
      )
      .join('') +
    stroke('M120 300L210 214M648 300L558 214', '#8A5E3E', 26) +
    repeat(9, (n) => rect(384 - 60 - n * 34, 690 + n * 44, 120 + n * 68, 15, '#6E4A34')) +
    stroke('M340 680L120 1080M428 680L648 1080', '#A8B0BC', 13) +
    `<g transform="translate(660 780)">${shape('M-96 -120H96L70 0H-70Z', '#6E7684')}${stroke('M-100 -120H100', '#A8B0BC', 13)}${repeat(7, (n) => circle(-72 + n * 24, -132 - (n % 2) * 14, 24, n % 3 ? '#2E2A34' : '#E8B64C'))}${circle(-44, 10, 22, '#2A2A34')}${circle(44, 10, 22, '#2A2A34')}</g>` +
    [110, 658].map((x) => bulb(x, 360, 19)).join('') +
    repeat(18, () => circle(r(0, 768), r(130, 760), r(3, 7), '#FFD86E', 'opacity=".9"')),
  windFarm(h, r) {
    const c = inHour(h);
    const mill = (x, y, s, turn) =>
      `<g transform="translate(${x} ${y}) scale(${s})">${shape('M-9 0L-4 -330H4L9 0Z', c('#FFFFFF'))}<g transform="translate(0 -330) rotate(${turn})">${[0, 120, 240].map((at) => `<path transform="rotate(${at})" d="M-5 0C-20 -40 -6 -130 0 -190C7 -130 9 -50 5 0Z" fill="${c('#F4F8FA')}"/>`).join('')}${circle(0, 0, 12, c('#C8D0DA'))}</g></g>`;
    return (
      open(h, r) +
      hill(600, 90, c('#A8C98A', 0.4)) +
      mill(250, 600, 0.5, 40) +
      mill(520, 590, 0.6, 10) +
      hill(660, 60, c('#94BE74', 0.15), 120) +
      mill(96, 690, 1.2, 24) +
      mill(650, 700, 1.4, 70) +
      hill(740, 40, c('#80B05E')) +
      dots(r, 60, [-20, 790], [760, 1000], 13, c('#F2E27A'))
    );
  },
  raceTrack(h, r) {
    const c = inHour(h);
    return (
      open(h, r) +
      rect(-40, 400, 850, 160, c('#5A6486', 0.15)) +
      crowd(c, r, 440, 19, 0.7) +
      rect(-40, 540, 850, 60, c('#F4F4F0')) +
      repeat(12, (n) =>
        rect(n * 76 - 40, 546, 66, 46, c(['#E0443C', '#2E68B0', '#F2C24E', '#2E9A62'][n % 4])),
      ) +
      rect(-40, 600, 850, 480, c('#62626E')) +
      repeat(18, (n) => rect(n * 50 - 40, 600, 50, 20, n % 2 ? '#FFFFFF' : '#E0342E')) +
      rect(-40, 130, 850, 84, '#FFFFFF') +
      repeat(60, (n) =>
        (n + Math.floor(n / 20)) % 2
          ? ''
          : rect((n % 20) * 42.5 - 40, 130 + Math.floor(n / 20) * 28, 43, 28, '#1E1E26'),
      ) +
      [40, 728].map((x) => rect(x - 13, 100, 26, 520, c('#C4CAD4'))).join('') +
      `<g transform="translate(560 800)">${shape('M-330 -20C-300 -60 -180 -70 -90 -76L-40 -126C-20 -140 30 -140 50 -120L70 -80C140 -74 190 -60 240 -30L250 0H-330Z', c('#E0342E'))}${rect(-340, -130, 34, 110, c('#23262F'))}${rect(-350, -140, 90, 17, c('#23262F'))}${circle(6, -128, 26, '#F2C24E')}${rect(-4, -138, 36, 15, '#23262F', 'rx="6"')}${stroke('M-200 -40H120', '#FFFFFF', 13)}${[-220, 160].map((x) => circle(x, -14, 56, '#1E1E26') + circle(x, -14, 24, '#C4CAD4')).join('')}</g>`
    );
  },
  filmSet(h, r) {
    const { c, drawn } = interior({ ...h, dark: Math.max(h.dark, 0.24) }, r, {
      wall: '#5E6274',
      floor: '#4A4854',
      window: null,
      lamp: false,
    });
    const lamp = (x, side) =>
      halo(x + side * 40, 250, 260, '#FFF6DC', 0.6) +
      stroke(`M${x} 300V800M${x} 700L${x - 50} 800M${x} 700L${x + 50} 800`, '#23242E', 9) +
      box(
        [
          [x - side * 20, 210],
          [x + side * 70, 150],
          [x + side * 110, 310],
          [x - side * 6, 300],
        ],
        '#23242E',
      ) +
      box(
        [
          [x + side * 66, 160],
          [x + side * 80, 156],
          [x + side * 116, 304],
          [x + side * 104, 308],
        ],
        '#FFFDF0',
      );
    return (
      drawn +
      rect(190, 130, 388, 560, c('#8FB8A0')) +
      stroke('M170 126H598', '#23242E', 13) +
      lamp(60, 1) +
      lamp(720, -1) +
      `<g transform="translate(650 620)">${rect(-70, -84, 130, 84, '#23262F', 'rx="9"')}${circle(-40, -112, 32, '#33363E')}${circle(26, -112, 32, '#33363E')}${circle(-40, -112, 11, '#8E98A4')}${circle(26, -112, 11, '#8E98A4')}${rect(-116, -66, 50, 48, '#33363E')}${circle(-116, -42, 26, '#5E8AB0')}${stroke('M-5 0L-60 200M-5 0L50 200M-5 0V190', '#33363E', 11)}</g>` +
      `<g transform="translate(110 640) rotate(-8)">${rect(-76, -50, 152, 110, '#1E1E26', 'rx="5"')}${stroke('M-60 -20H60M-60 10H40M-60 36H50', '#FFFFFF', 6)}<g transform="rotate(-12 -76 -60)">${rect(-76, -80, 152, 26, '#FFFFFF')}${repeat(5, (n) => shape(`M${-70 + n * 31} -54l14 -26h15l-14 26Z`, '#1E1E26'))}</g></g>`
    );
  },
  reception(h, r) {
    const { c, drawn, light } = interior(h, r, { wall: '#C8A87E', floor: '#8A5A48', window: null });
    return (
      drawn +
      rect(-30, 150, 250, 300, c('#6E4430')) +
      repeat(20, (n) => {
        const [x, y] = [-18 + (n % 4) * 59, 164 + Math.floor(n / 4) * 56];
        return (
          rect(x, y, 52, 48, c('#4A2C22')) +
          (r() < 0.75
            ? circle(x + 26, y + 14, 6, c('#E8C05E')) + stroke(`M${x + 26} ${y + 20}v18h7`, c('#E8C05E'), 5)
            : rect(x + 10, y + 14, 32, 26, '#FBF6EA'))
        );
      }) +
      rect(560, 130, 190, 240, c('#8E6A34')) +
      rect(574, 144, 162, 212, c('#7FA8B8')) +
      shape('M574 300L630 230L670 270L700 240L736 290V356H574Z', c('#5E8A6A')) +
      [300, 470].map((x) => stroke(`M${x} -40V90`, '#3A2A20', 4) + bulb(x, 108, 17)).join('') +
      table(c, 620, '#E8DCC8') +
      rect(-40, 656, 850, 150, c('#6E4430')) +
      repeat(8, (n) => rect(n * 110 - 50, 672, 94, 118, c('#8A5A40'))) +
      shape('M60 616C60 570 140 570 140 616Z', c('#E8C05E')) +
      rect(50, 612, 100, 10, c('#B8862E')) +
      circle(100, 576, 8, c('#E8C05E')) +
      plant(c, 690, 560, 0.8) +
      books(c, r, 560, 620, 80) +
      light
    );
  },
  casino(h, r) {
    const { c, drawn } = interior({ ...h, dark: Math.max(h.dark, 0.3) }, r, {
      wall: '#8E1E36',
      floor: '#5E1A2E',
      window: null,
      lamp: false,
    });
    const card = (x, y, turn, mark, color) =>
      `<g transform="translate(${x} ${y}) rotate(${turn})">${rect(-44, -64, 88, 128, '#FFFFFF', 'rx="9"')}${shape(mark, color)}</g>`;
    const heart = 'M0 30C-44 -6 -26 -38 0 -16C26 -38 44 -6 0 30Z';
    const spade = 'M0 -34C44 6 26 30 6 18L14 36H-14L-6 18C-26 30 -44 6 0 -34Z';
    return (
      drawn +
      repeat(9, (n) => rect(n * 96 - 40, -40, 48, 800, c('#7A1830'))) +
      repeat(14, (n) => bulb(n * 60 - 10, 116, 9)) +
      `<g transform="translate(650 300)">${circle(0, 0, 132, c('#6E3E24'))}${repeat(18, (n) => `<path transform="rotate(${n * 20})" d="M0 0L-20 -114A116 116 0 0 1 20 -114Z" fill="${n ? (n % 2 ? '#C8282E' : '#1E1E26') : '#2E9A5E'}"/>`)}${circle(0, 0, 66, c('#8A5232'))}${stroke('M-50 0H50M0 -50V50', c('#E8C05E'), 9)}${circle(0, 0, 17, c('#E8C05E'))}${circle(70, -62, 9, '#FFFFFF')}</g>` +
      card(60, 280, -14, heart, '#D8282E') +
      card(140, 270, 8, spade, '#1E1E26') +
      shape('M-40 650H810V1080H-40Z', c('#1E7A4E')) +
      rect(-40, 636, 850, 26, c('#6E3E24')) +
      repeat(6, (n) =>
        repeat(5 + (n % 3) * 2, (k) =>
          oval(
            [30, 100, 170, 590, 660, 730][n],
            636 - k * 13,
            32,
            11,
            k % 2 ? '#FFFFFF' : c(['#D8302E', '#2E5EB0', '#E8A82E'][n % 3]),
          ),
        ),
      )
    );
  },
  attic(h, r) {
    const { c, drawn } = interior(h, r, {
      wall: '#B88A62',
      floor: '#8A5E40',
      window: [560, 210, 130, 150],
      lamp: false,
    });
    return (
      drawn +
      shape('M-40 -40H384L-40 560Z', c('#8E6244')) +
      shape('M810 -40H384L810 560Z', c('#9A6C4C')) +
      stroke(
        'M384 40L-60 640M384 40L828 640M250 -40V130M520 -40V130M120 400H-40M650 400H810',
        c('#6E4630'),
        30,
      ) +
      `<clipPath id="round"><circle cx="640" cy="260" r="72"/></clipPath><g clip-path="url(#round)">${open(h, r)}</g>` +
      circle(640, 260, 74, 'none', `stroke="${c('#F0E4CC')}" stroke-width="13"`) +
      stroke('M640 190V330M570 260H710', c('#F0E4CC'), 8) +
      (isDark(h)
        ? ''
        : box(
            [
              [580, 320],
              [700, 320],
              [560, 1000],
              [220, 1000],
            ],
            '#FFF4D0',
            'opacity=".3"',
          )) +
      `<g transform="translate(100 780)">${rect(-110, -120, 220, 120, c('#7A4A2E'), 'rx="7"')}${shape('M-114 -116C-110 -190 110 -190 114 -116Z', c('#8E5A38'))}${stroke('M-110 -116H110M-60 -166V0M60 -166V0', c('#D8A84A'), 11)}${rect(-17, -130, 34, 40, c('#E8C05E'), 'rx="5"')}</g>` +
      repeat(
        3,
        (n) =>
          rect(
            590 + (n % 2) * 80,
            700 - Math.floor(n / 2) * 84,
            110,
            84,
            c(['#C89A64', '#D8AE78', '#B8864E'][n]),
          ) + rect(636 + (n % 2) * 80, 700 - Math.floor(n / 2) * 84, 17, 84, c('#F0DCB8')),
      ) +
      books(c, r, 20, 590, 130) +
      stroke('M180 90V230', '#3A2A20', 4) +
      bulb(180, 250, 17) +
      repeat(20, () => circle(r(300, 720), r(200, 760), 3, '#FFF8DC', 'opacity=".7"'))
    );
  },
  aquarium(h, r) {
    const fish = (x, y, s, color) =>
      `<g transform="translate(${n1(x)} ${n1(y)}) scale(${s})">${shape('M-40 0C-20 -26 20 -26 36 0L62 -18V18L36 0C20 26 -20 26 -40 0Z', color)}${circle(-22, -4, 4, '#241F2A')}</g>`;
    return (
      rect(-40, -40, 850, 1110, '#12203E') +
      `<linearGradient id="tank" x2="0" y2="1"><stop stop-color="#5FD0E8"/><stop offset="1" stop-color="#1E5E9A"/></linearGradient>${rect(-20, 130, 808, 590, 'url(#tank)', 'rx="30"')}` +
      repeat(6, (n) =>
        box(
          [
            [60 + n * 120, 130],
            [110 + n * 120, 130],
            [n * 140 - 10, 720],
            [n * 140 - 90, 720],
          ],
          '#E8FBFF',
          'opacity=".14"',
        ),
      ) +
      repeat(12, (n) =>
        fish(
          [40, 130, 200, 80, 160, 600, 700, 560, 660, 740, 384, 60][n],
          [420, 330, 480, 560, 620, 400, 470, 560, 620, 330, 170, 250][n],
          n % 2 ? 0.8 : -0.9,
          ['#F2A63D', '#F0708C', '#F6E86E', '#FFFFFF'][n % 4],
        ),
      ) +
      `<g transform="translate(600 250)">${shape('M-140 0C-90 -50 40 -56 110 -10L170 -50L160 0L170 46L110 14C40 50 -90 46 -140 0Z', '#6E8AA8')}${shape('M-20 -40L20 -96L40 -34Z', '#6E8AA8')}${shape('M-136 6C-90 44 40 44 108 14C40 30 -90 26 -136 6Z', '#E4F0F6')}${circle(-96, -8, 7, '#14202E')}${stroke('M-56 -20v30M-44 -20v30M-32 -20v30', '#4E6A88', 4)}</g>` +
      repeat(14, (n) =>
        stroke(
          `M${n * 60} 716q${n1(r(-24, 24))} -50 ${n1(r(-14, 14))} ${n1(r(-150, -70))}`,
          pick(r, ['#E8607C', '#F2A05E', '#5FA86A', '#B07AD0']),
          15,
        ),
      ) +
      repeat(20, () =>
        circle(r(0, 768), r(160, 690), r(4, 11), 'none', 'stroke="#E8FBFF" stroke-width="3" opacity=".6"'),
      ) +
      stroke('M250 130V720M518 130V720', '#0E1830', 13) +
      rect(-40, 720, 850, 370, '#16244A') +
      oval(384, 760, 420, 40, '#5FD0E8', 'opacity=".24"')
    );
  },
  golfCourse(h, r) {
    const c = inHour(h);
    return (
      open(h, r) +
      repeat(8, (n) => tree(n * 116 - 30, 610, r(90, 130), c('#6EA05E', 0.25), c('#7A5A48', 0.2), r)) +
      hill(620, 40, c('#98C878', 0.15)) +
      water(h, r, 660, '#5EA8C0') +
      shape('M-40 700C120 650 300 720 460 690S700 650 810 690V1080H-40Z', c('#7FBE5E')) +
      oval(640, 740, 190, 40, c('#A0D87A')) +
      oval(96, 760, 120, 30, c('#F0DCA8')) +
      rect(636, 330, 8, 410, c('#FFFFFF')) +
      shape('M644 334L750 372L644 410Z', c('#E0342E')) +
      oval(640, 742, 17, 5, '#23303A') +
      circle(590, 752, 11, '#FFFFFF')
    );
  },
};
