// Dogs and cats by which one knows their breed.
import { darker, lighter, line, mirrored, path, repeat } from './pen.mjs';
import { MUZZLE, ruff, snout, wool } from './muzzles.mjs';

const WHITE = '#FFFAF2';
const DARK = '#2A2428';
const TAN = '#C9803F';

/** White on the forehead and around the nose. */
const BLAZE =
  'M0 606C64 604 108 564 104 520C88 492 52 488 30 470C14 420 12 340 20 262H-20C-12 340 -14 420 -30 470C-52 488 -88 492 -104 520C-108 564 -64 604 0 606Z';
const CHEEKS =
  'M0 606C80 606 138 570 156 520C150 484 112 474 86 492C58 500 36 486 26 500C12 512 -12 512 -26 500C-36 486 -58 500 -86 492C-112 474 -150 484 -156 520C-138 570 -80 606 0 606Z';
const brows = (c) =>
  mirrored(`<ellipse cx="46" cy="404" rx="17" ry="11" transform="rotate(-20 46 404)" fill="${c}"/>`);
/** Over the back. */
const curl = (c, pale) =>
  line('M190 830C310 800 350 690 286 640C230 604 176 650 200 700C216 728 250 720 254 696', c, 62) +
  line('M206 822C306 790 332 700 280 656C240 630 200 660 216 694', pale, 16, 'opacity=".7"');
const wrinkles = (c) =>
  line(
    'M-40 352C-20 336 20 336 40 352M-50 380C-24 362 24 362 50 380M-8 392C-12 412 -12 430 -6 442M8 392C12 412 12 430 6 442',
    darker(c, 0.42),
    6,
    'opacity=".5"',
  );
const openMouth =
  path('M-46 568C-20 580 20 580 46 568C38 604 18 618 0 618C-18 618 -38 604 -46 568Z', '#5E2430') +
  path('M-22 584C-24 632 24 632 22 584C10 578 -10 578 -22 584Z', '#E8808C') +
  line('M0 586V612', '#B85A6C', 3);
const blackAndTan = () =>
  brows(TAN) +
  path(MUZZLE, TAN) +
  mirrored(path('M84 520C120 500 140 510 146 470C150 520 130 560 100 576Z', TAN));
const bow = (c) =>
  `<g transform="translate(0 262)">${mirrored(path('M4 0C26 -30 60 -34 66 -20C70 4 64 26 54 30C30 24 12 12 4 4Z', c))}<circle r="13" fill="${darker(c, 0.2)}"/></g>`;
const silky = (c) =>
  mirrored(
    path(
      'M0 258C90 240 158 300 168 400C180 500 176 600 150 680C130 640 112 600 108 540C104 460 84 380 0 330Z',
      c,
    ) +
      line(
        'M30 282C100 300 130 380 136 480C140 560 146 610 150 660M60 290C120 320 150 400 154 500M20 300C80 330 108 400 114 500',
        darker(c, 0.3),
        4,
        'opacity=".4"',
      ),
  ) + mirrored(path('M8 540C50 530 84 560 90 640C60 620 30 630 6 600Z', c));

