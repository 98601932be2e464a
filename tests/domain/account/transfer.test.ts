import { findAccount, findAccountOf, verifyToken } from '@/backend/engine/accounts';
import { getApps } from '@/backend/engine/app';
import { createProviderAccount, providerToken } from '@/backend/engine/providerAccounts';
import { account as accountArea } from '@/backend/functions/account';
import type { AnyFunctionArea, Callable } from '@/backend/functions/types';
import { getEnsureUserDocumentUseCase } from '@/domain/account/ensureUserDocument';
import { AuthorizePreparedAuthMigrationUseCase } from '@/domain/account/transfer/authorize';
import { ReconcileAuthMigrationUseCase } from '@/domain/account/transfer/reconcile';
import { SelectAuthMigrationResumeProviderUseCase } from '@/domain/account/transfer/resumeProvider';
import type { ProviderAccount } from '@/platform/accountChooser';
import { deviceStorage } from '@/platform/deviceStorage';
import {
  getAuth,
  GoogleAuthProvider,
  signInAnonymously,
  signInWithCredential,
  signOut,
} from '@/platform/firebase/auth';
import type { AuthMigrationAuthorization } from '@/rules/account/authMigration';
import { currentAccount, OWNER_CHANGED } from '@/services/account/accountScope';
import {
  AUTH_MIGRATION_MARKER,
  AuthMigrationSecureJournalRepository,
} from '@/services/account/transfer/journal';
import { AuthMigrationProtocolRepository, AuthMigrationQueue } from '@/services/account/transfer/protocol';
import { AuthMigrationTargetAuthenticationRepository } from '@/services/account/transfer/targetAuthentication';

/** Here the back end may answer with anything. */
const account: AnyFunctionArea = accountArea;
const realCallables = { ...account.callable };
const hex = (digit: string) => digit.repeat(64);
let calls: string[];
let kept: string | null;
let google: ProviderAccount;
let target: string;

class SwitchedOn extends AuthMigrationProtocolRepository {
  override enabled = () => true;
}

/** The use cases as the app has them after a start. */
function start(protocol = new AuthMigrationProtocolRepository()) {
  const secure = { read: async () => kept, write: async (text: string) => void (kept = text) };
  const shared = {
    journal: new AuthMigrationSecureJournalRepository(secure),
    protocol,
    queue: new AuthMigrationQueue(),
  };
  const principal = { providerId: google.providerId, uid: google.id };
  const authorize = new AuthorizePreparedAuthMigrationUseCase(shared);
  const reconcile = new ReconcileAuthMigrationUseCase(shared);
  return {
    protocol,
    reconcile: () => reconcile.execute(scope()),
    resumeProvider: () => new SelectAuthMigrationResumeProviderUseCase(shared).execute(scope()),
    transfer: (resumeOnly = false) => {
      const source = scope();
      const repository = new AuthMigrationTargetAuthenticationRepository(protocol);
      return authorize.execute(
        source,
        { principal, resumeOnly },
        { authorizeTarget: (ticket) => repository.authorize(source, credential(), principal, ticket) },
      );
    },
  };
}

const scope = () => currentAccount()!;
const credential = () => GoogleAuthProvider.credential(providerToken(google));

