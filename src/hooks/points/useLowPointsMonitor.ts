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
    if (level !== 'low' && level !== 'empty') return;
    let isStill = true;
    const find = async () => {
      if (level === 'empty')
        return (await emptyBalance.isLeft(account)) ? null : { type: 'no_points' as const };
      const help = await findLowPointsHelp(account);
      return help && { type: 'low_points' as const, data: { help } };
    };
    find()
      .then((prompt) => prompt && isStill && dispatch(enqueueModal(prompt)))
      .catch((error) => logger.warn('LOW_POINTS_HELP_NOT_FOUND', error));
    return () => {
      isStill = false;
      dispatch(removeModal(level === 'empty' ? 'no_points' : 'low_points'));
    };
  }, [dispatch, account, level]);
}
