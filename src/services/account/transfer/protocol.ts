import { getAuth, getIdToken, getIdTokenResult } from '@/platform/firebase/auth';
import type {
  AuthMigrationAuthorization,
  AuthMigrationCapability,
  AuthMigrationPrincipal,
  AuthMigrationRecoveryHint,
  AuthMigrationRecoveryReceipt,
} from '@/rules/account/authMigration';
import { TaskQueue } from '@/rules/shared/taskQueue';
import { callFunction } from '@/services/api';

import { assertCurrent, whileCurrent, type AccountScope } from '../accountScope';
import { demand, orUnavailable } from './failure';
import {
  assertSameMigrationAuthorization,
  parseMigrationAuthorization,
  parseMigrationCapability,
  parseMigrationPrincipal,
  parseMigrationRecoveryHint,
  parseMigrationRecoveryReceipt,
} from './records';

/** The signed-in user, as far as a transfer looks at them. */
export interface AuthMigrationIdentity {
  uid: string;
  isAnonymous: boolean;
  authCreatedAt: number;
  /** The Google and Apple accounts that open the account. */
  principals: AuthMigrationPrincipal[];
}

/** One step of a transfer at a time. */
export class AuthMigrationQueue {
  private readonly queue = new TaskQueue();

  async run<T>(account: AccountScope, task: () => Promise<T>): Promise<T> {
    assertCurrent(account);
    return this.queue.run('transfer', () => whileCurrent(account, task));
  }
}

/** Whether the record tells of a transfer that leaves this very account. */
export const isSource = (
  record: { sourceUid: string; sourceAuthCreatedAt: number },
  identity: AuthMigrationIdentity,
) => record.sourceUid === identity.uid && record.sourceAuthCreatedAt === identity.authCreatedAt;

const LIMIT = { timeout: 30_000 };

/** What a transfer asks of the back end. While it is switched off, only the reading steps and `bind` go there. */
export class AuthMigrationProtocolRepository {
  enabled(): boolean {
    return false;
  }

  assertEnabled(): void {
    demand(this.enabled(), 'NOT_READY');
  }

  identity(account: AccountScope): AuthMigrationIdentity {
    const user = this.user(account);
    const authCreatedAt = Date.parse(user.metadata.creationTime ?? '');
    demand(authCreatedAt > 0, 'IDENTITY_INVALID');
    return {
      uid: user.uid,
      isAnonymous: user.isAnonymous,
      authCreatedAt,
      principals: user.providerData
        .filter(({ providerId }) => providerId === 'google.com' || providerId === 'apple.com')
        .map(({ providerId, uid }) => parseMigrationPrincipal({ providerId, uid })),
    };
  }

  /** The identity of an anonymous user, who alone can be left for another account. */
  source(account: AccountScope): AuthMigrationIdentity {
    const identity = this.identity(account);
    demand(identity.isAnonymous, 'IDENTITY_INVALID');
    return identity;
  }

  async prepare(account: AccountScope, principal: AuthMigrationPrincipal): Promise<AuthMigrationCapability> {
    const { providerId, uid } = parseMigrationPrincipal(principal);
    this.assertEnabled();
    const target = { targetProviderId: providerId, targetProviderUid: uid };
    return parseMigrationCapability(
      await this.callAsSource(account, (source) =>
        callFunction(account, 'onCallPrepareAuthMigrationV2', { ...source, ...target }, LIMIT),
      ),
    );
  }

  async authorizeBeforeSwitch(
    account: AccountScope,
    proof: AuthMigrationCapability,
    targetIdToken: string,
  ): Promise<AuthMigrationAuthorization> {
    const { ticketId, capability, intendedTargetUid } = parseMigrationCapability(proof);
    this.assertEnabled();
    demand(targetIdToken, 'IDENTITY_INVALID');
    const data = { expectedTargetUid: intendedTargetUid, ticketId, capability, targetIdToken };
    return parseMigrationAuthorization(
      await this.callAsSource(account, (source) =>
        callFunction(account, 'onCallAuthorizeAuthMigrationTargetV2', { ...source, ...data }, LIMIT),
      ),
    );
  }

  async recoveryHint(account: AccountScope): Promise<AuthMigrationRecoveryHint | undefined> {
    this.assertEnabled();
    return this.readHint(account, 'onCallReadAuthMigrationRecoveryHintV2');
  }

