// What people wear on their heads.
import { darker, lighter, line, mirrored, path } from './paint.mjs';

/**
 * Without a kind the result is an empty string, so the call can be dropped straight into a
 * template. Any kind other than 'round' gets the rectangular lens. The default colour steps in
 * only when the argument is undefined.
 */
export function glasses(kind, color = '#3B2B35') {
  if (!kind) return '';
  // Both shapes keep nearly the same edges, x = 17 to 87 for round and 16 to 90 for rectangular,
  // because the bridge (ending at 17) and the arms (starting at 89) are shared. They set no fill
  // or stroke, and take those from the group below.
  const lens =
    kind === 'round'
      ? '<ellipse cx="52" cy="447" rx="35" ry="33"/>'
      : '<rect x="16" y="420" width="74" height="52" rx="15"/>';
  // The faint fill-opacity leaves the frame's stroke solid. The two glints at the end are written
  // out instead of mirrored so that both slant the same way; the second is the first moved by 104,
  // the distance between lens centres.
  return `<g fill="#fff" fill-opacity=".1" stroke="${color}" stroke-width="5">${mirrored(lens)}</g>
    ${line(`M-17 443 C-8 436 8 436 17 443`, color, 5)}
    ${mirrored(line('M89 440 L114 436', color, 5))}
    <g opacity=".35" stroke="#fff" stroke-width="4" stroke-linecap="round"><path d="M-72 436 L-60 424 M32 436 L44 424"/></g>`;
}

/**
 * Looked up by name; entries return markup already placed on the head, so no extra transform is
 * needed. An unknown name gives undefined, not an empty drawing as glasses does.
 */
