import { expect, test, untilShown } from './helpers/test';

test('a gift is chosen, confirmed and celebrated, and is paid for', async ({ page }) => {
  await page.goto('/gallery?gifts=on');
  const press = (name: string | RegExp) => page.getByRole('button', { name }).last().click();
  await press('Gifts');
  await press('Accessories');
  await press(/^Raindrop umbrella/);
  await expect(page.getByText('Balance after sending: 240 pt')).toBeVisible();
  const celebrated = untilShown(page, '+33');
  await press('Send Gift');
  await celebrated;
  await expect(page.getByRole('status')).toHaveText(/Sent Raindrop umbrella to Mia/);
  await expect(page.getByText('+33')).toHaveCount(0);
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('too few points lead to where there are more, and back to the gift', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Start chat' }).last().click();
  const press = (name: string | RegExp) => page.getByRole('button', { name }).last().click();
  await press('Send a gift');
  await press('Premium');
  await press(/^Diamond ring/);
  await expect(page.getByText('700 pt short')).toBeVisible();
  await press('Get More Credits');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  expect(new URL(page.url()).pathname).toBe('/points');
  await page.goBack();
  await expect(page.getByRole('button', { name: /^Diamond ring/ })).toBeInViewport();
});
