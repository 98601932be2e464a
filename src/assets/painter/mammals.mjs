// The heads of furry animals. Each is an outline, ears, what is light or dark in the face, and what only this one has.
import { fur, ringed, spots } from './coats.mjs';
import { CATS, DOGS } from './breeds.mjs';
import { BEASTS } from './beasts.mjs';
import { EARS, HEADS, horn, MUZZLE, noseTip, softMuzzle } from './muzzles.mjs';
import { brightness, darker, lighter, line, mirrored, mix, path, repeat } from './pen.mjs';

const whiskers = (c) =>
  mirrored(
    line(
      'M46 532C90 520 130 518 176 506M48 542C94 540 134 544 178 546M46 552C88 560 124 572 160 590',
      brightness(c) > 0.85 ? '#8E8490' : '#FFFFFF',
      2.2,
      'opacity=".7"',
    ),
  );
const OPEN =
  path('M-44 562C-20 574 20 574 44 562C38 600 18 612 0 612C-18 612 -38 600 -44 562Z', '#5E2430') +
  path('M-22 592C-14 580 14 580 22 592C14 610 -14 610 -22 592Z', '#E8808C');
/** What a feeling makes of a muzzle. */
const MOUTHS = {
  open: OPEN,
  singing: OPEN,
  surprised: '<ellipse cy="582" rx="15" ry="18" fill="#5E2430"/>',
  sad: 'M0 545V564M-36 586C-20 562 20 562 36 586',
  angry: 'M0 545V562M-42 584C-24 560 24 560 42 584',
  stern: 'M0 545V566M-38 574C-20 564 20 564 38 574',
};
const muzzleLine = (c, smile) => {
  const d = MOUTHS[smile] ?? 'M0 545V560C-4 578 -26 582 -40 570M0 560C4 578 26 582 40 570';
  return d.startsWith('<') ? line('M0 545V564', darker(c, 0.7), 4) + d : line(d, darker(c, 0.7), 4);
};

