import type { Page } from '@playwright/test';

import { bodyOf } from './helpers/firefox';
import { expect, expectToast, test } from './helpers/test';

test.use({ hasTouch: true });

const row = (page: Page, name: RegExp) => page.getByRole('button', { name });

test('theme and font change at once, and stay', async ({ page }) => {
  await page.goto('/mypage');
  await row(page, /^Theme/).tap();
  await page
    .getByRole('dialog', { name: 'Theme' })
    .getByRole('radio', { name: /^Dark Mode/ })
    .tap();
  await row(page, /^Theme.*Dark Mode/).tap();
  // Closed without a choice, nothing changes.
  await page.getByRole('button', { name: 'Done' }).tap();
  await row(page, /^Font/).tap();
  await expect(page.getByRole('radio', { name: /^Normal Font/ })).toBeChecked();
  await page.getByRole('radio', { name: /^Dot Font/ }).tap();
  await expectToast(page, /Font Changed/);
  await page.reload();
  await expect(page.locator('html')).toHaveCSS('color-scheme', 'dark');
  await expect(row(page, /^Theme.*Dark Mode/)).toBeVisible();
  await expect(row(page, /^Font.*Dot Font/)).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Experience' })).toHaveCSS('font-family', /DotGothic16/);
});

test('a switch follows finger, mouse and keyboard, once each', async ({ page }) => {
  await page.goto('/mypage');
  for (const name of ['Haptic Feedback', 'Auto Play Audio']) {
    const control = page.getByRole('switch', { name });
    await expect(control).toBeChecked();
    await control.tap();
    await expect(control).not.toBeChecked();
    // On the picture of the switch itself.
    const { x, y, width, height } = (await control.boundingBox())!;
    await page.mouse.click(x + width - 40, y + height / 2);
    await expect(control).toBeChecked();
    await control.press('Space');
    await expect(control).not.toBeChecked();
  }
  await page.reload();
  await expect(page.getByRole('switch', { name: 'Haptic Feedback' })).not.toBeChecked();
  await expect(page.getByRole('switch', { name: 'Auto Play Audio' })).not.toBeChecked();
});

test('two taps on the version and a change of the haptics are rewarded, once a day', async ({ page }) => {
  await page.goto('/mypage');
  const haptics = page.getByRole('switch', { name: 'Haptic Feedback' });
  const credits = page.getByRole('button', { name: /^Credits: / });
  await expect(credits).toHaveAccessibleName('Credits: 300');
  for (let i = 0; i < 2; i++) {
    await row(page, /^Version/).tap();
    await row(page, /^Version/).tap();
    await haptics.tap();
    await expect(credits).toHaveAccessibleName('Credits: 800');
  }
  await expect(haptics).toBeChecked();
  await expect(page.getByText('Failed to add credits')).toHaveCount(0);
});

test('an inquiry that fails is kept, and sent again', async ({ page }) => {
  const asked: unknown[] = [];
  await page.route('https://support.example/api/inquiries', (route) => {
    const headers = { 'access-control-allow-origin': '*', 'access-control-allow-headers': '*' };
    const request = route.request();
    if (request.method() === 'OPTIONS') return route.fulfill({ headers });
    asked.push(JSON.parse(bodyOf(request)));
    return asked.length === 1
      ? route.fulfill({ headers, contentType: 'text/html', body: '<p>Maintenance</p>' })
      : route.fulfill({ headers, json: { ok: true, reply: { body: 'Restart it.' }, ticketId: 'T1' } });
  });
  await page.goto('/mypage');
  await row(page, /^Feature Request/).tap();
  await expect(page.getByRole('radio', { name: 'Feature Request' })).toBeChecked();
  const send = page.getByRole('button', { name: 'Send' });
  await expect(send).toBeDisabled();
  await page.getByRole('textbox', { name: 'Message' }).fill(' A clock, please. ');
  await send.tap();
  await expect(page.getByText('Failed to send. Please try again later.')).toBeVisible();
  await send.dblclick();
  await expect(page.getByText('Restart it.', { exact: true })).toBeVisible();
  await expect(page.getByText('Ticket ID: T1')).toBeVisible();
  expect(asked).toHaveLength(2);
  expect(asked[1]).toMatchObject({
    category: 'featureRequest',
    message: 'A clock, please.',
    platform: 'web',
  });
  await page.getByRole('button', { name: 'Close' }).tap();
  await expect(page).toHaveURL('/mypage');
});

test('the licences of what the app is made of can be read', async ({ page }) => {
  await page.goto('/mypage');
  await row(page, /^Open Source Licenses/).tap();
  await expect(page).toHaveTitle(/Open Source Licenses/);
  await expect(page.getByText(/^Permission is hereby granted/m).first()).toBeVisible();
});
