import type { AccountScope } from '@/services/account/accountScope';
import { demand } from '@/services/account/transfer/failure';
import { assertAuthorizationForJournal } from '@/services/account/transfer/records';

import { AuthMigrationStep, journalOf } from './step';

/** With which provider an interrupted transfer goes on. */
export class SelectAuthMigrationResumeProviderUseCase extends AuthMigrationStep {
  async execute(account: AccountScope): Promise<'google' | 'apple'> {
    return this.queue.run(account, async () => {
      this.protocol.assertEnabled();
      const identity = this.protocol.source(account);
      const { journal: stored } = await this.tryJournal(account, ['CORRUPT', 'UNAVAILABLE']);
      const journal = journalOf(identity, stored);
      const hint = await this.protocol.recoveryHint(account);
      demand(hint, 'NOT_READY');
      if (journal?.proof || journal?.authorization) {
        assertAuthorizationForJournal(journal, hint.authorization);
      }
      demand(!journal || journal.principal.providerId === hint.providerId, 'CORRUPT');
      return hint.providerId === 'google.com' ? 'google' : 'apple';
    });
  }
}

let selectProvider: SelectAuthMigrationResumeProviderUseCase | undefined;
export const getSelectAuthMigrationResumeProviderUseCase = () =>
  (selectProvider ??= new SelectAuthMigrationResumeProviderUseCase());
