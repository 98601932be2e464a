// Whoever isn't human has a head of their own, and without clothes a body too.
import { bird, BIRDS } from './birds.mjs';
import { mouthAt } from './muzzles.mjs';
import { rows } from './coats.mjs';
import { CRAWLERS } from './crawlers.mjs';
import { eyes } from './face.mjs';
import { FOLK } from './folk.mjs';
import { mammal, MAMMALS } from './mammals.mjs';
import { brightness, darker, lighter, line, mirrored, mix, path, repeat } from './pen.mjs';

const SMOOTH =
  'M0 270C90 264 146 330 148 420C150 520 100 602 0 604C-100 602 -150 520 -148 420C-146 330 -90 264 0 270Z';
const SCALED = { cover: 'scales' };
const smile = (c, wide = 70) =>
  mouthAt(556, line(`M${-wide} 540C${-wide * 0.5} 572 ${wide * 0.5} 572 ${wide} 540`, darker(c, 0.6), 5));
/** Over eyes that stand out. */
const lids = ({ smile: feeling, closed, hair }, x, y, size) =>
  feeling === 'asleep' || closed
    ? mirrored(
        `<circle cx="${x}" cy="${y}" r="${size}" fill="${hair}"/>${line(`M${x - size + 6} ${y + 4}Q${x} ${y + size * 0.8} ${x + size - 6} ${y + 4}`, darker(hair, 0.6), 6)}`,
      )
    : ['tired', 'angry', 'sad'].includes(feeling)
      ? mirrored(
          path(
            `M${x - size} ${y + { tired: 4, angry: 8, sad: -20 }[feeling]}A${size} ${size} 0 0 1 ${x + size} ${y + { tired: 4, angry: -22, sad: 6 }[feeling]}Z`,
            darker(hair, 0.1),
            `stroke="${darker(hair, 0.6)}" stroke-width="5" stroke-linejoin="round"`,
          ),
        )
      : '';

/** One large lamp, or three small ones. */
const lampEyes = (count, glow) =>
  count === 1
    ? `<circle cy="434" r="92" fill="${glow}" opacity=".3" filter="url(#soft)"/><circle cy="434" r="74" fill="#5A6274"/><circle cy="434" r="60" fill="#FFFBE0"/><circle cy="434" r="60" fill="${glow}" opacity=".6"/><circle cy="434" r="30" fill="#FFFFFF" opacity=".85"/><circle cx="-26" cy="408" r="12" fill="#fff"/>`
    : [-58, 0, 58]
        .map(
          (x) =>
            `<circle cx="${x}" cy="428" r="23" fill="${glow}"/><circle cx="${x - 7}" cy="421" r="6" fill="#fff"/>`,
        )
        .join('');
const RUST = [
  [-104, 300, 46],
  [96, 560, 50],
  [-80, 580, 34],
  [110, 320, 28],
  [20, 290, 20],
]
  .map(
    ([x, y, s]) =>
      `<path transform="translate(${x} ${y}) scale(${s / 40})" d="M-40 -6C-36 -34 -8 -30 4 -40C24 -36 34 -16 40 0C36 22 18 24 10 40C-8 34 -30 36 -34 18Z" fill="#A8562A" opacity=".82"/><circle cx="${x + s * 0.9}" cy="${y + s * 0.7}" r="${s * 0.2}" fill="#8A4420" opacity=".8"/><circle cx="${x - 4}" cy="${y}" r="${s * 0.4}" fill="#D0803E" opacity=".7"/>`,
  )
  .join('');
/** An alien's third eye stands between the others, and a single one in their place. */
const middleEye = (y, size) =>
  `<g transform="translate(0 ${y}) scale(${size})"><ellipse rx="44" ry="54" fill="#120E22"/><ellipse cx="-12" cy="-20" rx="17" ry="13" fill="#9FD8FF" opacity=".6"/><circle cx="16" cy="24" r="6" fill="#fff"/></g>`;

