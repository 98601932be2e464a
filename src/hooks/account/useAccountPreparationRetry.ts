import { selectAccountPreparation } from '@/state/selectors';
import { retryAccountPreparation } from '@/state/slices/accountPreparationSlice';
import { useAppDispatch, useAppSelector } from '@/state/store';

/** Gives how to prepare the account again after a failure. Of two quick presses only one counts. */
export function useAccountPreparationRetry(): () => void {
  const dispatch = useAppDispatch();
  const { userId, revision } = useAppSelector(selectAccountPreparation);
  return () => {
    dispatch(retryAccountPreparation({ userId, revision }));
  };
}
