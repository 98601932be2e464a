// Draws the pictures in the folder above, all or those that are named. Run it again after changing a look:
// node src/assets/characters/drawing/make.mjs [ja-7 en-guide-1 …]
import { chromium } from '@playwright/test';
import { writeFileSync } from 'node:fs';

import { findChromium } from '../../../../scripts/setup.mjs';
import { draw, PIXELS } from '../../painter/paint.mjs';
import { dice } from '../../painter/pen.mjs';
import { LOOKS, personOf } from './looks.mjs';
import { HOUR_OF, SCENES } from './scene.mjs';

/** Busy pictures are packed a little tighter. */
const LARGEST = 27_000;
const [width, height] = PIXELS['3:4'];

function portrait(name, index) {
  const { name: scene, ...colors } = LOOKS[name].behind;
  const place = { name: scene, time: HOUR_OF[scene] ?? 'day', weather: 'clear', seed: index + 1 };
  return draw(
    { person: personOf(name), place, manner: {} },
    { shape: '3:4', far: SCENES[scene](colors, dice(index + 1)) },
  );
}

const browser = await chromium.launch({ executablePath: findChromium() });
const page = await browser.newPage();

const wanted = process.argv.slice(2);
for (const [index, name] of Object.keys(LOOKS).entries()) {
  if (wanted.length && !wanted.includes(name)) continue;
  const picture = `data:image/svg+xml;base64,${Buffer.from(await portrait(name, index)).toString('base64')}`;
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
    [picture, width, height, LARGEST],
  );
  writeFileSync(new URL(`../${name}.webp`, import.meta.url), Buffer.from(webp, 'base64'));
}
await browser.close();
