// What the heads of furry animals are put together from: outlines, ears, noses and horns.
import { darker, lighter, line, mirrored, path } from './pen.mjs';

export const noseTip = (c, w = 22, y = 520) =>
  path(
    `M${-w} ${y + 4}C${-w * 0.5} ${y - 8} ${w * 0.5} ${y - 8} ${w} ${y + 4}C${w * 0.9} ${y + 20} ${w * 0.4} ${y + 28} 0 ${y + 30}C${-w * 0.4} ${y + 28} ${-w * 0.9} ${y + 20} ${-w} ${y + 4}Z`,
    c,
  ) + `<ellipse cx="${-w * 0.3}" cy="${y + 3}" rx="${w * 0.34}" ry="3.4" fill="#fff" opacity=".6"/>`;

export const EARS = {
  pointed: (c, inner) =>
    path('M30 300C52 206 104 148 146 122C172 196 166 290 126 366Z', c) +
    path('M64 292C82 226 112 188 136 164C148 222 140 282 114 334Z', inner),
  small: (c, inner) =>
    path('M34 296C60 230 108 190 142 178C156 230 152 300 126 360Z', c) +
    path('M66 292C84 246 112 222 132 212C138 250 134 296 114 332Z', inner),
  round: (c, inner) =>
    `<circle cx="102" cy="268" r="52" fill="${c}"/><circle cx="102" cy="270" r="32" fill="${inner}"/>`,
  tiny: (c, inner) =>
    `<circle cx="112" cy="316" r="32" fill="${c}"/><circle cx="114" cy="318" r="18" fill="${inner}"/>`,
  huge: (c, inner) =>
    `<circle cx="136" cy="244" r="86" fill="${c}"/><circle cx="138" cy="248" r="60" fill="${inner}"/>`,
  long: (c, inner) =>
    path('M26 300C20 180 50 60 96 30C136 60 130 200 104 320Z', c) +
    path('M48 290C46 190 66 100 94 74C112 110 108 210 92 304Z', inner),
  hanging: (c) =>
    path('M66 296C130 270 186 320 190 420C192 490 160 520 140 506C118 470 118 390 84 344Z', darker(c, 0.2)),
  tufts: (c) => path('M40 300C70 250 100 200 132 176C140 240 134 290 118 340Z', darker(c, 0.2)),
  // Of those that are hunted: they turn to the side.
  aside: (c, inner) =>
    path('M84 316C130 262 190 246 234 262C226 320 170 368 104 372Z', c) +
    path('M112 328C146 290 186 276 216 280C204 318 164 346 118 352Z', inner),
  upright: (c, inner) =>
    path('M52 290C50 226 72 168 108 140C134 186 130 256 112 310Z', c) +
    path('M70 284C70 236 84 198 104 176C116 212 112 258 102 300Z', inner),
  sails: (c, inner) =>
    path('M96 330C150 230 260 220 300 300C320 400 260 500 170 520C130 480 104 410 96 330Z', darker(c, 0.08)) +
    path('M122 350C164 276 240 270 268 324C282 398 236 468 178 480C146 446 128 400 122 350Z', inner),
  triangle: (c, inner) =>
    path('M42 304C56 242 92 196 134 168C162 216 166 284 138 352Z', c) +
    path('M72 292C84 248 108 214 131 196C147 230 149 280 130 328Z', inner),
  bat: (c, inner) =>
    path('M36 306C32 216 66 132 118 112C168 144 182 250 138 350Z', c) +
    path('M62 300C60 226 84 162 120 142C152 170 158 248 128 326Z', inner),
  // They hang before the head.
  flop: (c) =>
    path(
      'M84 296C136 276 176 322 184 398C190 462 178 520 148 534C122 528 112 474 106 424C102 384 104 334 84 296Z',
      c,
    ) + path('M84 296C136 276 176 322 184 398C166 350 136 312 84 296Z', lighter(c, 0.3), 'opacity=".4"'),
  drooping: (c) =>
    path(
      'M72 300C126 266 178 300 192 386C208 474 210 566 180 626C152 648 120 612 114 560C106 488 108 380 72 300Z',
      c,
    ) +
    line(
      'M150 330C176 400 184 500 168 590M124 330C146 400 152 480 144 570',
      darker(c, 0.3),
      4,
      'opacity=".4"',
    ),
  folded: (c) =>
    path('M50 302C58 236 98 190 146 196C190 206 206 262 190 318C168 304 150 304 138 352Z', c) +
    path('M92 226C110 196 130 190 146 196C190 206 206 262 190 318C150 306 110 280 92 226Z', lighter(c, 0.16)),
  rose: (c) =>
    path('M80 308C112 258 166 252 198 284C192 334 156 352 122 352Z', c) +
    path('M102 306C128 276 162 270 186 286C172 318 146 328 118 332Z', darker(c, 0.3), 'opacity=".5"'),
  button: (c) => path('M66 292C108 256 164 272 178 322C174 380 144 404 120 388C112 350 98 320 66 292Z', c),
  curly: (c) =>
    [
      [132, 322, 46],
      [160, 372, 53],
      [170, 434, 56],
      [164, 498, 53],
      [148, 552, 45],
    ]
      .map(([x, y, s]) => `<circle cx="${x}" cy="${y}" r="${s}" fill="${s % 2 ? c : darker(c, 0.08)}"/>`)
      .join(''),
  stub: (c, inner) =>
    `<ellipse cx="92" cy="292" rx="25" ry="30" transform="rotate(24 92 292)" fill="${c}"/><ellipse cx="95" cy="294" rx="13" ry="18" transform="rotate(24 95 294)" fill="${inner}"/>`,
  donkey: (c, inner) =>
    `<g transform="rotate(16 70 300)">${path('M24 312C2 190 24 74 78 22C128 70 146 200 104 324Z', c) + path('M46 300C32 196 50 106 78 62C106 106 116 204 92 304Z', inner) + path('M52 62C60 44 68 32 78 22C88 32 98 46 104 62C88 74 68 74 52 62Z', darker(c, 0.6))}</g>`,
  low: (c, inner) => `<g transform="translate(0 50)">${EARS.aside(c, inner)}</g>`,
  fennec: (c, inner) =>
    path('M24 316C40 190 120 70 226 26C258 140 226 280 138 376Z', c) +
    path('M60 308C82 206 140 116 212 72C230 156 206 256 128 344Z', inner),
  wide: (c, inner) => `<g transform="translate(24 96) scale(.76)">${EARS.fennec(c, inner)}</g>`,
  tufted: (c, inner) =>
    EARS.small(c, inner) +
    line('M138 182C146 160 158 140 164 112M136 184C140 160 146 140 148 118', '#2A2228', 9),
};

