// What lies behind the people. Everything is soft, so that the face stays the clearest thing in the picture.
import { mix } from '../../painter/pen.mjs';

const rect = (x, y, w, h, fill, more = '') =>
  `<rect x="${x}" y="${y}" width="${w}" height="${h}" fill="${fill}" ${more}/>`;
const circle = (x, y, r, fill, more = '') => `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}" ${more}/>`;
const path = (d, fill, more = '') => `<path d="${d}" fill="${fill}" ${more}/>`;

const sky = (top, bottom) =>
  `<linearGradient id="sky" x2="0" y2="1"><stop stop-color="${top}"/><stop offset="1" stop-color="${bottom}"/></linearGradient>${rect(-40, -40, 850, 1110, 'url(#sky)')}`;
const repeat = (count, draw) => [...Array(count).keys()].map(draw).join('');
const cloud = (x, y, s, fill = '#FFFFFF', opacity = 0.75) =>
  `<g transform="translate(${x} ${y}) scale(${s})" opacity="${opacity}" fill="${fill}"><ellipse rx="90" ry="30"/><circle cx="-30" cy="-22" r="34"/><circle cx="22" cy="-30" r="44"/></g>`;
const hills = (y, height, fill, shift = 0) =>
  path(
    `M-40 ${y} C${100 + shift} ${y - height} ${200 + shift} ${y - height * 0.4} ${330 + shift} ${y - height * 0.5} C${480 + shift} ${y - height * 1.2} 640 ${y - height * 0.3} 810 ${y - height * 0.8} V1080 H-40Z`,
    fill,
  );
const peaks = (y, fill, snow, random) =>
  repeat(5, (n) => {
    const [x, h] = [n * 190 - 20, random(170, 330)];
    return (
      path(`M${x - 190} ${y} L${x} ${y - h} L${x + 200} ${y}Z`, fill) +
      (snow
        ? path(
            `M${x} ${y - h} L${x + 56} ${y - h + 92} L${x + 22} ${y - h + 74} L${x} ${y - h + 104} L${x - 24} ${y - h + 76} L${x - 54} ${y - h + 94}Z`,
            snow,
          )
        : '')
    );
  });

