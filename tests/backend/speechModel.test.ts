import { server } from '@/backend/engine/server';
import { currentAccount } from '@/services/account/accountScope';
import { callFunction } from '@/services/api';

import { signInAnew } from '../helpers/account';
import { pay } from '../helpers/chatCalls';
import { openAt, startLanguageModel } from '../helpers/languageModel';

let model: Awaited<ReturnType<typeof startLanguageModel>>;
beforeAll(async () => {
  model = await startLanguageModel({ AI_VOICE_MODEL: 'tiny-speaker', AI_KEY: 'secret-key' });
  openAt(model.address);
});
afterAll(() => model.stop());

const hear = async (speakerId: string) =>
  callFunction(currentAccount()!, 'onCallChatGenerateVoiceUnified', {
    text: 'Good morning.',
    speakerId,
    speakerStyleId: 0,
    voiceEngine: 'elevenlabs',
    aiResponseLanguage: 'en',
    paymentId: await pay(4),
  });

test('a named speech model speaks, and its sound is kept as a file of the caller', async () => {
  const { userId } = await signInAnew({ points: 100 });
  model.answers = [
    (response) => response.setHeader('Content-Type', 'audio/mpeg').end(Buffer.from([0xff, 0xfb, 0x90])),
  ];
  const { audioContent } = await hear('elevenlabs-marcus');
  expect(await server.readFile(audioContent)).toMatchObject({
    path: expect.stringMatching(new RegExp(`^users/${userId}/voices/.+\\.mp3$`)),
    contentType: 'audio/mpeg',
    bytes: Uint8Array.of(0xff, 0xfb, 0x90),
  });
  await hear('elevenlabs-grace');
  const [man, woman] = model.asked as unknown as Record<string, unknown>[];
  expect(man).toMatchObject({ model: 'tiny-speaker', input: 'Good morning.', key: 'Bearer secret-key' });
  expect(man!.voice).not.toBe(woman!.voice);

  model.answers = [500];
  await expect(hear('elevenlabs-marcus')).rejects.toMatchObject({ status: 'functions/unavailable' });
});
