import { useRealtimeSubscription } from '@/hooks/shared/useRealtimeSubscription';
import { getPointRepository, type PointHistoryEntry } from '@/services/points/pointRepository';

/** The newest entries of the user's history, latest first. */
export const usePointHistory = () =>
  useRealtimeSubscription<PointHistoryEntry[]>(['pointHistory'], (account, tell, fail) =>
    getPointRepository().subscribeToPointHistory(account, tell, fail),
  );
