import type { BrowserContext, Page } from '@playwright/test';

import { serveSpeech, type Speech } from './helpers/speech';
import { expect, test } from './helpers/test';

declare const backEnd: typeof import('@/services/shared/backEnd').backEnd;
declare global {
  /** Everything that the page has ever played. */
  var sounds: Set<HTMLMediaElement>;
}

test('a browser without voices says so, and one with them speaks in the language', async ({ page }) => {
  await page.goto('/gallery');
  await page.waitForFunction(() => 'backEnd' in globalThis);
  const ask = async () => {
    const { auth, functions } = backEnd;
    await auth.signInAnonymously(auth.getAuth());
    const call = (name: string, data: object) =>
      functions.httpsCallable<object, { paymentId?: string }>(functions.getFunctions(), name)(data);
    await call('onCallClaimInitialPoints', { deviceId: 'this' });
    const { paymentId } = (await call('onCallSpendPoints', { amount: 4 })).data;
    const words = { text: 'Guten Morgen!', speakerId: 'elevenlabs-johanna', aiResponseLanguage: 'de' };
    return call('onCallChatGenerateVoiceUnified', { ...words, paymentId }).then(
      ({ data }) => data,
      ({ message }) => message,
    );
  };
  // Chromium brings none where the system has none.
  expect(await page.evaluate(ask)).toBe('NO_VOICE');
  await page.evaluate(() => {
    speechSynthesis.getVoices = () => [{ lang: 'de_DE', voiceURI: 'Anna' } as SpeechSynthesisVoice];
  });
  expect(await page.evaluate(ask)).toEqual({
    audioContent: expect.stringMatching(/^speech:de;.*Guten Morgen!$/),
  });
});

/** Opens a chat whose character needs a minute to say anything. */
async function openChat(page: Page, context: BrowserContext, speech: Partial<Speech> = {}) {
  await serveSpeech(context, { seconds: 60, answer: 'Good evening to you.', ...speech });
  await context.addInitScript(() => {
    globalThis.sounds = new Set();
    const { play } = HTMLMediaElement.prototype;
    HTMLMediaElement.prototype.play = function () {
      sounds.add(this);
      return play.call(this);
    };
  });
  // New users are led home first, whatever the address.
  await page.goto('/');
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  await page.goto('/chat/session_official_en-1');
  const field = page.getByRole('textbox', { name: 'Type a message...' });
  // The opening line is the device's to say, and this one has no voice.
  await expect(page.getByText(/Wind's from the east/)).toBeInViewport();
  const chips = page.getByRole('button', { name: /^(Play|Stop) voice$/ });
  await expect(chips).toHaveCount(0);

  return {
    chips,
    /** Says something and waits until the answer has its voice. */
    async talk(text: string) {
      const before = await chips.count();
      await field.fill(text);
      await page.getByRole('button', { name: 'Send message' }).click();
      await expect(chips).toHaveCount(before + 1);
    },
  };
}

/** What is to be heard now: how loud the music is, in percent, and which clips are spoken. Only music goes round. */
const listen = (page: Page) =>
  page.evaluate(() => {
    const heard = [...sounds].filter(({ paused }) => !paused);
    return {
      music: heard.filter(({ loop }) => loop).map(({ volume }) => Math.round(volume * 100)),
      voices: heard.filter(({ loop }) => !loop).map(({ src }) => src),
    };
  });

/** Spares the test the rest of what is being said. */
const letFinish = (page: Page) =>
  page.evaluate(() => {
    for (const sound of sounds) if (!sound.loop) sound.currentTime = sound.duration - 0.1;
  });

test('the music makes room for a voice and comes back after it', async ({ page, context }) => {
  const { chips, talk } = await openChat(page, context);
  await page.getByRole('button', { name: /BGM/ }).click();
  await page.getByRole('switch', { name: 'Play BGM' }).click();
  await page.keyboard.press('Escape');
  await expect.poll(() => listen(page)).toEqual({ music: [30], voices: [] });

  await talk('Good evening!');
  await expect.poll(() => listen(page)).toEqual({ music: [9], voices: [expect.any(String)] });
  await expect(chips.last()).toHaveAccessibleName('Stop voice');

  await letFinish(page);
  await expect.poll(() => listen(page)).toEqual({ music: [30], voices: [] });
  await expect(chips.last()).toHaveAccessibleName('Play voice');
});

test('a reply doesn’t talk over another one, and is heard when the user asks for it', async ({
  page,
  context,
}) => {
  const { chips, talk } = await openChat(page, context);
  const voices = async () => (await listen(page)).voices;
  await talk('Good evening!');
  await expect.poll(voices).toHaveLength(1);
  const first = await voices();

  await talk('How was your day?');
  await expect(chips.first()).toHaveAccessibleName('Stop voice');
  await expect(chips.last()).toHaveAccessibleName('Play voice');
  expect(await voices()).toEqual(first);

  // The first tap silences whoever is speaking.
  await chips.last().click();
  await expect.poll(voices).toEqual([]);
  await chips.last().click();
  await expect.poll(voices).toHaveLength(1);
  expect(await voices()).not.toEqual(first);
  await expect(chips.last()).toHaveAccessibleName('Stop voice');
  await expect(chips.first()).toHaveAccessibleName('Play voice');
});

test('a reply of several messages is heard whole, one after the other', async ({ page, context }) => {
  await openChat(page, context, { seconds: 1, answer: 'One.\n\nTwo.\n\nThree.' });
  const heard: string[] = [];
  await page.exposeFunction('hear', (address: string) => heard.push(address));
  await page.evaluate(() => {
    const { play } = HTMLMediaElement.prototype;
    HTMLMediaElement.prototype.play = function () {
      void (globalThis as unknown as { hear: (address: string) => void }).hear(this.src);
      return play.call(this);
    };
  });
  await page.getByRole('textbox', { name: 'Type a message...' }).fill('Count to three!');
  await page.getByRole('button', { name: 'Send message' }).click();
  await expect.poll(() => new Set(heard).size).toBe(3);
});
