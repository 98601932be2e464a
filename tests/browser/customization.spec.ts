import type { Page } from '@playwright/test';

import { agreeToModel, expect, test } from './helpers/test';

const button = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });

test('a character of one’s own is changed, and met as it is now in its chat', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByRole('tab', { name: 'Classic' })).toBeVisible();
  await page.goto('/character/session_official_en-1');
  await button(page, 'Use this character').click();
  await expect(page).toHaveURL(/\/chat\/session_\d/);
  const chat = page.url();
  await button(page, 'Character details').click();
  await button(page, 'Edit').click();

  // Nothing that was typed goes without a question.
  await button(page, 'Next').click();
  await page.getByLabel('AI Name').fill('Vera Blake');
  await page.goBack();
  await page.getByRole('dialog').getByRole('button', { name: 'Cancel' }).click();
  await button(page, 'Next').click();
  await button(page, 'Next').click();
  await button(page, 'Next').click();
  await page.getByLabel('Opening Dialogue').fill('You found me. Sit down.');
  await button(page, 'Save').last().dblclick();

  await expect(page).toHaveURL(/\/character\/session_\d+\w*$/);
  await expect(page.getByText('Vera Blake').filter({ visible: true }).first()).toBeVisible();
  await page.goBack();
  await expect(page).toHaveURL(chat);
  await expect(page.getByText('Vera Blake').filter({ visible: true }).first()).toBeVisible();
  await expect(page.getByText('You found me. Sit down.').filter({ visible: true }).first()).toBeVisible();

  // Home, too, knows whose character she is.
  await page.goto('/');
  const seen = page.getByRole('button', { name: /^Read more: / }).filter({ visible: true });
  const name = async () => (await seen.first().getAttribute('aria-label'))!;
  await expect(async () => {
    const before = await name();
    if (before.endsWith('Vera Blake')) return;
    await button(page, 'Next').click();
    // A busy machine turns slowly, and a second press would turn past her.
    await expect(seen.first()).not.toHaveAccessibleName(before, { timeout: 5000 });
    expect(await name()).toMatch(/Vera Blake$/);
  }).toPass({ intervals: [100] });
  // A click on what still comes in from the side would scroll Home to its other view.
  await expect(button(page, 'Actions')).toBeInViewport({ ratio: 1 });
  await button(page, 'Actions').click();
  await expect(button(page, 'Report character')).toHaveCount(0);
  await button(page, 'Edit').click();
  await expect(page).toHaveURL(/\/character\/session_\d+\w*\/session-settings$/);
});

test('a speaker with a name and a dialect of the user’s has both in the chat too', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByRole('tab', { name: 'Classic' })).toBeVisible();
  await page.goto('/character/zundamon');
  await button(page, 'Edit').click();
  await page.getByLabel('Character Name').fill('Ann');
  await page.getByRole('button', { name: /^Dialect/ }).click();
  await page.getByRole('radio', { name: 'Kansai Dialect' }).click();
  await button(page, 'Close').click();
  await button(page, 'Save').click();
  await expect(page.getByText('Ann', { exact: true }).filter({ visible: true }).first()).toBeVisible();
  await button(page, 'Start Chat').click();
  await expect(page).toHaveURL(/\/chat\//);
  await expect(page.getByText('Ann', { exact: true }).filter({ visible: true }).first()).toBeVisible();
});

test('what an AI writes of a character outlives its page, until it is discarded', async ({
  page,
  context,
}) => {
  const written = {
    name: 'Mira Stone',
    personality: 'She maps caves.',
    openingDialogue: 'Mind your head.',
    avatarPrompt: 'A woman with a lamp',
  };
  let isSilent = false;
  let asked = 0;
  await context.route('**/ai', async (route) => {
    const isQuestion = route.request().method() === 'POST';
    if (isQuestion) asked++;
    if (isQuestion && isSilent) return;
    const text = JSON.stringify({ ...written, isAdult: true, isSo: false });
    await route.fulfill({ json: { isThere: true, text, listeners: { chat: { model: 'author' } } } });
  });
  await page.goto('/');
  await agreeToModel(page);
  await page.goto('/character/session_official_en-1');
  await button(page, 'Use this character').click();
  await expect(page).toHaveURL(/\/chat\/session_\d/);
  await button(page, 'Character details').click();
  await button(page, 'Edit').click();
  const name = page.getByLabel('AI Name');
  await button(page, 'Next').click();
  const before = await name.inputValue();

  await page.getByRole('button', { name: /^AI Auto Generate/ }).click();
  isSilent = true;
  asked = 0;
  await button(page, 'Auto Generate All (20 credits)').click();
  await expect.poll(() => asked).toBeGreaterThan(0);
  isSilent = false;
  await page.reload();
  await expect(name).toHaveValue(written.name);

  await page.goBack();
  await page.getByRole('dialog').getByRole('button', { name: 'Discard changes' }).click();
  await button(page, 'Edit').click();
  await button(page, 'Next').click();
  await expect(name).toHaveValue(before);
  await page.reload();
  await button(page, 'Next').click();
  await expect(name).toHaveValue(before);
});