export const HEADS = {
  pointed:
    'M0 262C78 256 130 306 134 388C146 424 160 446 172 470C150 492 132 512 104 540C70 584 34 602 0 604C-34 602 -70 584 -104 540C-132 512 -150 492 -172 470C-160 446 -146 424 -134 388C-130 306 -78 256 0 262Z',
  round:
    'M0 264C84 258 142 312 144 404C146 500 96 600 0 602C-96 600 -146 500 -144 404C-142 312 -84 258 0 264Z',
  long: 'M0 250C72 248 116 298 114 376C114 432 98 470 92 520C88 572 64 614 0 616C-64 614 -88 572 -92 520C-98 470 -114 432 -114 376C-116 298 -72 248 0 250Z',
  wide: 'M0 268C90 262 150 322 156 420C160 520 104 602 0 604C-104 602 -160 520 -156 420C-150 322 -90 262 0 268Z',
  // With full cheeks.
  fluffy:
    'M0 262C84 256 136 306 142 392C160 430 170 474 156 520C138 570 80 606 0 606C-80 606 -138 570 -156 520C-170 474 -160 430 -142 392C-136 306 -84 256 0 262Z',
  narrow:
    'M0 268C60 264 106 306 108 384C108 440 88 480 72 530C62 584 36 614 0 616C-36 614 -62 584 -72 530C-88 480 -108 440 -108 384C-106 306 -60 264 0 268Z',
  jowl: 'M0 270C86 264 142 312 146 396C150 440 166 500 158 552C150 602 108 624 68 612C40 622 -40 622 -68 612C-108 624 -150 602 -158 552C-166 500 -150 440 -146 396C-142 312 -86 264 0 270Z',
  apple:
    'M0 254C100 248 152 320 148 410C142 474 98 510 76 556C56 598 28 606 0 606C-28 606 -56 598 -76 556C-98 510 -142 474 -148 410C-152 320 -100 248 0 254Z',
  blunt:
    'M0 280C64 274 104 304 112 376C122 430 134 470 134 532C130 594 84 618 0 618C-84 618 -130 594 -134 532C-134 470 -122 430 -112 376C-104 304 -64 274 0 280Z',
  hippo:
    'M0 290C64 284 106 320 112 392C118 444 176 474 178 546C176 618 100 646 0 646C-100 646 -176 618 -178 546C-176 474 -118 444 -112 392C-106 320 -64 284 0 290Z',
  crested:
    'M0 206C96 214 144 300 148 404C152 516 108 608 0 610C-108 608 -152 516 -148 404C-144 300 -96 214 0 206Z',
};

