import type { Page } from '@playwright/test';

import { layFinger } from './helpers/finger';
import { expect, expectToast, test } from './helpers/test';

/** The page is large; a busy machine takes its time with it. */
async function open(page: Page, choice = '') {
  await page.goto(`/gallery?${choice}`);
  await expect(button(page, 'Confirmation')).toBeVisible();
}

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

// Each of these also fails on an error that the browser reports.
for (const choice of [
  '',
  'theme=dark',
  'font=dot',
  'language=ja&font=dot',
  'language=ko',
  'theme=dark&language=ar',
]) {
  test(`every shared control is drawn with ${choice || 'the standard look'}`, async ({ page }) => {
    await open(page, choice);
    await expect(page.locator('html')).toHaveAttribute('dir', choice.includes('language=ar') ? 'rtl' : 'ltr');

    await button(page, 'Sheet').click();
    await expect(button(page, 'ghost')).toHaveCount(2);
    await expect(button(page, 'ghost').last()).toBeVisible();
    await page.keyboard.press('Escape');
    await expect(button(page, 'ghost')).toHaveCount(1);

    await button(page, 'Dialog body').click();
    // It takes the focus, and listens to the keyboard, once it has faded in.
    await expect(page.locator('[role=dialog]:focus-within')).toHaveCount(1);
    await button(page, 'Toast').click();
    await expect(page.getByRole('alert')).toBeInViewport();
    await expect(page.getByRole('dialog')).toHaveCount(1);
    await page.keyboard.press('Escape');
    await expect(page.getByRole('dialog')).toHaveCount(0);
    // It outlives the dialog that it was shown in.
    await expect(page.getByRole('alert').first()).toBeInViewport();
  });
}

test('on a wide window everything stays in a phone-wide column in the middle', async ({ page }) => {
  await page.setViewportSize({ width: 1280, height: 800 });
  await open(page);
  const staysInColumn = async (name: string) => {
    const box = (await button(page, name).last().boundingBox())!;
    expect(box.x).toBeGreaterThanOrEqual(400);
    expect(box.x + box.width).toBeLessThanOrEqual(880);
  };
  await staysInColumn('Sheet');

  await button(page, 'Confirmation').click();
  await staysInColumn('Cancel');
  await button(page, 'OK').click();
  const toast = (await page.getByRole('alert').boundingBox())!;
  expect(toast.x).toBeGreaterThanOrEqual(400);

  await button(page, 'Sheet').click();
  await expect(button(page, 'ghost')).toHaveCount(2);
  await staysInColumn('ghost');
});

test('the keyboard reaches, shows and works the controls', async ({ page }) => {
  await open(page);
  await page.getByRole('textbox').first().focus();
  await page.keyboard.press('Tab');
  const music = page.getByRole('switch').first();
  await expect(music).toBeFocused();
  await expect(music).toHaveCSS('outline-style', 'solid');
  await page.keyboard.press('Space');
  await expect(music).not.toBeChecked();
  await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  await expectToast(page, /./);
});

test('one choice is reached by Tab and changed by arrows, several are ticked by Space', async ({ page }) => {
  await open(page);
  const chosen = (name: string) => page.getByRole('radio', { name, exact: true, checked: true }).first();
  await chosen('Cool').focus();
  await page.keyboard.press('ArrowRight');
  await expect(chosen('Gentle')).toBeFocused();
  // The next stop lies beyond the group.
  await page.keyboard.press('Tab');
  const first = page.getByRole('checkbox', { name: 'Tsundere' });
  await expect(first).toBeFocused();
  await page.keyboard.press('Space');
  await expect(first).toBeChecked();

  // A row that is a switch is one control.
  const row = page.getByRole('switch', { name: 'Push Notifications' });
  await row.click();
  await expect(row).not.toBeChecked();
  await page.keyboard.press('Space');
  await expect(row).toBeChecked();
});

test('tags are typed one after another', async ({ page }) => {
  await page.goto('/gallery?form=rest');
  await page.getByRole('textbox', { name: 'Custom Tags' }).focus();
  for (const tag of ['Tea', 'Rain']) {
    await page.keyboard.type(tag);
    await page.keyboard.press('Enter');
    await expect(button(page, `Delete: ${tag}`)).toBeVisible();
  }
});

