import { useLayoutEffect, useMemo, useRef } from 'react';

import type { Check } from '@/services/account/accountOwner';

export interface CommittedAccountScope {
  /** Results are stored together with it, and shown only while it is still the same. */
  token: { lifetimeKey: unknown };
  userId: string | null;
  capture: () => Check;
}

/**
 * Whose data this component shows, as last drawn. A capture ends for good with the user, the flag, the
 * lifetime key or the component, even when all of them return to what they were.
 */
export function useCommittedAccountScope(
  userId: string | null | undefined,
  enabled = true,
  lifetimeKey: unknown = 0,
): CommittedAccountScope {
  const committed = useRef<{ token: object } | null>(null);
  const token = useMemo(() => ({ lifetimeKey }), [lifetimeKey]);
  const scope = useMemo<CommittedAccountScope>(
    () => ({
      token,
      userId: userId ?? null,
      capture: () => {
        const record = committed.current;
        return () =>
          enabled && !!userId && record !== null && record.token === token && committed.current === record;
      },
    }),
    [enabled, token, userId],
  );

  useLayoutEffect(() => {
    const record = { token: scope.token };
    committed.current = record;
    return () => {
      if (committed.current === record) committed.current = null;
    };
  }, [scope]);

  return scope;
}
