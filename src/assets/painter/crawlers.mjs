// Reptiles, what lives in the sea, and what has six legs or more.
import { rows } from './coats.mjs';
import { mouthAt } from './muzzles.mjs';
import { darker, lighter, line, mirrored, mix, path, repeat } from './pen.mjs';

const SMOOTH =
  'M0 270C90 264 146 330 148 420C150 520 100 602 0 604C-100 602 -150 520 -148 420C-146 330 -90 264 0 270Z';
const FLAT =
  'M0 320C92 314 134 366 140 436C156 500 150 566 116 602C80 636 30 644 0 644C-30 644 -80 636 -116 602C-150 566 -156 500 -140 436C-134 366 -92 314 0 320Z';
const WIDE =
  'M0 310C110 304 170 370 174 450C172 550 100 604 0 604C-100 604 -172 550 -174 450C-170 370 -110 304 0 310Z';
const DARK = '#2A2430';
const smile = (c, wide = 70, y = 540, deep = 32) =>
  mouthAt(
    y + deep * 0.4,
    line(
      `M${-wide} ${y}C${-wide * 0.5} ${y + deep} ${wide * 0.5} ${y + deep} ${wide} ${y}`,
      darker(c, 0.6),
      6,
    ),
  );
const dotsOn = (c, at) =>
  at.map(([x, y, s]) => `<circle cx="${x}" cy="${y}" r="${s}" fill="${c}"/>`).join('');
const nostrils = (x, y, c) =>
  mirrored(`<ellipse cx="${x}" cy="${y}" rx="6" ry="5" fill="${darker(c, 0.7)}"/>`);
const ROUND = { wide: 0.8, bare: true, isRound: true };
const forked = (y, c) => line(`M0 ${y}V${y + 56}M0 ${y + 56}L-18 ${y + 84}M0 ${y + 56}L18 ${y + 84}`, c, 8);
const feelers = (c, knob) =>
  mirrored(
    line('M40 290C60 210 100 170 150 150', c, 10) + `<circle cx="152" cy="148" r="${knob}" fill="${c}"/>`,
  );
/** Of many facets. */
const facets = (c, x = 66, rx = 46, ry = 58) =>
  mirrored(
    `<ellipse cx="${x}" cy="430" rx="${rx}" ry="${ry}" fill="${c}"/>${line(repeat(4, (n) => `M${x - rx + 8} ${396 + n * 22}h${rx * 2 - 16}`) + repeat(3, (n) => `M${x - 24 + n * 24} ${386}v92`), darker(c, 0.5), 2.4, 'opacity=".5"')}<ellipse cx="${x - 14}" cy="404" rx="13" ry="17" fill="#fff" opacity=".75"/>`,
  );
const stalks = (c, iris) =>
  mirrored(
    line('M56 330L74 220', c, 26) +
      `<circle cx="76" cy="204" r="36" fill="#FFFDF6"/><circle cx="74" cy="206" r="22" fill="${iris}"/><circle cx="74" cy="206" r="13" fill="#140A12"/><circle cx="67" cy="197" r="6" fill="#fff"/>`,
  );
const claws = (c) =>
  mirrored(
    line('M150 820C250 800 300 740 300 640', c, 58) +
      path(
        'M300 690C220 640 220 520 300 440C310 480 316 510 310 560C330 520 360 480 392 462C410 560 380 660 300 690Z',
        c,
      ) +
      path('M300 690C250 650 236 560 270 490C262 570 280 640 330 676Z', lighter(c, 0.3), 'opacity=".6"'),
  );
const legs = (c, count, width = 17) =>
  mirrored(
    repeat(count, (n) =>
      line(
        `M90 ${690 + n * 26}C200 ${590 + n * 50} 280 ${560 + n * 60} 320 ${640 + n * 70}L${380 - n * 8} ${800 + n * 50}`,
        c,
        width,
      ),
    ),
  );

const dolphinLike = (back, pale) => ({
  skin: back,
  back: path('M-10 290C10 200 70 150 130 140C110 200 100 250 110 310Z', darker(back, 0.1)),
  head: SMOOTH,
  eyes: { wide: 0.4, bare: true, isRound: true },
  apart: 1.34,
  body: { cover: 'skin', shape: 'egg', pale, wing: darker(back, 0.08) },
});

