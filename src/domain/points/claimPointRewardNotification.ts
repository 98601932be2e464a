import { whileCurrent, type AccountScope } from '@/services/account/accountScope';
import { getPointRepository } from '@/services/points/pointRepository';

/** Claims the points that a notification announced. */
export class ClaimPointRewardNotificationUseCase {
  execute(
    account: AccountScope,
    { notificationId, amount }: { notificationId: string; amount: number },
  ): Promise<{ success: boolean }> {
    return whileCurrent(account, () => getPointRepository().claimNotificationReward(notificationId, amount));
  }
}

let claimReward: ClaimPointRewardNotificationUseCase | undefined;
export const getClaimPointRewardNotificationUseCase = () =>
  (claimReward ??= new ClaimPointRewardNotificationUseCase());
