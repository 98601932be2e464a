// Paints one page of many pictures, to look at them side by side:
// node src/assets/painter/sheet.mjs WHAT [OUT.png] [SEED]
// WHAT is jobs, kinds, samples, models, places, clothes, hair, scenes, or a text in quotes, which is painted twelve times.
import { chromium } from '@playwright/test';

import { findChromium } from '../../../scripts/setup.mjs';
import { WEARS } from './clothes.mjs';
import { HAIR_STYLES } from './hair.mjs';
import { LORAS, MODELS } from './manners.mjs';
import { draw } from './paint.mjs';
import { PLACE_NAMES } from './places.mjs';
import { read } from './read.mjs';
import { JOBS, KINDS, PRESETS } from './stock.mjs';

const [what = 'jobs', out = 'sheet.png', first = '1'] = process.argv.slice(2);
const genders = ['female', 'male'];
const HOURS = ['day', 'sunset', 'night'];
const VERA = 'a woman with short silver hair, green eyes and a red coat';
const SCENES = [
  'we walk through the rain at night',
  'us cooking together',
  'she shows me her favourite place in the forest',
  'on the beach at sunset',
  'dancing on a stage',
  'in the snow',
  'reading in a library',
  'a picnic under cherry blossoms',
  'in a spaceship',
  'dinner by candlelight',
];

/** Each with what it says under it. */
const SHEETS = {
  jobs: () =>
    Object.keys(JOBS).flatMap((occupation) =>
      genders.map((gender) => [{ answers: { gender, occupation } }, occupation]),
    ),
  kinds: () => Object.keys(KINDS).map((occupation) => [{ answers: { occupation } }, occupation]),
  samples: () =>
    Object.keys(PRESETS).flatMap((preset) =>
      [...genders, 'other'].map((gender) => [{ preset, answers: { gender } }, `${preset} ${gender}`]),
    ),
  models: () => [
    ...Object.keys(MODELS).map((model) => [{ model, text: VERA }, JSON.stringify(MODELS[model])]),
    ...Object.keys(LORAS).map((id) => [
      { loras: [{ id, weight: 0.6 }], text: VERA },
      JSON.stringify(LORAS[id]),
    ]),
  ],
  places: () =>
    PLACE_NAMES.flatMap((place) =>
      HOURS.map((time) => [{ text: VERA, said: { place, time } }, `${place} ${time}`]),
    ),
  clothes: () =>
    WEARS.flatMap((wear) =>
      genders.map((gender) => [{ answers: { gender }, said: { wear, place: 'plain' } }, wear]),
    ),
  hair: () =>
    HAIR_STYLES.flatMap((style) =>
      genders.map((gender) => [{ answers: { gender }, said: { place: 'plain' }, style }, style]),
    ),
  scenes: () => SCENES.map((text) => [{ text, isScene: true }, text]),
};

const asked = SHEETS[what]?.() ?? Array.from({ length: 12 }, () => [{ text: what }, '']);
const known = await read({ language: 'en', text: VERA }, Number(first));
const pictures = await Promise.all(
  asked.map(async ([{ style, isScene, ...order }, says], index) => {
    const recipe = await read(
      { language: 'en', ...(isScene && { known }), ...order },
      Number(first) * 1000 + index,
    );
    if (style) Object.assign(recipe.person, { style, hat: undefined });
    const drawing = Buffer.from(await draw(recipe, { shape: isScene ? '16:9' : '1:1' })).toString('base64');
    return `<figure><img src="data:image/svg+xml;base64,${drawing}"><figcaption>${says}</figcaption></figure>`;
  }),
);

const browser = await chromium.launch({ executablePath: findChromium() });
const page = await browser.newPage({ viewport: { width: 1800, height: 400 } });
const columns = what === 'scenes' ? 4 : Math.min(10, Math.ceil(Math.sqrt(asked.length * 1.4)));
await page.setContent(`<style>body { margin: 0; display: grid; grid-template-columns: repeat(${columns}, 1fr); font: 11px sans-serif }
  figure { margin: 0; position: relative } img { width: 100%; display: block } figcaption { position: absolute; bottom: 2px; left: 2px; background: #fffc }</style>${pictures.join('')}`);
await page.evaluate(() => Promise.all([...document.images].map((image) => image.decode())));
await page.screenshot({ path: out, fullPage: true });
await browser.close();
