import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';

import { look } from '@/backend/engine/server';
import { useSafeFilter } from '@/hooks/safety/useSafeFilter';
import { useSafeFilterInitialization } from '@/hooks/safety/useSafeFilterInitialization';
import { deviceStorage } from '@/platform/deviceStorage';
import { getAuth, signInAnonymously, signOut } from '@/platform/firebase/auth';
import { doc, getFirestore, setDoc } from '@/platform/firebase/firestore';
import * as disk from '@/platform/recordDisk';
import { serializeUser, type UserProfile } from '@/rules/account/user';
import { setAccountPreparationStatus } from '@/state/slices/accountPreparationSlice';
import { setInitializationPhase, setInitializing, setLaunchInfo } from '@/state/slices/appSlice';
import { setProfile, setUser } from '@/state/slices/authSlice';
import { selectSafeFilterEnabled } from '@/state/slices/safeFilterSlice';
import { store } from '@/state/store';

const { dispatch, getState } = store;
const ADULT = '20s';
const MINOR = 'Teens';

const isOn = () => selectSafeFilterEnabled(getState());
const stored = () => look(({ documents }) => documents.get(`users/${uid}`)?.preferences);
const tellAge = (age: string) => dispatch(setProfile({ age } as UserProfile));
const saveUser = (data: object) => setDoc(doc(getFirestore(), 'users', uid), data, { merge: true });

let uid: string;
/** Signs in somebody new and prepares the account as the start does. */
async function signInAnew(document: object, age = ADULT): Promise<void> {
  await signOut(getAuth());
  const { user } = await signInAnonymously(getAuth());
  uid = user.uid;
  await saveUser({ age, ...document });
  dispatch(setUser(serializeUser(user)));
  tellAge(age);
  const { revision } = getState().accountPreparation;
  dispatch(setAccountPreparationStatus({ userId: uid, revision, status: 'ready' }));
}

async function start(document: object = { preferences: { safeFilterEnabled: true } }, age?: string) {
  await signInAnew(document, age);
  const { result } = renderHook(
    () => {
      useSafeFilterInitialization();
      return useSafeFilter();
    },
    { wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider> },
  );
  await waitFor(() => expect(result.current.isEnabled).not.toBeNull());
  return result;
}

beforeAll(() => {
  dispatch(setInitializing(false));
  dispatch(setInitializationPhase('complete'));
  dispatch(setLaunchInfo({ isFirstLaunch: false, launchCount: 2, hasCompletedOnboarding: true }));
});
afterEach(() => jest.restoreAllMocks());

test.each([
  [{ preferences: { safeFilterEnabled: false } }, false],
  [{ preferences: { safeFilterEnabled: null } }, true],
  [{ preferences: {} }, true],
  [{}, true],
])('with %j stored the filter is on: %p', async (document, expected) => {
  await start(document);
  expect(isOn()).toBe(expected);
});

test('an adult switches it off after confirming the age, and on at any time', async () => {
  const filter = await start();
  expect(filter.current.canDisable).toBe(false);
  await expect(filter.current.disableSafeFilter()).rejects.toThrow('SAFE_FILTER_AGE_REQUIRED');
  expect([isOn(), stored()]).toMatchObject([true, { safeFilterEnabled: true }]);

  await act(() => filter.current.verifyAge());
  expect(filter.current.canDisable).toBe(true);
  await act(() => filter.current.disableSafeFilter());
  expect([isOn(), stored()]).toMatchObject([false, { safeFilterEnabled: false }]);

  await act(() => filter.current.enableSafeFilter());
  expect([isOn(), stored()]).toMatchObject([true, { safeFilterEnabled: true }]);
});

test('whoever takes back the word on their age gets the filter back', async () => {
  const filter = await start();
  await act(() => filter.current.verifyAge());
  await act(() => filter.current.disableSafeFilter());
  await act(() => filter.current.verifyAge(false));
  expect(filter.current).toMatchObject({ isEnabled: true, isAgeVerified: false, canDisable: false });
  expect(stored()).toEqual({ safeFilterEnabled: true, ageConfirmed: false });
});

test('the confirmation of one account counts for no other, and lies with the account', async () => {
  const filter = await start();
  await act(() => filter.current.verifyAge());
  await deviceStorage.clear();
  await act(async () => filter.current.resetState());
  await waitFor(() => expect(filter.current.isAgeVerified).toBe(true));

  await act(() => signInAnew({}));
  await waitFor(() => expect(filter.current.isLoading).toBe(false));
  expect(filter.current).toMatchObject({ isAgeVerified: false, canDisable: false });
});

test('a confirmation that the back end does not keep is none', async () => {
  const filter = await start();
  jest.spyOn(disk, 'writeRecords').mockRejectedValueOnce(new Error('full'));
  await expect(filter.current.verifyAge()).rejects.toThrow('SAFE_FILTER_AGE_WRITE_FAILED');
  expect(filter.current.isAgeVerified).toBe(false);
});

describe('a declared minor', () => {
  test('has it on for good, and no word on their age counts', async () => {
    const filter = await start({}, MINOR);
    await expect(filter.current.verifyAge()).rejects.toThrow('SAFE_FILTER_AGE_WRITE_FAILED');
    expect(filter.current).toMatchObject({ canDisable: false, isDeclaredMinor: true });
    await expect(filter.current.disableSafeFilter()).rejects.toThrow('SAFE_FILTER_AGE_REQUIRED');
    expect(isOn()).toBe(true);
  });

  test('gets it back when it was off before', async () => {
    const filter = await start({ preferences: { safeFilterEnabled: false } });
    expect(isOn()).toBe(false);
    await saveUser({ age: MINOR });
    act(() => void tellAge(MINOR));
    expect(isOn()).toBe(true);
    await waitFor(() => expect(filter.current.isLoading).toBe(false));
    expect([isOn(), stored()]).toMatchObject([true, { safeFilterEnabled: true }]);
  });

  test('has it on before the profile has arrived', async () => {
    const filter = await start({ preferences: { safeFilterEnabled: false } });
    await saveUser({ age: MINOR });
    await act(() => filter.current.refreshSafeFilterStatus());
    expect(isOn()).toBe(true);
  });

  test('is refused by the back end too, and what is stored is shown again', async () => {
    const filter = await start();
    await act(() => filter.current.verifyAge());
    await saveUser({ age: MINOR });
    await act(() => expect(filter.current.disableSafeFilter()).rejects.toThrow('SAFE_FILTER_WRITE_FAILED'));
    expect([filter.current.isEnabled, stored()]).toMatchObject([true, { safeFilterEnabled: true }]);
  });
});

test('changes in a row are made in their order', async () => {
  const filter = await start();
  await act(() => filter.current.verifyAge());
  const { enableSafeFilter, disableSafeFilter } = filter.current;
  await act(() => Promise.all([disableSafeFilter(), enableSafeFilter()]));
  expect([isOn(), stored()]).toMatchObject([true, { safeFilterEnabled: true }]);
  await act(() => Promise.all([enableSafeFilter(), disableSafeFilter()]));
  expect([isOn(), stored()]).toMatchObject([false, { safeFilterEnabled: false }]);
});

test('a change that another account overtakes ends in silence and leaves that account alone', async () => {
  const filter = await start();
  await act(() => filter.current.verifyAge());
  await act(async () => {
    const change = filter.current.disableSafeFilter();
    await signInAnew({});
    await change;
  });
  await waitFor(() => expect(filter.current.isLoading).toBe(false));
  expect(filter.current).toMatchObject({ isEnabled: true, error: null });
  expect(stored()).toBeUndefined();
});
