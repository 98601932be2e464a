import { ask } from '@/backend/ai';
import { getDueConsent, markAsAgreedTo } from '@/services/launch/aiConsent';
import { readAiListeners } from '@/services/launch/aiListeners';

import { onTheWayTo, settle } from '../../helpers/backEnd';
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

test('nobody gets a word of whom the user has not been told, also when the server comes back with others', async () => {
  const heard: string[] = [];
  let model = '';
  const headers = new Headers({ 'content-type': 'application/json' });
  const fetch = async (_address: string, { method }: { method?: string } = {}) => {
    if (method) heard.push(model);
    const known = { isThere: true, listeners: { chat: { model } } };
    return { ok: true, headers, json: async () => (method ? { text: 'Hello!' } : known) };
  };
  Object.assign(globalThis, { location: { origin: 'http://app' }, fetch });
  for (model of ['first', 'second']) {
    const due = await getDueConsent();
    const answer = ask({ system: '', messages: [] });
    await settle();
    expect(heard).not.toContain(model);
    await markAsAgreedTo(due!.version);
    expect(await getDueConsent()).toBeNull();
    expect(await answer).toBe('Hello!');
    expect(heard).toContain(model);
  }
});

test('a hosted back end that does not tell works with the services that the consent names', async () => {
  onTheWayTo('onCallReadAiListeners', () => {
    throw new Error('There is no such function');
  });
  jest.spyOn(console, 'error').mockImplementation();
  expect(await readAiListeners()).toEqual({ isHosted: true });
});
