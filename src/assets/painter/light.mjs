// What makes a drawing a picture: the hour, the lamps and the weather fall on the person too.
import { mix, repeat } from './pen.mjs';

/**
 * How each hour looks: the sky from top to bottom, the air between us and what is far, what falls on the person from all
 * around, and the lamp behind them.
 */
export const HOURS = {
  day: {
    sky: ['#6FB2E6', '#B9DDF2', '#FFF3DF'],
    air: '#DDEAF1',
    shadow: '#FFFFFF',
    dark: 0,
    around: '#FFFDF8',
    lamp: '#FFF6DC',
    rim: 0.62,
    glow: '#FFF0C8',
    shade: '#3A2A5A',
    away: '#EFE9F4',
  },
  sunset: {
    sky: ['#5A5EA6', '#E58D8F', '#FFD096'],
    air: '#F3B594',
    shadow: '#8E4A7A',
    dark: 0.24,
    around: '#FFE8D6',
    lamp: '#FFBE7C',
    rim: 1,
    glow: '#FFB05E',
    shade: '#4A2456',
    away: '#C3ABCF',
  },
  night: {
    sky: ['#0A0F2E', '#1D2657', '#434B8A'],
    air: '#39417C',
    shadow: '#131A44',
    dark: 0.62,
    around: '#F3E6EC',
    lamp: '#FFC078',
    rim: 1,
    glow: '#FFC27E',
    shade: '#0C0E2A',
    away: '#9C98CC',
  },
  dawn: {
    sky: ['#8FA4D8', '#F2BCC4', '#FFE6C4'],
    air: '#F2D4D0',
    shadow: '#8A7AA8',
    dark: 0.15,
    around: '#FFF0EC',
    lamp: '#FFD8BC',
    rim: 0.9,
    glow: '#FFC8A8',
    shade: '#3E3060',
    away: '#DCD0E4',
  },
  golden: {
    sky: ['#7FB0D8', '#F4D8A0', '#FFC872'],
    air: '#F8D8A4',
    shadow: '#B8703A',
    dark: 0.12,
    around: '#FFF0D4',
    lamp: '#FFD27E',
    rim: 1,
    glow: '#FFC04E',
    shade: '#5A3038',
    away: '#EAD4C0',
  },
  blue: {
    sky: ['#16265E', '#3E5EA8', '#C49AB8'],
    air: '#5E78B4',
    shadow: '#223A7A',
    dark: 0.5,
    isSunDown: true,
    around: '#E6ECFA',
    lamp: '#FFC890',
    rim: 1,
    glow: '#9CB8F0',
    shade: '#101A44',
    away: '#A8B4DC',
  },
};

/** A colour as it is at this hour, `far` from us: 0 to 1. */
export const lit = (hour, color, far = 0) => mix(mix(color, hour.shadow, hour.dark), hour.air, far);

/** The person takes the colour of the air, and an edge of light from the side of the lamp. */
export const litBy = ({ around, lamp, rim }, ink, solid) => `
  <filter id="lit" x="0" y="0" width="100%" height="100%" color-interpolation-filters="sRGB">
    <feFlood flood-color="${around}"/><feComposite in2="SourceAlpha" operator="in" result="air"/>
    <feBlend in="air" in2="SourceGraphic" mode="multiply" result="person"/>
    <feOffset in="SourceAlpha" dx="-8" dy="6"/><feGaussianBlur stdDeviation="5" result="inside"/>
    <feComposite in="SourceAlpha" in2="inside" operator="out" result="edge"/>
    <feFlood flood-color="${lamp}" flood-opacity="${rim}"/><feComposite in2="edge" operator="in" result="light"/>
    <feBlend in="light" in2="person" mode="screen" result="${solid ? 'flat' : 'lit'}"/>
    ${
      solid
        ? `<feColorMatrix in="SourceGraphic" type="luminanceToAlpha"/><feComposite in2="SourceAlpha" operator="in"/><feGaussianBlur stdDeviation="9" result="bump"/>
      <feSpecularLighting in="bump" surfaceScale="5" specularConstant="${(0.62 * solid).toFixed(2)}" specularExponent="26" lighting-color="#FFF6E8" result="gloss"><feDistantLight azimuth="225" elevation="48"/></feSpecularLighting>
      <feComposite in="gloss" in2="SourceAlpha" operator="in" result="gloss"/><feBlend in="gloss" in2="flat" mode="screen" result="lit"/>`
        : ''
    }
    ${ink ? `<feMorphology in="SourceAlpha" operator="dilate" radius="${ink}"/><feColorMatrix values="0 0 0 0 .1  0 0 0 0 .06  0 0 0 0 .16  0 0 0 1 0" result="ink"/><feMerge><feMergeNode in="ink"/><feMergeNode in="lit"/></feMerge>` : ''}
  </filter>`;

