import type { Page } from '@playwright/test';

import { expect, test } from './helpers/test';

const button = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });

test('from a page to its chat and back, to a copy of one’s own, and home when that is deleted', async ({
  page,
}) => {
  // The first start of all leads home, whatever the address.
  await page.goto('/');
  await expect(page.getByRole('tab', { name: 'Classic' })).toBeVisible();
  const official = 'session_official_en-1';
  await page.goto(`/character/${official}`);
  await button(page, 'Start Chat').dblclick();
  await expect(page).toHaveURL(`/chat/${official}`);
  await button(page, 'Back').click();
  await expect(page).toHaveURL(`/character/${official}`);

  // From the chat, the page's button leads back to it: a browser's next Back leaves both.
  await button(page, 'Start Chat').click();
  await button(page, 'Character details').click();
  await expect(page).toHaveURL(`/character/${official}`);
  await button(page, 'Start Chat').click();
  await expect(page).toHaveURL(`/chat/${official}`);
  await page.goBack();
  await expect(page).toHaveURL(`/character/${official}`);

  await button(page, 'Use this character').dblclick();
  await expect(page).toHaveURL(/\/chat\/session_\d/);
  await button(page, 'Character details').click();
  await button(page, 'Actions').click();
  await page.getByRole('switch').click();
  await expect(page.getByRole('switch')).not.toBeChecked();
  await page.getByRole('button', { name: 'Delete This Character' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Delete', exact: true }).click();
  await expect(page.getByRole('tab', { name: 'Classic' })).toBeVisible();
  await page.goBack();
  await expect(page.getByText('Delete This Character')).toBeHidden();
  await expect(page).not.toHaveURL(/\/chat\/session_\d/);
});

test('whoever isn’t there has a page that says so, with a way back', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByRole('tab', { name: 'Classic' })).toBeVisible();
  await page.goto('/character/session_nobody');
  await expect(page.getByText('Character information not found')).toBeVisible();
  await expect(button(page, 'Back')).toBeVisible();
});
