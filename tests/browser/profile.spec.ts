import type { Page } from '@playwright/test';

import { openFromMyPage } from './helpers/myPage';
import { expect, expectToast, fillDisk, test } from './helpers/test';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const isAdult = (page: Page) => page.getByRole('checkbox', { name: 'I am 18 years or older' });
/** Other screens may lie below this one and say the same. */
const says = (page: Page, text: string) => expect(page.getByText(text, { exact: true }).last()).toBeVisible();

async function open(page: Page, screen: 'Profile' | 'Safe Filter') {
  await page.goto('/');
  await openFromMyPage(page, screen);
}

async function save(page: Page, age: string) {
  await open(page, 'Profile');
  await page.getByRole('radiogroup', { name: 'Age' }).getByRole('radio', { name: age }).click();
  await button(page, 'Save').click();
  await expectToast(page, /Profile saved/);
}

test('an adult switches the safe filter off, and on again', async ({ page }) => {
  await save(page, '30s');
  await open(page, 'Safe Filter');
  await says(page, 'Restricted');
  await expect(button(page, 'Disable Filter')).toBeDisabled();
  await isAdult(page).click();
  await expect(isAdult(page)).toBeChecked();

  await button(page, 'Disable Filter').click();
  await button(page, 'Cancel').click();
  await says(page, 'Restricted');
  await button(page, 'Disable Filter').click();
  await button(page, 'Confirm').click();
  await says(page, 'Unrestricted');
  await page.reload();
  await says(page, 'Unrestricted');

  await button(page, 'Enable Filter').click();
  await says(page, 'Restricted');
});

test('a declared minor has the safe filter on, whatever was confirmed before', async ({ page }) => {
  await open(page, 'Safe Filter');
  await isAdult(page).click();
  await button(page, 'Disable Filter').click();
  await button(page, 'Confirm').click();
  await says(page, 'Unrestricted');

  await save(page, 'Under 18');
  await open(page, 'Safe Filter');
  await says(page, 'Restricted');
  await expect(isAdult(page)).toBeDisabled();
  await expect(isAdult(page)).not.toBeChecked();
  await expect(button(page, 'Disable Filter')).toBeDisabled();
  // Another answer afterwards is no second try.
  await save(page, 'Prefer not to say');
  await open(page, 'Safe Filter');
  await expect(isAdult(page)).toBeDisabled();
  await expect(page.getByText('An age given for this account keeps the filter on.')).toBeVisible();
});

test('a profile that can not be saved is told, and nothing typed is lost', async ({ page }) => {
  await open(page, 'Profile');
  const nickname = page.getByRole('textbox', { name: 'Nickname' });
  await nickname.fill('A name of more than twenty characters');
  await expect(nickname).toHaveValue('A name of more than ');
  await page.evaluate(fillDisk);
  await button(page, 'Save').click();
  await expectToast(page, /storage is full/);
  await page.evaluate(() => Object.assign(window, { isMended: true }));
  await button(page, 'Save').click();
  await expectToast(page, /Profile saved/);
  await page.reload();
  await expect(nickname).toHaveValue('A name of more than ');
});
