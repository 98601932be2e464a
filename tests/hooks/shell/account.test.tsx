import { act, waitFor } from '@testing-library/react-native';

import { createProviderAccount, providerToken } from '@/backend/engine/providerAccounts';
import { ready } from '@/backend/engine/server';
import { getMeasureLocalFlowUseCase } from '@/domain/analytics/measureLocalFlow';
import { selectLaunchCover } from '@/domain/shell/launchState';
import * as auth from '@/platform/firebase/auth';
import * as firestore from '@/platform/firebase/firestore';
import * as phone from '@/platform/notifications';
import { hideToast, toastState } from '@/platform/toast';
import { currentAccount } from '@/services/account/accountScope';
import { AuthMigrationFailure } from '@/services/account/transfer/failure';
import { localFlowMeasurement } from '@/services/analytics/flowRecorder';
import { UserEngagementService } from '@/services/analytics/userEngagement';
import { invalidateAccountPreparation } from '@/state/slices/accountPreparationSlice';
import { restartInitialization } from '@/state/slices/appSlice';
import { store } from '@/state/store';

import { removeAll } from '../../helpers/backEnd';
import { openApp, untilReady } from '../../helpers/openApp';

const { getAuth, getIdToken, GoogleAuthProvider, signInAnonymously, signInWithCredential, signOut } = auth;
const { dispatch, getState } = store;
const uid = () => getState().auth.user?.uid;
const cover = () => selectLaunchCover(getState());
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

/** Whom and what the user saw, in turn. */
const seen: unknown[] = [];
store.subscribe(() => {
  const view = [uid(), cover()];
  if (String(view) !== String(seen.at(-1))) seen.push(view);
});

/** Phones make a new record of the user with every new token. */
async function renewUser(): Promise<void> {
  const client = getAuth() as { currentUser: auth.User | null };
  await getIdToken(client.currentUser!);
  client.currentUser = Object.create(client.currentUser);
  await getIdToken(client.currentUser!, true);
}

