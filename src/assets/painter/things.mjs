// What people have with them: behind their shoulders, or before them.
import { FOOD } from './food.mjs';
import { GEAR } from './gear.mjs';
import { hands } from './hands.mjs';
import { HOME } from './home.mjs';
import { MUSIC } from './music.mjs';
import { darker, lighter, line, mirrored, path } from './pen.mjs';
import { PLAY } from './play.mjs';
import { TRADES } from './trades.mjs';
import { HATS } from './worn.mjs';

export const THINGS = {
  ...FOOD,
  ...MUSIC,
  ...PLAY,
  ...HOME,
  ...TRADES,
  ...GEAR,
  clearumbrella: {
    behind: () => `<g opacity=".55">${THINGS.umbrella.behind('#E4F2FA')}</g>`,
  },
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
    front: (c) =>
      `<g transform="translate(150 846)"><g transform="translate(0 -222) scale(.82)">${HATS.helmet(c)}</g></g>`,
  },
  steeringwheel: {
    front: () =>
      `<g transform="translate(0 1010)"><circle r="196" fill="none" stroke="#26242E" stroke-width="34"/><circle r="196" fill="none" stroke="#5A5E6E" stroke-width="7"/>${path('M-186 -12C-90 -40 90 -40 186 -12V24C90 10 60 40 40 80H-40C-60 40 -90 10 -186 24Z', '#33363E')}<circle r="42" fill="#4A4E5A"/></g>`,
  },
  spacehelmet: {
    front: () =>
      `<g transform="translate(176 830)"><circle r="92" fill="#F1F3F8"/>${path('M0 -92A92 92 0 0 1 60 70C80 20 60 -50 0 -92Z', '#1C0E2C', 'opacity=".16"')}<ellipse cy="-4" rx="68" ry="56" fill="#26365E"/><ellipse cy="-4" rx="68" ry="56" fill="none" stroke="#C9CEDA" stroke-width="8"/>${line('M-44 -18C-36 -38 -16 -46 4 -46', '#BFE0FF', 9, 'opacity=".8"')}<rect x="-74" y="74" width="148" height="26" rx="13" fill="#C9CEDA"/></g>`,
  },
  pack: {
    behind: (c) => `<rect x="-176" y="620" width="352" height="420" rx="70" fill="${darker(c, 0.15)}"/>`,
    front: (c) =>
      mirrored(line('M112 706 C140 770 142 850 132 940', c, 30) + line('M118 800 l26 4', '#E8D9B8', 9)),
  },
  bag: {
    color: '#8A5A3C',
    front: (c) =>
      `<g transform="translate(150 850)">${line('M-46 -34C-44 -128 44 -128 46 -34', darker(c, 0.25), 14)}${path('M-82 -40H82C92 10 96 50 90 96H-90C-96 50 -92 10 -82 -40Z', c)}${path('M-82 -40H82C88 -10 80 24 0 28C-80 24 -88 -10 -82 -40Z', darker(c, 0.14))}${path('M30 -40H82C92 10 96 50 90 96H30C60 60 60 0 30 -40Z', '#1C0E2C', 'opacity=".12"')}<rect x="-13" y="14" width="26" height="28" rx="6" fill="#E8B64C"/></g>`,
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
          return `<circle cx="${Math.sin(at) * 76}" cy="${668 + Math.cos(at) * 74}" r="9.6" fill="${c}" stroke="#8A7A86" stroke-width="2.4"/><circle cx="${Math.sin(at) * 76 - 3}" cy="${665 + Math.cos(at) * 74}" r="2.6" fill="#fff"/>`;
        })
        .join(''),
  },
  umbrella: {
    behind: (c) =>
      `<g transform="rotate(7 0 640)">${line('M60 40L150 1000', '#4A342C', 13)}${path('M-330 226C-300 60 -140 -30 20 -30C190 -30 340 60 370 226C330 190 270 190 236 222C196 182 140 182 104 216C70 178 -28 178 -64 216C-100 182 -156 182 -196 222C-230 190 -294 190 -330 226Z', c)}
      ${path('M20 -30C190 -30 340 60 370 226C330 190 270 190 236 222C226 110 140 10 20 -30Z', '#1C0E2C', 'opacity=".2"')}${path('M20 -30C-100 10 -180 110 -196 222C-230 190 -294 190 -330 226C-300 60 -140 -30 20 -30Z', '#FFF6E6', 'opacity=".14"')}
      ${line('M20 -30C-100 20 -180 120 -196 222M20 -30C-30 40 -60 130 -64 216M20 -30C70 40 100 130 104 216M20 -30C140 20 224 120 236 222', darker(c, 0.4), 3, 'opacity=".5"')}</g>`,
  },
};

/** A game, or a fire: it is between two people. */
export const BETWEEN = 'grill piano chess backgammon xiangqi go dominoes mahjong billiards'.split(' ');

/**
 * What somebody has, as far as it lies before or behind them; in its usual colour when none was named. Whoever has a `skin` holds
 * it in their hands.
 */
export function holding({ has, hasColor }, layer, skin, isBusy) {
  const thing = THINGS[has];
  const drawn = thing?.[layer]?.(hasColor ?? thing.color ?? '#C9803F') ?? '';
  return skin && layer === 'front' ? drawn + hands(has, drawn, skin, isBusy) : drawn;
}
