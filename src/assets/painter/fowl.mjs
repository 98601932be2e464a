// Birds by which one knows their kind.
import { darker, lighter, line, mirrored, mix, path, repeat } from './pen.mjs';

const WHITE = '#FBF8F2';
const DARK = '#2A2630';
const RED = '#D8343A';
const eyePatch = (c, x = 62, rx = 44, ry = 40) =>
  mirrored(`<ellipse cx="${x}" cy="450" rx="${rx}" ry="${ry}" fill="${c}"/>`);
/** A bill before the face, with its shadow and the light along it. */
const bill = (d, c, ridge, tip = '') =>
  path(d, '#1C1220', 'opacity=".3" transform="translate(6 9)"') +
  path(d, c) +
  tip +
  (ridge ? line(ridge, lighter(c, 0.5), 7, 'opacity=".5"') : '');
const plume = (turn, long, c, more = '') =>
  `<g transform="translate(0 800) rotate(${turn})">${path(`M-16 0C-40 ${-long * 0.6} -34 ${-long} 0 ${-long - 30}C34 ${-long} 40 ${-long * 0.6} 16 0Z`, c)}${line(`M0 -40V${-long}`, darker(c, 0.3), 4, 'opacity=".5"')}${more}</g>`;
const fan = (count, spread, draw) => repeat(count, (n) => draw(((n / (count - 1)) * 2 - 1) * spread, n));
const wattles = (c, y = 540) =>
  mirrored(path(`M6 ${y}C34 ${y} 40 ${y + 44} 24 ${y + 78}C8 ${y + 96} -2 ${y + 60} 6 ${y}Z`, c));
const cheeks = (c) =>
  mirrored(path('M30 470C70 440 116 450 124 490C116 540 70 570 34 560C20 530 18 500 30 470Z', c));

