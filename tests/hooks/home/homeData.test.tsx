import { onlineManager } from '@tanstack/react-query';
import { act, waitFor } from '@testing-library/react-native';

import { useAccount } from '@/hooks/account/useAccount';
import { useHomeChatItemsLite } from '@/hooks/home/useHomeChatItemsLite';
import { useHomeData } from '@/hooks/home/useHomeData';
import { useImmersiveFeed } from '@/hooks/home/useImmersiveFeed';
import * as firestore from '@/platform/firebase/firestore';
import { emptyArray } from '@/rules/shared/lists';
import { publicCharacterReader } from '@/services/characters/publicCharacterReader';
import { queryClient, refreshQueries } from '@/state/queryClient';
import { noteShownCard } from '@/state/slices/deckSlice';
import { store } from '@/state/store';

import { signInAnew } from '../../helpers/account';
import { renderHookInApp } from '../../helpers/app';
import { put, putInTree, removeAll, settle } from '../../helpers/backEnd';
import { show } from '../../services/home/characters';

const MINUTE = 60_000;
let userId: string;
let isFocused: boolean;

/** As the tab puts them together. */
function useHome() {
  const data = useHomeData(isFocused);
  const items = useHomeChatItemsLite(data);
  const deck = useImmersiveFeed({
    items: data.isFeedReady ? items : emptyArray(),
    speakerStats: data.speakerStats,
    recommendation: data.recommendation,
    currentUserId: useAccount()?.userId,
    scopeKey: data.feedScopeKey,
    today: 20270101,
    isSourceLoading: !data.isFeedReady && !data.publicFeedError,
    hasMorePublic: data.hasNextPublicPage,
    loadMorePublic: data.fetchNextPublicPage,
    isLoadingMorePublic: data.isFetchingNextPublicPage,
  });
  return { data, items, deck, cards: deck.feedItems.map(({ id }) => id) };
}

const session = (index: number) => `session_${String(index).padStart(3, '0')}`;
/** Those of today keep their order. */
const TODAY = Date.now();
/** The higher the number, the newer. */
const people = (count: number, from = 0) =>
  Array.from({ length: count }, (_, index) => ({
    id: session(from + index),
    fields: { createdAt: TODAY + from + index },
  }));
const newestFirst = (count: number, from = 0) =>
  people(count, from)
    .map(({ id }) => id)
    .toReversed();
const talkWith = (id: string) =>
  putInTree(`users/${userId}/chatSessionMeta/${id}`, { lastMessage: 'Hi', lastUpdated: Date.now() });

beforeEach(async () => {
  isFocused = true;
  queryClient.clear();
  queryClient.setDefaultOptions({ queries: { ...queryClient.getDefaultOptions().queries, retry: false } });
  publicCharacterReader.invalidateRankedCaches();
  ({ userId } = await signInAnew());
  await removeAll('sessionCharacters');
  await removeAll('publicSessionCharacters');
  await removeAll('homeCandidateFeeds');
  await settle();
});
afterEach(() => jest.restoreAllMocks());

async function open() {
  const home = await renderHookInApp(useHome);
  const untilReady = () => waitFor(() => expect(home.result.current.data.isFeedReady).toBe(true));
  return { ...home, now: () => home.result.current, untilReady };
}

test('the deck keeps its order, and whom one has just talked with, until it is refreshed', async () => {
  const [friend, alike] = [session(33), session(2)];
  await show(
    ...people(35).map((one) =>
      [friend, alike].includes(one.id) ? { ...one, settings: { tags: ['sea'] } } : one,
    ),
  );
  const { now, rerender, untilReady } = await open();
  await untilReady();
  const first = newestFirst(35).slice(0, 30);
  await waitFor(() => expect(now().cards).toEqual(first));

  isFocused = false;
  await rerender({});
  await act(async () => {
    await talkWith(friend);
    await show(...people(1, 35));
  });
  // Ranking and statistics are old by then.
  const later = Date.now() + 6 * MINUTE;
  jest.spyOn(Date, 'now').mockImplementation(() => later);
  const ranked = jest.spyOn(publicCharacterReader, 'fetchHomeCandidates');
  isFocused = true;
  await rerender({});
  expect(now().cards).toEqual(first);
  await waitFor(() => expect(ranked).toHaveBeenCalled());
  await act(settle);
  expect(now().cards).toEqual(first);
  expect(now().data).toMatchObject({ isFeedReady: true, publicFeedError: null });

  await act(async () => now().data.refresh());
  const others = newestFirst(36).filter((id) => id !== friend);
  await waitFor(() => expect(now().cards).toEqual(others.slice(0, 30)));
});