/** None runs over the face. */
const isOverFace = (x, y) => Math.hypot(x - 384, (y - 470) * 0.7) < 190;

export const WEATHERS = {
  clear: () => ({ behind: '', before: '' }),
  rain(r) {
    const drops = (count, long, wide, light) =>
      `<g stroke="#E4EEFF" stroke-linecap="round" stroke-width="${wide}" opacity="${light}">${repeat(
        count,
        () => {
          const [x, y, l] = [r(-40, 860), r(-60, 1000), r(long * 0.5, long)];
          return long > 100 && isOverFace(x, y + 60)
            ? ''
            : `<path d="M${x.toFixed(0)} ${y.toFixed(0)} l${(-l * 0.16).toFixed(0)} ${l.toFixed(0)}"/>`;
        },
      )}</g>`;
    const gloom = '<rect x="-40" y="-40" width="850" height="1110" fill="#5E7088" opacity=".26"/>';
    return { behind: gloom + drops(150, 60, 2, 0.42), before: drops(34, 130, 2.6, 0.34) };
  },
  storm(r) {
    const { behind, before } = WEATHERS.rain(r);
    const [x, side] = [r() < 0.5 ? r(60, 180) : r(590, 700), r() < 0.5 ? 1 : -1];
    const bolt = `M${x} -20l${side * 30} 170l${-side * 40} 20l${side * 46} 180l${-side * 36} 16l${side * 30} 200`;
    return {
      behind: `<rect x="-40" y="-40" width="850" height="1110" fill="#1E2A4A" opacity=".34"/><g fill="none" stroke-linejoin="round"><path d="${bolt}" stroke="#BFD4FF" stroke-width="22" opacity=".4" filter="url(#blend)"/><path d="${bolt}" stroke="#FFFFFF" stroke-width="6"/></g>${behind}`,
      before,
    };
  },
  leaves(r) {
    const leaves = (count, size, light) =>
      repeat(count, () => {
        const [x, y] = [r(0, 768), r(0, 1024)];
        return size > 12 && isOverFace(x, y)
          ? ''
          : `<path transform="translate(${x.toFixed(0)} ${y.toFixed(0)}) rotate(${r(0, 360).toFixed(0)}) scale(${(size / 12).toFixed(2)})" d="M0 -14C5 -8 12 -8 13 -2C8 0 10 8 0 14C-10 8 -8 0 -13 -2C-12 -8 -5 -8 0 -14ZM0 8V20" stroke="#8A4A1E" stroke-width="1.4" fill="${['#E0762E', '#F2B63D', '#C8442E', '#D99A2B'][Math.floor(r(0, 4))]}" opacity="${light}"/>`;
      });
    return { behind: leaves(44, 11, 0.9), before: `<g filter="url(#blend)">${leaves(12, 22, 0.9)}</g>` };
  },
  snow(r) {
    const flakes = (count, size, light) =>
      `<g fill="#fff" opacity="${light}">${repeat(count, () => {
        const [x, y] = [r(0, 768), r(0, 1024)];
        return size > 8 && isOverFace(x, y)
          ? ''
          : `<circle cx="${x.toFixed(0)}" cy="${y.toFixed(0)}" r="${r(size * 0.4, size).toFixed(1)}"/>`;
      })}</g>`;
    return { behind: flakes(100, 4.6, 0.85), before: `<g filter="url(#blend)">${flakes(26, 11, 0.75)}</g>` };
  },
  petals(r) {
    const leaves = (count, size, light) =>
      `<g fill="#FBC4D4" opacity="${light}">${repeat(count, () => {
        const [x, y] = [r(0, 768), r(0, 1024)];
        return size > 8 && isOverFace(x, y)
          ? ''
          : `<path transform="translate(${x.toFixed(0)} ${y.toFixed(0)}) rotate(${r(0, 360).toFixed(0)}) scale(${(size / 10).toFixed(2)})" d="M0 -10 C9 -6 8 6 0 10 C-8 6 -9 -6 0 -10Z"/>`;
      })}</g>`;
    return { behind: leaves(46, 7, 0.9), before: `<g filter="url(#blend)">${leaves(14, 17, 0.9)}</g>` };
  },
  fireworks(r) {
    const colors = ['#FFD27A', '#FF8FB0', '#8FD8FF', '#C6A8FF', '#FFF0C8'];
    const burst = ([x, y, size], at) => {
      const color = colors[Math.floor(r(0, colors.length))];
      const rays = repeat(26, (n) => {
        const [angle, from, to] = [
          (n / 26) * Math.PI * 2 + r(-0.08, 0.08),
          r(0.3, 0.5) * size,
          r(0.82, 1) * size,
        ];
        const point = (far) => [
          x + Math.cos(angle) * far,
          y + Math.sin(angle) * far + (far / size) ** 2 * size * 0.12,
        ];
        const [[x1, y1], [x2, y2]] = [point(from), point(to)];
        return `<path d="M${x1.toFixed(0)} ${y1.toFixed(0)} L${x2.toFixed(0)} ${y2.toFixed(0)}"/><circle cx="${x2.toFixed(0)}" cy="${y2.toFixed(0)}" r="2.6" fill="${at % 2 ? '#fff' : color}" stroke="none"/>`;
      });
      return `<circle cx="${x}" cy="${y}" r="${size * 1.2}" fill="${color}" opacity=".16" filter="url(#drape)"/><g stroke="${color}" stroke-width="2" stroke-linecap="round" opacity=".9">${rays}</g>`;
    };
    // Beside the head, in every shape of a picture.
    const bursts = [
      [r(590, 640), r(385, 410), r(68, 82)],
      [r(690, 740), r(470, 510), r(40, 52)],
      [r(480, 505), r(345, 365), r(34, 42)],
      [r(50, 90), r(390, 430), r(46, 60)],
    ];
    return { behind: `<g style="mix-blend-mode:screen">${bursts.map(burst).join('')}</g>`, before: '' };
  },
  wind(r) {
    const gusts = repeat(9, (n) => {
      const [x, y, long] = [r(-80, 520), 130 + n * 74 + r(-20, 20), r(160, 320)];
      return `<path d="M${x.toFixed(0)} ${y.toFixed(0)}q${(long * 0.4).toFixed(0)} -36 ${long.toFixed(0)} -6c40 8 44 -46 10 -44c-18 2 -20 22 -4 24"/>`;
    });
    return {
      behind: `<g fill="none" stroke="#FFFFFF" stroke-width="6" stroke-linecap="round" opacity=".6">${gusts}</g>`,
      before: '',
    };
  },
  dust: () => ({
    behind: `<rect x="-40" y="-40" width="850" height="1110" fill="#D8A868" opacity=".34"/><g filter="url(#drape)" fill="#E8C48C">${[
      [110, 470, 340],
      [660, 560, 380],
      [300, 680, 460],
    ]
      .map(([x, y, w]) => `<ellipse cx="${x}" cy="${y}" rx="${w}" ry="80" opacity=".42"/>`)
      .join('')}</g>`,
    before:
      '<g filter="url(#drape)" fill="#E8C48C"><ellipse cx="150" cy="880" rx="360" ry="60" opacity=".34"/><ellipse cx="640" cy="930" rx="380" ry="70" opacity=".36"/></g>',
  }),
  rainbow: () => ({
    behind: `<g fill="none" stroke-width="13" opacity=".5">${[
      '#E84A4A',
      '#F29A3E',
      '#F6E05E',
      '#5FC86A',
      '#4E9AE8',
      '#8A6AE0',
    ]
      .map((color, n) => `<circle cx="384" cy="700" r="${520 - n * 13}" stroke="${color}"/>`)
      .join('')}</g>`,
    before: '',
  }),
  /** Air so cold that it glitters. */
  frost: (r) => ({
    behind: '<rect x="-40" y="-40" width="850" height="1110" fill="#DCEBFA" opacity=".26"/>',
    before: `<g fill="#FFFFFF">${repeat(46, () => `<circle cx="${r(0, 768).toFixed(0)}" cy="${r(0, 1024).toFixed(0)}" r="${r(1, 3).toFixed(1)}" opacity="${r(0.4, 0.9).toFixed(2)}"/>`)}</g>`,
  }),
  /** Before a storm. */
  gloom(r, hour) {
    const { behind } = WEATHERS.clouds(r, { ...hour, shadow: '#232A40', dark: Math.max(0.62, hour.dark) });
    return {
      behind: `<rect x="-40" y="-40" width="850" height="1110" fill="#2A3250" opacity=".42"/>${behind}`,
      before: '',
    };
  },
  aurora(r) {
    const curtain = (y, color, other) => {
      const [a, b] = [r(-90, 90), r(-90, 90)];
      const d = `M-60 ${y}C120 ${(y + a).toFixed(0)} 230 ${(y - b).toFixed(0)} 400 ${y}S660 ${(y + b).toFixed(0)} 830 ${(y - a).toFixed(0)}`;
      return `${repeat(13, (n) => `<path d="${d}" transform="translate(0 ${-n * 15})" stroke="${n < 6 ? color : other}" opacity="${(0.4 - n * 0.028).toFixed(2)}"/>`)}`;
    };
    return {
      behind: `<g fill="none" stroke-width="22" filter="url(#drape)" style="mix-blend-mode:screen">${curtain(400, '#5FF0A8', '#5EB8E8')}${curtain(290, '#6FF0C0', '#A87AF0')}</g>`,
      before: '',
    };
  },
  clouds(r, { shadow, dark }) {
    const [light, deep] = ['#D5DAE2', '#A2AAB8'].map((color) => mix(color, shadow, dark));
    const bank = (x, y, s) =>
      `<g transform="translate(${x.toFixed(0)} ${y.toFixed(0)}) scale(${s.toFixed(2)})"><ellipse cy="26" rx="170" ry="40" fill="${deep}"/><ellipse cx="-70" rx="90" ry="44" fill="${light}"/><ellipse cx="30" cy="-22" rx="104" ry="56" fill="${light}"/><ellipse cx="110" cy="6" rx="76" ry="36" fill="${light}"/></g>`;
    return {
      behind: `<rect x="-40" y="-40" width="850" height="1110" fill="${mix('#77818F', shadow, dark)}" opacity=".24"/><g filter="url(#drape)" opacity=".8">${repeat(8, (n) => bank((n % 4) * 230 + r(-20, 40), 150 + Math.floor(n / 4) * 130 + r(-24, 24), r(0.8, 1.15)))}</g>`,
      before: '',
    };
  },
  fog(_r, { shadow, dark }) {
    const color = mix('#E8EDF4', shadow, dark);
    return {
      behind: `<rect x="-40" y="-40" width="850" height="1110" fill="${color}" opacity=".42"/><g filter="url(#drape)" fill="${color}">${[
        [120, 560, 340],
        [640, 610, 380],
        [360, 700, 420],
      ]
        .map(([x, y, w]) => `<ellipse cx="${x}" cy="${y}" rx="${w}" ry="70" opacity=".4"/>`)
        .join('')}</g>`,
      before: `<g filter="url(#drape)" fill="${color}"><ellipse cx="150" cy="900" rx="360" ry="60" opacity=".3"/><ellipse cx="640" cy="960" rx="380" ry="70" opacity=".34"/></g>`,
    };
  },
};

