import { AppState } from 'react-native';

import { createSoundPlayer, preparePlayback, type SoundStatus } from '@/platform/audio';
import { spokenAddress } from '@/rules/voices/spokenAddress';

interface Said {
  text: string;
  options: Record<string, any>;
}

const mockSaid: Said[] = [];
let mockVoices: { language: string; identifier: string }[] = [];
jest.mock('expo-speech', () => ({
  getAvailableVoicesAsync: async () => mockVoices,
  speak: (text: string, options: object) => mockSaid.push({ text, options }),
  stop: jest.fn(async () => {}),
}));
jest.mock('expo-audio', () => ({
  createAudioPlayer: (source: unknown) => new (require('../components/soundPlayers').PhonePlayer)(source),
  setIsAudioActiveAsync: async () => {},
}));

const address = (text: string) => spokenAddress({ text, language: 'en', pitch: 1.2, pace: 1 });
const last = () => mockSaid.at(-1)!;
const settle = () => jest.advanceTimersByTimeAsync(0);

beforeEach(() => {
  jest.useFakeTimers();
  mockSaid.length = 0;
  mockVoices = [{ language: 'en-US', identifier: 'x' }];
});
afterEach(() => jest.useRealTimers());

async function open(text: string) {
  const player = createSoundPlayer();
  const told: SoundStatus[] = [];
  player.subscribe((status) => told.push(status));
  player.setSource(address(text));
  expect(player.status.loaded).toBe(false);
  await settle();
  expect(player.status.loaded).toBe(true);
  return { player, told };
}

test('words play like a clip: heard from the first one, with a place that follows them, to their end', async () => {
  const { player, told } = await open('One two. Three.');
  const playing = player.play();
  expect(last()).toMatchObject({ text: 'One two. ', options: { language: 'en-US', pitch: 1.2, rate: 1 } });
  expect(player.status.playing).toBe(false);
  last().options.onStart();
  await playing;
  expect(player.status).toMatchObject({ playing: true, finished: false, position: 0 });

  last().options.onBoundary({ charIndex: 4 });
  const { duration } = player.status;
  expect(player.status.position).toBeCloseTo((duration * 4) / 15);
  // It doesn't run ahead of the sentence that is being said.
  await jest.advanceTimersByTimeAsync(5000);
  expect(player.status.position).toBeCloseTo((duration * 9) / 15);

  last().options.onDone();
  expect(last().text).toBe('Three.');
  last().options.onStart();
  last().options.onDone();
  expect(player.status).toEqual({
    loaded: true,
    playing: false,
    finished: true,
    position: duration,
    duration,
  });
  expect(told.at(-1)).toEqual(player.status);

  void player.play();
  expect(last().text).toBe('One two. ');
});

test('a pause silences the device, and playing goes on with the word', async () => {
  const { player } = await open('One two three.');
  void player.play();
  last().options.onStart();
  last().options.onBoundary({ charIndex: 4 });
  const first = last();
  player.pause();
  expect(jest.mocked(require('expo-speech').stop)).toHaveBeenCalled();
  first.options.onStopped();
  expect(player.status.playing).toBe(false);
  void player.play();
  expect(last().text).toBe('two three.');
  await player.seekTo(0);
  expect(last().text).toBe('One two three.');
});

test('whoever leaves the app hears nothing more, and nothing begins meanwhile', async () => {
  const listen = jest.mocked(AppState.addEventListener);
  const { player } = await open('One two.');
  void player.play();
  last().options.onStart();
  const leave = listen.mock.calls.at(-1)![1];
  jest.mocked(require('expo-speech').stop).mockClear();
  leave('background');
  expect(require('expo-speech').stop).toHaveBeenCalledTimes(1);
  last().options.onStopped();
  expect(player.status.playing).toBe(false);

  const { currentState } = AppState;
  Object.assign(AppState, { currentState: 'background' });
  await expect(preparePlayback()).rejects.toThrow('APP_IN_BACKGROUND');
  Object.assign(AppState, { currentState });
});

test('a device without a voice for the language fails, and never looks like playing', async () => {
  mockVoices = [{ language: 'de-DE', identifier: 'x' }];
  const { player } = await open('Hello.');
  await expect(player.play()).rejects.toThrow('NO_VOICE');
  expect(player.status.playing).toBe(false);
  expect(mockSaid).toEqual([]);
});

test.each([
  ['refuses', () => last().options.onError(new Error())],
  ['stays silent', () => jest.advanceTimersByTime(5000)],
])('a voice that %s is a failure', async (_what, happen) => {
  const { player } = await open('Hello.');
  const failure = player.play().catch((error) => error);
  happen();
  expect(await failure).toBeInstanceOf(Error);
  expect(player.status.playing).toBe(false);
});

test('a voice that never tells its end is not waited for for ever', async () => {
  const { player } = await open('One two. Three.');
  void player.play();
  last().options.onStart();
  await jest.advanceTimersByTimeAsync(8000);
  expect(last().text).toBe('Three.');
  last().options.onStart();
  await jest.advanceTimersByTimeAsync(4000);
  expect(player.status.playing).toBe(true);
  await jest.advanceTimersByTimeAsync(4000);
  expect(player.status).toMatchObject({ playing: false, finished: true });
  await jest.advanceTimersByTimeAsync(60_000);
  expect(mockSaid).toHaveLength(2);
});

test('a man speaks with a man’s voice, at its own height, or lower with the usual one', async () => {
  const say = async () => {
    const player = createSoundPlayer();
    const man = { language: 'en', gender: 'male', pitch: 0.76, pace: 1 };
    player.setSource(spokenAddress({ ...man, text: 'Good evening.' }));
    await settle();
    void player.play();
    return last().options;
  };
  expect(await say()).toMatchObject({ voice: undefined, pitch: 0.76 });
  mockVoices.push({ language: 'en-US', identifier: 'com.apple.voice.compact.en-US.Aaron' });
  expect(await say()).toMatchObject({ voice: 'com.apple.voice.compact.en-US.Aaron', pitch: 1 });
});

test('whoever speaks interrupts the other player, and a file after the words is played as a file', async () => {
  const [{ player: first }, { player: second }] = [await open('First.'), await open('Second.')];
  void first.play();
  last().options.onStart();
  void second.play();
  last().options.onStart();
  expect([first.status.playing, second.status.playing]).toEqual([false, true]);

  second.setSource('https://example.com/a.mp3');
  await second.play();
  expect(second.status).toMatchObject({ playing: true, duration: 3 });
});
