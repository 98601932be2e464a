import type { AccountScope } from '@/services/account/accountScope';
import { callFunction } from '@/services/api';

/** Claims the points that a notification announced. */
export class ClaimPointRewardNotificationUseCase {
  execute(
    account: AccountScope,
    { notificationId, amount }: { notificationId: string; amount: number },
  ): Promise<{ success: boolean }> {
    return callFunction(account, 'onCallClaimPointReward', { notificationId, amount });
  }
}

let claimReward: ClaimPointRewardNotificationUseCase | undefined;
export const getClaimPointRewardNotificationUseCase = () =>
  (claimReward ??= new ClaimPointRewardNotificationUseCase());