const VEIL = '<rect x="-40" y="-40" width="850" height="1110" fill="#8E9CB4" opacity=".45"/>';

/** A weather as one sees it through a window, out of focus. */
export function seenOutside(weather, r, hour) {
  const far = WEATHERS[weather](r, hour).behind;
  const many = (draw) => repeat(150, () => draw(r(-20, 790), r(60, 640)));
  if (weather === 'rain' || weather === 'storm')
    return `${VEIL}${far}<path stroke="#F2F7FF" stroke-width="5" stroke-linecap="round" opacity=".75" d="${many((x, y) => `M${x.toFixed(0)} ${y.toFixed(0)}l-8 46`)}"/>`;
  if (weather === 'snow')
    return `${VEIL}<path stroke="#FFFFFF" stroke-width="15" stroke-linecap="round" d="${many((x, y) => `M${x.toFixed(0)} ${y.toFixed(0)}h0`)}"/>`;
  return far;
}

/** Lamps out of focus. */
export const lamps = (r, { glow }, count = 16) =>
  `<g style="mix-blend-mode:screen">${repeat(count, () => {
    const color = r() < 0.7 ? glow : ['#7FD4E8', '#F0809E', '#B7A2FF'][Math.floor(r(0, 3))];
    return `<circle cx="${r(0, 768).toFixed(0)}" cy="${r(260, 760).toFixed(0)}" r="${r(12, 46).toFixed(0)}" fill="${color}" opacity="${r(0.12, 0.42).toFixed(2)}"/>`;
  })}</g>`;
