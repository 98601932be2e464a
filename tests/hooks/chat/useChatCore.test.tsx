import { act, waitFor } from '@testing-library/react-native';
import { useLocalSearchParams } from 'expo-router';

import { useChatContent } from '@/hooks/chat/useChatContent';
import { useChatCore } from '@/hooks/chat/useChatCore';
import type { SessionCharacter } from '@/rules/characters/sessionCharacter';
import type { AccountScope } from '@/services/account/accountScope';
import { characterRepository } from '@/services/characters/characterRepository';
import { queryClient } from '@/state/queryClient';

import { signInAnew } from '../../helpers/account';
import { renderHookInApp } from '../../helpers/app';
import { put, putInTree } from '../../helpers/backEnd';

const mockReplace = jest.fn();
jest.mock('expo-router', () => ({
  useLocalSearchParams: jest.fn(),
  useRouter: () => ({ replace: mockReplace }),
}));

const id = 'session_1_ann';
let account: AccountScope;

beforeEach(async () => {
  queryClient.clear();
  mockReplace.mockClear();
  account = await signInAnew();
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

async function open(params: Record<string, string>) {
  jest.mocked(useLocalSearchParams).mockReturnValue(params);
  const { result } = await renderHookInApp(() => useChatCore());
  return result;
}

test('an address that names a speaker leads to the chat with them', async () => {
  const result = await open({ id: 'zundamon', speakerStyleId: '3' });
  await waitFor(() => expect(mockReplace).toHaveBeenCalledTimes(1));
  const [{ pathname, params }] = mockReplace.mock.calls[0];
  expect([pathname, params.speakerStyleId]).toEqual(['/chat/[id]', '3']);
  expect(result.current).toMatchObject({ status: 'loading', urlSpeakerStyleId: 3, canSend: false });
  const chat = await open(params);
  await waitFor(() => expect(chat.current.status).toBe('ready'));
  expect(chat.current).toMatchObject({ sessionId: params.id, canSend: true });
  expect(chat.current.mergedSettings.speakerId).toBe('zundamon');
});

test('a speaker whose chat cannot be opened is told', async () => {
  jest.spyOn(characterRepository, 'findSpeakerDefault').mockRejectedValue(new Error('offline'));
  const result = await open({ id: 'zundamon' });
  await waitFor(() => expect(result.current.status).toBe('error'));
  expect(result.current.error).toBe('Failed to load session');
});

test('a speaker whose chat takes its time is met all the same', async () => {
  let find: (character: SessionCharacter) => void = () => {};
  const finding = new Promise<SessionCharacter>((resolve) => (find = resolve));
  jest.spyOn(characterRepository, 'findSpeakerDefault').mockReturnValue(finding);
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate', 'clearImmediate'] });
  const result = await open({ id: 'zundamon' });
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(result.current.status).toBe('error');
  jest.useRealTimers();
  await act(async () => find({ sessionId: id, settings: {} } as SessionCharacter));
  await waitFor(() => expect(mockReplace.mock.calls[0]?.[0].params.id).toBe(id));
});

test('a chat without its character can be read, and nobody else answers in it', async () => {
  await characterRepository.create(account, id, { speakerName: 'Ann' });
  const result = await open({ id: 'other', sessionId: id });
  await waitFor(() => expect(result.current.canSend).toBe(true));
  await put(`sessionCharacters/${id}`, { isDeleted: true });
  await act(() => result.current.refreshSessionSettings());
  await waitFor(() => expect(result.current.canSend).toBe(false));
  expect(result.current).toMatchObject({ status: 'ready', sessionId: id, isGone: true });
  expect(result.current.mergedSettings.speakerName).toBe('');
});

test('a character that cannot be read is not said to be gone, and is there at the next try', async () => {
  await characterRepository.create(account, 'session_2_ann', { speakerName: 'Ann' });
  queryClient.setDefaultOptions({ queries: { retry: false } });
  const reading = jest.spyOn(characterRepository, 'read').mockRejectedValue(new Error('broken off'));
  const result = await open({ id: 'session_2_ann' });
  await waitFor(() => expect(result.current.status).toBe('ready'));
  expect(result.current).toMatchObject({ canSend: false, isGone: false, absence: 'Failed to fetch data' });
  reading.mockRestore();
  await act(() => result.current.refreshSessionSettings());
  await waitFor(() => expect(result.current.canSend).toBe(true));
});

test('the messages of a chat are those of the account that looks', async () => {
  await putInTree(`users/${account.userId}/chatSessions/${id}/interactions/a`, {
    prompt: 'hi',
    response: '',
    timestamp: 1,
  });
  const { result } = await renderHookInApp(() => useChatContent(id));
  const messages = () => result.current.content!.conversation.snapshot().messages;
  await waitFor(() => expect(result.current.isHistoryLoaded).toBe(true));
  expect(messages()).toHaveLength(1);
  await act(async () => void (await signInAnew()));
  await waitFor(() => expect(result.current.isHistoryLoaded).toBe(true));
  expect(messages()).toEqual([]);
});
