// Draws the pictures in the folder above. Run it again after changing one: node src/assets/gifts/drawing/make.mjs
import { chromium } from '@playwright/test';
import { writeFileSync } from 'node:fs';

import { findChromium } from '../../../../scripts/setup.mjs';
import { picture } from './brush.mjs';
import { GROUPS } from './groups.mjs';
import { THINGS } from './things.mjs';

/** Three times the largest size at which one is shown, but for the emblems. */
const SIZE = 480;
const EMBLEM_SIZE = 264;

const browser = await chromium.launch({ executablePath: findChromium() });
const page = await browser.newPage();

for (const [name, draw] of Object.entries({ ...THINGS, ...GROUPS })) {
  const source = `data:image/svg+xml;base64,${Buffer.from(picture(draw())).toString('base64')}`;
  const webp = await page.evaluate(
    async ([address, size]) => {
      const image = new Image();
      image.src = address;
      await image.decode();
      const canvas = Object.assign(document.createElement('canvas'), { width: size, height: size });
      canvas.getContext('2d').drawImage(image, 0, 0, size, size);
      return canvas.toDataURL('image/webp', 0.82).split(',')[1];
    },
    [source, name.startsWith('level-') ? EMBLEM_SIZE : SIZE],
  );
  writeFileSync(new URL(`../${name}.webp`, import.meta.url), Buffer.from(webp, 'base64'));
}
await browser.close();
