import type { AuthMigrationPrincipal } from '@/rules/account/authMigration';
import type { AccountScope } from '@/services/account/accountScope';
import { demand } from '@/services/account/transfer/failure';
import { assertAuthorizationForJournal, isSamePrincipal } from '@/services/account/transfer/records';

import { AuthMigrationStep, journalOf } from './step';

/** Gets the ticket for leaving the anonymous account, and notes it in the journal. */
export class PrepareAuthMigrationUseCase extends AuthMigrationStep {
  async execute(account: AccountScope, principal: AuthMigrationPrincipal): Promise<void> {
    this.protocol.assertEnabled();
    await this.queue.run(account, async () => {
      const identity = this.protocol.source(account);
      const { journal: stored, failure } = await this.tryJournal(account, ['CORRUPT']);
      const known = journalOf(identity, stored);
      demand(!known || isSamePrincipal(known.principal, principal), 'BUSY');
      if (known?.proof) {
        const authorization = await this.protocol.read(account);
        if (authorization) return assertAuthorizationForJournal(known, authorization);
        demand(!known.targetUid && !known.authorization, 'CORRUPT');
      }

      const journal = known ?? {
        schemaVersion: 1,
        sourceUid: identity.uid,
        sourceAuthCreatedAt: identity.authCreatedAt,
        principal,
      };
      if (!known && !failure) await this.journal.save(account, journal);
      const proof = await this.protocol.prepare(account, principal);
      await this.journal.save(account, { ...journal, proof });
    });
  }
}