export const SCENES = {
  sea: ({ a = '#8FD0F0', b = '#FFE9CF', sea = '#3F93B8' }, r) =>
    sky(a, b) +
    circle(610, 170, 64, '#FFF4D6', 'opacity=".9"') +
    cloud(150, 190, 1) +
    cloud(640, 330, 0.7) +
    rect(-40, 600, 850, 480, sea) +
    repeat(14, () => rect(r(-20, 700), r(620, 1000), r(60, 190), 5, '#FFFFFF', 'opacity=".35" rx="2"')),
  lighthouse: (p, r) =>
    SCENES.sea(p, r) +
    path('M560 640 C610 590 720 580 810 600 V700 H540Z', '#5E6E66') +
    path('M636 604 L650 280 H706 L722 604Z', '#FFF8EE') +
    rect(646, 380, 66, 54, '#D6534A') +
    rect(640, 490, 76, 54, '#D6534A') +
    rect(648, 228, 60, 56, '#FFE08A') +
    path('M640 232 L678 190 L716 232Z', '#D6534A'),
  harbour: (p, r) =>
    SCENES.sea(p, r) +
    repeat(7, (n) =>
      rect(
        n * 118 - 20,
        r(470, 540),
        106,
        160,
        ['#E9A36B', '#F3D9A4', '#C9685B', '#8FB0A9', '#F0E4D2'][n % 5],
      ),
    ) +
    repeat(
      3,
      (n) =>
        `<g transform="translate(${90 + n * 270} 640)">${path('M-80 0 H80 L56 40 H-60Z', ['#F4F0E6', '#C34A43', '#2E5E86'][n])}${rect(-3, -150, 6, 150, '#6E4B35')}${path('M6 -140 L66 -20 H6Z', '#FFF9EE')}</g>`,
    ),
  mountains: ({ a = '#9CCBEA', b = '#FBE3CB', hill = '#6E93A8', snow = '#FFFFFF', near = '#5B8A6B' }, r) =>
    sky(a, b) + cloud(180, 170, 0.9) + peaks(640, hill, snow, r) + hills(700, 90, near),
  hills: ({ a = '#A8D8F0', b = '#FFF0CF', far = '#A9CB8E', near = '#7FAE6A' }) =>
    sky(a, b) +
    circle(150, 170, 60, '#FFF3C8') +
    cloud(560, 190, 1) +
    hills(600, 120, far) +
    hills(720, 130, near, 90),
  desert: ({ a = '#F59E7A', b = '#FFE0A8', far = '#D9784E', near = '#B85A3C' }) =>
    sky(a, b) +
    circle(590, 300, 84, '#FFF1C4') +
    path('M-40 560 H120 L150 430 H300 L330 560 H480 L500 480 H640 L670 560 H810 V1080 H-40Z', far) +
    hills(740, 80, near),
  stars: ({ a = '#1B2350', b = '#5A4E96', hill = '#232042' }, r) =>
    sky(a, b) +
    repeat(90, () => circle(r(0, 768), r(0, 640), r(1.2, 4), '#FFF7DA', `opacity="${r(0.4, 1)}"`)) +
    circle(612, 170, 62, '#FFF3CE') +
    circle(590, 156, 56, mix(a, b, 0.2)) +
    hills(720, 90, hill),
  city: ({ a = '#2A2C5E', b = '#E58A78', tower = '#272650', lit = '#FFD88A' }, r) =>
    sky(a, b) +
    repeat(11, (n) => {
      const [x, y, w] = [n * 74 - 20, r(300, 560), r(64, 92)];
      return (
        rect(x, y, w, 800, mix(tower, b, r(0, 0.22))) +
        repeat(16, () =>
          rect(
            x + 8 + Math.floor(r(0, 4)) * 16,
            y + 18 + Math.floor(r(0, 12)) * 30,
            9,
            13,
            lit,
            `opacity="${r(0.2, 1)}"`,
          ),
        )
      );
    }),
  shelves: (
    {
      a = '#5B3A2E',
      wood = '#8A5A3C',
      books = ['#C8584B', '#E0A34A', '#4E7F86', '#EFE0C4', '#6B4B74', '#7F9A62'],
    },
    r,
  ) =>
    rect(-40, -40, 850, 1110, a) +
    repeat(6, (row) => {
      const y = row * 178 + 10;
      let x = -20;
      let line = rect(-40, y + 150, 850, 20, wood);
      while (x < 790) {
        const [w, h] = [r(18, 42), r(96, 144)];
        if (r() > 0.07)
          line +=
            rect(x, y + 150 - h, w, h, books[Math.floor(r(0, books.length))]) +
            rect(x, y + 150 - h + 16, w, 6, '#FFF3DA', 'opacity=".4"');
        x += w + 3;
      }
      return line;
    }) +
    circle(120, 120, 260, '#FFD894', 'opacity=".16"'),
  room: ({ wall = '#F0D9C0', window = '#BFE3F2', wood = '#B98257', plant = '#6FA06B' }) =>
    rect(-40, -40, 850, 1110, wall) +
    rect(430, 70, 300, 420, wood) +
    rect(450, 90, 260, 380, window) +
    rect(574, 90, 12, 380, wood) +
    rect(450, 270, 260, 12, wood) +
    path('M450 470 L40 1080 H330 L710 470Z', '#FFF6DA', 'opacity=".3"') +
    rect(-20, 560, 290, 22, wood) +
    rect(60, 474, 74, 86, '#D9775A') +
    repeat(
      7,
      (n) =>
        `<ellipse transform="translate(97 470) rotate(${n * 26 - 78})" cy="-66" rx="17" ry="62" fill="${mix(plant, '#2F5E45', n * 0.08)}"/>`,
    ),
  workshop: ({ wall = '#E3C29B', tool = '#7A5138', accent = '#D6604D' }, r) =>
    rect(-40, -40, 850, 1110, wall) +
    repeat(4, (n) => rect(-40, n * 200 + 60, 850, 5, tool, 'opacity=".25"')) +
    rect(0, 120, 768, 20, tool) +
    repeat(
      10,
      (n) =>
        `<g transform="translate(${30 + n * 78} 140)">${rect(-5, 0, 10, r(80, 150), n % 3 ? tool : accent, 'rx="5"')}${n % 2 ? circle(0, 12, 20, mix(tool, '#C9CCD4', 0.8)) : rect(-18, -2, 36, 24, mix(tool, '#C9CCD4', 0.7), 'rx="5"')}</g>`,
    ) +
    rect(-40, 560, 850, 26, tool) +
    repeat(7, (n) =>
      rect(n * 118, r(440, 500), 74, 130, [accent, '#F2D9A8', '#6C8F8A'][n % 3], 'rx="10" opacity=".8"'),
    ),
  lights: ({ a = '#3A2240', b = '#B4524C', glow = '#FFC96B' }, r) =>
    sky(a, b) +
    repeat(26, () =>
      circle(
        r(0, 768),
        r(20, 760),
        r(14, 52),
        r() > 0.4 ? glow : mix(glow, b, 0.6),
        `opacity="${r(0.16, 0.5)}"`,
      ),
    ) +
    repeat(
      2,
      (n) =>
        `<path d="M-20 ${90 + n * 90} C200 ${230 + n * 90} 560 ${230 + n * 90} 800 ${80 + n * 90}" fill="none" stroke="#2A1830" stroke-width="5"/>${repeat(10, (k) => circle(40 + k * 78, 128 + n * 90 + Math.sin((k / 9) * Math.PI) * 66, 13, '#FFF0BE'))}`,
    ),
  bunting: (p, r) =>
    SCENES.lights(p, r) +
    repeat(11, (n) =>
      path(
        `M${n * 74 - 10} ${40 + Math.sin((n / 10) * Math.PI) * 70} h56 l-28 58Z`,
        ['#F2B63D', '#3FA392', '#E4604E', '#F6EBD8'][n % 4],
      ),
    ),
  arches: ({ wall = '#F3DDBD', inside = '#8CCBDF', trim = '#CF8A54', plant = '#6C9A5F' }) =>
    rect(-40, -40, 850, 1110, wall) +
    repeat(
      3,
      (n) =>
        path(
          `M${n * 262 - 10} 1080 V330 C${n * 262 - 10} 130 ${n * 262 + 210} 130 ${n * 262 + 210} 330 V1080Z`,
          trim,
        ) +
        path(
          `M${n * 262 + 12} 1080 V336 C${n * 262 + 12} 164 ${n * 262 + 188} 164 ${n * 262 + 188} 336 V1080Z`,
          inside,
        ),
    ) +
    repeat(9, (n) => circle(n * 96 + 10, 900 + (n % 2) * 40, 84, mix(plant, '#D9E39A', (n % 3) * 0.14))),
  flowers: (
    { a = '#BFE4F0', b = '#FFF1DC', leaf = '#6FA872', petals = ['#F07C8C', '#FFC65C', '#FFFFFF', '#B98AD6'] },
    r,
  ) =>
    sky(a, b) +
    repeat(16, () => circle(r(0, 768), r(560, 1000), r(60, 120), mix(leaf, '#CFE39C', r(0, 0.4)))) +
    repeat(46, () => {
      const color = petals[Math.floor(r(0, petals.length))];
      return `<g transform="translate(${r(0, 768)} ${r(430, 960)}) scale(${r(0.6, 1.5)})">${repeat(5, (k) => `<ellipse transform="rotate(${k * 72})" cy="-15" rx="10" ry="15" fill="${color}"/>`)}${circle(0, 0, 8, '#F6B83C')}</g>`;
    }),
  forest: ({ a = '#BFE0C4', b = '#F3F4CF', tree = '#4F8A63' }, r) =>
    sky(a, b) +
    repeat(3, (layer) =>
      repeat(8, (n) => {
        const [x, y, s] = [n * 112 + r(-30, 30), 300 + layer * 130 + r(-30, 30), 1 + layer * 0.3];
        return (
          path(`M${x} ${y} l${74 * s} ${240 * s} h${-148 * s}Z`, mix(tree, b, 0.55 - layer * 0.22)) +
          path(`M${x} ${y + 110} l${92 * s} ${260 * s} h${-184 * s}Z`, mix(tree, b, 0.5 - layer * 0.22))
        );
      }),
    ),
  river: ({ a = '#9ED5E4', b = '#FFF0CF', tree = '#4C8B60', water = '#5FB0B6' }, r) =>
    sky(a, b) +
    cloud(560, 170, 1) +
    repeat(14, (n) => circle(n * 62 - 10, 500 + r(-30, 20), r(60, 96), mix(tree, '#A9CE7E', r(0, 0.4)))) +
    rect(-40, 550, 850, 540, water) +
    repeat(16, () => rect(r(-20, 700), r(570, 1000), r(60, 200), 6, '#FFFFFF', 'opacity=".3" rx="3"')),
  karst: ({ a = '#CDE6E4', b = '#FDF0D6', rock = '#7FA79A', water = '#8CC4C0' }, r) =>
    sky(a, b) +
    repeat(8, (n) => {
      const [x, y] = [n * 112 - 10, r(210, 420)];
      return path(
        `M${x - 80} 640 C${x - 76} ${y + 60} ${x - 44} ${y} ${x} ${y} C${x + 48} ${y} ${x + 74} ${y + 70} ${x + 84} 640Z`,
        mix(rock, b, (n % 3) * 0.24),
      );
    }) +
    rect(-40, 630, 850, 450, water) +
    repeat(10, () => rect(r(-20, 700), r(650, 1000), r(80, 200), 5, '#fff', 'opacity=".4"')),
  volcano: ({ a = '#F6B08E', b = '#FFE9C6', rock = '#7A6478', near = '#5C8060' }) =>
    sky(a, b) +
    path('M60 660 L330 250 C360 272 410 272 440 250 L740 660Z', rock) +
    path(
      'M330 250 C360 272 410 272 440 250 L476 300 L430 330 L400 300 L366 336 L330 300 L300 296Z',
      '#FFF2E4',
    ) +
    cloud(400, 200, 0.9, '#FFF3EA', 0.85) +
    cloud(470, 140, 0.7, '#FFF3EA', 0.7) +
    hills(720, 100, near),
  panels: ({ frame = '#7A5640', paper = '#FBF3E2', tint = '#F3C6C0', blossom = '#F08FA0' }, r) =>
    rect(-40, -40, 850, 1110, paper) +
    repeat(5, (n) => rect(n * 170 - 12, -40, 12, 1110, frame)) +
    repeat(8, (n) => rect(-40, n * 138, 850, 7, frame, 'opacity=".8"')) +
    circle(600, 240, 220, tint, 'opacity=".3"') +
    `<path d="M-20 210 C120 170 230 210 330 110" fill="none" stroke="#5C3B30" stroke-width="13" stroke-linecap="round"/>` +
    repeat(20, () => {
      const t = r(0, 1);
      return `<g transform="translate(${t * 350 - 10} ${205 - t * 80 + r(-44, 44)}) scale(${r(0.7, 1.3)})">${repeat(5, (k) => `<ellipse transform="rotate(${k * 72})" cy="-12" rx="9" ry="12" fill="${blossom}"/>`)}${circle(0, 0, 5, '#FFE6A0')}</g>`;
    }),
  clocks: ({ wall = '#C99A6B', frame = '#5E3B2A' }, r) =>
    rect(-40, -40, 850, 1110, wall) +
    repeat(17, (n) => {
      const [x, y, s] = [
        (n % 5) * 168 + (Math.floor(n / 5) % 2) * 70 + 20,
        Math.floor(n / 5) * 190 + 80,
        r(48, 78),
      ];
      const [h, m] = [r(0, 360), r(0, 360)];
      return (
        circle(x, y, s + 11, mix(frame, '#D8A24E', r(0, 0.7))) +
        circle(x, y, s, '#FFF5E0') +
        `<g stroke="#3A2620" stroke-linecap="round"><path transform="translate(${x} ${y}) rotate(${h})" d="M0 0 V${-s * 0.5}" stroke-width="8"/><path transform="translate(${x} ${y}) rotate(${m})" d="M0 0 V${-s * 0.76}" stroke-width="5"/></g>`
      );
    }),
  pipes: ({ wall = '#8C4A3C', metal = '#E9C98B' }) =>
    rect(-40, -40, 850, 1110, wall) +
    repeat(15, (n) => {
      const h = 620 - Math.abs(n - 7) * 46;
      return (
        rect(n * 56 - 34, 70 + Math.abs(n - 7) * 26, 44, h, metal, 'rx="10"') +
        rect(n * 56 - 28, 76 + Math.abs(n - 7) * 26, 10, h - 12, '#FFF4D4', 'opacity=".6"') +
        path(`M${n * 56 - 30} ${h - 10} h36 l-18 -38Z`, '#4A2620')
      );
    }) +
    rect(-40, 680, 850, 420, '#6E3A30'),
  violins: ({ wall = '#EBD3AE', wood = '#B4582E' }) =>
    rect(-40, -40, 850, 1110, wall) +
    rect(-40, 76, 850, 14, '#7A5138') +
    repeat(
      6,
      (n) =>
        `<g transform="translate(${60 + n * 136} 100) scale(${n % 2 ? 1.05 : 0.92})">${rect(-6, 0, 12, 130, '#3B2320')}${path('M0 120 C44 120 54 160 40 196 C30 214 34 224 48 244 C72 296 40 330 0 330 C-40 330 -72 296 -48 244 C-34 224 -30 214 -40 196 C-54 160 -44 120 0 120Z', mix(wood, '#E09A4E', (n % 3) * 0.3))}${rect(-5, 150, 10, 120, '#3B2320')}</g>`,
    ),
  mural: ({ base = '#2FA6A0', colors = ['#FF7A5C', '#FFD25E', '#F2F0E2', '#8A5CC2', '#FF9FB2'] }, r) =>
    rect(-40, -40, 850, 1110, base) +
    repeat(16, (n) => {
      const c = colors[n % 5];
      const [x, y, s] = [r(0, 768), r(0, 860), r(70, 190)];
      return n % 3 === 0
        ? circle(x, y, s, c)
        : n % 3 === 1
          ? path(
              `M${x - s} ${y} C${x - s} ${y - s} ${x + s} ${y - s} ${x + s} ${y} C${x} ${y - s * 0.3} ${x} ${y - s * 0.3} ${x - s} ${y}Z`,
              c,
            )
          : `<path d="M${x - s} ${y} q${s / 2} ${-s} ${s} 0 t${s} 0" fill="none" stroke="${c}" stroke-width="${s / 4}" stroke-linecap="round"/>`;
    }),
  street: (
    { a = '#CFE6EE', b = '#FFF1DA', houses = ['#E8A87C', '#F3D39B', '#9CBFB4', '#D98473', '#F0E2CC'] },
    r,
  ) =>
    sky(a, b) +
    repeat(5, (n) => {
      const [x, y] = [n * 166 - 30, r(190, 330)];
      const c = houses[n];
      return (
        path(`M${x - 8} ${y} L${x + 80} ${y - 86} L${x + 168} ${y}Z`, mix(c, '#7A3B32', 0.5)) +
        rect(x, y, 160, 900, c) +
        repeat(
          8,
          (k) =>
            rect(x + 26 + (k % 2) * 66, y + 40 + Math.floor(k / 2) * 130, 42, 66, '#FFF2C8', 'rx="5"') +
            rect(x + 20 + (k % 2) * 66, y + 108 + Math.floor(k / 2) * 130, 54, 9, mix(c, '#5A3A30', 0.4)),
        )
      );
    }),
  train: ({ wall = '#7E3B3E', glass = '#253266' }, r) =>
    rect(-40, -40, 850, 1110, wall) +
    rect(50, 110, 668, 440, '#C9A063', 'rx="44"') +
    `<clipPath id="pane"><rect x="70" y="130" width="628" height="400" rx="32"/></clipPath><g clip-path="url(#pane)">${rect(60, 120, 660, 420, glass)}${repeat(40, () => circle(r(70, 700), r(130, 340), r(1.4, 3.6), '#FFF5D2'))}${circle(590, 210, 34, '#FFF1C8')}${path('M60 460 C200 390 330 420 460 380 C580 350 650 400 720 370 V560 H60Z', '#131B3D')}${repeat(12, () => circle(r(80, 690), r(430, 500), 4, '#FFC96B'))}</g>` +
    rect(-40, 610, 850, 14, '#C9A063'),
  bikes: ({ wall = '#EFCB8F', rim = '#34505C' }) =>
    rect(-40, -40, 850, 1110, wall) +
    repeat(
      4,
      (n) =>
        `<g transform="translate(${(n % 2) * 470 + 140} ${Math.floor(n / 2) * 330 + 190})" fill="none" stroke="${rim}" stroke-width="10">${circle(0, 0, 112, 'none')}${repeat(8, (k) => `<path transform="rotate(${k * 22.5})" d="M-110 0 H110" stroke-width="2.5" opacity=".6"/>`)}<circle r="14" fill="${['#E4604E', '#3FA392'][n % 2]}"/></g>`,
    ),
  crystalCave: ({ rock = '#5F5566', light = '#C9EDE6', water = '#3FA39B' }) =>
    rect(-40, -40, 850, 1110, rock) +
    path('M130 1080 C60 640 160 160 400 140 C640 120 730 620 650 1080Z', light) +
    path('M150 700 C300 660 520 660 664 700 L650 1080 H130Z', water) +
    repeat(8, (n) =>
      path(`M${n * 104 - 20} -40 h86 l-40 ${180 + (n % 3) * 80}Z`, mix(rock, '#2F2838', 0.35)),
    ) +
    repeat(6, (n) => circle(230 + n * 66, 660, 50, '#5B9A6C')),
  steam: ({ a = '#F6D6B0', b = '#E8875F', lamp = '#D8483C' }, r) =>
    sky(a, b) +
    repeat(
      5,
      (n) =>
        `<g transform="translate(${70 + n * 160} ${110 + (n % 2) * 70})">${rect(-2, -200, 4, 160, '#5A2A28')}<ellipse rx="58" ry="48" fill="${lamp}"/><ellipse rx="30" ry="48" fill="${mix(lamp, '#FFD27A', 0.5)}"/>${rect(-24, -56, 48, 12, '#E8B64C')}${rect(-24, 44, 48, 12, '#E8B64C')}</g>`,
    ) +
    repeat(
      12,
      () =>
        `<ellipse cx="${r(0, 768)}" cy="${r(480, 900)}" rx="${r(60, 130)}" ry="${r(30, 70)}" fill="#FFF8EC" opacity=".3"/>`,
    ),
  columns: ({ a = '#A8DDF0', b = '#FFF2D6', stone = '#F4DDB8', palm = '#5E9C66' }) =>
    sky(a, b) +
    rect(-40, 180, 850, 60, stone) +
    repeat(
      6,
      (n) =>
        rect(n * 150 - 10, 240, 60, 840, mix(stone, '#C98F62', 0.12)) +
        rect(n * 150 - 2, 240, 14, 840, '#FFF8E6', 'opacity=".7"'),
    ) +
    repeat(
      2,
      (n) =>
        `<g transform="translate(${110 + n * 560} 330)">${repeat(8, (k) => `<path transform="rotate(${k * 45})" d="M0 0 C30 -50 90 -66 140 -30 C90 -34 40 -10 0 0Z" fill="${palm}"/>`)}</g>`,
    ),
  script: ({ wall = '#F3E3CB', inks = ['#1F5F75', '#D0673F', '#C9963C'] }, r) =>
    rect(-40, -40, 850, 1110, wall) +
    repeat(
      15,
      (n) =>
        `<path transform="translate(${r(-20, 740)} ${r(30, 860)}) rotate(${r(-14, 14)}) scale(${r(0.8, 1.9)})" d="M-70 0 C-40 46 20 44 34 -10 C40 -44 6 -50 2 -20 C0 12 50 10 84 -26" fill="none" stroke="${inks[n % 3]}" stroke-width="14" stroke-linecap="round" opacity=".62"/>`,
    ),
  dunes: ({ a = '#6A4C86', b = '#F7A578', far = '#C9704E', near = '#9A4B42' }, r) =>
    sky(a, b) +
    repeat(40, () => circle(r(0, 768), r(0, 260), r(1.2, 3), '#FFF3D2')) +
    path(
      'M-40 560 C60 330 150 470 210 380 C290 300 330 520 420 470 C520 330 600 460 660 400 C720 360 780 460 810 440 V1080 H-40Z',
      far,
    ) +
    hills(760, 110, near, 40),
  bakery: ({ wall = '#F2D3A6', wood = '#9A6240' }, r) =>
    rect(-40, -40, 850, 1110, wall) +
    repeat(4, (row) => {
      const y = row * 210 + 170;
      return (
        rect(-40, y, 850, 22, wood) +
        repeat(7, (n) => {
          const [x, c] = [n * 116 + (row % 2) * 50 - 20, ['#C9803F', '#DE9F56', '#B5682F'][(n + row) % 3]];
          return (n + row) % 3
            ? `<ellipse cx="${x}" cy="${y - 30}" rx="50" ry="${r(26, 36)}" fill="${c}"/>${repeat(3, (k) => `<path d="M${x - 26 + k * 22} ${y - 46} q8 8 4 22" stroke="#F7E2BE" stroke-width="5" fill="none"/>`)}`
            : `${rect(x - 34, y - 96, 68, 94, '#F6E8CE', 'rx="8"')}${rect(x - 24, y - 124, 15, 90, c, 'rx="7"')}${rect(x - 2, y - 132, 15, 90, c, 'rx="7"')}`;
        })
      );
    }),
  snow: ({ a = '#9FC3E4', b = '#F4E9EC', tree = '#4E7C84', ground = '#FBFAFB' }, r) =>
    sky(a, b) +
    repeat(9, (n) => {
      const [x, y, s] = [n * 100 + r(-20, 20), r(260, 400), r(0.8, 1.2)];
      return repeat(3, (k) => {
        const [top, w] = [y + k * 90 * s, (60 + k * 34) * s];
        return (
          path(`M${x} ${top} l${w} ${150 * s} h${-2 * w}Z`, mix(tree, b, 0.2)) +
          path(`M${x} ${top} l${w * 0.5} ${76 * s} q${-w * 0.5} 20 ${-w} 0Z`, '#FFFFFF')
        );
      });
    }) +
    hills(760, 80, ground) +
    repeat(70, () => circle(r(0, 768), r(0, 1000), r(2, 6), '#FFFFFF', 'opacity=".85"')),
  bamboo: ({ a = '#CFE6B4', b = '#F6F3CE', cane = '#6FA05A' }, r) =>
    sky(a, b) +
    repeat(17, (n) => {
      const [x, w, c] = [n * 50 + r(-16, 16), r(16, 32), mix(cane, b, r(0, 0.5))];
      return (
        rect(x, -40, w, 1110, c) +
        repeat(7, (k) => rect(x - 3, k * 160 + r(0, 60), w + 6, 7, mix(c, '#2F5E35', 0.4)))
      );
    }) +
    repeat(46, () =>
      path(
        'M0 0 C16 -14 50 -14 76 0 C50 12 16 12 0 0Z',
        mix(cane, '#2F6E42', r(0, 0.5)),
        `transform="translate(${r(-20, 760)} ${r(-10, 330)}) rotate(${r(20, 160)})"`,
      ),
    ),
  balloons: ({
    a = '#86C6EE',
    b = '#FFEBCB',
    colors = ['#E4604E', '#F2B63D', '#3FA392', '#8A5CC2', '#F08FA0'],
  }) =>
    sky(a, b) +
    cloud(120, 460, 1.1) +
    cloud(640, 560, 1) +
    repeat(6, (n) => {
      const [x, y, s] = [
        [120, 630, 690, 60, 400, 560][n],
        [200, 170, 420, 620, 80, 640][n],
        [1.2, 1.5, 0.7, 0.8, 0.6, 0.6][n],
      ];
      const c = colors[n % colors.length];
      return `<g transform="translate(${x} ${y}) scale(${s})">${path('M0 -100 C70 -100 90 -40 76 4 C62 46 24 70 18 92 H-18 C-24 70 -62 46 -76 4 C-90 -40 -70 -100 0 -100Z', c)}${path('M0 -100 C26 -80 30 40 10 92 H-10 C-30 40 -26 -80 0 -100Z', '#FFF3DA')}${rect(-16, 108, 32, 24, '#8A5A3C', 'rx="5"')}</g>`;
    }) +
    hills(840, 70, '#8FB878'),
  castle: ({ a = '#4F4A8C', b = '#F5A982', stone = '#6B5F8E', lit = '#FFD98A' }, r) =>
    sky(a, b) +
    repeat(40, () => circle(r(0, 768), r(0, 300), r(1, 3), '#FFF3D2')) +
    repeat(5, (n) => {
      const [x, y, w] = [
        [30, 170, 560, 690, 470][n],
        [330, 190, 230, 400, 380][n],
        [110, 96, 100, 110, 70][n],
      ];
      const c = mix(stone, b, n * 0.07);
      return (
        rect(x - w / 2, y, w, 900, c) +
        path(`M${x - w * 0.7} ${y} L${x} ${y - w * 1.5} L${x + w * 0.7} ${y}Z`, mix(c, '#2A1E4A', 0.4)) +
        repeat(3, (k) => rect(x - 9, y + 50 + k * 110, 18, 40, lit, 'rx="9"'))
      );
    }) +
    path(
      'M-40 620 H30 V590 H70 V620 H130 V590 H170 V620 H230 V590 H270 V620 H330 V590 H370 V620 H430 V590 H470 V620 H530 V590 H570 V620 H630 V590 H670 V620 H810 V1080 H-40Z',
      mix(stone, '#2A1E4A', 0.2),
    ),
  sails: ({ a = '#7EC3E8', b = '#FFE3BE', sail = '#FFF6E4', stripe = '#D6534A', sea }, r) =>
    sky(a, b) +
    (sea
      ? rect(-40, 640, 850, 440, sea)
      : repeat(9, (n) => cloud(n * 100, r(640, 760), r(1, 1.7), '#FFFFFF', 0.9))) +
    cloud(420, 130, 0.8) +
    repeat(2, (n) => {
      const x = [110, 650][n];
      return (
        rect(x - 9, 30, 18, 900, '#7A5138') +
        repeat(3, (k) => {
          const [y, w] = [70 + k * 190, 110 + k * 26];
          return (
            path(
              `M${x - w} ${y} H${x + w} C${x + w + 30} ${y + 70} ${x + w + 20} ${y + 130} ${x + w - 8} ${y + 160} H${x - w + 8} C${x - w - 20} ${y + 130} ${x - w - 30} ${y + 70} ${x - w} ${y}Z`,
              sail,
            ) + rect(x - w, y + 62, 2 * w, 24, stripe, 'opacity=".8"')
          );
        })
      );
    }) +
    `<g stroke="#5C3B30" stroke-width="4" opacity=".7"><path d="M110 40 L-40 640 M110 40 L380 760 M650 40 L380 760 M650 40 L810 640"/></g>`,
  studio: (
    { wall = '#EADFCF', frame = '#A8744E', colors = ['#E4604E', '#F2B63D', '#3FA392', '#5B7FB8', '#F3C6C0'] },
    r,
  ) =>
    rect(-40, -40, 850, 1110, wall) +
    repeat(9, (n) => {
      const [x, y, w, h] = [
        (n % 3) * 262 + r(0, 24),
        Math.floor(n / 3) * 300 + r(10, 40),
        r(170, 220),
        r(190, 240),
      ];
      const [c, d] = [colors[n % 5], colors[(n + 2) % 5]];
      return (
        rect(x, y, w, h, frame) +
        rect(x + 10, y + 10, w - 20, h - 20, mix(c, '#FFF6E6', 0.5)) +
        circle(x + w * 0.6, y + h * 0.36, w * 0.17, d) +
        path(
          `M${x + 10} ${y + h * 0.8} Q${x + w * 0.4} ${y + h * 0.4} ${x + w - 10} ${y + h * 0.74} V${y + h - 10} H${x + 10}Z`,
          c,
        )
      );
    }),
  bottles: (
    { wall = '#F1E3DC', wood = '#B98A6A', colors = ['#E9A0A8', '#F2C879', '#9CC5B0', '#A9A6D8', '#F3E0C8'] },
    r,
  ) =>
    rect(-40, -40, 850, 1110, wall) +
    repeat(5, (row) => {
      const y = row * 190 + 160;
      return (
        rect(-40, y, 850, 14, wood) +
        repeat(11, (n) => {
          const [x, h, c] = [n * 72 + (row % 2) * 24, r(56, 110), colors[(n * 2 + row) % 5]];
          return (
            rect(x, y - h, 46, h, c, 'rx="10"') +
            rect(x + 14, y - h - 20, 18, 24, mix(c, '#7A5138', 0.5), 'rx="4"') +
            rect(x + 7, y - h + 10, 7, h - 24, '#FFFFFF', 'opacity=".5" rx="3"')
          );
        })
      );
    }),
  rain: ({ a = '#3A4A6A', b = '#7C8AA6', frame = '#3B2F38', glow = '#FFC98A' }, r) =>
    sky(a, b) +
    repeat(16, () => circle(r(0, 768), r(200, 900), r(20, 60), glow, `opacity="${r(0.12, 0.4)}"`)) +
    repeat(70, () =>
      rect(r(0, 768), r(-20, 980), 3, r(20, 70), '#DCE8F6', 'opacity=".45" transform="rotate(6)"'),
    ) +
    rect(250, -40, 20, 1110, frame) +
    rect(560, -40, 20, 1110, frame) +
    rect(-40, 250, 850, 18, frame),
  blossoms: ({ a = '#BFE3F2', b = '#FFF1EC', petal = '#F7B6C6', trunk = '#7A5348' }, r) =>
    sky(a, b) +
    hills(800, 60, '#A9CB8E') +
    repeat(2, (n) =>
      path(
        n
          ? 'M700 1080 C690 760 720 560 660 330 L690 320 C760 520 770 760 800 1080Z'
          : 'M-20 1080 C30 800 40 600 120 380 L146 392 C90 600 90 800 90 1080Z',
        trunk,
      ),
    ) +
    repeat(44, () =>
      circle(r(-20, 790), r(-10, 400), r(40, 84), mix(petal, '#FFFFFF', r(0, 0.55)), 'opacity=".9"'),
    ) +
    repeat(
      50,
      () =>
        `<ellipse transform="translate(${r(0, 768)} ${r(360, 1000)}) rotate(${r(0, 180)})" rx="9" ry="5" fill="${petal}"/>`,
    ),
  terraces: ({ a = '#A9DCEB', b = '#FFF4D2', field = '#8CBF62' }) =>
    sky(a, b) +
    cloud(160, 170, 1) +
    cloud(600, 240, 0.8) +
    repeat(9, (n) => {
      const y = 420 + n * 66;
      return path(
        `M-40 ${y} C160 ${y - 70 + n * 8} 300 ${y + 50} 460 ${y - 10} S720 ${y - 80} 810 ${y - 20} V1080 H-40Z`,
        n % 2 ? mix(field, '#3F7F4A', n * 0.05) : mix(field, '#EAF3B0', 0.35),
      );
    }),
  tavern: ({ wall = '#5A3A30', wood = '#8A5A3C', flame = '#FFC25E' }) =>
    rect(-40, -40, 850, 1110, wall) +
    repeat(5, (n) => rect(n * 190 - 30, -40, 34, 1110, mix(wall, '#2A1820', 0.4))) +
    rect(-40, 330, 850, 26, wood) +
    repeat(4, (n) => {
      const x = n * 220 + 40;
      return `<g transform="translate(${x} 236)"><ellipse rx="86" ry="92" fill="${wood}"/><ellipse rx="66" ry="72" fill="${mix(wood, '#F2C98C', 0.3)}"/><path d="M-60 -30 H60 M-66 4 H66 M-58 36 H58" stroke="${wood}" stroke-width="6"/><circle r="9" fill="#2A1820"/></g>`;
    }) +
    repeat(7, (n) => {
      const [x, y] = [n * 124 + 10, 560 + (n % 2) * 50];
      return (
        circle(x, y - 40, 90, flame, 'opacity=".2"') +
        rect(x - 12, y, 24, 80, '#F6E8CE', 'rx="5"') +
        path(
          `M${x} ${y - 50} C${x + 18} ${y - 20} ${x + 14} ${y - 4} ${x} ${y - 2} C${x - 14} ${y - 4} ${x - 18} ${y - 20} ${x} ${y - 50}Z`,
          flame,
        )
      );
    }),
  screens: ({ a = '#1C1838', glow = ['#5FD6D0', '#F08FD0', '#8C7CF0', '#FFD36E'] }, r) =>
    rect(-40, -40, 850, 1110, a) +
    repeat(7, (n) => {
      const [x, y, w, h] = [
        [20, 290, 560, -30, 600, 200, 440][n],
        [80, 40, 110, 380, 420, 330, 320][n],
        210,
        150,
      ];
      const c = glow[n % 4];
      return (
        circle(x + w / 2, y + h / 2, 190, c, 'opacity=".13"') +
        rect(x, y, w, h, mix(c, a, 0.35), 'rx="12"') +
        repeat(4, (k) => rect(x + 18, y + 22 + k * 30, r(50, 170), 12, '#FFFFFF', 'opacity=".55" rx="6"'))
      );
    }),
  stage: ({ a = '#2B1840', b = '#7E2F4E', beam = '#FFE3A6', curtain = '#9E2F3F' }, r) =>
    sky(a, b) +
    repeat(4, (n) =>
      path(`M${90 + n * 196} -20 L${r(-160, 300) + n * 130} 1080 h220Z`, beam, 'opacity=".17"'),
    ) +
    repeat(2, (side) =>
      repeat(4, (n) =>
        path(
          `M${side ? 790 - n * 40 : -22 + n * 40} -40 q${side ? -70 : 70} 560 0 1120 h${side ? 60 : -60} V-40Z`,
          mix(curtain, '#3A1024', n % 2 ? 0.35 : 0),
        ),
      ),
    ) +
    repeat(4, (n) => circle(90 + n * 196, 16, 30, '#FFF4D4')),
  records: ({ wall = '#E7B76E', sleeves = ['#D6534A', '#2F8F83', '#F5EBDD', '#3E4A7C', '#F08F5C'] }) =>
    rect(-40, -40, 850, 1110, wall) +
    repeat(20, (n) => {
      const [x, y] = [(n % 4) * 200 - 10, Math.floor(n / 4) * 200 + 20];
      return (n + Math.floor(n / 4)) % 2
        ? rect(x, y, 176, 176, sleeves[n % 5]) +
            circle(x + 88, y + 88, 44, mix(sleeves[(n + 2) % 5], '#FFFFFF', 0.2))
        : circle(x + 88, y + 88, 86, '#2A2230') +
            circle(x + 88, y + 88, 60, 'none', 'stroke="#6B5F70" stroke-width="3"') +
            circle(x + 88, y + 88, 30, sleeves[n % 5]);
    }),
};

/** Some are pictures of an evening or a night; the light falls on the people too. */
export const HOUR_OF = {
  stars: 'night',
  rain: 'night',
  city: 'sunset',
  castle: 'sunset',
  lights: 'sunset',
  bunting: 'sunset',
  dunes: 'sunset',
  screens: 'sunset',
  stage: 'sunset',
  tavern: 'sunset',
  train: 'sunset',
};
