// What makes somebody a tengu, a centaur or a gnome, who looks like a person otherwise: worn like the extras of people.
import { darker, lighter, line, mirrored, path, repeat } from './pen.mjs';

const DARK = '#2A2430';
const GOLD = '#E8B64C';
/** Up from the head, with its own small face. */
const serpent = (turn, long, c) =>
  `<g transform="translate(0 340) rotate(${turn})">${line(`M0 -60C40 ${-long * 0.5} -44 ${-long * 0.7} 6 ${-long}`, darker(c, 0.24), 34)}${line(`M0 -60C40 ${-long * 0.5} -44 ${-long * 0.7} 6 ${-long}`, c, 25)}<g transform="translate(8 ${-long - 8})"><ellipse rx="19" ry="25" fill="${c}"/><circle cx="-8" cy="-6" r="4.6" fill="#FBE08A"/><circle cx="8" cy="-6" r="4.6" fill="#FBE08A"/>${line('M0 -22V-40M0 -40L-7 -50M0 -40L7 -50', '#D8405E', 4)}</g></g>`;

export const MYTHS = {
  tengunose: {
    face: (c) =>
      path(
        'M-20 462C-26 500 -22 524 4 536L168 584C204 590 212 550 178 538L34 486C24 478 22 468 18 462Z',
        '#1C0E2C',
        'opacity=".24" transform="translate(4 14)"',
      ) +
      path('M-20 462C-26 500 -22 524 4 536L168 584C204 590 212 550 178 538L34 486C24 478 22 468 18 462Z', c) +
      line('M6 486C20 500 90 518 170 548', '#fff', 9, 'opacity=".34"') +
      // The small cap of those who live in the mountains.
      `${path('M-44 306L-34 238L0 222L34 238L44 306C14 292 -14 292 -44 306Z', DARK)}${line('M-34 238L0 256L34 238M0 256V296', '#5E586A', 5)}${line('M-44 300C-90 316 -110 350 -112 400M44 300C90 316 110 350 112 400', '#F4F0E6', 5)}`,
  },
  serpents: {
    behind: (c) =>
      [-74, -50, -26, 0, 26, 50, 74].map((turn, n) => serpent(turn, 230 + (n % 2) * 46, c)).join(''),
    face: (c) =>
      [-62, -38, -13, 13, 38, 62]
        .map((turn, n) => serpent(turn, 150 + (n % 2) * 34, lighter(c, 0.14)))
        .join(''),
  },
  horsebody: {
    behind: (c) =>
      path('M30 1130V730C130 690 250 660 330 690C400 710 440 790 440 900V1130Z', c) +
      line('M140 712C220 684 290 682 340 704', lighter(c, 0.4), 13, 'opacity=".5"') +
      path(
        'M350 700C400 600 440 620 450 700C460 800 430 900 420 960C400 860 400 780 350 730Z',
        darker(c, 0.5),
      ) +
      line('M380 690C420 700 430 800 424 900', lighter(c, 0.2), 5, 'opacity=".5"'),
  },
  // Of yellow paper, against the undead.
  talisman: {
    face: () =>
      `${path('M-33 300H33L36 520C12 526 -12 526 -36 520Z', '#F4D05E')}${line('M-18 326H18M0 318V360M-20 350C-8 372 8 372 20 350M-16 388H16M-16 388V420H16V388M0 400V470M-18 446L0 470L18 446M-14 492H14', '#C8282E', 6)}`,
  },
  // Of the doctors who went to those with the plague.
  plaguemask: {
    face: () =>
      `${path('M0 330C80 326 118 370 118 450C116 540 70 606 0 610C-70 606 -116 540 -118 450C-118 370 -80 326 0 330Z', '#5E4434')}${path('M-50 490C-20 466 20 466 50 490C62 600 50 700 20 776C10 790 -4 786 -8 770C-40 700 -62 600 -50 490Z', '#7A5A44', 'stroke="#3A2820" stroke-width="5"')}${line('M0 480C-6 590 0 690 10 770M-40 540L-24 548M-44 580L-28 588M-42 620L-26 628M40 540L24 548M44 580L28 588M42 620L26 628', '#3A2820', 5)}${mirrored('<circle cx="56" cy="436" r="37" fill="#2A2024"/><circle cx="56" cy="436" r="28" fill="#8EB0A8"/><ellipse cx="46" cy="424" rx="10" ry="7" fill="#fff" opacity=".8"/><circle cx="56" cy="436" r="37" fill="none" stroke="#C89A4E" stroke-width="7"/>')}`,
  },
  // That grows and shrinks as he wants.
  goldstaff: {
    behind: () =>
      line('M-300 800L270 90', '#3A2024', 40) +
      line('M-300 800L270 90', '#C8282E', 30) +
      line('M-300 800L-220 700M190 190L270 90', '#F2C84E', 38) +
      line('M-290 780L250 108', '#fff', 5, 'opacity=".34"'),
  },
  bolts: {
    front: () =>
      mirrored(
        `<rect x="62" y="604" width="44" height="22" rx="5" fill="#A8AEBC"/><rect x="98" y="594" width="17" height="42" rx="5" fill="#8A90A0"/>`,
      ),
    face: () => line('M-92 350L-28 334M-80 334L-76 362M-62 330L-58 358M-44 326L-40 352', '#5E3A44', 5),
  },
  // It stands on the forehead.
  thirdeye: {
    face: () =>
      '<g transform="translate(0 366)"><path d="M-34 0C-18 -24 18 -24 34 0C18 20 -18 20 -34 0Z" fill="#FFFBF7" stroke="#3A2430" stroke-width="5"/><circle r="14" fill="#8A5AC8"/><circle r="7" fill="#140A12"/><circle cx="-5" cy="-5" r="4" fill="#fff"/></g>',
  },
  gnomehat: {
    face: (c) =>
      `${path('M-136 344C-130 240 -60 110 30 46C66 130 124 240 136 344C70 300 -70 300 -136 344Z', c)}${path('M30 46C66 130 124 240 136 344C110 326 80 316 50 312C60 220 50 130 30 46Z', '#1C0E2C', 'opacity=".18"')}${line('M-130 338C-70 300 70 300 130 338', lighter(c, 0.3), 13)}${line('M-60 200C-20 216 30 214 60 196', darker(c, 0.3), 5, 'opacity=".5"')}`,
  },
  // With a buckle, and a leaf of clover.
  luckyhat: {
    face: (c) =>
      `${path('M-190 326C-120 300 120 300 190 326C170 366 -170 366 -190 326Z', darker(c, 0.16))}${path('M-104 330L-118 150C-60 130 60 130 118 150L104 330C50 312 -50 312 -104 330Z', c)}${path('M-107 282C-50 264 50 264 107 282L104 330C50 312 -50 312 -104 330Z', DARK)}<rect x="-34" y="268" width="68" height="54" rx="5" fill="none" stroke="${GOLD}" stroke-width="12"/><g transform="translate(84 240)">${[0, 90, 180, 270].map((turn) => `<path transform="rotate(${turn})" d="M0 0C-26 -10 -24 -36 -8 -36C-2 -36 0 -30 0 -28C0 -30 2 -36 8 -36C24 -36 26 -10 0 0Z" fill="#8AD06A"/>`).join('')}</g>`,
  },
  // The red one of Saci.
  redcap: {
    face: (c) =>
      `${path('M-128 336C-134 220 -60 150 30 150C130 150 206 200 216 290C220 330 190 340 178 316C160 280 130 276 112 290L124 336C60 306 -60 306 -128 336Z', c)}${path('M112 290C130 276 160 280 178 316C190 340 220 330 216 290C190 250 140 250 112 290Z', darker(c, 0.26))}${line('M-126 330C-60 302 60 302 122 330', darker(c, 0.2), 17)}`,
  },
  moonrabbit: {
    behind: () =>
      '<circle cy="470" r="350" fill="#FBF4D0"/><circle cx="-150" cy="300" r="46" fill="#E8DCA8" opacity=".6"/><circle cx="220" cy="560" r="60" fill="#E8DCA8" opacity=".6"/>',
  },
  flames: {
    behind: () =>
      repeat(13, (n) => {
        const x = -300 + n * 50;
        const high = 330 + (n % 3) * 90 - Math.abs(n - 6) * 16;
        return `${path(`M${x - 54} 900C${x - 80} ${900 - high * 0.5} ${x - 10} ${900 - high * 0.7} ${x + 10} ${900 - high * 1.4}C${x + 30} ${900 - high * 0.8} ${x + 80} ${900 - high * 0.5} ${x + 54} 900Z`, n % 2 ? '#F0702E' : '#F8A83E')}`;
      }),
  },
};

