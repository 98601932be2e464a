// Animals that are with somebody: before their chest, on their shoulder, or large behind it.
import { being } from './beings.mjs';
import { bare } from './coats.mjs';
import { apart, darker, dice, line, mirrored, mix, path } from './pen.mjs';
import { BIG } from './creatures.mjs';
import { KINDS } from './stock.mjs';
import { THINGS } from './things.mjs';

const eye = (x, y, s = 1) =>
  `<ellipse cx="${x}" cy="${y}" rx="${9 * s}" ry="${11 * s}" fill="#241620"/><circle cx="${x - 3}" cy="${y - 4}" r="${3.4 * s}" fill="#fff"/>`;
const sitting = (c, chest) =>
  path('M-92 130C-100 30 -64 -8 0 -8C64 -8 100 30 92 130Z', c) +
  path('M-40 130C-46 50 -30 10 0 6C30 10 46 50 40 130Z', chest);

/** On the ground or on a lap: the ears, and what the face has. */
const FURRY = {
  dog: [
    (c) => path('M40 -86C76 -92 100 -50 92 0C84 22 62 14 56 -16Z', darker(c, 0.3)),
    (c, light) =>
      `<ellipse cy="-2" rx="34" ry="26" fill="${light}"/><ellipse cy="-16" rx="13" ry="9" fill="#241620"/>${line('M0 -8V6M0 6C-6 14 -16 12 -18 6M0 6C6 14 16 12 18 6', darker(c, 0.6), 3)}${path('M-7 13C-8 28 8 28 7 13Z', '#E8808C')}`,
  ],
  rabbit: [
    (c) =>
      path('M12 -80C4 -150 26 -190 42 -196C62 -170 60 -120 46 -76Z', c) +
      path('M22 -86C18 -136 30 -164 42 -172C50 -150 48 -116 40 -84Z', '#F6BEC4'),
    (c) =>
      `<path d="M-7 -12H7L0 -3Z" fill="#E98A98"/>${line('M0 -3C-4 6 -12 6 -14 1M0 -3C4 6 12 6 14 1', darker(c, 0.5), 3)}`,
  ],
  fox: [
    (c) =>
      path('M20 -70C28 -112 48 -138 66 -144C76 -112 74 -76 60 -46Z', c) +
      path('M36 -74C42 -102 52 -120 62 -126C66 -104 64 -82 56 -62Z', '#3A2630'),
    (c) =>
      `${path('M0 30C36 26 56 0 64 -14C44 -20 24 -14 0 -6C-24 -14 -44 -20 -64 -14C-56 0 -36 26 0 30Z', '#FFF6EA')}<ellipse cy="-2" rx="9" ry="7" fill="#241620"/>${line('M0 5C-4 14 -12 13 -14 9M0 5C4 14 12 13 14 9', darker(c, 0.6), 3)}`,
  ],
};
const LARGE =
  `${BIG} horse unicorn cow deer llama lion tiger leopard bear panda elephant dragon dinosaur goat sheep wolf robot alien`.split(
    ' ',
  );
export const isLarge = ({ kind, isTwin } = {}) => !!isTwin || LARGE.includes(kind);

/** The same head and body as if the picture were of them; names in the drawing are their own. */
function drawWhole(kind, c, place, isPerched) {
  const r = dice(7);
  const drawn = being({ kind, hair: c, iris: KINDS[kind].iris?.[0] ?? '#B8862E', features: [] }, r);
  const all = `${drawn.arms ?? ''}${drawn.back}${bare(drawn.body ?? { cover: 'skin' }, c, r)}
    <clipPath id="head"><path d="${drawn.head}"/></clipPath>${path(drawn.head, drawn.skin)}<g clip-path="url(#head)">${drawn.face}</g>${drawn.eyes}${drawn.tuft}`;
  const drawing = apart(all, 'pet');
  // On somebody's shoulder one sees where it ends.
  return isPerched
    ? `<g transform="${place}">${line('M-50 1000V1070M50 1000V1070', '#8A6A3C', 26)}<clipPath id="perched"><path d="M-460 -100H460V700C300 1100 -300 1100 -460 700Z"/></clipPath><g clip-path="url(#perched)">${drawing}</g></g>`
    : `<g transform="${place}">${drawing}</g>`;
}

/** Seen from the side, one knows them better. */
const SMALL_BIRDS =
  'sparrow robin swallow canary kingfisher cardinal longtailedtit hummingbird bluemagpie'.split(' ');
const ON_SHOULDER = [
  'toucan',
  'parrot',
  'owl',
  'eagle',
  'crow',
  'barnowl',
  'snowyowl',
  'cockatoo',
  'macaw',
  'budgie',
];
const hen = (
  c,
) => `<g transform="translate(126 850)">${path('M-110 -10C-130 -60 -96 -80 -84 -50C-50 -30 -10 -40 16 -90C30 -130 86 -130 90 -84C110 -20 110 90 20 110C-60 116 -110 70 -110 -10Z', c)}
  ${path('M20 -112C10 -140 34 -150 40 -128C46 -150 70 -144 66 -122C84 -134 92 -114 80 -102Z', '#D8403E')}${path('M88 -92L122 -80L90 -66Z', '#E8A13C')}${path('M84 -66C96 -66 96 -40 86 -36C76 -42 76 -60 84 -66Z', '#D8403E')}${eye(62, -88, 0.8)}
  ${path('M-70 -4C-40 -30 20 -20 36 16C10 60 -50 56 -70 -4Z', darker(c, 0.16))}${line('M-50 6C-30 24 0 30 20 22M-40 22C-24 38 -4 42 12 38', darker(c, 0.4), 4, 'opacity=".5"')}</g>`;

/** "Her two dogs": the other one looks over the first one's shoulder. */
export const companion = (pet, own) =>
  pet.isPair && isLarge(pet) && !pet.isTwin
    ? `<g transform="translate(0 130) scale(-.84 .84)">${apart(one(pet, own), 'other')}</g>${one(pet, own)}`
    : pet.isPair && !isLarge(pet)
      ? `${pet.isTrio ? `<g transform="translate(-250 -4)">${one(pet, own)}</g>` : ''}<g transform="translate(122 -10)">${one(pet, own)}</g>${one(pet, own)}`
      : one(pet, own);

/** `kind` as of a being. A twin is as large as the one whom it is with. */
function one({ kind, color, isTwin }, own) {
  const c = color ?? (isTwin && own) ?? KINDS[kind].hair[0];
  if (isTwin) return drawWhole(kind, c, 'translate(250 90) scale(.86)');
  if (kind === 'cat') return THINGS.cat.front(c);
  if (kind === 'chicken') return hen(c);
  if (kind === 'bird' || SMALL_BIRDS.includes(kind)) return THINGS.bird.front(c);
  if (ON_SHOULDER.includes(kind)) return drawWhole(kind, c, 'translate(-206 420) scale(.33)', true);
  if (isLarge({ kind })) return drawWhole(kind, c, 'translate(264 330) scale(.62)');
  if (!FURRY[kind]) return drawWhole(kind, c, 'translate(156 660) scale(.4)');
  const [ears, face] = FURRY[kind];
  const light = mix(c, '#FFF8EE', 0.7);
  return `<g transform="translate(150 846)">${sitting(c, light)}${mirrored(ears(c))}<ellipse cy="-24" rx="70" ry="62" fill="${c}"/>${face(c, light)}${mirrored(eye(27, -34))}</g>`;
}
