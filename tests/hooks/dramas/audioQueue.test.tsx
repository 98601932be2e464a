import { act } from '@testing-library/react-native';

import { useAudioQueuePlayer } from '@/hooks/dramas/useAudioQueuePlayer';
import { useAudioPlayer } from '@/hooks/ui/useAudioPlayer';

import { PhonePlayer } from '../../components/soundPlayers';
import { renderHookInApp } from '../../helpers/app';

jest.mock('expo-audio', () => ({
  createAudioPlayer: (source: unknown) => new (require('../../components/soundPlayers').PhonePlayer)(source),
  setAudioModeAsync: async () => {},
  setIsAudioActiveAsync: async () => {},
}));

beforeEach(() => {
  jest.useFakeTimers();
  PhonePlayer.all = [];
});
afterEach(() => jest.useRealTimers());

const phone = () => PhonePlayer.all.at(-1)!;
const settle = (action: () => unknown) => act(async () => void action());
/** The next line comes, and is heard. */
const hear = () => settle(() => phone().load());
const end = () => settle(() => phone().end());

/** Two lines are the same words. */
const LINES = ['one', 'yes', 'yes', 'last'].map((url, place) => ({ id: String(place), url }));

async function start(from?: number) {
  const { result, unmount } = renderHookInApp(() => [useAudioQueuePlayer(), useAudioPlayer()] as const);
  await settle(() => result.current[0].playQueue(LINES, from));
  return { queue: () => result.current[0], other: () => result.current[1], unmount };
}

test('the lines follow one another by themselves, also the same words twice, and the last one stays', async () => {
  const { queue } = await start();
  for (const [place, { url }] of LINES.entries()) {
    expect(queue()).toMatchObject({ currentIndex: place, isPlaying: true, hasEnded: false });
    await hear();
    expect(phone()).toMatchObject({ source: url, playing: true });
    await end();
  }
  expect(queue()).toMatchObject({ currentIndex: 3, isPlaying: false, hasEnded: true });
  await settle(() => queue().next());
  expect(queue().currentIndex).toBe(3);

  await settle(() => queue().resume());
  expect(queue()).toMatchObject({ currentIndex: 3, isPlaying: true, hasEnded: false });
  expect(phone().currentTime).toBe(0);
});

test('of two jumps only the second is heard, and the late end of the first leads nowhere', async () => {
  const { queue } = await start();
  await hear();
  const first = phone();
  await settle(() => {
    queue().jumpTo(3);
    queue().jumpTo(1);
  });
  await settle(() => first.end());
  expect(queue()).toMatchObject({ currentIndex: 1, hasEnded: false });
  await hear();
  expect(phone()).toMatchObject({ source: 'yes', playing: true });
  await settle(() => queue().jumpTo(9));
  expect(queue()).toMatchObject({ currentIndex: 1, isPlaying: true });
});

test('a pause holds the place, and one while the line is loading keeps it silent', async () => {
  const { queue } = await start();
  await settle(() => queue().pause());
  await hear();
  expect([phone().playing, queue().isPlaying]).toEqual([false, false]);
  await settle(() => queue().resume());
  await hear();
  phone().currentTime = 2;
  await settle(() => queue().pause());
  await settle(() => queue().resume());
  expect(phone()).toMatchObject({ playing: true, currentTime: 2 });
});

test('a line that never comes waits for the play button, which asks for it anew', async () => {
  const { queue } = await start(1);
  await settle(() => jest.advanceTimersByTime(10_000));
  expect(queue()).toMatchObject({ currentIndex: 1, isPlaying: false });
  await settle(() => queue().resume());
  await hear();
  expect(queue()).toMatchObject({ currentIndex: 1, isPlaying: true });
});

test('another player of the app silences it, and leaving the screen does too', async () => {
  const { queue, other, unmount } = await start();
  await hear();
  const own = phone();
  await settle(() => other().playAudio('else'));
  expect([own.playing, queue().isPlaying]).toEqual([false, false]);
  await settle(() => queue().resume());
  expect(own.playing).toBe(true);
  unmount();
  expect(own).toMatchObject({ playing: false, released: true });
});

describe('a silence before a line', () => {
  const begin = async () => {
    const started = await start();
    const spoken = LINES.map((line, place) => ({ ...line, pause: place ? 700 : 0 }));
    await settle(() => started.queue().playQueue(spoken));
    await hear();
    await settle(() => phone().end());
    expect(started.queue()).toMatchObject({ currentIndex: 0, isPlaying: true });
    return started;
  };
  const pass = (time: number) => settle(() => jest.advanceTimersByTime(time));

  test('ends by itself', async () => {
    const { queue } = await begin();
    await pass(699);
    expect(queue().currentIndex).toBe(0);
    await pass(1);
    expect(queue()).toMatchObject({ currentIndex: 1, isPlaying: true });
  });

  test('lasts while it is paused, or another player is heard, and the next line follows', async () => {
    const { queue, other } = await begin();
    await settle(() => queue().pause());
    await pass(5000);
    expect(queue()).toMatchObject({ currentIndex: 0, isPlaying: false });
    await settle(() => queue().resume());
    await hear();
    await settle(() => phone().end());
    expect(queue()).toMatchObject({ currentIndex: 1, isPlaying: true });
    await settle(() => other().playAudio('else'));
    await pass(5000);
    expect(queue()).toMatchObject({ currentIndex: 1, isPlaying: false });
  });

  test('is skipped by whoever goes on', async () => {
    const { queue } = await begin();
    await settle(() => queue().next());
    await hear();
    await pass(5000);
    expect(queue()).toMatchObject({ currentIndex: 1, isPlaying: true });
  });
});
