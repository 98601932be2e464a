// What people wear on their heads.
import { HATS_OF_THE_WORLD } from './hats.mjs';
import { darker, lighter, line, mirrored, mix, path, repeat } from './pen.mjs';

export function glasses(kind, color = '#3B2B35', isBig) {
  if (!kind) return '';
  if (isBig)
    return `<g transform="translate(0 452) scale(1.3 1.36) translate(0 -450)">${glasses(kind, color)}</g>`;
  // Pushed up into the hair, or down the nose.
  if (kind === 'up')
    return `<g transform="translate(0 -158)">${mirrored('<ellipse cx="52" cy="447" rx="33" ry="31" fill="#E8F4FC" opacity=".5"/>')}${glasses('round', color)}</g>`;
  if (kind === 'low')
    return `<g transform="translate(0 37) scale(.9 .8) translate(0 92)">${glasses('square', color)}</g>`;
  if (kind === 'sunup') return `<g transform="translate(0 -150)">${glasses('sun', color)}</g>`;
  if (kind === 'sun') {
    return `<linearGradient id="dark" x2="0" y2="1"><stop stop-color="#1C1826"/><stop offset="1" stop-color="#5A4A66"/></linearGradient>
      ${mirrored(path('M15 426C40 418 76 418 94 428C94 470 74 482 54 482C32 482 16 466 15 426Z', 'url(#dark)'))}${line('M-17 430C-8 424 8 424 17 430', color, 6)}${mirrored(line('M93 432L114 434', color, 6))}
      <path d="M-84 434L-64 466H-52L-74 430Z M26 434L46 466H58L36 430Z" fill="#fff" opacity=".18"/>`;
  }
  if (kind === 'patch') {
    return `${line('M-118 392L-30 424M116 350L84 424', '#1C1620', 7)}${path('M20 424C44 412 80 414 92 428C92 468 72 486 54 486C34 482 20 462 20 424Z', '#241C28')}${line('M28 428C48 420 72 422 86 432', '#fff', 3, 'opacity=".2"')}`;
  }
  const lens =
    kind === 'round'
      ? '<ellipse cx="52" cy="447" rx="35" ry="33"/>'
      : '<rect x="16" y="420" width="74" height="52" rx="15"/>';
  return `<g fill="#fff" fill-opacity=".1" stroke="${color}" stroke-width="5">${mirrored(lens)}</g>
    ${line(`M-17 443 C-8 436 8 436 17 443`, color, 5)}
    ${mirrored(line('M89 440 L114 436', color, 5))}
    <g opacity=".35" stroke="#fff" stroke-width="4" stroke-linecap="round"><path d="M-72 436 L-60 424 M32 436 L44 424"/></g>`;
}

