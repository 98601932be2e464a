import { server } from '@/backend/engine/server';
import { ageUsage, countUse } from '@/backend/functions/homeUsage';
import { publicCharacterReader } from '@/services/characters/publicCharacterReader';
import { readFeedRecommendation } from '@/services/home/recommendations';

import { signInAnew } from '../helpers/account';
import { put, removeAll, settle, stored, storedInTree } from '../helpers/backEnd';
import { callChat } from '../helpers/chatCalls';
import { restart } from './restart';

const DAY = 24 * 60 * 60_000;
const statsOf = (id: string) => storedInTree(`speakerUsageStats/${id}`);
const use = (uid: string, id: string, kind: 'turns' | 'gifts', now = Date.now()) =>
  server.change((change) => countUse(change, uid, id, kind, now));
const write = (id: string, settings: object = {}, fields: object = {}) =>
  put(`sessionCharacters/${id}`, {
    sessionId: id,
    userId: 'bob',
    isPublic: true,
    createdAt: 1,
    updatedAt: 1,
    settings: {
      speakerName: id,
      customPersonality: 'Bakes',
      aiResponseLanguage: 'en',
      ageGroup: 'adult',
      ...settings,
    },
    ...fields,
  });

let userId: string;
beforeEach(async () => {
  ({ userId } = await signInAnew({ points: 1000 }));
  for (const collection of ['sessionCharacters', 'characterVisits']) await removeAll(collection);
  await server.change(({ tree }) => tree.set('speakerUsageStats', null));
  await settle();
});
afterEach(() => jest.restoreAllMocks());

describe('use', () => {
  test('counts each answered message once, and who has talked', async () => {
    await write('session_ida');
    const say = (userMessageId: string) =>
      callChat('onCallChatSendComplete', { prompt: 'Hi!', sessionId: 'session_ida', userMessageId });
    for (const id of ['m1', 'm2', 'm2']) await say(id);
    expect(statsOf('session_ida')).toMatchObject({
      totalInteractions: 2,
      uniqueUsers: 1,
      weeklyInteractions: 2,
      weeklyNewUsers: 1,
      weeklyActiveUsers: 1,
      trendScore: 4,
    });
    await use('carl', 'session_ida', 'gifts');
    expect(statsOf('session_ida')).toMatchObject({ totalInteractions: 3, uniqueUsers: 2, weeklyGifts: 1 });
  });

  test('of a speaker is that of all their own chats', async () => {
    const own = { isPublic: false, isSpeakerDefault: true };
    await write('session_1', { speakerId: 'no7' }, { ...own, userId: 'ann' });
    await write('session_2', { speakerId: 'no7' }, { ...own, userId: 'carl' });
    await use('ann', 'session_1', 'turns');
    await use('carl', 'session_2', 'turns');
    expect(statsOf('no7')).toMatchObject({ totalInteractions: 2, uniqueUsers: 2 });
  });

  test('is not counted for a character whom the user cannot meet', async () => {
    await write('session_private', {}, { isPublic: false });
    await use(userId, 'session_private', 'turns');
    await use(userId, 'session_unknown', 'turns');
    expect(storedInTree('speakerUsageStats')).toBeNull();
  });

  test.each([
    ['is over after a week, also for whom nobody talks with any more', 8],
    ['doesn’t last for years because the clock was ahead', -3 * 365],
  ])('of a week %s', async (_what, days) => {
    await write('session_ida');
    await use('ann', 'session_ida', 'turns');
    expect(stored('jobs/ageUsage')).toMatchObject({ every: 60 * 60_000 });
    jest.spyOn(Date, 'now').mockReturnValue(Date.now() + days * DAY);
    const effect = await ageUsage.work({}, { server });
    await server.change(effect!);
    expect(statsOf('session_ida')).toMatchObject({
      totalInteractions: 1,
      weeklyInteractions: 0,
      trendScore: 0,
    });
  });
});

