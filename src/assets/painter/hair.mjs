// Hair grows in locks: each style names the first and the last of a group, and the others lie between them.
import { along, band, darker, dots, lighter, line, mirrored, mix, path, strands, through } from './pen.mjs';

const mirror = (points) => points.map(([x, y]) => [-x, y]);

/** Of which a lock is made. */
const STEPS = 9;

/**
 * One group of locks. `wave` is how far they swing to and fro in so many `turns`, `mess` how far their ends stray, and
 * `shine` the part of their way where light lies across all of them.
 */
function grow(
  {
    from,
    to,
    guides = [from, to],
    count = 14,
    wave = 0,
    turns = 2,
    mess = 6,
    width = 1.5,
    shine = [0.2, 0.42],
    end = 0.62,
    tone = 0,
    tuft = 4,
    bare,
    rope,
  },
  color,
  r,
) {
  // For each step of the way, the places of all locks there.
  const rows = guides[0].map((_, n) =>
    along(
      guides.map((guide) => guide[n]),
      count,
    ),
  );
  const gaps = rows.map((row) =>
    row.slice(1).reduce((sum, [x, y], n) => sum + Math.hypot(x - row[n][0], y - row[n][1]), 0),
  );
  const widest = (Math.max(...gaps) / count) * width;
  const shift = r(0, 6);
  // Towards their ends a few of them come together.
  const isCut = end > 0.9;
  const tufts = [];
  while (tufts.length < count)
    tufts.push(
      ...Array.from({ length: Math.round(r(tuft * 0.65, tuft * 1.35)) }, (_, n, of = tufts.length) => of),
    );
  const middleOf = (n) => {
    const from = tufts.indexOf(tufts[n]);
    return Math.min(count - 1, from + (Math.min(count, tufts.lastIndexOf(tufts[n]) + 1) - from - 1) / 2);
  };
  const locks = Array.from({ length: count }, (_, n) => {
    const at = n / (count - 1);
    const [dx, dy] = [r(-mess, mess), r(-mess, mess)];
    const middle = rows.map((row) => row[Math.round(middleOf(n))]);
    const own = along(
      rows.map((row) => row[n]),
      STEPS + 1,
    );
    const common = along(middle, STEPS + 1);
    return own.map(([ownX, ownY], k) => {
      const t = k / STEPS;
      const pull = isCut ? 0 : Math.max(0, (t - 0.5) * 2) ** 1.6 * 0.86;
      const [x, y] = [ownX + (common[k][0] - ownX) * pull, ownY + (common[k][1] - ownY) * pull];
      const swing = Math.sin(t * turns * Math.PI * 2 + shift + at * 1.8) * wave * Math.min(1, t * 1.6);
      return [x + dx * t * t + swing, y + dy * t * t];
    });
  });
  // The very tips stand free.
  const until = isCut ? STEPS : STEPS - 1;
  const [first, last] = [
    locks[0].slice(0, until + 1),
    locks
      .at(-1)
      .slice(0, until + 1)
      .slice()
      .reverse(),
  ];
  const [tips, roots] = [until, 0].map((k) => locks.map((points) => points[k]));
  const outline = `${through(first)}${through(tips, true)}${through(last, true)}${through(roots.slice().reverse(), true)}Z`;
  const shape = (t) => Math.min(1, 0.4 + t * 2.2) * (1 - Math.max(0, (t - end) / (1 - end)) ** 1.5 * 0.92);
  const drawn = locks.map((points, n) => {
    // The middle of a group bulges into the light.
    const light = Math.sin((n / (count - 1)) * Math.PI) * 0.2 - 0.16 + r(-0.1, 0.1) + tone;
    const shade = light > 0 ? lighter(color, light) : darker(color, -light * 1.4);
    return path(
      band(points, (t) => Math.max(0.6, widest * shape(t))),
      shade,
    );
  });
  const twisted = rope
    ? `<path d="${locks.map((points) => through(points)).join('')}" fill="none" stroke="${lighter(color, 0.34)}" stroke-width="${(widest * 0.86).toFixed(1)}" stroke-dasharray="3 8" opacity=".34"/>`
    : '';
  const fine = locks
    .filter((_, n) => n % 2)
    .map((points) => through(points.filter((_, k) => k % 2 === 0 && k < STEPS - 1)))
    .join('');
  const [begin, stop] = shine;
  const glow = ['', '', ''];
  locks.forEach((points, n) => {
    if (!stop) return;
    const [from, to] = [begin + r(-0.05, 0.04), stop + r(-0.05, 0.07)].map((at) => at * STEPS);
    const part = Array.from({ length: 5 }, (_, k) => {
      const at = from + ((to - from) * k) / 4;
      const [[x, y], [nextX, nextY]] = [points[Math.floor(at)], points[Math.ceil(at)]];
      return [x + (nextX - x) * (at % 1), y + (nextY - y) * (at % 1)];
    });
    glow[n % 3] += band(part, (t) => widest * 0.42 * Math.sin(Math.PI * t) + 0.2);
  });
  return {
    outline,
    drawn: `${bare ? '' : path(outline, darker(color, rope ? 0.5 : 0.14))}${drawn.join('')}${twisted}
      ${line(fine, darker(color, 0.55), 1.3, 'opacity=".3"')}
      ${stop ? glow.map((shapes, n) => path(shapes, lighter(color, 0.62), `opacity="${0.2 + n * 0.11}"`)).join('') : ''}`,
  };
}

