import { join } from 'node:path';

import { bodyOf } from './helpers/firefox';
import { serveSpeech } from './helpers/speech';
import { expect, test } from './helpers/test';

test('a low and a high recording become voices of their own height', async ({ page, context }) => {
  await serveSpeech(context);
  const heights: number[] = [];
  page.on('request', (request) => {
    if (request.url().endsWith('/ai/speech')) heights.push(JSON.parse(bodyOf(request)).turn);
  });
  await page.clock.install();
  await page.goto('/');
  await page.getByRole('tab', { name: 'Clone' }).click();

  for (const [index, height] of ['low', 'high'].entries()) {
    const choosing = page.waitForEvent('filechooser');
    await page.getByRole('button', { name: 'Select File' }).click();
    await (await choosing).setFiles(join(__dirname, `sounds/${height}.mp3`));
    if (!index) {
      await page.getByRole('textbox', { name: 'Voice Name' }).fill('My voice');
      await page.getByRole('checkbox', { name: /^This is my own voice/ }).click();
    }
    await page.getByRole('button', { name: /^Create Voice Clone/ }).click();
    await expect(page.getByText('Processing Voice Clone')).toBeVisible();
    // Until it is built and asked for again.
    await page.clock.fastForward(21_000);
    await page.clock.fastForward(11_000);
    await expect(page.getByText('Voice Clone Completed')).toBeVisible();
    await expect.poll(() => heights.length).toBe(index + 1);
    await page.getByRole('button', { name: 'Close', exact: true }).click();
  }
  // In percent of a device's usual voice: 110 hertz are a man's, 230 a woman's.
  expect(heights[0]).toBeLessThan(70);
  expect(heights[1]).toBeGreaterThan(110);
});
