// What somebody has on or about them besides clothes and a hat: aids, masks, what hangs around the neck or from the mouth.
// `behind` lies behind the body, `body` on the clothes, `face` on the head, and `front` before all.
import { darker, lighter, line, mirrored, path, repeat } from './pen.mjs';
import { GEAR_WORN } from './gear.mjs';
import { MYTH_COLORS, MYTHS } from './myths.mjs';
import { THINGS } from './things.mjs';

const STEEL = '#C4CAD6';
const DARK = '#2A2630';
const GOLD = '#E8B64C';

const wheel = `<g transform="translate(322 968)"><circle r="176" fill="#2A2630" fill-opacity=".12" stroke="#2A2630" stroke-width="19"/><circle r="150" fill="none" stroke="#E4E8F0" stroke-width="8"/>${repeat(14, (k) => `<path d="M0 0L${(Math.cos(k * 0.449) * 148).toFixed(0)} ${(Math.sin(k * 0.449) * 148).toFixed(0)}" stroke="#AEB6C4" stroke-width="3.4"/>`)}<circle r="24" fill="#5A6274"/></g>`;
/** Something small between the lips, to the right of the picture. */
const inMouth = (drawn) => `<g transform="translate(15 558)">${drawn}</g>`;
const smoke =
  '<path d="M0 0C-16 -24 16 -40 2 -66C-10 -88 14 -100 6 -122" fill="none" stroke="#F4F4FA" stroke-width="9" stroke-linecap="round" opacity=".55" filter="url(#blend)"/>';
/** Around the neck, as a chain hangs. */
const hanging = (count, wide, deep, draw) =>
  repeat(count, (k) => {
    const t = (k / (count - 1)) * 2 - 1;
    return `<g transform="translate(${(t * wide).toFixed(0)} ${(650 + (1 - t * t) * deep).toFixed(0)}) rotate(${(-t * 52).toFixed(0)})">${draw(k)}</g>`;
  });

