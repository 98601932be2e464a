// What places are made of: sky and hills, trees and towers, rooms and the ways between houses.
import { lit } from './light.mjs';
import { mix, repeat } from './pen.mjs';

export const isDark = (h) => h.dark > 0.2;

export const n1 = (value) => Math.round(value);
export const rect = (x, y, w, h, fill, more = '') =>
  `<rect x="${n1(x)}" y="${n1(y)}" width="${n1(w)}" height="${n1(h)}" fill="${fill}" ${more}/>`;
export const circle = (x, y, r, fill, more = '') =>
  `<circle cx="${n1(x)}" cy="${n1(y)}" r="${r.toFixed(1)}" fill="${fill}" ${more}/>`;
export const oval = (x, y, rx, ry, fill, more = '') =>
  `<ellipse cx="${n1(x)}" cy="${n1(y)}" rx="${n1(rx)}" ry="${n1(ry)}" fill="${fill}" ${more}/>`;
export const shape = (d, fill, more = '') => `<path d="${d}" fill="${fill}" ${more}/>`;
export const box = (points, fill, more = '') =>
  `<path d="M${points.map((p) => p.map(n1).join(' ')).join('L')}Z" fill="${fill}" ${more}/>`;
export const stroke = (d, color, width, more = '') =>
  `<path d="${d}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" ${more}/>`;
/** Short pieces with straight ends: "how long, how far apart". */
export const dashes = (d, color, width, pieces, more = '') =>
  `<path d="${d}" fill="none" stroke="${color}" stroke-width="${width}" stroke-dasharray="${pieces}" ${more}/>`;
export const pick = (r, list) => list[Math.floor(r(0, list.length))];

export const sky = ({ sky: [a, b, c] }, low = 0.62) =>
  `<linearGradient id="sky" x2="0" y2="1"><stop stop-color="${a}"/><stop offset="${low * 0.6}" stop-color="${b}"/><stop offset="${low}" stop-color="${c}"/></linearGradient>${rect(-40, -40, 850, 1110, 'url(#sky)')}`;

