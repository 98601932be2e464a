import { expect, test } from './helpers/test';

test('a gift is chosen, confirmed and celebrated, and is paid for', async ({ page }) => {
  await page.goto('/gallery?gifts=on');
  const press = (name: string | RegExp) => page.getByRole('button', { name }).last().click();
  await press('Gifts');
  await press('Accessories');
  await press(/^Raindrop umbrella/);
  await expect(page.getByText('Balance after sending: 240 pt')).toBeVisible();
  await press('Send Gift');
  await expect(page.getByText('+33')).toBeVisible();
  await expect(page.getByRole('status')).toHaveText(/Sent Raindrop umbrella to Mia/);
  await expect(page.getByText('+33')).toHaveCount(0);
  await expect(page.getByRole('dialog')).toHaveCount(0);
});
