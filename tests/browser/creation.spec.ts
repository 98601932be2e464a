import { serveSpeech } from './helpers/speech';
import { expect, expectToast, test } from './helpers/test';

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
  await expect(page.getByText(said[0]!).first()).toBeVisible();

  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByRole('tab', { name: 'My Page' }).click();
  await expect(page.getByText('220', { exact: true }).first()).toBeVisible();
  // The next one is somebody else.
  await page.getByRole('tab', { name: 'Create' }).click();
  await expect(beginning).toBeVisible();
});

test('from Create to the first reply by the keyboard alone, and a screen reader hears of each step', async ({
  page,
}) => {
  const focused = page.locator(':focus');
  /** Goes on from where the focus is: nobody is sent back to the page's beginning. */
  async function reach(name: RegExp, key = 'Tab') {
    for (let presses = 0; presses < 15; presses++) {
      const isThere = await focused.evaluateAll(
        ([element], wanted) =>
          !!element &&
          !element.ariaDisabled?.startsWith('t') &&
          new RegExp(wanted).test(element.ariaLabel || element.textContent || ''),
        name.source,
      );
      if (isThere) return;
      await page.keyboard.press(key);
    }
    throw new Error(`${name} is too far away`);
  }
  const step = (number: number) =>
    expect(page.getByRole('progressbar', { name: `${number} / 5` })).toBeVisible();
  const heard = (text: RegExp) => expectToast(page, text);

  await page.goto('/');
  await page.getByRole('tab', { name: 'Create' }).focus();
  await page.keyboard.press('Enter');
  await step(1);
  await reach(/^Next/);
  await page.keyboard.press('Enter');
  await heard(/Profile, 2 \/ 5/);
  await page.keyboard.press('Enter');
  await heard(/Concept, 3 \/ 5/);
  await reach(/^Appearance/, 'Shift+Tab');
  await page.keyboard.type('My old friend Tom from the army, bald and loud');
  await reach(/^Next/);
  await page.keyboard.press('Enter');
  await heard(/Image, 4 \/ 5/);
  await reach(/^Generate Avatar/, 'Shift+Tab');
  await page.keyboard.press('Enter');
  await expect(page.getByRole('button', { name: /^Next/ })).toBeEnabled();
  await reach(/^Next/);
  await page.keyboard.press('Enter');
  await heard(/Voice, 5 \/ 5/);
  await reach(/^Create Character: 20/);
  await page.keyboard.press('Enter');
  await heard(/^Tom\./m);
  await reach(/^Start Chat/);
  await page.keyboard.press('Enter');
  await expect(page).toHaveURL(/\/chat\/session_/);
  await expect(page.getByRole('textbox', { name: 'Type a message...' })).toBeVisible();
  await reach(/^Type a message/);
  await page.keyboard.type('Hello Tom!');
  await reach(/^Send message/);
  await page.keyboard.press('Enter');
  await expect(page.getByText('Hello Tom!', { exact: true })).toBeVisible();
  const replies = page.locator('[aria-live=polite]').filter({ visible: true });
  await expect(replies.getByRole('button', { name: 'Message Actions' })).toHaveCount(2);
});

test('a double tap goes on by one step only', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('tab', { name: 'Create' }).click();
  const next = (await page.getByRole('button', { name: 'Next' }).boundingBox())!;
  await page.mouse.dblclick(next.x + 40, next.y + 20, { delay: 20 });
  await expect(page.getByRole('progressbar', { name: '2 / 5' })).toBeVisible();
});
