import { createProviderAccount, providerToken } from '@/backend/engine/providerAccounts';
import { look, server } from '@/backend/engine/server';
import { points } from '@/backend/functions/points';
import { getInitializeAccountSessionUseCase } from '@/domain/shell/initializeAccountSession';
import { getAuth, GoogleAuthProvider, signInWithCredential } from '@/platform/firebase/auth';
import { serializeUser } from '@/rules/account/user';
import { currentAccount } from '@/services/account/accountScope';
import { markPendingConsent } from '@/services/account/pendingConsent';
import { setUser } from '@/state/slices/authSlice';
import { store } from '@/state/store';

import { signInAnew } from '../../helpers/account';

jest.mock('expo-notifications', () => ({
  getPermissionsAsync: async () => ({ status: 'denied' }),
  setBadgeCountAsync: async () => {},
}));

const DAY = 24 * 60 * 60 * 1000;
const document = (path: string) => look(({ documents }) => documents.get(path));
const streak = () => {
  const { consecutiveLoginDays, lastLoginDate } = store.getState().auth;
  return [consecutiveLoginDays, lastLoginDate];
};
const relationship = () => document(`users/${uid}/relationships/chat-1`);
const status = () => store.getState().app.initialization.progress;
const begin = () => getInitializeAccountSessionUseCase().execute(currentAccount()!);

const countToday = points.callable!.onCallUpdateStreak!;
const backEnd = jest.fn(countToday);
let now: number;
let uid: string;

beforeAll(() => {
  points.callable!.onCallUpdateStreak = backEnd;
});
beforeEach(async () => {
  now = Date.parse('2026-03-01T15:30:00Z'); // half past midnight in Japan
  jest.spyOn(Date, 'now').mockImplementation(() => now);
  backEnd.mockClear();
  uid = (await signInAnew()).userId;
});
afterEach(() => jest.restoreAllMocks());

test('a day counts once, and brings the user closer to every character', async () => {
  const record = { intimacy: 40, axisValues: [1, 1, 1, 1, 1], nickname: 'Bo' };
  server.change(({ documents }) => documents.set(`users/${uid}/relationships/chat-1`, record));
  await begin();
  expect(streak()).toEqual([1, '2026-03-02']);
  const closer = { intimacy: 43, axisValues: [9, 9, 8, 9, 8], level: 0, interactionCount: 1, nickname: 'Bo' };
  expect(relationship()).toMatchObject(closer);
  expect(store.getState().relationship.relationships['chat-1']).toMatchObject(closer);

  await begin();
  expect(backEnd).toHaveBeenCalledTimes(1);
  expect(relationship()).toMatchObject({ intimacy: 43 });

  now += DAY;
  await begin();
  expect(streak()).toEqual([2, '2026-03-03']);
  expect(relationship()).toMatchObject({ intimacy: 47, interactionCount: 2 });
});

test.each([
  { success: true, updated: true, consecutiveLoginDays: 1.5, lastLoginDate: '2026-03-02' },
  { success: true, updated: true, consecutiveLoginDays: 3, lastLoginDate: '2026-3-2' },
  { success: false, updated: true, consecutiveLoginDays: 3, lastLoginDate: '2026-03-02' },
])('after the answer %j the known streak stays', async (answer) => {
  const known = { consecutiveLoginDays: 4, lastLoginDate: '2026-02-20' };
  server.change(({ documents }) => documents.merge(`users/${uid}`, known));
  backEnd.mockReturnValueOnce({ ...answer, wasBroken: false });
  await begin();
  expect(streak()).toEqual([4, '2026-02-20']);
  // Nothing else suffers from it.
  expect(status()).toMatchObject({ streak: 'error', chatSettings: 'done', engagement: 'done' });
});

test('an agreement that waited is recorded for the user who gave it, and for nobody else', async () => {
  const google = await createProviderAccount('google.com', {});
  const signInWithGoogle = async () => {
    const { user } = await signInWithCredential(
      getAuth(),
      GoogleAuthProvider.credential(providerToken(google)),
    );
    store.dispatch(setUser(serializeUser(user)));
    return user.uid;
  };
  const recorded = (user: string) => document(`users/${user}`)?.consent;

  const giver = await signInWithGoogle();
  await markPendingConsent(giver, 'v2');
  uid = (await signInAnew()).userId;
  await begin();
  expect(recorded(uid)).toBeUndefined();

  uid = await signInWithGoogle();
  expect(uid).toBe(giver);
  // Before the first agreement is recorded there is another one.
  await Promise.all([begin(), markPendingConsent(uid, 'v3')]);
  expect(recorded(uid)).toEqual({ aiDataSharing: { version: 'v2', agreedAt: now } });
  await begin();
  expect(recorded(uid)).toMatchObject({ aiDataSharing: { version: 'v3' } });
  server.change(({ documents }) => documents.merge(`users/${uid}`, { consent: null }));
  await begin();
  expect(recorded(uid)).toBeNull();
});

test('what the user had blocked and set is known again', async () => {
  server.change(({ documents }) => {
    documents.set(`users/${uid}/blockedUsers/older`, { blockedNickname: 'A', blockedAt: 1000 });
    documents.set(`users/${uid}/blockedUsers/newer`, { blockedAt: 2000 });
    documents.merge(`users/${uid}`, { settings: { autoPlayAudio: false } });
  });
  await begin();
  const { block, chatSettings } = store.getState();
  expect(block.blockedUserIds).toEqual(['newer', 'older']);
  expect(chatSettings.settings.autoPlayAudio).toBe(false);
});
