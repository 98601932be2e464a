// What all clothes are cut from: somebody's measures, and the parts that fit them.
import { darker, lighter, line, mirrored, path, repeat } from './pen.mjs';

export const GOLD = '#E8B64C';

/** The shoulders, and the measures that all clothes are cut to: `s` is half their width, `n` half of the neck's, `y` its foot. */
export function measure({ man, broad = 0, girth = 0, neck = 0 }) {
  const [s, n, y] = man
    ? [252 + broad * 20 + girth * 24, 63 + girth * 7 + neck * 9, 656]
    : [212 + broad * 20 + girth * 26, 47 + girth * 7 + neck * 7, 662];
  const belly = Math.max(0, girth) * 40;
  const torso = `M${-n - 13} ${y - 8}C${-n - 34} ${y + 14} ${-s * 0.6} ${y + 22} ${-s + 40} ${y + 46}C${-s + 6} ${y + 62} ${-s - 10} ${y + 112} ${-s - 14} ${y + 186}C${-s - 18 - belly} 900 ${-s - 24 - belly} 1000 ${-s - 30 - belly} 1130H${s + 30 + belly}C${s + 24 + belly} 1000 ${s + 18 + belly} 900 ${s + 14} ${y + 186}C${s + 10} ${y + 112} ${s - 6} ${y + 62} ${s - 40} ${y + 46}C${s * 0.6} ${y + 22} ${n + 34} ${y + 14} ${n + 13} ${y - 8}C44 ${y + 34} -44 ${y + 34} ${-n - 13} ${y - 8}Z`;
  return { s, n, y, torso };
}

/** Something that lies on cloth, with the shadow that it throws there. */
export const laid = (d, color, more = '') =>
  `<path d="${d}" transform="translate(4 8)" fill="#1C0E2C" opacity=".3" filter="url(#blend)"/>${path(d, color, more)}`;
export const seam = (d, color, wide = 3) => line(d, darker(color, 0.36), wide, 'opacity=".5"');
export const button = (x, y, color, size = 6) =>
  `<circle cx="${x + 1}" cy="${y + 2}" r="${size}" fill="#1C0E2C" opacity=".35"/><circle cx="${x}" cy="${y}" r="${size}" fill="${color}"/><circle cx="${x - size * 0.3}" cy="${y - size * 0.3}" r="${size * 0.34}" fill="#fff" opacity=".6"/>`;
export const buttons = (x, from, count, color, step = 62, size = 6) =>
  repeat(count, (k) => button(x, from + k * step, color, size));

