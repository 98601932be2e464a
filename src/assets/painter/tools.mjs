// What people play, work and celebrate with. `front` lies before them, `behind` stands behind their shoulders.
import { line, mirrored, mix, path, repeat } from './pen.mjs';

const WOOD = '#8A5A3C';
const STEEL = '#B8C0CE';
const at = (x, y, turn, drawn, size = 1) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${size})">${drawn}</g>`;
const rod = (x, y, w, h, color, round = w / 2) =>
  `<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="${round}" fill="${color}"/><rect x="${x + w * 0.18}" y="${y + 4}" width="${w * 0.24}" height="${h - 8}" rx="${w * 0.12}" fill="#fff" opacity=".24"/>`;
const disc = (x, y, size, color, more = '') =>
  `<circle cx="${x}" cy="${y}" r="${size}" fill="${color}" ${more}/>`;

/** The body of a violin or a cello, with its neck and strings. */
const strung = (c, size) =>
  `<g transform="scale(${size})">${rod(-9, -250, 18, 170, '#2E2028', 5)}${path('M-16 -262C-30 -290 -4 -306 6 -290C14 -278 2 -268 -4 -276M-16 -262H16V-240H-16Z', '#5A3424')}
    ${path('M0 -92C60 -96 84 -56 62 -20C50 0 56 20 76 46C96 96 50 130 0 130C-50 130 -96 96 -76 46C-56 20 -50 0 -62 -20C-84 -56 -60 -96 0 -92Z', c)}${path('M0 -92C60 -96 84 -56 62 -20C50 0 56 20 76 46C96 96 50 130 0 130Z', '#2A1014', 'opacity=".16"')}
    ${mirrored(line('M34 -8C26 6 42 20 32 36', '#2A1420', 5))}${rod(-12, 50, 24, 60, '#2E2028', 6)}${line('M-6 -240V60M0 -240V60M6 -240V60', '#F4ECD8', 1.8, 'opacity=".8"')}${line('M-24 32H24', '#D9B88A', 6)}</g>`;
const keys = (x, count, w, y, high) =>
  repeat(
    count,
    (n) => `<rect x="${x + n * w}" y="${y}" width="${w - 2}" height="${high}" rx="3" fill="#FFFDF6"/>`,
  ) +
  repeat(count - 1, (n) =>
    [2, 6].includes(n % 7)
      ? ''
      : `<rect x="${x + n * w + w * 0.66}" y="${y}" width="${w * 0.6}" height="${high * 0.6}" rx="2" fill="#2A2430"/>`,
  );

