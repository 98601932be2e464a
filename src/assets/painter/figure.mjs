// Whoever is in the picture.
import { being } from './beings.mjs';
import { body, scarf } from './clothes.mjs';
import { bare } from './coats.mjs';
import { measure } from './cut.mjs';
import { extrasIn, hold, holdAlso } from './extras.mjs';
import { beard, brows, eyes, headShape, mouth, nose, wrinkles } from './face.mjs';
import { hair } from './hair.mjs';
import { marked, tattoo } from './marks.mjs';
import { moreArms } from './myths.mjs';
import { darker, dice, lighter, line, mirrored, mix, path, repeat, rest } from './pen.mjs';
import { PAWED } from './creatures.mjs';
import { companion, isLarge } from './pets.mjs';
import { raisedArms } from './poses.mjs';
import { holding } from './things.mjs';
import { earrings, glasses, HATS } from './worn.mjs';

export const SKINS = {
  fair: '#FCE0D0',
  light: '#F7D2B8',
  warm: '#EFBF9B',
  olive: '#DFAA82',
  tan: '#CB9066',
  brown: '#A8704A',
  deep: '#835136',
  dark: '#633B28',
  // Of those who are not quite human.
  pale: '#EFE6EC',
  green: '#9CC48A',
  blue: '#A4C4E8',
  red: '#D88A7E',
  ghost: '#DDE8F6',
};

/** Nobody sees their skin. */
const GLOVES = { spacesuit: '#DDE0E8', armour: '#8E9AB4', santa: '#F8F5F2', clown: '#FFFFFF' };
/** Animals that can hold something. */
const PAWS =
  `${PAWED} cat calico dog fox wolf bear panda tiger lion leopard rabbit raccoon otter squirrel mouse monkey koala hedgehog frog robot alien crocodile dinosaur dragon`.split(
    ' ',
  );

const SEEN_ON_FUR = ['scar', 'flour', 'soot', 'paint', 'bandage', 'tears', 'blush', 'glitter'];

/** Their eyes stand out above the head. */
const ON_FROG = { any: 'translate(0 -58)', crown: 'translate(0 10)', tiara: 'translate(0 -8)' };
const HAT_PLACES = {
  snail: { any: 'translate(0 330) scale(.42) translate(0 -330)' },
  frog: ON_FROG,
  toad: ON_FROG,
};

const feather = (n, light = '#FFFFFF', dim = '#EFEAF6') =>
  `<g transform="translate(${96 + n * 10} ${640 + n * 6}) rotate(${-74 + n * 17})"><path d="M0 0C40 -34 170 -40 ${270 - n * 12} -6C170 26 50 28 0 0Z" fill="${n % 2 ? light : dim}"/><path d="M8 0C90 -8 170 -10 ${250 - n * 12} -6" fill="none" stroke="#C9C2DA" stroke-width="3" opacity=".7"/></g>`;
/** Nine of them, as some foxes have. */
const tails = (c) =>
  repeat(9, (n) => {
    const turn = (n - 4) * 21;
    return `<g transform="translate(0 900) rotate(${turn})">${path('M-30 0C-90 -200 -80 -420 -6 -560C84 -430 94 -200 30 0Z', n % 2 ? c : lighter(c, 0.12))}${path('M-42 -420C-34 -480 -20 -530 -6 -560C16 -520 40 -470 46 -420C20 -400 6 -430 -4 -400C-14 -430 -30 -400 -42 -420Z', '#FFF8EE')}${line('M-10 -60C-30 -180 -30 -300 -8 -400', darker(c, 0.3), 5, 'opacity=".3"')}</g>`;
  });
/** Of a mermaid, behind her shoulder. */
const fishtail = (c) =>
  `${path('M60 1130C170 1130 300 1040 310 880C316 800 300 740 292 690L332 686C356 760 380 900 340 1010C320 1070 290 1110 260 1130Z', c)}${path('M312 700C240 690 196 620 190 520C240 540 290 580 314 632C336 574 376 532 420 506C424 610 392 684 312 700Z', lighter(c, 0.2))}
  ${line('M306 680C270 650 230 600 206 548M318 680C344 640 380 590 408 536M312 676V640', darker(c, 0.3), 5, 'opacity=".5"')}${repeat(9, (n) => line(`M${302 + Math.sin(n / 3) * 12} ${730 + n * 36}q16 20 32 0M${318 + Math.sin(n / 3) * 14} ${748 + n * 36}q14 18 28 0`, darker(c, 0.4), 4, 'opacity=".5"'))}`;
