import type { QueryKey } from '@tanstack/react-query';
import { useEffect, useId, useSyncExternalStore } from 'react';

import { useAccount } from '@/hooks/account/useAccount';
import { useHapticFeedback } from '@/hooks/ui/useHapticFeedback';
import { useSteady } from '@/hooks/ui/useSteady';
import i18n, { type TextKey } from '@/i18n';
import { showSuccess } from '@/platform/toast';
import { isRecord } from '@/rules/shared/values';
import {
  currentAccount,
  isOwnerChanged,
  whileCurrent,
  type AccountScope,
} from '@/services/account/accountScope';
import { refreshQueries } from '@/state/queryClient';

import { tellFailure, type InsteadOfPoints } from './tellFailure';
import { beginWork, followWork, handOver, isUnderWay, takeResults } from './workUnderWay';

interface ActionOptions<Result> {
  /**
   * By it the work is known to whoever names the same: as under way, so that nobody begins it twice, and by its result.
   * What came while no screen was there to take it is handed to the next one, once, until the account ends. Without a
   * name the work is known to this screen alone, as long as it is there.
   */
  name?: QueryKey;
  /** The beginnings of the keys under which the changed data is read. */
  refresh?: readonly QueryKey[];
  /** What the user is told when it fails without a text of its own. */
  failed?: TextKey;
  /** What the user is told when it succeeds, with a title before it or without; the result fills in the gaps. */
  succeeded?: TextKey | readonly [title: TextKey, text: TextKey];
  /** Asked at the end: what the user sees for themselves needs no word. */
  isSeen?: () => boolean;
  insteadOfPoints?: InsteadOfPoints;
  /** What follows on the screen, if it is still there. */
  done?: (result: Result) => void;
}

/**
 * What the user asks for on a screen, and whether it is under way; a second tap meanwhile does nothing. It goes on
 * when the screen is left, and ends without a word when the account changes.
 */
export function useAction<Args extends unknown[], Result>(
  work: (account: AccountScope, ...args: Args) => Promise<Result>,
  {
    name,
    refresh = [],
    failed = 'common.error.actionFailed',
    succeeded,
    isSeen,
    insteadOfPoints,
    done,
  }: ActionOptions<Result> = {},
): [run: (...args: Args) => Promise<void>, isBusy: boolean] {
  const account = useAccount();
  const { successFeedback, errorFeedback } = useHapticFeedback();
  const own = useId();
  const key = name ? JSON.stringify(name) : own;

  // What the account has begun goes on while it is prepared anew.
  const isBusyNow = () => isUnderWay(account ?? currentAccount(), key);
  const isBusy = useSyncExternalStore(followWork, isBusyNow);

  const { take } = useSteady({ take: (result: Result) => done?.(result) });
  const takes = done !== undefined;
  useEffect(() => {
    if (takes) return takeResults(account, key, take);
  }, [takes, account, key, take]);

  async function run(...args: Args): Promise<void> {
    if (isBusyNow()) return;
    if (!account) return tellFailure(new Error('ACCOUNT_NOT_READY'), failed);
    const end = beginWork(account, key);
    let result: Result;
    try {
      result = await whileCurrent(account, () => work(account, ...args));
    } catch (error) {
      if (!isOwnerChanged(error)) void errorFeedback();
      tellFailure(error, failed, insteadOfPoints);
      return;
    } finally {
      end();
      // After a failure too: nobody knows how far it came.
      refreshQueries(refresh);
    }
    if (succeeded && !isSeen?.()) {
      void successFeedback();
      const [title, text] = [succeeded].flat().map((told) => i18n.t(told, isRecord(result) ? result : {}));
      showSuccess(title!, text);
    }
    handOver(account, key, result, name !== undefined);
  }

  return [run, isBusy];
}
