import { act } from '@testing-library/react-native';

import { useChatBgm } from '@/hooks/chat/useChatBgm';
import * as audio from '@/platform/audio';
import { setChatBgmEnabled, setChatBgmSelection } from '@/state/slices/settingsSlice';
import { store } from '@/state/store';

import { PhonePlayer } from '../../components/soundPlayers';
import { renderHookInApp } from '../../helpers/app';

jest.mock('expo-audio', () => ({
  createAudioPlayer: (source: unknown) => new (require('../../components/soundPlayers').PhonePlayer)(source),
  setAudioModeAsync: async () => {},
  setIsAudioActiveAsync: async () => {},
}));

const NOON = new Date(2027, 0, 5, 12).getTime();

let chat: Parameters<typeof useChatBgm>[0];

beforeEach(() => {
  jest.useFakeTimers({ now: NOON });
  PhonePlayer.all = [];
  store.dispatch(setChatBgmEnabled(false));
  store.dispatch(setChatBgmSelection('auto'));
  chat = {
    scene: { conversationMode: 'real-conversation', isExpressionActive: false },
    isScreenFocused: true,
    isVoicePlaying: false,
    isListening: false,
  };
});
afterEach(() => jest.useRealTimers());

const pass = (ms: number) => act(async () => void (await jest.advanceTimersByTimeAsync(ms)));

async function open() {
  const { result, rerender, unmount } = await renderHookInApp(() => useChatBgm(chat));
  return {
    music: () => result.current,
    unmount,
    async change(changes: Partial<typeof chat>, ms = 700) {
      chat = { ...chat, ...changes };
      await rerender(undefined);
      await pass(ms);
    },
  };
}

const heard = () =>
  PhonePlayer.all.filter(({ playing }) => playing).map(({ volume }) => Math.round(volume * 1000) / 1000);

test('music plays once it is wanted, makes room for a voice, and is silent while the user speaks', async () => {
  const { music, change, unmount } = await open();
  await pass(1000);
  expect(PhonePlayer.all).toHaveLength(0);
  await act(async () => music().setEnabled(true));
  await pass(400);
  expect(heard()).toEqual([0.3]);
  await change({ isVoicePlaying: true });
  expect(heard()).toEqual([0.09]);
  // The next message of the reply follows in a moment.
  await change({ isVoicePlaying: false });
  expect(heard()).toEqual([0.09]);
  await pass(200);
  await pass(400);
  expect(heard()).toEqual([0.3]);
  await change({ isListening: true });
  expect(heard()).toEqual([]);
  await change({ isListening: false });
  expect(heard()).toEqual([0.3]);

  // A quick return must not be silenced by the end of the last fade.
  await change({ isScreenFocused: false }, 580);
  await change({ isScreenFocused: true });
  expect(heard()).toEqual([0.3]);
  expect(PhonePlayer.all).toHaveLength(1);
  await unmount();
  expect(PhonePlayer.all.every(({ released }) => released)).toBe(true);
});

test('where the device alone sets how loud it is, music is silent while somebody speaks', async () => {
  const fixed = jest.spyOn(audio, 'canSetVolume').mockReturnValue(false);
  const { music, change } = await open();
  await act(async () => music().setEnabled(true));
  await pass(400);
  expect(heard()).toEqual([0.3]);
  // A fade would not be heard, and the music over the first words.
  await change({ isVoicePlaying: true }, 50);
  expect(heard()).toEqual([]);
  await change({ isVoicePlaying: false }, 900);
  await pass(1300);
  expect(heard()).toEqual([0.3]);
  fixed.mockRestore();
});

test('a changing scene takes the music along every 20 seconds at most, the user at once', async () => {
  const { music, change } = await open();
  await act(async () => music().setEnabled(true));
  const expression = (isExpressionActive: boolean) => ({ scene: { ...chat.scene, isExpressionActive } });
  await change(expression(true), 100);
  expect(music().currentTrackId).toBe('sweet_moment');
  await change(expression(false), 15_000);
  expect(music()).toMatchObject({ currentTrackId: 'sweet_moment', autoTrackId: 'cafe_afternoon' });
  await pass(6000);
  expect(music().currentTrackId).toBe('cafe_afternoon');
  await pass(2000);
  await act(async () => music().setSelection('rainy_window'));
  await pass(700);
  expect(music().currentTrackId).toBe('rainy_window');
  // One goes while the other comes.
  expect(heard()).toHaveLength(2);
  await pass(1600);
  expect(heard()).toEqual([0.3]);
});
