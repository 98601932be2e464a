import { useEffect, useState } from 'react';

import { hasClaimablePoints } from '@/domain/shell/hasClaimablePoints';
import { subscribeAppState } from '@/services/shared/appState';
import { selectAuthUser, selectIsClientDataReady } from '@/state/selectors';
import { useAppSelector } from '@/state/store';

import { useIsSettled } from './useIsSettled';

const MOST_SHOWN = 99;

/** The number of unread messages, as text; undefined without any. */
export function useUnreadBadge(): string | undefined {
  const unread = useAppSelector((state) =>
    selectIsClientDataReady(state) ? state.readStatus.totalUnreadCount : 0,
  );
  if (unread <= 0) return undefined;
  return unread > MOST_SHOWN ? `${MOST_SHOWN}+` : String(unread);
}

/** Whether the user can claim points today, as known when the app last came to the front. */
export function useClaimablePointsBadge(): boolean {
  const userId = useAppSelector(selectAuthUser)?.uid;
  const isSettled = useIsSettled();
  const [isClaimable, setClaimable] = useState(false);

  useEffect(() => {
    if (!userId || !isSettled) return;
    let latest = {};
    const refresh = async () => {
      const mine = (latest = {});
      const answer = await hasClaimablePoints(userId);
      if (mine === latest) setClaimable(answer);
    };
    void refresh();
    const appState = subscribeAppState((state) => (state === 'active' ? refresh() : undefined));
    return () => {
      latest = {};
      appState.remove();
      setClaimable(false);
    };
  }, [userId, isSettled]);

  return isClaimable;
}
