import type { AccountScope } from '@/services/account/accountOwner';
import { demand } from '@/services/account/transfer/failure';
import { assertAuthorizationForJournal } from '@/services/account/transfer/records';

import { AuthMigrationStep, journalOf } from './step';

/** With which provider an interrupted transfer goes on. */
export class SelectAuthMigrationResumeProviderUseCase extends AuthMigrationStep {
  async execute(given: AccountScope): Promise<'google' | 'apple'> {
    const scope = this.protocol.capture(given);
    return this.queue.run(scope, async () => {
      this.protocol.assertEnabled();
      const identity = this.protocol.source(scope);
      const { journal: stored } = await this.tryJournal(scope, ['CORRUPT', 'UNAVAILABLE']);
      const journal = journalOf(identity, stored);
      const hint = await this.protocol.recoveryHint(scope);
      demand(hint, 'NOT_READY');
      if (journal?.proof || journal?.authorization) {
        assertAuthorizationForJournal(journal, hint.authorization);
      }
      demand(!journal || journal.principal.providerId === hint.providerId, 'CORRUPT');
      return hint.providerId === 'google.com' ? 'google' : 'apple';
    });
  }
}
