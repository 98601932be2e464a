import type {
  AuthMigrationAuthorization,
  AuthMigrationCapability,
  AuthMigrationPrincipal,
  AuthMigrationRecoveryHint,
} from '@/rules/account/authMigration';
import type { AccountScope } from '@/services/account/accountScope';
import { demand } from '@/services/account/transfer/failure';
import { isSource } from '@/services/account/transfer/protocol';
import {
  assertAuthorizationForJournal,
  assertSameMigrationAuthorization,
  isSamePrincipal,
  parseMigrationAuthorization,
  type AuthMigrationJournal,
} from '@/services/account/transfer/records';

import { PrepareAuthMigrationUseCase } from './prepare';
import { AuthMigrationStep, journalOf } from './step';

interface Request {
  principal: AuthMigrationPrincipal;
  resumeOnly: boolean;
}

interface Questions {
  /** Has the user prove that the target is theirs. */
  authorizeTarget: (ticket: AuthMigrationCapability | AuthMigrationRecoveryHint) => Promise<unknown>;
}

/** Gets leave to switch from the anonymous account to the one of the principal; resumes an interrupted transfer. */
export class AuthorizePreparedAuthMigrationUseCase extends AuthMigrationStep {
  private readonly prepare = new PrepareAuthMigrationUseCase(this.shared);

  async execute(
    account: AccountScope,
    { principal, resumeOnly }: Request,
    { authorizeTarget }: Questions,
  ): Promise<AuthMigrationAuthorization> {
    this.protocol.assertEnabled();
    const identity = this.protocol.source(account);
    const recover = async (journal: AuthMigrationJournal | undefined) => {
      const hint = await this.protocol.recoveryHint(account);
      return hint && this.recover(account, hint, journal, principal, authorizeTarget);
    };

    const recovered = await this.queue.run(account, async () => {
      const { journal, failure } = await this.tryJournal(account, ['CORRUPT', 'UNAVAILABLE']);
      const authorization = await recover(journalOf(identity, journal));
      if (authorization) return authorization;
      demand(!resumeOnly, 'NOT_READY');
      // A corrupt journal is written anew.
      if (failure?.reason === 'UNAVAILABLE') throw failure;
    });
    if (recovered) return recovered;

    await this.prepare.execute(account, principal);
    return this.queue.run(account, async () => {
      const journal = await this.journal.read(account);
      demand(journal?.proof && isSource(journal, identity), 'CORRUPT');
      demand(isSamePrincipal(journal.principal, principal), 'CORRUPT');
      const recoveredNow = await recover(journal);
      if (recoveredNow) return recoveredNow;

      const authorization = parseMigrationAuthorization(await authorizeTarget(journal.proof));
      assertAuthorizationForJournal(journal, authorization);
      const { targetUid, targetAuthCreatedAt } = authorization;
      await this.journal.save(account, { ...journal, targetUid, targetAuthCreatedAt, authorization });
      return authorization;
    });
  }

  private async recover(
    account: AccountScope,
    hint: AuthMigrationRecoveryHint,
    journal: AuthMigrationJournal | undefined,
    principal: AuthMigrationPrincipal,
    authorizeTarget: Questions['authorizeTarget'],
  ): Promise<AuthMigrationAuthorization> {
    demand(hint.providerId === principal.providerId, 'IDENTITY_INVALID');
    demand(!journal || isSamePrincipal(journal.principal, principal), 'BUSY');
    if (journal?.proof || journal?.authorization) assertAuthorizationForJournal(journal, hint.authorization);

    const authorization = parseMigrationAuthorization(await authorizeTarget(hint));
    assertSameMigrationAuthorization(hint.authorization, authorization);
    const { sourceUid, sourceAuthCreatedAt, targetUid, targetAuthCreatedAt } = authorization;
    await this.journal.save(account, {
      schemaVersion: 1,
      sourceUid,
      sourceAuthCreatedAt,
      principal,
      authorizationOnly: true,
      targetUid,
      targetAuthCreatedAt,
      authorization,
    });
    return authorization;
  }
}

let authorize: AuthorizePreparedAuthMigrationUseCase | undefined;
export const getAuthorizePreparedAuthMigrationUseCase = () =>
  (authorize ??= new AuthorizePreparedAuthMigrationUseCase());
