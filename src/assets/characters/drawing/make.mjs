// Draws the pictures in the folder above. Run it again after changing a look: node src/assets/characters/drawing/make.mjs
import { chromium } from '@playwright/test';
import { writeFileSync } from 'node:fs';

import { findChromium } from '../../../../scripts/setup.mjs';
import { draw, HEIGHT, WIDTH } from './draw.mjs';
import { LOOKS } from './looks.mjs';

const browser = await chromium.launch({ executablePath: findChromium() });
const page = await browser.newPage();

for (const [index, [name, look]] of Object.entries(LOOKS).entries()) {
  const picture = `data:image/svg+xml;base64,${Buffer.from(draw(look, index + 1)).toString('base64')}`;
  const webp = await page.evaluate(
    async ([source, width, height]) => {
      const image = new Image();
      image.src = source;
      await image.decode();
      const canvas = Object.assign(document.createElement('canvas'), { width, height });
      canvas.getContext('2d').drawImage(image, 0, 0, width, height);
      return canvas.toDataURL('image/webp', 0.86).split(',')[1];
    },
    [picture, WIDTH, HEIGHT],
  );
  writeFileSync(new URL(`../${name}.webp`, import.meta.url), Buffer.from(webp, 'base64'));
}
await browser.close();
