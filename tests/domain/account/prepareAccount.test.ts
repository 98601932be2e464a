import { getIosIdForVendorAsync } from 'expo-application';

import { ready } from '@/backend/engine/server';
import {
  getCaptureAccountInitializationOwnerUseCase,
  getEnsureUserDocumentUseCase,
  getInitializeAlgoliaInsightsUseCase,
  getLoadUserProfileUseCase,
  getPrepareAccountUseCase,
  getSetupAnalyticsPropertiesUseCase,
} from '@/domain/account';
import { getManageNotificationPermissionUseCase } from '@/domain/notifications';
import { getInitializePointsUseCase } from '@/domain/points';
import { deviceStorage } from '@/platform/deviceStorage';
import { getAuth, signInAnonymously, signOut } from '@/platform/firebase/auth';
import { AUTH_MIGRATION_MARKER } from '@/services/account/transfer/journal';

jest.mock('expo-application', () => ({ getIosIdForVendorAsync: jest.fn() }));
jest.mock('expo-notifications', () => ({ getPermissionsAsync: async () => ({ status: 'denied' }) }));

const owners = getCaptureAccountInitializationOwnerUseCase();
const pushes = getManageNotificationPermissionUseCase();
const steps = {
  analytics: getSetupAnalyticsPropertiesUseCase(),
  insights: getInitializeAlgoliaInsightsUseCase(),
  document: getEnsureUserDocumentUseCase(),
  points: getInitializePointsUseCase(),
  profile: getLoadUserProfileUseCase(),
};
type Step = keyof typeof steps;

/** What a service does that is out of order. */
const faults = {
  hangs: () => new Promise<never>(() => {}),
  fails: () => Promise.reject(new Error('offline')),
};
const disturb = (step: Step, fault: keyof typeof faults) =>
  jest.spyOn(steps[step], 'execute').mockImplementation(faults[fault]);

const pass = (seconds: number) => jest.advanceTimersByTimeAsync(Math.round(seconds * 1000));

let heard: unknown[];
let isCurrent: boolean;
let devices = 0;

const hear =
  (name: string) =>
  (...values: unknown[]) =>
    void heard.push([name, ...values.filter((value) => value !== undefined)].join(' '));

/** Begins a preparation, and tells how it has ended after so many seconds. */
async function prepare(seconds: number): Promise<string> {
  const user = getAuth().currentUser!;
  let result = 'running';
  void getPrepareAccountUseCase()
    .execute({
      user,
      scope: owners.session(user.uid, () => isCurrent),
      observer: {
        documentReady: hear('document'),
        documentFailed: hear('no document'),
        pointsPending: hear('points'),
        pointsSettled: hear('balance'),
        profileLoaded: ({ name }) => hear('profile')(name),
        pointsCallbacks: {
          onUserId: () => {},
          onLoading: () => {},
          onError: () => {},
          onBalance: () => {},
          getBalance: () => 0,
        },
      },
    })
    .then((outcome) => (result = outcome));
  await pass(seconds);
  return result;
}

const everything = ['document', 'points', 'profile ', 'balance true'];

beforeAll(ready);
beforeEach(async () => {
  jest.mocked(getIosIdForVendorAsync).mockResolvedValue(`device-${++devices}`);
  await deviceStorage.removeItem(AUTH_MIGRATION_MARKER);
  await signOut(getAuth());
  await signInAnonymously(getAuth());
  [heard, isCurrent] = [[], true];
  jest.useFakeTimers();
});
afterEach(() => {
  getInitializePointsUseCase().dispose();
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('an account is ready at once, without any outside service', async () => {
  expect(await prepare(0)).toBe('ready');
  expect(heard).toEqual(everything);
});

test.each(['analytics', 'insights'] as const)('an account does without its %s', async (step) => {
  disturb(step, 'fails');
  expect(await prepare(0)).toBe('ready');
  expect(heard).toEqual(everything);

  heard = [];
  steps.points.dispose();
  disturb(step, 'hangs');
  await prepare(7.999);
  expect(heard).toEqual([]);
  await pass(0.001);
  expect(heard).toEqual(everything);
});

test('without its document an account is not ready', async () => {
  disturb('document', 'fails');
  expect(await prepare(0)).toBe('failed');
  expect(heard).toEqual(['no document']);

  disturb('document', 'hangs');
  await prepare(19.999);
  expect(heard).toHaveLength(1);
  await pass(0.001);
  expect(heard).toEqual(['no document', 'no document']);
});

test('a transfer of the account that can not be followed is told as such', async () => {
  await deviceStorage.setItem(AUTH_MIGRATION_MARKER, 'damaged');
  expect(await prepare(0)).toBe('failed');
  expect(heard).toEqual(['no document migration']);
});

test('an account can be used before its balance and its profile are there', async () => {
  disturb('points', 'fails');
  expect(await prepare(0)).toBe('points-unavailable');
  expect(heard).toEqual(['document', 'points', 'balance false', 'profile ']);

  heard = [];
  disturb('points', 'hangs');
  expect(await prepare(60)).toBe('running');
  expect(heard).toEqual(['document', 'points']);
});

test('a profile that can not be read, and a push service that fails, are no failure', async () => {
  disturb('profile', 'fails');
  jest.spyOn(pushes, 'setupNotifications').mockImplementation(() => {
    throw new Error('no push service');
  });
  expect(await prepare(0)).toBe('ready');
  expect(heard).toEqual(['document', 'points', 'balance true']);
});

test.each(['analytics', 'insights', 'document', 'points', 'profile'] as const)(
  'nothing is heard any more once the account has changed during its %s',
  async (step) => {
    let end = () => {};
    jest.spyOn(steps[step], 'execute').mockImplementation(
      () =>
        new Promise<never>((_resolve, reject) => {
          end = () => reject(new Error('late'));
        }),
    );
    expect(await prepare(0)).toBe('running');
    const before = [...heard];
    isCurrent = false;
    end();
    await pass(0);
    expect(heard).toEqual(before);
    expect(await prepare(0)).toBe('superseded');
    expect(heard).toEqual(before);
  },
);
