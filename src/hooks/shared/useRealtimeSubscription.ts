import { useEffect, useMemo, useState } from 'react';

import { logger } from '@/services/shared/logger';

type Subscribe<T> = (onData: (data: T) => void, onError: (error: Error) => void) => () => void;

interface Entry<T> {
  scopeKey: string;
  data: T | undefined;
  error: Error | null;
}

/**
 * The data of one live subscription. The scope key names everything that decides which data is meant (user,
 * filter, revision); data of another scope is never shown.
 */
export function useRealtimeSubscription<T>(scopeKey: string, enabled: boolean, subscribe: Subscribe<T>) {
  const [entry, setEntry] = useState<Entry<T> | null>(null);

  useEffect(() => {
    if (!enabled) return;
    let alive = true;
    let stop = () => {};
    const fail = (error: Error) => {
      if (!alive) return;
      logger.error('Realtime subscription failed:', error);
      setEntry((last) => ({ scopeKey, data: last?.scopeKey === scopeKey ? last.data : undefined, error }));
    };
    try {
      stop = subscribe((data) => {
        if (alive) setEntry({ scopeKey, data, error: null });
      }, fail);
    } catch (error) {
      fail(error instanceof Error ? error : new Error(String(error)));
    }
    return () => {
      alive = false;
      stop();
    };
  }, [scopeKey, enabled, subscribe]);

  const current = entry?.scopeKey === scopeKey ? entry : null;
  const data = current?.data;
  const error = current?.error ?? null;
  const isLoading = enabled && !current;
  return useMemo(() => ({ data, isLoading, error }), [data, isLoading, error]);
}
