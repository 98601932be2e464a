import { expect, test } from './helpers/test';

declare const backEnd: typeof import('@/services/shared/backEnd').backEnd;

test('a browser without voices says so, and one with them speaks in the language', async ({ page }) => {
  await page.goto('/gallery');
  await page.waitForFunction(() => 'backEnd' in globalThis);
  const ask = async () => {
    const { auth, functions } = backEnd;
    await auth.signInAnonymously(auth.getAuth());
    const generate = functions.httpsCallable(functions.getFunctions(), 'onCallChatGenerateVoiceUnified');
    const request = { text: 'Guten Morgen!', speakerId: 'elevenlabs-johanna', aiResponseLanguage: 'de' };
    return generate(request).then(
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
