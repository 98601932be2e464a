// What a face bears: freckles, scars, flour, tears …
import { darker, lighter, line, mirrored, mix, path, repeat } from './pen.mjs';

const smudge = (x, y, rx, ry, turn, color, light) =>
  `<ellipse transform="translate(${x} ${y}) rotate(${turn})" rx="${rx}" ry="${ry}" fill="${color}" opacity="${light}"/>`;
const smudges = (color, light) =>
  `<g filter="url(#blend)">${smudge(-64, 496, 34, 13, -24, color, light)}${smudge(-48, 512, 20, 8, -10, color, light)}${smudge(70, 478, 22, 9, 30, color, light)}${smudge(24, 338, 30, 9, -12, color, light * 0.8)}${smudge(4, 506, 9, 7, 0, color, light)}</g>`;
const ring = (x, y, size) =>
  `<circle cx="${x}" cy="${y}" r="${size}" fill="none" stroke="#F4F8FF" stroke-width="5"/><circle cx="${x - size * 0.6}" cy="${y - size * 0.6}" r="1.6" fill="#fff"/>`;

const flowerOf = (x, y, color) =>
  `<g transform="translate(${x} ${y})">${[0, 60, 120, 180, 240, 300].map((a) => `<ellipse transform="rotate(${a}) translate(0 -14)" rx="9" ry="13" fill="${color}"/>`).join('')}<circle r="8" fill="#F2C24E"/></g>`;

