// Where people wait, drive, build and sell in towns, and how these look in different countries.
import { BESIDE } from './beside.mjs';
import { mix, repeat } from './pen.mjs';
import {
  alley,
  awning,
  box,
  bulb,
  car,
  circle,
  crowd,
  eaves,
  fairylights,
  flower,
  glassIn,
  halo,
  hill,
  inHour,
  isDark,
  lantern,
  n1,
  open,
  oval,
  pick,
  rect,
  ridge,
  row,
  shape,
  skyline,
  stroke,
  tree,
  water,
} from './scenery.mjs';

const geranium = (c, r, x, y, s, color = '#E0383C') =>
  `<g transform="translate(${n1(x)} ${n1(y)}) scale(${s})">${repeat(7, (n) => circle(n * 13 - 39, -22 - (n % 3) * 14, 20, c(n % 2 ? '#5E9A52' : '#4A8246')))}${repeat(6, (n) => circle(n * 15 - 38, -40 - (n % 3) * 14 + r(-4, 4), 11, c(n % 2 ? color : mix(color, '#FFFFFF', 0.25))))}${shape('M-34 -16H34L26 34H-26Z', c('#C8724E'))}${rect(-38, -20, 76, 13, c('#D98A62'), 'rx="3"')}</g>`;

/** Cables and posts, as they hang over many streets. */
const wires = (c) =>
  stroke('M-40 150Q200 210 420 130T810 190M-40 180Q240 250 810 150M-40 220Q380 260 810 230', c('#33303E'), 4);

const window = (h, c, x, y, w, high, frame, shutters) =>
  rect(x - 7, y - 7, w + 14, high + 14, c(frame)) +
  rect(x, y, w, high, glassIn(h)) +
  rect(x + w / 2 - 3, y, 6, high, c(frame)) +
  rect(x, y + high * 0.4, w, 5, c(frame)) +
  (shutters
    ? [x - w * 0.5 - 8, x + w + 8]
        .map(
          (at) =>
            rect(at, y - 6, w * 0.5, high + 12, c(shutters)) +
            repeat(7, (n) =>
              rect(at + 5, y + 4 + (n * high) / 7, w * 0.5 - 10, 5, c(mix(shutters, '#1A1030', 0.25))),
            ),
        )
        .join('')
    : '');

const pavement = (c, y, color) =>
  rect(-40, y, 850, 1080 - y, c(color)) +
  stroke(
    `M-40 ${y + 50}H810M-40 ${y + 120}H810M-40 ${y + 220}H810` +
      repeat(7, (n) => `M${384 + (n - 3) * 120} ${y}L${384 + (n - 3) * 260} 1080`),
    c(mix(color, '#2A1830', 0.25)),
    4,
    'opacity=".6"',
  );

/** A heap of it is beside everybody. */
const scrap = (c, r, side) => {
  const colors = ['#A8543A', '#8E9AA0', '#C8904A', '#5E7A86', '#8A4A3A', '#B8B0A0'];
  const x = side < 0 ? 70 : 700;
  return (
    shape(
      side < 0
        ? 'M-40 300C60 290 130 380 170 520C210 620 260 700 300 800V1080H-40Z'
        : 'M810 240C720 240 640 340 600 480C570 620 520 700 470 800V1080H810Z',
      c('#5E4E4A'),
    ) +
    repeat(5, (n) => {
      const [at, y] = [x + side * (n % 2 ? 6 : -16), 440 + n * 92];
      return `<g transform="rotate(${[-7, 5, -4, 9, -3][n]} ${at} ${y})">${car(c, at, y, 0.82, colors[n])}</g>`;
    }) +
    repeat(7, (n) => {
      const [at, y] = [x + r(-90, 90), 400 + n * 74];
      return circle(at, y, 26, 'none', `stroke="${c('#2A2630')}" stroke-width="17"`);
    }) +
    repeat(9, () =>
      stroke(
        `M${n1(x + r(-110, 90))} ${n1(r(300, 820))}l${n1(r(-80, 80))} ${n1(r(-50, 30))}`,
        c(pick(r, colors)),
        13,
      ),
    )
  );
};

