import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { FlatList, ScrollView } from 'react-native';

import { CharacterDeckFeed, type CharacterDeckFeedProps } from '@/components/home/deck/CharacterDeckFeed';
import { blockUser } from '@/domain/home/blockedUsers';
import type { ImmersiveFeedItem } from '@/rules/home/immersiveFeedItem';
import { IntimacyLevel } from '@/rules/relationship/intimacy';
import type { RelationshipRecord } from '@/rules/relationship/relationshipRecord';
import { setProfile } from '@/state/slices/authSlice';
import { store } from '@/state/store';

import { signInAnew } from '../../helpers/account';
import { renderInApp } from '../../helpers/app';
import { put } from '../../helpers/backEnd';

/** Sheets are the platform's; here one is only there or not. */
jest.mock('@gorhom/bottom-sheet', () => ({
  BottomSheetModal: () => null,
  BottomSheetScrollView: () => null,
}));
jest.mock('expo-audio', () => ({
  createAudioPlayer: (source: unknown) => new (require('../soundPlayers').PhonePlayer)(source),
  setAudioModeAsync: jest.fn(async () => {}),
  setIsAudioActiveAsync: async () => {},
}));

const mockPush = jest.fn();
jest.mock('expo-router', () => ({ useRouter: () => ({ push: mockPush }) }));

const HEIGHT = 700;

const card = (id: string, more: Partial<ImmersiveFeedItem> = {}): ImmersiveFeedItem => ({
  kind: 'character',
  id: `session_${id}`,
  label: id.toUpperCase(),
  description: `All about ${id}`,
  engine: 'veltris',
  blendedScore: 1,
  feedScore: 1,
  primaryOrigin: 'language',
  ...more,
});
const cards = (ids: string) => [...ids].map((id) => card(id));

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

function open(first: Partial<CharacterDeckFeedProps>) {
  let props: CharacterDeckFeedProps = {
    items: cards('abc'),
    isLoading: false,
    hasMore: false,
    isFetchingNextPage: false,
    onEndReached: jest.fn(),
    onRetry: jest.fn(),
    onOpenChat: jest.fn(),
    onOpenPage: jest.fn(),
    onMoreOptions: jest.fn(),
    ...first,
  };
  const view = renderInApp(<CharacterDeckFeed {...props} />);
  const layOut = () => {
    const viewport = screen.queryByTestId('deck-paging-viewport');
    if (!viewport) return;
    const layout = { nativeEvent: { layout: { x: 0, y: 0, width: 390, height: HEIGHT } } };
    fireEvent(viewport, 'layout', layout);
    const scroller = screen.UNSAFE_getByType(ScrollView);
    fireEvent(scroller, 'layout', layout);
    fireEvent(scroller, 'contentSizeChange', 390, props.items.length * HEIGHT);
  };
  layOut();
  return {
    props,
    show(next: Partial<CharacterDeckFeedProps>) {
      props = { ...props, ...next };
      view.rerender(<CharacterDeckFeed {...props} />);
      layOut();
    },
  };
}

const list = () => screen.UNSAFE_getByType(FlatList);
const scrolled = jest.spyOn(FlatList.prototype, 'scrollToOffset');

/** As a finger does, or the list itself when it is told to. */
function scrollTo(page: number) {
  fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), {
    nativeEvent: {
      contentOffset: { x: 0, y: page * HEIGHT },
      contentSize: { width: 390, height: list().props.data.length * HEIGHT },
      layoutMeasurement: { width: 390, height: HEIGHT },
    },
  });
  // The list draws its next pages a little later.
  for (const _ of [1, 2, 3]) act(() => jest.advanceTimersByTime(200));
}

const button = (name: string | RegExp) => screen.getByRole('button', { name });
/** Whom one sees, as a screen reader finds them. */
const seen = () => button(/^Read more: /).props.accessibilityLabel.slice(-1);

test('only the card that one sees can be used', () => {
  const { props } = open({});
  expect(seen()).toBe('A');
  expect(button('Back')).toBeDisabled();
  scrollTo(1);
  expect(seen()).toBe('B');
  fireEvent.press(button('Start chat'));
  expect(props.onOpenChat).toHaveBeenCalledWith(props.items[1]);
  fireEvent.press(button('Actions'));
  expect(props.onMoreOptions).toHaveBeenCalledWith(props.items[1]);

  scrollTo(0.5);
  expect(seen()).toBe('B');
  scrollTo(2);
  expect(button('Next')).toBeDisabled();
});

test('whoever has talked with somebody goes on', () => {
  const relationship = { interactionCount: 1, level: IntimacyLevel.STRANGER } as RelationshipRecord;
  open({ items: [card('a', { relationship })] });
  expect(button('Continue chat')).toBeEnabled();
});

test('the arrow at the end waits for the next card, and goes there', () => {
  const { props, show } = open({ items: cards('a'), hasMore: true });
  jest.mocked(props.onEndReached!).mockClear();
  fireEvent.press(button('Next'));
  expect(props.onEndReached).toHaveBeenCalledTimes(1);
  expect(button('Next')).toBeDisabled();
  show({ isFetchingNextPage: true });
  expect(scrolled).not.toHaveBeenCalled();
  show({ isFetchingNextPage: false, items: cards('ab') });
  expect(scrolled).toHaveBeenCalledWith({ offset: HEIGHT, animated: true });
  scrollTo(1);
  expect(seen()).toBe('B');
});

