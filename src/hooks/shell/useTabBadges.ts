import { useEffect, useState } from 'react';

import { hasClaimablePoints } from '@/domain/points/hasClaimablePoints';
import { useAccount } from '@/hooks/account/useAccount';
import { subscribeAppState } from '@/services/shared/appState';
import { selectIsClientDataReady } from '@/state/selectors';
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
  const account = useAccount();
  const isSettled = useIsSettled();
  const [isClaimable, setClaimable] = useState(false);

  useEffect(() => {
    if (!account || !isSettled) return;
    let latest = {};
    const refresh = async () => {
      const mine = (latest = {});
      const answer = await hasClaimablePoints(account);
      if (mine === latest) setClaimable(answer);
    };
    void refresh();
    const appState = subscribeAppState((state) => (state === 'active' ? refresh() : undefined));
    return () => {
      latest = {};
      appState.remove();
      setClaimable(false);
    };
  }, [account, isSettled]);

  return isClaimable;
}
