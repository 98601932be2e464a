import type { SignInBonusReceipt } from '@/rules/account/functions';
import { assertCurrent, isOwnerChanged, type AccountScope } from '@/services/account/accountScope';
import { claimSignInBonus } from '@/services/account/signInBonus';
import { isBonusPending, noteBonus, settleBonus } from '@/services/account/signInBonusJournal';
import { logger } from '@/services/shared/logger';
import { TaskQueue } from '@/services/shared/taskQueue';

/** Notes that a newly linked account has a bonus to claim. */
export class PrepareSignInBonusUseCase {
  async execute(account: AccountScope): Promise<void> {
    try {
      await noteBonus(account);
    } catch (error) {
      if (isOwnerChanged(error)) throw error;
      // The account is linked, and that must not look like a failure.
      logger.error('SIGN_IN_BONUS_PREPARATION_FAILED', error);
    }
  }
}

let prepare: PrepareSignInBonusUseCase | undefined;
export const getPrepareSignInBonusUseCase = () => (prepare ??= new PrepareSignInBonusUseCase());

/** Claims the bonus that was noted, however often that was interrupted. */
export class RecoverSignInBonusUseCase {
  private readonly queue = new TaskQueue();

  /** The back end's answer; nothing when there is no bonus to claim. */
  async execute(account: AccountScope): Promise<SignInBonusReceipt | undefined> {
    assertCurrent(account);
    return this.queue.run(account.userId, async () => {
      if (!(await isBonusPending(account))) return undefined;
      const receipt = await claimSignInBonus(account);
      await settleBonus(account);
      return receipt;
    });
  }
}

let recover: RecoverSignInBonusUseCase | undefined;
export const getRecoverSignInBonusUseCase = () => (recover ??= new RecoverSignInBonusUseCase());
