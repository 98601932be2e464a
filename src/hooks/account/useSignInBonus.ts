import { getPrepareSignInBonusUseCase } from '@/domain/account';
import type { AccountScope } from '@/services/account/accountOwner';

export function useSignInBonus() {
  return {
    /** Notes on the device that a newly linked account has a bonus to claim. */
    prepareSignInBonus: (userId: string, scope: AccountScope): Promise<void> =>
      getPrepareSignInBonusUseCase().execute(userId, scope),
  };
}