/** Small curls that fill some circles. All of one tone are one shape. */
function curls(spots, color, r) {
  const tones = [0.24, 0.1, -0.02, -0.1].map((dark) => ({
    color: dark > 0 ? darker(color, dark) : lighter(color, -dark),
    balls: '',
    shine: '',
    shade: '',
  }));
  const places = spots.flatMap(([x, y, size]) =>
    Array.from({ length: Math.round((size * size) / 82) }, () => {
      const [angle, far] = [r(0, Math.PI * 2), Math.sqrt(r()) * size];
      return [x + Math.cos(angle) * far, y + Math.sin(angle) * far, r(9, 15)];
    }),
  );
  places.forEach(([x, y, size], n) => {
    const turn = r(0, Math.PI * 2);
    const at = (angle, far) =>
      `${(x + Math.cos(turn + angle) * far * size).toFixed(0)} ${(y + Math.sin(turn + angle) * far * size).toFixed(0)}`;
    const arc = (far, long) =>
      `M${at(0, far)}A${(far * size).toFixed(1)} ${(far * size).toFixed(1)} 0 1 1 ${at(long, far)}`;
    const tone = tones[n % 4];
    tone.balls += `M${(x - size).toFixed(0)} ${y.toFixed(0)}a${size.toFixed(0)} ${size.toFixed(0)} 0 1 0 ${(size * 2).toFixed(0)} 0a${size.toFixed(0)} ${size.toFixed(0)} 0 1 0 ${(-size * 2).toFixed(0)} 0z`;
    tone.shine += arc(0.74, 4);
    tone.shade += arc(0.36, 4.4);
  });
  const drawn = tones.map(
    (tone) =>
      `${path(tone.balls, tone.color)}${line(tone.shine, lighter(color, 0.34), 2.6, 'opacity=".42"')}${line(tone.shade, darker(color, 0.5), 2.2, 'opacity=".36"')}`,
  );
  const filled = spots
    .map(([x, y, s]) => `M${x - s} ${y}a${s} ${s} 0 1 0 ${2 * s} 0a${s} ${s} 0 1 0 ${-2 * s} 0Z`)
    .join('');
  return { outline: filled, drawn: path(filled, darker(color, 0.24)) + drawn.join('') };
}

/** Three strands laid over one another, down along the points. */
function braid(points, color, r, size = 25) {
  const steps = along(points, 11);
  const drawn = steps.slice(0, -1).flatMap(([x, y], n) => {
    const [nx, ny] = steps[n + 1];
    const turn = (Math.atan2(ny - y, nx - x) * 180) / Math.PI - 90;
    const wide = size * (1 - n * 0.045);
    return [-1, 1].map((side) => {
      const tone = side < 0 ? darker(color, 0.1 + r(0, 0.08)) : lighter(color, r(0, 0.08));
      return `<g transform="translate(${x.toFixed(1)} ${(y + (side > 0 ? 12 : 0)).toFixed(1)}) rotate(${turn.toFixed(0)}) scale(${side} 1)">
        ${path(`M${-wide * 0.2} ${wide * 0.9} C${wide * 0.2} ${wide * 0.7} ${wide * 0.9} ${wide * 0.1} ${wide * 0.86} ${-wide * 0.5} C${wide * 0.6} ${-wide * 1.1} ${-wide * 0.1} ${-wide * 0.7} ${-wide * 0.34} ${-wide * 0.1}Z`, tone)}
        <path d="M${wide * 0.02} ${wide * 0.5} C${wide * 0.3} ${wide * 0.3} ${wide * 0.6} 0 ${wide * 0.66} ${-wide * 0.5} M${-wide * 0.1} ${wide * 0.2} C${wide * 0.1} ${wide * 0.1} ${wide * 0.34} ${-wide * 0.2} ${wide * 0.4} ${-wide * 0.66}" fill="none" stroke="${lighter(color, 0.45)}" stroke-width="1.8" opacity=".4"/></g>`;
    });
  });
  const [x, y] = steps.at(-1);
  return {
    outline: `${band(steps, () => size * 1.7)}`,
    drawn: `${drawn.join('')}${path(`M${x - 12} ${y} C${x - 16} ${y + 26} ${x - 6} ${y + 46} ${x} ${y + 58} C${x + 8} ${y + 44} ${x + 16} ${y + 24} ${x + 12} ${y}Z`, color)}<rect x="${x - 13}" y="${y - 8}" width="26" height="13" rx="5" fill="#C9503F"/>`,
  };
}

