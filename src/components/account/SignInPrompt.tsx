import { useLinkAccount } from '@/hooks/account/useLinkAccount';

import { SignInModal } from './SignInModal';

/** The sign-in prompt with what its buttons do: it closes, and the account is linked. */
export function SignInPrompt({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  const [link] = useLinkAccount();
  const begin = (provider: 'google' | 'apple') => () => {
    onClose();
    void link(provider);
  };
  return (
    <SignInModal
      visible={visible}
      onClose={onClose}
      onGoogleSignIn={begin('google')}
      onAppleSignIn={begin('apple')}
    />
  );
}
