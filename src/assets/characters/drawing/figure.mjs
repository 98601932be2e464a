// The people themselves: faces, hair, clothes. The origin is the middle of the shoulders' axis; y runs as on the canvas.
export const mirrored = (parts) => `${parts}<g transform="scale(-1 1)">${parts}</g>`;
const path = (d, fill, more = '') => `<path d="${d}" fill="${fill}" ${more}/>`;
const line = (d, color, width, more = '') =>
  `<path d="${d}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${more}/>`;

/** Moves a colour towards another one, 0 to 1. */
export function mix(from, to, amount) {
  const parts = (color) => [1, 3, 5].map((at) => parseInt(color.slice(at, at + 2), 16));
  const [a, b] = [parts(from), parts(to)];
  return `#${a
    .map((value, index) =>
      Math.round(value + (b[index] - value) * amount)
        .toString(16)
        .padStart(2, '0'),
    )
    .join('')}`;
}
const darker = (color, amount) => mix(color, '#2A1430', amount);
const lighter = (color, amount) => mix(color, '#FFF6E6', amount);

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

/** The outline of the head. Men have a broader jaw. */
function headShape({ man, round = 0 }) {
  const [w, j, c] = man ? [117, 92 + round * 12, 40] : [111, 78 + round * 14, 24];
  const side = (s) => [
    `C${62 * s} 262 ${w * s} 300 ${w * s} 398`,
    `C${w * s} 456 ${(w - 6) * s} 490 ${j * s} 532`,
    `C${(j - 16) * s} 570 ${(c + 12) * s} ${man ? 606 : 600} 0 ${man ? 607 : 601}`,
  ];
  return `M0 262 ${side(1).join(' ')} C${-(c + 12)} ${man ? 606 : 600} ${-(j - 16)} 570 ${-j} 532 C${-(w - 6)} 490 ${-w} 456 ${-w} 398 C${-w} 300 -62 262 0 262Z`;
}

function eyes({ iris = '#5A3A28', man, age, lids = 0 }, skin) {
  const lash = darker(skin, 0.82);
  const open = (man ? 13.5 : 16) - lids * 2;
  const white = `M26 447 C34 ${447 - open * 1.1} 66 ${445 - open * 1.1} 79 445 C71 ${449 + open * 0.62} 42 ${452 + open * 0.62} 26 447Z`;
  const id = `eye${Math.round(open * 10)}${iris.slice(1)}`;
  const one = `
    <clipPath id="${id}"><path d="${white}"/></clipPath>
    ${path(white, '#FFFBF6')}
    <g clip-path="url(#${id})">
      <circle cx="52" cy="444" r="14.5" fill="${darker(iris, 0.35)}"/>
      <circle cx="52" cy="446" r="12" fill="${iris}"/>
      <ellipse cx="52" cy="452" rx="8.5" ry="5.5" fill="${lighter(iris, 0.4)}" opacity=".7"/>
      <circle cx="52" cy="444" r="6" fill="#1D1016"/>
      <path d="M20 ${438 - open} H84 V${443 - open * 0.55} C66 ${446 - open * 0.55} 40 ${446 - open * 0.55} 20 ${450 - open * 0.4}Z" fill="${darker(skin, 0.5)}" opacity=".28"/>
    </g>
    ${line(`M25 448 C34 ${446 - open * 1.1} 66 ${444 - open * 1.1} 80 444.5`, lash, man ? 4.6 : 5.4)}
    ${man ? '' : line('M78 444 C82 442 85 439 87 436', lash, 3.4)}
    ${line(`M31 ${436 - open} C43 ${427 - open} 65 ${427 - open} 80 ${436 - open}`, darker(skin, 0.34), 2.2, 'opacity=".7"')}
    ${line(`M38 ${454 + open * 0.5} C50 ${458 + open * 0.5} 64 ${455 + open * 0.5} 71 ${450 + open * 0.3}`, darker(skin, 0.42), 1.8, 'opacity=".55"')}
    ${age > 1 ? line('M34 468 C46 476 62 475 72 468', darker(skin, 0.32), 2, 'opacity=".55"') : ''}
    ${age > 1 ? line('M88 440 L99 434 M89 447 L101 447 M87 453 L98 458', darker(skin, 0.32), 2, 'opacity=".6"') : ''}`;
  // Both eyes shine on the same side.
  const shine = [-52, 52]
    .map(
      (x) =>
        `<circle cx="${x - 4.5}" cy="438.5" r="3.7" fill="#fff"/><circle cx="${x + 5}" cy="449.5" r="1.7" fill="#fff" opacity=".85"/>`,
    )
    .join('');
  return mirrored(one) + shine;
}

