import { buildImmersiveFeedItems } from '@/rules/home/feedOrder';
import type { HomeChatItem } from '@/rules/home/homeChatItem';

const DAY = 24 * 60 * 60 * 1000;
const NOW = 100 * DAY;
const item = (id: string, more: Partial<HomeChatItem> = {}): HomeChatItem => ({
  id,
  label: id,
  description: '',
  engine: 'veltris',
  aiResponseLanguage: 'fr',
  ...more,
});
const used = (speakerId: string, totalInteractions: number) => ({
  speakerId,
  totalInteractions,
  uniqueUsers: 0,
  lastUpdated: 0,
});
const order = (items: HomeChatItem[], more: Partial<Parameters<typeof buildImmersiveFeedItems>[1]> = {}) =>
  buildImmersiveFeedItems(items, {
    userLanguage: 'en',
    speakerStats: [],
    currentUserId: 'ann',
    now: NOW,
    today: 20270101,
    ...more,
  });

test('new people of the user’s language come first, then those whom one knows, then everybody else', () => {
  const own = { aiResponseLanguage: 'en' } as const;
  const items = [
    item('other', { createdAt: NOW, likeCount: 9, isOfficial: true }),
    item('known', { ...own, lastChatTimestamp: 5 }),
    item('new', own),
    item('mine', { lastChatTimestamp: 5, creatorUserId: 'ann', createdAt: NOW }),
    item('gone', { isDeleted: true }),
    item('voice', { isDefaultSpeaker: true, engine: 'voicevox' }),
  ];
  expect(order(items).map(({ id }) => id)).toEqual(['new', 'mine', 'known', 'other']);
});

test('the order is the same all day long and another one on the next, but for whoever has just come', () => {
  const people = (createdAt: number) => Array.from({ length: 12 }, (_, n) => item(`a${n}`, { createdAt }));
  const ids = (createdAt: number, today: number) =>
    order(people(createdAt), { today })
      .map(({ id }) => id)
      .join();
  const old = 20 * DAY;
  expect(ids(old, 20270101)).toBe(ids(old, 20270101));
  expect(ids(old, 20270101)).not.toBe(ids(old, 20270102));
  expect(ids(NOW, 20270101)).toBe(ids(NOW, 20270102));
});

test('each day begins with whom one hasn’t turned past, then with the longest ago; today’s order stays', () => {
  const people = ['new', 'today', 'monday', 'sunday', 'both'].map((id) => item(id, { likeCount: id.length }));
  const shownCards = { today: [4], monday: [2], sunday: [1], both: [4, 3] };
  const known = item('friend', { lastChatTimestamp: 5 });
  const ids = order([known, ...people], { userLanguage: 'fr', today: 4, shownCards }).map(({ id }) => id);
  expect(ids.slice(0, 2).toSorted()).toEqual(['new', 'today']);
  expect(ids.slice(2)).toEqual(['sunday', 'monday', 'both', 'friend']);
  // The device's clock was a day ahead, and has been set back.
  expect(order(people, { today: 3, shownCards })[4]!.id).toBe('monday');
});

test.each([
  ['nothing speaks for it', {}, 0, 'trend'],
  [
    'the user’s language, and made by the makers',
    { aiResponseLanguage: 'en', isOfficial: true },
    0.55,
    'language',
  ],
  ['made a week ago', { createdAt: NOW - 7 * DAY }, 0.075, 'fresh'],
  ['made two weeks ago', { createdAt: NOW - 14 * DAY }, 0, 'trend'],
  ['made after the deck had begun', { createdAt: NOW + 1 }, 0.15, 'fresh'],
  ['used a tenth as much, by its size, as the first', { likeCount: 9 }, 0.1, 'trend'],
] as const)('what a card is worth: %s', (_name, more, score, origin) => {
  const most = item('most', { likeCount: 90 });
  const cards = order([item('a', more), most], { speakerStats: [used('most', 9)] });
  const card = cards.find(({ id }) => id === 'a')!;
  expect(card.blendedScore).toBeCloseTo(score);
  expect(card).toMatchObject({ primaryOrigin: origin, feedScore: card.blendedScore, kind: 'character' });
});

test.each([
  ['by their scores', { a: 4, b: 2 }, [1, 0.5, undefined, undefined]],
  ['all alike without any', {}, [1, 1, 1, undefined]],
])('those who are recommended count %s', (_name, scores, expected) => {
  const recommendation = { recommendedIds: ['a', 'b', 'c'], scores };
  const cards = order(
    ['a', 'b', 'c', 'd'].map((id) => item(id)),
    { recommendation },
  );
  expect(cards.map(({ recommendationScore }) => recommendationScore)).toEqual(expected);
});

test('of two that are worth the same the newer one comes first', () => {
  const items = [
    item('a', { createdAt: NOW }),
    item('b', { createdAt: NOW + 1 }),
    item('c', { createdAt: NOW }),
  ];
  expect(order(items).map(({ id }) => id)).toEqual(['b', 'a', 'c']);
});
