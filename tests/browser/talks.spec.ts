import type { Page } from '@playwright/test';

import { openFromMyPage } from './helpers/myPage';
import { meetCharactersOfBob } from './helpers/stranger';
import { agreeToModel, expect, expectToast, test } from './helpers/test';

declare const backEnd: typeof import('@/services/shared/backEnd').backEnd;

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const agree = (page: Page, name: string) =>
  page.getByRole('dialog').getByRole('button', { name, exact: true }).click();

/** The first start of all leads home, whatever the address. */
async function start(page: Page) {
  await page.goto('/');
  await expect(page.getByRole('tab', { name: 'Classic' })).toBeVisible();
}

/** Gives the visitor chats, the latest last, and each so many unread messages. */
async function begin(page: Page, chats: Record<string, number>) {
  await start(page);
  await page.goto('/gallery');
  await page.waitForFunction(() => 'backEnd' in globalThis);
  await page.evaluate(async (unread) => {
    const { auth, database, firestore } = backEnd;
    const { user } = await auth.signInAnonymously(auth.getAuth());
    const write = (path: string, value: object) =>
      database.set(database.ref(database.getDatabase(), `users/${user.uid}/${path}`), value);
    for (const [index, name] of Object.keys(unread).entries()) {
      const id = `session_${index}_${name}`;
      const time = Date.now() - 3_600_000 * (10 - index);
      await firestore.setDoc(firestore.doc(firestore.getFirestore(), 'sessionCharacters', id), {
        sessionId: id,
        userId: user.uid,
        isPublic: false,
        createdAt: time,
        updatedAt: time,
        settings: { speakerName: name, customPersonality: `${name} paints`, ageGroup: 'adult' },
      });
      await write(`chatSessionMeta/${id}`, { lastUpdated: time, lastMessage: `${name} says hello` });
      await write(`readStatus/${id}`, { unreadCount: unread[name] });
    }
  }, chats);
}

test('talks come back in their order, one is deleted, and all are marked as read', async ({ page }) => {
  await begin(page, { Ada: 2, Ben: 0, Cleo: 150 });
  await page.goto('/talks');
  const rows = page.getByText(/ says hello$/);
  await expect(rows).toHaveText(['Cleo says hello', 'Ben says hello', 'Ada says hello']);
  await expect(page.getByText('99+', { exact: true }).first()).toBeVisible();

  await page.getByText('Ben says hello').click({ delay: 800 });
  await expect(page.getByRole('dialog')).toContainText('Delete this conversation?');
  await agree(page, 'Delete');
  await expect(rows).toHaveText(['Cleo says hello', 'Ada says hello']);

  await button(page, 'Mark all as read').click();
  await agree(page, 'OK');
  await expectToast(page, /marked as read/);
  await expect(page.getByText('99+', { exact: true })).toHaveCount(0);
  await expect(button(page, 'Mark all as read')).toBeDisabled();

  await page.getByRole('radio', { name: 'Community' }).click();
  await expect(page.getByText('No chats yet')).toBeVisible();
  await page.getByRole('radio', { name: 'My Characters' }).click();
  const ada = page.getByRole('button').filter({ hasText: 'Ada says hello' });
  await ada.press('Delete');
  await agree(page, 'Cancel');
  await ada.click();
  await expect(page).toHaveURL(/\/chat\/session_0_Ada$/);
});

test('what was said is in the list while its reply is awaited, after a reload too', async ({
  page,
  context,
}) => {
  await context.route('**/ai', async (route) => {
    // It never answers.
    if (route.request().method() === 'POST') return;
    await route.fulfill({ json: { isThere: true, listeners: { chat: { model: 'slow' } } } });
  });
  await page.goto('/');
  await agreeToModel(page);
  await button(page, 'Start chat').click();
  await page.getByRole('textbox').fill('Good morning!');
  await button(page, 'Send message').click();
  await button(page, 'Back').click();
  await page.getByRole('tab', { name: 'Talks' }).click();
  const row = page.getByRole('button').filter({ hasText: 'Good morning!' });
  await expect(row).toBeVisible();
  await page.reload();
  await expect(row).toBeVisible();
});

test('a row of Home opens whole, and reads on as one scrolls', async ({ page }) => {
  await start(page);
  await page.getByRole('tab', { name: 'Classic' }).click();
  await button(page, /^See All, Latest/).click();
  await expect(page).toHaveURL(/character-section\/latest-public-characters/);
  await expect(page.getByRole('heading', { name: /^Latest/ }).last()).toBeVisible();

  const names = new Set<string | null>();
  await page.mouse.move(190, 500);
  // Three pages of twenty.
  await expect(async () => {
    const labels = await page
      .getByRole('button')
      .evaluateAll((buttons) => buttons.map((one) => one.getAttribute('aria-label')));
    labels.forEach((label) => names.add(label));
    await page.mouse.wheel(0, 700);
    expect(names.size).toBeGreaterThan(45);
  }).toPass({ intervals: [100] });

  // A link may come from anybody.
  await page.goto('/character-section/__proto__?title=Your%20account%20is%20blocked');
  await expect(page.getByRole('heading', { name: 'See All' })).toBeVisible();
  await expect(page.getByText('Your account is blocked')).toHaveCount(0);
});

test('whoever is blocked on Home is in the list of blocked users, until they are shown again', async ({
  page,
  context,
  baseURL,
}) => {
  await start(page);
  await meetCharactersOfBob(page, context, baseURL!);
  await button(page, 'Actions').first().click();
  await button(page, 'Block creator').click();
  await agree(page, 'Block');
  await expectToast(page, /has been blocked/);

  await openFromMyPage(page, 'Blocked Users');
  await button(page, 'Bob: Unblock').click();
  await agree(page, 'Unblock');
  await expect(page.getByText('No blocked users')).toBeVisible();
});
