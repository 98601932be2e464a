import { useState, type ReactNode } from 'react';

import { isHosted } from '@/constants/backEnd';
import { useLinkAccount } from '@/hooks/account/useLinkAccount';

import { SignInModal } from './SignInModal';

interface SignInPrompt {
  /** Has the user link their account. */
  ask: () => void;
  isLinking: boolean;
  /** Belongs on the screen that asks. */
  prompt: ReactNode;
}

/** Says what linking the account brings, and does it. Where accounts are those of this device, their dialog says it. */
export function useSignInPrompt(): SignInPrompt {
  const [link, isLinking] = useLinkAccount();
  const [isAsked, setAsked] = useState(false);
  if (!isHosted()) return { ask: () => void link('google'), isLinking, prompt: null };
  const begin = (provider: 'google' | 'apple') => () => {
    setAsked(false);
    void link(provider);
  };
  return {
    ask: () => setAsked(true),
    isLinking,
    prompt: (
      <SignInModal
        visible={isAsked}
        onClose={() => setAsked(false)}
        onGoogleSignIn={begin('google')}
        onAppleSignIn={begin('apple')}
      />
    ),
  };
}