/** Hair that falls to both sides of a parting, down to `low`. */
function falling({ at = 0, low = 820, flare = 0, close = 0, hug = 0, ...more } = {}) {
  const far = Math.max(0, low - 400);
  const out = [
    [0, 203],
    [56, 210],
    [108, 246],
    [138 + hug, 330],
    [146 + flare * 0.3, 400 + far * 0.3],
    [150 + flare * 0.8, 400 + far * 0.68],
    [136 + flare, low],
  ];
  const inner = [
    [0, 292],
    [38, 312],
    [82, 348],
    [103 - close, 406],
    [104 - close, 400 + far * 0.3],
    [110 + flare * 0.2 - close, 400 + far * 0.68],
    [112 + flare * 0.4 - close, low - 14],
  ];
  return [1, -1].map((side) => {
    const placed = ([x, y], n) => [n === 0 ? at : n === 1 ? x * side + at * 0.4 : x * side, y];
    return { from: out.map(placed), to: inner.map(placed), count: 13, parting: at, ...more };
  });
}

/** Cut in one line. */
const BLUNT = { end: 0.97, mess: 3 };

/** What hangs behind the neck. */
const behind = (low, wide = 146, more = {}) => ({
  from: [
    [-10, 212],
    [-122, 262],
    [-wide, 400],
    [-wide - 2, 400 + (low - 400) * 0.5],
    [-wide + 8, low],
  ],
  to: [
    [10, 212],
    [122, 262],
    [wide, 400],
    [wide + 2, 400 + (low - 400) * 0.5],
    [wide - 8, low],
  ],
  count: 20,
  shine: [0, 0],
  ...more,
});

/** Cut straight over the brows, or swept to one side. */
const fringe = ({ low = 402, wide = 100, at = 0, sweep = 0, ...more } = {}) => ({
  from: [
    [at - 12, 210],
    [-84 + sweep * 0.3, 236],
    [-112 + sweep * 0.5, 316],
    [-wide - 2 + sweep, low],
  ],
  to: [
    [at + 12, 210],
    [84 + sweep * 0.3, 236],
    [112 + sweep * 0.5, 316],
    [wide + 2 + sweep * 0.2, low],
  ],
  count: 15,
  mess: 7,
  width: 1.7,
  shine: [0.42, 0.66],
  end: 0.7,
  ...more,
});

/** Combed back from the forehead to the crown. */
function back({ top = 206, high = 304, low = 438, slim = 0, crown = 22, ...more } = {}) {
  const half = [
    [
      [-112, low],
      [slim - 132, 352],
      [slim - 104, 246 + slim],
      [-crown, top + crown * 0.12],
    ],
    [
      [-104, 362],
      [slim - 112, 300 + slim],
      [-78, 238 + slim],
      [-crown * 0.66, top + crown * 0.06],
    ],
    [
      [-66, high + 12],
      [-66, 262],
      [-44, 228],
      [-crown * 0.33, top + crown * 0.02],
    ],
  ];
  const middle = [
    [0, high],
    [0, high - 38],
    [0, top + 24],
    [0, top],
  ];
  return [
    {
      guides: [...half, middle, ...half.map(mirror).slice().reverse()],
      count: 27,
      mess: 2,
      shine: [0.28, 0.56],
      end: 0.86,
      width: 1.7,
      ...more,
    },
  ];
}

/** Short hair with a parting: the larger side lies over the forehead. */
function short({ at = -48, top = 204, high = 326, low = 420, lift = 0, ...more } = {}) {
  return [
    {
      from: [
        [at, 240],
        [at - 40, 232],
        [-124, 300],
        [-119, low],
      ],
      to: [
        [at - 4, 304],
        [-84, 322],
        [-102, 352],
        [-112, low - 6],
      ],
      count: 8,
      ...more,
    },
    {
      from: [
        [at, 238],
        [4, top - lift],
        [98, 226 - lift * 0.4],
        [127, 318],
        [119, low],
      ],
      to: [
        [at - 6, 306],
        [0, high - lift * 0.5],
        [56, high + 4],
        [99, 352],
        [112, low - 6],
      ],
      count: 15,
      mess: 5,
      shine: [0.24, 0.5],
      ...more,
    },
  ];
}

/** A knot of hair around this point. */
const knot = (x, y, size) => ({
  from: [
    [x - size, y + size * 0.3],
    [x - size * 0.8, y - size * 0.7],
    [x, y - size],
    [x + size * 0.8, y - size * 0.7],
    [x + size, y + size * 0.3],
  ],
  to: [
    [x - size * 0.8, y + size * 0.6],
    [x - size * 0.3, y + size * 0.4],
    [x, y + size * 0.55],
    [x + size * 0.3, y + size * 0.4],
    [x + size * 0.8, y + size * 0.6],
  ],
  count: 9,
  mess: 1,
  end: 0.95,
  width: 1.9,
  shine: [0.25, 0.55],
});

