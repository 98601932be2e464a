import type { AccountScope } from '@/services/account/accountScope';
import { AuthMigrationFailure, type AuthMigrationFailureReason } from '@/services/account/transfer/failure';
import { AuthMigrationSecureJournalRepository } from '@/services/account/transfer/journal';
import {
  AuthMigrationProtocolRepository,
  AuthMigrationQueue,
  isSource,
  type AuthMigrationIdentity,
} from '@/services/account/transfer/protocol';
import type { AuthMigrationJournal } from '@/services/account/transfer/records';

export interface TransferServices {
  journal: AuthMigrationSecureJournalRepository;
  protocol: AuthMigrationProtocolRepository;
  queue: AuthMigrationQueue;
}

let services: TransferServices | undefined;
export const getTransferServices = (): TransferServices =>
  (services ??= {
    journal: new AuthMigrationSecureJournalRepository(),
    protocol: new AuthMigrationProtocolRepository(),
    queue: new AuthMigrationQueue(),
  });

/** What the use cases of a transfer have in common. */
export abstract class AuthMigrationStep {
  protected readonly journal: AuthMigrationSecureJournalRepository;
  protected readonly protocol: AuthMigrationProtocolRepository;
  protected readonly queue: AuthMigrationQueue;

  constructor(protected readonly shared = getTransferServices()) {
    ({ journal: this.journal, protocol: this.protocol, queue: this.queue } = shared);
  }

  /** The journal, or why it can't be read when the step can do without it. */
  protected async tryJournal(
    account: AccountScope,
    bearable: AuthMigrationFailureReason[],
  ): Promise<{ journal?: AuthMigrationJournal; failure?: AuthMigrationFailure }> {
    try {
      return { journal: await this.journal.read(account) };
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
