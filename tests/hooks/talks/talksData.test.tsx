import { act, waitFor } from '@testing-library/react-native';

import { useTalksData } from '@/hooks/talks/useTalksData';
import * as database from '@/platform/firebase/database';
import * as firestore from '@/platform/firebase/firestore';
import type { TalksFilter } from '@/rules/talks/talks';
import { queryClient } from '@/state/queryClient';
import { setAgeVerified } from '@/state/slices/safeFilterSlice';
import { store } from '@/state/store';

import { signInAnew } from '../../helpers/account';
import { renderHookInApp } from '../../helpers/app';
import { put, putInTree, removeAll } from '../../helpers/backEnd';

let userId: string;
beforeEach(async () => {
  ({ userId } = await signInAnew());
  await removeAll('sessionCharacters');
});
afterEach(() => {
  jest.restoreAllMocks();
  queryClient.clear();
});

const addCharacter = (id: string, settings: object = {}, more: object = {}) =>
  put(`sessionCharacters/${id}`, {
    sessionId: id,
    userId,
    isPublic: false,
    createdAt: 1,
    updatedAt: 1,
    settings: { speakerName: id, ageGroup: 'adult', ...settings },
    ...more,
  });
const addChat = (id: string, lastUpdated: number, lastMessage = `Last of ${id}`) =>
  putInTree(`users/${userId}/chatSessionMeta/${id}`, { lastUpdated, lastMessage });

const show = (filter?: TalksFilter) => {
  const { result } = renderHookInApp(() => useTalksData(filter));
  const names = () => result.current.data?.map(({ label }) => label);
  return { result, names };
};

test('every chat with somebody who is still there, the latest first, and at once as it changes', async () => {
  await addCharacter('mine');
  await addCharacter('theirs', {}, { userId: 'bob', isPublic: true });
  await addCharacter('private', {}, { userId: 'bob' });
  await addCharacter('withdrawn', {}, { userId: 'bob', isPublic: true, isDeleted: true });
  // Its creator may have stored anything.
  await addCharacter('broken', { speakerName: {}, tags: 'sea' }, { userId: 'bob', isPublic: true });
  await addCharacter('never talked with');
  for (const [index, id] of ['private', 'mine', 'withdrawn', 'broken', 'theirs', 'gone'].entries()) {
    await addChat(id, 1000 + index);
  }
  // Opened, and never talked with; one's own character stays when its talk has gone.
  await addCharacter('silent', {}, { userId: 'bob', isPublic: true });
  await addChat('silent', 3000, '');
  await addCharacter('emptied');
  await addChat('emptied', 1, '');
  const { names, result } = show();
  await waitFor(() => expect(names()).toEqual(['theirs', 'mine', 'emptied']));
  expect(result.current.data![0]).toMatchObject({
    isPublicCharacter: true,
    lastChatMessage: 'Last of theirs',
  });

  await act(async () => void (await addChat('mine', 9000, 'Hello again')));
  await waitFor(() => expect(names()).toEqual(['mine', 'theirs', 'emptied']));
  expect(result.current.data![0]!.lastChatMessage).toBe('Hello again');

  const community = show('community');
  await waitFor(() => expect(community.names()).toEqual(['theirs']));
  const own = show('mine');
  await waitFor(() => expect(own.names()).toEqual(['mine', 'emptied']));
});

test('the list reads on past the newest fifty', async () => {
  for (let index = 0; index < 60; index++) {
    // Every other one is somebody else's.
    const whose = index % 2 ? {} : { userId: 'bob', isPublic: true };
    await addCharacter(`c${index}`, {}, whose);
    await addChat(`c${index}`, 1000 + index);
  }
  const { names, result } = show();
  await waitFor(() => expect(names()).toHaveLength(50));
  expect(result.current.hasNextPage).toBe(true);
  act(() => void result.current.fetchNextPage());
  expect(names()).toHaveLength(50);
  await waitFor(() => expect(names()).toHaveLength(60));
  expect(names()!.at(-1)).toBe('c0');
  expect(result.current.hasNextPage).toBe(false);
});

test("adult content shows no more than a name until the user's own choice opens it", async () => {
  const avatarImage = 'https://pictures.example/1.webp';
  await addCharacter('friend', { avatarImage, tags: ['chess'] });
  await addCharacter('lover', { avatarImage, tags: ['Sexy'], customPersonality: 'Daring' });
  await addChat('friend', 2);
  await addChat('lover', 1);
  const { result } = show();
  await waitFor(() => expect(result.current.data).toHaveLength(2));
  const [friend, lover] = result.current.data!;
  expect(friend).toMatchObject({ avatarUrl: avatarImage, lastChatMessage: 'Last of friend' });
  expect(lover).toMatchObject({ label: 'lover', description: '' });
  expect([lover!.avatarUrl, lover!.avatarThumbnailUrl, lover!.lastChatMessage]).toEqual([
    undefined,
    undefined,
    undefined,
  ]);
  // A word on one's age alone opens nothing.
  act(() => void store.dispatch(setAgeVerified(true)));
  expect(result.current.data![1]!.lastChatMessage).toBeUndefined();
});

test('what can not be read costs itself alone; without the chats the list says so until it is read again', async () => {
  await addCharacter('mine', { speakerId: 'somebody' });
  await addChat('mine', 1);
  jest.spyOn(database, 'get').mockRejectedValue(new Error('offline'));
  jest.spyOn(database, 'onValue').mockImplementationOnce((_chats, _next, fail) => {
    (fail as (error: Error) => void)(new Error('offline'));
    return () => {};
  });
  const { names, result } = show();
  await waitFor(() => expect(result.current.error).toBeTruthy());
  expect(names()).toBeUndefined();
  await act(async () => void result.current.refetch());
  await waitFor(() => expect(names()).toEqual(['mine']));
  expect(result.current.error).toBeNull();
});

test('the characters of others that can not be read come at the next try', async () => {
  await addCharacter('mine');
  await addCharacter('theirs', {}, { userId: 'bob', isPublic: true });
  await addChat('mine', 1);
  await addChat('theirs', 2);
  const offline = jest.spyOn(firestore, 'getDocsFromServer').mockRejectedValue(new Error('offline'));
  const { names, result } = show();
  await waitFor(() => expect(result.current.isFetchNextPageError).toBe(true));
  expect(names()).toEqual(['mine']);
  offline.mockRestore();
  await act(async () => void result.current.fetchNextPage());
  await waitFor(() => expect(names()).toEqual(['theirs', 'mine']));
});