/** Light that fades into the air. */
export const halo = (x, y, size, color, light) =>
  `<radialGradient id="halo${color.slice(1)}"><stop stop-color="${color}"/><stop offset="1" stop-color="${color}" stop-opacity="0"/></radialGradient>${circle(x, y, size, `url(#halo${color.slice(1)})`, `opacity="${light}"`)}`;

/** Sun or moon, clouds or stars. In a wide picture they stand low, and beside the person. */
export function heavens(h, r) {
  const x = r(90, 240) + (r() < 0.5 || h.isWide ? 380 : 0);
  const low = h.isWide ? 220 : 0;
  if (h.isSunDown && !h.isClouded) {
    return (
      dots(r, 16, [0, 768], [0, 360], 4, '#FFF9E4', 'opacity=".7"') +
      shape(`M${n1(x)} ${low + 130}a34 34 0 1 0 34 44a28 28 0 1 1 -34 -44Z`, '#FFF7DE')
    );
  }
  if (h.dark > 0.5 && !h.isClouded) {
    return `${[2, 3.2, 5].map((wide) => dots(r, 26, [0, 768], [0, 520], wide, '#FFF9E4', 'opacity=".8"')).join('')}
      ${halo(x, low + 160, 190, '#C9D2FF', 0.4)}${circle(x, low + 160, 46, '#FFF7DE')}${circle(x - 14, low + 150, 9, '#E8DDC4')}${circle(x + 16, low + 172, 6, '#E8DDC4')}`;
  }
  const cloud = (cx, cy, s) =>
    `<g transform="translate(${n1(cx)} ${n1(cy)}) scale(${s.toFixed(2)})" fill="${mix('#FFFFFF', h.sky[2], h.dark * 2)}" opacity=".82"><ellipse rx="110" ry="26"/><circle cx="-44" cy="-14" r="34"/><circle cx="10" cy="-30" r="46"/><circle cx="56" cy="-12" r="30"/></g>`;
  const sun = h.isClouded
    ? ''
    : h.dark
      ? halo(x, 470, 230, h.glow, 0.7) + circle(x, 470, 58, '#FFF0C4')
      : halo(x, low + 150, 240, '#FFF6D2', 0.85) + circle(x, low + 150, 54, '#FFFBE8');
  return (
    sun +
    cloud(r(60, 240), r(150, 300), r(0.7, 1.2)) +
    cloud(r(480, 700), r(110, 360), r(0.6, 1.1)) +
    cloud(r(200, 560), r(330, 430), r(0.5, 0.8))
  );
}

export const ridge = (y, high, fill, r, steps = 9) => {
  const points = Array.from({ length: steps + 1 }, (_, n) => [
    (-60 + (n * 890) / steps) | 0,
    n1(y - r(high * 0.2, high)),
  ]);
  return shape(`M-60 1080 L${points.map((p) => p.join(' ')).join(' L')} L830 1080Z`, fill);
};
export const hill = (y, high, fill, shift = 0) =>
  shape(
    `M-60 ${y} C${120 + shift} ${y - high} ${260 + shift} ${y - high} ${400 + shift} ${y - high * 0.3} S720 ${y - high} 830 ${y - high * 0.5} V1080 H-60Z`,
    fill,
  );

export const peak = (x, y, w, high, rock, snow, dark) =>
  box(
    [
      [x - w, y],
      [x, y - high],
      [x + w, y],
    ],
    rock,
  ) +
  box(
    [
      [x, y - high],
      [x + w, y],
      [x + w * 0.24, y],
      [x + w * 0.1, y - high * 0.5],
    ],
    dark,
    'opacity=".5"',
  ) +
  (snow
    ? box(
        [
          [x, y - high],
          [x + w * 0.3, y - high * 0.7],
          [x + w * 0.14, y - high * 0.74],
          [x + w * 0.02, y - high * 0.6],
          [x - w * 0.12, y - high * 0.74],
          [x - w * 0.3, y - high * 0.7],
        ],
        snow,
      )
    : '');

export function tree(x, y, size, leaf, trunk, r) {
  const crown = Array.from({ length: 9 }, (_, n) => {
    const angle = (n / 9) * Math.PI * 2;
    return [
      x + Math.cos(angle) * size * r(0.3, 0.62),
      y - size * 1.5 + Math.sin(angle) * size * r(0.24, 0.5),
      size * r(0.3, 0.46),
    ];
  });
  return (
    shape(
      `M${n1(x - size * 0.09)} ${n1(y)} C${n1(x - size * 0.02)} ${n1(y - size * 0.6)} ${n1(x - size * 0.1)} ${n1(y - size)} ${n1(x)} ${n1(y - size * 1.5)} C${n1(x + size * 0.06)} ${n1(y - size)} ${n1(x + size * 0.04)} ${n1(y - size * 0.6)} ${n1(x + size * 0.12)} ${n1(y)}Z`,
      trunk,
    ) +
    crown.map(([cx, cy, s]) => circle(cx, cy, s, mix(leaf, '#1B2A2E', 0.26))).join('') +
    crown.map(([cx, cy, s]) => circle(cx - s * 0.16, cy - s * 0.2, s * 0.8, leaf)).join('') +
    crown
      .filter((_, n) => n % 2)
      .map(([cx, cy, s]) => circle(cx - s * 0.34, cy - s * 0.4, s * 0.4, mix(leaf, '#FFF6C8', 0.34)))
      .join('')
  );
}
export const pine = (x, y, size, color, snow) =>
  rect(x - size * 0.04, y - size * 0.2, size * 0.08, size * 0.24, mix(color, '#3A2420', 0.6)) +
  repeat(4, (n) => {
    const [top, w, deep] = [y - size * (1.5 - n * 0.32), size * (0.16 + n * 0.1), size * 0.5];
    const d = `M${n1(x)} ${n1(top)} L${n1(x + w)} ${n1(top + deep)} Q${n1(x)} ${n1(top + deep * 0.84)} ${n1(x - w)} ${n1(top + deep)}Z`;
    return (
      shape(d, mix(color, '#0E1E24', 0.1 * (n % 2))) +
      (snow
        ? shape(
            `M${n1(x)} ${n1(top)} L${n1(x + w * 0.62)} ${n1(top + deep * 0.62)} Q${n1(x)} ${n1(top + deep * 0.4)} ${n1(x - w * 0.62)} ${n1(top + deep * 0.62)}Z`,
            snow,
          )
        : '')
    );
  });
/** Petals are the round ends of short strokes. */
export const flower = (x, y, s, color) =>
  `<g transform="translate(${n1(x)} ${n1(y)}) scale(${s.toFixed(2)})"><path d="M0 -13v-4M13 -4l3 -1M8 11l2 3M-8 11l-2 3M-13 -4l-3 -1" stroke="${color}" stroke-width="17" stroke-linecap="round"/><circle r="6" fill="#F6C453"/></g>`;
/** Many small things of one colour are one shape. */
export const dots = (r, count, [left, right], [top, low], wide, color, more = '') =>
  stroke(
    repeat(count, () => `M${n1(r(left, right))} ${n1(r(top, low))}h0`),
    color,
    wide,
    more,
  );
export const lantern = (x, y, s, color, isLit) =>
  `<g transform="translate(${n1(x)} ${n1(y)}) scale(${s.toFixed(2)})">${isLit ? '<circle r="110" fill="#FFC070" opacity=".2"/><circle r="70" fill="#FFC070" opacity=".26"/>' : ''}<ellipse rx="42" ry="50" fill="${color}"/><ellipse rx="22" ry="50" fill="#FFE0A0" opacity="${isLit ? 0.7 : 0.25}"/><rect x="-18" y="-58" width="36" height="12" rx="3" fill="#3A2430"/><rect x="-18" y="46" width="36" height="12" rx="3" fill="#3A2430"/></g>`;
export const bulb = (x, y, size) =>
  circle(x, y, size * 4, '#FFC070', 'opacity=".16"') +
  circle(x, y, size * 2.2, '#FFC878', 'opacity=".32"') +
  circle(x, y, size, '#FFF3D0');

/** Where walls, ground and ceiling run together. */
const END = [384, 520];
/** A point on a wall at one side: `far` 0 is beside us, 1 at the end of the way. */
const onWall = (side, far, high, wide = 470) => {
  const t = 1 - 0.86 * far;
  return [END[0] + side * wide * t, END[1] + (high - END[1]) * t];
};
export const pane = (side, from, to, top, low, fill, more) =>
  box(
    [onWall(side, from, top), onWall(side, to, top), onWall(side, to, low), onWall(side, from, low)],
    fill,
    more,
  );
export const ground = (fill, far = 1) =>
  box([onWall(-1, far, 1100), onWall(1, far, 1100), [1000, 1100], [-240, 1100]], fill);
/** What stands between the houses as high as `high`: water, or a way. */
export const between = (high) =>
  `M${[onWall(-1, 1, high), onWall(1, 1, high), onWall(1, 0, high), [1000, 1100], [-240, 1100], onWall(-1, 0, high)].map((point) => point.map(n1).join(' ')).join('L')}Z`;
/** What lamps leave on wet stone. */
const streaks = (r, colors) =>
  repeat(34, () => {
    const w = r(8, 34);
    return rect(
      r(0, 768),
      r(640, 760),
      w,
      r(120, 330),
      pick(r, colors),
      `rx="${n1(w / 2)}" opacity="${r(0.12, 0.4).toFixed(2)}"`,
    );
  });

/** A room seen from its middle, with a window in which the hour stands. */
export function interior(h, r, { wall, floor, beam, window: at = [470, 130, 250, 330], lamp = true }) {
  const isDark = h.dark > 0.2;
  // Lamps are on: it is never as dark as outside.
  const inside = { ...h, shadow: mix(h.shadow, '#7A4A2E', 0.7), dark: h.dark * 0.75 };
  const c = (color, far) => mix(lit(inside, color), inside.shadow, (far ?? 0) * 0.3);
  const [x, y, w, high] = at ?? [];
  const view = at
    ? `<clipPath id="view"><rect x="${x}" y="${y}" width="${w}" height="${high}"/></clipPath>${rect(x - 16, y - 16, w + 32, high + 32, c(mix(wall, '#FFFFFF', 0.5)))}
      <g clip-path="url(#view)">${sky(h, 0.5)}${heavens(h, r)}${ridge(y + high * 0.9, 80, lit(h, '#6E8FA0', 0.4), r)}${h.outside ?? ''}${isDark ? repeat(9, () => circle(r(x, x + w), r(y + high * 0.7, y + high), 4, '#FFD58A')) : ''}</g>
      ${rect(x + w / 2 - 5, y, 10, high, c(mix(wall, '#FFFFFF', 0.5)))}${rect(x, y + high * 0.45, w, 9, c(mix(wall, '#FFFFFF', 0.5)))}
      ${
        isDark || h.isClouded
          ? ''
          : box(
              [
                [x, y + high],
                [x + w, y + high],
                [x - 40, 1080],
                [x - 460, 1080],
              ],
              '#FFF4D4',
              'opacity=".26"',
            )
      }`
    : '';
  return {
    c,
    isDark,
    drawn:
      rect(-40, -40, 850, 1110, c(wall)) +
      `<linearGradient id="wall" x2="0" y2="1"><stop stop-color="#1A1030" stop-opacity=".3"/><stop offset=".4" stop-color="#1A1030" stop-opacity="0"/></linearGradient>${rect(-40, -40, 850, 1110, 'url(#wall)')}` +
      (beam
        ? repeat(5, (n) => rect(n * 190 - 40, -40, 26, 800, c(beam))) + rect(-40, 60, 850, 22, c(beam))
        : '') +
      view +
      rect(-40, 742, 850, 20, c(mix(wall, '#2A1830', 0.3))) +
      rect(-40, 762, 850, 340, c(floor)) +
      repeat(7, (n) =>
        stroke(
          `M${384 + (n - 3) * 60} 762 L${384 + (n - 3) * 230} 1080`,
          c(mix(floor, '#1A1030', 0.3)),
          4,
          'opacity=".5"',
        ),
      ),
    light: lamp && isDark ? halo(130, 250, 420, '#FFC27E', 0.5) + bulb(130, 250, 26) : '',
  };
}
/** For rooms that have none, when somebody speaks of it. */
export const windowIn = (h, r, [x, y, w, high] = [566, 180, 176, 250]) =>
  `<clipPath id="pane"><rect x="${x}" y="${y}" width="${w}" height="${high}"/></clipPath>${rect(x - 20, y - 20, w + 40, high + 44, lit(h, '#6E4634'))}${rect(x - 11, y - 11, w + 22, high + 22, '#F6F0E4')}
  <g clip-path="url(#pane)">${rect(x, y, w, high, h.sky[0])}${sky(h, 0.5)}${heavens(h, r)}${ridge(y + high * 0.94, 60, lit(h, '#6E8FA0', 0.4), r)}${h.outside ?? ''}${h.dark > 0.2 ? repeat(7, () => circle(r(x, x + w), r(y + high * 0.76, y + high), 4, '#FFD58A')) : ''}</g>
  ${rect(x + w / 2 - 5, y, 10, high, '#F6F0E4')}${rect(x, y + high * 0.45, w, 9, '#F6F0E4')}`;
/** One thing beside the other; each says how wide it is. */
export function row(x, wide, draw) {
  let drawn = '';
  for (let at = x; at < x + wide;) {
    const [width, thing] = draw(at);
    drawn += thing;
    at += width;
  }
  return drawn;
}
const BOOKS = ['#C8584B', '#E0A34A', '#4E7F86', '#EFE0C4', '#6B4B74', '#7F9A62', '#3E5A86'];
export const books = (c, r, x, y, wide) =>
  row(x, wide, (at) => {
    const [w, high] = [r(14, 32), r(70, 116)];
    if (r() < 0.06) return [w, ''];
    const tone = c(pick(r, BOOKS));
    return [
      w + 2,
      rect(at, y - high, w, high, tone) + rect(at + 2, y - high + 12, w - 4, 5, '#FFF3DA', 'opacity=".45"'),
    ];
  });
export const jars = (c, r, x, y, wide, colors) =>
  row(x, wide, (at) => {
    const [w, high] = [r(30, 46), r(48, 84)];
    return [
      w + 12,
      rect(at, y - high, w, high, c(pick(r, colors)), 'rx="9"') +
        rect(at + 6, y - high + 8, 6, high - 20, '#FFF', 'opacity=".4" rx="3"') +
        rect(at + w * 0.2, y - high - 12, w * 0.6, 14, c('#8A5A3C'), 'rx="3"'),
    ];
  });
export const plant = (c, x, y, s, leaf = '#6FA06B') =>
  `<g transform="translate(${x} ${y}) scale(${s})">${repeat(9, (n) => `<path transform="rotate(${n * 22 - 88})" d="M0 0 C-20 -50 -16 -100 0 -140 C16 -100 20 -50 0 0Z" fill="${c(mix(leaf, '#2F5E45', (n % 3) * 0.2))}"/>`)}<path d="M-40 -6 H40 L30 64 H-30Z" fill="${c('#C9724F')}"/></g>`;
export const table = (c, y, color) =>
  rect(-40, y, 850, 24, c(color)) + rect(-40, y + 24, 850, 12, c(mix(color, '#2A1830', 0.4)));
export const GLASS = ['#E9A0A8', '#F2C879', '#9CC5B0', '#A9A6D8', '#F3E0C8'];

/** A way between houses; what the houses are like is the place's own. */
export function alley(h, r, { walls, signs = ['#F0668C', '#58CFE0', '#FFC35A', '#A48BFF'], weather, old }) {
  const isDark = h.dark > 0.2;
  const houses = [-1, 1].map((side) =>
    [3, 2, 1, 0]
      .map((n) => {
        const [from, to, top] = [n * 0.25, n * 0.25 + 0.25, r(-520, -120)];
        const wall = lit(h, walls[(n + (side > 0 ? 2 : 0)) % walls.length], n * 0.13);
        const windows = repeat(8, (k) => {
          const [at, y] = [k % 2 ? 0.14 : 0.04, top + 90 + Math.floor(k / 2) * 190];
          const isLit = isDark && r() < 0.55;
          return (
            pane(side, from + at - 0.008, from + at + 0.073, y - 10, y + 122, mix(wall, '#FFF4E0', 0.3)) +
            pane(
              side,
              from + at,
              from + at + 0.065,
              y,
              y + 110,
              isLit ? '#FFD58A' : mix(wall, isDark ? '#161A3C' : '#4E7288', 0.55),
            )
          );
        });
        const sign = pick(r, signs);
        return (
          pane(side, from, to, top, 1100, wall) +
          pane(side, from, to, top, top + 26, mix(wall, '#2A1830', 0.3)) +
          windows +
          pane(side, from + 0.02, to - 0.02, 470, 880, isDark ? '#FFC878' : lit(h, '#FBE9C8', 0.1)) +
          pane(side, from + 0.03, to - 0.03, 500, 860, mix(isDark ? '#FFB060' : '#A8C4C8', wall, 0.35)) +
          pane(
            side,
            from + 0.01,
            to - 0.01,
            400,
            476,
            old ? lit(h, pick(r, ['#B5453C', '#3E7A6A', '#C98A3C'])) : mix(sign, wall, isDark ? 0 : 0.25),
          ) +
          (isDark && !old ? pane(side, from + 0.02, to - 0.02, 380, 500, sign, 'opacity=".22"') : '')
        );
      })
      .join(''),
  );
  const lights = [-1, 1].flatMap((side) =>
    [0.12, 0.42, 0.68].map((far) => [...onWall(side * 0.8, far, 250), 1 - far]),
  );
  return (
    sky(h, 0.5) +
    heavens(h, r) +
    ground(lit(h, '#B9AFA8')) +
    repeat(5, (n) =>
      stroke(
        `M${END[0] + (n - 2) * 30} 600 L${END[0] + (n - 2) * 300} 1080`,
        lit(h, '#8E847E'),
        4,
        'opacity=".4"',
      ),
    ) +
    houses.join('') +
    (isDark || weather === 'rain' ? streaks(r, ['#FFC878', '#FFC878', '#F0668C', '#58CFE0']) : '') +
    lights
      .map(([x, y, s]) => (isDark ? bulb(x, y, 30 * s) : circle(x, y, 24 * s, '#FFF3D0', 'opacity=".8"')))
      .join('')
  );
}

export const water = (h, r, y, color) =>
  `<linearGradient id="water" x2="0" y2="1"><stop stop-color="${lit(h, color, 0.45)}"/><stop offset="1" stop-color="${lit(h, mix(color, '#123A5A', 0.4))}"/></linearGradient>${rect(-40, y, 850, 1080 - y, 'url(#water)')}` +
  repeat(46, () => {
    const t = r();
    return rect(
      r(-60, 720),
      y + 6 + t * t * 420,
      r(20, 60) + t * 150,
      2 + t * 5,
      h.dark ? h.glow : '#FFFFFF',
      `opacity="${r(0.12, 0.42).toFixed(2)}" rx="3"`,
    );
  });

const tower = (h, r, x, y, w, color, far) => {
  const c = lit(h, color, far);
  const panes =
    h.dark > 0.2 ? ['#FFD88A', '#FFE9B8', '#B9A878'] : [mix(c, '#FFFFFF', 0.55), mix(c, '#FFFFFF', 0.3)];
  const windows = (count) =>
    repeat(
      count,
      () =>
        `M${n1(x + 8 + Math.floor(r(0, w / 17)) * 16)} ${n1(y + 16 + Math.floor(r(0, 17)) * 27)}h9v14h-9z`,
    );
  return (
    rect(x, y, w, 1000, c) +
    rect(x, y, w * 0.3, 1000, '#FFF', 'opacity=".07"') +
    panes.map((pane) => shape(windows(Math.round(w / 10)), pane)).join('')
  );
};
export const skyline = (h, r, low = 300, high = 560) =>
  repeat(12, (n) => tower(h, r, n * 70 - 50, r(low, high - 60), r(56, 84), '#6E7FA8', 0.55)) +
  repeat(9, (n) => tower(h, r, n * 98 - 60, r(low + 110, high + 90), r(74, 104), '#5A6690', 0.22));

export const fieldOf = (r, count, top, colors, size = 1) =>
  repeat(count, (n) => {
    const t = n / count;
    return flower(r(-20, 790), top + t * t * (1040 - top), (0.4 + t * 1.2) * size, pick(r, colors));
  });

/** Colours as they are at the hour. */
export const inHour = (h) => (color, far) => lit(h, color, far);
/** Everything under an open sky begins with it. */
export const open = (h, r, low = 0.62) => sky(h, low) + heavens(h, r);
/** Glass with a lamp behind it, or the sky before it. */
export const glassIn = (h, far) => (h.dark > 0.2 ? '#FFD58A' : lit(h, '#8FB8CA', far));

/** From the side, with its wheels at `y`. */
export const car = (c, x, y, s, body, more = '') =>
  `<g transform="translate(${n1(x)} ${n1(y)}) scale(${s})">${shape('M-154 -28C-156 -66 -142 -80 -106 -86C-86 -120 -68 -138 -34 -140H44C74 -140 94 -116 110 -88C142 -84 156 -72 156 -42V-22H-154Z', c(body))}${shape('M-88 -88C-72 -112 -58 -124 -34 -124H0V-88ZM13 -124H42C60 -124 78 -108 92 -88H13Z', c('#A9CBDA'))}${shape('M-154 -44H156V-22H-154Z', '#1A1030', 'opacity=".22"')}${[-90, 94].map((at) => circle(at, -24, 32, '#2A2A36') + circle(at, -24, 15, '#B8BEC8')).join('')}${rect(138, -68, 18, 15, '#FFEDB0', 'rx="5"')}${rect(-154, -66, 12, 15, '#D8483C', 'rx="4"')}${rect(24, -78, 20, 5, '#FFF', 'opacity=".6"')}${more}</g>`;

const FRONDS = [
  [1, -62],
  [-1, -58],
  [1, -30],
  [-1, -26],
  [1, 2],
  [-1, 6],
  [1, 34],
  [-1, 38],
];
/** Leans by a part of its height. */
export const palm = (c, x, y, size, lean = 0.2) =>
  stroke(
    `M${n1(x)} ${n1(y)}Q${n1(x + size * lean * 0.2)} ${n1(y - size * 0.6)} ${n1(x + size * lean)} ${n1(y - size)}`,
    c('#8E6C4C'),
    n1(size * 0.055),
  ) +
  `<g transform="translate(${n1(x + size * lean)} ${n1(y - size)}) scale(${(size / 420).toFixed(2)})">${FRONDS.map(([side, turn], n) => `<path transform="scale(${side} 1) rotate(${turn})" d="M0 0C50 -46 130 -44 190 40C166 24 152 30 140 16C126 16 116 18 102 4C86 8 70 4 58 4C38 0 20 6 0 0Z" fill="${c(['#4E8E52', '#6BA85A', '#3E7A4C'][n % 3])}"/>`).join('')}${circle(-10, 8, 13, c('#7A5236'))}${circle(12, 10, 12, c('#8E6240'))}</g>`;

/** A roof whose corners look up; `y` is where the walls end. */
export const eaves = (x, y, wide, high, fill, edge = mix(fill, '#FFF0C8', 0.45)) => {
  const at = (part) => n1(x + wide * part);
  const up = (part) => n1(y - high * part);
  return (
    shape(
      `M${at(-0.54)} ${up(0.34)}C${at(-0.44)} ${up(0.02)} ${at(-0.36)} ${y} ${at(-0.3)} ${y}H${at(0.3)}C${at(0.36)} ${y} ${at(0.44)} ${up(0.02)} ${at(0.54)} ${up(0.34)}C${at(0.4)} ${up(0.4)} ${at(0.3)} ${up(0.7)} ${at(0.25)} ${up(1)}H${at(-0.25)}C${at(-0.3)} ${up(0.7)} ${at(-0.4)} ${up(0.4)} ${at(-0.54)} ${up(0.34)}Z`,
      fill,
    ) +
    stroke(
      repeat(13, (n) => `M${at((n - 6) * 0.04)} ${up(0.94)}L${at((n - 6) * 0.062)} ${up(0.08)}`),
      mix(fill, '#1A1030', 0.3),
      n1(Math.max(2, wide * 0.007)),
    ) +
    stroke(
      `M${at(-0.54)} ${up(0.34)}C${at(-0.44)} ${up(0.02)} ${at(-0.36)} ${y} ${at(-0.3)} ${y}H${at(0.3)}C${at(0.36)} ${y} ${at(0.44)} ${up(0.02)} ${at(0.54)} ${up(0.34)}M${at(-0.27)} ${up(1)}H${at(0.27)}`,
      edge,
      n1(Math.max(4, wide * 0.014)),
    )
  );
};

/** Striped cloth over a stall, with a round edge. */
export const awning = (x, y, wide, high, colors, count = 10) =>
  repeat(count, (n) => {
    const w = wide / count;
    return shape(
      `M${n1(x + n * w)} ${y}H${n1(x + (n + 1) * w + 1)}V${y + high}A${n1(w / 2)} ${n1(w / 2.4)} 0 0 1 ${n1(x + n * w)} ${y + high}Z`,
      colors[n % colors.length],
    );
  });

/** Small lamps on a wire that hangs between two points. */
export const fairylights = (h, [x, y], [toX, toY], deep, count = 9) =>
  stroke(`M${x} ${y}Q${(x + toX) / 2} ${(y + toY) / 2 + deep * 2} ${toX} ${toY}`, '#2A1830', 3) +
  repeat(count, (n) => {
    const t = (n + 0.5) / count;
    const [at, high] = [x + (toX - x) * t, y + (toY - y) * t + deep * 4 * t * (1 - t) + 10];
    return h.dark > 0.2 ? bulb(at, high, 8) : circle(at, high, 8, '#FFF0C8');
  });

/** People far away: heads and shoulders. */
export const crowd = (c, r, y, count, size = 1) =>
  repeat(count, (n) => {
    const [x, high, s] = [(n + 0.5) * (850 / count) - 40 + r(-14, 14), y + r(-14, 20), size * r(0.9, 1.1)];
    const cloth = c(pick(r, ['#C8604E', '#4E7FA0', '#E0B45C', '#6E5A86', '#5E8A6A', '#D8CFC4']), 0.2);
    return (
      shape(
        `M${n1(x - 36 * s)} ${n1(high + 100 * s)}C${n1(x - 36 * s)} ${n1(high + 18 * s)} ${n1(x + 36 * s)} ${n1(high + 18 * s)} ${n1(x + 36 * s)} ${n1(high + 100 * s)}Z`,
        cloth,
      ) +
      circle(x, high, 20 * s, c(pick(r, ['#D9A684', '#B07A56', '#8A5A40', '#F0C8A8']), 0.15)) +
      shape(
        `M${n1(x - 21 * s)} ${n1(high)}A${n1(21 * s)} ${n1(22 * s)} 0 0 1 ${n1(x + 21 * s)} ${n1(high)}Q${n1(x)} ${n1(high - 16 * s)} ${n1(x - 21 * s)} ${n1(high)}Z`,
        c('#33262C', 0.1),
      )
    );
  });