const HEADS = {
  ...CRAWLERS,
  ...FOLK,
  dragon: (look, r) => {
    const c = look.hair;
    const horn = '#E9DCC0';
    const scales = repeat(60, () => {
      const [x, y] = [r(-130, 130), r(280, 470)];
      return `<path transform="translate(${x.toFixed(0)} ${y.toFixed(0)})" d="M-9 -5Q0 9 9 -5" fill="none" stroke="${darker(c, 0.4)}" stroke-width="2.4" opacity=".36"/>`;
    });
    return {
      skin: c,
      back: mirrored(
        path('M58 306C66 216 118 152 196 126C180 190 184 250 130 334Z', horn) +
          path('M96 300C110 230 150 176 196 126C180 190 184 250 130 334Z', '#B59C74', 'opacity=".5"') +
          line('M86 262L124 286M104 220L146 246M132 182L168 204', '#9C8460', 5, 'opacity=".5"') +
          path('M112 376C172 330 226 340 250 308C254 392 214 462 128 484Z', darker(c, 0.14)) +
          path(
            'M118 392C170 360 212 360 240 330C240 394 204 446 130 466Z',
            mix(c, '#F2C24E', 0.4),
            'opacity=".6"',
          ) +
          line('M126 414L232 340M130 444L216 396', darker(c, 0.5), 4, 'opacity=".5"'),
      ),
      head: 'M0 264C80 258 132 310 134 392C136 448 122 470 114 502C104 570 60 606 0 606C-60 606 -104 570 -114 502C-122 470 -136 448 -134 392C-132 310 -80 258 0 264Z',
      face: `${scales}${repeat(4, (n) => path(`M-15 ${310 + n * 34}L0 ${266 + n * 35}L15 ${310 + n * 34}Z`, mix(c, '#F2C24E', 0.65)))}
        <ellipse cy="536" rx="98" ry="66" fill="${lighter(c, 0.34)}"/><ellipse cy="512" rx="74" ry="30" fill="#fff" opacity=".2" filter="url(#blend)"/>
        ${mirrored(path('M24 498C32 490 44 494 46 504C40 510 28 508 24 498Z', darker(c, 0.7)))}
        ${line('M-74 548C-38 580 38 580 74 548', darker(c, 0.66), 5)}${mirrored(path('M36 566L44 586L53 560Z', '#FFFDF4'))}`,
      eyes: { slit: true, wide: 0.5, bare: true },
      body: { ...SCALED, shape: 'stout', pale: mix(c, '#F6E0A8', 0.6) },
      wings: 'bat',
    };
  },
  dinosaur: (look) => {
    const c = look.hair;
    return {
      skin: c,
      back: repeat(5, (n) =>
        path(
          'M-34 0L0 -70L34 0Z',
          darker(c, 0.3),
          `transform="translate(${-96 + n * 48} ${300 - Math.sin((n / 4) * Math.PI) * 40}) rotate(${-40 + n * 20})"`,
        ),
      ),
      head: 'M0 270C84 264 134 316 136 396C146 440 150 500 130 540C108 590 60 610 0 610C-60 610 -108 590 -130 540C-150 500 -146 440 -136 396C-134 316 -84 264 0 270Z',
      face: `${rows(c, [-130, 120], [290, 400], 28, 0.26)}<ellipse cy="540" rx="112" ry="62" fill="${lighter(c, 0.3)}"/>${mirrored(`<ellipse cx="30" cy="506" rx="8" ry="6" fill="${darker(c, 0.7)}"/>`)}
        ${line('M-96 546C-50 584 50 584 96 546', darker(c, 0.66), 6)}${repeat(7, (n) => path('M-7 0L0 16L7 0Z', '#FFFDF4', `transform="translate(${-66 + n * 22} ${565 - Math.abs(n - 3) * 3})"`))}`,
      eyes: { slit: true, wide: 0.4, bare: true },
      apart: 1.16,
      body: { ...SCALED, shape: 'stout', pale: lighter(c, 0.46) },
    };
  },
  crocodile: (look) => {
    const c = look.hair;
    return {
      skin: c,
      back: mirrored(`<circle cx="70" cy="350" r="50" fill="${c}"/>`),
      head: 'M0 330C90 322 130 370 132 440C146 500 144 560 116 600C80 640 30 650 0 650C-30 650 -80 640 -116 600C-144 560 -146 500 -132 440C-130 370 -90 322 0 330Z',
      face: `${rows(c, [-130, 120], [400, 540], 30, 0.3)}${mirrored(`<ellipse cx="26" cy="560" rx="10" ry="7" fill="${darker(c, 0.7)}"/>`)}${mouthAt(600, line('M-116 580C-60 630 60 630 116 580', darker(c, 0.6), 6))}
        ${repeat(9, (n) => path('M-7 0L0 17L7 0Z', '#FFFDF4', `transform="translate(${-84 + n * 21} ${608 - Math.abs(n - 4) * 5})"`))}`,
      eyes: { slit: true, wide: 0.3, bare: true },
      apart: 1.2,
      raised: 90,
      body: { ...SCALED, shape: 'stout', pale: lighter(c, 0.5) },
    };
  },
  snake: (look) => {
    const c = look.hair;
    return {
      skin: c,
      back: '',
      head: SMOOTH,
      face: `${rows(c, [-140, 130], [300, 500], 30, 0.34)}<ellipse cy="556" rx="110" ry="50" fill="${lighter(c, 0.4)}"/>${mirrored(`<circle cx="16" cy="508" r="4" fill="${darker(c, 0.7)}"/>`)}${smile(c, 96)}
        ${line('M0 566V606M0 606L-12 626M0 606L12 626', '#D8405E', 5)}`,
      eyes: { slit: true, wide: 0.6, bare: true },
      apart: 1.2,
      body: { ...SCALED, pale: lighter(c, 0.5) },
    };
  },
  turtle: (look) => {
    const c = look.hair;
    const shell = mix(c, '#6E4A2E', 0.6);
    return {
      skin: c,
      back:
        path('M-290 1130C-320 860 -200 640 0 636C200 640 320 860 290 1130Z', shell) +
        line(
          'M-230 1130C-250 900 -150 700 0 696C150 700 250 900 230 1130M-140 1130L-90 820L0 760L90 820L140 1130M-90 820L-200 760M90 820L200 760',
          darker(shell, 0.4),
          8,
          'opacity=".6"',
        ),
      head: 'M0 290C84 284 124 340 126 420C128 520 90 600 0 602C-90 600 -128 520 -126 420C-124 340 -84 284 0 290Z',
      face: `${rows(c, [-110, 100], [310, 390], 28, 0.26)}${mirrored(`<circle cx="12" cy="504" r="4" fill="${darker(c, 0.7)}"/>`)}${smile(c)}`,
      eyes: { wide: 0.7, bare: true, isRound: true },
      apart: 1.1,
      body: { ...SCALED, pale: lighter(c, 0.5) },
    };
  },
  shark: (look) => {
    const c = look.hair;
    return {
      skin: c,
      back: path('M-20 290C-10 190 60 130 110 120C90 180 90 240 100 300Z', darker(c, 0.14)),
      head: 'M0 250C80 250 140 320 146 420C150 520 100 610 0 612C-100 610 -150 520 -146 420C-140 320 -80 250 0 250Z',
      face: `${path('M0 612C100 610 150 540 146 490C90 520 -90 520 -146 490C-150 540 -100 610 0 612Z', '#F4F6FA')}${mirrored(`<circle cx="18" cy="462" r="4" fill="${darker(c, 0.7)}"/>`)}${line('M-96 536C-50 568 50 568 96 536', darker(c, 0.7), 5)}
        ${repeat(8, (n) => path('M-9 0L0 18L9 0Z', '#FFFFFF', `stroke="#9AA4B4" stroke-width="1.5" transform="translate(${-66 + n * 19} ${553 - Math.abs(n - 3.5) * 2})"`))}`,
      eyes: { wide: 0.2, bare: true, isRound: true },
      apart: 1.3,
      body: { cover: 'skin', shape: 'egg', pale: '#F4F6FA', wing: darker(c, 0.12) },
    };
  },
  whale: (look) => {
    const c = look.hair;
    return {
      skin: c,
      // It blows.
      back: `${mirrored(line('M4 290C6 200 20 130 70 120C110 114 128 150 122 190', '#A8D4F0', 24) + line('M4 290C6 200 20 130 70 120C110 114 128 150 122 190', '#EAF6FE', 9))}${[-128, -40, 44, 126].map((x, n) => `<circle cx="${x}" cy="${n % 3 ? 96 : 226}" r="10" fill="#C4E4F6"/>`).join('')}`,
      head: SMOOTH,
      face: `${path('M0 604C100 602 150 530 148 480C90 500 50 500 0 500C-50 500 -90 500 -148 480C-150 530 -100 602 0 604Z', '#EEF4FA')}<ellipse cy="528" rx="60" ry="26" fill="${lighter(c, 0.16)}"/>${line('M-64 532C-30 564 30 564 64 532', darker(c, 0.6), 5)}<ellipse cx="-46" cy="320" rx="40" ry="14" fill="#fff" opacity=".24" transform="rotate(-20 -46 320)"/>${repeat(9, (n) => line(`M${(n - 4) * 27} ${566 - Math.abs(n - 4) * 3}V606`, '#B4C8DA', 4))}`,
      eyes: { wide: 0.5, bare: true, isRound: true },
      apart: 1.3,
      body: { cover: 'skin', shape: 'egg', pale: '#EEF4FA', wing: darker(c, 0.1) },
    };
  },
  octopus: (look) => {
    const c = look.hair;
    const arm = (n) =>
      line(
        `M${-150 + n * 60} 640C${-230 + n * 90} 760 ${-270 + n * 110} 840 ${-230 + n * 100} 900S${-300 + n * 130} 1040 ${-260 + n * 110} 1130`,
        n % 2 ? c : darker(c, 0.14),
        62,
      );
    return {
      skin: c,
      back: '',
      head: 'M0 180C120 176 190 270 180 390C176 500 120 602 0 604C-120 602 -176 500 -180 390C-190 270 -120 176 0 180Z',
      face: `${repeat(8, (n) => `<circle cx="${[-90, -40, 50, 110, 10, -120, 84, -70][n]}" cy="${[250, 220, 240, 300, 290, 330, 360, 350][n]}" r="${8 + (n % 3) * 4}" fill="${darker(c, 0.2)}" opacity=".4"/>`)}${smile(c, 40)}`,
      eyes: { wide: 1, bare: true, isRound: true },
      arms:
        repeat(6, arm) +
        repeat(
          6,
          (n) =>
            `<circle cx="${-226 + n * 98}" cy="${880 + (n % 2) * 30}" r="11" fill="${lighter(c, 0.5)}"/>`,
        ),
      body: { cover: 'skin', shape: 'egg' },
    };
  },
  robot: (look) => {
    const c = look.hair;
    const glow = look.iris;
    return {
      skin: c,
      isLit: true,
      back: `${line('M0 270V190', darker(c, 0.4), 9)}<circle cy="178" r="34" fill="${glow}" opacity=".3"/><circle cy="178" r="17" fill="${glow}"/><circle cx="-5" cy="172" r="5" fill="#fff"/>
        ${mirrored(`<rect x="112" y="392" width="42" height="96" rx="18" fill="${darker(c, 0.35)}"/><circle cx="142" cy="440" r="20" fill="${lighter(c, 0.2)}"/><circle cx="142" cy="440" r="9" fill="${glow}"/>`)}`,
      head: 'M-70 262H70C112 262 130 290 130 330V500C130 566 92 604 40 604H-40C-92 604 -130 566 -130 500V330C-130 290 -112 262 -70 262Z',
      face: `${path('M-96 384C-96 366 -84 356 -66 356H66C84 356 96 366 96 384V470C96 496 80 510 56 510H-56C-80 510 -96 496 -96 470Z', '#141A2E')}${path('M-90 384C-90 368 -80 362 -66 362H10L-50 504H-56C-76 504 -90 490 -90 470Z', '#fff', 'opacity=".07"')}
        ${look.eyeCount ? lampEyes(look.eyeCount, glow) : look.smile === 'asleep' || look.closed ? mirrored(line('M22 436Q44 454 66 436', glow, 9)) : mirrored(`<ellipse cx="44" cy="432" rx="30" ry="32" fill="${glow}" opacity=".25"/><rect x="26" y="408" width="36" height="46" rx="17" fill="${glow}"/><circle cx="36" cy="422" r="6" fill="#fff"/>`)}
        ${look.eyeCount === 1 ? '' : mouthAt(485, line(look.smile === 'calm' ? 'M-26 484H26' : 'M-28 478C-12 494 12 494 28 478', glow, 6))}${['angry', 'sad'].includes(look.smile) && !look.eyeCount ? mirrored(line(look.smile === 'sad' ? 'M22 392L66 406' : 'M22 408L66 390', glow, 9)) : ''}${look.rusty ? RUST : ''}
        ${line('M0 264V354M-130 540H130M-70 604V566M70 604V566', darker(c, 0.45), 3, 'opacity=".5"')}${mirrored(`<circle cx="104" cy="290" r="6" fill="${darker(c, 0.5)}"/><circle cx="104" cy="570" r="6" fill="${darker(c, 0.5)}"/>`)}
        ${repeat(5, (n) => `<rect x="${-34 + n * 15}" y="556" width="7" height="26" rx="3" fill="${darker(c, 0.5)}" opacity=".6"/>`)}`,
    };
  },
  frog: (look) => {
    const c = look.hair;
    return {
      skin: c,
      back: mirrored(`<circle cx="66" cy="330" r="56" fill="${c}"/>`),
      head: 'M0 320C110 312 160 380 160 460C160 560 90 604 0 604C-90 604 -160 560 -160 460C-160 380 -110 312 0 320Z',
      face: `${path('M-150 500C-80 560 80 560 150 500C140 570 80 604 0 604C-80 604 -140 570 -150 500Z', lighter(c, 0.55))}${mouthAt(520, line('M-120 500C-70 546 70 546 120 500', darker(c, 0.6), 6))}${mirrored(`<circle cx="16" cy="456" r="4.5" fill="${darker(c, 0.6)}"/><circle cx="66" cy="328" r="38" fill="#FFFDF4"/><circle cx="64" cy="332" r="25" fill="${look.iris}"/><ellipse cx="64" cy="332" rx="18" ry="10" fill="#160C14"/><ellipse cx="110" cy="490" rx="20" ry="12" fill="#F08A8A" opacity=".4"/>`)}<circle cx="-74" cy="322" r="7" fill="#fff"/><circle cx="56" cy="322" r="7" fill="#fff"/>${lids(look, 66, 328, 40)}`,
      body: { cover: 'skin', shape: 'stout', pale: lighter(c, 0.55) },
    };
  },
  alien: (look) => {
    const c = look.hair;
    return {
      skin: c,
      back: '',
      head: 'M0 214C110 210 160 290 150 390C140 480 80 560 40 592C20 606 -20 606 -40 592C-80 560 -140 480 -150 390C-160 290 -110 210 0 214Z',
      face: `${look.eyeCount === 3 ? middleEye(330, 0.86) : look.eyeCount === 1 ? middleEye(430, 1.6) : ''}${mirrored(`${look.eyeCount === 1 ? '<g opacity="0">' : '<g>'}${path('M18 470C30 410 80 386 118 398C120 446 80 492 32 490C22 488 18 482 18 470Z', '#120E22')}${path('M40 430C56 410 84 402 104 406C98 416 66 424 48 440Z', '#9FD8FF', 'opacity=".55"')}<circle cx="50" cy="464" r="5" fill="#fff"/></g><circle cx="8" cy="520" r="3" fill="${darker(c, 0.6)}"/>`)}${line('M-20 556C-8 564 8 564 20 556', darker(c, 0.6), 4)}${repeat(9, (n) => `<circle cx="${[-60, -30, 40, 70, 10, -84, 90, -10, 30][n]}" cy="${[270, 250, 256, 290, 290, 320, 340, 320, 330][n]}" r="${5 + (n % 3) * 3}" fill="${darker(c, 0.2)}" opacity=".4"/>`)}`,
    };
  },
};

