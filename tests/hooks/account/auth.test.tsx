import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';

import { findAccount } from '@/backend/engine/accounts';
import { createProviderAccount } from '@/backend/engine/providerAccounts';
import { ready, server } from '@/backend/engine/server';
import { getRecoverSignInBonusUseCase } from '@/domain/account/signInBonus';
import { changeSafeFilter, confirmAge } from '@/domain/safety/safeFilter';
import { useAuth } from '@/hooks/account/useAuth';
import { useSignedInAccount } from '@/hooks/account/useSignedInAccount';
import { useSignInBonusRecovery } from '@/hooks/account/useSignInBonusRecovery';
import { useSafeFilterInitialization } from '@/hooks/safety/useSafeFilterInitialization';
import { chooserState, type ProviderAccount } from '@/platform/accountChooser';
import { deviceStorage } from '@/platform/deviceStorage';
import { dialogQueue } from '@/platform/dialog';
import { getAuth, onIdTokenChanged, signInAnonymously, signOut } from '@/platform/firebase/auth';
import { providerSignIn } from '@/platform/firebase/providerSignIn';
import * as disk from '@/platform/recordDisk';
import { hideToast, toastState } from '@/platform/toast';
import { currentAccount, OWNER_CHANGED } from '@/services/account/accountScope';
import { markPendingConsent } from '@/services/account/pendingConsent';
import { saveProfile } from '@/services/account/profile';
import { setInitializationPhase, setInitializing, setLaunchInfo } from '@/state/slices/appSlice';
import { setProfile } from '@/state/slices/authSlice';
import { store } from '@/state/store';

import { restart } from '../../backend/restart';
import { beOffline, onTheWayTo, until } from '../../helpers/backEnd';

jest.mock('expo-application', () => ({ getIosIdForVendorAsync: async () => 'device' }));
jest.mock('expo-notifications', () => ({
  getPermissionsAsync: async () => ({ status: 'denied' }),
  setBadgeCountAsync: async () => {},
}));

const { dispatch, getState } = store;
const current = () => getAuth().currentUser!;

/** What the app shows of the account: balance, age in the profile, safe filter, confirmation of the age. */
const shown = () => {
  const { points, auth: user, safeFilter } = getState();
  return [points.points, user.profile?.age, safeFilter.isEnabled, safeFilter.isAgeVerified];
};
const balance = () => getState().points.points;
const comesToShow = (expected: unknown) => waitFor(() => expect(shown()).toEqual(expected));
const setBalance = (points: number) =>
  server.change(({ tree }) => tree.set(`users/${current().uid}/points`, points));

/** What a dialog asks, once it is there. */
async function shownBy<T>({ current: find }: { current: () => T | null | undefined }): Promise<T> {
  await until(find);
  return find()!;
}
/** Answers the provider's dialog. */
const pick = async (account: ProviderAccount | null) => (await shownBy(chooserState)).settle(account);
/** Answers the question whether to leave the anonymous account. */
async function answer(choice: 'Switch' | 'Cancel') {
  const question = await shownBy(dialogQueue);
  dialogQueue.settle(
    question,
    question.buttons.find(({ text }) => text === choice),
  );
}

const failAtProvider = (code: string) =>
  Object.values(providerSignIn).forEach((device) =>
    jest.spyOn(device, 'proveAgain').mockRejectedValue(new Error(code)),
  );

/** So much that the back end wants to see the user sign in again. */
function letTimePass() {
  const now = Date.now;
  jest.spyOn(Date, 'now').mockImplementation(() => now() + 6 * 60_000);
}

/** Somebody else is signed in, and no action of this app has done it. */
let changed: string;
async function changeAccount() {
  await signOut(getAuth());
  changed = (await signInAnonymously(getAuth())).user.uid;
}

/** A screen, in an app that follows the signed-in user. */
function useApp() {
  useSignedInAccount();
  useSignInBonusRecovery();
  useSafeFilterInitialization();
  return useAuth();
}
const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

