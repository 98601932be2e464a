// What people have with them: behind their shoulders, or before them.
import { darker, lighter, line, mirrored, path } from './paint.mjs';

/**
 * Entries return SVG markup for one carried thing, tinted with the colour c, in a shared space
 * where x = 0 is the middle and y grows downward. Only guitar, sword and pack have a behind part,
 * so a caller has to allow for a missing one. Inside a string, later shapes cover earlier ones, so
 * the order of the pieces is part of the drawing.
 */
export const THINGS = {
  cat: {
    // The translate puts local x = 0 on the cat's own middle, so the ears, eyes and whiskers
    // handed to mirrored are written for the right side only. The ears come before the head
    // ellipse, which hides their roots.
    front: (
      c,
    ) => `<g transform="translate(138 838)">${path('M-86 130 C-92 30 -60 -6 0 -6 C60 -6 92 30 96 130Z', c)}
      ${mirrored(path('M18 -66 C30 -96 46 -112 54 -114 C62 -92 62 -62 54 -34Z', c) + path('M32 -66 C38 -82 46 -94 50 -96 C54 -80 54 -64 50 -50Z', '#E9A0A0'))}
      <ellipse cy="-20" rx="66" ry="54" fill="${c}"/>
      ${mirrored(`<ellipse cx="25" cy="-24" rx="10" ry="12" fill="#F2C24E"/><ellipse cx="25" cy="-24" rx="4" ry="11" fill="#1D1016"/>${line('M34 -2 L72 -8 M34 4 L72 8', lighter(c, 0.5), 2.5, 'opacity=".7"')}`)}
      ${path('M-7 -8 H7 L0 1Z', '#E9A0A0')}${line('M0 1 C-4 10 -14 10 -16 4 M0 1 C4 10 14 10 16 4', darker(c, 0.5), 3)}</g>`,
  },
  bird: {
    // Seen from the side, so nothing is mirrored; the pupil sits 2 units right of the eye white,
    // towards the beak.
    front: (
      c,
    ) => `<g transform="translate(-196 650)">${path('M-34 96 C-60 40 -40 -30 8 -36 C46 -38 56 0 44 40 C34 80 10 96 -6 98 L-20 170 L-40 168Z', c)}
      ${path('M-30 30 C-50 60 -40 100 -14 110 C8 90 14 50 4 26Z', darker(c, 0.22))}${path('M44 -16 C68 -14 70 6 56 16 C50 8 44 0 42 -4Z', '#E8A13C')}
      <circle cx="26" cy="-12" r="9" fill="#fff"/><circle cx="28" cy="-12" r="5" fill="#1D1016"/></g>`,
  },
  mug: {
    // The handle is stroked first so the body covers its two ends. The rim ellipse has rx 52 to
    // match the body's top edge at y = -24; resize them together.
    front: (
      c,
    ) => `<g transform="translate(170 846)">${line('M50 6 C92 0 92 62 46 58', c, 14)}${path('M-52 -24 H52 L46 90 H-46Z', c)}
      <ellipse cy="-24" rx="52" ry="13" fill="${darker(c, 0.25)}"/><ellipse cy="-22" rx="42" ry="9" fill="#5A3324"/>
      ${line('M-16 -48 C-34 -72 2 -84 -14 -112 M16 -48 C-2 -72 34 -84 18 -112', '#FFF8EC', 7, 'opacity=".55"')}</g>`,
  },
  camera: {
    // The strap uses outer coordinates and ends at y = 850, while the camera's box starts at 870 -
    // 40 = 830. The box is painted later, so it hides the last 20 units of strap.
    front: (c) => `${line('M-66 690 C-70 780 -60 820 -50 850 M66 690 C70 780 60 820 50 850', '#3A2A33', 11)}
      <g transform="translate(0 870)"><rect x="-84" y="-40" width="168" height="104" rx="16" fill="${c}"/><rect x="-34" y="-60" width="68" height="28" rx="8" fill="${darker(c, 0.2)}"/>
      <circle cy="14" r="42" fill="#D9D3CA"/><circle cy="14" r="32" fill="#22242E"/><circle cx="-9" cy="4" r="10" fill="#7FA6C8" opacity=".8"/><circle cx="62" cy="-20" r="8" fill="#E4604E"/></g>`,
  },
  guitar: {
    // The turn of -24 degrees swings the top of the neck to the left: the headstock's top middle,
    // local (0, -330), lands near (-284, 398).
    behind: (
      c,
    ) => `<g transform="translate(-150 700) rotate(-24)"><rect x="-15" y="-250" width="30" height="300" rx="6" fill="#4A2C22"/>${path('M-24 -330 H24 L18 -244 H-18Z', c)}
      ${mirrored('<circle cx="28" cy="-310" r="7" fill="#D9D3CA"/><circle cx="27" cy="-284" r="7" fill="#D9D3CA"/>')}</g>`,
    // Just the strap, in a fixed brown, so the colour passed in reaches only the headstock behind.
    front: () => line('M-92 700 C-40 780 90 860 210 930', '#6E3B2A', 22),
  },
  sword: {
    // Here c tints the grip alone. The turn of 28 degrees leans the hilt to the right, bringing
    // the pommel from local (0, -200) to about (264, 523).
    behind: (c) =>
      `<g transform="translate(170 700) rotate(28)"><rect x="-11" y="-190" width="22" height="110" rx="9" fill="${c}"/>${path('M-58 -92 C-20 -76 20 -76 58 -92 L54 -66 C20 -54 -20 -54 -54 -66Z', '#E8B64C')}<circle cy="-200" r="17" fill="#E8B64C"/><rect x="-15" y="-70" width="30" height="200" fill="#4A342C"/></g>`,
    front: () => line('M120 706 C60 790 -80 870 -210 930', '#5A3A2C', 18),
  },
  pack: {
    behind: (c) => `<rect x="-176" y="620" width="352" height="420" rx="70" fill="${darker(c, 0.15)}"/>`,
    front: (c) =>
      mirrored(line('M112 706 C140 770 142 850 132 940', c, 30) + line('M118 800 l26 4', '#E8D9B8', 9)),
  },
  bag: {
    // The flap is drawn last and is 4 units wider than the body on either side, 146 to 334 against
    // 150 to 330. The strap's lower end at (230, 960) disappears under the body.
    front: (c) =>
      `${line('M-108 702 C-30 780 110 860 230 960', c, 20)}${path('M150 880 H330 V1060 H150Z', darker(c, 0.12))}${path('M146 874 H334 V940 C280 964 200 964 146 940Z', c)}`,
  },
  tape: {
    // Tick marks sit 36 units apart and drift right by 0.03 per unit of height, from x = 82 at y =
    // 720 to x = 87.4 at y = 900.
    front: (c) =>
      mirrored(
        line('M70 690 C96 770 92 850 84 930', c, 25) +
          line(
            [720, 756, 792, 828, 864, 900].map((y) => `M${82 + (y - 720) * 0.03} ${y} h16`).join(' '),
            '#4A342C',
            4,
          ),
      ),
  },
  pearls: {
    front: (c) =>
      [...Array(13).keys()]
        .map((n) => {
          // Spreads 13 beads evenly over an arc from -1.25 to 1.25 radians, with n = 6 at angle 0,
          // the lowest point.
          const at = ((n - 6) / 6) * 1.25;
          // The middle bead lands at (0, 742) and the last at about (72, 691). Neighbours are
          // closer than a bead's width of 17.2, so they overlap slightly. The white glint uses the
          // same angle, moved 3 left and 3 up.
          return `<circle cx="${Math.sin(at) * 76}" cy="${668 + Math.cos(at) * 74}" r="8.6" fill="${c}"/><circle cx="${Math.sin(at) * 76 - 3}" cy="${665 + Math.cos(at) * 74}" r="2.6" fill="#fff"/>`;
        })
        .join(''),
  },
  bouquet: {
    // Paper, flowers, then leaves, back to front. Rows are x, y and scale, and later rows overlap
    // earlier ones. Even rows get the lighter tint and odd rows plain c, so reordering rows
    // changes both colour and overlap.
    front: (c) =>
      `<g transform="translate(-120 880)">${path('M-90 -10 L20 160 L110 -20Z', '#F3E6CF')}${[
        [-70, -30, 1.5],
        [-20, -70, 1.7],
        [40, -60, 1.5],
        [88, -24, 1.4],
        [0, -14, 1.8],
        [-44, 14, 1.3],
        [52, 6, 1.4],
      ]
        .map(
          ([x, y, s], n) =>
            `<g transform="translate(${x} ${y}) scale(${s})">${[0, 72, 144, 216, 288].map((a) => `<ellipse transform="rotate(${a})" cy="-13" rx="11" ry="14" fill="${n % 2 ? c : lighter(c, 0.5)}"/>`).join('')}<circle r="7" fill="#F6C453"/></g>`,
        )
        .join(
          '',
        )}${path('M-96 10 C-130 -30 -120 -60 -100 -80 C-84 -50 -80 -20 -84 10Z M108 0 C140 -30 136 -60 120 -76 C100 -50 98 -20 100 4Z', '#5F9A62')}</g>`,
  },
  lantern: {
    // The two see-through circles stack: within radius 74 the glow is about 45% c (1 - 0.78 ×
    // 0.7), and further out 22%. The opaque pane must come before the flame, or it would hide it.
    front: (
      c,
    ) => `<g transform="translate(190 840)"><circle cy="20" r="120" fill="${c}" opacity=".22"/><circle cy="20" r="74" fill="${c}" opacity=".3"/>
      ${line('M-30 -40 C-30 -90 30 -90 30 -40', '#3A2A33', 8)}${path('M-46 -40 H46 L38 -60 H-38Z M-44 86 H44 L52 106 H-52Z', '#3A2A33')}<rect x="-38" y="-40" width="76" height="128" rx="10" fill="#FFF0BE"/>
      ${path('M0 -8 C24 20 22 52 0 60 C-22 52 -24 20 0 -8Z', c)}${line('M-38 -38 V86 M38 -38 V86', '#3A2A33', 7)}</g>`,
  },
};
