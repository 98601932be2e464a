// Draws the covers and the scenes of the dramas into the folder above, all or those that are named:
// node src/assets/dramas/drawing/make.mjs [lastFerry-1 sideB-cover …]
import { chromium } from '@playwright/test';
import { writeFileSync } from 'node:fs';

import { findChromium } from '../../../../scripts/setup.mjs';
import { SCENES } from '../../characters/drawing/scene.mjs';
import { figure } from '../../painter/figure.mjs';
import { HOURS, litBy } from '../../painter/light.mjs';
import { dice } from '../../painter/pen.mjs';

const LARGEST = 30_000;

const man = true;
const CAST = {
  keeper: {
    skin: 'light',
    age: 1,
    hair: '#4A2E28',
    style: 'braid',
    iris: '#5E8272',
    wear: 'coat',
    color: '#E3AE3C',
    second: '#2C4470',
    smile: 'half',
  },
  guest: {
    man,
    skin: 'fair',
    age: 2,
    hair: '#C9C7CE',
    style: 'swept',
    beard: 'short',
    iris: '#4F7FB5',
    glasses: 'round',
    wear: 'coat',
    color: '#3E4A5C',
    scarf: '#8C4A44',
  },
  conductor: {
    man,
    skin: 'warm',
    age: 1,
    hair: '#5B4B47',
    style: 'crew',
    beard: 'moustache',
    hat: 'driver',
    hatColor: '#23365E',
    iris: '#4A2F20',
    wear: 'vest',
    color: '#23365E',
    second: '#F4EFE4',
    smile: 'open',
  },
  cellist: {
    skin: 'brown',
    hair: '#241B22',
    style: 'curly',
    iris: '#3E241B',
    wear: 'dress',
    color: '#7A2F4A',
    earrings: 'drop',
  },
  judge: {
    skin: 'fair',
    age: 2,
    hair: '#DAD7DC',
    style: 'bun',
    iris: '#6E7A86',
    glasses: 'half',
    wear: 'stripes',
    color: '#8FB0D0',
    second: '#F7F4EC',
    smile: 'half',
  },
  owner: {
    skin: 'light',
    age: 2,
    hair: '#BDB7C2',
    style: 'wavy',
    iris: '#5B4A3A',
    wear: 'jacket',
    color: '#3F5F8C',
    second: '#F2E3C8',
    earrings: 'hoop',
    smile: 'open',
  },
  friend: {
    man,
    skin: 'tan',
    age: 2,
    hair: '#8F8A90',
    style: 'tied',
    beard: 'full',
    iris: '#3E2A20',
    wear: 'leather',
    color: '#3A2B2E',
    second: '#D6534A',
  },
  customer: {
    skin: 'olive',
    hair: '#2B1E1C',
    style: 'lob',
    iris: '#4A3428',
    wear: 'cardigan',
    color: '#3FA392',
    second: '#F6EBDD',
  },
};

/** The place, its hour, and who is in it, from left to right. */
const PICTURES = {
  'lastFerry-cover': [
    'lighthouse',
    'sunset',
    { a: '#5A5EA6', b: '#F3B594', sea: '#37587E' },
    'keeper',
    'guest',
  ],
  'lastFerry-1': ['lighthouse', 'sunset', { a: '#44508E', b: '#E0A394', sea: '#34527A' }, 'keeper'],
  'lastFerry-2': ['harbour', 'night', { a: '#141B44', b: '#434B8A', sea: '#1C2C56' }, 'guest'],
  'lastFerry-3': [
    'room',
    'night',
    { wall: '#6E5560', window: '#1D2657', wood: '#5B3F3A' },
    'keeper',
    'guest',
  ],
  'lastFerry-4': ['sea', 'sunset', { a: '#3E4A86', b: '#F0B08C', sea: '#3A5A80' }, 'guest', 'keeper'],
  'carSeven-cover': ['train', 'night', {}, 'conductor', 'cellist'],
  'carSeven-1': ['train', 'night', {}, 'conductor'],
  'carSeven-2': ['steam', 'sunset', {}, 'judge'],
  'carSeven-3': ['stars', 'night', {}, 'cellist', 'conductor'],
  'carSeven-4': ['street', 'day', {}, 'judge', 'cellist'],
  'sideB-cover': ['records', 'day', {}, 'owner', 'friend'],
  'sideB-1': ['records', 'day', {}, 'owner'],
  'sideB-2': ['rain', 'night', {}, 'friend'],
  'sideB-3': ['street', 'sunset', {}, 'customer', 'owner'],
  'sideB-4': ['stage', 'night', {}, 'friend', 'owner'],
};

