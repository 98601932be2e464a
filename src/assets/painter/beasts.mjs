// Furry animals from all over the world, by what one knows them.
import { spots } from './coats.mjs';
import { darker, lighter, line, mirrored, mix, path, repeat } from './pen.mjs';
import { EARS, HEADS, horn, MUZZLE, ruff, snout, tail, wool } from './muzzles.mjs';

const WHITE = '#FFFAF2';
const DARK = '#2A2428';
const IVORY = '#F6EBD0';
const nostrils = (x, y, c, rx = 9, ry = 13) =>
  mirrored(
    `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" transform="rotate(-18 ${x} ${y})" fill="${c}"/>`,
  );
const grin = (wide, y, c, deep = 24) =>
  line(`M${-wide} ${y}C${-wide * 0.5} ${y + deep} ${wide * 0.5} ${y + deep} ${wide} ${y}`, c, 6);
/** Behind the shoulders. */
const hump = (c, top = 470) =>
  path(`M-350 1130C-370 780 -230 ${top + 10} 0 ${top}C230 ${top + 10} 370 780 350 1130Z`, c);
/** A face without hair, as apes have it. */
const BARE_FACE =
  'M0 604C88 602 124 544 118 490C134 424 96 372 46 384C24 390 10 400 0 406C-10 400 -24 390 -46 384C-96 372 -134 424 -118 490C-124 544 -88 602 0 604Z';
const apeNose = (c) =>
  nostrils(15, 512, c, 11, 8) + line('M-34 496C-20 484 20 484 34 496', c, 4, 'opacity=".4"');
const moustaches = (c) =>
  mirrored(
    line(
      'M50 540C90 530 130 530 170 520M52 552C96 552 130 556 172 560M50 564C90 572 120 584 154 600',
      c,
      2.6,
      'opacity=".7"',
    ),
  );
const flipper = (c) => darker(c, 0.1);
const SEA_PELT = { isSmooth: true, head: 'round', body: 'egg', cover: 'skin', flipper };
const antlers = (d, c, w = 18) =>
  mirrored(line(d, darker(c, 0.2), w) + line(d, lighter(c, 0.3), w * 0.4, 'opacity=".6"'));

const CHEEKS =
  'M0 604C34 602 70 584 104 540C132 512 150 492 172 470C140 470 110 480 88 496C60 508 36 494 24 506C12 516 -12 516 -24 506C-36 494 -60 508 -88 496C-110 480 -140 470 -172 470C-150 492 -132 512 -104 540C-70 584 -34 602 0 604Z';
const HALF =
  'M0 280C64 274 104 304 112 376C122 430 134 470 134 532C100 500 60 460 40 420C20 370 4 330 0 280Z';
const ANTLERS =
  'M46 276C60 220 130 220 156 160C176 110 150 60 120 34M150 176C200 170 240 130 250 70M158 140C190 120 206 90 204 44M84 232C70 190 60 170 30 150';

/** Hair that hangs down all around. */
const shag = (c) =>
  repeat(66, (n) => {
    const row = Math.floor(n / 11);
    const across = ((n % 11) / 10) * 2 - 1;
    const x = across * (118 + row * 32);
    const y = 250 + row * 84 + across * across * (96 - row * 8);
    return path(
      'M-42 -30C-50 40 -30 110 -8 160C0 120 6 110 12 150C30 100 50 40 42 -30C20 -60 -20 -60 -42 -30Z',
      [c, darker(c, 0.16), lighter(c, 0.08)][n % 3],
      `transform="translate(${x.toFixed(0)} ${y.toFixed(0)}) rotate(${(-across * 38 + (n % 4) * 5 - 8).toFixed(0)})"`,
    );
  });

const snarl =
  path('M-56 556C-28 566 28 566 56 556C52 596 26 612 0 612C-26 612 -52 596 -56 556Z', '#4A1620') +
  mirrored(path('M26 560L34 590L44 557Z', '#FFFDF4') + path('M6 563L12 580L19 562Z', '#FFFDF4'));

