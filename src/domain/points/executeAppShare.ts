import { getAppShareSpec } from '@/rules/points/rewards';
import type { AccountScope } from '@/services/account/accountScope';

import { getAddPointRewardUseCase } from './addPointReward';

const DAY = 24 * 60 * 60 * 1000;
const DAYS_BETWEEN = 7;

/** The reward for sharing the app, once in seven days. */
export class ExecuteAppShareUseCase {
  checkWeeklyStatus(lastShare: Date | null): { canShare: boolean; daysRemaining: number } {
    const days = lastShare ? Math.floor((Date.now() - Number(lastShare)) / DAY) : DAYS_BETWEEN;
    const daysRemaining = Math.max(0, DAYS_BETWEEN - days);
    return { canShare: daysRemaining === 0, daysRemaining };
  }

  /** Gives what the device keeps of the share. */
  async execute(account: AccountScope): Promise<{ date: string; points: number }> {
    const { finalAmount } = await getAddPointRewardUseCase().execute(account, getAppShareSpec());
    return { date: new Date().toISOString(), points: finalAmount };
  }
}

let shareApp: ExecuteAppShareUseCase | undefined;
export const getExecuteAppShareUseCase = () => (shareApp ??= new ExecuteAppShareUseCase());
