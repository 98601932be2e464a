// Where one goes for a day, and what towns live on.
import { mix, repeat } from './pen.mjs';
import {
  box,
  circle,
  crowd,
  glassIn,
  hill,
  inHour,
  isDark,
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

const fence = (c, y, color, high = 120) =>
  stroke(
    repeat(24, (n) => `M${n * 36 - 30} ${y}v${high}`),
    c(color),
    8,
  ) + stroke(`M-40 ${y + 16}H810M-40 ${y + high - 16}H810`, c(color), 10);

export const OUTINGS = {
  zoo(h, r) {
    const c = inHour(h);
    return (
      open(h, r) +
      repeat(8, (n) => tree(n * 116 - 20, 600, 110, c('#7FAE6A', 0.25), c('#7A5A48', 0.2), r)) +
      hill(610, 24, c('#B8C878')) +
      `<g transform="translate(640 700)">${shape('M-90 0V-170C-90 -220 -30 -236 20 -230C80 -226 100 -190 100 -150V0H60V-80H-50V0Z', c('#9AA0AC'))}${circle(96, -210, 60, c('#A4AAB6'))}${shape('M66 -250C20 -270 10 -190 50 -170Z', c('#8A909C'))}${stroke('M140 -190C180 -170 170 -90 150 -50', c('#A4AAB6'), 26)}${circle(118, -220, 6, '#23262F')}${stroke('M130 -172l34 10', '#FFF8EC', 10)}</g>` +
      `<g transform="translate(100 690)">${stroke('M-40 0L-30 -110M-10 0L-6 -110M30 0L26 -110M54 0L46 -110', c('#D8A452'), 11)}${oval(8, -124, 56, 30, c('#D8A452'))}${shape('M36 -130L90 -350H114L70 -110Z', c('#D8A452'))}${oval(116, -354, 30, 15, c('#D8A452'))}${stroke('M100 -366v-17M112 -368v-17', c('#8A5A30'), 5)}${repeat(12, (n) => circle([-20, 4, 28, 50, 66, 76, 88, 98, -34, 14, 60, 84][n], [-132, -116, -134, -150, -190, -230, -270, -310, -116, -140, -120, -200][n], 7, c('#8A5A30')))}</g>` +
      fence(c, 690, '#6E7A4E') +
      rect(-40, 806, 850, 280, c('#DCC8A4')) +
      rect(520, 770, 120, 60, c('#2E7A5E'), 'rx="6"') +
      stroke('M540 792H620M540 810H596', '#FFFFFF', 7)
    );
  },
  animalShelter(h) {
    const c = inHour({ ...h, dark: h.dark * 0.6 });
    const dog = (x, y, s, color) =>
      `<g transform="translate(${x} ${y}) scale(${s})">${shape('M-50 60C-56 0 -30 -20 0 -20S56 0 50 60Z', c(color))}${circle(0, -44, 40, c(color))}${shape('M-36 -70C-66 -64 -60 -10 -40 -16ZM36 -70C66 -64 60 -10 40 -16Z', c(mix(color, '#2A1830', 0.3)))}${circle(-14, -50, 5, '#23262F')}${circle(14, -50, 5, '#23262F')}${oval(0, -32, 9, 7, '#23262F')}${stroke('M-10 -20Q0 -12 10 -20', '#23262F', 4)}</g>`;
    return (
      rect(-40, -40, 850, 1110, c('#E8DCC8')) +
      rect(-40, 96, 850, 110, c('#5EA0A8')) +
      repeat(
        5,
        (n) =>
          `<g transform="translate(${60 + n * 162} 156)">${circle(0, 8, 20, '#FFFFFF')}${[-24, -9, 9, 24].map((x, k) => circle(x, k % 3 ? -20 : -8, 9, '#FFFFFF')).join('')}</g>`,
      ) +
      [-30, 130, 520, 680]
        .map(
          (x, n) =>
            rect(x, 260, 150, 460, c('#B8A890')) +
            rect(x + 10, 590, 130, 130, c('#94826C')) +
            dog(x + 75, [560, 640, 640, 560][n], 1, ['#C8925A', '#5E4638', '#F0E4D0', '#8E8A92'][n]),
        )
        .join('') +
      stroke(
        repeat(44, (n) => (n > 14 && n < 29 ? '' : `M${n * 19 - 40} 260V720`)),
        c('#7A8490'),
        5,
      ) +
      stroke('M-40 260H290M500 260H810M-40 490H290M500 490H810M-40 720H290M500 720H810', c('#7A8490'), 10) +
      rect(-40, 724, 850, 360, c('#A8A49C')) +
      [60, 660].map((x) => oval(x, 770, 44, 14, c('#D8383C'))).join('')
    );
  },
  skiSlope(h, r) {
    const c = inHour(h);
    const chair = (x, y, s) =>
      `<g transform="translate(${x} ${y}) scale(${s})">${stroke('M0 0V70M-40 70H40M-40 70V130H44', c('#33363E'), 8)}${circle(-16, 72, 13, c('#E0443C'))}${circle(16, 72, 13, c('#3E9AC0'))}${rect(-34, 84, 32, 40, c('#E0443C'), 'rx="8"')}${rect(2, 84, 32, 40, c('#3E9AC0'), 'rx="8"')}${stroke('M-20 130v30M16 130v30', c('#33363E'), 7)}</g>`;
    return (
      open(h, r) +
      peak(150, 640, 290, 380, c('#9FB8D0', 0.35), c('#FFFFFF', 0.05), c('#6E86A8', 0.3)) +
      peak(600, 640, 320, 440, c('#9FB8D0', 0.35), c('#FFFFFF', 0.05), c('#6E86A8', 0.3)) +
      shape('M-40 600C200 560 420 660 810 520V1080H-40Z', c('#F6FAFE')) +
      shape('M-40 760C200 700 460 780 810 690V1080H-40Z', c('#FFFFFF')) +
      stroke('M500 620C440 690 560 730 480 800M540 616C480 690 600 730 520 800', c('#C4D4E4'), 6) +
      repeat(9, (n) =>
        pine(
          [0, 50, 110, 20, 170, 700, 760, 640, 780][n],
          [640, 680, 650, 760, 700, 640, 690, 600, 780][n],
          [120, 150, 110, 190, 130, 130, 160, 100, 190][n],
          c('#3E6A72'),
          c('#FFFFFF'),
        ),
      ) +
      stroke('M-40 330L810 150', c('#33363E'), 5) +
      stroke('M690 176V600M650 186H730', c('#5E6474'), 13) +
      chair(110, 300, 1) +
      chair(590, 198, 0.9) +
      [220, 560]
        .map((x) => stroke(`M${x} 820V690`, c('#E0443C'), 7) + shape(`M${x} 690l44 14l-44 14Z`, c('#E0443C')))
        .join('')
    );
  },
  raceCourse(h, r) {
    const c = inHour(h);
    const rider = (x, y, s, coat, silk) =>
      `<g transform="translate(${x} ${y}) scale(${s})">${stroke('M-70 0L-110 60M-50 6L-60 70M50 4L90 56M70 -4L120 30', c(coat), 13)}${oval(0, -14, 86, 30, c(coat))}${shape('M60 -30L120 -100L150 -84L130 -64L90 0Z', c(coat))}${shape('M-84 -20C-130 -20 -140 10 -150 26C-120 20 -100 10 -80 -4Z', c('#2E2026'))}${shape('M-20 -40C-10 -90 40 -90 50 -60L30 -36Z', c(silk))}${circle(52, -90, 17, c('#F0C8A8'))}${shape('M34 -94A18 18 0 0 1 70 -94Z', c(silk))}</g>`;
    return (
      open(h, r) +
      rect(-40, 380, 850, 130, c('#F4EEE4', 0.1)) +
      shape('M-40 384L30 320H740L810 384Z', c('#B8383C', 0.1)) +
      crowd(c, r, 430, 21, 0.7) +
      rect(-40, 510, 850, 570, c('#74B25A')) +
      stroke('M-40 560H810', '#FFFFFF', 11) +
      stroke(
        repeat(14, (n) => `M${n * 62 - 30} 560v40`),
        '#FFFFFF',
        7,
      ) +
      rider(90, 660, 1.1, '#7A4A30', '#E0443C') +
      rider(610, 640, 1, '#4A3A36', '#F2C24E') +
      rider(720, 700, 1.15, '#A87A50', '#3E78C0') +
      stroke('M-40 790H810', '#FFFFFF', 17) +
      stroke(
        repeat(9, (n) => `M${n * 100 - 30} 790v90`),
        '#FFFFFF',
        11,
      )
    );
  },
  treeHouse(h, r) {
    const c = inHour(h);
    return (
      open(h, r) +
      repeat(9, (n) => tree(n * 100 - 20, 680, 120, c('#7FAE6A', 0.25), c('#7A5A48', 0.2), r)) +
      hill(690, 24, c('#92BE66')) +
      shape('M580 1080C600 800 600 640 590 560H690C680 640 690 800 720 1080Z', c('#7A5644')) +
      repeat(16, () =>
        circle(
          640 + r(-170, 190),
          190 + r(-90, 110),
          r(54, 90),
          c(pick(r, ['#5E9A4E', '#74AE5C', '#4E8A48'])),
        ),
      ) +
      rect(510, 350, 260, 190, c('#B8804E')) +
      stroke(
        repeat(7, (n) => `M510 ${376 + n * 26}H770`),
        c('#946238'),
        4,
      ) +
      box(
        [
          [486, 356],
          [640, 250],
          [794, 356],
        ],
        c('#8E4A38'),
      ) +
      rect(540, 400, 70, 64, glassIn(h)) +
      stroke('M575 400V464M540 432H610', c('#F4E8D0'), 6) +
      rect(670, 410, 64, 130, c('#6E4630')) +
      rect(480, 536, 320, 20, c('#8E5E3E')) +
      stroke(
        'M540 556L500 860M590 556L560 860' +
          repeat(8, (n) => `M${534 - n * 5} ${590 + n * 34}H${586 - n * 4}`),
        c('#C89A64'),
        9,
      ) +
      tree(60, 760, 220, c('#6EA854'), c('#6E4E3E'), r)
    );
  },
  tipiCamp(h, r) {
    const c = inHour(h);
    const tipi = (x, y, s) =>
      `<g transform="translate(${x} ${y}) scale(${s})">${stroke('M-20 -300L40 -400M20 -300L-40 -400M0 -300V-410', c('#6E4630'), 9)}${shape('M-150 0L0 -330L150 0Z', c('#F0E0C0'))}${shape('M20 -286L150 0H60Z', '#6E3A2E', 'opacity=".16"')}${shape('M-36 0L0 -130L36 0Z', isDark(h) ? '#FFC878' : c('#5E3A2C'))}${stroke('M-128 -50H-50M50 -50H128M-84 -146H-6M6 -146H84', c('#B8442E'), 13)}${repeat(5, (n) => shape(`M${-110 + n * 55 - 12} -78l12 -22l12 22Z`, c('#2E6A7A')))}</g>`;
    return (
      open(h, r) +
      ridge(600, 190, c('#B08A7A', 0.4), r, 7) +
      hill(640, 50, c('#C8C07A', 0.15)) +
      tipi(180, 650, 0.5) +
      tipi(70, 760, 0.95) +
      tipi(650, 780, 1.25) +
      hill(790, 16, c('#B8B066')) +
      repeat(40, () => {
        const x = r(-20, 790);
        return stroke(
          `M${n1(x)} ${n1(r(800, 1000))}q6 -26 ${n1(r(-14, 14))} ${n1(r(-60, -34))}`,
          c('#D8CC84'),
          5,
        );
      })
    );
  },
  brickWall(h, r) {
    const c = inHour({ ...h, dark: h.dark * 0.8 });
    return (
      rect(-40, -40, 850, 1110, c('#E0C8B4')) +
      repeat(23, (line) =>
        repeat(10, (n) =>
          rect(
            n * 92 - 60 + (line % 2) * 46,
            line * 40 - 24,
            86,
            34,
            c(pick(r, ['#B8604A', '#A8543E', '#C46E54', '#B05A46', '#9A4A38'])),
            'rx="3"',
          ),
        ),
      ) +
      (isDark(h) ? circle(620, 200, 300, '#FFD08A', 'opacity=".24" filter="url(#soft)"') : '') +
      rect(-40, 800, 850, 290, c('#98949C'))
    );
  },
  dam(h, r) {
    const c = inHour(h);
    return (
      open(h, r) +
      ridge(460, 170, c('#7F9A94', 0.4), r) +
      water(h, r, 420, '#4E92A8') +
      shape(
        'M-40 360C40 340 90 420 110 520L60 1080H-40ZM810 330C730 320 680 410 660 520L720 1080H810Z',
        c('#7A8A6A'),
      ) +
      shape('M60 440C260 500 510 500 710 440L660 800H110Z', c('#C4C4C4')) +
      shape('M60 440C260 500 510 500 710 440V466C510 526 260 526 60 466Z', c('#E4E4E2')) +
      stroke(
        repeat(12, (n) => `M${90 + n * 54} 480L${140 + n * 45} 800`),
        c('#A8A8AA'),
        5,
      ) +
      [150, 560]
        .map(
          (x) =>
            rect(x, 520, 70, 290, '#EAF6FA') +
            repeat(7, (n) => rect(x + 4 + n * 9, 520, 5, 290, n % 2 ? '#B8DCE8' : '#FFFFFF')),
        )
        .join('') +
      repeat(14, (n) =>
        circle(n < 7 ? 130 + n * 18 : 540 + (n - 7) * 18, 810, r(24, 44), '#FFFFFF', 'opacity=".6"'),
      ) +
      rect(-40, 820, 850, 270, c('#5E9AAE'))
    );
  },
  quarry: (h, r) => {
    const c = inHour(h);
    return (
      open(h, r) +
      repeat(5, (n) =>
        shape(
          `M-40 ${330 + n * 84}H${150 + n * 26}L${190 + n * 30} ${400 + n * 84}V1080H-40ZM810 ${300 + n * 88}H${620 - n * 24}L${580 - n * 26} ${380 + n * 88}V1080H810Z`,
          c(['#D8C4A0', '#C8B08A', '#D4BC94', '#BCA27C', '#CCB48C'][n], 0.2 - n * 0.04),
        ),
      ) +
      stroke(
        repeat(8, (n) => `M${n * 28 - 20} ${420 + n * 40}v60M${620 + n * 24} ${440 + n * 36}v56`),
        c('#A08A68'),
        5,
      ) +
      rect(-40, 780, 850, 300, c('#DCC8A4')) +
      `<g transform="translate(640 800)">${shape('M-170 -130H60L30 -40H-140Z', c('#F2A82E'))}${rect(50, -170, 90, 130, c('#F2A82E'), 'rx="9"')}${rect(70, -154, 60, 50, c('#BFDCE8'))}${repeat(6, (n) => circle(-130 + n * 34, -140 - (n % 2) * 12, 24, c(n % 2 ? '#A8987C' : '#C4B28E')))}${[-100, 0, 100].map((x) => circle(x, -30, 40, '#24242E') + circle(x, -30, 17, c('#F2A82E'))).join('')}</g>` +
      repeat(12, () =>
        oval(r(-20, 220), r(800, 880), r(20, 50), r(14, 34), c(pick(r, ['#B8A484', '#C8B694', '#A08E70']))),
      )
    );
  },
  oilRig: (h, r) => {
    const c = inHour(h);
    return (
      open(h, r, 0.6) +
      water(h, r, 610, '#2F6E90') +
      stroke('M530 700L550 480M760 700L740 480M530 700L740 480M760 700L550 480', c('#E8A02E'), 15) +
      rect(500, 400, 290, 84, c('#D8782E')) +
      stroke('M510 440H780', c('#F4E8D0'), 9) +
      stroke(
        'M590 400L630 130L670 400M600 330H660M608 270H652M616 210H644M600 330L652 270M660 330L608 270',
        c('#E4E4E4'),
        9,
      ) +
      rect(700, 320, 80, 80, c('#E8E8E8')) +
      rect(714, 336, 20, 22, glassIn(h)) +
      stroke('M510 400L430 290', c('#5E6474'), 9) +
      shape('M424 290C400 250 424 240 420 200C450 230 452 260 440 292Z', '#FF9A3E') +
      rect(-40, 780, 850, 20, c('#E8B83C')) +
      rect(-40, 800, 850, 290, c('#7A8490')) +
      stroke(repeat(15, (n) => `M${n * 60 - 30} 690V790`) + 'M-40 690H810M-40 740H810', c('#E8B83C'), 9)
    );
  },
  powerPlant: (h, r) => {
    const c = inHour(h);
    const tower = (x, y, s) =>
      `<g transform="translate(${x} ${y}) scale(${s})">${repeat(8, (n) => circle(n * 22 - 50, -370 - n * 34, 54 + n * 9, mix('#FFFFFF', h.shadow, h.dark * 0.7), 'opacity=".7"'))}${shape('M-130 0C-80 -130 -80 -230 -94 -350H94C80 -230 80 -130 130 0Z', c('#C8C8CC'))}${shape('M40 -350H94C80 -230 80 -130 130 0H60C30 -130 30 -230 40 -350Z', '#2A1840', 'opacity=".14"')}${rect(-94, -356, 188, 20, c('#D8503E'))}</g>`;
    return (
      open(h, r) +
      hill(620, 40, c('#A8C08A', 0.3)) +
      tower(110, 690, 0.95) +
      tower(640, 700, 1.15) +
      rect(-40, 650, 850, 70, c('#A8B0BA')) +
      repeat(14, (n) => rect(n * 62 - 30, 668, 36, 26, glassIn(h))) +
      stroke('M400 720V400M350 440H450M340 500H460M400 400L360 720M400 400L440 720', c('#5E6474'), 7) +
      hill(730, 16, c('#8AB068'))
    );
  },
  militaryCamp: (h, r) => {
    const c = inHour(h);
    const tent = (x, y, s) =>
      `<g transform="translate(${x} ${y}) scale(${s})">${shape('M-150 0V-110L0 -210L150 -110V0Z', c('#6E7A4E'))}${shape('M0 -210L150 -110V0H40Z', '#23262F', 'opacity=".2"')}${shape('M-40 0V-100L0 -140L40 -100V0Z', isDark(h) ? '#FFD58A' : c('#3A4030'))}</g>`;
    return (
      open(h, r) +
      ridge(600, 130, c('#8A9A84', 0.4), r) +
      hill(640, 24, c('#A8A878', 0.1)) +
      tent(230, 660, 0.5) +
      tent(70, 760, 1) +
      tent(660, 770, 1.2) +
      stroke('M520 700V190', c('#C4CAD4'), 10) +
      shape('M526 194C570 170 600 220 650 196V286C600 310 570 260 526 284Z', c('#5E7AA8')) +
      rect(-40, 770, 850, 320, c('#C4AE84')) +
      repeat(14, (n) =>
        oval(
          n < 7 ? n * 44 - 20 : 530 + (n - 7) * 44,
          800 + (n % 2) * 22,
          30,
          17,
          c(n % 2 ? '#C8B48A' : '#B4A074'),
        ),
      )
    );
  },
  synagogue(h, r) {
    const c = inHour(h);
    const star = (x, y, s, color) =>
      stroke(
        `M${x} ${y - s}L${n1(x + s * 0.87)} ${n1(y + s / 2)}H${n1(x - s * 0.87)}ZM${x} ${y + s}L${n1(x + s * 0.87)} ${n1(y - s / 2)}H${n1(x - s * 0.87)}Z`,
        color,
        n1(Math.max(5, s * 0.14)),
        'stroke-linejoin="round"',
      );
    const arch = (x, y, w, high, fill) =>
      shape(
        `M${x - w / 2} ${y}V${y - high + w / 2}A${w / 2} ${w / 2} 0 0 1 ${x + w / 2} ${y - high + w / 2}V${y}Z`,
        fill,
      );
    return (
      open(h, r) +
      rect(60, 330, 648, 480, c('#E8C89A')) +
      repeat(8, (n) => rect(60, 380 + n * 56, 648, 20, c('#C88A5E'))) +
      shape('M160 334C160 180 280 130 384 120C488 130 608 180 608 334Z', c('#4E8A9A')) +
      stroke('M270 330C270 210 320 150 384 124M498 330C498 210 448 150 384 124', c('#E8C46C'), 6) +
      [30, 738]
        .map(
          (x) =>
            rect(x - 46, 260, 92, 550, c('#F0D8AE')) +
            shape(`M${x - 54} 264C${x - 54} 170 ${x + 54} 170 ${x + 54} 264Z`, c('#4E8A9A')) +
            star(x, 330, 26, c('#B8862E')) +
            arch(x, 560, 44, 130, glassIn(h)),
        )
        .join('') +
      [150, 618]
        .map(
          (x) =>
            arch(x, 600, 76, 190, glassIn(h)) +
            star(x, 500, 24, c('#3E6AA8')) +
            arch(x, 800, 96, 150, c('#7A4A34')),
        )
        .join('') +
      rect(-40, 800, 850, 290, c('#CFC2AE'))
    );
  },
};