const ANIMALS = {
  fox: {
    ear: 'pointed',
    inner: '#3A2630',
    pale: '#FFF6EA',
    head: 'pointed',
    mask: 'M0 604C34 602 70 584 104 540C132 512 150 492 172 470C140 464 104 476 82 488C54 492 26 476 0 492C-26 476 -54 492 -82 488C-104 476 -140 464 -172 470C-150 492 -132 512 -104 540C-70 584 -34 602 0 604Z',
  },
  wolf: {
    ear: 'pointed',
    inner: '#4A4250',
    pale: '#F4F1EE',
    head: 'pointed',
    mask: 'M0 604C34 602 70 584 104 540C132 512 150 492 172 470C130 470 110 440 84 424C60 410 24 420 16 470C10 500 -10 500 -16 470C-24 420 -60 410 -84 424C-110 440 -130 470 -172 470C-150 492 -132 512 -104 540C-70 584 -34 602 0 604Z',
  },
  dog: {
    ear: 'hanging',
    pale: '#FFF6EA',
    tongue: true,
    mask: 'M0 602C70 600 112 556 110 520C90 490 50 476 22 470C14 420 14 330 12 264H-12C-14 330 -14 420 -22 470C-50 476 -90 490 -110 520C-112 556 -70 600 0 602Z',
  },
  cat: {
    ear: 'small',
    inner: '#F0B4B0',
    pale: '#FFF8F0',
    whiskers: true,
    slit: true,
    small: true,
    mask: MUZZLE,
    bands: 5,
  },
  tiger: {
    ear: 'round',
    inner: '#FFF1DC',
    pale: '#FFF8EC',
    whiskers: true,
    body: 'stout',
    mask: 'M0 602C80 600 126 540 130 480C96 470 60 486 40 500C20 490 -20 490 -40 500C-60 486 -96 470 -130 480C-126 540 -80 600 0 602Z',
    bands: 9,
    marks: (c) =>
      mirrored(
        line(
          repeat(
            7,
            (n) => `M250 ${650 + n * 66}C200 ${660 + n * 66} 150 ${690 + n * 62} 118 ${676 + n * 66}`,
          ),
          mix(c, '#1E1014', 0.8),
          17,
          'opacity=".8"',
        ),
      ),
  },
  leopard: {
    ear: 'round',
    inner: '#FFF1DC',
    pale: '#FFF8EC',
    whiskers: true,
    mask: 'M0 602C80 600 120 546 118 500C90 484 60 490 40 502C20 492 -20 492 -40 502C-60 490 -90 484 -118 500C-120 546 -80 600 0 602Z',
    ringed: true,
  },
  lion: {
    ear: 'round',
    inner: '#C98A4E',
    pale: '#FFEFD2',
    whiskers: true,
    mane: true,
    body: 'stout',
    mask: MUZZLE,
  },
  rabbit: {
    ear: 'long',
    inner: '#F6BEC4',
    pale: '#FFFFFF',
    whiskers: true,
    nose: '#E98A98',
    small: true,
    mask: MUZZLE,
    teeth: true,
  },
  bear: {
    ear: 'round',
    inner: '#6E4A38',
    pale: '#E9CBA4',
    body: 'stout',
    plain: true,
    mask: 'M0 592C60 590 88 556 80 520C60 490 24 484 0 484C-24 484 -60 490 -80 520C-88 556 -60 590 0 592Z',
  },
  panda: {
    ear: 'round',
    inner: '#1E1A24',
    dark: '#241F2A',
    pale: '#FFFFFF',
    body: 'stout',
    eyespots: true,
    marks: () => path('M-260 640C-120 700 120 700 260 640V840C120 780 -120 780 -260 840Z', '#241F2A'),
    mask: 'M0 592C50 590 70 560 64 530C50 504 24 496 0 496C-24 496 -50 504 -64 530C-70 560 -50 590 0 592Z',
  },
  raccoon: {
    ear: 'small',
    inner: '#E8E4E0',
    pale: '#F4F0EA',
    whiskers: true,
    head: 'pointed',
    mask: 'M0 604C60 602 96 560 92 524C60 496 24 500 0 508C-24 500 -60 496 -92 524C-96 560 -60 602 0 604Z',
    over: (c) =>
      mirrored(
        path('M8 430C40 396 110 400 160 456C130 496 70 500 26 480C12 470 6 450 8 430Z', '#2E2830') +
          path('M20 402C60 374 120 386 150 420C110 402 60 404 24 416Z', '#F4F0EA'),
      ) + path('M-10 264C-6 340 -6 420 0 500C6 420 6 340 10 264Z', darker(c, 0.5), 'opacity=".6"'),
  },
  otter: {
    ear: 'tiny',
    inner: '#4A3428',
    pale: '#EBD9BE',
    whiskers: true,
    plain: true,
    mask: 'M0 602C80 600 112 550 104 508C70 478 28 480 0 490C-28 480 -70 478 -104 508C-112 550 -80 600 0 602Z',
  },
  mouse: {
    ear: 'huge',
    inner: '#F2B8B8',
    pale: '#FBF4F0',
    whiskers: true,
    nose: '#E98A98',
    small: true,
    head: 'pointed',
    mask: 'M0 604C40 602 66 566 60 534C40 512 20 508 0 514C-20 508 -40 512 -60 534C-66 566 -40 602 0 604Z',
  },
  squirrel: {
    ear: 'upright',
    inner: '#F4D8B8',
    pale: '#FFF4E2',
    whiskers: true,
    small: true,
    teeth: true,
    mask: MUZZLE,
    behind: (c) =>
      path(
        'M150 1000C330 980 390 760 330 600C290 500 190 500 190 590C250 600 260 680 220 760C190 830 150 880 150 1000Z',
        darker(c, 0.1),
      ) +
      path(
        'M190 940C300 900 340 740 300 630C280 580 230 570 214 600C270 640 274 720 240 800C220 850 196 890 190 940Z',
        lighter(c, 0.3),
        'opacity=".6"',
      ),
  },
  hedgehog: {
    ear: 'tiny',
    inner: '#E8B8A0',
    pale: '#F6E4C8',
    head: 'pointed',
    small: true,
    mask: 'M0 604C60 596 130 530 150 470C130 400 70 372 0 372C-70 372 -130 400 -150 470C-130 530 -60 596 0 604Z',
    behind: (c) =>
      repeat(46, (n) => {
        const a = Math.PI * (0.9 + (n / 45) * 1.2);
        const far = n % 2 ? 250 : 214;
        return path(
          'M-11 0L0 -96L11 0Z',
          n % 3 ? darker(c, 0.24) : lighter(c, 0.4),
          `transform="translate(${(Math.cos(a) * (far - 90)).toFixed(0)} ${(430 + Math.sin(a) * (far - 90)).toFixed(0)}) rotate(${((a * 180) / Math.PI + 90).toFixed(0)})"`,
        );
      }),
  },
  koala: {
    ear: 'huge',
    inner: '#F4F0F0',
    pale: '#F0ECEC',
    plain: true,
    mask: 'M0 602C50 600 76 570 72 544C48 530 24 526 0 528C-24 526 -48 530 -72 544C-76 570 -50 600 0 602Z',
    noseless: true,
    over: () =>
      `<ellipse cy="508" rx="34" ry="50" fill="#2E2830"/><ellipse cx="-10" cy="482" rx="10" ry="15" fill="#fff" opacity=".3"/>`,
  },
  monkey: {
    ear: 'aside',
    inner: '#F0C8A0',
    pale: '#F2CFA8',
    plain: true,
    noseless: true,
    mask: 'M0 602C90 600 124 540 120 486C136 420 90 366 40 380C20 386 10 396 0 404C-10 396 -20 386 -40 380C-90 366 -136 420 -120 486C-124 540 -90 600 0 602Z',
    over: () => mirrored('<ellipse cx="11" cy="516" rx="5" ry="7" fill="#7A4A38"/>'),
  },
  pig: {
    ear: 'hanging',
    pale: '#FFE4E0',
    plain: true,
    body: 'stout',
    noseless: true,
    mask: 'M0 602C60 600 92 568 92 540H-92C-92 568 -60 600 0 602Z',
    over: (c) =>
      `<ellipse cy="522" rx="62" ry="44" fill="${darker(c, 0.12)}"/><ellipse cy="518" rx="56" ry="38" fill="${lighter(c, 0.2)}"/>${mirrored(`<ellipse cx="20" cy="520" rx="10" ry="16" fill="${darker(c, 0.56)}"/>`)}`,
  },
  cow: {
    ear: 'aside',
    inner: '#F2C4B8',
    pale: '#F6D6CC',
    head: 'long',
    body: 'stout',
    plain: true,
    soft: true,
    over: (c) => path('M-30 252C-40 340 -20 420 0 470C20 420 40 340 30 252Z', lighter(c, 0.8)),
    behind: () =>
      horn(
        'M70 292C90 240 130 210 180 214C196 170 190 130 170 110C240 130 250 230 190 282C150 310 100 320 70 292Z',
      ),
    marks: (c) =>
      `<ellipse cx="-150" cy="860" rx="96" ry="120" fill="${lighter(c, 0.85)}"/><ellipse cx="180" cy="980" rx="80" ry="110" fill="${lighter(c, 0.85)}"/>`,
  },
  sheep: {
    ear: 'aside',
    inner: '#F2C4B8',
    pale: '#F2E4DA',
    head: 'long',
    body: 'stout',
    plain: true,
    soft: true,
    face: '#E9DACB',
    woolly: true,
  },
  camel: {
    ear: 'tiny',
    inner: '#E8C4A0',
    pale: '#EBCFA4',
    head: 'long',
    plain: true,
    soft: true,
    behind: (c) =>
      mirrored(path('M110 1130C130 900 150 700 216 690C290 700 320 900 330 1130Z', darker(c, 0.12))),
    front: (c) =>
      path('M-46 262C-56 220 -24 196 0 204C24 196 56 220 46 262C24 284 -24 284 -46 262Z', darker(c, 0.26)),
  },
  llama: {
    ear: 'upright',
    inner: '#F2D4C4',
    pale: '#F6EBDD',
    head: 'long',
    plain: true,
    soft: true,
    woolly: true,
  },
  goat: {
    ear: 'aside',
    inner: '#F2C4B8',
    pale: '#F4E8DC',
    head: 'long',
    plain: true,
    soft: true,
    behind: () => horn('M40 268C46 190 80 110 160 80C130 140 120 210 100 286Z', '#B8A488'),
    front: (c) =>
      path('M-34 606C-20 690 -6 720 0 740C6 720 20 690 34 606C14 616 -14 616 -34 606Z', lighter(c, 0.4)),
  },
  deer: {
    ear: 'aside',
    inner: '#F4DCC8',
    pale: '#F8E8D4',
    head: 'long',
    soft: true,
    plain: true,
    behind: () =>
      mirrored(
        line(
          'M46 268C60 200 110 180 122 110C126 70 110 40 100 20M112 150C150 130 170 100 172 60M74 220C50 180 44 150 50 110M120 108C146 90 150 70 148 46',
          '#8A6444',
          17,
        ) + line('M46 268C60 200 110 180 122 110C126 70 110 40 100 20', '#B89068', 6, 'opacity=".7"'),
      ),
    dappled: true,
  },
  horse: {
    ear: 'upright',
    inner: '#E8C4B0',
    pale: '#D8B8A4',
    head: 'long',
    body: 'stout',
    plain: true,
    soft: true,
    crest: true,
  },
  unicorn: {
    ear: 'upright',
    inner: '#F4CFD8',
    pale: '#F6DEE4',
    head: 'long',
    body: 'stout',
    plain: true,
    soft: true,
    crest: '#E8A0C8',
    front: () =>
      path('M-17 300L0 96L17 300C8 308 -8 308 -17 300Z', '#F4D07A') +
      line('M-14 270L15 252M-12 226L12 210M-9 184L9 170M-6 146L6 136', '#C9963E', 4, 'opacity=".7"'),
  },
  elephant: {
    ear: 'sails',
    inner: '#D8B4B0',
    pale: '#C4C8D0',
    head: 'wide',
    body: 'stout',
    plain: true,
    noseless: true,
    front: (c) =>
      horn('M64 560C70 640 110 690 160 700C130 650 116 600 108 548Z', '#FBF4E4') +
      path(
        'M-56 470C-50 600 -50 720 -70 820C-80 880 -20 920 30 890C50 870 40 840 14 850C-10 858 -14 830 -4 790C20 700 44 590 56 470C30 440 -30 440 -56 470Z',
        c,
        `stroke="${darker(c, 0.3)}" stroke-width="3"`,
      ) +
      line(
        'M-50 560C-20 574 20 574 48 560M-50 620C-24 634 14 634 38 620M-54 680C-30 694 4 694 26 680M-62 740C-40 752 -10 752 10 742',
        darker(c, 0.4),
        4,
        'opacity=".5"',
      ),
  },
};

