// What lies behind the people. Everything is soft, so that the face stays the clearest thing in the picture.
import { mix } from './figure.mjs';

const rect = (x, y, w, h, fill, more = '') =>
  `<rect x="${x}" y="${y}" width="${w}" height="${h}" fill="${fill}" ${more}/>`;
const circle = (x, y, r, fill, more = '') => `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}" ${more}/>`;
const path = (d, fill, more = '') => `<path d="${d}" fill="${fill}" ${more}/>`;

/** The same numbers for the same picture, every time. */
export function dice(seed) {
  let state = seed * 2654435761;
  return (from = 0, to = 1) => {
    state = (Math.imul(state ^ (state >>> 15), 2246822507) + 0x9e3779b9) | 0;
    return from + (((state ^ (state >>> 13)) >>> 0) / 4294967296) * (to - from);
  };
}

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
  cave: ({ rock = '#5F5566', light = '#C9EDE6', water = '#3FA39B' }) =>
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
};

export function scene({ name, seed, ...colors }) {
  return `<g filter="url(#distance)">${SCENES[name](colors, dice(seed))}</g>`;
}
