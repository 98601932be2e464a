import { act, renderHook } from '@testing-library/react-native';
import { setAudioModeAsync } from 'expo-audio';

import { useAudioPlayer } from '@/hooks/ui/useAudioPlayer';
import { setUser } from '@/state/slices/authSlice';
import { store } from '@/state/store';

import { App } from '../helpers/app';
import { PhonePlayer } from './soundPlayers';

jest.mock('expo-audio', () => ({
  createAudioPlayer: (source: unknown) => new (require('./soundPlayers').PhonePlayer)(source),
  setAudioModeAsync: jest.fn(async () => {}),
  setIsAudioActiveAsync: async () => {},
}));

beforeEach(() => {
  jest.useFakeTimers();
  PhonePlayer.all = [];
});
afterEach(() => jest.useRealTimers());

const phone = () => PhonePlayer.all.at(-1)!;

/** Two components of one screen, each with its own player. */
function start() {
  const { result, unmount } = renderHook(() => [useAudioPlayer(), useAudioPlayer('feed')] as const, {
    wrapper: App,
  });
  return { unmount, first: () => result.current[0], second: () => result.current[1] };
}

const settle = (action: () => unknown) => act(async () => void action());

test('a tap plays, the next one pauses, and the third goes on without loading again', async () => {
  const { first } = start();
  await settle(() => first().playAudio('a'));
  expect(first()).toMatchObject({ currentAudioUrl: 'a', isLoading: true, isPlaying: false });
  await settle(() => phone().load());
  expect(first()).toMatchObject({ isLoading: false, isPlaying: true, hasEnded: false });

  phone().currentTime = 1;
  await settle(() => first().playAudio('a'));
  expect(first()).toMatchObject({ isPlaying: false, isLoading: false });
  await settle(() => first().playAudio('a'));
  expect(first().isPlaying).toBe(true);
  expect(phone().currentTime).toBe(1);

  await settle(() => phone().end());
  expect(first()).toMatchObject({ isPlaying: false, hasEnded: true });
  await settle(() => first().playAudio('a'));
  expect(first()).toMatchObject({ isPlaying: true, hasEnded: false });
  expect(phone().currentTime).toBe(0);
  expect(PhonePlayer.all).toHaveLength(1);
});

test('only one player of the app plays at a time', async () => {
  const { first, second } = start();
  await settle(() => first().playAudio('a'));
  await settle(() => phone().load());
  await settle(() => second().playAudio('b'));
  await settle(() => phone().load());
  expect([first().isPlaying, second().isPlaying]).toEqual([false, true]);

  await settle(() => first().playAudio('a'));
  expect([first().isPlaying, second().isPlaying]).toEqual([true, false]);
});

test('of two quick taps only the second clip plays', async () => {
  const { first } = start();
  await settle(() => {
    void first().playAudio('a');
    void first().playAudio('b');
  });
  await settle(() => phone().load());
  expect(phone()).toMatchObject({ source: 'b', playing: true });
  expect(first()).toMatchObject({ currentAudioUrl: 'b', error: null, isLoading: false });
});

test('a pause while the sound is being prepared keeps it silent', async () => {
  const { first } = start();
  await settle(() => first().playAudio('a'));
  let prepared = () => {};
  jest.mocked(setAudioModeAsync).mockReturnValueOnce(new Promise((resolve) => (prepared = resolve)));
  await settle(() => phone().load());
  await settle(() => first().pauseAudio());
  await settle(() => prepared());
  expect(phone().playing).toBe(false);
});

test('a clip that could not be set is fetched again by the next tap, also after a pause', async () => {
  const { first } = start();
  await settle(() => first().playAudio('a'));
  await settle(() => phone().load());
  jest.spyOn(phone(), 'replace').mockImplementationOnce(() => {
    throw new Error('no such source');
  });
  await settle(() => first().playAudio('b'));
  expect(first()).toMatchObject({ error: 'Failed to play audio', isLoading: false });

  await settle(() => first().pauseAudio());
  await settle(() => first().playAudio('b'));
  await settle(() => phone().load());
  expect(phone()).toMatchObject({ source: 'b', playing: true });
});

test('a clip that never loads ends in an error and no spinner, and is tried afresh', async () => {
  const { first, second } = start();
  await settle(() => first().playAudio('a'));
  await settle(() => jest.advanceTimersByTime(9_999));
  expect(first()).toMatchObject({ error: null, isLoading: true });
  await settle(() => jest.advanceTimersByTime(1));
  expect(first()).toMatchObject({ error: 'Audio loading timed out', isLoading: false });

  // Another player's start pauses this one, which must not set the spinner going again.
  await settle(() => second().playAudio('b'));
  expect(first().isLoading).toBe(false);

  const [late] = PhonePlayer.all;
  await settle(() => late!.load());
  expect(late!.playing).toBe(false);
  await settle(() => first().playAudio('a'));
  expect(first()).toMatchObject({ error: null, isLoading: true });
});

test('a clip fetched ahead plays at the first tap; one that never comes is given up quietly', async () => {
  const { first, second } = start();
  await settle(() => first().loadSource('a'));
  await settle(() => phone().load());
  expect(phone().playing).toBe(false);
  await settle(() => first().playAudio('a'));
  expect(first().isPlaying).toBe(true);

  await settle(() => second().loadSource('b'));
  await settle(() => jest.advanceTimersByTime(10_000));
  expect(second()).toMatchObject({ currentAudioUrl: null, isLoading: false, error: null });
});

test('stopping empties the player', async () => {
  const { first } = start();
  await settle(() => first().playAudio('a'));
  await settle(() => phone().load());
  await settle(() => first().stopAudio());
  expect(first()).toMatchObject({
    currentAudioUrl: null,
    isPlaying: false,
    isLoading: false,
    hasEnded: true,
  });
  expect(phone()).toMatchObject({ playing: false, released: true });
});

test('another user hears and sees nothing of what the last one listened to', async () => {
  const { first, unmount } = start();
  await settle(() => first().playAudio('a'));
  let prepared = () => {};
  jest.mocked(setAudioModeAsync).mockReturnValueOnce(new Promise((resolve) => (prepared = resolve)));
  await settle(() => phone().load());
  await settle(() => store.dispatch(setUser({ uid: 'next' } as never)));
  await settle(() => prepared());
  expect(phone()).toMatchObject({ playing: false, released: true });
  expect(first()).toMatchObject({
    currentAudioUrl: null,
    isPlaying: false,
    isLoading: false,
    hasEnded: false,
  });

  await settle(() => first().playAudio('b'));
  await settle(() => phone().load());
  expect(first().isPlaying).toBe(true);
  unmount();
  expect(phone().playing).toBe(false);
});