test('a character recommends those with the same tags and the same company', async () => {
  await write('session_ida', { tags: ['baking', 'sea'] });
  await write('session_same', { tags: ['Baking', 'sea'] });
  await write('session_some', { tags: ['sea', 'chess'], aiResponseLanguage: 'fr' });
  await write('session_friend');
  await write('session_stranger');
  await write('session_japanese', { tags: ['baking', 'sea'], aiResponseLanguage: 'ja' });
  await write('session_hidden', { tags: ['baking', 'sea'] }, { hiddenFromHome: true });
  for (const id of ['session_ida', 'session_friend']) await use('ann', id, 'turns');
  await settle();
  const { recommendation, recommendedCharacters } = await readFeedRecommendation([
    'session_ida',
    'session_gone',
  ]);
  const expected = ['session_same', 'session_friend', 'session_some'];
  expect(recommendation!.recommendedIds).toEqual(expected);
  expect(recommendedCharacters.map(({ sessionId }) => sessionId)).toEqual(expected);
});

test('what a private character would recommend is told to its owner alone', async () => {
  await write('session_other', { tags: ['sea'] });
  await write('session_mine', { tags: ['sea'] }, { isPublic: false, userId });
  await write('session_theirs', { tags: ['sea'] }, { isPublic: false });
  await settle();
  const { recommendation } = await readFeedRecommendation(['session_theirs', 'session_mine']);
  expect(recommendation).toMatchObject({ sessionId: 'session_mine', recommendedIds: ['session_other'] });
});

test('rankings are kept in memory alone', async () => {
  await write('session_ida');
  await settle();
  await publicCharacterReader.fetchHomeCandidates({ mode: 'cumulative', aiResponseLanguage: 'en' });
  expect(stored('homeCandidateFeeds/current')).toMatchObject({ ready: true });
  const { loadRecords } = require('@/platform/recordStore') as typeof import('@/platform/recordStore');
  const kept = [...(await loadRecords('documents')).keys()];
  expect(kept).toContain('publicSessionCharacters/session_ida');
  expect(kept.filter((path) => path.startsWith('homeCandidate'))).toEqual([]);
});

/** The app starts anew, on what is stored. */
async function startAgain() {
  restart();
  const auth = require('@/platform/firebase/auth') as typeof import('@/platform/firebase/auth');
  await auth.signInAnonymously(auth.getAuth());
  return {
    ...(require('@/services/characters/publicCharacterReader') as typeof import('@/services/characters/publicCharacterReader')),
    ...(require('@/services/home/recommendations') as typeof import('@/services/home/recommendations')),
  };
}
const ranking = { mode: 'cumulative', aiResponseLanguage: 'en' } as const;

test('a character without anything that lists look for spoils nobody’s, after the next start either', async () => {
  await write('session_sailor', { tags: ['sea'] });
  await write('session_boat', { tags: ['sea'] });
  const bare = { sessionId: 'session_bare', userId, isPublic: true, createdAt: 1, updatedAt: 1 };
  await put('sessionCharacters/session_bare', { ...bare, settings: { speakerName: 'Bare' } });
  await settle();
  const app = await startAgain();
  const { items } = await app.publicCharacterReader.fetchHomeCandidates(ranking);
  expect(items.map(({ sessionId }) => sessionId)).toContain('session_boat');
  const { recommendation } = await app.readFeedRecommendation(['session_sailor']);
  expect(recommendation!.recommendedIds).toEqual(['session_boat']);
});

test.each([-10, 10])(
  'a clock that is off by %d minutes changes nothing, also before that is known',
  async (minutes) => {
    await write('session_boat');
    await settle();
    const app = await startAgain();
    const offset = minutes * 60_000;
    const { server: backEnd } =
      require('@/backend/engine/server') as typeof import('@/backend/engine/server');
    jest.spyOn(backEnd, 'now').mockImplementation(() => Date.now() + offset);
    const tree = require('@/platform/firebase/database') as typeof import('@/platform/firebase/database');
    jest.spyOn(tree, 'onValue').mockImplementation((_place, tell) => {
      setTimeout(() => tell({ val: () => offset } as never), 50);
      return () => {};
    });
    const { items } = await app.publicCharacterReader.fetchHomeCandidates(ranking);
    expect(items.map(({ sessionId }) => sessionId)).toContain('session_boat');
  },
);