const dotted = (c, at) =>
  at.map(([x, y, s]) => `<ellipse cx="${x}" cy="${y}" rx="${s * 1.2}" ry="${s}" fill="${c}"/>`).join('');
HEADS.fish = HEADS.goldfish;
HEADS.toad = (look) => {
  const drawn = HEADS.frog(look);
  const warts = [
    [-120, 400, 13],
    [-84, 386, 9],
    [-10, 372, 11],
    [20, 400, 8],
    [108, 396, 12],
    [130, 430, 9],
    [-136, 440, 10],
  ];
  return {
    ...drawn,
    face: `${drawn.face}${dotted(darker(look.hair, 0.26), warts)}${dotted(
      lighter(look.hair, 0.3),
      warts.map(([x, y, s]) => [x - 2, y - 3, s * 0.5]),
    )}`,
  };
};
/** Small, bright and poisonous. */
HEADS.dartfrog = (look) => {
  const drawn = HEADS.frog(look);
  const marks = [
    [-110, 400, 21],
    [-20, 380, 25],
    [60, 400, 15],
    [120, 420, 20],
    [-70, 440, 12],
    [20, 430, 10],
  ];
  return {
    ...drawn,
    face: `${dotted('#1E1C2A', marks)}${drawn.face}`,
    body: {
      ...drawn.body,
      marks: () =>
        dotted('#1E1C2A', [
          [-150, 720, 30],
          [170, 700, 28],
          [-180, 830, 34],
          [190, 840, 32],
        ]),
    },
  };
};
/** A witch of Brazil: golden curls on a caiman. */
HEADS.cuca = (look) => {
  const drawn = HEADS.crocodile(look);
  const curls = [
    [96, 300, 52],
    [140, 350, 56],
    [164, 420, 58],
    [170, 500, 58],
    [160, 580, 56],
    [140, 650, 50],
  ]
    .map(([x, y, s], n) => `<circle cx="${x}" cy="${y}" r="${s}" fill="${n % 2 ? '#F0C85E' : '#E4B448'}"/>`)
    .join('');
  return {
    ...drawn,
    back: mirrored(curls) + drawn.back,
    face: `${drawn.face}${line('M-118 584C-60 636 60 636 118 584', '#D8283E', 13)}`,
    tuft: repeat(
      7,
      (n) =>
        `<circle cx="${-84 + n * 28}" cy="${310 - Math.sin((n / 6) * 3.14) * 44}" r="36" fill="${n % 2 ? '#F0C85E' : '#E4B448'}"/>`,
    ),
  };
};

