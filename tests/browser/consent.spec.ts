import { expect, test } from './helpers/test';

test.use({ contextOptions: { reducedMotion: 'reduce' } });

// In a browser that nobody has introduced.
test('who follows a link into a chat agrees before the first word, once for each policy', async ({
  browser,
  baseURL,
}) => {
  const context = await browser.newContext({ baseURL, reducedMotion: 'reduce' });
  await context.route('https://legal.example/**', (route) => route.fulfill({ body: 'Be kind.' }));
  const page = await context.newPage();
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  const dialog = page.getByRole('dialog').filter({ hasText: 'About AI Features' });
  const field = page.getByRole('textbox', { name: 'Type a message...' });
  await page.goto('/chat/session_official_en-1');
  await button('Skip').click();
  await expect(dialog).toContainText('stay on this device');

  await button('Decline').click();
  await expect(page.getByText(/you must agree to the Terms of Service and confirm/)).toBeVisible();
  await button('OK').click();
  await page.keyboard.press('Escape');
  await page.reload();
  await button('Skip').click();

  await expect(button('Agree and Start')).toBeDisabled();
  const terms = context.waitForEvent('page');
  await dialog.getByRole('link').first().click();
  expect((await terms).url()).toBe('https://legal.example/en/terms');
  await page.bringToFront();
  await dialog.getByRole('checkbox', { name: 'Agree to all' }).click();
  await button('Agree and Start').dblclick();
  await expect(dialog).toBeHidden();
  await field.fill('Good morning!');
  await button('Send message').click();
  await expect(page.getByText('Good morning!', { exact: true })).toBeVisible();

  await page.reload();
  await expect(page.getByText('Good morning!', { exact: true })).toBeVisible();
  await page.waitForLoadState('networkidle');
  await expect(dialog).toBeHidden();

  // Another policy holds by now.
  await page.evaluate(() => localStorage.setItem('privacy_policy_shown_version', 'last year'));
  await page.reload();
  await expect(dialog).toBeVisible();
  await context.close();
});