test('the deck grows part by part to its end, without anybody twice', async () => {
  await show(...people(130));
  const { now, untilReady } = await open();
  await untilReady();
  const sizes = [];
  while (now().deck.hasNextPage && sizes.length < 20) {
    sizes.push(now().cards.length);
    await act(async () => {
      await Promise.all([now().deck.fetchNextPage(), now().deck.fetchNextPage()]);
    });
  }
  expect(now().cards.toSorted()).toEqual(newestFirst(130).toSorted());
  expect(sizes).toEqual([30, 60, 90, 120]);
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
});

test('a page that is on its way when the account changes does not reach the next one', async () => {
  await show(...people(130));
  const { now, untilReady } = await open();
  await untilReady();
  expect(now().items).toHaveLength(40);
  let arrive!: () => void;
  const arrival = new Promise<void>((resolve) => (arrive = resolve));
  const { getDocsFromServer } = firestore;
  const late = jest.spyOn(firestore, 'getDocsFromServer').mockImplementationOnce(async (wanted) => {
    await arrival;
    return getDocsFromServer(wanted);
  });
  await act(async () => void now().data.fetchNextPublicPage());
  await waitFor(() => expect(now().data.isFetchingNextPublicPage).toBe(true));
  expect(late).toHaveBeenCalledTimes(1);

  await act(async () => void (await signInAnew()));
  await untilReady();
  await act(async () => {
    arrive();
    await late.mock.results[0]!.value;
  });
  // The next account's own page comes later, and is its second one.
  await act(async () => void (await now().data.fetchNextPublicPage()));
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  expect(now().items).toHaveLength(80);
  expect(new Set(now().items.map(({ id }) => id)).size).toBe(80);
});

test('without a connection there is a failure, and the next try goes on', async () => {
  await show(...people(50));
  const read = jest.spyOn(firestore, 'getDocsFromServer').mockRejectedValue(new Error('offline'));
  const { now, untilReady } = await open();
  await waitFor(() => expect(now().data.publicFeedError?.message).toBe('offline'));
  expect(now().deck).toMatchObject({ isLoading: false, feedItems: [] });
  read.mockRestore();
  await act(() => now().data.retryPublicPage());
  await untilReady();
  const shown = now().items;
  expect(shown).toHaveLength(40);

  jest.spyOn(firestore, 'getDocsFromServer').mockRejectedValue(new Error('offline'));
  await act(async () => now().data.refresh());
  await waitFor(() => expect(now().data.publicFeedError?.message).toBe('offline'));
  // What was there is still to be seen.
  expect(now().items).toBe(shown);
  expect(now().cards).toHaveLength(30);
});

test('a feed that waits for a connection is a failure too, and goes on as soon as there is one', async () => {
  await show(...people(3));
  onlineManager.setOnline(false);
  try {
    const { now, untilReady } = await open();
    await waitFor(() => expect(now().deck.isLoading).toBe(false));
    expect(now().data.publicFeedError?.message).toBe('offline');
    await act(async () => onlineManager.setOnline(true));
    await untilReady();
    expect(now().data.publicFeedError).toBeNull();
    await waitFor(() => expect(now().cards).toEqual(newestFirst(3)));
  } finally {
    onlineManager.setOnline(true);
  }
});

