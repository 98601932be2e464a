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
    ...more,
  });

test('whom one knows already is no card, but for one’s own characters and those that were dealt', () => {
  const items = [
    item('new'),
    item('known', { lastChatTimestamp: 5 }),
    item('dealt', { lastChatTimestamp: 5 }),
    item('own', { lastChatTimestamp: 5, creatorUserId: 'ann' }),
    item('gone', { isDeleted: true }),
    item('voice', { isDefaultSpeaker: true, engine: 'voicevox' }),
  ];
  const ids = (dealtIds?: Set<string>, currentUserId: string | null = 'ann') =>
    order(items, { dealtIds, currentUserId }).map(({ id }) => id);
  expect(ids()).toEqual(['new', 'own']);
  expect(ids(new Set(['dealt', 'gone']))).toEqual(['new', 'dealt', 'own']);
  expect(ids(undefined, null)).toEqual(['new']);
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
  ['made tomorrow, by its clock', { createdAt: NOW + DAY }, 0, 'trend'],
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
  const old = 20 * DAY;
  const items = [
    item('a', { createdAt: old }),
    item('b', { createdAt: old + 1 }),
    item('c', { createdAt: old }),
  ];
  expect(order(items).map(({ id }) => id)).toEqual(['b', 'a', 'c']);
});
