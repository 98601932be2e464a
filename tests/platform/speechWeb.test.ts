import { findVoice, speak } from '@/platform/speech.web';

class Utterance {
  onstart = () => {};
  onend = () => {};
  onboundary = (_event: object) => {};
  onerror = (_event: object) => {};
  constructor(readonly text: string) {}
}
const said: Utterance[] = [];
let voices: object[] = [];
let arrive = () => {};
const speechSynthesis = {
  getVoices: () => voices,
  addEventListener: (_name: string, listener: () => void) => (arrive = listener),
  speak: (utterance: Utterance) => said.push(utterance),
  cancel: jest.fn(),
};
Object.assign(globalThis, { speechSynthesis, SpeechSynthesisUtterance: Utterance });

test('waits for the voices, which come when they are first asked for', async () => {
  const found = findVoice('de');
  voices = [{ lang: 'en-US' }, { lang: 'de_DE' }, { lang: 'de-DE', name: 'Markus', voiceURI: 'm' }];
  arrive();
  expect(await found).toEqual({ language: 'de-DE' });
  expect(await findVoice('de', 'male')).toEqual({ language: 'de-DE', id: 'm', gender: 'male' });
  expect(await findVoice('vi')).toBeNull();
});

test('tells what happens until it is silenced, and silences nobody else', () => {
  const say = () => {
    const events = { onStart: jest.fn(), onWord: jest.fn(), onEnd: jest.fn(), onFail: jest.fn() };
    const silence = speak(
      { text: 'Hi', voice: { language: 'en-US' }, pitch: 1.2, pace: 0.9, volume: 1 },
      events,
    );
    return { ...events, silence, utterance: said.at(-1)! };
  };
  const first = say();
  expect(first.utterance).toMatchObject({ text: 'Hi', lang: 'en-US', pitch: 1.2, rate: 0.9 });
  expect(first.utterance).not.toHaveProperty('voice');
  first.utterance.onerror({ error: 'not-allowed' });
  expect(first.onFail).toHaveBeenCalledWith('not-allowed');

  const second = say();
  first.silence();
  expect(speechSynthesis.cancel).not.toHaveBeenCalled();
  second.utterance.onboundary({ charIndex: 1 });
  second.silence();
  expect(speechSynthesis.cancel).toHaveBeenCalledTimes(1);
  second.utterance.onerror({ error: 'canceled' });
  expect([second.onWord.mock.calls, second.onFail.mock.calls]).toEqual([[[1]], []]);
});
