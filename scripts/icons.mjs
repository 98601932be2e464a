// Draws the icons, those for a browser's Home screen too, and the mark for splash screens from src/assets/brand/mark.svg.
import { chromium } from '@playwright/test';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import { findChromium, root } from './setup.mjs';

const brand = join(root, 'src/assets/brand');
const mark = readFileSync(join(brand, 'mark.svg'), 'utf8');
const browser = await chromium.launch({ executablePath: findChromium() });
const page = await browser.newPage();

async function draw(path, { size = 1024, share = 600 / 1024, background = '#F6F2EE' } = {}) {
  await page.setViewportSize({ width: size, height: size });
  await page.setContent(
    `<style>body { margin: 0; height: 100vh; display: grid; place-items: center; background: ${background} }
    svg { width: ${size * share}px }</style>${mark}`,
  );
  await page.screenshot({ path, omitBackground: true });
}

await draw(join(brand, 'icon.png'));
// Android cuts shapes out of the middle two thirds.
await draw(join(brand, 'mark.png'), { share: 460 / 1024, background: 'transparent' });
for (const size of [180, 192, 512]) await draw(join(root, `public/icon-${size}.png`), { size });
await browser.close();
