// Draws the places of the adventures and their endings into the folders above, all or those that are named:
// node src/assets/rpg/drawing/make.mjs [forest victory …]
import { chromium } from '@playwright/test';
import { writeFileSync } from 'node:fs';

import { findChromium } from '../../../../scripts/setup.mjs';
import { SCENES } from '../../characters/drawing/scene.mjs';
import { HOURS, lit } from '../../painter/light.mjs';
import { dice, mix, path, repeat } from '../../painter/pen.mjs';
import { LIGHTS, PLACES } from '../../painter/places.mjs';

/** What of the drawing is seen: [x, y, width, height, pixels across]. In some, what matters lies higher or lower. */
const WIDE = [0, 300, 768, 432, 720];
const TALL = [0, 180, 768, 576, 800];

const MOVED = { beach: 200, meadow: 130, road: 90, volcano: -110, sky: -130, starship: -120 };

const place =
  (name, time = 'day', more = () => '') =>
  (r) => {
    const hour = { ...HOURS[time], ...LIGHTS(name, time) };
    return PLACES[name](hour, r, {}) + more(hour, r);
  };
const scene = (name) => (r) => SCENES[name]({}, r);

const ellipse = (x, y, rx, ry, fill, more = '') =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}" ${more}/>`;
const fog = (y, opacity, color) =>
  repeat(7, (n) => ellipse(n * 130 - 10, y + (n % 3) * 16, 170, 34, color, `opacity="${opacity}"`));

const pond = (hour, r) =>
  path('M-40 620 C160 590 560 590 810 625 V1080 H-40Z', lit(hour, '#55705A')) +
  repeat(22, () =>
    ellipse(r(0, 768), r(640, 800), r(20, 60), r(5, 11), lit(hour, r() < 0.5 ? '#7FA06A' : '#3E5A4C')),
  ) +
  repeat(26, () => {
    const [x, y] = [r(0, 768), r(640, 760)];
    return `<path d="M${x} ${y} q${r(-8, 8)} -50 ${r(-16, 16)} ${r(-120, -70)}" stroke="${lit(hour, '#4A5E3A')}" stroke-width="5" fill="none"/>`;
  }) +
  fog(610, 0.2, '#DDE8DC');

const falls = (hour, r) =>
  path('M-40 260 C120 240 210 300 250 330 L262 640 H-40Z', lit(hour, '#6E7F78')) +
  path('M810 240 C660 250 560 290 516 330 L504 640 H810Z', lit(hour, '#647670')) +
  path('M250 330 C320 312 450 312 516 330 L530 640 H236Z', '#DFF2F6') +
  repeat(18, (n) =>
    path(
      `M${258 + n * 14.6} ${328 + r(0, 30)} v${r(180, 300)} h${r(3, 7)} v${-r(180, 300)}Z`,
      n % 2 ? '#FFFFFF' : '#9CCBDA',
      'opacity=".8"',
    ),
  ) +
  repeat(16, (n) =>
    ellipse(n * 54 - 20, 330 + (n % 3) * 6 - Math.abs(n - 7.5) * 9, 46, 36, lit(hour, '#5E9460')),
  ) +
  path('M-40 634 C200 612 560 612 810 634 V1080 H-40Z', lit(hour, '#5FA8B8')) +
  fog(634, 0.45, '#FFFFFF');

const stones = (hour, r) =>
  repeat(15, (n) => {
    const row = Math.floor(n / 5);
    const [x, y, s] = [(n % 5) * 168 + row * 52 + r(-20, 10), 590 + row * 52, 0.7 + row * 0.32];
    const color = mix('#98A0C4', hour.air, 0.45 - row * 0.2);
    return n % 4 === 1
      ? path(
          `M${x} ${y} v${-84 * s} h${-20 * s} v${-14 * s} h${20 * s} v${-22 * s} h${14 * s} v${22 * s} h${20 * s} v${14 * s} h${-20 * s} v${84 * s}Z`,
          color,
        )
      : path(`M${x} ${y} v${-58 * s} q${24 * s} ${-34 * s} ${48 * s} 0 v${58 * s}Z`, color);
  }) + fog(650, 0.13, '#C9D2EE');

const banners = (hour, r) =>
  repeat(9, (n) => {
    const [x, y, high] = [n * 90 + r(0, 40), r(610, 720), r(120, 190)];
    const color = n % 2 ? '#A33B3B' : '#3B4A7A';
    return (
      path(`M${x} ${y} l${r(-20, 20)} ${-high} l6 0 l${r(-4, 8)} ${high}Z`, '#3A2630') +
      path(
        `M${x} ${y - high} q30 -14 60 4 t40 0 v46 q-30 12 -50 -2 t-50 4Z`,
        lit(hour, color),
        'opacity=".9"',
      )
    );
  }) +
  repeat(4, (n) =>
    repeat(5, (k) =>
      ellipse(n * 220 + k * 16, 560 - k * 46, 26 + k * 11, 20 + k * 8, '#4A3040', 'opacity=".2"'),
    ),
  );

const way = (hour) =>
  path(
    'M300 1080 C330 820 470 760 420 670 C396 630 404 606 420 590 H440 C436 612 452 640 486 676 C560 760 520 860 640 1080Z',
    lit(hour, '#E2C79A'),
  );