export const HATS = {
  ...HATS_OF_THE_WORLD,
  cap: (
    c,
  ) => `${path('M-130 342 C-138 240 -84 196 0 194 C84 196 138 240 130 342 C60 316 -60 316 -130 342Z', c)}
    ${path('M-130 334 C-70 304 70 304 130 334 C150 352 150 366 140 370 C70 340 -70 340 -140 370 C-150 366 -150 352 -130 334Z', darker(c, 0.3))}
    ${line('M0 196 V306 M-70 212 C-90 240 -92 276 -90 318 M70 212 C90 240 92 276 90 318', darker(c, 0.3), 3, 'opacity=".5"')}`,
  capback: (
    c,
  ) => `${path('M-132 346C-142 236 -86 192 0 190C86 192 142 236 132 346C90 300 -90 300 -132 346Z', c)}
    ${path('M-62 312C-58 262 58 262 62 312C30 304 -30 304 -62 312Z', '#1C0E2C', 'opacity=".34"')}${line('M-64 316C-30 304 30 304 64 316', darker(c, 0.3), 13)}
    ${line('M0 190V262M-70 208C-94 240 -96 280 -94 318M70 208C94 240 96 280 94 318', darker(c, 0.3), 3, 'opacity=".5"')}`,
  panama: (c) => `${path('M-104 300 C-108 200 -70 172 0 176 C70 172 108 200 104 300Z', c)}
    ${path('M-107 272 C-60 254 60 254 107 272 L108 304 C60 286 -60 286 -108 304Z', '#3A2A33')}
    ${path('M-196 330 C-150 282 150 282 196 330 C150 336 100 322 0 322 C-100 322 -150 336 -196 330Z', lighter(c, 0.25))}
    ${line('M-30 180 C-20 200 20 200 30 180', darker(c, 0.3), 4, 'opacity=".4"')}`,
  peci: (
    c,
  ) => `${path('M-118 330 C-122 250 -112 214 -104 206 C-40 190 40 190 104 206 C112 214 122 250 118 330 C50 306 -50 306 -118 330Z', c)}
    ${line('M-102 208 C-40 222 40 222 102 208', lighter(c, 0.3), 4, 'opacity=".5"')}`,
  captain: (
    c,
  ) => `${path('M-150 264 C-150 196 -70 170 0 170 C70 170 150 196 150 264 C130 292 100 300 0 300 C-100 300 -130 292 -150 264Z', '#F7F3EA')}
    ${path('M-122 280 C-60 300 60 300 122 280 L124 322 C60 304 -60 304 -124 322Z', c)}
    ${path('M-124 320 C-60 300 60 300 124 320 C118 352 60 340 0 340 C-60 340 -118 352 -124 320Z', '#1E1A26')}
    <circle cy="306" r="13" fill="#E8B64C"/><path d="M-26 306 H26" stroke="#E8B64C" stroke-width="5"/>`,
  driver: (
    c,
  ) => `${path('M-150 264 C-150 196 -70 172 0 172 C70 172 150 196 150 264 C130 292 100 300 0 300 C-100 300 -130 292 -150 264Z', c)}
    ${path('M-122 280 C-60 300 60 300 122 280 L124 322 C60 304 -60 304 -124 322Z', darker(c, 0.3))}
    ${path('M-124 320 C-60 300 60 300 124 320 C118 352 60 340 0 340 C-60 340 -118 352 -124 320Z', '#1E1A26')}
    ${line('M-118 300 C-60 318 60 318 118 300', '#E8B64C', 5)}<circle cy="262" r="12" fill="#E8B64C"/>`,
  flatcap: (
    c,
  ) => `${path('M-136 330C-166 250 -104 196 0 192C104 196 166 250 136 330C70 286 -70 286 -136 330Z', c)}
    ${path('M-128 322C-76 276 76 276 128 322C134 350 90 330 0 328C-90 330 -134 350 -128 322Z', darker(c, 0.26))}${line('M0 194C-4 230 -4 262 0 286M-60 204C-84 236 -90 268 -88 298M60 204C84 236 90 268 88 298', darker(c, 0.3), 3.4, 'opacity=".5"')}<circle cy="194" r="9" fill="${darker(c, 0.2)}"/>`,
  beret: (
    c,
  ) => `${path('M-128 326 C-176 300 -164 210 -60 188 C40 166 154 188 162 250 C166 290 134 300 126 326 C60 298 -60 298 -128 326Z', c)}
    ${line('M-126 318 C-60 292 60 292 124 318', darker(c, 0.35), 9)}${line('M10 178 q6 -14 2 -24', darker(c, 0.2), 8)}`,
  beanie: (c) => `<circle cy="176" r="30" fill="${lighter(c, 0.4)}"/>
    ${path('M-130 330 C-136 226 -82 184 0 182 C82 184 136 226 130 330Z', c)}
    ${path('M-137 300 C-60 272 60 272 137 300 L134 358 C60 330 -60 330 -134 358Z', lighter(c, 0.2))}
    ${line([-104, -70, -35, 0, 35, 70, 104].map((x) => `M${x} ${284 + Math.abs(x) * 0.12} v44`).join(' '), darker(c, 0.25), 4, 'opacity=".45"')}`,
  cone: (c) => `${path('M0 142 L222 348 C120 384 -120 384 -222 348Z', c)}
    ${line('M0 144 L-150 364 M0 144 L-76 372 M0 144 V374 M0 144 L76 372 M0 144 L150 364', darker(c, 0.35), 3, 'opacity=".5"')}
    ${line('M-214 346 C-120 378 120 378 214 346', darker(c, 0.25), 6, 'opacity=".6"')}`,
  goggles: (c) => `${line('M-130 330 C-70 276 70 276 130 330', '#4A342C', 18)}
    ${mirrored(`<circle cx="46" cy="296" r="36" fill="#B98A4A"/><circle cx="46" cy="296" r="26" fill="${c}"/><path d="M30 290 l16 -14" stroke="#fff" stroke-width="6" stroke-linecap="round" opacity=".6"/>`)}`,
  turban: (
    c,
  ) => `${path('M-136 354 C-178 226 -96 150 0 150 C96 150 178 226 136 354 C92 300 40 290 0 322 C-40 290 -92 300 -136 354Z', c)}
    ${line('M0 320 C-20 250 -90 210 -140 236 M0 320 C-50 270 -110 262 -148 286 M0 320 C20 250 90 210 140 236 M0 320 C50 270 110 262 148 286 M0 320 C-6 250 -40 190 -86 178 M0 320 C6 250 40 190 86 178', darker(c, 0.35), 5, 'opacity=".4"')}`,
  cloth: (
    c,
  ) => `${path('M-127 350 C-136 236 -82 192 0 190 C82 192 136 236 127 350 C60 308 -60 308 -127 350Z', c)}
    ${path('M112 326 C150 300 176 312 172 330 C160 342 138 344 122 340Z M114 336 C146 346 160 376 146 388 C128 384 116 362 110 344Z', darker(c, 0.14))}
    ${line('M-122 332 C-60 294 60 294 122 332 M-100 272 C-60 244 60 244 100 272', darker(c, 0.4), 5, 'opacity=".35"')}`,
  ribbon: (c) => `${line('M-132 336 C-80 268 80 268 132 336', c, 17)}
    ${path('M118 300 C170 300 190 360 176 420 C160 390 140 350 112 326Z M116 310 C146 340 150 400 130 452 C118 410 112 360 106 330Z', darker(c, 0.12))}`,
  headband: (
    c,
  ) => `${path('M-133 348 C-140 300 -100 240 0 240 C100 240 140 300 133 348 C110 298 60 280 0 280 C-60 280 -110 298 -133 348Z', c)}
    ${path('M96 262 C130 220 170 226 172 250 C160 272 130 280 108 284Z M100 272 C150 270 176 300 164 320 C140 324 116 304 100 272Z', darker(c, 0.12))}`,
  headphones: (c) =>
    mirrored(
      `${line('M50 636 C86 634 104 652 104 684', darker(c, 0.14), 19)}<rect x="70" y="672" width="70" height="88" rx="30" fill="${c}"/><rect x="62" y="684" width="22" height="64" rx="11" fill="#2A2230"/>${line('M118 694 C126 706 126 726 118 738', lighter(c, 0.5), 5, 'opacity=".6"')}`,
    ),
  // Over the ears.
  earphones: (c) =>
    `${line('M-131 440C-168 120 168 120 131 440', darker(c, 0.3), 21)}${line('M-128 420C-158 134 158 134 128 420', lighter(c, 0.3), 6, 'opacity=".5"')}${mirrored(`<rect x="104" y="404" width="46" height="104" rx="22" fill="${c}"/><rect x="98" y="414" width="20" height="84" rx="10" fill="#2A2230"/>${line('M138 424C144 442 144 470 138 488', lighter(c, 0.5), 5, 'opacity=".6"')}`)}`,
  flower: (c) =>
    `<g transform="translate(-112 300)">${[0, 72, 144, 216, 288].map((a) => `<ellipse transform="rotate(${a}) translate(0 -20)" rx="14" ry="19" fill="${c}"/>`).join('')}<circle r="10" fill="#F6C453"/></g>`,
  brush: () =>
    `<g transform="translate(70 206) rotate(38)"><rect x="-5" y="-92" width="10" height="130" rx="5" fill="#B5793F"/><rect x="-7" y="-104" width="14" height="20" fill="#C9CCD4"/><path d="M-7 -104 C-10 -124 0 -140 2 -144 C8 -130 10 -118 7 -104Z" fill="#2F6FB0"/></g>`,
  pin: (c) =>
    `<g transform="translate(40 200) rotate(24)"><rect x="-110" y="-5" width="220" height="10" rx="5" fill="#6B4028"/><circle cx="112" r="11" fill="${c}"/></g>`,
  wizard: (
    c,
  ) => `${path('M-112 300C-70 190 -30 90 60 -20C76 -36 96 -26 88 -8C70 40 96 180 116 300Z', c)}${path('M30 40C60 120 84 210 116 300H40C40 200 30 120 30 40Z', '#1C0E2C', 'opacity=".24"')}
    ${path('M-210 316C-150 262 150 262 210 316C150 350 60 322 0 322C-60 322 -150 350 -210 316Z', darker(c, 0.16))}${path('M-112 278C-60 258 60 258 114 278L116 304C60 286 -60 286 -114 304Z', '#E8B64C')}
    ${[
      [-40, 220, 1.2],
      [30, 170, 0.9],
      [10, 80, 0.8],
      [60, 240, 0.9],
    ]
      .map(([x, y, k]) =>
        path(
          'M0 -14L4 -4L14 -3L6 4L9 14L0 8L-9 14L-6 4L-14 -3L-4 -4Z',
          '#FFE9A8',
          `transform="translate(${x} ${y}) scale(${k})"`,
        ),
      )
      .join('')}`,
  tricorn: (
    c,
  ) => `${path('M-96 300C-104 210 -60 180 0 180C60 180 104 210 96 300Z', c)}${path('M-190 250C-150 300 -60 262 0 262C60 262 150 300 190 250C196 300 150 344 96 336C50 322 -50 322 -96 336C-150 344 -196 300 -190 250Z', darker(c, 0.14))}${line('M-188 254C-146 304 -60 266 0 266C60 266 146 304 188 254', '#E8B64C', 6)}
    <circle cy="226" r="20" fill="#F6F0E4"/><circle cx="-7" cy="224" r="5" fill="#241C28"/><circle cx="7" cy="224" r="5" fill="#241C28"/>${line('M-24 250L24 204M24 250L-24 204', '#F6F0E4', 6, 'opacity=".9"')}`,
  toque: () =>
    `${path('M-112 316V236C-170 220 -160 130 -90 140C-70 76 50 70 76 132C160 120 172 220 112 236V316C60 296 -60 296 -112 316Z', '#FFFDF8')}${line('M-60 236V180M-10 230V160M44 234V176M90 236V200', '#B9B4C4', 4, 'opacity=".6"')}${path('M-114 262C-60 244 60 244 114 262V318C60 298 -60 298 -114 318Z', '#F1EDE8')}`,
  maidband: () =>
    `${line('M-126 330C-90 236 90 236 126 330', '#2A2430', 10)}${repeat(11, (n) => {
      const a = Math.PI * (1.12 + n * 0.076);
      return `<circle cx="${(Math.cos(a) * 122).toFixed(0)}" cy="${(352 + Math.sin(a) * 134).toFixed(0)}" r="17" fill="${n % 2 ? '#FFFFFF' : '#F1EDF4'}"/>`;
    })}`,
  crown: (c) =>
    `${path('M-104 304L-120 190L-62 246L0 164L62 246L120 190L104 304C50 284 -50 284 -104 304Z', mix(c, '#F0C04C', 0.85))}${path('M30 205L62 246L120 190L104 304C80 294 50 290 30 289Z', '#7A4A1E', 'opacity=".22"')}${[
      [-120, 188],
      [0, 160],
      [120, 188],
    ]
      .map(([x, y]) => `<circle cx="${x}" cy="${y}" r="11" fill="#FFF1C0"/>`)
      .join('')}${[
      [-56, 276, '#D8405E'],
      [0, 270, '#3C8AC8'],
      [56, 276, '#D8405E'],
    ]
      .map(
        ([x, y, g]) =>
          `<ellipse cx="${x}" cy="${y}" rx="10" ry="13" fill="${g}"/><circle cx="${x - 3}" cy="${y - 4}" r="3" fill="#fff"/>`,
      )
      .join('')}`,
  tiara: () =>
    `${line('M-112 318C-70 262 70 262 112 318', '#E8D9A8', 8)}${[-60, -30, 0, 30, 60].map((x) => path('M0 -24L9 0L0 12L-9 0Z', '#DDF1FF', `transform="translate(${x} ${274 - 12 + Math.abs(x) * 0.14}) scale(${1.4 - Math.abs(x) * 0.01})"`)).join('')}`,
  straw: (c) =>
    `${path('M-108 300C-112 200 -70 176 0 178C70 176 112 200 108 300Z', mix(c, '#F0D79A', 0.8))}${path('M-110 268C-60 250 60 250 110 268L112 302C60 284 -60 284 -112 302Z', c)}${path('M-224 340C-170 270 170 270 224 340C170 350 100 322 0 322C-100 322 -170 350 -224 340Z', mix(c, '#F3DDA6', 0.85))}${line('M-200 334C-150 290 150 290 200 334M-170 322C-120 290 120 290 170 322', '#B08A4E', 2.4, 'opacity=".5"')}`,
  helmet: (c) =>
    `${path('M-134 350C-146 230 -90 176 0 174C90 176 146 230 134 350C90 316 -90 316 -134 350Z', c)}${path('M20 175C100 180 146 236 134 350C120 338 96 330 70 326C80 260 60 210 20 175Z', '#1C0E2C', 'opacity=".24"')}${path('M-150 346C-90 306 90 306 150 346C140 362 90 336 0 336C-90 336 -140 362 -150 346Z', darker(c, 0.2))}${line('M-60 196C-80 230 -84 270 -82 316', '#fff', 8, 'opacity=".35"')}`,
  catears: (c) =>
    mirrored(
      path('M44 262C62 196 96 160 132 142C146 190 144 250 118 300Z', c) +
        path('M70 256C84 214 106 190 124 176C130 208 128 246 110 280Z', '#F2AEB4'),
    ),
  bunny: (c) =>
    mirrored(
      path('M26 250C10 130 40 40 80 20C116 60 110 180 90 256Z', lighter(c, 0.7)) +
        path('M46 236C36 140 56 80 78 56C94 90 90 170 76 238Z', '#F6B4C0'),
    ),
  horns: (c) =>
    mirrored(
      path('M50 280C66 220 108 200 118 140C160 190 150 270 104 316Z', darker(c, 0.3)) +
        line('M66 262L112 290M86 232L134 254M106 200L142 214', '#F6E4C4', 4, 'opacity=".35"'),
    ),
  fez: (c) =>
    `${path('M-112 322L-88 176C-40 158 40 158 88 176L112 322C60 290 -60 290 -112 322Z', c)}${path('M-88 176C-40 158 40 158 88 176C40 194 -40 194 -88 176Z', lighter(c, 0.16))}${line('M0 176C50 176 92 190 108 224V300', '#241F2A', 6)}${path('M98 292H118L124 352H92Z', '#241F2A')}`,
  // Of lace, tied under the chin.
  bonnet: (c) =>
    `${path('M-146 470C-176 300 -110 170 0 168C110 170 176 300 146 470C150 400 130 330 92 304C40 280 -40 280 -92 304C-130 330 -150 400 -146 470Z', c)}${repeat(
      15,
      (k) => {
        const a = Math.PI * (1.02 + k * 0.0686);
        return `<circle cx="${(Math.cos(a) * 132).toFixed(0)}" cy="${(430 + Math.sin(a) * 146).toFixed(0)}" r="21" fill="${k % 2 ? lighter(c, 0.5) : '#FFFFFF'}" stroke="${darker(c, 0.14)}" stroke-width="2.5"/>`;
      },
    )}${mirrored(line('M132 448C124 520 90 590 22 622', lighter(c, 0.4), 11) + path('M4 626C30 598 66 606 62 632C56 652 24 648 4 632Z', lighter(c, 0.3)) + line('M10 636C22 670 26 700 22 724', lighter(c, 0.3), 12))}`,
  onehorn: (c) =>
    path('M-30 302C-26 240 -14 180 14 128C30 184 36 244 32 302C12 312 -12 312 -30 302Z', lighter(c, 0.3)) +
    line('M-24 268L30 260M-18 230L28 222M-8 194L24 188', darker(c, 0.3), 5, 'opacity=".6"'),
  cowboy: (c) =>
    `${path('M-96 306C-110 210 -80 150 -40 168C-20 178 20 178 40 168C80 150 110 210 96 306Z', c)}${path('M-99 282C-50 264 50 264 99 282L100 308C50 290 -50 290 -100 308Z', darker(c, 0.5))}${path('M-214 286C-190 350 -90 326 0 326C90 326 190 350 214 286C232 330 170 380 0 356C-170 380 -232 330 -214 286Z', lighter(c, 0.12))}`,
  tophat: (c) =>
    `${path('M-98 308L-110 70C-60 52 60 52 110 70L98 308Z', c)}${path('M-100 250C-50 234 50 234 100 250L98 300C50 284 -50 284 -98 300Z', '#8E2236')}${path('M-176 318C-140 282 140 282 176 318C140 346 80 326 0 326C-80 326 -140 346 -176 318Z', lighter(c, 0.1))}${line('M-84 90L-76 236', '#fff', 9, 'opacity=".18"')}`,
  firehelmet: (c) =>
    `${path('M-132 340C-146 220 -90 168 0 166C90 168 146 220 132 340C90 308 -90 308 -132 340Z', c)}${path('M-26 170C-30 210 -28 260 -20 312H20C28 260 30 210 26 170Z', lighter(c, 0.3))}${path('M-170 352C-110 300 110 300 170 352C150 374 90 344 0 344C-90 344 -150 374 -170 352Z', darker(c, 0.2))}${path('M0 214L34 230V262C34 284 14 296 0 302C-14 296 -34 284 -34 262V230Z', '#F2C65E')}${line('M-74 196C-98 226 -102 264 -100 306', '#fff', 8, 'opacity=".4"')}`,
  hardhat: (c) =>
    `${path('M-130 336C-140 222 -86 176 0 174C86 176 140 222 130 336C90 310 -90 310 -130 336Z', c)}${line('M0 176V306M-54 186C-66 220 -68 262 -66 308M54 186C66 220 68 262 66 308', darker(c, 0.24), 9, 'opacity=".6"')}${path('M-150 342C-90 306 90 306 150 342C140 360 90 336 0 336C-90 336 -140 360 -150 342Z', lighter(c, 0.3))}`,
  santahat: (c) =>
    `${path('M-120 320C-110 210 -40 130 60 130C150 140 196 230 190 320C170 290 150 260 120 250L120 320Z', c)}<circle cx="190" cy="332" r="31" fill="#FFFDF8"/>${path('M-140 314C-70 276 70 276 140 314C150 350 130 360 120 356C60 324 -60 324 -120 356C-130 360 -150 350 -140 314Z', '#FFFDF8')}`,
  // Of laurel or any other leaves.
  leafcrown: () =>
    `${line('M-122 330C-70 262 70 262 122 330', '#5E4A34', 8)}${repeat(19, (k) => {
      const t = (k - 9) / 9;
      const [x, y] = [t * 120, 276 + t * t * 50];
      return path(
        'M0 0C-16 -14 -14 -40 0 -56C14 -40 16 -14 0 0Z',
        ['#4E8A4E', '#6EA85A', '#3E7444'][k % 3],
        `transform="translate(${x.toFixed(0)} ${y.toFixed(0)}) rotate(${(t * 50 + (k % 2 ? 34 : -34)).toFixed(0)})"`,
      );
    })}`,
  flowercrown: () =>
    `${line('M-126 330C-90 240 90 240 126 330', '#5F9A62', 13)}${repeat(9, (n) => {
      const a = Math.PI * (1.12 + n * 0.095);
      return `<g transform="translate(${(Math.cos(a) * 122).toFixed(0)} ${(352 + Math.sin(a) * 112).toFixed(0)}) scale(${n % 2 ? 0.9 : 1.15})">${[0, 72, 144, 216, 288].map((t) => `<ellipse transform="rotate(${t}) translate(0 -13)" rx="9" ry="13" fill="${['#F6A8BC', '#FFF6F0', '#F2C24E'][n % 3]}"/>`).join('')}<circle r="6" fill="#E89A3C"/></g>`;
    })}`,
  foxears: (c) =>
    mirrored(
      path('M40 268C50 190 88 134 130 108C156 170 150 244 118 306Z', c) +
        path('M68 256C78 206 98 168 120 146C134 190 130 238 110 280Z', '#FFF4E6') +
        path('M96 152C106 132 118 116 130 108C138 130 142 150 143 168C126 156 112 152 96 152Z', '#3A2630'),
    ),
  halo: () =>
    `<ellipse cx="0" cy="168" rx="96" ry="24" fill="none" stroke="#FFE08A" stroke-width="26" opacity=".3"/><ellipse cx="0" cy="168" rx="96" ry="24" fill="none" stroke="#FFF3C4" stroke-width="10"/>`,
  eboshi: (c) =>
    `${path('M-86 306C-96 200 -60 60 10 40C70 60 96 200 86 306C40 286 -40 286 -86 306Z', '#241F2C')}${line('M-20 70C-34 140 -34 220 -28 288', '#fff', 5, 'opacity=".16"')}${line('M-88 300C-40 280 40 280 88 300', c, 7)}`,
};

export const earrings = {
  hoop: (c) => mirrored(`<circle cx="124" cy="514" r="19" fill="none" stroke="${c}" stroke-width="6"/>`),
  stud: (c) => mirrored(`<circle cx="120" cy="488" r="6" fill="${c}"/>`),
  pearl: () =>
    mirrored(
      `<circle cx="121" cy="496" r="13" fill="#FBF6EE" stroke="#A89CA4" stroke-width="2.5"/><circle cx="117" cy="491" r="4" fill="#fff"/>`,
    ),
  drop: (c) =>
    mirrored(`${line('M120 486 V500', c, 3)}<path d="M120 498 l11 18 l-11 18 l-11 -18Z" fill="${c}"/>`),
};
