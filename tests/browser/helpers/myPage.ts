import type { Page } from '@playwright/test';

/** The rows that lead on; what they are set to stands beside their names. */
const ROWS = { Profile: 'Open details', 'Safe Filter': /^Safe Filter/, 'Blocked Users': /^Blocked Users/ };

export const rowTo = (page: Page, screen: keyof typeof ROWS) =>
  page.getByRole('button', { name: ROWS[screen], exact: true });

/** From My Page, as the user goes. */
export async function openFromMyPage(page: Page, screen: keyof typeof ROWS): Promise<void> {
  await page.getByRole('tab', { name: 'My Page' }).click();
  await rowTo(page, screen).click();
}

/** Gives the guest of My Page an account on this device, by the name of Ann. */
export async function linkAccount(page: Page): Promise<void> {
  await page.getByRole('button', { name: 'Your own account on this device' }).click();
  await page.getByRole('textbox').first().fill('Ann');
  await page.getByRole('button', { name: 'Create', exact: true }).dblclick();
}
