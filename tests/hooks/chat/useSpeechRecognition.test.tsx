import { act } from '@testing-library/react-native';
import { AppState } from 'react-native';

import { useSpeechRecognition } from '@/hooks/chat/useSpeechRecognition';
import { useAudioFocus } from '@/hooks/ui/audioFocus';

import { renderHookInApp } from '../../helpers/app';

type Event = 'start' | 'result' | 'error' | 'end';

/** The phone's recogniser, which reports what a test says. */
const mockPhone = {
  isOpen: false,
  isAvailable: true,
  isAllowed: true as boolean | Promise<boolean>,
  listeners: new Map<string, Set<(event: unknown) => void>>(),
  report(name: Event, event?: object) {
    if (name === 'end' || name === 'error') mockPhone.isOpen = false;
    [...(mockPhone.listeners.get(name) ?? [])].forEach((listener) => listener(event));
  },
};

jest.mock('expo-audio', () => ({ setIsAudioActiveAsync: async () => {} }));
jest.mock('expo-speech-recognition', () => ({
  ExpoSpeechRecognitionModule: {
    isRecognitionAvailable: () => mockPhone.isAvailable,
    requestPermissionsAsync: async () => ({ granted: await mockPhone.isAllowed }),
    addListener(name: string, listener: (event: unknown) => void) {
      const all = mockPhone.listeners.get(name) ?? new Set();
      mockPhone.listeners.set(name, all.add(listener));
      return { remove: () => all.delete(listener) };
    },
    start: jest.fn(() => void (mockPhone.isOpen = true)),
    // It goes on until it says that it has ended.
    stop: jest.fn(),
    abort: () => void (mockPhone.isOpen = false),
  },
}));

const onText = jest.fn();

beforeEach(() => {
  jest.useFakeTimers();
  onText.mockClear();
  Object.assign(mockPhone, { isOpen: false, isAvailable: true, isAllowed: true });
});
afterEach(() => jest.useRealTimers());

const pass = (ms: number) => act(async () => jest.advanceTimersByTime(ms));
const report = (name: Event, event?: object) => act(async () => mockPhone.report(name, event));
const hear = (transcript: string, isFinal: boolean) =>
  report('result', { isFinal, results: [{ transcript, confidence: -1 }] });

async function speak() {
  const { result, unmount } = await renderHookInApp(() => useSpeechRecognition(onText, true));
  await act(async () => void result.current.start());
  return { input: result.current, view: result.current.view, unmount };
}

/** Nobody listens any more, and the next tap opens the microphone again. */
async function expectClosed({ input, view }: Awaited<ReturnType<typeof speak>>) {
  expect([mockPhone.isOpen, view().isRecognizing, view().remainingTime]).toEqual([false, false, 0]);
  expect([...mockPhone.listeners.values()].every(({ size }) => size === 0)).toBe(true);
  await act(async () => void input.start());
  expect(mockPhone.isOpen).toBe(true);
  await act(async () => input.cancel());
}

test('the first whole sentence closes the microphone, and may be said again', async () => {
  const speaking = await speak();
  const { input, view } = speaking;
  for (const _time of [1, 2]) {
    await report('start');
    expect(view()).toMatchObject({ isRecognizing: true, remainingTime: 30 });
    await hear('good', false);
    expect(view().realtimeText).toBe('good');
    await hear('good morning', true);
    expect(mockPhone.isOpen).toBe(false);
    await hear('good morning to you', true);
    await act(async () => void input.start());
  }
  expect(onText.mock.calls).toEqual([['good morning'], ['good morning']]);
  await act(async () => input.cancel());
  await expectClosed(speaking);
});

test('a reply that is being spoken stops, and is not written down', async () => {
  const wasOpen: boolean[] = [];
  const pause = () => wasOpen.push(mockPhone.isOpen);
  const { result } = await renderHookInApp(() => {
    const { register } = useAudioFocus('chat');
    register({ pause, stop() {} });
    return useSpeechRecognition(onText, true);
  });
  await act(async () => void result.current.start());
  expect([wasOpen, mockPhone.isOpen]).toEqual([[false], true]);
  await act(async () => result.current.cancel());
});

