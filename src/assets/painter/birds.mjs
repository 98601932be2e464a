// The heads of birds: a beak, and what is coloured or stands up around it.
import { rows } from './coats.mjs';
import { FOWL } from './fowl.mjs';
import { darker, lighter, line, mirrored, mix, path, repeat } from './pen.mjs';

const HEAD =
  'M0 276C80 272 132 326 134 410C136 500 96 596 0 598C-96 596 -136 500 -134 410C-132 326 -80 272 0 276Z';

/** Seen from before, and lit from the left. */
const beak = (d, color, ridge = 'M0 480V540') =>
  path(d, '#1C1220', 'opacity=".35" transform="translate(5 8)"') +
  path(d, color) +
  line(ridge, lighter(color, 0.5), 6, 'opacity=".5"');
const BEAKS = {
  none: () => '',
  short: (c) => beak('M-24 482C-8 468 8 468 24 482C18 512 8 534 0 546C-8 534 -18 512 -24 482Z', c),
  long: (c) =>
    beak(
      'M-26 474C-10 458 10 458 26 474C22 530 10 580 0 612C-10 580 -22 530 -26 474Z',
      c,
      'M-4 472C-6 520 -4 560 0 600',
    ),
  hooked: (c) =>
    beak(
      'M-34 470C-14 448 14 448 34 470C38 510 26 548 8 572C6 584 2 592 -4 596C-8 586 -10 576 -12 568C-28 546 -38 508 -34 470Z',
      c,
      'M-8 466C-12 500 -10 530 -4 556',
    ),
  flat: (c) =>
    path(
      'M-30 478C-10 462 10 462 30 478C44 500 78 520 84 540C80 566 40 580 0 580C-40 580 -80 566 -84 540C-78 520 -44 500 -30 478Z',
      c,
    ) +
    line('M-78 546C-40 560 40 560 78 546', darker(c, 0.4), 5) +
    mirrored(`<ellipse cx="13" cy="506" rx="5" ry="8" fill="${darker(c, 0.5)}"/>`),
};

/** Of those with a long neck. */
const SMALL =
  'M0 286C66 282 108 330 110 404C112 480 82 566 0 568C-82 566 -112 480 -110 404C-108 330 -66 282 0 286Z';

/** `face` is a lighter or darker part, `top` what stands on the head, `behind` what is behind the whole bird. */
const KINDS = {
  ...FOWL,
  bird: { beak: 'short', bill: '#5A5560' },
  crow: { beak: 'long', bill: '#6A6674' },
  parrot: {
    beak: 'hooked',
    bill: '#3A3640',
    face: () => mirrored(path('M18 420C50 390 110 400 118 450C110 500 60 520 24 500Z', '#FBF8F0')),
    wing: '#3C78B8',
    top: (c) => path('M-30 286C-40 220 -10 190 20 176C10 210 16 240 40 282Z', mix(c, '#F2C24E', 0.5)),
  },
  duck: { beak: 'flat', bill: '#E89A3C' },
  chicken: {
    beak: 'short',
    bill: '#E8A13C',
    face: () => mirrored(path('M6 548C30 548 36 590 22 622C8 640 0 610 6 548Z', '#D8403E')),
    top: () =>
      path(
        'M-64 292C-84 240 -50 214 -34 246C-36 196 6 184 10 234C24 190 62 204 54 246C80 226 92 262 66 296Z',
        '#D8403E',
      ),
  },
  eagle: {
    beak: 'hooked',
    bill: '#E8A13C',
    pale: true,
    brows: true,
  },
  penguin: {
    beak: 'short',
    bill: '#E8943C',
    belly: '#FBF8F2',
    face: () =>
      path(
        'M0 384C20 352 96 356 104 424C108 510 60 588 0 590C-60 588 -108 510 -104 424C-96 356 -20 352 0 384Z',
        '#FBF8F2',
      ),
    sides: true,
  },
  owl: {
    beak: 'short',
    bill: '#E8A13C',
    wide: 1.4,
    face: (c) =>
      mirrored(
        `<circle cx="56" cy="440" r="70" fill="${lighter(c, 0.55)}"/>${repeat(22, (n) => `<path transform="translate(56 440) rotate(${n * 16.4})" d="M0 -40V-66" stroke="${darker(c, 0.2)}" stroke-width="4" opacity=".4" stroke-linecap="round"/>`)}`,
      ),
    tufts: true,
  },
};

export const BIRDS = Object.keys(KINDS);

export function bird(look) {
  const c = look.hair;
  // A black one has the beak of a raven.
  const isDark = look.kind === 'bird' && parseInt(c.slice(1, 3), 16) < 90;
  const kind = KINDS[isDark ? 'crow' : look.kind];
  const own = kind.pale ? '#F6F2EA' : (kind.head?.(c) ?? c);
  const scallops = rows(own, [-126, 120], [292, 400], 24, 0.22);
  return {
    head: kind.isSmall ? SMALL : HEAD,
    skin: own,
    back: `${kind.shape === 'neck' ? mirrored(path('M40 1130C60 900 130 730 250 700C330 740 330 960 270 1130Z', kind.wing ?? darker(c, 0.12))) : ''}${kind.behind?.(c) ?? ''}${kind.tufts ? mirrored(path('M40 300C70 250 100 200 132 176C140 240 134 290 118 340Z', darker(c, 0.2))) : ''}${kind.top?.(c) ?? ''}`,
    face: `${kind.isBald ? '' : scallops}${kind.face?.(c) ?? ''}${BEAKS[kind.beak](kind.bill)}
      ${kind.brows ? mirrored(path('M14 424C40 400 80 396 112 416C80 414 46 424 20 442Z', darker(own, 0.4))) : ''}`,
    eyes: { wide: kind.wide ?? 0, bare: true, isRound: true, ...kind.eyes },
    apart: kind.apart ?? (kind.wide ? 1 : 1.16),
    tuft: kind.front?.(c) ?? '',
    wings: kind.wings,
    body: {
      shape: kind.shape ?? 'egg',
      cover: 'feathers',
      marks: kind.marks,
      breast: kind.breast,
      pale: kind.belly ?? kind.bellyOf?.(c) ?? (isDark ? lighter(c, 0.06) : lighter(c, 0.34)),
      wing: kind.shape === 'neck' ? undefined : (kind.wing ?? darker(c, 0.14)),
    },
  };
}