const depths = (r) =>
  `<linearGradient id="deep" x2="0" y2="1"><stop offset=".2" stop-color="#6FD0DC"/><stop offset=".75" stop-color="#12466E"/></linearGradient><rect x="-40" y="-40" width="850" height="1110" fill="url(#deep)"/>` +
  repeat(6, (n) =>
    path(
      `M${n * 130 + 20} 240 l${r(-190, -60)} 520 h${r(50, 110)} L${n * 130 + 60} 240Z`,
      '#E6FBFF',
      'opacity=".13"',
    ),
  ) +
  path('M-40 690 C120 640 260 700 400 670 S700 640 810 690 V1080 H-40Z', '#1E5A70') +
  repeat(16, (n) => {
    const [x, high] = [n * 52 + r(-12, 12), r(60, 150)];
    const color = ['#E4727A', '#F2A65E', '#8A6CC2', '#3FA392'][n % 4];
    return n % 3
      ? path(`M${x} 740 q-20 ${-high / 2} 0 ${-high} q20 ${high / 2} 12 ${high}Z`, color, 'opacity=".85"')
      : ellipse(x, 716, 34, 26, color, 'opacity=".85"');
  }) +
  repeat(12, () => {
    const [x, y, s] = [r(40, 720), r(340, 620), r(0.6, 1.5)];
    return `<g transform="translate(${x} ${y}) scale(${r() < 0.5 ? -s : s} ${s})">${ellipse(0, 0, 20, 9, '#FFD98A')}${path('M16 0 l16 -10 v20Z', '#FFD98A')}</g>`;
  }) +
  repeat(24, () => ellipse(r(0, 768), r(300, 700), 4, 4, '#FFFFFF', 'opacity=".5"'));

const confetti = (_hour, r) =>
  repeat(90, () => {
    const [x, y] = [r(0, 768), r(180, 620)];
    const color = ['#FFD45C', '#F08FA0', '#8CC8FF', '#FFFFFF', '#A9E2B0'][Math.floor(r(0, 5))];
    return `<rect x="${x}" y="${y}" width="${r(5, 11)}" height="${r(9, 18)}" fill="${color}" transform="rotate(${r(0, 180)} ${x} ${y})"/>`;
  });

const PICTURES = {
  forest: place('forest'),
  town: place('oldtown'),
  dungeon: place('dungeon'),
  castle: place('castle', 'sunset'),
  cave: place('crystalCave'),
  harbor: place('harbour'),
  ruins: place('ruins', 'sunset'),
  mountain: place('mountains'),
  tavern: place('tavern', 'night'),
  night: place('lake', 'night'),
  desert: place('desert'),
  snowfield: place('snow'),
  swamp: place('forest', 'sunset', pond),
  meadow: place('meadow'),
  river: scene('river'),
  waterfall: place('mountains', 'day', falls),
  volcano: scene('volcano'),
  temple: place('shrine'),
  library: place('library'),
  market: place('market'),
  academy: place('hall'),
  laboratory: place('lab'),
  battlefield: place('field', 'sunset', banners),
  graveyard: place('meadow', 'night', stones),
  sky: scene('balloons'),
  underwater: depths,
  garden: place('garden'),
  cafe: place('cafe'),
  road: place('meadow', 'sunset', way),
  beach: place('sea'),
  starship: place('bridge'),
};
const ENDINGS = { victory: place('castle', 'sunset', confetti), gameover: place('ruins', 'night') };

const browser = await chromium.launch({ executablePath: findChromium() });
const page = await browser.newPage();
const wanted = process.argv.slice(2);
const pictures = [
  ...Object.entries(PICTURES).map(([name, draw]) => [name, draw, 'locations', WIDE]),
  ...Object.entries(ENDINGS).map(([name, draw]) => [name, draw, 'scenes', TALL]),
];
for (const [index, [name, draw, folder, [x, y, across, down, pixels]]] of pictures.entries()) {
  if (wanted.length && !wanted.includes(name)) continue;
  const size = [pixels, Math.round((pixels * down) / across)];
  const drawing = `<svg xmlns="http://www.w3.org/2000/svg" width="${size[0]}" height="${size[1]}" viewBox="${x} ${y + (MOVED[name] ?? 0)} ${across} ${down}">
    <defs><filter id="soft" x="-60%" y="-60%" width="220%" height="220%"><feGaussianBlur stdDeviation="9"/></filter><filter id="blend" x="-60%" y="-60%" width="220%" height="220%"><feGaussianBlur stdDeviation="2.4"/></filter></defs>
    ${draw(dice(index + 5))}</svg>`;
  const webp = await page.evaluate(
    async ([source, [width, height]]) => {
      const image = new Image();
      image.src = source;
      await image.decode();
      const canvas = Object.assign(document.createElement('canvas'), { width, height });
      canvas.getContext('2d').drawImage(image, 0, 0, width, height);
      return canvas.toDataURL('image/webp', 0.74).split(',')[1];
    },
    [`data:image/svg+xml;base64,${Buffer.from(drawing).toString('base64')}`, size],
  );
  writeFileSync(new URL(`../${folder}/${name}.webp`, import.meta.url), Buffer.from(webp, 'base64'));
}
await browser.close();
