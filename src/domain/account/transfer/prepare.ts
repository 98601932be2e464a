import type { AccountScope } from '@/services/account/accountOwner';
import { demand } from '@/services/account/transfer/failure';
import {
  assertAuthorizationForJournal,
  isSamePrincipal,
  type AuthMigrationPrincipal,
} from '@/services/account/transfer/records';

import { AuthMigrationStep, journalOf } from './step';

/** Gets the ticket for leaving the anonymous account, and notes it in the journal. */
export class PrepareAuthMigrationUseCase extends AuthMigrationStep {
  async execute(principal: AuthMigrationPrincipal, given: AccountScope): Promise<void> {
    const scope = this.protocol.capture(given);
    this.protocol.assertEnabled();
    await this.queue.run(scope, async () => {
      const identity = this.protocol.source(scope);
      const { journal: stored, failure } = await this.tryJournal(scope, ['CORRUPT']);
      const known = journalOf(identity, stored);
      demand(!known || isSamePrincipal(known.principal, principal), 'BUSY');
      if (known?.proof) {
        const authorization = await this.protocol.read(scope);
        if (authorization) return assertAuthorizationForJournal(known, authorization);
        demand(!known.targetUid && !known.authorization, 'CORRUPT');
      }

      const journal = known ?? {
        schemaVersion: 1,
        sourceUid: identity.uid,
        sourceAuthCreatedAt: identity.authCreatedAt,
        principal,
      };
      if (!known && !failure) await this.journal.save(journal, scope);
      const proof = await this.protocol.prepare(principal, scope);
      await this.journal.save({ ...journal, proof }, scope);
    });
  }
}