ANIMALS.calico = {
  ...ANIMALS.cat,
  bands: undefined,
  over: () =>
    path('M8 262C84 258 142 312 144 404C140 450 70 440 36 400C12 370 4 310 8 262Z', '#E0903E') +
    path('M-40 268C-100 284 -142 330 -144 404C-146 440 -96 430 -76 396C-56 360 -40 320 -40 268Z', '#3A3238'),
  marks: () =>
    '<ellipse cx="-150" cy="800" rx="70" ry="110" fill="#E0903E"/><ellipse cx="170" cy="860" rx="76" ry="130" fill="#3A3238"/>',
};

Object.assign(ANIMALS, DOGS, BEASTS);
for (const [name, own] of Object.entries(CATS)) ANIMALS[name] = { ...ANIMALS.cat, ...own };
for (const kind of Object.values(ANIMALS)) if (kind.of) Object.assign(kind, { ...ANIMALS[kind.of], ...kind });

export const MAMMALS = Object.keys(ANIMALS);

/** Hair on the forehead and down one side of the neck. */
const crestOf = (c) => ({
  back: path('M-30 240C-120 260 -190 380 -200 520C-206 640 -190 740 -150 820C-160 660 -130 520 -90 420Z', c),
  front: `${path('M-50 252C-30 220 30 220 50 252C44 330 20 390 -8 430C-20 380 -44 320 -50 252Z', c)}${line('M-30 256C-24 310 -16 360 -8 410M0 246C4 300 4 350 -2 400M28 254C26 306 16 350 4 390', lighter(c, 0.4), 4, 'opacity=".5"')}`,
});

