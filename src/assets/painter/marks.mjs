// What a face bears: freckles, scars, flour, tears …
import { darker, lighter, line, mirrored, mix, path, repeat } from './pen.mjs';

const smudge = (x, y, rx, ry, turn, color, light) =>
  `<ellipse transform="translate(${x} ${y}) rotate(${turn})" rx="${rx}" ry="${ry}" fill="${color}" opacity="${light}"/>`;
const smudges = (color, light) =>
  `<g filter="url(#blend)">${smudge(-64, 496, 34, 13, -24, color, light)}${smudge(-48, 512, 20, 8, -10, color, light)}${smudge(70, 478, 22, 9, 30, color, light)}${smudge(24, 338, 30, 9, -12, color, light * 0.8)}${smudge(4, 506, 9, 7, 0, color, light)}</g>`;
const ring = (x, y, size) =>
  `<circle cx="${x}" cy="${y}" r="${size}" fill="none" stroke="#F4F8FF" stroke-width="5"/><circle cx="${x - size * 0.6}" cy="${y - size * 0.6}" r="1.6" fill="#fff"/>`;

const MARKS = {
  freckles: (skin, r) => {
    const dot = darker(skin, 0.42);
    return repeat(34, () => {
      const x = r(-88, 88);
      return `<circle cx="${x.toFixed(0)}" cy="${(484 + r(-14, 14) - Math.abs(x) * 0.06).toFixed(0)}" r="${r(1.2, 2.6).toFixed(1)}" fill="${dot}" opacity=".5"/>`;
    });
  },
  scar: (skin) =>
    line('M54 466C66 490 72 512 90 542', mix(darker(skin, 0.4), '#B8403A', 0.45), 10, 'opacity=".85"') +
    line('M55 468C67 492 73 513 90 541', lighter(skin, 0.6), 3.4) +
    line('M52 492L78 482M62 514L90 503', mix(skin, '#B8403A', 0.6), 4.4, 'opacity=".8"'),
  soot: () => smudges('#2A2428', 0.52),
  flour: () => smudges('#FFFFFF', 0.86),
  paint: () =>
    smudge(-66, 494, 22, 9, -24, '#3C8AC8', 0.9) +
    smudge(-52, 514, 12, 6, -10, '#F2B63D', 0.9) +
    smudge(70, 486, 18, 8, 24, '#E0566E', 0.9) +
    smudge(62, 504, 9, 6, 0, '#5AA86A', 0.9),
  tears: () =>
    mirrored(
      path('M58 474C66 490 68 506 60 512C52 508 50 490 58 474Z', '#BFE4FF', 'opacity=".9"') +
        line('M58 470C62 496 58 520 62 552', '#D8F0FF', 5, 'opacity=".7"') +
        '<circle cx="57" cy="502" r="2.4" fill="#fff"/>',
    ),
  rings: (skin) =>
    `<g filter="url(#blend)">${mirrored(path('M28 466C42 486 72 486 88 462C84 492 38 496 28 466Z', mix(darker(skin, 0.5), '#5A4A7A', 0.5), 'opacity=".6"'))}</g>`,
  dimples: (skin) => mirrored(line('M56 540C62 546 63 555 59 562', darker(skin, 0.5), 3.4, 'opacity=".6"')),
  blush: () =>
    `<g filter="url(#blend)">${mirrored('<ellipse cx="68" cy="500" rx="32" ry="20" fill="#F0605E" opacity=".46"/>')}<ellipse cy="504" rx="16" ry="11" fill="#F0605E" opacity=".4"/></g>`,
  mole: () => '<circle cx="46" cy="530" r="4" fill="#3A2228"/>',
  bandage: () =>
    '<g transform="translate(-62 500) rotate(-24)"><rect x="-30" y="-11" width="60" height="22" rx="11" fill="#E8BE98" stroke="#B88A66" stroke-width="2"/><rect x="-11" y="-11" width="22" height="22" fill="#F6DCC0"/></g>',
  // Painted for the circus.
  clown: () =>
    path(
      'M-62 560C-60 510 -30 528 0 526C30 528 60 510 62 560C50 604 -50 604 -62 560Z',
      '#FFFFFF',
      'opacity=".92"',
    ) +
    mirrored(
      path(
        'M28 396C40 372 74 372 86 398C90 440 84 478 56 486C32 478 24 440 28 396Z',
        '#FFFFFF',
        'opacity=".7"',
      ) + '<circle cx="78" cy="508" r="16" fill="#F0605E" opacity=".7"/>',
    ) +
    '<circle cx="0" cy="506" r="22" fill="#E0342E"/><circle cx="-7" cy="498" r="6" fill="#fff" opacity=".8"/>',
  nosering: () => ring(12, 517, 10),
  browring: () =>
    line('M82 400L87 424', '#C8CEDA', 4) +
    '<circle cx="82" cy="400" r="6" fill="#F4F8FF"/><circle cx="87" cy="424" r="6" fill="#F4F8FF"/>',
};

export const MARK_NAMES = [...Object.keys(MARKS).filter((name) => name !== 'clown'), 'tattoo'];

/** On the face; `r` is the person's own. */
export const marked = (marks, skin, r) => marks.map((name) => MARKS[name]?.(skin, r) ?? '').join('');

/** Ink on the neck, and where a low neckline leaves more of it. */
export const tattoo = (skin) => {
  const ink = mix(skin, '#1E2A3E', 0.72);
  return `<g opacity=".86">${line('M22 612C44 618 52 636 40 648C30 656 20 646 28 638M40 648C34 660 38 668 50 668M-20 622L-34 614L-30 630L-44 636L-28 640L-30 654L-18 644', ink, 5)}${path('M-8 640C2 628 12 632 10 644C8 654 -4 656 -8 640Z', ink)}</g>`;
};
