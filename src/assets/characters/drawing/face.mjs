import { darker, lighter, line, mirrored, mix, path } from './paint.mjs';

/** The outline of the head. Men have a broader jaw. */
export function headShape({ man, round = 0, jaw = 0, chin = 0 }) {
  const [w, j, c] = man ? [117, 92 + round * 12 + jaw * 9, 40] : [111, 78 + round * 14 + jaw * 9, 24];
  const [low, lowest] = man ? [606 + chin * 10, 607 + chin * 10] : [600 + chin * 10, 601 + chin * 10];
  const side = (s) => [
    `C${62 * s} 262 ${w * s} 300 ${w * s} 398`,
    `C${w * s} 456 ${(w - 6) * s} 490 ${j * s} 532`,
    `C${(j - 16) * s} 570 ${(c + 12) * s} ${low} 0 ${lowest}`,
  ];
  return `M0 262 ${side(1).join(' ')} C${-(c + 12)} ${low} ${-(j - 16)} 570 ${-j} 532 C${-(w - 6)} 490 ${-w} 456 ${-w} 398 C${-w} 300 -62 262 0 262Z`;
}

export function eyes({ iris = '#5A3A28', man, age, lids = 0, slant = 0, laughing }, skin) {
  const lash = darker(skin, 0.82);
  const corners = line(
    'M88 440 L99 434 M89 447 L101 447 M87 453 L98 458',
    darker(skin, 0.32),
    2,
    'opacity=".6"',
  );
  if (laughing) {
    return mirrored(
      line('M27 454 C36 434 68 433 79 451', lash, man ? 5.4 : 6) +
        line('M34 466 C46 472 62 471 72 464', darker(skin, 0.36), 2, 'opacity=".5"') +
        (age > 1 ? corners : ''),
    );
  }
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
    ${age > 1 ? corners : ''}`;
  // Both eyes shine on the same side.
  const shine = [-52, 52]
    .map(
      (x) =>
        `<circle cx="${x - 4.5}" cy="438.5" r="3.7" fill="#fff"/><circle cx="${x + 5}" cy="449.5" r="1.7" fill="#fff" opacity=".85"/>`,
    )
    .join('');
  return mirrored(slant ? `<g transform="rotate(${-slant} 52 446)">${one}</g>` : one) + shine;
}

export function brows({ man, hair, age, brow = 0, browColor }, skin) {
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

export function nose({ man, age, noseWidth = 0 }, skin) {
  const shade = darker(skin, 0.4);
  const w = (man ? 17 : 13) + noseWidth * 4;
  return `
    ${path(`M4 440 C10 470 ${w + 2} 494 ${w} 506 C${w - 5} 514 6 514 2 512 C8 490 4 466 4 440Z`, darker(skin, 0.25), 'opacity=".28"')}
    ${line(`M${-w + 1} 503 C${-w + 1} 509 ${-w + 5} 511 ${-w + 9} 509 M${w - 1} 503 C${w - 1} 509 ${w - 5} 511 ${w - 9} 509`, shade, 2.8, 'opacity=".75"')}
    ${path(`M${-w + 4} 511 C-4 518 4 518 ${w - 4} 511 C4 524 -4 524 ${-w + 4} 511Z`, darker(skin, 0.3), 'opacity=".4"')}
    <ellipse cx="-3" cy="498" rx="6" ry="4.5" fill="${lighter(skin, 0.6)}" opacity=".5"/>
    ${age > 1 ? mirrored(line(`M${w + 14} 506 C${w + 27} 522 ${w + 32} 536 ${w + 30} 548`, darker(skin, 0.32), 2.4, 'opacity=".5"')) : ''}`;
}

export function mouth({ man, smile = 'soft', lips }, skin) {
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

export function beard({ beard: kind, hair = '#2B2024', beardColor }) {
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