test('where another language is spoken, the microphone listens for that', async () => {
  const { result } = await renderHookInApp(() => useSpeechRecognition(onText, true, 'ja'));
  await act(async () => void result.current.start());
  const { ExpoSpeechRecognitionModule } = jest.requireMock('expo-speech-recognition');
  expect(ExpoSpeechRecognitionModule.start).toHaveBeenLastCalledWith(
    expect.objectContaining({ lang: 'ja-JP' }),
  );
  await act(async () => result.current.cancel());
});

test.each<[string, Event[], string | null]>([
  ['an end without a word', ['start', 'end'], null],
  ['an end before the start', ['end', 'start'], null],
  ['an error and then the end', ['start', 'error', 'end'], 'No speech detected'],
  ['an error before the start', ['error', 'start'], 'No speech detected'],
  ['an error after the end', ['start', 'end', 'error'], null],
])('%s closes the microphone', async (_name, events, error) => {
  const speaking = await speak();
  const { view } = speaking;
  for (const event of events) await report(event, { error: 'no-speech', message: 'Said by the system.' });
  expect(view()).toMatchObject({ error, realtimeText: '' });
  await pass(3000);
  expect(view().error).toBeNull();
  await expectClosed(speaking);
  expect(onText).not.toHaveBeenCalled();
});

test('after 30 seconds the last words are awaited for a moment, even from a recogniser that never ends', async () => {
  const speaking = await speak();
  const { view } = speaking;
  await report('start');
  await pass(25_000);
  expect(view()).toMatchObject({ remainingTime: 5, realtimeText: '🎤 Recording... 5s left' });
  await pass(5000);
  expect(view()).toMatchObject({ isRecognizing: true, remainingTime: 0 });
  await hear('that was', false);
  await pass(5000);
  await expectClosed(speaking);
});

test('what was said before the stop still arrives', async () => {
  const speaking = await speak();
  const { input } = speaking;
  await report('start');
  await act(async () => input.stop());
  await hear('see you', true);
  await report('end');
  expect(onText).toHaveBeenCalledWith('see you');
  await expectClosed(speaking);
});

test('whoever leaves is not heard, not even when the microphone is allowed later', async () => {
  const first = await speak();
  await report('start');
  await first.unmount();
  expect(mockPhone.isOpen).toBe(false);

  let allow!: (isAllowed: boolean) => void;
  mockPhone.isAllowed = new Promise((resolve) => (allow = resolve));
  const second = await speak();
  await second.unmount();
  await act(async () => allow(true));
  expect(mockPhone.isOpen).toBe(false);
});

test('an app in the background hears nobody, but Android puts it there while it asks for the microphone', async () => {
  const follow = jest.spyOn(AppState, 'addEventListener');
  let allow!: (isAllowed: boolean) => void;
  mockPhone.isAllowed = new Promise((resolve) => (allow = resolve));
  const speaking = await speak();
  const turn = (state: 'active' | 'background') =>
    act(async () => follow.mock.calls.forEach(([, listener]) => listener(state as never)));
  await turn('background');
  await act(async () => allow(true));
  await turn('active');
  expect(mockPhone.isOpen).toBe(true);
  await report('start');
  await turn('background');
  await expectClosed(speaking);
});

test.each([
  ['isAvailable', '🚫 Speech recognition is not available'],
  ['isAllowed', '🚫 Microphone access is required'],
])('without %s the reason stays until the next tap', async (missing, text) => {
  Object.assign(mockPhone, { [missing]: false });
  const speaking = await speak();
  const { view } = speaking;
  await pass(10_000);
  expect(view()).toMatchObject({ realtimeText: text, isRecognizing: false });
  expect(mockPhone.isOpen).toBe(false);
});
