import { getAppShareSpec, type PointRewardContext } from '@/rules/points/rewards';

const DAY = 24 * 60 * 60 * 1000;
const DAYS_BETWEEN = 7;

/** The reward for sharing the app, once in seven days. */
export class ExecuteAppShareUseCase {
  checkWeeklyStatus(lastShare: Date | null): { canShare: boolean; daysRemaining: number } {
    const days = lastShare ? Math.floor((Date.now() - Number(lastShare)) / DAY) : DAYS_BETWEEN;
    const daysRemaining = Math.max(0, DAYS_BETWEEN - days);
    return { canShare: daysRemaining === 0, daysRemaining };
  }

  rewardPoints(context: PointRewardContext): Promise<{ finalAmount: number }> {
    return context.addReward(getAppShareSpec());
  }

  /** What the device keeps of a share. */
  createShareRecord(points: number): { date: string; points: number } {
    return { date: new Date().toISOString(), points };
  }
}
