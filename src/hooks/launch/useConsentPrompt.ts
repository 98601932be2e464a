import { useMemo } from 'react';

import { useAccount } from '@/hooks/account/useAccount';
import { useAccountQuery } from '@/hooks/shared/useAccountQuery';
import type { AccountScope } from '@/services/account/accountScope';
import { getDueConsent } from '@/services/launch/aiConsent';
import { useAppSelector } from '@/state/store';

import { usePrompt } from './usePrompt';

export const CONSENT_KEY = ['consent'];
const ASKED_AGAIN_AFTER_MS = 5000;

/** What the user has to agree to before the first word; null when there is nothing new. */
export function useDueConsent() {
  // It holds the version of the policy, and may come late.
  const remoteConfig = useAppSelector(({ app }) => app.initialization.progress.remoteConfig);
  const asked = useAccountQuery([...CONSENT_KEY, remoteConfig], getDueConsent, {
    staysWithin: 'consent',
    // Another tab may have asked meanwhile.
    staleTime: 0,
    // Without a connection nobody can tell who listens; with the next one somebody may.
    refetchInterval: ({ state }) => state.status === 'error' && ASKED_AGAIN_AFTER_MS,
  });
  const updateInfo = asked.data;
  // Nor is it where nobody can be asked now.
  return { updateInfo, isNothingDue: !updateInfo && (asked.isFetched || !asked.isPending) };
}

/** The account, once it may go on with what an earlier visit has left: somebody else may get the words by now. */
export function useAccountToGoOn(): AccountScope | null {
  const account = useAccount();
  const { isNothingDue } = useDueConsent();
  return isNothingDue ? account : null;
}

/** Asks for the consent when it is due: at the first visit, or when somebody else gets the user's words. */
export function useConsentPrompt(): void {
  const { updateInfo } = useDueConsent();
  usePrompt(
    'privacy_policy_update',
    useMemo(() => updateInfo && { updateInfo }, [updateInfo]),
  );
}
