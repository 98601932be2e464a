import { REWARD_REASONS } from '@/rules/points/rewards';
import { getCooldownRemaining, SALVAGE_FREE_POINTS } from '@/rules/points/salvage';
import type { AccountScope } from '@/services/account/accountScope';
import { getLastSalvage, recordSalvage } from '@/services/points/salvageRecord';

import { getAddPointRewardUseCase } from './addPointReward';
import { claimLimited } from './usedUp';

/** Free points for a user who runs low; whether they are offered at all is the caller's draw. */
export class ClaimSalvageFreePointsUseCase {
  async execute(account: AccountScope): Promise<{ points: number }> {
    if (getCooldownRemaining(await getLastSalvage(account), Date.now())) {
      throw new Error('points.insufficient.cooldownMessage');
    }
    const reward = { baseAmount: SALVAGE_FREE_POINTS, reason: REWARD_REASONS.salvage, applyStreak: false };
    await claimLimited(
      () => getAddPointRewardUseCase().execute(account, reward),
      () => recordSalvage(account),
      'points.insufficient.cooldownMessage',
    );
    await recordSalvage(account);
    return { points: SALVAGE_FREE_POINTS };
  }
}

let claimFreePoints: ClaimSalvageFreePointsUseCase | undefined;
export const getClaimSalvageFreePointsUseCase = () =>
  (claimFreePoints ??= new ClaimSalvageFreePointsUseCase());