const WINGS = {
  angel: (_, c) => mirrored(repeat(8, (n) => (c ? feather(7 - n, lighter(c, 0.2), c) : feather(7 - n)))),
  raven: () => mirrored(repeat(8, (n) => feather(7 - n, '#3E3846', '#2A2630'))),
  fairy: (c) =>
    mirrored(
      `<g opacity=".72">${path('M60 680C90 520 240 420 320 470C350 560 230 690 70 720Z', lighter(c, 0.5))}${path('M60 720C160 720 290 780 280 870C210 930 90 840 56 760Z', lighter(c, 0.35))}${line('M66 700C150 620 230 540 300 490M66 716C160 660 240 610 310 540M64 740C140 770 210 810 262 860', '#FFFFFF', 3, 'opacity=".8"')}</g>`,
    ),
  bat: (c) =>
    mirrored(
      path(
        'M70 690C120 540 220 460 340 450C320 500 330 540 350 590C300 580 270 600 262 650C220 620 180 640 170 700C140 680 100 690 70 720Z',
        darker(c, 0.5),
      ) +
        line(
          'M80 690C160 590 240 500 336 454M80 694C180 620 270 590 346 590M84 700C160 660 220 650 260 650',
          '#FFFFFF',
          3,
          'opacity=".16"',
        ),
    ),
};

/** Hair that stands up in all directions. */
const tufts = (c) =>
  repeat(13, (n) => {
    const a = Math.PI * (1.1 + n * 0.0667);
    const lean = [-26, 18, 34, -12, 22, -34, 8][n % 7];
    return path(
      `M-17 16C-16 -14 -4 -${30 + (n % 3) * 10} ${lean * 0.5} -${52 + (n % 4) * 9}C${8 + lean * 0.2} -30 17 -10 17 16Z`,
      n % 2 ? c : lighter(c, 0.1),
      `transform="translate(${(Math.cos(a) * 112).toFixed(0)} ${(346 + Math.sin(a) * 146).toFixed(0)}) rotate(${((a * 180) / Math.PI + 90 + lean * 0.6).toFixed(0)})"`,
    );
  });

const EARS = {
  large: (skin) =>
    `<g transform="translate(104 472) scale(1.75 1.5) translate(-104 -472)">${EARS.people(skin)}</g>`,
  people: (skin) =>
    path('M104 440 C126 420 138 446 130 472 C124 496 110 502 102 492Z', darker(skin, 0.1)) +
    line('M113 448 C126 446 124 468 115 478', darker(skin, 0.4), 2.6, 'opacity=".5"'),
  pointed: (skin) =>
    path('M102 448C120 420 160 392 206 372C196 424 166 476 120 500L102 496Z', darker(skin, 0.06)) +
    path('M116 456C134 434 162 412 188 396C178 430 152 464 122 482Z', darker(skin, 0.4), 'opacity=".3"'),
};

export const wingsOf = ({ wings, wingColor, hatColor, color }) =>
  wings ? WINGS[wings](wingColor ?? hatColor ?? color, wingColor) : '';

