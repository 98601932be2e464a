// Whom people tell stories of, with heads of their own: monsters, goblins, and things that have come to life.
import { rows } from './coats.mjs';
import { darker, lighter, line, mirrored, mix, path, repeat } from './pen.mjs';

const SMOOTH =
  'M0 270C90 264 146 330 148 420C150 520 100 602 0 604C-100 602 -150 520 -148 420C-146 330 -90 264 0 270Z';
const GOBLIN =
  'M0 280C96 272 150 330 152 400C150 450 124 490 96 530C70 580 36 612 0 614C-36 612 -70 580 -96 530C-124 490 -150 450 -152 400C-150 330 -96 272 0 280Z';
const DARK = '#2A2430';
const IVORY = '#F2E8D0';
const ROUND = { wide: 1, bare: true, isRound: true };
const smile = (c, wide = 60, y = 536, deep = 40, width = 7) =>
  line(`M${-wide} ${y}C${-wide * 0.5} ${y + deep} ${wide * 0.5} ${y + deep} ${wide} ${y}`, c, width);
const rosy = (x = 98, y = 510) =>
  mirrored(`<ellipse cx="${x}" cy="${y}" rx="28" ry="17" fill="#F07A6E" opacity=".5"/>`);
/** Large, and to the side. */
const goblinEars = (c) =>
  mirrored(
    path('M120 400C190 340 270 310 350 300C320 380 250 460 130 490Z', c) +
      path(
        'M140 416C200 370 260 340 318 326C280 390 220 440 142 466Z',
        mix(c, '#D86A5E', 0.4),
        'opacity=".6"',
      ),
  );
const longNose = (c) =>
  path('M-20 440C-30 500 -46 540 -36 566C-20 590 40 590 50 560C44 520 26 490 20 440Z', darker(c, 0.08)) +
  path('M-12 450C-20 500 -28 530 -22 552C-16 530 -6 500 0 450Z', '#fff', 'opacity=".24"') +
  mirrored(`<ellipse cx="17" cy="570" rx="7" ry="5" fill="${darker(c, 0.6)}"/>`);
const angryBrows = (c, y = 408) =>
  mirrored(
    path(`M14 ${y + 22}C40 ${y - 8} 80 ${y - 16} 112 ${y - 8}C86 ${y + 4} 46 ${y + 12} 20 ${y + 36}Z`, c),
  );
const teeth = (y = 560) =>
  path(
    `M-72 ${y}C-36 ${y + 20} 36 ${y + 20} 72 ${y}C60 ${y + 40} 26 ${y + 50} 0 ${y + 50}C-26 ${y + 50} -60 ${y + 40} -72 ${y}Z`,
    '#4A1E28',
  ) +
  repeat(8, (n) =>
    path(
      'M-8 0L0 22L8 0Z',
      '#FFFBEA',
      `transform="translate(${-56 + n * 16} ${y + 13 - Math.abs(n - 3.5) * 2.6})"`,
    ),
  );
const leaf = (x, y, turn, c, size = 1) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${size})">${path('M0 0C-34 -30 -34 -74 0 -104C34 -74 34 -30 0 0Z', c)}${line('M0 0V-84', darker(c, 0.3), 4)}</g>`;
const leaves = (count, [x, y], [rx, ry], from, to, colors, size = 1) =>
  repeat(count, (n) => {
    const a = from + (n / (count - 1)) * (to - from);
    return leaf(
      (x + Math.cos(a) * rx).toFixed(0),
      (y + Math.sin(a) * ry).toFixed(0),
      ((a * 180) / Math.PI + 90 + (n % 3) * 14 - 14).toFixed(0),
      colors[n % colors.length],
      size,
    );
  });
const GREENS = ['#5E8A3E', '#7AA84E', '#4A7234'];
/** Straggling hair around the back of a head. */
const mop = (c, long = 120) =>
  repeat(19, (n) => {
    const a = Math.PI * (0.92 + (n / 18) * 1.16);
    return path(
      `M-34 20C-30 ${-long * 0.5} -8 ${-long} 14 ${-long - 20}C10 ${-long * 0.6} 34 -20 34 20Z`,
      n % 2 ? c : darker(c, 0.16),
      `transform="translate(${(Math.cos(a) * 118).toFixed(0)} ${(420 + Math.sin(a) * 120).toFixed(0)}) rotate(${((a * 180) / Math.PI + 90).toFixed(0)})"`,
    );
  });
const beard = (c, low = 740) =>
  path(
    `M-118 500C-110 620 -50 ${low - 20} 0 ${low}C50 ${low - 20} 110 620 118 500C80 540 50 546 30 566C14 556 -14 556 -30 566C-50 546 -80 540 -118 500Z`,
    c,
  ) +
  line(
    `M-80 560C-70 630 -40 ${low - 60} -20 ${low - 30}M-40 584C-36 640 -20 690 -6 ${low - 30}M80 560C70 630 40 ${low - 60} 20 ${low - 30}M40 584C36 640 20 690 6 ${low - 30}`,
    darker(c, 0.3),
    5,
    'opacity=".4"',
  );
const bandages = (y, low, wide) =>
  line(
    repeat(
      Math.ceil((low - y) / 34),
      (n) =>
        `M${-wide} ${y + n * 34 + (n % 2) * 16}C${-wide * 0.4} ${y + n * 34 - 10} ${wide * 0.4} ${y + n * 34 + 26} ${wide} ${y + n * 34 + ((n + 1) % 2) * 16}`,
    ),
    '#A8946A',
    5,
    'opacity=".7"',
  );
/** Of those who have one eye, or three. */
const countedEyes = (count, iris) =>
  (count === 1
    ? [[0, 1.8]]
    : [
        [-82, 1],
        [0, 1],
        [82, 1],
      ]
  )
    .map(
      ([x, s]) =>
        `<g transform="translate(${x} 440) scale(${s})"><circle r="34" fill="#FFFDF6"/><circle r="23" fill="${iris}"/><circle r="13" fill="#140A12"/><circle cx="-8" cy="-10" r="6" fill="#fff"/></g>`,
    )
    .join('');
/** What has come to life has a face and no body. */
const alive = (c, head, drawn) => ({
  skin: c,
  back: '',
  head,
  face: '',
  eyes: ROUND,
  body: { whole: () => '' },
  ...drawn,
});
const kindFace = smile('#5E3040', 40, 522, 34, 7) + rosy(104, 506);
const steam = line('M-30 150C-60 110 0 90 -24 50M40 160C10 120 70 100 46 60', '#FFFFFF', 13, 'opacity=".6"');

