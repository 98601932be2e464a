// What animals are covered with: hairs, feathers and scales, on their heads and on the body that they have without clothes.
import { darker, lighter, line, mirrored, mix, path, repeat } from './pen.mjs';

/** Short hairs that stand off from the middle of the face. */
export function fur(color, r, count, [cx, cy], near, far, length = 24) {
  const tones = [darker(color, 0.3), lighter(color, 0.4)];
  return tones
    .map((tone) =>
      line(
        Array.from({ length: count }, () => {
          const [angle, out] = [r(0, Math.PI * 2), r(near, far)];
          const [dx, dy] = [Math.cos(angle), Math.sin(angle)];
          const l = r(length * 0.5, length);
          return `M${(cx + dx * out).toFixed(0)} ${(cy + dy * out).toFixed(0)}q${(dx * l * 0.5).toFixed(0)} ${(dy * l * 0.5 + 2).toFixed(0)} ${(dx * l).toFixed(0)} ${(dy * l + 7).toFixed(0)}`;
        }).join(''),
        tone,
        2.4,
        'opacity=".34"',
      ),
    )
    .join('');
}

/** Rows of feathers or scales, each second one shifted by half a place. */
export const rows = (color, [left, right], [top, low], size, light = 0.4) =>
  line(
    repeat(Math.ceil((low - top) / (size * 0.8)), (row) =>
      repeat(Math.ceil((right - left) / size), (column) => {
        const x = left + column * size + (row % 2) * (size / 2);
        return `M${x.toFixed(0)} ${(top + row * size * 0.8).toFixed(0)}q${(size * 0.4).toFixed(0)} ${(size * 0.7).toFixed(0)} ${(size * 0.8).toFixed(0)} 0`;
      }),
    ),
    darker(color, 0.45),
    2.6,
    `opacity="${light}"`,
  );

/** Sloping shoulders, and the chest as it is seen from before. */
const SHAPES = {
  slim: 'M-78 540C-104 620 -150 690 -170 790C-190 900 -196 1010 -200 1130H200C196 1010 190 900 170 790C150 690 104 620 78 540C40 590 -40 590 -78 540Z',
  neck: 'M-62 540C-72 640 -84 720 -110 800C-150 890 -190 1000 -196 1130H196C190 1000 150 890 110 800C84 720 72 640 62 540C40 590 -40 590 -62 540Z',
  stout:
    'M-96 540C-150 610 -216 690 -236 800C-250 900 -252 1010 -254 1130H254C252 1010 250 900 236 800C216 690 150 610 96 540C40 590 -40 590 -96 540Z',
  egg: 'M-86 550C-176 620 -226 760 -222 900C-220 1000 -200 1080 -180 1130H180C200 1080 220 1000 222 900C226 760 176 620 86 550C40 590 -40 590 -86 550Z',
};
const CHEST =
  'M0 584C64 604 104 680 100 790C96 930 60 1040 54 1130H-54C-60 1040 -96 930 -100 790C-104 680 -64 604 0 584Z';

/** An animal's own body: `pale` is its chest, `cover` what grows on it. */
export function bare({ shape = 'slim', pale, cover = 'fur', wing, marks, breast, whole }, c, r) {
  if (whole) return whole(c);
  const d = SHAPES[shape];
  const light = pale ?? lighter(c, 0.3);
  const hairs = (count, [left, right], [top, low], tone, long) =>
    line(
      Array.from({ length: count }, () => {
        const x = r(left, right);
        return `M${x.toFixed(0)} ${r(top, low).toFixed(0)}q${(x * 0.05).toFixed(0)} ${(long * 0.6).toFixed(0)} ${(x * 0.02).toFixed(0)} ${long}`;
      }).join(''),
      tone,
      2.6,
      'opacity=".32"',
    );
  const grown = {
    fur: () =>
      hairs(120, [-230, 230], [600, 1040], darker(c, 0.34), 30) +
      hairs(70, [-88, 88], [620, 1040], darker(light, 0.3), 34) +
      hairs(60, [-90, 90], [600, 1000], lighter(light, 0.6), 30),
    feathers: () => rows(light, [-96, 96], [640, 1120], 34, 0.3),
    scales: () =>
      rows(c, [-250, 250], [600, 1120], 36, 0.34) +
      line(
        [0, 1, 2, 3, 4, 5, 6]
          .map((n) => `M${-86 + n * 3} ${660 + n * 62}Q0 ${690 + n * 62} ${86 - n * 3} ${660 + n * 62}`)
          .join(''),
        darker(light, 0.34),
        4,
        'opacity=".5"',
      ),
    skin: () => '',
  }[cover]();
  const wings = wing
    ? mirrored(
        path(
          'M110 600C200 640 262 760 262 900C262 1010 236 1090 200 1130C176 1020 150 900 128 800C114 730 104 650 110 600Z',
          wing,
        ) +
          line(
            'M150 690C196 760 214 860 210 960M176 700C226 780 240 880 232 990M136 760C164 840 178 930 178 1030',
            darker(wing, 0.4),
            4,
            'opacity=".4"',
          ),
      )
    : '';
  return `<clipPath id="torso"><path d="${d}"/></clipPath>${path(d, c)}<g clip-path="url(#torso)">
    ${marks?.(c) ?? ''}${path(CHEST, light)}${grown}${breast?.(c) ?? ''}
    <g filter="url(#drape)">${path('M-90 560C-60 640 60 640 90 560L110 620C60 690 -60 690 -110 620Z', '#1C0E2C', 'opacity=".3"')}${mirrored(line('M126 860C118 950 116 1040 118 1130', '#1C0E2C', 16, 'opacity=".22"'))}</g></g>
    ${wings}<path d="${d}" fill="url(#bodyShade)"/>`;
}

/** Dots or rings all over, as on a leopard or a fawn. */
export const spots = (color, r, count, [left, right], [top, low], size, isRing) =>
  repeat(count, () => {
    const [x, y, s] = [r(left, right), r(top, low), r(size * 0.7, size)];
    return isRing
      ? `<ellipse cx="${x.toFixed(0)}" cy="${y.toFixed(0)}" rx="${s.toFixed(0)}" ry="${(s * 0.86).toFixed(0)}" fill="none" stroke="${color}" stroke-width="${(s * 0.5).toFixed(1)}" stroke-dasharray="${(s * 1.6).toFixed(0)} ${(s * 0.6).toFixed(0)}" opacity=".8"/>`
      : `<circle cx="${x.toFixed(0)}" cy="${y.toFixed(0)}" r="${s.toFixed(1)}" fill="${color}" opacity=".7"/>`;
  });

export const ringed = (color, r) =>
  spots(mix(color, '#1E1014', 0.8), r, 46, [-240, 240], [620, 1130], 17, true);