  /** Whether an anonymous user may take on a provider account, or has a transfer to resume first. */
  readSourceAdmission(account: AccountScope): Promise<AuthMigrationRecoveryHint | undefined> {
    return this.readHint(account, 'onCallReadAnonymousAuthenticationAdmissionV2');
  }

  async preflightRecovery(
    account: AccountScope,
    principal: AuthMigrationPrincipal,
    hint: AuthMigrationRecoveryHint,
  ): Promise<AuthMigrationRecoveryHint> {
    this.assertEnabled();
    const { providerId, uid } = parseMigrationPrincipal(principal);
    const { authorization } = parseMigrationRecoveryHint(hint);
    demand(hint.providerId === providerId, 'IDENTITY_INVALID');
    demand(isSource(authorization, this.source(account)), 'IDENTITY_INVALID');
    const target = { targetProviderId: providerId, targetProviderUid: uid };
    const answer = parseMigrationRecoveryHint(
      await this.callAsSource(account, (source) =>
        callFunction(
          account,
          'onCallCheckAuthMigrationRecoveryTargetV2',
          { ...source, ...target, expectedPlanId: authorization.planId },
          LIMIT,
        ),
      ),
    );
    assertSameMigrationAuthorization(authorization, answer.authorization);
    demand(answer.providerId === providerId, 'IDENTITY_INVALID');
    return answer;
  }

  async recoverBinding(account: AccountScope, targetIdToken: string): Promise<AuthMigrationRecoveryReceipt> {
    this.assertEnabled();
    demand(targetIdToken, 'IDENTITY_INVALID');
    const receipt = parseMigrationRecoveryReceipt(
      await this.callAsSource(account, (source) =>
        callFunction(account, 'onCallRecoverAuthMigrationBindingV2', { ...source, targetIdToken }, LIMIT),
      ),
    );
    demand(isSource(receipt.authorization, this.identity(account)), 'CORRUPT');
    return receipt;
  }

  async bind(account: AccountScope, proof: AuthMigrationCapability): Promise<AuthMigrationAuthorization> {
    const { ticketId, capability } = parseMigrationCapability(proof);
    const data = { expectedTargetUid: account.userId, ticketId, capability };
    return parseMigrationAuthorization(
      await this.call(account, () => callFunction(account, 'onCallBindAuthMigrationV2', data, LIMIT)),
    );
  }

  async read(account: AccountScope): Promise<AuthMigrationAuthorization | undefined> {
    const answer = await this.call(account, () =>
      callFunction(account, 'onCallReadAuthMigrationV2', { expectedUid: account.userId }, LIMIT),
    );
    return answer === null ? undefined : parseMigrationAuthorization(answer);
  }

  private user(account: AccountScope) {
    assertCurrent(account);
    return getAuth().currentUser!;
  }

  private async readHint(
    account: AccountScope,
    name: 'onCallReadAuthMigrationRecoveryHintV2' | 'onCallReadAnonymousAuthenticationAdmissionV2',
  ): Promise<AuthMigrationRecoveryHint | undefined> {
    const answer = await this.callAsSource(account, (source) => callFunction(account, name, source, LIMIT));
    if (answer === null) return undefined;
    const hint = parseMigrationRecoveryHint(answer);
    demand(isSource(hint.authorization, this.identity(account)), 'CORRUPT');
    return hint;
  }

  private async callAsSource<T>(
    account: AccountScope,
    ask: (source: { expectedSourceUid: string }) => Promise<T>,
  ): Promise<T> {
    demand(this.user(account).isAnonymous, 'IDENTITY_INVALID');
    return this.call(account, () => ask({ expectedSourceUid: account.userId }), ['anonymous']);
  }

  private async call<T>(
    account: AccountScope,
    ask: () => Promise<T>,
    allowed = ['anonymous', 'google.com', 'apple.com'],
  ): Promise<T> {
    const user = this.user(account);
    return orUnavailable(account, async () => {
      const { signInProvider } = await getIdTokenResult(user);
      assertCurrent(account);
      // The token is from before the account was linked.
      if (!user.isAnonymous && signInProvider === 'anonymous') await getIdToken(user, true);
      assertCurrent(account);
      demand(allowed.includes(signInProvider ?? ''), 'IDENTITY_INVALID');
      return ask();
    });
  }
}