/** Hair of a few millimetres on all of the skull; in `rows`, braided close to it. */
function stubble(color, { shaven, rows = 0 }, r) {
  const outline =
    'M-114 420C-122 330 -108 252 0 247C108 252 122 330 114 420C108 414 104 396 102 376C96 336 76 308 44 303C20 299 -20 299 -44 303C-76 308 -96 336 -102 376C-104 396 -108 414 -114 420Z';
  const dot = Array.from({ length: 240 }, () => {
    const [angle, far] = [r(-Math.PI, 0), r(0.66, 1)];
    return `M${(Math.cos(angle) * 112 * far).toFixed(0)} ${(372 + Math.sin(angle) * 122 * far).toFixed(0)}v3`;
  }).join('');
  const braided = Array.from({ length: rows }, (_, n) => {
    const t = (n - (rows - 1) / 2) / ((rows - 1) / 2);
    const d = `M${(t * 104).toFixed(0)} ${(306 + t * t * 92).toFixed(0)}C${(t * 104).toFixed(0)} ${(270 + t * t * 50).toFixed(0)} ${(t * 70).toFixed(0)} 248 ${(t * 46).toFixed(0)} 244`;
    return line(d, darker(color, 0.2), 17) + line(d, lighter(color, 0.26), 12, 'stroke-dasharray="5 6"');
  }).join('');
  return {
    outline,
    drawn: `<clipPath id="skull"><path d="${outline}"/></clipPath>${path(outline, color, `opacity="${rows ? 0.9 : 0.62 * shaven + 0.1}"`)}<g clip-path="url(#skull)">${line(dot, darker(color, 0.4), 2.6, 'opacity=".5"')}${braided}</g>`,
  };
}

/** A lock of another colour, from the parting on. */
const streak = (color, r) =>
  grow(
    {
      from: dots('-34 212, -88 250, -122 330, -126 450'),
      to: dots('-20 230, -56 284, -92 350, -108 440'),
      count: 6,
      mess: 3,
      width: 1.9,
      end: 0.8,
    },
    color,
    r,
  );

/** Single locks before the ears. */
const loose = (low = 530) =>
  [1, -1].map((side) => ({
    from: [
      [104, 352],
      [122, 420],
      [116, low],
    ].map(([x, y]) => [x * side, y]),
    to: [
      [96, 356],
      [109, 424],
      [112, low - 20],
    ].map(([x, y]) => [x * side, y]),
    count: 3,
    shine: [0, 0],
  }));

const HEAD = [
  [-114, 372, 26],
  [114, 372, 26],
  [-112, 318, 44],
  [112, 318, 44],
  [-86, 252, 52],
  [-30, 224, 54],
  [32, 222, 54],
  [88, 254, 52],
  [0, 270, 36],
  [-58, 292, 34],
  [58, 292, 34],
];

