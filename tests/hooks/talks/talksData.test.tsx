import { act, waitFor } from '@testing-library/react-native';

import { FunctionError } from '@/backend/functions/types';
import { getSendMessageUseCase } from '@/domain/chat/sendMessage';
import { useTalksData } from '@/hooks/talks/useTalksData';
import * as database from '@/platform/firebase/database';
import * as firestore from '@/platform/firebase/firestore';
import { isInsufficientPoints } from '@/rules/points/insufficientPoints';
import type { TalksFilter } from '@/rules/talks/talks';
import { currentAccount } from '@/services/account/accountScope';
import { characterRepository } from '@/services/characters/characterRepository';
import { queryClient } from '@/state/queryClient';
import { setAgeVerified } from '@/state/slices/safeFilterSlice';
import { store } from '@/state/store';

import { givePoints, signInAnew } from '../../helpers/account';
import { renderHookInApp } from '../../helpers/app';
import { onTheWayTo, put, putInTree, removeAll } from '../../helpers/backEnd';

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

test('what is said counts at once and in its place, while its reply is awaited and when that has failed', async () => {
  await addCharacter('session_old', { speakerId: 'zundamon' });
  await addCharacter('session_new', { speakerId: 'zundamon' }, { userId: 'bob', isPublic: true });
  await addCharacter('session_last', { speakerId: 'zundamon' });
  await addChat('session_old', 1000, 'See you');
  await addChat('session_last', 2000);
  const account = currentAccount()!;
  const { result } = show();
  const lines = () => result.current.data?.map((item) => `${item.label}: ${item.lastChatMessage}`);
  const before = ['session_last: Last of session_last', 'session_old: See you'];
  await waitFor(() => expect(lines()).toEqual(before));

  await givePoints(50);
  let onTheWay: [goOn: () => void, fail: (error: Error) => void] | undefined;
  onTheWayTo('onCallChatSendComplete', () => new Promise<void>((...ends) => (onTheWay = ends)));
  async function say(sessionId: string, text: string) {
    const character = (await characterRepository.read(account, sessionId))!;
    const place = { character, isTrial: false, enableVoiceSynthesis: false };
    const isAnswered = getSendMessageUseCase().execute(account, { text }, place);
    await waitFor(() => expect([lines()![0], !!onTheWay]).toEqual([`${sessionId}: ${text}`, true]));
    const [goOn, fail] = onTheWay!;
    onTheWay = undefined;
    return { isAnswered, goOn, fail };
  }
  const refused = await say('session_last', 'Hello?');
  await act(async () => {
    refused.fail(new FunctionError('failed-precondition', 'refused'));
    expect(await refused.isAnswered.catch(isInsufficientPoints)).toBe(true);
  });
  // It was never said.
  await waitFor(() => expect(lines()).toEqual(before));

  const failed = await say('session_old', 'Still there?');
  await act(async () => {
    failed.fail(new FunctionError('unavailable', 'offline'));
    expect(await failed.isAnswered).toBe(false);
  });
  const answered = await say('session_new', 'Nice to meet you');
  expect(lines()).toEqual(['session_new: Nice to meet you', 'session_old: Still there?', before[0]]);
  await act(async () => {
    answered.goOn();
    expect(await answered.isAnswered).toBe(true);
  });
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
