import type { Page } from '@playwright/test';

import { expect, test } from './helpers/test';

declare global {
  /** What the device's voices were asked to say, with the name of the voice. */
  var said: string[];
}

/** A device with a woman's and a man's voice, which need no time for a sentence. */
const giveVoices = (page: Page) =>
  page.addInitScript(() => {
    globalThis.said = [];
    const voices = ['Samantha', 'Aaron'].map((name) => ({ lang: 'en-US', name, voiceURI: name }));
    let speaking: SpeechSynthesisUtterance | undefined;
    Object.defineProperty(SpeechSynthesisUtterance.prototype, 'voice', { writable: true, value: null });
    Object.assign(speechSynthesis, {
      getVoices: () => voices,
      cancel: () => (speaking = undefined),
      speak(utterance: SpeechSynthesisUtterance) {
        speaking = utterance;
        said.push(`${utterance.voice?.name}: ${utterance.text}`);
        const tell = (name: 'onstart' | 'onend') => () =>
          speaking === utterance && utterance[name]?.({} as SpeechSynthesisEvent);
        setTimeout(tell('onstart'));
        setTimeout(tell('onend'), 5);
      },
    });
  });

/** The last of all lines. */
const TO_THE_END = /^(\d+) \/ \1$/;

const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last().click();

test('from Home’s deck to the dramas', async ({ page }) => {
  await page.goto('/');
  await press(page, 'Voice Dramas');
  await expect(page.getByRole('button', { name: 'The Last Ferry' })).toBeVisible();
});

test('from Home into a free scene, heard to its end by itself; the next one is paid for and heard', async ({
  page,
}) => {
  await giveVoices(page);
  await page.goto('/');
  await page.getByText('Classic', { exact: true }).click();
  await press(page, /^Listen to Voice Dramas/);
  await press(page, 'The Last Ferry');
  await press(page, 'A Knock After Dark');
  await expect(page.getByText(TO_THE_END)).toBeVisible();
  await expect(page.getByRole('button', { name: 'Play', exact: true })).toBeVisible();
  expect(await page.evaluate(() => said)).toEqual(
    expect.arrayContaining([
      'Samantha: The last ferry left an hour ago. ',
      'Aaron: I’ve been standing at your door for an hour.',
    ]),
  );

  await press(page, 'Next scene: Somebody Buys Stamps (30pt)');
  await press(page, 'Unlock for 30pt');
  await expect(page.getByText('The Lamp in the Window (30pt)')).toBeVisible();
  await press(page, 'Back');
  await expect(page.getByRole('button', { name: /^Somebody Buys Stamps, Watched/ })).toBeVisible();
  // What is unlocked follows by itself.
  await press(page, /^A Knock After Dark, Watched/);
  await expect(page.getByRole('button', { name: 'Next scene: Somebody Buys Stamps' })).toBeVisible();
  await expect(page.getByText('The Lamp in the Window (30pt)')).toBeVisible();

  // Nobody hears a scene by its address that is yet to be paid for.
  await page.goto('/voice-drama/lastFerry-en/play?sceneKey=3');
  await expect(page.getByRole('button', { name: /^Somebody Buys Stamps, Watched/ })).toBeVisible();
  await expect(
    page.getByRole('button', { name: /^The Lamp in the Window, 30 Credits, Locked/ }),
  ).toBeVisible();
  expect(new URL(page.url()).pathname).toBe('/voice-drama/lastFerry-en');
});

test('without any voice a scene is read, line by line', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  await page.goto('/voice-drama/lastFerry-en/play?sceneKey=1');
  await expect(page.getByText(/^This device has no voice/)).toBeVisible();
  const next = page.getByRole('button', { name: /Tap for next/ });
  while (await next.count()) await next.click();
  await expect(page.getByText(/stamped on Tuesday/)).toBeVisible();
  await press(page, 'Back');
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  await page.goto('/voice-drama/lastFerry-en');
  await expect(page.getByRole('button', { name: /^A Knock After Dark, Watched/ })).toBeVisible();
});
