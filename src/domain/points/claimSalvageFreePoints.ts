import { REWARD_REASONS } from '@/rules/points/rewards';
import { getCooldownRemaining, SALVAGE_FREE_POINTS } from '@/rules/points/salvage';
import { whileCurrent, type AccountScope } from '@/services/account/accountScope';
import { getPointRepository } from '@/services/points/pointRepository';
import { getLastSalvage, recordSalvage } from '@/services/points/salvageRecord';
import { logger } from '@/services/shared/logger';

export interface PointSalvageState {
  lastGrantedAt: number | null;
  inCooldown: boolean;
  cooldownRemainingMs: number;
}

/** Free points for a user who runs low; whether they are offered at all is the caller's draw. */
export class ClaimSalvageFreePointsUseCase {
  async getState(account: AccountScope): Promise<PointSalvageState> {
    const lastGrantedAt = await getLastSalvage(account);
    const cooldownRemainingMs = getCooldownRemaining(lastGrantedAt, Date.now());
    return { lastGrantedAt, cooldownRemainingMs, inCooldown: cooldownRemainingMs > 0 };
  }

  async execute(account: AccountScope): Promise<{ granted: boolean; newPoints: number }> {
    if ((await this.getState(account)).inCooldown) return { granted: false, newPoints: 0 };
    return whileCurrent(account, async () => {
      const repository = getPointRepository();
      const { newPoints } = await repository.addOnServer(SALVAGE_FREE_POINTS, REWARD_REASONS.salvage);
      await recordSalvage(account);
      await repository
        .addPointHistoryEntry(account, SALVAGE_FREE_POINTS, REWARD_REASONS.salvage)
        .catch((error) => logger.warn('SALVAGE_HISTORY_FAILED', error));
      return { granted: true, newPoints };
    });
  }
}

let claimFreePoints: ClaimSalvageFreePointsUseCase | undefined;
export const getClaimSalvageFreePointsUseCase = () =>
  (claimFreePoints ??= new ClaimSalvageFreePointsUseCase());
/** What the offer of free points calls it. */
export const getPointSalvageService = getClaimSalvageFreePointsUseCase;
