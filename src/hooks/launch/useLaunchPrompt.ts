import { useEffect, useState } from 'react';

import { useAccount } from '@/hooks/account/useAccount';
import type { AccountScope } from '@/services/account/accountScope';
import { selectAppLaunchInfo } from '@/state/selectors';
import { useAppSelector } from '@/state/store';

import { usePrompt } from './usePrompt';

/** What has been decided at this launch, and for whom. */
const decided = new Set<string>();

/** What a launch brings, and what its dialog gets. */
export interface LaunchPrompt {
  type: string;
  data: Record<string, unknown>;
}

/**
 * Shows what this launch brings, which is decided once for each account. It leaves with the account to which it was
 * shown. Without `decide` it can't be decided yet.
 */
export function useLaunchPrompt(
  decide: ((launchCount: number) => Promise<LaunchPrompt | null>) | null,
): void {
  const account = useAccount();
  const launchCount = useAppSelector(selectAppLaunchInfo)?.launchCount ?? 0;
  const [found, setFound] = useState<{ account: AccountScope; prompt: LaunchPrompt } | null>(null);

  useEffect(() => {
    if (!account || !launchCount || !decide) return;
    const key = `${account.userId} ${launchCount}`;
    if (decided.has(key)) return;
    decided.add(key);
    void decide(launchCount).then((prompt) => {
      if (prompt && account.isCurrent()) setFound({ account, prompt });
    });
  }, [decide, account, launchCount]);

  const prompt = account && found?.account === account ? found.prompt : null;
  usePrompt(prompt?.type ?? '', prompt?.data);
}