export const TOOLS = {
  glass: {
    front: (c) =>
      at(
        168,
        838,
        0,
        `${path('M-46 -86H46C50 -20 30 16 0 20C-30 16 -50 -20 -46 -86Z', '#E8F2FA', 'opacity=".6"')}${path('M-45 -50H45C44 -12 28 12 0 16C-28 12 -44 -12 -45 -50Z', mix(c, '#8E2236', 0.7))}${line('M0 18V96M-36 100H36', '#E8F2FA', 7)}${line('M-32 -74C-36 -40 -28 -16 -16 -4', '#fff', 6, 'opacity=".6"')}`,
      ),
  },
  violin: {
    front: () =>
      at(-92, 850, 58, strung('#A8562E', 0.92)) +
      line('M-200 930L40 700', '#5A3424', 7) +
      line('M-196 936L46 708', '#F4ECD8', 2.4),
  },
  cello: {
    front: () => at(-176, 960, -14, strung('#9A4A26', 1.25)) + line('M-300 960L60 860', '#5A3424', 8),
  },
  sax: {
    front: () =>
      line('M-10 690C10 700 20 720 16 760L-4 900C-14 980 90 990 104 900', '#C98A2E', 32) +
      line('M-10 690C10 700 20 720 16 760L-4 900C-14 980 90 990 104 900', '#F2C65E', 18) +
      path('M74 900C60 850 60 820 44 796C90 776 150 790 170 816C140 836 134 870 132 906Z', '#F2C65E') +
      `<ellipse cx="108" cy="804" rx="62" ry="16" transform="rotate(10 108 804)" fill="#B8782A"/>` +
      repeat(5, (n) => disc(12 - n * 4, 770 + n * 30, 8, '#FFF3C4')),
  },
  trumpet: {
    front: () =>
      line('M-40 760H180M20 760V830H120V760', '#D9A03C', 15) +
      line('M-40 757H180', '#FFE9A8', 5) +
      path('M170 746C210 736 240 712 256 686V834C240 808 210 784 170 774Z', '#E8B64C') +
      `<ellipse cx="256" cy="760" rx="13" ry="74" fill="#B8782A"/>` +
      repeat(3, (n) => rod(44 + n * 24, 724, 13, 60, '#F2D48A', 5)),
  },
  flute: {
    front: () =>
      at(
        40,
        790,
        -12,
        `${rod(-200, -11, 400, 22, '#D8DEE8', 10)}${repeat(9, (n) => disc(-90 + n * 28, 0, 7, '#8E98A8'))}`,
      ),
  },
  drum: {
    front: (c) =>
      at(
        60,
        890,
        0,
        `${path('M-130 -50H130V90C80 124 -80 124 -130 90Z', mix(c, '#B8323C', 0.6))}<ellipse cy="-50" rx="130" ry="36" fill="#FBF4E4"/><ellipse cy="-50" rx="130" ry="36" fill="none" stroke="#E8B64C" stroke-width="10"/>${line(
          repeat(6, (n) => `M${-120 + n * 48} -20L${-96 + n * 48} 100L${-72 + n * 48} -20`),
          '#FBF4E4',
          5,
        )}`,
      ) +
      line('M-90 760L20 836M210 750L100 834', WOOD, 11) +
      disc(20, 836, 11, '#D9B88A') +
      disc(100, 834, 11, '#D9B88A'),
  },
  piano: {
    front: () =>
      `${path('M-330 838H330V1130H-330Z', '#241F2A')}<rect x="-330" y="838" width="660" height="18" fill="#fff" opacity=".14"/>${keys(-300, 20, 30, 866, 92)}`,
  },
  accordion: {
    front: (c) =>
      at(
        20,
        860,
        0,
        `${repeat(9, (n) => path(`M${-70 + n * 16} -84L${-62 + n * 16} -92L${-54 + n * 16} -84V84L${-62 + n * 16} 92L${-70 + n * 16} 84Z`, n % 2 ? '#F4ECD8' : mix(c, '#B8323C', 0.7)))}${path('M-130 -96H-66V96H-130Z M74 -96H140V96H74Z', mix(c, '#8E2236', 0.8))}${repeat(7, (n) => `<rect x="-126" y="${-84 + n * 24}" width="44" height="20" rx="3" fill="#FFFDF6"/>`)}${repeat(8, (n) => disc(96 + (n % 2) * 22, -70 + Math.floor(n / 2) * 44, 6, '#F6E8C0'))}`,
      ),
  },
  harp: {
    front: () =>
      line(
        'M-250 1080C-230 900 -210 760 -170 640C-120 600 -60 660 10 640C-20 800 -110 960 -230 1080',
        '#C9963E',
        20,
      ) +
      line(
        repeat(9, (n) => `M${-160 + n * 16} ${656 + Math.sin(n) * 6}L${-216 + n * 12} ${1050 - n * 28}`),
        '#F8F0D8',
        2.6,
      ),
  },
  bow: {
    behind: () =>
      line('M150 520C300 640 330 860 240 1060', WOOD, 17) +
      line('M150 520L240 1060', '#F4ECD8', 3) +
      at(
        -150,
        640,
        -22,
        repeat(
          4,
          (n) =>
            line(`M${-24 + n * 16} 60V-90`, '#B89068', 6) +
            path(
              'M-8 -90L0 -130L8 -90L8 -60H-8Z',
              n % 2 ? '#E8E0D0' : '#C8503E',
              `transform="translate(${-24 + n * 16} 0)"`,
            ),
        ) + rod(-36, 20, 72, 260, '#6E4A34', 16),
      ),
  },
  axe: {
    front: () =>
      at(
        -176,
        800,
        14,
        `${rod(-12, -120, 24, 420, WOOD)}${path('M8 -110C50 -130 90 -150 112 -128C122 -90 118 -40 104 -8C80 -20 50 -40 8 -46Z', STEEL)}${path('M112 -128C122 -90 118 -40 104 -8C100 -50 104 -90 112 -128Z', '#F4F8FC')}`,
      ),
  },
  hammer: {
    front: () =>
      at(
        150,
        800,
        20,
        `${rod(-11, -60, 22, 280, WOOD)}${path('M-64 -104H50C66 -104 74 -94 74 -80C74 -66 66 -56 50 -56H-64Z', STEEL)}${line('M-56 -92H48', '#fff', 6, 'opacity=".6"')}`,
      ),
  },
  wrench: {
    front: () =>
      at(
        150,
        800,
        28,
        `${rod(-15, -40, 30, 260, STEEL)}${path('M-46 -104C-40 -60 -24 -40 0 -40C24 -40 40 -60 46 -104L20 -116V-80C14 -70 -14 -70 -20 -80V-116Z', STEEL)}`,
      ),
  },
  knife: {
    front: () =>
      at(
        150,
        830,
        24,
        `${rod(-15, 30, 30, 120, '#3A2A33', 10)}${path('M-17 32V-120C-14 -146 14 -150 30 -120C36 -70 34 -20 17 32Z', '#DDE4EE')}${line('M24 -110C28 -70 26 -20 14 26', '#fff', 5)}`,
      ),
  },
  spoon: {
    front: () =>
      at(
        156,
        800,
        22,
        `${rod(-9, -30, 18, 250, '#B98A5A')}<ellipse cy="-72" rx="36" ry="52" fill="#C89A68"/><ellipse cx="-3" cy="-74" rx="25" ry="39" fill="#A8784A"/>`,
      ),
  },
  broom: {
    behind: () =>
      at(
        190,
        640,
        14,
        `${rod(-10, -300, 20, 700, WOOD)}${path('M-20 -300C-40 -380 -60 -420 -64 -470H64C60 -420 40 -380 20 -300Z', '#D9B05E')}${line('M-40 -460L-14 -320M-14 -466L-4 -320M14 -466L4 -320M40 -460L14 -320', '#A87E3A', 5)}${line('M-24 -330H24', '#B8323C', 11)}`,
      ),
  },
  flowerhand: {
    front: (c) =>
      at(
        140,
        800,
        12,
        `${line('M0 -60C6 20 0 90 -6 190', '#4E8A52', 10)}${path('M2 60C40 30 70 40 84 64C56 84 26 84 2 60Z', '#5F9A62')}${repeat(8, (n) => `<ellipse transform="translate(0 -80) rotate(${n * 45}) translate(0 -32)" rx="19" ry="32" fill="${n % 2 ? mix(c, '#E0466E', 0.6) : mix(c, '#F6A0B4', 0.6)}"/>`)}${disc(0, -80, 20, '#F6C453')}`,
      ),
  },
  candle: {
    front: () =>
      `${disc(150, 740, 110, '#FFC070', 'opacity=".26"')}${disc(150, 746, 60, '#FFD58A', 'opacity=".34"')}${rod(130, 780, 40, 150, '#FBF4E4', 6)}${path('M150 704C172 734 166 766 150 772C134 766 128 734 150 704Z', '#FFB03C')}${path('M150 734C158 750 156 764 150 768C144 764 142 750 150 734Z', '#FFF3C4')}`,
  },
  newspaper: {
    front: () =>
      at(
        40,
        880,
        -5,
        `${path('M-170 -96L-4 -80V110L-170 96Z', '#F6F1E4')}${path('M170 -96L4 -80V110L170 96Z', '#E9E2D2')}${line('M-150 -72L-24 -60M150 -72L24 -60', '#3A3440', 13)}${line(
          repeat(
            6,
            (n) =>
              `M-150 ${-40 + n * 22}L-84 ${-34 + n * 22}M-74 ${-33 + n * 22}L-20 ${-28 + n * 22}M150 ${-40 + n * 22}L84 ${-34 + n * 22}`,
          ),
          '#8A8490',
          4,
        )}<rect x="24" y="-24" width="52" height="60" fill="#A8A2A8"/>`,
      ),
  },
  letter: {
    front: () =>
      at(
        110,
        850,
        -8,
        `<rect x="-96" y="-62" width="192" height="124" rx="6" fill="#FBF6EA"/>${line('M-92 -58L0 18L92 -58', '#C9BCA4', 5)}${disc(0, 18, 17, '#B8323C')}`,
      ),
  },
  map: {
    front: () =>
      at(
        60,
        870,
        -6,
        `${path('M-150 -84C-100 -96 -50 -76 0 -86C50 -96 100 -76 150 -88V84C100 96 50 76 0 88C-50 96 -100 76 -150 88Z', '#E8CE98')}${line('M-110 40C-70 -10 -30 50 10 0S80 -30 100 -50', '#8A5A3C', 6, 'stroke-dasharray="14 12"')}${line('M86 -66L114 -38M114 -66L86 -38', '#C8382E', 9)}${path('M-100 -50L-84 -20L-116 -20Z', '#7F9A62')}`,
      ),
  },
  laptop: {
    front: () =>
      `${path('M-150 800H150L166 950H-166Z', '#C4CAD6')}${path('M-150 800H150L152 820H-152Z', '#fff', 'opacity=".5"')}${disc(0, 876, 17, '#8E98A8')}`,
  },
  phone: {
    front: () =>
      at(
        150,
        820,
        10,
        `<rect x="-42" y="-84" width="84" height="168" rx="15" fill="#241F2A"/><rect x="-34" y="-72" width="68" height="140" rx="7" fill="#7FB8E8"/>${path('M-34 20C0 0 20 30 34 10V61H-34Z', '#F2C879')}`,
      ),
  },
  brush: {
    front: () =>
      at(
        150,
        800,
        26,
        `${rod(-8, -60, 16, 240, WOOD)}<rect x="-11" y="-92" width="22" height="36" fill="${STEEL}"/>${path('M-11 -92C-20 -130 -4 -150 2 -166C12 -146 20 -124 11 -92Z', '#2E3A5A')}`,
      ),
  },
  wand: {
    front: () =>
      at(
        -176,
        790,
        -24,
        `${rod(-7, -100, 14, 300, '#4A3430')}${disc(0, -112, 56, '#FFE9A8', 'opacity=".34"')}${path('M0 -156L11 -124L45 -122L18 -101L28 -68L0 -88L-28 -68L-18 -101L-45 -122L-11 -124Z', '#FFD86A')}`,
      ),
  },
  telescope: {
    front: () =>
      at(
        90,
        800,
        -28,
        `${rod(-160, -19, 150, 38, '#8A5A3C', 8)}${rod(-20, -27, 130, 54, '#C9963E', 8)}${rod(100, -35, 84, 70, '#8A5A3C', 8)}${line('M-10 -26V26M104 -34V34', '#F6E0A0', 7)}`,
      ),
  },
  bread: {
    front: () =>
      at(
        100,
        870,
        -14,
        `${path('M-150 10C-160 -50 -90 -66 0 -64C90 -66 160 -50 150 10C140 50 70 56 0 56C-70 56 -140 50 -150 10Z', '#C98A44')}${path('M-140 -6C-130 -44 -70 -54 0 -52C70 -54 120 -46 136 -14C80 -34 -80 -34 -140 -6Z', '#E8B878')}${line('M-90 -40L-64 10M-34 -46L-8 8M24 -46L50 8M82 -40L104 6', '#F6DCA8', 10)}`,
      ),
  },
  cake: {
    front: (c) =>
      at(
        60,
        880,
        0,
        `<ellipse cy="70" rx="140" ry="20" fill="#F4F0EC"/>${path('M-110 -20H110V60C60 84 -60 84 -110 60Z', '#F6DCA8')}${path('M-114 -30C-60 -54 60 -54 114 -30V4C100 26 84 4 66 8C50 30 30 4 8 10C-14 32 -34 6 -56 10C-76 28 -100 24 -114 4Z', mix(c, '#F6A8BC', 0.8))}${repeat(3, (n) => rod(-50 + n * 44, -104, 12, 64, ['#8CC8F0', '#F2C24E', '#E8849C'][n], 3) + path('M0 -20C8 -8 6 2 0 4C-6 2 -8 -8 0 -20Z', '#FFB03C', `transform="translate(${-44 + n * 44} -108)"`))}`,
      ),
  },
  fish: {
    front: () =>
      at(
        80,
        860,
        -14,
        `${path('M-130 0C-80 -60 40 -64 110 -10L170 -50C160 -14 160 20 172 56L110 14C40 66 -80 60 -130 0Z', '#8EA8B8')}${path('M-130 0C-80 40 40 50 110 10C40 66 -80 60 -130 0Z', '#E4ECF2')}${disc(-86, -10, 10, '#fff')}${disc(-86, -10, 5, '#241F2A')}${line('M-50 -34C-40 -10 -40 10 -50 34M-10 -30C0 -10 0 10 -10 26M30 -26C40 -10 40 6 30 20', '#5E7888', 4)}`,
      ),
  },
  basket: {
    front: () =>
      `${line('M-50 850C-40 740 160 740 170 850', '#8A5A34', 16)}${[
        ['#D8403E', -20],
        ['#F2A63D', 40],
        ['#7FB85A', 98],
        ['#D8403E', 142],
      ]
        .map(([c, x]) => disc(x, 842, 36, c) + disc(x - 11, 830, 9, '#fff', 'opacity=".5"'))
        .join(
          '',
        )}${path('M-80 856H200L176 990H-56Z', '#C08A50')}${line('M-74 884H194M-70 916H188M-64 948H182', '#8A5A34', 7)}${line(
        repeat(8, (n) => `M${-56 + n * 34} 862V984`),
        '#A8743E',
        6,
      )}`,
  },
  icecream: {
    front: (c) =>
      at(
        150,
        820,
        10,
        `${path('M-42 -10H42L0 130Z', '#D9A25A')}${line('M-28 10L16 60M28 10L-16 60M-10 -4L26 30M10 -4L-26 30', '#A8743A', 4)}${disc(0, -40, 46, mix(c, '#F6A8BC', 0.7))}${disc(0, -92, 37, '#FFF4E0')}${disc(6, -136, 11, '#D8403E')}`,
      ),
  },
  ball: {
    front: () =>
      `${disc(120, 850, 84, '#E07B2E')}${line('M36 850H204M120 766V934M62 790C100 820 100 880 62 910M178 790C140 820 140 880 178 910', '#4A2A20', 6)}${disc(88, 816, 18, '#fff', 'opacity=".26"')}`,
  },
  football: {
    front: () =>
      `${disc(120, 850, 84, '#F8F8FA')}${path('M120 816L152 840L140 878H100L88 840Z', '#2A2A38')}${line('M120 816V770M152 840L198 826M140 878L168 918M100 878L72 918M88 840L42 826', '#2A2A38', 6)}${disc(88, 812, 16, '#fff')}`,
  },
  racket: {
    front: () =>
      at(
        -170,
        780,
        -18,
        `<ellipse cy="-80" rx="72" ry="94" fill="#fff" fill-opacity=".16" stroke="#C8443C" stroke-width="15"/>${line('M-40 -150V-10M-14 -168V8M14 -168V8M40 -150V-10M-64 -110H64M-68 -80H68M-64 -50H64', '#F4F4F4', 2.6)}${rod(-13, 12, 26, 210, '#2E3440')}`,
      ),
  },
  surfboard: {
    behind: (c) =>
      at(
        190,
        640,
        8,
        `${path('M0 -420C90 -300 110 0 90 460H-90C-110 0 -90 -300 0 -420Z', mix(c, '#F6F0E0', 0.4))}${line('M0 -410V460', '#fff', 7)}${line('M-92 -60C-40 -90 40 -90 92 -60M-96 0C-40 -30 40 -30 96 0', '#2E8FA8', 15)}`,
      ),
  },
  skateboard: {
    behind: (c) =>
      at(
        196,
        700,
        12,
        `<rect x="-62" y="-260" width="124" height="560" rx="62" fill="${mix(c, '#E8643C', 0.5)}"/>${[-170, 170].map((y) => line(`M-56 ${y}H56`, '#8E98A8', 11) + disc(-58, y, 19, '#F4F0E4') + disc(58, y, 19, '#F4F0E4')).join('')}`,
      ),
  },
  dumbbell: {
    front: () =>
      at(
        120,
        850,
        -12,
        `${rod(-100, -11, 200, 22, STEEL, 8)}${mirrored('<rect x="60" y="-58" width="28" height="116" rx="9" fill="#3A3E4A"/><rect x="90" y="-44" width="24" height="88" rx="8" fill="#5A6070"/>')}`,
      ),
  },
  whistle: {
    front: () =>
      `${line('M-60 668C-50 760 -20 800 4 812M60 668C50 760 30 796 10 812', '#C8443C', 7)}${path('M-40 816H50C56 816 58 834 50 836H30C34 872 -10 886 -34 864C-50 848 -48 826 -40 816Z', '#D8DEE8')}${disc(-8, 848, 11, '#5A6070')}`,
  },
  knitting: {
    front: (c) =>
      `${line('M-120 760L70 880M150 750L-10 880', '#D9B88A', 9)}${disc(-120, 760, 10, '#C8503E')}${disc(150, 750, 10, '#C8503E')}${path('M-60 850H110V960H-60Z', mix(c, '#7FB8C4', 0.6))}${line(
        repeat(6, (n) => `M-56 ${862 + n * 18}${repeat(10, () => 'l8 9l8 -9')}`),
        '#fff',
        4,
        'opacity=".6"',
      )}${disc(190, 920, 52, mix(c, '#E8849C', 0.6))}${line('M146 904C170 890 210 890 234 904M144 926C170 912 212 912 238 926M160 880L214 962', '#fff', 4, 'opacity=".6"')}`,
  },
  scissors: {
    front: () =>
      at(
        150,
        800,
        24,
        `${path('M-8 30L-26 -120L4 20ZM8 30L26 -120L-4 20Z', '#DDE4EE')}<circle cx="-24" cy="66" r="26" fill="none" stroke="#C8443C" stroke-width="13"/><circle cx="24" cy="66" r="26" fill="none" stroke="#C8443C" stroke-width="13"/>${disc(0, 12, 6, '#5A6070')}`,
      ),
  },
  rod: {
    behind: () =>
      line('M150 1060L260 280', WOOD, 11) +
      line('M260 280C300 380 310 460 306 560', '#F4F8FC', 2.6) +
      disc(306, 568, 12, '#E0483E') +
      disc(176, 880, 20, STEEL),
  },
  balloon: {
    behind: () =>
      [
        ['#E0566E', -240, 330],
        ['#F2B63D', 250, 290],
        ['#3C8AC8', 300, 460],
      ]
        .map(
          ([c, x, y]) =>
            line(`M${x} ${y + 84}C${x - 20} ${y + 240} ${x * 0.6} 800 ${x * 0.5} 1000`, '#fff', 3) +
            `<ellipse cx="${x}" cy="${y}" rx="66" ry="80" fill="${c}"/><ellipse cx="${x - 20}" cy="${y - 30}" rx="14" ry="22" fill="#fff" opacity=".5"/>`,
        )
        .join(''),
  },
  gift: {
    front: (c) =>
      `<rect x="30" y="800" width="170" height="140" rx="8" fill="${mix(c, '#E0566E', 0.5)}"/><rect x="20" y="780" width="190" height="42" rx="7" fill="${mix(c, '#B8324A', 0.5)}"/><rect x="102" y="780" width="26" height="160" fill="#FBE6A8"/>${path('M114 780C70 720 40 750 60 776ZM116 780C160 720 190 750 170 776Z', '#FBE6A8')}`,
  },
  crystalball: {
    front: () =>
      `${disc(80, 850, 110, '#B8A0FF', 'opacity=".3"')}${disc(80, 850, 76, '#A8C8F4')}${disc(80, 850, 76, '#6A4AB8', 'opacity=".4"')}${path('M40 850C60 810 100 890 126 836', 'none', 'stroke="#fff" stroke-width="8" opacity=".5"')}${disc(54, 822, 15, '#fff', 'opacity=".8"')}${path('M20 910H140L156 950H4Z', '#8A5A3C')}`,
  },
  motorbike: {
    behind: (c) =>
      `${line('M-330 700C-260 660 -200 690 -150 760M330 700C260 660 200 690 150 760', '#3A3E4A', 21)}${mirrored('<circle cx="290" cy="600" r="44" fill="#C4CAD6"/><circle cx="290" cy="600" r="35" fill="#8EA8C4"/>' + line('M286 644L250 690', '#3A3E4A', 9))}${path('M-150 800C-150 720 150 720 150 800L190 1130H-190Z', mix(c, '#B8323C', 0.5))}`,
    front: () => '',
  },
};