/** As much of the back end as a transfer needs: it carries one account over. */
function openBackEnd() {
  let authorization: AuthMigrationAuthorization | undefined;
  let prepared: { sourceUid: string; intendedTargetUid: string; intendedTargetAuthCreatedAt: number };
  const hint = () =>
    authorization?.state === 'authorized' ? { authorization, providerId: google.providerId } : null;
  const callables: Record<string, Callable> = {
    async onCallPrepareAuthMigrationV2(_data, { caller }) {
      const known = (await findAccountOf(google))!;
      const ticket = { intendedTargetUid: known.uid, intendedTargetAuthCreatedAt: known.createdAt };
      prepared = { sourceUid: caller!.uid, ...ticket };
      return { ticketId: hex('a'), capability: hex('b'), expiresAt: Date.now() + 60_000, ...ticket };
    },
    async onCallAuthorizeAuthMigrationTargetV2({ capability, targetIdToken }) {
      if (capability !== hex('b') || verifyToken(String(targetIdToken))?.uid !== target) throw new Error();
      const source = await findAccount(prepared.sourceUid);
      return (authorization = {
        schemaVersion: 1,
        state: 'authorized',
        planId: hex('c'),
        ticketId: hex('a'),
        sourceUid: prepared.sourceUid,
        sourceAuthCreatedAt: source!.createdAt,
        targetUid: prepared.intendedTargetUid,
        targetAuthCreatedAt: prepared.intendedTargetAuthCreatedAt,
        authorizedAt: Date.now(),
      });
    },
    onCallReadAuthMigrationRecoveryHintV2: hint,
    onCallReadAnonymousAuthenticationAdmissionV2: hint,
    onCallCheckAuthMigrationRecoveryTargetV2: hint,
    onCallRecoverAuthMigrationBindingV2({ targetIdToken }) {
      if (verifyToken(String(targetIdToken))?.uid !== target) throw new Error();
      return { authorization, principal: { providerId: google.providerId, uid: google.id } };
    },
    onCallReadAuthMigrationV2(_data, { caller }) {
      if (authorization && caller!.uid === target) authorization = { ...authorization, state: 'completed' };
      return authorization ?? null;
    },
  };
  Object.assign(account.callable!, callables);
}

beforeEach(async () => {
  calls = [];
  kept = null;
  await deviceStorage.removeItem(AUTH_MIGRATION_MARKER);
  jest.spyOn(console, 'error').mockImplementation(() => {});
  google = await createProviderAccount('google.com', {});
  await signOut(getAuth());
  target = (await signInWithCredential(getAuth(), credential())).user.uid;
  await signOut(getAuth());
  await signInAnonymously(getAuth());
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
  Object.assign(account.callable!, realCallables);
});
const listen = () => {
  for (const [name, callable] of Object.entries(account.callable!)) {
    account.callable![name] = (...asked) => {
      calls.push(name);
      return callable(...asked);
    };
  }
};

describe('while the transfer is switched off', () => {
  beforeEach(listen);

  test('an anonymous user is admitted to a provider account, and nobody else asks', async () => {
    const { protocol } = start();
    expect(await protocol.readSourceAdmission(scope())).toBeUndefined();
    await signInWithCredential(getAuth(), credential());
    await expect(protocol.readSourceAdmission(scope())).rejects.toThrow('AUTH_MIGRATION_IDENTITY_INVALID');
    expect(calls).toEqual(['onCallReadAnonymousAuthenticationAdmissionV2']);
  });

  test.each([
    ['a lost connection', () => Promise.reject(new Error('offline')), 'AUTH_MIGRATION_UNAVAILABLE'],
    ['no answer', () => new Promise(() => {}), 'AUTH_MIGRATION_UNAVAILABLE'],
    ['a malformed answer', () => ({}), 'AUTH_MIGRATION_CORRUPT'],
  ])('the admission fails with %s', async (_case, answer, message) => {
    account.callable!.onCallReadAnonymousAuthenticationAdmissionV2 = answer;
    jest.useFakeTimers();
    const admission = start().protocol.readSourceAdmission(scope());
    await Promise.all([expect(admission).rejects.toThrow(message), jest.advanceTimersByTimeAsync(30_000)]);
  });

  test('the change of the account comes before every other failure', async () => {
    account.callable!.onCallReadAnonymousAuthenticationAdmissionV2 = async () => {
      await signOut(getAuth());
      throw new Error('offline');
    };
    await expect(start().protocol.readSourceAdmission(scope())).rejects.toThrow(OWNER_CHANGED);
  });

  test('an account is prepared without asking the back end, and nothing begins', async () => {
    const { transfer, resumeProvider } = start();
    expect(await getEnsureUserDocumentUseCase().execute(scope())).toEqual({ isNewUser: true });
    await expect(transfer()).rejects.toThrow('AUTH_MIGRATION_NOT_READY');
    await expect(resumeProvider()).rejects.toThrow('AUTH_MIGRATION_NOT_READY');
    expect(calls).toEqual([]);
  });

  test.each([
    ['a mark without a journal', '1', 'AUTH_MIGRATION_CORRUPT'],
    ['an unknown mark', '2', 'AUTH_MIGRATION_CORRUPT'],
  ])('%s is told when the back end knows of no transfer', async (_case, mark, message) => {
    await deviceStorage.setItem(AUTH_MIGRATION_MARKER, mark);
    await expect(start().reconcile()).rejects.toThrow(message);
    expect(calls).toEqual(['onCallReadAuthMigrationV2']);
  });

  test('an unreadable mark is told as well', async () => {
    jest.spyOn(deviceStorage, 'getItem').mockRejectedValueOnce(new Error('broken'));
    await expect(start().reconcile()).rejects.toThrow('AUTH_MIGRATION_UNAVAILABLE');
  });
});