export const BEINGS = [...MAMMALS, ...BIRDS, ...Object.keys(HEADS)];

/** A beard under a muzzle, or a moustache on it. */
function whiskered({ beard, beardColor, hair }) {
  const c = beardColor ?? (brightness(hair) < 0.8 ? '#F1EDE8' : darker(hair, 0.4));
  const moustache = mirrored(path('M2 548C40 530 84 546 116 586C80 592 30 590 2 568Z', c));
  if (beard === 'moustache' || beard === 'stubble') return moustache;
  const low = beard === 'long' ? 760 : 690;
  return `${path(`M-96 566C-92 640 -50 ${low - 16} 0 ${low}C50 ${low - 16} 92 640 96 566C50 606 -50 606 -96 566Z`, c)}${line(`M-60 610C-50 650 -34 ${low - 40} -16 ${low - 20}M-20 620V${low - 16}M20 620V${low - 16}M60 610C50 650 34 ${low - 40} 16 ${low - 20}`, darker(c, 0.3), 4, 'opacity=".5"')}`;
}

const mohawk = (c) =>
  [-50, -26, 0, 26, 50]
    .map((turn, n) =>
      path(
        'M-30 20C-34 -60 -14 -120 0 -150C14 -120 34 -60 30 20Z',
        n % 2 ? lighter(c, 0.16) : c,
        `transform="translate(${turn * 0.9} ${292 + Math.abs(turn) * 0.3}) rotate(${turn * 0.8})"`,
      ),
    )
    .join('');

