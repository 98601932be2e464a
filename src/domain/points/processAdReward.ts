import type { PointRewardContext, PointRewardSpec } from '@/rules/points/rewards';
import type { AccountScope } from '@/services/account/accountScope';

import { getAddPointRewardUseCase } from './addPointReward';

/** Credits what a rewarded ad earns; the login streak adds nothing to it. */
export class ProcessAdRewardUseCase {
  execute(
    account: AccountScope,
    reward: Omit<PointRewardSpec, 'applyStreak'>,
    context: PointRewardContext,
  ): Promise<{ finalAmount: number }> {
    return getAddPointRewardUseCase().execute(account, { ...reward, applyStreak: false }, context);
  }
}

let processAdReward: ProcessAdRewardUseCase | undefined;
export const getProcessAdRewardUseCase = () => (processAdReward ??= new ProcessAdRewardUseCase());
