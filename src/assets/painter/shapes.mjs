// Simple forms that things are made of, and where somebody has them.
import { lighter, line, path } from './pen.mjs';

export const WOOD = '#8A5A3C';
export const STEEL = '#B8C0CE';
export const INK = '#2E2A36';
export const CREAM = '#FBF6EA';
export const GOLD = '#E8B64C';
export const LEAF = '#5F9A62';

export const at = (x, y, turn, drawn, size = 1) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${size})">${drawn}</g>`;
export const rod = (x, y, w, h, color, round = w / 2) =>
  `<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="${round}" fill="${color}"/><rect x="${x + w * 0.18}" y="${y + 4}" width="${w * 0.24}" height="${h - 8}" rx="${w * 0.12}" fill="#fff" opacity=".24"/>`;
export const disc = (x, y, size, color, more = '') =>
  `<circle cx="${x}" cy="${y}" r="${size}" fill="${color}" ${more}/>`;
export const oval = (x, y, rx, ry, color, more = '') =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${color}" ${more}/>`;
export const box = (x, y, w, h, color, round = 6, more = '') =>
  `<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="${round}" fill="${color}" ${more}/>`;
export const ring = (x, y, size, color, width) =>
  `<circle cx="${x}" cy="${y}" r="${size}" fill="none" stroke="${color}" stroke-width="${width}"/>`;

/** Where the light falls, and where it doesn't. */
export const glint = (d, width = 6) => line(d, '#fff', width, 'opacity=".5"');
export const dim = (d) => path(d, '#1C0E2C', 'opacity=".16"');
export const steam = (x, y) =>
  line(
    `M${x - 16} ${y}c-18 -24 18 -36 2 -64M${x + 16} ${y}c-18 -24 18 -36 2 -64`,
    '#FFF8EC',
    7,
    'opacity=".6"',
  );

/** Held before the shoulder, before the chest, or standing on a table at which they sit. */
export const inHand = (drawn, turn = 0, size = 1) => at(148, 832, turn, drawn, size);
export const inArms = (drawn, turn = 0, size = 1) => at(20, 868, turn, drawn, size);
export const onTable = (drawn, size = 1, wood = '#A8744A') =>
  `${path('M-420 908C-420 898 -412 894 -404 894H404C412 894 420 898 420 908L440 1130H-440Z', wood)}${line('M-408 902H408', lighter(wood, 0.4), 8)}${at(0, 912, 0, drawn, size)}`;
