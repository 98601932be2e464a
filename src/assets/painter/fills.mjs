// What fills the air and the ground around somebody: bees, poppies, bunting, smoke, huge waves.
import { lit } from './light.mjs';
import { darker, lighter, mix, repeat } from './pen.mjs';
import {
  bulb,
  circle,
  crowd,
  flower,
  halo,
  inHour,
  isDark,
  lantern,
  n1,
  oval,
  pine,
  pick,
  rect,
  shape,
  stroke,
} from './scenery.mjs';

/** Random places that hide no face. */
function spots(r, { left, right, top, low, faces }, count, [from, to] = [0, 1]) {
  const isFree = ([x, y]) => faces.every(([fx, fy, size]) => Math.hypot(x - fx, (y - fy) * 0.8) > size);
  return Array.from({ length: count }, () => {
    const any = () => [r(left + 14, right - 14), r(top + (low - top) * from, top + (low - top) * to)];
    return [any(), any(), any()].find(isFree);
  }).filter(Boolean);
}
const at = ([x, y], size, turn, drawn) =>
  `<g transform="translate(${n1(x)} ${n1(y)}) rotate(${n1(turn)}) scale(${size.toFixed(2)})">${drawn}</g>`;
/** Small ones behind somebody, and a few large ones before them. */
const swarm =
  (draw, many, few, size = 1) =>
  (r, h, f) => ({
    behind: spots(r, f, many, [0, 0.85])
      .map((place) => at(place, r(0.6, 1) * size * f.unit, r(-30, 30), draw(r, h)))
      .join(''),
    before: spots(r, { ...f, faces: f.faces.map(([x, y, wide]) => [x, y, wide * 1.12]) }, few, [0.1, 0.95])
      .map((place) => at(place, r(1.3, 1.8) * size * f.unit, r(-30, 30), draw(r, h)))
      .join(''),
  });

const bee = () =>
  `${oval(-6, -17, 9, 15, '#F4FAFF', 'opacity=".85" transform="rotate(-24)"')}${oval(9, -16, 9, 14, '#F4FAFF', 'opacity=".85" transform="rotate(20)"')}${oval(0, 0, 21, 13, '#F2B632')}${stroke('M-7 -11V11M3 -12V12M12 -9V9', '#2E2226', 5)}${circle(-17, -2, 7, '#2E2226')}`;
const butterfly = (r) => {
  const c = pick(r, ['#E8803C', '#5E9AD8', '#F2C23E', '#D86A9A', '#FBF6EA']);
  return `${shape('M0 0C-10 -34 -46 -40 -44 -14C-43 2 -18 6 0 2C-20 8 -34 22 -24 32C-12 40 -2 16 0 4Z', c)}${shape('M0 0C10 -34 46 -40 44 -14C43 2 18 6 0 2C20 8 34 22 24 32C12 40 2 16 0 4Z', darker(c, 0.12))}${stroke('M0 -12V16M0 -12l-8 -12M0 -12l8 -12', '#33262C', 4)}`;
};
const gull = (r, h) =>
  stroke('M-34 -8Q-16 -22 0 0Q16 -22 34 -8', mix('#FFFFFF', h.shadow, h.dark), 9) +
  stroke('M-34 -8Q-26 -15 -20 -14M34 -8Q26 -15 20 -14', '#4A4E5A', 6);
const jelly = (r) => {
  const c = pick(r, ['#F4B8D8', '#C4B8F4', '#B8E0F4']);
  return `<g opacity=".82">${stroke('M-20 6C-28 30 -14 44 -22 72M-6 8C-12 34 2 50 -6 82M8 8C4 34 16 48 10 80M22 6C18 28 28 42 22 70', lighter(c, 0.3), 5)}${shape('M-34 10C-38 -44 38 -44 34 10C20 2 10 16 0 8C-10 16 -20 2 -34 10Z', c)}${oval(-10, -14, 9, 13, '#FFFFFF', 'opacity=".5"')}</g>`;
};
const note = (r) =>
  pick(r, [
    `${oval(-8, 16, 11, 8, '#FFFDF6')}${stroke('M2 15V-24C8 -14 20 -14 18 0', '#FFFDF6', 5)}`,
    `${oval(-16, 16, 10, 8, '#FFFDF6')}${oval(16, 10, 10, 8, '#FFFDF6')}${stroke('M-7 15V-20L25 -26V9', '#FFFDF6', 6)}`,
  ]);

