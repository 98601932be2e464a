import { expect, expectToast, test } from './helpers/test';

const countOrders = () =>
  new Promise<number>((tell) => {
    const opening = indexedDB.open('kovani');
    opening.onsuccess = () => {
      const rows = opening.result.transaction('rows').objectStore('rows');
      const orders = IDBKeyRange.bound(
        ['documents', 'chatSceneImageGenerations/'],
        ['documents', 'chatSceneImageGenerations0'],
      );
      const counting = rows.count(orders);
      counting.onsuccess = () => {
        opening.result.close();
        tell(counting.result);
      };
    };
  });

test('a moment of a talk is drawn, comes to life, and is seen behind the chat', async ({ page }) => {
  const button = (name: string | RegExp) => page.getByRole('button', { name });
  await page.goto('/points');
  await button('Claim 800 Credits').click();
  await expectToast(page, /You earned 800 credits/);

  await page.goto('/chat/session_official_en-1');
  for (const text of ['Hello!', 'What is for dinner?', 'I bring tomatoes.', 'Shall we cook together?']) {
    await page.getByRole('textbox', { name: 'Type a message...' }).fill(text);
    await button('Send message').click();
    await expect(page.getByText(text, { exact: true })).toBeVisible();
    await expect(page.getByLabel('Typing')).toHaveCount(0);
  }
  await button(/^Draw this scene/).click();
  await page.getByLabel('Extra instructions (optional)').fill('us cooking together');
  await button('Generate this scene').click();

  // Once the order is taken it is drawn although the page is closed.
  await expect(page.getByRole('progressbar', { name: 'Drawing your scene' })).toBeVisible();
  await expect.poll(() => page.evaluate(countOrders)).toBe(1);
  await page.reload();
  await button('Bring this scene to life').click();
  await page.getByRole('radio', { name: 'Smile' }).click();
  await button(/^Create video/).click();
  await expect(page.getByRole('progressbar', { name: /^Making your video/ })).toBeVisible();
  await expect(page.getByRole('progressbar', { name: /^Making your video/ })).toHaveCount(0);

  await button('Expand').first().click();
  const film = page.locator('video');
  await expect.poll(() => film.evaluate((video: HTMLVideoElement) => video.currentTime)).toBeGreaterThan(0);
  expect(await film.evaluate((video: HTMLVideoElement) => [video.duration, video.loop])).toEqual([5, true]);
  const download = page.waitForEvent('download');
  await button('Save').click();
  expect((await download).suggestedFilename()).toMatch(/\.mp4$/);
  await button('Set as background').click();

  await button('Scene Image & Video').click();
  await expect(page.getByRole('dialog').getByRole('button', { name: 'us cooking together' })).toHaveCount(1);
  await expect(page.getByText('Applied')).toBeVisible();
});
