// Paints the small pictures by which users choose a style, a model or a LoRA. Run it again after a change of the painter:
// node scripts/samples.mjs
import { chromium } from '@playwright/test';
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

import { MODELS } from '../src/assets/painter/manners.mjs';
import { draw } from '../src/assets/painter/paint.mjs';
import { read } from '../src/assets/painter/read.mjs';
import { PRESETS } from '../src/assets/painter/stock.mjs';
import { findChromium, root } from './setup.mjs';

const FOLDER = join(root, 'src/assets/samples');
/** In points: three to each of the screen's. */
const SIDE = 330;

/** Each draws a thing of its own by chance, so the number decides how they look. */
const SEED = 40;
/** The same people for all models, so that one sees what a model does. */
const WOMAN = 'a woman with wavy brown hair, green eyes and a red coat in a street at sunset';
const MAN = 'a man with short black hair, blue eyes, stubble and a navy jacket in a street at sunset';

/** A LoRA's picture goes by its number in the catalogue, which is another than its id. */
const catalogue = readFileSync(join(root, 'src/rules/pictures/praxelImage.ts'), 'utf8');
const loras = [...catalogue.matchAll(/\blora\(\s*'(\d+)',\s*'(\d+)'/g)];

const orders = [
  ...Object.keys(PRESETS).flatMap((preset) =>
    ['female', 'male', 'other'].map((gender) => [
      `character-style-samples/${preset}-${gender}`,
      { preset, answers: { gender } },
    ]),
  ),
  ...Object.keys(MODELS)
    .filter((model) => /^\d+$/.test(model))
    .map((model, index) => [`pixai-samples/models/${model}`, { model, text: index % 2 ? MAN : WOMAN }, SEED]),
  ...loras.map(([, id, number], index) => [
    `pixai-samples/loras/${number}`,
    { loras: [{ id, weight: 0.7 }], text: index % 2 ? MAN : WOMAN },
    SEED,
  ]),
];

const browser = await chromium.launch({ executablePath: findChromium() });
const page = await browser.newPage();
for (const [index, [name, order, seed = SEED + index]] of orders.entries()) {
  const drawing = await draw(await read({ language: 'en', ...order }, seed));
  const webp = await page.evaluate(
    async ([source, side]) => {
      const image = new Image();
      image.src = source;
      await image.decode();
      const canvas = Object.assign(document.createElement('canvas'), { width: side, height: side });
      canvas.getContext('2d').drawImage(image, 0, 0, side, side);
      return canvas.toDataURL('image/webp', 0.78).split(',')[1];
    },
    [`data:image/svg+xml;base64,${Buffer.from(drawing).toString('base64')}`, SIDE],
  );
  const file = join(FOLDER, `${name}.webp`);
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(file, Buffer.from(webp, 'base64'));
}
await browser.close();

const lines = orders.map(([name]) => `  'content/${name}.jpg': require('./${name}.webp'),`);
writeFileSync(
  join(FOLDER, 'index.ts'),
  `/** The pictures that Storage has from the start, by their place there. \`scripts/samples.mjs\` paints them. */
export const samples: Record<string, number> = {\n${lines.join('\n')}\n};\n`,
);
