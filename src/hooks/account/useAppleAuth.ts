import type { Check } from '@/services/account/accountOwner';

import type { Authenticator } from './useGoogleAuth';

export function useAppleAuth({ authenticate, reauthenticate }: Authenticator) {
  return {
    signInWithApple: (isCurrent: Check) => authenticate('sign-in', isCurrent),
    async linkAnonymousAccountToApple(isCurrent: Check): Promise<void> {
      await authenticate('link', isCurrent);
    },
    reauthenticateUser: reauthenticate,
  };
}
