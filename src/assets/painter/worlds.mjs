// Places that are in stories only, or as good as.
import { mix, repeat } from './pen.mjs';
import {
  box,
  bulb,
  circle,
  dots,
  halo,
  hill,
  inHour,
  n1,
  open,
  oval,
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

const cog = (x, y, s, color) =>
  circle(x, y, s, 'none', `stroke="${color}" stroke-width="${n1(s * 0.3)}"`) +
  `<circle cx="${x}" cy="${y}" r="${n1(s * 1.22)}" fill="none" stroke="${color}" stroke-width="${n1(s * 0.26)}" stroke-dasharray="${(s * 0.32).toFixed(1)} ${((s * 1.22 * 6.2832) / 12 - s * 0.32).toFixed(2)}"/>` +
  stroke(`M${n1(x - s)} ${y}H${n1(x + s)}M${x} ${n1(y - s)}V${n1(y + s)}`, color, n1(s * 0.16)) +
  circle(x, y, s * 0.24, color);

const mushroom = (x, y, s, color) =>
  `<g transform="translate(${n1(x)} ${n1(y)}) scale(${s.toFixed(2)})">${circle(0, -60, 110, color, 'opacity=".2"')}${shape('M-17 0C-9 -30 -11 -50 -13 -70H13C11 -50 9 -30 17 0Z', '#FBF2DC')}${shape('M-62 -60C-60 -130 60 -130 62 -60C30 -48 -30 -48 -62 -60Z', color)}${[-30, 4, 34].map((at, n) => circle(at, -84 - (n % 2) * 14, 9, '#FFF8E8')).join('')}</g>`;

export const WORLDS = {
  fairyForest(h, r) {
    const c = inHour({ ...h, dark: Math.max(h.dark, 0.3), shadow: '#1E3A5A' });
    return (
      rect(-40, -40, 850, 1110, c('#4E9A96')) +
      circle(384, 400, 330, '#BFF4D8', 'opacity=".34" filter="url(#soft)"') +
      repeat(12, (n) => rect(n * 70 - 20 + r(-14, 14), -40, r(14, 26), 860, c('#5E8E8A', 0.3))) +
      repeat(5, (n) => {
        const [x, w] = [[-30, 90, 560, 700, 210][n], r(40, 64)];
        return (
          shape(
            `M${x} -40C${x + 14} 300 ${x - 20} 560 ${x - 60} 880H${n1(x + w + 60)}C${n1(x + w + 10)} 560 ${n1(x + w + 16)} 300 ${n1(x + w)} -40Z`,
            c('#4E4256', 0.05),
          ) +
          circle(x + w / 2, 470, 17, '#FFE08A') +
          circle(x + w / 2, 470, 44, '#FFE08A', 'opacity=".3"')
        );
      }) +
      repeat(22, () =>
        circle(
          r(-20, 790),
          r(-10, 190),
          r(50, 90),
          c(pick(r, ['#5EA88A', '#3E8A7A', '#7AC09A'])),
          'opacity=".9"',
        ),
      ) +
      hill(780, 40, c('#4E8A5E')) +
      repeat(9, (n) =>
        mushroom(
          [40, 130, 90, 190, 600, 690, 740, 650, 570][n],
          [800, 760, 850, 830, 770, 800, 730, 860, 840][n],
          [1.3, 0.9, 0.7, 0.6, 0.9, 1.3, 0.7, 0.8, 0.6][n],
          ['#F0586E', '#7AD8F0', '#F0A8E0', '#F2C25E'][n % 4],
        ),
      ) +
      repeat(40, () => {
        const [x, y] = [r(0, 768), r(130, 820)];
        return circle(x, y, 4, '#FFFBC8') + circle(x, y, 11, '#FFF3A0', 'opacity=".34"');
      })
    );
  },
  underworld: (h, r) =>
    rect(-40, -40, 850, 1110, '#3A0E1A') +
    circle(384, 560, 420, '#E8502E', 'opacity=".5" filter="url(#soft)"') +
    ridge(600, 320, '#5E1A22', r, 9) +
    ridge(660, 190, '#43121C', r, 11) +
    repeat(10, (n) => shape(`M${n * 90 - 40} -40h84l-40 ${n1(r(150, 330))}Z`, '#240A14')) +
    `<linearGradient id="lava" x2="0" y2="1"><stop stop-color="#FFD84E"/><stop offset="1" stop-color="#E03A1E"/></linearGradient>${rect(-40, 670, 850, 410, 'url(#lava)')}` +
    stroke(
      repeat(16, () => `M${n1(r(-40, 720))} ${n1(r(690, 1000))}q30 -14 60 0t60 0`),
      '#FFF0A0',
      8,
      'opacity=".7"',
    ) +
    repeat(9, (n) =>
      shape(
        `M${[-30, 90, 170, 560, 640, 730, 20, 690, 230][n] - 50} ${[760, 800, 740, 780, 740, 800, 850, 860, 830][n]}l26 -40l44 -8l36 34l14 30Z`,
        '#2E0E18',
      ),
    ) +
    repeat(7, (n) => {
      const x = [20, 110, 190, 570, 650, 730, 770][n];
      return (
        shape(
          `M${x - 26} 690C${x - 44} 620 ${x - 4} 600 ${x - 8} 530C${x + 30} 580 ${x + 24} 610 ${x + 36} 630C${x + 46} 650 ${x + 36} 670 ${x + 24} 690Z`,
          '#FF8A2E',
        ) +
        shape(
          `M${x - 9} 690C${x - 14} 650 ${x + 8} 640 ${x + 6} 606C${x + 24} 640 ${x + 20} 670 ${x + 12} 690Z`,
          '#FFE07A',
        )
      );
    }) +
    repeat(44, () => circle(r(0, 768), r(100, 700), r(2, 6), '#FFB04E', 'opacity=".85"')),
  ruinedCity(h, r) {
    const c = inHour(h);
    const wreck = (x, w, top) =>
      shape(
        `M${x} 760V${top + 60}l${n1(w * 0.2)} -34l${n1(w * 0.16)} 40l${n1(w * 0.2)} -76l${n1(w * 0.2)} 30l${n1(w * 0.24)} 60V760Z`,
        c('#7A7480'),
      ) +
      repeat(12, (n) =>
        rect(x + 14 + (n % 3) * (w * 0.3), top + 110 + Math.floor(n / 3) * 90, w * 0.17, 50, c('#33303E')),
      ) +
      stroke(`M${x + w * 0.3} ${top + 60}v-60M${x + w * 0.72} ${top + 30}l14 -60`, c('#4A4450'), 6);
    return (
      open({ ...h, sky: h.sky.map((color) => mix(color, c('#C89A78'), 0.45)) }, r) +
      skyline({ ...h, dark: Math.max(h.dark, 0.1) }, r, 420, 560).replace(/#FFD88A|#FFE9B8/g, '#4A4658') +
      wreck(-40, 190, 210) +
      wreck(560, 230, 170) +
      wreck(190, 90, 420) +
      rect(-40, 750, 850, 340, c('#9A8A80')) +
      repeat(
        9,
        (n) =>
          stroke(
            `M${[40, 70, 110, 560, 600, 650, 710, 740, 150][n]} 770q${n1(r(-30, 30))} -90 ${n1(r(-40, 40))} ${n1(r(-330, -140))}`,
            c('#6E8A4E'),
            9,
          ) +
          repeat(5, (k) =>
            circle(
              [40, 70, 110, 560, 600, 650, 710, 740, 150][n] + r(-34, 34),
              730 - k * 50,
              r(13, 24),
              c('#7FA056'),
            ),
          ),
      ) +
      repeat(16, () =>
        box(
          [
            [r(-20, 780), 800],
            [r(-20, 780), 776],
            [r(-20, 780), 830],
          ],
          c('#6E646A'),
          'opacity=".8"',
        ),
      ) +
      `<g transform="translate(690 790) rotate(-9)">${shape('M-154 -28C-156 -66 -142 -80 -106 -86C-86 -120 -68 -138 -34 -140H44C74 -140 94 -116 110 -88C142 -84 156 -72 156 -42V-10H-154Z', c('#A8603E'))}${shape('M-88 -88C-72 -112 -58 -124 -34 -124H0V-88ZM13 -124H42C60 -124 78 -108 92 -88H13Z', c('#2E2A36'))}</g>`
    );
  },
  clockwork(h) {
    const c = inHour({ ...h, dark: h.dark * 0.6 });
    const gauge = (x, y, s) =>
      circle(x, y, s + 9, c('#C8923E')) +
      circle(x, y, s, c('#FBF2DC')) +
      stroke(`M${x} ${y}L${x + s * 0.5} ${y - s * 0.5}`, c('#B8302A'), 6) +
      stroke(
        `M${x - s * 0.6} ${y + s * 0.3}A${s * 0.7} ${s * 0.7} 0 1 1 ${x + s * 0.6} ${y + s * 0.3}`,
        c('#4A3430'),
        5,
      );
    return (
      rect(-40, -40, 850, 1110, c('#5E4238')) +
      repeat(
        9,
        (n) =>
          rect(n * 100 - 50, -40, 94, 1110, c(n % 2 ? '#6A4A3E' : '#5E4238')) +
          repeat(9, (k) => circle(n * 100 - 42, k * 100 + 60, 6, c('#C8923E'))),
      ) +
      cog(110, 230, 96, c('#C8923E')) +
      cog(30, 420, 70, c('#A8703A')) +
      cog(180, 430, 52, c('#E0B45C')) +
      cog(640, 210, 84, c('#A8703A')) +
      cog(740, 360, 76, c('#E0B45C')) +
      cog(600, 390, 50, c('#C8923E')) +
      cog(384, 120, 60, c('#8A5A34')) +
      stroke('M-40 560H150V720H-40M810 540H630V700H810M150 640H230M630 620H560', c('#B87A4E'), 34) +
      stroke('M-40 552H142M810 532H638', c('#F0C48A'), 7) +
      gauge(80, 640, 46) +
      gauge(700, 620, 50) +
      repeat(5, (n) =>
        circle(
          [150, 190, 210, 620, 590][n],
          [540, 490, 430, 520, 460][n],
          28 + n * 5,
          '#FFFFFF',
          'opacity=".24" filter="url(#blend)"',
        ),
      ) +
      [60, 708].map((x) => bulb(x, 130, 14)).join('')
    );
  },
  alienPlanet(h, r) {
    return (
      `<linearGradient id="sky" x2="0" y2="1"><stop stop-color="#2A1A5E"/><stop offset=".4" stop-color="#8A3E9A"/><stop offset=".64" stop-color="#F08AA0"/></linearGradient>${rect(-40, -40, 850, 1110, 'url(#sky)')}` +
      dots(r, 50, [0, 768], [60, 360], 4, '#FFFFFF', 'opacity=".8"') +
      circle(630, 230, 96, '#F2C28A') +
      stroke('M546 200Q630 240 720 206M540 250Q630 290 722 254', '#E09A6E', 13) +
      oval(630, 230, 160, 26, 'none', 'transform="rotate(-16 630 230)" stroke="#F8E4C0" stroke-width="11"') +
      circle(130, 190, 40, '#8AE0E0') +
      ridge(620, 230, '#6E3A8A', r, 7) +
      hill(650, 60, '#4E2E7A') +
      repeat(8, (n) => {
        const [x, y, s] = [
          [30, 110, 180, 70, 580, 650, 740, 700][n],
          [760, 720, 790, 850, 760, 710, 780, 850][n],
          r(0.9, 1.5),
        ];
        const color = ['#5FF0C0', '#F26AC0', '#FFD05A'][n % 3];
        return (
          stroke(
            `M${x} ${y}Q${n1(x - 24 * s)} ${n1(y - 90 * s)} ${n1(x + 10 * s)} ${n1(y - 150 * s)}`,
            '#3E8A9A',
            n1(13 * s),
          ) +
          circle(x + 10 * s, y - 160 * s, 26 * s, color) +
          circle(x + 10 * s, y - 160 * s, 54 * s, color, 'opacity=".3"') +
          circle(x + 2 * s, y - 168 * s, 8 * s, '#FFFFFF', 'opacity=".8"')
        );
      }) +
      hill(800, 30, '#3A2466', 90) +
      (h.dark > 0.5 ? '' : halo(384, 600, 380, '#FFC0B0', 0.4))
    );
  },
  iceberg(h, r) {
    const c = inHour(h);
    const ice = (x, y, s) =>
      `<g transform="translate(${x} ${y}) scale(${s})">${shape('M-150 0L-120 -90L-70 -110L-30 -230L30 -180L60 -200L110 -80L160 0Z', c('#E4F6FC'))}${shape('M-30 -230L30 -180L20 -90L60 0H160L110 -80L60 -200L30 -180Z', c('#A8D8EA'))}${stroke('M-120 -90L-60 -60L-40 0M-30 -230L-20 -120', c('#BCE4F0'), 6)}</g>`;
    return (
      open(h, r) +
      ice(90, 620, 1.2) +
      ice(650, 630, 1.5) +
      ice(400, 606, 0.5) +
      water(h, r, 612, '#3E92B4') +
      repeat(11, (n) => {
        const [x, y] = [
          [20, 120, 200, 70, 560, 640, 740, 690, 180, 600, 30][n],
          [680, 720, 660, 780, 690, 740, 700, 800, 820, 820, 850][n],
        ];
        return oval(x, y + 8, 66, 17, c('#8AC4DA')) + oval(x, y, 66, 17, c('#FFFFFF'));
      })
    );
  },
  battlefield(h, r) {
    const c = inHour(h);
    const banner = (x, y, s, color) =>
      `<g transform="translate(${x} ${y}) scale(${s}) rotate(${n1(r(-9, 9))})">${stroke('M0 40V-330', c('#5E4034'), 11)}${shape('M5 -320C50 -350 80 -300 140 -320L128 -270L146 -226C90 -206 50 -250 5 -224Z', c(color))}${shape('M-9 -330L0 -366L9 -330Z', c('#C8CED8'))}</g>`;
    return (
      open({ ...h, sky: [h.sky[0], mix(h.sky[1], '#C86A4E', 0.4), mix(h.sky[2], '#F0A06A', 0.5)] }, r) +
      ridge(620, 110, c('#8A7A80', 0.4), r) +
      repeat(7, (n) =>
        repeat(5, (k) =>
          circle(
            [60, 190, 560, 700, 130, 640, 384][n] + k * 14,
            560 - k * 56,
            26 + k * 12,
            c('#5E5058'),
            'opacity=".24"',
          ),
        ),
      ) +
      repeat(34, (n) =>
        stroke(`M${n * 25 - 30} ${n1(r(620, 660))}v${n1(r(-90, -50))}`, c('#4A4048', 0.1), 5),
      ) +
      hill(660, 40, c('#8A7A5E')) +
      banner(60, 720, 1.1, '#B8282E') +
      banner(600, 710, 1.2, '#2E4A8A') +
      banner(190, 680, 0.6, '#B8282E') +
      banner(730, 690, 0.7, '#2E4A8A') +
      hill(760, 24, c('#74664E'), 90) +
      repeat(8, (n) =>
        stroke(
          `M${[30, 110, 170, 570, 650, 720, 760, 210][n]} ${[820, 790, 840, 800, 840, 800, 850, 800][n]}l${n % 2 ? 34 : -26} -130`,
          c('#5E4034'),
          7,
        ),
      ) +
      circle(126, 816, 44, c('#8A4A3A')) +
      circle(126, 816, 15, c('#D8B45C')) +
      circle(670, 822, 44, c('#3E5A7A')) +
      circle(670, 822, 15, c('#D8B45C'))
    );
  },
  observatory(h, r) {
    const c = inHour(h);
    return (
      open(h, r) +
      (h.dark > 0.4
        ? stroke('M-60 520C200 420 420 240 830 60', '#C8C0FF', 120, 'opacity=".16" filter="url(#soft)"') +
          dots(r, 70, [0, 768], [90, 560], 3, '#FFFFFF', 'opacity=".9"')
        : '') +
      ridge(620, 130, c('#6E7F9A', 0.35), r) +
      repeat(12, (n) => pine(n * 72 - 20, 690, 110, c('#3E6A66', 0.15))) +
      hill(690, 30, c('#6E8A66')) +
      rect(510, 470, 250, 250, c('#F0EEF0')) +
      rect(690, 470, 70, 250, '#2A1840', 'opacity=".12"') +
      shape('M500 474C500 300 770 300 770 474Z', c('#D4DAE4')) +
      shape('M560 474C566 400 590 350 624 340L656 346C630 370 612 420 612 474Z', c('#2A3048')) +
      stroke('M600 440L548 296', c('#8E98AC'), 34) +
      stroke('M552 306L544 284', c('#E8B64C'), 40) +
      rect(500, 466, 270, 17, c('#A8B2C2')) +
      rect(604, 610, 60, 110, c('#5E6A86')) +
      tree(60, 780, 170, c('#5E8A62'), c('#5E4438'), r)
    );
  },
};
