import type { Locator, Page } from '@playwright/test';

import { isFirefox } from './helpers/firefox';
import { expect, test } from './helpers/test';

const CHAT = '/chat/session_official_en-guide-1';

test('two tabs that choose in the same moment tell one story', async ({ page, context }) => {
  await page.goto('/');
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  await page.goto(CHAT);
  const other = await context.newPage();
  await other.goto(CHAT);
  const told = (tab: Page) => tab.getByText('Game Master').locator('../..').allInnerTexts();
  const choices = [
    page.getByRole('button', { name: 'Go and look' }),
    other.getByRole('button', { name: 'Make it come to us' }),
  ];
  for (const choice of choices) await choice.click({ trial: true });
  await Promise.all(choices.map((choice) => choice.click()));
  for (const tab of [page, other]) await expect(tab.getByText('Game Master')).toHaveCount(2);
  const [first, second] = await told(page);
  expect(await told(other)).toEqual([first, second]);
  expect(first).not.toBe(second);
});

/** A finger that comes down in the middle of it meets it. */
const isInReach = (element: Locator) =>
  element.evaluate((node) => {
    node.scrollIntoView({ block: 'center' });
    const { x, y, width, height } = node.getBoundingClientRect();
    return node.contains(document.elementFromPoint(x + width / 2, y + height / 2));
  });

test('an adventure is played to its end by a reader of its log; a roll that was left is still open, and two tabs roll once', async ({
  page,
  context,
}) => {
  const button = (name: string | RegExp) => page.getByRole('button', { name });
  await page.goto('/');
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  await page.goto(CHAT);

  const choice = page.getByText('What will you do?').locator('..').getByRole('button').first();
  const dice = button(/^Roll the dice/);
  const status = button(/^Open adventure details/);
  const ending = page.getByLabel(/^(Adventure cleared!|Game over)/);
  const log = page.getByRole('dialog', { name: 'Adventure log' });
  const devtools = isFirefox(context.browser()) ? null : await context.newCDPSession(page);
  async function readLog() {
    await status.click();
    await expect(log).toBeFocused();
    // Sooner or later a browser does so while one reads, and may forget that what lay under the sheet is free again.
    await devtools?.send('HeapProfiler.collectGarbage');
    await page.keyboard.press('Escape');
    await expect(log).toHaveCount(0);
  }
  await expect(choice).toBeVisible();
  async function rollInTwoTabs(name: string) {
    const other = await context.newPage();
    await other.goto(CHAT);
    const sameDice = other.getByRole('button', { name });
    await expect(sameDice).toBeEnabled();
    await Promise.all([dice.click(), sameDice.click()]);
    // In Firefox only the tab in front has the focus.
    await page.bringToFront();
  }
  let rolls = 0;
  for (let turn = 0; turn < 40 && !(await ending.count()); turn++) {
    const said = await page.getByText('Game Master').count();
    await expect.poll(() => isInReach(choice.or(dice).first()), `turn ${turn}`).toBe(true);
    await readLog();
    if (await dice.count()) {
      const label = (await dice.getAttribute('aria-label'))!;
      rolls++;
      if (rolls === 2) await rollInTwoTabs(label);
      else await dice.click();
      if (rolls === 1) {
        await page.reload();
        await expect(dice).toHaveAttribute('aria-label', label);
        continue;
      }
    } else {
      await choice.click();
    }
    // Older turns are folded away.
    if (said < 6) await expect(page.getByText('Game Master')).not.toHaveCount(said);
    await expect(page.getByLabel('Typing')).toHaveCount(0);
    await expect(choice.or(dice).or(ending).first()).toBeEnabled();
    if (said < 6) expect(await button(/^\[Check\]/).count()).toBeLessThanOrEqual(Math.max(0, rolls - 1));
  }
  await expect(ending).toBeVisible();

  await status.click();
  await expect(log.getByText('Events')).toBeVisible();
  await expect(log.getByText('Nothing recorded yet')).toHaveCount(0);
});
