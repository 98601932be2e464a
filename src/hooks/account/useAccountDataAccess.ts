import { useCallback } from 'react';
import { useStore } from 'react-redux';

import type { Check } from '@/services/account/accountOwner';
import { selectAccountPreparation, selectAuthUser, selectIsClientDataReady } from '@/state/selectors';
import { useAppSelector, type RootState } from '@/state/store';

export interface AccountDataAccess {
  canAccess: boolean;
  isCurrentAccount: Check;
}

const mayRead = (state: RootState, userId: string | null | undefined) =>
  selectIsClientDataReady(state) && selectAuthUser(state)?.uid === userId;

/** Whether this account's data may be read now, and whether that still holds after a wait. */
export function useAccountDataAccess(userId: string | null | undefined, blocked = false): AccountDataAccess {
  const store = useStore<RootState>();
  const { revision } = useAppSelector(selectAccountPreparation);
  const canAccess = useAppSelector((state) => !blocked && mayRead(state, userId));
  const isCurrentAccount = useCallback(() => {
    const state = store.getState();
    return !blocked && mayRead(state, userId) && selectAccountPreparation(state).revision === revision;
  }, [blocked, revision, store, userId]);
  return { canAccess, isCurrentAccount };
}
