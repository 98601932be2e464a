import { ask, speakByModel } from '@/backend/ai';
import { lookAt, paintByModel } from '@/backend/ai/pictures';
import { getDueConsent, markAsAgreedTo } from '@/services/launch/aiConsent';
import { readAiListeners } from '@/services/launch/aiListeners';

import { agreeToListeners } from '../../helpers/consent';
import { onTheWayTo, settle, until } from '../../helpers/backEnd';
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

test('a server that comes back with others while the page stays open gets nothing before they are agreed to', async () => {
  const models = { AI_VOICE_MODEL: 'speaker', AI_IMAGE_MODEL: 'painter', AI_VISION_MODEL: 'seer' };
  const start = (name: string) => startLanguageModel({ ...models, AI_MODEL: name });
  const [first, ...others] = await Promise.all(['first', 'second', 'third'].map(start));
  openAt(first!.address);
  await agreeToListeners();
  let refused = 0;
  const { fetch } = globalThis;
  globalThis.fetch = async (...asked) => {
    const answer = await fetch(...asked);
    if (answer.status === 409) refused++;
    return answer;
  };

  const { signal } = new AbortController();
  const picture = new Uint8Array([1]);
  const answers = { choices: [{ message: { content: 'Hello!' } }], data: [{ b64_json: 'AQ==' }] };
  for (const server of others) {
    server.answers = [(response) => response.end(JSON.stringify(answers))];
    Object.assign(globalThis, { location: { origin: server.address } });
    refused = 0;
    const asked = Promise.all([
      ask({ system: '', messages: [] }),
      speakByModel({ text: 'Hi', gender: 'female', turn: 0, pace: 1 }, signal),
      paintByModel({ prompt: 'A cat', shape: '1:1' }),
      lookAt(picture, 'Who is it?'),
    ]);
    await until(() => refused === 4);
    expect(server.asked).toEqual([]);
    await agreeToListeners();
    await getDueConsent();
    expect(await asked).toEqual(['Hello!', expect.anything(), picture, 'Hello!']);
  }
  [first!, ...others].forEach(({ stop }) => stop());
});

test('a full device is no hosted back end', async () => {
  onTheWayTo('onCallReadAiListeners', () => {
    throw Object.assign(new Error('no room'), { name: 'QuotaExceededError' });
  });
  jest.spyOn(console, 'error').mockImplementation();
  await expect(readAiListeners()).rejects.toThrow('the disk is full');
});

test('a hosted back end that does not tell works with the services that the consent names', async () => {
  onTheWayTo('onCallReadAiListeners', () => {
    throw new Error('There is no such function');
  });
  jest.spyOn(console, 'error').mockImplementation();
  expect(await readAiListeners()).toEqual({ isHosted: true });
});
