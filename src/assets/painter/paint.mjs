// A recipe as one SVG: the place, the weather behind, the person in its light, the weather before, the air over all.
import { figure, wingsOf } from './figure.mjs';
import { FILLS } from './fills.mjs';
import { HOURS, lamps, litBy, seenOutside, WEATHERS } from './light.mjs';
import { finish, veils } from './manners.mjs';
import { apart, darker, dice, line, mix, path, rest } from './pen.mjs';
import { isLarge } from './pets.mjs';
import { drawPlace, isInside, LIGHTS } from './places.mjs';
import { BETWEEN, holding } from './things.mjs';

/** Each shape of a picture: what of the drawing it shows, and how large the person is in it. */
const SHAPES = {
  '1:1': { view: [0, 96, 768, 768], near: 0.9, x: 384, y: 456, held: 56 },
  '9:16': { view: [96, 0, 576, 1024], near: 1.08, x: 384, y: 450 },
  '3:4': { view: [0, 0, 768, 1024], near: 1.14, x: 384, y: 458 },
  '16:9': { view: [0, 300, 768, 432], near: 0.62, x: 268, y: 520, held: 130 },
};
/** Two stand closer and are smaller: the scale, how high the faces are, and where each one stands. */
const PAIRS = {
  '1:1': { near: 0.74, y: 492, at: [524, 252] },
  '9:16': { near: 0.8, y: 542, at: [502, 264] },
  '3:4': { near: 0.84, y: 478, at: [530, 244] },
  '16:9': { near: 0.52, y: 530, at: [424, 238] },
};
/** What reaches far out of somebody would hide whoever stands behind. */
const isBroad = ({ tails, fishtail, arms, pet, extras = [] }) =>
  !!(tails || fishtail || arms || isLarge(pet)) || extras.some(({ name }) => name === 'wheelchair');
/** They are before or under both. */
const SHARED_SEATS = ['attable', 'inbed'];

export const PIXELS = { '1:1': [1024, 1024], '9:16': [1024, 1820], '3:4': [768, 1024], '16:9': [1280, 720] };

/** What would stand out of a wide picture: then the person stands lower in it. */
const TALL =
  'cloud afro updo bun knot ponytail topknot mohawk wizard crown toque cone eboshi panama turban tricorn bunny horns tophat sombrero gele feathers weldmask chullo'.split(
    ' ',
  );
const CLOUDED = ['rain', 'storm', 'snow', 'fog', 'clouds', 'gloom'];
/** Without sun, moon and stars. */
const clouded = ({ sky, shadow, dark }) => ({
  isClouded: true,
  sky: sky.map((color) => mix(color, mix('#C4CCD6', shadow, dark * 1.3), 0.55)),
});
/** Where nature turns white. */
const GREEN =
  'park garden meadow field vineyard forest bamboo lake mountains cabin graveyard parkBench riverbank barn orchard countryRoad villageChurch pavilion pagoda dolmen steppe windFarm golfCourse footballGoal camp teaField lotusPond'.split(
    ' ',
  );
/** Green becomes white, and the sky pale. */
const SNOWED =
  '<feColorMatrix color-interpolation-filters="sRGB" values=".35 .6 .1 0 .07 .1 .85 .1 0 .06 0 .6 .45 0 .11 0 0 0 1 0"/>';
/** Or turns to the colours of autumn. */
const REDDENED =
  '<feColorMatrix color-interpolation-filters="sRGB" values=".2 1.6 -.8 0 0 .3 .4 .3 0 0 .1 -.2 1.1 0 0 0 0 0 1 0"/>';

const ALL = 'x="-40" y="-40" width="850" height="1110"';

/** Whoever looks at them is in the picture too: we see the back of a head, and shoulders. */
const fromBehind = ({ shade }) => {
  const [hair, skin, cloth] = ['#3A2A2C', '#C99470', '#5E7A8E'].map((color) => mix(color, shade, 0.22));
  return `<g filter="url(#lit)">${path('M506 770C508 696 566 668 620 656C640 650 640 640 640 620H698C698 640 698 650 718 656C772 668 830 696 832 770Z', cloth)}
    ${path('M642 600H696C696 640 698 650 712 656C690 672 648 672 626 656C640 650 642 640 642 600Z', darker(skin, 0.14))}${line('M622 660C648 678 690 678 716 660', darker(cloth, 0.3), 7)}
    ${[603, 735].map((x) => `<ellipse cx="${x}" cy="562" rx="10" ry="17" fill="${skin}"/>`).join('')}
    ${path('M669 462C722 462 740 506 736 554C733 596 716 622 700 630C690 622 682 632 669 628C656 632 648 622 638 630C622 622 605 596 602 554C598 506 616 462 669 462Z', hair)}
    ${line('M664 476C634 490 618 530 622 590M668 474C656 510 650 560 654 616M674 474C690 510 694 560 688 614M680 476C712 496 722 540 716 592', darker(hair, 0.4), 4, 'opacity=".5"')}</g>`;
};