export const HATS = {
  // The brim follows the crown to cover its lower edge. The middle seam stops at y = 306, just
  // above the brim's top edge, which is about 311 there.
  cap: (
    c,
  ) => `${path('M-130 342 C-138 240 -84 196 0 194 C84 196 138 240 130 342 C60 316 -60 316 -130 342Z', c)}
    ${path('M-130 334 C-70 304 70 304 130 334 C150 352 150 366 140 370 C70 340 -70 340 -140 370 C-150 366 -150 352 -130 334Z', darker(c, 0.3))}
    ${line('M0 196 V306 M-70 212 C-90 240 -92 276 -90 318 M70 212 C90 240 92 276 90 318', darker(c, 0.3), 3, 'opacity=".5"')}`,
  // The brim is painted after the crown and band: at the middle its top edge is at y = 294, 6
  // above the crown's flat base at 300, which it hides.
  panama: (c) => `${path('M-104 300 C-108 200 -70 172 0 176 C70 172 108 200 104 300Z', c)}
    ${path('M-107 272 C-60 254 60 254 107 272 L108 304 C60 286 -60 286 -108 304Z', '#3A2A33')}
    ${path('M-196 330 C-150 282 150 282 196 330 C150 336 100 322 0 322 C-100 322 -150 336 -196 330Z', lighter(c, 0.25))}
    ${line('M-30 180 C-20 200 20 200 30 180', darker(c, 0.3), 4, 'opacity=".4"')}`,
  peci: (
    c,
  ) => `${path('M-118 330 C-122 250 -112 214 -104 206 C-40 190 40 190 104 206 C112 214 122 250 118 330 C50 306 -50 306 -118 330Z', c)}
    ${line('M-102 208 C-40 222 40 222 102 208', lighter(c, 0.3), 4, 'opacity=".5"')}`,
  // Here c tints only the band, and the crown stays off-white. Band and peak have the same
  // outlines as in driver but are written out twice, so a change of shape has to be made in both.
  captain: (
    c,
  ) => `${path('M-150 264 C-150 196 -70 170 0 170 C70 170 150 196 150 264 C130 292 100 300 0 300 C-100 300 -130 292 -150 264Z', '#F7F3EA')}
    ${path('M-122 280 C-60 300 60 300 122 280 L124 322 C60 304 -60 304 -124 322Z', c)}
    ${path('M-124 320 C-60 300 60 300 124 320 C118 352 60 340 0 340 C-60 340 -118 352 -124 320Z', '#1E1A26')}
    <circle cy="306" r="13" fill="#E8B64C"/><path d="M-26 306 H26" stroke="#E8B64C" stroke-width="5"/>`,
  // Unlike captain, c fills the crown and the band is a darker shade of it.
  driver: (
    c,
  ) => `${path('M-150 264 C-150 196 -70 172 0 172 C70 172 150 196 150 264 C130 292 100 300 0 300 C-100 300 -130 292 -150 264Z', c)}
    ${path('M-122 280 C-60 300 60 300 122 280 L124 322 C60 304 -60 304 -124 322Z', darker(c, 0.3))}
    ${path('M-124 320 C-60 300 60 300 124 320 C118 352 60 340 0 340 C-60 340 -118 352 -124 320Z', '#1E1A26')}
    ${line('M-118 300 C-60 318 60 318 118 300', '#E8B64C', 5)}<circle cy="262" r="12" fill="#E8B64C"/>`,
  beret: (
    c,
  ) => `${path('M-128 326 C-176 300 -164 210 -60 188 C40 166 154 188 162 250 C166 290 134 300 126 326 C60 298 -60 298 -128 326Z', c)}
    ${line('M-126 318 C-60 292 60 292 124 318', darker(c, 0.35), 9)}${line('M10 178 q6 -14 2 -24', darker(c, 0.2), 8)}`,
  // The bobble goes first so the crown covers its lower part. Ribs start lower towards the sides
  // to follow the curved cuff: y = 284 at x = 0, but about 296.5 at x = 104.
  beanie: (c) => `<circle cy="176" r="30" fill="${lighter(c, 0.4)}"/>
    ${path('M-130 330 C-136 226 -82 184 0 182 C82 184 136 226 130 330Z', c)}
    ${path('M-137 300 C-60 272 60 272 137 300 L134 358 C60 330 -60 330 -134 358Z', lighter(c, 0.2))}
    ${line([-104, -70, -35, 0, 35, 70, 104].map((x) => `M${x} ${284 + Math.abs(x) * 0.12} v44`).join(' '), darker(c, 0.25), 4, 'opacity=".45"')}`,
  // The straw lines fan out from just under the tip and stop near the curved rim; the middle one
  // ends at 374, where the rim is at 375.
  cone: (c) => `${path('M0 142 L222 348 C120 384 -120 384 -222 348Z', c)}
    ${line('M0 144 L-150 364 M0 144 L-76 372 M0 144 V374 M0 144 L76 372 M0 144 L150 364', darker(c, 0.35), 3, 'opacity=".5"')}
    ${line('M-214 346 C-120 378 120 378 214 346', darker(c, 0.25), 6, 'opacity=".6"')}`,
  // These rest well above the eyes, at y = 296 against 447 for the glasses. Only the glass takes
  // c; strap and rims have fixed colours, and the rims cover the strap.
  goggles: (c) => `${line('M-130 330 C-70 276 70 276 130 330', '#4A342C', 18)}
    ${mirrored(`<circle cx="46" cy="296" r="36" fill="#B98A4A"/><circle cx="46" cy="296" r="26" fill="${c}"/><path d="M30 290 l16 -14" stroke="#fff" stroke-width="6" stroke-linecap="round" opacity=".6"/>`)}`,
  // The six folds start at (0, 320), just above the point at (0, 322) where the two halves of the
  // lower edge meet. Move both together.
  turban: (
    c,
  ) => `${path('M-136 354 C-178 226 -96 150 0 150 C96 150 178 226 136 354 C92 300 40 290 0 322 C-40 290 -92 300 -136 354Z', c)}
    ${line('M0 320 C-20 250 -90 210 -140 236 M0 320 C-50 270 -110 262 -148 286 M0 320 C20 250 90 210 140 236 M0 320 C50 270 110 262 148 286 M0 320 C-6 250 -40 190 -86 178 M0 320 C6 250 40 190 86 178', darker(c, 0.35), 5, 'opacity=".4"')}`,
  // The knot and its tails are left out of mirrored on purpose of shape: they hang on the right
  // side only, as in ribbon and headband.
  cloth: (
    c,
  ) => `${path('M-127 350 C-136 236 -82 192 0 190 C82 192 136 236 127 350 C60 308 -60 308 -127 350Z', c)}
    ${path('M112 326 C150 300 176 312 172 330 C160 342 138 344 122 340Z M114 336 C146 346 160 376 146 388 C128 384 116 362 110 344Z', darker(c, 0.14))}
    ${line('M-122 332 C-60 294 60 294 122 332 M-100 272 C-60 244 60 244 100 272', darker(c, 0.4), 5, 'opacity=".35"')}`,
  ribbon: (c) => `${line('M-132 336 C-80 268 80 268 132 336', c, 17)}
    ${path('M118 300 C170 300 190 360 176 420 C160 390 140 350 112 326Z M116 310 C146 340 150 400 130 452 C118 410 112 360 106 330Z', darker(c, 0.12))}`,
  headband: (
    c,
  ) => `${path('M-133 348 C-140 300 -100 240 0 240 C100 240 140 300 133 348 C110 298 60 280 0 280 C-60 280 -110 298 -133 348Z', c)}
    ${path('M96 262 C130 220 170 226 172 250 C160 272 130 280 108 284Z M100 272 C150 270 176 300 164 320 C140 324 116 304 100 272Z', darker(c, 0.12))}`,
  // Worn low, from y = 636 to 760, below the earrings. The band's end at (104, 684) is hidden by
  // the cup, which is drawn after it.
  headphones: (c) =>
    mirrored(
      `${line('M50 636 C86 634 104 652 104 684', darker(c, 0.14), 19)}<rect x="70" y="672" width="70" height="88" rx="30" fill="${c}"/><rect x="62" y="684" width="22" height="64" rx="11" fill="#2A2230"/>${line('M118 694 C126 706 126 726 118 738', lighter(c, 0.5), 5, 'opacity=".6"')}`,
    ),
  // Rotating before translating carries the petals around the centre: at 72 degrees the middle of
  // a petal falls near (19, -6). In the other order they would all spin in place at (0, -20).
  flower: (c) =>
    `<g transform="translate(-112 300)">${[0, 72, 144, 216, 288].map((a) => `<ellipse transform="rotate(${a}) translate(0 -20)" rx="14" ry="19" fill="${c}"/>`).join('')}<circle r="10" fill="#F6C453"/></g>`,
  // Takes no colour; one passed in is ignored.
  brush: () =>
    `<g transform="translate(70 206) rotate(38)"><rect x="-5" y="-92" width="10" height="130" rx="5" fill="#B5793F"/><rect x="-7" y="-104" width="14" height="20" fill="#C9CCD4"/><path d="M-7 -104 C-10 -124 0 -140 2 -144 C8 -130 10 -118 7 -104Z" fill="#2F6FB0"/></g>`,
  // The bead sits at x = 112, on the end of a rod reaching 110, and the turn of 24 degrees makes
  // that the lower end.
  pin: (c) =>
    `<g transform="translate(40 200) rotate(24)"><rect x="-110" y="-5" width="220" height="10" rx="5" fill="#6B4028"/><circle cx="112" r="11" fill="${c}"/></g>`,
};

/**
 * Drawn for the right ear and doubled by mirrored, around x = 120 to 124, so a lone earring is not
 * possible here.
 */
export const earrings = {
  hoop: (c) => mirrored(`<circle cx="124" cy="514" r="19" fill="none" stroke="${c}" stroke-width="6"/>`),
  stud: (c) => mirrored(`<circle cx="120" cy="488" r="6" fill="${c}"/>`),
  // The stem runs to y = 500 and the diamond starts at 498, an overlap of 2 that leaves no gap
  // between them.
  drop: (c) =>
    mirrored(`${line('M120 486 V500', c, 3)}<path d="M120 498 l11 18 l-11 18 l-11 -18Z" fill="${c}"/>`),
};