/** `behind` lies behind the neck, `front` before the face. `curls` and `braids` are drawn in their own way. */
const STYLES = {
  long: (a) => ({ behind: [behind(850)], front: falling({ at: a }) }),
  wavy: (a) => ({
    behind: [behind(800, 160, { wave: 20, turns: 2.4 })],
    front: falling({ at: a, low: 790, flare: 18, wave: 19, turns: 2.4, mess: 12 }),
  }),
  bob: (a) => ({
    behind: [behind(604, 138, BLUNT)],
    front: falling({ at: a, low: 606, flare: -6, hug: 6, ...BLUNT }),
  }),
  lob: (a) => ({
    behind: [behind(690, 146, BLUNT)],
    front: falling({ at: a, low: 700, flare: 6, wave: 3, ...BLUNT }),
  }),
  chin: (a) => ({
    behind: [behind(580, 134)],
    front: falling({ at: a, low: 590, flare: -4, wave: 4, mess: 9 }),
  }),
  shag: (a) => ({
    behind: [behind(640, 160, { mess: 16 })],
    front: [
      ...falling({ at: a, low: 640, flare: 34, wave: 7, mess: 18 }),
      fringe({ low: 392, mess: 14, count: 11 }),
    ],
  }),
  curled: (a) => ({
    behind: [behind(640, 160, { wave: 22, turns: 2.6 })],
    front: falling({ at: a, low: 640, flare: 26, wave: 22, turns: 2.6, mess: 12, hug: 8 }),
  }),
  fringe: () => ({ behind: [behind(850)], front: [...falling({ low: 830 }), fringe()] }),
  page: () => ({
    behind: [behind(600, 138, BLUNT)],
    front: [...falling({ low: 602, flare: -8, hug: 8, ...BLUNT }), fringe()],
  }),
  aside: () => ({
    behind: [behind(600, 132)],
    front: [
      {
        from: dots('-50 216, -110 258, -134 350, -124 450, -118 540'),
        to: dots('-52 300, -84 334, -102 390, -108 450, -114 530'),
        count: 7,
      },
      {
        from: dots('-50 214, 64 202, 138 300, 150 480, 186 660, 160 860'),
        to: dots('-52 298, 20 322, 98 388, 106 520, 104 680, 128 850'),
        tuft: 9,
        count: 18,
        wave: 8,
      },
    ],
  }),
  bun: () => ({ behind: [knot(6, 190, 58)], front: [...back(), ...loose()] }),
  updo: () => ({ behind: [knot(0, 214, 92)], front: [...back({ high: 306 }), ...loose(490)] }),
  ponytail: () => ({
    behind: [
      {
        from: dots('20 206, 130 160, 206 290, 204 470, 176 640'),
        to: dots('10 250, 84 240, 136 330, 140 480, 168 630'),
        tuft: 40,
        count: 13,
        wave: 5,
      },
    ],
    front: [...back(), ...loose()],
  }),
  twintails: () => ({
    behind: [1, -1].map((side) => ({
      from: dots('90 250, 196 226, 238 400, 222 600, 190 780').map(([x, y]) => [x * side, y]),
      to: dots('96 310, 140 320, 150 440, 156 620, 180 770').map(([x, y]) => [x * side, y]),
      tuft: 40,
      count: 12,
      wave: 7,
    })),
    front: [...back(), fringe({ count: 12, mess: 10 })],
  }),
  braid: (a) => ({
    behind: [behind(560, 128)],
    front: falling({ at: a, low: 520, flare: -22 }),
    braids: [dots('112 520, 134 600, 140 700, 128 800')],
  }),
  braids: (a) => ({
    behind: [behind(540, 126)],
    front: falling({ at: a, low: 510, flare: -24 }),
    braids: [1, -1].map((side) => dots('112 510, 136 600, 140 700, 126 790').map(([x, y]) => [x * side, y])),
  }),
  wreath: () => ({
    behind: [behind(520, 124)],
    front: back(),
    braids: [
      Array.from({ length: 9 }, (_, n) => [
        Math.cos(Math.PI * (1.06 + n * 0.11)) * 122,
        340 + Math.sin(Math.PI * (1.06 + n * 0.11)) * 122,
      ]),
    ],
    isWreath: true,
  }),
  pixie: () => ({
    behind: [behind(470, 126)],
    front: [...short({ at: -60, high: 356, low: 446, mess: 9 }), ...loose(480).slice(0, 1)],
  }),
  swept: () => ({
    behind: [behind(460, 126)],
    front: short({ at: -66, top: 196, high: 376, low: 452, mess: 8 }),
  }),
  short: () => ({ behind: [behind(430, 118)], front: short({ high: 328 }) }),
  part: () => ({ behind: [behind(430, 118)], front: short({ at: -58, high: 342, top: 198, mess: 3 }) }),
  quiff: () => ({
    behind: [behind(430, 116)],
    front: short({ at: -70, top: 158, lift: 8, high: 318, low: 402, wave: 3 }),
  }),
  tousled: () => ({
    behind: [behind(446, 124, { mess: 14 })],
    front: [
      ...short({ at: 30, top: 200, high: 340, low: 430, mess: 12 }).map(({ from, to, ...group }) => ({
        ...group,
        from: mirror(from),
        to: mirror(to),
      })),
      fringe({ low: 378, wide: 84, count: 15, mess: 13, tuft: 3, at: 6, sweep: -10 }),
    ],
  }),
  crew: () => ({
    front: back({
      top: 226,
      high: 304,
      low: 404,
      slim: 12,
      crown: 70,
      count: 33,
      mess: 5,
      shine: [0.4, 0.66],
    }),
  }),
  mohawk: () => ({
    front: [
      {
        from: dots('-30 330, -46 250, -58 150, -66 60'),
        to: dots('30 330, 46 250, 58 150, 66 60'),
        count: 17,
        mess: 12,
        width: 1.8,
        end: 0.7,
        shine: [0.3, 0.6],
      },
    ],
    shiny: true,
  }),
  back: () => ({ behind: [behind(480, 124)], front: back({ top: 198, crown: 60 }) }),
  knot: () => ({ behind: [knot(0, 190, 44)], front: back() }),
  tied: () => ({
    behind: [
      {
        from: dots('60 420, 150 520, 166 640, 140 760'),
        to: dots('60 520, 92 580, 104 660, 132 750'),
        tuft: 40,
        count: 9,
        wave: 4,
      },
    ],
    front: [...back(), ...loose(470)],
  }),
  thin: () => ({
    front: [1, -1].map((side) => ({
      from: dots('96 316, 126 338, 134 390, 117 450').map(([x, y]) => [x * side, y]),
      to: dots('100 340, 107 360, 110 400, 111 440').map(([x, y]) => [x * side, y]),
      count: 8,
      shine: [0, 0],
    })),
    shiny: true,
  }),
  shortlocs: () => STYLES.locs(0, 520, 470),
  locs: (_, low = 740, front = 720) => {
    const ropes = { rope: true, end: 0.95, mess: 9, shine: [0, 0] };
    return {
      behind: [behind(low, 158, { ...ropes, count: 15, width: 0.92 })],
      front: [
        ...back(),
        ...falling({ low: front, flare: 16 }).map((group) => ({
          ...group,
          ...ropes,
          count: 6,
          width: 0.86,
          parting: undefined,
        })),
      ],
    };
  },
  curly: () => ({ curls: HEAD }),
  afro: () => ({
    far: [
      [-120, 300, 62],
      [-118, 384, 44],
      [-78, 224, 70],
      [0, 196, 74],
      [78, 224, 70],
      [120, 300, 62],
      [118, 384, 44],
    ],
    curls: HEAD,
  }),
  cloud: () => ({
    far: [
      [-150, 330, 76],
      [-140, 430, 70],
      [-112, 510, 56],
      [-118, 240, 84],
      [-50, 190, 88],
      [40, 182, 90],
      [114, 236, 86],
      [152, 330, 78],
      [140, 430, 72],
      [112, 512, 56],
    ],
    curls: HEAD,
  }),
  ringlets: () => ({
    far: [
      [-140, 340, 60],
      [-150, 440, 58],
      [-152, 540, 54],
      [-150, 640, 50],
      [-110, 250, 70],
      [0, 210, 70],
      [110, 250, 70],
      [140, 340, 60],
      [150, 440, 58],
      [152, 540, 54],
      [150, 640, 50],
    ],
    curls: HEAD,
  }),
  bald: () => ({ shiny: true }),
  /** Cut by a machine: one sees the skin through it. */
  buzz: () => ({ shaven: 1 }),
  cornrows: () => ({
    shaven: 0.7,
    rows: 9,
    behind: [
      {
        from: dots('-106 390, -126 480, -128 590, -112 700'),
        to: dots('106 390, 126 480, 128 590, 112 700'),
        rope: true,
        end: 0.95,
        mess: 6,
        shine: [0, 0],
        count: 13,
        width: 0.92,
      },
    ],
  }),
  bowl: () => ({
    behind: [behind(452, 126, BLUNT)],
    front: [...falling({ low: 448, flare: -16, hug: 8, ...BLUNT }), fringe({ low: 404, wide: 106 })],
  }),
  /** Down to the collar, as men wear it. */
  collar: () => ({
    behind: [behind(684, 124, { mess: 14, wave: 5 })],
    front: [
      ...short({ at: -60, high: 330, low: 430, mess: 10 }),
      fringe({ low: 350, wide: 84, count: 13, mess: 13, tuft: 3 }),
    ],
  }),
  mullet: () => ({
    behind: [behind(760, 132, { mess: 14, wave: 5 })],
    front: [
      ...short({ at: -60, high: 350, low: 446, mess: 10 }),
      fringe({ low: 380, wide: 84, count: 13, mess: 13, tuft: 3 }),
    ],
  }),
  /** One side is shaven, and all falls to the other. */
  sidecut: () => ({
    shaven: 0.8,
    front: [
      {
        from: dots('-74 268, 40 178, 136 290, 150 450, 172 600, 150 720'),
        to: dots('-66 296, 20 318, 98 388, 106 500, 108 600, 126 710'),
        tuft: 9,
        count: 18,
        wave: 8,
      },
    ],
  }),
  spacebuns: () => ({
    behind: [knot(-96, 214, 54), knot(96, 214, 54)],
    front: [...back(), fringe({ count: 12, mess: 10, low: 392 })],
  }),
  halfup: (a) => ({
    behind: [knot(6, 186, 46), behind(800)],
    front: [...falling({ at: a, low: 800 }), ...back({ low: 400 })],
  }),
  topknot: () => ({ behind: [knot(0, 172, 40), behind(850, 140)], front: [...back(), ...loose(640)] }),
};