test('whoever looks elsewhere while Home loads finds it in its order all the same', async () => {
  // Nobody whom an earlier ranking knows.
  await show(...people(3, 500));
  await putInTree('speakerUsageStats', { [session(500)]: { totalInteractions: 500 } });
  let fail = (_error: Error) => {};
  const held = new Promise<never>((_resolve, reject) => (fail = reject));
  const ranked = jest.spyOn(publicCharacterReader, 'fetchHomeCandidates').mockReturnValue(held);
  const { now, rerender, untilReady } = await open();
  await waitFor(() => expect(ranked).toHaveBeenCalled());
  isFocused = false;
  await rerender({});
  fail(new Error('expired'));
  const hasFailed = () =>
    queryClient
      .getQueryCache()
      .getAll()
      .some(({ state }) => state.fetchFailureCount);
  await waitFor(() => expect(hasFailed()).toBe(true));
  isFocused = true;
  await rerender({});
  await untilReady();
  await waitFor(() => expect(now().cards).toEqual([session(500), session(502), session(501)]));
});

test('a character of one’s own that is gone is not shown as somebody else’s', async () => {
  await show(...people(2));
  await put('sessionCharacters/session_own', {
    userId,
    isPublic: true,
    createdAt: 1,
    updatedAt: 1,
    settings: { speakerName: 'Own', aiResponseLanguage: 'en' },
  });
  await settle();
  const { now, untilReady } = await open();
  await untilReady();
  await waitFor(() => expect(now().cards).toContain('session_own'));
  await act(() => removeAll('sessionCharacters'));
  await waitFor(() => expect(now().cards).toEqual(newestFirst(2)));
});

test('only the feed counts as a failure, not what merely helps to order it', async () => {
  await show(...people(3));
  jest.spyOn(publicCharacterReader, 'fetchHomeCandidates').mockRejectedValue(new Error('expired'));
  const { now, untilReady } = await open();
  await untilReady();
  expect(now().data.publicFeedError).toBeNull();
  await waitFor(() => expect(now().cards).toEqual(newestFirst(3)));
});

test('nothing is read behind another tab, and nothing of the last account is left', async () => {
  await show(...people(3));
  await put('sessionCharacters/own', {
    userId,
    updatedAt: 1,
    settings: { speakerName: 'Own', aiResponseLanguage: 'en' },
  });
  isFocused = false;
  const read = jest.spyOn(publicCharacterReader, 'fetchFeedWindow');
  const { now, rerender, untilReady } = await open();
  await waitFor(() => expect(now().items.map(({ id }) => id)).toEqual(['own']));
  expect(read).not.toHaveBeenCalled();
  isFocused = true;
  await rerender({});
  await untilReady();

  await act(async () => void (await signInAnew()));
  expect(now().items.map(({ id }) => id)).not.toContain('own');
  await untilReady();
  await waitFor(() => expect(now().cards).toEqual(newestFirst(3)));
});

test('tags for adults are hidden while nobody knows of the filter; the list stays the same between drawings', async () => {
  await show(...people(2), { id: 'session_nsfw', settings: { tags: ['NSFW'] } });
  const { now, rerender, untilReady } = await open();
  await untilReady();
  await waitFor(() => expect(now().cards).toHaveLength(2));
  const { items, deck } = now();
  await rerender({});
  expect(now().items).toBe(items);
  expect(now().deck.feedItems).toBe(deck.feedItems);

  // As after a block.
  await act(async () => {
    await show(...people(1, 2));
    refreshQueries([['home']]);
  });
  await waitFor(() => expect(now().cards).toEqual([session(1), session(0), session(2)]));
});

test('turning a card changes no order until the next deck, which begins with others', async () => {
  await show(...people(4));
  const { now, untilReady } = await open();
  await untilReady();
  await waitFor(() => expect(now().cards).toEqual(newestFirst(4)));
  const ranked = now().deck.feedItems;
  await act(async () => {
    for (const id of newestFirst(4).slice(0, 2)) store.dispatch(noteShownCard({ id, today: 20261231 }));
  });
  expect(now().deck.feedItems).toBe(ranked);
  await act(async () => now().data.refresh());
  await waitFor(() => expect(now().cards).toEqual([...newestFirst(2), ...newestFirst(2, 2)]));
});
