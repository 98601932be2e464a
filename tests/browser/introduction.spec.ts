import type { Browser, Page } from '@playwright/test';

import { expect, fillDisk, openNewBrowser, test } from './helpers/test';

declare const backEnd: typeof import('@/services/shared/backEnd').backEnd;

interface Visitor {
  baseURL?: string;
  address?: string;
  /** The device can speak. */
  hasVoice?: boolean;
  /** Runs in the page, and has the device refuse what it is to store. */
  refuse?: () => void;
}

async function visit(browser: Browser, { baseURL, address = '/', hasVoice, refuse }: Visitor): Promise<Page> {
  const context = await openNewBrowser(browser, { baseURL });
  if (hasVoice) {
    await context.addInitScript(() => {
      const voice = { lang: 'en-US', name: 'Ann', voiceURI: 'ann', localService: true, default: true };
      speechSynthesis.getVoices = () => [voice];
      speechSynthesis.speak = (utterance) =>
        void setTimeout(() => utterance.dispatchEvent(new Event('start')));
    });
  }
  if (refuse) await context.addInitScript(refuse);
  const page = await context.newPage();
  await page.goto(address);
  return page;
}

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const heading = (page: Page, name: string) => page.getByRole('heading', { name });

async function readSlides(page: Page): Promise<void> {
  for (let slide = 1; slide < 5; slide++) await button(page, 'Next').click();
  await button(page, 'Get Started').dblclick();
}

async function agree(page: Page): Promise<void> {
  await page.getByRole('checkbox').first().click();
  await button(page, 'Agree and Start').dblclick();
}

async function say(page: Page, words: string): Promise<void> {
  await page.getByRole('textbox').fill(words);
  await button(page, 'Send message').click();
}

/** So many messages, said and answered in another tab. */
async function talk(page: Page, messages: number): Promise<void> {
  const chat = new URL(page.url()).pathname.split('/').at(-1)!;
  const other = await page.context().newPage();
  await other.goto('/gallery');
  await other.waitForFunction(() => 'backEnd' in globalThis);
  await other.evaluate(
    async ([id, count]) => {
      const { auth, database } = backEnd;
      // The one that is there already.
      const { user } = await auth.signInAnonymously(auth.getAuth());
      const path = `users/${user.uid}/chatSessions/${id}/interactions`;
      for (let index = 0; index < count; index++) {
        const message = { prompt: `Hello ${index}`, response: 'Hello!', timestamp: Date.now() };
        await database.push(database.ref(database.getDatabase(), path), message);
      }
    },
    [chat, messages] as const,
  );
  await page.bringToFront();
  // A tab that closes tells the others nothing more.
  await expect(page.getByText(`${10 - messages} left`)).toBeVisible();
  await other.close();
}

test('somebody new is led through every page to a talk, which a reload leaves as it is', async ({
  browser,
  baseURL,
}) => {
  const page = await visit(browser, { baseURL, hasVoice: true });
  await readSlides(page);
  await expect(heading(page, 'Give Their Voice a Listen')).toBeVisible();
  await button(page, /: Play$/)
    .last()
    .click();
  await expect(button(page, /: Pause$/).last()).toBeVisible();
  await button(page, 'Next').dblclick();

  await page.getByRole('textbox', { name: 'Nickname' }).fill('Ada');
  await page.reload();
  await readSlides(page);
  await button(page, 'Next').click();
  await expect(page.getByRole('textbox', { name: 'Nickname' })).toHaveValue('Ada');
  await button(page, 'Next').dblclick();
  // Back leads through the steps, and from the first of them to the page before.
  await page.goBack();
  await expect(page.getByRole('textbox', { name: 'Nickname' })).toHaveValue('Ada');
  await page.goBack();
  await expect(heading(page, 'Give Their Voice a Listen')).toBeVisible();
  await expect(page.getByRole('textbox', { name: 'Nickname' })).toHaveCount(0);
  await button(page, 'Next').click();
  await page.getByRole('textbox', { name: 'Nickname' }).press('Enter');
  await page.getByRole('radio', { name: 'Female', exact: true }).click();
  await button(page, 'Next').dblclick();
  await page.getByRole('radio', { name: '30s' }).click();
  await button(page, 'Next').dblclick();
  await page.getByRole('textbox', { name: 'Hobbies' }).fill('Travel');
  await button(page, 'Next').dblclick();
  await page.getByRole('radio', { name: 'Dot Font' }).click();
  await button(page, 'Complete').dblclick();
  // Their age is known.
  await expect(page.getByRole('checkbox', { name: /Terms/ })).toBeVisible();
  await expect(page.getByRole('checkbox', { name: /18/ })).toHaveCount(0);
  await agree(page);

  // Those of the page before are still fading.
  const second = page.getByRole('radiogroup', { name: 'Who will you talk to?' }).getByRole('radio').nth(1);
  const name = (await second.getAttribute('aria-label'))!;
  await second.click();
  await button(page, `Chat with ${name}`).dblclick();
  await expect(page.getByText('10 left')).toBeVisible();
  await say(page, 'Good evening!');
  await page.reload();
  await expect(page.getByText('9 left')).toBeVisible();
  await expect(heading(page, name)).toBeVisible();
  await page.context().close();
});

