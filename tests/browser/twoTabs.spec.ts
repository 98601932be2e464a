import type { BrowserContext, Page } from '@playwright/test';

import { expect, test } from './helpers/test';

const balance = (page: Page) => page.getByText('Credits Balance').locator('..');

async function openMyPage(context: BrowserContext): Promise<Page> {
  const page = await context.newPage();
  await page.goto('/');
  await page.getByRole('tab', { name: 'My Page' }).click();
  await expect(balance(page)).toContainText('300');
  return page;
}

test('what one tab of the browser changes, the other shows at once', async ({ context }) => {
  const tabs = [await openMyPage(context), await openMyPage(context)];
  await tabs[1]!.getByRole('button', { name: /Google/ }).click();
  await tabs[1]!.getByRole('textbox').first().fill('Ann');
  await tabs[1]!.getByRole('button', { name: 'Create' }).click();
  // The bonus of a first sign-in.
  for (const page of tabs) await expect(balance(page)).toContainText('600');
});
