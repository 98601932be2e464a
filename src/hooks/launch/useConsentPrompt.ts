import { useMemo } from 'react';

import { useAccount } from '@/hooks/account/useAccount';
import { useAccountQuery } from '@/hooks/shared/useAccountQuery';
import type { AiListeners } from '@/rules/launch/functions';
import type { AccountScope } from '@/services/account/accountScope';
import { readConsent } from '@/services/launch/aiConsent';
import { useAppSelector } from '@/state/store';

import { usePrompt } from './usePrompt';

export const CONSENT_KEY = ['consent'];
const ASKED_AGAIN_AFTER_MS = 5000;

/** An app's own server may come back with other models while the page stays open. */
const mayChange = ({ isHosted, ...models }: AiListeners) => !isHosted && Object.keys(models).length > 0;

/** What the user has to agree to before the first word; null when there is nothing new. One place alone watches for it. */
export function useDueConsent({ isWatching = false } = {}) {
  // It holds the version of the policy, and may come late.
  const remoteConfig = useAppSelector(({ app }) => app.initialization.progress.remoteConfig);
  const asked = useAccountQuery([...CONSENT_KEY, remoteConfig], readConsent, {
    staysWithin: 'consent',
    // Another tab may have asked meanwhile.
    staleTime: 0,
    // Without a connection nobody can tell who listens; with the next one somebody may.
    refetchInterval: ({ state: { status, data } }) =>
      (status === 'error' || (isWatching && !!data && mayChange(data.listeners))) && ASKED_AGAIN_AFTER_MS,
    // A hidden tab may be at work for the one in which the user has agreed.
    refetchIntervalInBackground: isWatching,
  });
  const updateInfo = asked.data?.due;
  // Nor is it where nobody can be asked now.
  return { updateInfo, isNothingDue: !updateInfo && (asked.isFetched || !asked.isPending) };
}

/** The account, once it may go on with what an earlier visit has left: somebody else may get the words by now. */
export function useAccountToGoOn(): AccountScope | null {
  const account = useAccount();
  const { isNothingDue } = useDueConsent();
  return isNothingDue ? account : null;
}

/**
 * Asks for the consent when it is due: at the first visit, or when somebody else gets the user's words. Tells whether
 * there is nothing to ask.
 */
export function useConsentPrompt(): boolean {
  const { updateInfo, isNothingDue } = useDueConsent({ isWatching: true });
  usePrompt(
    'privacy_policy_update',
    useMemo(() => updateInfo && { updateInfo }, [updateInfo]),
  );
  return isNothingDue;
}