/** Flowers among which somebody stands: small ones far away, and large ones at the lower edge. */
const flowersOf = (draw) => (r, h, f) => {
  const many = (count, from, to, size) =>
    Array.from({ length: count }, (_, n) => {
      const t = n / count;
      const y = f.top + (f.low - f.top) * (from + (to - from) * t);
      return draw(r, r(f.left - 10, f.right + 10), y, (0.4 + t) * size * f.unit, inHour(h));
    }).join('');
  return { behind: many(110, 0.6, 1, 1), before: many(16, 0.93, 1.02, 1.6) };
};
const poppy = (r, x, y, s, c) =>
  at(
    [x, y],
    s,
    0,
    `${stroke(`M0 10Q${n1(r(-8, 8))} 40 0 70`, c('#5E8A4E'), 5)}${circle(-9, 0, 14, c('#D8342E'))}${circle(10, 2, 14, c('#E8483A'))}${circle(0, -7, 14, c('#E23E34'))}${circle(0, 2, 6, '#2A1E26')}`,
  );
const bloom = (colors) => (r, x, y, s, c) =>
  at([x, y], s, 0, stroke('M0 10V60', c('#5E8A4E'), 5)) + flower(x, y, s, c(pick(r, colors)));

/** A line that hangs from edge to edge, with something at each point of it. */
const strung =
  (draw, rows = 2, count = 13) =>
  (r, h, f) => ({
    behind: Array.from({ length: rows }, (_, row) => {
      const high = f.top + (row ? 46 : 16) * f.unit;
      const deep = (row ? 74 : 50) * f.unit;
      const [from, to] = [f.left - 20, f.right + 20];
      const point = (t) => [from + (to - from) * t, high + deep * 4 * t * (1 - t) * (row ? 0.9 : 1)];
      const rope = `M${from} ${n1(high)}Q${(from + to) / 2} ${n1(high + deep * 2 * (row ? 0.9 : 1))} ${to} ${n1(high)}`;
      return (
        stroke(rope, '#4A342C', 3) +
        Array.from({ length: count }, (_, n) => draw(point((n + 0.5) / count), n + row, f.unit, h, r)).join(
          '',
        )
      );
    }).join(''),
  });
const GAY = ['#E0443C', '#F2C24E', '#3E9AC0', '#7FBF6A', '#E58FB0', '#F4F0E6'];

/** Clouds that rise from the ground beside somebody. */
const plume = (color, light) => (r, h, f) => {
  const c = mix(color, h.shadow, h.dark * 0.3);
  const cloud = (x, low, size) =>
    repeat(7, (n) =>
      oval(
        x + r(-26, 26) * (1 + n * 0.3) * f.unit,
        low - n * 74 * f.unit,
        (44 + n * 17) * size,
        (38 + n * 9) * size,
        c,
        `opacity="${(light * (1 - n * 0.09)).toFixed(2)}"`,
      ),
    );
  return {
    behind: `<g filter="url(#soft)">${cloud(f.right - 150 * f.unit, f.low - 10, f.unit * 1.2)}${cloud(f.left + 70 * f.unit, f.low, f.unit)}${cloud((f.left + f.right) / 2 + 90, f.low, f.unit * 1.1)}</g>`,
    before: `<g filter="url(#soft)">${cloud(f.right - 50 * f.unit, f.low + 20, f.unit * 0.8)}</g>`,
  };
};
const fire = (x, y, s) =>
  at(
    [x, y],
    s,
    0,
    `${shape('M-70 0C-110 -90 -40 -120 -44 -210C0 -170 0 -130 16 -110C30 -130 26 -160 24 -180C80 -120 110 -60 70 0Z', '#F2682A')}${shape('M-40 0C-64 -60 -10 -80 -8 -140C30 -90 66 -50 40 0Z', '#FFB23E')}${shape('M-18 0C-30 -36 6 -50 8 -80C26 -50 34 -26 18 0Z', '#FFE89A')}`,
  );