let app: ReturnType<typeof openApp>;
beforeAll(ready);
beforeEach(async () => {
  await signOut(getAuth());
  await removeAll('initialPointsDevices');
  app = openApp();
  await untilReady();
  seen.length = 0;
});
afterEach(() => {
  app.unmount();
  hideToast();
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test('the first launch leads to an account with its first points, and its session begins once', async () => {
  await waitFor(() => expect(getState().points.points).toBe(300));
  await waitFor(() => expect(getState().auth.consecutiveLoginDays).toBe(1));
  expect(getState().app.initialization).toMatchObject({ phase: 'complete', errors: [] });
  act(() => void dispatch(invalidateAccountPreparation()));
  await untilReady();
  expect(await UserEngagementService.getInstance().getEngagementData(currentAccount()!)).toMatchObject({
    totalSessions: 1,
  });
});

test('another user takes the place of the first one at once, and gets an own session', async () => {
  const flows = getMeasureLocalFlowUseCase();
  flows.enabled = true;
  const badge = jest.spyOn(phone, 'setBadge');
  const first = uid();
  const google = GoogleAuthProvider.credential(providerToken(await createProviderAccount('google.com', {})));
  await act(() => signInWithCredential(getAuth(), google));
  await untilReady();
  expect(uid()).not.toBe(first);
  expect(badge.mock.calls).toEqual([[0]]);
  expect(seen).toEqual([
    [first, 'loading'],
    [uid(), 'loading'],
    [uid(), null],
  ]);
  await waitFor(() => expect(getState().auth.consecutiveLoginDays).toBe(1));
  const waits = localFlowMeasurement.report().records.map(({ flow, status }) => [flow, status]);
  expect(waits).toEqual([['account_switch', 'completed']]);
  flows.enabled = false;
});

test('a user who signs out and comes back at once is prepared anew, and stays in sight of the store', async () => {
  const google = GoogleAuthProvider.credential(providerToken(await createProviderAccount('google.com', {})));
  await act(() => signInWithCredential(getAuth(), google));
  await untilReady();
  const [user, account] = [uid(), currentAccount()!];
  seen.length = 0;
  await act(() => signOut(getAuth()));
  await act(() => signInWithCredential(getAuth(), google));
  await untilReady();
  expect(seen).toEqual([
    [user, 'loading'],
    [user, null],
  ]);
  expect([account.isCurrent(), currentAccount()!.userId]).toEqual([false, user]);
});

test.each([
  [299, false],
  [300, true],
])('after %i ms without a user the app knows of it: %p', async (ms, isKnown) => {
  const first = uid();
  jest.useFakeTimers();
  await act(() => signOut(getAuth()));
  await pass(ms);
  await act(() => signInAnonymously(getAuth()));
  await pass(1000);
  const absence = isKnown ? [[undefined, 'loading']] : [];
  expect(seen).toEqual([[first, 'loading'], ...absence, [uid(), 'loading'], [uid(), null]]);
});

test('a user whose account is gone gets a new one', async () => {
  jest.useFakeTimers();
  await act(() => signOut(getAuth()));
  await pass(10_000);
  expect(uid()).toBeUndefined();
  await pass(1000);
  expect([typeof uid(), cover()]).toEqual(['string', null]);
});

test('a renewed record of the user covers no screen, and does not end a preparation', async () => {
  const { revision } = getState().accountPreparation;
  await act(renewUser);
  expect(getState().accountPreparation.revision).toBe(revision);

  const { runTransaction } = firestore;
  const transactions = jest.spyOn(firestore, 'runTransaction').mockImplementationOnce(async (...request) => {
    await renewUser();
    return runTransaction(...request);
  });
  await act(() => signOut(getAuth()));
  await act(() => signInAnonymously(getAuth()));
  await untilReady();
  expect(transactions).toHaveBeenCalledTimes(1);
  expect(seen).not.toContainEqual([uid(), 'account-failed']);
});

test('a preparation that another user has overtaken changes nothing any more', async () => {
  let letGo = (_error: Error) => {};
  const held = new Promise<never>((_resolve, reject) => {
    letGo = reject;
  });
  jest.spyOn(firestore, 'runTransaction').mockReturnValueOnce(held);
  const signInAnew = async () => {
    await signOut(getAuth());
    await signInAnonymously(getAuth());
  };
  await act(signInAnew);
  expect(cover()).toBe('loading');
  await act(signInAnew);
  await untilReady();
  await act(async () => letGo(new Error('late')));
  expect(cover()).toBeNull();
});

test('a failed preparation is shown, and may be repeated', async () => {
  jest.spyOn(firestore, 'runTransaction').mockRejectedValueOnce(new Error('offline'));
  await act(() => signOut(getAuth()));
  await act(() => signInAnonymously(getAuth()));
  await waitFor(() => expect(cover()).toBe('account-failed'));
  const { revision } = getState().accountPreparation;
  const { retryPreparation } = app.result.current;
  act(() => {
    retryPreparation();
    retryPreparation();
  });
  expect(getState().accountPreparation).toMatchObject({ revision: revision + 1, status: 'pending' });
  await untilReady();
});

test('an interrupted transfer is offered to go on, and says when it can not', async () => {
  expect(app.result.current.transfer.available).toBe(false);
  jest.spyOn(firestore, 'runTransaction').mockRejectedValueOnce(new AuthMigrationFailure('PENDING'));
  await act(() => signOut(getAuth()));
  await act(() => signInAnonymously(getAuth()));
  await waitFor(() => expect(app.result.current.transfer.available).toBe(true));
  await act(() => app.result.current.transfer.resume());
  expect(toastState.current()).toMatchObject({ text1: 'Account transfer needs confirmation' });
  expect(app.result.current.transfer.busy).toBe(false);
});

test('without a sign-in the start fails, and may be repeated once at a time', async () => {
  app.unmount();
  await signOut(getAuth());
  const signIn = jest.spyOn(auth, 'signInAnonymously').mockRejectedValueOnce(new Error('offline'));
  app = openApp();
  await waitFor(() => expect(cover()).toBe('start-failed'));
  act(() => {
    dispatch(restartInitialization());
    dispatch(restartInitialization());
  });
  await untilReady();
  expect(signIn).toHaveBeenCalledTimes(2);
});