/** A skull painted over the face. */
const bones = () =>
  path('M-130 250H130V640H-130Z', '#FBFAF6', 'opacity=".9"') +
  mirrored(
    path(
      'M10 450C10 410 40 396 62 398C94 400 104 430 100 456C94 492 70 500 52 498C26 494 10 480 10 450Z',
      '#1E1A24',
    ),
  ) +
  path('M0 488L14 516H3L0 508L-3 516H-14Z', '#1E1A24') +
  line('M-78 556C-40 552 40 552 78 556', '#1E1A24', 5) +
  [-60, -40, -20, 0, 20, 40, 60].map((x) => line(`M${x} 540V572`, '#1E1A24', 4)).join('');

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
  vitiligo: (skin) => {
    const pale = mix(skin, '#FFEFE4', 0.86);
    return [
      'M14 430C34 412 84 408 100 434C108 462 92 486 66 484C50 498 26 482 22 464C8 456 6 440 14 430Z',
      'M-40 528C-20 516 30 512 48 530C70 552 50 596 16 602C-10 606 -34 592 -40 572C-52 560 -50 538 -40 528Z',
      'M-112 372C-96 352 -70 356 -66 376C-62 398 -84 410 -104 408C-116 400 -118 384 -112 372Z',
      'M-96 500C-82 492 -66 500 -68 516C-74 528 -92 530 -100 520Z',
    ]
      .map((d) => path(d, pale, 'opacity=".92"'))
      .join('');
  },
  birthmark: () =>
    `<g filter="url(#blend)">${path('M40 420C70 396 116 410 118 450C120 500 96 540 66 536C40 530 46 500 34 480C22 460 24 436 40 420Z', '#A83A4A', 'opacity=".56"')}</g>`,
  burn: (skin) =>
    `${path('M-118 400C-90 380 -52 400 -50 440C-52 480 -44 520 -66 560C-90 580 -120 520 -118 400Z', mix(skin, '#C8605A', 0.5), 'opacity=".7"')}${line('M-108 420C-92 434 -84 420 -68 432M-110 456C-90 462 -80 446 -60 458M-106 492C-88 488 -78 504 -60 494M-98 524C-84 516 -78 534 -64 526', lighter(skin, 0.55), 5, 'opacity=".8"')}`,
  sunburn: () =>
    `<g filter="url(#blend)">${mirrored('<ellipse cx="64" cy="492" rx="42" ry="26" fill="#E8524A" opacity=".5"/>')}<ellipse cy="494" rx="20" ry="24" fill="#E8524A" opacity=".56"/><ellipse cy="340" rx="66" ry="22" fill="#E8524A" opacity=".34"/></g>`,
  sweat: () =>
    [
      [-84, 344, 1],
      [-96, 402, 0.8],
      [78, 350, 0.9],
      [94, 424, 1],
      [-74, 512, 0.8],
      [30, 322, 0.7],
    ]
      .map(
        ([x, y, size]) =>
          `<g transform="translate(${x} ${y}) scale(${size})">${path('M0 -20C10 -4 13 4 10 12C6 20 -6 20 -10 12C-13 4 -10 -4 0 -20Z', '#BFE4F8', 'opacity=".92"')}<circle cx="-3" cy="8" r="3" fill="#fff"/></g>`,
      )
      .join(''),
  glitter: () =>
    repeat(34, (n) => {
      const side = n % 2 ? 1 : -1;
      const [x, y] = [side * (34 + ((n * 37) % 62)), 466 + ((n * 23) % 42)];
      return path(
        'M0 -7L2 -2L7 0L2 2L0 7L-2 2L-7 0L-2 -2Z',
        ['#FFE08A', '#F6B8E0', '#BFE4FF'][n % 3],
        `transform="translate(${x} ${y}) scale(${0.7 + (n % 3) * 0.3})"`,
      );
    }),
  facetattoo: (skin) => {
    const ink = mix(skin, '#1E2A3E', 0.74);
    return `<g opacity=".86">${mirrored(line('M26 574C40 568 44 586 32 592C20 596 14 584 22 580M70 470C92 476 100 500 88 514C76 522 66 508 76 502M60 524C76 530 84 546 72 558', ink, 5))}${line('M-12 590V604M0 588V606M12 590V604M-30 322C-14 310 14 310 30 322M-20 340C-8 330 8 330 20 340', ink, 5)}</g>`;
  },
  bindi: () =>
    '<circle cx="0" cy="398" r="8" fill="#C8202E"/><circle cx="-2" cy="396" r="2" fill="#fff" opacity=".6"/>',
  warpaint: () =>
    `${mirrored(line('M34 486L94 474M36 502L90 494', '#C8342E', 9, 'opacity=".9"'))}${line('M-26 330H26M-20 346H20', '#2A2630', 9, 'opacity=".85"')}`,
  // White, with red lips, as on the stages of Kyoto.
  geisha: () =>
    `${path('M-130 250H130V640H-130Z', '#FFFDFA', 'opacity=".9"')}<g filter="url(#blend)">${mirrored('<ellipse cx="62" cy="492" rx="30" ry="18" fill="#F08A94" opacity=".5"/>')}</g>${mirrored(line('M30 462C46 476 74 474 94 452', '#C8202E', 5, 'opacity=".85"'))}`,
  // The painted face of Chinese opera.
  opera: () =>
    `${path('M-130 250H130V640H-130Z', '#FFF6F2', 'opacity=".84"')}<g filter="url(#blend)">${mirrored(path('M14 400C40 376 96 372 116 400C118 460 100 520 62 520C36 510 26 470 14 400Z', '#E0305A', 'opacity=".7"'))}</g>${mirrored(line('M20 420C50 392 86 384 118 372', '#1C1620', 12) + line('M24 462C50 480 84 470 116 436', '#1C1620', 7))}${path('M0 300C12 330 12 360 0 388C-12 360 -12 330 0 300Z', '#D8203A')}`,
  // Half of it is painted yet.
  halfopera: () =>
    `<clipPath id="half"><path d="M0 240H140V650H0Z"/></clipPath><g clip-path="url(#half)">${MARKS.opera()}</g>`,
  bones: () => bones(),
  skull: () =>
    bones() +
    mirrored(
      [0, 1, 2, 3, 4, 5, 6, 7]
        .map((k) => {
          const angle = (k * Math.PI) / 4;
          const x = (55 + Math.cos(angle) * 50).toFixed(0);
          const y = (448 + Math.sin(angle) * 52).toFixed(0);
          return `<circle cx="${x}" cy="${y}" r="9" fill="${k % 2 ? '#E0305A' : '#3C8AC8'}"/>`;
        })
        .join(''),
    ) +
    flowerOf(0, 330, '#E0305A'),
  gothic: () =>
    `<g filter="url(#blend)">${mirrored(path('M18 456C26 420 70 412 102 440C96 474 44 484 18 456Z', '#241A2E', 'opacity=".72"'))}</g>${mirrored(line('M86 454L106 442', '#1C1620', 7))}`,
  makeup: () =>
    `<g filter="url(#blend)">${mirrored(path('M20 448C28 412 78 404 108 434C96 446 50 432 20 448Z', '#8A4AB8', 'opacity=".75"') + path('M30 436C46 416 78 414 98 430C80 432 50 430 30 436Z', '#F2B63D', 'opacity=".6"'))}</g>${mirrored(line('M84 452L110 438', '#1C1620', 6))}`,
  ash: () => smudges('#6E6A72', 0.6),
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
  // A scar from the nose to the lip.
  cleftlip: (skin) =>
    line('M14 524C18 534 15 544 19 556', mix(skin, '#B0505A', 0.42), 6) +
    line('M17 526C21 536 18 546 22 554', lighter(skin, 0.5), 2.4, 'opacity=".7"'),
  lipring: () => ring(30, 574, 9),
  acne: () =>
    [
      [-70, 500],
      [-52, 522],
      [-84, 520],
      [-60, 546],
      [66, 506],
      [84, 526],
      [58, 536],
      [-20, 340],
      [14, 326],
      [36, 348],
      [10, 604],
    ]
      .map(([x, y], k) => `<circle cx="${x}" cy="${y}" r="${k % 3 ? 4.5 : 6}" fill="#D8584E" opacity=".62"/>`)
      .join(''),
  // After a blow.
  blackeye: () =>
    `<g filter="url(#blend)">${smudge(-58, 462, 52, 36, -6, '#5A3A7A', 0.62)}${smudge(-62, 492, 40, 14, 8, '#8A6A3E', 0.5)}</g>`,
  browring: () =>
    line('M82 400L87 424', '#C8CEDA', 4) +
    '<circle cx="82" cy="400" r="6" fill="#F4F8FF"/><circle cx="87" cy="424" r="6" fill="#F4F8FF"/>',
};

export const MARK_NAMES = [...Object.keys(MARKS).filter((name) => name !== 'clown'), 'tattoo'];

/** Paint that covers the whole face ends with it. */
const MASKS = ['geisha', 'opera', 'halfopera', 'skull', 'bones'];

/** On the face; `r` is the person's own. */
export const marked = (marks, skin, r) =>
  marks
    .map((name) => {
      const drawn = MARKS[name]?.(skin, r) ?? '';
      return MASKS.includes(name) ? `<g clip-path="url(#head)">${drawn}</g>` : drawn;
    })
    .join('');

/** Ink on the neck, and where a low neckline leaves more of it. */
export const tattoo = (skin) => {
  const ink = mix(skin, '#1E2A3E', 0.72);
  return `<g opacity=".86">${line('M22 612C44 618 52 636 40 648C30 656 20 646 28 638M40 648C34 660 38 668 50 668M-20 622L-34 614L-30 630L-44 636L-28 640L-30 654L-18 644', ink, 5)}${path('M-8 640C2 628 12 632 10 644C8 654 -4 656 -8 640Z', ink)}</g>`;
};
