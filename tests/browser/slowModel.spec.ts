import { agreeTo } from './helpers/speech';
import { expect, test } from './helpers/test';

test('whoever has waited long for a model on this computer plays on with the built-in game master', async ({
  page,
  context,
}) => {
  const listeners = { chat: { model: 'slow' } };
  await agreeTo(context, listeners);
  // It never answers.
  const asked = new Promise<void>((resolve) => {
    void context.route('**/ai', (route) => {
      if (route.request().method() === 'POST') resolve();
      else void route.fulfill({ json: { isThere: true, listeners } });
    });
  });
  await page.clock.install();
  await page.goto('/');
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  await page.goto('/chat/session_official_en-guide-1');

  await page.getByText('What will you do?').locator('..').getByRole('button').first().click();
  await asked;
  const notice = page
    .getByRole('status')
    .filter({ hasText: 'The language model on this computer is at work.' });
  const goOn = page.getByRole('button', { name: 'Continue with the built-in game master' });
  await page.clock.fastForward(15_000);
  await expect(notice).toBeVisible();
  await expect(goOn).toHaveCount(0);
  await page.clock.fastForward(60_000);
  await goOn.click();
  await expect(page.getByText('Game Master')).toBeVisible();
  await expect(notice).toHaveCount(0);
});
