import type { AccountScope } from '@/services/account/accountOwner';
import { AuthMigrationFailure, type AuthMigrationFailureReason } from '@/services/account/transfer/failure';
import type { AuthMigrationSecureJournalRepository } from '@/services/account/transfer/journal';
import {
  isSource,
  type AuthMigrationIdentity,
  type AuthMigrationProtocolRepository,
  type AuthMigrationQueue,
} from '@/services/account/transfer/protocol';
import type { AuthMigrationJournal } from '@/services/account/transfer/records';

/** What the use cases of a transfer have in common. They share the journal and the queue. */
export abstract class AuthMigrationStep {
  constructor(
    protected readonly journal: AuthMigrationSecureJournalRepository,
    protected readonly protocol: AuthMigrationProtocolRepository,
    protected readonly queue: AuthMigrationQueue,
  ) {}

  /** The journal, or why it can't be read when the step can do without it. */
  protected async tryJournal(
    scope: AccountScope,
    bearable: AuthMigrationFailureReason[],
  ): Promise<{ journal?: AuthMigrationJournal; failure?: AuthMigrationFailure }> {
    try {
      return { journal: await this.journal.read(scope) };
    } catch (failure) {
      if (failure instanceof AuthMigrationFailure && bearable.includes(failure.reason)) return { failure };
      throw failure;
    }
  }
}

/** The journal, when it is about leaving this account. One of another account blocks the device until it is done with. */
export function journalOf(
  identity: AuthMigrationIdentity,
  journal: AuthMigrationJournal | undefined,
): AuthMigrationJournal | undefined {
  if (!journal || isSource(journal, identity)) return journal;
  if (journal.authorization?.state === 'completed') return undefined;
  throw new AuthMigrationFailure('BUSY');
}
