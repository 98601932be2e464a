import type { PointRewardContext, PointRewardSpec } from '@/rules/points/rewards';

export class AddPointRewardUseCase {
  execute(context: PointRewardContext, spec: PointRewardSpec): Promise<{ finalAmount: number }> {
    return context.addReward(spec);
  }
}