test('a first talk is there at every new start, and in a tab where one is still being introduced', async ({
  browser,
  baseURL,
}) => {
  const page = await visit(browser, { baseURL });
  const other = await page.context().newPage();
  await other.goto('/');
  await expect(button(other, 'Skip')).toBeVisible();
  await page.bringToFront();
  await button(page, 'Skip').click();
  await agree(page);
  await button(page, /^Chat with/).click();
  await say(page, 'Good evening!');
  await expect(page.getByText('9 left')).toBeVisible();
  await page.close();

  const isThere = async () => {
    await expect(other.getByText('9 left')).toBeVisible();
    await expect(other.getByText('Good evening!', { exact: true })).toBeVisible();
  };
  await button(other, 'Skip').click();
  await isThere();
  await other.goto('/');
  await isThere();
  await button(other, 'Back').click();
  await expect(other.getByRole('tab', { name: 'Home', selected: true })).toBeVisible();
  await other.goto('/');
  await expect(other.getByRole('tab', { name: 'Home', selected: true })).toBeVisible();
  await other.getByRole('tab', { name: 'Talks' }).click();
  await expect(other.getByText('No chats yet')).toHaveCount(0);
  await page.context().close();
});

test('who skips is in a talk after four taps, which ends with a word and goes on from everywhere', async ({
  browser,
  baseURL,
}) => {
  const page = await visit(browser, { baseURL, address: '/talks' });
  await button(page, 'Skip').dblclick();
  await agree(page);
  const start = button(page, /^Chat with/);
  const name = (await start.textContent())!.replace('Chat with ', '');
  await start.dblclick();
  await expect(page.getByText('10 left')).toBeVisible();
  const talkWith = new URL(page.url()).pathname;
  await talk(page, 8);
  await say(page, 'Good evening!');
  await expect(page.getByText('1 left')).toBeVisible();
  await say(page, 'And good night!');
  await expect(page.getByText('It is kept under “Talks”')).toBeVisible();
  await expect(page.getByRole('textbox')).toHaveCount(0);
  await button(page, 'Home').click();
  await expect(page.getByRole('tab', { name: 'Home', selected: true })).toBeVisible();
  await page.reload();
  await expect(page.getByRole('tab', { name: 'Home', selected: true })).toBeVisible();

  await page.goto('/search');
  await page.getByRole('textbox').fill(name);
  // Home lies below.
  const found = page.getByText(name, { exact: true }).filter({ visible: true });
  await expect(found).toHaveCount(1);
  await found.click();
  await expect(page.getByText('And good night!', { exact: true })).toBeVisible();
  expect(new URL(page.url()).pathname).toBe(talkWith);
  await expect(page.getByRole('textbox')).toBeVisible();
  await page.context().close();
});

test('a minor states no other age, and is led to the link that they followed', async ({
  browser,
  baseURL,
}) => {
  const address = '/character/session_official_en-2';
  const page = await visit(browser, { baseURL, address });
  // The rest of the app comes by itself, once there is a connection again.
  await expect(button(page, 'Next')).toBeVisible();
  await page.context().setOffline(true);
  await readSlides(page);
  await page.context().setOffline(false);

  // Nobody could be heard here, so the page of voices is passed over.
  await expect(heading(page, 'Nickname')).toBeVisible();
  for (const title of ['Gender', 'Age']) {
    await button(page, 'Next').click();
    await expect(heading(page, title)).toBeVisible();
  }
  await page.getByRole('radio', { name: 'Under 18' }).click();
  // An answer counts, however its question is left.
  await page.reload();
  await button(page, 'Skip').dblclick();
  await expect(page.getByRole('checkbox', { name: /Terms/ })).toBeVisible();
  await expect(page.getByRole('checkbox', { name: /18/ })).toHaveCount(0);
  await agree(page);
  await expect(page.getByTestId('character-start-chat-button')).toBeVisible();
  await expect(page).toHaveURL(address);
  await page.context().close();
});

test('on a full device somebody new is told so, and is led on once there is room', async ({
  browser,
  baseURL,
}) => {
  const page = await visit(browser, { baseURL, refuse: fillDisk });
  await expect(page.getByText('storage is full')).toBeVisible();
  await page.evaluate(() => Object.assign(window, { isMended: true }));
  await button(page, 'Retry').dblclick();
  await expect(page.getByText('storage is full')).toHaveCount(0);
  await button(page, 'Skip').click();
  await agree(page);

  // Where no chat can be stored any more, the app itself is open all the same.
  await page.evaluate(() => Reflect.deleteProperty(window, 'isMended'));
  await button(page, /^Chat with/).click();
  await expect(page.getByRole('tab', { name: 'Home', selected: true })).toBeVisible();
  await page.context().close();
});

/** There is room for an account, but for nobody to talk with. */
const refuseCharacters = () => {
  const { put } = IDBObjectStore.prototype;
  IDBObjectStore.prototype.put = function (row, key) {
    const request = put.call(this, row, key);
    if (String(row.key).startsWith('publicSessionCharacters/')) {
      const error = new DOMException('full', 'QuotaExceededError');
      Object.defineProperty(this.transaction, 'error', { configurable: true, value: error });
      request.addEventListener('success', () => this.transaction.abort());
    }
    return request;
  };
};

test('on a device that is full but for an account, that is said, and nothing of others who would listen', async ({
  browser,
  baseURL,
}) => {
  const page = await visit(browser, { baseURL, refuse: refuseCharacters });
  await button(page, 'Skip').click();
  await expect(page.getByRole('tab', { name: 'Home', selected: true })).toBeVisible();
  await expect(page.getByText('storage is full').first()).toBeVisible();
  await page.context().close();
});