/** The second one a little behind, and each turned to the other: on the left it is a mirrored drawing. */
function standTogether({ person, partner: other }, who, { near, y, at, partner, isShared }) {
  const isSeated = person.extras?.some(({ name }) => SHARED_SEATS.includes(name));
  const far = isSeated ? near : near * 0.95;
  // A man is taller than a woman, most of the time.
  const taller = (Number(!!other.man) - Number(!!person.man)) * 24 * near;
  const place = (drawn, x, high, scale, side) =>
    `<g transform="translate(${x} ${(high - 450 * scale).toFixed(1)}) scale(${(scale * side).toFixed(3)} ${scale.toFixed(3)})">${drawn}</g>`;
  const second = (drawn) => place(drawn, at[1], y - taller - (isSeated ? 0 : 6), far, -1);
  const first = (drawn) => place(drawn, at[0], y, near, 1);
  const wings = second(wingsOf(other)) + first(wingsOf(person));
  const both = [second(partner), first(who)];
  /** Over both, or between them. */
  const share = (layer) =>
    isShared
      ? place(holding(person, layer), (at[0] + at[1]) / 2, y - (layer === 'front' ? 66 : -6), near * 1.08, 1)
      : '';
  return share('behind') + wings + (isBroad(person) ? both.reverse() : both).join('') + share('front');
}

/** Where the faces are, and how large things are beside them: what fills the air hides nobody. */
function room(shape, isPair) {
  const [left, top, width, height] = SHAPES[shape].view;
  const unit = shape === '16:9' ? 0.62 : 1;
  const { x, near } = SHAPES[shape];
  const faces = isPair
    ? PAIRS[shape].at.map((at) => [at, PAIRS[shape].y, 240 * PAIRS[shape].near])
    : [[x, SHAPES[shape].y, 210 * near]];
  return { left, top, right: left + width, low: top + height, unit, faces };
}