export const HAIR_STYLES = Object.keys(STYLES);

/** What covers the hair. */
const COVERS = {
  // Tied under the chin.
  kerchief: (c) => ({
    back: path(
      'M0 192C150 192 166 320 158 440C154 520 130 600 70 640H-70C-130 600 -154 520 -158 440C-166 320 -150 192 0 192Z',
      darker(c, 0.24),
    ),
    front:
      'M0 192C146 192 164 320 154 430C148 520 104 590 44 628C20 640 -20 640 -44 628C-104 590 -148 520 -154 430C-164 320 -146 192 0 192Z M0 300C-62 300 -98 340 -106 420C-106 500 -86 566 -36 600C-12 614 12 614 36 600C86 566 106 500 106 420C98 340 62 300 0 300Z',
    over: () => `${path('M-26 612C-70 640 -96 700 -84 742C-50 728 -16 690 -4 642Z', darker(c, 0.1))}${path('M26 612C76 634 108 690 102 730C62 722 20 690 4 642Z', c)}<ellipse cy="626" rx="25" ry="21" fill="${lighter(c, 0.16)}"/>
      ${strands(['M-132 330C-110 250 -50 222 10 220', 'M136 440C130 520 96 576 50 606', 'M-136 440C-130 520 -96 576 -50 606'], darker(c, 0.4), 5, 0.35)}${line('M-104 392C-96 336 -60 308 0 308C60 308 96 336 104 392', mix(c, '#FFFFFF', 0.6), 6, 'opacity=".8"')}`,
  }),
  // Only the eyes are seen: of women in the desert, and of those who come by night.
  niqab: (c) => ({
    back: path(
      'M0 186C160 186 172 330 168 450C176 600 250 660 262 760L-262 760C-250 660 -176 600 -168 450C-172 330 -160 186 0 186Z',
      darker(c, 0.22),
    ),
    front:
      'M0 192C146 192 162 320 154 440C150 540 140 640 120 740H-120C-140 640 -150 540 -154 440C-162 320 -146 192 0 192Z M0 392C-60 390 -100 402 -106 424C-108 448 -104 470 -92 482C-50 492 50 492 92 482C104 470 108 448 106 424C100 402 60 390 0 392Z',
    over: () =>
      strands(
        [
          'M-100 520C-40 540 40 540 100 520',
          'M-120 600C-40 630 60 630 124 590',
          'M-60 500C-70 580 -76 660 -80 730',
          'M60 500C70 580 76 660 80 730',
          'M-130 330C-110 250 -50 222 10 220',
        ],
        lighter(c, 0.3),
        5,
        0.3,
      ),
  }),
  ninja: (c) => ({
    back: path(
      'M0 188C146 188 158 320 152 440C148 540 130 620 90 690H-90C-130 620 -148 540 -152 440C-158 320 -146 188 0 188Z',
      darker(c, 0.3),
    ),
    front:
      'M0 196C134 196 146 320 138 430C134 530 118 620 84 690C40 706 -40 706 -84 690C-118 620 -134 530 -138 430C-146 320 -134 196 0 196Z M0 398C-60 396 -96 404 -104 424C-106 448 -102 466 -92 476C-50 486 50 486 92 476C102 466 106 448 104 424C96 404 60 396 0 398Z',
    over: () =>
      `${strands(['M-116 520C-40 550 40 550 116 510', 'M-112 566C-40 600 50 596 110 556', 'M-98 616C-30 646 40 642 96 608', 'M-128 350C-60 318 60 318 128 350'], lighter(c, 0.34), 6, 0.4)}${path('M-126 372C-60 340 60 340 126 372L124 396C60 372 -60 372 -124 396Z', '#8E98A8')}`,
  }),
  // Of a hoodie or a cloak.
  hood: (c) => ({
    back: path(
      'M0 176C150 176 176 330 168 470C164 590 140 660 100 716H-100C-140 660 -164 590 -168 470C-176 330 -150 176 0 176Z',
      darker(c, 0.5),
    ),
    front:
      'M0 146C178 146 210 320 196 470C190 600 164 690 104 752H-104C-164 690 -190 600 -196 470C-210 320 -178 146 0 146Z M0 322C-70 322 -102 362 -106 430C-108 520 -106 620 -92 752H92C106 620 108 520 106 430C102 362 70 322 0 322Z',
    over: () =>
      `<path fill="${darker(c, 0.5)}" fill-rule="evenodd" d="M0 226C-110 226 -148 320 -146 440C-144 570 -132 660 -98 752H98C132 660 144 570 146 440C148 320 110 226 0 226ZM0 322C-70 322 -102 362 -106 430C-108 520 -106 620 -92 752H92C106 620 108 520 106 430C102 362 70 322 0 322Z"/>${line('M-98 748C-132 660 -144 570 -146 440C-148 320 -110 226 0 226C110 226 148 320 146 440C144 570 132 660 98 748', lighter(c, 0.25), 7)}${strands(['M-150 250C-120 200 -60 176 0 172', 'M176 360C182 440 178 520 164 590'], darker(c, 0.35), 5, 0.4)}`,
  }),
  // Of a nun.
  wimple: (c) => ({
    back: path(
      'M0 186C160 186 176 330 172 450C178 600 236 680 246 800L-246 800C-236 680 -178 600 -172 450C-176 330 -160 186 0 186Z',
      darker(c, 0.1),
    ),
    front:
      'M-140 500C-172 320 -140 190 0 188C140 190 172 320 140 500C140 400 124 336 96 306C50 284 -50 284 -96 306C-124 336 -140 400 -140 500Z',
    over: () =>
      `<path fill="#FBFAF6" fill-rule="evenodd" d="M0 276C80 276 124 320 128 420C130 540 150 640 130 704C60 744 -60 744 -130 704C-150 640 -130 540 -128 420C-124 320 -80 276 0 276ZM0 318C-60 318 -96 350 -100 420C-102 500 -84 560 0 598C84 560 102 500 100 420C96 350 60 318 0 318Z"/>${mirrored(path('M126 340C176 450 150 560 186 660C206 730 200 800 190 840C140 760 120 640 130 540Z', c))}${strands(['M-100 620C-40 680 40 680 100 620', 'M-120 664C-40 724 40 724 120 664'], '#B9B4C4', 5, 0.6)}${line('M0 716V800M-22 744H22', '#D8B65A', 8)}`,
  }),
  hijab: (c) => ({
    back: path(
      'M0 186 C160 186 172 330 168 450 C176 600 250 660 262 760 L-262 760 C-250 660 -176 600 -168 450 C-172 330 -160 186 0 186Z',
      darker(c, 0.22),
    ),
    front:
      'M0 192 C146 192 162 320 154 440 C150 540 120 600 60 640 C30 656 -30 656 -60 640 C-120 600 -150 540 -154 440 C-162 320 -146 192 0 192Z M0 290 C-70 290 -100 350 -101 420 C-102 500 -84 556 0 596 C84 556 102 500 101 420 C100 350 70 290 0 290Z',
    over: () => `${path('M-118 560 C-60 640 60 640 118 560 C190 640 220 700 236 772 C120 840 -120 840 -236 772 C-220 700 -190 640 -118 560Z', c)}
      ${strands(['M-110 590 C-50 680 80 690 160 650', 'M-150 640 C-60 740 90 740 190 700', 'M-180 700 C-60 790 110 790 214 748', 'M112 578 C60 640 20 660 -30 668'], darker(c, 0.4), 5, 0.35)}
      ${strands(['M-124 330 C-110 240 -40 212 20 214', 'M-136 420 C-138 340 -110 280 -80 260'], lighter(c, 0.4), 6, 0.35)}`,
  }),
  shawl: (c) => ({
    back: path(
      'M0 190 C158 190 170 330 166 450 C176 620 236 690 244 800 L-244 800 C-236 690 -176 620 -166 450 C-170 330 -158 190 0 190Z',
      darker(c, 0.2),
    ),
    front:
      'M-140 470 C-172 320 -140 190 0 188 C140 190 172 320 140 470 C136 400 120 340 92 314 C50 286 -50 286 -92 314 C-120 340 -136 400 -140 470Z',
    over: () => `${mirrored(path('M112 350 C176 450 140 560 176 660 C200 730 190 780 176 830 C130 760 110 640 116 560 C126 480 118 410 112 350Z', c))}
      ${mirrored(line('M96 322 C118 350 128 410 124 480 C120 560 126 650 160 760', mix(c, '#E0B45C', 0.7), 5, 'opacity=".8"'))}
      ${strands(['M-120 300 C-90 234 -30 214 30 212', 'M150 420 C150 520 176 620 186 720'], lighter(c, 0.5), 6, 0.35)}`,
  }),
  keffiyeh: (c) => ({
    back: path(
      'M0 192 C156 192 166 330 164 450 C180 600 226 660 232 780 L-232 780 C-226 660 -180 600 -164 450 C-166 330 -156 192 0 192Z',
      darker(c, 0.14),
    ),
    front:
      'M-136 460 C-170 320 -140 196 0 194 C140 196 170 320 136 460 C132 400 122 350 98 330 C50 316 -50 316 -98 330 C-122 350 -132 400 -136 460Z',
    over: () => `${mirrored(path('M110 360 C166 460 140 560 170 650 C190 720 180 760 168 790 C124 730 108 640 114 560 C122 480 116 410 110 360Z', c))}
      <g opacity=".75">${[250, 274].map((y) => line(`M-142 ${y + 60} C-90 ${y} 90 ${y} 142 ${y + 60}`, '#231A20', 13)).join('')}</g>
      <g opacity=".62">${mirrored([...Array(9).keys()].map((n) => line(`M${126 + (n > 3 ? (n - 3) * 6 : 0)} ${430 + n * 40} l22 14 m-22 6 l22 -14`, '#B93338', 4)).join(''))}
      ${[...Array(7).keys()].map((n) => line(`M${-84 + n * 26} ${236 - Math.abs(n - 3) * -6} l14 12 m-14 0 l14 -12`, '#B93338', 4)).join('')}</g>`,
  }),
};

