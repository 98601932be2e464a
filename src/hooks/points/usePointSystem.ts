import { useMemo } from 'react';
import { useStore } from 'react-redux';

import { getAddPointsUseCase, getSpendPointsUseCase } from '@/domain/points';
import i18n from '@/i18n';
import { isInsufficientPoints } from '@/rules/points/insufficientPoints';
import { REWARD_REASONS } from '@/rules/points/rewards';
import { selectAuthUser } from '@/state/selectors';
import { clearError } from '@/state/slices/pointsSlice';
import { useAppSelector, type RootState } from '@/state/store';

/** The signed-in user's balance and how to change it. What changes it keeps its identity while the user stays. */
export function usePointSystem() {
  const store = useStore<RootState>();
  const userId = useAppSelector(selectAuthUser)?.uid;
  const { points, isLoading, error, initialized } = useAppSelector((state) => state.points);

  const actions = useMemo(() => {
    const shown = { dispatch: store.dispatch, getState: () => store.getState().points };
    const owner = () => {
      if (!userId) throw new Error(i18n.t('common.error.unauthenticated'));
      return userId;
    };

    /** Without a reason it is the reward of the hidden setting. */
    async function addPoints(amount: number, reason: string = REWARD_REASONS.secretFeature): Promise<void> {
      await getAddPointsUseCase().execute(shown, owner(), amount, reason);
    }

    return {
      /** Whether the balance was enough; any other failure is thrown. */
      async spendPoints(amount: number): Promise<boolean> {
        try {
          await getSpendPointsUseCase().execute(shown, owner(), amount);
          return true;
        } catch (failure) {
          if (isInsufficientPoints(failure)) return false;
          throw failure;
        }
      },
      addPoints,
      /** Gives back what was spent on something that then failed. */
      refundPoints: (amount: number) => addPoints(amount, REWARD_REASONS.refund),
      clearError: () => {
        store.dispatch(clearError());
      },
    };
  }, [store, userId]);

  return {
    points,
    isLoading,
    error,
    initialized,
    canUsePoints: (cost: number) => points >= cost,
    ...actions,
  };
}