function brows({ man, hair, age, brow = 0, browColor }, skin) {
  const color =
    browColor ?? (age > 1 && /^#[C-F]/i.test(hair) ? mix(hair, '#6B625E', 0.45) : darker(hair, 0.25));
  const thick = man ? 11 : 6.5;
  const y = 411 - brow * 4;
  const one = path(
    `M24 ${y - 3} C42 ${y - 12} 70 ${y - 13} 92 ${y + 5} C70 ${y - 12 + thick * 0.8} 46 ${y - 10 + thick} 25 ${y - 3 + thick * 0.85}Z`,
    mix(color, skin, 0.08),
  );
  return mirrored(one);
}

function nose({ man, age, noseWidth = 0 }, skin) {
  const shade = darker(skin, 0.4);
  const w = (man ? 17 : 13) + noseWidth * 4;
  return `
    ${path(`M4 440 C10 470 ${w + 2} 494 ${w} 506 C${w - 5} 514 6 514 2 512 C8 490 4 466 4 440Z`, darker(skin, 0.25), 'opacity=".28"')}
    ${line(`M${-w + 1} 503 C${-w + 1} 509 ${-w + 5} 511 ${-w + 9} 509 M${w - 1} 503 C${w - 1} 509 ${w - 5} 511 ${w - 9} 509`, shade, 2.8, 'opacity=".75"')}
    ${path(`M${-w + 4} 511 C-4 518 4 518 ${w - 4} 511 C4 524 -4 524 ${-w + 4} 511Z`, darker(skin, 0.3), 'opacity=".4"')}
    <ellipse cx="-3" cy="498" rx="6" ry="4.5" fill="${lighter(skin, 0.6)}" opacity=".5"/>
    ${age > 1 ? mirrored(line(`M${w + 14} 506 C${w + 27} 522 ${w + 32} 536 ${w + 30} 548`, darker(skin, 0.32), 2.4, 'opacity=".5"')) : ''}`;
}

function mouth({ man, smile = 'soft', lips }, skin) {
  const color = lips ?? mix(skin, man ? '#A04A42' : '#C23B46', man ? 0.36 : 0.52);
  const dark = darker(color, 0.5);
  if (smile === 'open') {
    return `
      ${path('M-37 541 C-20 546 20 546 37 541 C31 566 15 576 0 576 C-15 576 -31 566 -37 541Z', '#6E2230')}
      ${path('M-31 543.5 C-16 547.5 16 547.5 31 543.5 C28 553 16 556 0 556 C-16 556 -28 553 -31 543.5Z', '#FFFDF8')}
      ${path('M-16 569 C-8 562 8 562 16 569 C8 575 -8 575 -16 569Z', '#D06A70')}
      ${path('M-40 540 C-24 536 -10 532 0 536 C10 532 24 536 40 540 C20 547 -20 547 -40 540Z', color)}
      ${path('M-31 561 C-16 577 16 577 31 561 C22 584 -22 584 -31 561Z', lighter(color, 0.14))}`;
  }
  const lift = smile === 'calm' ? 4 : smile === 'half' ? 4 : 8;
  const right = smile === 'half' ? 10 : lift;
  const closed = `M-38 ${549 - lift} C-24 ${553} -8 552 0 553 C8 552 24 553 38 ${549 - right}`;
  return `
    ${path(`M-38 ${549 - lift} C-24 544 -9 538 0 542 C9 538 24 544 38 ${549 - right} C24 555 8 552 0 553 C-8 552 -24 555 -38 ${549 - lift}Z`, color)}
    ${path(`M-31 ${552 - lift * 0.4} C-12 556 12 556 31 ${552 - right * 0.4} C20 571 -20 571 -31 ${552 - lift * 0.4}Z`, lighter(color, 0.2))}
    <ellipse cx="-5" cy="558.5" rx="10" ry="2.6" fill="#fff" opacity=".28"/>
    ${line(closed, dark, 3)}
    ${line(`M-40 ${545 - lift} q-4 3 -4 8 M40 ${545 - right} q4 3 4 8`, dark, 2.6, 'opacity=".45"')}`;
}

function beard({ beard: kind, hair = '#2B2024', beardColor }) {
  if (!kind) return '';
  const color = beardColor ?? hair;
  const moustache = path(
    'M0 521 C-16 514 -36 520 -52 538 C-36 545 -12 543 0 536 C12 543 36 545 52 538 C36 520 16 514 0 521Z',
    color,
  );
  if (kind === 'moustache')
    return (
      moustache +
      line(
        'M-30 537 C-18 530 -8 528 -2 529 M30 537 C18 530 8 528 2 529',
        lighter(color, 0.3),
        2,
        'opacity=".5"',
      )
    );
  const full =
    'M-124 430 C-112 470 -104 500 -70 514 C-46 520 -30 516 0 517 C30 516 46 520 70 514 C104 500 112 470 124 430 L124 640 L-124 640Z';
  const gap = 'M-35 546 C-20 536 20 536 35 546 C28 574 -28 574 -35 546Z';
  const mask = `<mask id="beardMask"><rect x="-200" y="380" width="400" height="300" fill="#fff"/><path d="${gap}" fill="#000"/></mask>`;
  if (kind === 'stubble') {
    return `${mask}<g clip-path="url(#head)" mask="url(#beardMask)" opacity=".3" filter="url(#soft)">${path(full, darker(color, 0.2))}</g>`;
  }
  const length = kind === 'long' ? 34 : 10;
  const chin = `M-108 470 C-100 520 -96 560 -66 ${592 + length} C-36 ${616 + length} 36 ${616 + length} 66 ${592 + length} C96 560 100 520 108 470 C98 500 84 512 62 514 C40 514 24 512 0 515 C-24 512 -40 514 -62 514 C-84 512 -98 500 -108 470Z`;
  return `${mask}<g mask="url(#beardMask)">
      ${path(chin, color)}
      <g opacity=".4">${mirrored(line(`M80 530 C74 560 60 580 44 ${596 + length * 0.6} M56 530 C52 560 40 584 26 ${602 + length * 0.7} M92 505 C90 530 82 550 74 566`, lighter(color, 0.3), 2.6))}
      ${line(`M0 580 V${606 + length * 0.6}`, darker(color, 0.3), 2.6)}</g></g>${moustache}`;
}

function glasses(kind, color = '#3B2B35') {
  if (!kind) return '';
  const lens =
    kind === 'round'
      ? '<ellipse cx="52" cy="447" rx="35" ry="33"/>'
      : '<rect x="16" y="420" width="74" height="52" rx="15"/>';
  return `<g fill="#fff" fill-opacity=".1" stroke="${color}" stroke-width="5">${mirrored(lens)}</g>
    ${line(`M-17 443 C-8 436 8 436 17 443`, color, 5)}
    ${mirrored(line('M89 440 L114 436', color, 5))}
    <g opacity=".35" stroke="#fff" stroke-width="4" stroke-linecap="round"><path d="M-72 436 L-60 424 M32 436 L44 424"/></g>`;
}

const strands = (ds, color, width = 3, opacity = 0.45) =>
  ds.map((d) => line(d, color, width, `opacity="${opacity}"`)).join('');

/*
 * Hair: `back` lies behind the neck, `front` on the head. The front's outline also throws the shadow on the face.
 */
const CAP = 'M-124 452 C-150 330 -128 214 0 212 C128 214 150 330 124 452';
const HAIR = {
  long: (c) => ({
    back: path(
      'M0 214 C146 214 152 330 152 440 C152 600 178 720 166 860 C120 884 60 880 0 880 C-60 880 -120 884 -166 860 C-178 720 -152 600 -152 440 C-152 330 -146 214 0 214Z',
      darker(c, 0.22),
    ),
    front: `${CAP} C120 400 112 372 92 340 C60 352 -8 340 -34 292 C-52 340 -88 356 -102 372 C-112 392 -118 420 -124 452Z`,
    over: (s) =>
      mirrored(
        path(
          'M108 360 C138 420 130 560 148 660 C160 730 150 800 132 850 C112 780 120 700 112 620 C104 540 112 440 108 360Z',
          c,
        ),
      ) + s,
    lines: [
      'M-30 292 C-60 250 -100 270 -118 350',
      'M-26 290 C10 236 90 250 112 340',
      'M-20 296 C30 262 84 290 102 342',
    ],
  }),
  wavy: (c) => ({
    back: path(
      'M0 208 C150 208 160 320 156 420 C190 480 158 540 186 610 C206 680 172 730 180 800 C130 850 70 830 0 830 C-70 830 -130 850 -180 800 C-172 730 -206 680 -186 610 C-158 540 -190 480 -156 420 C-160 320 -150 208 0 208Z',
      darker(c, 0.22),
    ),
    front:
      'M-126 462 C-156 330 -130 206 4 206 C132 208 154 330 126 462 C128 410 112 376 96 350 C70 352 36 330 24 284 C6 340 -60 352 -96 366 C-114 392 -120 430 -126 462Z',
    over: (s) =>
      mirrored(
        path(
          'M106 366 C146 430 122 500 148 560 C172 620 140 680 158 760 C126 730 128 690 124 650 C120 600 100 560 112 500 C118 450 108 410 106 366Z',
          c,
        ),
      ) + s,
    lines: [
      'M24 284 C50 236 110 260 122 350',
      'M20 284 C-20 226 -100 246 -122 350',
      'M14 294 C-20 262 -84 288 -104 352',
    ],
  }),
  bob: (c) => ({
    back: path(
      'M0 212 C150 212 160 330 158 440 C160 520 158 570 142 612 C100 630 -100 630 -142 612 C-158 570 -160 520 -158 440 C-160 330 -150 212 0 212Z',
      darker(c, 0.22),
    ),
    front: `${CAP} C122 402 116 374 104 352 C60 366 -30 352 -62 300 C-76 344 -96 360 -108 378 C-116 400 -120 424 -124 452Z`,
    over: (s) =>
      mirrored(
        path('M106 362 C134 400 130 480 146 596 C130 610 112 606 104 594 C114 520 112 430 106 362Z', c),
      ) + s,
    lines: [
      'M-58 300 C-40 236 90 230 116 350',
      'M-54 304 C0 260 84 280 108 350',
      'M-66 300 C-90 280 -114 310 -120 360',
    ],
  }),
  lob: (c) => ({
    back: path(
      'M0 210 C150 210 158 330 156 440 C160 560 178 640 160 712 C100 730 -100 730 -160 712 C-178 640 -160 560 -156 440 C-158 330 -150 210 0 210Z',
      darker(c, 0.22),
    ),
    front: `${CAP} C120 404 110 372 84 336 C60 320 30 296 0 290 C-30 296 -60 320 -84 336 C-110 372 -120 404 -124 452Z`,
    over: (s) =>
      mirrored(
        path('M98 350 C140 410 128 540 154 690 C130 716 108 706 100 690 C122 600 108 440 98 350Z', c),
      ) + s,
    lines: [
      'M0 288 C30 240 100 260 120 356',
      'M0 288 C-30 240 -100 260 -120 356',
      'M6 292 C50 276 90 300 104 346',
      'M-6 292 C-50 276 -90 300 -104 346',
    ],
  }),
  bun: (c) => ({
    back: `<circle cx="10" cy="196" r="58" fill="${darker(c, 0.12)}"/>${strands(['M-28 186 C-10 150 40 152 54 190', 'M-24 204 C0 172 40 176 50 214'], lighter(c, 0.3), 4, 0.4)}`,
    front: `${CAP} C122 402 112 366 90 330 C56 304 26 296 0 296 C-26 296 -56 304 -90 330 C-112 366 -122 402 -124 452Z`,
    over: (s) => mirrored(line('M108 392 C120 430 112 470 118 512', c, 8)) + s,
    lines: [
      'M0 292 C-4 260 0 236 8 218',
      'M-40 302 C-50 270 -30 236 -6 220',
      'M44 302 C52 270 40 240 20 220',
      'M-84 326 C-96 290 -70 244 -26 224',
      'M88 326 C98 290 76 246 34 224',
    ],
  }),
  updo: (c) => ({
    back: `<ellipse cx="0" cy="222" rx="104" ry="62" fill="${darker(c, 0.14)}"/>${strands(['M-84 214 C-50 176 40 170 84 210', 'M-74 230 C-30 196 40 196 76 226'], lighter(c, 0.35), 4, 0.45)}`,
    front:
      'M-122 440 C-152 322 -126 216 0 214 C126 216 152 322 122 440 C120 396 108 352 76 316 C40 300 -20 300 -52 322 C-92 346 -116 390 -122 440Z',
    lines: [
      'M-52 320 C-30 270 60 250 96 300',
      'M-56 322 C-60 270 -20 236 30 230',
      'M-92 350 C-110 300 -80 250 -40 236',
      'M70 314 C90 290 80 260 60 244',
    ],
  }),
  ponytail: (c) => ({
    back:
      path(
        'M40 214 C120 150 210 210 206 330 C204 430 180 500 196 590 C150 560 130 480 138 400 C142 320 110 260 40 254Z',
        darker(c, 0.16),
      ) +
      strands(
        ['M90 214 C170 230 176 330 162 430', 'M110 206 C190 240 190 360 178 470'],
        lighter(c, 0.3),
        4,
        0.4,
      ),
    front: `${CAP} C122 404 114 368 94 334 C64 322 20 316 -30 292 C-60 318 -88 336 -100 352 C-114 384 -120 420 -124 452Z`,
    over: (s) => line('M-108 380 C-122 430 -112 480 -118 520', c, 9) + s,
    lines: [
      'M-30 290 C0 244 70 226 104 236',
      'M-10 298 C40 256 90 250 112 270',
      'M-36 292 C-80 262 -108 290 -118 350',
      'M30 312 C70 282 104 290 118 330',
    ],
  }),
  braid: (c) => ({
    back: path(
      'M0 212 C146 212 152 330 148 450 C140 560 120 600 0 620 C-120 600 -140 560 -148 450 C-152 330 -146 212 0 212Z',
      darker(c, 0.22),
    ),
    front: `${CAP} C120 402 110 370 88 336 C56 340 10 330 -14 288 C-40 334 -80 348 -100 366 C-114 394 -120 424 -124 452Z`,
    over: (s) =>
      `<g>${[...Array(7).keys()].map((n) => `<g transform="translate(${128 + Math.sin(n / 2.4) * 9} ${556 + n * 34}) scale(${1 - n * 0.05})"><ellipse transform="translate(-11 0) rotate(38)" rx="17" ry="27" fill="${darker(c, 0.1)}"/><ellipse transform="translate(11 9) rotate(-38)" rx="17" ry="27" fill="${c}"/>${line('M2 -6 C12 4 18 14 20 24', lighter(c, 0.35), 3, 'opacity=".45"')}</g>`).join('')}<g transform="translate(132 800)">${path('M-14 0 H14 L10 16 H-10Z', '#C9503F')}${path('M-10 16 H10 C18 40 8 60 0 72 C-8 60 -18 40 -10 16Z', c)}</g>
      ${path('M104 368 C136 420 126 490 150 560 C130 572 112 566 104 548 C108 480 112 420 104 368Z', c)}</g>` +
      s,
    lines: [
      'M-14 286 C20 236 96 250 118 350',
      'M-18 288 C-60 240 -112 276 -120 352',
      'M-6 296 C40 270 84 292 102 340',
    ],
  }),
  wreath: (c) => ({
    back: path(
      'M0 214 C140 214 146 330 138 440 C120 520 -120 520 -138 440 C-146 330 -140 214 0 214Z',
      darker(c, 0.22),
    ),
    front: `${CAP} C120 400 106 360 80 332 C40 312 -40 312 -80 332 C-106 360 -120 400 -124 452Z`,
    over: (s) =>
      s +
      [...Array(11).keys()]
        .map((n) => {
          const angle = Math.PI * (1.03 + (n * 0.94) / 10);
          const [x, y] = [Math.cos(angle) * 126, 356 + Math.sin(angle) * 122];
          return `<g transform="translate(${x} ${y}) rotate(${(angle * 180) / Math.PI + 90 + (n % 2 ? 24 : -24)})"><ellipse rx="30" ry="17" fill="${n % 2 ? c : lighter(c, 0.16)}" stroke="${darker(c, 0.3)}" stroke-width="2"/></g>`;
        })
        .join(''),
    lines: ['M0 314 C0 290 0 270 0 250'],
  }),
  pixie: (c) => ({
    back: path(
      'M0 222 C136 222 142 330 134 440 C128 490 -128 490 -134 440 C-142 330 -136 222 0 222Z',
      darker(c, 0.2),
    ),
    front:
      'M-118 436 C-150 320 -128 210 6 208 C132 210 148 320 120 436 C116 410 112 390 104 372 C96 350 84 340 62 336 C20 356 -50 352 -92 330 C-104 360 -110 400 -118 436Z',
    lines: [
      'M-88 330 C-60 262 40 226 104 300',
      'M-84 334 C-20 290 50 270 110 330',
      'M-60 342 C0 320 50 300 106 352',
      'M-96 330 C-90 280 -50 244 0 228',
    ],
  }),
  cloud: (c) => ({
    back: `<g fill="${darker(c, 0.05)}">${[
      [-150, 330, 76],
      [-138, 430, 70],
      [-108, 510, 56],
      [-120, 240, 84],
      [-50, 190, 88],
      [40, 182, 90],
      [116, 236, 86],
      [152, 330, 78],
      [140, 430, 72],
      [110, 512, 56],
    ]
      .map(([x, y, r]) => `<circle cx="${x}" cy="${y}" r="${r}"/>`)
      .join('')}<rect x="-120" y="220" width="240" height="240"/></g>`,
    front:
      'M-122 430 C-168 330 -130 196 0 196 C130 196 168 330 122 430 C124 396 112 362 92 344 C82 326 60 334 48 318 C32 306 14 320 0 308 C-16 318 -34 304 -50 320 C-62 334 -84 326 -94 346 C-112 362 -124 396 -122 430Z',
    lines: [],
    over: (s) =>
      s +
      curls(c, [
        [-150, 300],
        [-120, 240],
        [-70, 200],
        [-10, 180],
        [52, 190],
        [108, 230],
        [150, 300],
        [-158, 380],
        [160, 384],
        [-60, 262],
        [6, 246],
        [70, 266],
        [-140, 460],
        [142, 462],
        [-108, 320],
        [112, 322],
      ]),
  }),
  short: (c) => ({
    back: path('M0 230 C130 230 134 330 128 420 L-128 420 C-134 330 -130 230 0 230Z', darker(c, 0.2)),
    front:
      'M-121 424 C-146 310 -118 214 4 212 C124 214 146 310 121 424 C116 398 112 376 106 356 C98 330 70 322 36 326 C-10 330 -60 330 -88 314 C-102 344 -112 384 -121 424Z',
    lines: [
      'M-86 314 C-60 258 30 232 100 286',
      'M-74 322 C-20 280 50 266 108 318',
      'M-92 318 C-96 282 -70 250 -30 234',
    ],
  }),
  part: (c) => ({
    back: path('M0 230 C130 230 134 330 128 424 L-128 424 C-134 330 -130 230 0 230Z', darker(c, 0.2)),
    front:
      'M-121 428 C-144 320 -124 240 -66 220 C-20 196 90 192 118 262 C140 310 134 380 121 428 C118 392 112 366 98 346 C60 346 -10 330 -54 286 C-70 322 -92 340 -102 356 C-112 380 -116 404 -121 428Z',
    lines: [
      'M-54 284 C-20 224 80 214 112 290',
      'M-46 292 C10 246 80 254 108 322',
      'M-58 286 C-84 268 -106 296 -114 340',
      'M-30 306 C20 276 70 292 102 342',
    ],
  }),
  tousled: (c) => ({
    back: path(
      'M0 224 C140 224 144 330 136 446 C120 476 -120 476 -136 446 C-144 330 -140 224 0 224Z',
      darker(c, 0.2),
    ),
    front:
      'M-120 436 C-150 380 -146 330 -132 296 C-142 290 -146 280 -146 268 C-128 272 -118 262 -112 250 C-112 236 -108 224 -98 214 C-90 224 -76 222 -62 210 C-40 190 -10 200 10 190 C30 184 60 188 78 204 C92 204 104 200 114 192 C116 210 124 226 130 240 C142 256 148 290 142 320 C146 360 138 402 120 436 C122 406 116 380 104 356 C92 352 84 340 80 322 C62 344 30 348 6 336 C14 328 20 318 22 306 C-4 338 -52 352 -92 342 C-104 362 -114 398 -120 436Z',
    lines: [
      'M22 306 C-10 262 -60 250 -104 272',
      'M24 302 C10 250 40 220 84 214',
      'M80 322 C70 276 90 244 122 246',
      'M-90 342 C-60 320 -20 318 14 300',
      'M-96 344 C-122 320 -126 300 -118 282',
    ],
  }),
  curly: (c) => ({
    back: `<g fill="${darker(c, 0.05)}">${[
      [-112, 330, 44],
      [112, 330, 44],
      [-116, 390, 34],
      [116, 390, 34],
      [-84, 256, 54],
      [-20, 226, 58],
      [48, 230, 56],
      [96, 272, 50],
    ]
      .map(([x, y, r]) => `<circle cx="${x}" cy="${y}" r="${r}"/>`)
      .join('')}</g>`,
    front:
      'M-120 424 C-152 340 -136 226 -60 222 C-30 196 40 192 66 216 C138 226 150 340 120 424 C120 392 112 372 100 356 C92 336 76 344 66 328 C50 342 34 338 26 324 C10 340 -10 338 -20 324 C-34 342 -52 338 -62 326 C-76 344 -94 336 -100 358 C-112 376 -120 396 -120 424Z',
    lines: [],
    over: (s) =>
      s +
      curls(c, [
        [-96, 290],
        [-60, 250],
        [-14, 234],
        [36, 236],
        [82, 262],
        [110, 306],
        [-40, 292],
        [10, 284],
        [56, 296],
        [-110, 346],
        [118, 352],
      ]),
  }),
  crew: () => ({
    back: '',
    front:
      'M-118 404 C-136 308 -108 232 0 230 C108 232 136 308 118 404 C114 372 110 344 98 326 C70 306 -70 306 -98 326 C-110 344 -114 372 -118 404Z',
    lines: ['M-80 306 C-60 266 -20 250 10 246', 'M84 308 C80 282 60 262 40 252'],
  }),
  back: (c) => ({
    back: path(
      'M0 222 C132 222 140 330 134 470 C120 500 -120 500 -134 470 C-140 330 -132 222 0 222Z',
      darker(c, 0.2),
    ),
    front:
      'M-121 428 C-146 314 -120 214 0 210 C120 214 146 314 121 428 C118 388 110 340 84 310 C50 290 -50 290 -84 310 C-110 340 -118 388 -121 428Z',
    lines: [
      'M-60 298 C-70 262 -50 236 -30 224',
      'M-20 292 C-24 258 -10 234 6 220',
      'M24 292 C30 258 36 238 44 226',
      'M64 300 C80 276 80 254 74 240',
      'M-90 320 C-106 290 -92 258 -74 244',
      'M92 320 C112 296 108 270 98 254',
    ],
  }),
  chin: (c) => ({
    back: path(
      'M0 212 C148 212 156 330 152 440 C154 520 150 560 130 596 C60 610 -60 610 -130 596 C-150 560 -154 520 -152 440 C-156 330 -148 212 0 212Z',
      darker(c, 0.2),
    ),
    front: `${CAP} C122 404 108 366 78 330 C50 316 16 300 8 284 C-4 306 -50 322 -80 336 C-108 366 -120 404 -124 452Z`,
    over: (s) =>
      mirrored(
        path('M100 360 C134 420 124 500 138 580 C120 592 108 580 104 560 C114 500 108 420 100 360Z', c),
      ) + s,
    lines: [
      'M8 282 C40 232 104 256 120 350',
      'M4 282 C-40 232 -104 256 -120 350',
      'M14 292 C50 276 88 300 102 346',
    ],
  }),
  thin: (c) => ({
    back: path('M-124 360 C-136 400 -130 450 -116 470 L116 470 C130 450 136 400 124 360Z', darker(c, 0.12)),
    front:
      'M-117 446 C-146 420 -148 360 -122 326 C-114 322 -106 326 -104 334 C-108 356 -106 380 -110 402 C-114 418 -116 432 -117 446Z M117 446 C146 420 148 360 122 326 C114 322 106 326 104 334 C108 356 106 380 110 402 C114 418 116 432 117 446Z',
    lines: [],
  }),
};

const curls = (color, places) =>
  places
    .map(
      ([x, y], n) =>
        `<path transform="translate(${x} ${y}) rotate(${n * 67}) scale(${0.9 + (n % 3) * 0.15})" d="M-14 6 C-16 -12 12 -16 14 2 C14 14 -4 14 -4 4" fill="none" stroke="${lighter(color, 0.34)}" stroke-width="4.5" stroke-linecap="round" opacity=".42"/>`,
    )
    .join('');

/** What covers the hair. */
const COVERS = {
  hijab: (c) => ({
    back: path(
      'M0 186 C160 186 172 330 168 450 C176 600 250 660 262 760 L-262 760 C-250 660 -176 600 -168 450 C-172 330 -160 186 0 186Z',
      darker(c, 0.22),
    ),
    front:
      'M0 192 C146 192 162 320 154 440 C150 540 120 600 60 640 C30 656 -30 656 -60 640 C-120 600 -150 540 -154 440 C-162 320 -146 192 0 192Z M0 290 C-70 290 -100 350 -101 420 C-102 500 -84 556 0 596 C84 556 102 500 101 420 C100 350 70 290 0 290Z',
    over: () => `${path('M-118 560 C-60 640 60 640 118 560 C190 640 220 700 236 772 C120 840 -120 840 -236 772 C-220 700 -190 640 -118 560Z', c)}
      ${strands(['M-110 590 C-50 680 80 690 160 650', 'M-150 640 C-60 740 90 740 190 700', 'M-180 700 C-60 790 110 790 214 748', 'M112 578 C60 640 20 660 -30 668'], darker(c, 0.4), 5, 0.35)}
      ${strands(['M-124 330 C-110 240 -40 212 20 214', 'M-136 420 C-138 340 -110 280 -80 260'], lighter(c, 0.4), 6, 0.35)}`,
  }),
  shawl: (c) => ({
    back: path(
      'M0 190 C158 190 170 330 166 450 C176 620 236 690 244 800 L-244 800 C-236 690 -176 620 -166 450 C-170 330 -158 190 0 190Z',
      darker(c, 0.2),
    ),
    front:
      'M-140 470 C-172 320 -140 190 0 188 C140 190 172 320 140 470 C136 400 120 340 92 314 C50 286 -50 286 -92 314 C-120 340 -136 400 -140 470Z',
    over: () => `${mirrored(path('M112 350 C176 450 140 560 176 660 C200 730 190 780 176 830 C130 760 110 640 116 560 C126 480 118 410 112 350Z', c))}
      ${mirrored(line('M96 322 C118 350 128 410 124 480 C120 560 126 650 160 760', mix(c, '#E0B45C', 0.7), 5, 'opacity=".8"'))}
      ${strands(['M-120 300 C-90 234 -30 214 30 212', 'M150 420 C150 520 176 620 186 720'], lighter(c, 0.5), 6, 0.35)}`,
  }),
  keffiyeh: (c) => ({
    back: path(
      'M0 192 C156 192 166 330 164 450 C180 600 226 660 232 780 L-232 780 C-226 660 -180 600 -164 450 C-166 330 -156 192 0 192Z',
      darker(c, 0.14),
    ),
    front:
      'M-136 460 C-170 320 -140 196 0 194 C140 196 170 320 136 460 C132 400 122 350 98 330 C50 316 -50 316 -98 330 C-122 350 -132 400 -136 460Z',
    over: () => `${mirrored(path('M110 360 C166 460 140 560 170 650 C190 720 180 760 168 790 C124 730 108 640 114 560 C122 480 116 410 110 360Z', c))}
      <g opacity=".75">${[250, 274].map((y) => line(`M-142 ${y + 60} C-90 ${y} 90 ${y} 142 ${y + 60}`, '#231A20', 13)).join('')}</g>
      <g opacity=".62">${mirrored([...Array(9).keys()].map((n) => line(`M${126 + (n > 3 ? (n - 3) * 6 : 0)} ${430 + n * 40} l22 14 m-22 6 l22 -14`, '#B93338', 4)).join(''))}
      ${[...Array(7).keys()].map((n) => line(`M${-84 + n * 26} ${236 - Math.abs(n - 3) * -6} l14 12 m-14 0 l14 -12`, '#B93338', 4)).join('')}</g>`,
  }),
};

const HATS = {
  cap: (
    c,
  ) => `${path('M-130 342 C-138 240 -84 196 0 194 C84 196 138 240 130 342 C60 316 -60 316 -130 342Z', c)}
    ${path('M-130 334 C-70 304 70 304 130 334 C150 352 150 366 140 370 C70 340 -70 340 -140 370 C-150 366 -150 352 -130 334Z', darker(c, 0.3))}
    ${line('M0 196 V306 M-70 212 C-90 240 -92 276 -90 318 M70 212 C90 240 92 276 90 318', darker(c, 0.3), 3, 'opacity=".5"')}`,
  panama: (c) => `${path('M-104 300 C-108 200 -70 172 0 176 C70 172 108 200 104 300Z', c)}
    ${path('M-107 272 C-60 254 60 254 107 272 L108 304 C60 286 -60 286 -108 304Z', '#3A2A33')}
    ${path('M-196 330 C-150 282 150 282 196 330 C150 336 100 322 0 322 C-100 322 -150 336 -196 330Z', lighter(c, 0.25))}
    ${line('M-30 180 C-20 200 20 200 30 180', darker(c, 0.3), 4, 'opacity=".4"')}`,
  peci: (
    c,
  ) => `${path('M-118 330 C-122 250 -112 214 -104 206 C-40 190 40 190 104 206 C112 214 122 250 118 330 C50 306 -50 306 -118 330Z', c)}
    ${line('M-102 208 C-40 222 40 222 102 208', lighter(c, 0.3), 4, 'opacity=".5"')}`,
  captain: (
    c,
  ) => `${path('M-150 264 C-150 196 -70 170 0 170 C70 170 150 196 150 264 C130 292 100 300 0 300 C-100 300 -130 292 -150 264Z', '#F7F3EA')}
    ${path('M-122 280 C-60 300 60 300 122 280 L124 322 C60 304 -60 304 -124 322Z', c)}
    ${path('M-124 320 C-60 300 60 300 124 320 C118 352 60 340 0 340 C-60 340 -118 352 -124 320Z', '#1E1A26')}
    <circle cy="306" r="13" fill="#E8B64C"/><path d="M-26 306 H26" stroke="#E8B64C" stroke-width="5"/>`,
  headband: (
    c,
  ) => `${path('M-133 348 C-140 300 -100 240 0 240 C100 240 140 300 133 348 C110 298 60 280 0 280 C-60 280 -110 298 -133 348Z', c)}
    ${path('M96 262 C130 220 170 226 172 250 C160 272 130 280 108 284Z M100 272 C150 270 176 300 164 320 C140 324 116 304 100 272Z', darker(c, 0.12))}`,
  headphones: (c) => `${line('M-122 600 C-150 690 150 690 122 600', darker(c, 0.1), 20)}
    ${mirrored(`<rect x="98" y="580" width="56" height="78" rx="24" fill="${c}"/><rect x="92" y="592" width="22" height="54" rx="11" fill="#2A2230"/>`)}`,
  flower: (c) =>
    `<g transform="translate(-112 300)">${[0, 72, 144, 216, 288].map((a) => `<ellipse transform="rotate(${a}) translate(0 -20)" rx="14" ry="19" fill="${c}"/>`).join('')}<circle r="10" fill="#F6C453"/></g>`,
  brush: () =>
    `<g transform="translate(70 206) rotate(38)"><rect x="-5" y="-92" width="10" height="130" rx="5" fill="#B5793F"/><rect x="-7" y="-104" width="14" height="20" fill="#C9CCD4"/><path d="M-7 -104 C-10 -124 0 -140 2 -144 C8 -130 10 -118 7 -104Z" fill="#2F6FB0"/></g>`,
  pin: (c) =>
    `<g transform="translate(40 200) rotate(24)"><rect x="-110" y="-5" width="220" height="10" rx="5" fill="#6B4028"/><circle cx="112" r="11" fill="${c}"/></g>`,
};

const earrings = {
  hoop: (c) => mirrored(`<circle cx="124" cy="514" r="19" fill="none" stroke="${c}" stroke-width="6"/>`),
  stud: (c) => mirrored(`<circle cx="120" cy="488" r="6" fill="${c}"/>`),
  drop: (c) =>
    mirrored(`${line('M120 486 V500', c, 3)}<path d="M120 498 l11 18 l-11 18 l-11 -18Z" fill="${c}"/>`),
};

/** The upper body. Women are narrower in the shoulders; nobody's clothes are anything but everyday ones. */
function body({ man, wear, color, second = '#FFFFFF', broad = 0 }, skin) {
  const s = (man ? 268 : 222) + broad * 22;
  const n = man ? 66 : 50;
  const top = man ? 676 : 684;
  const torso = `M${-n - 14} ${top - 8} C${-n - 34} ${top + 10} ${-s * 0.62} ${top + 22} ${-s + 22} ${top + 58} C${-s - 22} ${top + 86} ${-s - 30} 900 ${-s - 38} 1120 H${s + 38} C${s + 30} 900 ${s + 22} ${top + 86} ${s - 22} ${top + 58} C${s * 0.62} ${top + 22} ${n + 34} ${top + 10} ${n + 14} ${top - 8} C44 ${top + 34} -44 ${top + 34} ${-n - 14} ${top - 8}Z`;
  const dark = darker(color, 0.32);
  const neck = `${path(`M${-n + 8} 540 C${-n + 8} 620 ${-n + 4} ${top - 24} ${-n - 13} ${top - 5} C-60 ${top + 130} 60 ${top + 130} ${n + 13} ${top - 5} C${n - 4} ${top - 24} ${n - 8} 620 ${n - 8} 540Z`, skin)}
    ${path(`M${-n + 8} 566 C-40 626 40 626 ${n - 8} 566 L${n - 6} 640 C40 668 -20 660 ${-n + 6} 622Z`, darker(skin, 0.36), 'opacity=".5"')}
    ${line(`M-18 ${top + 20} C-30 ${top + 30} -60 ${top + 34} -84 ${top + 30} M18 ${top + 20} C30 ${top + 30} 60 ${top + 34} 84 ${top + 30}`, darker(skin, 0.32), 3, 'opacity=".45"')}`;
  const sleeves = mirrored(
    line(`M${s - 40} ${top + 190} C${s - 54} 940 ${s - 50} 980 ${s - 46} 1060`, dark, 5, 'opacity=".55"'),
  );
  const folds = `${line(`M${-s * 0.4} ${top + 210} C${-s * 0.3} ${top + 250} ${-s * 0.32} ${top + 300} ${-s * 0.4} 1040 M${s * 0.46} ${top + 170} C${s * 0.36} ${top + 230} ${s * 0.36} ${top + 300} ${s * 0.42} 1040`, dark, 4, 'opacity=".3"')}`;
  const base = path(torso, color) + `<path d="${torso}" fill="url(#bodyShade)"/>` + folds + sleeves;
  const y = top;
  const crew = (c) =>
    path(
      `M${-n - 15} ${y - 9} C-44 ${y + 34} 44 ${y + 34} ${n + 15} ${y - 9} C${n + 22} ${y - 6} ${n + 27} ${y} ${n + 30} ${y + 5} C56 ${y + 58} -56 ${y + 58} ${-n - 30} ${y + 5} C${-n - 27} ${y} ${-n - 22} ${y - 6} ${-n - 15} ${y - 9}Z`,
      c,
    );
  const collar = (c) =>
    mirrored(
      `${path(`M${n - 6} ${y - 44} C${n + 10} ${y - 20} ${n + 26} ${y} ${n + 34} ${y + 14} L${n - 4} ${y + 76} L0 ${y + 34} C26 ${y + 16} ${n - 16} ${y - 10} ${n - 6} ${y - 44}Z`, c)}${line(`M${n + 34} ${y + 14} L${n - 4} ${y + 76} L0 ${y + 34}`, darker(c, 0.3), 3, 'opacity=".6"')}`,
    );
  const openCollar = (c) =>
    path(`M${-n - 12} ${y - 8} C-40 ${y + 30} 40 ${y + 30} ${n + 12} ${y - 8} L0 ${y + 122}Z`, skin) +
    mirrored(
      `${path(`M${n - 4} ${y - 42} C${n + 12} ${y - 20} ${n + 28} ${y} ${n + 36} ${y + 14} L${n + 10} ${y + 92} L2 ${y + 124} C24 ${y + 70} ${n - 6} ${y + 20} ${n - 4} ${y - 42}Z`, c)}${line(`M${n + 36} ${y + 14} L${n + 10} ${y + 92} L2 ${y + 124}`, darker(c, 0.3), 3, 'opacity=".6"')}`,
    );
  const vee = (c) =>
    path(
      `M${-n - 14} ${y - 28} L0 ${y + 110} L${n + 14} ${y - 28} C${n} ${y - 10} ${n - 10} ${y - 20} ${n - 8} ${y - 36} L0 ${y + 62} L${-n + 8} ${y - 36} C${-n + 10} ${y - 20} ${-n} ${y - 10} ${-n - 14} ${y - 28}Z`,
      c,
    );
  const buttons = (c) =>
    [150, 210, 270, 330].map((d) => `<circle cx="4" cy="${y + d}" r="5" fill="${c}"/>`).join('');
  const placket = (c) =>
    line(`M0 ${y + 40} V1060`, darker(c, 0.3), 3, 'opacity=".5"') + buttons(darker(c, 0.35));
  const lapels = (c) =>
    mirrored(
      `${path(`M${n + 8} ${y - 14} C${n + 26} ${y + 6} ${n + 44} ${y + 20} ${n + 56} ${y + 34} L${n + 22} ${y + 120} L${n + 40} ${y + 130} L8 1040 L0 1040 V${y + 260} C20 ${y + 160} ${n} ${y + 60} ${n + 8} ${y - 14}Z`, lighter(c, 0.08))}${line(`M${n + 56} ${y + 34} L${n + 22} ${y + 120} L${n + 40} ${y + 130} L10 ${y + 300}`, darker(c, 0.35), 3, 'opacity=".6"')}`,
    );
  const inside = (c) =>
    path(
      `M${-n - 14} ${y - 8} C-44 ${y + 34} 44 ${y + 34} ${n + 14} ${y - 8} C${n} ${y + 80} 30 ${y + 200} 0 ${y + 300} C-30 ${y + 200} ${-n} ${y + 80} ${-n - 14} ${y - 8}Z`,
      c,
    );
  const bib = (
    c,
  ) => `${path(`M-92 ${y + 130} C-30 ${y + 142} 30 ${y + 142} 92 ${y + 130} C104 ${y + 190} 130 ${y + 230} 150 1120 H-150 C-130 ${y + 230} -104 ${y + 190} -92 ${y + 130}Z`, c)}
    ${mirrored(path(`M68 ${y + 136} L${n + 40} ${y + 16} L${n + 66} ${y + 28} L92 ${y + 134}Z`, c))}
    ${line(`M-88 ${y + 144} C-30 ${y + 156} 30 ${y + 156} 88 ${y + 144}`, darker(c, 0.3), 3, 'opacity=".5"')}`;
  const band = (d, c, edge) => line(d, edge, 40) + line(d, darker(c, 0.16), 25);
  // The wearer's left side lies on top.
  const crossed = (c, edge) =>
    `${band(`M${-n - 16} ${y - 8} C${-n + 4} ${y + 40} 0 ${y + 100} 60 ${y + 170}`, c, edge)}${path(`M${n + 30} ${y + 6} C${n} ${y + 90} 8 ${y + 130} -16 ${y + 200} L84 ${y + 214} L${n + 34} ${y + 70}Z`, c)}${band(`M${n + 16} ${y - 8} C${n - 6} ${y + 60} -10 ${y + 170} -140 ${y + 370}`, c, edge)}`;
  const chest = path(
    `M${-n - 12} ${y - 8} C-40 ${y + 30} 40 ${y + 30} ${n + 12} ${y - 8} L6 ${y + 104}Z`,
    skin,
  );
  const zip = (c) =>
    line(`M0 ${y + 30} V1060`, darker(c, 0.45), 6) +
    line(`M0 ${y + 30} V1060`, lighter(c, 0.4), 2, 'stroke-dasharray="5 5"');
  const high = (c) =>
    `${path(`M${-n - 6} ${y - 66} C-36 ${y - 42} 36 ${y - 42} ${n + 6} ${y - 66} C${n + 10} ${y - 30} ${n + 20} ${y} ${n + 30} ${y + 14} C40 ${y + 44} -40 ${y + 44} ${-n - 30} ${y + 14} C${-n - 20} ${y} ${-n - 10} ${y - 30} ${-n - 6} ${y - 66}Z`, lighter(c, 0.06))}${line(`M${-n - 8} ${y - 34} C-36 ${y - 8} 36 ${y - 8} ${n + 8} ${y - 34}`, darker(c, 0.3), 3, 'opacity=".45"')}`;
  const outfits = {
    tee: () => base + crew(darker(color, 0.12)),
    sweater: () => base + crew(lighter(color, 0.1)) + crewRibs(n, y, darker(color, 0.3)),
    turtleneck: () => base + high(color),
    shirt: () => base + placket(color) + collar(lighter(color, 0.18)),
    open: () =>
      base +
      line(`M0 ${y + 120} V1060`, darker(color, 0.3), 3, 'opacity=".5"') +
      buttons(darker(color, 0.35)) +
      openCollar(lighter(color, 0.18)),
    vneck: () =>
      base +
      path(
        `M${-n + 2} ${y - 36} L0 ${y + 70} L${n - 2} ${y - 36} C30 ${y} -30 ${y} ${-n + 2} ${y - 36}Z`,
        skin,
      ) +
      vee(lighter(color, 0.1)),
    blazer: () => base + inside(second) + lapels(color),
    suit: () =>
      base +
      inside(second) +
      collar(second) +
      path(
        `M-13 ${y + 36} L13 ${y + 36} L10 ${y + 60} L22 ${y + 220} L0 ${y + 250} L-22 ${y + 220} L-10 ${y + 60}Z`,
        '#A6433F',
      ) +
      lapels(color),
    cardigan: () =>
      base + inside(second) + crew(darker(second, 0.08)) + lapels(color) + buttons(lighter(color, 0.5)),
    vest: () =>
      path(torso, second) +
      `<path d="${torso}" fill="url(#bodyShade)"/>` +
      sleeves +
      path(
        `M${-n - 40} ${y + 6} C${-s * 0.7} ${y + 60} ${-s * 0.74} 900 ${-s * 0.7} 1120 H${s * 0.7} C${s * 0.74} 900 ${s * 0.7} ${y + 60} ${n + 40} ${y + 6} L4 ${y + 230} L-4 ${y + 230}Z`,
        color,
      ) +
      collar(lighter(second, 0.2)) +
      buttons(lighter(color, 0.4)),
    hoodie: () =>
      `${path(`M${-n - 60} ${y + 40} C${-n - 96} ${y - 60} ${-n - 40} ${y - 110} 0 ${y - 106} C${n + 40} ${y - 110} ${n + 96} ${y - 60} ${n + 60} ${y + 40}Z`, darker(color, 0.24))}${neck}${base}${crew(darker(color, 0.14))}${mirrored(`${path(`M${n - 6} ${y - 50} C${n + 40} ${y - 40} ${n + 84} ${y - 10} ${n + 70} ${y + 44} C${n + 30} ${y + 50} 30 ${y + 60} 6 ${y + 70} C20 ${y + 30} ${n - 10} ${y} ${n - 6} ${y - 50}Z`, lighter(color, 0.1))}${line(`M34 ${y + 56} C38 ${y + 90} 34 ${y + 130} 36 ${y + 160}`, '#FFF8EC', 6)}`)}`,
    jacket: () =>
      base +
      path(
        `M${-n - 14} ${y - 8} C-44 ${y + 34} 44 ${y + 34} ${n + 14} ${y - 8} C${n + 6} ${y + 130} 44 ${y + 260} 34 1120 H-34 C-44 ${y + 260} ${-n - 6} ${y + 130} ${-n - 14} ${y - 8}Z`,
        second,
      ) +
      crew(darker(second, 0.1)) +
      mirrored(
        path(
          `M${n + 2} ${y - 40} C${n + 24} ${y - 16} ${n + 46} ${y + 4} ${n + 52} ${y + 30} C${n + 44} ${y + 80} ${n + 20} ${y + 120} ${n - 4} ${y + 150} C${n + 8} ${y + 90} ${n + 10} ${y + 20} ${n + 2} ${y - 40}Z`,
          lighter(color, 0.16),
        ) + line(`M${n - 4} ${y + 150} C48 ${y + 250} 40 ${y + 300} 34 1120`, darker(color, 0.36), 4),
      ),
    fleece: () => base + high(color) + zip(color),
    apron: () => base + (second === 'crew' ? '' : collar(lighter(color, 0.2))) + bib(second),
    overall: () =>
      base +
      crew(darker(color, 0.1)) +
      bib(second) +
      mirrored(`<circle cx="80" cy="${y + 146}" r="9" fill="#E8B64C"/>`),
    kimono: () => base + chest + crossed(color, second),
    hanbok: () =>
      base +
      chest +
      crossed(color, second) +
      path(
        `M-36 ${y + 196} C-92 ${y + 176} -100 ${y + 236} -44 ${y + 226} C-56 ${y + 280} -72 ${y + 330} -76 1120 L-46 1120 C-40 ${y + 340} -22 ${y + 290} -20 ${y + 222} C34 ${y + 240} 38 ${y + 190} -10 ${y + 194}Z`,
        '#C9476B',
      ),
    mandarin: () =>
      base +
      high(color) +
      path(`M-6 ${y - 10} H8 V1060 H-6Z`, darker(color, 0.2)) +
      [40, 110, 180, 250]
        .map(
          (d) =>
            `${line(`M-24 ${y + d} H26`, second, 7)}<circle cx="0" cy="${y + d}" r="7" fill="${second}"/>`,
        )
        .join(''),
    aodai: () =>
      base +
      high(color) +
      line(
        `M${n - 10} ${y - 6} C${n + 30} ${y + 60} ${s * 0.6} ${y + 110} ${s * 0.72} ${y + 180}`,
        darker(color, 0.3),
        4,
      ) +
      [0, 1, 2]
        .map((k) => `<circle cx="${n + 6 + k * 32}" cy="${y + 36 + k * 34}" r="6" fill="${second}"/>`)
        .join(''),
    kebaya: () =>
      base +
      path(
        `M${-n + 2} ${y - 36} L0 ${y + 60} L${n - 2} ${y - 36} C30 ${y} -30 ${y} ${-n + 2} ${y - 36}Z`,
        skin,
      ) +
      vee(lighter(color, 0.3)) +
      line(`M0 ${y + 104} V1060`, lighter(color, 0.35), 12) +
      [130, 200, 270].map((d) => `<circle cy="${y + d}" r="8" fill="${second}"/>`).join(''),
    kaftan: () =>
      base +
      path(`M-20 ${y} C-8 ${y + 14} 8 ${y + 14} 20 ${y} L8 ${y + 90} L-8 ${y + 90}Z`, skin) +
      line(`M-24 ${y - 2} L-8 ${y + 96} V1060 M24 ${y - 2} L8 ${y + 96} V1060`, second, 8) +
      crew(second),
    poncho: () =>
      `<clipPath id="torso"><path d="${torso}"/></clipPath>${path(torso, color)}<g clip-path="url(#torso)">${[0, 1, 2, 3, 4].map((k) => line(`M-340 ${y + 190 + k * 40} L0 ${y + 96 + k * 40} L340 ${y + 190 + k * 40}`, ['#F2B63D', '#2F8F83', '#F5EBDD', '#E87F3A', '#7C3F8C'][k], 15)).join('')}</g><path d="${torso}" fill="url(#bodyShade)"/>${collar(second)}`,
    stripes: () =>
      `<clipPath id="torso"><path d="${torso}"/></clipPath>${path(torso, color)}<g clip-path="url(#torso)">${[0, 1, 2, 3, 4, 5, 6].map((k) => line(`M-330 ${y + 90 + k * 44} C-120 ${y + 66 + k * 44} 120 ${y + 66 + k * 44} 330 ${y + 90 + k * 44}`, second, 13)).join('')}</g><path d="${torso}" fill="url(#bodyShade)"/>${crew(color)}`,
    check: () =>
      `<clipPath id="torso"><path d="${torso}"/></clipPath>${path(torso, color)}<g clip-path="url(#torso)" opacity=".5">${[...Array(9).keys()].map((k) => `${line(`M${-320 + k * 80} 640 V1120`, second, 15)}${line(`M-340 ${y + 50 + k * 60} H340`, second, 11)}`).join('')}</g><path d="${torso}" fill="url(#bodyShade)"/>${placket(color)}${collar(lighter(color, 0.16))}`,
  };
  return wear === 'hoodie' ? outfits.hoodie() : neck + outfits[wear]();
}

const crewRibs = (n, y, color) =>
  [...Array(9).keys()]
    .map((k) => {
      const x = -n + 4 + (k * (2 * n - 8)) / 8;
      const drop = 44 - (x / n) ** 2 * 40;
      return line(`M${x} ${y + drop - 2} l${x * 0.06} 13`, color, 2.4, 'opacity=".4"');
    })
    .join('');

const scarf = (
  c,
) => `${path('M-112 640 C-60 690 60 690 112 640 C136 680 130 720 96 742 C40 768 -40 768 -96 742 C-130 720 -136 680 -112 640Z', c)}
  ${path('M30 740 C60 790 70 850 62 920 L118 912 C122 840 110 780 84 728Z', darker(c, 0.14))}
  ${strands(['M-104 674 C-40 716 50 716 108 672', 'M-92 712 C-40 740 40 740 92 710', 'M74 770 C84 820 88 860 86 908'], darker(c, 0.4), 4, 0.4)}`;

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
    ${look.hat === 'headphones' ? HATS.headphones(look.hatColor) : ''}`;
}
