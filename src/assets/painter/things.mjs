// What people have with them: behind their shoulders, or before them.
import { darker, lighter, line, mirrored, path } from './pen.mjs';
import { TOOLS } from './tools.mjs';
import { HATS } from './worn.mjs';

export const THINGS = {
  ...TOOLS,
  cat: {
    front: (
      c,
    ) => `<g transform="translate(138 838)">${path('M-86 130 C-92 30 -60 -6 0 -6 C60 -6 92 30 96 130Z', c)}
      ${mirrored(path('M18 -66 C30 -96 46 -112 54 -114 C62 -92 62 -62 54 -34Z', c) + path('M32 -66 C38 -82 46 -94 50 -96 C54 -80 54 -64 50 -50Z', '#E9A0A0'))}
      <ellipse cy="-20" rx="66" ry="54" fill="${c}"/>
      ${mirrored(`<ellipse cx="25" cy="-24" rx="10" ry="12" fill="#F2C24E"/><ellipse cx="25" cy="-24" rx="4" ry="11" fill="#1D1016"/>${line('M34 -2 L72 -8 M34 4 L72 8', lighter(c, 0.5), 2.5, 'opacity=".7"')}`)}
      ${path('M-7 -8 H7 L0 1Z', '#E9A0A0')}${line('M0 1 C-4 10 -14 10 -16 4 M0 1 C4 10 14 10 16 4', darker(c, 0.5), 3)}</g>`,
  },
  bird: {
    front: (
      c,
    ) => `<g transform="translate(-196 650)">${path('M-34 96 C-60 40 -40 -30 8 -36 C46 -38 56 0 44 40 C34 80 10 96 -6 98 L-20 170 L-40 168Z', c)}
      ${path('M-30 30 C-50 60 -40 100 -14 110 C8 90 14 50 4 26Z', darker(c, 0.22))}${path('M44 -16 C68 -14 70 6 56 16 C50 8 44 0 42 -4Z', '#E8A13C')}
      <circle cx="26" cy="-12" r="9" fill="#fff"/><circle cx="28" cy="-12" r="5" fill="#1D1016"/></g>`,
  },
  helmet: {
    front: (c) => `<g transform="translate(166 576) scale(.82)">${HATS.helmet(c)}</g>`,
  },
  spacehelmet: {
    front: () =>
      `<g transform="translate(176 830)"><circle r="92" fill="#F1F3F8"/>${path('M0 -92A92 92 0 0 1 60 70C80 20 60 -50 0 -92Z', '#1C0E2C', 'opacity=".16"')}<ellipse cy="-4" rx="68" ry="56" fill="#26365E"/><ellipse cy="-4" rx="68" ry="56" fill="none" stroke="#C9CEDA" stroke-width="8"/>${line('M-44 -18C-36 -38 -16 -46 4 -46', '#BFE0FF', 9, 'opacity=".8"')}<rect x="-74" y="74" width="148" height="26" rx="13" fill="#C9CEDA"/></g>`,
  },
  mug: {
    front: (
      c,
    ) => `<g transform="translate(170 846)">${line('M50 6 C92 0 92 62 46 58', c, 14)}${path('M-52 -24 H52 L46 90 H-46Z', c)}
      <ellipse cy="-24" rx="52" ry="13" fill="${darker(c, 0.25)}"/><ellipse cy="-22" rx="42" ry="9" fill="#5A3324"/>
      ${line('M-16 -48 C-34 -72 2 -84 -14 -112 M16 -48 C-2 -72 34 -84 18 -112', '#FFF8EC', 7, 'opacity=".55"')}</g>`,
  },
  camera: {
    front: (c) => `${line('M-66 690 C-70 780 -60 820 -50 850 M66 690 C70 780 60 820 50 850', '#3A2A33', 11)}
      <g transform="translate(0 870)"><rect x="-84" y="-40" width="168" height="104" rx="16" fill="${c}"/><rect x="-34" y="-60" width="68" height="28" rx="8" fill="${darker(c, 0.2)}"/>
      <circle cy="14" r="42" fill="#D9D3CA"/><circle cy="14" r="32" fill="#22242E"/><circle cx="-9" cy="4" r="10" fill="#7FA6C8" opacity=".8"/><circle cx="62" cy="-20" r="8" fill="#E4604E"/></g>`,
  },
  guitar: {
    front: (c) =>
      `<g transform="translate(-70 900) rotate(62)"><rect x="-14" y="-330" width="28" height="260" rx="5" fill="#4A2C22"/>${path('M-24 -400H24L18 -320H-18Z', '#5A3424')}${mirrored('<circle cx="29" cy="-384" r="7" fill="#E4E0D8"/><circle cx="28" cy="-356" r="7" fill="#E4E0D8"/>')}
      ${path('M0 -90C70 -96 96 -50 76 -8C66 16 76 34 96 66C116 130 60 170 0 170C-60 170 -116 130 -96 66C-76 34 -66 16 -76 -8C-96 -50 -70 -96 0 -90Z', c)}${path('M0 -90C70 -96 96 -50 76 -8C66 16 76 34 96 66C116 130 60 170 0 170Z', '#2A1014', 'opacity=".14"')}<circle cy="6" r="32" fill="#2A1A1E"/><circle cy="6" r="37" fill="none" stroke="#F0DCB4" stroke-width="4"/><rect x="-34" y="88" width="68" height="13" rx="4" fill="#4A2C22"/>${line('M-9 -320V94M-3 -320V94M3 -320V94M9 -320V94', '#F4ECD8', 1.8, 'opacity=".8"')}</g>`,
  },
  sword: {
    behind: (c) =>
      `<g transform="translate(170 700) rotate(28)"><rect x="-11" y="-190" width="22" height="110" rx="9" fill="${c}"/>${path('M-58 -92 C-20 -76 20 -76 58 -92 L54 -66 C20 -54 -20 -54 -54 -66Z', '#E8B64C')}<circle cy="-200" r="17" fill="#E8B64C"/><rect x="-15" y="-70" width="30" height="200" fill="#4A342C"/></g>`,
    front: () => line('M120 706 C60 790 -80 870 -210 930', '#5A3A2C', 18),
  },
  pack: {
    behind: (c) => `<rect x="-176" y="620" width="352" height="420" rx="70" fill="${darker(c, 0.15)}"/>`,
    front: (c) =>
      mirrored(line('M112 706 C140 770 142 850 132 940', c, 30) + line('M118 800 l26 4', '#E8D9B8', 9)),
  },
  bag: {
    front: (c) =>
      `${line('M-108 702 C-30 780 110 860 230 960', c, 20)}${path('M150 880 H330 V1060 H150Z', darker(c, 0.12))}${path('M146 874 H334 V940 C280 964 200 964 146 940Z', c)}`,
  },
  tape: {
    front: (c) =>
      mirrored(
        line('M70 690 C96 770 92 850 84 930', c, 25) +
          line(
            [720, 756, 792, 828, 864, 900].map((y) => `M${82 + (y - 720) * 0.03} ${y} h16`).join(' '),
            '#4A342C',
            4,
          ),
      ),
  },
  pearls: {
    front: (c) =>
      [...Array(13).keys()]
        .map((n) => {
          const at = ((n - 6) / 6) * 1.25;
          return `<circle cx="${Math.sin(at) * 76}" cy="${668 + Math.cos(at) * 74}" r="8.6" fill="${c}"/><circle cx="${Math.sin(at) * 76 - 3}" cy="${665 + Math.cos(at) * 74}" r="2.6" fill="#fff"/>`;
        })
        .join(''),
  },
  bouquet: {
    front: (c) =>
      `<g transform="translate(-120 880)">${path('M-90 -10 L20 160 L110 -20Z', '#F3E6CF')}${[
        [-70, -30, 1.5],
        [-20, -70, 1.7],
        [40, -60, 1.5],
        [88, -24, 1.4],
        [0, -14, 1.8],
        [-44, 14, 1.3],
        [52, 6, 1.4],
      ]
        .map(
          ([x, y, s], n) =>
            `<g transform="translate(${x} ${y}) scale(${s})">${[0, 72, 144, 216, 288].map((a) => `<ellipse transform="rotate(${a})" cy="-13" rx="11" ry="14" fill="${n % 2 ? c : lighter(c, 0.5)}"/>`).join('')}<circle r="7" fill="#F6C453"/></g>`,
        )
        .join(
          '',
        )}${path('M-96 10 C-130 -30 -120 -60 -100 -80 C-84 -50 -80 -20 -84 10Z M108 0 C140 -30 136 -60 120 -76 C100 -50 98 -20 100 4Z', '#5F9A62')}</g>`,
  },
  lantern: {
    front: (
      c,
    ) => `<g transform="translate(190 840)"><circle cy="20" r="120" fill="${c}" opacity=".22"/><circle cy="20" r="74" fill="${c}" opacity=".3"/>
      ${line('M-30 -40 C-30 -90 30 -90 30 -40', '#3A2A33', 8)}${path('M-46 -40 H46 L38 -60 H-38Z M-44 86 H44 L52 106 H-52Z', '#3A2A33')}<rect x="-38" y="-40" width="76" height="128" rx="10" fill="#FFF0BE"/>
      ${path('M0 -8 C24 20 22 52 0 60 C-22 52 -24 20 0 -8Z', c)}${line('M-38 -38 V86 M38 -38 V86', '#3A2A33', 7)}</g>`,
  },
  book: {
    front: (c) =>
      `<g transform="translate(120 868) rotate(-8)">${path('M-112 -74C-70 -92 -30 -88 0 -70C30 -88 70 -92 112 -74V70C70 56 30 60 0 76C-30 60 -70 56 -112 70Z', darker(c, 0.1))}${path('M-102 -80C-66 -96 -28 -92 0 -74V64C-28 48 -66 46 -102 58Z', '#FFFBF0')}${path('M102 -80C66 -96 28 -92 0 -74V64C28 48 66 46 102 58Z', '#F3EAD8')}
      ${line('M-84 -56C-60 -64 -36 -62 -16 -52M-84 -34C-60 -42 -36 -40 -16 -30M-84 -12C-60 -20 -36 -18 -16 -8M-84 10C-60 2 -36 4 -16 14M84 -56C60 -64 36 -62 16 -52M84 -34C60 -42 36 -40 16 -30M84 -12C60 -20 36 -18 16 -8M84 10C60 2 36 4 16 14', '#9A8A78', 3, 'opacity=".6"')}</g>`,
  },
  staff: {
    front: () =>
      `<g transform="translate(-196 800) rotate(-7)"><rect x="-9" y="-200" width="18" height="560" rx="8" fill="#7A5138"/><rect x="-9" y="-200" width="6" height="560" rx="3" fill="#fff" opacity=".2"/>${line('M-34 -200C-52 -260 -20 -300 0 -306C20 -300 52 -260 34 -200', '#7A5138', 13)}<circle cy="-246" r="74" fill="#8CE0FF" opacity=".22"/><circle cy="-246" r="44" fill="#A8E8FF" opacity=".3"/><circle cy="-246" r="25" fill="#7FD4F4"/><circle cx="-8" cy="-254" r="8" fill="#fff"/></g>`,
  },
  cane: {
    front: () =>
      `<g transform="translate(-196 800) rotate(-7)">${line('M0 340V-210C0 -290 -90 -290 -90 -220', '#7A5138', 18)}${line('M-4 330V-206', '#fff', 4, 'opacity=".2"')}</g>`,
  },
  mic: {
    front: () =>
      `<g transform="translate(104 790) rotate(-24)">${path('M-15 0H15L10 200H-10Z', '#3A3A4A')}${line('M-7 16L-5 180', '#fff', 4, 'opacity=".3"')}<circle cy="-18" r="35" fill="#9AA0B0"/><circle cx="-11" cy="-28" r="11" fill="#fff" opacity=".55"/>${line('M-33 -12C-12 0 12 0 33 -12M-29 -36C-10 -46 10 -46 29 -36M-12 -50C-22 -30 -22 -6 -12 14M12 -50C22 -30 22 -6 12 14', '#5A6070', 2.6, 'opacity=".7"')}<rect x="-18" y="8" width="36" height="13" rx="4" fill="#E8C46C"/></g>`,
  },
  stethoscope: {
    front: () =>
      `${line('M-64 664C-76 740 -62 800 -18 820C34 842 66 800 70 750C76 710 74 690 66 664', '#2E3A4E', 11)}${line('M-18 822V872', '#2E3A4E', 10)}<circle cx="-18" cy="892" r="25" fill="#B8C0CE"/><circle cx="-18" cy="892" r="14" fill="#E9EDF3"/>${line('M-66 666C-78 740 -62 798 -20 816', '#fff', 3, 'opacity=".3"')}`,
  },
  magnifier: {
    front: () =>
      `<g transform="translate(152 812) rotate(28)"><rect x="-11" y="66" width="22" height="150" rx="10" fill="#7A4A30"/><circle r="66" fill="#DFF2FA" opacity=".42"/><circle r="66" fill="none" stroke="#C9A050" stroke-width="13"/>${line('M-36 -26C-26 -42 -10 -48 4 -48', '#fff', 8, 'opacity=".9"')}</g>`,
  },
  palette: {
    front: () =>
      `<g transform="translate(130 872)">${path('M-120 10C-124 -60 -50 -92 26 -86C100 -80 136 -34 118 16C106 48 66 30 46 50C30 70 40 92 0 92C-70 92 -118 60 -120 10Z', '#D9A870')}<ellipse cx="-60" cy="42" rx="17" ry="12" fill="#7A5138"/>${[
        ['#D8403E', -74, -14],
        ['#F2B63D', -32, -48],
        ['#3FA392', 20, -54],
        ['#3C78B8', 68, -34],
        ['#7650A0', 88, 2],
      ]
        .map(
          ([c, x, y]) =>
            `<ellipse cx="${x}" cy="${y}" rx="20" ry="15" fill="${c}"/><ellipse cx="${x - 6}" cy="${y - 5}" rx="6" ry="3.5" fill="#fff" opacity=".6"/>`,
        )
        .join(
          '',
        )}${line('M-20 30L150 -120', '#8A5A3C', 9)}${path('M142 -122L166 -150L160 -112Z', '#3C78B8')}</g>`,
  },
  umbrella: {
    behind: (c) =>
      `<g transform="rotate(7 0 640)">${line('M60 40L150 1000', '#4A342C', 13)}${path('M-330 226C-300 60 -140 -30 20 -30C190 -30 340 60 370 226C330 190 270 190 236 222C196 182 140 182 104 216C70 178 -28 178 -64 216C-100 182 -156 182 -196 222C-230 190 -294 190 -330 226Z', c)}
      ${path('M20 -30C190 -30 340 60 370 226C330 190 270 190 236 222C226 110 140 10 20 -30Z', '#1C0E2C', 'opacity=".2"')}${path('M20 -30C-100 10 -180 110 -196 222C-230 190 -294 190 -330 226C-300 60 -140 -30 20 -30Z', '#FFF6E6', 'opacity=".14"')}
      ${line('M20 -30C-100 20 -180 120 -196 222M20 -30C-30 40 -60 130 -64 216M20 -30C70 40 100 130 104 216M20 -30C140 20 224 120 236 222', darker(c, 0.4), 3, 'opacity=".5"')}</g>`,
  },
  pan: {
    front: () =>
      `<g transform="translate(110 884) rotate(-6)">${line('M96 6H260', '#5A3A2C', 22)}${path('M-118 -14H118C112 50 70 66 0 66C-70 66 -112 50 -118 -14Z', '#3A3E4A')}<ellipse cy="-14" rx="118" ry="25" fill="#5A6070"/><ellipse cy="-12" rx="102" ry="18" fill="#C8703A"/>
      ${[
        [-56, -16, '#E8503E'],
        [-14, -8, '#F2C24E'],
        [30, -18, '#6FA65E'],
        [66, -10, '#E8503E'],
        [2, -20, '#6FA65E'],
      ]
        .map(([x, y, c]) => `<ellipse cx="${x}" cy="${y}" rx="13" ry="6" fill="${c}"/>`)
        .join(
          '',
        )}${line('M-40 -50C-58 -76 -22 -90 -38 -118M26 -50C8 -76 44 -90 28 -118', '#FFF8EC', 8, 'opacity=".5"')}</g>`,
  },
};
