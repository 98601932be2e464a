import { focusManager } from '@tanstack/react-query';
import { act, waitFor } from '@testing-library/react-native';

import { useCharacterPage } from '@/hooks/characters/useCharacterPage';
import { useCharacterStyle } from '@/hooks/characters/useCharacterStyle';
import { useStoredSettings } from '@/hooks/customization/useSettingsEditor';
import { useCharacterIntimacy } from '@/hooks/relationship/useCharacterIntimacy';
import * as firestore from '@/platform/firebase/firestore';
import type { AccountScope } from '@/services/account/accountScope';
import { characterRepository } from '@/services/characters/characterRepository';
import { customCharacterRepository } from '@/services/characters/customCharacterRepository';
import { setProfile } from '@/state/slices/authSlice';
import { store } from '@/state/store';

import { signInAnew } from '../../helpers/account';
import { renderHookInApp } from '../../helpers/app';
import { put, putInTree, stored, until } from '../../helpers/backEnd';

jest.mock('expo-router', () => ({ useIsFocused: () => true }));

let account: AccountScope;
let sessions = 0;
let session = '';
beforeEach(async () => {
  account = await signInAnew();
  session = `session_${++sessions}_page`;
  await putInTree('speakers/zun', {
    name: 'Zundamon',
    styles: [
      { id: 3, name: 'a' },
      { id: 5, name: 'b' },
    ],
  });
});
afterEach(() => jest.restoreAllMocks());

async function open(id: string) {
  const { result } = await renderHookInApp(() => {
    const page = useCharacterPage(id);
    const { character = null, speaker = null, verdict = { romance: false } } = page.data ?? {};
    return {
      page,
      bond: useCharacterIntimacy({ character: character && { id: character.sessionId }, verdict }),
      style: useCharacterStyle({ character, speaker }),
    };
  });
  await waitFor(() => expect(result.current.page.data).not.toBeUndefined());
  return result;
}
const startChat = () =>
  characterRepository.create(
    account,
    session,
    { speakerId: 'zun', speakerName: 'Zundamon', speakerStyleId: 3 },
    { isSpeakerDefault: true },
  );

test('a speaker and the chat with them have one name, one bond and one style', async () => {
  await customCharacterRepository.save(account, 'zun', { customName: 'Ann' });
  const stranger = await open('zun');
  expect(stranger.current.page.data!.display.displayName).toBe('Ann');
  expect(stranger.current.bond).toMatchObject({ relationship: undefined, isLoading: false });
  // There is nothing yet to save a style in.
  await act(async () => stranger.current.style.pick(5));
  expect(stranger.current.style).toMatchObject({ selected: 5, hasChanges: false });

  await startChat();
  await put(`users/${account.userId}/relationships/${session}`, { intimacy: 60, interactionCount: 3 });
  await act(() => stranger.current.page.refetch());
  for (const page of [stranger, await open(session)]) {
    await waitFor(() => expect(page.current.bond.relationship).toMatchObject({ intimacy: 60, level: 1 }));
    expect(page.current.page.data!.display.displayName).toBe('Ann');
  }
  expect(stranger.current.style.hasChanges).toBe(true);
  await act(async () => void (await stranger.current.style.save()));
  expect(stored(`sessionCharacters/${session}`).settings.speakerStyleId).toBe(5);
  await waitFor(() => expect(stranger.current.style.hasChanges).toBe(false));
});

test('nobody is there under an unknown address, a private one of others, or when they are gone', async () => {
  expect((await open('session_unknown')).current.page.data).toBeNull();
  expect((await open('unknown')).current.page.data).toBeNull();
  await put(`sessionCharacters/${session}`, {
    userId: 'bob',
    isPublic: false,
    settings: { speakerName: 'Mia' },
  });
  expect((await open(session)).current.page.data).toBeNull();

  const other = `${session}_own`;
  await characterRepository.create(account, other, { speakerName: 'Mia', customPersonality: 'A baker' });
  const page = await open(other);
  expect(page.current.page.data!.display.displayName).toBe('Mia');
  await put(`sessionCharacters/${other}`, { isDeleted: true });
  await act(() => page.current.page.refetch());
  await waitFor(() => expect(page.current.page.data).toBeNull());
});

test('whoever was deleted in another tab is gone when one comes back to this one', async () => {
  await characterRepository.create(account, session, { speakerName: 'Mia', customPersonality: 'A baker' });
  const page = await open(session);
  await put(`sessionCharacters/${session}`, { isDeleted: true });
  await act(async () => {
    focusManager.setFocused(false);
    focusManager.setFocused(true);
  });
  await waitFor(() => expect(page.current.page.data).toBeNull());
  focusManager.setFocused(undefined);
});

test('the settings that one opens again are those of now', async () => {
  await characterRepository.create(account, session, { speakerName: 'Mia', customPersonality: 'A baker' });
  const isPublic = async (expected: boolean) => {
    const { result, unmount } = await renderHookInApp(() => useStoredSettings(session));
    await waitFor(() => expect(result.current.data?.settings.isPublic).toBe(expected));
    await unmount();
  };
  await isPublic(true);
  await characterRepository.patch(account, session, { isPublic: false });
  await isPublic(false);
});

test.each([
  ['an adult with the filter on sees no adult tags', '20代', ['r18'], 'A baker', true],
  ['an adult sees a lover', '20代', [], 'Your loving girlfriend, who kisses you', false],
  ['a minor doesn’t', '10代', [], 'Your loving girlfriend, who kisses you', true],
  ['a minor sees a friend', '10代', [], 'A baker', false],
  ['nobody sees a minor in love', '20代', [], 'A pupil of fifteen, and your girlfriend', true],
])('%s', async (_who, age, tags, customPersonality, isKeptAway) => {
  store.dispatch(setProfile({ age } as never));
  await put(`sessionCharacters/${session}`, {
    userId: 'bob',
    isPublic: true,
    settings: { speakerName: 'Mia', customPersonality, tags, ageGroup: 'adult' },
  });
  await until(() => stored(`sessionCharacters/${session}`).judgedText);
  expect((await open(session)).current.page.data).toMatchObject({ isKeptAway });
});

test('without a connection the page says so', async () => {
  jest.spyOn(firestore, 'getDoc').mockRejectedValue(new Error('offline'));
  const { result } = await renderHookInApp(() => useCharacterPage(session));
  await waitFor(() => expect(result.current.error).toBeTruthy());
  expect(result.current.data).toBeUndefined();
});
