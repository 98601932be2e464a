import { bodyOf } from './helpers/firefox';
import { expect, openNewBrowser, test } from './helpers/test';

test('who follows a link into a chat agrees before the first word, once for each listener', async ({
  browser,
  baseURL,
}) => {
  const context = await openNewBrowser(browser, { baseURL });
  await context.route('https://legal.example/**', (route) => route.fulfill({ body: 'Be kind.' }));
  let model: string | undefined;
  const asked: (string | undefined)[] = [];
  await context.route('**/ai', async (route) => {
    const isQuestion = route.request().method() === 'POST';
    if (isQuestion && JSON.parse(bodyOf(route.request())).listeners.chat.model !== model) {
      return route.fulfill({ status: 409 });
    }
    if (isQuestion) asked.push(model);
    // The first one never answers.
    if (isQuestion && model === 'first') return;
    const known = { isThere: true, text: 'Here I am.', listeners: { chat: { model } } };
    await route.fulfill({ json: model ? known : {} });
  });
  const page = await context.newPage();
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  const dialog = page.getByRole('dialog').filter({ hasText: 'About AI Features' });
  const field = page.getByRole('textbox', { name: 'Type a message...' });
  async function agreeToAll() {
    await dialog.getByRole('checkbox', { name: 'Agree to all' }).click();
    await button('Agree and Start').dblclick();
    await expect(dialog).toBeHidden();
  }
  await page.goto('/chat/session_official_en-1');
  await button('Skip').click();
  await expect(dialog).toContainText('here on this device');

  await button('Decline').click();
  const why = page.getByRole('dialog', { name: 'Agreement Required' });
  await expect(why).toContainText(/you must agree to the Terms of Service and confirm/);
  await button('OK').click();
  // There is no other way out.
  await page.keyboard.press('Escape');
  await dialog.getByRole('checkbox', { name: 'Agree to all' }).click();
  model = 'first';
  await page.reload();
  await button('Skip').click();
  await expect(dialog).toContainText('first');

  await expect(button('Agree and Start')).toBeDisabled();
  const terms = context.waitForEvent('page');
  await dialog.getByRole('link').first().click();
  await (await terms).waitForURL('https://legal.example/en/terms', { waitUntil: 'commit' });
  await page.bringToFront();
  await agreeToAll();
  await field.fill('Good morning!');
  await button('Send message').click();
  await expect(page.getByText('Good morning!', { exact: true })).toBeVisible();
  await expect.poll(() => asked).toContain('first');

  await page.reload();
  await expect(page.getByText('Good morning!', { exact: true })).toBeVisible();
  // It is asked for once more.
  await expect.poll(() => asked).toEqual(['first', 'first']);
  await expect(dialog).toBeHidden();

  // While the reply is awaited and more is written, somebody else becomes the one who answers.
  await field.fill('By the way');
  model = 'second';
  await page.reload();
  await expect(dialog).toContainText('second');
  expect(asked).not.toContain('second');
  await agreeToAll();
  await expect(page.getByText('Here I am.')).toBeVisible();
  await expect(page.getByText('Good morning!', { exact: true })).toHaveCount(1);
  await expect(field).toHaveValue('By the way');

  // Also while the page stays open.
  model = 'third';
  await button('Send message').click();
  await expect(dialog).toContainText('third');
  expect(asked).not.toContain('third');
  await agreeToAll();
  await expect(page.getByText('Here I am.')).toHaveCount(2);
  expect(asked).toContain('third');
  await context.close();
});

test('an order that a reload has cut off goes to a new model once its user has agreed to that', async ({
  page,
  context,
}) => {
  let model = 'first';
  const asked = new Set<string>();
  await context.route('**/ai', async (route) => {
    if (route.request().method() === 'POST') asked.add(`${model} writes`);
    const listeners = { chat: { model }, pictures: { model } };
    await route.fulfill({ json: { isThere: true, hasPainter: true, text: 'A dragon', listeners } });
  });
  // It never answers.
  await context.route('**/ai/picture', () => void asked.add(`${model} paints`));
  const tap = (name: string | RegExp) => page.getByRole('button', { name }).click();
  async function agree() {
    const dialog = page.getByRole('dialog').filter({ hasText: model });
    await dialog.getByRole('checkbox', { name: 'Agree to all' }).click();
    await tap('Agree and Start');
    await expect(dialog).toBeHidden();
  }
  await page.goto('/');
  await agree();
  await page.getByRole('tab', { name: 'Create' }).click();
  await tap('Next');
  await tap('Next');
  await page.getByLabel('Appearance').fill('A small green dragon');
  await tap('Next');
  await tap(/^Generate Avatar/);
  await expect.poll(() => [...asked]).toEqual(['first writes', 'first paints']);

  asked.clear();
  model = 'second';
  // The back end takes up what is left, and then has ready what a talk needs.
  const isReady = page.waitForRequest(/\/chatTurns-/);
  await page.reload();
  await expect(page.getByRole('dialog').filter({ hasText: model })).toBeVisible();
  await isReady;
  expect([...asked]).toEqual([]);
  await agree();
  await expect.poll(() => [...asked].sort()).toEqual(['second paints', 'second writes']);
});
