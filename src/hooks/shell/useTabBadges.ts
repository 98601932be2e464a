import { hasClaimablePoints } from '@/domain/points/todaysRewards';
import { useTodaysRewards } from '@/hooks/points/useTodaysRewards';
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

/** Whether a free draw or the login bonus of today is still to be had. */
export function useClaimablePointsBadge(): boolean {
  const { data } = useTodaysRewards(useIsSettled());
  return !!data && hasClaimablePoints(data);
}
