// Whoever isn't human: a head of their own on the same shoulders, in the same clothes.
import { eyes } from './face.mjs';
import { darker, lighter, line, mirrored, mix, path, repeat } from './pen.mjs';

/** Short hairs that stand off from the middle of the face. */
function fur(color, r, count, [cx, cy], near, far, length = 24) {
  const tones = [darker(color, 0.3), lighter(color, 0.4)];
  return [0, 1]
    .map((tone) =>
      line(
        Array.from({ length: count }, () => {
          const [angle, out] = [r(0, Math.PI * 2), r(near, far)];
          const [dx, dy] = [Math.cos(angle), Math.sin(angle)];
          const l = r(length * 0.5, length);
          return `M${(cx + dx * out).toFixed(0)} ${(cy + dy * out).toFixed(0)}q${(dx * l * 0.5).toFixed(0)} ${(dy * l * 0.5 + 2).toFixed(0)} ${(dx * l).toFixed(0)} ${(dy * l + 7).toFixed(0)}`;
        }).join(''),
        tones[tone],
        2.4,
        'opacity=".34"',
      ),
    )
    .join('');
}

const whiskers = mirrored(
  line(
    'M46 532C90 520 130 518 176 506M48 542C94 540 134 544 178 546M46 552C88 560 124 572 160 590',
    '#FFFFFF',
    2.2,
    'opacity=".7"',
  ),
);
const muzzleLine = (c) =>
  line('M0 545V560C-4 578 -26 582 -40 570M0 560C4 578 26 582 40 570', darker(c, 0.7), 4);
const noseTip = (c, w = 22, y = 520) =>
  path(
    `M${-w} ${y + 4}C${-w * 0.5} ${y - 8} ${w * 0.5} ${y - 8} ${w} ${y + 4}C${w * 0.9} ${y + 20} ${w * 0.4} ${y + 28} 0 ${y + 30}C${-w * 0.4} ${y + 28} ${-w * 0.9} ${y + 20} ${-w} ${y + 4}Z`,
    c,
  ) + `<ellipse cx="${-w * 0.3}" cy="${y + 3}" rx="${w * 0.34}" ry="3.4" fill="#fff" opacity=".6"/>`;

const EARS = {
  pointed: (c, inner) =>
    path('M30 300C52 206 104 148 146 122C172 196 166 290 126 366Z', c) +
    path('M64 292C82 226 112 188 136 164C148 222 140 282 114 334Z', inner),
  small: (c, inner) =>
    path('M34 296C60 230 108 190 142 178C156 230 152 300 126 360Z', c) +
    path('M66 292C84 246 112 222 132 212C138 250 134 296 114 332Z', inner),
  round: (c, inner) =>
    `<circle cx="102" cy="268" r="52" fill="${c}"/><circle cx="102" cy="270" r="32" fill="${inner}"/>`,
  long: (c, inner) =>
    path('M26 300C20 180 50 60 96 30C136 60 130 200 104 320Z', c) +
    path('M48 290C46 190 66 100 94 74C112 110 108 210 92 304Z', inner),
  hanging: (c) =>
    path('M66 296C130 270 186 320 190 420C192 490 160 520 140 506C118 470 118 390 84 344Z', darker(c, 0.2)),
  tufts: (c) => path('M40 300C70 250 100 200 132 176C140 240 134 290 118 340Z', darker(c, 0.2)),
};

const HEAD =
  'M0 262C78 256 130 306 134 388C146 424 160 446 172 470C150 492 132 512 104 540C70 584 34 602 0 604C-34 602 -70 584 -104 540C-132 512 -150 492 -172 470C-160 446 -146 424 -134 388C-130 306 -78 256 0 262Z';
const ROUND =
  'M0 264C84 258 142 312 144 404C146 500 96 600 0 602C-96 600 -146 500 -144 404C-142 312 -84 258 0 264Z';

