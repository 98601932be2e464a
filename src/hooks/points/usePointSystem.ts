import { useMemo } from 'react';

import { getAddPointsUseCase } from '@/domain/points/addPoints';
import { useAccount } from '@/hooks/account/useAccount';
import i18n from '@/i18n';
import { REWARD_REASONS } from '@/rules/points/rewards';
import { clearError } from '@/state/slices/pointsSlice';
import { useAppDispatch, useAppSelector } from '@/state/store';

/**
 * The signed-in user's balance and how to raise it; what does so keeps its identity while the user stays. Whatever costs
 * points is charged with its answer, or paid by `withPayment`.
 */
export function usePointSystem() {
  const dispatch = useAppDispatch();
  const account = useAccount();
  const { points, isLoading, error, initialized } = useAppSelector((state) => state.points);

  const actions = useMemo(
    () => ({
      /** Without a reason it is the reward of the hidden setting. */
      async addPoints(amount: number, reason: string = REWARD_REASONS.secretFeature): Promise<void> {
        if (!account) throw new Error(i18n.t('common.error.unauthenticated'));
        await getAddPointsUseCase().execute(account, { amount, reason });
      },
      clearError: () => {
        dispatch(clearError());
      },
    }),
    [account, dispatch],
  );

  return {
    points,
    isLoading,
    error,
    initialized,
    canUsePoints: (cost: number) => points >= cost,
    ...actions,
  };
}