describe('a transfer', () => {
  beforeEach(openBackEnd);

  const switchToTarget = () => signInWithCredential(getAuth(), credential());
  const journal = () => JSON.parse(kept!);

  test('moves the device to the account that the provider account opens', async () => {
    const source = getAuth().currentUser!.uid;
    const app = start(new SwitchedOn());
    expect(await app.transfer()).toMatchObject({ sourceUid: source, targetUid: target, state: 'authorized' });
    expect(getAuth().currentUser!.uid).toBe(source);
    expect(getApps()).toHaveLength(1);
    await expect(app.reconcile()).rejects.toThrow('AUTH_MIGRATION_PENDING');

    await switchToTarget();
    await app.reconcile();
    expect(journal()).toMatchObject({ targetUid: target, authorization: { state: 'completed' } });

    // The next anonymous user of the device may go the same way.
    await signOut(getAuth());
    const next = (await signInAnonymously(getAuth())).user.uid;
    openBackEnd();
    expect(await start(new SwitchedOn()).transfer()).toMatchObject({ sourceUid: next });
  });

  test('that was interrupted is resumed after a restart', async () => {
    const authorize = account.callable!.onCallAuthorizeAuthMigrationTargetV2!;
    account.callable!.onCallAuthorizeAuthMigrationTargetV2 = async (...asked) => {
      await authorize(...asked);
      throw new Error('The answer is lost');
    };
    await expect(start(new SwitchedOn()).transfer()).rejects.toThrow('AUTH_MIGRATION_UNAVAILABLE');
    expect(getApps()).toHaveLength(1);
    expect(journal()).not.toHaveProperty('authorization');

    const app = start(new SwitchedOn());
    expect(await app.protocol.readSourceAdmission(scope())).toMatchObject({ providerId: 'google.com' });
    expect(await app.resumeProvider()).toBe('google');
    expect(await app.transfer(true)).toMatchObject({ targetUid: target });
    await switchToTarget();
    await app.reconcile();
    expect(journal()).toMatchObject({ authorizationOnly: true, authorization: { state: 'completed' } });
  });

  test('of which the back end has not heard is bound by the target', async () => {
    const app = start(new SwitchedOn());
    const authorization = await app.transfer();
    const { targetUid, targetAuthCreatedAt, authorization: _unsaved, ...prepared } = journal();
    kept = JSON.stringify(prepared);
    openBackEnd();
    account.callable!.onCallBindAuthMigrationV2 = () => ({ ...authorization, state: 'completed' });
    await switchToTarget();
    await app.reconcile();
    expect(journal()).toMatchObject({
      targetUid,
      targetAuthCreatedAt,
      authorization: { state: 'completed' },
    });
  });

  test('of another anonymous account blocks the device, and there is nothing to resume', async () => {
    await start(new SwitchedOn()).transfer();
    await signOut(getAuth());
    await signInAnonymously(getAuth());
    openBackEnd();
    const app = start(new SwitchedOn());
    await expect(app.transfer()).rejects.toThrow('AUTH_MIGRATION_BUSY');
    await deviceStorage.removeItem(AUTH_MIGRATION_MARKER);
    await expect(app.transfer(true)).rejects.toThrow('AUTH_MIGRATION_NOT_READY');
    await expect(app.resumeProvider()).rejects.toThrow('AUTH_MIGRATION_NOT_READY');
  });

  test('needs the very account that the ticket names', async () => {
    const prepare = account.callable!.onCallPrepareAuthMigrationV2!;
    account.callable!.onCallPrepareAuthMigrationV2 = async (...asked) => ({
      ...((await prepare(...asked)) as object),
      intendedTargetAuthCreatedAt: 1,
    });
    await expect(start(new SwitchedOn()).transfer()).rejects.toThrow('AUTH_MIGRATION_IDENTITY_INVALID');
    expect(getApps()).toHaveLength(1);
  });
});
