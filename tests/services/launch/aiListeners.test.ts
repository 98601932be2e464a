import { readAiListeners } from '@/services/launch/aiListeners';

import { onTheWayTo } from '../../helpers/backEnd';
import { openAt, startLanguageModel } from '../../helpers/languageModel';

test('the back end tells who listens: by name, and where they run', async () => {
  const model = await startLanguageModel({ AI_VOICE_MODEL: 'tiny-speaker' });
  // Nobody can tell who it is while the server can't be reached.
  openAt('http://127.0.0.1:1');
  await expect(readAiListeners()).rejects.toMatchObject({ status: 'functions/unavailable' });

  openAt(model.address);
  expect(await readAiListeners()).toEqual({
    isHosted: false,
    chat: { model: 'tiny-talker' },
    speech: { model: 'tiny-speaker' },
  });
  model.stop();
});

test('a hosted back end that does not tell works with the services that the consent names', async () => {
  onTheWayTo('onCallReadAiListeners', () => {
    throw new Error('There is no such function');
  });
  jest.spyOn(console, 'error').mockImplementation();
  expect(await readAiListeners()).toEqual({ isHosted: true });
});
