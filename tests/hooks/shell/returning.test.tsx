import { act, waitFor } from '@testing-library/react-native';

import { createProviderAccount, providerToken } from '@/backend/engine/providerAccounts';
import { ready } from '@/backend/engine/server';
import { account } from '@/backend/functions/account';
import { FunctionError } from '@/backend/functions/types';
import { getPrepareSignInBonusUseCase } from '@/domain/account/signInBonus';
import * as analytics from '@/platform/firebase/analytics';
import {
  getAuth,
  GoogleAuthProvider,
  linkWithCredential,
  signInAnonymously,
  signOut,
} from '@/platform/firebase/auth';
import * as remoteConfig from '@/platform/firebase/remoteConfig';
import { hideToast, toastState } from '@/platform/toast';
import { serializeUser } from '@/rules/account/user';
import { currentAccount } from '@/services/account/accountScope';
import { setUser } from '@/state/slices/authSlice';
import { store } from '@/state/store';

import { moveApp, openApp, untilReady } from '../../helpers/openApp';

const MINUTE = 60_000;
const CLAIM = 'onCallClaimSignInBonusV2';
const grant = account.callable![CLAIM]!;
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const never = () => new Promise<never>(() => {});

let app: ReturnType<typeof openApp>;
beforeAll(ready);
beforeEach(async () => {
  jest.useFakeTimers();
  await signOut(getAuth());
  await signInAnonymously(getAuth());
  app = openApp();
  await untilReady();
  await pass(MINUTE);
});
afterEach(() => {
  app.unmount();
  hideToast();
  account.callable![CLAIM] = grant;
  jest.restoreAllMocks();
  jest.useRealTimers();
});

describe('the bonus of a linked account', () => {
  const claims = jest.fn(grant);
  const offline = () => {
    throw new FunctionError('unavailable', 'offline');
  };
  /** As the sign-in leaves it. */
  async function link() {
    const user = getAuth().currentUser!;
    const google = await createProviderAccount('google.com', {});
    await act(async () => {
      await linkWithCredential(user, GoogleAuthProvider.credential(providerToken(google)));
      store.dispatch(setUser(serializeUser(user)));
    });
    await untilReady();
    await act(() => getPrepareSignInBonusUseCase().execute(currentAccount()!));
  }
  beforeEach(() => {
    account.callable![CLAIM] = claims;
    claims.mockReset().mockImplementation(grant);
  });

  test('is claimed as soon as there is one, and shown', async () => {
    expect(claims).not.toHaveBeenCalled();
    await link();
    await pass(100);
    expect(toastState.current()).toMatchObject({
      text1: '🎁 Sign-in bonus received!',
      text2: '+300 Get 300 bonus credits',
    });
    await moveApp('background', 'active');
    expect(claims).toHaveBeenCalledTimes(1);
  });

  test('is claimed again after a while, and when the app comes back', async () => {
    claims.mockImplementation(offline);
    await link();
    const countAfter = async (ms: number) => {
      await pass(ms);
      return claims.mock.calls.length;
    };
    expect(await countAfter(1900)).toBe(1);
    expect(await countAfter(200)).toBe(2);
    expect(await countAfter(10_000)).toBe(3);
    expect(await countAfter(30_000)).toBe(4);
    expect(await countAfter(10 * MINUTE)).toBe(4);

    await moveApp('background', 'active');
    expect(await countAfter(0)).toBe(5);
    expect(await countAfter(2100)).toBe(6);
    await moveApp('background');
    expect(await countAfter(10 * MINUTE)).toBe(6);
    claims.mockImplementation(grant);
    await moveApp('active');
    await pass(100);
    expect(toastState.current()).not.toBeNull();
  });

  test('is left alone when the back end refuses it', async () => {
    claims.mockImplementation(() => {
      throw new FunctionError('permission-denied', 'no');
    });
    await link();
    await pass(10 * MINUTE);
    expect(claims).toHaveBeenCalledTimes(1);
    expect(toastState.current()).toBeNull();
  });
});

describe('whether the app is too old', () => {
  const config = remoteConfig.getRemoteConfig();
  const defaults = config.defaultConfig;
  const needsUpdate = () => store.getState().app.needsUpdate;
  const demand = (min_supported_version_ios: string) => {
    config.defaultConfig = { ...defaults, min_supported_version_ios };
  };
  afterEach(() => {
    config.defaultConfig = defaults;
  });

  test('is asked when it comes back, at most every 30 seconds', async () => {
    demand('2.0.0');
    await moveApp('background', 'active');
    expect(needsUpdate()).toBe(true);
    demand('1.0.0');
    await pass(29_000);
    await moveApp('background', 'active');
    expect(needsUpdate()).toBe(true);
    await pass(1000);
    await moveApp('background', 'active');
    expect(needsUpdate()).toBe(false);
  });

  test('is asked one at a time, and anew when the app was left meanwhile', async () => {
    await pass(60 * MINUTE);
    const fetched = jest.spyOn(remoteConfig, 'fetchConfig').mockImplementation(never);
    await moveApp('active');
    await pass(MINUTE);
    await moveApp('active');
    expect(fetched).toHaveBeenCalledTimes(1);

    let answer = () => {};
    fetched.mockImplementationOnce(() => new Promise((resolve) => (answer = resolve)));
    await moveApp('background', 'active');
    expect(fetched).toHaveBeenCalledTimes(2);
    await moveApp('background');
    demand('2.0.0');
    await act(async () => answer());
    expect(needsUpdate()).toBe(false);
  });
});

test('leaving the app is reported once each time, and the state of the user once a day', async () => {
  const logged = jest.spyOn(analytics, 'logEvent');
  const events = () => logged.mock.calls.splice(0).map(([, name]) => name);
  await moveApp('inactive', 'background');
  await waitFor(() => expect(logged).toHaveBeenCalledTimes(2));
  expect(events()).toEqual(['uninstall_state_recorded', 'uninstall_risk_detected']);
  await moveApp('active', 'background');
  await pass(100);
  expect(events()).toEqual(['uninstall_risk_detected']);
  await moveApp('active');
  await pass(24 * 60 * MINUTE);
  await moveApp('background');
  await pass(100);
  expect(events()).toEqual(['uninstall_state_recorded', 'uninstall_risk_detected']);
});
