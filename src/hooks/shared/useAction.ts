import type { QueryKey } from '@tanstack/react-query';
import { useEffect, useRef, useState } from 'react';

import { useAccount } from '@/hooks/account/useAccount';
import type { TextKey } from '@/i18n';
import { whileCurrent, type AccountScope } from '@/services/account/accountScope';
import { refreshQueries } from '@/state/queryClient';

import { tellFailure } from './tellFailure';

interface ActionOptions<Result> {
  /** The beginnings of the keys under which the changed data is read. */
  refresh?: readonly QueryKey[];
  /** What the user is told when it fails without a text of its own. */
  failed?: TextKey;
  /** What follows on the screen, if it is still there. */
  done?: (result: Result) => void;
}

/**
 * What the user asks for on a screen, and whether it is under way; a second tap meanwhile does nothing. It goes on
 * when the screen is left, and ends without a word when the account changes.
 */
export function useAction<Args extends unknown[], Result>(
  work: (account: AccountScope, ...args: Args) => Promise<Result>,
  { refresh = [], failed = 'common.error.actionFailed', done }: ActionOptions<Result> = {},
): [run: (...args: Args) => Promise<void>, isBusy: boolean] {
  const account = useAccount();
  const [busyFor, setBusyFor] = useState<AccountScope | null>(null);
  // The state is a drawing behind the second of two quick taps.
  const running = useRef<AccountScope | null>(null);
  const isShown = useRef(false);
  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);

  /** What another account began holds nobody up. */
  const isUnderWay = (begun: AccountScope | null) => begun !== null && (!account || begun === account);

  async function run(...args: Args): Promise<void> {
    if (isUnderWay(running.current)) return;
    if (!account) return tellFailure(new Error('ACCOUNT_NOT_READY'), failed);
    running.current = account;
    setBusyFor(account);
    let result: Result;
    try {
      result = await whileCurrent(account, () => work(account, ...args));
    } catch (error) {
      tellFailure(error, failed);
      return;
    } finally {
      if (running.current === account) {
        running.current = null;
        setBusyFor(null);
      }
      // After a failure too: nobody knows how far it came.
      refreshQueries(refresh);
    }
    if (isShown.current) done?.(result);
  }

  return [run, isUnderWay(busyFor)];
}