/** Animals: their ears, the shape of the head, and what is light or dark in their faces. */
const ANIMALS = {
  fox: {
    ear: 'pointed',
    inner: '#3A2630',
    pale: '#FFF6EA',
    mask: 'M0 604C34 602 70 584 104 540C132 512 150 492 172 470C140 464 104 476 82 488C54 492 26 476 0 492C-26 476 -54 492 -82 488C-104 476 -140 464 -172 470C-150 492 -132 512 -104 540C-70 584 -34 602 0 604Z',
  },
  wolf: {
    ear: 'pointed',
    inner: '#4A4250',
    pale: '#F4F1EE',
    mask: 'M0 604C34 602 70 584 104 540C132 512 150 492 172 470C130 470 110 440 84 424C60 410 24 420 16 470C10 500 -10 500 -16 470C-24 420 -60 410 -84 424C-110 440 -130 470 -172 470C-150 492 -132 512 -104 540C-70 584 -34 602 0 604Z',
  },
  dog: {
    ear: 'hanging',
    pale: '#FFF6EA',
    round: true,
    mask: 'M0 602C70 600 112 556 110 520C90 490 50 476 22 470C14 420 14 330 12 264H-12C-14 330 -14 420 -22 470C-50 476 -90 490 -110 520C-112 556 -70 600 0 602Z',
  },
  cat: {
    ear: 'small',
    inner: '#F0B4B0',
    pale: '#FFF8F0',
    round: true,
    whiskers: true,
    slit: true,
    mask: 'M0 602C60 600 92 560 84 520C60 494 24 492 0 506C-24 492 -60 494 -84 520C-92 560 -60 600 0 602Z',
    bands: 5,
  },
  tiger: {
    ear: 'round',
    inner: '#FFF1DC',
    pale: '#FFF8EC',
    round: true,
    whiskers: true,
    mask: 'M0 602C80 600 126 540 130 480C96 470 60 486 40 500C20 490 -20 490 -40 500C-60 486 -96 470 -130 480C-126 540 -80 600 0 602Z',
    bands: 9,
  },
  lion: {
    ear: 'round',
    inner: '#C98A4E',
    pale: '#FFEFD2',
    round: true,
    whiskers: true,
    mane: true,
    mask: 'M0 602C60 600 92 560 84 520C60 494 24 492 0 506C-24 492 -60 494 -84 520C-92 560 -60 600 0 602Z',
  },
  rabbit: {
    ear: 'long',
    inner: '#F6BEC4',
    pale: '#FFFFFF',
    round: true,
    whiskers: true,
    nose: '#E98A98',
    mask: 'M0 602C60 600 92 560 84 520C60 494 24 492 0 506C-24 492 -60 494 -84 520C-92 560 -60 600 0 602Z',
  },
  bear: {
    ear: 'round',
    inner: '#6E4A38',
    pale: '#E9CBA4',
    round: true,
    mask: 'M0 592C60 590 88 556 80 520C60 490 24 484 0 484C-24 484 -60 490 -80 520C-88 556 -60 590 0 592Z',
  },
  panda: {
    ear: 'round',
    inner: '#1E1A24',
    dark: '#241F2A',
    pale: '#FFFFFF',
    round: true,
    spots: true,
    mask: 'M0 592C50 590 70 560 64 530C50 504 24 496 0 496C-24 496 -50 504 -64 530C-70 560 -50 590 0 592Z',
  },
};