export const FOLK = {
  // Of the East: long, with antlers and whiskers.
  loong: ({ hair: c }) => {
    const gold = mix(c, '#F2C84E', 0.75);
    const coil = 'M120 900C330 900 420 760 350 620C300 520 330 400 420 380';
    return {
      skin: c,
      back:
        line(coil, c, 120) +
        line(coil, darker(c, 0.4), 118, 'stroke-dasharray="5 25" style="stroke-linecap:butt" opacity=".5"') +
        line(
          'M150 930C380 930 470 760 396 610C360 520 380 440 440 420',
          lighter(gold, 0.4),
          26,
          'opacity=".9"',
        ) +
        mirrored(
          line(
            'M50 290C70 210 120 180 130 100M94 200C140 190 180 150 186 100M118 140C100 110 96 80 100 56',
            '#C8A468',
            21,
          ) + line('M50 290C70 210 120 180 130 100', '#F0D8A0', 7, 'opacity=".7"'),
        ) +
        repeat(17, (n) => {
          const a = Math.PI * (0.7 + (n / 16) * 1.6);
          return path(
            'M-40 20C-46 -40 -20 -70 -30 -120C20 -90 46 -40 40 20Z',
            n % 2 ? '#D8402E' : '#F0803E',
            `transform="translate(${(Math.cos(a) * 126).toFixed(0)} ${(440 + Math.sin(a) * 132).toFixed(0)}) rotate(${((a * 180) / Math.PI + 90).toFixed(0)})"`,
          );
        }),
      head: 'M0 266C80 260 130 310 132 384C132 430 116 456 120 500C124 560 80 612 0 614C-80 612 -124 560 -120 500C-116 456 -132 430 -132 384C-130 310 -80 260 0 266Z',
      face: `${rows(c, [-130, 120], [280, 420], 26, 0.4)}${path('M-100 520C-110 480 -60 478 -40 500C-30 476 30 476 40 500C60 478 110 480 100 520C104 580 50 600 0 600C-50 600 -104 580 -100 520Z', lighter(c, 0.3))}${mirrored(`<ellipse cx="38" cy="510" rx="13" ry="10" fill="${darker(c, 0.7)}"/>`)}${line('M-92 556C-50 584 50 584 92 556', darker(c, 0.66), 6)}${mirrored(path('M46 572L56 604L68 566Z', '#FFFDF4'))}`,
      tuft:
        mirrored(
          path('M18 428C30 380 70 350 130 344C110 366 126 380 150 384C110 400 60 404 24 438Z', gold) +
            line('M100 524C190 500 230 560 290 530C350 500 340 440 300 446', gold, 13),
        ) +
        path(
          'M-50 606C-44 670 -60 700 -30 740C-20 700 0 710 0 760C10 710 24 700 34 740C60 700 44 670 50 606C20 622 -20 622 -50 606Z',
          '#F0803E',
        ) +
        `<circle cy="330" r="20" fill="#FFF8EC"/><circle cx="-6" cy="324" r="7" fill="#fff"/>`,
      eyes: { slit: true, wide: 1, bare: true },
      body: { cover: 'scales', shape: 'neck', pale: lighter(gold, 0.3) },
    };
  },
  mechdragon: ({ hair: c, iris }) => {
    const bolt = (x, y) =>
      `<circle cx="${x}" cy="${y}" r="8" fill="${darker(c, 0.5)}"/><circle cx="${x - 2}" cy="${y - 2}" r="3" fill="#fff" opacity=".7"/>`;
    const edge = `stroke="${darker(c, 0.6)}" stroke-width="5" stroke-linejoin="round"`;
    return {
      skin: c,
      isLit: true,
      back:
        mirrored(
          path(
            'M90 700L300 430L426 400L400 520L426 610L330 620L300 730L210 720L150 790Z',
            darker(c, 0.24),
            edge,
          ) +
            line('M90 700L426 400M96 710L414 600M110 740L296 720', lighter(c, 0.5), 11) +
            bolt(300, 470) +
            bolt(320, 610) +
            bolt(230, 690) +
            path('M62 310L96 170L190 110L160 210L132 330Z', '#C89A4E', edge) +
            line('M90 240L150 252M104 190L168 196', '#7A5428', 7) +
            path('M120 380L230 330L216 420L136 470Z', darker(c, 0.1), edge),
        ) + line('M40 640C60 560 -60 560 -40 640', darker(c, 0.5), 30),
      head: 'M-76 266H76L128 330L134 420L112 470L120 560L70 612H-70L-120 560L-112 470L-134 420L-128 330Z',
      face: `${line('M0 266V420M-134 400L-40 440M134 400L40 440M-112 474H112M-76 266L-60 400M76 266L60 400', darker(c, 0.6), 5)}${path('M-104 490H104L112 556L66 604H-66L-112 556Z', lighter(c, 0.24), edge)}${mirrored(bolt(100, 340) + bolt(30, 300) + bolt(96, 506) + `<rect x="24" y="500" width="34" height="15" rx="7" fill="${DARK}"/>` + path('M30 560L42 596L54 560Z', '#F4F6FA', edge))}${line('M-96 556H96', darker(c, 0.7), 6)}${mirrored(`<path d="M22 440L96 410L104 452L40 474Z" fill="${DARK}"/><path d="M34 446L90 424L94 448L46 464Z" fill="${iris}"/><ellipse cx="66" cy="444" rx="54" ry="34" fill="${iris}" opacity=".34" filter="url(#blend)"/>`)}`,
      // Smoke out of both nostrils.
      tuft: mirrored(
        '<g opacity=".75" filter="url(#blend)"><circle cx="72" cy="490" r="22" fill="#D8DCE4"/><circle cx="116" cy="456" r="33" fill="#CDD2DC"/><circle cx="170" cy="404" r="46" fill="#C4CAD6"/><circle cx="230" cy="330" r="56" fill="#BEC4D0" opacity=".8"/></g>',
      ),
      body: {
        cover: 'skin',
        shape: 'stout',
        pale: darker(c, 0.1),
        breast: () =>
          line(
            repeat(8, (n) => `M-100 ${640 + n * 44}H100`),
            darker(c, 0.6),
            7,
          ) +
          `<circle cy="740" r="44" fill="${DARK}"/><circle cy="740" r="32" fill="${iris}"/><circle cx="-9" cy="729" r="10" fill="#fff" opacity=".8"/>` +
          mirrored(bolt(130, 680) + bolt(170, 760)),
      },
    };
  },
  skeleton: () => ({
    skin: IVORY,
    back: '',
    head: 'M0 248C98 244 146 308 144 392C142 440 116 466 104 500C100 536 92 566 74 594C50 612 -50 612 -74 594C-92 566 -100 536 -104 500C-116 466 -142 440 -144 392C-146 308 -98 244 0 248Z',
    face: `${mirrored(`<path d="M18 440C20 400 60 388 92 404C108 430 98 476 64 484C36 484 18 470 18 440Z" fill="${DARK}"/><circle cx="58" cy="442" r="11" fill="#8CE8F0"/><circle cx="58" cy="442" r="24" fill="#8CE8F0" opacity=".25"/>`)}${path('M0 480C10 496 24 516 18 526C10 532 4 522 0 516C-4 522 -10 532 -18 526C-24 516 -10 496 0 480Z', DARK)}${path('M-66 546C-30 538 30 538 66 546L60 586C30 594 -30 594 -60 586Z', '#FFFBEE')}${line('M-66 546C-30 538 30 538 66 546L60 586C30 594 -30 594 -60 586ZM-64 566C-30 562 30 562 64 566M-44 544V589M-22 541V591M0 540V592M22 541V591M44 544V589', '#7A6C5C', 4)}${mirrored(path('M104 500C92 520 84 540 82 560C76 536 84 510 104 500Z', '#8E7E68', 'opacity=".6"'))}${line('M60 268C50 290 64 306 54 326', '#9A8A70', 4)}`,
    body: {
      whole: () =>
        `${repeat(9, (n) => `<rect x="-19" y="${604 + n * 40}" width="38" height="32" rx="11" fill="${n % 2 ? IVORY : '#E4D8BC'}"/>`)}${mirrored(`${line('M10 668C80 640 150 650 216 676', IVORY, 25)}<circle cx="222" cy="684" r="32" fill="${IVORY}"/>${line('M226 700C240 800 244 900 240 1000', IVORY, 31)}${repeat(5, (n) => line(`M14 ${704 + n * 46}C90 ${680 + n * 46} 156 ${706 + n * 48} 146 ${752 + n * 48}C136 ${778 + n * 46} 90 ${770 + n * 46} 50 ${750 + n * 46}`, n % 2 ? '#E4D8BC' : IVORY, 17))}`)}`,
    },
  }),
  mummy: ({ hair: c }) => ({
    skin: c,
    back: path('M110 540C190 540 250 580 262 680L238 700C220 620 180 590 104 584Z', darker(c, 0.08)),
    head: SMOOTH,
    face: `${bandages(290, 600, 150)}${path('M-150 424C-60 404 60 414 150 432V482C60 490 -60 470 -150 480Z', '#4A3A2E')}${path('M-30 556C-10 548 20 552 36 560C20 570 -14 570 -30 556Z', '#4A3A2E')}`,
    eyes: { ...ROUND, wide: 0 },
    body: { cover: 'skin', pale: c, breast: () => bandages(640, 1130, 260) },
  }),
  snowman: () => ({
    skin: '#FAFCFF',
    back: '',
    head: 'M0 274C106 274 168 350 168 442C168 540 100 612 0 612C-100 612 -168 540 -168 442C-168 350 -106 274 0 274Z',
    face: `${mirrored(`<circle cx="54" cy="426" r="19" fill="${DARK}"/><circle cx="48" cy="419" r="6" fill="#fff" opacity=".8"/>`)}${[
      [-70, 530],
      [-40, 552],
      [0, 560],
      [40, 552],
      [70, 530],
    ]
      .map(([x, y]) => `<circle cx="${x}" cy="${y}" r="10" fill="${DARK}"/>`)
      .join('')}<ellipse cx="90" cy="520" rx="60" ry="84" fill="#9AB4D8" opacity=".22"/>`,
    tuft: `${path('M-14 464C40 464 120 490 158 510C110 514 20 520 -14 502C-26 490 -26 474 -14 464Z', '#F0803E')}${line('M20 470L26 486M60 478L64 494M96 490L98 504', '#B8542E', 5)}`,
    arms: mirrored(line('M190 760C260 700 320 640 390 560M340 616L410 620M350 604L346 530', '#6E4A34', 15)),
    body: {
      whole: () =>
        `<ellipse cy="900" rx="280" ry="286" fill="#FAFCFF"/><ellipse cx="110" cy="930" rx="150" ry="230" fill="#9AB4D8" opacity=".22"/>${[720, 790, 860].map((y) => `<circle cy="${y}" r="17" fill="${DARK}"/>`).join('')}${path('M-140 590C-60 640 60 640 140 590L150 646C60 700 -60 700 -150 646Z', '#D8343A')}${path('M60 650L150 640L176 800H100Z', '#B8272F')}${line('M108 780V812M130 780V812M152 780V812', '#D8343A', 9)}${line('M-120 624C-50 664 50 664 120 624', '#FFF4EA', 9, 'opacity=".7"')}`,
    },
  }),
  scarecrow: ({ hair: c }) => ({
    skin: c,
    back: mirrored(
      repeat(9, (n) =>
        line(
          `M${60 + n * 7} 330C${120 + n * 10} 380 ${130 + n * 9} ${440 + n * 8} ${120 + n * 12} ${520 + n * 9}`,
          n % 2 ? '#E8C45E' : '#D0A43E',
          9,
        ),
      ),
    ),
    head: SMOOTH,
    face: `${line(repeat(14, (n) => `M-150 ${290 + n * 24}H150`) + repeat(12, (n) => `M${-140 + n * 25} 270V610`), darker(c, 0.3), 2.4, 'opacity=".34"')}${path('M50 480L112 470L120 534L60 542Z', '#B85A4E')}${line('M46 488L62 484M60 536L72 546M106 470L116 480', '#4A3028', 4)}${line('M-26 440L-84 488M-84 440L-26 488', '#4A3028', 11)}<circle cx="56" cy="446" r="28" fill="#4A6A98"/><circle cx="56" cy="446" r="20" fill="#5E82B4"/>${line('M49 440L63 452M63 440L49 452', '#26304A', 4)}${path('M0 490L17 520H-17Z', '#D87A3E')}${smile('#4A3028', 66, 552, 24, 5)}${line('M-52 550V572M-28 558V582M0 562V586M28 558V582M52 550V572', '#4A3028', 5)}`,
    tuft: repeat(17, (n) =>
      line(`M${-104 + n * 13} 592L${-150 + n * 19} ${680 + (n % 3) * 20}`, n % 2 ? '#E8C45E' : '#C89A3A', 9),
    ),
    body: { cover: 'skin', pale: '#C8604E' },
  }),
  gingerbread: ({ hair: c }) => ({
    skin: c,
    back: '',
    head: 'M0 268C106 268 160 340 160 432C160 530 100 606 0 606C-100 606 -160 530 -160 432C-160 340 -106 268 0 268Z',
    face: `${line('M-134 400C-120 360 -100 380 -84 340C-66 360 -46 320 -30 316C-10 340 10 300 30 316C46 340 66 330 84 340C96 372 120 360 134 400', '#FFFDF6', 11)}${mirrored('<circle cx="54" cy="436" r="21" fill="#FFFDF6"/><circle cx="54" cy="436" r="12" fill="#3A2420"/>')}${smile('#FFFDF6', 66, 510, 56, 12)}${rosy(104, 500)}`,
    body: {
      whole: () =>
        `${path('M-80 590C-180 590 -340 590 -360 680C-360 770 -260 770 -190 760C-200 860 -220 1000 -220 1130H220C220 1000 200 860 190 760C260 770 360 770 360 680C340 590 180 590 80 590Z', c)}${mirrored(line('M300 614C290 640 320 660 306 690C290 716 320 730 306 752', '#FFFDF6', 11))}${['#D8343A', '#4E9A58', '#F2C03E'].map((color, n) => `<circle cy="${670 + n * 74}" r="23" fill="${color}"/><circle cx="-7" cy="${662 + n * 74}" r="7" fill="#fff" opacity=".7"/>`).join('')}`,
    },
  }),
  slime: ({ hair: c }) => ({
    skin: c,
    back: `<ellipse cy="600" rx="340" ry="280" fill="${c}" opacity=".3" filter="url(#soft)"/>`,
    head: 'M0 196C26 270 130 310 200 430C280 560 340 700 296 770C200 806 -200 806 -296 770C-340 700 -280 560 -200 430C-130 310 -26 270 0 196Z',
    face: `${path('M-296 770C-340 700 -280 560 -200 430C-220 560 -200 700 -100 760C0 800 200 790 296 770C200 806 -200 806 -296 770Z', darker(c, 0.3), 'opacity=".4"')}<ellipse cx="-100" cy="380" rx="28" ry="62" transform="rotate(36 -100 380)" fill="#fff" opacity=".7"/><circle cx="-150" cy="470" r="13" fill="#fff" opacity=".7"/>${[
      [180, 640, 20],
      [130, 700, 12],
      [-190, 680, 16],
      [210, 560, 9],
    ]
      .map(([x, y, s]) => `<circle cx="${x}" cy="${y}" r="${s}" fill="#fff" opacity=".34"/>`)
      .join(
        '',
      )}${path('M-50 524C-20 534 20 534 50 524C44 570 20 584 0 584C-20 584 -44 570 -50 524Z', darker(c, 0.7))}${rosy(120, 516)}`,
    eyes: { ...ROUND, wide: 1.6 },
    apart: 1.2,
    body: { whole: () => '' },
  }),
  kappa: ({ hair: c }) => ({
    skin: c,
    back:
      path('M0 560C230 570 320 760 310 1130H-310C-320 760 -230 570 0 560Z', '#7A5A3A') +
      line(
        'M-250 900C-200 760 -140 660 -60 620M250 900C200 760 140 660 60 620M-290 980L-190 800M290 980L190 800M-220 700L-130 760M220 700L130 760',
        '#4E3A28',
        11,
        'opacity=".7"',
      ) +
      mop('#2E2A34', 70),
    head: SMOOTH,
    face: `${rows(c, [-130, 120], [420, 470], 30, 0.24)}${rosy(110, 500)}`,
    // It must not spill the water that it has on its head.
    tuft: `${repeat(13, (n) => path('M-22 -20C-20 40 -8 70 6 84C16 50 24 20 22 -20Z', n % 2 ? '#2E2A34' : '#3E3846', `transform="translate(${-126 + n * 21} ${(330 - Math.sin((n / 12) * 3.14) * 36).toFixed(0)}) rotate(${30 - n * 5})"`))}<ellipse cy="276" rx="106" ry="34" fill="#F4F0E6"/><ellipse cy="272" rx="84" ry="23" fill="#8ED0EC"/>${line('M-50 268C-30 262 -10 262 10 266', '#fff', 6, 'opacity=".8"')}${path('M-70 510C-40 486 40 486 70 510C96 534 80 570 0 580C-80 570 -96 534 -70 510Z', '#F2C03E')}${line('M-78 536C-30 552 30 552 78 536', '#A8742E', 6)}${mirrored('<circle cx="17" cy="512" r="5" fill="#8A5A1E"/>')}`,
    eyes: { ...ROUND, wide: 1 },
    body: { cover: 'skin', pale: '#E8E0A8', shape: 'slim' },
  }),
  // Wrapped as for their grave.
  pocong: () => ({
    skin: '#F1EDE4',
    back:
      path(
        'M-40 250C-90 210 -110 150 -80 110C-50 130 -30 150 0 130C30 150 50 130 80 110C110 150 90 210 40 250Z',
        '#E4DED2',
      ) + line('M-46 236C-20 250 20 250 46 236', '#A89E8C', 15),
    head: 'M0 220C110 230 170 320 170 430C170 530 130 600 100 640H-100C-130 600 -170 530 -170 430C-170 320 -110 230 0 220Z',
    face: `${path('M0 318C72 314 108 370 108 440C108 520 60 580 0 582C-60 580 -108 520 -108 440C-108 370 -72 314 0 318Z', '#6E6258')}${mirrored(`<ellipse cx="46" cy="440" rx="35" ry="31" fill="#1C1418"/><circle cx="46" cy="442" r="8" fill="#F0503E"/>`)}${line('M-30 534C-10 526 10 526 30 534', '#2A2024', 7)}${mirrored('<ellipse cx="10" cy="496" rx="5" ry="4" fill="#2A2024"/>')}${line('M-40 240C-110 300 -140 380 -146 460M40 240C110 300 140 380 146 460M0 226V306', '#B8AE9E', 5, 'opacity=".7"')}`,
    body: {
      whole: () =>
        `${path('M-100 600C-200 640 -230 760 -220 900C-216 1000 -200 1080 -190 1130H190C200 1080 216 1000 220 900C230 760 200 640 100 600Z', '#F1EDE4')}${line('M-110 636C-40 664 40 664 110 636M-220 790C-80 830 80 830 220 790', '#A89E8C', 17)}${line('M-60 670C-90 740 -96 760 -96 780M40 676C70 720 80 750 80 790M-130 850C-140 950 -130 1050 -120 1130M120 850C130 950 120 1050 110 1130', '#C4BAAA', 6, 'opacity=".7"')}`,
    },
  }),
  sheetghost: () => ({
    skin: '#FBFAFF',
    back: '<ellipse cy="560" rx="330" ry="330" fill="#DCE6FF" opacity=".4" filter="url(#soft)"/>',
    head: 'M0 230C120 230 176 320 184 440C200 560 280 640 330 700C300 800 240 760 210 800C150 850 110 780 60 800C20 830 -20 830 -60 800C-110 780 -150 850 -210 800C-240 760 -300 800 -330 700C-280 640 -200 560 -184 440C-176 320 -120 230 0 230Z',
    face: `${line('M-130 600C-150 680 -150 720 -140 780M-40 640C-50 700 -46 740 -40 790M60 640C70 700 66 740 60 780M150 600C170 680 170 720 160 780', '#B8C0DC', 9, 'opacity=".6"')}${mirrored(`<ellipse cx="54" cy="430" rx="25" ry="35" fill="${DARK}"/><circle cx="46" cy="416" r="8" fill="#fff"/>`)}<ellipse cy="522" rx="21" ry="28" fill="${DARK}"/>${rosy(110, 496)}`,
    body: { whole: () => '' },
  }),
  ent: ({ hair: c }) => ({
    skin: c,
    back:
      mirrored(
        line(
          'M70 320C110 220 180 190 220 90M150 200C210 190 250 200 300 160M110 260L200 280',
          darker(c, 0.14),
          31,
        ),
      ) +
      leaves(34, [0, 330], [270, 230], Math.PI * 0.98, Math.PI * 2.02, GREENS, 1.2) +
      leaves(26, [0, 330], [190, 150], Math.PI, Math.PI * 2, GREENS, 1.1),
    head: 'M0 250C90 246 136 300 136 380C146 460 134 560 120 640H-120C-134 560 -146 460 -136 380C-136 300 -90 246 0 250Z',
    face: `${line('M-100 290C-90 380 -120 480 -100 630M-70 270C-60 340 -80 380 -70 400M70 270C60 340 84 380 74 400M104 290C92 380 122 480 104 630M-20 260C-10 320 -20 360 -10 400M30 262C20 310 30 350 20 390', darker(c, 0.5), 8, 'opacity=".6"')}${path('M-20 430C-30 490 -40 520 -24 540C0 556 30 550 34 530C36 510 20 480 18 430Z', darker(c, 0.2))}${path('M-60 566C-20 580 20 580 60 566C50 596 -50 596 -60 566Z', darker(c, 0.7))}${angryBrows(darker(c, 0.4), 398)}`,
    tuft: leaves(13, [0, 600], [96, 60], Math.PI * 0.05, Math.PI * 0.95, GREENS, 0.9),
    eyes: ROUND,
    body: {
      whole: () =>
        `${path('M-124 600C-140 800 -200 1000 -260 1130H260C200 1000 140 800 124 600Z', c)}${line('M-80 640C-90 800 -130 980 -170 1130M-20 640C-20 800 -40 980 -50 1130M50 640C60 800 70 980 90 1130M96 640C110 800 160 980 200 1130', darker(c, 0.5), 10, 'opacity=".6"')}${mirrored(line('M110 720C220 740 300 700 350 600M310 680L390 690', darker(c, 0.1), 44))}`,
    },
  }),
  golem: ({ hair: c, iris }) => ({
    skin: c,
    isLit: true,
    back: '',
    head: 'M-90 262L60 254L136 310L150 440L120 560L60 616L-70 612L-130 550L-148 420L-134 320Z',
    face: `${line('M-148 420L-60 400L-20 330L60 254M-20 330L-90 262M150 440L70 420L40 500L-60 520L-130 550M40 500L60 616', darker(c, 0.6), 6)}${path('M-90 262L-20 330L-60 400L-148 420L-134 320Z', '#fff', 'opacity=".16"')}${mirrored(`<rect x="30" y="430" width="52" height="28" rx="6" fill="${DARK}"/><rect x="35" y="434" width="42" height="20" rx="5" fill="${iris}"/><ellipse cx="56" cy="444" rx="50" ry="30" fill="${iris}" opacity=".3" filter="url(#blend)"/>`)}${line('M-46 560L-20 552L20 556L46 548', darker(c, 0.7), 8)}${path('M-60 256C-40 300 0 290 20 300C50 300 60 270 60 254Z', '#6E9A4E')}<circle cx="-30" cy="290" r="6" fill="#F4E08A"/>`,
    body: {
      whole: () =>
        `${path('M-110 620L110 620L190 660L180 1130H-180L-190 660Z', darker(c, 0.12))}${mirrored(path('M170 640L300 620L376 700L350 820L240 840L160 760Z', c) + line('M300 620L270 720L350 820M270 720L160 760', darker(c, 0.6), 6) + path('M170 640L300 620L376 700C320 690 260 690 220 660Z', '#6E9A4E'))}${line('M-110 620L-40 700L-180 800M-40 700L90 740L180 680M90 740L60 900', darker(c, 0.6), 7)}`,
    },
  }),
  gargoyle: ({ hair: c }) => ({
    skin: c,
    back:
      goblinEars(c) +
      mirrored(path('M46 300C40 220 80 140 150 110C130 180 150 230 120 320Z', lighter(c, 0.14))),
    head: GOBLIN,
    face: `${line('M-50 330C-20 314 20 314 50 330M-110 500C-90 480 -80 478 -70 480M110 500C90 480 80 478 70 480', darker(c, 0.5), 6)}${angryBrows(darker(c, 0.3))}${path('M-26 520C-34 496 34 496 26 520C14 532 -14 532 -26 520Z', darker(c, 0.24))}${smile(darker(c, 0.7), 62, 562, 12)}${mirrored(path('M30 566L38 540L50 564Z', '#F4F2EE'))}${[
      [-80, 350, 5],
      [60, 340, 6],
      [90, 400, 4],
      [-30, 390, 4],
      [20, 590, 5],
    ]
      .map(([x, y, s]) => `<circle cx="${x}" cy="${y}" r="${s}" fill="${darker(c, 0.4)}" opacity=".6"/>`)
      .join('')}`,
    eyes: { wide: 0, bare: true },
    wings: 'bat',
    body: { cover: 'skin', shape: 'stout', pale: lighter(c, 0.1) },
  }),
  pumpkinhead: ({ hair: c }) => ({
    skin: c,
    isLit: true,
    back: path('M-10 290C-20 230 -50 200 -40 170C0 170 40 200 30 290Z', '#6E8A3E'),
    head: 'M0 286C40 262 110 262 150 300C210 350 220 480 170 560C130 620 60 626 0 606C-60 626 -130 620 -170 560C-220 480 -210 350 -150 300C-110 262 -40 262 0 286Z',
    face: `${line('M0 286C-20 380 -20 520 0 606M-70 272C-130 360 -130 520 -70 614M70 272C130 360 130 520 70 614M-140 300C-200 380 -200 500 -150 580M140 300C200 380 200 500 150 580', darker(c, 0.36), 8, 'opacity=".6"')}${mirrored(path('M24 450L62 384L106 446Z', '#FFD85E', `stroke="${darker(c, 0.5)}" stroke-width="6"`))}${path('M0 462L17 492H-17Z', '#FFD85E', `stroke="${darker(c, 0.5)}" stroke-width="5"`)}${path('M-120 510L-80 530L-60 512L-30 540L0 520L30 540L60 512L80 530L120 510C100 580 50 596 0 596C-50 596 -100 580 -120 510Z', '#FFD85E', `stroke="${darker(c, 0.5)}" stroke-width="6" stroke-linejoin="round"`)}<ellipse cy="480" rx="150" ry="120" fill="#FFB83E" opacity=".22" filter="url(#soft)"/>`,
    body: { cover: 'skin', pale: '#5E7A3E' },
  }),
  cyclops: ({ hair: c, iris }) => ({
    skin: c,
    back:
      mop('#5E4034', 50) +
      mirrored(path('M130 420C170 400 190 440 176 476C164 500 140 500 130 490Z', darker(c, 0.1))),
    head: SMOOTH,
    face: `<ellipse cy="426" rx="78" ry="62" fill="#FFFDF6"/><circle cy="430" r="44" fill="${darker(iris, 0.5)}"/><circle cy="430" r="38" fill="${iris}"/><circle cy="430" r="21" fill="#140A12"/><circle cx="-16" cy="412" r="11" fill="#fff"/>${path('M-88 420C-70 360 70 360 88 420C60 384 -60 384 -88 420Z', darker(c, 0.4))}${path('M-70 354C-30 326 30 326 70 354C40 346 -40 346 -70 354Z', '#5E4034', 'stroke="#5E4034" stroke-width="12" stroke-linejoin="round"')}${path('M-30 520C-34 500 34 500 30 520C16 534 -16 534 -30 520Z', darker(c, 0.2))}${smile(darker(c, 0.7), 60, 560, 22)}${mirrored(path('M34 568L42 544L54 562Z', '#FFFDF4'))}`,
    body: { cover: 'skin', shape: 'stout', pale: lighter(c, 0.1) },
  }),
  troll: ({ hair: c }) => ({
    skin: c,
    back: mop('#8A5A34', 150) + goblinEars(c),
    head: 'M0 290C90 284 140 330 146 400C150 450 166 500 160 550C150 606 90 630 0 632C-90 630 -150 606 -160 550C-166 500 -150 450 -146 400C-140 330 -90 284 0 290Z',
    face: `${path('M0 632C90 630 150 606 160 550C90 580 -90 580 -160 550C-150 606 -90 630 0 632Z', lighter(c, 0.16))}${smile(darker(c, 0.7), 110, 570, 22)}${[
      [-110, 480, 10],
      [100, 500, 8],
      [120, 470, 6],
      [-90, 520, 7],
    ]
      .map(([x, y, s]) => `<circle cx="${x}" cy="${y}" r="${s}" fill="${darker(c, 0.2)}"/>`)
      .join('')}`,
    tuft: `${repeat(9, (n) => path('M-34 -10C-30 40 -10 70 10 84C20 50 36 20 34 -10Z', n % 2 ? '#8A5A34' : '#7A4E2E', `transform="translate(${-108 + n * 27} ${(316 - Math.sin((n / 8) * 3.14) * 28).toFixed(0)}) rotate(${24 - n * 6})"`))}<ellipse cy="510" rx="54" ry="50" fill="${mix(c, '#D86A5E', 0.3)}"/><ellipse cx="-16" cy="492" rx="17" ry="11" fill="#fff" opacity=".3"/>${mirrored(`<ellipse cx="24" cy="536" rx="11" ry="8" fill="${darker(c, 0.6)}"/>`)}${mirrored(path('M56 588C56 556 66 530 78 514C92 540 92 570 86 590Z', IVORY, 'stroke="#B8A888" stroke-width="3"'))}`,
    eyes: { wide: -0.6, bare: true },
    apart: 1.2,
    body: { cover: 'skin', shape: 'stout', pale: lighter(c, 0.14) },
  }),
  goblin: ({ hair: c }) => ({
    skin: c,
    back: goblinEars(c),
    head: GOBLIN,
    face: `${teeth(556)}${angryBrows(darker(c, 0.5))}${line('M-40 340C-16 328 16 328 40 340M-46 366C-20 354 20 354 46 366', darker(c, 0.4), 5, 'opacity=".5"')}`,
    tuft:
      longNose(c) +
      '<circle cx="26" cy="512" r="8" fill="#6E8A4A"/>' +
      repeat(7, (n) =>
        line(`M${-30 + n * 10} 286C${-36 + n * 12} 250 ${-50 + n * 16} 230 ${-60 + n * 20} 216`, DARK, 8),
      ),
    eyes: { ...ROUND, wide: 0.4 },
    body: { cover: 'skin', shape: 'slim', pale: lighter(c, 0.14) },
  }),
  // Of the woods, with moss and leaves for hair.
  woodgoblin: ({ hair: c }) => ({
    skin: c,
    back:
      mop('#6E8A3E', 110) +
      mirrored(line('M70 290C100 220 130 200 140 130M118 210L180 180', '#6E4A34', 15)) +
      leaves(9, [0, 300], [176, 130], Math.PI * 1.06, Math.PI * 1.94, GREENS, 0.8) +
      goblinEars(c),
    head: GOBLIN,
    face: `${line('M-120 400C-100 440 -100 480 -80 520M120 400C100 440 100 480 80 520M-30 320C-20 350 -24 370 -20 390M34 320C26 350 30 370 24 390', darker(c, 0.5), 6, 'opacity=".5"')}${rosy(88, 490)}`,
    tuft: `${beard('#7A9A48', 760)}${leaves(11, [0, 600], [90, 100], Math.PI * 0.08, Math.PI * 0.92, ['#8AB04E', '#5E8A3E', '#C8843A'], 0.6)}${longNose(c)}${mirrored(path('M14 424C40 384 90 380 124 400C100 404 90 430 20 446Z', '#7A9A48'))}${path('M-110 320C-60 270 60 270 110 320C60 306 -60 306 -110 320Z', '#7A9A48')}<g transform="translate(-60 300)"><path d="M-8 0V-34H8V0Z" fill="#F4ECDC"/><path d="M-36 -30C-30 -70 30 -70 36 -30Z" fill="#D8402E"/><circle cx="-8" cy="-46" r="6" fill="#fff"/><circle cx="14" cy="-42" r="5" fill="#fff"/></g>`,
    eyes: { ...ROUND, wide: 0.4 },
    body: {
      cover: 'skin',
      pale: lighter(c, 0.1),
      breast: () => leaves(15, [0, 700], [190, 60], Math.PI * 0.02, Math.PI * 0.98, GREENS, 1.4),
    },
  }),
  // In the hat of a Breton.
  korrigan: ({ hair: c }) => ({
    skin: c,
    back: mop('#D8CFC4', 80) + goblinEars(c),
    head: GOBLIN,
    face: `${rosy(88, 490)}${line('M70 420C90 410 110 410 120 420M-70 420C-90 410 -110 410 -120 420', darker(c, 0.4), 4)}`,
    tuft: `${beard('#EDE6DC', 770)}${longNose(c)}${mirrored(path('M14 420C40 386 90 384 118 400C96 404 80 420 20 440Z', '#EDE6DC'))}${path('M-216 330C-120 300 120 300 216 330C180 366 -180 366 -216 330Z', '#26232E')}${path('M-112 326C-116 240 -70 214 0 214C70 214 116 240 112 326C60 310 -60 310 -112 326Z', '#322E3C')}${path('M-112 326C-114 300 -112 290 -110 280C-50 262 50 262 110 280C112 290 114 300 112 326C60 310 -60 310 -112 326Z', '#3C6AA8')}<circle cx="80" cy="296" r="15" fill="#E8B64C"/>`,
    eyes: { ...ROUND, wide: 0.2 },
    body: { cover: 'skin', pale: lighter(c, 0.14) },
  }),
  // Half lion, half dragon, before temples and at dances.
  guardianlion: ({ hair: c }) => ({
    skin: c,
    back:
      [
        [-190, 420],
        [-196, 520],
        [-150, 330],
        [-80, 270],
        [0, 246],
        [80, 270],
        [150, 330],
        [190, 420],
        [196, 520],
        [-160, 610],
        [160, 610],
      ]
        .map(
          ([x, y], n) =>
            `<g transform="translate(${x} ${y})"><circle r="58" fill="${n % 2 ? '#2E8A8A' : '#F2B83E'}"/><path d="M30 0C30 30 -26 30 -26 0C-26 -22 12 -22 12 0" fill="none" stroke="#FFF8E4" stroke-width="9" stroke-linecap="round" opacity=".7"/></g>`,
        )
        .join('') +
      mirrored(path('M110 330C160 290 200 300 220 340C200 390 160 400 130 390Z', darker(c, 0.1))),
    head: 'M0 280C96 276 150 330 154 420C160 500 150 600 100 630C60 644 -60 644 -100 630C-150 600 -160 500 -154 420C-150 330 -96 276 0 280Z',
    face: `${path('M-100 552C-60 540 60 540 100 552C104 610 60 636 0 636C-60 636 -104 610 -100 552Z', '#8A1E26')}${repeat(8, (n) => `<rect x="${-82 + n * 21}" y="546" width="17" height="21" rx="5" fill="#FFFDF4"/>`)}${path('M-30 604C-20 580 20 580 30 604V640H-30Z', '#F08A8E')}${mirrored(path('M64 546L74 594L88 546Z', '#FFFDF4'))}`,
    tuft: `${path('M-70 530C-80 490 -30 476 0 492C30 476 80 490 70 530C40 552 -40 552 -70 530Z', '#E8B64C')}${mirrored('<ellipse cx="30" cy="524" rx="12" ry="8" fill="#5E2A1E"/>')}${mirrored(path('M14 410C30 360 90 350 140 372C120 380 124 396 110 404C80 390 50 400 24 420Z', '#FFF8E4'))}${path('M0 300C24 320 24 350 0 372C-24 350 -24 320 0 300Z', '#E8B64C')}`,
    eyes: { ...ROUND, wide: 2 },
    apart: 1.1,
    body: { shape: 'stout', pale: '#F6D88A', cover: 'scales' },
  }),
  // An old umbrella that has come to life, on one leg.
  karakasa: ({ hair: c }) =>
    alive(c, 'M0 110C20 110 26 140 30 170L190 620C120 676 -120 676 -190 620L-30 170C-26 140 -20 110 0 110Z', {
      back: `${line('M0 600V800', '#E8C4A0', 50)}${path('M-70 790H80V830H-70Z', '#8A5A34')}`,
      face: `${line('M0 130V660M0 150L-100 650M0 150L100 650', darker(c, 0.4), 7, 'opacity=".6"')}<circle cy="420" r="64" fill="#FFFDF6"/><circle cy="424" r="36" fill="#3A2430"/><circle cx="-12" cy="408" r="11" fill="#fff"/>${path('M-70 530C-20 556 20 556 70 530C60 580 30 596 0 596C-30 596 -60 580 -70 530Z', '#4A1620')}`,
      tuft:
        path('M-28 566C-34 640 -30 720 0 756C34 730 34 640 28 566C10 576 -10 576 -28 566Z', '#E8607A') +
        line('M0 580C-2 640 0 690 2 726', '#B83A56', 5),
      eyes: undefined,
    }),
  // A round wish, with one eye still to paint.
  daruma: ({ hair: c }) =>
    alive(
      c,
      'M0 190C170 190 270 320 270 490C270 660 170 750 0 750C-170 750 -270 660 -270 490C-270 320 -170 190 0 190Z',
      {
        face: `${path('M0 300C110 300 180 350 180 430C180 540 110 590 0 590C-110 590 -180 540 -180 430C-180 350 -110 300 0 300Z', '#FBEBD4')}${mirrored(path('M20 370C50 320 130 310 170 360C130 350 70 360 40 396Z', '#2A2228'))}${mirrored('<circle cx="68" cy="436" r="40" fill="#FFFFFF" stroke="#2A2228" stroke-width="5"/>')}<circle cx="-68" cy="436" r="20" fill="#140A12"/>${mirrored(path('M8 500C50 490 110 510 130 560C90 560 40 540 8 520Z', '#2A2228'))}${line('M-30 556C-10 546 10 546 30 556', '#B8323A', 9)}${line('M-60 640V710M0 630V720M60 640V710M-170 620C-130 660 -120 690 -120 710M170 620C130 660 120 690 120 710', '#F2C23E', 13)}`,
        eyes: undefined,
      },
    ),
  haniwa: ({ hair: c }) =>
    alive(c, 'M0 210C90 210 120 270 120 350V780H-120V350C-120 270 -90 210 0 210Z', {
      back: `${line('M100 560C220 540 240 420 230 300', c, 56)}${line('M-100 560C-220 570 -240 660 -220 760', c, 56)}`,
      face: `${mirrored('<ellipse cx="46" cy="392" rx="25" ry="21" fill="#4A2418"/>')}<ellipse cy="486" rx="23" ry="25" fill="#4A2418"/>${path('M-7 410L-13 446H13L7 410Z', darker(c, 0.2))}${line('M-120 620H120M-120 660H120', darker(c, 0.4), 9, 'opacity=".6"')}`,
      eyes: undefined,
    }),
  // It hangs at the window and asks for sun.
  teruteru: () =>
    alive(
      '#FFFFFF',
      'M0 210C110 210 170 290 170 390C170 470 130 530 80 560C150 640 230 700 260 790C200 770 170 810 110 786C60 816 -60 816 -110 786C-170 810 -200 770 -260 790C-230 700 -150 640 -80 560C-130 530 -170 470 -170 390C-170 290 -110 210 0 210Z',
      {
        back: line('M0 220V20', '#C8A878', 9),
        face: `${smile('#2A2430', 44, 450, 30, 8)}${rosy(96, 430)}${line('M-60 620C-90 690 -100 730 -110 780M0 610V790M60 620C90 690 100 730 110 780', '#C8CCDC', 7, 'opacity=".7"')}`,
        tuft: `${line('M-84 562C-40 584 40 584 84 562', '#E8503E', 22)}${mirrored(path('M4 576C40 550 70 556 76 580C70 606 40 604 4 580Z', '#E8503E'))}`,
        raised: 50,
      },
    ),
  // Where its head was, it burns.
  headlessmule: ({ hair: c }) => ({
    skin: c,
    isLit: true,
    back: '<ellipse cy="400" rx="300" ry="300" fill="#FF9A3E" opacity=".4" filter="url(#soft)"/>',
    head: 'M-96 520C-60 500 60 500 96 520L110 660H-110Z',
    face: '',
    tuft: [
      [1, '#E8432E'],
      [0.78, '#F8862E'],
      [0.54, '#FCC84E'],
      [0.3, '#FFF4B8'],
    ]
      .map(([s, color]) =>
        path(
          'M0 556C-130 556 -200 480 -176 380C-150 300 -130 290 -140 210C-90 240 -80 280 -76 310C-50 240 -50 160 10 90C10 170 40 220 66 270C80 240 86 210 84 180C140 240 190 320 180 410C170 500 120 556 0 556Z',
          color,
          `transform="translate(0 556) scale(${s}) translate(0 -556)"`,
        ),
      )
      .join(''),
    body: { shape: 'stout', pale: lighter(c, 0.12) },
  }),
  // From the deep, with a beard of tentacles.
  cthulhu: ({ hair: c, iris }) => ({
    skin: c,
    back: '',
    wings: 'bat',
    head: 'M0 200C110 196 166 280 160 384C156 470 130 540 100 590H-100C-130 540 -156 470 -160 384C-166 280 -110 196 0 200Z',
    face: `${[
      [-80, 270, 14],
      [-30, 240, 10],
      [60, 260, 15],
      [100, 320, 10],
      [-110, 340, 11],
      [10, 300, 8],
    ]
      .map(([x, y, s]) => `<circle cx="${x}" cy="${y}" r="${s}" fill="${darker(c, 0.24)}" opacity=".6"/>`)
      .join(
        '',
      )}${angryBrows(darker(c, 0.4), 400)}${mirrored(`<ellipse cx="66" cy="446" rx="44" ry="26" fill="${iris}" opacity=".34" filter="url(#blend)"/>`)}`,
    tuft: repeat(9, (n) => {
      const x = -88 + n * 22;
      const d = `M${x} 520C${x * 1.5} 600 ${x * 1.1 - 20} 660 ${x * 1.6} ${716 + (n % 3) * 26}C${x * 1.6 + 8} ${750 + (n % 3) * 26} ${x * 1.6 + 36} ${740 + (n % 3) * 26} ${x * 1.6 + 28} ${716 + (n % 3) * 26}`;
      return line(d, darker(c, 0.3), 37) + line(d, n % 2 ? c : lighter(c, 0.1), 30);
    }),
    eyes: { slit: true, wide: 0.4, bare: true },
    body: { cover: 'scales', shape: 'stout', pale: lighter(c, 0.14) },
  }),
  triceratops: ({ hair: c }) => ({
    skin: c,
    back: `${path('M0 150C150 110 280 190 310 330C330 470 250 570 130 590H-130C-250 570 -330 470 -310 330C-280 190 -150 110 0 150Z', darker(c, 0.1))}${repeat(
      13,
      (n) => {
        const a = Math.PI * (0.94 + (n / 12) * 1.12);
        return path(
          'M-26 10L0 -46L26 10Z',
          lighter(c, 0.4),
          `transform="translate(${(Math.cos(a) * 304).toFixed(0)} ${(380 + Math.sin(a) * 232).toFixed(0)}) rotate(${((a * 180) / Math.PI + 90).toFixed(0)})"`,
        );
      },
    )}${mirrored(`<ellipse cx="180" cy="330" rx="62" ry="84" transform="rotate(24 180 330)" fill="${mix(c, '#E8784E', 0.5)}" opacity=".6"/>`)}`,
    head: 'M0 300C84 294 130 346 130 420C134 500 96 560 60 610C40 640 -40 640 -60 610C-96 560 -134 500 -130 420C-130 346 -84 294 0 300Z',
    face: `${rows(c, [-120, 110], [320, 410], 28, 0.3)}${path('M-66 560C-30 540 30 540 66 560C60 600 30 640 0 640C-30 640 -60 600 -66 560Z', '#8E8468')}${smile(darker(c, 0.66), 78, 556, 26)}`,
    tuft: `${mirrored(path('M44 400C60 300 100 210 150 150C156 240 134 330 104 404Z', IVORY, 'stroke="#B8A888" stroke-width="4"'))}${path('M-27 520C-20 460 -8 430 0 400C8 430 20 460 27 520Z', IVORY, 'stroke="#B8A888" stroke-width="4"')}`,
    eyes: { wide: 0.4, bare: true, isRound: true },
    apart: 1.24,
    body: { cover: 'scales', shape: 'stout', pale: lighter(c, 0.4) },
  }),
  brontosaurus: ({ hair: c }) => ({
    skin: c,
    back:
      path('M30 1130C60 900 180 700 310 680C420 670 450 760 460 1130Z', darker(c, 0.08)) +
      [
        [250, 760, 25],
        [330, 740, 30],
        [390, 820, 22],
      ]
        .map(([x, y, s]) => `<circle cx="${x}" cy="${y}" r="${s}" fill="${darker(c, 0.24)}" opacity=".5"/>`)
        .join(''),
    head: 'M0 300C70 294 108 340 110 410C116 470 120 520 96 560C70 600 30 608 0 608C-30 608 -70 600 -96 560C-120 520 -116 470 -110 410C-108 340 -70 294 0 300Z',
    face: `${smile(darker(c, 0.66), 84, 530, 44)}${mirrored(`<ellipse cx="26" cy="496" rx="8" ry="6" fill="${darker(c, 0.6)}"/>`)}${[
      [-50, 336, 13],
      [10, 326, 10],
      [56, 344, 14],
    ]
      .map(([x, y, s]) => `<circle cx="${x}" cy="${y}" r="${s}" fill="${darker(c, 0.24)}" opacity=".5"/>`)
      .join('')}`,
    eyes: { ...ROUND, wide: 0.6 },
    apart: 1.1,
    body: { cover: 'skin', shape: 'neck', pale: lighter(c, 0.4) },
  }),
  stegosaurus: ({ hair: c }) => ({
    skin: c,
    back:
      [
        [-250, 560, 0.9, -50],
        [-190, 420, 1.1, -34],
        [-100, 310, 1.2, -16],
        [0, 270, 1.3, 0],
        [100, 310, 1.2, 16],
        [190, 420, 1.1, 34],
        [250, 560, 0.9, 50],
      ]
        .map(
          ([x, y, s, turn], n) =>
            `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${s})">${path('M0 60L-62 -40L0 -150L62 -40Z', n % 2 ? '#E8844E' : '#D86A3E', 'stroke="#A8482A" stroke-width="6" stroke-linejoin="round"')}</g>`,
        )
        .join('') + path('M-260 1130C-280 800 -200 560 0 480C200 560 280 800 260 1130Z', darker(c, 0.1)),
    head: 'M0 330C72 324 110 370 112 430C112 500 96 560 60 596C30 610 -30 610 -60 596C-96 560 -112 500 -112 430C-110 370 -72 324 0 330Z',
    face: `${rows(c, [-100, 90], [346, 410], 26, 0.3)}${smile(darker(c, 0.66), 66, 540, 34)}${mirrored(`<ellipse cx="20" cy="506" rx="7" ry="5" fill="${darker(c, 0.6)}"/>`)}`,
    eyes: { ...ROUND, wide: 0.4 },
    body: { cover: 'scales', shape: 'stout', pale: lighter(c, 0.4) },
  }),
  pterosaur: ({ hair: c }) => ({
    skin: c,
    wings: 'bat',
    back: path('M-30 320C-20 220 60 120 190 70C170 170 130 260 90 340Z', mix(c, '#E8503E', 0.5)),
    head: 'M0 286C70 282 110 330 112 404C112 480 82 560 0 562C-82 560 -112 480 -112 404C-110 330 -70 282 0 286Z',
    face: rows(c, [-100, 90], [300, 390], 26, 0.26),
    tuft: `${path('M-44 478C-20 456 20 456 44 478C38 590 18 690 0 756C-18 690 -38 590 -44 478Z', lighter(c, 0.3), `stroke="${darker(c, 0.4)}" stroke-width="4"`)}${line('M0 480V720', darker(c, 0.4), 5, 'opacity=".5"')}`,
    eyes: { ...ROUND, wide: 0.6 },
    body: { cover: 'scales', shape: 'egg', pale: lighter(c, 0.3) },
  }),
  monster: ({ hair: c }) => ({
    skin: c,
    back:
      mirrored(
        path('M80 300C90 230 140 190 200 180C190 240 190 290 130 350Z', '#F4E4BC') +
          line('M104 270L144 290M130 230L170 250', '#B8A070', 6),
      ) +
      repeat(30, (n) =>
        path(
          'M-36 10C-30 -40 -10 -70 10 -84C14 -50 34 -20 36 10Z',
          n % 2 ? c : darker(c, 0.08),
          `transform="translate(${(Math.cos(n * 0.2094) * 150).toFixed(0)} ${(440 + Math.sin(n * 0.2094) * 156).toFixed(0)}) rotate(${(n * 12 + 90).toFixed(0)})"`,
        ),
      ),
    head: 'M0 270C110 264 166 340 168 430C168 540 110 614 0 616C-110 614 -168 540 -168 430C-166 340 -110 264 0 270Z',
    face: `${teeth(530)}${[
      [-110, 360, 15],
      [-80, 330, 10],
      [110, 350, 17],
      [130, 390, 9],
    ]
      .map(([x, y, s]) => `<circle cx="${x}" cy="${y}" r="${s}" fill="${lighter(c, 0.4)}" opacity=".7"/>`)
      .join('')}`,
    eyes: { ...ROUND, wide: 2 },
    body: { shape: 'stout', pale: lighter(c, 0.4) },
  }),
  teapot: ({ hair: c }) =>
    alive(
      c,
      'M0 300C160 296 240 380 240 490C240 610 150 690 0 692C-150 690 -240 610 -240 490C-240 380 -160 296 0 300Z',
      {
        back: `${path('M200 560C290 540 300 420 390 380L426 410C400 470 350 640 200 640Z', darker(c, 0.06))}${line('M-210 420C-350 360 -410 560 -220 610', darker(c, 0.06), 38)}<circle cy="236" r="30" fill="${darker(c, 0.1)}"/>${path('M-140 320C-110 250 110 250 140 320Z', lighter(c, 0.2))}<g transform="translate(410 300) scale(.8)">${steam}</g>`,
        face: `${kindFace}<ellipse cx="-130" cy="410" rx="30" ry="60" transform="rotate(30 -130 410)" fill="#fff" opacity=".5"/>${path('M-236 590C-120 640 120 640 236 590L220 630C110 676 -110 676 -220 630Z', lighter(c, 0.5))}`,
      },
    ),
  cup: ({ hair: c }) =>
    alive(c, 'M-190 330H190C196 480 170 690 100 730H-100C-170 690 -196 480 -190 330Z', {
      back: `${line('M180 420C320 390 320 600 150 610', c, 36)}${steam}<ellipse cy="330" rx="190" ry="40" fill="${darker(c, 0.2)}"/>`,
      face: kindFace,
      tuft: '<ellipse cy="332" rx="172" ry="30" fill="#6E4630"/><ellipse cx="-40" cy="328" rx="60" ry="10" fill="#fff" opacity=".24"/>',
    }),
  cactusman: ({ hair: c }) =>
    alive(c, 'M0 170C110 170 150 260 150 380V720H-150V380C-150 260 -110 170 0 170Z', {
      back: `${line('M120 560H260V400', c, 84)}${line('M-120 500H-260V360', c, 84)}`,
      face: `${line('M-90 230V720M-30 190V380M30 190V380M90 230V720', darker(c, 0.3), 7, 'opacity=".5"')}${repeat(22, (n) => line(`M${[-130, -60, 0, 60, 130][n % 5]} ${240 + Math.floor(n / 5) * 110}l-9 -15M${[-130, -60, 0, 60, 130][n % 5]} ${240 + Math.floor(n / 5) * 110}l9 -15`, '#FBF8E8', 4))}${kindFace}`,
      tuft: `<g transform="translate(30 176)">${repeat(6, (n) => `<ellipse transform="rotate(${n * 60}) translate(0 -27)" rx="17" ry="25" fill="#F0789A"/>`)}<circle r="14" fill="#F8D85E"/></g>${path('M-190 700H190L160 1130H-160Z', '#C8744A')}${line('M-196 706H196', '#B05E38', 36)}`,
    }),
  mushroomman: ({ hair: c }) =>
    alive(
      '#F8EEDC',
      'M0 380C100 376 130 420 130 480C130 560 160 700 130 760H-130C-160 700 -130 560 -130 480C-130 420 -100 376 0 380Z',
      {
        face: kindFace,
        tuft: `${path('M0 120C190 120 330 260 330 380C330 420 200 400 0 400C-200 400 -330 420 -330 380C-330 260 -190 120 0 120Z', c)}${[
          [-180, 290, 40],
          [-60, 200, 46],
          [90, 240, 36],
          [210, 320, 40],
          [10, 340, 28],
          [-270, 360, 22],
        ]
          .map(([x, y, s]) => `<ellipse cx="${x}" cy="${y}" rx="${s}" ry="${s * 0.8}" fill="#FFFAF0"/>`)
          .join('')}${line('M-300 400C-150 410 150 410 300 400', '#D8C4A4', 9)}`,
      },
    ),
  toaster: ({ hair: c }) =>
    alive(
      c,
      'M-210 320C-210 290 -190 280 -160 280H160C190 280 210 290 210 320L230 680C230 710 210 720 180 720H-180C-210 720 -230 710 -230 680Z',
      {
        back: `${[-90, 70].map((x) => `<path d="M${x - 66} 340V180C${x - 90} 130 ${x - 50} 110 ${x} 116C${x + 50} 110 ${x + 90} 130 ${x + 66} 180V340Z" fill="#E8B878" stroke="#A8703E" stroke-width="13"/>`).join('')}<rect x="222" y="420" width="44" height="30" rx="11" fill="${DARK}"/>`,
        face: `${kindFace}${path('M-190 320L-130 300L-160 700H-210Z', '#fff', 'opacity=".3"')}<circle cx="160" cy="640" r="26" fill="${DARK}"/>${line('M160 640V622', '#fff', 6)}`,
      },
    ),
  candleman: () =>
    alive('#FBF2DC', 'M-110 300C-90 280 90 280 110 300V760H-110Z', {
      back: '<ellipse cy="190" rx="200" ry="210" fill="#FFD86E" opacity=".45" filter="url(#soft)"/><path d="M0 60C60 130 66 190 40 236C20 262 -20 262 -40 236C-66 190 -40 150 0 60Z" fill="#F8A03E"/><path d="M4 130C34 180 30 216 16 236C4 246 -10 246 -20 232C-30 200 -14 176 4 130Z" fill="#FFF0A8"/><path d="M0 236V300" stroke="#3A2E34" stroke-width="9"/>',
      face:
        kindFace + path('M110 300C110 420 90 400 86 340C80 380 60 380 60 320Z', '#FFFFFF', 'opacity=".8"'),
      isLit: true,
      tuft: path('M-190 740H190C180 790 100 800 0 800C-100 800 -180 790 -190 740Z', '#E8B64C'),
    }),
  sun: () =>
    alive(
      '#FBD04E',
      'M0 262C120 262 200 350 200 456C200 570 120 654 0 654C-120 654 -200 570 -200 456C-200 350 -120 262 0 262Z',
      {
        back: `<circle cy="456" r="350" fill="#FFE48A" opacity=".4" filter="url(#soft)"/>${repeat(14, (n) => path(n % 2 ? 'M-36 -190L0 -320L36 -190Z' : 'M-40 -190L0 -370L40 -190Z', n % 2 ? '#F8A83E' : '#FBC84E', `transform="translate(0 456) rotate(${n * 25.714})"`))}`,
        face: kindFace,
        isLit: true,
      },
    ),
  moonface: () =>
    alive(
      '#F6ECC8',
      'M0 230C140 230 230 330 230 460C230 600 140 690 0 690C-140 690 -230 600 -230 460C-230 330 -140 230 0 230Z',
      {
        back: '<circle cy="460" r="330" fill="#F8F4DC" opacity=".35" filter="url(#soft)"/>',
        face: `${[
          [-130, 340, 34],
          [130, 330, 24],
          [150, 580, 38],
          [-150, 600, 26],
          [30, 290, 18],
        ]
          .map(([x, y, s]) => `<circle cx="${x}" cy="${y}" r="${s}" fill="#D8C898" opacity=".7"/>`)
          .join('')}${kindFace}`,
        isLit: true,
      },
    ),
  starface: () =>
    alive(
      '#FBD85E',
      'M0 130C30 130 70 300 100 330C170 340 340 340 350 380C350 420 210 520 190 560C190 620 250 760 220 790C180 810 60 700 0 690C-60 700 -180 810 -220 790C-250 760 -190 620 -190 560C-210 520 -350 420 -350 380C-340 340 -170 340 -100 330C-70 300 -30 130 0 130Z',
      {
        back: '<circle cy="470" r="340" fill="#FFF0A8" opacity=".4" filter="url(#soft)"/>',
        face: kindFace,
        isLit: true,
      },
    ),
  cloudface: () =>
    alive(
      '#FFFFFF',
      'M-170 640C-330 640 -330 440 -190 430C-200 280 -20 220 50 320C140 250 270 320 240 440C350 460 330 640 190 640Z',
      {
        face:
          kindFace +
          path(
            'M-170 640C-290 640 -320 540 -280 480C-270 580 -200 600 190 600C270 590 300 560 300 520C310 590 270 640 190 640Z',
            '#B8CCE8',
            'opacity=".6"',
          ),
      },
    ),
  eggman: ({ hair: c }) =>
    alive(
      c,
      'M0 180C120 180 216 370 216 520C216 660 120 740 0 740C-120 740 -216 660 -216 520C-216 370 -120 180 0 180Z',
      {
        face:
          kindFace +
          '<ellipse cx="-90" cy="330" rx="26" ry="62" transform="rotate(24 -90 330)" fill="#fff" opacity=".6"/>',
      },
    ),
  potato: ({ hair: c }) =>
    alive(
      c,
      'M-30 210C100 190 200 290 206 420C240 560 170 740 20 744C-130 750 -220 660 -212 520C-230 380 -150 230 -30 210Z',
      {
        face:
          kindFace +
          [
            [-110, 340, 9],
            [90, 290, 8],
            [140, 560, 10],
            [-130, 600, 9],
            [40, 660, 8],
            [-20, 280, 6],
          ]
            .map(
              ([x, y, s]) =>
                `<ellipse cx="${x}" cy="${y}" rx="${s * 1.5}" ry="${s}" fill="${darker(c, 0.4)}" opacity=".6"/>`,
            )
            .join(''),
      },
    ),
  onigiri: () =>
    alive(
      '#FFFFFF',
      'M0 200C60 200 110 280 220 480C290 610 280 720 180 724H-180C-280 720 -290 610 -220 480C-110 280 -60 200 0 200Z',
      {
        face:
          kindFace +
          repeat(
            40,
            (n) =>
              `<ellipse cx="${(Math.sin(n * 2.4) * (60 + n * 3.6)).toFixed(0)}" cy="${280 + n * 10}" rx="10" ry="6" transform="rotate(${n * 40} ${(Math.sin(n * 2.4) * (60 + n * 3.6)).toFixed(0)} ${280 + n * 10})" fill="#DCD8E0" opacity=".6"/>`,
          ),
        tuft: '<rect x="-92" y="600" width="184" height="126" rx="9" fill="#26332E"/>',
      },
    ),
  avocado: () =>
    alive(
      '#4E7A3A',
      'M0 160C100 160 130 290 170 400C250 560 200 750 0 750C-200 750 -250 560 -170 400C-130 290 -100 160 0 160Z',
      {
        face: `${path('M0 196C80 196 106 310 140 414C206 560 170 714 0 714C-170 714 -206 560 -140 414C-106 310 -80 196 0 196Z', '#E8E89A')}<circle cy="626" r="76" fill="#8A5A34"/><ellipse cx="-24" cy="600" rx="21" ry="14" fill="#fff" opacity=".4"/>${smile('#5E3040', 30, 500, 24)}${rosy(92, 490)}`,
      },
    ),
};

FOLK.reaper = (look) => ({
  ...FOLK.skeleton(look),
  back:
    path(
      'M0 170C150 170 210 290 206 440C204 560 170 640 130 680H-130C-170 640 -204 560 -206 440C-210 290 -150 170 0 170Z',
      '#22202A',
    ) +
    path(
      'M0 212C120 212 170 310 168 440C166 550 140 620 110 650H-110C-140 620 -166 550 -168 440C-170 310 -120 212 0 212Z',
      '#100E14',
    ),
  tuft:
    path(
      'M0 170C150 170 210 290 206 440C204 560 170 640 130 680C156 560 160 480 146 400C130 300 70 262 0 262C-70 262 -130 300 -146 400C-160 480 -156 560 -130 680C-170 640 -204 560 -206 440C-210 290 -150 170 0 170Z',
      '#2E2A36',
    ) + line('M-146 400C-130 300 -70 262 0 262C70 262 130 300 146 400', '#4A4456', 7),
});

for (const name of ['monster', 'slime']) {
  const usual = FOLK[name];
  FOLK[name] = (look) =>
    look.eyeCount
      ? { ...usual(look), eyes: undefined, tuft: countedEyes(look.eyeCount, look.iris) }
      : usual(look);
}
