import { REWARD_REASONS } from '@/rules/points/rewards';
import { getCooldownRemaining, SALVAGE_FREE_POINTS } from '@/rules/points/salvage';
import type { PointRepository } from '@/services/points/pointRepository';
import { getLastSalvage, recordSalvage } from '@/services/points/salvageRecord';
import { logger } from '@/services/shared/logger';

import { claimFor, currentUserId } from './accountClaim';

export interface PointSalvageState {
  lastGrantedAt: number | null;
  inCooldown: boolean;
  cooldownRemainingMs: number;
}

/** Free points for a user who runs low; whether they are offered at all is the caller's draw. */
export class ClaimSalvageFreePointsUseCase {
  constructor(private readonly repository: PointRepository) {}

  async getState(userId = currentUserId()): Promise<PointSalvageState> {
    const lastGrantedAt = await getLastSalvage(userId);
    const cooldownRemainingMs = getCooldownRemaining(lastGrantedAt, Date.now());
    return { lastGrantedAt, cooldownRemainingMs, inCooldown: cooldownRemainingMs > 0 };
  }

  async execute(userId: string): Promise<{ granted: boolean; newPoints: number }> {
    if ((await this.getState(userId)).inCooldown) return { granted: false, newPoints: 0 };
    return claimFor(userId, async () => {
      const { newPoints } = await this.repository.addOnServer(SALVAGE_FREE_POINTS, REWARD_REASONS.salvage);
      await recordSalvage(userId);
      await this.repository
        .addPointHistoryEntry(userId, SALVAGE_FREE_POINTS, REWARD_REASONS.salvage)
        .catch((error) => logger.warn('SALVAGE_HISTORY_FAILED', error));
      return { granted: true, newPoints };
    });
  }
}