function animal(kind, look, r) {
  const { ear, inner, dark, pale, round, mask, bands, mane, spots, slit, nose = '#2B1A22' } = ANIMALS[kind];
  const c = look.hair;
  const light = pale;
  const [head, center] = [round ? ROUND : HEAD, [0, 430]];
  return {
    head,
    skin: c,
    back: `${
      mane
        ? repeat(30, (n) => {
            const a = (n / 30) * Math.PI * 2;
            return path(
              'M-46 0C-30 -90 30 -90 46 0C30 34 -30 34 -46 0Z',
              n % 2 ? darker(c, 0.36) : mix(c, '#8A3E1E', 0.5),
              `transform="translate(${(Math.cos(a) * 132).toFixed(0)} ${(420 + Math.sin(a) * 150).toFixed(0)}) rotate(${((a * 180) / Math.PI + 90).toFixed(0)})"`,
            );
          })
        : ''
    }${mirrored(EARS[ear](dark ?? c, inner))}`,
    face: `${path(mask, light)}${fur(c, r, 150, center, 60, 150)}
      ${spots ? mirrored(`<ellipse cx="54" cy="452" rx="36" ry="44" transform="rotate(24 54 452)" fill="#241F2A"/>`) : ''}
      ${bands ? mirrored(repeat(Math.ceil(bands / 2), (n) => path(`M${148 - n * 4} ${396 + n * 42}C${110 - n * 4} ${400 + n * 40} ${96 - n * 3} ${410 + n * 36} ${84 - n * 3} ${404 + n * 38}C${100 - n * 3} ${420 + n * 38} ${120 - n * 4} ${420 + n * 42} ${146 - n * 4} ${418 + n * 42}Z`, darker(c, 0.6), 'opacity=".6"')) + path('M14 276C20 310 22 340 16 366C8 340 6 310 6 276ZM40 282C50 312 52 334 46 352C36 334 30 310 28 282Z', darker(c, 0.6), 'opacity=".6"')) : ''}
      ${noseTip(nose, kind === 'cat' || kind === 'rabbit' ? 16 : 24)}${muzzleLine(c)}${ANIMALS[kind].whiskers ? whiskers : ''}`,
    eyes: { slit, wide: 0.7, man: false, bare: true },
    tuft: `${fur(c, r, 46, [0, 300], 0, 40, 40)}`,
  };
}

const scales = (c, r) =>
  repeat(60, () => {
    const [x, y] = [r(-130, 130), r(280, 470)];
    return `<path transform="translate(${x.toFixed(0)} ${y.toFixed(0)})" d="M-9 -5Q0 9 9 -5" fill="none" stroke="${darker(c, 0.4)}" stroke-width="2.4" opacity=".36"/>`;
  });