export const STREETS = {
  convenienceStore(h, r) {
    const c = inHour(h);
    const shelf = (x, y, wide) =>
      rect(x, y, wide, 9, '#C8D0D8') +
      row(x + 4, wide - 20, (at) => {
        const w = r(14, 26);
        const high = r(26, 56);
        return [
          w + 3,
          rect(
            at,
            y - high,
            w,
            high,
            pick(r, ['#F07A5E', '#F2C24E', '#5EA8C8', '#7FBF7A', '#E88AB0', '#FFFFFF', '#8A6AB8']),
            'rx="3"',
          ),
        ];
      });
    return (
      open(h, r, 0.5) +
      rect(-40, 108, 850, 690, c('#D8DCE2')) +
      rect(-40, 116, 850, 96, '#FFFFFF') +
      rect(-40, 124, 850, 20, '#E8703A') +
      rect(-40, 152, 850, 20, '#2E9A74') +
      rect(-40, 180, 850, 20, '#E0443C') +
      [110, 650]
        .map(
          (x) =>
            circle(x, 162, 42, '#FFFFFF') +
            circle(x, 162, 34, '#2E9A74') +
            shape(`M${x - 16} 172a16 16 0 0 1 32 0ZM${x - 16} 156h32v8h-32Z`, '#FFFFFF'),
        )
        .join('') +
      rect(-40, 222, 850, 520, '#FFF8E4') +
      [306, 402, 498, 594, 690]
        .map((y) => shelf(-30, y, 250) + shelf(240, y, 296) + shelf(548, y, 250))
        .join('') +
      rect(-40, 222, 850, 14, '#FFFFFF') +
      repeat(4, (n) => rect(20 + n * 200, 240, 120, 9, '#FFFFFF')) +
      stroke('M226 222V742M542 222V742M-4 222V742M768 222V742', c('#8E98A4'), 11) +
      rect(20, 610, 150, 90, '#F6F0E4', 'rx="5" opacity=".95"') +
      circle(60, 656, 26, '#F2B84E') +
      rect(96, 634, 62, 10, '#E0443C') +
      rect(96, 656, 46, 9, '#8A929C') +
      (isDark(h) ? halo(384, 500, 560, '#FFFBEA', 0.35) : '') +
      pavement(c, 742, '#A8A4AC') +
      rect(650, 690, 70, 110, c('#5E7E8E'), 'rx="8"') +
      rect(664, 706, 42, 14, '#2A3040', 'rx="6"')
    );
  },
  carPark(h, r) {
    const c = inHour(h);
    return (
      open(h, r, 0.6) +
      ridge(560, 80, c('#7F9AA0', 0.4), r) +
      repeat(8, (n) => tree(n * 120 - 30, 600, 90, c('#7FAE6A', 0.2), c('#7A5A48', 0.2), r)) +
      rect(-40, 596, 850, 490, c('#70707E')) +
      stroke(
        'M-60 700L-160 1080M110 640L-40 1080M250 640L190 1080M390 640V1080M530 640L590 1080M680 640L830 1080',
        c('#F4F2EE'),
        12,
      ) +
      car(c, 80, 690, 1.05, '#C8503E') +
      BESIDE.carPark(h) +
      rect(196, 250, 11, 400, c('#A8AEBA')) +
      rect(152, 190, 100, 104, c('#2E68B0'), 'rx="12"') +
      stroke('M186 272V212H206C228 212 228 246 206 246H188', '#FFFFFF', 14)
    );
  },
  subway(h) {
    const dim = { ...h, dark: Math.min(h.dark, 0.2), shadow: '#2A2E4A' };
    const c = inHour(dim);
    return (
      rect(-40, -40, 850, 1110, c('#E2E4E4')) +
      stroke(
        repeat(22, (n) => `M${n * 40 - 40} 190V560`) + repeat(10, (n) => `M-40 ${190 + n * 40}H810`),
        c('#C0C6CA'),
        3,
      ) +
      rect(-40, -40, 850, 190, c('#4A5060')) +
      repeat(
        4,
        (n) => rect(n * 220 - 30, 112, 170, 17, '#FFFFFF') + halo(n * 220 + 55, 124, 110, '#F4FAFF', 0.4),
      ) +
      rect(-40, 236, 850, 22, c('#2E9A74')) +
      rect(36, 176, 190, 62, '#20304E', 'rx="6"') +
      circle(68, 207, 20, '#2E9A74') +
      circle(68, 207, 11, '#FFFFFF') +
      stroke('M104 198H204M104 218H170', '#FFFFFF', 8) +
      rect(-40, 560, 850, 120, c('#23222E')) +
      stroke('M-40 640H810M-40 664H810', c('#8A92A0'), 7) +
      shape('M470 280H830V650H470C444 650 434 630 436 600L450 330C452 300 456 280 470 280Z', c('#D4DAE2')) +
      rect(436, 540, 400, 24, c('#2E9A74')) +
      [486, 612, 738].map((x) => rect(x, 330, 92, 130, '#FFF2C8', 'rx="9"')).join('') +
      stroke('M594 300V640M720 300V640', c('#8A92A0'), 5) +
      rect(-40, 680, 850, 400, c('#A8A6AE')) +
      rect(-40, 690, 850, 30, '#F2C24E') +
      stroke('M-40 705H810', '#B8882E', 7, 'stroke-dasharray="1 15"') +
      [30, 200]
        .map((x) => rect(x, 150, 26, 540, c('#8E96A4')) + rect(x, 150, 8, 540, '#FFF', 'opacity=".3"'))
        .join('')
    );
  },
  busStop(h, r, more) {
    const c = inHour(h);
    return (
      alley(h, r, { walls: ['#E0B090', '#EBD3A6', '#AFC6BC', '#D89A86'], ...more }) +
      rect(-40, 150, 330, 26, c('#3E4A5E')) +
      rect(-40, 176, 270, 470, '#DDF0F6', 'opacity=".42"') +
      stroke('M226 170V760M60 176V640', c('#5E6A7E'), 13) +
      rect(-40, 610, 250, 20, c('#B98A5A')) +
      stroke('M20 630V740M170 630V740', c('#5E6A7E'), 9) +
      rect(84, 240, 106, 170, c('#F6F2EA')) +
      stroke('M100 268H174M100 294H160M100 320H174M100 346H150M100 372H168', c('#8A92A0'), 7) +
      rect(630, 170, 13, 620, c('#A8AEBA')) +
      rect(574, 160, 126, 148, c('#2E68B0'), 'rx="14"') +
      `<g transform="translate(637 232)">${rect(-42, -40, 84, 74, '#FFFFFF', 'rx="12"')}${rect(-33, -29, 66, 32, '#2E68B0', 'rx="4"')}${circle(-22, 34, 10, '#FFFFFF')}${circle(22, 34, 10, '#FFFFFF')}${rect(-33, 14, 14, 8, '#2E68B0')}${rect(19, 14, 14, 8, '#2E68B0')}</g>` +
      rect(590, 322, 94, 120, c('#F6F2EA')) +
      stroke('M604 346H670M604 370H654M604 394H670M604 418H640', c('#8A92A0'), 6)
    );
  },
  // Before a shop of any kind: a window full of wares under an awning.
  shopFront(h, r, more) {
    const c = inHour(h);
    const [cloth, wood] = pick(r, [
      ['#2F7F72', '#5E4236'],
      ['#B8443C', '#4E3E48'],
      ['#2E6A9A', '#6E4A38'],
    ]);
    const glass = isDark(h) ? '#FFE2A0' : c('#D6E8EA');
    const wares = ['#E0705E', '#F2C24E', '#5E9AA8', '#8AB06A', '#B48AC8', '#F6F0E2'];
    const shelf = (y) =>
      repeat(7, (n) => {
        const high = 24 + ((n * 13 + y) % 4) * 8;
        return rect(446 + n * 29, y - high, 22, high, c(wares[(n + y) % wares.length], 0), 'rx="5"');
      }) + rect(434, y, 212, 8, c(wood));
    return (
      alley(h, r, { walls: ['#E0B898', '#F0D8B0', '#C8C0B0', '#E0A890'], ...more }) +
      rect(404, 240, 440, 460, c(wood)) +
      rect(404, 262, 440, 56, c(cloth)) +
      repeat(5, (n) => circle(500 + n * 56, 290, 11, c('#FFF6E4'))) +
      rect(430, 376, 220, 280, glass, 'rx="6"') +
      [470, 556, 640].map(shelf).join('') +
      rect(684, 376, 120, 324, c(mix(wood, '#FFFFFF', 0.24))) +
      rect(700, 394, 88, 200, glass, 'rx="6"') +
      circle(784, 626, 8, '#E8BE62') +
      awning(
        396,
        316,
        456,
        50,
        [cloth, '#FFF6E4'].map((color) => c(color)),
        10,
      ) +
      pavement(c, 696, '#C4B8A8') +
      (isDark(h) ? halo(540, 520, 300, '#FFD58A', 0.5) + bulb(664, 390, 12) : '')
    );
  },
  streetCafe(h, r, more) {
    const c = inHour(h);
    const seat = (x, y, s) =>
      `<g transform="translate(${x} ${y}) scale(${s})">${stroke('M-104 0V-140C-104 -170 -40 -170 -40 -140V0M-104 -60H-34V60M-104 -60V60', c('#8A5A3C'), 11)}${stroke('M-100 -130L-44 -80M-44 -130L-100 -80', c('#C8905E'), 7)}${oval(40, -70, 84, 17, c('#F4EEE4'))}${stroke('M40 -60V70M0 76H80', c('#33363E'), 11)}${shape('M10 -78H46C46 -104 10 -104 10 -104Z', c('#FFFFFF'))}${rect(14, -102, 32, 22, c('#FFFFFF'), 'rx="5"')}${rect(70, -112, 13, 36, c('#8AC0B0'))}${circle(76, -122, 13, c('#E8607C'))}</g>`;
    return (
      alley(h, r, { walls: ['#E0B898', '#F0D8B0', '#C8C0B0', '#E0A890'], ...more }) +
      rect(-40, 230, 280, 470, c('#5E3A34')) +
      rect(-24, 330, 110, 330, isDark(h) ? '#FFD58A' : c('#C8A078')) +
      rect(104, 330, 110, 330, isDark(h) ? '#FFD58A' : c('#C8A078')) +
      rect(530, 230, 300, 470, c('#5E3A34')) +
      rect(552, 330, 110, 330, isDark(h) ? '#FFD58A' : c('#C8A078')) +
      rect(682, 330, 110, 330, isDark(h) ? '#FFD58A' : c('#C8A078')) +
      awning(
        -40,
        200,
        290,
        90,
        ['#B8323A', '#FFF6E4'].map((color) => c(color)),
        6,
      ) +
      awning(
        520,
        200,
        300,
        90,
        ['#B8323A', '#FFF6E4'].map((color) => c(color)),
        6,
      ) +
      pavement(c, 690, '#C4B8A8') +
      seat(110, 760, 1.05) +
      seat(680, 770, 1.1) +
      (isDark(h) ? bulb(150, 320, 12) + bulb(610, 320, 12) : '')
    );
  },
  beerGarden(h, r) {
    const c = inHour(h);
    const mug = (x, y) =>
      rect(x - 17, y - 50, 34, 50, c('#F2B02E'), 'rx="4"') +
      stroke(`M${x + 17} ${y - 40}q20 2 0 30`, '#FFF6E0', 7) +
      [-12, 2, 13].map((at) => circle(x + at, y - 54, 11, '#FFFDF4')).join('');
    return (
      open(h, r) +
      rect(540, 390, 290, 300, c('#F8ECD0', 0.1)) +
      shape('M516 396L580 310H810L830 396Z', c('#A8503A', 0.1)) +
      repeat(4, (n) => window(h, c, 570 + n * 62, 440, 34, 60, '#FFFFFF')) +
      rect(-40, 660, 850, 420, c('#E0CCA4')) +
      tree(30, 740, 330, c('#5E9A4E'), c('#6E4E3E'), r) +
      tree(740, 740, 330, c('#6EA856'), c('#6E4E3E'), r) +
      fairylights(h, [-40, 250], [810, 250], 60, 14) +
      [
        [-60, 330],
        [520, 850],
      ]
        .map(
          ([from, to]) =>
            rect(from, 690, to - from, 26, c('#C8904E')) +
            rect(from, 716, to - from, 9, c('#94622E')) +
            rect(from, 790, to - from, 20, c('#B87E40')) +
            stroke(`M${from + 80} 720V850M${to - 60} 720V850`, c('#5E7A4E'), 13),
        )
        .join('') +
      [40, 110, 570, 650, 720].map((x) => mug(x, 690)).join('') +
      `<path d="M130 684c-30 -30 -10 -54 12 -34c22 -20 42 4 12 34c-6 5 -18 5 -24 0" fill="none" stroke="${c('#A8642E')}" stroke-width="12"/>`
    );
  },
  taxi(h, r, more) {
    const c = inHour(h);
    return (
      alley(h, r, { walls: ['#D8A888', '#E4CCA4', '#A8BEB8', '#C8907E'], ...more }) +
      rect(-40, 726, 850, 360, c('#787484')) +
      BESIDE.taxi(h) +
      car(c, 74, 716, 0.85, '#F6BE2A', rect(-24, -158, 50, 20, '#FFF4C0', 'rx="4"'))
    );
  },
  hangar(h, r) {
    const c = inHour({ ...h, dark: h.dark * 0.4 });
    return (
      rect(-40, -40, 850, 1110, c('#8E98A8')) +
      repeat(11, (n) =>
        stroke(
          `M${384 - 520 + n * 14} 760C${384 - 500 + n * 20} ${60 + n * 12} ${384 + 500 - n * 20} ${60 + n * 12} ${384 + 520 - n * 14} 760`,
          c(n % 2 ? '#7A8496' : '#A8B2C0'),
          12,
        ),
      ) +
      `<clipPath id="door"><path d="M20 700V300C20 220 200 180 384 180S748 220 748 300V700Z"/></clipPath><g clip-path="url(#door)">${open(h, r, 0.6)}${ridge(610, 60, c('#7F9A8A', 0.4), r)}${rect(-40, 604, 850, 120, c('#A8B08A'))}</g>` +
      stroke('M20 700V300C20 220 200 180 384 180S748 220 748 300V700', c('#4E586A'), 15) +
      rect(-40, 690, 850, 400, c('#B4B6BC')) +
      stroke('M384 690V1080M-40 800H810', c('#F2C24E'), 8) +
      `<g transform="translate(584 470)">${shape('M-640 -34L230 -34L230 -4L-640 6Z', c('#F4F4F0'))}${shape('M-640 -34H-520V4L-640 6ZM170 -34H230V-4H170Z', c('#C8342E'))}${shape('M-26 -200H26L34 -60H-34Z', c('#C8342E'))}${shape('M-130 -104H130V-86H-130Z', c('#F4F4F0'))}${circle(0, 0, 96, c('#F4F4F0'))}${shape('M-62 -62C-50 -108 50 -108 62 -62Z', c('#7FA8C0'))}${circle(0, 14, 66, c('#C8342E'))}${circle(0, 14, 46, c('#3A4050'))}${shape('M-12 14C-34 -60 -22 -130 0 -150C22 -130 14 -50 12 14C34 80 22 160 0 178C-22 160 -14 80 -12 14Z', c('#2A2E3C'), 'transform="rotate(32 0 14)"')}${circle(0, 14, 18, c('#E8EAEE'))}${stroke('M-54 84L-84 200M54 84L84 200', c('#5E6678'), 13)}${circle(-86, 214, 30, '#2A2A36')}${circle(86, 214, 30, '#2A2A36')}</g>` +
      repeat(5, (n) => bulb(100 + n * 140, 130, 9)) +
      rect(20, 610, 110, 100, c('#C8342E'), 'rx="6"') +
      stroke('M30 640H120M30 670H120', c('#8E2420'), 5)
    );
  },
  buildingSite(h, r) {
    const c = inHour(h);
    return (
      open(h, r, 0.6) +
      skyline(h, r, 440, 560) +
      rect(-40, 250, 250, 520, c('#B8B4AE', 0.1)) +
      repeat(
        4,
        (n) =>
          rect(-40, 250 + n * 130, 262, 24, c('#8E8A86')) +
          rect(-20, 274 + n * 130, 90, 106, c('#5E5E6A')) +
          rect(104, 274 + n * 130, 84, 106, c('#6E6E7A')),
      ) +
      stroke(
        'M196 190V780M236 190V780M196 260H236M196 390H236M196 520H236M196 650H236M196 390L236 260M196 520L236 390M196 650L236 520M196 780L236 650',
        c('#E0A33C'),
        7,
      ) +
      repeat(9, (n) => stroke(`M${-20 + n * 26} 250v${n1(r(-70, -30))}`, c('#8A5A3C'), 5)) +
      stroke('M606 130V780M650 130V780', c('#F2B82E'), 10) +
      stroke(
        repeat(16, (n) => `M${n % 2 ? 606 : 650} ${140 + n * 40}L${n % 2 ? 650 : 606} ${180 + n * 40}`),
        c('#F2B82E'),
        6,
      ) +
      stroke('M240 150H800M240 150L628 104L800 150M300 128H720', c('#F2B82E'), 9) +
      stroke(
        repeat(13, (n) => `M${250 + n * 42} 150L${271 + n * 42} 132L${292 + n * 42} 150`),
        c('#D89A1E'),
        4,
      ) +
      rect(736, 150, 56, 60, c('#8E8A86')) +
      rect(590, 160, 46, 56, c('#E8EEF2')) +
      stroke('M280 150V250', c('#3A3A48'), 4) +
      rect(250, 250, 62, 22, c('#C8503E')) +
      rect(-40, 756, 850, 330, c('#C4A27C')) +
      shape('M530 800C600 660 700 640 830 760V800Z', c('#D8B484')) +
      [40, 640]
        .map(
          (x) =>
            rect(x - 70, 700, 180, 36, c('#FFFFFF')) +
            repeat(5, (n) => shape(`M${x - 66 + n * 36} 736l14 -36h18l-14 36Z`, c('#E8542E'))) +
            stroke(`M${x - 54} 736V800M${x + 94} 736V800`, c('#8E929C'), 8),
        )
        .join('') +
      oval(384, 780, 460, 60, '#E8D2AE', 'opacity=".4" filter="url(#drape)"')
    );
  },
  fireStation(h, r) {
    const c = inHour(h);
    return (
      open(h, r, 0.5) +
      rect(-40, 130, 850, 660, c('#C88A6A')) +
      stroke(
        repeat(12, (n) => `M-40 ${150 + n * 34}H810`),
        c('#A86E52'),
        3,
      ) +
      [-10, 270, 550]
        .map(
          (x) =>
            rect(x, 240, 230, 540, c('#3A3A48'), 'rx="16"') + rect(x, 240, 230, 60, c('#A82A28'), 'rx="10"'),
        )
        .join('') +
      rect(-40, 170, 850, 34, c('#F4EEE4')) +
      rect(-40, 760, 850, 320, c('#A8A4AA')) +
      BESIDE.fireEngine(h)
    );
  },
  foodStall(h, r) {
    const c = inHour(h);
    const steam = (x) =>
      stroke(
        `M${x} 560c-30 -50 30 -70 0 -120s26 -70 0 -110`,
        '#FFFFFF',
        17,
        'opacity=".34" filter="url(#blend)"',
      );
    return (
      open(h, r, 0.5) +
      skyline(h, r, 200, 420) +
      crowd(c, r, 520, 13, 1.1) +
      rect(-40, 190, 850, 60, c('#7A3A2E')) +
      rect(58, 170, 17, 640, c('#8E6A4A')) +
      rect(693, 170, 17, 640, c('#8E6A4A')) +
      awning(
        -40,
        108,
        850,
        84,
        ['#E0443C', '#FFF6E4'].map((color) => c(color)),
        12,
      ) +
      repeat(
        8,
        (n) =>
          (isDark(h) ? bulb(20 + n * 104, 268, 14) : circle(20 + n * 104, 268, 13, '#FFF3D0')) +
          stroke(`M${20 + n * 104} 236V256`, '#2A1820', 4),
      ) +
      [110, 650].map((x) => lantern(x, 350, 0.85, '#E4503C', isDark(h))).join('') +
      steam(130) +
      steam(630) +
      steam(690) +
      rect(-40, 640, 850, 26, c('#D8DCE2')) +
      rect(-40, 666, 850, 420, c('#C8443C')) +
      repeat(12, (n) => rect(-40 + n * 72, 666, 36, 420, c('#F2C25E'), 'opacity=".35"')) +
      [
        [124, 640, '#8E939C'],
        [654, 640, '#A8ADB8'],
      ]
        .map(
          ([x, y, color]) =>
            shape(`M${x - 74} ${y - 70}H${x + 74}L${x + 60} ${y}H${x - 60}Z`, c(color)) +
            oval(x, y - 70, 74, 16, c('#6A4A34')) +
            oval(x, y - 72, 60, 11, c('#E0A04A')),
        )
        .join('') +
      repeat(
        5,
        (n) =>
          stroke(`M${12 + n * 15} 640l-8 -90`, c('#C49A6A'), 5) + oval(4 + n * 15, 556, 8, 26, c('#9A5230')),
      )
    );
  },
  graffiti(h, r) {
    const c = inHour({ ...h, dark: h.dark * 0.6 });
    const colors = ['#FF4F8A', '#2FC4D8', '#FFD02E', '#7A5CE8', '#5FD06A', '#FF8A2E'];
    const piece = (d, color, x, y, s) =>
      `<g transform="translate(${x} ${y}) scale(${s})">${stroke(d, '#1E1830', 70, 'stroke-linejoin="round"')}${stroke(d, '#FFFFFF', 56, 'stroke-linejoin="round"')}${stroke(d, color, 42, 'stroke-linejoin="round"')}${stroke(d, '#FFFFFF', 7, 'transform="translate(-9 -11)" opacity=".8" stroke-linejoin="round"')}</g>`;
    const drips = repeat(16, (n) => {
      const x = n < 8 ? n * 28 : 560 + (n - 8) * 28;
      return stroke(`M${x} ${n1(r(420, 560))}v${n1(r(40, 120))}`, c(colors[n % 6]), 7);
    });
    return (
      rect(-40, -40, 850, 1110, c('#B8796A')) +
      stroke(
        repeat(
          27,
          (n) =>
            `M-40 ${n * 34 - 20}H810` + repeat(11, (k) => `M${k * 80 + (n % 2) * 40 - 30} ${n * 34 - 20}v34`),
        ),
        c('#9A5E52'),
        4,
      ) +
      repeat(9, (n) =>
        circle(
          [40, 170, 90, 210, 580, 700, 640, 740, 384][n],
          [220, 330, 520, 640, 240, 420, 600, 180, 140][n],
          r(60, 130),
          c(colors[n % 6]),
          'opacity=".75"',
        ),
      ) +
      drips +
      piece('M0 120C-60 120 -70 0 0 0C60 0 50 60 10 64M10 64H60', c(colors[0]), 70, 200, 1) +
      piece('M0 0V120M0 60L60 0M0 60L60 120', c(colors[2]), 150, 380, 0.9) +
      piece('M60 0C-20 -10 -10 56 30 60S60 130 -10 116', c(colors[1]), 40, 520, 1.05) +
      piece('M0 120L36 0L74 120M16 78H60', c(colors[1]), 580, 170, 1.05) +
      piece('M0 0C10 70 20 120 40 120S70 60 76 0', c(colors[4]), 670, 340, 0.9) +
      piece('M0 0H74L0 120H78', c(colors[0]), 590, 500, 1) +
      piece('M0 0L18 34L56 38L28 64L36 102L0 82L-36 102L-28 64L-56 38L-18 34Z', c(colors[2]), 384, 120, 0.5) +
      stroke('M250 150l36 22l-30 20M520 150l-40 24l36 22', '#1E1830', 12) +
      pavement(c, 790, '#8E8A94') +
      (isDark(h) ? [130, 640].map((x) => halo(x, 240, 300, '#FFE0A8', 0.4)).join('') : '')
    );
  },
  sidewalk(h, r) {
    const c = inHour({ ...h, dark: h.dark * 0.7 });
    const stool = (x, y, color) =>
      shape(
        `M${x - 44} ${y}H${x + 44}L${x + 54} ${y + 84}H${x + 36}L${x + 28} ${y + 30}H${x - 28}L${x - 36} ${y + 84}H${x - 54}Z`,
        c(color),
      ) + rect(x - 50, y - 8, 100, 16, c(mix(color, '#FFFFFF', 0.25)), 'rx="6"');
    return (
      rect(-40, -40, 850, 1110, c('#EDB94A')) +
      repeat(14, () => oval(r(0, 768), r(120, 740), r(40, 120), r(20, 60), c('#D8A038'), 'opacity=".4"')) +
      rect(-40, 108, 850, 22, c('#F8DC9A')) +
      rect(-40, 690, 850, 70, c('#9A7A44')) +
      window(h, c, 66, 220, 96, 200, '#F6E8C8', '#3E7A62') +
      rect(560, 210, 170, 550, c('#2E5E4E')) +
      rect(574, 226, 68, 520, c('#3E7A62')) +
      rect(650, 226, 68, 520, c('#3E7A62')) +
      repeat(
        8,
        (n) => rect(582, 250 + n * 26, 52, 8, c('#2E5E4E')) + rect(658, 250 + n * 26, 52, 8, c('#2E5E4E')),
      ) +
      rect(530, 150, 230, 46, c('#C8443C'), 'rx="5"') +
      stroke('M550 172H738', c('#FFE9B0'), 9) +
      wires(c) +
      [40, 196].map((x) => geranium(c, r, x, 470, 0.8, '#F05A8A')).join('') +
      pavement(c, 752, '#B4A89C') +
      (isDark(h) ? halo(200, 230, 330, '#FFC878', 0.6) + bulb(206, 190, 17) : '') +
      stool(60, 740, '#2E78C0') +
      stool(168, 780, '#D8383C') +
      stool(690, 760, '#D8383C')
    );
  },
  timberedTown(h, r) {
    const c = inHour(h);
    const house = (x, w, top, wall, beam) => {
      const mid = x + w / 2;
      const floors = [top + 130, top + 300, top + 470];
      return (
        rect(x, top + 110, w, 900, c(wall)) +
        box(
          [
            [x - 14, top + 116],
            [mid, top - 60],
            [x + w + 14, top + 116],
          ],
          c('#A84E38'),
        ) +
        box(
          [
            [x + 20, top + 112],
            [mid, top - 8],
            [x + w - 20, top + 112],
          ],
          c(wall),
        ) +
        stroke(
          `M${x} ${top + 112}H${x + w}M${mid} ${top}V${top + 112}` +
            floors
              .map(
                (y) =>
                  `M${x} ${y + 126}H${x + w}M${x} ${y}V${y + 126}M${x + w} ${y}V${y + 126}M${mid} ${y}V${y + 126}M${x} ${y + 126}L${x + w * 0.2} ${y}M${x + w} ${y + 126}L${x + w * 0.8} ${y}`,
              )
              .join(''),
          c(beam),
          13,
        ) +
        floors
          .slice(0, 2)
          .map((y) =>
            [x + w * 0.23, x + w * 0.58]
              .map(
                (at) =>
                  window(h, c, at, y + 24, w * 0.17, 66, '#FFFFFF') +
                  repeat(5, (n) => circle(at + n * w * 0.04, y + 106, 10, c(n % 2 ? '#E0443C' : '#5E9A52'))),
              )
              .join(''),
          )
          .join('')
      );
    };
    return (
      open(h, r, 0.6) +
      rect(470, 240, 74, 500, c('#D8CCB8', 0.2)) +
      box(
        [
          [462, 244],
          [507, 96],
          [552, 244],
        ],
        c('#5E8A86', 0.15),
      ) +
      circle(507, 290, 24, c('#FBF6EA', 0.05)) +
      stroke('M507 290V274M507 290L518 296', c('#3A3440'), 4) +
      house(220, 130, 330, '#E8D0A0', '#7A5A44') +
      house(420, 130, 380, '#F0DEC8', '#7A5A44') +
      house(-60, 280, 180, '#F8F0E0', '#6E4634') +
      house(556, 280, 210, '#F2C890', '#5E3A2E') +
      pavement(c, 750, '#B0A498') +
      repeat(60, () => oval(r(-30, 800), r(764, 1040), 26, 9, c('#9A8E84'), 'opacity=".7"')) +
      (isDark(h) ? bulb(250, 420, 14) + bulb(545, 420, 14) : '')
    );
  },
  whiteTown(h, r) {
    const c = inHour(h);
    return (
      open(h, r, 0.6) +
      water(h, r, 520, '#2F86B8') +
      shape('M230 1080V470H300V430H400V480H480V1080Z', c('#F0F0EE', 0.15)) +
      shape('M300 430A50 50 0 0 1 400 430Z', c('#3E78B8', 0.1)) +
      rect(-40, 130, 290, 960, c('#FBFAF4')) +
      rect(540, 170, 290, 920, c('#FBFAF4')) +
      rect(230, 130, 20, 960, '#6A7AA8', 'opacity=".22"') +
      rect(540, 170, 22, 920, '#6A7AA8', 'opacity=".22"') +
      shape('M610 1080V440A62 66 0 0 1 734 440V1080Z', c('#2E6AAE')) +
      stroke('M672 390V1080M610 560H734', c('#24548E'), 6) +
      window(h, c, 70, 220, 80, 110, '#2E6AAE', '#3E7ABE') +
      repeat(7, (n) =>
        geranium(
          c,
          r,
          [30, 130, 210, 30, 120, 205, 76][n],
          [430, 420, 440, 570, 560, 580, 690][n],
          0.72,
          n % 3 ? '#E0383C' : '#F07AA0',
        ),
      ) +
      repeat(40, () =>
        circle(r(540, 800), r(150, 290), r(14, 30), c(pick(r, ['#E0408A', '#F06AA8', '#C82E7A', '#5E9A52']))),
      ) +
      pavement(c, 770, '#E0DACE') +
      geranium(c, r, 580, 770, 1.1)
    );
  },
  paris(h, r) {
    const c = inHour(h);
    const iron = c('#7A6A60', 0.12);
    const x = 616;
    const facade = (at, w, top) =>
      rect(at, top, w, 600, c('#E8DCC4', 0.08)) +
      shape(`M${at} ${top}L${at + 16} ${top - 90}H${at + w - 16}L${at + w} ${top}Z`, c('#6E7A8A', 0.08)) +
      repeat(3, (n) => rect(at + w * (0.14 + n * 0.28), top - 66, w * 0.16, 44, glassIn(h, 0.1))) +
      repeat(9, (n) =>
        rect(
          at + w * (0.14 + (n % 3) * 0.28),
          top + 26 + Math.floor(n / 3) * 100,
          w * 0.16,
          66,
          glassIn(h, 0.1),
        ),
      ) +
      stroke(
        `M${at} ${top + 100}H${at + w}M${at} ${top + 200}H${at + w}M${at} ${top + 300}H${at + w}`,
        c('#3A3A48'),
        6,
      );
    return (
      open(h, r, 0.6) +
      `<g stroke="${iron}" fill="none">${stroke(`M${x - 7} 130C${x - 12} 330 ${x - 50} 520 ${x - 130} 690M${x + 7} 130C${x + 12} 330 ${x + 50} 520 ${x + 130} 690`, iron, 17)}${stroke(`M${x - 28} 400H${x + 28}M${x - 62} 530H${x + 62}`, iron, 20)}${stroke(`M${x} 90V150M${x - 12} 300L${x + 20} 380M${x + 12} 300L${x - 20} 380M${x - 24} 410L${x + 46} 500M${x + 24} 410L${x - 46} 500M${x - 60} 540L${x - 60} 590M${x + 60} 540L${x + 60} 590M${x - 6} 200H${x + 6}M${x - 9} 250H${x + 9}`, iron, 7)}${stroke(`M${x - 96} 680C${x - 70} 560 ${x + 70} 560 ${x + 96} 680`, iron, 11)}</g>` +
      (isDark(h)
        ? repeat(44, () => {
            const t = r();
            return circle(x + r(-1, 1) * (6 + t * t * 110), 140 + t * 520, 4, '#FFE9A0');
          })
        : '') +
      facade(-50, 180, 380) +
      facade(126, 130, 450) +
      repeat(6, (n) => tree(300 + n * 100, 740, 90, c('#7FAE6A', 0.1), c('#7A5A48', 0.1), r)) +
      pavement(c, 730, '#C8BEB0') +
      stroke('M206 740V430', c('#2E3A3E'), 11) +
      (isDark(h) ? bulb(206, 416, 18) : circle(206, 416, 18, '#FFF3D0'))
    );
  },
  london(h, r) {
    const c = inHour(h);
    return (
      open(h, r, 0.6) +
      skyline(h, r, 440, 570) +
      rect(-40, 500, 850, 200, c('#C8B088', 0.12)) +
      repeat(16, (n) =>
        shape(`M${n * 54 - 40} 500l14 -50l14 50ZM${n * 54 - 30} 640v-90q10 -20 20 0v90Z`, c('#A8906A', 0.12)),
      ) +
      rect(580, 220, 92, 480, c('#D0B486', 0.05)) +
      stroke('M592 230V690M660 230V690M626 340V690', c('#A88A5E'), 6) +
      box(
        [
          [570, 224],
          [626, 96],
          [682, 224],
        ],
        c('#5E7470', 0.05),
      ) +
      rect(570, 214, 112, 14, c('#E8C46C')) +
      circle(626, 282, 42, '#FBF6EA') +
      circle(626, 282, 42, 'none', `stroke="${c('#2E3440')}" stroke-width="7"`) +
      stroke('M626 282V252M626 282L642 292', '#2E3440', 6) +
      rect(-40, 700, 850, 380, c('#8A8894')) +
      `<g transform="translate(60 740)">${rect(-150, -290, 300, 270, c('#D0302A'), 'rx="16"')}${repeat(5, (n) => rect(-136 + n * 56, -268, 46, 66, glassIn(h), 'rx="4"') + rect(-136 + n * 56, -140, 46, 66, glassIn(h), 'rx="4"'))}${rect(-150, -182, 300, 24, c('#F4EEE4'))}${circle(-90, -20, 34, '#24242E')}${circle(90, -20, 34, '#24242E')}${circle(90, -20, 15, '#C4CAD4')}</g>` +
      `<g transform="translate(720 760)">${rect(-44, -250, 88, 250, c('#D0302A'), 'rx="8"')}${repeat(12, (n) => rect(-30 + (n % 3) * 21, -200 + Math.floor(n / 3) * 46, 17, 38, glassIn(h)))}${rect(-34, -236, 68, 20, '#FFF6E0')}</g>`
    );
  },
  hutong(h, r) {
    const c = inHour(h);
    const tiles = (x, w, y) =>
      rect(x, y - 8, w, 50, c('#5E666E')) +
      repeat(
        Math.round(w / 24),
        (n) =>
          circle(x + 12 + n * 24, y + 42, 11, c('#767E86')) +
          rect(x + 8 + n * 24, y - 8, 8, 44, c('#7E868E')),
      );
    const bricks = (x, w, y) =>
      rect(x, y, w, 900, c('#98A0A4')) +
      stroke(
        repeat(
          22,
          (n) =>
            `M${x} ${y + n * 28}H${x + w}` +
            repeat(Math.round(w / 60), (k) => `M${x + k * 60 + (n % 2) * 30} ${y + n * 28}v28`),
        ),
        c('#7E868C'),
        3,
      );
    return (
      open(h, r, 0.6) +
      tree(430, 600, 260, c('#A8B05A', 0.1), c('#6E5A4A'), r) +
      bricks(230, 320, 500) +
      tiles(224, 330, 470) +
      bricks(-40, 270, 300) +
      tiles(-40, 290, 256) +
      bricks(546, 280, 280) +
      tiles(530, 300, 236) +
      rect(584, 380, 170, 420, c('#5E2420')) +
      [594, 672]
        .map(
          (x) =>
            rect(x, 390, 72, 410, c('#B02E28')) +
            repeat(12, (n) => circle(x + 14 + (n % 3) * 22, 420 + Math.floor(n / 3) * 34, 6, c('#E8B64C'))) +
            circle(x + (x < 640 ? 58 : 14), 590, 13, 'none', `stroke="${c('#E8B64C')}" stroke-width="5"`),
        )
        .join('') +
      rect(574, 340, 190, 44, c('#2E5E6E')) +
      stroke('M590 362H748', c('#E8B64C'), 8) +
      [566, 776].map((x) => lantern(x, 440, 0.62, '#D8383C', isDark(h))).join('') +
      window(h, c, 40, 380, 110, 100, '#6E2A24') +
      pavement(c, 780, '#A09C98') +
      `<g transform="translate(110 790)" fill="none" stroke="${c('#33363E')}" stroke-width="7"><circle cx="-70" cy="-50" r="50"/><circle cx="80" cy="-50" r="50"/><path d="M-70 -50L-34 -120H50L80 -50M-34 -120L0 -50H-70M0 -50L50 -120L44 -146H70M-40 -136H-12"/></g>`
    );
  },
  hanok(h, r) {
    const c = inHour(h);
    const house = (x, y, w, high) =>
      rect(x - w * 0.4, y - 10, w * 0.8, high, c('#F4EAD6')) +
      repeat(5, (n) => rect(x - w * 0.4 + n * w * 0.19, y - 10, w * 0.035, high, c('#7A4A30'))) +
      repeat(4, (n) => {
        const [at, wide] = [x - w * 0.35 + n * w * 0.19, w * 0.13];
        return (
          rect(at, y + 20, wide, high * 0.62, isDark(h) ? '#FFDFA0' : c('#FFFBF0')) +
          stroke(
            `M${n1(at + wide / 3)} ${y + 20}v${high * 0.62}M${n1(at + (wide * 2) / 3)} ${y + 20}v${high * 0.62}M${n1(at)} ${y + 50}h${n1(wide)}M${n1(at)} ${y + 84}h${n1(wide)}M${n1(at)} ${y + 118}h${n1(wide)}`,
            c('#8E5E3E'),
            4,
          )
        );
      }) +
      rect(x - w * 0.42, y + high * 0.72, w * 0.84, 13, c('#8E5E3E')) +
      eaves(x, y, w, 110, c('#4A525C'));
    return (
      open(h, r, 0.6) +
      ridge(560, 170, c('#7F9A94', 0.4), r) +
      eaves(300, 520, 300, 60, c('#5E666E', 0.2)) +
      eaves(520, 560, 300, 60, c('#5E666E', 0.15)) +
      house(64, 380, 420, 220) +
      house(700, 330, 430, 240) +
      rect(-40, 590, 850, 150, c('#C8B49A')) +
      repeat(40, () =>
        oval(r(-30, 800), r(612, 730), r(20, 38), r(14, 22), c(pick(r, ['#A89C8C', '#8E867C', '#BCB0A0']))),
      ) +
      repeat(17, (n) => rect(n * 50 - 40, 572, 47, 26, c('#4A525C'), 'rx="11"')) +
      pavement(c, 736, '#CFC2AE') +
      tree(742, 590, 120, c('#8AAA52'), c('#6E4E3E'), r) +
      repeat(9, () => circle(r(690, 790), r(350, 450), 11, c('#F07A2E')))
    );
  },
  medina(h, r) {
    const c = inHour(h);
    const arch = (x, y, w, high, fill) =>
      shape(
        `M${x - w / 2} ${y}V${y - high * 0.6}C${x - w * 0.56} ${y - high * 0.86} ${x - w * 0.1} ${y - high * 0.94} ${x} ${y - high}C${x + w * 0.1} ${y - high * 0.94} ${x + w * 0.56} ${y - high * 0.86} ${x + w / 2} ${y - high * 0.6}V${y}Z`,
        fill,
      );
    const bay = (x) =>
      rect(x, 290, 150, 170, c('#7A4E30')) +
      stroke(
        repeat(9, (n) => `M${x + 8 + n * 17} 300L${x + 8 + n * 17 + 0.1} 450`) +
          repeat(8, (n) => `M${x + 6} ${310 + n * 19}H${x + 144}`),
        c('#A8744A'),
        5,
      ) +
      rect(x - 9, 278, 168, 17, c('#5E3A24')) +
      shape(`M${x} 460H${x + 150}L${x + 126} 500H${x + 24}Z`, c('#5E3A24'));
    return (
      open(h, r, 0.6) +
      rect(300, 300, 170, 600, c('#E0B888', 0.2)) +
      rect(440, 170, 46, 300, c('#E8C89A', 0.16)) +
      shape('M434 176A30 34 0 0 1 492 176Z', c('#5E9A86', 0.1)) +
      stroke('M463 142V112', c('#E8B64C'), 6) +
      rect(-40, 110, 290, 990, c('#DDA978')) +
      rect(534, 130, 300, 970, c('#E4B684')) +
      rect(222, 110, 28, 990, '#3A1E40', 'opacity=".14"') +
      bay(30) +
      bay(600) +
      arch(110, 800, 150, 270, c('#2E6A7A')) +
      arch(110, 800, 118, 240, c('#3E8494')) +
      arch(680, 800, 160, 280, c('#6E3A2A')) +
      arch(680, 800, 122, 246, isDark(h) ? '#FFC878' : c('#4A2A24')) +
      repeat(5, (n) =>
        rect(
          566 + n * 7,
          560,
          60,
          9,
          c(['#C8443C', '#E8B64C', '#2E6A7A', '#E8B64C', '#C8443C'][n]),
          `transform="translate(0 ${n * 9})"`,
        ),
      ) +
      [250, 534].map((x) => lantern(x, 330, 0.6, '#E8A84C', isDark(h))).join('') +
      pavement(c, 786, '#CDAA84')
    );
  },
  souk(h, r) {
    const dim = { ...h, dark: Math.min(0.4, h.dark + 0.1), shadow: '#5A2E2A' };
    const c = inHour(dim);
    const lamp = (x, y, s, color) =>
      stroke(`M${x} -20V${y - 60 * s}`, '#3A2420', 4) +
      circle(x, y, 92 * s, color, 'opacity=".22"') +
      `<g transform="translate(${x} ${y}) scale(${s})">${shape('M-14 -60H14L40 -10C44 20 20 44 0 58C-20 44 -44 20 -40 -10Z', color)}${stroke('M-36 -12H36M-30 16H30M0 -56V52M-18 -34L-22 34M18 -34L22 34', '#6E3E1E', 5)}</g>`;
    const rug = (x, y, w, high, one, two) =>
      rect(x, y, w, high, c(one)) +
      rect(x + 10, y + 10, w - 20, high - 20, 'none', `stroke="${c(two)}" stroke-width="7"`) +
      repeat(3, (n) =>
        box(
          [
            [x + w / 2, y + 24 + (n * high) / 3.4],
            [x + w * 0.76, y + 56 + (n * high) / 3.4],
            [x + w / 2, y + 88 + (n * high) / 3.4],
            [x + w * 0.24, y + 56 + (n * high) / 3.4],
          ],
          c(two),
        ),
      ) +
      stroke(
        repeat(9, (n) => `M${n1(x + 6 + (n * (w - 12)) / 8)} ${y + high}v14`),
        c('#F4E4C8'),
        4,
      );
    const heap = (x, color) =>
      shape(
        `M${x - 54} 720C${x - 34} 690 ${x - 14} 640 ${x} 630C${x + 14} 640 ${x + 34} 690 ${x + 54} 720Z`,
        c(color),
      ) + shape(`M${x - 60} 716H${x + 60}L${x + 48} 790H${x - 48}Z`, c('#C49A6A'));
    return (
      rect(-40, -40, 850, 1110, c('#B88458')) +
      repeat(3, (n) =>
        shape(
          `M${60 + n * 70} 1080V${420 + n * 30}C${60 + n * 70} ${180 + n * 50} ${708 - n * 70} ${180 + n * 50} ${708 - n * 70} ${420 + n * 30}V1080Z`,
          c(['#9A6A46', '#C8966A', '#F4D8A8'][n]),
        ),
      ) +
      rug(-24, 190, 110, 270, '#A8282E', '#F2C25E') +
      rug(98, 230, 92, 230, '#24527A', '#F0E0C0') +
      rug(580, 210, 96, 250, '#7A2A4E', '#F2C25E') +
      rug(690, 180, 110, 280, '#2E6A5E', '#F0D8A0') +
      crowd(c, r, 540, 8, 0.9) +
      lamp(120, 150, 0.8, '#F2A93C') +
      lamp(250, 170, 0.6, '#E0605E') +
      lamp(540, 165, 0.66, '#5FB8B0') +
      lamp(654, 150, 0.85, '#F2A93C') +
      [20, 130, 620, 730].map((x, n) => heap(x, ['#E8A02E', '#C8382E', '#E8C83C', '#8A4E2E'][n])).join('')
    );
  },
  colourfulSlope(h, r) {
    const c = inHour(h);
    const walls = ['#F2B83E', '#4EA8C0', '#E8705E', '#7FBF8A', '#E89AB8', '#F4E4C0'];
    const house = (x, top, w, color) =>
      rect(x, top, w, 900, c(color)) +
      rect(x - 5, top - 12, w + 10, 22, c('#FFFBF0')) +
      shape(
        `M${x - 8} ${top - 10}L${x + 12} ${top - 44}H${x + w - 12}L${x + w + 8} ${top - 10}Z`,
        c('#B8603E'),
      ) +
      [0, 1].map((n) => window(h, c, x + w * (0.16 + n * 0.44), top + 44, w * 0.22, 84, '#FFFFFF')).join('') +
      rect(x + w * 0.14, top + 188, w * 0.28, 130, c('#FFFFFF')) +
      rect(x + w * 0.18, top + 196, w * 0.2, 122, c('#3E6A5A')) +
      window(h, c, x + w * 0.6, top + 196, w * 0.22, 70, '#FFFFFF');
    return (
      open(h, r, 0.6) +
      repeat(6, (n) => {
        const k = 5 - n;
        return house(560 + k * 26 - 130 * (5 - k), 210 + (5 - k) * 24, 136, walls[k]);
      }) +
      house(-70, 330, 160, walls[4]) +
      house(636, 190, 180, walls[0]) +
      fairylights(h, [-40, 170], [810, 120], 40, 12) +
      repeat(16, (n) =>
        shape(
          `M${n * 54 - 30} ${n1(164 + Math.sin((n / 15) * Math.PI) * 46 - n * 2)}l32 2l-16 34Z`,
          c(walls[n % 5]),
        ),
      ) +
      shape('M-40 800L810 560V1080H-40Z', c('#A89C90')) +
      repeat(70, () => {
        const x = r(-30, 800);
        return oval(
          x,
          800 - (x + 40) * 0.28 + r(14, 260),
          26,
          9,
          c(pick(r, ['#8E8278', '#BCB0A4'])),
          'transform-origin="center"',
        );
      })
    );
  },
  hillsideHomes: (h, r) => {
    const c = inHour(h);
    return (
      open(h, r, 0.5) +
      shape('M-40 300C160 160 380 150 560 210S760 300 810 280V1080H-40Z', c('#7F9A6A', 0.2)) +
      repeat(6, (line) =>
        repeat(10, (n) => {
          const [x, y, s] = [
            n * 92 - 60 + (line % 2) * 46 + r(-10, 10),
            250 + line * 84 + Math.abs(n - 4.5) * 12 + r(-16, 16),
            0.8 + line * 0.08,
          ];
          return (
            rect(
              x,
              y,
              84 * s,
              90 * s,
              c(
                pick(r, ['#D8785A', '#E8B04E', '#5EA0B0', '#C8907A', '#8AB07A', '#E8D0B0', '#B8684E']),
                0.3 - line * 0.05,
              ),
            ) +
            rect(x - 3, y - 5, 90 * s, 9, c('#8E8A8A', 0.2)) +
            rect(x + 14 * s, y + 24 * s, 20 * s, 24 * s, glassIn(h, 0.1)) +
            rect(x + 50 * s, y + 24 * s, 20 * s, 24 * s, isDark(h) && n % 2 ? '#3A3450' : glassIn(h, 0.1)) +
            (n % 3 ? '' : rect(x + 46 * s, y - 30 * s, 30 * s, 26 * s, c('#4E86B8', 0.15), 'rx="5"'))
          );
        }),
      ) +
      pavement(c, 770, '#B0A69C')
    );
  },
  plaza(h, r) {
    const c = inHour(h);
    return (
      open(h, r, 0.6) +
      rect(-40, 270, 850, 400, c('#E8C08E', 0.1)) +
      rect(-40, 250, 850, 26, c('#FBF2E0', 0.05)) +
      repeat(
        9,
        (n) =>
          window(h, (color) => c(color, 0.08), n * 96 - 14, 310, 40, 80, '#FFFFFF', undefined) +
          shape(`M${n * 96 - 32} 670V520A38 42 0 0 1 ${n * 96 + 44} 520V670Z`, c('#7A5648', 0.1)),
      ) +
      stroke('M-40 420H810', c('#FBF2E0', 0.05), 11) +
      pavement(c, 664, '#D8C8B0') +
      `<g transform="translate(640 760)">${oval(0, 0, 150, 36, c('#B8B0A4'))}${oval(0, -8, 134, 28, c('#7FC0D0'))}${rect(-14, -190, 28, 190, c('#C8C0B4'))}${oval(0, -120, 78, 18, c('#C8C0B4'))}${oval(0, -190, 42, 11, c('#C8C0B4'))}${stroke('M0 -200C-10 -270 -70 -250 -76 -130M0 -200C10 -270 70 -250 76 -130M-70 -120C-90 -110 -110 -60 -112 -14M70 -120C90 -110 110 -60 112 -14M0 -200V-250', '#E8F8FF', 7, 'opacity=".85"')}</g>` +
      tree(60, 740, 190, c('#7FAE62'), c('#7A5A48'), r) +
      rect(-20, 700, 210, 13, c('#8A5A3C')) +
      rect(-20, 660, 210, 13, c('#8A5A3C')) +
      stroke('M0 656V770M170 656V770', c('#33363E'), 9) +
      repeat(4, (n) => oval([210, 236, 560, 520][n], [790, 810, 820, 800][n], 17, 11, c('#8E98A8')))
    );
  },
  flatRoof(h, r) {
    const c = inHour(h);
    const block = (x, top, w, color) =>
      rect(x, top, w, 800, c(color, 0.15)) +
      repeat(24, (n) =>
        rect(
          x + 12 + (n % 4) * (w / 4.2),
          top + 22 + Math.floor(n / 4) * 52,
          w / 8,
          28,
          isDark(h) && r() < 0.5 ? '#3A3A58' : glassIn(h, 0.15),
        ),
      );
    return (
      open(h, r, 0.6) +
      block(-50, 330, 170, '#C8B8A8') +
      block(130, 390, 140, '#A8B0BE') +
      block(500, 370, 150, '#C8A898') +
      block(660, 310, 170, '#B8BCC4') +
      rect(-40, 650, 850, 60, c('#B4ACA8')) +
      rect(-40, 640, 850, 17, c('#D0C8C2')) +
      rect(-40, 706, 850, 380, c('#9A9494')) +
      `<g transform="translate(650 660)">${stroke('M-60 0V-110M60 0V-110M-60 -50L60 -100M60 -50L-60 -100', c('#6E6A74'), 9)}${rect(-74, -270, 148, 164, c('#3E86B0'), 'rx="12"')}${oval(0, -270, 74, 18, c('#5EA4CA'))}${stroke('M-74 -210H74M-74 -160H74', c('#2E6A90'), 6)}</g>` +
      stroke('M30 660V360M-10 390H70M0 420H60M10 450H50', c('#3E4250'), 7) +
      stroke('M-40 470Q100 500 250 460', c('#3E4250'), 4) +
      [
        [-10, '#E8705E'],
        [60, '#FBF6EC'],
        [128, '#5EA0C0'],
        [190, '#F2C24E'],
      ]
        .map(([x, color]) => shape(`M${x} 482h54q6 56 0 104h-50q6 -50 -4 -104Z`, c(color)))
        .join('') +
      (isDark(h) ? fairylights(h, [-40, 250], [810, 220], 60, 14) : '')
    );
  },
  balcony(h, r) {
    const c = inHour(h);
    return (
      open(h, r, 0.6) +
      repeat(
        9,
        (n) =>
          rect(n * 100 - 60, r(440, 520), 96, 400, c(pick(r, ['#E0B088', '#F0D8B0', '#D8907A']), 0.3)) +
          box(
            [
              [n * 100 - 66, 500],
              [n * 100 - 12, 440],
              [n * 100 + 42, 500],
            ],
            c('#B0604A', 0.3),
          ),
      ) +
      rect(-40, 96, 110, 980, c('#F2E2C8')) +
      rect(70, 96, 50, 980, c('#5E8A7A')) +
      repeat(24, (n) => rect(76, 110 + n * 32, 38, 9, c('#4A7264'))) +
      rect(700, 96, 110, 980, c('#F2E2C8')) +
      rect(650, 96, 50, 980, c('#5E8A7A')) +
      repeat(24, (n) => rect(656, 110 + n * 32, 38, 9, c('#4A7264'))) +
      [180, 590]
        .map(
          (x) =>
            stroke(`M${x} 90L${x - 34} 190M${x} 90L${x + 34} 190`, c('#5E4636'), 4) +
            geranium(c, r, x, 220, 1, '#F07AA8'),
        )
        .join('') +
      rect(-40, 610, 850, 15, c('#2E303C')) +
      repeat(22, (n) =>
        stroke(`M${n * 38 - 20} 620V800M${n * 38 - 20} 690q14 -24 19 0t19 0`, c('#2E303C'), 6),
      ) +
      rect(-40, 796, 850, 290, c('#C8B8A4')) +
      [40, 130, 210, 560, 646, 730]
        .map((x, n) => geranium(c, r, x, 620, 1.15, ['#E0383C', '#F07AA8', '#E0383C'][n % 3]))
        .join('')
    );
  },
  guardPost(h, r) {
    const c = inHour(h);
    return (
      open(h, r, 0.6) +
      repeat(7, (n) => tree(n * 140 - 30, 640, 130, c('#6E9A5E', 0.2), c('#6E4E3E', 0.2), r)) +
      rect(-40, 640, 850, 440, c('#8E8A92')) +
      `<g transform="translate(650 740)">${rect(-110, -340, 220, 340, c('#E8DCC4'))}${rect(-110, -110, 220, 110, c('#2E5E8E'))}${rect(-86, -300, 172, 170, isDark(h) ? '#FFE0A0' : c('#A8CCD8'))}${stroke('M0 -300V-130', c('#F6F2EA'), 9)}${shape('M-146 -336L-100 -400H100L146 -336Z', c('#A84E38'))}${isDark(h) ? halo(0, -210, 220, '#FFD890', 0.7) + bulb(0, -280, 13) : ''}</g>` +
      `<g transform="translate(40 740)">${rect(-24, -130, 48, 130, c('#F2B82E'))}${rect(-60, -116, 330, 24, c('#FFFFFF'))}${repeat(7, (n) => rect(-50 + n * 46, -116, 23, 24, c('#D8383C')))}</g>` +
      stroke('M196 640V240H240', c('#5E6474'), 11) +
      (isDark(h) ? bulb(246, 256, 20) : circle(246, 256, 16, '#FFF3D0'))
    );
  },
  countryRoad(h, r) {
    const c = inHour(h);
    return (
      open(h, r, 0.6) +
      hill(600, 70, c('#A8C48A', 0.4)) +
      hill(640, 40, c('#8FB86E', 0.1), 90) +
      shape('M500 612H530L900 1080H-60Z', c('#7A7884')) +
      stroke('M514 616L470 760M455 800L390 1000', '#FFFFFF', 10) +
      stroke('M500 612L-60 1080M530 612L900 1080', '#F4F0E4', 7) +
      repeat(5, (n) => {
        const s = [0.3, 0.45, 0.7, 1.1, 1.7][n];
        const x = 470 - 250 * s;
        return stroke(
          `M${n1(x)} ${n1(620 + 90 * s)}V${n1(620 - 250 * s)}M${n1(x - 34 * s)} ${n1(620 - 224 * s)}H${n1(x + 34 * s)}`,
          c('#6E5240'),
          n1(11 * s),
        );
      }) +
      stroke('M396 550Q330 560 296 446T196 350M196 350Q60 360 -60 200', c('#3A3A48'), 3) +
      rect(660, 330, 13, 420, c('#A8AEBA')) +
      `<g transform="translate(666 300)">${rect(-62, -62, 124, 124, c('#F6C22E'), 'rx="12" transform="rotate(45)"')}${rect(-52, -52, 104, 104, 'none', 'rx="8" transform="rotate(45)" stroke="#2A2630" stroke-width="6"')}${stroke('M0 44V-8C0 -30 26 -24 26 -50M14 -40L26 -54L40 -40', '#2A2630', 12)}</g>` +
      repeat(24, (n) =>
        flower(
          n % 2 ? r(-20, 150) : r(650, 790),
          r(760, 1000),
          r(0.5, 1),
          c(pick(r, ['#FFFFFF', '#F2C24E', '#E0605E'])),
        ),
      )
    );
  },
  stairs(h) {
    const c = inHour(h);
    return (
      rect(-40, -40, 850, 1110, c('#E4DCCC')) +
      rect(-40, 560, 850, 520, c('#8FB0A0')) +
      rect(300, 90, 170, 250, c('#7A5240')) +
      rect(314, 104, 142, 236, c('#9A6A50')) +
      repeat(13, (n) => {
        const t = n / 12;
        const [y, half, high] = [336 + t * t * 420 + t * 130, 130 + t * 290, 20 + t * 50];
        return (
          rect(384 - half, y, half * 2, high, c('#B4ACA4')) +
          rect(384 - half, y, half * 2, high * 0.3, c('#DCD4CA'))
        );
      }) +
      [-1, 1]
        .map(
          (side) =>
            stroke(`M${384 + side * 134} 240L${384 + side * 420} 600`, c('#5E3E2E'), 19) +
            stroke(
              repeat(8, (n) => `M${384 + side * (150 + n * 36)} ${260 + n * 45}V${350 + n * 74}`),
              c('#3E4250'),
              7,
            ),
        )
        .join('') +
      rect(596, 160, 110, 130, c('#F8F8F4')) +
      rect(604, 168, 94, 114, glassIn(h)) +
      (isDark(h) ? bulb(120, 170, 24) : halo(650, 220, 230, '#FFF6D2', 0.5)) +
      rect(70, 240, 84, 54, c('#3E6AA0'), 'rx="5"') +
      stroke('M92 254V280M118 254H134V266H120V280H136', '#FFFFFF', 6)
    );
  },
  junkyard(h, r) {
    const c = inHour(h);
    return (
      open(h, r, 0.6) +
      ridge(640, 130, c('#8A7068', 0.35), r, 14) +
      stroke('M500 640V190L690 130M500 220L690 130M500 190H440V250', c('#B8862E'), 13) +
      stroke('M684 134V230', c('#3A3A48'), 5) +
      rect(650, 228, 70, 22, c('#4A4E5E'), 'rx="8"') +
      scrap(c, r, -1) +
      scrap(c, r, 1) +
      rect(-40, 800, 850, 290, c('#A08468')) +
      repeat(16, () =>
        circle(r(-20, 780), r(820, 1000), r(8, 22), c(pick(r, ['#6E6A74', '#A8543A', '#8E9AA0']))),
      )
    );
  },
  airport(h, r) {
    const c = inHour(h);
    return (
      rect(-40, -40, 850, 1110, c('#DDE2E8')) +
      `<clipPath id="door"><rect x="-40" y="210" width="850" height="400"/></clipPath><g clip-path="url(#door)">${open(h, r, 0.55)}${ridge(560, 50, c('#7F9AA8', 0.4), r)}${rect(-40, 556, 850, 100, c('#9A9EA8'))}<g transform="translate(384 490)">${shape('M-400 10C-420 -30 -360 -66 -290 -68H300C370 -68 420 -40 470 -30V30H-330C-370 30 -390 24 -400 10Z', c('#FFFFFF'))}${shape('M240 -66L340 -220H420L390 -60Z', c('#2E78B8'))}${shape('M-400 10C-380 24 -350 30 -330 30H470V6H-404Z', c('#2E78B8'))}${repeat(24, (n) => rect(-290 + n * 25, -36, 13, 17, glassIn(h), 'rx="5"'))}${shape('M-372 -36L-330 -54H-306V-32Z', c('#3A4A5E'))}${stroke('M-250 30V70M200 30V70', c('#5E6474'), 9)}${circle(-250, 74, 17, '#24242E')}${circle(200, 74, 17, '#24242E')}</g></g>` +
      stroke('M-40 210H810M-40 610H810M90 210V610M280 210V610M490 210V610M680 210V610', c('#8E98A8'), 9) +
      rect(36, 110, 300, 92, '#1E2434', 'rx="6"') +
      repeat(
        3,
        (n) =>
          rect(52, 126 + n * 24, 70, 11, '#F2C24E') +
          rect(138, 126 + n * 24, 120, 11, '#F4F2EE') +
          rect(274, 126 + n * 24, 44, 11, n === 1 ? '#E0605E' : '#7FD08A'),
      ) +
      rect(560, 120, 180, 66, '#F2C24E', 'rx="6"') +
      `<g transform="translate(604 153) rotate(45)">${shape('M0 -26C7 -26 7 -10 7 -6L28 8V15L7 9V20L14 27V31L0 27L-14 31V27L-7 20V9L-28 15V8L-7 -6C-7 -10 -7 -26 0 -26Z', '#2A2630')}</g>` +
      stroke('M650 153H716M698 136L718 153L698 170', '#2A2630', 9) +
      rect(-40, 610, 850, 480, c('#C4C8D0')) +
      [20, 110, 620, 710]
        .map(
          (x) =>
            rect(x - 36, 640, 76, 90, c('#3E4A62'), 'rx="12"') +
            rect(x - 40, 724, 84, 26, c('#2E3850'), 'rx="9"'),
        )
        .join('') +
      stroke('M-40 764H220M540 764H810', c('#8E98A8'), 11)
    );
  },
  railwayTracks(h, r) {
    const c = inHour(h);
    return (
      open(h, r, 0.6) +
      hill(600, 60, c('#A0C088', 0.35)) +
      rect(-40, 610, 850, 470, c('#9A948E')) +
      stroke(
        repeat(12, (n) => {
          const t = (n / 12) ** 1.7;
          return `M${n1(600 - 40 - 340 * t)} ${n1(610 + 470 * t)}H${n1(600 + 40 + 340 * t)}`;
        }),
        c('#6E5240'),
        13,
      ) +
      stroke('M580 610L330 1080M620 610L870 1080', c('#C4CAD4'), 11) +
      rect(90, 240, 14, 520, c('#E8E8EC')) +
      `<g transform="translate(97 250)">${stroke('M-64 -40L64 40M64 -40L-64 40', c('#F2C24E'), 26)}${stroke('M-64 -40L64 40M64 -40L-64 40', '#2A2630', 26, 'stroke-dasharray="20 24"')}${circle(-34, 100, 21, '#E0383C')}${circle(34, 100, 21, h.dark > 0.2 ? '#FF6A5E' : '#8A2A28')}${rect(-60, 74, 120, 52, 'none', 'stroke="#2A2630" stroke-width="9" rx="12"')}</g>` +
      `<g transform="translate(97 640) rotate(-16)">${rect(0, -10, 560, 20, '#F6C22E')}${repeat(8, (n) => rect(20 + n * 68, -10, 34, 20, '#2A2630'))}</g>` +
      wires(c)
    );
  },
};