const EXTRAS = {
  ...MYTHS,
  ...GEAR_WORN,
  wheelchair: {
    behind: (c, s) =>
      `${path(`M${-s + 6} 1130V686C-100 672 100 672 ${s - 6} 686V1130Z`, c)}${line(`M${-s + 6} 700C-100 686 100 686 ${s - 6} 700`, lighter(c, 0.4), 6, 'opacity=".7"')}${mirrored(`${line(`M${s} 1130V668C${s} 640 ${s + 12} 628 ${s + 34} 626`, '#8E96A6', 18)}${line(`M${s + 30} 627L${s + 84} 618`, DARK, 28)}`)}`,
    front: (c, s) =>
      mirrored(
        `<g transform="translate(${s - 212} -34)">${wheel}</g>${line(`M${s + 14} 846H${s + 112}`, DARK, 30)}${line(`M${s + 20} 862V1130`, '#8E96A6', 13)}`,
      ),
  },
  // Behind a knight's armour.
  mantle: {
    behind: (c, s) =>
      mirrored(
        `${path(`M0 640C90 630 ${s - 30} 650 ${s + 20} 690C${s + 90} 770 ${s + 96} 960 ${s + 146} 1130H0Z`, c)}${line(`M${s + 30} 740C${s + 66} 860 ${s + 66} 1000 ${s + 92} 1130M${s + 10} 740C${s + 40} 880 ${s + 36} 1010 ${s + 48} 1130`, darker(c, 0.4), 7, 'opacity=".5"')}`,
      ),
    body: (c) => mirrored(path('M70 668C120 640 190 660 232 712C190 700 130 706 84 724Z', lighter(c, 0.08))),
  },
  // Of a bride: one sees through it.
  weddingveil: {
    behind: () =>
      `${mirrored(path('M0 190C150 186 210 320 232 520C250 700 290 900 330 1130H0Z', '#FFFFFF', 'opacity=".62"'))}${mirrored(line('M120 300C170 460 190 700 230 1120M70 230C150 400 230 760 290 1120', '#D8D4E4', 4, 'opacity=".7"'))}`,
    face: () =>
      `${line('M-118 326C-60 250 60 250 118 326', '#FFFFFF', 22)}${[-78, -40, 0, 40, 78].map((x) => `<circle cx="${x}" cy="${274 + x * x * 0.004}" r="9" fill="#F6E6C0"/>`).join('')}`,
  },
  // They sit there: the bed or the table is before them.
  inbed: {
    behind: () =>
      `<rect x="-300" y="300" width="600" height="400" rx="110" fill="#1C0E2C" opacity=".14" transform="translate(8 12)"/><rect x="-300" y="300" width="600" height="400" rx="110" fill="#FBF8F2"/>${line('M-250 380C-200 420 -190 520 -210 620M250 380C200 420 190 520 210 620', '#D8D2DC', 8, 'opacity=".7"')}`,
    before: (c) =>
      `${path('M-460 900C-320 850 -160 884 0 866C160 848 320 884 460 860V1180H-460Z', c)}${path('M-460 900C-320 850 -160 884 0 866C160 848 320 884 460 860V916C320 936 160 900 0 918C-160 936 -320 902 -460 952Z', '#FFFFFF')}${line('M-300 960C-280 1010 -290 1060 -310 1100M-60 950C-40 1010 -60 1060 -70 1110M220 940C200 1000 230 1050 220 1110', darker(c, 0.3), 7, 'opacity=".4"')}`,
  },
  attable: {
    before: (c) =>
      `${path('M-420 908C-420 898 -412 894 -404 894H404C412 894 420 898 420 908L440 1130H-440Z', c)}${line('M-408 902H408', lighter(c, 0.4), 8)}`,
  },
  desklamp: {
    before: (c) =>
      `${path('M-420 908C-420 898 -412 894 -404 894H404C412 894 420 898 420 908L440 1130H-440Z', '#A8744A')}${line('M-408 902H408', '#D0A47E', 8)}<path d="M-262 690L-400 894H-110Z" fill="#FFE9A0" opacity=".4"/>${line('M-346 890L-372 740L-290 664', '#3A3440', 13)}${path('M-318 640L-262 610L-206 702L-312 716Z', c)}<ellipse cx="-346" cy="892" rx="52" ry="13" fill="#3A3440"/><circle cx="-252" cy="704" r="16" fill="#FFF6D0"/>`,
  },
  // Half of the face is steel, and one arm.
  cyborg: {
    face: () =>
      `<g clip-path="url(#head)"><path fill="#A8B2C4" fill-rule="evenodd" d="M10 250C20 330 16 380 20 420C14 450 14 470 24 486C34 520 60 540 64 640H160V250ZM22 452C32 426 78 424 92 448C78 476 34 478 22 452Z"/>${line('M20 420C40 398 84 398 124 416M26 488C60 500 96 496 124 480M62 540L118 520M70 330V398', '#4A5266', 4.6)}<circle cx="96" cy="356" r="7" fill="#4A5266"/><circle cx="42" cy="372" r="5" fill="#4A5266"/><circle cx="96" cy="516" r="5" fill="#4A5266"/></g><circle cx="55" cy="450" r="30" fill="#FF4A3E" opacity=".3" filter="url(#blend)"/><circle cx="55" cy="450" r="11" fill="#FF5A4A"/><circle cx="55" cy="450" r="4.6" fill="#FFE0D0"/>`,
    body: (c, s) => EXTRAS.prosthesis.body(c, s),
  },
  // Of the blind.
  whitecane: {
    front: (c, s) => {
      const x = 36 - s;
      return `${line(`M${x + 6} 700L${x + 74} 1130`, '#1C0E2C', 25, 'opacity=".22"')}${line(`M${x} 690L${x + 68} 1130`, '#FFFFFF', 22)}${line(`M${x + 19} 816L${x + 27} 868`, '#D8343A', 22)}${line(`M${x} 690L${x + 10} 758`, DARK, 29)}${line(`M${x - 2} 686C${x - 34} 696 ${x - 26} 738 ${x - 2} 744`, DARK, 5)}`;
    },
  },
  crutches: {
    front: () =>
      mirrored(
        `${line('M238 760L226 1130M282 760L266 1130', STEEL, 13)}${line('M234 900H276', DARK, 17)}${line('M232 754H288', DARK, 31)}`,
      ),
  },
  hearingaid: {
    face: (c) =>
      mirrored(
        `${path('M108 428C116 410 140 412 142 436C146 468 140 492 128 504C118 500 122 482 124 464C126 446 118 438 108 428Z', c, `stroke="${darker(c, 0.4)}" stroke-width="2.5"`)}${line('M110 426C98 440 102 466 112 474', '#E8F2FA', 5)}<circle cx="113" cy="476" r="7" fill="#F4F8FC" stroke="${darker(c, 0.4)}" stroke-width="2"/><circle cx="135" cy="446" r="3.4" fill="#7FE08A"/>`,
      ),
  },
  oxygen: {
    face: () =>
      `${line('M-112 470C-80 500 -40 522 0 524C40 522 80 500 112 470', '#D8ECF8', 7, 'opacity=".95"')}${line('M-9 522V512M9 522V512', '#D8ECF8', 7)}${line('M-112 470C-120 560 -70 620 0 680C70 620 120 560 112 470', '#D8ECF8', 5, 'opacity=".7"')}`,
  },
  // An arm of steel and carbon below the shoulder.
  prosthesis: {
    body: (c, s) => {
      const x = s - 76;
      return `<g clip-path="url(#torso)">${path(`M${x - 6} 762C${x + 30} 758 ${x + 70} 744 ${x + 130} 716V1130H${x + 2}C${x + 8} 980 ${x + 2} 860 ${x - 6} 762Z`, '#343B4C')}${path(`M${x + 8} 786C${x + 40} 780 ${x + 80} 766 ${x + 130} 744V838C${x + 80} 846 ${x + 40} 848 ${x + 10} 848Z`, c)}${line(`M${x + 20} 796C${x + 40} 792 ${x + 50} 790 ${x + 66} 784`, '#fff', 7, 'opacity=".5"')}${line(`M${x - 8} 764C${x + 30} 760 ${x + 70} 746 ${x + 130} 718`, STEEL, 15)}<circle cx="${x + 34}" cy="876" r="23" fill="${STEEL}"/><circle cx="${x + 34}" cy="876" r="10" fill="#343B4C"/>${line(`M${x + 2} 852C${x + 40} 858 ${x + 70} 852 ${x + 120} 844`, STEEL, 8)}</g>`;
    },
  },
  sling: {
    body: () =>
      `${line('M-70 664C-100 740 -150 800 -200 850M58 664C110 740 150 820 190 880', '#F4F2EC', 25)}${path('M-230 846C-100 800 80 820 214 880C200 960 100 1010 -240 1000Z', '#F8F6F0', 'stroke="#CFCBD4" stroke-width="4"')}${line('M-190 870C-90 846 40 856 150 896M-190 910C-90 890 20 900 120 930', '#B9B4C4', 4, 'opacity=".6"')}`,
  },
  headbandage: {
    face: () =>
      `${path('M-124 352C-70 292 70 292 124 352L120 306C70 250 -70 250 -120 306Z', '#FBF9F4')}${line('M-118 338C-50 280 60 286 120 326M-120 318C-50 270 70 268 118 308', '#CFC8D0', 4)}${path('M44 290L92 314L88 336L40 312Z', '#FFFFFF', 'stroke="#CFC8D0" stroke-width="3"')}<circle cx="-40" cy="300" r="13" fill="#D86A66" opacity=".5" filter="url(#blend)"/>`,
  },
  mask: {
    face: (c) =>
      `${line('M-96 500L-114 452M96 500L114 452M-88 574L-114 500M88 574L114 500', lighter(c, 0.6), 4)}${path('M-100 494C-60 486 -30 470 0 470C30 470 60 486 100 494C104 540 92 580 56 606C24 620 -24 620 -56 606C-92 580 -104 540 -100 494Z', c)}${line('M-96 518C-40 504 40 504 96 518M-94 542C-40 530 40 530 94 542M-84 566C-40 556 40 556 84 566', darker(c, 0.34), 3.4, 'opacity=".5"')}${path('M10 472C40 474 70 488 100 494C104 540 92 580 56 606C70 560 60 510 10 472Z', '#1C0E2C', 'opacity=".14"')}`,
  },
  chinmask: {
    face: (c) =>
      `${line('M-96 560L-116 500M96 560L116 500', lighter(c, 0.5), 4)}${path('M-98 548C-70 588 -36 604 0 604C36 604 70 588 98 548C104 590 70 634 0 638C-70 634 -104 590 -98 548Z', c)}${line('M-84 582C-50 612 50 612 84 582M-66 606C-36 624 36 624 66 606', lighter(c, 0.3), 3, 'opacity=".6"')}`,
  },
  gasmask: {
    face: (c) =>
      `${path('M-104 410C-70 380 70 380 104 410C116 500 90 600 0 612C-90 600 -116 500 -104 410Z', darker(c, 0.5))}${mirrored('<circle cx="50" cy="452" r="38" fill="#8FA0A8" stroke="#1C1A24" stroke-width="9"/><path d="M34 438l16 -12" stroke="#fff" stroke-width="6" stroke-linecap="round" opacity=".7"/>')}<circle cy="562" r="42" fill="#5A6268" stroke="#1C1A24" stroke-width="7"/>${line('M-22 552H22M-22 564H22M-22 576H22', '#1C1A24', 5)}`,
  },
  // Of a carnival, around the eyes.
  domino: {
    face: (c) =>
      `<path fill-rule="evenodd" fill="${c}" d="M0 428C40 400 90 396 122 388C126 440 108 494 62 496C36 496 18 482 0 476C-18 482 -36 496 -62 496C-108 494 -126 440 -122 388C-90 396 -40 400 0 428ZM22 452C32 430 76 428 90 448C78 474 34 476 22 452ZM-22 452C-32 430 -76 428 -90 448C-78 474 -34 476 -22 452Z"/>${line('M0 432C40 406 90 402 118 394M0 432C-40 406 -90 402 -118 394', GOLD, 5)}${mirrored('<circle cx="100" cy="416" r="5" fill="#FFF1C0"/>')}`,
  },
  luchador: {
    face: (c) =>
      `<path fill-rule="evenodd" fill="${c}" d="M0 250C90 250 132 320 126 420C124 520 90 606 0 612C-90 606 -124 520 -126 420C-132 320 -90 250 0 250ZM20 452C30 420 80 418 96 446C84 482 32 484 20 452ZM-20 452C-30 420 -80 418 -96 446C-84 482 -32 484 -20 452ZM0 530C30 526 48 540 46 560C40 584 -40 584 -46 560C-48 540 -30 526 0 530Z"/>${mirrored(line('M20 452C30 420 80 418 96 446C84 482 32 484 20 452Z', '#FFFFFF', 9))}${line('M0 530C30 526 48 540 46 560C40 584 -40 584 -46 560C-48 540 -30 526 0 530Z', '#FFFFFF', 9)}${path('M0 262L16 330L0 400L-16 330Z', GOLD)}`,
  },
  // At a summer festival it sits on the side of the head.
  foxmask: {
    face: () =>
      `<g transform="translate(-116 300) rotate(-24) scale(.62)">${mirrored(path('M20 -60C30 -110 60 -140 84 -150C96 -110 92 -60 76 -20Z', '#FFFDF8') + path('M42 -62C48 -96 64 -116 78 -124C84 -96 80 -64 70 -40Z', '#D8343A'))}${path('M0 -76C70 -76 98 -30 84 20C66 70 30 92 0 112C-30 92 -66 70 -84 20C-98 -30 -70 -76 0 -76Z', '#FFFDF8', 'stroke="#D8CCD0" stroke-width="4"')}${mirrored(path('M18 4C34 -14 60 -14 72 -22C66 6 42 20 18 4Z', DARK) + line('M30 44L70 34M32 58L66 56', '#D8343A', 6))}${path('M0 -66L14 -38L0 -14L-14 -38Z', '#D8343A')}<ellipse cy="94" rx="13" ry="9" fill="${DARK}"/></g>`,
  },
  loupe: {
    face: () =>
      `${line('M-116 410C-60 396 10 412 26 430M86 428L116 410', '#8A6A48', 5)}<circle cx="55" cy="450" r="41" fill="#8A6232"/><circle cx="55" cy="450" r="35" fill="${GOLD}"/><circle cx="56" cy="453" r="26" fill="#5A4020"/><circle cx="57" cy="455" r="21" fill="#A8D8EC"/><circle cx="57" cy="455" r="9" fill="#2A3A4A"/><path d="M44 448L56 438" stroke="#fff" stroke-width="6" stroke-linecap="round" opacity=".9"/>`,
  },
  monocle: {
    face: () =>
      `<circle cx="54" cy="450" r="37" fill="#fff" fill-opacity=".14" stroke="${GOLD}" stroke-width="7"/>${line('M84 474C104 540 96 620 70 700', GOLD, 3.4)}`,
  },
  // With slices of cucumber on the eyes.
  facepack: {
    face: () =>
      `<g clip-path="url(#head)"><path fill="#CDE6C4" fill-rule="evenodd" d="M-130 300H130V640H-130ZM-42 554C-20 532 20 532 42 554C20 582 -20 582 -42 554Z"/></g>${mirrored('<circle cx="55" cy="450" r="38" fill="#4E8A42"/><circle cx="55" cy="450" r="33" fill="#E4F4CC"/><circle cx="55" cy="450" r="13" fill="none" stroke="#A8CC88" stroke-width="8" stroke-dasharray="4 6"/>')}`,
  },
  /** Seen in the cold. */
  breath: {
    face: () =>
      `<g filter="url(#drape)" fill="#FFFFFF">${[
        [70, 566, 34, 20],
        [120, 554, 40, 27],
        [174, 536, 42, 32],
        [214, 508, 30, 24],
      ]
        .map(
          ([x, y, w, h], n) =>
            `<ellipse cx="${x}" cy="${y}" rx="${w}" ry="${h}" opacity="${0.85 - n * 0.14}"/>`,
        )
        .join('')}</g>`,
  },
  cigarette: {
    face: () =>
      inMouth(
        `<g transform="rotate(14)"><rect y="-5" width="62" height="11" rx="4" fill="#FBF8F2"/><rect y="-5" width="19" height="11" rx="4" fill="#D89A58"/><rect x="58" y="-5" width="8" height="11" rx="4" fill="#E8643C"/></g>`,
      ),
  },
  cigar: {
    face: () =>
      inMouth(
        `<g transform="rotate(10)"><rect y="-9" width="86" height="19" rx="8" fill="#6E4630"/><rect x="20" y="-9" width="14" height="19" fill="${GOLD}"/><rect x="78" y="-9" width="12" height="19" rx="6" fill="#E8643C"/></g><g transform="translate(92 0)">${smoke}</g>`,
      ),
  },
  toothpick: { face: () => inMouth(line('M0 0L62 18', '#A8743E', 8) + line('M0 0L62 18', '#F0CC90', 5)) },
  grass: {
    face: () =>
      inMouth(
        `${line('M0 0C30 8 60 0 90 -22', '#8A9A3E', 5)}${[60, 72, 84].map((x) => `<ellipse transform="translate(${x} ${-(x - 52) * 0.5}) rotate(-40)" rx="10" ry="4.6" fill="#D8B65A"/>`).join('')}`,
      ),
  },
  pipe: {
    face: () =>
      inMouth(
        `${line('M0 0C30 8 50 26 62 34', '#2E2024', 10)}${path('M50 2C66 -4 92 -4 106 2C106 40 98 62 78 62C60 62 48 44 50 2Z', '#7A4630')}<ellipse cx="78" cy="2" rx="28" ry="8" fill="#3A2420"/><g transform="translate(78 -6)">${smoke}</g>`,
      ),
  },
  // As they smoked it in old Korea and Japan.
  longpipe: {
    face: () =>
      inMouth(
        `${line('M0 0L176 92', '#2E2024', 11)}${line('M0 0L34 18M140 73L182 95', '#D8B65A', 13)}${path('M168 84H206V64H168Z', '#D8B65A')}<ellipse cx="187" cy="64" rx="20" ry="6" fill="#3A2420"/><g transform="translate(187 58)">${smoke}</g>`,
      ),
  },
  lollipop: {
    face: () =>
      inMouth(
        `${line('M-6 2L64 18', '#FBF8F2', 7)}<circle cx="-4" cy="2" r="15" fill="#E85A7A"/><circle cx="-9" cy="-3" r="4" fill="#fff" opacity=".8"/>`,
      ),
  },
  gum: {
    face: () =>
      '<circle cx="4" cy="566" r="38" fill="#F59AC0" opacity=".93"/><ellipse cx="-10" cy="550" rx="10" ry="7" fill="#fff" opacity=".7"/>',
  },
  roseinmouth: {
    face: () =>
      `${line('M-70 566C-30 554 30 554 84 562', '#3E7A48', 7)}${path('M-30 560C-44 542 -56 546 -60 552C-50 562 -40 564 -30 560Z', '#4E9A58')}<circle cx="98" cy="560" r="22" fill="#C8282E"/>${line('M88 556C94 544 108 548 104 560C100 570 90 564 96 558', '#8E1A22', 4)}`,
  },
  towel: {
    front: (c) => {
      const side = (x, low) =>
        `${path(`M${x * 58} 628C${x * 92} 660 ${x * 128} 700 ${x * 126} ${low}L${x * 56} ${low + 6}C${x * 56} 740 ${x * 50} 690 ${x * 34} 664Z`, c)}${line(`M${x * 58} ${low - 30}L${x * 124} ${low - 36}M${x * 58} ${low - 18}L${x * 124} ${low - 24}`, '#6FA8D0', 5)}`;
      return `<g transform="translate(3 8)" opacity=".22">${path('M-60 640C-130 700 -126 860 -126 880H-56C-56 760 -50 700 0 690C50 700 56 760 56 850H126C126 800 130 700 60 640Z', '#1C0E2C')}</g>${path('M-78 634C-40 676 40 676 78 634C74 660 60 700 0 700C-60 700 -74 660 -78 634Z', darker(c, 0.12))}${side(-1, 876)}${side(1, 844)}`;
    },
  },
  chain: {
    front: (c) =>
      hanging(
        15,
        88,
        108,
        (k) =>
          `<ellipse rx="14" ry="${k % 2 ? 6 : 10}" fill="none" stroke="${darker(c, 0.3)}" stroke-width="9"/><ellipse rx="14" ry="${k % 2 ? 6 : 10}" fill="none" stroke="${c}" stroke-width="6"/>`,
      ),
  },
  tape: {
    front: (c) =>
      `${path('M-74 640C-40 690 40 690 74 640C104 700 108 780 96 880L60 878C66 790 66 730 54 700C20 716 -20 716 -54 700C-66 740 -66 800 -62 846L-98 848C-106 770 -104 700 -74 640Z', c)}${repeat(9, (k) => line(`M${101 - k * 0.6} ${716 + k * 18}l${k % 2 ? -11 : -20} -1M${-103 + k * 0.4} ${706 + k * 16}l${k % 2 ? 11 : 20} 1`, DARK, 3))}`,
  },
  medal: {
    front: (c) =>
      `${mirrored(path('M62 652L84 660L16 830L-4 812Z', '#B8272F'))}${mirrored(line('M73 656L6 820', '#F6F3EE', 5))}<circle cy="846" r="42" fill="${darker(c, 0.2)}"/><circle cy="844" r="38" fill="${c}"/>${path('M0 -22L6 -7L22 -6L10 5L14 21L0 12L-14 21L-10 5L-22 -6L-6 -7Z', lighter(c, 0.6), 'transform="translate(0 845)"')}`,
  },
  badge: {
    front: (c) =>
      `${mirrored(line('M64 656C50 740 24 790 0 812', c, 9))}<rect x="-42" y="812" width="84" height="76" rx="8" fill="#FBFBFD" stroke="#B9BECC" stroke-width="3"/><circle cx="-18" cy="842" r="12" fill="#C99470"/><path d="M-34 874C-32 856 -4 856 -2 874Z" fill="#5E7A8E"/>${line('M8 836H32M8 852H30M8 868H26', '#8E98A8', 5)}`,
  },
  lei: {
    front: (c) =>
      hanging(
        17,
        122,
        190,
        (k) =>
          `${[0, 72, 144, 216, 288].map((a) => `<ellipse transform="rotate(${a + k * 20}) translate(0 -13)" rx="10" ry="14" fill="${k % 3 === 1 ? '#FFF6F0' : k % 3 ? '#F2C24E' : c}"/>`).join('')}<circle r="6" fill="#E89A3C"/>`,
      ),
  },
  boa: {
    front: (c) =>
      hanging(
        15,
        150,
        170,
        (k) =>
          `<g transform="rotate(${k * 29})">${[0, 45, 90, 135, 180, 225, 270, 315].map((a) => `<path transform="rotate(${a})" d="M0 0C18 -16 14 -38 0 -50C-14 -38 -18 -16 0 0Z" fill="${a % 90 ? c : lighter(c, 0.25)}"/>`).join('')}</g>`,
      ),
  },
  whistle: {
    front: () =>
      `${mirrored(line('M64 654C44 740 20 780 0 796', '#D8343A', 6))}<circle cy="820" r="21" fill="${STEEL}"/><rect x="-4" y="799" width="46" height="19" rx="5" fill="${STEEL}"/><circle cy="820" r="8" fill="#5A6274"/>`,
  },
  pearls: THINGS.pearls,
  bowtie: {
    front: (c) =>
      `<g transform="translate(0 694)">${mirrored(path('M8 0C30 -28 62 -30 72 -22C78 0 78 16 70 30C50 30 24 18 8 6Z', c) + line('M18 0C36 -6 50 -6 60 -4', darker(c, 0.4), 3, 'opacity=".6"'))}<rect x="-13" y="-12" width="26" height="26" rx="7" fill="${darker(c, 0.2)}"/></g>`,
  },
  sash: {
    body: (c) =>
      `<g clip-path="url(#torso)">${line('M-190 660C-80 760 60 850 260 930', darker(c, 0.3), 80)}${line('M-190 660C-80 760 60 850 260 930', c, 72)}${line('M-212 686C-100 786 40 876 250 956M-168 634C-60 734 80 824 270 904', GOLD, 4)}</g>`,
  },
};
export const EXTRA_NAMES = Object.keys(EXTRAS);