let app: { result: { current: ReturnType<typeof useAuth> }; unmount: () => void };
let google: ProviderAccount;
const auth = () => app.result.current;
const link = () => act(() => Promise.all([auth().linkAnonymousAccountToGoogle(), pick(google)]));

beforeAll(async () => {
  await ready();
  dispatch(setInitializing(false));
  dispatch(setInitializationPhase('complete'));
  dispatch(setLaunchInfo({ isFirstLaunch: false, launchCount: 2, hasCompletedOnboarding: true }));
});
beforeEach(async () => {
  google = await createProviderAccount('google.com', { name: 'Ann', email: 'ann@example.com' });
  await providerSignIn.google.forget();
  await changeAccount();
  app = renderHook(useApp, { wrapper });
  await act(() => shownBy({ current: () => getState().safeFilter.isEnabled }));
});
afterEach(() => {
  app.unmount();
  hideToast();
  jest.restoreAllMocks();
});

test('leaving the dialog of the provider changes nothing', async () => {
  const before = getState();
  await act(() => Promise.all([auth().linkAnonymousAccountToGoogle(), pick(null)]));
  expect(getState()).toEqual(before);
  expect(toastState.current()).toBeNull();
});

test('after a sign-out the next user sees nothing of the last one, who can come back to everything', async () => {
  const { uid } = current();
  const blank = { name: '', gender: '', age: '', job: '', hobbies: '', description: '' };
  await link();
  await waitFor(() => expect(toastState.current()).toMatchObject({ type: 'success' }));
  await act(async () => {
    dispatch(setProfile(await saveProfile(currentAccount()!, { ...blank, age: '30s' })));
    await dispatch(confirmAge());
    await dispatch(changeSafeFilter(false));
    setBalance(800);
  });
  const own = [800, '30s', false, true];
  await comesToShow(own);
  hideToast();

  const seenByOthers: unknown[] = [];
  const stop = store.subscribe(() => {
    const known = shown().filter((value, index) => value === own[index]);
    if (getState().auth.user?.uid !== uid) seenByOthers.push(...known);
  });
  await act(() => auth().signOut());
  const anonymous = current().uid;
  expect(auth()).toMatchObject({ isAnonymous: true, user: { uid: anonymous } });
  await comesToShow([0, '', true, false]);

  await act(() => Promise.all([auth().linkAnonymousAccountToGoogle(), pick(google), answer('Cancel')]));
  expect(current().uid).toBe(anonymous);

  await act(() => Promise.all([auth().linkAnonymousAccountToGoogle(), pick(google), answer('Switch')]));
  expect(auth()).toMatchObject({ isLoggedIn: true, user: { uid } });
  await comesToShow(own);
  expect(seenByOthers).toEqual([]);
  expect(toastState.current()).toBeNull();
  stop();
});

test('a deletion asks who the user is, takes everything along and leaves a new anonymous user', async () => {
  const { uid } = current();
  await link();
  await waitFor(() => expect(toastState.current()).toMatchObject({ type: 'success' }));
  const notifications = [uid, 'neighbour'].map((userId) => ({ id: userId, userId }));
  await deviceStorage.setItem('pendingNotifications', JSON.stringify(notifications));
  await markPendingConsent(uid, '2');
  letTimePass();
  await act(() => Promise.all([auth().deleteUser(), pick(google)]));
  const next = current().uid;
  await waitFor(async () => {
    const kept = JSON.stringify(await deviceStorage.multiGet(await deviceStorage.getAllKeys()));
    expect([kept.includes(uid), kept.includes('neighbour')]).toEqual([false, true]);
  });
  expect(next).not.toBe(uid);
  expect(auth()).toMatchObject({ isAnonymous: true, user: { uid: next } });
  expect(await act(() => findAccount(uid))).toBeUndefined();
  server.change(({ documents, tree }) => {
    expect([documents.get(`users/${uid}`), tree.get(`users/${uid}`)].some(Boolean)).toBe(false);
  });

  await link();
  expect(auth()).toMatchObject({ isLoggedIn: true, user: { uid: next } });
});

