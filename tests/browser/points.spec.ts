import { expect, expectToast, test } from './helpers/test';

test('a new user claims all there is, and the history names each', async ({ page }) => {
  await page.goto('/points');
  const press = (name: string | RegExp) => page.getByRole('button', { name }).last().click();

  await press(/Claim$/);
  await expectToast(page, /Login bonus claimed!/);
  await press('Claim 800 Credits');
  await expectToast(page, /You earned 800 credits/);

  // Nobody is shown an ad that there isn't.
  await press(/^Extra Credits/);
  await expectToast(page, /Extra credits received/);

  await press(/^Daily Gacha/);
  for (const spin of ['first', 'second']) {
    if (spin === 'second') await press('Spin Again');
    await press('Spin the Wheel');
    await expect(page.getByText(/^\+\d+ credits$/)).toBeVisible();
  }
  await press('Take Extra Credits & Spin Again');
  await expectToast(page, /Extra credits received/);
  await expect(page.getByRole('dialog')).toHaveCount(1);
  // It waits until the wheel has stopped.
  await press('Close');
  await expect(page.getByRole('button', { name: /^Daily Gacha/ })).toHaveText(/0 spins left today/);

  await press('View History');
  const entries = [
    'Welcome Gift',
    'Daily Login Bonus (1/12)',
    'VIP daily bonus',
    'Daily gacha reward',
    'Extra Credits',
  ];
  for (const entry of entries) {
    await expect(page.getByText(entry, { exact: true }).last()).toBeVisible();
  }
  await expect(page.getByText('Extra Credits', { exact: true }).filter({ visible: true })).toHaveCount(2);
  const shown = page.getByLabel(/^[+-]?[\d,]+ Credits$/).filter({ visible: true });
  const amounts = (await shown.allTextContents()).map((text) => Number(text.replace(/[^\d-]/g, '')));
  // The balance stands above the entries.
  expect(amounts.slice(1).reduce((sum, amount) => sum + amount, 0)).toBe(amounts[0]);
});

test('who links the account gets a code, and the bonus only for that of somebody else', async ({ page }) => {
  await page.goto('/points');
  const press = (name: string | RegExp) => page.getByRole('button', { name }).last().click();
  await press('Your own account on this device');
  await page.getByLabel('Nickname').fill('Ann');
  await press('Create');

  const code = page.getByText(/^[A-Z0-9]{8}$/);
  await expect(code).toBeVisible();
  await press('Enter Invite Code');
  await page
    .getByLabel('Invite Code')
    .last()
    .fill(`Invite Code: ${await code.textContent()}!`);
  await press('Claim Credits');
  await expectToast(page, /You cannot enter your own invite code/);
});
