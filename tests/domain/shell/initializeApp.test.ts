import i18n from 'i18next';

import { createProviderAccount, providerToken } from '@/backend/engine/providerAccounts';
import { InitializeAppUseCase } from '@/domain/shell/initializeApp';
import { deviceStorage } from '@/platform/deviceStorage';
import * as auth from '@/platform/firebase/auth';
import * as remoteConfig from '@/platform/firebase/remoteConfig';
import { FirstLaunchService } from '@/services/shell/firstLaunch';
import { restartInitialization, setLaunchInfo } from '@/state/slices/appSlice';
import { store } from '@/state/store';

import { restart } from '../../backend/restart';

const { getAuth, GoogleAuthProvider, signInWithCredential, signOut } = auth;
const app = () => store.getState().app;
const phase = () => app().initialization.phase;
const never = () => new Promise<never>(() => {});
const fail = () => Promise.reject(new Error('broken'));
const always = { isCurrent: () => true };
const config = remoteConfig.getRemoteConfig();

let start: InitializeAppUseCase;
beforeEach(async () => {
  await deviceStorage.clear();
  await signOut(getAuth());
  store.dispatch(restartInitialization());
  store.dispatch(setLaunchInfo({ isFirstLaunch: false, launchCount: 7, hasCompletedOnboarding: true }));
  start = new InitializeAppUseCase();
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test('a first start signs somebody in; after the onboarding every start is counted', async () => {
  await start.execute(always);
  expect(getAuth().currentUser).toMatchObject({ isAnonymous: true });
  expect(app()).toMatchObject({
    isInitializing: false,
    error: null,
    initialization: { phase: 'complete' },
    launchInfo: { isFirstLaunch: true, launchCount: 1, hasCompletedOnboarding: false },
  });

  await FirstLaunchService.getInstance().markOnboardingCompleted();
  const { uid } = getAuth().currentUser!;
  await new InitializeAppUseCase().execute(always);
  expect(app().launchInfo).toEqual({ isFirstLaunch: false, launchCount: 2, hasCompletedOnboarding: true });
  expect(getAuth().currentUser!.uid).toBe(uid);
});

test('a user who signed in with Google is still signed in after a restart', async () => {
  const google = await createProviderAccount('google.com', { name: 'Ann' });
  const token = GoogleAuthProvider.credential(providerToken(google));
  const { uid } = (await signInWithCredential(getAuth(), token)).user;

  restart();
  const later = require('@/domain/shell/initializeApp') as typeof import('@/domain/shell/initializeApp');
  const door = require('@/platform/firebase/auth') as typeof auth;
  // As a browser has it: the saved user comes a moment later.
  expect(door.getAuth().currentUser).toBeNull();
  await later.getInitializeAppUseCase().execute(always);
  expect(door.getAuth().currentUser).toMatchObject({ uid, displayName: 'Ann', isAnonymous: false });
});

test.each([
  ['the device gives no launch information', () => jest.spyOn(deviceStorage, 'multiGet'), never],
  ['the sign-in fails', () => jest.spyOn(auth, 'signInAnonymously'), fail],
  ['the sign-in gets no answer', () => jest.spyOn(auth, 'signInAnonymously'), never],
  ['the texts do not come', () => jest.spyOn(i18n, 'changeLanguage'), never],
])('when %s, the start ends with an error, and may be repeated', async (_case, obstruct, fault) => {
  await deviceStorage.multiSet([
    ['hasLaunched', 'true'],
    ['app_launch_count', '4'],
  ]);
  jest.useFakeTimers();
  obstruct().mockImplementationOnce(fault as never);
  const ended = start.execute(always);
  await jest.advanceTimersByTimeAsync(fault === never ? 39_999 : 0);
  expect(phase()).toBe(fault === never ? 'phase1' : 'error');
  await jest.advanceTimersByTimeAsync(1);
  await ended;
  expect(app()).toMatchObject({
    isInitializing: false,
    error: 'An unknown error occurred',
    initialization: { phase: 'error', errors: [expect.stringMatching(/timed out|broken/)] },
  });

  store.dispatch(restartInitialization());
  await start.execute(always);
  expect(app()).toMatchObject({ error: null, initialization: { phase: 'complete' } });
  expect(app().launchInfo?.launchCount).toBe(5);
});

test.each([
  ['does not come', never],
  ['fails', fail],
])('nobody waits for a remote configuration that %s', async (_case, fault) => {
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  jest.spyOn(remoteConfig, 'fetchAndActivate').mockImplementation(fault);
  await start.execute(always);
  expect(phase()).toBe('complete');
});

test('a version below the minimum is noticed at the start', async () => {
  const defaults = config.defaultConfig;
  config.defaultConfig = { min_supported_version_ios: '1.0.1' };
  await start.execute(always);
  await new Promise(setImmediate);
  expect(app().needsUpdate).toBe(true);
  config.defaultConfig = defaults;
  await start.execute(always);
  await new Promise(setImmediate);
  expect(app().needsUpdate).toBe(false);
});

test('a start that another one has replaced reports nothing', async () => {
  let isCurrent = true;
  const ended = start.execute({ isCurrent: () => isCurrent });
  isCurrent = false;
  await ended;
  expect([phase(), app().isInitializing]).toEqual(['phase1', true]);
});