export const DOGS = {
  shiba: {
    ear: 'triangle',
    inner: '#F8E4CC',
    pale: WHITE,
    head: 'fluffy',
    mask: CHEEKS,
    over: () => brows(WHITE),
    beside: (c) => curl(c, WHITE),
  },
  husky: {
    ear: 'triangle',
    inner: '#EDE6E4',
    pale: '#FFFFFF',
    head: 'fluffy',
    mask: 'M0 606C80 606 138 570 156 520C168 470 152 420 122 392C92 374 52 380 34 420C24 452 12 470 0 470C-12 470 -24 452 -34 420C-52 380 -92 374 -122 392C-152 420 -168 470 -156 520C-138 570 -80 606 0 606Z',
    over: (c) => mirrored(path('M30 400C50 372 84 372 104 392C84 388 56 392 36 416Z', darker(c, 0.3))),
  },
  corgi: {
    ear: 'bat',
    inner: '#F6D0C0',
    pale: WHITE,
    head: 'fluffy',
    mask: BLAZE,
    hasMouth: true,
    over: () => openMouth,
  },
  retriever: {
    ear: 'flop',
    isHung: true,
    earsOf: (c) => darker(c, 0.16),
    pale: '#FBE8C4',
    plain: true,
    hasMouth: true,
    over: (c) => snout(lighter(c, 0.4), 74, 58) + openMouth,
    beside: (c) =>
      mirrored(
        wool(darker(c, 0.06), [
          [120, 690, 51],
          [140, 740, 57],
          [130, 800, 61],
        ]),
      ),
  },
  labrador: {
    ear: 'flop',
    isHung: true,
    isSmooth: true,
    earsOf: (c) => darker(c, 0.1),
    pale: WHITE,
    plain: true,
    tongue: true,
    head: 'wide',
    over: (c) => snout(lighter(c, 0.18), 78, 60),
  },
  poodle: {
    ear: 'curly',
    isHung: true,
    pale: WHITE,
    plain: true,
    head: 'narrow',
    over: (c) => snout(lighter(c, 0.3), 58, 54),
    front: (c) =>
      wool(c, [
        [-84, 266, 49],
        [-46, 214, 56],
        [0, 188, 63],
        [46, 214, 56],
        [84, 266, 49],
        [-30, 262, 53],
        [30, 262, 53],
        [0, 240, 58],
      ]),
    beside: (c) =>
      mirrored(
        wool(c, [
          [60, 680, 61],
          [120, 700, 66],
          [150, 770, 71],
          [60, 760, 70],
        ]),
      ),
  },
  dachshund: {
    ear: 'drooping',
    isHung: true,
    isSmooth: true,
    earsOf: (c) => darker(c, 0.26),
    pale: '#E0A468',
    head: 'narrow',
    over: (c) => snout(lighter(c, 0.16), 56, 62, 548) + brows(lighter(c, 0.3)),
    // It is longer than it is high.
    beside: (c) =>
      path('M60 1130V700C150 648 330 646 440 690V1130Z', darker(c, 0.06)) +
      line('M150 690C240 672 330 672 420 700', lighter(c, 0.4), 12, 'opacity=".4"'),
  },
  bulldog: {
    ear: 'rose',
    pale: WHITE,
    isSmooth: true,
    head: 'jowl',
    body: 'stout',
    hasMouth: true,
    mask: BLAZE,
    over: (c) =>
      wrinkles(c) +
      mirrored(
        path('M4 536C60 500 130 520 140 580C136 622 96 636 70 622C40 610 14 590 4 566Z', WHITE) +
          line('M6 566C40 604 96 626 138 590', darker(WHITE, 0.5), 6),
      ) +
      mirrored(path('M30 604L38 578L50 606Z', '#FFFFFF', 'stroke="#C9BEB0" stroke-width="2"')) +
      mirrored(
        [
          [52, 560],
          [78, 566],
          [64, 584],
        ]
          .map(([x, y]) => `<circle cx="${x}" cy="${y}" r="3.6" fill="#8E7A78"/>`)
          .join(''),
      ),
  },
  frenchbulldog: {
    ear: 'bat',
    inner: '#EDB8B0',
    pale: WHITE,
    isSmooth: true,
    head: 'jowl',
    body: 'stout',
    hasMouth: true,
    eyes: { isRound: true },
    over: (c) =>
      wrinkles(c) +
      mirrored(
        path('M2 532C56 502 116 524 120 572C112 614 70 618 44 606C22 596 8 584 2 568Z', lighter(c, 0.3)) +
          line('M2 568C30 600 84 612 118 580', darker(c, 0.6), 5),
      ),
  },
  pug: {
    ear: 'button',
    isHung: true,
    dark: DARK,
    pale: '#F0DCB8',
    isSmooth: true,
    head: 'wide',
    body: 'stout',
    hasMouth: true,
    nose: '#100A0E',
    eyes: { isRound: true },
    over: (c) =>
      wrinkles(c) +
      path(
        'M0 480C50 476 96 510 100 556C96 600 50 606 0 606C-50 606 -96 600 -100 556C-96 510 -50 476 0 480Z',
        '#3A3034',
      ) +
      mirrored(line('M0 552C10 584 50 588 76 562', '#100A0E', 6)) +
      mirrored(`<ellipse cx="56" cy="452" rx="40" ry="38" fill="#3A3034" opacity=".55"/>`) +
      path('M-16 586C-16 612 16 612 16 586Z', '#E8808C'),
    beside: (c) => curl(c, lighter(c, 0.4)),
  },
  greyhound: {
    ear: 'rose',
    pale: WHITE,
    isSmooth: true,
    head: 'narrow',
    body: 'neck',
    earsOf: (c) => darker(c, 0.2),
    over: (c) =>
      path(
        'M0 606C40 604 62 560 52 510C30 480 12 440 10 300H-10C-12 440 -30 480 -52 510C-62 560 -40 604 0 606Z',
        lighter(c, 0.6),
      ),
  },
  shepherd: {
    ear: 'upright',
    inner: '#E8B890',
    dark: '#4A342C',
    pale: '#E8BC80',
    head: 'pointed',
    mask: CHEEKS,
    over: () =>
      path(
        'M0 604C50 600 84 560 78 520C50 470 26 470 14 400C10 350 40 330 74 300C50 270 20 262 0 262C-20 262 -50 270 -74 300C-40 330 -10 350 -14 400C-26 470 -50 470 -78 520C-84 560 -50 600 0 604Z',
        '#2E2628',
        'opacity=".92"',
      ),
    marks: () => mirrored(path('M90 620C150 640 230 740 260 1130H150C150 900 130 740 90 620Z', '#2E2628')),
  },
  chihuahua: {
    ear: 'wide',
    inner: '#F2C4B4',
    pale: WHITE,
    isSmooth: true,
    head: 'apple',
    small: true,
    mask: MUZZLE,
    eyes: { isRound: true, wide: 1.6 },
  },
  // Of every village, and of no breed.
  mutt: {
    ear: 'folded',
    pale: WHITE,
    isSmooth: true,
    tongue: true,
    plain: true,
    over: (c) => snout(lighter(c, 0.2), 68, 56),
  },
  xolo: {
    ear: 'bat',
    inner: '#7A6A70',
    pale: '#5E5862',
    isSmooth: true,
    plain: true,
    head: 'narrow',
    cover: 'skin',
    over: (c) =>
      snout(lighter(c, 0.1), 52, 58) +
      line('M-40 350C-16 338 16 338 40 350', lighter(c, 0.3), 5, 'opacity=".5"'),
    front: () => line('M-20 276L-34 232M-7 272L-10 220M7 272L14 222M20 276L38 236', '#2A2428', 7),
  },
  dalmatian: {
    ear: 'flop',
    isHung: true,
    isSmooth: true,
    dark: DARK,
    pale: WHITE,
    tongue: true,
    over: (c) =>
      snout('#FFFFFF', 70, 56) +
      [
        [-90, 330, 21],
        [-40, 290, 15],
        [24, 318, 20],
        [84, 300, 14],
        [-16, 372, 12],
        [112, 388, 17],
        [-120, 420, 15],
        [96, 520, 15],
        [-84, 540, 17],
        [40, 576, 10],
        [-34, 584, 9],
        [-104, 486, 9],
      ]
        .map(
          ([x, y, s]) => `<ellipse cx="${x}" cy="${y}" rx="${s}" ry="${s * 0.84}" fill="${brightDark(c)}"/>`,
        )
        .join(''),
    marks: (c) =>
      repeat(
        20,
        (n) =>
          `<ellipse cx="${Math.sin(n * 2.4) * 190}" cy="${640 + n * 21}" rx="${14 + (n % 4) * 5}" ry="${13 + (n % 3) * 5}" fill="${brightDark(c)}"/>`,
      ),
  },
  collie: {
    ear: 'folded',
    inner: WHITE,
    pale: WHITE,
    head: 'fluffy',
    mask: BLAZE,
    tongue: true,
    beside: () =>
      mirrored(
        wool(WHITE, [
          [70, 660, 61],
          [120, 700, 56],
          [96, 760, 64],
        ]),
      ),
  },
  beagle: {
    ear: 'drooping',
    isHung: true,
    isSmooth: true,
    earsOf: (c) => darker(c, 0.1),
    pale: WHITE,
    mask: BLAZE,
    marks: () => mirrored(path('M100 640C150 660 220 760 250 1130H140C140 900 130 760 100 640Z', '#33292C')),
  },
  basset: {
    ear: 'drooping',
    isHung: true,
    isSmooth: true,
    pale: WHITE,
    head: 'jowl',
    mask: BLAZE,
    body: 'stout',
    eyes: { lids: 3, slant: -10 },
    over: (c) =>
      brows(lighter(c, 0.3)) + line('M-36 350C-14 338 14 338 36 350', darker(c, 0.4), 5, 'opacity=".5"'),
  },
  rottweiler: {
    ear: 'button',
    isHung: true,
    isSmooth: true,
    pale: TAN,
    head: 'wide',
    body: 'stout',
    over: blackAndTan,
  },
  doberman: {
    ear: 'upright',
    inner: '#8A5A48',
    isSmooth: true,
    pale: TAN,
    head: 'narrow',
    over: blackAndTan,
  },
  pomeranian: {
    ear: 'small',
    inner: '#F6D8C4',
    pale: WHITE,
    head: 'round',
    small: true,
    tongue: true,
    mask: MUZZLE,
    behind: (c) => ruff(lighter(c, 0.16), { out: 186, long: 46, y: 450, count: 46 }),
  },
  schnauzer: {
    ear: 'folded',
    inner: '#D8D2D0',
    pale: '#E4E0E0',
    head: 'long',
    plain: true,
    front: () =>
      mirrored(
        path('M10 424C30 384 84 376 118 404C104 408 100 430 94 446C70 426 40 424 14 440Z', '#EFEBEA') +
          line('M30 424L40 404M54 418L64 396M78 424L90 402', '#A8A2A4', 4),
      ) +
      path(
        'M0 528C60 520 100 548 104 600C100 660 50 690 0 700C-50 690 -100 660 -104 600C-100 548 -60 520 0 528Z',
        '#EFEBEA',
      ) +
      line(
        'M-70 570C-76 610 -60 640 -46 660M-36 566C-40 620 -28 650 -16 678M70 570C76 610 60 640 46 660M36 566C40 620 28 650 16 678',
        '#B4AEB0',
        4,
        'opacity=".7"',
      ) +
      '<ellipse cy="530" rx="26" ry="18" fill="#2B1A22"/><ellipse cx="-8" cy="524" rx="9" ry="4" fill="#fff" opacity=".6"/>' +
      line('M0 548V566C-8 582 -26 580 -34 572M0 566C8 582 26 580 34 572', '#6A6066', 4),
  },
  maltese: {
    pale: WHITE,
    plain: true,
    small: true,
    eyes: { isRound: true },
    front: (c) => silky(c) + bow('#E85A7A') + '<ellipse cy="530" rx="17" ry="13" fill="#2B1A22"/>',
  },
  yorkie: {
    ear: 'upright',
    inner: '#F2C4B4',
    earsOf: () => '#C98A4E',
    pale: '#E0B070',
    small: true,
    eyes: { isRound: true },
    face: '#D8A05E',
    front: () => silky('#D8A05E') + bow('#4E8FD0') + '<ellipse cy="530" rx="17" ry="13" fill="#2B1A22"/>',
  },
  saintbernard: {
    ear: 'flop',
    isHung: true,
    earsOf: (c) => darker(c, 0.3),
    pale: WHITE,
    head: 'jowl',
    body: 'stout',
    mask: BLAZE,
    eyes: { lids: 1.6, slant: -6 },
    // With a barrel of brandy.
    front: () =>
      `${line('M-116 620C-60 664 60 664 116 620', '#8A3A2E', 20)}<rect x="-58" y="638" width="116" height="82" rx="26" fill="#A8703E"/>${line('M-28 640V718M28 640V718', '#5E4034', 9)}<circle cy="680" r="9" fill="#5E4034"/>`,
  },
  bernese: {
    ear: 'flop',
    isHung: true,
    pale: WHITE,
    head: 'fluffy',
    body: 'stout',
    over: () =>
      brows(TAN) +
      mirrored(path('M60 500C110 470 140 480 152 510C140 566 100 590 60 600Z', TAN)) +
      path(BLAZE, WHITE),
    tongue: true,
  },
};

