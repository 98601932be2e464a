import { createProviderAccount, providerToken } from '@/backend/engine/providerAccounts';
import { getAuthenticateWithProviderUseCase } from '@/domain/account/authenticateWithProvider';
import { getAuthorizePreparedAuthMigrationUseCase } from '@/domain/account/transfer/authorize';
import { getReconcileAuthMigrationUseCase } from '@/domain/account/transfer/reconcile';
import { getTransferServices } from '@/domain/account/transfer/step';
import type { ProviderAccount } from '@/platform/accountChooser';
import {
  getAuth,
  GoogleAuthProvider,
  signInAnonymously,
  signInWithCredential,
  signOut,
  type User,
} from '@/platform/firebase/auth';
import { providerSignIn } from '@/platform/firebase/providerSignIn';
import type { AuthMigrationAuthorization } from '@/rules/account/authMigration';
import { currentAccount } from '@/services/account/accountScope';
import * as journal from '@/services/account/signInBonusJournal';
import { clearUser } from '@/state/slices/authSlice';
import { store } from '@/state/store';

const authorize = jest.spyOn(getAuthorizePreparedAuthMigrationUseCase(), 'execute');
const reconcile = jest.spyOn(getReconcileAuthMigrationUseCase(), 'execute').mockResolvedValue();
jest.spyOn(getTransferServices().protocol, 'enabled').mockReturnValue(true);

const confirmSwitch = jest.fn();
const enter = (intent: 'link' | 'migration-resume') =>
  getAuthenticateWithProviderUseCase().execute(
    currentAccount()!,
    { provider: 'google', intent },
    { confirmSwitch },
  );
const shown = () => store.getState().auth.user?.uid;

let google: ProviderAccount;
let anonymous: User;

beforeEach(async () => {
  jest.clearAllMocks();
  store.dispatch(clearUser());
  google = await createProviderAccount('google.com', {});
  const proof = { accountId: google.id, idToken: providerToken(google) };
  jest.spyOn(providerSignIn.google, 'pick').mockResolvedValue(proof);
  jest.spyOn(providerSignIn.google, 'proveAgain').mockResolvedValue(proof);
  await signOut(getAuth());
  anonymous = (await signInAnonymously(getAuth())).user;
});

test('a bonus that can not be noted does not undo the link', async () => {
  jest.spyOn(journal, 'noteBonus').mockRejectedValueOnce(new Error('the device is full'));
  expect(await enter('link')).toBe(anonymous);
  expect(store.getState().auth.user).toMatchObject({ uid: anonymous.uid, isAnonymous: false });
});

describe('with the transfer switched on, an account that exists already', () => {
  let target: User;
  let authorization: AuthMigrationAuthorization;
  const createdAt = ({ metadata }: User) => Date.parse(metadata.creationTime!);

  beforeEach(async () => {
    const credential = GoogleAuthProvider.credential(providerToken(google));
    target = (await signInWithCredential(getAuth(), credential)).user;
    anonymous = (await signInAnonymously(getAuth())).user;
    authorization = {
      sourceUid: anonymous.uid,
      targetUid: target.uid,
      targetAuthCreatedAt: createdAt(target),
    } as AuthMigrationAuthorization;
    authorize.mockResolvedValue(authorization);
  });

  test('takes over what the anonymous one holds, and its bonus', async () => {
    expect(await enter('link')).toMatchObject({ uid: target.uid });
    expect(confirmSwitch).not.toHaveBeenCalled();
    expect(authorize.mock.lastCall![1]).toMatchObject({ resumeOnly: false });
    expect(reconcile.mock.lastCall![0].userId).toBe(target.uid);
    expect(shown()).toBe(target.uid);
    expect(await journal.isBonusPending(currentAccount()!)).toBe(true);
  });

  test('is also reached by taking up an interrupted transfer, which takes an anonymous user', async () => {
    await enter('migration-resume');
    expect(authorize.mock.lastCall![1]).toMatchObject({ resumeOnly: true });
    expect(getAuth().currentUser!.uid).toBe(target.uid);
    await expect(enter('migration-resume')).rejects.toThrow('AUTH_MIGRATION_NOT_READY');
  });

  test.each([
    ['another source', { sourceUid: 'other' }],
    ['another target', { targetUid: 'other' }],
    ['the anonymous account itself', () => ({ targetUid: anonymous.uid })],
  ])('is not shown when the back end has given leave for %s', async (_case, change) => {
    Object.assign(authorization, typeof change === 'function' ? change() : change);
    await expect(enter('link')).rejects.toThrow('AUTH_MIGRATION_IDENTITY_INVALID');
    expect(shown()).toBeUndefined();
  });
});
