import { serveSpeech } from './helpers/speech';
import { expect, test } from './helpers/test';

test('a sentence and seven taps lead to somebody who greets aloud, also over a closed page', async ({
  page,
  context,
}) => {
  const said = await serveSpeech(context);
  const tap = (name: string | RegExp) => page.getByRole('button', { name }).click();
  await page.goto('/');
  await page.getByRole('tab', { name: 'Create' }).click();
  const beginning = page.getByRole('progressbar', { name: '1 / 5' });
  await expect(beginning).toBeVisible();
  await tap('Next');
  await tap('Next');
  await page.getByLabel('Appearance').fill('A small green dragon who runs a bookshop');
  await tap('Next');
  await tap(/^Generate Avatar/);
  await tap('Next');
  await tap('Create Character');
  const start = page.getByRole('button', { name: 'Start Chat' });
  await expect(page.getByText('Your character is being born').or(start)).toBeVisible();
  await page.reload();
  await expect(page.getByText(/small green dragon/)).toBeVisible();
  await start.click();

  await expect(page).toHaveURL(/\/chat\/session_/);
  await expect(page.getByRole('button', { name: /^(Play|Stop) voice$/ })).toBeVisible();
  expect(said).toHaveLength(1);
  await expect(page.getByText(said[0]!)).toBeVisible();

  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByRole('tab', { name: 'My Page' }).click();
  await expect(page.getByText('220', { exact: true }).first()).toBeVisible();
  // The next one is somebody else.
  await page.getByRole('tab', { name: 'Create' }).click();
  await expect(beginning).toBeVisible();
});
