import { expect, test } from './helpers/test';

test.beforeEach(async ({ page }) => {
  await page.goto('/gallery?chat=6');
  await expect(page.getByRole('textbox')).toBeVisible();
});

test('the field grows, marks narration where the caret is, and keeps the keyboard', async ({ page }) => {
  const field = page.getByRole('textbox');
  const heightOf = async () => (await field.boundingBox())!.height;
  const low = await heightOf();
  await field.click();
  await page.keyboard.type('ab');
  await page.keyboard.press('ArrowLeft');
  await page.getByRole('button', { name: 'Narration' }).click();
  await page.keyboard.type('x');
  await expect(field).toHaveValue('a*xb');
  await page.keyboard.press('End');
  for (let line = 0; line < 9; line++) await page.keyboard.press('Enter');
  await expect.poll(heightOf).toBeGreaterThan(low * 2);
  expect(await heightOf()).toBeLessThanOrEqual(120);
  await page.getByRole('button', { name: 'Clear text' }).click();
  await expect(field).toBeFocused();
  await expect.poll(heightOf).toBe(low);
});

test('a refused message comes back before what was written meanwhile, also after a reload', async ({
  page,
}) => {
  const field = page.getByRole('textbox');
  await field.fill('refuse');
  await page.getByRole('button', { name: 'Send message' }).click();
  await expect(field).toHaveValue('');
  await expect(field).toBeFocused();
  await page.keyboard.insertText('more');
  await expect(field).toHaveValue('refuse\nmore');
  await page.reload();
  await expect(field).toHaveValue('refuse\nmore');
});

test('a picture of the device is cut to a square and sent with its text', async ({ page }) => {
  const drawn = await page.evaluate(() => {
    const canvas = Object.assign(document.createElement('canvas'), { width: 300, height: 100 });
    canvas.getContext('2d')!.fillRect(0, 0, 300, 100);
    return canvas.toDataURL('image/png').split(',')[1]!;
  });
  const opening = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Photos' }).click();
  const chooser = await opening;
  // Safari forgets one that isn't part of the page, and with it what is chosen.
  expect(await chooser.element().evaluate((input) => input.isConnected)).toBe(true);
  await chooser.setFiles({ name: 'wide.png', mimeType: 'image/png', buffer: Buffer.from(drawn, 'base64') });
  await expect(page.locator('input[type=file]')).toHaveCount(0);
  await expect(page.getByRole('button', { name: 'Delete' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Photos' })).toBeDisabled();
  await page.getByRole('textbox').fill('Look');
  await page.getByRole('button', { name: 'Send message' }).click();
  await expect(page.getByRole('textbox')).toHaveValue('');
  await expect(page.getByText('Look', { exact: true })).toBeVisible();
  const sides = await page
    .locator('img[src^="data:image/jpeg"]')
    .first()
    .evaluate((picture: HTMLImageElement) => [picture.naturalWidth, picture.naturalHeight]);
  expect(sides).toEqual([1024, 1024]);
});

test('the expression mode starts, shows what is left, changes its level and ends', async ({ page }) => {
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  await button('Dezo Rora').click();
  await page.getByRole('radio', { name: 'Standard' }).click();
  await button('Start Dezo Rora').click();
  await expect(page.getByRole('button', { name: /Dezo Rora 9:\d\d left/ })).toBeVisible();

  await button('Dezo Rora').click();
  await expect(page.getByRole('radio', { name: 'Standard' })).toBeChecked();
  // The last one lies below the sheet's first height.
  await page.getByRole('radio', { name: 'Standard' }).focus();
  await page.keyboard.press('ArrowDown');
  await button('Change Level').click();
  await expect(page.getByRole('radio')).toHaveCount(0);
  // The sheet keeps its words on its way down.
  await expect(page.getByText('Deep', { exact: true }).first()).toBeVisible();

  await button('Dezo Rora').click();
  await button('End Mode').click();
  await button('Exit').click();
  await expect(page.getByRole('button', { name: /left/ })).toHaveCount(0);
});
