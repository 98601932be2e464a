import { getAuth, getIdToken, getIdTokenResult } from '@/platform/firebase/auth';
import { createCloudFunctionsClient } from '@/services/api';
import { TaskQueue } from '@/services/shared/taskQueue';

import { assertCurrent, whileCurrent, type AccountScope } from '../accountOwner';
import { captureOwner } from '../currentOwner';
import { demand, orUnavailable } from './failure';
import {
  assertSameMigrationAuthorization,
  parseMigrationAuthorization,
  parseMigrationCapability,
  parseMigrationPrincipal,
  parseMigrationRecoveryHint,
  parseMigrationRecoveryReceipt,
  type AuthMigrationAuthorization,
  type AuthMigrationCapability,
  type AuthMigrationPrincipal,
  type AuthMigrationRecoveryHint,
  type AuthMigrationRecoveryReceipt,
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

  async run<T>(scope: AccountScope, task: () => Promise<T>): Promise<T> {
    assertCurrent(scope.isCurrent);
    return this.queue.run('transfer', () => whileCurrent(scope.isCurrent, task));
  }
}

/** Whether the record tells of a transfer that leaves this very account. */
export const isSource = (
  record: { sourceUid: string; sourceAuthCreatedAt: number },
  identity: AuthMigrationIdentity,
) => record.sourceUid === identity.uid && record.sourceAuthCreatedAt === identity.authCreatedAt;

/** What a transfer asks of the back end. While it is switched off, only the reading steps and `bind` go there. */
export class AuthMigrationProtocolRepository {
  private readonly functions = createCloudFunctionsClient({ defaultTimeout: 30_000 });

  enabled(): boolean {
    return false;
  }

  assertEnabled(): void {
    demand(this.enabled(), 'NOT_READY');
  }

  /** The scope, bound to the very user who is signed in now. */
  capture(scope: AccountScope): AccountScope {
    return captureOwner(scope.userId, scope);
  }

  identity(scope: AccountScope): AuthMigrationIdentity {
    const user = this.user(scope);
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
  source(scope: AccountScope): AuthMigrationIdentity {
    const identity = this.identity(scope);
    demand(identity.isAnonymous, 'IDENTITY_INVALID');
    return identity;
  }

  async prepare(principal: AuthMigrationPrincipal, scope: AccountScope): Promise<AuthMigrationCapability> {
    const { providerId, uid } = parseMigrationPrincipal(principal);
    this.assertEnabled();
    const target = { targetProviderId: providerId, targetProviderUid: uid };
    return parseMigrationCapability(await this.callAsSource('onCallPrepareAuthMigrationV2', target, scope));
  }

  async authorizeBeforeSwitch(
    proof: AuthMigrationCapability,
    targetIdToken: string,
    scope: AccountScope,
  ): Promise<AuthMigrationAuthorization> {
    const { ticketId, capability, intendedTargetUid } = parseMigrationCapability(proof);
    this.assertEnabled();
    demand(targetIdToken, 'IDENTITY_INVALID');
    const data = { expectedTargetUid: intendedTargetUid, ticketId, capability, targetIdToken };
    return parseMigrationAuthorization(
      await this.callAsSource('onCallAuthorizeAuthMigrationTargetV2', data, scope),
    );
  }

  async recoveryHint(scope: AccountScope): Promise<AuthMigrationRecoveryHint | undefined> {
    this.assertEnabled();
    return this.readHint('onCallReadAuthMigrationRecoveryHintV2', scope);
  }

  /** Whether an anonymous user may take on a provider account, or has a transfer to resume first. */
  readSourceAdmission(scope: AccountScope): Promise<AuthMigrationRecoveryHint | undefined> {
    return this.readHint('onCallReadAnonymousAuthenticationAdmissionV2', scope);
  }

  async preflightRecovery(
    principal: AuthMigrationPrincipal,
    hint: AuthMigrationRecoveryHint,
    scope: AccountScope,
  ): Promise<AuthMigrationRecoveryHint> {
    this.assertEnabled();
    const { providerId, uid } = parseMigrationPrincipal(principal);
    const { authorization } = parseMigrationRecoveryHint(hint);
    demand(hint.providerId === providerId, 'IDENTITY_INVALID');
    demand(isSource(authorization, this.source(scope)), 'IDENTITY_INVALID');
    const answer = parseMigrationRecoveryHint(
      await this.callAsSource(
        'onCallCheckAuthMigrationRecoveryTargetV2',
        { expectedPlanId: authorization.planId, targetProviderId: providerId, targetProviderUid: uid },
        scope,
      ),
    );
    assertSameMigrationAuthorization(authorization, answer.authorization);
    demand(answer.providerId === providerId, 'IDENTITY_INVALID');
    return answer;
  }

  async recoverBinding(targetIdToken: string, scope: AccountScope): Promise<AuthMigrationRecoveryReceipt> {
    this.assertEnabled();
    demand(targetIdToken, 'IDENTITY_INVALID');
    const receipt = parseMigrationRecoveryReceipt(
      await this.callAsSource('onCallRecoverAuthMigrationBindingV2', { targetIdToken }, scope),
    );
    demand(isSource(receipt.authorization, this.identity(scope)), 'CORRUPT');
    return receipt;
  }

  async bind(proof: AuthMigrationCapability, scope: AccountScope): Promise<AuthMigrationAuthorization> {
    const { ticketId, capability } = parseMigrationCapability(proof);
    const data = { expectedTargetUid: scope.userId, ticketId, capability };
    return parseMigrationAuthorization(await this.call('onCallBindAuthMigrationV2', data, scope));
  }

  async read(scope: AccountScope): Promise<AuthMigrationAuthorization | undefined> {
    const answer = await this.call('onCallReadAuthMigrationV2', { expectedUid: scope.userId }, scope);
    return answer === null ? undefined : parseMigrationAuthorization(answer);
  }

  private user(scope: AccountScope) {
    this.capture(scope);
    return getAuth().currentUser!;
  }

  private async readHint(name: string, scope: AccountScope): Promise<AuthMigrationRecoveryHint | undefined> {
    const answer = await this.callAsSource(name, {}, scope);
    if (answer === null) return undefined;
    const hint = parseMigrationRecoveryHint(answer);
    demand(isSource(hint.authorization, this.identity(scope)), 'CORRUPT');
    return hint;
  }

  private async callAsSource(name: string, data: object, scope: AccountScope): Promise<unknown> {
    demand(this.user(scope).isAnonymous, 'IDENTITY_INVALID');
    return this.call(name, { expectedSourceUid: scope.userId, ...data }, scope, ['anonymous']);
  }

  private async call(
    name: string,
    data: object,
    scope: AccountScope,
    allowed = ['anonymous', 'google.com', 'apple.com'],
  ): Promise<unknown> {
    const { isCurrent } = this.capture(scope);
    const user = this.user(scope);
    return orUnavailable(isCurrent, async () => {
      const { signInProvider } = await getIdTokenResult(user);
      assertCurrent(isCurrent);
      // The token is from before the account was linked.
      if (!user.isAnonymous && signInProvider === 'anonymous') await getIdToken(user, true);
      assertCurrent(isCurrent);
      demand(allowed.includes(signInProvider ?? ''), 'IDENTITY_INVALID');
      return this.functions.call(name, data);
    });
  }
}
