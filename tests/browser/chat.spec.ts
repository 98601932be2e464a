import type { Page } from '@playwright/test';

import { bodyOf } from './helpers/firefox';
import { openFromMyPage } from './helpers/myPage';
import { agreeTo, serveSpeech } from './helpers/speech';
import { expect, expectToast, openBrowser, test, untilShown } from './helpers/test';

declare const backEnd: typeof import('@/services/shared/backEnd').backEnd;

const NORA = '/chat/session_official_en-1';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const field = (page: Page) => page.getByRole('textbox', { name: 'Type a message...' });
const replies = (page: Page) => button(page, 'Message Actions');

/** New users are led home first, whatever the address. */
async function open(page: Page, address = NORA) {
  await page.goto('/');
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  await page.goto(address);
  await expect(field(page)).toBeVisible();
}

async function send(page: Page, text: string) {
  await field(page).fill(text);
  await button(page, 'Send message').click();
}

async function talk(page: Page, text: string) {
  const before = await replies(page).count();
  await send(page, text);
  await expect(field(page)).toHaveValue('');
  await expect(page.getByText(text, { exact: true })).toBeInViewport();
  await expect.poll(() => replies(page).count()).toBeGreaterThan(before);
  await expect(page.getByLabel('Typing')).toHaveCount(0);
}

async function pointsOf(page: Page): Promise<number> {
  await page.goto('/gallery');
  await page.waitForFunction(() => 'backEnd' in globalThis);
  return page.evaluate(async () => {
    const { auth, database } = backEnd;
    const { user } = await auth.signInAnonymously(auth.getAuth());
    return (await database.get(database.ref(database.getDatabase(), `users/${user.uid}/points`))).val();
  });
}

/** Leaves the user with so many points. */
async function keepPoints(page: Page, left: number) {
  const amount = (await pointsOf(page)) - left;
  await page.evaluate(async (spent) => {
    const { functions } = backEnd;
    await functions.httpsCallable(functions.getFunctions(), 'onCallSpendPoints')({ amount: spent });
  }, amount);
}

