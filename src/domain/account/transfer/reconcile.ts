import type { AuthMigrationAuthorization } from '@/rules/account/authMigration';
import type { AccountScope } from '@/services/account/accountScope';
import { demand } from '@/services/account/transfer/failure';
import type { AuthMigrationIdentity } from '@/services/account/transfer/protocol';
import {
  assertAuthorizationForJournal,
  isSamePrincipal,
  isTargetOf,
  type AuthMigrationJournal,
} from '@/services/account/transfer/records';

import { AuthMigrationStep } from './step';

const isOpenedBy = ({ principal }: AuthMigrationJournal, { principals }: AuthMigrationIdentity) =>
  principals.some((known) => isSamePrincipal(known, principal));

/** Brings a transfer to its end before the account that is signed in now is used. Mostly there is none. */
export class ReconcileAuthMigrationUseCase extends AuthMigrationStep {
  async execute(account: AccountScope): Promise<void> {
    await this.queue.run(account, async () => {
      const { journal, failure } = await this.tryJournal(account, ['CORRUPT', 'UNAVAILABLE']);
      const isOff = !this.protocol.enabled();
      if (isOff && !journal && !failure) return;
      const identity = this.protocol.identity(account);
      const isRelated =
        journal &&
        ([journal.sourceUid, journal.targetUid, journal.proof?.intendedTargetUid].includes(account.userId) ||
          isOpenedBy(journal, identity));
      if (isOff && journal && !isRelated) return;

      const authorization = await this.protocol.read(account);
      if (authorization) return this.finish(account, authorization, journal, identity);
      if (failure) throw failure;
      if (journal) await this.bind(account, journal, identity);
    });
  }

  /** The back end knows of a transfer of this user. */
  private async finish(
    account: AccountScope,
    authorization: AuthMigrationAuthorization,
    journal: AuthMigrationJournal | undefined,
    identity: AuthMigrationIdentity,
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
      await this.journal.save(account, { ...journal, targetUid, targetAuthCreatedAt, authorization });
    }
    demand(authorization.state === 'completed', 'PENDING');
  }

  /** The back end has not heard yet that the device has switched to the target. */
  private async bind(
    account: AccountScope,
    journal: AuthMigrationJournal,
    identity: AuthMigrationIdentity,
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
    await this.journal.save(account, bound);
    const authorization = await this.protocol.bind(account, proof);
    assertAuthorizationForJournal(bound, authorization);
    await this.journal.save(account, { ...bound, authorization });
    demand(authorization.state === 'completed', 'PENDING');
  }
}

let reconcile: ReconcileAuthMigrationUseCase | undefined;
export const getReconcileAuthMigrationUseCase = () => (reconcile ??= new ReconcileAuthMigrationUseCase());