test.each([
  [
    'a deletion that the user breaks off',
    async () => {
      letTimePass();
      const deletion = auth().deleteUser();
      await Promise.all([expect(deletion).rejects.toThrow('AUTH_PROVIDER_CANCELLED'), pick(null)]);
    },
  ],
  [
    'a sign-out without a connection',
    async () => {
      // The back end can make no account that it can't keep.
      const write = disk.writeRecords;
      const full = jest.spyOn(disk, 'writeRecords').mockImplementation(async (records) => {
        if (records.some(({ area }) => area === 'accounts')) throw new Error('offline');
        await write(records);
      });
      await expect(auth().signOut()).rejects.toThrow('offline');
      full.mockRestore();
    },
  ],
  [
    'a sign-out that another action overtakes',
    async () => {
      const overtake = () => auth().linkAnonymousAccountToApple();
      onTheWayTo('onCallUnregisterPushTokens', () =>
        expect(overtake()).rejects.toThrow('AUTH_ANONYMOUS_OWNER_REQUIRED'),
      );
      await expect(auth().signOut()).rejects.toThrow(OWNER_CHANGED);
    },
  ],
])('after %s the account is as it was', async (_case, attempt) => {
  const { uid } = current();
  await link();
  await waitFor(() => expect(toastState.current()).toMatchObject({ type: 'success' }));
  setBalance(700);
  await waitFor(() => expect(balance()).toBe(700));
  await act(attempt);
  expect(current().uid).toBe(uid);
  await waitFor(() => expect(balance()).toBe(700));
});

test('a sign-out does not depend on the push service', async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  const { uid } = current();
  onTheWayTo('onCallUnregisterPushTokens', beOffline);
  await act(() => auth().signOut());
  expect(current().uid).not.toBe(uid);
  expect(console.warn).toHaveBeenCalledWith('AUTH_PUSH_TOKEN_RELEASE_FAILED');
});

test('a link keeps the account, shows its new name and brings a bonus', async () => {
  const { uid } = current();
  const before = balance();
  await link();
  expect(auth()).toMatchObject({ isLoggedIn: true, user: { uid, displayName: 'Ann', isAnonymous: false } });
  await waitFor(() => expect(balance()).toBe(before + 300));
  expect(toastState.current()).toMatchObject({ type: 'success' });
  await act(() =>
    expect(auth().linkAnonymousAccountToApple()).rejects.toThrow('AUTH_ANONYMOUS_OWNER_REQUIRED'),
  );
});

test('only a link brings a bonus, not a sign-in or the way back into an account', async () => {
  const { uid } = current();
  const before = balance();
  await act(() => Promise.all([auth().signInWithGoogle(), pick(google)]));
  expect(auth()).toMatchObject({ isLoggedIn: true, user: { uid } });
  await act(() => auth().signOut());
  await act(() => Promise.all([auth().linkAnonymousAccountToGoogle(), pick(google), answer('Switch')]));
  expect(current().uid).toBe(uid);
  await comesToShow([before, '', true, false]);
  expect(await act(() => getRecoverSignInBonusUseCase().execute(currentAccount()!))).toBeUndefined();
});