const HEADS = {
  dragon: (look, r) => {
    const c = look.hair;
    const horn = '#E9DCC0';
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
      face: `${scales(c, r)}${repeat(4, (n) => path(`M-15 ${310 + n * 34}L0 ${266 + n * 35}L15 ${310 + n * 34}Z`, mix(c, '#F2C24E', 0.65)))}
        <ellipse cy="536" rx="98" ry="66" fill="${lighter(c, 0.34)}"/><ellipse cy="512" rx="74" ry="30" fill="#fff" opacity=".2" filter="url(#blend)"/>
        ${mirrored(path('M24 498C32 490 44 494 46 504C40 510 28 508 24 498Z', darker(c, 0.7)))}
        ${line('M-74 548C-38 580 38 580 74 548', darker(c, 0.66), 5)}${mirrored(path('M36 566L44 586L53 560Z', '#FFFDF4'))}`,
      eyes: { slit: true, wide: 0.5, bare: true },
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
        ${mirrored(`<ellipse cx="44" cy="432" rx="30" ry="32" fill="${glow}" opacity=".25"/><rect x="26" y="408" width="36" height="46" rx="17" fill="${glow}"/><circle cx="36" cy="422" r="6" fill="#fff"/>`)}
        ${line(look.smile === 'calm' ? 'M-26 484H26' : 'M-28 478C-12 494 12 494 28 478', glow, 6)}
        ${line('M0 264V354M-130 540H130M-70 604V566M70 604V566', darker(c, 0.45), 3, 'opacity=".5"')}${mirrored(`<circle cx="104" cy="290" r="6" fill="${darker(c, 0.5)}"/><circle cx="104" cy="570" r="6" fill="${darker(c, 0.5)}"/>`)}
        ${repeat(5, (n) => `<rect x="${-34 + n * 15}" y="556" width="7" height="26" rx="3" fill="${darker(c, 0.5)}" opacity=".6"/>`)}`,
    };
  },
  owl: (look, r) => {
    const c = look.hair;
    return {
      skin: c,
      back: mirrored(EARS.tufts(c)),
      head: ROUND,
      face: `${mirrored(`<circle cx="56" cy="440" r="70" fill="${lighter(c, 0.55)}"/>${repeat(22, (n) => `<path transform="translate(56 440) rotate(${n * 16.4})" d="M0 -40V-66" stroke="${darker(c, 0.2)}" stroke-width="4" opacity=".4" stroke-linecap="round"/>`)}`)}${fur(c, r, 120, [0, 440], 90, 150, 18)}
        ${path('M-20 478C-8 464 8 464 20 478C14 506 6 524 0 534C-6 524 -14 506 -20 478Z', '#E8A13C')}${path('M-6 476C0 470 6 472 8 478C6 500 2 514 0 524Z', '#fff', 'opacity=".3"')}
        ${repeat(12, (n) => `<path transform="translate(${-66 + (n % 4) * 44 + (Math.floor(n / 4) % 2) * 20} ${548 + Math.floor(n / 4) * 18})" d="M-11 -4Q0 14 11 -4" fill="none" stroke="${darker(c, 0.4)}" stroke-width="3" opacity=".5"/>`)}`,
      eyes: { wide: 1.4, bare: true },
    };
  },
  frog: (look) => {
    const c = look.hair;
    return {
      skin: c,
      back: mirrored(`<circle cx="66" cy="330" r="56" fill="${c}"/>`),
      head: 'M0 320C110 312 160 380 160 460C160 560 90 604 0 604C-90 604 -160 560 -160 460C-160 380 -110 312 0 320Z',
      face: `${path('M-150 500C-80 560 80 560 150 500C140 570 80 604 0 604C-80 604 -140 570 -150 500Z', lighter(c, 0.55))}${line('M-120 500C-70 546 70 546 120 500', darker(c, 0.6), 6)}${mirrored(`<circle cx="16" cy="456" r="4.5" fill="${darker(c, 0.6)}"/><circle cx="66" cy="328" r="38" fill="#FFFDF4"/><circle cx="64" cy="332" r="25" fill="${look.iris}"/><ellipse cx="64" cy="332" rx="18" ry="10" fill="#160C14"/><ellipse cx="110" cy="490" rx="20" ry="12" fill="#F08A8A" opacity=".4"/>`)}<circle cx="-74" cy="322" r="7" fill="#fff"/><circle cx="56" cy="322" r="7" fill="#fff"/>`,
    };
  },
  alien: (look) => {
    const c = look.hair;
    return {
      skin: c,
      back: '',
      head: 'M0 214C110 210 160 290 150 390C140 480 80 560 40 592C20 606 -20 606 -40 592C-80 560 -140 480 -150 390C-160 290 -110 210 0 214Z',
      face: `${mirrored(`${path('M18 470C30 410 80 386 118 398C120 446 80 492 32 490C22 488 18 482 18 470Z', '#120E22')}${path('M40 430C56 410 84 402 104 406C98 416 66 424 48 440Z', '#9FD8FF', 'opacity=".55"')}<circle cx="50" cy="464" r="5" fill="#fff"/><circle cx="8" cy="520" r="3" fill="${darker(c, 0.6)}"/>`)}${line('M-20 556C-8 564 8 564 20 556', darker(c, 0.6), 4)}${repeat(9, (n) => `<circle cx="${[-60, -30, 40, 70, 10, -84, 90, -10, 30][n]}" cy="${[270, 250, 256, 290, 290, 320, 340, 320, 330][n]}" r="${5 + (n % 3) * 3}" fill="${darker(c, 0.2)}" opacity=".4"/>`)}`,
    };
  },
};

export const BEINGS = [...Object.keys(ANIMALS), ...Object.keys(HEADS)];

/** The head of one, with its eyes as they are at this moment. */
export function being(look, r, moment) {
  const drawn = ANIMALS[look.kind] ? animal(look.kind, look, r) : HEADS[look.kind](look, r);
  return { tuft: '', ...drawn, eyes: drawn.eyes ? eyes({ ...look, ...drawn.eyes }, drawn.skin, moment) : '' };
}
