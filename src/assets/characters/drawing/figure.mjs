// The people themselves.
import { body, scarf } from './clothes.mjs';
import { beard, brows, eyes, headShape, mouth, nose } from './face.mjs';
import { COVERS, HAIR } from './hair.mjs';
import { darker, lighter, line, mirrored, path, strands } from './paint.mjs';
import { THINGS } from './things.mjs';
import { earrings, glasses, HATS } from './worn.mjs';

const SKINS = {
  fair: '#FBDCC8',
  light: '#F5CDB0',
  warm: '#EDBB95',
  olive: '#DDA77F',
  tan: '#CB9066',
  brown: '#A8704A',
  deep: '#835136',
  dark: '#633B28',
};

export function figure(look) {
  const skin = SKINS[look.skin];
  const cover = look.cover && COVERS[look.cover](look.coverColor);
  const hair = look.hair ?? '#2B2024';
  const style = cover ?? HAIR[look.style](hair);
  const top = cover ? look.coverColor : hair;
  const head = headShape({ round: look.features[6], ...look });
  const shine = (style.lines ?? []).length ? strands(style.lines, lighter(top, 0.42), 4, 0.36) : '';
  const front =
    path(style.front, top, 'fill-rule="evenodd"') +
    `<path d="${style.front}" fill="url(#hairLight)" fill-rule="evenodd"/>`;
  const ears =
    look.cover && look.cover !== 'shawl'
      ? ''
      : mirrored(
          `${path('M108 436 C130 420 140 446 132 470 C126 494 112 500 106 490Z', darker(skin, 0.06))}${line('M116 446 C128 444 126 466 118 476', darker(skin, 0.36), 3, 'opacity=".6"')}`,
        );
  const freckles = look.freckles
    ? [
        [-74, 480],
        [-62, 488],
        [-50, 480],
        [-84, 490],
        [-68, 474],
        [74, 480],
        [62, 488],
        [50, 480],
        [84, 490],
        [68, 474],
        [-8, 484],
        [8, 488],
      ]
        .map(([x, y]) => `<circle cx="${x}" cy="${y}" r="2.3" fill="${darker(skin, 0.4)}" opacity=".5"/>`)
        .join('')
    : '';
  // Everybody has their own distances and widths.
  const own = (part, y, wider, lower, parts) => {
    const [by, down] = [
      1 + (look.features[part] - 0.5) * 2 * wider,
      (look.features[part + 3] - 0.5) * 2 * lower,
    ];
    return `<g transform="translate(0 ${y + down}) scale(${by} ${(1 + by) / 2}) translate(0 ${-y})">${parts}</g>`;
  };
  const thing = (place) => THINGS[look.has]?.[place]?.(look.hasColor) ?? '';
  const tilted = (parts) => `<g transform="rotate(${look.tilt ?? 0} 0 640)">${parts}</g>`;
  return `
    <defs>
      <clipPath id="head"><path d="${head}"/></clipPath>
      <linearGradient id="faceShade" x1="0" x2="1" y1=".3" y2=".7">
        <stop offset="0" stop-color="${lighter(skin, 0.5)}" stop-opacity=".55"/>
        <stop offset=".42" stop-color="${skin}" stop-opacity="0"/>
        <stop offset="1" stop-color="${darker(skin, 0.42)}" stop-opacity=".5"/>
      </linearGradient>
    </defs>
    ${tilted(style.back)}
    ${thing('behind')}
    ${body(look, skin)}
    ${tilted(`${ears}
    ${path(head, skin)}
    <path d="${head}" fill="url(#faceShade)"/>
    <g clip-path="url(#head)">
      <path d="${style.front}" transform="translate(5 15)" fill="${darker(skin, 0.5)}" opacity=".3" fill-rule="evenodd"/>
      <g filter="url(#soft)" opacity="${(look.man ? 0.18 : 0.26) * (['deep', 'dark', 'brown'].includes(look.skin) ? 0.55 : 1)}"><ellipse cx="-74" cy="496" rx="30" ry="19" fill="#E8584F"/><ellipse cx="74" cy="496" rx="30" ry="19" fill="#E8584F"/></g>
      ${look.age > 1 ? line('M-44 372 C-16 364 16 364 44 372 M-36 352 C-12 346 12 346 36 352', darker(skin, 0.3), 2.4, 'opacity=".35"') : ''}
    </g>
    ${freckles}
    ${own(0, 505, 0.1, 0, nose(look, skin))}${beard(look)}${own(1, 552, 0.12, 3, mouth(look, skin))}
    ${own(2, 446, 0.07, 4, eyes(look, skin) + brows({ ...look, hair }, skin))}
    ${front}
    ${style.over ? style.over(shine) : shine}
    ${look.earrings ? earrings[look.earrings](look.metal ?? '#E8B64C') : ''}
    ${glasses(look.glasses, look.frame)}
    ${look.hat && look.hat !== 'headphones' ? HATS[look.hat](look.hatColor) : ''}`)}
    ${look.scarf ? scarf(look.scarf) : ''}
    ${look.hat === 'headphones' ? HATS.headphones(look.hatColor) : ''}
    ${thing('front')}`;
}