export const MUZZLE =
  'M0 602C60 600 92 560 84 520C60 494 24 492 0 506C-24 492 -60 494 -84 520C-92 560 -60 600 0 602Z';
/** The soft end of a long face, with its nostrils. */
export const softMuzzle = (pale, dark, smile) =>
  `<ellipse cy="560" rx="84" ry="54" fill="${pale}"/>${mirrored(`<ellipse cx="34" cy="546" rx="11" ry="15" transform="rotate(18 34 546)" fill="${dark}"/>`)}${smile === 'open' ? `${path('M-54 574C-24 590 24 590 54 574C46 616 20 624 0 624C-20 624 -46 616 -54 574Z', '#5E2430')}${path('M-40 580C-20 589 20 589 40 580L34 596C14 602 -14 602 -34 596Z', '#FFFDF4')}` : line(['sad', 'angry', 'stern'].includes(smile) ? 'M-44 594C-20 578 20 578 44 594' : 'M-44 584C-20 596 20 596 44 584', dark, 4)}`;
export const horn = (d, c = '#E9DCC0') =>
  mirrored(path(d, c) + path(d, '#8A6A4A', 'opacity=".18" transform="translate(6 4)"'));

/** A mouth that turns with the mood; `y` is its middle. */
export const mouthAt = (y, drawn) => `<g data-mouth="${Math.round(y)}">${drawn}</g>`;

/** The part of a face that stands out before the rest. */
export const snout = (c, w = 66, h = 54, y = 552) =>
  `<ellipse cy="${y}" rx="${w}" ry="${h}" fill="${c}"/><ellipse cx="${-w * 0.2}" cy="${y - h * 0.35}" rx="${w * 0.6}" ry="${h * 0.4}" fill="#fff" opacity=".14"/>`;
/** Round tufts, side by side: [x, y, size]. */
export const wool = (c, tufts) =>
  tufts
    .map(([x, y, s]) => `<circle cx="${x}" cy="${y}" r="${s}" fill="${s % 2 ? c : lighter(c, 0.4)}"/>`)
    .join('');
/** Long hair all around a head. */
export const ruff = (c, { out = 150, long = 80, from = 0, count = 30, y = 430 } = {}) =>
  `<ellipse cy="${y}" rx="${out - 16}" ry="${out}" fill="${c}"/>` +
  Array.from({ length: count }, (_, n) => {
    const a = from + (n / count) * Math.PI * 2;
    return path(
      `M-46 10C-34 ${-long * 0.5} -12 ${-long * 0.9} 12 ${-long * 1.1}C14 ${-long * 0.6} 34 ${-long * 0.3} 46 10Z`,
      n % 2 ? c : darker(c, 0.05),
      `transform="translate(${(Math.cos(a) * (out - 26)).toFixed(0)} ${(y + Math.sin(a) * out).toFixed(0)}) rotate(${((a * 180) / Math.PI + 90).toFixed(0)})"`,
    );
  }).join('');
/** A tail beside the body, in rings where it has two colours. */
export const tail = (c, other, width = 74) =>
  line('M150 860C300 860 360 760 330 660C310 590 330 540 370 520', c, width) +
  (other
    ? line(
        'M150 860C300 860 360 760 330 660C310 590 330 540 370 520',
        other,
        width - 2,
        'stroke-dasharray="26 44" style="stroke-linecap:butt"',
      )
    : '');
