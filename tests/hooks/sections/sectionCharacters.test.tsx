import { act, waitFor } from '@testing-library/react-native';

import { useRowOfHome } from '@/hooks/sections/useRowOfHome';
import { useSectionCharacters } from '@/hooks/sections/useSectionCharacters';
import { applyDebugLanguageOverride } from '@/i18n/deviceLanguage';
import { queryClient } from '@/state/queryClient';
import { setProfile } from '@/state/slices/authSlice';
import { store } from '@/state/store';

import { signInAnew } from '../../helpers/account';
import { renderHookInApp } from '../../helpers/app';
import { put, removeAll } from '../../helpers/backEnd';

beforeEach(async () => {
  await signInAnew();
  await removeAll('publicSessionCharacters');
  applyDebugLanguageOverride('fr');
});
afterEach(() => {
  applyDebugLanguageOverride(null);
  queryClient.clear();
});

const add = (sessionId: string, createdAt: number, aiResponseLanguage: string, tags: string[] = []) =>
  put(`publicSessionCharacters/${sessionId}`, {
    schemaVersion: 1,
    projectionKind: 'display',
    sessionId,
    userId: 'bob',
    isPublic: true,
    isDeleted: false,
    isAdult: true,
    createdAt,
    settings: { speakerName: sessionId, ageGroup: 'adult', aiResponseLanguage, tags },
  });

test.each([
  // The own language first, then the newest; adult tags only for who has opened them.
  ['latest-public-characters', undefined, ['fr2', 'fr1', 'en1', 'de1']],
  ['tag', 'cats', ['fr1', 'de1']],
  ['tag', undefined, []],
  ['whatever', undefined, []],
])('the section %s of the tag %s holds %j', async (sectionType, tag, expected) => {
  await add('en1', 4, 'en');
  await add('fr2', 3, 'fr');
  await add('de1', 2, 'de', ['cats']);
  await add('fr1', 1, 'fr', ['cats']);
  await add('adult', 5, 'fr', ['cats', 'NSFW']);
  await add('ja1', 6, 'ja');
  const { result } = renderHookInApp(() => useSectionCharacters({ sectionType, tag }));
  await waitFor(() => expect(result.current.data?.map(({ id }) => id)).toEqual(expected));
  expect(result.current).toMatchObject({ error: null, hasNextPage: false });
});

test('on a Japanese device the rows of built-in speakers are there in full', async () => {
  applyDebugLanguageOverride('ja');
  const { result } = renderHookInApp(() => useRowOfHome('voicevox-male'));
  await waitFor(() => expect(result.current.data?.length).toBeGreaterThan(4));
  expect(result.current.data!.every(({ engine, gender }) => engine === 'voicevox' && gender === 'male')).toBe(
    true,
  );
});

test('the user’s own are all there, whatever their tags', async () => {
  const { userId } = await signInAnew();
  const settings = { speakerName: 'Mia', aiResponseLanguage: 'fr', tags: ['sexy'] };
  await put('sessionCharacters/session_mine', { userId, isPublic: true, createdAt: 1, settings });
  const { result } = await renderHookInApp(() => useSectionCharacters({ sectionType: 'my-characters' }));
  await waitFor(() => expect(result.current.data?.map(({ id }) => id)).toEqual(['session_mine']));
});

test('a further page moves nobody who is there already', async () => {
  const strangers = Array.from({ length: 20 }, (_, index) => `en${index}`);
  for (const [index, id] of strangers.entries()) await add(id, 100 - index, 'en');
  await add('last', 1, 'en');
  await add('own', 2, 'fr');
  const section = { sectionType: 'latest-public-characters' };
  const { result } = await renderHookInApp(() => useSectionCharacters(section));
  const ids = () => result.current.data?.map(({ id }) => id);
  await waitFor(() => expect(ids()).toEqual(strangers));
  await act(async () => void (await result.current.fetchNextPage()));
  await waitFor(() => expect(ids()).toEqual([...strangers, 'own', 'last']));
});

test.each([
  ['30s', ['lover', 'friend']],
  ['Teens', ['friend']],
  [null, ['friend']],
])('to a reader of the age %s love is offered by nobody but adults: %j', async (age, expected) => {
  const love = { settings: { customPersonality: 'Your girlfriend, who kisses you good night.' } };
  await add('friend', 1, 'fr');
  await add('lover', 2, 'fr');
  await put('publicSessionCharacters/lover', love);
  await add('unjudged', 3, 'fr');
  await put('publicSessionCharacters/unjudged', { ...love, isAdult: false });
  if (age) store.dispatch(setProfile({ age } as never));
  const section = { sectionType: 'latest-public-characters' };
  const { result } = renderHookInApp(() => useSectionCharacters(section));
  await waitFor(() => expect(result.current.data?.map(({ id }) => id)).toEqual(expected));
});
