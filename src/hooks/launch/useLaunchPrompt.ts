import { useEffect, useState } from 'react';

import { useAccount } from '@/hooks/account/useAccount';
import type { AccountScope } from '@/services/account/accountScope';
import { selectAppLaunchInfo } from '@/state/selectors';
import { useAppSelector } from '@/state/store';

import { usePrompt } from './usePrompt';

/** What has been decided at this launch, and for whom. */
const decided = new Set<string>();

/**
 * Has this shown when the launch is one for it, which is decided once for each account: what the decision gives is
 * what its dialog gets. It leaves with the account to which it was shown. Without `decide` it can't be decided yet.
 */
export function useLaunchPrompt(
  type: string,
  decide: ((launchCount: number) => Promise<Record<string, unknown> | null>) | null,
): void {
  const account = useAccount();
  const launchCount = useAppSelector(selectAppLaunchInfo)?.launchCount ?? 0;
  const [found, setFound] = useState<{ account: AccountScope; data: Record<string, unknown> } | null>(null);

  useEffect(() => {
    if (!account || !launchCount || !decide) return;
    const key = `${type} ${account.userId} ${launchCount}`;
    if (decided.has(key)) return;
    decided.add(key);
    void decide(launchCount).then((data) => {
      if (data && account.isCurrent()) setFound({ account, data });
    });
  }, [type, decide, account, launchCount]);

  usePrompt(type, account && found?.account === account ? found.data : null);
}
