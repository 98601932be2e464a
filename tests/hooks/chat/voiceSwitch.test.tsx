import { act, waitFor } from '@testing-library/react-native';

import { useAutoPlayAudio } from '@/hooks/chat/useAutoPlayAudio';
import { useChatCore } from '@/hooks/chat/useChatCore';
import { useChatVoiceToggle } from '@/hooks/chat/useChatVoiceToggle';
import { useVoiceOffSuggestion } from '@/hooks/chat/useVoiceOffSuggestion';
import { toastState } from '@/platform/toast';
import type { ChatMessage } from '@/rules/chat/messages';
import type { AccountScope } from '@/services/account/accountScope';
import { characterRepository } from '@/services/characters/characterRepository';

import { signInAnew } from '../../helpers/account';
import { renderHookInApp } from '../../helpers/app';
import { put, stored, storedInTree } from '../../helpers/backEnd';

let mockSession = '';
jest.mock('expo-router', () => ({
  useLocalSearchParams: () => ({ id: mockSession }),
  useRouter: () => ({ replace() {} }),
}));

const speakers = { getSpeakerById: async () => null };
let account: AccountScope;
let sessions = 0;

beforeEach(async () => {
  mockSession = `session_${++sessions}_kim`;
  account = await signInAnew({ points: 100 });
  await characterRepository.create(account, mockSession, { speakerId: 'zundamon', isPublic: true });
});

async function open() {
  const { result } = await renderHookInApp(() => {
    const { character, voiceEngine, refreshSessionSettings } = useChatCore(speakers);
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

test('a low balance is told once, a refused message each time', async () => {
  const costs = { voiceEnabled: true, isTrial: false, textCost: 6, voiceCost: 8 };
  let chat = { ...costs, points: 30, isSending: true };
  const { result, rerender } = await renderHookInApp(() => useVoiceOffSuggestion(chat));
  const change = async (changes: Partial<typeof chat>) => {
    chat = { ...chat, ...changes };
    await rerender(undefined);
  };
  expect(result.current.kind).toBeNull();
  await change({ isSending: false });
  expect(result.current.kind).toBe('low');
  expect(result.current.showIfBlocked()).toBe(false);
  await act(async () => result.current.dismiss());
  await change({ points: 10 });
  expect(result.current.kind).toBeNull();
  await act(async () => expect(result.current.showIfBlocked()).toBe(true));
  expect(result.current.kind).toBe('blocked');
});

test('the newest voice plays once, and never over another', async () => {
  const playAudio = jest.fn();
  let player = { playAudio, isPlaying: false, currentAudioUrl: null as string | null };
  let reply: ChatMessage | undefined;
  const { rerender } = await renderHookInApp(() => useAutoPlayAudio({ reply, player }));
  const arrive = async (audioStorageUrl?: string, changes: Partial<ChatMessage> = {}) => {
    const metadata = { audioStorageUrl, ...changes.metadata };
    reply = {
      id: 'a',
      role: 'assistant',
      content: '',
      timestamp: 1,
      status: 'completed',
      ...changes,
      metadata,
    };
    await rerender(undefined);
  };
  await arrive();
  await arrive('first');
  await arrive('first');
  player = { ...player, isPlaying: true };
  await arrive('over another');
  player = { ...player, isPlaying: false };
  await arrive('over another');
  await arrive('news', { metadata: { isNotification: true } });
  await arrive('last');
  expect(playAudio.mock.calls).toEqual([['first'], ['last']]);
});
