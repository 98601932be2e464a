import type { AccountScope } from '@/services/account/accountOwner';
import { demand } from '@/services/account/transfer/failure';
import type { AuthMigrationIdentity } from '@/services/account/transfer/protocol';
import {
  assertAuthorizationForJournal,
  isSamePrincipal,
  isTargetOf,
  type AuthMigrationAuthorization,
  type AuthMigrationJournal,
} from '@/services/account/transfer/records';

import { AuthMigrationStep } from './step';

const isOpenedBy = ({ principal }: AuthMigrationJournal, { principals }: AuthMigrationIdentity) =>
  principals.some((known) => isSamePrincipal(known, principal));

/** Brings a transfer to its end before the account that is signed in now is used. Mostly there is none. */
export class ReconcileAuthMigrationUseCase extends AuthMigrationStep {
  async execute(uid: string, given: AccountScope): Promise<void> {
    demand(uid === given.userId, 'IDENTITY_INVALID');
    const scope = this.protocol.capture(given);
    await this.queue.run(scope, async () => {
      const { journal, failure } = await this.tryJournal(scope, ['CORRUPT', 'UNAVAILABLE']);
      const isOff = !this.protocol.enabled();
      if (isOff && !journal && !failure) return;
      const identity = this.protocol.identity(scope);
      const isRelated =
        journal &&
        ([journal.sourceUid, journal.targetUid, journal.proof?.intendedTargetUid].includes(uid) ||
          isOpenedBy(journal, identity));
      if (isOff && journal && !isRelated) return;

      const authorization = await this.protocol.read(scope);
      if (authorization) return this.finish(authorization, journal, identity, scope);
      if (failure) throw failure;
      if (journal) await this.bind(journal, identity, scope);
    });
  }

  /** The back end knows of a transfer of this user. */
  private async finish(
    authorization: AuthMigrationAuthorization,
    journal: AuthMigrationJournal | undefined,
    identity: AuthMigrationIdentity,
    scope: AccountScope,
  ): Promise<void> {
    const { uid: targetUid, authCreatedAt: targetAuthCreatedAt } = identity;
    const isOwn = journal?.sourceUid === authorization.sourceUid;
    const isForUser = journal && (journal.targetUid === targetUid || isOpenedBy(journal, identity));
    demand(isOwn || !isForUser, 'BUSY');
    demand(authorization.sourceUid !== targetUid, 'PENDING');
    demand(authorization.targetUid === targetUid, 'CORRUPT');
    demand(authorization.targetAuthCreatedAt === targetAuthCreatedAt, 'CORRUPT');
    if (journal && isOwn) {
      assertAuthorizationForJournal(journal, authorization);
      await this.journal.save({ ...journal, targetUid, targetAuthCreatedAt, authorization }, scope);
    }
    demand(authorization.state === 'completed', 'PENDING');
  }

  /** The back end has not heard yet that the device has switched to the target. */
  private async bind(
    journal: AuthMigrationJournal,
    identity: AuthMigrationIdentity,
    scope: AccountScope,
  ): Promise<void> {
    const { uid: targetUid, authCreatedAt: targetAuthCreatedAt } = identity;
    if (journal.sourceUid === targetUid) {
      demand(journal.sourceAuthCreatedAt === targetAuthCreatedAt, 'IDENTITY_INVALID');
      return demand(!journal.targetUid && !journal.authorization, 'PENDING');
    }
    const isForAnother = journal.targetUid !== undefined && journal.targetUid !== targetUid;
    if (isForAnother || !isOpenedBy(journal, identity)) return;
    const { proof } = journal;
    demand(!identity.isAnonymous && proof && !journal.authorization, 'CORRUPT');
    demand(!journal.targetAuthCreatedAt || journal.targetAuthCreatedAt === targetAuthCreatedAt, 'CORRUPT');
    demand(isTargetOf(proof, targetUid, targetAuthCreatedAt), 'IDENTITY_INVALID');

    const bound = { ...journal, targetUid, targetAuthCreatedAt };
    await this.journal.save(bound, scope);
    const authorization = await this.protocol.bind(proof, scope);
    assertAuthorizationForJournal(bound, authorization);
    await this.journal.save({ ...bound, authorization }, scope);
    demand(authorization.state === 'completed', 'PENDING');
  }
}
