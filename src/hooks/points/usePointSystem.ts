import { useMemo } from 'react';

import { getAddPointsUseCase } from '@/domain/points/addPoints';
import { giveBack } from '@/domain/points/advancePayment';
import { getSpendPointsUseCase } from '@/domain/points/spendPoints';
import { useAccount } from '@/hooks/account/useAccount';
import i18n from '@/i18n';
import { isInsufficientPoints } from '@/rules/points/insufficientPoints';
import { REWARD_REASONS } from '@/rules/points/rewards';
import type { PointPayment } from '@/services/points/owedRefunds';
import { clearError } from '@/state/slices/pointsSlice';
import { useAppDispatch, useAppSelector } from '@/state/store';

/** The signed-in user's balance and how to change it. What changes it keeps its identity while the user stays. */
export function usePointSystem() {
  const dispatch = useAppDispatch();
  const account = useAccount();
  const { points, isLoading, error, initialized } = useAppSelector((state) => state.points);

  const actions = useMemo(() => {
    const owner = () => {
      if (!account) throw new Error(i18n.t('common.error.unauthenticated'));
      return account;
    };

    /** Without a reason it is the reward of the hidden setting. */
    async function addPoints(amount: number, reason: string = REWARD_REASONS.secretFeature): Promise<void> {
      await getAddPointsUseCase().execute(owner(), { amount, reason });
    }

    /** What this screen has paid for, and may take back. */
    const payments: PointPayment[] = [];

    return {
      /** Whether the balance was enough; any other failure is thrown. */
      async spendPoints(amount: number): Promise<boolean> {
        try {
          const { paymentId } = await getSpendPointsUseCase().execute(owner(), amount);
          if (paymentId) payments.push({ paymentId, amount });
          return true;
        } catch (failure) {
          if (isInsufficientPoints(failure)) return false;
          throw failure;
        }
      },
      addPoints,
      /** Gives back what was spent on something that then failed. */
      async refundPoints(amount: number): Promise<void> {
        const index = payments.findLastIndex((payment) => payment.amount === amount);
        if (index < 0) return addPoints(amount, REWARD_REASONS.refund);
        const [payment] = payments.splice(index, 1);
        await giveBack(owner(), payment!);
      },
      clearError: () => {
        dispatch(clearError());
      },
    };
  }, [account, dispatch]);

  return {
    points,
    isLoading,
    error,
    initialized,
    canUsePoints: (cost: number) => points >= cost,
    ...actions,
  };
}
