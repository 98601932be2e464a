import { useEffect } from 'react';

import { emptyBalance, findLowPointsHelp } from '@/domain/points/lowPointsHelp';
import { useAccount } from '@/hooks/account/useAccount';
import { LOW_POINTS_THRESHOLD } from '@/rules/points/salvage';
import { logger } from '@/services/shared/logger';
import { enqueueModal, removeModal } from '@/state/slices/modalQueueSlice';
import { useAppDispatch, useAppSelector, type RootState } from '@/state/store';

function selectLevel({ points: { points, initialized } }: RootState) {
  if (!initialized) return 'unknown';
  if (points >= LOW_POINTS_THRESHOLD) return 'enough';
  return points > 0 ? 'low' : 'empty';
}

/** Has help come up when the balance runs low or out, in its turn among all that comes up by itself. */
export function useLowPointsMonitor(): void {
  const dispatch = useAppDispatch();
  const account = useAccount();
  const level = useAppSelector(selectLevel);

  useEffect(() => {
    if (!account) return;
    if (level === 'enough') emptyBalance.isOver(account);
    if (level === 'empty' && !emptyBalance.isLeft(account)) {
      dispatch(enqueueModal({ type: 'no_points' }));
      return () => void dispatch(removeModal('no_points'));
    }
    if (level !== 'low') return;
    let isLow = true;
    findLowPointsHelp(account)
      .then((help) => help && isLow && dispatch(enqueueModal({ type: 'low_points', data: { help } })))
      .catch((error) => logger.warn('LOW_POINTS_HELP_NOT_FOUND', error));
    return () => {
      isLow = false;
      dispatch(removeModal('low_points'));
    };
  }, [dispatch, account, level]);
}
