import { act, waitFor } from '@testing-library/react-native';

import { blockUser } from '@/domain/home/blockedUsers';
import { useCharacterSearch } from '@/hooks/search/useCharacterSearch';
import { applyDebugLanguageOverride } from '@/i18n/deviceLanguage';
import * as service from '@/platform/firebase/search';
import { buildCharacterSearchFilters, type CharacterSearchFilters } from '@/rules/search/searchFilters';
import type { SearchAnswer } from '@/rules/search/searchIndex';
import { getSearchFilterLanguages } from '@/rules/search/searchLanguages';
import { queryClient } from '@/state/queryClient';
import { store } from '@/state/store';

import { signInAnew } from '../../helpers/account';
import { renderHookInApp } from '../../helpers/app';

const BASE = 'isPublic:true AND NOT isDeleted:true AND NOT hiddenFromHome:true';
const others = getSearchFilterLanguages('en');

test.each<[CharacterSearchFilters, string]>([
  [{ language: 'all' }, BASE],
  [{ language: 'all', realmLanguages: ['ja'] }, `${BASE} AND (settings.aiResponseLanguage:ja)`],
  [{ language: 'ja', realmLanguages: ['ja'] }, `${BASE} AND settings.aiResponseLanguage:ja`],
  [{ language: 'ko', realmLanguages: ['ja'] }, `${BASE} AND (settings.aiResponseLanguage:ja)`],
  [
    {
      language: 'ko',
      realmLanguages: others,
      gender: 'female',
      conversationMode: 'rpg',
      tags: ['bl', 'anime'],
    },
    `${BASE} AND settings.aiResponseLanguage:ko AND settings.gender:female AND settings.conversationMode:rpg AND (settings.tags:bl OR settings.tags:anime)`,
  ],
])('%j is asked for as it is meant', (filters, expression) =>
  expect(buildCharacterSearchFilters(filters)).toBe(expression),
);

test('a device finds those who speak its language, or any but Japanese', () => {
  expect(getSearchFilterLanguages('ja')).toEqual(['ja']);
  expect(others).toEqual(['en', 'pt', 'es', 'ar', 'fr', 'vi', 'id', 'ko', 'de', 'zh', 'zh-TW']);
});

describe('searching', () => {
  /** What the service was asked, each with how to answer. */
  let asked: { query: string; page?: number; answer: (found: SearchAnswer | Error) => void }[];
  const hit = (sessionId: string, more: object = {}) => ({
    sessionId,
    userId: 'bob',
    isAdult: true,
    settings: { speakerName: sessionId, ageGroup: 'adult' },
    ...more,
  });

  beforeEach(async () => {
    await signInAnew();
    applyDebugLanguageOverride('en');
    asked = [];
    jest.spyOn(service, 'search').mockImplementation(
      ([request]) =>
        new Promise((resolve, reject) => {
          asked.push({
            ...request!,
            answer: (found) => (found instanceof Error ? reject(found) : resolve({ results: [found] })),
          });
        }),
    );
  });
  afterEach(() => {
    queryClient.clear();
    jest.restoreAllMocks();
  });

  const open = () => {
    const { result } = renderHookInApp(useCharacterSearch);
    const names = () => result.current.results.data?.map(({ label }) => label);
    async function answer(index: number, found: SearchAnswer | Error) {
      await waitFor(() => expect(asked.length).toBeGreaterThan(index));
      await act(async () => asked[index]!.answer(found));
    }
    return { result, names, answer };
  };

  test('a late answer never takes the place of a newer one', async () => {
    const { result, names, answer } = open();
    await answer(0, { hits: [hit('first')] });
    await waitFor(() => expect(names()).toEqual(['first']));

    act(() => result.current.setQuery('an'));
    await waitFor(() => expect(asked).toHaveLength(2));
    act(() => result.current.setQuery('ann '));
    await waitFor(() => expect(asked).toHaveLength(3));
    expect(asked.map(({ query }) => query)).toEqual(['', 'an', 'ann']);
    // Until then the last results stay.
    expect(names()).toEqual(['first']);
    await answer(2, { hits: [hit('Ann')] });
    await waitFor(() => expect(names()).toEqual(['Ann']));
    await answer(1, { hits: [hit('Anton')] });
    expect(names()).toEqual(['Ann']);
  });

  test('pages follow one another, without those whom the user is not to see', async () => {
    const { result, names, answer } = open();
    const settings = { speakerName: 'x', ageGroup: 'adult', tags: ['sexy'] };
    const hits = [hit('a'), hit('c', { userId: 'eve' }), hit('adult', { settings })];
    await answer(0, { hits, page: 0, nbPages: 2, queryID: 'q1' });
    await waitFor(() => expect(names()).toEqual(['a', 'c']));
    expect(result.current.queryID).toBe('q1');
    await act(async () => void result.current.results.fetchNextPage());
    await answer(1, { hits: [hit('a'), hit('b')], page: 1, nbPages: 2 });
    await waitFor(() => expect(names()).toEqual(['a', 'c', 'b']));
    expect(result.current.results.hasNextPage).toBe(false);

    await act(async () => {
      await store.dispatch(blockUser({ blockedUserId: 'eve', blockedNickname: 'Eve' }));
    });
    expect(names()).toEqual(['a', 'b']);
  });

  test('whoever finds nobody is shown others, until the next search', async () => {
    const { result, names, answer } = open();
    await answer(0, { hits: [hit('Ann'), hit('Bo')] });
    await waitFor(() => expect(names()).toEqual(['Ann', 'Bo']));
    act(() => result.current.setQuery('qwertz'));
    await answer(1, { hits: [] });
    await waitFor(() => expect(result.current.isSuggestion).toBe(true));
    expect(names()).toEqual(['Ann', 'Bo']);
    act(() => result.current.setQuery('bo'));
    await answer(2, { hits: [hit('Bo')] });
    await waitFor(() => expect(names()).toEqual(['Bo']));
    expect(result.current.isSuggestion).toBe(false);
  });

  test('on a Japanese device the built-in speakers are among them, the named ones first', async () => {
    applyDebugLanguageOverride('ja');
    const { result, names, answer } = open();
    const character = hit('ずんだ好き');
    await answer(0, { hits: [character] });
    await waitFor(() => expect(names()?.length).toBeGreaterThan(20));
    expect(names()![0]).toBe('ずんだ好き');
    act(() => result.current.setQuery('ズンダ'));
    await answer(1, { hits: [character] });
    await waitFor(() => expect(names()).toEqual(['CV. ずんだもん', 'ずんだ好き']));
    act(() => result.current.applyFilters({ tags: ['anime'] }));
    await answer(2, { hits: [character] });
    await waitFor(() => expect(names()).toEqual(['ずんだ好き']));
  });

  test.each([
    ['offline', true],
    ['Invalid Application-ID or API key', false],
  ])('"%s" can be tried again: %s', async (message, canRetry) => {
    const { result, answer } = open();
    await answer(0, new Error(message));
    await waitFor(() => expect(result.current.results.error).toBeTruthy());
    expect(asked).toHaveLength(1);
    expect(!!result.current.results.refetch).toBe(canRetry);
  });
});