/** `moment` is what the face does just now. */
export async function figure(look, now = {}) {
  const moment = { ...(look.gaze && { eyes: look.gaze }), ...now };
  const seed = Math.round(look.features[0] * 9999) + 1;
  const color = look.hair ?? '#2B2024';
  const turn = look.turn ?? 0;
  // A caricature has a larger head; more of it would make a child of an adult.
  const size = look.large
    ? ` translate(0 640) scale(${1 + look.large * 0.42}) translate(0 -${640 - look.large * 14})`
    : '';
  const tilted = (parts) => `<g transform="rotate(${look.tilt ?? 0} 0 640)${size}">${parts}</g>`;
  /** Everybody has their own distances and widths; what stands out further moves more when the head turns. */
  const own = (part, y, wider, lower, far, parts) => {
    const [by, down] = [
      1 + (look.features[part] - 0.5) * 2 * wider,
      (look.features[part + 3] - 0.5) * 2 * lower,
    ];
    return `<g transform="translate(${(turn * far).toFixed(1)} ${(y + down).toFixed(1)}) scale(${by.toFixed(3)} ${((1 + by) / 2).toFixed(3)}) translate(0 ${-y})">${parts}</g>`;
  };
  const palm = look.hasHands
    ? (GLOVES[look.wear] ?? (look.kind ? (PAWS.includes(look.kind) ? color : undefined) : SKINS[look.skin]))
    : undefined;
  const alsoHeld = look.also && holdAlso(look.has, look.also);
  const thing = (layer) => {
    const also = look.also ? holding({ has: look.also, hasColor: look.alsoColor }, layer, palm, true) : '';
    const first = holding(look, layer, palm, !!also);
    if (alsoHeld === 'other') return `${first}<g transform="scale(-1 1)">${also}</g>`;
    if (alsoHeld !== 'beside') return first + also;
    // What is in both arms makes room.
    const [large, small] = hold(look.has) === 'arms' ? [first, also] : [also, first];
    return `<g transform="translate(-80 108) scale(.88)">${large}</g><g transform="translate(56 70) scale(.92)">${small}</g>`;
  };
  const bareHat = look.hat && look.hat !== 'headphones' ? HATS[look.hat](look.hatColor ?? color) : '';
  // Over a headscarf it sits a little wider.
  const hat =
    bareHat && look.cover
      ? `<g transform="translate(0 340) scale(1.2) translate(0 -334)">${bareHat}</g>`
      : bareHat;
  // A crown sits between a frog's eyes, and a hat on top of them.
  const hatPlace = HAT_PLACES[look.kind]?.[look.hat] ?? HAT_PLACES[look.kind]?.any;
  const placedHat = hatPlace ? `<g transform="${hatPlace}">${hat}</g>` : hat;
  const wings = wingsOf(look);
  const arms = look.arms
    ? moreArms(look.arms, look.wear ? (look.color ?? color) : color, look.kind ? color : SKINS[look.skin])
    : '';
  const beside = look.pet ? companion(look.pet, color) : '';
  if (beside) await rest();
  const [pet, large] = isLarge(look.pet) ? ['', beside] : [beside, ''];
  const more = (layer) => extrasIn(layer, look.extras, measure(look).s);
  const after = `${more('front')}${look.scarf ? scarf(look.scarf) : ''}${look.hat === 'headphones' ? HATS.headphones(look.hatColor) : ''}<g transform="translate(0 ${-(look.held ?? 0)})">${more('before')}${thing('front')}${look.has && pet ? `<g transform="scale(-1 1)">${pet}</g>` : pet}</g>`;
  const shade = (skin) => `<linearGradient id="faceShade" x1=".1" x2="1" y1=".3" y2=".6">
    <stop stop-color="${lighter(skin, 0.6)}" stop-opacity=".5"/><stop offset=".4" stop-color="${skin}" stop-opacity="0"/>
    <stop offset="1" stop-color="${darker(skin, 0.5)}" stop-opacity=".42"/></linearGradient>`;

  if (look.kind) {
    const onFur = (look.marks ?? []).filter((mark) => SEEN_ON_FUR.includes(mark));
    const drawn = being({ iris: '#D99A2B', ...look }, dice(seed), moment);
    await rest();
    // One sees that an animal is fat by its breadth.
    const widen = (parts, by) => (look.girth > 0 ? `<g transform="scale(${by} 1)">${parts}</g>` : parts);
    const dressed = widen(look.wear ? body(look, drawn.skin) : bare(drawn.body, color, dice(seed)), 1.24);
    const grownWings = !look.wear && drawn.wings ? WINGS[drawn.wings](color) : '';
    return `<defs><clipPath id="head"><path d="${drawn.head}"/></clipPath>${shade(drawn.skin)}</defs>
      ${more('behind')}${large}${wings}${arms}${grownWings}${thing('behind')}${look.wear ? '' : (drawn.arms ?? '')}${tilted(drawn.back)}${dressed}${look.wear ? more('body') : ''}
      ${widen(
        tilted(`${path(drawn.head, drawn.skin)}${path(drawn.head, 'url(#faceShade)')}<g clip-path="url(#head)">${drawn.face}</g>
        ${own(2, 450, 0.04, 3, 7, drawn.eyes)}${marked(onFur, color, dice(seed))}${drawn.tuft}${glasses(look.glasses, look.frame)}${more('face')}${placedHat}`),
        1.14,
      )}${after}`;
  }

  const skin = SKINS[look.skin];
  const r = dice(seed);
  const grown = hair({ ...look, hair: color }, r);
  // Each half has a colour of its own.
  const other = look.hair2 ? hair({ ...look, hair: look.hair2 }, dice(seed)) : undefined;
  const half = (part) =>
    other
      ? `<clipPath id="halved"><path d="M0 -300H700V1200H0Z"/></clipPath><g clip-path="url(#halved)">${other[part]}</g>`
      : '';
  await rest();
  // One sees the neck on which somebody has a tattoo.
  const isOpen = look.marks?.includes('tattoo') && ['coat', 'trench'].includes(look.wear);
  const dressed = body(isOpen ? { ...look, second: skin } : look, skin);
  await rest();
  const head = headShape({ round: look.features[6], ...look });
  const isDark = ['deep', 'dark', 'brown'].includes(look.skin);
  const hasEars = !look.cover || look.cover === 'shawl';
  const blush = (look.man ? 0.14 : 0.24) * (isDark ? 0.6 : 1) * (look.blush ?? 1);
  const marks = [...(look.freckles ? ['freckles'] : []), ...(look.marks ?? [])];
  const drawn = `
    <defs><clipPath id="head"><path d="${head}"/></clipPath>${shade(skin)}</defs>
    ${look.tails ? tails(look.tails) : ''}${look.fishtail ? fishtail(look.fishtail) : ''}${more('behind')}${large}${wings}${arms}${raisedArms(look, measure(look).s, skin, look.isBeside)}${tilted((look.messy ? tufts(color) : '') + grown.back + half('back'))}${thing('behind')}${dressed}${more('body')}${marks.includes('tattoo') ? tattoo(skin) : ''}
    ${tilted(`${hasEars ? mirrored(EARS[look.ears ?? 'people'](skin)) : ''}${path(head, skin)}${path(head, 'url(#faceShade)')}
      <g clip-path="url(#head)"><g filter="url(#soft)">
        <path d="${grown.shadow}" transform="translate(4 20)" fill="${darker(skin, 0.6)}" opacity=".34"/>
        ${mirrored(`<ellipse cx="54" cy="436" rx="40" ry="20" fill="${darker(skin, 0.5)}" opacity=".13"/>`)}
        ${mirrored(`<ellipse cx="70" cy="500" rx="30" ry="18" fill="#EE5A55" opacity="${blush}"/>`)}
        ${path('M118 430C106 480 86 520 44 552C74 560 90 590 70 620L140 620V430Z', darker(skin, 0.55), 'opacity=".3"')}
        ${path('M-118 440C-106 486 -88 520 -54 546C-76 560 -86 590 -70 620L-140 620V440Z', darker(skin, 0.5), 'opacity=".16"')}
        ${look.man && !look.beard ? path('M-104 500C-70 528 -40 530 0 528C40 530 70 528 104 500L104 640H-104Z', mix(skin, '#3C3A4A', 0.5), 'opacity=".16"') : ''}
        <ellipse cx="-8" cy="330" rx="60" ry="34" fill="${lighter(skin, 0.7)}" opacity=".3"/></g></g>
      ${look.full === 1 ? line('M-46 584C-24 599 24 599 46 584', darker(skin, 0.4), 3.4, 'opacity=".5"') : ''}${look.age ? wrinkles(look.age + (look.lived ?? 0), skin) : ''}${own(0, 505, 0.1, 0, 7, marked(marks, skin, r))}${own(0, 505, 0.1, 0, 13, nose(look, skin))}${own(1, 552, 0, 3, 8, beard({ ...look, hair: color }, r))}
      ${own(1, 552, 0.1, 3, 9, mouth({ ...look, smile: moment.mouth ?? look.smile }, skin) + (look.fangs ? mirrored(path('M12 554L16 566L21 554Z', '#FFFFFF')) : ''))}
      ${own(2, 450, 0.05, 3, 7, eyes(look, skin, moment) + brows({ ...look, hair: look.browColor ?? color }, skin, moment))}
      ${grown.front}${half('front')}${look.earrings ? (look.bigEarrings ? `<g transform="translate(0 522) scale(1.02 2.1) translate(0 -496)">${earrings.hoop(look.metal ?? '#E8B64C')}</g>` : earrings[look.earrings](look.metal ?? '#E8B64C')) : ''}
      ${own(2, 450, 0, 0, 7, glasses(look.glasses, look.frame, look.bigGlasses))}${more('face')}${hat}`)}${after}`;
  return look.skin === 'ghost' ? `<g mask="url(#fading)" opacity=".86">${drawn}</g>` : drawn;
}