export const CRAWLERS = {
  komodo: ({ hair: c }) => ({
    skin: c,
    back: '',
    head: FLAT,
    face: `${rows(c, [-140, 130], [330, 520], 20, 0.34)}<ellipse cy="580" rx="108" ry="52" fill="${lighter(c, 0.2)}"/>${nostrils(40, 556, c)}${smile(c, 128, 574, 50)}${mirrored(path('M20 420C50 396 100 400 124 424C90 420 50 424 24 440Z', darker(c, 0.4)))}`,
    tuft: forked(612, '#F0C85E'),
    eyes: { slit: false, wide: -0.6, bare: true },
    apart: 1.3,
    body: {
      cover: 'scales',
      shape: 'stout',
      pale: lighter(c, 0.26),
      breast: () =>
        line(
          'M-100 640C-50 680 50 680 100 640M-120 680C-60 724 60 724 120 680M-136 724C-70 768 70 768 136 724',
          darker(c, 0.5),
          10,
          'opacity=".5"',
        ),
    },
  }),
  gecko: ({ hair: c }) => ({
    skin: c,
    back: path(
      'M150 900C300 860 370 760 340 640C330 580 280 560 250 590C300 640 290 740 150 800Z',
      darker(c, 0.1),
    ),
    head: WIDE,
    face: `${dotsOn(mix(c, '#F0702E', 0.7), [
      [-80, 360, 13],
      [-30, 340, 10],
      [40, 350, 14],
      [96, 380, 10],
      [0, 390, 9],
      [-120, 440, 11],
      [124, 460, 12],
    ])}${nostrils(16, 506, c)}${smile(c, 120, 520, 46)}`,
    eyes: { ...ROUND, wide: 1.6 },
    apart: 1.4,
    body: {
      cover: 'skin',
      pale: lighter(c, 0.55),
      marks: () =>
        dotsOn(mix(c, '#F0702E', 0.7), [
          [-130, 720, 17],
          [140, 760, 19],
          [-150, 850, 17],
        ]),
    },
  }),
  chameleon: ({ hair: c }) => ({
    skin: c,
    back:
      path('M-60 330C-40 200 30 130 110 130C120 210 110 280 90 350Z', darker(c, 0.12)) +
      line(
        'M150 900C300 900 400 800 380 690C364 610 270 610 268 690C268 746 330 744 326 700',
        darker(c, 0.08),
        44,
      ),
    head: SMOOTH,
    face: `${rows(c, [-140, 130], [290, 560], 22, 0.3)}${line('M-40 290L10 520M20 280L40 400M-90 320L-70 400', mix(c, '#F2C24E', 0.7), 15, 'opacity=".6"')}${smile(c, 116, 528, 50)}${nostrils(14, 500, c)}`,
    tuft:
      mirrored(
        `<circle cx="82" cy="438" r="56" fill="${darker(c, 0.1)}"/><circle cx="82" cy="438" r="42" fill="${lighter(c, 0.2)}"/><circle cx="82" cy="438" r="28" fill="${mix(c, '#F2C24E', 0.5)}"/>`,
      ) +
      '<circle cx="92" cy="430" r="13" fill="#140A12"/><circle cx="-92" cy="446" r="13" fill="#140A12"/><circle cx="88" cy="426" r="4" fill="#fff"/><circle cx="-96" cy="442" r="4" fill="#fff"/>',
    body: { cover: 'scales', pale: lighter(c, 0.45) },
  }),
  iguana: ({ hair: c }) => ({
    skin: c,
    back: repeat(9, (n) =>
      path(
        'M-17 0L6 -100L17 0Z',
        darker(c, 0.26),
        `transform="translate(${-96 + n * 24} ${310 - Math.sin((n / 8) * 3.14) * 36}) rotate(${-44 + n * 11})"`,
      ),
    ),
    head: SMOOTH,
    face: `${rows(c, [-140, 130], [290, 480], 24, 0.36)}${nostrils(24, 502, c)}${smile(c, 104, 536, 40)}${mirrored(`<circle cx="112" cy="510" r="25" fill="${lighter(c, 0.4)}"/><circle cx="112" cy="510" r="16" fill="${darker(c, 0.1)}"/>`)}`,
    tuft:
      path('M-70 590C-60 690 -20 740 0 756C20 740 60 690 70 590C30 612 -30 612 -70 590Z', lighter(c, 0.2)) +
      line('M-40 610C-34 670 -16 700 0 720M40 610C34 670 16 700 0 720', darker(c, 0.4), 5, 'opacity=".4"'),
    eyes: { slit: true, wide: 0, bare: true },
    apart: 1.26,
    body: { cover: 'scales', shape: 'stout', pale: lighter(c, 0.4) },
  }),
  cobra: ({ hair: c }) => ({
    skin: c,
    back:
      path(
        'M0 330C150 330 290 430 296 590C296 740 190 860 110 1000H-110C-190 860 -296 740 -296 590C-290 430 -150 330 0 330Z',
        darker(c, 0.12),
      ) +
      path(
        'M0 420C120 420 220 500 222 600C220 720 130 820 80 960H-80C-130 820 -220 720 -222 600C-220 500 -120 420 0 420Z',
        lighter(c, 0.3),
      ) +
      mirrored(
        `<ellipse cx="176" cy="590" rx="33" ry="46" fill="${DARK}"/><ellipse cx="176" cy="590" rx="17" ry="26" fill="#F2D89A"/>`,
      ),
    head: 'M0 290C76 284 118 340 122 420C128 510 90 602 0 604C-90 602 -128 510 -122 420C-118 340 -76 284 0 290Z',
    face: `${rows(c, [-120, 110], [310, 480], 26, 0.34)}${nostrils(18, 516, c)}${smile(c, 84, 546, 24)}${mirrored(path('M24 566L30 594L38 566Z', '#fff'))}`,
    tuft: forked(574, '#D8405E'),
    eyes: { slit: true, wide: 0.4, bare: true },
    apart: 1.08,
    body: { cover: 'scales', shape: 'neck', pale: lighter(c, 0.5) },
  }),
  axolotl: ({ hair: c }) => ({
    skin: c,
    back: mirrored(
      repeat(
        3,
        (n) =>
          `<g transform="translate(140 ${400 + n * 56}) rotate(${-34 + n * 30})">${line('M0 0C60 -14 110 -10 150 -30', mix(c, '#D8405E', 0.5), 25)}${repeat(9, (k) => line(`M${24 + k * 14} ${-8 - k}l${10} -34M${24 + k * 14} ${-8 - k}l${14} 30`, '#E8607E', 7))}</g>`,
      ),
    ),
    head: WIDE,
    face: `${smile(c, 104, 510, 54)}${nostrils(14, 488, c)}${mirrored('<ellipse cx="120" cy="520" rx="28" ry="17" fill="#F07A8E" opacity=".5"/>')}${dotsOn(
      mix(c, '#D8405E', 0.3),
      [
        [-60, 350, 7],
        [-20, 336, 5],
        [50, 352, 8],
        [86, 376, 5],
      ],
    )}`,
    eyes: { wide: -2.2, bare: true, isRound: true },
    apart: 1.8,
    body: { cover: 'skin', shape: 'slim', pale: lighter(c, 0.5) },
  }),
  salamander: ({ hair: c }) => ({
    skin: c,
    back:
      line('M150 960C330 940 400 800 350 660', c, 56) +
      dotsOn('#F2C03E', [
        [300, 900, 15],
        [368, 800, 17],
        [360, 700, 13],
      ]),
    head: WIDE,
    face: `${dotsOn('#F2C03E', [
      [-110, 390, 25],
      [-50, 350, 20],
      [40, 344, 22],
      [110, 384, 27],
      [0, 400, 15],
      [-130, 480, 16],
      [136, 486, 17],
    ])}${smile('#8A7A5E', 116, 520, 44)}${nostrils(16, 500, '#8A7A5E')}`,
    eyes: ROUND,
    apart: 1.3,
    body: {
      cover: 'skin',
      pale: lighter(c, 0.14),
      marks: () =>
        dotsOn('#F2C03E', [
          [-140, 720, 26],
          [150, 700, 24],
          [-160, 830, 28],
          [170, 840, 27],
        ]),
    },
  }),
  dolphin: ({ hair: c }) => ({
    ...dolphinLike(c, '#F4F8FC'),
    face: `${path('M0 604C100 602 150 530 148 470C110 500 70 500 60 520C30 500 -30 500 -60 520C-70 500 -110 500 -148 470C-150 530 -100 602 0 604Z', '#EEF4FA')}<ellipse cx="-40" cy="330" rx="44" ry="17" fill="#fff" opacity=".3" transform="rotate(-20 -40 330)"/>`,
    tuft: `${path('M-64 520C-56 484 56 484 64 520C74 580 50 640 0 644C-50 640 -74 580 -64 520Z', lighter(c, 0.12))}${path('M-70 560C-40 590 40 590 70 560C70 610 40 644 0 644C-40 644 -70 610 -70 560Z', '#F4F8FC')}${smile(c, 78, 556, 46)}`,
  }),
  orca: ({ hair: c }) => ({
    ...dolphinLike(c, '#FFFFFF'),
    back: path('M-20 300C-10 170 40 90 90 70C84 160 90 240 100 310Z', darker(c, 0.1)),
    face: `${path('M0 604C100 602 150 540 148 500C90 540 50 530 0 530C-50 530 -90 540 -148 500C-150 540 -100 602 0 604Z', '#FFFFFF')}${mirrored('<ellipse cx="96" cy="394" rx="46" ry="26" transform="rotate(24 96 394)" fill="#FFFFFF"/>')}${smile('#8E98A8', 96, 538, 34)}`,
  }),
  narwhal: ({ hair: c }) => ({
    ...dolphinLike(c, '#F4F8FC'),
    back: '',
    face: `${dotsOn(darker(c, 0.2), [
      [-80, 340, 12],
      [-30, 310, 9],
      [70, 330, 13],
      [110, 380, 9],
      [-120, 400, 9],
    ])}${path('M0 604C100 602 150 530 148 500C80 540 -80 540 -148 500C-150 530 -100 602 0 604Z', '#EEF4FA')}${smile(c, 56, 540, 28)}`,
    tuft: `${path('M-21 330L0 56L21 330C10 340 -10 340 -21 330Z', '#F4E8CC')}${line('M-17 290L18 266M-14 240L15 218M-11 190L11 172M-8 144L8 130', '#B8A078', 5, 'opacity=".8"')}`,
  }),
  goldfish: ({ hair: c }) => ({
    skin: c,
    back:
      mirrored(
        path(
          'M110 470C220 400 330 420 360 500C330 520 330 560 350 610C260 620 170 590 120 540Z',
          lighter(c, 0.3),
          'opacity=".9"',
        ) +
          line(
            'M140 490C220 460 290 470 344 500M140 510C220 520 290 550 340 600M140 500C220 490 290 510 330 540',
            darker(c, 0.2),
            4,
            'opacity=".5"',
          ),
      ) + path('M-80 300C-60 200 0 140 60 150C70 200 110 240 100 320Z', lighter(c, 0.2)),
    head: 'M0 264C110 258 172 340 172 430C170 540 110 612 0 614C-110 612 -170 540 -172 430C-172 340 -110 258 0 264Z',
    face: `${rows(c, [-170, 160], [300, 420], 36, 0.3)}${path('M0 614C90 612 140 560 156 500C90 540 -90 540 -156 500C-140 560 -90 612 0 614Z', lighter(c, 0.5), 'opacity=".6"')}<ellipse cy="542" rx="36" ry="25" fill="${mix(c, '#D8405E', 0.5)}"/><ellipse cy="542" rx="21" ry="12" fill="#6E2430"/>${mirrored('<ellipse cx="96" cy="510" rx="24" ry="14" fill="#F07A6E" opacity=".4"/>')}`,
    eyes: { ...ROUND, wide: 1.6 },
    apart: 1.5,
    body: { cover: 'scales', shape: 'egg', pale: lighter(c, 0.5), wing: lighter(c, 0.24) },
  }),
  koi: (look) => {
    const drawn = CRAWLERS.goldfish(look);
    return {
      ...drawn,
      face: `${path('M-10 264C70 260 150 310 168 400C130 440 60 430 30 390C-10 380 -60 330 -10 264Z', '#E8542E')}${path('M-172 430C-160 380 -120 380 -100 420C-80 470 -120 520 -156 510Z', '#2A2630')}${drawn.face}`,
      tuft: mirrored(line('M60 572C90 590 110 620 112 650', '#F2C0A8', 8)),
      body: {
        ...drawn.body,
        marks: () =>
          '<ellipse cx="140" cy="760" rx="90" ry="110" fill="#E8542E"/><ellipse cx="-150" cy="860" rx="80" ry="90" fill="#2A2630"/>',
      },
    };
  },
  clownfish: (look) => {
    const drawn = CRAWLERS.goldfish(look);
    const band = (d) => path(d, DARK);
    return {
      ...drawn,
      face: `${mirrored(band('M96 270C150 330 160 520 100 606L150 620H190V270Z'))}${mirrored(path('M112 280C162 340 172 520 116 600L150 620H190V270Z', '#FFFFFF'))}<ellipse cy="548" rx="40" ry="22" fill="#F8A868"/>${line('M-44 546C-20 566 20 566 44 546', '#8A3A1E', 6)}`,
      apart: 1.2,
      body: {
        ...drawn.body,
        breast: () =>
          line('M-230 700C-80 740 80 740 230 700', DARK, 74) +
          line('M-230 700C-80 740 80 740 230 700', '#FFFFFF', 54),
      },
    };
  },
  pufferfish: ({ hair: c }) => ({
    skin: c,
    back:
      repeat(28, (n) =>
        path(
          'M-13 0L0 -64L13 0Z',
          darker(c, 0.2),
          `transform="translate(${(Math.cos(n * 0.2244) * 214).toFixed(0)} ${(470 + Math.sin(n * 0.2244) * 214).toFixed(0)}) rotate(${(n * 12.857 + 90).toFixed(0)})"`,
        ),
      ) + mirrored(path('M200 440C270 390 330 410 340 470C340 530 270 550 200 510Z', lighter(c, 0.2))),
    head: 'M0 248C130 248 224 350 224 470C224 600 130 694 0 694C-130 694 -224 600 -224 470C-224 350 -130 248 0 248Z',
    face: `${path('M0 694C130 694 222 610 224 490C150 560 -150 560 -224 490C-222 610 -130 694 0 694Z', '#FFFBF0')}${dotsOn(
      darker(c, 0.3),
      [
        [-110, 330, 17],
        [-40, 296, 14],
        [50, 300, 18],
        [120, 340, 13],
        [-160, 410, 13],
        [164, 420, 15],
        [0, 350, 11],
      ],
    )}${repeat(12, (n) => path('M-8 0L0 -24L8 0Z', darker(c, 0.2), `transform="translate(${-150 + (n % 6) * 60} ${600 + Math.floor(n / 6) * 44})"`))}<ellipse cy="544" rx="42" ry="28" fill="#F2A890"/><path d="M-20 534H20V552H-20ZM0 534V552" fill="#fff" stroke="#9A6A5E" stroke-width="3"/>`,
    eyes: { ...ROUND, wide: 1.6 },
    apart: 1.7,
    body: { cover: 'skin', shape: 'slim', pale: '#FFFBF0' },
  }),
  seahorse: ({ hair: c }) => ({
    skin: c,
    back:
      path('M-60 320L-70 220L-30 266L0 190L30 266L70 220L60 320Z', darker(c, 0.1)) +
      mirrored(path('M110 560C180 520 230 560 226 620C190 650 140 650 110 630Z', lighter(c, 0.3))) +
      line('M100 1000C300 960 390 840 350 730C320 660 240 690 250 750C260 790 310 780 306 750', c, 52),
    head: 'M0 284C70 280 108 330 112 404C112 470 70 500 58 540H-58C-70 500 -112 470 -112 404C-108 330 -70 280 0 284Z',
    face: line(
      'M-80 340C-30 324 30 324 80 340M-90 372C-30 352 30 352 90 372',
      darker(c, 0.3),
      6,
      'opacity=".5"',
    ),
    tuft: `${path('M-40 480C-38 560 -34 630 -44 680C-30 704 30 704 44 680C34 630 38 560 40 480C20 460 -20 460 -40 480Z', lighter(c, 0.14))}<ellipse cy="684" rx="33" ry="16" fill="${darker(c, 0.5)}"/>${line('M-34 540H34M-34 576H34M-34 612H34', darker(c, 0.3), 5, 'opacity=".4"')}`,
    eyes: ROUND,
    body: {
      cover: 'skin',
      shape: 'egg',
      pale: lighter(c, 0.4),
      breast: () =>
        line(
          repeat(
            8,
            (n) => `M-130 ${640 + n * 46}C-50 ${664 + n * 46} 50 ${664 + n * 46} 130 ${640 + n * 46}`,
          ),
          darker(c, 0.3),
          7,
          'opacity=".5"',
        ),
    },
  }),
  jellyfish: ({ hair: c }) => ({
    skin: c,
    back:
      `<ellipse cy="420" rx="300" ry="260" fill="${lighter(c, 0.5)}" opacity=".3" filter="url(#soft)"/>` +
      repeat(9, (n) =>
        line(
          `M${-176 + n * 44} 560C${-220 + n * 50} 640 ${-130 + n * 40} 720 ${-190 + n * 48} 800S${-150 + n * 40} 960 ${-200 + n * 50} 1060`,
          n % 2 ? lighter(c, 0.4) : c,
          n % 2 ? 15 : 27,
          'opacity=".8"',
        ),
      ),
    head: 'M0 170C140 166 236 280 236 430C240 500 236 540 226 580C200 560 170 560 150 584C124 560 96 560 76 588C50 564 20 564 0 590C-20 564 -50 564 -76 588C-96 560 -124 560 -150 584C-170 560 -200 560 -226 580C-236 540 -240 500 -236 430C-236 280 -140 166 0 170Z',
    face: `<ellipse cx="-80" cy="270" rx="60" ry="36" transform="rotate(-34 -80 270)" fill="#fff" opacity=".4"/>${smile(c, 34, 506, 26)}${dotsOn(
      lighter(c, 0.6),
      [
        [80, 260, 14],
        [130, 320, 10],
        [20, 230, 9],
        [-150, 390, 10],
      ],
    )}${mirrored('<ellipse cx="110" cy="500" rx="26" ry="15" fill="#F07AA0" opacity=".5"/>')}`,
    eyes: ROUND,
    body: { whole: () => '' },
  }),
  squid: ({ hair: c }) => ({
    skin: c,
    back: mirrored(path('M90 210C180 210 260 280 280 360C210 370 140 350 110 320Z', darker(c, 0.12))),
    head: 'M0 64C60 130 130 220 142 340C152 430 140 560 110 604H-110C-140 560 -152 430 -142 340C-130 220 -60 130 0 64Z',
    face: `${dotsOn(darker(c, 0.2), [
      [-50, 230, 12],
      [30, 200, 10],
      [70, 290, 13],
      [-80, 320, 10],
      [10, 320, 8],
      [0, 150, 9],
    ])}${smile(c, 36, 540, 24)}`,
    arms: repeat(8, (n) =>
      line(
        `M${-110 + n * 31} 590C${-250 + n * 72} 700 ${-290 + n * 84} 780 ${-250 + n * 72} 900`,
        n % 2 ? c : darker(c, 0.12),
        42,
      ),
    ),
    eyes: { ...ROUND, wide: 1.6 },
    body: { whole: () => '' },
  }),
  crab: ({ hair: c }) => ({
    skin: c,
    back: claws(c) + legs(darker(c, 0.16), 3, 27) + stalks(c, '#5A3A28'),
    head: 'M0 320C140 310 230 380 250 470C244 580 140 650 0 652C-140 650 -244 580 -250 470C-230 380 -140 310 0 320Z',
    face: `${dotsOn(darker(c, 0.2), [
      [-130, 400, 14],
      [-70, 372, 10],
      [80, 376, 13],
      [140, 410, 10],
      [0, 366, 9],
    ])}${smile(c, 76, 520, 50)}${mirrored('<ellipse cx="136" cy="520" rx="32" ry="19" fill="#FFB0A0" opacity=".5"/>')}${path('M0 652C110 650 200 610 234 540C150 600 -150 600 -234 540C-200 610 -110 650 0 652Z', lighter(c, 0.4), 'opacity=".5"')}`,
    body: { whole: () => '' },
  }),
  lobster: ({ hair: c }) => ({
    skin: c,
    back:
      mirrored(line('M40 320C80 160 200 90 380 110', c, 11) + line('M30 320C40 200 90 130 170 90', c, 8)) +
      stalks(darker(c, 0.1), '#2A2024').replaceAll('r="36"', 'r="30"'),
    head: 'M0 300C90 294 138 360 138 450C136 550 90 620 0 624C-90 620 -136 550 -138 450C-138 360 -90 294 0 300Z',
    face: `${path('M-22 300L0 430L22 300Z', darker(c, 0.14))}${smile(c, 66, 530, 34)}${line('M-120 500C-70 476 -50 480 -30 500M120 500C70 476 50 480 30 500', darker(c, 0.3), 5, 'opacity=".4"')}`,
    arms: claws(c) + legs(darker(c, 0.14), 2, 20),
    body: {
      cover: 'skin',
      shape: 'slim',
      pale: lighter(c, 0.16),
      breast: () =>
        line(
          repeat(
            7,
            (n) => `M-150 ${660 + n * 58}C-60 ${700 + n * 58} 60 ${700 + n * 58} 150 ${660 + n * 58}`,
          ),
          darker(c, 0.4),
          10,
          'opacity=".6"',
        ),
    },
  }),
  starfish: ({ hair: c }) => ({
    skin: c,
    back: '',
    head: 'M0 100C40 130 60 260 90 330C170 340 320 350 350 400C340 450 210 510 170 560C190 640 240 760 210 800C160 810 60 710 0 680C-60 710 -160 810 -210 800C-240 760 -190 640 -170 560C-210 510 -340 450 -350 400C-320 350 -170 340 -90 330C-60 260 -40 130 0 100Z',
    face: `${repeat(30, (n) => {
      const a = n * 2.399;
      const far = 60 + n * 8;
      return `<circle cx="${(Math.cos(a) * far).toFixed(0)}" cy="${(470 + Math.sin(a) * far).toFixed(0)}" r="9" fill="${lighter(c, 0.5)}" opacity=".7"/>`;
    })}${smile(c, 54, 530, 44)}${mirrored('<ellipse cx="100" cy="520" rx="26" ry="15" fill="#FF9A9A" opacity=".6"/>')}`,
    eyes: ROUND,
    body: { whole: () => '' },
  }),
  snail: ({ hair: c, second }) => ({
    skin: c,
    back:
      stalks(c, '#5A3A28') +
      `<circle cx="236" cy="640" r="196" fill="${second ?? '#B8744A'}"/>${line('M236 640C250 600 310 620 300 670C286 730 190 720 176 650C166 560 260 510 330 560C400 620 370 760 260 780', '#7A4630', 20, 'opacity=".7"')}<ellipse cx="190" cy="520" rx="46" ry="20" transform="rotate(-30 190 520)" fill="#fff" opacity=".3"/>`,
    head: SMOOTH.replaceAll('270', '310'),
    face: `${smile(c, 60, 500, 40)}${mirrored('<ellipse cx="92" cy="500" rx="26" ry="15" fill="#F08A8A" opacity=".4"/>')}`,
    body: { cover: 'skin', shape: 'stout', pale: lighter(c, 0.4) },
  }),
  anglerfish: ({ hair: c }) => ({
    skin: c,
    isLit: true,
    back:
      line('M0 300C10 180 90 110 170 150', darker(c, 0.1), 13) +
      '<circle cx="178" cy="170" r="80" fill="#B8F8E0" opacity=".4" filter="url(#soft)"/><circle cx="178" cy="172" r="30" fill="#E8FFF4"/>' +
      mirrored(path('M190 480C270 430 330 460 330 540C280 570 220 570 180 540Z', darker(c, 0.1))),
    head: 'M0 270C130 264 214 350 218 470C214 600 120 664 0 666C-120 664 -214 600 -218 470C-214 350 -130 264 0 270Z',
    face: `${path('M-180 500C-100 470 100 470 180 500C170 610 90 640 0 640C-90 640 -170 610 -180 500Z', '#3A1426')}${repeat(11, (n) => path('M-13 0L0 58L13 0Z', '#FFFDF0', `transform="translate(${-150 + n * 30} ${484 + Math.abs(n - 5) * 2})"`))}${repeat(10, (n) => path('M-12 0L0 -50L12 0Z', '#FFFDF0', `transform="translate(${-126 + n * 28} ${632 - Math.abs(n - 4.5) * 7})"`))}`,
    eyes: { ...ROUND, wide: 1 },
    raised: 50,
    apart: 1.7,
    body: { cover: 'skin', shape: 'slim', pale: lighter(c, 0.1) },
  }),
  manta: ({ hair: c }) => ({
    skin: c,
    back:
      path(
        'M0 360C150 380 300 430 440 640C300 640 200 700 110 860H-110C-200 700 -300 640 -440 640C-300 430 -150 380 0 360Z',
        c,
      ) +
      path(
        'M0 400C140 420 260 470 360 600C240 600 160 680 90 800H-90C-160 680 -240 600 -360 600C-260 470 -140 420 0 400Z',
        lighter(c, 0.2),
        'opacity=".5"',
      ) +
      mirrored(path('M60 340C70 270 110 230 140 240C150 300 130 350 100 390Z', c)),
    head: SMOOTH,
    face: `${path('M0 604C100 602 150 530 148 480C80 510 -80 510 -148 480C-150 530 -100 602 0 604Z', '#F4F8FC')}${smile(c, 80, 530, 44)}`,
    eyes: ROUND,
    apart: 1.4,
    body: { whole: () => '' },
  }),
  bee: ({ hair: c }) => ({
    skin: c,
    back:
      feelers(DARK, 15) +
      mirrored(
        '<path d="M90 640C170 440 330 380 390 450C410 560 270 690 110 720Z" fill="#E8F4FC" opacity=".85" stroke="#9AB4C8" stroke-width="4"/><path d="M110 680C130 650 260 560 360 480M130 690C210 660 290 620 350 560" fill="none" stroke="#9AB4C8" stroke-width="4" opacity=".7"/>',
      ),
    head: SMOOTH,
    face: `${path('M0 270C90 264 146 330 148 400C70 350 -70 350 -148 400C-146 330 -90 264 0 270Z', DARK)}${smile('#8A5A1E', 46, 540, 32)}${mirrored('<ellipse cx="98" cy="520" rx="26" ry="15" fill="#F0784E" opacity=".5"/>')}`,
    eyes: { ...ROUND, wide: 1.6 },
    apart: 1.14,
    body: {
      shape: 'egg',
      pale: c,
      breast: () =>
        `${path('M-230 700C-80 750 80 750 230 700V760C80 810 -80 810 -230 760ZM-240 830C-80 880 80 880 240 830V890C80 940 -80 940 -240 890Z', DARK)}${repeat(15, (n) => `<circle cx="${-112 + n * 16}" cy="${(606 + Math.sin((n / 14) * 3.14) * 34).toFixed(0)}" r="25" fill="${lighter(c, n % 2 ? 0.5 : 0.3)}"/>`)}`,
    },
  }),
  butterfly: ({ hair: c }) => ({
    skin: '#4A3A44',
    back:
      feelers('#4A3A44', 13) +
      mirrored(
        `${path('M60 640C90 400 250 200 420 200C440 380 360 560 90 690Z', DARK)}${path('M90 640C120 430 260 240 396 226C406 370 330 540 110 660Z', c)}${path('M60 690C220 660 380 690 390 800C370 930 220 940 70 780Z', DARK)}${path('M90 712C220 690 356 720 362 800C340 900 220 900 96 780Z', mix(c, '#FBE08A', 0.4))}${dotsOn(
          '#FFFFFF',
          [
            [376, 250, 11],
            [392, 300, 9],
            [386, 350, 8],
            [372, 780, 9],
            [356, 840, 9],
          ],
        )}<circle cx="290" cy="350" r="30" fill="#FBE08A"/><circle cx="290" cy="350" r="15" fill="${DARK}"/>${line('M100 640C190 520 280 420 380 260M110 660C220 580 300 500 360 420', DARK, 5, 'opacity=".6"')}`,
      ),
    head: SMOOTH,
    face: `${path('M0 604C100 602 150 520 140 420C110 370 60 380 0 420C-60 380 -110 370 -140 420C-150 520 -100 602 0 604Z', '#F4D8C4')}${smile('#8A5A5E', 42, 536, 28)}${mirrored('<ellipse cx="92" cy="516" rx="24" ry="14" fill="#F0788E" opacity=".5"/>')}`,
    eyes: { ...ROUND, wide: 1.2 },
    body: { shape: 'slim', pale: '#6E5A66' },
  }),
  ladybird: ({ hair: c }) => ({
    skin: DARK,
    back:
      feelers(DARK, 14) +
      path('M0 560C230 560 340 740 330 1130H-330C-340 740 -230 560 0 560Z', c) +
      dotsOn(DARK, [
        [-200, 760, 40],
        [200, 760, 40],
        [-250, 900, 38],
        [250, 900, 38],
        [-120, 690, 26],
        [120, 690, 26],
      ]),
    head: SMOOTH,
    face: `${mirrored('<ellipse cx="98" cy="360" rx="36" ry="30" fill="#FBF6EC"/>')}${path('M0 604C90 602 130 540 126 470C80 430 -80 430 -126 470C-130 540 -90 602 0 604Z', '#F4D8C4')}${smile('#8A5A5E', 46, 540, 28)}`,
    eyes: { ...ROUND, wide: 1 },
    body: { shape: 'slim', pale: '#4A444E', cover: 'skin' },
  }),
  ant: ({ hair: c }) => ({
    skin: c,
    back: mirrored(line('M40 300C60 220 100 200 120 140C150 130 190 150 210 130', c, 11)),
    head: 'M0 280C110 270 172 340 166 430C156 530 90 620 0 622C-90 620 -156 530 -166 430C-172 340 -110 270 0 280Z',
    face: `${smile(lighter(c, 0.5), 40, 520, 24)}${line('M-40 524C-20 544 20 544 40 524', darker(c, 0.7), 6)}${path('M-70 330C-30 310 30 310 70 330C40 322 -40 322 -70 330Z', '#fff', 'opacity=".4"')}`,
    tuft: mirrored(path('M18 596C70 590 90 620 60 664C50 640 34 632 14 630Z', darker(c, 0.3))),
    arms: legs(darker(c, 0.1), 3, 17),
    eyes: { ...ROUND, wide: 1.2 },
    apart: 1.3,
    body: {
      whole: () =>
        `<ellipse cy="680" rx="80" ry="84" fill="${c}"/><ellipse cy="900" rx="170" ry="190" fill="${darker(c, 0.1)}"/><ellipse cx="-26" cy="650" rx="26" ry="17" fill="#fff" opacity=".3"/>`,
    },
  }),
  beetle: ({ hair: c }) => ({
    skin: c,
    // Of a rhinoceros beetle.
    back:
      path(
        'M-26 330C-30 240 -24 180 -14 140C-40 110 -80 100 -106 110C-90 60 -40 60 0 84C40 60 90 60 106 110C80 100 40 110 14 140C24 180 30 240 26 330Z',
        darker(c, 0.1),
      ) +
      path('M0 540C240 540 330 740 320 1130H-320C-330 740 -240 540 0 540Z', c) +
      line(
        'M0 560V1130M-160 640C-220 720 -240 840 -240 960M160 640C220 720 240 840 240 960',
        darker(c, 0.5),
        8,
        'opacity=".6"',
      ),
    head: SMOOTH,
    face: `<ellipse cx="-50" cy="330" rx="50" ry="20" transform="rotate(-24 -50 330)" fill="#fff" opacity=".3"/>${path('M0 604C90 602 130 540 126 480C80 450 -80 450 -126 480C-130 540 -90 602 0 604Z', lighter(c, 0.4))}${smile(c, 50, 540, 30)}`,
    arms: legs(darker(c, 0.3), 3, 20),
    eyes: ROUND,
    apart: 1.1,
    body: { shape: 'slim', cover: 'skin', pale: lighter(c, 0.16) },
  }),
  stagbeetle: (look) => {
    const drawn = CRAWLERS.beetle(look);
    const [, shell] = drawn.back.split(/(?=<path d="M0 540)/);
    return {
      ...drawn,
      back:
        mirrored(
          path(
            'M30 320C130 300 190 220 160 110C150 70 110 40 70 50C110 80 120 120 110 150L70 150L104 186C90 240 60 270 10 290Z',
            darker(look.hair, 0.1),
          ),
        ) + shell,
    };
  },
  mantis: ({ hair: c }) => ({
    skin: c,
    back: mirrored(line('M34 330C60 230 130 170 210 150', darker(c, 0.2), 7)),
    head: 'M0 330C70 310 150 320 180 370C160 460 80 590 0 622C-80 590 -160 460 -180 370C-150 320 -70 310 0 330Z',
    face: smile(c, 28, 560, 14),
    tuft: mirrored(
      `<ellipse cx="124" cy="400" rx="58" ry="66" transform="rotate(20 124 400)" fill="${lighter(c, 0.3)}"/><ellipse cx="120" cy="402" rx="42" ry="50" transform="rotate(20 120 402)" fill="${mix(c, '#F2E08A', 0.6)}"/><circle cx="112" cy="410" r="12" fill="#140A12"/><circle cx="106" cy="396" r="8" fill="#fff" opacity=".8"/>`,
    ),
    arms: mirrored(
      line('M80 800C200 860 300 800 310 640', c, 44) +
        path(
          'M310 660C280 560 220 520 130 540C110 500 130 470 170 470C280 470 350 540 344 660Z',
          darker(c, 0.08),
        ) +
        repeat(6, (n) =>
          path(
            'M-8 0L0 34L8 0Z',
            darker(c, 0.5),
            `transform="translate(${180 + n * 20} ${536 + n * n * 3}) rotate(${10 + n * 8})"`,
          ),
        ),
    ),
    body: { shape: 'neck', cover: 'skin', pale: lighter(c, 0.3) },
  }),
  spider: ({ hair: c }) => ({
    skin: c,
    back:
      mirrored(
        repeat(4, (n) =>
          line(
            `M120 ${560 + n * 30}C200 ${400 + n * 60} 280 ${300 + n * 90} ${340 - n * 6} ${340 + n * 90}L${410 - n * 10} ${520 + n * 100}`,
            darker(c, 0.1),
            27,
          ),
        ),
      ) + `<ellipse cy="900" rx="240" ry="240" fill="${darker(c, 0.14)}"/>`,
    head: 'M0 300C120 294 182 370 182 460C180 560 110 630 0 632C-110 630 -180 560 -182 460C-182 370 -120 294 0 300Z',
    face: `${dotsOn('#140A12', [
      [-106, 380, 15],
      [-50, 350, 19],
      [50, 350, 19],
      [106, 380, 15],
    ])}${dotsOn('#FFFFFF', [
      [-111, 375, 4],
      [-56, 344, 5],
      [44, 344, 5],
      [101, 375, 4],
    ])}${smile(lighter(c, 0.3), 56, 540, 30)}${mirrored(path('M22 554L30 588L40 552Z', '#FFFFFF'))}`,
    eyes: { ...ROUND, wide: 1.2 },
    body: { shape: 'egg', pale: lighter(c, 0.14) },
  }),
  dragonfly: ({ hair: c }) => ({
    skin: c,
    back: mirrored(
      '<path d="M80 640C190 500 340 430 426 460C430 530 300 630 90 680Z" fill="#DDF2FA" opacity=".8" stroke="#7EA8B8" stroke-width="5"/><path d="M80 690C200 660 350 680 426 740C400 800 250 790 80 730Z" fill="#DDF2FA" opacity=".7" stroke="#7EA8B8" stroke-width="5"/><path d="M100 660C200 580 310 510 410 480M110 706C210 700 320 720 410 744M180 600L230 640M260 540L310 590M220 690L230 760M300 700L310 776" fill="none" stroke="#7EA8B8" stroke-width="4" opacity=".7"/>',
    ),
    head: 'M0 330C90 324 130 380 130 450C128 540 80 602 0 604C-80 602 -128 540 -130 450C-130 380 -90 324 0 330Z',
    face: smile(c, 46, 540, 30),
    tuft: facets(mix(c, '#2EC0C8', 0.5), 84, 76, 86),
    body: {
      shape: 'neck',
      cover: 'skin',
      pale: lighter(c, 0.3),
      breast: () =>
        line(
          repeat(8, (n) => `M-120 ${660 + n * 60}H120`),
          darker(c, 0.5),
          8,
          'opacity=".6"',
        ),
    },
  }),
  grasshopper: ({ hair: c }) => ({
    skin: c,
    back:
      mirrored(line('M30 300C50 200 130 130 240 100', darker(c, 0.3), 7)) +
      mirrored(
        path(
          'M120 1000C180 800 250 600 330 470C360 460 376 480 366 510C330 700 260 900 190 1060Z',
          darker(c, 0.08),
        ) + line('M350 480L410 800', darker(c, 0.3), 17),
      ),
    head: 'M0 270C80 266 120 320 120 390C124 470 110 560 76 606C40 640 -40 640 -76 606C-110 560 -124 470 -120 390C-120 320 -80 266 0 270Z',
    face: `${line('M-76 560H76M0 560V620', darker(c, 0.4), 5, 'opacity=".6"')}${smile(c, 44, 530, 18)}`,
    tuft: facets('#6E4A34', 92, 44, 58),
    body: {
      shape: 'slim',
      cover: 'skin',
      pale: lighter(c, 0.3),
      breast: () =>
        line(
          repeat(8, (n) => `M-80 ${660 + n * 60}C-30 ${680 + n * 60} 30 ${680 + n * 60} 80 ${660 + n * 60}`),
          darker(c, 0.4),
          8,
          'opacity=".5"',
        ),
    },
  }),
  caterpillar: ({ hair: c }) => ({
    skin: c,
    back:
      feelers(darker(c, 0.4), 15) +
      [
        [330, 650, 90],
        [250, 740, 110],
        [130, 800, 130],
      ]
        .map(
          ([x, y, s], n) =>
            `<circle cx="${x}" cy="${y}" r="${s}" fill="${n % 2 ? lighter(c, 0.2) : darker(c, 0.1)}"/><ellipse cx="${x}" cy="${y + s}" rx="17" ry="22" fill="${darker(c, 0.5)}"/>`,
        )
        .join(''),
    head: SMOOTH,
    face: `${smile(c, 60, 530, 44)}${mirrored('<ellipse cx="100" cy="514" rx="28" ry="17" fill="#F07A6E" opacity=".5"/>')}`,
    eyes: { ...ROUND, wide: 1.2 },
    body: {
      whole: () =>
        `<circle cy="770" r="170" fill="${darker(c, 0.08)}"/><ellipse cx="-50" cy="690" rx="50" ry="22" fill="#fff" opacity=".2"/>`,
    },
  }),
  worm: ({ hair: c }) => ({
    skin: c,
    back: '',
    head: 'M0 280C76 276 112 330 112 420C112 510 106 560 104 620H-104C-106 560 -112 510 -112 420C-112 330 -76 276 0 280Z',
    face: `${smile(c, 50, 530, 36)}${line('M-100 340C-40 326 40 326 100 340M-108 380C-40 362 40 362 108 380', darker(c, 0.3), 5, 'opacity=".5"')}`,
    eyes: ROUND,
    body: {
      whole: () =>
        `${path('M-104 600C-110 740 -150 900 -130 1130H130C150 900 110 740 104 600Z', c)}${line(
          repeat(
            8,
            (n) => `M-104 ${640 + n * 42}C-40 ${660 + n * 42} 40 ${660 + n * 42} 104 ${640 + n * 42}`,
          ),
          darker(c, 0.3),
          6,
          'opacity=".5"',
        )}<path d="M-112 700C-60 730 60 730 112 700L118 780C60 806 -60 806 -118 780Z" fill="${lighter(c, 0.3)}"/>`,
    },
  }),
  scorpion: ({ hair: c }) => ({
    skin: c,
    back:
      claws(c) +
      line('M60 700C220 560 250 300 160 190C130 150 80 150 50 170', darker(c, 0.06), 54) +
      line('M176 590L236 620M212 480L270 490M210 370L266 356M180 270L226 236', darker(c, 0.5), 7) +
      path('M60 200C20 200 -10 170 -10 130C10 150 40 144 66 146Z', darker(c, 0.5)),
    head: 'M0 350C100 344 146 400 146 470C144 560 90 622 0 624C-90 622 -144 560 -146 470C-146 400 -100 344 0 350Z',
    face: `${smile(c, 50, 540, 20)}${line('M-110 400C-50 380 50 380 110 400', darker(c, 0.3), 5, 'opacity=".5"')}`,
    arms: legs(darker(c, 0.14), 3, 17),
    eyes: { slit: false, wide: 0, bare: true },
    body: {
      shape: 'slim',
      cover: 'skin',
      pale: lighter(c, 0.1),
      breast: () =>
        line(
          repeat(
            8,
            (n) => `M-170 ${660 + n * 58}C-60 ${690 + n * 58} 60 ${690 + n * 58} 170 ${660 + n * 58}`,
          ),
          darker(c, 0.5),
          9,
          'opacity=".6"',
        ),
    },
  }),
  fly: ({ hair: c }) => ({
    skin: c,
    back:
      mirrored(
        '<path d="M100 660C190 560 330 560 400 640C380 740 250 790 110 740Z" fill="#E4EEF6" opacity=".8" stroke="#8EA0B0" stroke-width="5"/><path d="M120 690C210 650 310 640 380 660M130 716C210 710 290 710 340 720" fill="none" stroke="#8EA0B0" stroke-width="4"/>',
      ) + line('M-14 320L-30 260M14 320L30 260', darker(c, 0.4), 7),
    head: SMOOTH,
    face: '',
    tuft: `${facets('#B8323E', 84, 70, 90)}${path('M-16 530H16V600C30 610 30 630 0 632C-30 630 -30 610 -16 600Z', darker(c, 0.4))}`,
    body: { shape: 'egg', pale: lighter(c, 0.16) },
  }),
  mosquito: ({ hair: c }) => ({
    skin: c,
    back:
      mirrored(
        '<path d="M80 660C190 540 340 500 410 540C390 630 250 720 90 720Z" fill="#E4EEF6" opacity=".8" stroke="#8EA0B0" stroke-width="5"/>',
      ) +
      mirrored(
        line('M24 330C50 240 90 210 150 200M60 280L46 240M86 250L76 210M112 226L108 186', darker(c, 0.3), 6),
      ),
    head: 'M0 330C80 324 112 380 112 440C110 510 70 560 0 562C-70 560 -110 510 -112 440C-112 380 -80 324 0 330Z',
    face: '',
    tuft: `${line('M0 530V780', darker(c, 0.3), 11)}${line('M0 740V800', '#C8282E', 6)}`,
    arms: legs(darker(c, 0.2), 3, 9),
    eyes: { ...ROUND, wide: 1.4 },
    body: {
      shape: 'neck',
      pale: lighter(c, 0.2),
      breast: () =>
        line(
          repeat(8, (n) => `M-90 ${660 + n * 50}H90`),
          '#F4F2F0',
          12,
          'opacity=".6"',
        ),
    },
  }),
  firefly: ({ hair: c }) => ({
    skin: c,
    isLit: true,
    back:
      '<circle cy="760" r="330" fill="#E8F87A" opacity=".5" filter="url(#soft)"/>' +
      feelers(darker(c, 0.3), 12) +
      mirrored(
        '<path d="M90 640C190 480 310 440 376 500C370 600 250 700 100 720Z" fill="#F4F8DC" opacity=".8" stroke="#A8AC7A" stroke-width="4"/>',
      ),
    head: SMOOTH,
    face: `${path('M0 270C90 264 146 330 148 390C70 350 -70 350 -148 390C-146 330 -90 264 0 270Z', '#C8502E')}${smile(lighter(c, 0.3), 50, 540, 32)}`,
    eyes: { ...ROUND, wide: 1.2 },
    body: {
      shape: 'egg',
      pale: '#F4FC8A',
      cover: 'skin',
      marks: () => '<ellipse cy="880" rx="220" ry="230" fill="#E8F85E"/>',
    },
  }),
};