/** What they are made of where no colour was named. */
const EXTRA_COLORS = {
  ...MYTH_COLORS,
  inbed: '#A8BCDC',
  attable: '#A8744A',
  desklamp: '#2E8A7E',
  cyborg: '#5E7A8E',
  pearls: '#F4EEE6',
  wheelchair: '#3C6A9A',
  hearingaid: '#7E8A98',
  prosthesis: '#5E7A8E',
  mask: '#A8D0E0',
  chinmask: '#A8D0E0',
  gasmask: '#6E7A6A',
  domino: '#2A2630',
  luchador: '#B8272F',
  towel: '#FBFAF6',
  chain: '#E8B64C',
  tape: '#F2CF5E',
  medal: '#E8B64C',
  badge: '#3C78B8',
  lei: '#F08AA8',
  boa: '#E8609A',
  bowtie: '#B8272F',
  necktie: '#B8272F',
  scales: '#5E9A6E',
  collar: '#B8272F',
  bellcollar: '#B8272F',
  sash: '#B8272F',
};

/** All that lies in one layer; `half` is half the width of the shoulders. */
export const extrasIn = (layer, extras = [], half = 212) =>
  extras
    .map(({ name, color }) => EXTRAS[name][layer]?.(color || EXTRA_COLORS[name] || '#8E939E', half) ?? '')
    .join('');

/** In the one hand or in the other, in both arms, on the back, or too large for anything else. */
export const hold = (name) => {
  const { front, behind } = THINGS[name] ?? {};
  if (!front || behind) return 'back';
  const [, x = 0] = /^\s*<g transform="translate\((-?\d+) /.exec(front('#8E939E')) ?? [];
  if (!x) return 'large';
  return x > 119 ? 'hand' : x < -119 ? 'left' : x === '0' ? 'large' : 'arms';
};

/** How a second thing is held: in the other hand, as it is, beside what is in the arms, or not at all. */
export function holdAlso(first, second) {
  const holds = [hold(first), hold(second)];
  const has = (one) => holds.includes(one);
  if (first === second) return undefined;
  if (has('back')) return holds[0] === holds[1] ? undefined : 'same';
  if (holds[0] === holds[1]) return has('hand') || has('left') ? 'other' : undefined;
  return has('hand') && has('left') ? 'same' : has('hand') && has('arms') ? 'beside' : undefined;
}
