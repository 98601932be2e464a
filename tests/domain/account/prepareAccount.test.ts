import { getIosIdForVendorAsync } from 'expo-application';

import {
  getInitializeAlgoliaInsightsUseCase,
  getSetupAnalyticsPropertiesUseCase,
} from '@/domain/account/accountAnalytics';
import { getEnsureUserDocumentUseCase } from '@/domain/account/ensureUserDocument';
import { getLoadUserProfileUseCase } from '@/domain/account/loadUserProfile';
import { getPrepareAccountUseCase } from '@/domain/account/prepareAccount';
import { getInitializePointsUseCase } from '@/domain/points/initializePoints';
import { deviceStorage } from '@/platform/deviceStorage';
import * as phone from '@/platform/notifications';
import { currentAccount } from '@/services/account/accountScope';
import { AUTH_MIGRATION_MARKER } from '@/services/account/transfer/journal';
import { invalidateAccountPreparation } from '@/state/slices/accountPreparationSlice';
import { setServiceStatus } from '@/state/slices/appSlice';
import { store } from '@/state/store';

import { signInAnew } from '../../helpers/account';

jest.mock('expo-application', () => ({ getIosIdForVendorAsync: jest.fn() }));
jest.mock('expo-notifications', () => ({ getPermissionsAsync: async () => ({ status: 'denied' }) }));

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

/** How the store shows the account, each change in turn. */
let told: string[] = [];
let shown: Record<string, unknown> = {};
function look() {
  const { accountPreparation, app, auth } = store.getState();
  const { status, failure } = accountPreparation;
  const now = {
    account: [status, failure].filter(Boolean).join(': '),
    points: app.initialization.progress.points,
    profile: auth.profile ? 'known' : 'unknown',
  };
  for (const [part, state] of Object.entries(now)) if (shown[part] !== state) told.push(`${part} ${state}`);
  shown = now;
}
store.subscribe(look);

/** Begins a preparation, and gives it so many seconds. */
async function prepare(seconds: number): Promise<string[]> {
  store.dispatch(invalidateAccountPreparation());
  store.dispatch(setServiceStatus({ service: 'points', status: 'done' }));
  told = [];
  void getPrepareAccountUseCase().execute(currentAccount()!);
  await pass(seconds);
  return told;
}

const everything = ['account ready', 'points pending', 'profile known', 'points done'];

let devices = 0;
beforeEach(async () => {
  jest.mocked(getIosIdForVendorAsync).mockResolvedValue(`device-${++devices}`);
  await deviceStorage.removeItem(AUTH_MIGRATION_MARKER);
  told = [];
  await signInAnew();
  jest.useFakeTimers();
});
afterEach(() => {
  steps.points.dispose();
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('an account is ready at once, without any outside service', async () => {
  expect(await prepare(0)).toEqual(everything);
});

test.each(['analytics', 'insights'] as const)('an account does without its %s', async (step) => {
  disturb(step, 'fails');
  expect(await prepare(0)).toEqual(everything);

  await signInAnew();
  disturb(step, 'hangs');
  expect(await prepare(7.999)).toEqual([]);
  await pass(0.001);
  expect(told).toEqual(everything);
});

test('without its document an account is not ready', async () => {
  disturb('document', 'fails');
  expect(await prepare(0)).toEqual(['account error']);

  disturb('document', 'hangs');
  expect(await prepare(19.999)).toEqual([]);
  await pass(0.001);
  expect(told).toEqual(['account error']);
});

test('a transfer of the account that can not be followed is told as such', async () => {
  await deviceStorage.setItem(AUTH_MIGRATION_MARKER, 'damaged');
  expect(await prepare(0)).toEqual(['account error: migration']);
});

test('an account can be used before its balance and its profile are there', async () => {
  disturb('points', 'fails');
  expect(await prepare(0)).toEqual(['account ready', 'points pending', 'points error', 'profile known']);

  await signInAnew();
  disturb('points', 'hangs');
  expect(await prepare(60)).toEqual(['account ready', 'points pending']);
});

test('a profile that can not be read, and a push service that fails, are no failure', async () => {
  disturb('profile', 'fails');
  jest.spyOn(phone, 'mayNotify').mockResolvedValue(true);
  const register = jest.spyOn(phone, 'getPushAddress').mockRejectedValue(new Error('no push service'));
  expect(await prepare(0)).toEqual(['account ready', 'points pending', 'points done']);
  expect(register).toHaveBeenCalled();
});

test.each(['analytics', 'insights', 'document', 'points', 'profile'] as const)(
  'nothing is told any more once another preparation has begun during its %s',
  async (step) => {
    let end = () => {};
    const held = new Promise<never>((_resolve, reject) => {
      end = () => reject(new Error('late'));
    });
    jest.spyOn(steps[step], 'execute').mockReturnValue(held);
    await prepare(0);
    store.dispatch(invalidateAccountPreparation());
    told = [];
    end();
    await pass(60);
    expect(told).toEqual([]);
  },
);