export const MYTH_COLORS = {
  tengunose: '#C8403A',
  serpents: '#5E9A5E',
  horsebody: '#8A5434',
  gnomehat: '#C8322E',
  luckyhat: '#3E8A4E',
  redcap: '#D8282E',
};

/** Two or four arms more, raised at both sides. */
export const moreArms = (count, sleeve, skin) =>
  mirrored(
    repeat(count / 2 - 1, (n) => {
      const [x, y] = [
        [330, 470],
        [372, 700],
      ][n];
      return `${line(`M150 ${720 + n * 60}C230 ${760 + n * 50} 300 ${730 + n * 70} ${x} ${y + 50}`, darker(sleeve, 0.3), 78)}${line(`M150 ${720 + n * 60}C230 ${760 + n * 50} 300 ${730 + n * 70} ${x} ${y + 50}`, sleeve, 68)}<g transform="translate(${x + 4} ${y}) rotate(${n * 20 + 6})">${line('M-20 0L-34 -44M-4 -6L-8 -60M14 -4L20 -56M26 6L46 -34M-24 14L-56 0', darker(skin, 0.3), 21)}${line('M-20 0L-34 -44M-4 -6L-8 -60M14 -4L20 -56M26 6L46 -34M-24 14L-56 0', skin, 17)}<ellipse rx="33" ry="36" fill="${skin}"/></g>`;
    }),
  );
