// Takes the README's picture of the app that `npm start` shows: node scripts/picture.mjs [ADDRESS]
import { chromium } from '@playwright/test';
import { join } from 'node:path';

import { introduce } from './introduced.mjs';
import { findChromium, root } from './setup.mjs';

const browser = await chromium.launch({ executablePath: findChromium() });
const context = await browser.newContext({ viewport: { width: 390, height: 844 }, deviceScaleFactor: 2 });
const page = await (await introduce(context)).newPage();
await page.goto(process.argv[2] ?? 'http://localhost:8081');
// Nothing lies over the tabs any more, and the pictures have come.
await page.getByRole('tab').first().click({ trial: true });
await page.waitForLoadState('networkidle');
await page.waitForTimeout(1000);
await page.screenshot({ path: join(root, 'docs/picture.png') });
await browser.close();
