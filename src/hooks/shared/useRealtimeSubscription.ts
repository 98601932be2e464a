import type { QueryKey } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useMemo, useState } from 'react';

import { useAccount } from '@/hooks/account/useAccount';
import { until, type AccountScope } from '@/services/account/accountScope';
import { logger } from '@/services/shared/logger';

/** Begins to follow the data, and gives back how to stop. */
type Subscribe<T> = (
  account: AccountScope,
  tell: (data: T) => void,
  fail: (error: Error) => void,
) => () => void;

interface Entry<T> {
  account: AccountScope;
  name: string;
  data: T | undefined;
  error: Error | null;
}

/**
 * What changes while one looks. The key names everything that decides which data is meant, as for a query; data of
 * another key or account is never shown. Without a key there is nothing to follow.
 */
export function useRealtimeSubscription<T>(key: QueryKey | null, subscribe: Subscribe<T>) {
  const account = useAccount();
  const name = key && JSON.stringify(key);
  const [entry, setEntry] = useState<Entry<T> | null>(null);
  const begin = useEffectEvent(subscribe);

  useEffect(() => {
    if (!account || name === null) return;
    const looking = new AbortController();
    const scope = until(looking.signal, account);
    const isSame = (last: Entry<T> | null) => last?.account === account && last.name === name;
    const fail = (error: Error) => {
      if (!scope.isCurrent()) return;
      logger.error('REALTIME_SUBSCRIPTION_FAILED', error);
      setEntry((last) => ({ account, name, data: isSame(last) ? last!.data : undefined, error }));
    };
    let stop = () => {};
    try {
      const tell = (data: T) => scope.isCurrent() && setEntry({ account, name, data, error: null });
      stop = begin(scope, tell, fail);
    } catch (error) {
      fail(error instanceof Error ? error : new Error(String(error)));
    }
    return () => {
      looking.abort();
      stop();
    };
  }, [account, name]);

  const current = entry?.account === account && entry?.name === name ? entry : null;
  const data = current?.data;
  const error = current?.error ?? null;
  const isLoading = name !== null && !current;
  return useMemo(() => ({ data, isLoading, error }), [data, isLoading, error]);
}
