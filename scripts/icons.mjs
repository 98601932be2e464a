// Draws the phones' icon and the mark for splash screens from src/assets/brand/mark.svg.
import { chromium } from '@playwright/test';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import { findChromium, root } from './setup.mjs';

const brand = join(root, 'src/assets/brand');
const mark = readFileSync(join(brand, 'mark.svg'), 'utf8');
const browser = await chromium.launch({ executablePath: findChromium() });
const page = await browser.newPage({ viewport: { width: 1024, height: 1024 } });

async function draw(name, markWidth, background) {
  await page.setContent(
    `<style>body { margin: 0; height: 100vh; display: grid; place-items: center; background: ${background} }
    svg { width: ${markWidth}px }</style>${mark}`,
  );
  await page.screenshot({ path: join(brand, name), omitBackground: true });
}

await draw('icon.png', 600, '#F6F2EE');
// Android cuts shapes out of the middle two thirds.
await draw('mark.png', 460, 'transparent');
await browser.close();
