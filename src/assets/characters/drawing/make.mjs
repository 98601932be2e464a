// Draws the pictures in the folder above, all or those that are named. Run it again after changing a look:
// node src/assets/characters/drawing/make.mjs [ja-7 en-guide-1 …]
import { chromium } from '@playwright/test';
import { writeFileSync } from 'node:fs';

import { findChromium } from '../../../../scripts/setup.mjs';
import { draw, HEIGHT, WIDTH } from './draw.mjs';
import { LOOKS } from './looks.mjs';

/** Busy pictures are packed a little tighter. */
const LARGEST = 31_000;

const browser = await chromium.launch({ executablePath: findChromium() });
const page = await browser.newPage();

const wanted = process.argv.slice(2);
for (const [index, [name, look]] of Object.entries(LOOKS).entries()) {
  if (wanted.length && !wanted.includes(name)) continue;
  const picture = `data:image/svg+xml;base64,${Buffer.from(draw(look, index + 1)).toString('base64')}`;
  const webp = await page.evaluate(
    async ([source, width, height, largest]) => {
      const image = new Image();
      image.src = source;
      await image.decode();
      const canvas = Object.assign(document.createElement('canvas'), { width, height });
      canvas.getContext('2d').drawImage(image, 0, 0, width, height);
      for (let quality = 0.86; ; quality -= 0.04) {
        const packed = canvas.toDataURL('image/webp', quality).split(',')[1];
        if ((packed.length * 3) / 4 < largest || quality < 0.6) return packed;
      }
    },
    [picture, WIDTH, HEIGHT, LARGEST],
  );
  writeFileSync(new URL(`../${name}.webp`, import.meta.url), Buffer.from(webp, 'base64'));
}
await browser.close();