/** What of the drawing is seen, in how many pixels, and where people stand in it: [x, y, size]. */
const COVER = {
  view: [0, 330, 768, 363],
  pixels: [816, 386],
  stand: [
    [196, 528, 0.62],
    [440, 540, 0.62],
  ],
};
const ALONE = { view: [0, 40, 768, 929], pixels: [620, 750], stand: [[384, 480, 1.06]] };
const TOGETHER = {
  ...ALONE,
  stand: [
    [214, 500, 0.84],
    [560, 530, 0.84],
  ],
};

/** Two figures in one drawing don't share their shapes and shades. */
function apart(drawing, mark) {
  const ids = [...drawing.matchAll(/ id="(\w+)"/g)].map(([, id]) => id);
  return ids.reduce(
    (text, id) =>
      text.replaceAll(` id="${id}"`, ` id="${id}${mark}"`).replaceAll(`url(#${id})`, `url(#${id}${mark})`),
    drawing,
  );
}

async function drawPicture([place, time, colors, ...people], isCover, seed) {
  const { view, pixels, stand } = isCover ? COVER : people.length > 1 ? TOGETHER : ALONE;
  const hour = HOURS[time];
  const figures = await Promise.all(
    people.map(async (name, index) => {
      const random = dice(Object.keys(CAST).indexOf(name) + 3);
      const features = Array.from({ length: 8 }, () => random());
      // Two people turn to each other.
      const turn = people.length > 1 ? (index ? -0.9 : 0.9) : 0.3;
      const [x, y, size] = stand[index];
      const who = apart(await figure({ features, turn, tilt: turn * 3, ...CAST[name] }), index);
      return `<g filter="url(#lit)"><g transform="translate(${x} ${y - 450 * size}) scale(${size})">${who}</g></g>`;
    }),
  );
  const [x, y, width, height] = view;
  const all = `x="${x}" y="${y}" width="${width}" height="${height}"`;
  const blur = (id, deviation) =>
    `<filter id="${id}" x="-60%" y="-60%" width="220%" height="220%"><feGaussianBlur stdDeviation="${deviation}"/></filter>`;
  const drawing = `<svg xmlns="http://www.w3.org/2000/svg" width="${pixels[0]}" height="${pixels[1]}" viewBox="${view.join(' ')}">
    <defs>
      ${blur('soft', 9)}${blur('blend', 2.4)}${blur('drape', 6)}${blur('far', 2.6)}${litBy(hour, 0, 0)}
      <linearGradient id="bodyShade" x1="0" x2="1" y1="0" y2=".4"><stop stop-color="#FFF3DA" stop-opacity=".26"/><stop offset=".45" stop-color="#fff" stop-opacity="0"/><stop offset="1" stop-color="#2A1440" stop-opacity=".34"/></linearGradient>
      <radialGradient id="edges" cx=".5" cy=".45" r=".75"><stop offset=".55" stop-color="${hour.shade}" stop-opacity="0"/><stop offset="1" stop-color="${hour.shade}" stop-opacity=".5"/></radialGradient>
    </defs>
    <g filter="url(#far)" transform="translate(0 ${isCover ? 110 : 0})">${SCENES[place](colors, dice(seed))}</g>
    ${figures.join('')}<rect ${all} fill="url(#edges)"/></svg>`;
  return [drawing, pixels];
}

const browser = await chromium.launch({ executablePath: findChromium() });
const page = await browser.newPage();
const wanted = process.argv.slice(2);
for (const [index, [name, picture]] of Object.entries(PICTURES).entries()) {
  if (wanted.length && !wanted.includes(name)) continue;
  const [drawing, pixels] = await drawPicture(picture, name.endsWith('cover'), index + 7);
  const webp = await page.evaluate(
    async ([source, [width, height], largest]) => {
      const image = new Image();
      image.src = source;
      await image.decode();
      const canvas = Object.assign(document.createElement('canvas'), { width, height });
      canvas.getContext('2d').drawImage(image, 0, 0, width, height);
      for (let quality = 0.84; ; quality -= 0.04) {
        const packed = canvas.toDataURL('image/webp', quality).split(',')[1];
        if ((packed.length * 3) / 4 < largest || quality < 0.5) return packed;
      }
    },
    [`data:image/svg+xml;base64,${Buffer.from(drawing).toString('base64')}`, pixels, LARGEST],
  );
  writeFileSync(new URL(`../${name}.webp`, import.meta.url), Buffer.from(webp, 'base64'));
}
await browser.close();
