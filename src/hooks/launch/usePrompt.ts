import { useEffect } from 'react';

import { enqueueModal, removeModal } from '@/state/slices/modalQueueSlice';
import { useAppDispatch } from '@/state/store';

/** Has this shown when its turn comes, as long as there is something to show. The data stays the same meanwhile. */
export function usePrompt(type: string, data: Record<string, unknown> | null | undefined): void {
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (!data) return;
    dispatch(enqueueModal({ type, data }));
    return () => void dispatch(removeModal(type));
  }, [dispatch, type, data]);
}
