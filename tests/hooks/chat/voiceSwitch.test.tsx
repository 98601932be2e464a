import { act, waitFor } from '@testing-library/react-native';

import { useCharacterVoice } from '@/hooks/characters/useCharacterVoice';
import { useSessionCharacter } from '@/hooks/characters/useSessionCharacter';
import { useAutoPlayAudio } from '@/hooks/chat/useAutoPlayAudio';
import { useChatCore } from '@/hooks/chat/useChatCore';
import { useChatVoiceToggle } from '@/hooks/chat/useChatVoiceToggle';
import { useVoiceOffSuggestion } from '@/hooks/chat/useVoiceOffSuggestion';
import { toastState } from '@/platform/toast';
import type { ChatMessage } from '@/rules/chat/messages';
import type { AccountScope } from '@/services/account/accountScope';
import { characterRepository } from '@/services/characters/characterRepository';
import { setPoints } from '@/state/slices/pointsSlice';
import { store } from '@/state/store';

import { signInAnew } from '../../helpers/account';
import { renderHookInApp } from '../../helpers/app';
import { put, stored, storedInTree } from '../../helpers/backEnd';

let mockSession = '';
jest.mock('expo-router', () => ({
  useLocalSearchParams: () => ({ id: mockSession }),
  useRouter: () => ({ replace() {} }),
}));

let account: AccountScope;
let sessions = 0;

beforeEach(async () => {
  mockSession = `session_${++sessions}_kim`;
  account = await signInAnew({ points: 100 });
  await characterRepository.create(account, mockSession, { speakerId: 'zundamon', isPublic: true });
});

async function open() {
  const { result } = await renderHookInApp(() => {
    const { character, voiceEngine, refreshSessionSettings } = useChatCore();
    return {
      character,
      ...useChatVoiceToggle({ character, voiceEngine, refreshSessionSettings, isEnabled: true }),
    };
  });
  await waitFor(() => expect(result.current.character).not.toBeNull());
  return result;
}

const settingOf = () => stored(`sessionCharacters/${mockSession}`).settings.enableVoiceSynthesis;
const personal = () => storedInTree(`users/${account.userId}/sessionVoiceSettings/${mockSession}`);

test("the switch changes the user's own character, and tells what a message costs now", async () => {
  const voice = await open();
  expect(voice.current.enableVoiceSynthesis).toBe(true);
  // The second of two quick taps does nothing.
  await act(async () =>
    expect(await Promise.all([voice.current.toggle(), voice.current.toggle()])).toEqual([true, false]),
  );
  expect([voice.current.enableVoiceSynthesis, settingOf(), personal()]).toEqual([false, false, null]);
  expect(toastState.current()?.text1).toBe('Voice turned off (6pt per message)');
  await act(async () => void (await voice.current.toggle()));
  expect([voice.current.enableVoiceSynthesis, settingOf()]).toEqual([true, true]);
  expect(toastState.current()?.text1).toBe('Voice turned on (14pt per message)');
});

test("somebody else's character stays as it is", async () => {
  await put(`sessionCharacters/${mockSession}`, { userId: 'somebody' });
  const voice = await open();
  await act(async () => void (await voice.current.toggle()));
  expect([voice.current.enableVoiceSynthesis, settingOf()]).toEqual([false, undefined]);
  expect(personal()).toEqual({ enableVoiceSynthesis: false, updatedAt: expect.any(Number) });
  expect((await open()).current.enableVoiceSynthesis).toBe(false);
});

test.each([
  ['one’s own character', undefined],
  ['somebody else’s', 'somebody'],
])('the page of %s and the open chat have one switch', async (_whose, userId) => {
  if (userId) await put(`sessionCharacters/${mockSession}`, { userId });
  const chat = await open();
  const { result: page } = await renderHookInApp(() => {
    const { data, refetch } = useSessionCharacter(mockSession);
    return useCharacterVoice({ character: data ?? null, refresh: refetch, tell: String });
  });
  await waitFor(() => expect(page.current.isKnown).toBe(true));
  await act(async () => void (await page.current.toggle()));
  await waitFor(() => expect(chat.current.enableVoiceSynthesis).toBe(false));
  await act(async () => void (await chat.current.toggle()));
  await waitFor(() => expect(page.current.isOn).toBe(true));
});

