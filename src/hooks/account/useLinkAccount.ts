import { useAction } from '@/hooks/shared/useAction';

import { useAuth } from './useAuth';

/** The same link, whichever screen began it. */
const LINK = ['link-account'];

/** Links the anonymous account, and tells whether that is under way. */
export function useLinkAccount() {
  const { linkAnonymousAccountToGoogle, linkAnonymousAccountToApple } = useAuth();
  return useAction(
    async (_account, provider: 'google' | 'apple') => {
      const start = provider === 'google' ? linkAnonymousAccountToGoogle : linkAnonymousAccountToApple;
      // The user has been told.
      await start().catch(() => {});
    },
    { name: LINK },
  );
}
