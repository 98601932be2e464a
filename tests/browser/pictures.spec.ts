import { expect, test } from './helpers/test';

test('words become a face, which is paid for and found again in the history', async ({ page }) => {
  await page.goto('/gallery?pictures=on');
  const press = (name: string | RegExp) => page.getByRole('button', { name }).last().click();
  const avatar = page.getByRole('img', { name: 'Current Avatar' }).locator('img');
  const widthOf = () => avatar.evaluate((image: HTMLImageElement) => image.naturalWidth);
  await expect(page.getByText('Remaining: 300 credits')).toBeVisible();
  const generate = page.getByRole('button', { name: /^Generate Avatar/ });
  const place = () => generate.boundingBox();
  // It comes up from below first. Then all that is above it is in sight, and nothing has to move.
  await generate.click({ trial: true });
  await generate.evaluate((button) => {
    for (let part = button.parentElement; part; part = part.parentElement) part.scrollTop = 0;
  });
  const before = await place();
  await press(/^Generate Avatar/);
  await expect(avatar).toBeVisible();
  await expect.poll(widthOf).toBe(1024);
  // Whoever taps twice taps the same.
  expect(await place()).toEqual(before);
  const first = await avatar.getAttribute('src');
  await expect(page.getByText('Remaining: 240 credits')).toBeVisible();

  await press('Choose from history');
  await expect(page.getByRole('dialog').getByRole('button', { name: /^Select from History/ })).toHaveCount(1);
  await press('Close');
  await press(/^Generate Avatar/);
  await expect(avatar).not.toHaveAttribute('src', first!);

  // The only way back to the first one.
  await press('Choose from history');
  await press(/^Select from History/);
  await expect(avatar).toHaveAttribute('src', first!);
});

test('a portrait that came with the app is saved', async ({ page }) => {
  await page.goto('/character/session_official_en-1');
  await page.getByRole('button', { name: 'Image preview' }).click();
  const download = page.waitForEvent('download');
  await page.getByRole('button', { name: 'Save' }).click();
  expect((await download).suggestedFilename()).toMatch(/\.webp$/);
});

test('a photo is painted over, and the screen says what follows from it', async ({ page }) => {
  await page.goto('/gallery?pictures=on');
  await expect(page.getByText('Remaining: 300 credits')).toBeVisible();
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Create from photo' }).click();
  await (await chooser).setFiles('src/assets/characters/en-1.webp');
  await expect(page.getByText('your character stays a friend')).toBeVisible();
  await page.getByRole('button', { name: /^Generate Avatar/ }).click();
  await expect(page.getByRole('img', { name: 'Current Avatar' })).toBeVisible();
  await expect(page.getByText('Remaining: 240 credits')).toBeVisible();
});
