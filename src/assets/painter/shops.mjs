// Where things are sold, mended and made, and where people play.
import { mix, repeat } from './pen.mjs';
import {
  awning,
  box,
  bulb,
  circle,
  crowd,
  dashes,
  dots,
  halo,
  inHour,
  interior,
  isDark,
  jars,
  lantern,
  n1,
  open,
  oval,
  pane,
  pick,
  rect,
  row,
  shape,
  skyline,
  stroke,
  table,
  tree,
} from './scenery.mjs';

const clock = (c, r, x, y, s, frame) => {
  const [hour, minute] = [r(0, 6.28), r(0, 6.28)];
  const hand = (angle, long) =>
    `M${x} ${y}L${n1(x + Math.sin(angle) * s * long)} ${n1(y - Math.cos(angle) * s * long)}`;
  return (
    circle(x, y, s + 9, c(frame)) +
    circle(x, y, s, c('#FFFBEF')) +
    circle(
      x,
      y,
      s * 0.82,
      'none',
      `stroke="${c('#4A3A3A')}" stroke-width="${n1(s * 0.13)}" stroke-dasharray="${(s * 0.06).toFixed(1)} ${((s * 0.82 * 6.283) / 12 - s * 0.06).toFixed(2)}"`,
    ) +
    stroke(hand(hour, 0.46) + hand(minute, 0.66), '#2A2026', n1(Math.max(4, s * 0.09))) +
    circle(x, y, s * 0.08, '#2A2026')
  );
};

/** Crates that stand upon one another, full of round things. */
const crate = (c, r, x, y, w, colors) =>
  repeat(16, (n) =>
    circle(
      x + 16 + (n % 8) * ((w - 30) / 7),
      y - 8 - Math.floor(n / 8) * 16 + r(-4, 4),
      w * 0.085,
      c(pick(r, colors)),
    ),
  ) +
  rect(x, y, w, 56, c('#C49A64')) +
  stroke(`M${x} ${y + 18}H${x + w}M${x} ${y + 38}H${x + w}`, c('#96703E'), 5);

/** Cloth that hangs over the counter, slit into parts. */
const noren = (c, y, color, parts = 6) =>
  rect(-40, y - 12, 850, 13, c('#8A5A3C')) +
  repeat(parts, (n) => {
    const w = 850 / parts;
    return (
      shape(
        `M${n1(n * w - 38)} ${y}H${n1((n + 1) * w - 44)}L${n1((n + 1) * w - 46)} ${y + 104}H${n1(n * w - 36)}Z`,
        c(color),
      ) + circle(n * w - 41 + w / 2, y + 52, 30, 'none', `stroke="${c('#FBF6EA')}" stroke-width="9"`)
    );
  });

