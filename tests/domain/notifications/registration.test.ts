import { getInitializeNotificationsUseCase } from '@/domain/notifications/initializeNotifications';
import { getManageNotificationPermissionUseCase } from '@/domain/notifications/manageNotificationPermission';
import { getRequestNotificationPermissionUseCase } from '@/domain/notifications/requestNotificationPermission';
import { getUnregisterPushTokensUseCase } from '@/domain/notifications/unregisterPushTokens';
import { getAuth, signOut } from '@/platform/firebase/auth';
import { OWNER_CHANGED, type AccountScope } from '@/services/account/accountScope';

import { signInAnew } from '../../helpers/account';
import { storedInTree as stored } from '../../helpers/backEnd';
import { phone, resetPhone } from './phone';

jest.mock('@/platform/notifications', () => require('./phone').notifications);

const notifications = getManageNotificationPermissionUseCase();
/** As the preparation of an account does it. */
const setUp = () => notifications.setup(account)();
const devices = (user = uid) => Object.values((stored(`users/${user}/expoPushTokens`) ?? {}) as object);
const tokens = (user = uid) => devices(user).map(({ token }) => token);
const status = (user = uid) => stored(`notificationStatus/${user}`);

let account: AccountScope;
let uid: string;
async function signIn() {
  account = await signInAnew();
  uid = account.userId;
}
beforeEach(async () => {
  resetPhone();
  phone.isAllowed = true;
  await signIn();
});
afterEach(() => jest.restoreAllMocks());

test('a device is registered once and refreshed afterwards', async () => {
  jest.spyOn(Date, 'now').mockReturnValue(1000);
  expect(await setUp()).toBe(true);
  jest.spyOn(Date, 'now').mockReturnValue(2000);
  await setUp();
  expect(devices()).toEqual([
    { token: 'token-1', deviceInfo: 'Android 16', createdAt: 1000, lastUpdated: 2000 },
  ]);
  expect(stored(`users/${uid}/notificationsEnabled`)).toBe(true);
  expect(status()).toEqual({ enabled: true, hasValidToken: true, lastActivity: 2000 });

  await notifications.execute(account, false);
  expect(stored(`users/${uid}/notificationsEnabled`)).toBe(false);
  expect(status()).toMatchObject({ enabled: false, hasValidToken: true });
});

test('what the user has switched off stays off at the next start, until they want it again', async () => {
  await setUp();
  await notifications.execute(account, false);
  expect(await setUp()).toBe(false);
  expect(await getInitializeNotificationsUseCase().execute(account)).toMatchObject({
    isEnabled: false,
    showModal: false,
  });
  expect(status()).toMatchObject({ enabled: false });
  await notifications.execute(account, true);
  expect(await setUp()).toBe(true);
  expect(await getInitializeNotificationsUseCase().execute(account)).toMatchObject({ isEnabled: true });
});

test.each([
  ['the user allows none', { isAllowed: false }],
  ['nobody sends pushes', { token: null }],
])('nothing is registered where %s', async (_case, state) => {
  Object.assign(phone, state);
  expect(await setUp()).toBe(false);
  expect([stored(`users/${uid}/expoPushTokens`), status()]).toEqual([null, null]);
});

test('a device goes to the account that has registered it last', async () => {
  const first = uid;
  await setUp();
  phone.token = 'tablet';
  await setUp();

  await signIn();
  phone.token = 'token-1';
  await setUp();
  expect([tokens(first), tokens()]).toEqual([['tablet'], ['token-1']]);
  expect(status(first)).toMatchObject({ hasValidToken: true });
  phone.token = 'tablet';
  await setUp();
  expect([tokens(first), tokens()]).toEqual([[], ['token-1', 'tablet']]);
  expect(status(first)).toMatchObject({ hasValidToken: false });
});

test('signing out releases every device, also one whose registration is under way', async () => {
  await setUp();
  phone.meanwhile = () => getUnregisterPushTokensUseCase().execute(account);
  await expect(setUp()).rejects.toThrow(OWNER_CHANGED);
  expect(tokens()).toEqual([]);
  expect(status()).toMatchObject({ hasValidToken: false });
});

test('nothing is written for an account that has gone while the phone was asked', async () => {
  phone.meanwhile = () => signOut(getAuth());
  await expect(setUp()).rejects.toThrow(OWNER_CHANGED);
  expect(tokens()).toEqual([]);
});

test('the start and the preparation of an account register the device once', async () => {
  const outcomes = [notifications.setup(account), notifications.setup(account)].map((register) => register());
  expect(await Promise.allSettled(outcomes)).toMatchObject([
    { value: true },
    { reason: { message: OWNER_CHANGED } },
  ]);
  expect(tokens()).toEqual(['token-1']);
});

describe('after the system has asked', () => {
  const ask = () => getRequestNotificationPermissionUseCase().execute(account);
  const granted = () => stored(`users/${uid}/notificationPermissionGrantedAt`);

  beforeEach(() => {
    phone.isAllowed = false;
  });

  test.each([
    [{ answer: true }, true, 'registered', ['token-1']],
    [{ answer: true, token: null }, true, 'skipped', []],
    [{ answer: true, token: '' }, true, 'failed', []],
    [{ answer: false }, false, 'skipped', []],
    [{ answer: new Error('no such service') }, false, 'skipped', []],
  ])('with %p the permission is %p and the device %s', async (state, isGranted, registration, expected) => {
    Object.assign(phone, state);
    expect(await ask()).toMatchObject({ granted: isGranted, registrationStatus: registration });
    expect(tokens()).toEqual(expected);
    expect(granted() !== null).toBe(isGranted);
  });

  test('the time of the first yes stays', async () => {
    await ask();
    const first = granted();
    jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 60_000);
    await ask();
    expect(granted()).toEqual(first);
  });

  test('the yes overtakes a registration from the start of the app', async () => {
    phone.isAllowed = true;
    phone.meanwhile = async () => {
      phone.meanwhile = async () => {};
      expect(await ask()).toMatchObject({ registrationStatus: 'registered' });
    };
    await expect(setUp()).rejects.toThrow(OWNER_CHANGED);
    expect(tokens()).toEqual(['token-1']);
  });
});
