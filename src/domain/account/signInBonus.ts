import { assertCurrent, isOwnerChanged, type AccountScope } from '@/services/account/accountOwner';
import type { SignInBonusReceipt, SignInBonusRepository } from '@/services/account/signInBonus';
import type { SignInBonusJournalRepository } from '@/services/account/signInBonusJournal';
import { logger } from '@/services/shared/logger';
import { TaskQueue } from '@/services/shared/taskQueue';

/** Notes that a newly linked account has a bonus to claim. */
export class PrepareSignInBonusUseCase {
  constructor(private readonly journal: SignInBonusJournalRepository) {}

  async execute(uid: string, scope: AccountScope): Promise<void> {
    try {
      await this.journal.prepare(uid, scope);
    } catch (error) {
      if (isOwnerChanged(error)) throw error;
      // The account is linked, and that must not look like a failure.
      logger.error('SIGN_IN_BONUS_PREPARATION_FAILED', error);
    }
  }
}

/** Claims the bonus that was noted, however often that was interrupted. */
export class RecoverSignInBonusUseCase {
  private readonly queue = new TaskQueue();

  constructor(
    private readonly journal: SignInBonusJournalRepository,
    private readonly repository: SignInBonusRepository,
  ) {}

  /** The back end's answer; nothing when there is no bonus to claim. */
  async execute(uid: string, scope: AccountScope): Promise<SignInBonusReceipt | undefined> {
    assertCurrent(scope.isCurrent);
    return this.queue.run(uid, async () => {
      if (!(await this.journal.isPending(uid, scope))) return undefined;
      const receipt = await this.repository.claim(uid, scope);
      await this.journal.settle(uid, scope);
      return receipt;
    });
  }

  subscribe(uid: string, listener: () => void): () => void {
    return this.journal.subscribe(uid, listener);
  }
}
