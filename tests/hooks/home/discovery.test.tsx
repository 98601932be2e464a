import { act, waitFor } from '@testing-library/react-native';

import { loadSafeFilter } from '@/domain/safety/safeFilter';
import { useFeedRecommendation } from '@/hooks/home/useFeedRecommendation';
import { useHomeSections } from '@/hooks/home/useHomeSections';
import { useSpeakerRanking } from '@/hooks/home/useSpeakerRanking';
import * as firestore from '@/platform/firebase/firestore';
import type { UserProfile } from '@/rules/account/user';
import type { HomeChatItem } from '@/rules/home/homeChatItem';
import { emptyArray } from '@/rules/shared/lists';
import { publicCharacterReader } from '@/services/characters/publicCharacterReader';
import { queryClient } from '@/state/queryClient';
import { setProfile } from '@/state/slices/authSlice';
import { store } from '@/state/store';

import { signInAnew } from '../../helpers/account';
import { renderHookInApp } from '../../helpers/app';
import { put, putInTree, removeAll, settle } from '../../helpers/backEnd';
import { idsOf, show } from '../../services/home/characters';

let userId: string;
beforeEach(async () => {
  queryClient.clear();
  publicCharacterReader.invalidateRankedCaches();
  ({ userId } = await signInAnew());
  await removeAll('sessionCharacters');
  await settle();
});
afterEach(() => jest.restoreAllMocks());

/** Holds back the next document that is read, until it is let go. */
function holdBack(): () => void {
  const { getDoc } = firestore;
  let letGo = () => {};
  const held = new Promise<void>((done) => (letGo = done));
  jest.spyOn(firestore, 'getDoc').mockImplementationOnce(async (document) => {
    const found = await getDoc(document);
    await held;
    return found as never;
  });
  return letGo;
}

describe('who is recommended', () => {
  const write = (id: string, ...tags: string[]) =>
    put(`sessionCharacters/${id}`, {
      userId,
      settings: { speakerName: id, aiResponseLanguage: 'en', ageGroup: 'adult', tags },
    });
  let chattedSessionIds: string[];
  const originalCreatorIdMap = {};
  const open = () =>
    renderHookInApp(() =>
      useFeedRecommendation({ chattedSessionIds, originalCreatorIdMap, scopeKey: 'feed' }),
    );

  beforeEach(async () => {
    await write('session_baker', 'baking');
    await write('session_sailor', 'sea');
    await show(
      { id: 'session_cake', settings: { tags: ['baking'] } },
      { id: 'session_boat', settings: { tags: ['sea'] } },
    );
    chattedSessionIds = ['session_baker'];
  });

  test('stays in use while the recommendations of another chat are read', async () => {
    const { result, rerender } = await open();
    await waitFor(() => expect(idsOf(result.current.recommendedCharacters)).toEqual(['session_cake']));
    const letGo = holdBack();
    chattedSessionIds = ['session_sailor'];
    await rerender({});
    expect(result.current).toMatchObject({ isLoading: false, seedIds: ['session_sailor'] });
    expect(idsOf(result.current.recommendedCharacters)).toEqual(['session_cake']);
    await act(async () => letGo());
    await waitFor(() => expect(idsOf(result.current.recommendedCharacters)).toEqual(['session_boat']));
  });

  test('is nobody for another account that signs in meanwhile, nor for whom has no chats', async () => {
    const letGo = holdBack();
    const { result, rerender } = await open();
    expect(result.current.isLoading).toBe(true);
    chattedSessionIds = [];
    await act(async () => void (await signInAnew()));
    await act(async () => letGo());
    await rerender({});
    expect(result.current).toMatchObject({ recommendation: null, isLoading: false, error: null });
    expect(result.current.recommendedCharacters).toBe(emptyArray());
  });
});

test('what is known of the use stays while more is asked for, and outlives the ranking', async () => {
  await show({ id: 'a' }, { id: 'b' });
  await putInTree('speakerUsageStats', { a: { totalInteractions: 5 }, b: { totalInteractions: 3 } });
  const { generation } = await publicCharacterReader.fetchHomeCandidates({
    mode: 'cumulative',
    aiResponseLanguage: 'en',
    refresh: true,
  });
  let speakerIds = ['a'];
  const statsOptions = { source: 'ready-projection', aiResponseLanguage: 'en', generation } as const;
  const { result, rerender } = await renderHookInApp(() =>
    useSpeakerRanking({ speakerIds, statsOptions }, { scopeKey: 'feed' }),
  );
  const known = () => result.current.speakerStats.map(({ speakerId }) => speakerId);
  await waitFor(() => expect(known()).toEqual(['a']));

  jest.spyOn(Date, 'now').mockReturnValue(generation.expiresAt);
  speakerIds = ['b', 'a'];
  await rerender({});
  expect(known()).toEqual(['a']);
  await waitFor(() => expect(known()).toEqual(['a', 'b']));
  expect(result.current.error).toBeNull();
});

test('a character has likes of its own, also with the voice of a speaker', async () => {
  await put('speakerLikes/zundamon', { likeCount: 3 });
  const items = ['zundamon', 'session_a'].map((id): HomeChatItem => {
    const isDefaultSpeaker = id === 'zundamon';
    return { id, label: id, description: '', engine: 'voicevox', isDefaultSpeaker, likeCount: 5 };
  });
  const { result } = await renderHookInApp(() =>
    useHomeSections({ items, speakerStats: emptyArray(), scopeKey: '', today: 20270101 }),
  );
  const likes = () => result.current.sections[0]!.items.map(({ id, likeCount }) => [id, likeCount]);
  await waitFor(() =>
    expect(likes()).toEqual([
      ['session_a', 5],
      ['zundamon', 3],
    ]),
  );
});

test.each([
  [
    'an adult who has confirmed it and switched the filter off',
    '30s',
    { safeFilterEnabled: false, ageConfirmed: true },
    true,
  ],
  ['an adult with the filter', '30s', { safeFilterEnabled: true, ageConfirmed: true }, false],
  ['a minor, whatever is stored', 'Teens', { safeFilterEnabled: false, ageConfirmed: true }, false],
])('the row of an adult tag, for %s', async (_who, age, preferences, isShown) => {
  await put(`users/${userId}`, { age, preferences });
  store.dispatch(setProfile({ age } as UserProfile));
  await store.dispatch(loadSafeFilter());
  const items = ['a', 'b'].map((id): HomeChatItem => ({
    id,
    label: id,
    description: '',
    engine: 'veltris',
    isPublicCharacter: true,
    tags: ['R-18'],
  }));
  const { result } = await renderHookInApp(() =>
    useHomeSections({ items, speakerStats: emptyArray(), scopeKey: '', today: 20270101 }),
  );
  const tags = result.current.sections.map(({ tag }) => tag);
  expect(tags.includes('R-18')).toBe(isShown);
});