describe('when another account is signed in meanwhile, nothing comes of', () => {
  const isDropped = (action: Promise<unknown>) => expect(action).rejects.toThrow(OWNER_CHANGED);
  const whilePicking = async () => {
    await shownBy(chooserState);
    await changeAccount();
    await pick(google);
  };

  test.each<[string, () => Promise<unknown>]>([
    ['a link', () => Promise.all([isDropped(auth().linkAnonymousAccountToGoogle()), whilePicking()])],
    ['a sign-in', () => Promise.all([isDropped(auth().signInWithGoogle()), whilePicking()])],
    [
      'the way back into an account',
      async () => {
        await link();
        await auth().signOut();
        const way = isDropped(auth().linkAnonymousAccountToGoogle());
        await pick(google);
        await shownBy(dialogQueue);
        await changeAccount();
        await Promise.all([way, answer('Switch')]);
      },
    ],
    [
      'a deletion',
      async () => {
        await link();
        letTimePass();
        await Promise.all([isDropped(auth().deleteUser()), whilePicking()]);
      },
    ],
    [
      'a sign-out',
      () => {
        onTheWayTo('onCallUnregisterPushTokens', changeAccount);
        return isDropped(auth().signOut());
      },
    ],
  ])('%s', async (_case, run) => {
    await act(run);
    expect(current().uid).toBe(changed);
    expect(auth()).toMatchObject({ isAnonymous: true, user: { uid: changed } });
  });
});

test.each([
  [
    'Account transfer needs confirmation',
    /^We are checking/,
    () => onTheWayTo('onCallReadAnonymousAuthenticationAdmissionV2', beOffline),
    'Google',
  ],
  ['Sign-In Error', /^Google Play/, () => failAtProvider('AUTH_GOOGLE_PLAY_SERVICES_UNAVAILABLE'), 'Google'],
  ['Sign-In Error', /^The account couldn't be opened/, () => failAtProvider('DEVELOPER_ERROR'), 'Google'],
  ['Sign-In Error', /^The account couldn't be opened/, () => failAtProvider('DEVELOPER_ERROR'), 'Apple'],
] as const)('a link that fails is told: %s, %s', async (title, message, obstruct, provider) => {
  obstruct();
  await act(() => expect(auth()[`linkAnonymousAccountTo${provider}`]()).rejects.toThrow(/./));
  expect(toastState.current()).toMatchObject({ text1: title, text2: expect.stringMatching(message) });
});

test('a link that is asked for ends with its screen, but one that is made does not', async () => {
  const { uid } = current();
  const screen = renderHook(useAuth, { wrapper });
  const asked = screen.result.current.linkAnonymousAccountToGoogle();
  await act(() => shownBy(chooserState));
  screen.unmount();
  await act(() => Promise.all([expect(asked).rejects.toThrow(OWNER_CHANGED), pick(google)]));
  expect(current().isAnonymous).toBe(true);

  const next = renderHook(useAuth, { wrapper });
  const stop = onIdTokenChanged(getAuth(), (user) => user?.isAnonymous === false && next.unmount());
  // Google still knows who was picked.
  const told = jest.fn();
  next.result.current.linkAnonymousAccountToGoogle().catch(told);
  await waitFor(() => expect(told).toHaveBeenCalledWith(new Error(OWNER_CHANGED)));
  stop();
  await waitFor(() => expect(toastState.current()).toMatchObject({ type: 'success' }));
  expect(auth()).toMatchObject({ isLoggedIn: true, user: { uid, displayName: 'Ann' } });
});

test('a bonus that could not be claimed is there after a restart', async () => {
  onTheWayTo('onCallClaimSignInBonusV2', beOffline);
  await link();
  const { uid } = current();
  const before = balance();
  app.unmount();

  restart();
  const bonus = require('@/domain/account/signInBonus') as typeof import('@/domain/account/signInBonus');
  const scopes =
    require('@/services/account/accountScope') as typeof import('@/services/account/accountScope');
  const door = require('@/platform/firebase/auth') as typeof import('@/platform/firebase/auth');
  await new Promise((resolve) => door.onAuthStateChanged(door.getAuth(), resolve));
  const receipt = await bonus.getRecoverSignInBonusUseCase().execute(scopes.accountOf(uid));
  expect(receipt).toEqual({ claimed: true, amount: 300, newPoints: before + 300 });
});