test('from a card on Home into a chat, and back: the talk is kept, and heard with voice on', async ({
  page,
  context,
}) => {
  const said = await serveSpeech(context);
  await page.goto('/');
  await page.getByText('Classic', { exact: true }).click();
  await button(page, 'Nora Whitfield').first().click();
  await button(page, 'Start Chat').click();
  await expect(page.getByText(/Wind's from the east/).last()).toBeInViewport();
  const heard = said.length;
  await talk(page, 'Good morning!');
  await expect.poll(() => said.length).toBeGreaterThan(heard);
  // All but the opening line, which is the device's to say: this one has no voice.
  await expect(button(page, /^(Play|Stop) voice$/)).toHaveCount((await replies(page).count()) - 1);

  await page.getByRole('switch', { name: /^Turn voice off/ }).click();
  await expect(page.getByRole('switch', { name: /^Turn voice on/ })).toBeVisible();
  const spoken = said.length;
  await talk(page, 'What do you do on rainy days?');
  await talk(page, 'Tell me more!');
  expect(said.length).toBe(spoken);

  // In the middle of a reply.
  await send(page, 'And when the sun comes out?');
  await button(page, 'Back').click();
  await button(page, 'Start Chat').click();
  await expect(page.getByText('And when the sun comes out?')).toBeInViewport();
  await expect(page.getByLabel('Typing')).toHaveCount(0);
  await page.reload();
  await expect(page.getByText('And when the sun comes out?')).toBeInViewport();
  await expect(page.getByText('Failed to send message')).toHaveCount(0);
  expect(await replies(page).count()).toBeGreaterThanOrEqual(4);
  // A screen reader goes through them as they stand in the page.
  const told = ['Good morning!', 'What do you do on rainy days?', 'And when the sun comes out?'];
  const texts = async () =>
    (await page.getByText(/[!?]$/).allTextContents()).filter((text) => told.includes(text));
  await expect.poll(texts).toEqual(told);
});

test('a reply that one tab waits for is awaited in the other, too', async ({ page, context }) => {
  let answer = () => {};
  const isAnswered = new Promise<void>((resolve) => (answer = resolve));
  const lesson = '/chat/session_official_en-guide-2';
  await context.route('**/ai', async (route) => {
    if (route.request().method() === 'POST') await isAnswered;
    const text = JSON.stringify({ message: 'こんばんは。' });
    await route.fulfill({ json: { isThere: true, text } });
  });
  await open(page, lesson);
  await send(page, 'Good evening!');
  await expect(page.getByLabel('Typing')).toBeInViewport();
  const other = await context.newPage();
  await other.goto(lesson);
  await expect(other.getByText('Good evening!')).toBeInViewport();
  await expect(other.getByLabel('Typing')).toBeInViewport();
  answer();
  for (const tab of [page, other]) {
    await expect(tab.getByLabel('Typing')).toHaveCount(0);
    await expect(tab.getByText('Good evening!')).toHaveCount(1);
    await expect(tab.getByText('Failed to send message')).toHaveCount(0);
  }
  // With the opening line.
  await expect(replies(other)).toHaveCount(2);
});

test('a page that is reloaded in the middle of a paid turn finds its answer, paid once', async ({
  page,
  context,
}) => {
  const turn = { narration: 'It rains.', characterDialogue: 'Under the tree!', choices: ['Run'] };
  const listeners = { chat: {}, speech: {} };
  await agreeTo(context, listeners);
  let interrupt: (() => void) | undefined;
  const isAsked = new Promise<void>((resolve) => (interrupt = resolve));
  await context.route('**/ai', async (route) => {
    if (interrupt && bodyOf(route.request()).includes('characterDialogue')) {
      // The first one is never answered.
      interrupt();
      interrupt = undefined;
      return;
    }
    await route.fulfill({ json: { isThere: true, hasVoice: true, listeners, text: JSON.stringify(turn) } });
  });
  await open(page, '/chat/session_official_en-guide-1');
  await page.getByRole('switch', { name: /^Turn voice off/ }).click();
  await expect(page.getByRole('switch', { name: /^Turn voice on/ })).toBeVisible();
  await send(page, 'Look for shelter');
  await isAsked;
  await page.reload();
  await expect(page.getByText('Under the tree!')).toBeInViewport();
  await expect(page.getByText('Failed to send message')).toHaveCount(0);
  await expect(page.getByText('Look for shelter')).toHaveCount(1);
  expect(await pointsOf(page)).toBe(294);
});

test('a draft is deleted by the tab that has sent it alone', async ({ page, context }) => {
  await open(page);
  const draft = 'A long letter that took an hour';
  await field(page).fill(draft);
  const other = await context.newPage();
  await other.goto(NORA);
  await expect(field(other)).toHaveValue('');
  await talk(other, 'Hello!');
  await page.reload();
  await expect(field(page)).toHaveValue(draft);
  // What a closed tab has left is taken over.
  await page.close();
  await other.reload();
  await expect(field(other)).toHaveValue(draft);
});

test('with few points the message goes out without voice, and without any it stays written', async ({
  page,
  context,
}) => {
  await serveSpeech(context);
  await open(page);
  await keepPoints(page, 10);
  await page.goto(NORA);
  await send(page, 'Can you hear me?');
  await button(page, 'Turn voice off and continue').click();
  await expectToast(page, /Voice turned off \(6pt per message\)/);
  await expect(page.getByText('Can you hear me?', { exact: true })).toBeInViewport();
  await expect(field(page)).toHaveValue('');
  await expect(replies(page)).not.toHaveCount(1);

  await send(page, 'One more thing');
  // While it fades in it is none yet, and doesn't listen.
  await expect(page.getByRole('dialog')).toContainText('Insufficient Credits');
  await page.keyboard.press('Escape');
  await expect(page.getByText('Insufficient Credits')).toHaveCount(0);
  await expect(field(page)).toHaveValue('One more thing');
});

test('an address writes into the composer and sends nothing; a picture goes with words or without', async ({
  page,
}) => {
  await open(page, `${NORA}?initialMessage=Say%20this`);
  await expect(field(page)).toHaveValue('Say this');
  await expect(page).toHaveURL(new RegExp(`${NORA}$`));
  await expect(replies(page)).toHaveCount(1);

  const attach = async () => {
    const chooser = page.waitForEvent('filechooser');
    await button(page, 'Photos').click();
    await (await chooser).setFiles('src/assets/brand/icon.png');
    await expect(button(page, 'Delete')).toBeVisible();
  };
  const pictures = page.locator('img[src*=".jpg"]');
  await attach();
  await button(page, 'Send message').click();
  await expect(replies(page)).not.toHaveCount(1);
  await expect(page.getByLabel('Typing')).toHaveCount(0);
  await attach();
  await talk(page, 'Look at this');
  await page.reload();
  await expect(pictures).toHaveCount(2);
  const picture = pictures.last();
  await expect(picture).toBeInViewport();
  expect(await picture.evaluate((image: HTMLImageElement) => image.naturalWidth)).toBe(1024);
});

test('a reply is copied, translated, reported and deleted', async ({ page, context }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  // A language model of few words: translating takes one.
  await agreeTo(context, { chat: {} });
  const isTranslation = (body: string) => body.includes('a professional translator');
  await context.route('**/ai', (route) => {
    const text = isTranslation(bodyOf(route.request())) ? 'Buenas noches.' : 'Good evening to you.';
    return route.fulfill({ json: { isThere: true, text, listeners: { chat: {} } } });
  });
  await open(page);
  await talk(page, 'Good evening!');
  const dialog = page.getByRole('dialog');
  const choose = async (name: string) => {
    await replies(page).last().click();
    await dialog.getByRole('button', { name, exact: true }).click();
  };
  await choose('Copy');
  await expectToast(page, /Message copied/);
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe('Good evening to you.');
  await choose('Show translation');
  await expect(page.getByText('Buenas noches.')).toBeInViewport();
  await choose('Report Chat');
  await dialog.getByRole('button', { name: 'Report', exact: true }).click();
  await expectToast(page, /Report Received/);
  await choose('Delete');
  await dialog.getByRole('button', { name: 'Delete', exact: true }).click();
  await expect(page.getByText('Good evening!')).toHaveCount(0);
  await page.reload();
  await expect(field(page)).toBeVisible();
  await expect(page.getByText('Good evening!')).toHaveCount(0);
});

test('a gift is answered, and brings the two closer', async ({ page }) => {
  await open(page);
  await expect(page.getByText(/^Stranger/)).toBeVisible();
  for (const bonus of ['+33', '+33']) {
    await button(page, 'Send a gift').click();
    await button(page, 'Accessories').click();
    await button(page, /^Raindrop umbrella/).click();
    const celebrated = untilShown(page, bonus);
    await button(page, 'Send Gift').click();
    await celebrated;
    await expect(page.getByText(bonus)).toHaveCount(0);
  }
  await expect(page.getByText('Sent Raindrop umbrella', { exact: true })).toHaveCount(2);
  await expect(page.getByText(/^Acquaintance/)).toBeVisible();
});

test('the expression mode is for adults, and ends with the filter', async ({ page }) => {
  const myPage = async (screen: 'Profile' | 'Safe Filter') => {
    await page.goto('/');
    await openFromMyPage(page, screen);
  };
  const sayAge = async (age: string) => {
    await myPage('Profile');
    await page.getByRole('radio', { name: age }).click();
    await button(page, 'Save').click();
    await expectToast(page, /Profile saved/);
  };
  const mode = button(page, 'Dezo Rora');
  await open(page);
  await talk(page, 'Good evening!');
  await talk(page, 'How was your day?');
  await talk(page, 'Tell me more!');
  await expect(mode).toHaveCount(0);

  await sayAge('30s');
  await myPage('Safe Filter');
  await page.getByRole('checkbox', { name: 'I am 18 years or older' }).click();
  await button(page, 'Disable Filter').click();
  await button(page, 'Confirm').click();
  await expect(button(page, 'Enable Filter')).toBeVisible();
  await page.goto(NORA);
  await mode.click();
  await button(page, 'Start Dezo Rora').click();
  await expect(button(page, /Dezo Rora \d+:\d\d left/)).toBeVisible();

  await myPage('Safe Filter');
  await button(page, 'Enable Filter').click();
  await expect(button(page, 'Disable Filter')).toBeVisible();
  await page.goto(NORA);
  await expect(replies(page)).not.toHaveCount(0);
  await expect(mode).toHaveCount(0);

  await sayAge('Under 18');
  await page.goto(NORA);
  await expect(replies(page)).not.toHaveCount(0);
  await expect(mode).toHaveCount(0);
});

test('two tabs that begin a chat at the same moment are greeted once', async ({ context }) => {
  const tabs = [await context.newPage(), await context.newPage()];
  for (const tab of tabs) await open(tab);
  await Promise.all(tabs.map((tab, index) => send(tab, `Hello from tab ${index + 1}`)));
  for (const tab of tabs) {
    // The greeting, and an answer to each, which may have several parts.
    await expect.poll(() => replies(tab).count()).toBeGreaterThan(2);
    await expect(tab.getByText(/so the coffee is strong today/)).toHaveCount(1);
  }
});

// In a browser of its own: it reports the failed requests as errors.
test('a chat whose connection was lost at its beginning answers at the first retry', async ({
  browser,
  baseURL,
}) => {
  const context = await openBrowser(browser, { baseURL });
  const page = await context.newPage();
  await open(page);
  await context.setOffline(true);
  await send(page, 'It is grey here');
  await expect(page.getByText('Failed to send message')).toBeVisible();
  await context.setOffline(false);
  await button(page, 'Retry').click();
  await expect(replies(page)).toHaveCount(2);
});

test('back closes what is open, and then leads home', { tag: '@development' }, async ({ page }) => {
  await open(page);
  for (const name of [/^Nora Whitfield/, /BGM/]) {
    await button(page, name).click();
    await expect(button(page, 'Close')).toBeVisible();
    await page.keyboard.press('Escape');
    await expect(button(page, 'Close')).toHaveCount(0);
  }
  await button(page, 'Character details').click();
  await expect(page).toHaveURL(/\/character\//);
  await page.goBack();
  await expect(field(page)).toBeVisible();
  await button(page, 'Back').click();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
});