test('a low balance is told once, a refused message each time', async () => {
  const costs = { voiceEnabled: true, isTrial: false, textCost: 6, voiceCost: 8 };
  let chat = { ...costs, isBlocked: false, isSending: true };
  store.dispatch(setPoints(30));
  const { result, rerender } = await renderHookInApp(() => useVoiceOffSuggestion(chat));
  const change = async (changes: Partial<typeof chat>) => {
    chat = { ...chat, ...changes };
    await rerender(undefined);
  };
  expect(result.current.kind).toBeNull();
  await change({ isSending: false });
  expect(result.current.kind).toBe('low');
  await act(async () => result.current.dismiss());
  expect(result.current.kind).toBeNull();
  await change({ isBlocked: true });
  expect(result.current.kind).toBe('blocked');
});

describe('the newest reply', () => {
  const silent = {
    currentAudioUrl: null as string | null,
    isPlaying: false,
    isLoading: false,
    hasEnded: false,
    error: null,
  };
  const messageOf = (id: string, address?: string, more: Partial<ChatMessage> = {}): ChatMessage => ({
    id,
    role: id.startsWith('q') ? 'user' : 'assistant',
    content: id,
    timestamp: 1,
    status: 'completed',
    ...more,
    metadata: { audioStorageUrl: address, ...more.metadata },
  });

  /** A player that begins at once, and ends when a test says so. */
  async function listen(first: ChatMessage[], more: { isOn?: boolean; playing?: string } = {}) {
    const heard: string[] = [];
    let player = { ...silent, ...(more.playing && { currentAudioUrl: more.playing, isPlaying: true }) };
    let chat = { messages: first, awaitedVoices: [] as string[] };
    const playAudio = (address: string) => {
      heard.push(address);
      player = { ...silent, currentAudioUrl: address, isPlaying: true };
    };
    const { result, rerender } = await renderHookInApp(() =>
      useAutoPlayAudio({ ...chat, player: { ...player, playAudio }, isOn: more.isOn ?? true }),
    );
    return {
      heard,
      takeOver: () => result.current(),
      async change(changes: Partial<typeof chat>) {
        chat = { ...chat, ...changes };
        await rerender(undefined);
      },
      async end() {
        player = { ...player, isPlaying: false, hasEnded: true };
        await rerender(undefined);
      },
      /** Another player has begun, or a headset was put away. */
      async pause() {
        player = { ...player, isPlaying: false };
        await rerender(undefined);
      },
    };
  }

  test('is heard whole, one message after the other, in whatever order the voices come', async () => {
    const reply = [messageOf('q'), messageOf('a'), messageOf('b'), messageOf('c')];
    const chat = await listen(reply);
    await chat.change({ awaitedVoices: ['a', 'b', 'c'] });
    await chat.change({ messages: [reply[0]!, reply[1]!, messageOf('b', 'B'), reply[3]!] });
    expect(chat.heard).toEqual([]);
    await chat.change({ messages: [reply[0]!, messageOf('a', 'A'), messageOf('b', 'B'), reply[3]!] });
    expect(chat.heard).toEqual(['A']);
    await chat.end();
    expect(chat.heard).toEqual(['A', 'B']);
    await chat.end();
    // The last one has failed.
    await chat.change({ awaitedVoices: [] });
    expect(chat.heard).toEqual(['A', 'B']);
  });

  test('is heard once, and not after the user has taken over', async () => {
    const chat = await listen([messageOf('q'), messageOf('a', 'A'), messageOf('b', 'B')]);
    expect(chat.heard).toEqual(['A']);
    chat.takeOver();
    await chat.end();
    expect(chat.heard).toEqual(['A']);
    await chat.change({
      messages: [messageOf('q2', undefined, { timestamp: 2 }), messageOf('d', 'D', { timestamp: 3 })],
    });
    expect(chat.heard).toEqual(['A', 'D']);
  });

  test('is heard although the one before was paused in the middle', async () => {
    const reply = [messageOf('q'), messageOf('a', 'A'), messageOf('b', 'B')];
    const chat = await listen(reply);
    await chat.pause();
    expect(chat.heard).toEqual(['A']);
    const next = [messageOf('q2', undefined, { timestamp: 2 }), messageOf('c', 'C', { timestamp: 3 })];
    await chat.change({ messages: [...reply, ...next] });
    expect(chat.heard).toEqual(['A', 'C']);
  });

  test.each<[string, ChatMessage[], { isOn?: boolean; playing?: string }]>([
    ['over something else', [messageOf('a', 'A'), messageOf('b', 'B')], { playing: 'music' }],
    ['when the user wants silence', [messageOf('a', 'A')], { isOn: false }],
    [
      'when it came unasked',
      [messageOf('a', 'A'), messageOf('n', 'N', { metadata: { isNotification: true } })],
      {},
    ],
  ])('is not heard %s', async (_when, messages, more) => {
    const chat = await listen(messages, more);
    await chat.end();
    expect(chat.heard).toEqual([]);
  });
});
