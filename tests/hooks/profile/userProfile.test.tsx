import { act, waitFor } from '@testing-library/react-native';

import { useUserProfile } from '@/hooks/profile/useUserProfile';
import * as disk from '@/platform/recordDisk';
import { hideToast, toastState } from '@/platform/toast';
import type { UserProfile } from '@/rules/account/user';
import { selectPolicyUser } from '@/state/policyUser';
import { store } from '@/state/store';

import { signInAnew } from '../../helpers/account';
import { renderHookInApp } from '../../helpers/app';
import { put, stored, until } from '../../helpers/backEnd';

const ANN = { name: 'Ann', gender: 'Female', age: '30s', job: 'baker', hobbies: 'bread', description: 'Hi' };

const saved = jest.fn();
let place: string;
const shownElsewhere = () => store.getState().auth.profile;

/** Somebody with a profile, on the screen where it is changed. */
async function open(profile: Partial<UserProfile> = ANN) {
  const { userId } = await signInAnew();
  place = `users/${userId}`;
  await put(place, profile);
  return renderHookInApp(() => useUserProfile({ onSaveSuccess: saved })).result;
}
type Screen = Awaited<ReturnType<typeof open>>;
const type = (screen: Screen, field: keyof UserProfile, text: string) =>
  act(() => screen.current.profile.write({ [field]: text }));
const shown = (screen: Screen) => screen.current.profile.read();
const isLoaded = (screen: Screen) => waitFor(() => expect(shown(screen).job).toBe('baker'));

beforeEach(() => {
  saved.mockClear();
  hideToast();
});
afterEach(() => jest.restoreAllMocks());

test('what is typed before the profile has come changes that answer alone', async () => {
  const screen = await open();
  type(screen, 'name', 'Anna');
  await isLoaded(screen);
  expect(shown(screen)).toEqual({ ...ANN, name: 'Anna' });
  await act(() => screen.current.saveProfile());
  expect(saved).toHaveBeenCalledTimes(1);
  expect(stored(place)).toMatchObject({ ...ANN, name: 'Anna' });
  expect(shownElsewhere()).toEqual({ ...ANN, name: 'Anna' });
});

test('a save leaves alone what another device has changed meanwhile', async () => {
  const screen = await open();
  await isLoaded(screen);
  await put(place, { hobbies: 'chess' });
  type(screen, 'name', 'Anna');
  await act(() => screen.current.saveProfile());
  expect(stored(place)).toMatchObject({ name: 'Anna', hobbies: 'chess' });
});

test('a save that fails is told, and what was typed is there for another try', async () => {
  const screen = await open();
  await isLoaded(screen);
  type(screen, 'name', 'Anna');
  const full = jest.spyOn(disk, 'writeRecords').mockRejectedValue(new Error('full'));
  await act(() => screen.current.saveProfile());
  expect(toastState.current()).toMatchObject({ type: 'error', text1: 'Failed to save profile' });
  expect(saved).not.toHaveBeenCalled();
  expect([shown(screen).name, shownElsewhere()?.name]).toEqual(['Anna', 'Ann']);

  full.mockRestore();
  await act(() => screen.current.saveProfile());
  expect(stored(place).name).toBe('Anna');
});

test('what is typed during a save stays', async () => {
  const screen = await open();
  await isLoaded(screen);
  type(screen, 'name', 'Anna');
  await act(async () => {
    const save = screen.current.saveProfile();
    screen.current.profile.write({ job: 'cook' });
    await save;
  });
  expect(stored(place)).toMatchObject({ name: 'Anna', job: 'baker' });
  expect(shown(screen)).toMatchObject({ name: 'Anna', job: 'cook' });
});

test('nothing typed under one account is shown or saved under the next', async () => {
  const screen = await open();
  await isLoaded(screen);
  type(screen, 'description', 'A secret');
  await act(async () => {
    place = `users/${(await signInAnew()).userId}`;
  });
  expect(shown(screen).description).toBe('');
  type(screen, 'name', 'Ben');
  await act(() => screen.current.saveProfile());
  expect(stored(place)).toEqual({ name: 'Ben' });
});

test.each(['Teens', '10代', '15'])(
  'with the age %s the safe filter goes on with the same write, and the word on the age is none',
  async (age) => {
    const screen = await open({
      ...ANN,
      ...{ preferences: { safeFilterEnabled: false, ageConfirmed: true } },
    });
    await isLoaded(screen);
    type(screen, 'age', age);
    await act(() => screen.current.saveProfile());
    expect(stored(place)).toMatchObject({
      age,
      preferences: { safeFilterEnabled: true, ageConfirmed: false },
    });
  },
);

test('a minor who tells another age later is one all the same', async () => {
  const screen = await open();
  await isLoaded(screen);
  type(screen, 'age', 'Teens');
  await act(() => screen.current.saveProfile());
  await until(() => stored(place).minorAnswer);
  for (const age of ['30s', 'Prefer not to say']) {
    type(screen, 'age', age);
    await act(() => screen.current.saveProfile());
    expect(stored(place)).toMatchObject({ age, minorAnswer: 'Teens' });
    expect(selectPolicyUser(store.getState()).profileAge).toBe('Teens');
  }
  // Another account of the device is asked for its own.
  await act(() => signInAnew());
  await waitFor(() => expect(selectPolicyUser(store.getState()).profileAge).not.toBe('Teens'));
});

test('a declined answer is told as none, and the filter stays as it was', async () => {
  const preferences = { safeFilterEnabled: false, ageConfirmed: true };
  const screen = await open({ ...ANN, ...{ preferences } });
  await isLoaded(screen);
  type(screen, 'age', 'Keine Angabe');
  await act(() => screen.current.saveProfile());
  expect(shown(screen).age).toBe('');
  expect(stored(place)).toMatchObject({ age: 'Keine Angabe', preferences });
});
