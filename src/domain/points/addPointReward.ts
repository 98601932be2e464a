import type { PointRewardContext, PointRewardSpec } from '@/rules/points/rewards';
import { whileCurrent, type AccountScope } from '@/services/account/accountScope';

export class AddPointRewardUseCase {
  execute(
    account: AccountScope,
    reward: PointRewardSpec,
    { addReward }: PointRewardContext,
  ): Promise<{ finalAmount: number }> {
    return whileCurrent(account, () => addReward(reward));
  }
}

let addReward: AddPointRewardUseCase | undefined;
export const getAddPointRewardUseCase = () => (addReward ??= new AddPointRewardUseCase());
