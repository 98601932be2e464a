import { act, waitFor } from '@testing-library/react-native';

import { look } from '@/backend/engine/server';
import { fetchBlockedUsers } from '@/domain/home/blockedUsers';
import { useBlockActions } from '@/hooks/home/useBlockActions';
import { useFeedItemActions } from '@/hooks/home/useFeedItemActions';
import { useFeedChat } from '@/hooks/home/useHomeNavigation';
import { dialogQueue } from '@/platform/dialog';
import * as firestore from '@/platform/firebase/firestore';
import { toastState } from '@/platform/toast';
import type { HomeChatItem } from '@/rules/home/homeChatItem';
import { reportInappropriateImage, reportInappropriateMessage } from '@/services/home/reports';
import { store } from '@/state/store';

import { signInAnew } from '../../helpers/account';
import { renderHookInApp } from '../../helpers/app';
import { put, stored } from '../../helpers/backEnd';

const mockPush = jest.fn();
jest.mock('expo-router', () => ({ useRouter: () => ({ push: mockPush }) }));

let account: Awaited<ReturnType<typeof signInAnew>>;
beforeEach(async () => {
  account = await signInAnew();
  mockPush.mockClear();
});
afterEach(() => jest.restoreAllMocks());

const item = (more: Partial<HomeChatItem> = {}): HomeChatItem => ({
  id: 'session_1',
  label: 'Mia',
  description: 'A baker',
  engine: 'veltris',
  creatorUserId: 'bob',
  originalCreatorNickname: 'Bob',
  ...more,
});
const reportsIn = (list: string) => look(({ documents }) => documents.list(list).map(({ data }) => data));
const block = () => store.getState().block;

/** Has the user answer the question that comes up. */
async function answer(button: 'cancel' | 'destructive' | 'default') {
  await waitFor(() => expect(dialogQueue.current()).toBeDefined());
  const question = dialogQueue.current()!;
  const chosen = question.buttons.find(({ style }) => style === button)!;
  await act(async () => dialogQueue.settle(question, chosen));
  return question;
}

describe('blocking', () => {
  const blocked = () => block().blockedUserIds;

  test('a maker is blocked once the user agrees, and shown again', async () => {
    const leave = jest.fn();
    const { result } = await renderHookInApp(() => ({ ...useBlockActions(), ...useFeedItemActions(leave) }));
    void result.current.handleBlockCreator(item());
    expect((await answer('cancel')).message).toContain('Bob');
    expect(blocked()).toEqual([]);
    expect(leave).not.toHaveBeenCalled();

    void result.current.handleBlockCreator(item());
    await answer('destructive');
    await waitFor(() => expect(blocked()).toEqual(['bob']));
    await waitFor(() => expect(leave).toHaveBeenCalledTimes(1));
    const record = { blockedUserId: 'bob', blockedNickname: 'Bob', blockedAt: expect.anything() };
    expect(stored(`users/${account.userId}/blockedUsers/bob`)).toEqual(record);

    void result.current.handleUnblockUser('bob', 'Bob');
    await answer('default');
    await waitFor(() => expect(blocked()).toEqual([]));
    expect(stored(`users/${account.userId}/blockedUsers/bob`)).toBeUndefined();
  });

  test('nobody blocks themselves', async () => {
    const { result } = await renderHookInApp(useFeedItemActions);
    await result.current.handleBlockCreator(item({ creatorUserId: account.userId }));
    expect(dialogQueue.current()).toBeUndefined();
  });

  test('a list that is read at the same time knows of it, and a failure changes nothing', async () => {
    await put(`users/${account.userId}/blockedUsers/eve`, { blockedAt: 5 });
    const { result } = await renderHookInApp(useFeedItemActions);
    void result.current.handleBlockCreator(item());
    await waitFor(() => expect(dialogQueue.current()).toBeDefined());
    const reading = store.dispatch(fetchBlockedUsers());
    await answer('destructive');
    await reading;
    await waitFor(() => expect(blocked().toSorted()).toEqual(['bob', 'eve']));

    jest.spyOn(firestore, 'setDoc').mockRejectedValueOnce(new Error('offline'));
    void result.current.handleBlockCreator(item({ creatorUserId: 'kim' }));
    await answer('destructive');
    await waitFor(() => expect(toastState.current()?.type).toBe('error'));
    expect(blocked()).toHaveLength(2);
    expect(block().isLoading).toBe(false);
  });

  test('without a connection those who are known to be blocked stay so', async () => {
    await put(`users/${account.userId}/blockedUsers/eve`, { blockedAt: 5 });
    await store.dispatch(fetchBlockedUsers());
    jest.spyOn(firestore, 'getDocsFromServer').mockRejectedValueOnce(new Error('offline'));
    jest.spyOn(firestore, 'getDocs').mockResolvedValueOnce({ docs: [] } as never);
    await store.dispatch(fetchBlockedUsers());
    expect(blocked()).toEqual(['eve']);
  });
});

const review = {
  reportedAt: expect.anything(),
  reason: 'inappropriate_content',
  status: 'pending',
  reviewed: false,
};

test.each([
  [
    'a public character',
    item({ isPublicCharacter: true, description: '' }),
    'publicCharacterReports',
    { publicCharacterId: 'session_1', characterName: 'Mia', description: '', creatorUserId: 'bob', tags: [] },
  ],
  [
    'one of the user’s own',
    item({ baseSpeakerId: 'zundamon' }),
    'sessionCharacterReports',
    { sessionId: 'session_1', characterName: 'Mia', customPersonality: 'A baker', speakerId: 'zundamon' },
  ],
])('%s can be reported', async (_who, reported, list, expected) => {
  const { result } = await renderHookInApp(useFeedItemActions);
  void result.current.handleReport(reported);
  await answer('destructive');
  await waitFor(() => expect(toastState.current()?.type).toBe('success'));
  expect(reportsIn(list)).toEqual([{ ...expected, ...review, reporterId: account.userId }]);
});

test('messages and pictures can be reported, with what is known of them', async () => {
  const { userId } = account;
  const message = { messageId: 'm1', messageTimestamp: '5', content: 'Hm' };
  await reportInappropriateMessage(account, message);
  const { reason: _, ...pending } = review;
  const nobody = { speakerId: null, speakerStyleId: null };
  expect(reportsIn('reports')).toEqual([{ ...message, ...nobody, ...pending, userId }]);
  const image = { imageUrl: 'a.png', prompt: 'a sea', imageTimestamp: '5' };
  await reportInappropriateImage(account, { ...image, reason: '' });
  expect(reportsIn('imageReports')).toEqual([{ ...image, ...review, userId }]);
});

test('a card opens the chat of its character, and for a speaker the one chat with them', async () => {
  const { result } = await renderHookInApp(useFeedChat);
  const opened = () => mockPush.mock.calls.map(([{ params }]) => params.id);
  await act(() => result.current.openChat(item()));
  const speaker = { id: 'zundamon', styleToUse: 3 };
  await act(async () => {
    // The second of two quick taps does nothing.
    await Promise.all([result.current.openChat(speaker), result.current.openChat(speaker)]);
  });
  await act(() => result.current.openChat(speaker));
  expect(opened()).toEqual(['session_1', expect.stringMatching(/^session_/), opened()[1]]);
  expect(stored(`sessionCharacters/${opened()[1]}`).settings).toMatchObject({ speakerId: 'zundamon' });
});