/** What lies behind the neck, and what lies before the face with the outline that throws its shadow. */
export function hair({ style, hair: color, features = [], cover, coverColor, detail = 0, streak: other }, r) {
  if (cover) {
    const { back: hanging, front, over } = COVERS[cover](coverColor);
    const cloth = `${path(front, coverColor, 'fill-rule="evenodd"')}<g clip-path="url(#cover)"><g filter="url(#drape)">${path('M70 190C170 230 180 420 160 560L90 600C130 480 120 330 70 190Z', '#1C0E2C', 'opacity=".3"')}${path('M-110 250C-80 210 -30 200 10 200C-40 240 -90 300 -110 380Z', '#FFF6E6', 'opacity=".3"')}</g></g>`;
    return {
      back: hanging,
      front: `<clipPath id="cover"><path d="${front}" clip-rule="evenodd"/></clipPath>${cloth}${over()}`,
      shadow: front,
    };
  }
  const parting = ((features[1] ?? 0.5) - 0.5) * 70;
  const { behind: far = [], front = [], braids = [], ...more } = STYLES[style](parting);
  const dark = darker(color, 0.24);
  const finer = ({ count = 14, ...group }) => ({ ...group, count: Math.round(count * (1 + detail * 0.7)) });
  const hanging = [
    ...(more.far ? [curls(more.far, darker(color, 0.08), r)] : []),
    ...far.map((group) => grow(finer(group), dark, r)),
  ];
  const near = [
    ...(more.shaven ? [stubble(color, more, r)] : []),
    ...front.map((group) => grow(finer(group), color, r)),
    ...(more.curls ? [curls(more.curls, color, r)] : []),
    ...braids.map((points) => braid(points, color, r, more.isWreath ? 17 : 25)),
    ...(other && style !== 'bald' ? [streak(other, r)] : []),
  ];
  const seam = front.find((group) => group.parting !== undefined)?.parting;
  const drawn = (parts) => parts.map((part) => part.drawn).join('');
  return {
    back: drawn(hanging),
    front:
      drawn(near) +
      (seam === undefined
        ? ''
        : `<g filter="url(#blend)">${line(`M${seam} 210C${seam + 4} 236 ${seam - 3} 262 ${seam} 290`, darker(color, 0.5), 7, 'opacity=".45"')}</g>`) +
      (more.shiny
        ? '<ellipse transform="translate(-44 306) rotate(-32)" rx="30" ry="13" fill="#fff" opacity=".3" filter="url(#blend)"/>'
        : ''),
    shadow: near.map(({ outline }) => outline).join(''),
  };
}