function brightDark(c) {
  return c > '#A' ? '#2A2428' : '#F6F2EC';
}

/** What is other than in any cat. */
export const CATS = {
  siamese: {
    bands: undefined,
    dark: '#4A3834',
    inner: '#7A5A54',
    chest: '#F4E8D8',
    mask: undefined,
    over: () =>
      '<ellipse cy="490" rx="96" ry="104" fill="#4A3834" opacity=".9" filter="url(#blend)"/><ellipse cy="490" rx="84" ry="92" fill="#4A3834"/>',
  },
  persian: {
    ear: 'small',
    head: 'wide',
    bands: undefined,
    eyes: { isRound: true },
    behind: (c) => ruff(lighter(c, 0.2), { out: 192, long: 44, y: 460, count: 46 }),
    over: (c) =>
      path(
        'M0 500C60 486 110 520 104 566C84 600 40 596 0 590C-40 596 -84 600 -104 566C-110 520 -60 486 0 500Z',
        lighter(c, 0.6),
      ),
  },
  sphynx: {
    ear: 'wide',
    inner: '#E8A498',
    head: 'apple',
    bands: undefined,
    isSmooth: true,
    mask: undefined,
    plain: true,
    cover: 'skin',
    over: (c) =>
      line(
        'M-50 330C-20 314 20 314 50 330M-60 356C-24 338 24 338 60 356M-56 382C-24 366 24 366 56 382M-100 500C-90 520 -80 530 -64 536M100 500C90 520 80 530 64 536',
        darker(c, 0.34),
        5,
        'opacity=".5"',
      ),
    marks: (c) =>
      line(
        'M-90 640C-30 670 30 670 90 640M-100 670C-30 704 30 704 100 670M-110 704C-30 740 30 740 110 704',
        darker(c, 0.3),
        6,
        'opacity=".5"',
      ),
  },
  mainecoon: {
    ear: 'tufted',
    head: 'fluffy',
    behind: (c) => ruff(lighter(c, 0.1), { out: 186, long: 56, y: 480, count: 38 }),
    beside: (c) =>
      mirrored(
        wool(lighter(c, 0.3), [
          [50, 670, 61],
          [110, 680, 56],
          [70, 740, 66],
        ]),
      ),
  },
  foldcat: {
    ear: 'button',
    isHung: true,
    head: 'wide',
    eyes: { isRound: true },
    slit: undefined,
  },
  // With two tails, and fires around it.
  nekomata: {
    beside: (c) =>
      line(
        'M150 900C300 880 330 740 270 620C250 560 290 520 326 540M170 930C360 920 430 760 380 620C360 560 390 500 420 500',
        c,
        48,
      ) +
      [
        [-290, 420],
        [300, 300],
      ]
        .map(
          ([x, y]) =>
            `<g transform="translate(${x} ${y})"><circle r="64" fill="#8EC8FF" opacity=".4" filter="url(#blend)"/>${path('M0 -76C34 -30 44 0 30 28C14 50 -14 50 -30 28C-44 0 -20 -20 0 -76Z', '#5EA8F0')}${path('M2 -34C18 -8 18 10 10 24C0 32 -10 28 -14 16C-18 0 -6 -10 2 -34Z', '#E4F4FF')}</g>`,
        )
        .join(''),
  },
  // It beckons luck.
  luckycat: {
    bands: undefined,
    pale: '#FFFFFF',
    inner: '#E8503E',
    over: () => path('M20 262C80 262 130 300 140 370C110 390 70 370 50 340C36 316 24 290 20 262Z', '#F0A03E'),
    front: () =>
      `${line('M176 800C230 740 240 640 226 520', '#E8E2DA', 92)}${line('M176 800C230 740 240 640 226 520', '#FFFDF8', 82)}<ellipse cx="222" cy="450" rx="58" ry="62" fill="#FFFDF8" stroke="#E8E2DA" stroke-width="5"/><ellipse cx="222" cy="470" rx="22" ry="18" fill="#F2A8A8"/>${[192, 222, 252].map((x) => `<circle cx="${x}" cy="430" r="10" fill="#F2A8A8"/>`).join('')}${line('M-104 608C-50 656 50 656 104 608', '#D8322E', 26)}<circle cy="658" r="30" fill="#F2C23E"/><circle cx="-8" cy="648" r="8" fill="#fff" opacity=".7"/>${line('M-18 664H18M0 664V680', '#8A5A1E', 5)}<ellipse cx="-30" cy="770" rx="74" ry="92" fill="#F2C23E" stroke="#B8842E" stroke-width="7"/>${line('M-60 730H0M-52 760H-8M-30 716V820', '#B8842E', 9)}`,
  },
  cheshire: {
    bands: 9,
    over: () =>
      `${path('M-124 500C-80 560 80 560 124 500C122 590 60 616 0 616C-60 616 -122 590 -124 500Z', '#FFFDF4', 'stroke="#4A1E4A" stroke-width="6"')}${line('M-116 540C-60 590 60 590 116 540M-84 540V588M-52 552V606M-18 558V614M18 558V614M52 552V606M84 540V588', '#A890A8', 4)}`,
    hasMouth: true,
    eyes: { wide: 1.6, isRound: true },
  },
  tuxedocat: {
    bands: undefined,
    chest: '#FFFDF8',
    mask: 'M0 602C66 600 100 560 96 520C76 494 40 484 22 462C10 430 6 400 0 372C-6 400 -10 430 -22 462C-40 484 -76 494 -96 520C-100 560 -66 600 0 602Z',
  },
};