export const BEASTS = {
  badger: {
    ear: 'tiny',
    dark: DARK,
    inner: '#FFFFFF',
    pale: WHITE,
    face: '#FBF7F0',
    head: 'pointed',
    chest: '#3A343A',
    isSmooth: true,
    over: () =>
      mirrored(
        path(
          'M20 522C24 470 32 420 42 370C52 320 70 286 98 284C134 306 144 350 138 400C128 446 100 488 62 512C46 524 30 530 20 522Z',
          DARK,
        ),
      ),
  },
  redpanda: {
    ear: 'small',
    dark: '#FFF6EA',
    inner: '#7A3A24',
    pale: WHITE,
    head: 'fluffy',
    chest: '#33262A',
    whiskers: true,
    mask: MUZZLE,
    over: () =>
      mirrored(
        path('M16 404C40 372 84 376 100 398C74 396 44 404 24 424Z', WHITE) +
          path('M84 476C110 456 140 464 152 500C140 540 108 560 84 552C96 530 96 500 84 476Z', WHITE) +
          path('M50 470C76 480 92 520 84 568C66 560 54 520 50 470Z', '#8A3A1E'),
      ),
    beside: (c) => tail(c, lighter(c, 0.5), 84),
  },
  tanuki: {
    ear: 'round',
    dark: '#4A3630',
    inner: '#C8A888',
    pale: '#FBF0DC',
    whiskers: true,
    head: 'fluffy',
    body: 'stout',
    mask: MUZZLE,
    over: () =>
      mirrored(path('M14 432C44 404 104 414 138 476C132 520 92 528 62 500C36 486 12 462 14 432Z', '#3A2A26')),
    // They need one for their magic.
    front: () =>
      path(
        'M-4 272C-60 250 -64 190 -10 148C56 176 60 236 -4 272Z',
        '#6E9A4E',
        'transform="rotate(24 0 262)"',
      ) + line('M4 270C14 230 22 200 32 172M14 226L-10 210M18 214L44 212', '#4A6E34', 5),
  },
  capybara: {
    ear: 'stub',
    inner: '#5E3E2E',
    pale: '#B08A66',
    head: 'blunt',
    body: 'stout',
    plain: true,
    noseless: true,
    hasMouth: true,
    apart: 1.2,
    eyes: { lids: 2.6, wide: -0.6 },
    over: (c) =>
      path(
        'M-118 540C-120 486 -70 470 0 470C70 470 120 486 118 540C116 590 70 618 0 618C-70 618 -116 590 -118 540Z',
        darker(c, 0.14),
      ) +
      path('M-62 492C-40 476 40 476 62 492C70 520 40 540 0 540C-40 540 -70 520 -62 492Z', darker(c, 0.4)) +
      nostrils(30, 508, darker(c, 0.8), 10, 14) +
      line('M0 540V570M-46 566C-24 588 24 588 46 566', darker(c, 0.66), 5) +
      mirrored(
        [
          [70, 550],
          [88, 566],
          [66, 574],
        ]
          .map(([x, y]) => `<circle cx="${x}" cy="${y}" r="3" fill="${darker(c, 0.6)}"/>`)
          .join(''),
      ),
  },
  donkey: {
    ear: 'donkey',
    inner: '#F0DCD0',
    pale: WHITE,
    head: 'long',
    plain: true,
    soft: true,
    over: () => mirrored(`<ellipse cx="68" cy="452" rx="46" ry="36" fill="${WHITE}" opacity=".9"/>`),
    front: (c) =>
      path(
        'M-36 300C-44 230 -24 176 -14 160L-4 200L8 158L16 202L30 174C44 220 40 270 30 300C16 340 -20 340 -36 300Z',
        darker(c, 0.6),
      ),
  },
  zebra: {
    ear: 'upright',
    inner: '#3A3238',
    pale: '#4A4048',
    head: 'long',
    body: 'stout',
    plain: true,
    soft: true,
    chest: '#FBF9F6',
    over: () =>
      mirrored(
        repeat(5, (n) =>
          path(
            `M120 ${318 + n * 46}C80 ${300 + n * 46} 40 ${310 + n * 44} 16 ${336 + n * 42}C44 ${326 + n * 44} 84 ${326 + n * 46} 118 ${340 + n * 46}Z`,
            DARK,
          ),
        ) +
          path(
            'M8 262C18 300 18 330 8 366C4 330 4 296 8 262ZM32 262C40 280 42 296 36 318C28 300 26 280 32 262Z',
            DARK,
          ),
      ) + line('M0 380V486', DARK, 7),
    behind: () =>
      line('M-20 250C-120 280 -170 400 -176 560C-176 640 -160 700 -140 760', '#FBF9F6', 62) +
      line(
        'M-20 250C-120 280 -170 400 -176 560C-176 640 -160 700 -140 760',
        DARK,
        64,
        'stroke-dasharray="24 30" style="stroke-linecap:butt"',
      ),
    front: () => path('M-40 290C-48 220 -26 170 0 156C26 170 48 220 40 290C20 310 -20 310 -40 290Z', DARK),
    marks: () =>
      mirrored(
        line(
          repeat(8, (n) => `M270 ${640 + n * 62}C200 ${650 + n * 62} 140 ${680 + n * 62} 96 ${660 + n * 62}`),
          DARK,
          24,
        ),
      ),
  },
  camel: {
    ear: 'low',
    inner: '#E8C4A0',
    pale: '#EBCFA4',
    head: 'long',
    body: 'neck',
    plain: true,
    soft: true,
    eyes: { lids: 2.4 },
    // Two humps, with a rug between them.
    behind: (c) =>
      path(
        'M20 1130C40 900 60 760 120 690C150 600 176 500 226 496C280 496 292 590 316 640C336 560 356 520 398 520C440 530 460 640 470 760V1130Z',
        darker(c, 0.12),
      ) +
      path('M272 600C290 640 330 650 350 600L392 780H240Z', '#B8373A') +
      line('M262 680H372M252 730H382', '#F2C24E', 11) +
      line(
        'M196 520C210 500 240 500 256 520M376 540C390 526 410 526 424 544',
        darker(c, 0.5),
        10,
        'opacity=".5"',
      ),
    over: (c) => line('M0 566V606', darker(c, 0.6), 5),
    front: (c) =>
      path(
        'M-64 286C-70 220 -40 186 0 190C40 186 70 220 64 286C40 306 24 280 0 300C-24 280 -40 306 -64 286Z',
        darker(c, 0.3),
      ) +
      mirrored(line('M42 436L30 420M60 430L56 412M80 430L84 412M98 434L110 420', darker(c, 0.7), 4)) +
      line('M-88 500C-40 516 40 516 88 500M-90 504L-118 400M90 504L118 400', '#B8373A', 13) +
      mirrored(path('M84 506L70 560H102Z', '#F2C24E') + '<circle cx="88" cy="506" r="11" fill="#3C78B8"/>'),
  },
  buffalo: {
    ear: 'low',
    inner: '#8A6E70',
    pale: '#A89AA0',
    head: 'long',
    body: 'stout',
    plain: true,
    soft: true,
    behind: () =>
      mirrored(
        path(
          'M50 318C110 250 200 296 262 300C326 290 352 214 318 120C404 200 416 318 330 372C250 420 120 396 66 356Z',
          '#4A434A',
        ) +
          line(
            'M120 300L112 378M166 304L164 396M214 308L220 400M262 306L280 392M300 288L334 364M322 254L372 308',
            '#8A808A',
            6,
            'opacity=".7"',
          ),
      ),
    front: (c) =>
      path(
        'M-44 300C-40 250 -16 232 0 236C16 232 40 250 44 300C24 330 12 316 0 336C-12 316 -24 330 -44 300Z',
        darker(c, 0.3),
      ),
  },
  bison: {
    inner: '#4A2E22',
    pale: '#5E4034',
    face: '#5E3E2E',
    head: 'long',
    body: 'stout',
    plain: true,
    soft: true,
    behind: (c) =>
      hump(darker(c, 0.06), 420) +
      horn('M76 306C130 296 170 270 170 200C216 250 210 330 150 356C116 366 90 346 76 306Z', '#8E8078') +
      mirrored(
        wool(darker(c, 0.4), [
          [110, 400, 61],
          [130, 480, 66],
          [120, 560, 71],
          [90, 620, 66],
        ]),
      ),
    front: (c) =>
      wool(darker(c, 0.36), [
        [-80, 300, 51],
        [-44, 260, 56],
        [0, 244, 61],
        [44, 260, 56],
        [80, 300, 51],
        [-36, 320, 47],
        [36, 320, 47],
        [0, 330, 51],
      ]) +
      path('M-66 596C-60 680 -20 720 0 750C20 720 60 680 66 596C30 616 -30 616 -66 596Z', darker(c, 0.5)),
  },
  yak: {
    ear: 'low',
    inner: '#8A6E60',
    pale: '#B0A098',
    head: 'long',
    body: 'stout',
    plain: true,
    soft: true,
    behind: (c) =>
      horn('M66 296C150 300 190 230 176 130C252 210 250 320 170 350C120 366 80 340 66 296Z', '#A89888') +
      mirrored(
        path('M60 560C160 600 250 700 270 1130H60Z', c) +
          line(
            'M110 620C170 720 200 840 210 1000M150 640C210 740 236 860 246 1000M84 640C130 740 160 860 166 1000',
            darker(c, 0.4),
            7,
            'opacity=".5"',
          ),
      ),
    front: (c) =>
      mirrored(
        path(
          'M-4 236C60 236 110 280 124 350C134 400 120 430 104 450C100 400 60 380 40 350C20 390 8 400 -4 410Z',
          darker(c, 0.12),
        ) +
          line(
            'M10 250C20 300 20 340 10 384M30 250C60 290 80 340 96 400M54 260C90 290 110 330 116 390',
            lighter(c, 0.4),
            4,
            'opacity=".4"',
          ),
      ),
  },
  bull: {
    ear: 'low',
    inner: '#C8A090',
    pale: '#8A7070',
    head: 'long',
    body: 'stout',
    plain: true,
    soft: true,
    behind: () =>
      horn(
        'M64 310C120 250 210 280 240 236C262 200 250 150 222 100C310 150 330 270 260 330C200 374 110 372 74 350Z',
      ),
    front: (c) =>
      wool(lighter(c, 0.12), [
        [-34, 280, 31],
        [0, 262, 36],
        [34, 280, 31],
        [-18, 306, 29],
        [18, 306, 29],
        [0, 330, 23],
      ]) +
      '<path d="M-22 566C-40 606 -20 632 0 632C20 632 40 606 22 566" fill="none" stroke="#E8B64C" stroke-width="10" stroke-linecap="round"/>',
  },
  highlandcow: {
    ear: 'low',
    inner: '#F2C4B8',
    pale: '#F6D6CC',
    head: 'long',
    body: 'stout',
    plain: true,
    soft: true,
    behind: () =>
      horn(
        'M70 306C150 290 250 320 330 260C380 220 400 160 396 110C440 220 400 330 310 360C220 386 110 372 76 346Z',
      ),
    front: (c) =>
      mirrored(
        path(
          'M-6 226C70 224 120 280 126 360C132 430 116 470 100 490C96 450 84 440 76 430C70 460 60 470 48 484C44 460 36 450 28 440C20 460 8 470 -6 480Z',
          lighter(c, 0.12),
        ) +
          line(
            'M10 240C20 310 16 380 6 460M36 240C56 300 56 380 46 460M64 250C96 310 102 390 98 460',
            darker(c, 0.4),
            5,
            'opacity=".5"',
          ),
      ),
  },
  giraffe: {
    ear: 'aside',
    inner: '#F4D8C0',
    pale: '#F4E2C0',
    head: 'narrow',
    body: 'neck',
    plain: true,
    soft: true,
    eyes: { lids: 1 },
    apart: 1.1,
    behind: (c) =>
      mirrored(
        line('M46 290L62 168', darker(c, 0.2), 26) +
          `<ellipse cx="64" cy="158" rx="24" ry="20" fill="#4A3428"/>`,
      ),
    over: (c) =>
      mirrored(
        [
          [66, 320, 22],
          [92, 366, 17],
          [34, 296, 14],
          [88, 510, 12],
          [70, 500, 9],
        ]
          .map(([x, y, s]) => patch(x, y, s, c))
          .join(''),
      ) +
      patch(0, 346, 20, c) +
      patch(0, 400, 14, c),
    marks: (c) =>
      repeat(26, (n) =>
        patch(
          [-70, -18, 38, 84][n % 4] * (1 + n * 0.045),
          626 + Math.floor(n / 4) * 66 + (n % 2) * 24,
          25 + n * 0.7,
          c,
        ),
      ),
  },
  hippo: {
    ear: 'stub',
    inner: '#D8A8A4',
    pale: '#C8A4A8',
    head: 'hippo',
    body: 'stout',
    plain: true,
    isSmooth: true,
    cover: 'skin',
    noseless: true,
    hasMouth: true,
    raised: 40,
    apart: 1.1,
    over: (c) =>
      path(
        'M0 470C90 466 170 484 172 546C170 610 100 640 0 640C-100 640 -170 610 -172 546C-170 484 -90 466 0 470Z',
        lighter(c, 0.12),
      ) +
      mirrored(
        `<ellipse cx="66" cy="500" rx="38" ry="26" fill="${lighter(c, 0.2)}"/><ellipse cx="68" cy="498" rx="17" ry="12" fill="${darker(c, 0.7)}"/>`,
      ) +
      grin(140, 566, darker(c, 0.6), 52) +
      mirrored(
        path('M56 598V566C58 556 84 556 86 562V592Z', '#FBF4E4', 'stroke="#C9BEB0" stroke-width="2"'),
      ) +
      mirrored(
        [
          [110, 560],
          [126, 576],
          [104, 580],
        ]
          .map(([x, y]) => `<circle cx="${x}" cy="${y}" r="4" fill="${darker(c, 0.5)}"/>`)
          .join(''),
      ),
  },
  rhino: {
    ear: 'upright',
    inner: '#C8B0AC',
    pale: '#B8B4BA',
    head: 'blunt',
    body: 'stout',
    plain: true,
    isSmooth: true,
    cover: 'skin',
    noseless: true,
    hasMouth: true,
    apart: 1.36,
    over: (c) =>
      path(
        'M0 520C70 516 116 540 118 570C104 610 50 618 0 618C-50 618 -104 610 -118 570C-116 540 -70 516 0 520Z',
        lighter(c, 0.14),
      ) +
      nostrils(58, 560, darker(c, 0.7)) +
      grin(60, 588, darker(c, 0.6), 14) +
      line('M-70 340C-30 326 30 326 70 340M-80 370C-40 356 40 356 80 370', darker(c, 0.3), 5, 'opacity=".5"'),
    front: () =>
      path(
        'M-46 548C-30 460 -16 340 8 246C22 340 34 460 46 548C24 566 -24 566 -46 548Z',
        '#D8CCB8',
        'stroke="#8E8478" stroke-width="4"',
      ) +
      path('M-22 366C-14 330 -6 300 2 270C10 300 18 330 22 366Z', '#C4B8A4') +
      line('M-34 500C-10 512 14 512 36 500M-28 452C-8 462 12 462 30 452', '#9A8E7E', 4),
  },
  kangaroo: {
    ear: 'donkey',
    inner: '#F2CDB8',
    pale: '#F4E0C8',
    head: 'narrow',
    body: 'slim',
    over: (c) => snout(lighter(c, 0.4), 62, 62, 550),
    beside: (c) =>
      line('M130 1000C300 980 380 860 390 700C394 650 410 610 440 590', c, 84) +
      mirrored(path('M110 690C170 700 190 760 160 800C140 830 110 800 100 770Z', darker(c, 0.14))),
  },
  sloth: {
    pale: '#F0E2C8',
    noseless: true,
    hasMouth: true,
    eyes: { isRound: true },
    mask: 'M0 596C96 594 132 530 128 470C124 400 80 362 0 362C-80 362 -124 400 -128 470C-132 530 -96 594 0 596Z',
    over: () =>
      mirrored(
        path(
          'M28 450C34 420 72 414 96 436C128 452 140 486 144 520C116 500 92 490 66 486C42 484 28 470 28 450Z',
          '#6E4E3A',
        ),
      ) +
      '<ellipse cy="512" rx="36" ry="25" fill="#3A2A26"/><ellipse cx="-10" cy="503" rx="12" ry="6" fill="#fff" opacity=".4"/>' +
      grin(62, 546, '#5E4034', 34),
    front: (c) =>
      mirrored(
        path(
          'M-6 246C70 240 130 290 146 366C120 360 96 350 84 340C70 356 50 360 38 350C24 366 6 366 -6 360Z',
          darker(c, 0.14),
        ) +
          line(
            'M20 256C40 290 44 320 40 346M52 262C84 290 100 320 106 346',
            lighter(c, 0.4),
            4,
            'opacity=".5"',
          ),
      ),
  },
  gorilla: {
    ear: 'tiny',
    inner: '#4A444E',
    pale: '#5E5862',
    head: 'crested',
    body: 'stout',
    noseless: true,
    hasMouth: true,
    plain: true,
    mask: BARE_FACE,
    behind: (c) => hump(darker(c, 0.12), 520),
    over: () =>
      path(
        'M-112 428C-80 388 -30 392 0 410C30 392 80 388 112 428C80 424 40 424 0 432C-40 424 -80 424 -112 428Z',
        '#3A343E',
      ) +
      path('M-52 524C-56 494 -20 486 0 498C20 486 56 494 52 524C30 536 -30 536 -52 524Z', '#3E3842') +
      nostrils(22, 516, '#16121A', 13, 8) +
      grin(62, 568, '#241F2A', 10),
  },
  orangutan: {
    pale: '#A8744E',
    head: 'crested',
    body: 'stout',
    noseless: true,
    hasMouth: true,
    plain: true,
    behind: (c) => ruff(c, { out: 176, long: 44, y: 440, count: 44 }),
    mask: 'M0 606C70 606 100 580 112 540C150 530 164 460 146 400C130 360 100 350 60 372C30 386 12 392 0 396C-12 392 -30 386 -60 372C-100 350 -130 360 -146 400C-164 460 -150 530 -112 540C-100 580 -70 606 0 606Z',
    over: (c) =>
      mirrored(line('M104 400C118 440 118 480 104 520', '#7A4E34', 7, 'opacity=".6"')) +
      `<ellipse cy="552" rx="82" ry="48" fill="#C08A62"/>` +
      nostrils(12, 512, '#4A2E22', 8, 6) +
      grin(58, 558, '#5E3A28', 20) +
      path('M-50 606C-40 660 -16 680 0 700C16 680 40 660 50 606C20 614 -20 614 -50 606Z', c),
  },
  chimpanzee: {
    ear: 'low',
    dark: '#D8A888',
    inner: '#B88468',
    pale: '#E4BC9C',
    noseless: true,
    hasMouth: true,
    plain: true,
    mask: BARE_FACE,
    over: () =>
      '<ellipse cy="548" rx="88" ry="52" fill="#F2D2B4"/>' +
      apeNose('#6E4434') +
      grin(66, 550, '#8A4A3A', 34),
  },
  mandrill: {
    ear: 'tiny',
    inner: '#C8A088',
    pale: '#E8B04E',
    head: 'fluffy',
    noseless: true,
    hasMouth: true,
    plain: true,
    over: () =>
      mirrored(
        path('M20 470C40 474 70 500 76 548C66 570 40 566 28 552Z', '#5E9AD8') +
          line('M34 486C48 510 54 530 54 556M46 488C60 510 64 530 64 552', '#2C5A9A', 5),
      ) +
      path('M-14 400C-8 392 8 392 14 400L24 540C16 562 -16 562 -24 540Z', '#D8343A') +
      nostrils(13, 542, '#6E1A20', 8, 6) +
      grin(50, 574, '#4A3428', 14) +
      path('M-76 580C-60 680 -20 700 0 720C20 700 60 680 76 580C40 612 -40 612 -76 580Z', '#E8B04E'),
  },
  macaque: {
    ear: 'low',
    dark: '#E0A08E',
    inner: '#D08A78',
    pale: '#E8907E',
    head: 'fluffy',
    body: 'stout',
    noseless: true,
    hasMouth: true,
    plain: true,
    mask: BARE_FACE,
    behind: (c) => ruff(lighter(c, 0.2), { out: 166, long: 60, y: 440, count: 36 }),
    over: () =>
      apeNose('#8A3A34') +
      grin(44, 562, '#8A3A34', 12) +
      line('M-30 540C-10 532 10 532 30 540', '#B85E52', 4, 'opacity=".6"'),
  },
  monkeyking: {
    of: 'monkey',
    front: () =>
      `${line('M-138 346C-70 310 70 310 138 346', '#B8862E', 25)}${line('M-138 343C-70 307 70 307 138 343', '#F4CE62', 16)}${path('M0 306C20 286 30 300 24 318C14 330 -14 330 -24 318C-30 300 -20 286 0 306Z', '#D8343A')}`,
  },
  lemur: {
    ear: 'round',
    dark: '#FBF8F2',
    inner: '#D8D0CC',
    pale: '#FFFFFF',
    head: 'pointed',
    eyes: { isRound: true },
    mask: 'M0 604C34 602 70 584 104 540C132 512 150 492 172 470C160 420 130 370 60 360C30 358 10 372 0 390C-10 372 -30 358 -60 360C-130 370 -160 420 -172 470C-150 492 -132 512 -104 540C-70 584 -34 602 0 604Z',
    over: () =>
      mirrored('<ellipse cx="56" cy="450" rx="43" ry="41" fill="#2A2428"/>') +
      path('M0 604C34 602 50 560 44 520C30 500 -30 500 -44 520C-50 560 -34 602 0 604Z', '#4A4048'),
    beside: () => tail('#FBF8F2', '#2A2428', 80),
  },
  seal: {
    ...SEA_PELT,
    pale: '#D8DEE6',
    eyes: { isRound: true, wide: 1.6 },
    over: (c, r) =>
      spots(darker(c, 0.2), r, 22, [-130, 130], [280, 400], 9) +
      mirrored(`<ellipse cx="38" cy="554" rx="46" ry="36" fill="${lighter(c, 0.5)}"/>`) +
      moustaches('#FFFFFF'),
  },
  walrus: {
    ...SEA_PELT,
    pale: '#D0A890',
    head: 'jowl',
    noseless: true,
    hasMouth: true,
    eyes: { isRound: true },
    over: (c) =>
      nostrils(18, 498, darker(c, 0.7), 9, 11) +
      line('M-60 340C-20 324 20 324 60 340M-70 372C-30 358 30 358 70 372', darker(c, 0.3), 5, 'opacity=".5"'),
    front: (c) =>
      mirrored(
        path(
          'M26 570H72C76 680 66 760 50 800C34 760 24 680 26 570Z',
          IVORY,
          'stroke="#C4B494" stroke-width="3"',
        ),
      ) +
      mirrored(`<ellipse cx="52" cy="552" rx="62" ry="48" fill="${lighter(c, 0.3)}"/>`) +
      mirrored(
        repeat(9, (n) =>
          line(
            `M${24 + (n % 3) * 26} ${536 + Math.floor(n / 3) * 16}l${8 + (n % 3) * 7} ${16 + n}`,
            darker(c, 0.6),
            3.4,
          ),
        ),
      ),
  },
  beaver: {
    ear: 'tiny',
    inner: '#5E3A28',
    pale: '#C89A70',
    head: 'wide',
    body: 'stout',
    whiskers: true,
    plain: true,
    hasMouth: true,
    small: true,
    over: (c) => snout(lighter(c, 0.3), 84, 50, 548) + `<ellipse cy="520" rx="30" ry="22" fill="#2B1A22"/>`,
    front: () =>
      '<path d="M-30 570H30V628C20 638 6 636 0 628C-6 636 -20 638 -30 628ZM0 570V628" fill="#F2A84E" stroke="#B86A2E" stroke-width="4"/>',
    beside: () =>
      path(
        'M150 900C230 860 250 760 270 660C290 580 390 570 410 660C424 760 380 880 290 960C230 1000 160 980 150 900Z',
        '#5E4A48',
      ) +
      line(
        'M276 660L400 720M270 710L386 770M262 760L366 820M396 620L270 800M412 690L280 880M350 596L262 710',
        '#3A2E30',
        5,
        'opacity=".6"',
      ),
  },
  ferret: {
    ear: 'tiny',
    inner: '#E8C8B4',
    pale: WHITE,
    head: 'pointed',
    small: true,
    whiskers: true,
    body: 'neck',
    mask: CHEEKS,
    over: () =>
      mirrored(path('M8 446C34 404 96 406 134 452C110 494 56 500 26 480C12 470 6 458 8 446Z', '#5E4438')),
  },
  weasel: {
    ear: 'tiny',
    inner: '#E8B8A0',
    pale: WHITE,
    head: 'pointed',
    small: true,
    whiskers: true,
    body: 'neck',
    mask: CHEEKS,
  },
  skunk: {
    ear: 'tiny',
    inner: '#5E5A64',
    pale: '#3A3640',
    head: 'pointed',
    small: true,
    over: () =>
      path(
        'M0 262C24 266 26 300 16 360C10 420 6 460 0 500C-6 460 -10 420 -16 360C-26 300 -24 266 0 262Z',
        '#FFFFFF',
      ),
    behind: () =>
      path(
        'M120 1000C330 960 400 700 350 470C320 340 200 330 190 440C250 460 270 560 240 700C210 820 140 900 120 1000Z',
        '#2A2630',
      ) +
      path(
        'M180 940C330 860 370 680 330 500C310 400 240 390 224 430C290 480 300 600 270 730C250 820 210 880 180 940Z',
        '#FFFFFF',
      ),
  },
  armadillo: {
    ear: 'upright',
    inner: '#F0C8B8',
    pale: '#F0DCC8',
    head: 'narrow',
    isSmooth: true,
    small: true,
    cover: 'skin',
    over: (c) =>
      path(
        'M0 268C60 264 106 306 108 384C80 420 40 420 0 424C-40 420 -80 420 -108 384C-106 306 -60 264 0 268Z',
        darker(c, 0.16),
      ) +
      line(
        'M-96 340C-40 320 40 320 96 340M-106 376C-40 356 40 356 106 376M-70 300C-30 290 30 290 70 300M-40 270V420M0 268V424M40 270V420',
        darker(c, 0.45),
        4,
        'opacity=".6"',
      ),
    behind: (c) =>
      hump(darker(c, 0.1), 500) +
      line(
        repeat(
          6,
          (n) =>
            `M${-318 + n * 26} ${860 - n * 50}C${-200 + n * 20} ${740 - n * 40} ${200 - n * 20} ${740 - n * 40} ${318 - n * 26} ${860 - n * 50}`,
        ),
        darker(c, 0.45),
        12,
        'opacity=".6"',
      ),
  },
  anteater: {
    ear: 'tiny',
    inner: '#5E5250',
    pale: '#C8BCB0',
    head: 'narrow',
    noseless: true,
    hasMouth: true,
    small: true,
    marks: () =>
      mirrored(
        path('M40 600C110 640 200 760 230 1130H150C140 900 100 720 30 660Z', '#2A2428') +
          line('M60 600C130 650 220 760 250 1130', '#FBF8F2', 14),
      ),
    front: (c) =>
      path(
        'M-56 470C-50 600 -34 700 -26 770C-20 792 20 792 26 770C34 700 50 600 56 470C30 440 -30 440 -56 470Z',
        lighter(c, 0.1),
        `stroke="${darker(c, 0.3)}" stroke-width="3"`,
      ) +
      '<ellipse cy="774" rx="26" ry="17" fill="#2B1A22"/>' +
      line('M0 790C4 820 20 840 40 850', '#E8808C', 8),
  },
  tapir: {
    ear: 'tiny',
    inner: '#FBF8F2',
    pale: '#F4F0EE',
    head: 'long',
    body: 'stout',
    noseless: true,
    hasMouth: true,
    isSmooth: true,
    chest: '#F4F0EE',
    apart: 1.2,
    marks: () => path('M-260 700C-120 740 120 740 260 700V1130H-260Z', '#F4F0EE'),
    front: (c) =>
      path(
        'M-62 470C-58 560 -46 620 -30 660C-14 684 14 684 30 660C46 620 58 560 62 470C34 440 -34 440 -62 470Z',
        lighter(c, 0.1),
        `stroke="${darker(c, 0.4)}" stroke-width="3"`,
      ) +
      nostrils(12, 654, '#120E14', 6, 9) +
      line('M-44 560C-20 572 20 572 44 560M-38 600C-16 610 16 610 38 600', darker(c, 0.5), 4),
  },
  bat: {
    ear: 'wide',
    inner: '#E0A49C',
    pale: '#C8A088',
    head: 'round',
    small: true,
    hasMouth: true,
    noseless: true,
    wings: 'bat',
    mask: MUZZLE,
    over: () =>
      path('M-24 524C-30 500 -12 490 0 478C12 490 30 500 24 524C10 534 -10 534 -24 524Z', '#8A4A44') +
      nostrils(9, 518, '#2B1A22', 5, 7) +
      grin(46, 552, '#4A2E2A', 18) +
      mirrored(path('M16 562L23 588L31 561Z', '#FFFFFF')),
  },
  boar: {
    ear: 'small',
    inner: '#8A6A5A',
    pale: '#8A6E60',
    head: 'long',
    body: 'stout',
    noseless: true,
    hasMouth: true,
    plain: true,
    apart: 1.2,
    behind: (c) =>
      hump(darker(c, 0.16), 500) +
      repeat(11, (n) =>
        path(
          'M-16 0L0 -84L16 0Z',
          darker(c, 0.5),
          `transform="translate(${-100 + n * 20} ${292 - Math.sin((n / 10) * 3.14) * 30}) rotate(${-40 + n * 8})"`,
        ),
      ),
    over: (c) =>
      `<ellipse cy="552" rx="74" ry="52" fill="${darker(c, 0.3)}"/><ellipse cy="546" rx="62" ry="40" fill="#C08E84"/>` +
      nostrils(24, 546, '#3A2420', 11, 15) +
      grin(78, 590, darker(c, 0.7), 14),
    front: () =>
      mirrored(
        path(
          'M70 606C90 590 104 560 100 506C134 548 128 612 84 624Z',
          IVORY,
          'stroke="#B8A888" stroke-width="3"',
        ),
      ),
  },
  meerkat: {
    ear: 'low',
    dark: '#4A3830',
    inner: '#6E544A',
    pale: '#F6E8D0',
    head: 'pointed',
    body: 'neck',
    small: true,
    mask: MUZZLE,
    over: () =>
      mirrored('<ellipse cx="58" cy="450" rx="42" ry="36" transform="rotate(18 58 450)" fill="#4A3830"/>'),
  },
  hamster: {
    ear: 'round',
    inner: '#F2B8B0',
    pale: WHITE,
    head: 'fluffy',
    body: 'stout',
    small: true,
    teeth: true,
    whiskers: true,
    nose: '#E98A98',
    mask: 'M0 606C80 606 150 576 160 520C160 476 124 456 92 480C60 500 30 470 14 420C8 380 6 330 0 300C-6 330 -8 380 -14 420C-30 470 -60 500 -92 480C-124 456 -160 476 -160 520C-150 576 -80 606 0 606Z',
    over: () => mirrored('<ellipse cx="106" cy="530" rx="40" ry="30" fill="#F2A08E" opacity=".34"/>'),
  },
  guineapig: {
    ear: 'button',
    isHung: true,
    dark: '#E8A898',
    pale: WHITE,
    head: 'blunt',
    body: 'stout',
    small: true,
    teeth: true,
    nose: '#D88A88',
    apart: 1.16,
    over: (c) =>
      path(HALF, c) +
      path(
        'M-20 270C-100 280 -140 360 -136 470C-130 500 -90 500 -70 470C-50 420 -30 340 -20 270Z',
        '#3A3034',
      ) +
      path(
        'M0 618C50 616 84 590 80 540C50 520 24 490 14 280H-14C-24 490 -50 520 -80 540C-84 590 -50 616 0 618Z',
        WHITE,
      ),
    front: (c) =>
      repeat(9, (n) =>
        path(
          'M-18 10C-14 -40 -4 -66 8 -76C16 -50 20 -20 18 10Z',
          n % 2 ? WHITE : lighter(c, 0.2),
          `transform="translate(${-48 + n * 12} 290) rotate(${-50 + n * 12})"`,
        ),
      ),
  },
  rat: {
    ear: 'round',
    inner: '#E8A8A0',
    pale: '#D8D4D8',
    whiskers: true,
    nose: '#E98A98',
    small: true,
    head: 'pointed',
    mask: MUZZLE,
    teeth: true,
    beside: () => line('M140 1000C330 980 300 800 360 740C410 690 380 600 420 560', '#E0A09A', 24),
  },
  platypus: {
    pale: '#C89A70',
    head: 'wide',
    body: 'stout',
    small: true,
    noseless: true,
    hasMouth: true,
    plain: true,
    front: () =>
      path(
        'M-70 510C-40 490 40 490 70 510C110 540 150 580 140 620C120 660 60 668 0 668C-60 668 -120 660 -140 620C-150 580 -110 540 -70 510Z',
        '#4E4A5A',
      ) +
      line('M-128 616C-60 636 60 636 128 616', '#2A2834', 6) +
      nostrils(20, 536, '#1C1A24', 6, 9) +
      path('M-60 520C-30 506 30 506 60 520C30 514 -30 514 -60 520Z', '#fff', 'opacity=".4"'),
  },
  moose: {
    ear: 'low',
    inner: '#C8A898',
    pale: '#8A6A56',
    head: 'long',
    body: 'stout',
    plain: true,
    soft: true,
    behind: () =>
      mirrored(
        path(
          'M60 300C90 270 120 262 150 250C140 200 150 150 170 120L186 176L214 92L228 168L276 80L276 168L336 110L318 190L384 176C370 250 300 300 220 300C160 306 110 320 70 330Z',
          '#B8946A',
          'stroke="#8A6644" stroke-width="5" stroke-linejoin="round"',
        ),
      ),
    over: (c) =>
      `<ellipse cy="568" rx="94" ry="60" fill="${darker(c, 0.1)}"/>${nostrils(44, 552, '#1C1216', 12, 17)}${grin(50, 600, darker(c, 0.7), 10)}`,
    front: (c) => path('M-20 624C-24 690 -8 720 0 750C8 720 24 690 20 624Z', darker(c, 0.3)),
  },
  reindeer: {
    ear: 'low',
    inner: '#E8D0C4',
    pale: '#EDE2D8',
    head: 'long',
    plain: true,
    soft: true,
    chest: '#F6F0E8',
    behind: () =>
      antlers(ANTLERS, '#A88462') +
      mirrored(
        wool('#F6F0E8', [
          [60, 640, 51],
          [100, 680, 56],
          [90, 740, 61],
        ]),
      ),
  },
  rudolph: {
    ear: 'low',
    inner: '#E8D0C4',
    pale: '#EDE2D8',
    head: 'long',
    plain: true,
    soft: true,
    chest: '#F6F0E8',
    behind: () => antlers(ANTLERS, '#A88462'),
    front: () =>
      '<circle cy="544" r="54" fill="#FF5A4E" opacity=".3" filter="url(#soft)"/><circle cy="544" r="37" fill="#E8322E"/><ellipse cx="-12" cy="530" rx="12" ry="8" fill="#fff" opacity=".8"/>',
  },
  gazelle: {
    ear: 'aside',
    inner: '#F4DCC8',
    pale: WHITE,
    head: 'narrow',
    body: 'neck',
    soft: true,
    apart: 1.1,
    behind: () =>
      antlers('M36 282C50 220 100 190 96 130C94 90 76 60 84 26', '#4A3A34', 24) +
      mirrored(line('M44 248L70 262M64 214L92 228M80 178L110 184M80 140L110 138', '#8A7468', 5)),
    over: () =>
      mirrored(
        path('M34 466C50 490 56 510 52 540C40 530 34 500 34 466Z', '#4A3028') +
          path('M20 420C40 400 80 400 96 420C70 416 44 420 24 434Z', WHITE),
      ),
  },
  oryx: {
    ear: 'aside',
    inner: '#F4DCC8',
    pale: '#F4EEE8',
    head: 'long',
    soft: true,
    plain: true,
    behind: () =>
      mirrored(
        line('M38 280L96 20', '#3A3034', 21) +
          line('M50 236L64 242M58 200L74 206M66 164L82 170M74 128L90 132', '#8A7C78', 4),
      ),
    over: () =>
      path('M-40 250C-36 310 -20 330 0 336C20 330 36 310 40 250Z', '#4A3630') +
      path('M-34 470C-30 430 30 430 34 470L40 520H-40Z', '#4A3630') +
      mirrored(path('M60 420C80 460 84 520 76 560C64 530 56 470 60 420Z', '#4A3630')),
  },
  ram: {
    ear: 'low',
    inner: '#F2C4B8',
    pale: '#F2E4DA',
    head: 'long',
    body: 'stout',
    plain: true,
    soft: true,
    face: '#D8C4B0',
    woolly: true,
    front: () =>
      mirrored(
        line(
          'M60 300C130 210 260 250 268 360C270 450 180 480 158 410C150 370 190 350 206 376',
          '#8A7050',
          58,
        ) +
          line(
            'M60 300C130 210 260 250 268 360C270 450 180 480 158 410C150 370 190 350 206 376',
            '#C8AC80',
            44,
          ) +
          line(
            'M60 300C130 210 260 250 268 360C270 450 180 480 158 410C150 370 190 350 206 376',
            '#8A7050',
            44,
            'stroke-dasharray="4 22" style="stroke-linecap:butt" opacity=".7"',
          ),
      ),
  },
  hyena: {
    ear: 'round',
    inner: '#5E4A40',
    pale: '#C8AC88',
    head: 'pointed',
    body: 'stout',
    hasMouth: true,
    over: (c, r) =>
      spots(darker(c, 0.6), r, 16, [-120, 120], [290, 400], 11) +
      `<ellipse cy="548" rx="76" ry="56" fill="#4A3A38"/>` +
      line('M-60 566C-30 592 30 592 60 566', '#FFFDF4', 10) +
      line('M-64 560C-30 586 30 586 64 560', '#1C1216', 4),
    marks: (c) =>
      repeat(
        18,
        (n) =>
          `<circle cx="${Math.sin(n * 2.4) * 190}" cy="${640 + n * 21}" r="${13 + (n % 3) * 4}" fill="${darker(c, 0.6)}" opacity=".8"/>`,
      ),
    behind: (c) =>
      repeat(9, (n) =>
        path(
          'M-18 10L0 -70L18 10Z',
          darker(c, 0.5),
          `transform="translate(${-72 + n * 18} 286) rotate(${-32 + n * 8})"`,
        ),
      ),
  },
  porcupine: {
    ear: 'tiny',
    inner: '#C89A88',
    pale: '#B89A80',
    head: 'round',
    small: true,
    teeth: true,
    mask: MUZZLE,
    behind: () =>
      repeat(44, (n) => {
        const a = Math.PI * (0.86 + (n / 43) * 1.28);
        return `<g transform="translate(${(Math.cos(a) * 110).toFixed(0)} ${(460 + Math.sin(a) * 110).toFixed(0)}) rotate(${((a * 180) / Math.PI + 90 + (n % 3) * 4).toFixed(0)})">${path(`M-8 0L0 ${-230 - (n % 4) * 30}L8 0Z`, '#FBF4E4')}${path('M-8 0L-5 -70H5L8 0ZM-4 -120L-2 -180H2L4 -120Z', '#3A2E30')}</g>`;
      }),
  },
  lynx: {
    ear: 'tufted',
    inner: '#F6E4D0',
    pale: WHITE,
    whiskers: true,
    slit: true,
    head: 'fluffy',
    mask: CHEEKS,
    behind: (c) =>
      mirrored(
        path('M110 480C170 500 190 560 176 640C150 610 130 620 110 600Z', lighter(c, 0.4)) +
          line('M140 510C166 540 172 580 168 620', '#3A3034', 8),
      ),
    over: (c, r) => spots(darker(c, 0.6), r, 14, [-110, 110], [290, 390], 8),
    marks: (c) =>
      repeat(
        16,
        (n) =>
          `<circle cx="${Math.sin(n * 2.4) * 180}" cy="${650 + n * 22}" r="${10 + (n % 3) * 3}" fill="${darker(c, 0.6)}" opacity=".7"/>`,
      ),
  },
  panther: { of: 'leopard', ringed: false, inner: '#5E5664', pale: '#3E3A48', slit: true },
  puma: {
    of: 'leopard',
    ringed: false,
    inner: '#F6DCC0',
    pale: '#FFF4E4',
    over: () => mirrored(path('M44 524C80 500 110 506 116 540C100 530 70 530 50 548Z', '#5E4034')),
  },
  cheetah: {
    of: 'leopard',
    ringed: false,
    over: (c, r) =>
      spots('#2A2024', r, 30, [-128, 128], [280, 410], 8) +
      mirrored(path('M28 456C20 500 30 540 52 562C50 530 44 500 40 462Z', '#2A2024')),
    marks: () =>
      repeat(
        40,
        (n) => `<circle cx="${Math.sin(n * 2.4) * 210}" cy="${630 + n * 12}" r="12" fill="#2A2024"/>`,
      ),
  },
  blackbear: {
    of: 'bear',
    chest: '#2E2A32',
    breast: () =>
      path(
        'M-104 640C-70 720 -30 760 0 770C30 760 70 720 104 640C80 760 40 824 0 830C-40 824 -80 760 -104 640Z',
        '#FBF6EA',
      ),
  },
  polarbear: { of: 'bear', head: 'pointed', inner: '#C8BEBA', pale: '#F0E8E2', ear: 'tiny' },
  mole: {
    pale: '#8A7A84',
    head: 'pointed',
    small: true,
    noseless: true,
    hasMouth: true,
    body: 'stout',
    eyes: { isRound: true, wide: -2.4 },
    over: () =>
      '<ellipse cy="530" rx="46" ry="40" fill="#F0A8A4"/>' +
      nostrils(14, 530, '#A85A60', 6, 8) +
      grin(30, 582, '#2A2228', 12),
    beside: () =>
      mirrored(
        path(
          'M120 800C110 720 170 660 226 690L290 650L262 716L330 706L274 756L330 776L262 792C230 850 150 860 120 800Z',
          '#F0A8A4',
        ),
      ),
  },
  pangolin: {
    ear: 'stub',
    inner: '#E8B8A4',
    pale: '#EBCBB0',
    head: 'narrow',
    small: true,
    isSmooth: true,
    cover: 'scales',
    over: (c) =>
      repeat(24, (n) =>
        path(
          'M-22 -12C-14 14 -6 26 0 32C6 26 14 14 22 -12Z',
          n % 2 ? darker(c, 0.1) : lighter(c, 0.12),
          `stroke="${darker(c, 0.5)}" stroke-width="3" transform="translate(${-88 + (n % 6) * 35 + (Math.floor(n / 6) % 2) * 16} ${284 + Math.floor(n / 6) * 32})"`,
        ),
      ),
    behind: (c) =>
      hump(darker(c, 0.2), 500) +
      repeat(60, (n) =>
        path(
          'M-40 -20C-26 26 -10 46 0 56C10 46 26 26 40 -20Z',
          n % 2 ? c : lighter(c, 0.14),
          `stroke="${darker(c, 0.5)}" stroke-width="4" transform="translate(${-330 + (n % 10) * 70 + (Math.floor(n / 10) % 2) * 34} ${600 + Math.floor(n / 10) * 48 - Math.sin(((n % 10) / 9) * 3.14) * 70})"`,
        ),
      ),
  },
  mammoth: {
    of: 'elephant',
    ear: 'low',
    inner: '#8A6A5A',
    also: (c) =>
      wool(darker(c, 0.2), [
        [-70, 280, 51],
        [-36, 234, 56],
        [0, 214, 63],
        [36, 234, 56],
        [70, 280, 51],
        [0, 260, 61],
      ]) + mirrored(line('M86 566C110 700 190 790 290 760C360 730 380 660 370 600', IVORY, 34)),
  },
  arcticfox: { of: 'fox', ear: 'small', inner: '#D8CCD4', pale: '#FFFFFF' },
  fennec: { of: 'fox', ear: 'fennec', inner: '#FBE4D0', pale: '#FFFAF0', eyes: { isRound: true } },
  tasmanian: {
    ear: 'round',
    inner: '#E8909A',
    pale: '#3A343C',
    head: 'wide',
    hasMouth: true,
    over: () =>
      path('M-60 560C-30 550 30 550 60 560C56 604 20 606 0 606C-20 606 -56 604 -60 560Z', '#8A2E3A') +
      mirrored(path('M20 558L28 584L38 557Z', '#fff')),
    marks: () => path('M-130 700C-60 740 60 740 130 700L140 740C60 780 -60 780 -140 740Z', '#FFFFFF'),
  },
  opossum: {
    ear: 'round',
    dark: '#3A343C',
    inner: '#F2B8B0',
    pale: '#FFFFFF',
    face: '#FBF8F4',
    head: 'pointed',
    small: true,
    whiskers: true,
    nose: '#E98A98',
    over: () =>
      mirrored(path('M20 462C34 430 84 424 100 446C90 484 44 490 20 462Z', '#4A444C', 'opacity=".7"')),
    beside: () =>
      line(
        'M140 1000C330 980 300 800 360 740C420 690 400 600 340 620C310 640 330 680 350 670',
        '#E8B0A4',
        26,
      ),
  },
  wombat: {
    ear: 'stub',
    inner: '#8A6E60',
    pale: '#C4A88E',
    head: 'wide',
    body: 'stout',
    small: true,
    plain: true,
    nose: '#2B1A22',
    over: (c) => snout(lighter(c, 0.16), 80, 54) + '<ellipse cy="522" rx="42" ry="26" fill="#2B1A22"/>',
  },
  werewolf: {
    of: 'wolf',
    hasMouth: true,
    body: 'stout',
    inner: '#5E4A4A',
    mask: CHEEKS,
    behind: (c) => ruff(darker(c, 0.06), { out: 160, long: 90, y: 470, count: 30 }),
    over: () =>
      path('M-84 548C-40 566 40 566 84 548C80 600 36 616 0 616C-36 616 -80 600 -84 548Z', '#4A1620') +
      path('M-30 600C-20 582 20 582 30 600C16 614 -16 614 -30 600Z', '#D86A72') +
      mirrored(
        path('M40 556L52 602L66 552Z', '#FFFDF4') +
          path('M12 562L20 580L28 560Z', '#FFFDF4') +
          path('M28 612L36 586L46 608Z', '#FFFDF4'),
      ),
    front: (c) => mirrored(path('M14 436C36 396 86 380 128 386C100 400 60 410 22 450Z', darker(c, 0.5))),
  },
  minotaur: { of: 'bull' },
  pegasus: { of: 'horse', wings: 'angel', inner: '#F4CFD8', pale: '#F6DEE4', crest: '#C8D8F0' },
  anubis: {
    of: 'wolf',
    ear: 'upright',
    isSmooth: true,
    head: 'narrow',
    inner: '#C89A3E',
    pale: '#3A3640',
    mask: undefined,
    over: () => mirrored(line('M22 462C40 484 80 480 118 470', '#E8B64C', 7)),
    chest: '#3A3640',
    breast: () =>
      ['#E8B64C', '#2C6AA8', '#E8B64C', '#B8373A']
        .map((c, n) =>
          line(
            `M${-120 - n * 16} ${626 + n * 20}C-60 ${700 + n * 24} 60 ${700 + n * 24} ${120 + n * 16} ${626 + n * 20}`,
            c,
            22,
          ),
        )
        .join(''),
  },
  genderuwo: {
    pale: '#6E4A3E',
    head: 'crested',
    body: 'stout',
    noseless: true,
    hasMouth: true,
    plain: true,
    mask: BARE_FACE,
    eyes: { isRound: true },
    behind: (c) => hump(darker(c, 0.2), 430) + shag(c),
    over: (c) =>
      path('M-60 520C-64 490 -20 484 0 496C20 484 64 490 60 520C34 534 -34 534 -60 520Z', '#4A2E28') +
      nostrils(24, 514, '#160E12', 13, 9) +
      path('M-78 552C-36 544 36 544 78 552C70 596 36 606 0 606C-36 606 -70 596 -78 552Z', '#3A1018') +
      mirrored(
        path('M36 606C34 570 44 540 52 526C64 546 68 580 62 600Z', '#FFF8E0') +
          path('M14 548L22 572L32 548Z', '#FFF8E0'),
      ) +
      path(
        'M-122 430C-90 380 -30 386 0 410C30 386 90 380 122 430C80 410 30 420 0 434C-30 420 -80 410 -122 430Z',
        darker(c, 0.4),
      ),
  },
  yeti: {
    of: 'genderuwo',
    pale: '#A8BCD0',
    over: () =>
      path('M-50 520C-54 494 -20 488 0 498C20 488 54 494 50 520C28 532 -28 532 -50 520Z', '#7A90A8') +
      nostrils(20, 514, '#33445A', 11, 8) +
      grin(66, 556, '#33445A', 28) +
      mirrored(path('M36 574L44 546L56 568Z', '#FFFFFF')),
  },
  bigfoot: {
    of: 'genderuwo',
    pale: '#A8785A',
    eyes: {},
    over: () => apeNose('#5E3428') + grin(60, 556, '#5E3428', 16),
  },
  marmot: {
    of: 'beaver',
    beside: () => '',
    front: () =>
      '<path d="M-17 572H17V602C10 608 4 606 0 602C-4 606 -10 608 -17 602ZM0 572V602" fill="#FBE8C0" stroke="#B89A6A" stroke-width="3"/>',
  },
  jackalope: {
    of: 'rabbit',
    behind: () =>
      antlers(
        'M60 290C90 230 150 220 170 150C180 110 170 80 150 56M160 186C210 180 240 150 244 100',
        '#8A6444',
        21,
      ),
  },
  krampus: {
    of: 'genderuwo',
    front: () =>
      horn('M52 282C40 180 110 80 240 40C190 100 190 160 220 220C170 200 130 220 112 300Z', '#A08C76') +
      path('M-24 596C-30 660 -24 720 6 760C34 740 30 660 24 596Z', '#D8324A') +
      line('M0 606C-2 660 2 700 8 740', '#9A1E34', 5),
  },
  tarsier: {
    ear: 'wide',
    inner: '#E8B8A8',
    pale: '#EAD8C0',
    head: 'apple',
    small: true,
    nose: '#8A5A54',
    apart: 1.12,
    eyes: { isRound: true, wide: 3.6 },
  },
  pigsy: { of: 'pig' },
  // Three heads on one watchdog.
  cerberus: {
    ear: 'upright',
    inner: '#7A2A2E',
    isSmooth: true,
    pale: '#4A4450',
    head: 'narrow',
    body: 'stout',
    hasMouth: true,
    over: () => snarl,
    behind: (c) =>
      [-1, 1]
        .map(
          (side) =>
            `<g transform="translate(${side * 216} 90) rotate(${side * 15} 0 600) scale(.84)">${path('M-70 520H70L110 900H-110Z', c)}${mirrored(EARS.upright(c, '#7A2A2E'))}${path(HEADS.narrow, c)}${path(HEADS.narrow, '#fff', 'opacity=".05"')}${mirrored('<ellipse cx="50" cy="442" rx="25" ry="15" transform="rotate(14 50 442)" fill="#FFD85E"/><circle cx="48" cy="442" r="9" fill="#8A1E1E"/>')}${snarl}<ellipse cy="530" rx="24" ry="17" fill="#120C12"/></g>`,
        )
        .join(''),
  },
  tigergranny: {
    of: 'tiger',
    // Her hair in a bun, with a flower and a pin.
    front: () =>
      `<circle cy="206" r="60" fill="#E4E0E0"/>${line('M-34 180C-10 160 24 166 36 196M-30 226C0 246 30 236 40 210', '#B0AAB0', 5)}${path('M0 234C86 232 142 286 146 366C120 330 60 300 0 300C-60 300 -120 330 -146 366C-142 286 -86 232 0 234Z', '#E4E0E0')}${line('M-20 240C-80 260 -116 300 -130 340M20 240C80 260 116 300 130 340M0 238V296', '#B0AAB0', 5, 'opacity=".7"')}${line('M-92 186L92 226', '#B8373A', 11)}<circle cx="98" cy="227" r="15" fill="#F2C24E"/>`,
  },
};

function patch(x, y, s, c) {
  return path(
    `M${-s} ${-s * 0.5}L${-s * 0.2} ${-s}L${s * 0.9} ${-s * 0.6}L${s} ${s * 0.5}L${s * 0.1} ${s}L${-s * 0.9} ${s * 0.6}Z`,
    mix(c, '#7A3E1E', 0.72),
    `transform="translate(${x.toFixed(0)} ${y.toFixed(0)})" stroke="${mix(c, '#7A3E1E', 0.72)}" stroke-width="6" stroke-linejoin="round"`,
  );
}