export function mammal(look, r) {
  const kind = ANIMALS[look.kind];
  const { ear, inner, dark, head = 'round', mask, bands, mane, soft, woolly, nose = '#2B1A22' } = kind;
  const c = look.hair;
  // "A black cat" is black all over.
  const isPlain = look.plain && brightness(c) < 0.3 && ['cat', 'dog', 'mutt', 'rabbit'].includes(look.kind);
  const pale = isPlain ? lighter(c, 0.2) : kind.pale;
  const skin = kind.face ?? c;
  const ink = darker(c, 0.6);
  const crest = kind.crest && crestOf(kind.crest === true ? darker(c, 0.5) : kind.crest);
  const wool = (spots) =>
    spots
      .map(([x, y, s]) => `<circle cx="${x}" cy="${y}" r="${s}" fill="${s % 2 ? c : lighter(c, 0.4)}"/>`)
      .join('');
  const striped =
    bands && brightness(c) > 0.3 && (brightness(c) < 0.9 || kind.body)
      ? mirrored(
          repeat(Math.ceil(bands / 2), (n) =>
            path(
              `M${148 - n * 4} ${396 + n * 42}C${110 - n * 4} ${400 + n * 40} ${96 - n * 3} ${410 + n * 36} ${84 - n * 3} ${404 + n * 38}C${100 - n * 3} ${420 + n * 38} ${120 - n * 4} ${420 + n * 42} ${146 - n * 4} ${418 + n * 42}Z`,
              ink,
              'opacity=".6"',
            ),
          ) +
            path(
              'M14 276C20 310 22 340 16 366C8 340 6 310 6 276ZM40 282C50 312 52 334 46 352C36 334 30 310 28 282Z',
              ink,
              'opacity=".6"',
            ),
        )
      : '';
  const maned = mane
    ? repeat(30, (n) => {
        const a = (n / 30) * Math.PI * 2;
        return path(
          'M-46 0C-30 -90 30 -90 46 0C30 34 -30 34 -46 0Z',
          n % 2 ? darker(c, 0.36) : mix(c, '#8A3E1E', 0.5),
          `transform="translate(${(Math.cos(a) * 132).toFixed(0)} ${(420 + Math.sin(a) * 150).toFixed(0)}) rotate(${((a * 180) / Math.PI + 90).toFixed(0)})"`,
        );
      })
    : '';
  const earColor = kind.earsOf?.(c) ?? dark ?? skin;
  const ears = ear ? mirrored(EARS[ear](earColor, inner)) : '';
  return {
    head: HEADS[head],
    skin,
    back: `${crest?.back ?? ''}${kind.behind?.(c) ?? ''}${maned}${kind.isHung ? '' : ears}`,
    face: `${mask ? path(mask, pale) : ''}${fur(skin, r, kind.isSmooth ? 20 : soft ? 60 : 150, [0, 430], 60, 150)}
      ${kind.eyespots ? mirrored(`<ellipse cx="54" cy="452" rx="36" ry="44" transform="rotate(24 54 452)" fill="#241F2A"/>`) : ''}
      ${kind.ringed ? spots(mix(c, '#1E1014', 0.8), r, 26, [-130, 130], [276, 420], 12, true) : ''}${striped}
      ${soft ? softMuzzle(pale, darker(skin, 0.66), look.smile) : ''}${kind.over?.(c, r) ?? ''}
      ${kind.tongue ? path('M-15 576C-17 606 17 606 15 576C6 582 -6 582 -15 576Z', '#E8808C') : ''}
      ${soft || kind.noseless ? '' : noseTip(nose, kind.small ? 16 : 24)}${soft || kind.hasMouth ? '' : muzzleLine(skin, look.smile)}
      ${kind.teeth ? '<path d="M-9 566H9V588H-9ZM0 566V588" fill="#FFFDF4" stroke="#C9BEB0" stroke-width="2"/>' : ''}${kind.whiskers ? whiskers(c) : ''}`,
    eyes: {
      slit: kind.slit,
      wide: 0.7,
      bare: true,
      isRound: kind.small && !kind.slit,
      // On the black around a panda's eyes.
      lash: kind.eyespots ? '#F4F0EA' : undefined,
      ...kind.eyes,
    },
    apart: kind.apart ?? (soft ? 1.24 : 1),
    raised: kind.raised,
    wings: kind.wings,
    arms: kind.beside?.(c),
    tuft:
      (woolly
        ? wool([
            [-96, 290, 46],
            [-52, 254, 51],
            [0, 240, 56],
            [52, 254, 51],
            [96, 290, 46],
            [-30, 290, 41],
            [30, 290, 41],
          ])
        : (crest?.front ?? (soft || kind.isSmooth ? '' : fur(c, r, 46, [0, 300], 0, 40, 40)))) +
      (kind.isHung ? ears : '') +
      (kind.front?.(c, r) ?? '') +
      (kind.also?.(c) ?? ''),
    body: {
      shape: look.girth > 0 ? 'stout' : kind.body,
      pale: kind.chest ?? (kind.plain ? lighter(c, 0.2) : pale),
      cover: kind.cover,
      breast: kind.breast,
      wing: kind.flipper?.(c),
      marks: kind.ringed
        ? () => ringed(c, r)
        : kind.dappled
          ? () => spots('#FFF4E2', r, 40, [-230, 230], [640, 1100], 13)
          : kind.marks,
    },
  };
}