/** The parts that clothes are made of, cut to somebody's measures. */
export const PARTS = ({ s, n, y }, skin) => ({
  skin,
  crew: (c, wide = 17) =>
    line(`M${-n - 17} ${y - 5}C${-n + 4} ${y + 44} ${n - 4} ${y + 44} ${n + 17} ${y - 5}`, c, wide) +
    line(
      `M${-n - 24} ${y + 4}C${-n} ${y + 54} ${n} ${y + 54} ${n + 24} ${y + 4}`,
      darker(c, 0.4),
      2,
      'opacity=".4"',
    ) +
    repeat(11, (k) => {
      const t = (k - 5) / 5;
      return line(
        `M${t * (n + 6)} ${y + 31 - t * t * 31 - 7} l${t * 4} 13`,
        darker(c, 0.4),
        1.8,
        'opacity=".35"',
      );
    }),
  skinTo: (low, wide = 6) =>
    path(
      `M${-n - 13} ${y - 8}C${-n + 4} ${y + 10} ${-wide * 2} ${low - 40} ${-wide * 0.4} ${low}H${wide * 0.4}C${wide * 2} ${low - 40} ${n - 4} ${y + 10} ${n + 13} ${y - 8}C40 ${y + 20} -40 ${y + 20} ${-n - 13} ${y - 8}Z`,
      skin,
    ) +
    `<g filter="url(#blend)">${line(`M-14 ${y + 14}C-26 ${y + 24} -50 ${y + 24} -66 ${y + 16}M14 ${y + 14}C26 ${y + 24} 50 ${y + 24} 66 ${y + 16}`, darker(skin, 0.42), 4, 'opacity=".4"')}</g>`,
  vee: (low, c, wide = 15) =>
    line(
      `M${-n - 17} ${y - 6}C${-n + 6} ${y + 20} -22 ${low - 36} 0 ${low}C22 ${low - 36} ${n - 6} ${y + 20} ${n + 17} ${y - 6}`,
      c,
      wide,
    ),
  high: (c, top = 62) => {
    const d = `M${-n - 4} ${y - top}C-34 ${y - top + 22} 34 ${y - top + 22} ${n + 4} ${y - top}C${n + 8} ${y - 26} ${n + 20} ${y} ${n + 30} ${y + 12}C40 ${y + 42} -40 ${y + 42} ${-n - 30} ${y + 12}C${-n - 20} ${y} ${-n - 8} ${y - 26} ${-n - 4} ${y - top}Z`;
    return (
      laid(d, lighter(c, 0.07)) +
      seam(
        `M${-n - 8} ${y - top * 0.5}C-34 ${y - top * 0.5 + 24} 34 ${y - top * 0.5 + 24} ${n + 8} ${y - top * 0.5}`,
        c,
      )
    );
  },
  collar: (c, spread = 0) =>
    mirrored(
      laid(
        `M${n - 5} ${y - 44}C${n + 10} ${y - 22} ${n + 26} ${y - 2} ${n + 36} ${y + 12}L${n + 2 + spread} ${y + 76 + spread * 0.3}L${spread * 0.7} ${y + 34 + spread * 1.5}C24 ${y + 16} ${n - 14} ${y - 8} ${n - 5} ${y - 44}Z`,
        c,
      ) + seam(`M${n + 30} ${y + 14}L${n + spread} ${y + 67 + spread * 0.3}`, c, 2),
    ),
  placket: (c, gold) =>
    seam(`M-13 ${y + 60}V1130M13 ${y + 50}V1130`, c, 2.4) + buttons(0, y + 76, 5, gold ?? lighter(c, 0.5)),
  inside: (c, low = 300) =>
    path(
      `M${-n - 14} ${y - 8}C-44 ${y + 34} 44 ${y + 34} ${n + 14} ${y - 8}C${n + 10} ${y + 90} 34 ${y + 200} 0 ${y + low}C-34 ${y + 200} ${-n - 10} ${y + 90} ${-n - 14} ${y - 8}Z`,
      c,
    ),
  lapels: (c, { low = 290, wide = 0, edge } = {}) =>
    mirrored(
      laid(
        `M${n + 6} ${y - 26}C${n + 26} ${y - 4} ${n + 46} ${y + 14} ${n + 60 + wide} ${y + 34}L${n + 30 + wide} ${y + 104}L${n + 50 + wide} ${y + 120}L3 ${y + low}C20 ${y + 170} ${n - 2} ${y + 60} ${n + 6} ${y - 26}Z`,
        edge ?? lighter(c, 0.1),
      ) + seam(`M${n + 30 + wide} ${y + 104}C${n + 18} ${y + 80} ${n + 8} ${y + 40} ${n + 8} ${y + 4}`, c),
    ) + seam(`M0 ${y + low}V1130`, c, 4),
  bib: (c, high = 132) =>
    laid(
      `M-90 ${y + high}C-30 ${y + high + 12} 30 ${y + high + 12} 90 ${y + high}C104 ${y + 200} 130 ${y + 240} 150 1130H-150C-130 ${y + 240} -104 ${y + 200} -90 ${y + high}Z`,
      c,
    ) +
    mirrored(path(`M64 ${y + high + 6}L${n + 34} ${y + 14}L${n + 60} ${y + 26}L90 ${y + high + 4}Z`, c)) +
    seam(
      `M-86 ${y + high + 14}C-30 ${y + high + 26} 30 ${y + high + 26} 86 ${y + high + 14}M-50 ${y + 250}H50V${y + 340}`,
      c,
    ),
  zip: (c) =>
    line(`M0 ${y + 24}V1130`, darker(c, 0.5), 7) +
    line(`M0 ${y + 24}V1130`, '#D8DCE4', 3, 'stroke-dasharray="4 5"'),
  // The wearer's left side lies on top.
  crossed(c, edge) {
    const fold = (d) => line(d, edge, 40) + line(d, darker(c, 0.14), 24);
    return `${fold(`M${-n - 14} ${y - 8}C${-n + 4} ${y + 40} 0 ${y + 100} 60 ${y + 170}`)}${path(`M${n + 30} ${y + 6}C${n} ${y + 90} 8 ${y + 130} -16 ${y + 200}L84 ${y + 214}L${n + 34} ${y + 70}Z`, c)}${fold(`M${n + 14} ${y - 8}C${n - 8} ${y + 60} -10 ${y + 170} -150 ${y + 390}`)}`;
  },
  sash: (c, at = 250) =>
    laid(
      `M${-s - 10} ${y + at}C-80 ${y + at + 22} 80 ${y + at + 22} ${s + 10} ${y + at}V${y + at + 130}C80 ${y + at + 150} -80 ${y + at + 150} ${-s - 10} ${y + at + 130}Z`,
      c,
    ) + seam(`M${-s} ${y + at + 40}C-80 ${y + at + 62} 80 ${y + at + 62} ${s} ${y + at + 40}`, c),
  bow: (c, at = 40, size = 1) =>
    `<g transform="translate(0 ${y + at}) scale(${size})">${mirrored(laid('M6 0C30 -30 62 -34 76 -24C82 0 78 24 70 34C48 34 22 20 6 6Z', c) + line('M14 0C34 -8 50 -10 62 -8', darker(c, 0.4), 3, 'opacity=".5"') + path('M4 8C18 40 26 70 44 96L18 90L6 104C2 70 0 40 0 10Z', darker(c, 0.14)))}<rect x="-13" y="-14" width="26" height="28" rx="8" fill="${lighter(c, 0.14)}"/></g>`,
  tie: (c) =>
    laid(`M-14 ${y + 32}H14L10 ${y + 58}L24 ${y + 230}L0 ${y + 262}L-24 ${y + 230}L-10 ${y + 58}Z`, c) +
    seam(`M-12 ${y + 56}H12`, c),
  frill: (c, from, to, count = 13, size = 15) =>
    repeat(count, (k) => {
      const t = k / (count - 1);
      const [x, at] = [from[0] + (to[0] - from[0]) * t, from[1] + (to[1] - from[1]) * t];
      return `<circle cx="${x.toFixed(0)}" cy="${at.toFixed(0)}" r="${size}" fill="${k % 2 ? c : darker(c, 0.08)}"/>`;
    }),
  pocket: (c, x, at) =>
    seam(`M${x - 34} ${at}H${x + 34}V${at + 60}L${x} ${at + 74}L${x - 34} ${at + 60}Z`, c),
});