/** Everything that lies over the person, and over a photo in their place. */
function frame({ place, manner }, shape, hour, within) {
  const { view } = SHAPES[shape];
  const [width, height] = PIXELS[shape];
  const filter = finish(manner);
  const r = dice(place.seed + 3);
  const weather = WEATHERS[isInside(place.name) ? 'clear' : place.weather](r, hour);
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="${view.join(' ')}">
    <defs>
      ${filter}
      <filter id="soft" x="-60%" y="-60%" width="220%" height="220%"><feGaussianBlur stdDeviation="9"/></filter>
      <filter id="blend" x="-60%" y="-60%" width="220%" height="220%"><feGaussianBlur stdDeviation="2.4"/></filter>
      <filter id="drape" x="-20%" y="-20%" width="140%" height="140%"><feGaussianBlur stdDeviation="6"/></filter>
      <linearGradient id="away" x1="0" x2=".46" y1=".6" y2=".5"><stop stop-color="${hour.away}"/><stop offset="1" stop-color="#fff"/></linearGradient>
      <radialGradient id="lamp" cx=".86" cy=".3" r=".75"><stop stop-color="${hour.glow}" stop-opacity=".55"/><stop offset="1" stop-color="${hour.glow}" stop-opacity="0"/></radialGradient>
      <radialGradient id="edges" cx=".5" cy=".45" r=".75"><stop offset=".55" stop-color="${hour.shade}" stop-opacity="0"/><stop offset="1" stop-color="${hour.shade}" stop-opacity=".5"/></radialGradient>
    </defs>
    <g ${filter && 'filter="url(#finish)"'}>
      ${within(weather, r, view)}
      <rect ${ALL} fill="url(#away)" style="mix-blend-mode:multiply"/>
      <rect ${ALL} fill="url(#lamp)" style="mix-blend-mode:soft-light"/>
      ${weather.before}${veils(manner, r)}
      <rect ${ALL} fill="url(#edges)"/>
    </g>
  </svg>`;
}

/**
 * `moment` is what the face does just now: a film goes from one to the next. `far` is drawn in place of the recipe's
 * place.
 */
export async function draw(recipe, { shape = '1:1', moment, far } = {}) {
  const { person, partner, place, manner } = recipe;
  const { near: full, x, y: high, held } = SHAPES[shape];
  const isTall = TALL.includes(person.style) || TALL.includes(person.hat);
  const lower = shape === '16:9' && isTall ? 26 : 0;
  const y = high + lower;
  const outside = isInside(place.name)
    ? seenOutside(place.weather, dice(place.seed), HOURS[place.time])
    : undefined;
  const hour = { ...HOURS[place.time], ...LIGHTS(place.name, place.time), outside };
  const { eyes = 0, head = 0, ink = 0, real = 0, solid = 0, detail = 0, clear = 0 } = manner;
  const above = { ...hour, ...(CLOUDED.includes(place.weather) && clouded(hour)), isWide: shape === '16:9' };
  const behind = far ?? drawPlace(above, dice(place.seed), place);
  await rest();
  const drawOne = (one, own) =>
    figure(
      {
        ...one,
        wide: eyes + head * 0.2 - real * 0.7,
        large: head,
        held: held && held + lower / full,
        isBeside: !!partner,
        detail,
      },
      own,
    );
  const isShared = !!partner && (person.has?.endsWith('umbrella') || BETWEEN.includes(person.has));
  // Their wings are behind both.
  const who = await drawOne(
    { ...person, ...(isShared && { has: undefined }), ...(partner && { wings: undefined }) },
    moment,
  );
  await rest();
  const pair = partner && {
    ...PAIRS[shape],
    partner: apart(await drawOne({ ...partner, wings: undefined }), 'partner'),
  };
  if (pair) await rest();
  const near = full * (1 - head * 0.24) * (person.near ? person.near / 1.2 : 1);
  // A dwarf is as broad as others, and not as high.
  const [low, wide] = person.short ? [64 * near, 1.13] : [0, 1];
  const group = pair
    ? standTogether(recipe, who, { ...pair, near: pair.near * (1 - head * 0.24), isShared })
    : `<g transform="translate(${x} ${y + low - 450 * near}) scale(${(person.turned ? -near : near) * wide} ${near})">${who}</g>`;
  const season = GREEN.includes(place.name)
    ? { snow: SNOWED, frost: SNOWED, leaves: REDDENED }[place.weather]
    : undefined;
  const around = (place.fills ?? []).map((name, n) =>
    FILLS[name](dice(place.seed + 17 * (n + 1)), above, { ...room(shape, !!partner), color: place.color }),
  );
  const fill = (layer) => around.map((one) => one[layer] ?? '').join('');
  const hasLamps = place.time === 'night' && hour.dark > 0.2;
  return frame(
    recipe,
    shape,
    hour,
    (weather, r) => `
      <defs>
        ${litBy(hour, ink * 4.5, solid)}
        <filter id="far" x="-5%" y="-5%" width="110%" height="110%"><feGaussianBlur stdDeviation="${((shape === '16:9' ? 2 : 3.2) + real * 4) * (1 - Math.min(0.8, clear * 0.6 + detail * 0.3))}"/>${season ?? ''}</filter>
        <linearGradient id="bodyShade" x1="0" x2="1" y1="0" y2=".4"><stop stop-color="#FFF3DA" stop-opacity=".26"/><stop offset=".45" stop-color="#fff" stop-opacity="0"/><stop offset="1" stop-color="#2A1440" stop-opacity=".34"/></linearGradient>
        <linearGradient id="fade" x2="0" y2="1"><stop offset=".45" stop-color="#fff"/><stop offset="1" stop-color="#fff" stop-opacity=".1"/></linearGradient><mask id="fading" maskUnits="userSpaceOnUse" x="-500" y="0" width="1000" height="1130"><rect x="-500" width="1000" height="1130" fill="url(#fade)"/></mask>
      </defs>
      <g filter="url(#far)">${behind}</g>${hasLamps ? lamps(r, hour, 10) : ''}${weather.behind}${fill('behind')}
      <g filter="url(#lit)">${group}</g>${fill('before')}
      ${place.isShared ? fromBehind(hour) : ''}`,
  );
}

/** A photo in the light of the hour, in the weather and in the chosen manner. */
export function drawOver(photo, recipe, { shape = '1:1' } = {}) {
  return frame(recipe, shape, HOURS[recipe.place.time], (_weather, _r, [x, y, width, height]) => {
    // A margin, since some manners move the edges.
    const place = `x="${x - 12}" y="${y - 12}" width="${width + 24}" height="${height + 24}"`;
    const { time } = recipe.place;
    const dusk =
      time === 'day'
        ? ''
        : `<rect ${ALL} fill="${mix('#FFFFFF', HOURS[time].away, time === 'night' ? 0.85 : 0.4)}" style="mix-blend-mode:multiply"/>`;
    return `<image href="${photo}" ${place} preserveAspectRatio="xMidYMid slice"/>${dusk}`;
  });
}
