import { getAuth } from '@/platform/firebase/auth';
import type { SignInBonusReceipt } from '@/rules/account/functions';
import { TaskQueue } from '@/rules/shared/taskQueue';
import { assertCurrent, isOwnerChanged, type AccountScope } from '@/services/account/accountScope';
import { claimSignInBonus } from '@/services/account/signInBonus';
import { isBonusPending, noteBonus, settleBonus } from '@/services/account/signInBonusJournal';
import { logger } from '@/services/shared/logger';

/**
 * Notes that the account has a bonus to claim: before it is linked, as the app may be closed right after that, and
 * once more when it is.
 */
export class PrepareSignInBonusUseCase {
  async execute(account: AccountScope): Promise<void> {
    try {
      await noteBonus(account);
    } catch (error) {
      if (isOwnerChanged(error)) throw error;
      // The link matters more than its bonus.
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
      // The bonus is for the link, which may not have come about yet.
      if (getAuth().currentUser?.isAnonymous || !(await isBonusPending(account))) return undefined;
      const receipt = await claimSignInBonus(account);
      await settleBonus(account);
      return receipt;
    });
  }
}

let recover: RecoverSignInBonusUseCase | undefined;
export const getRecoverSignInBonusUseCase = () => (recover ??= new RecoverSignInBonusUseCase());