const GLUM = ['sad', 'angry', 'stern'];
/** Only a strong feeling gives an animal brows. */
const BROWS = {
  angry: 'M10 428C34 398 66 388 102 388C84 400 50 414 18 444Z',
  stern: 'M12 420C38 402 70 396 100 400C80 408 48 416 18 434Z',
  sad: 'M16 394C44 396 78 410 104 432C76 424 44 412 18 410Z',
  surprised: 'M16 396C36 372 78 372 98 396C76 384 40 384 16 396Z',
};

/** The head of one, with its eyes as they are at this moment. */
export function being(look, r, moment) {
  const drawn = MAMMALS.includes(look.kind)
    ? mammal(look, r)
    : BIRDS.includes(look.kind)
      ? bird(look)
      : HEADS[look.kind](look, r);
  const { apart = 1, raised = 0 } = drawn;
  const brow = BROWS[look.smile];
  /** The corners of a mouth sink in a bad mood. */
  const inMood = (svg = '') =>
    svg.replace(/<g data-mouth="(\d+)">/g, (_, y) =>
      GLUM.includes(look.smile) ? `<g transform="translate(0 ${2 * y}) scale(1 -1)">` : '<g>',
    );
  return {
    ...drawn,
    face: inMood(drawn.face),
    tuft: `${inMood(drawn.tuft)}${look.beard ? whiskered(look) : ''}${look.crest ? mohawk(look.crest) : ''}`,
    eyes: drawn.eyes
      ? `<g transform="translate(0 ${-raised}) scale(${apart} 1)">${eyes({ ...look, man: false, ...drawn.eyes }, drawn.skin, moment)}${brow ? mirrored(path(brow, darker(drawn.skin, brightness(drawn.skin) < 0.3 ? 0 : 0.66), brightness(drawn.skin) < 0.3 ? 'stroke="#8A8490" stroke-width="4"' : '')) : ''}</g>`
      : '',
  };
}
