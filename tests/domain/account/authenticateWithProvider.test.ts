import {
  createProviderAccount,
  providerToken,
  type ProviderAccount,
} from '@/backend/engine/providerAccounts';
import {
  AuthenticateWithProviderUseCase,
  type AuthActionCallbacks,
} from '@/domain/account/authenticateWithProvider';
import {
  getAuth,
  GoogleAuthProvider,
  signInAnonymously,
  signInWithCredential,
  signOut,
  type User,
} from '@/platform/firebase/auth';
import { providerSignIn } from '@/platform/providerSignIn';
import { AccountInitializationOwnerRepository, OWNER_CHANGED } from '@/services/account/accountOwner';
import { ProviderAuthenticationRepository } from '@/services/account/providerAuthentication';
import { AuthMigrationProtocolRepository } from '@/services/account/transfer/protocol';
import type { AuthMigrationAuthorization } from '@/services/account/transfer/records';

class SwitchedOn extends AuthMigrationProtocolRepository {
  override enabled = () => true;
}

const migration = { prepare: jest.fn(), reconcile: jest.fn() };
const callbacks = {
  publish: jest.fn(),
  prepareBonus: jest.fn<Promise<void>, Parameters<AuthActionCallbacks['prepareBonus']>>(),
  confirmSwitch: jest.fn(),
};
const providers = new ProviderAuthenticationRepository(
  new AccountInitializationOwnerRepository(),
  new SwitchedOn(),
);
const useCase = new AuthenticateWithProviderUseCase(providers, migration);
const link = () => useCase.execute('google', 'link', () => true, callbacks);

let google: ProviderAccount;
let anonymous: User;

beforeEach(async () => {
  jest.clearAllMocks();
  google = await createProviderAccount('google.com', {});
  const proof = { accountId: google.id, idToken: providerToken(google) };
  jest.spyOn(providerSignIn.google, 'pick').mockResolvedValue(proof);
  jest.spyOn(providerSignIn.google, 'proveAgain').mockResolvedValue(proof);
  await signOut(getAuth());
  anonymous = (await signInAnonymously(getAuth())).user;
});

test.each([
  ['at first', () => callbacks.prepareBonus.mockRejectedValueOnce(new Error(OWNER_CHANGED))],
  ['at all', () => callbacks.prepareBonus.mockRejectedValue(new Error('the device is full'))],
])('a bonus that can not be noted %s does not undo the link', async (_case, obstruct) => {
  obstruct();
  expect(await link()).toBe(anonymous);
  expect(callbacks.prepareBonus).toHaveBeenCalledTimes(2);
  callbacks.prepareBonus.mockReset();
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
    migration.prepare.mockResolvedValue(authorization);
  });

  test('takes over what the anonymous one holds, and its bonus', async () => {
    expect(await link()).toMatchObject({ uid: target.uid });
    expect(callbacks.confirmSwitch).not.toHaveBeenCalled();
    expect(migration.prepare.mock.lastCall.slice(-1)).toEqual([false]);
    expect(migration.reconcile.mock.lastCall[0]).toBe(target.uid);
    expect(callbacks.prepareBonus.mock.lastCall![0]).toBe(target.uid);
  });

  test('is also reached by taking up an interrupted transfer, which takes an anonymous user', async () => {
    await useCase.execute('google', 'migration-resume', () => true, callbacks);
    expect(migration.prepare.mock.lastCall.slice(-1)).toEqual([true]);
    expect(getAuth().currentUser!.uid).toBe(target.uid);
    const again = useCase.execute('google', 'migration-resume', () => true, callbacks);
    await expect(again).rejects.toThrow('AUTH_MIGRATION_NOT_READY');
  });

  test.each([
    ['another source', { sourceUid: 'other' }],
    ['another target', { targetUid: 'other' }],
    ['the anonymous account itself', () => ({ targetUid: anonymous.uid })],
  ])('is not shown when the back end has given leave for %s', async (_case, change) => {
    Object.assign(authorization, typeof change === 'function' ? change() : change);
    await expect(link()).rejects.toThrow('AUTH_MIGRATION_IDENTITY_INVALID');
    expect(callbacks.publish).not.toHaveBeenCalled();
  });
});