export const SHOPS = {
  watchShop(h, r) {
    const { c, drawn, light } = interior(h, r, { wall: '#7E5A48', floor: '#5E4034', window: null });
    const tall = (x) =>
      rect(x - 54, 330, 108, 420, c('#5E3222'), 'rx="9"') +
      shape(`M${x - 62} 336Q${x} 270 ${x + 62} 336Z`, c('#6E3E2A')) +
      clock(c, r, x, 394, 38, '#E0B452') +
      rect(x - 32, 460, 64, 230, c('#2E1A18')) +
      stroke(`M${x} 460L${x + 10} 630`, c('#E0B452'), 6) +
      circle(x + 11, 636, 21, c('#F2CE78'));
    return (
      drawn +
      clock(c, r, 60, 190, 52, '#E0B452') +
      clock(c, r, 178, 160, 36, '#A8ADB8') +
      clock(c, r, 186, 270, 44, '#8E2E2A') +
      clock(c, r, 290, 130, 24, '#E0B452') +
      clock(c, r, 480, 134, 26, '#3E6A7A') +
      clock(c, r, 572, 180, 42, '#E0B452') +
      clock(c, r, 690, 160, 50, '#5E3222') +
      clock(c, r, 588, 300, 46, '#A8ADB8') +
      tall(58) +
      tall(706) +
      clock(c, r, 170, 400, 40, '#3E6A7A') +
      clock(c, r, 176, 520, 46, '#E0B452') +
      clock(c, r, 592, 430, 44, '#8E2E2A') +
      clock(c, r, 590, 550, 38, '#E0B452') +
      table(c, 690, '#A8744E') +
      repeat(5, (n) =>
        circle(
          [140, 176, 210, 580, 610][n],
          680,
          13,
          'none',
          `stroke="${c('#E0B452')}" stroke-width="7" stroke-dasharray="5 4"`,
        ),
      ) +
      light
    );
  },
  tailorShop(h, r) {
    const { c, drawn, light } = interior(h, r, { wall: '#E8DCC8', floor: '#A8764E', window: null });
    const colors = ['#B8344A', '#2E5E8A', '#E0A83E', '#3E7A5A', '#7A4A8A', '#F0E4D0', '#D8744E', '#5EA0A8'];
    return (
      drawn +
      repeat(
        3,
        (n) =>
          rect(-40, 212 + n * 104, 280, 13, c('#8A5A3C')) +
          repeat(
            5,
            (k) =>
              circle(-10 + k * 52, 188 + n * 104, 24, c(colors[(n * 3 + k) % 8])) +
              circle(-10 + k * 52, 188 + n * 104, 13, c(mix(colors[(n * 3 + k) % 8], '#FFFFFF', 0.35))) +
              circle(-10 + k * 52, 188 + n * 104, 6, c('#C49A6A')),
          ),
      ) +
      `<g transform="translate(650 420)">${stroke('M0 190V340M0 340L-60 380M0 340L60 380M0 340V384', c('#5E3A2A'), 11)}${shape('M-22 -170H22V-140C60 -132 92 -116 96 -90C86 -40 62 -10 62 30C66 90 92 130 90 190H-90C-92 130 -66 90 -62 30C-62 -10 -86 -40 -96 -90C-92 -116 -60 -132 -22 -140Z', c('#D8C0A0'))}${rect(-24, -186, 48, 18, c('#5E3A2A'), 'rx="8"')}${stroke('M0 -140V190M-62 30H62', c('#B0946E'), 4)}${stroke('M-70 -120C-40 -60 -30 60 -50 150M70 -120C50 -70 36 -30 34 30', c('#F2C22E'), 15)}${dashes('M-70 -120C-40 -60 -30 60 -50 150M70 -120C50 -70 36 -30 34 30', c('#5E4A1E'), 15, '2 15')}</g>` +
      table(c, 690, '#A8744E') +
      `<g transform="translate(110 690)">${rect(-100, -17, 210, 17, c('#23242E'), 'rx="6"')}${shape('M-90 -17V-130C-90 -146 -80 -150 -66 -150H84C100 -150 104 -140 104 -126V-17H60V-100H-30C-44 -100 -46 -84 -46 -17Z', c('#2E303C'))}${stroke('M-66 -100V-24', c('#D8DCE4'), 6)}${circle(112, -110, 30, c('#3E404E'))}${circle(112, -110, 12, c('#E0B452'))}${stroke('M-70 -136H70', c('#E0B452'), 6)}${rect(30, -178, 17, 28, c('#D8344A'))}${shape('M-160 -10C-110 -30 -60 -17 -30 -17L-40 60H-150Z', c('#5EA0A8'))}</g>` +
      repeat(4, (n) => stroke(`M${540 + n * 62} 130v14`, c('#5E3A2A'), 5)) +
      rect(520, 118, 250, 9, c('#5E3A2A')) +
      light
    );
  },
  weavingRoom(h, r) {
    const { c, drawn, light } = interior(h, r, { wall: '#D8C09A', floor: '#A8805A', window: null });
    const colors = ['#A8282E', '#E8B23E', '#24486E', '#F4E8D0', '#2E6A5A'];
    return (
      drawn +
      stroke(
        repeat(40, (n) => `M${86 + n * 15.4} 180V560`),
        c('#F8EEDA'),
        5,
      ) +
      rect(84, 470, 604, 340, c(colors[0])) +
      repeat(6, (line) => {
        const y = 484 + line * 50;
        return (
          rect(84, y, 604, 36, c(colors[(line + 1) % 5])) +
          repeat(15, (n) =>
            box(
              [
                [104 + n * 40, y + 4],
                [120 + n * 40, y + 18],
                [104 + n * 40, y + 32],
                [88 + n * 40, y + 18],
              ],
              c(colors[(line + 3) % 5]),
            ),
          )
        );
      }) +
      rect(40, 396, 690, 34, c('#8A5A3C'), 'rx="8"') +
      stroke(
        repeat(34, (n) => `M${96 + n * 17.4} 430V466`),
        c('#6E4630'),
        4,
      ) +
      rect(30, 150, 710, 40, c('#7A4A30'), 'rx="12"') +
      rect(36, 110, 46, 760, c('#8E5E3E'), 'rx="8"') +
      rect(686, 110, 46, 760, c('#8E5E3E'), 'rx="8"') +
      [10, 758]
        .map((x) =>
          repeat(
            5,
            (n) =>
              oval(x, 250 + n * 80, 24, 32, c(colors[n])) +
              stroke(
                `M${x - 20} ${240 + n * 80}h40M${x - 20} ${254 + n * 80}h40`,
                c(mix(colors[n], '#FFFFFF', 0.3)),
                4,
              ),
          ),
        )
        .join('') +
      light
    );
  },
  herbalPharmacy(h, r) {
    const { c, drawn, light } = interior(h, r, { wall: '#7A4A30', floor: '#5E3A2A', window: null });
    return (
      drawn +
      repeat(63, (n) => {
        const [x, y] = [(n % 9) * 94 - 40, 190 + Math.floor(n / 9) * 72];
        return (
          rect(x + 4, y + 4, 86, 64, c('#A86A42')) +
          rect(x + 10, y + 10, 74, 52, c('#B87A4E')) +
          rect(x + 30, y + 18, 34, 17, c('#F4E4C0')) +
          circle(x + 47, y + 48, 7, c('#E8B64C'))
        );
      }) +
      rect(-40, 172, 850, 15, c('#5E3222')) +
      row(-30, 840, (x) => {
        const w = r(40, 62);
        return [
          w + 9,
          shape(
            `M${n1(x + w * 0.3)} 172C${n1(x - w * 0.14)} 160 ${n1(x)} 118 ${n1(x + w * 0.3)} 116H${n1(x + w * 0.7)}C${n1(x + w)} 118 ${n1(x + w * 1.14)} 160 ${n1(x + w * 0.7)} 172Z`,
            c(pick(r, ['#F0ECE4', '#3E6A8E', '#8EB0A0'])),
          ) + rect(x + w * 0.3, 106, w * 0.4, 13, c('#A8323A')),
        ];
      }) +
      table(c, 690, '#8A4E30') +
      `<g transform="translate(656 690)">${stroke('M0 0V-170M-74 -150H74M-34 0H34', c('#E8B64C'), 9)}${stroke('M-74 -150L-104 -70M-74 -150L-44 -70M74 -150L44 -80M74 -150L104 -80', c('#E8B64C'), 4)}${shape('M-110 -70H-38C-42 -44 -106 -44 -110 -70ZM38 -80H110C106 -54 42 -54 38 -80Z', c('#F2CE78'))}${repeat(5, (n) => circle(54 + n * 10, -86 - (n % 2) * 8, 8, c('#6E8A4E')))}</g>` +
      repeat(
        4,
        (n) =>
          rect(10 + n * 50, 664 - (n % 2) * 8, 44, 28, c('#F4E8CC')) +
          repeat(5, (k) =>
            circle(
              18 + n * 50 + k * 7,
              662 - (n % 2) * 8,
              8,
              c(['#8A5A34', '#B8502E', '#6E8A4E', '#D8A84A'][n]),
            ),
          ),
      ) +
      light
    );
  },
  pharmacy(h, r) {
    const { c, drawn } = interior(h, r, { wall: '#F4FAF6', floor: '#C8D8D4', window: null, lamp: false });
    return (
      drawn +
      repeat(
        5,
        (n) =>
          rect(-40, 290 + n * 92, 850, 11, c('#B8D0C8')) +
          row(-30, 840, (x) => {
            const [w, high] = [r(22, 50), r(36, 66)];
            const tone = pick(r, ['#5EB08A', '#7FB8E0', '#F0A8A0', '#FFFFFF', '#F2D27A', '#B8A8E0']);
            return [
              w + 4,
              rect(x, 290 + n * 92 - high, w, high, c('#FFFFFF')) +
                rect(x, 290 + n * 92 - high, w, high * 0.4, c(tone)) +
                rect(x + 4, 290 + n * 92 - high * 0.4, w - 12, 5, c(tone)),
            ];
          }),
      ) +
      rect(-40, 96, 850, 110, c('#2E9A62')) +
      [110, 658]
        .map(
          (x) =>
            halo(x, 160, 130, '#8AF0B0', 0.7) +
            circle(x, 160, 64, '#FFFFFF') +
            shape(`M${x - 15} 116h30v29h29v30h-29v29h-30v-29h-29v-30h29Z`, '#2E9A62'),
        )
        .join('') +
      table(c, 700, '#FFFFFF')
    );
  },
  supermarket(h) {
    const goods = ['#E0443C', '#F2B83E', '#3E9AC0', '#6FB04E', '#F07AA0', '#FFFFFF', '#8A5AB0', '#F08A3C'];
    return (
      rect(-40, -40, 850, 1110, '#F2F4F4') +
      box(
        [
          [318, 601],
          [450, 601],
          [1000, 1100],
          [-240, 1100],
        ],
        '#D8DCDC',
      ) +
      repeat(5, (n) => {
        const s = [1, 0.64, 0.42, 0.28, 0.18][n];
        return (
          rect(384 - 300 * s, 520 - 440 * s, 240 * s, 22 * s, '#FFFFFF') +
          rect(384 + 60 * s, 520 - 440 * s, 240 * s, 22 * s, '#FFFFFF')
        );
      }) +
      [-1, 1]
        .map(
          (side) =>
            pane(side, 0, 1, 60, 1060, '#A8B0B8') +
            repeat(6, (line) => {
              const top = 110 + line * 160;
              return (
                repeat(13, (n) => {
                  const from = n * 0.074 + 0.004;
                  return pane(
                    side,
                    from,
                    from + 0.062,
                    top + ((n * 37) % 40),
                    top + 130,
                    goods[(n * 3 + line * 2 + (side > 0 ? 1 : 0)) % 8],
                  );
                }) +
                pane(side, 0, 1, top + 130, top + 150, '#FFFFFF') +
                repeat(6, (n) =>
                  pane(side, n * 0.16 + 0.03, n * 0.16 + 0.07, top + 130, top + 156, '#F2D22E'),
                )
              );
            }),
        )
        .join('') +
      rect(300, 440, 168, 162, '#C4D8DC') +
      repeat(10, (n) => rect(308 + (n % 5) * 31, 460 + Math.floor(n / 5) * 66, 26, 52, goods[n % 8])) +
      [170, 598]
        .map(
          (x, n) =>
            stroke(`M${x - 40} 60V150M${x + 40} 60V150`, '#8E98A4', 4) +
            rect(x - 66, 150, 132, 58, n ? '#E0443C' : '#2E8A5E', 'rx="7"') +
            stroke(`M${x - 40} 179H${x + 40}`, '#FFFFFF', 12),
        )
        .join('') +
      (isDark(h) ? '' : halo(384, 300, 400, '#FFFFFF', 0.4)) +
      `<g transform="translate(690 850)" fill="none" stroke="#8E98A4" stroke-width="9"><path d="M-110 -150H70L40 -40H-80Z M-96 -114H60M-88 -78H52M-50 -150L-40 -40M-4 -150V-40M40 -150L26 -40M70 -150L100 -170"/></g>`
    );
  },
  fishMarket(h, r) {
    const { c, drawn } = interior(h, r, { wall: '#C4DCE4', floor: '#7A94A0', window: null, lamp: false });
    const fish = (x, y, s, color) =>
      `<g transform="translate(${n1(x)} ${n1(y)}) scale(${s}) rotate(${n1(r(-8, 8))})">${shape('M-70 0C-44 -30 24 -30 50 0L84 -24V24L50 0C24 30 -44 30 -70 0Z', c(color))}${shape('M-66 4C-40 24 24 24 50 2C24 30 -44 30 -66 4Z', '#FFF', 'opacity=".6"')}${circle(-48, -5, 6, '#FFFFFF')}${circle(-48, -5, 3, '#1E1E26')}${stroke('M-30 -14q9 14 0 26', c(mix(color, '#1E2A3E', 0.4)), 4)}</g>`;
    return (
      drawn +
      stroke(
        repeat(22, (n) => `M${n * 40 - 40} 90V500`) + repeat(11, (n) => `M-40 ${100 + n * 40}H810`),
        c('#A8C8D4'),
        3,
      ) +
      stroke('M-40 190H810', c('#5E6E7A'), 9) +
      [20, 90, 160, 600, 670, 740]
        .map(
          (x, n) =>
            stroke(`M${x} 190v40`, c('#3E4A54'), 5) +
            `<g transform="translate(${x} 320) rotate(-90)">${shape('M-96 0C-60 -34 34 -34 66 0L100 -26V26L66 0C34 34 -60 34 -96 0Z', c(['#8E9AA8', '#E0806A', '#6E8EA8'][n % 3]), 'transform="scale(-1 1)"')}${circle(74, -8, 6, '#1E1E26')}</g>`,
        )
        .join('') +
      repeat(3, (line) => {
        const y = 490 + line * 110;
        return (
          rect(-40, y, 850, 100, c('#F4FAFC')) +
          dots(r, 50, [-30, 800], [y + 6, y + 60], 20, '#DDF0F8') +
          repeat(8, (n) =>
            n > 2 && n < 5
              ? ''
              : fish(
                  n * 112 - 10 + (line % 2) * 30,
                  y + 34,
                  0.8,
                  pick(r, ['#E8745E', '#7A92A8', '#A8B4C0', '#5E7E9A', '#F0A080']),
                ),
          ) +
          rect(-40, y + 70, 850, 40, c(['#3E7FA8', '#2E6A90', '#245A7E'][line]))
        );
      }) +
      [120, 648].map((x) => bulb(x, 120, 16)).join('')
    );
  },
  butchery(h, r) {
    const { c, drawn } = interior(h, r, { wall: '#F8F4EE', floor: '#B4A8A0', window: null, lamp: false });
    const ham = (x) =>
      stroke(`M${x} 180v40`, c('#8A6A4A'), 6) +
      shape(
        `M${x - 13} 216H${x + 13}C${x + 20} 260 ${x + 62} 290 ${x + 56} 350S${x} 420 ${x - 40} 370S${x - 20} 260 ${x - 13} 216Z`,
        c('#A8442E'),
      ) +
      shape(
        `M${x - 30} 330C${x - 10} 300 ${x + 30} 310 ${x + 34} 340S${x - 20} 390 ${x - 30} 330Z`,
        c('#F0D0B8'),
        'opacity=".7"',
      );
    const links = (x) =>
      stroke(`M${x} 180v20`, c('#8A6A4A'), 5) +
      repeat(5, (n) => oval(x + (n % 2 ? 7 : -7), 222 + n * 44, 17, 24, c(n % 2 ? '#B8503A' : '#C8604A')));
    return (
      drawn +
      stroke(
        repeat(22, (n) => `M${n * 40 - 40} 210V560`) + repeat(9, (n) => `M-40 ${220 + n * 40}H810`),
        c('#E0D8CE'),
        3,
      ) +
      rect(-40, 96, 850, 74, c('#A8282A')) +
      stroke('M80 134H690', '#FFFFFF', 13, 'opacity=".85"') +
      stroke('M-40 180H810', c('#8E98A4'), 9) +
      ham(50) +
      links(134) +
      ham(204) +
      links(560) +
      ham(630) +
      links(704) +
      ham(764) +
      rect(-40, 560, 850, 130, '#E8F6FA', 'opacity=".8"') +
      repeat(10, (n) =>
        n > 2 && n < 7
          ? ''
          : rect(n * 84 - 30, 640, 76, 36, '#FFFFFF', 'rx="5"') +
            shape(
              `M${n * 84 - 22} 644C${n * 84 - 26} 610 ${n * 84 + 30} 600 ${n * 84 + 36} 644Z`,
              c(n % 2 ? '#C8382E' : '#E08A78'),
            ),
      ) +
      rect(-40, 690, 850, 120, c('#E4E0DA')) +
      stroke('M-40 690H810', c('#8E98A4'), 9)
    );
  },
  barberShop(h, r) {
    const { c, drawn } = interior(h, r, { wall: '#D8E4E0', floor: '#6E6A74', window: null, lamp: false });
    const pole = (x) =>
      rect(x - 22, 190, 44, 250, '#FFFFFF', 'rx="9"') +
      `<clipPath id="pole${x}"><rect x="${x - 22}" y="190" width="44" height="250"/></clipPath><g clip-path="url(#pole${x})">${repeat(9, (n) => stroke(`M${x - 40} ${220 + n * 36}L${x + 40} ${170 + n * 36}`, n % 2 ? '#2E5EA8' : '#D8302A', 13))}</g>` +
      rect(x - 28, 172, 56, 24, c('#B8C2CC'), 'rx="9"') +
      rect(x - 28, 434, 56, 24, c('#B8C2CC'), 'rx="9"');
    return (
      drawn +
      repeat(12, (n) => rect(n * 72 - 40, 762, 72, 36, n % 2 ? '#2A2A34' : '#FFFFFF')) +
      rect(-20, 150, 190, 360, c('#8A5A3C'), 'rx="12"') +
      rect(-8, 162, 166, 336, c('#BEDCE4')) +
      shape('M-8 400L110 162H150L-8 480Z', '#FFFFFF', 'opacity=".4"') +
      rect(590, 150, 190, 360, c('#8A5A3C'), 'rx="12"') +
      rect(602, 162, 166, 336, c('#BEDCE4')) +
      shape('M602 400L720 162H760L602 480Z', '#FFFFFF', 'opacity=".4"') +
      pole(216) +
      pole(552) +
      rect(-40, 540, 230, 17, c('#8A5A3C')) +
      rect(580, 540, 230, 17, c('#8A5A3C')) +
      jars(c, r, -10, 540, 180, ['#5EA8C8', '#E0605E', '#F2C24E', '#FFFFFF']) +
      jars(c, r, 590, 540, 180, ['#5EA8C8', '#8AC07A', '#FFFFFF', '#E0605E']) +
      [86, 690]
        .map(
          (x) =>
            rect(x - 60, 590, 120, 150, c('#A8282E'), 'rx="22"') +
            rect(x - 32, 566, 64, 34, c('#A8282E'), 'rx="12"') +
            rect(x - 80, 700, 160, 50, c('#8E1E26'), 'rx="14"') +
            rect(x - 12, 750, 24, 50, c('#B8C2CC')) +
            oval(x, 800, 54, 13, c('#B8C2CC')),
        )
        .join('') +
      [86, 690].map((x) => bulb(x, 120, 14)).join('')
    );
  },
  tattooShop(h, r) {
    const { c, drawn } = interior({ ...h, dark: Math.max(h.dark, 0.3) }, r, {
      wall: '#4E4456',
      floor: '#33303C',
      window: null,
      lamp: false,
    });
    const flash = [
      'M0 26C-34 0 -24 -28 0 -12C24 -28 34 0 0 26Z',
      'M0 -30L8 -8L30 -8L12 6L19 28L0 14L-19 28L-12 6L-30 -8L-8 -8Z',
      'M0 -26a14 14 0 0 1 0 28a14 14 0 0 1 0 -28M0 2V32M-14 16Q0 6 14 20',
      'M0 -32V26M-20 4C-20 26 20 26 20 4M-12 -18H12',
      'M-26 10C-20 -30 20 -30 26 10L14 14V26H-14V14Z',
      'M-30 0C-14 -26 14 -26 30 0C14 26 -14 26 -30 0ZM-8 0a8 8 0 0 1 16 0a8 8 0 0 1 -16 0',
    ];
    return (
      drawn +
      repeat(12, (n) => {
        const [x, y] = [(n % 2) * 104 + (n < 6 ? -2 : 566), 270 + Math.floor((n % 6) / 2) * 124];
        return (
          rect(x, y, 92, 112, '#14121A') +
          rect(x + 6, y + 6, 80, 100, c('#F4EAD4')) +
          `<g transform="translate(${x + 46} ${y + 56})">${stroke(flash[n % 6], c(n % 3 ? '#2A2630' : '#C8282E'), 6, 'stroke-linejoin="round"')}</g>`
        );
      }) +
      `<g transform="translate(640 180)" filter="url(#blend)">${stroke('M0 56C-80 -4 -56 -66 0 -30C56 -66 80 -4 0 56Z', '#FF3E7A', 26, 'opacity=".4"')}</g><g transform="translate(640 180)">${stroke('M0 56C-80 -4 -56 -66 0 -30C56 -66 80 -4 0 56Z', '#FFB0CC', 8)}${stroke('M-110 30L-60 10M60 -10L110 -30M96 -36L114 -32L104 -16', '#5FF0F0', 7)}</g>` +
      halo(640, 180, 190, '#FF4F8A', 0.6) +
      stroke('M30 180H190M30 180C30 140 80 140 80 180M110 150V210M140 150H190M165 150V210', '#3FE0F0', 9) +
      halo(110, 180, 150, '#3FE0F0', 0.5) +
      table(c, 670, '#6E4A5A') +
      jars(c, r, 10, 670, 170, ['#E0344A', '#2E9AC8', '#F2C22E', '#14121A', '#5EB05E']) +
      jars(c, r, 590, 670, 170, ['#14121A', '#8A4EC0', '#E8742E', '#2E9AC8'])
    );
  },
  shoeRepair(h, r) {
    const { c, drawn, light } = interior(h, r, { wall: '#D8B890', floor: '#8A6248', window: null });
    const shoe = (x, y, n) => {
      const color = c(['#7A4226', '#2A2630', '#A8282E', '#C8924E', '#3E5A7A'][n % 5]);
      return n % 3 === 1
        ? shape(
            `M${x} ${y - 50}C${x + 10} ${y - 20} ${x + 50} ${y - 20} ${x + 80} ${y - 9}V${y}H${x + 40}L${x + 12} ${y - 22}L${x + 8} ${y}H${x + 1}Z`,
            color,
          )
        : shape(
            `M${x} ${y - 58}H${x + 30}C${x + 34} ${y - 30} ${x + 74} ${y - 34} ${x + 80} ${y - 9}H${x}Z`,
            color,
          ) +
            rect(x - 1, y - 9, 82, 9, c('#3A2420')) +
            stroke(`M${x + 32} ${y - 40}l14 8M${x + 38} ${y - 30}l14 6`, '#F4ECDC', 4);
    };
    return (
      drawn +
      repeat(
        5,
        (line) =>
          rect(-40, 236 + line * 100, 270, 13, c('#8A5A3C')) +
          rect(546, 236 + line * 100, 270, 13, c('#8A5A3C')) +
          repeat(6, (n) => shoe([-30, 60, 148, 554, 644, 732][n], 236 + line * 100, n + line * 2)),
      ) +
      shape('M60 170C60 110 700 110 700 170L660 190H100Z', c('#C83E2E')) +
      repeat(6, (n) =>
        shape(
          `M${90 + n * 102} 186L${110 + n * 92} 130H${150 + n * 92}L${140 + n * 102} 186Z`,
          '#FFF6E4',
          'opacity=".8"',
        ),
      ) +
      table(c, 740, '#9A6A48') +
      `<g transform="translate(660 740)">${stroke('M-30 -10L60 -60', c('#8A5A3C'), 12)}${rect(44, -88, 30, 54, c('#8E98A4'), 'rx="6" transform="rotate(28 60 -60)"')}</g>` +
      light
    );
  },
  sushiBar(h, r) {
    const { c, drawn } = interior(h, r, { wall: '#E0C498', floor: '#8A6248', window: null, lamp: false });
    const piece = (x, y, n) =>
      oval(x, y, 30, 13, '#FFFDF6') +
      shape(
        `M${x - 34} ${y - 4}C${x - 24} ${y - 26} ${x + 24} ${y - 26} ${x + 34} ${y - 4}C${x + 14} ${y - 11} ${x - 14} ${y - 11} ${x - 34} ${y - 4}Z`,
        c(['#F07A5E', '#D8344A', '#F6C8A0', '#F2B83E'][n % 4]),
      ) +
      (n % 4 === 3 ? rect(x - 5, y - 20, 10, 28, '#23303A') : '');
    return (
      drawn +
      stroke(
        repeat(14, (n) => `M${n * 62 - 30} 210V560`),
        c('#C8A878'),
        5,
      ) +
      repeat(12, (n) => {
        const x = n < 6 ? n * 40 - 22 : 548 + (n - 6) * 40;
        return (
          rect(x, 260, 32, 180, c('#F8ECCC')) +
          stroke(
            `M${x + 10} 284h12M${x + 16} 276v34M${x + 9} 326h14M${x + 9} 344h14M${x + 16} 362v30M${x + 9} 408h14`,
            c('#2A2026'),
            5,
          )
        );
      }) +
      noren(c, 108, '#26406E') +
      [70, 698].map((x) => lantern(x, 500, 0.6, '#F6E8D0', true)).join('') +
      rect(-40, 580, 850, 90, '#DDF2F6', 'opacity=".62"') +
      repeat(12, (n) => (n > 3 && n < 8 ? '' : piece(n * 74 - 20, 648, n))) +
      stroke('M-40 580H810', '#FFFFFF', 8) +
      rect(-40, 668, 850, 30, c('#F0D8A8')) +
      rect(-40, 698, 850, 120, c('#C89A64'))
    );
  },
  izakaya(h, r) {
    const { c, drawn } = interior({ ...h, dark: Math.max(h.dark, 0.26) }, r, {
      wall: '#9A6A48',
      floor: '#5E4034',
      window: null,
      lamp: false,
    });
    return (
      drawn +
      repeat(
        2,
        (n) =>
          rect(-40, 330 + n * 130, 850, 13, c('#5E3626')) +
          jars(c, r, -30, 330 + n * 130, 840, ['#3E6A4E', '#8A4A2E', '#F0E4D0', '#2E4A6E', '#C8A04A']),
      ) +
      repeat(16, (n) => {
        const x = n < 8 ? n * 32 - 20 : 540 + (n - 8) * 32;
        return (
          rect(x, 130, 26, 110, c(n % 3 ? '#FBF0D4' : '#F2D27A')) +
          stroke(
            `M${x + 8} 150h10M${x + 13} 144v24M${x + 8} 186h10M${x + 8} 200h10M${x + 13} 212v16`,
            c(n % 3 ? '#2A2026' : '#B8282A'),
            4,
          )
        );
      }) +
      [50, 176, 592, 718].map((x, n) => lantern(x, 330 + (n % 3 ? 0 : 20), 1, '#E0342E', true)).join('') +
      table(c, 640, '#A8744E') +
      `<g transform="translate(660 640)">${shape('M-44 -110H30V0H-40Z', '#F2B02E')}${oval(-7, -112, 42, 17, '#FFFBF0')}${circle(-30, -120, 15, '#FFFBF0')}${circle(10, -124, 17, '#FFFBF0')}${stroke('M30 -90C66 -90 66 -30 30 -30', '#F8E8C8', 11)}</g>` +
      `<g transform="translate(100 640)">${oval(0, -6, 84, 13, c('#3E5A7A'))}${repeat(4, (n) => stroke(`M${-60 + n * 14} -12L${30 + n * 14} -40`, c('#E8CFA0'), 5) + repeat(3, (k) => circle(-44 + n * 14 + k * 22, -18 - k * 7, 10, c('#9A4E26'))))}</g>`
    );
  },
  boxingRing(h, r) {
    const dim = (color) => mix(color, '#141028', 0.25);
    return (
      rect(-40, -40, 850, 1110, '#1E1A34') +
      crowd(dim, r, 360, 17, 0.9) +
      crowd(dim, r, 430, 14, 1.1) +
      repeat(4, (n) =>
        box(
          [
            [90 + n * 190, 90],
            [150 + n * 190, 90],
            [260 + n * 190, 800],
            [-30 + n * 190, 800],
          ],
          '#FFF8DC',
          'opacity=".14"',
        ),
      ) +
      repeat(4, (n) => rect(84 + n * 190, 96, 72, 21, '#FFFFFF', 'rx="7"')) +
      rect(-40, 720, 850, 360, '#7FA8D0') +
      rect(-40, 720, 850, 14, '#E8EEF6') +
      ['#E0342E', '#FFFFFF', '#2E68C8']
        .map(
          (color, n) =>
            stroke(`M-40 ${500 + n * 76}H810`, color, 17) +
            stroke(`M-40 ${495 + n * 76}H810`, '#FFFFFF', 4, 'opacity=".5"'),
        )
        .join('') +
      [
        [80, '#D8302A'],
        [690, '#2E68C8'],
      ]
        .map(
          ([x, color]) =>
            rect(x - 17, 430, 34, 330, '#C4CCD6') +
            rect(x - 36, 470, 72, 210, color, 'rx="14"') +
            rect(x - 36, 470, 20, 210, '#FFF', 'opacity=".2" rx="9"'),
        )
        .join('') +
      halo(384, 720, 420, '#FFF8DC', 0.25)
    );
  },
  toyShop(h, r) {
    const { c, drawn, light } = interior(h, r, { wall: '#F8E0C8', floor: '#C89A70', window: null });
    const colors = ['#E0443C', '#F2C24E', '#3E9AC0', '#7FBF6A', '#F07AA8'];
    const toy = (x, y, n) => {
      const tone = c(colors[n % 5]);
      return [
        () =>
          circle(x + 30, y - 26, 25, c('#B8804E')) +
          circle(x + 30, y - 66, 20, c('#B8804E')) +
          circle(x + 14, y - 82, 8, c('#B8804E')) +
          circle(x + 46, y - 82, 8, c('#B8804E')) +
          circle(x + 30, y - 60, 8, c('#F0D8B8')),
        () =>
          rect(x, y - 40, 60, 28, tone, 'rx="5"') +
          rect(x + 34, y - 64, 26, 26, tone) +
          rect(x + 8, y - 58, 11, 20, c('#3A3440')) +
          circle(x + 14, y - 9, 10, '#3A3440') +
          circle(x + 46, y - 9, 10, '#3A3440'),
        () =>
          circle(x + 30, y - 29, 29, tone) +
          shape(
            `M${x + 2} ${y - 36}Q${x + 30} ${y - 54} ${x + 58} ${y - 36}V${y - 24}Q${x + 30} ${y - 42} ${x + 2} ${y - 24}Z`,
            '#FFFFFF',
          ),
        () =>
          rect(x, y - 30, 30, 30, tone) +
          rect(x + 32, y - 30, 30, 30, c(colors[(n + 2) % 5])) +
          rect(x + 16, y - 61, 30, 30, c(colors[(n + 3) % 5])),
      ][n % 4]();
    };
    return (
      drawn +
      repeat(
        5,
        (line) =>
          rect(-40, 230 + line * 112, 270, 13, c('#FFFFFF')) +
          rect(546, 230 + line * 112, 270, 13, c('#FFFFFF')) +
          repeat(6, (n) => toy([-26, 62, 148, 556, 644, 728][n], 230 + line * 112, n + line)),
      ) +
      repeat(
        5,
        (n) =>
          stroke(`M${250 + n * 66} 90v${20 + (n % 2) * 30}`, c('#8A5A3C'), 3) +
          circle(250 + n * 66, 130 + (n % 2) * 30, 17, c(colors[n])),
      ) +
      light
    );
  },
  potteryRoom: (h, r) => {
    const { c, drawn, light } = interior(h, r, {
      wall: '#E4D4BC',
      floor: '#A8845E',
      window: [560, 140, 180, 190],
    });
    const pot = (x, y, n) =>
      shape(
        [
          `M${x + 14} ${y}C${x - 10} ${y - 24} ${x + 4} ${y - 60} ${x + 20} ${y - 70}V${y - 84}H${x + 44}V${y - 70}C${x + 60} ${y - 60} ${x + 74} ${y - 24} ${x + 50} ${y}Z`,
          `M${x + 16} ${y}L${x} ${y - 40}H${x + 64}L${x + 48} ${y}Z`,
          `M${x + 10} ${y}C${x - 6} ${y - 30} ${x + 4} ${y - 54} ${x + 12} ${y - 60}H${x + 52}C${x + 60} ${y - 54} ${x + 70} ${y - 30} ${x + 54} ${y}Z`,
        ][n % 3],
        c(['#C8734E', '#5E8EA0', '#E8DCC4', '#8AA07A', '#A85A3E'][n % 5]),
      );
    return (
      drawn +
      repeat(
        4,
        (line) =>
          rect(-40, 240 + line * 112, 260, 14, c('#8A5A3C')) +
          repeat(3, (n) => pot(-30 + n * 86, 240 + line * 112, n + line * 2)),
      ) +
      repeat(
        2,
        (line) =>
          rect(556, 470 + line * 110, 260, 14, c('#8A5A3C')) +
          repeat(3, (n) => pot(564 + n * 82, 470 + line * 110, n + line + 1)),
      ) +
      `<g transform="translate(650 800)">${oval(0, -30, 110, 24, c('#8E8A8A'))}${oval(0, -38, 100, 20, c('#B0ACAA'))}${shape('M-40 -44C-60 -80 -34 -110 -30 -130H30C34 -110 60 -80 40 -44Z', c('#B8735A'))}${oval(0, -130, 30, 9, c('#8A4E3A'))}${rect(-20, -20, 40, 80, c('#6E6A6E'))}</g>` +
      light
    );
  },
  diner(h, r) {
    const { c, drawn, light } = interior(h, r, {
      wall: '#BFE4E0',
      floor: '#F4F4F0',
      window: [40, 210, 690, 220],
      lamp: false,
    });
    const booth = (x) =>
      rect(x, 500, 190, 330, c('#D0302E'), 'rx="22"') +
      stroke(
        repeat(5, (n) => `M${x + 30 + n * 33} 524V700`),
        c('#A82028'),
        7,
      ) +
      rect(x - 4, 492, 198, 26, c('#F4F4F0'), 'rx="12"');
    return (
      drawn +
      repeat(24, (n) =>
        rect((n % 12) * 72 - 40 + (n > 11 ? 36 : 0), 790 + Math.floor(n / 12) * 50, 36, 50, '#2A2A34'),
      ) +
      `<g transform="translate(640 150)">${stroke('M-96 0C-96 -44 96 -44 96 0S-96 44 -96 0Z', '#FF4F7A', 9)}${stroke('M-60 4H-20M0 4H60M-40 -12H40', '#5FF0E8', 8)}</g>` +
      halo(640, 150, 170, '#FF5E8A', 0.5) +
      stroke('M-40 456H810', c('#E0443C'), 15) +
      stroke('M-40 476H810', c('#C4CCD4'), 11) +
      booth(-40) +
      booth(620) +
      [90, 384, 680]
        .map(
          (x) =>
            stroke(`M${x} -40V110`, '#3A3440', 4) +
            shape(`M${x - 44} 150C${x - 40} 100 ${x + 40} 100 ${x + 44} 150Z`, c('#D0302E')) +
            bulb(x, 156, 10),
        )
        .join('') +
      rect(130, 690, 90, 17, c('#FFFFFF')) +
      rect(560, 690, 90, 17, c('#FFFFFF')) +
      rect(580, 634, 20, 56, c('#D8302A'), 'rx="6"') +
      rect(606, 634, 20, 56, c('#F2C22E'), 'rx="6"') +
      shape('M150 690L158 620H194L202 690Z', c('#F8D8E0')) +
      circle(176, 612, 22, '#FFFFFF') +
      circle(176, 590, 8, '#D8302A') +
      light
    );
  },
  postOffice(h, r) {
    const { c, drawn, light } = interior(h, r, { wall: '#F2E4C0', floor: '#B4906A', window: null });
    return (
      drawn +
      rect(-40, 96, 850, 96, c('#D8302E')) +
      [110, 658]
        .map(
          (x) =>
            rect(x - 56, 112, 112, 66, '#FFFFFF', 'rx="7"') +
            stroke(`M${x - 50} 120L${x} 156L${x + 50} 120`, '#D8302E', 8),
        )
        .join('') +
      repeat(36, (n) => {
        const [x, y] = [(n % 9) * 94 - 40, 230 + Math.floor(n / 9) * 76];
        return (
          rect(x + 4, y, 86, 68, c('#A87A50')) +
          (n % 3
            ? rect(x + 14, y + 34, 60, 30, '#FFFDF4') + rect(x + 60, y + 38, 10, 10, c('#D8302E'))
            : rect(x + 16, y + 14, 56, 50, c('#D8AE78')) + rect(x + 40, y + 14, 8, 50, c('#F0DCB8')))
        );
      }) +
      table(c, 620, '#C8965E') +
      rect(-40, 656, 850, 150, c('#D8302E')) +
      rect(20, 540, 110, 80, c('#C89A64')) +
      rect(68, 540, 14, 80, c('#F0DCB8')) +
      rect(600, 566, 130, 54, c('#5E6474'), 'rx="7"') +
      rect(612, 548, 106, 17, c('#C4CCD6')) +
      rect(632, 580, 60, 24, '#8AF0B0') +
      light
    );
  },
  cheeseShop(h, r) {
    const { c, drawn, light } = interior(h, r, { wall: '#F4E8D0', floor: '#A87E58', window: null });
    const wheel = (x, y, n) =>
      n % 3 === 2
        ? shape(`M${x} ${y}V${y - 34}L${x + 80} ${y - 60}V${y}Z`, c('#F6CC4E')) +
          [20, 44, 62].map((at, k) => circle(x + at, y - 14 - k * 5, 6, c('#D8A02E'))).join('')
        : rect(x, y - 50, 84, 50, c(['#E8B03E', '#D8642E'][n % 2]), 'rx="12"') +
          oval(x + 42, y - 50, 42, 11, c(['#F6D070', '#F0A04E'][n % 2]));
    return (
      drawn +
      repeat(
        4,
        (line) =>
          rect(-40, 240 + line * 106, 850, 14, c('#9A6A48')) +
          repeat(8, (n) => wheel(n * 104 - 26, 240 + line * 106, n + line * 2)),
      ) +
      table(c, 690, '#FFFFFF') +
      repeat(
        4,
        (n) =>
          wheel([0, 100, 570, 680][n], 690, n + 1) + rect([30, 130, 600, 710][n], 700, 46, 26, '#FFFFFF'),
      ) +
      light
    );
  },
  sauna(h, r) {
    const { c, drawn } = interior({ ...h, dark: Math.max(h.dark, 0.16) }, r, {
      wall: '#D89E66',
      floor: '#B87E4E',
      window: null,
      lamp: false,
    });
    return (
      drawn +
      repeat(20, (n) => rect(-40, 90 + n * 34, 850, 30, c(n % 2 ? '#D8A068' : '#CC9259'))) +
      rect(-40, 560, 850, 30, c('#EAC08A')) +
      rect(-40, 700, 850, 34, c('#EAC08A')) +
      stroke(
        repeat(12, (n) => `M${n * 74 - 20} 592V696`),
        c('#B87E4E'),
        13,
      ) +
      halo(130, 190, 260, '#FFC878', 0.7) +
      rect(90, 150, 84, 70, c('#F6DCA8')) +
      stroke('M104 150V220M132 150V220M160 150V220', c('#B87E4E'), 7) +
      `<g transform="translate(670 780)">${rect(-90, -170, 180, 170, '#33363E', 'rx="9"')}${repeat(13, (n) => circle(-72 + (n % 7) * 24, -178 - Math.floor(n / 7) * 22, 20, n % 2 ? '#6E7078' : '#8A8C92'))}${rect(-60, -90, 120, 50, '#FF8A3E', 'opacity=".6"')}</g>` +
      `<g transform="translate(110 700)">${shape('M-50 -80H50L40 0H-40Z', c('#A8683E'))}${stroke('M-50 -56H50M-46 -20H44', c('#E8C46C'), 7)}${stroke('M20 -90L80 -170', c('#EAC08A'), 11)}</g>` +
      repeat(9, (n) =>
        circle(560 + n * 26, 520 - (n % 4) * 80, 60, '#FFFFFF', 'opacity=".16" filter="url(#soft)"'),
      )
    );
  },
  wineCellar(h, r) {
    const { c, drawn } = interior({ ...h, dark: Math.max(h.dark, 0.3) }, r, {
      wall: '#8E7460',
      floor: '#6E5444',
      window: null,
      lamp: false,
    });
    return (
      drawn +
      repeat(60, () =>
        rect(
          r(-40, 760),
          90 + Math.floor(r(0, 17)) * 40,
          r(50, 90),
          34,
          c(pick(r, ['#9A8068', '#84694F', '#A48A70'])),
          'rx="8" opacity=".6"',
        ),
      ) +
      shape('M-40 -40H810V330C700 150 68 150 -40 330Z', c('#6E5444')) +
      [
        [20, 470],
        [176, 470],
        [600, 470],
        [756, 470],
        [98, 640],
        [678, 640],
        [-58, 640],
        [834, 640],
      ]
        .map(
          ([x, y]) =>
            circle(x, y, 86, c('#7A4A30')) +
            circle(x, y, 72, c('#A8683E')) +
            stroke(
              `M${x - 64} ${y - 26}H${x + 64}M${x - 70} ${y + 4}H${x + 70}M${x - 60} ${y + 34}H${x + 60}`,
              c('#84502E'),
              5,
            ) +
            circle(x, y + 44, 9, '#2A1820'),
        )
        .join('') +
      [130, 640].map((x) => bulb(x, 300, 17)).join('') +
      table(c, 740, '#8A5A3C')
    );
  },
  lift(h) {
    const c = inHour({ ...h, dark: 0 });
    return (
      rect(-40, -40, 850, 1110, c('#C4CCD4')) +
      repeat(4, (n) => rect(n * 210 - 40, 130, 200, 680, c(n % 2 ? '#D8DEE4' : '#CCD4DC'))) +
      rect(-40, 96, 850, 40, '#F4F6F8') +
      repeat(5, (n) => circle(50 + n * 166, 116, 13, '#FFFBE8')) +
      halo(384, 150, 420, '#FFFDF0', 0.6) +
      stroke('M384 140V800', c('#8E98A4'), 8) +
      rect(-40, 610, 260, 20, c('#8E98A4'), 'rx="9"') +
      rect(548, 610, 260, 20, c('#8E98A4'), 'rx="9"') +
      rect(610, 230, 110, 330, c('#A8B2BC'), 'rx="12"') +
      rect(630, 246, 70, 44, '#14181E', 'rx="5"') +
      shape('M652 280L665 256L678 280Z', '#FF8A3E') +
      repeat(
        10,
        (n) =>
          circle(646 + (n % 2) * 38, 320 + Math.floor(n / 2) * 46, 15, '#F8FAFC') +
          circle(
            646 + (n % 2) * 38,
            320 + Math.floor(n / 2) * 46,
            15,
            'none',
            `stroke="${n === 5 ? '#FF9A3E' : '#8E98A4'}" stroke-width="4"`,
          ),
      ) +
      rect(-40, 806, 850, 290, c('#7A828C'))
    );
  },
  dentistRoom(h, r) {
    const { c, drawn, light } = interior(h, r, {
      wall: '#DCEEF0',
      floor: '#B4CCD0',
      window: [40, 150, 170, 220],
    });
    return (
      drawn +
      stroke('M600 -40V150L700 250', c('#A8B8C4'), 13) +
      shape('M650 230L760 250L730 300L640 280Z', c('#F4F8FA')) +
      oval(690, 284, 44, 11, '#FFFCE8') +
      halo(690, 300, 170, '#FFFBE0', 0.6) +
      `<g transform="translate(660 640)">${shape('M-130 40C-60 20 20 30 60 -20L110 -170C120 -200 160 -190 156 -160L110 20C96 70 60 84 20 84H-130Z', c('#3E9AA8'))}${rect(104, -226, 64, 50, c('#4EB0BE'), 'rx="17" transform="rotate(16 136 -200)"')}${rect(-20, 84, 50, 90, c('#8EA0AC'))}${oval(6, 174, 90, 17, c('#8EA0AC'))}</g>` +
      `<g transform="translate(90 480)">${rect(-76, -70, 152, 150, '#FFFFFF', 'rx="9"')}${shape('M-40 -34C-30 -52 -10 -46 0 -40C10 -46 30 -52 40 -34C48 -10 30 10 26 40C22 62 10 56 6 34C4 20 -4 20 -6 34C-10 56 -22 62 -26 40C-30 10 -48 -10 -40 -34Z', '#E8F4FA', 'stroke="#5EA8B8" stroke-width="6"')}</g>` +
      rect(-40, 640, 240, 20, c('#FFFFFF')) +
      rect(-40, 660, 240, 130, c('#A8D0D4')) +
      repeat(5, (n) => stroke(`M${10 + n * 30} 638l13 -44`, c('#8EA0AC'), 7)) +
      light
    );
  },
};
/** Under the open sky. */
export const GROUNDS = {
  greengrocer(h, r) {
    const c = inHour({ ...h, dark: h.dark * 0.7 });
    const heaps = [
      ['#E0342E', '#C8282A'],
      ['#F2A02E', '#F8B84A'],
      ['#6FA83E', '#8AC04E'],
      ['#F6D23E', '#F0C02E'],
      ['#7A3E8A', '#8E4E9E'],
      ['#D8442E', '#E86A3C'],
      ['#5E9A4A', '#4E8A3E'],
      ['#F0A8B0', '#F2C0A8'],
    ];
    return (
      rect(-40, -40, 850, 1110, c('#B89A78')) +
      rect(-40, 230, 850, 220, isDark(h) ? '#FFDFA0' : c('#8A6A50')) +
      repeat(
        7,
        (n) =>
          stroke(`M${n * 126 + 6} 210V270`, c('#3A2A20'), 4) +
          (n % 2
            ? repeat(9, (k) =>
                circle(n * 126 + 6 + ((k % 3) - 1) * 17, 290 + Math.floor(k / 3) * 20, 13, c('#F6EEDC')),
              )
            : repeat(6, (k) =>
                stroke(`M${n * 126 + 6} 276q${(k - 2.5) * 14} 30 ${(k - 2.5) * 11} 70`, c('#F2CC2E'), 15),
              )),
      ) +
      awning(
        -40,
        96,
        850,
        104,
        ['#2E8A5E', '#FFFDF4'].map((color) => c(color)),
        12,
      ) +
      repeat(4, (line) =>
        [-50, 96, 530, 676]
          .map(
            (x, n) =>
              crate(
                c,
                r,
                x + (line % 2) * 6,
                480 + line * 104,
                140,
                heaps[(line * 3 + n * 2 + (n > 1 ? 1 : 0)) % 8],
              ) +
              rect(x + 46, 490 + line * 104, 50, 34, '#FFFFFF') +
              stroke(`M${x + 56} ${507 + line * 104}h28`, '#D8302A', 8),
          )
          .join(''),
      ) +
      repeat(6, (n) => (isDark(h) ? bulb(50 + n * 134, 236, 13) : ''))
    );
  },
  skatePark(h, r) {
    const c = inHour(h);
    return (
      open(h, r) +
      skyline(h, r, 400, 560) +
      repeat(9, (n) => tree(n * 110 - 30, 620, 90, c('#7FAE6A', 0.15), c('#7A5A48', 0.15), r)) +
      rect(-40, 606, 850, 480, c('#BCB8B6')) +
      shape('M-40 380H110C120 560 200 690 360 720H-40Z', c('#D0CCC8')) +
      shape('M110 380C120 560 200 690 360 720H300C170 690 94 560 86 380Z', c('#9A9694')) +
      stroke('M-40 380H114', c('#E0443C'), 13) +
      shape('M810 420H680C670 580 600 690 430 720H810Z', c('#C8C4C0')) +
      shape('M680 420C670 580 600 690 430 720H490C620 690 696 580 704 420Z', c('#9A9694')) +
      stroke('M676 420H810', c('#2E78C8'), 13) +
      stroke('M20 560q30 -50 60 0t50 0M40 620l30 -40l20 50l30 -30', c('#FF4F8A'), 15) +
      stroke('M730 540l20 40l44 4l-32 28M720 640q30 -40 60 0', c('#2FC4C8'), 15) +
      stroke('M560 790H800M590 790V850M770 790V850', c('#5E6474'), 13) +
      shape('M-40 830H180L220 870H-40Z', c('#8E8A8A')) +
      stroke('M-40 830H180', c('#F2C24E'), 9)
    );
  },
  basketballCourt(h, r) {
    const c = inHour(h);
    return (
      open(h, r) +
      skyline(h, r, 380, 560) +
      rect(-40, 640, 850, 450, c('#C8694A')) +
      shape('M60 640L-60 1080H460L420 640Z', c('#3E78A8'), 'opacity=".9"') +
      stroke(
        'M60 640L-60 1080M420 640L460 1080M-40 740H810M480 1080C480 800 700 760 810 760',
        '#FFFFFF',
        10,
      ) +
      stroke(
        repeat(36, (n) => `M${n * 34 - 240} 300L${n * 34 + 100} 640M${n * 34 + 100} 300L${n * 34 - 240} 640`),
        c('#8E98A4'),
        3,
        'opacity=".5"',
      ) +
      stroke('M-40 300H810M60 300V640M400 300V640M720 300V640', c('#6E7886'), 9) +
      rect(706, 200, 21, 560, c('#4A5264')) +
      stroke('M716 230L650 250', c('#4A5264'), 15) +
      rect(524, 136, 180, 140, '#FFFFFF', 'rx="6"') +
      rect(524, 136, 180, 140, 'none', `stroke="${c('#E0443C')}" stroke-width="11" rx="6"`) +
      rect(580, 190, 68, 54, 'none', `stroke="${c('#E0443C')}" stroke-width="8"`) +
      oval(614, 284, 52, 13, 'none', 'stroke="#F2702E" stroke-width="11"') +
      stroke(
        repeat(
          6,
          (n) =>
            `M${566 + n * 19} 290L${580 + n * 13} 374M${580 + n * 14} 374L${566 + ((n + 2) % 6) * 19} 290`,
        ),
        '#FFFFFF',
        4,
      ) +
      circle(110, 790, 46, c('#E8803C')) +
      stroke('M64 790H156M110 744V836M78 758Q110 790 78 822M142 758Q110 790 142 822', c('#5E2E1E'), 5)
    );
  },
  footballGoal(h, r) {
    const c = inHour(h);
    return (
      open(h, r) +
      repeat(9, (n) => tree(n * 104 - 30, 600, r(110, 140), c('#7FAE6A', 0.2), c('#7A5A48', 0.2), r)) +
      repeat(9, (n) => rect(-40, 590 + n * 56, 850, 56, c(n % 2 ? '#74B25A' : '#62A04C'))) +
      stroke(
        repeat(22, (n) => `M${70 + n * 30} 276L${30 + n * 34} 640`) +
          repeat(12, (n) => `M${66 - n * 3} ${290 + n * 30}H${702 + n * 3}`),
        '#FFFFFF',
        3,
        'opacity=".75"',
      ) +
      stroke('M60 690V270H708V690', '#FFFFFF', 21, 'stroke-linejoin="round"') +
      stroke('M60 690V270H708V690', '#2A3A5A', 5, 'opacity=".2" transform="translate(6 5)"') +
      stroke('M-40 694H810M-40 840H810', '#FFFFFF', 9) +
      circle(650, 780, 44, '#FFFFFF') +
      shape('M650 762l17 13l-6 20h-22l-6 -20Z', '#23242E') +
      stroke('M650 762V738M667 775L690 768M661 795L676 814M639 795L624 814M633 775L610 768', '#23242E', 6)
    );
  },
  tennisCourt(h, r) {
    const c = inHour(h);
    return (
      open(h, r) +
      repeat(10, (n) => tree(n * 94 - 30, 560, 110, c('#6E9E5E', 0.2), c('#7A5A48', 0.2), r)) +
      rect(-40, 430, 850, 140, c('#2E6A5A')) +
      rect(-40, 566, 850, 520, c('#C8683E')) +
      stroke('M-40 600H810M180 566L60 1080M588 566L708 1080M384 600V700', '#FFFFFF', 10) +
      rect(-40, 590, 850, 130, '#20303A', 'opacity=".22"') +
      stroke(
        repeat(30, (n) => `M${n * 29 - 40} 596V716`) + repeat(5, (n) => `M-40 ${616 + n * 24}H810`),
        '#F4F6F8',
        3,
        'opacity=".8"',
      ) +
      rect(-40, 578, 850, 24, '#FFFFFF') +
      [20, 744].map((x) => rect(x - 9, 560, 18, 190, c('#3E4A54'))).join('') +
      `<g transform="translate(680 570)">${stroke('M-50 0L-30 -190M50 0L30 -190M-44 -60H44M-38 -120H38', c('#F4F0E6'), 11)}${rect(-44, -206, 88, 20, c('#F4F0E6'))}${stroke('M-40 -206V-270H40V-206', c('#F4F0E6'), 9)}</g>` +
      repeat(
        3,
        (n) =>
          circle([90, 130, 650][n], [800, 824, 810][n], 20, c('#D8EE4E')) +
          stroke(`M${[74, 114, 634][n]} ${[794, 818, 804][n]}q16 -12 32 0`, '#FFFFFF', 4),
      )
    );
  },
  iceRink(h, r) {
    const c = inHour(h);
    return (
      open(h, r) +
      skyline(h, r, 360, 520) +
      crowd(c, r, 480, 13, 0.8) +
      rect(-40, 540, 850, 100, '#FFFFFF') +
      rect(-40, 540, 850, 14, c('#2E68B0')) +
      rect(-40, 616, 850, 17, c('#F2C24E')) +
      `<linearGradient id="ice" x2="0" y2="1"><stop stop-color="${c('#DFF2FA')}"/><stop offset="1" stop-color="${c('#A8D4E8')}"/></linearGradient>` +
      rect(-40, 636, 850, 450, 'url(#ice)') +
      stroke(
        repeat(
          16,
          () =>
            `M${n1(r(-40, 700))} ${n1(r(670, 1000))}q${n1(r(60, 160))} ${n1(r(-50, 50))} ${n1(r(160, 300))} ${n1(r(-20, 20))}`,
        ),
        '#FFFFFF',
        5,
        'opacity=".8"',
      ) +
      [30, 738].map((x) => rect(x - 7, 170, 14, 380, c('#5E6474'))).join('') +
      stroke('M30 180Q384 300 738 180', '#3A3A48', 4) +
      repeat(11, (n) => {
        const t = (n + 0.5) / 11;
        return bulb(30 + 708 * t, 184 + 240 * t * (1 - t), 9);
      })
    );
  },
  funfair(h, r) {
    const c = inHour(h);
    const [x, y, s] = [600, 340, 230];
    const colors = ['#E0443C', '#F2C24E', '#3E9AC0', '#F07AA8', '#7FBF6A', '#8A6AC0'];
    const at = (n) => [x + Math.cos((n / 12) * 6.283) * s, y + Math.sin((n / 12) * 6.283) * s];
    return (
      open(h, r) +
      stroke(`M${x} ${y}L${x - 120} 720M${x} ${y}L${x + 120} 720`, c('#E8EEF4'), 21) +
      circle(x, y, s, 'none', `stroke="${c('#E8EEF4')}" stroke-width="11"`) +
      circle(x, y, s - 28, 'none', `stroke="${c('#E8EEF4')}" stroke-width="5"`) +
      stroke(
        repeat(12, (n) => `M${x} ${y}L${at(n).map(n1).join(' ')}`),
        c('#D0D8E4'),
        5,
      ) +
      repeat(12, (n) => {
        const [cx, cy] = at(n);
        return (
          stroke(
            `M${n1(cx - 24)} ${n1(cy + 12)}Q${n1(cx)} ${n1(cy - 26)} ${n1(cx + 24)} ${n1(cy + 12)}`,
            c(colors[n % 6]),
            8,
          ) +
          shape(`M${n1(cx - 30)} ${n1(cy + 12)}h60q-4 34 -30 34t-30 -34Z`, c(colors[n % 6])) +
          (isDark(h) ? circle(cx, cy, 7, '#FFF3B0') + circle(cx, cy, 20, '#FFE08A', 'opacity=".4"') : '')
        );
      }) +
      circle(x, y, 26, c('#E0443C')) +
      `<g transform="translate(90 700)">${repeat(8, (n) => shape(`M0 -330L${-170 + n * 42.5} -180H${-170 + (n + 1) * 42.5}Z`, c(n % 2 ? '#FFF8EC' : '#E0443C')))}${repeat(8, (n) => shape(`M${-170 + n * 42.5} -180h42.5v26a21 18 0 0 1 -42.5 0Z`, c(n % 2 ? '#FFF8EC' : '#E0443C')))}${rect(-150, -150, 300, 170, isDark(h) ? '#FFDC9A' : c('#F6D8A0'))}${stroke('M-110 -150V20M-20 -150V20M80 -150V20', c('#D8A03E'), 9)}${rect(-170, 10, 340, 24, c('#A8283A'))}${stroke('M0 -330V-370', c('#3A3A48'), 5)}${shape('M2 -370l40 13l-40 13Z', c('#F2C24E'))}</g>` +
      rect(-40, 720, 850, 370, c('#C4AC90')) +
      crowd(c, r, 690, 12, 0.8)
    );
  },
};
