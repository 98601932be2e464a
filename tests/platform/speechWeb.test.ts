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
let hearOtherTab = () => {};
class Channel {
  postMessage = () => {};
  set onmessage(listener: () => void) {
    hearOtherTab = listener;
  }
}
Object.assign(globalThis, {
  speechSynthesis,
  SpeechSynthesisUtterance: Utterance,
  BroadcastChannel: Channel,
  navigator: {},
});

test('waits for the voices, which come when they are first asked for', async () => {
  const found = findVoice('de');
  voices = [{ lang: 'en-US' }, { lang: 'de_DE' }, { lang: 'de-DE', name: 'Markus', voiceURI: 'm' }];
  arrive();
  expect(await found).toEqual({ language: 'de-DE' });
  expect(await findVoice('de', 'male')).toEqual({ language: 'de-DE', id: 'm', gender: 'male' });
  expect(await findVoice('vi')).toBeNull();
});

test('tells what happens until it is silenced, and silences nobody else', async () => {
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
  // Those who ask aren't told before they have the means to silence it.
  expect(first.onFail).not.toHaveBeenCalled();
  await Promise.resolve();
  expect(first.onFail).toHaveBeenCalledWith('not-allowed');

  const second = say();
  first.silence();
  expect(speechSynthesis.cancel).not.toHaveBeenCalled();
  second.utterance.onboundary({ charIndex: 1 });
  second.silence();
  expect(speechSynthesis.cancel).toHaveBeenCalledTimes(1);
  second.utterance.onerror({ error: 'canceled' });
  await Promise.resolve();
  expect([second.onWord.mock.calls, second.onFail.mock.calls]).toEqual([[[1]], []]);

  // A browser would go on in turns.
  const third = say();
  hearOtherTab();
  third.utterance.onend();
  third.silence();
  expect(speechSynthesis.cancel).toHaveBeenCalledTimes(1);
  expect([third.onEnd.mock.calls, third.onFail.mock.calls]).toEqual([[], [['interrupted']]]);
  const fourth = say();
  fourth.utterance.onend();
  expect(fourth.onEnd).toHaveBeenCalled();
});
