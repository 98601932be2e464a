import { deleteApp, getApp, initializeApp, type FirebaseApp } from '@/platform/firebase/app';
import {
  getAuth,
  getIdToken,
  signInWithCredential,
  signOut,
  type AuthCredential,
  type UserInfo,
} from '@/platform/firebase/auth';
import type {
  AuthMigrationAuthorization,
  AuthMigrationCapability,
  AuthMigrationPrincipal,
  AuthMigrationRecoveryHint,
} from '@/rules/account/authMigration';

import { assertCurrent, type AccountScope } from '../accountScope';
import { demand, orUnavailable } from './failure';
import { AuthMigrationProtocolRepository } from './protocol';
import { assertSameMigrationAuthorization, isSamePrincipal } from './records';

/** Keeps the names apart of two instances that begin in the same millisecond. */
let instances = 0;

/** Proves that the user can sign in to the target, on an instance of its own: the app stays with the source meanwhile. */
export class AuthMigrationTargetAuthenticationRepository {
  constructor(private readonly protocol = new AuthMigrationProtocolRepository()) {}

  async authorize(
    given: AccountScope,
    credential: AuthCredential,
    principal: AuthMigrationPrincipal,
    ticket: AuthMigrationCapability | AuthMigrationRecoveryHint,
  ): Promise<AuthMigrationAuthorization> {
    // A link ends it, as only an anonymous account can be left.
    const isCurrent = () => given.isCurrent() && getAuth().currentUser?.isAnonymous === true;
    const account = { ...given, isCurrent };
    assertCurrent(account);
    const hint = 'authorization' in ticket ? ticket : undefined;
    if (hint) {
      demand(hint.providerId === principal.providerId, 'IDENTITY_INVALID');
      demand(hint.authorization.sourceUid === account.userId, 'IDENTITY_INVALID');
    }
    this.protocol.assertEnabled();

    return orUnavailable(account, async () => {
      const checked = hint && (await this.protocol.preflightRecovery(account, principal, hint));
      instances += 1;
      const app = await initializeApp(getApp().options, `kovani-migration-${Date.now()}-${instances}`);
      let authorization;
      try {
        authorization = await this.authorizeOn(account, app, credential, principal, checked ?? ticket);
      } catch (error) {
        await end(app).catch(() => {});
        throw error;
      }
      await end(app);
      return authorization;
    });
  }

  private async authorizeOn(
    account: AccountScope,
    app: FirebaseApp,
    credential: AuthCredential,
    principal: AuthMigrationPrincipal,
    ticket: AuthMigrationCapability | AuthMigrationRecoveryHint,
  ): Promise<AuthMigrationAuthorization> {
    assertCurrent(account);
    const target =
      'authorization' in ticket
        ? ticket.authorization
        : {
            targetUid: ticket.intendedTargetUid,
            targetAuthCreatedAt: ticket.intendedTargetAuthCreatedAt,
          };
    const auth = getAuth(app);
    const { user } = await signInWithCredential(auth, credential);
    const assertTarget = () => {
      assertCurrent(account);
      demand(auth.currentUser === user, 'IDENTITY_INVALID');
    };
    assertTarget();
    demand(!user.isAnonymous && user.uid === target.targetUid, 'IDENTITY_INVALID');
    demand(Date.parse(user.metadata.creationTime ?? '') === target.targetAuthCreatedAt, 'IDENTITY_INVALID');
    const isOpenedBy = ({ providerId, uid }: UserInfo) =>
      providerId === principal.providerId && uid === principal.uid;
    demand(user.providerData.some(isOpenedBy), 'IDENTITY_INVALID');

    const token = await getIdToken(user);
    assertTarget();
    let authorization;
    if ('authorization' in ticket) {
      const receipt = await this.protocol.recoverBinding(account, token);
      demand(isSamePrincipal(receipt.principal, principal), 'IDENTITY_INVALID');
      assertSameMigrationAuthorization(ticket.authorization, receipt.authorization);
      authorization = receipt.authorization;
    } else {
      authorization = await this.protocol.authorizeBeforeSwitch(account, ticket, token);
    }
    assertTarget();
    return authorization;
  }
}

async function end(app: FirebaseApp): Promise<void> {
  try {
    await signOut(getAuth(app));
  } finally {
    await deleteApp(app);
  }
}