test('a sheet takes the focus, keeps it and gives it back', async ({ page }) => {
  await open(page);
  await button(page, 'Sheet').press('Enter');
  const sheet = page.getByRole('dialog', { name: 'Filters' });
  await expect(sheet).toBeFocused();
  // On through all its controls, and round.
  for (let steps = 0; steps < 12; steps++) {
    await page.keyboard.press('Tab');
    const isOutside = await sheet.evaluate((element) => !element.contains(document.activeElement));
    expect(isOutside).toBe(false);
  }
  await page.keyboard.press('Escape');
  await expect(button(page, 'Sheet')).toBeFocused();
});

test.describe('by touch', () => {
  test.use({ hasTouch: true });

  test('what a long press opens is not answered by the finger that opened it', async ({ page }) => {
    await open(page);
    const finger = await layFinger(page);
    const dialog = page.getByRole('dialog');
    /** Until something has opened under the finger, and for so long after. */
    const hold = async (held: string, over: { x: number; y: number }, ms: number) => {
      await button(page, held).evaluate((element) => element.scrollIntoView({ block: 'center' }));
      await finger.down(over.x + 20, over.y + 20);
      await expect(dialog).toHaveCount(1);
      await page.waitForTimeout(ms);
      await finger.up();
    };
    const placeOf = async (name: string) => {
      await (await button(page, name).last().elementHandle())!.waitForElementState('stable');
      return (await button(page, name).last().boundingBox())!;
    };

    // Where the answers will lie.
    await button(page, 'Confirmation').click();
    const yes = await placeOf('OK');
    await button(page, 'Cancel').click();
    await expect(dialog).toHaveCount(0);
    await button(page, 'Sheet').click();
    await expect(dialog).toBeFocused();
    const choice = await placeOf('secondary');
    await page.keyboard.press('Escape');
    await expect(dialog).toHaveCount(0);

    for (const ms of [0, 200, 500]) {
      await hold('Hold for a question', yes, ms);
      await expect(dialog).toBeVisible();
      await button(page, 'Cancel').click();
      await expect(dialog).toHaveCount(0);
      await hold('Hold for a sheet', choice, ms);
      await expect(dialog).toBeFocused();
      await page.keyboard.press('Escape');
      await expect(dialog).toHaveCount(0);
    }
    expect(await page.evaluate(() => [...toasts])).toEqual([]);
  });
});

test('a control smaller than a fingertip can be hit beside its edge', async ({ page }) => {
  await open(page);
  const play = button(page, 'Play 16');
  await play.scrollIntoViewIfNeeded();
  const { x, y, width, height } = (await play.boundingBox())!;
  await page.mouse.click(x + width / 2, y + height / 2 + 20);
  await expectToast(page, /16/);
});

test('a list reads on as it is scrolled, and says when it could not', async ({ page }) => {
  await open(page);
  await button(page, 'Page list').click();
  const list = page.getByRole('dialog');
  await expect(list.getByText('1', { exact: true })).toBeInViewport();
  const last = (number: string) => list.getByText(number, { exact: true }).scrollIntoViewIfNeeded();
  await last('20');
  await last('40');
  await button(page, 'Retry').last().click();
  await last('60');
});

test('what is said after saving and closing is said once', async ({ page }) => {
  await open(page);
  await button(page, 'Dialog body').click();
  await expect(page.getByRole('dialog')).toHaveCount(1);
  // It is there for a moment only, and not to be in the dialog that is just going.
  const places = page.evaluate(
    () =>
      new Promise<string[]>((resolve) => {
        const found = new Set<string>();
        const observer = new MutationObserver(() => {
          const said = [...document.querySelectorAll('[role=alert]')];
          for (const one of said) found.add(one.closest('[role=dialog]') ? 'dialog' : 'app');
          if (said.length || !found.size) return;
          observer.disconnect();
          resolve([...found]);
        });
        observer.observe(document, { childList: true, subtree: true });
      }),
  );
  await button(page, 'Save and close').click();
  expect(await places).toEqual(['app']);
});