export const FOWL = {
  guineafowl: {
    beak: 'short',
    bill: '#C8744A',
    isSmall: true,
    isBald: true,
    shape: 'egg',
    head: () => '#C4DCE8',
    belly: '#4A4E5E',
    face: () =>
      path(
        'M0 286C66 282 108 330 110 404C60 380 40 350 0 352C-40 350 -60 380 -110 404C-108 330 -66 282 0 286Z',
        '#5E7A94',
      ) + line('M-60 580C-30 560 30 560 60 580', '#3C5A8E', 9),
    top: () => path('M-24 306C-20 250 -6 216 14 196C22 230 30 270 28 306Z', '#B87A4E'),
    front: () => wattles(RED, 524),
    breast: () =>
      repeat(
        110,
        (n) =>
          `<circle cx="${(-210 + (n % 11) * 42 + (Math.floor(n / 11) % 2) * 21).toFixed(0)}" cy="${650 + Math.floor(n / 11) * 36}" r="7.5" fill="#F4F6FA"/>`,
      ),
  },
  swan: {
    beak: 'flat',
    bill: '#F08A3C',
    isSmall: true,
    shape: 'neck',
    belly: '#FFFFFF',
    face: () =>
      mirrored(path('M0 436C30 440 50 462 62 490L40 500C24 484 10 474 0 474Z', DARK)) +
      '<circle cy="476" r="17" fill="#2A2630"/>',
    behind: (c) =>
      mirrored(
        path(
          'M60 1130C90 900 170 690 340 620C330 680 400 680 396 720C380 760 420 790 400 850C380 950 330 1060 260 1130Z',
          darker(c, 0.05),
        ) +
          line(
            'M180 800C240 720 290 680 340 660M190 860C260 780 320 740 380 730',
            darker(c, 0.24),
            5,
            'opacity=".5"',
          ),
      ),
  },
  goose: {
    beak: 'flat',
    bill: '#F0913C',
    isSmall: true,
    shape: 'neck',
    behind: (c) =>
      mirrored(path('M60 1130C90 900 150 760 270 720C330 760 330 960 260 1130Z', darker(c, 0.1))),
  },
  mallard: {
    beak: 'flat',
    bill: '#E8C23C',
    head: () => '#2E7A58',
    belly: '#7A5240',
    wing: '#A89C94',
    face: () =>
      path('M-40 300C-90 330 -116 390 -110 450C-90 400 -60 350 -40 300Z', '#7FD0A0', 'opacity=".5"'),
    breast: () => path('M-100 590C-50 640 50 640 100 590L112 622C50 680 -50 680 -112 622Z', WHITE),
  },
  flamingo: {
    beak: 'none',
    isSmall: true,
    shape: 'neck',
    belly: '#F9C0C8',
    behind: (c) =>
      mirrored(path('M60 1130C90 900 150 720 290 700C340 760 330 960 260 1130Z', darker(c, 0.08))),
    front: () =>
      bill(
        'M-40 470C-20 448 20 448 40 470C54 510 50 560 30 600C20 622 -4 630 -16 616C-6 590 -20 570 -32 550C-44 522 -48 494 -40 470Z',
        '#FBE4DC',
        'M-10 466C-14 500 -8 530 4 556',
        path(
          'M40 560C36 580 34 592 30 600C20 622 -4 630 -16 616C-6 590 -20 570 -32 550C-10 566 20 570 40 560Z',
          DARK,
        ),
      ),
  },
  stork: {
    beak: 'none',
    isSmall: true,
    shape: 'neck',
    belly: '#FFFFFF',
    wing: DARK,
    face: () => eyePatch(DARK, 58, 34, 26),
    front: () =>
      bill(
        'M-26 476C-10 460 10 460 26 476C22 580 10 690 0 750C-10 690 -22 580 -26 476Z',
        '#E0482E',
        'M-4 474C-6 580 -4 660 0 720',
      ),
  },
  heron: {
    beak: 'none',
    isSmall: true,
    shape: 'neck',
    belly: '#F4F4F6',
    head: () => '#F4F4F6',
    face: () => mirrored(path('M20 300C60 300 100 350 106 410C70 380 40 360 20 300Z', DARK)),
    top: () => line('M60 320C130 280 200 300 260 380M50 310C130 260 220 270 290 330', DARK, 11),
    front: () =>
      bill(
        'M-24 476C-10 460 10 460 24 476C20 580 10 680 0 740C-10 680 -20 580 -24 476Z',
        '#E8B23C',
        'M-4 474C-6 580 -4 650 0 700',
      ),
  },
  crane: {
    beak: 'none',
    isSmall: true,
    shape: 'neck',
    head: () => '#FFFFFF',
    belly: DARK,
    face: () =>
      path('M0 286C50 284 84 320 94 366C50 346 -50 346 -94 366C-84 320 -50 284 0 286Z', RED) +
      mirrored(path('M14 500C40 480 90 500 108 440C112 500 82 566 0 568V520Z', DARK)),
    behind: () =>
      mirrored(
        path('M60 1130C90 900 170 720 330 690C350 780 330 960 260 1130Z', '#FFFFFF') +
          path('M170 860C230 780 290 760 350 750C360 860 330 1000 260 1130Z', DARK),
      ),
    front: () =>
      bill(
        'M-20 478C-8 464 8 464 20 478C17 560 8 640 0 690C-8 640 -17 560 -20 478Z',
        '#8E8A72',
        'M-3 476C-5 560 -3 620 0 660',
      ),
  },
  spoonbill: {
    beak: 'none',
    isSmall: true,
    shape: 'neck',
    belly: '#FFFFFF',
    face: () =>
      path(
        'M0 410C60 404 100 440 96 490C70 540 40 568 0 568C-40 568 -70 540 -96 490C-100 440 -60 404 0 410Z',
        DARK,
      ),
    top: () =>
      line(
        'M-20 296C-70 280 -100 300 -130 350M0 292C-40 250 -100 250 -150 300M20 296C60 270 90 280 120 330',
        '#F4E4B8',
        11,
      ),
    front: () =>
      bill(
        'M-19 476C-10 464 10 464 19 476C16 580 14 640 44 690C66 750 -66 750 -44 690C-14 640 -16 580 -19 476Z',
        '#4A4450',
        'M-4 476C-6 580 -4 660 0 720',
      ),
  },
  garuda: {
    beak: 'hooked',
    bill: '#F2C84E',
    brows: true,
    belly: '#F8E0A0',
    wing: '#C8862E',
    behind: () =>
      fan(13, 84, (turn, n) =>
        Math.abs(turn) < 30 ? '' : plume(turn, 520 - Math.abs(n - 6) * 14, n % 2 ? '#E8A83E' : '#C8502E'),
      ),
  },
  quetzal: {
    beak: 'short',
    bill: '#F2C84E',
    belly: '#D8282E',
    top: (c) =>
      repeat(9, (n) =>
        path(
          'M-14 10C-12 -40 0 -66 14 -70C20 -40 18 -10 14 10Z',
          n % 2 ? c : lighter(c, 0.2),
          `transform="translate(${-60 + n * 15} 300) rotate(${-40 + n * 10})"`,
        ),
      ),
    behind: (c) =>
      line('M130 1000C280 900 350 700 420 420', darker(c, 0.1), 40) +
      line('M150 1040C330 940 400 760 440 560', c, 34),
    breast: (c) => path('M-110 580C-50 660 50 660 110 580L120 680C50 730 -50 730 -120 680Z', c),
  },
  pelican: {
    beak: 'none',
    isSmall: true,
    shape: 'neck',
    belly: '#FFFFFF',
    face: () => eyePatch('#F8D8A8', 60, 40, 34),
    front: () =>
      path('M-44 476C-70 600 -80 720 0 790C80 720 70 600 44 476Z', '#F2A84E') +
      line('M-44 560C-50 640 -34 710 -10 750M44 560C50 640 34 710 10 750', '#C87A2E', 5, 'opacity=".6"') +
      bill(
        'M-34 474C-12 456 12 456 34 474C30 590 16 720 0 784C-16 720 -30 590 -34 474Z',
        '#F4C86A',
        'M-6 474C-8 580 -6 690 0 750',
        path('M-8 752L0 790L10 752Z', RED),
      ),
  },
  peacock: {
    beak: 'short',
    bill: '#8E8A92',
    isSmall: true,
    shape: 'neck',
    belly: '#2A5AA8',
    face: () =>
      mirrored(
        path(
          'M20 408C50 396 90 404 108 430C70 426 40 430 22 436ZM24 480C50 476 84 480 96 490C70 504 40 504 24 496Z',
          WHITE,
        ),
      ),
    top: () =>
      fan(
        7,
        34,
        (turn) =>
          `<g transform="translate(0 296) rotate(${turn})">${line('M0 0V-84', '#2A5AA8', 5)}<ellipse cy="-92" rx="12" ry="14" fill="#3EA8B8"/></g>`,
      ),
    behind: () =>
      fan(15, 84, (turn) =>
        plume(
          turn,
          620,
          '#2E8A5E',
          `<ellipse cy="-590" rx="33" ry="43" fill="#C8B04E"/><ellipse cy="-586" rx="25" ry="33" fill="#3EB8C0"/><ellipse cy="-580" rx="15" ry="19" fill="#24307A"/>`,
        ),
      ) +
      fan(12, 70, (turn) =>
        plume(
          turn,
          430,
          '#3E9A6A',
          `<ellipse cy="-400" rx="27" ry="36" fill="#C8B04E"/><ellipse cy="-397" rx="20" ry="27" fill="#3EB8C0"/><ellipse cy="-392" rx="12" ry="15" fill="#24307A"/>`,
        ),
      ),
  },
  turkey: {
    beak: 'short',
    bill: '#E8C88A',
    isSmall: true,
    isBald: true,
    head: () => '#A8C4DC',
    belly: '#6A4636',
    behind: (c) =>
      fan(13, 82, (turn) =>
        plume(
          turn,
          500,
          darker(c, 0.1),
          path('M-35 -430C-37 -490 -22 -516 0 -532C22 -516 37 -490 35 -430Z', '#F4E4C4') +
            path('M-34 -400L-35 -430H35L34 -400Z', DARK),
        ),
      ),
    front: () =>
      path('M-14 470C-34 520 -40 600 -24 640C-8 660 6 640 2 610C0 560 10 510 14 470Z', RED) +
      wattles('#C8282E', 566),
  },
  toucan: {
    beak: 'none',
    belly: WHITE,
    head: () => DARK,
    face: () =>
      path(
        'M0 470C70 470 110 500 112 560C90 590 60 598 0 598C-60 598 -90 590 -112 560C-110 500 -70 470 0 470Z',
        WHITE,
      ) + eyePatch('#4EA8E0', 62, 38, 36),
    front: () =>
      bill(
        'M-58 470C-40 436 40 436 58 470C76 560 64 690 20 744C4 756 -12 752 -14 736C-52 680 -74 560 -58 470Z',
        '#F59A2E',
        'M-20 462C-30 560 -20 650 0 710',
        path(
          'M38 690C34 714 28 734 20 744C4 756 -12 752 -14 736C-24 722 -34 700 -40 680C-10 700 20 704 38 690Z',
          DARK,
        ) + path('M-58 470C-40 436 40 436 58 470C20 486 -20 486 -58 470Z', '#F8D85E'),
      ),
  },
  hummingbird: {
    beak: 'none',
    isSmall: true,
    wings: 'fairy',
    bellyOf: (c) => lighter(c, 0.6),
    face: () =>
      path(
        'M0 500C50 500 80 520 76 548C50 568 20 568 0 568C-20 568 -50 568 -76 548C-80 520 -50 500 0 500Z',
        '#C8286A',
      ) + path('M-50 300C-90 330 -106 390 -100 440C-80 390 -60 340 -50 300Z', '#A8F0D0', 'opacity=".6"'),
    front: () => bill('M-9 476C-4 470 4 470 9 476L2 720H-2Z', '#2A2630'),
  },
  pigeon: {
    beak: 'short',
    bill: '#5A5560',
    wing: '#7E8698',
    bellyOf: (c) => mix(c, '#6A8A9E', 0.3),
    face: () => '<ellipse cy="484" rx="24" ry="12" fill="#F6F4F2"/>',
    breast: (c) =>
      c > '#E'
        ? ''
        : path(
            'M-94 596C-50 640 50 640 94 596L116 690C60 740 -60 740 -116 690Z',
            '#5E9A8A',
            'opacity=".75"',
          ) +
          path(
            'M-110 660C-60 710 60 710 110 660L116 690C60 740 -60 740 -116 690Z',
            '#9A6AA8',
            'opacity=".8"',
          ),
  },
  dove: { beak: 'short', bill: '#E8A098', belly: '#FFFFFF', wing: '#EFEDF2' },
  seagull: {
    beak: 'none',
    belly: '#FFFFFF',
    wing: '#9AA6B8',
    front: () =>
      bill(
        'M-30 472C-12 452 12 452 30 472C34 520 26 566 8 592C2 600 -4 600 -8 592C-26 566 -34 520 -30 472Z',
        '#F2C03E',
        'M-6 468C-10 510 -8 540 -2 570',
        `<ellipse cx="4" cy="562" rx="9" ry="11" fill="${RED}"/>`,
      ),
  },
  robin: {
    beak: 'short',
    bill: '#4A4450',
    belly: '#E8743A',
    face: () =>
      path(
        'M0 372C60 366 118 410 118 470C110 550 60 598 0 598C-60 598 -110 550 -118 470C-118 410 -60 366 0 372Z',
        '#E8743A',
      ),
  },
  sparrow: {
    beak: 'short',
    bill: '#4A4450',
    belly: '#EDE0CC',
    face: () =>
      cheeks('#F4EDE0') +
      mirrored('<circle cx="88" cy="516" r="15" fill="#3A2C28"/>') +
      path('M-40 560C-24 530 24 530 40 560C40 590 20 598 0 598C-20 598 -40 590 -40 560Z', '#3A2C28') +
      mirrored(path('M10 462C40 450 90 440 124 450C100 470 50 474 16 476Z', '#3A2C28')),
    breast: () => '',
  },
  longtailedtit: {
    beak: 'short',
    bill: '#2A2630',
    belly: '#FFFFFF',
    wing: '#6E5A58',
    shape: 'egg',
    eyes: { wide: -0.8 },
  },
  magpie: {
    beak: 'long',
    bill: '#3A3844',
    belly: '#FFFFFF',
    wing: '#2C4A8A',
    behind: () =>
      path('M150 900C260 800 330 680 400 540C430 560 420 600 410 620C370 760 290 900 200 980Z', '#24506E'),
    breast: () => path('M-110 560H110C120 640 100 680 0 690C-100 680 -120 640 -110 560Z', '#22202A'),
  },
  bluemagpie: {
    beak: 'long',
    bill: '#D8343A',
    belly: '#4A86C8',
    wing: '#2C5CA8',
    behind: () =>
      path('M150 900C260 800 330 680 400 540C430 560 420 600 410 620C370 760 290 900 200 980Z', '#2C5CA8') +
      path('M352 640C370 606 386 574 400 540C430 560 420 600 410 620C404 644 396 668 388 690Z', '#F4F6FA'),
    breast: () => path('M-110 560H110C120 640 100 680 0 690C-100 680 -120 640 -110 560Z', '#22202A'),
  },
  crow: { beak: 'long', bill: '#6A6674' },
  canary: { beak: 'short', bill: '#F0B08A' },
  swallow: {
    beak: 'short',
    bill: '#2A2630',
    belly: '#FBF4EC',
    face: () =>
      path(
        'M0 500C60 500 100 520 100 556C70 598 30 598 0 598C-30 598 -70 598 -100 556C-100 520 -60 500 0 500Z',
        '#C8502E',
      ),
    behind: (c) =>
      mirrored(path('M120 1000C240 900 330 740 420 560C400 780 310 960 190 1080Z', darker(c, 0.2))),
  },
  kingfisher: {
    beak: 'none',
    belly: '#F0913C',
    face: () =>
      cheeks('#F0913C') +
      mirrored(path('M96 520C120 510 132 490 134 470C136 520 120 570 96 580Z', WHITE)) +
      path('M-40 598C-30 560 30 560 40 598Z', WHITE),
    top: (c) =>
      fan(
        5,
        40,
        (turn) =>
          `<g transform="translate(0 320) rotate(${turn})">${path('M-12 0L0 -96L12 0Z', darker(c, 0.1))}</g>`,
      ),
    front: () =>
      bill(
        'M-22 474C-8 458 8 458 22 474C18 560 8 640 0 680C-8 640 -18 560 -22 474Z',
        '#2A2630',
        'M-4 472C-6 560 -4 610 0 650',
      ),
  },
  rooster: {
    beak: 'short',
    bill: '#E8A13C',
    belly: '#B8502E',
    wing: '#7A3A24',
    face: () => mirrored(path('M20 420C60 400 110 420 110 470C104 520 60 530 30 510Z', RED)),
    top: () =>
      path(
        'M-90 320C-120 230 -80 200 -58 236C-66 166 -14 150 -4 206C8 140 60 146 54 212C84 176 124 206 92 316Z',
        RED,
      ),
    behind: () =>
      ['#1E5E58', '#2E8A6A', '#24406E', '#1E5E58', '#3A8A4E']
        .map((c, n) =>
          line(
            `M140 ${960 + n * 10}C${220 + n * 20} ${760 - n * 40} ${250 + n * 30} ${560 - n * 30} ${400 + n * 10} ${600 + n * 60}`,
            c,
            46,
          ),
        )
        .join(''),
    front: () => wattles(RED, 540),
    breast: () =>
      repeat(9, (n) =>
        path(
          'M-26 0C-20 60 -8 96 0 116C8 96 20 60 26 0Z',
          n % 2 ? '#F0A03E' : '#E8842E',
          `transform="translate(${-104 + n * 26} ${600 + Math.sin((n / 8) * 3.14) * 26})"`,
        ),
      ),
  },
  chick: {
    beak: 'short',
    bill: '#F0913C',
    belly: '#FCEBA8',
    face: () => mirrored('<ellipse cx="92" cy="506" rx="24" ry="14" fill="#F59A6E" opacity=".4"/>'),
    top: (c) => line('M0 290C-10 260 -20 250 -30 244M0 290C4 260 10 244 22 236', c, 12),
  },
  cockatoo: {
    beak: 'hooked',
    bill: '#4A4650',
    belly: '#FFFFFF',
    top: () =>
      fan(
        7,
        46,
        (turn) =>
          `<g transform="translate(0 330) rotate(${turn})">${path('M-16 0C-26 -90 -14 -150 16 -180C22 -120 26 -60 16 0Z', '#F5D04E')}</g>`,
      ),
  },
  budgie: {
    beak: 'hooked',
    bill: '#D8B878',
    head: () => '#F5DC5E',
    bellyOf: (c) => c,
    face: () =>
      line(
        'M-110 330C-60 300 60 300 110 330M-122 362C-70 330 70 330 122 362M-128 396C-100 376 -90 374 -80 374M128 396C100 376 90 374 80 374',
        DARK,
        7,
        'opacity=".7"',
      ) +
      mirrored(
        '<ellipse cx="70" cy="540" rx="20" ry="13" fill="#5E5AC8"/><circle cx="36" cy="570" r="8" fill="#2A2630"/>',
      ) +
      '<ellipse cy="478" rx="26" ry="11" fill="#4E8AD8"/>',
  },
  macaw: {
    beak: 'hooked',
    bill: '#2E2A34',
    wing: '#2C6AC0',
    face: () =>
      mirrored(
        path('M18 420C50 380 118 390 126 460C118 530 60 540 24 506Z', '#FBF8F0') +
          line('M60 500C80 504 100 500 114 488M50 514C76 522 96 518 110 506', RED, 3),
      ),
    breast: () =>
      mirrored(path('M130 640C180 680 220 740 230 800L180 800C170 740 150 690 130 640Z', '#F5D04E')),
  },
  woodpecker: {
    beak: 'none',
    belly: '#F4EEE4',
    face: () => cheeks(WHITE),
    top: () =>
      fan(
        5,
        26,
        (turn) =>
          `<g transform="translate(0 340) rotate(${turn})">${path('M-34 0C-40 -80 -10 -130 20 -150C30 -90 40 -50 34 0Z', RED)}</g>`,
      ),
    front: () =>
      path('M0 276C56 274 96 300 112 344C60 330 -60 330 -112 344C-96 300 -56 274 0 276Z', RED) +
      bill('M-18 476C-8 462 8 462 18 476C15 540 6 600 0 640C-6 600 -15 540 -18 476Z', '#6A6674'),
  },
  kiwi: {
    beak: 'none',
    eyes: { wide: -1.6 },
    front: () =>
      bill(
        'M-15 490C-6 480 6 480 15 490C12 580 20 660 34 724C10 690 -8 590 -15 490Z',
        '#E8D8B8',
        'M0 492C0 580 6 640 18 690',
      ),
  },
  shoebill: {
    beak: 'none',
    eyes: { lids: 1 },
    top: (c) => path('M-24 300C-20 250 0 220 30 206C26 240 40 270 44 304Z', darker(c, 0.1)),
    front: () =>
      bill(
        'M-84 480C-50 446 50 446 84 480C112 560 96 640 30 676C20 700 4 704 -2 690C-70 660 -112 560 -84 480Z',
        '#D8B88A',
        'M-6 462C-16 540 -10 620 4 670',
        line('M-80 570C-40 610 40 610 80 570', '#8E6E4A', 6),
      ),
  },
  hoopoe: {
    beak: 'none',
    belly: '#F4CFA8',
    top: () =>
      fan(
        9,
        62,
        (turn) =>
          `<g transform="translate(0 340) rotate(${turn})">${path('M-20 0C-30 -110 -16 -170 0 -190C16 -170 30 -110 20 0Z', '#E8954E')}${path('M-22 -130C-16 -170 -8 -182 0 -190C8 -182 16 -170 22 -130Z', DARK)}</g>`,
      ),
    wing: DARK,
    front: () => bill('M-12 480C-5 470 5 470 12 480C10 560 18 630 30 680C6 650 -8 560 -12 480Z', '#4A4450'),
  },
  barnowl: {
    beak: 'short',
    bill: '#E8D0B0',
    wide: 1,
    belly: '#FFFAF0',
    face: () =>
      path(
        'M0 360C40 310 124 330 126 420C120 510 50 570 0 590C-50 570 -120 510 -126 420C-124 330 -40 310 0 360Z',
        '#B8844E',
      ) +
      path(
        'M0 376C40 330 112 348 114 424C108 504 46 556 0 576C-46 556 -108 504 -114 424C-112 348 -40 330 0 376Z',
        '#FFFDF6',
      ),
  },
  snowyowl: {
    beak: 'short',
    bill: '#3A3640',
    wide: 1.4,
    belly: '#FFFFFF',
    face: () =>
      repeat(20, (n) =>
        line(`M${-110 + (n % 7) * 36} ${300 + Math.floor(n / 7) * 34}q6 10 14 0`, '#5E5A66', 6),
      ),
    breast: () =>
      repeat(50, (n) =>
        line(
          `M${-190 + (n % 10) * 42 + (Math.floor(n / 10) % 2) * 20} ${650 + Math.floor(n / 10) * 40}q8 12 18 0`,
          '#6E6A76',
          6,
          'opacity=".7"',
        ),
      ),
  },
  falcon: {
    beak: 'hooked',
    bill: '#E8B84E',
    belly: '#F4EBDD',
    face: () =>
      cheeks(WHITE) + mirrored(path('M44 470C64 480 74 530 66 580C50 560 42 510 44 470Z', '#3A3844')),
    breast: () =>
      repeat(48, (n) =>
        line(
          `M${-84 + (n % 6) * 32} ${640 + Math.floor(n / 6) * 44}q8 10 18 0`,
          '#6E5A4E',
          7,
          'opacity=".8"',
        ),
      ),
  },
  vulture: {
    beak: 'hooked',
    bill: '#C8B89A',
    isSmall: true,
    isBald: true,
    head: () => '#E0A498',
    shape: 'egg',
    eyes: { wide: -0.6 },
    face: () =>
      line(
        'M-50 340C-20 326 20 326 50 340M-58 366C-24 350 24 350 58 366M-80 520C-60 540 -50 544 -30 546M80 520C60 540 50 544 30 546',
        '#B87468',
        5,
      ),
    front: () =>
      repeat(
        13,
        (n) =>
          `<circle cx="${-132 + n * 22}" cy="${(616 + Math.sin((n / 12) * 3.14) * 44).toFixed(0)}" r="${n % 2 ? 38 : 33}" fill="${n % 2 ? '#FBF6EC' : '#EDE4D8'}"/>`,
      ),
  },
  puffin: {
    beak: 'none',
    head: () => DARK,
    belly: WHITE,
    face: () =>
      mirrored(
        path('M22 400C70 380 118 420 116 490C110 550 60 580 30 570C16 520 14 450 22 400Z', '#F6F4F2') +
          path('M36 438L56 416L78 438L56 484Z', '#5E5A66'),
      ),
    front: () =>
      bill(
        'M-50 486C-30 452 30 452 50 486C52 540 30 590 0 612C-30 590 -52 540 -50 486Z',
        '#F2702E',
        '',
        path('M-50 486C-30 452 30 452 50 486C30 500 -30 500 -50 486Z', '#5E6A80') +
          line('M-50 506C-24 520 24 520 50 506', '#F8D85E', 10) +
          line('M-40 550C-18 562 18 562 40 550', '#C84A1E', 7),
      ),
  },
  ostrich: {
    beak: 'flat',
    bill: '#E0A48E',
    isSmall: true,
    isBald: true,
    shape: 'neck',
    head: () => '#E4C4B0',
    belly: '#E4C4B0',
    wide: 1.6,
    top: () => line('M-20 296L-34 262M0 290V250M20 296L36 264M-40 306L-62 280M40 306L62 282', '#5E5054', 6),
    behind: () =>
      mirrored(
        repeat(
          12,
          (n) =>
            `<ellipse cx="${130 + (n % 4) * 58}" cy="${740 + Math.floor(n / 4) * 70}" rx="66" ry="56" fill="${n % 2 ? '#2A2630' : '#38333E'}"/>`,
        ) + '<ellipse cx="340" cy="760" rx="62" ry="54" fill="#FBF8F2"/>',
      ),
  },
  cassowary: {
    beak: 'long',
    bill: '#4A4650',
    isSmall: true,
    isBald: true,
    shape: 'neck',
    head: () => '#4EA8D8',
    belly: '#2C5AB0',
    top: () => path('M-30 310C-34 220 0 150 26 130C50 190 50 260 36 312Z', '#A88A68'),
    behind: () => mirrored(path('M60 1130C80 860 150 700 280 690C350 760 340 960 270 1130Z', '#22202A')),
    front: () => wattles(RED, 560),
  },
  quail: {
    beak: 'short',
    bill: '#4A4450',
    face: () => cheeks('#F0E4D0'),
    top: () => path('M-6 300C-16 250 10 200 60 190C76 210 60 240 30 240C20 260 12 280 10 304Z', '#3A2C30'),
    breast: () =>
      repeat(40, (n) =>
        line(
          `M${-84 + (n % 6) * 32} ${650 + Math.floor(n / 6) * 44}l9 14l9 -14`,
          '#6E5A4E',
          5,
          'opacity=".8"',
        ),
      ),
  },
  cardinal: {
    beak: 'short',
    bill: '#F08A3C',
    bellyOf: (c) => lighter(c, 0.12),
    face: () => path('M0 460C40 452 66 480 62 530C40 570 -40 570 -62 530C-66 480 -40 452 0 460Z', DARK),
    top: (c) => path('M-70 320C-50 240 0 170 50 130C50 200 80 260 84 330Z', darker(c, 0.06)),
  },
  dodo: {
    beak: 'none',
    shape: 'egg',
    face: () =>
      path(
        'M0 400C70 396 108 440 108 500C100 570 60 598 0 598C-60 598 -100 570 -108 500C-108 440 -70 396 0 400Z',
        '#DCD0C4',
      ),
    front: () =>
      bill(
        'M-44 480C-20 452 20 452 44 480C56 540 60 600 36 644C20 668 -6 664 -14 640C-44 610 -56 540 -44 480Z',
        '#C8B48A',
        'M-10 472C-16 540 -8 590 6 630',
        path(
          'M50 588C50 610 46 630 36 644C20 668 -6 664 -14 640C-24 630 -32 616 -38 600C-10 620 24 616 50 588Z',
          '#5E5440',
        ),
      ),
  },
  paradisebird: {
    beak: 'short',
    bill: '#8EB0C8',
    head: () => '#F5D04E',
    belly: '#7A3A24',
    wing: '#8A4A2E',
    face: () =>
      path(
        'M0 470C70 470 110 500 110 556C80 598 30 598 0 598C-30 598 -80 598 -110 556C-110 500 -70 470 0 470Z',
        '#1E6A4E',
      ),
    behind: () => fan(15, 66, (turn, n) => plume(turn, 560 + (n % 3) * 40, n % 2 ? '#F8C85E' : '#FBE8B0')),
  },
  phoenix: {
    beak: 'hooked',
    bill: '#F8D85E',
    bellyOf: () => '#FBC84E',
    eyes: {},
    top: () =>
      fan(
        7,
        50,
        (turn, n) =>
          `<g transform="translate(0 330) rotate(${turn})">${path('M-24 0C-40 -90 -10 -120 -6 -190C26 -150 44 -70 24 0Z', ['#E8432E', '#F8A02E', '#FBD85E'][n % 3])}</g>`,
      ),
    // Wings of fire.
    behind: () =>
      '<ellipse cy="560" rx="380" ry="330" fill="#FFB03E" opacity=".34" filter="url(#soft)"/>' +
      mirrored(
        repeat(
          9,
          (n) =>
            `<g transform="translate(70 740) rotate(${-4 + n * 13})">${path(`M-34 0C-70 -190 -20 -280 -10 ${-470 + n * 22}C40 -330 76 -170 34 0Z`, ['#D8302E', '#F0702E', '#F8A83E'][n % 3])}${path(`M-14 0C-30 -150 0 -220 4 ${-340 + n * 18}C24 -220 34 -120 14 0Z`, '#FCD870', 'opacity=".7"')}</g>`,
        ),
      ),
  },
  griffin: {
    beak: 'hooked',
    bill: '#E8A13C',
    pale: true,
    brows: true,
    wings: 'angel',
    shape: 'stout',
    belly: '#E8C080',
    wing: '#C8924A',
    behind: () =>
      mirrored(
        path('M60 316C70 226 110 170 150 140C168 210 166 290 132 360Z', '#E4D8C4') +
          path('M84 300C92 240 118 200 140 180C150 230 146 290 126 330Z', '#C8924A'),
      ),
  },
};