export const FILLS = {
  bees: swarm(bee, 15, 4),
  butterflies: swarm(butterfly, 9, 3, 0.8),
  birds: (r, h, f) => ({
    behind: spots(r, f, 11, [0.03, 0.45])
      .map((place) => at(place, r(0.5, 1.1) * f.unit, r(-12, 12), gull(r, h)))
      .join(''),
  }),
  jellyfish: swarm(jelly, 9, 2, 1.1),
  notes: swarm(note, 7, 0, 1.1),
  fireflies: swarm(
    () =>
      circle(0, 0, 26, '#E8FF8A', 'opacity=".25"') +
      circle(0, 0, 13, '#F2FFA8', 'opacity=".5"') +
      circle(0, 0, 6, '#FFFFE0'),
    34,
    7,
  ),
  bubbles: swarm(
    (r) =>
      circle(
        0,
        0,
        24,
        '#DDF2FF',
        `opacity=".4" stroke="${pick(r, ['#B8E8FF', '#F8C8E8', '#D0F0C8'])}" stroke-width="4"`,
      ) + stroke('M-13 -8Q-8 -16 0 -17', '#FFFFFF', 4),
    20,
    5,
  ),
  confetti: swarm((r) => rect(-8, -5, 16, 10, pick(r, GAY)), 90, 16),
  sparks: (r, _h, f) => ({
    behind: spots(r, f, 80, [0.2, 1])
      .map(([x, y]) =>
        stroke(
          `M${n1(x)} ${n1(y)}l${n1(r(-16, 16))} ${n1(r(-22, -6))}`,
          pick(r, ['#FFD86A', '#FF9A3E', '#FFF2C0']),
          r(2, 5).toFixed(1),
        ),
      )
      .join(''),
    before: spots(r, f, 20, [0.6, 1])
      .map(([x, y]) => stroke(`M${n1(x)} ${n1(y)}l${n1(r(-20, 20))} ${n1(r(-28, -8))}`, '#FFE08A', 5))
      .join(''),
  }),
  poppies: flowersOf(poppy),
  daisies: flowersOf(bloom(['#FFFFFF', '#FBF8F0'])),
  cornflowers: flowersOf(bloom(['#4E6ED8', '#6E8AE8', '#3E5AC0'])),
  roses: flowersOf(bloom(['#E85A7A', '#F2A0B8', '#F2C24E', '#B48AE0', '#FFFFFF'])),
  bunting: strung(([x, y], n, u) =>
    shape(`M${n1(x - 19 * u)} ${n1(y)}H${n1(x + 19 * u)}L${n1(x)} ${n1(y + 40 * u)}Z`, GAY[n % GAY.length]),
  ),
  fairylights: strung(
    ([x, y], n, u, h) =>
      isDark(h)
        ? bulb(x, y + 8 * u, 9 * u)
        : circle(x, y + 8 * u, 9 * u, '#FFE9A8') + circle(x, y + 8 * u, 16 * u, '#FFE9A8', 'opacity=".4"'),
    3,
    16,
  ),
  lanterns: strung(
    ([x, y], n, u, h) => lantern(x, y + 40 * u, 0.62 * u, n % 3 ? '#D8383C' : '#F2A83E', isDark(h)),
    2,
    6,
  ),
  smoke: plume('#A8A4AA', 0.6),
  steam: plume('#FFFFFF', 0.42),
  flames: (r, _h, f) => ({
    behind:
      halo((f.left + f.right) / 2 + 120, f.low, 420 * f.unit, '#FF8A3E', 0.8) +
      repeat(9, (n) =>
        fire(
          f.left + ((n + 0.5) * (f.right - f.left)) / 9,
          f.low - r(40, 110) * f.unit,
          r(0.8, 1.5) * f.unit,
        ),
      ),
  }),
  /** The sea stands up behind them. */
  bigwaves: (r, h, f) => {
    const c = inHour(h);
    const wave = (x, y, s, color) =>
      at(
        [x, y],
        s,
        0,
        `${shape('M-420 330C-330 60 -190 -150 30 -170C150 -178 220 -110 214 -40C180 -96 120 -104 84 -70C40 -20 70 110 230 160C330 190 400 260 460 330Z', c(color))}${shape('M-190 -96C-110 -160 -30 -176 30 -170C150 -178 220 -110 214 -40C204 -20 190 -34 184 -20C170 -40 156 -20 146 -44C130 -30 116 -52 104 -60C60 -110 -60 -130 -190 -96Z', c('#FFFFFF'))}${stroke('M-300 200C-220 40 -110 -50 -10 -70M-220 260C-150 120 -70 30 10 10M-120 290C-70 180 -20 110 40 90', c(mix(color, '#FFFFFF', 0.5)), 9, 'opacity=".6"')}`,
      );
    const u = f.unit;
    return {
      behind:
        wave(f.right - 150 * u, f.low - 250 * u, u * 1.05, '#2E7A98') +
        wave(f.left + 60 * u, f.low - 190 * u, u * 0.9, '#3A8AA4') +
        spots(r, f, 40, [0.15, 0.8])
          .map(([x, y]) => circle(x, y, r(2, 6), '#FFFFFF', 'opacity=".7"'))
          .join(''),
      before: shape(
        `M${f.left - 20} ${f.low + 20}V${n1(f.low - 26 * u)}${repeat(7, () => `q${n1((f.right - f.left + 40) / 14)} ${n1(-30 * u)} ${n1((f.right - f.left + 40) / 7)} 0`)}V${f.low + 20}Z`,
        c('#4E9AB0'),
        'opacity=".9"',
      ),
    };
  },
  /** Up to the chest in it. */
  water: (r, h, f) => {
    const c = inHour(h);
    const step = (f.right - f.left + 40) / 6;
    const band = (up, color, light) =>
      shape(
        `M${f.left - 20} ${f.low + 20}V${n1(f.low - up * f.unit)}${repeat(6, () => `q${n1(step / 2)} ${n1(-26 * f.unit)} ${n1(step)} 0`)}V${f.low + 20}Z`,
        c(color),
        `opacity="${light}"`,
      );
    return { before: band(150, '#5EB4D0', 0.72) + band(96, '#3F9ABC', 0.8) + band(40, '#2E86AC', 0.85) };
  },
  /** Its near side, behind which somebody sits. */
  boat: (r, h, f) => {
    const c = inHour(h);
    const rim = `M${f.left - 30} ${n1(f.low - 120 * f.unit)}Q${n1((f.left + f.right) / 2)} ${n1(f.low - 34 * f.unit)} ${f.right + 30} ${n1(f.low - 120 * f.unit)}`;
    return {
      before: `${shape(`${rim}V${f.low + 30}H${f.left - 30}Z`, c(f.color ?? '#8A5C3C'))}${stroke(rim, c(f.color ? lighter(f.color, 0.4) : '#D0A070'), 19 * f.unit)}${stroke(rim, c('#5E3A28'), 5, `transform="translate(0 ${n1(44 * f.unit)})"`)}`,
    };
  },
  candles: (r, _h, f) => {
    const candle = (x, high) =>
      `${halo(x, f.low - high - 22 * f.unit, 190 * f.unit, '#FFC46A', 0.75)}${rect(x - 15 * f.unit, f.low - high, 30 * f.unit, high + 20, '#FBF2DC', 'rx="5"')}${shape(`M${n1(x)} ${n1(f.low - high - 58 * f.unit)}C${n1(x + 18 * f.unit)} ${n1(f.low - high - 26 * f.unit)} ${n1(x + 12 * f.unit)} ${n1(f.low - high - 4)} ${n1(x)} ${n1(f.low - high - 4)}C${n1(x - 12 * f.unit)} ${n1(f.low - high - 4)} ${n1(x - 18 * f.unit)} ${n1(f.low - high - 26 * f.unit)} ${n1(x)} ${n1(f.low - high - 58 * f.unit)}Z`, '#FFD86A')}`;
    return {
      before:
        candle(f.right - 70 * f.unit, 130 * f.unit) +
        candle(f.right - 150 * f.unit, 84 * f.unit) +
        candle(f.left + 50 * f.unit, 100 * f.unit),
    };
  },
  crowd: (r, h, f) => ({
    behind:
      crowd(inHour(h), r, f.low - 190 * f.unit, 13, f.unit * 1.05) +
      crowd(inHour(h), r, f.low - 130 * f.unit, 9, f.unit * 1.4),
  }),
  tree: (r, h, f) => {
    const c = inHour(h);
    const x = f.right - 120 * f.unit;
    const leaf = (cx, cy, s, color) => circle(cx, cy, s * f.unit, c(color));
    return {
      behind: `${shape(`M${n1(x - 44 * f.unit)} ${f.low + 20}C${n1(x - 20 * f.unit)} ${n1(f.low - 300 * f.unit)} ${n1(x - 60 * f.unit)} ${n1(f.top + 120 * f.unit)} ${n1(x - 130 * f.unit)} ${n1(f.top)}H${n1(x + 130 * f.unit)}C${n1(x + 60 * f.unit)} ${n1(f.top + 130 * f.unit)} ${n1(x + 30 * f.unit)} ${n1(f.low - 300 * f.unit)} ${n1(x + 56 * f.unit)} ${f.low + 20}Z`, c('#7A5640'))}${repeat(14, (n) => leaf(f.left + (n / 13) * (f.right - f.left), f.top + r(-10, 34) * f.unit, r(70, 104), n % 2 ? '#5E9658' : '#4E864E'))}${repeat(9, () => leaf(r(x - 190 * f.unit, f.right + 20), f.top + r(30, 120) * f.unit, r(50, 84), '#6FA866'))}`,
    };
  },
  christmastree: (r, h, f) => {
    const [x, y, s] = [f.right - 150 * f.unit, f.low + 20, 430 * f.unit];
    const balls = repeat(26, (n) => {
      const t = r(0.12, 1);
      return circle(
        x + r(-0.36, 0.36) * s * t,
        y - s * 1.42 + t * s * 1.3,
        13 * f.unit,
        ['#E0443C', '#F2C24E', '#5E9AD8', '#FFF6D0'][n % 4],
      );
    });
    return {
      behind:
        pine(x, y, s, lit(h, '#2E6E4E')) +
        balls +
        halo(x, y - s * 1.5, 90 * f.unit, '#FFE08A', 0.8) +
        at(
          [x, y - s * 1.5],
          f.unit * 1.4,
          0,
          shape('M0 -26L7 -8L26 -8L11 4L17 23L0 12L-17 23L-11 4L-26 -8L-7 -8Z', '#FFD84E'),
        ),
    };
  },
  streetlamp: (r, h, f) => {
    const x = f.right - 130 * f.unit;
    const top = f.top + 70 * f.unit;
    const glow = isDark(h) || h.isClouded;
    return {
      behind: `${glow ? halo(x, top + 40 * f.unit, 400 * f.unit, '#FFD88A', 0.85) + shape(`M${n1(x - 40 * f.unit)} ${n1(top + 40 * f.unit)}L${n1(x - 330 * f.unit)} ${f.low + 20}H${n1(x + 300 * f.unit)}L${n1(x + 40 * f.unit)} ${n1(top + 40 * f.unit)}Z`, '#FFE9B0', 'opacity=".22"') : ''}${rect(x - 9 * f.unit, top + 60 * f.unit, 18 * f.unit, f.low - top, '#2E303C')}${shape(`M${n1(x - 46 * f.unit)} ${n1(top)}H${n1(x + 46 * f.unit)}L${n1(x + 28 * f.unit)} ${n1(top + 76 * f.unit)}H${n1(x - 28 * f.unit)}Z`, glow ? '#FFF0C0' : '#F4F0E0', 'stroke="#2E303C" stroke-width="6"')}${shape(`M${n1(x - 56 * f.unit)} ${n1(top)}L${n1(x)} ${n1(top - 40 * f.unit)}L${n1(x + 56 * f.unit)} ${n1(top)}Z`, '#2E303C')}`,
    };
  },
};

/** They stand under the sky. */
export const OUTDOORS =
  'tree poppies daisies cornflowers roses bigwaves water streetlamp flames birds fireflies'.split(' ');
/** Of these, nothing else grows there. */
export const FLOWERS = ['poppies', 'daisies', 'cornflowers', 'roses'];

/** Where they are when no place is named. */
export const FILLED_PLACES = {
  poppies: ['meadow'],
  daisies: ['meadow'],
  cornflowers: ['meadow'],
  roses: ['garden'],
  tree: ['park', 'meadow'],
  bigwaves: ['sea', 'cliffs'],
  water: ['sea', 'lake'],
  streetlamp: ['street'],
  lanterns: ['oldtown'],
  crowd: ['street'],
  fairylights: ['garden'],
  flames: ['street'],
  fireflies: ['meadow'],
  bees: ['garden'],
  butterflies: ['meadow'],
  birds: ['sea', 'sky'],
  jellyfish: ['underwater'],
  candles: ['room'],
  christmastree: ['room'],
};
