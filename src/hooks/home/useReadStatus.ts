import { useEffect } from 'react';

import { getSetAppBadgeCountUseCase } from '@/domain/notifications/setAppBadgeCount';
import { useRealtimeSubscription } from '@/hooks/shared/useRealtimeSubscription';
import type { ReadStatusCounts } from '@/rules/chat/readStatusCounts';
import { followReadStatus } from '@/services/home/readStatus';
import { logger } from '@/services/shared/logger';
import { selectIsClientDataReady } from '@/state/selectors';
import { updateReadStatus } from '@/state/slices/readStatusSlice';
import { useAppDispatch, useAppSelector } from '@/state/store';

const NONE: ReadStatusCounts = { totalUnreadCount: 0, unreadCounts: {} };

/** How many messages of which chats are unread; none while nobody knows. */
export const useReadStatus = (): ReadStatusCounts =>
  useAppSelector((state) => (selectIsClientDataReady(state) ? state.readStatus : NONE));

/** Keeps the counts in the store and on the app's icon. For the tabs alone. */
export function useReadStatusSubscription(): void {
  const dispatch = useAppDispatch();
  const { data: counts = NONE } = useRealtimeSubscription(['readStatus'], followReadStatus);
  useEffect(() => {
    dispatch(updateReadStatus(counts));
    getSetAppBadgeCountUseCase()
      .execute(counts.totalUnreadCount)
      .catch((error) => logger.warn('APP_BADGE_NOT_SET', error));
  }, [dispatch, counts]);
}
