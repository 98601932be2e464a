import type { AccountScope } from '@/services/account/accountOwner';
import { demand } from '@/services/account/transfer/failure';
import { isSource } from '@/services/account/transfer/protocol';
import {
  assertAuthorizationForJournal,
  assertSameMigrationAuthorization,
  isSamePrincipal,
  parseMigrationAuthorization,
  type AuthMigrationAuthorization,
  type AuthMigrationCapability,
  type AuthMigrationJournal,
  type AuthMigrationPrincipal,
  type AuthMigrationRecoveryHint,
} from '@/services/account/transfer/records';

import { PrepareAuthMigrationUseCase } from './prepare';
import { AuthMigrationStep, journalOf } from './step';

/** Has the user prove that the target is theirs. */
export type AuthorizeTarget = (
  ticket: AuthMigrationCapability | AuthMigrationRecoveryHint,
) => Promise<unknown>;

/** Gets leave to switch from the anonymous account to the one of the principal; resumes an interrupted transfer. */
export class AuthorizePreparedAuthMigrationUseCase extends AuthMigrationStep {
  private readonly prepare = new PrepareAuthMigrationUseCase(this.journal, this.protocol, this.queue);

  async execute(
    principal: AuthMigrationPrincipal,
    given: AccountScope,
    authorizeTarget: AuthorizeTarget,
    resumeOnly = false,
  ): Promise<AuthMigrationAuthorization> {
    const scope = this.protocol.capture(given);
    this.protocol.assertEnabled();
    const identity = this.protocol.source(scope);
    const recover = async (journal: AuthMigrationJournal | undefined) => {
      const hint = await this.protocol.recoveryHint(scope);
      return hint && this.recover(hint, journal, principal, scope, authorizeTarget);
    };

    const recovered = await this.queue.run(scope, async () => {
      const { journal, failure } = await this.tryJournal(scope, ['CORRUPT', 'UNAVAILABLE']);
      const authorization = await recover(journalOf(identity, journal));
      if (authorization) return authorization;
      demand(!resumeOnly, 'NOT_READY');
      // A corrupt journal is written anew.
      if (failure?.reason === 'UNAVAILABLE') throw failure;
    });
    if (recovered) return recovered;

    await this.prepare.execute(principal, scope);
    return this.queue.run(scope, async () => {
      const journal = await this.journal.read(scope);
      demand(journal?.proof && isSource(journal, identity), 'CORRUPT');
      demand(isSamePrincipal(journal.principal, principal), 'CORRUPT');
      const recoveredNow = await recover(journal);
      if (recoveredNow) return recoveredNow;

      const authorization = parseMigrationAuthorization(await authorizeTarget(journal.proof));
      assertAuthorizationForJournal(journal, authorization);
      const { targetUid, targetAuthCreatedAt } = authorization;
      await this.journal.save({ ...journal, targetUid, targetAuthCreatedAt, authorization }, scope);
      return authorization;
    });
  }

  private async recover(
    hint: AuthMigrationRecoveryHint,
    journal: AuthMigrationJournal | undefined,
    principal: AuthMigrationPrincipal,
    scope: AccountScope,
    authorizeTarget: AuthorizeTarget,
  ): Promise<AuthMigrationAuthorization> {
    demand(hint.providerId === principal.providerId, 'IDENTITY_INVALID');
    demand(!journal || isSamePrincipal(journal.principal, principal), 'BUSY');
    if (journal?.proof || journal?.authorization) assertAuthorizationForJournal(journal, hint.authorization);

    const authorization = parseMigrationAuthorization(await authorizeTarget(hint));
    assertSameMigrationAuthorization(hint.authorization, authorization);
    const { sourceUid, sourceAuthCreatedAt, targetUid, targetAuthCreatedAt } = authorization;
    await this.journal.save(
      {
        schemaVersion: 1,
        sourceUid,
        sourceAuthCreatedAt,
        principal,
        authorizationOnly: true,
        targetUid,
        targetAuthCreatedAt,
        authorization,
      },
      scope,
    );
    return authorization;
  }
}
