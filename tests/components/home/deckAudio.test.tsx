import { act, renderHook } from '@testing-library/react-native';

import { useFeedAudioPreview } from '@/hooks/home/useFeedAudioPreview';
import { useAudioPlayer } from '@/hooks/ui/useAudioPlayer';

import { App } from '../../helpers/app';
import { PhonePlayer } from '../soundPlayers';

jest.mock('expo-audio', () => ({
  createAudioPlayer: (source: unknown) => new (require('../soundPlayers').PhonePlayer)(source),
  setAudioModeAsync: jest.fn(async () => {}),
  setIsAudioActiveAsync: async () => {},
}));

const settle = (action: () => unknown) => act(async () => void action());
const phone = () => PhonePlayer.all[0]!;

beforeEach(() => {
  PhonePlayer.all = [];
});

interface Card {
  openingDialogueAudioUrl?: string;
  isActive?: boolean;
}

async function start(first: Card) {
  const hook = renderHook(
    (card: Card) => ({
      preview: useFeedAudioPreview({ isActive: true, ...card }),
      other: useAudioPlayer(),
    }),
    { wrapper: App, initialProps: first },
  );
  await settle(() => {});
  return {
    preview: () => hook.result.current.preview,
    other: () => hook.result.current.other,
    show: (card: Card) => settle(() => hook.rerender(card)),
    leave: () => settle(hook.unmount),
  };
}

test('an opening line speaks by itself, once; each tap after that stops it or begins anew', async () => {
  const { preview } = await start({ openingDialogueAudioUrl: 'a' });
  expect(preview()).toMatchObject({ previewAudioUrl: 'a', isPlaying: false, duration: 0 });
  const play = jest.spyOn(phone(), 'play');
  await settle(() => phone().load());
  expect(preview()).toMatchObject({ isPlaying: true, duration: 3 });
  expect(play).toHaveBeenCalledTimes(1);

  phone().currentTime = 1.5;
  expect(preview().progress.get()).toBe(0.5);
  await settle(() => preview().toggle());
  expect(preview().isPlaying).toBe(false);
  await settle(() => preview().toggle());
  expect(preview().isPlaying).toBe(true);
  expect(phone().currentTime).toBe(0);

  await settle(() => phone().end());
  expect(preview().isPlaying).toBe(false);
  await settle(() => preview().toggle());
  expect(phone()).toMatchObject({ playing: true, currentTime: 0 });
});

test('the voice of a card that was passed is never heard', async () => {
  const { preview, show } = await start({ openingDialogueAudioUrl: 'a' });
  let sought = () => {};
  jest.spyOn(phone(), 'seekTo').mockReturnValueOnce(new Promise((resolve) => (sought = resolve)));
  await settle(() => phone().load());
  await show({ openingDialogueAudioUrl: 'b' });
  await settle(() => sought());
  expect(phone()).toMatchObject({ source: 'b', playing: false });
  await settle(() => phone().load());
  expect(phone()).toMatchObject({ source: 'b', playing: true });

  await show({ openingDialogueAudioUrl: 'b', isActive: false });
  expect(phone().playing).toBe(false);
  await settle(() => preview().toggle());
  expect(phone().playing).toBe(false);
});

test('a refused sound leaves the button as it was, and the next tap plays', async () => {
  const { preview } = await start({ openingDialogueAudioUrl: 'a' });
  jest.spyOn(phone(), 'play').mockImplementationOnce(() => {
    throw Object.assign(new Error('touch first'), { name: 'NotAllowedError' });
  });
  await settle(() => phone().load());
  expect(preview().isPlaying).toBe(false);
  await settle(() => preview().toggle());
  expect(preview().isPlaying).toBe(true);
});

test('it gives way to other sounds, silences them when it begins, and is gone with the deck', async () => {
  const { preview, other, leave } = await start({ openingDialogueAudioUrl: 'a' });
  await settle(() => phone().load());
  await settle(() => other().playAudio('message'));
  await settle(() => PhonePlayer.all[1]!.load());
  expect([preview().isPlaying, other().isPlaying]).toEqual([false, true]);
  await settle(() => preview().toggle());
  expect([preview().isPlaying, other().isPlaying]).toEqual([true, false]);
  await leave();
  expect(phone()).toMatchObject({ playing: false, released: true });
});
