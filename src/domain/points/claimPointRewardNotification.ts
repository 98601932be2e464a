import type { PointRepository } from '@/services/points/pointRepository';

import { claimFor } from './accountClaim';

/** Claims the points that a notification announced. */
export class ClaimPointRewardNotificationUseCase {
  constructor(private readonly repository: PointRepository) {}

  execute(userId: string, notificationId: string, amount: number): Promise<{ success: boolean }> {
    return claimFor(
      userId,
      () => this.repository.claimNotificationReward(notificationId, amount),
      'NOTIFICATION_REWARD_OWNER_CHANGED',
    );
  }
}