test('a failure ends the wait; what a retry brings leaves one where one was', () => {
  const { props, show } = open({ items: cards('a'), hasMore: true });
  fireEvent.press(button('Next'));
  jest.mocked(props.onEndReached!).mockClear();
  show({ error: new Error('offline') });
  expect(button('Next')).toBeDisabled();
  fireEvent.press(button('Retry'));
  expect(props.onRetry).toHaveBeenCalledTimes(1);
  expect(props.onEndReached).not.toHaveBeenCalled();
  show({ error: null, items: cards('ab') });
  expect(scrolled).not.toHaveBeenCalled();
  expect(seen()).toBe('A');
});

test('the card that one sees stays while others come and go, and while all are read anew', () => {
  const { show } = open({ items: cards('abcd') });
  scrollTo(2);
  show({ items: cards('acd') });
  expect(seen()).toBe('C');
  expect(scrolled).toHaveBeenLastCalledWith({ offset: HEIGHT, animated: false });
  show({ isLoading: true });
  show({ isLoading: false, items: cards('xacd') });
  expect(seen()).toBe('C');
  expect(list().props.initialScrollIndex).toBe(2);
  show({ items: cards('xad') });
  expect(seen()).toBe('D');
});

test('more cards are asked for before they are needed', () => {
  const { props } = open({ items: cards('abcdef'), hasMore: true });
  scrollTo(2);
  expect(props.onEndReached).not.toHaveBeenCalled();
  scrollTo(3);
  expect(props.onEndReached).toHaveBeenCalledTimes(1);
});

describe('an empty deck', () => {
  test('reads on by itself, and again after a failure when one asks for it', () => {
    const { props, show } = open({ items: [], hasMore: true, isLoading: true });
    expect(props.onEndReached).not.toHaveBeenCalled();
    show({ isLoading: false });
    expect(props.onEndReached).toHaveBeenCalledTimes(1);
    show({ isFetchingNextPage: true });
    show({ isFetchingNextPage: false });
    expect(props.onEndReached).toHaveBeenCalledTimes(2);
    show({ error: new Error('offline') });
    fireEvent.press(button('Retry'));
    expect(props.onRetry).toHaveBeenCalledTimes(1);
    expect(props.onEndReached).toHaveBeenCalledTimes(2);
  });

  test.each([
    [false, /nobody to meet here yet/, 'Create a character', '/create'],
    [true, /you have blocked stay hidden/, 'Blocked Users', '/blocked-users'],
  ])('says why; where users are blocked: %s', async (hasBlocked, why, name, address) => {
    jest.useRealTimers();
    await signInAnew();
    if (hasBlocked) await store.dispatch(blockUser({ blockedUserId: 'bob', blockedNickname: 'Bob' }));
    open({ items: [] });
    screen.getByText(why);
    fireEvent.press(button(name));
    expect(mockPush).toHaveBeenLastCalledWith(address);
  });
});

describe('a portrait', () => {
  const pictures = { avatarUrl: 'one', sceneAvatarUrls: ['two', 'one', '', 'three'] };
  const portrait = () => screen.getByLabelText('A');
  const tap = (x: number) => fireEvent.press(portrait(), { nativeEvent: { locationX: x, locationY: 100 } });
  const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
  const start = () => {
    const deck = open({ items: [card('a', pictures)] });
    fireEvent(portrait(), 'layout', { nativeEvent: { layout: { width: 200, height: 300 } } });
    return deck;
  };

  test('is leafed through by taps, without going round', () => {
    start();
    const turns = [
      [150, '2 / 3'],
      [150, '3 / 3'],
      [150, '3 / 3'],
      [50, '2 / 3'],
    ] as const;
    for (const [x, place] of turns) {
      tap(x);
      wait(299);
      wait(1);
      expect(screen.getByRole('progressbar', { name: place })).toBeOnTheScreen();
      wait(300);
    }
  });

  test('is liked by a double tap, at once or once the app knows that it was not; never the other way', async () => {
    jest.useRealTimers();
    await act(async () => void (await signInAnew()));
    await put('sessionCharacters/session_a', { settings: {}, isPublic: true, likeCount: 4 });
    start();
    const isLiked = () => button('Like').props.accessibilityState.selected;
    tap(150);
    tap(150);
    await waitFor(() => expect(isLiked()).toBe(true));
    await screen.findByText('5');
    tap(150);
    tap(150);
    // A tap would have leafed by then, and the button takes back a like that is there.
    await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
    expect(screen.getByRole('progressbar', { name: '1 / 3' })).toBeOnTheScreen();
    fireEvent.press(button('Like'));
    await waitFor(() => expect(isLiked()).toBe(false));
  });

  test('offers more after a long press, and nothing else happens', () => {
    const { props } = start();
    tap(150);
    fireEvent(portrait(), 'longPress');
    wait(1000);
    expect(props.onMoreOptions).toHaveBeenCalledTimes(1);
    expect(screen.getByRole('progressbar', { name: '1 / 3' })).toBeOnTheScreen();
  });
});

test.each([
  ['a minor', '10代', ['Best Friend', 'radio']],
  ['an adult', '30代', ['Soulmate', 'radio']],
])('%s sees how close they may be, and no tags of closed content', (_, age, texts) => {
  const relationship = { level: IntimacyLevel.SOULMATE } as RelationshipRecord;
  store.dispatch(setProfile({ age } as never));
  open({
    items: [
      card('a', { relationship, ageGroup: 'adult', isAdult: true, tags: ['sexy', 'trial_1', 'radio'] }),
    ],
  });
  for (const text of texts) expect(screen.getByText(text)).toBeOnTheScreen();
  for (const text of ['Sexy', 'trial_1']) expect(screen.queryByText(text)).toBeNull();
});
