export const auth = {
  accountMigration: {
    resume: 'Continue account transfer',
    title: 'Account transfer needs confirmation',
    message: 'We are checking your account transfer. Check your connection and try again.',
    retry: 'Check status',
  },
  signInTitle: 'Link Account to Continue',
  device: {
    title: 'Accounts on this device',
    open: 'Your own account on this device',
    text: 'Each person who uses the app here can have an account with characters, talks and Credits of their own. All it takes is a name: no e-mail, no password. It stays on this device.',
    failed: "The account couldn't be opened. Please try again.",
    leaveGuest: 'You leave what you have here as a guest: characters, talks and Credits.',
  },
  googleSignIn: 'Sign in with Google',
  appleSignIn: 'Sign in with Apple',
  switchAccount: {
    google: {
      title: 'Switch Account',
      message:
        'This Google account is already used by another account.\nWould you like to switch to the existing account?\n\n*Switching accounts will result in the loss of current account credits.',
      cancel: 'Cancel',
      confirm: 'Switch',
    },
    apple: {
      title: 'Switch Account',
      message:
        'This Apple account is already used by another account.\nWould you like to switch to the existing account?\n\n*Switching accounts will result in the loss of current account credits.',
      cancel: 'Cancel',
      confirm: 'Switch',
    },
  },
  signInBenefits: {
    bonusPoints: 'Get 300 bonus credits!',
    dataPersistence: 'Keep your data when switching devices',
    secureAccount: 'Secure your account',
    bonusReceived: 'Sign-in bonus received!',
  },
  modal: {
    title: 'Link Account to Continue',
    description: 'Link your account to get 300 bonus credits',
    cancel: 'Cancel',
  },
  signInError: {
    title: 'Sign-In Error',
    googleMessage: 'Google sign-in failed. Please try again.',
    appleMessage: 'Apple sign-in failed. Please try again.',
    playServicesNotAvailable: 'Google Play Services is not available or outdated. Please update it.',
  },
  errors: {
    credentialAlreadyInUse:
      'This {{provider}} account is already in use. Please restart the app and try again.',
    signInWithExistingFailed:
      'Failed to sign in with {{provider}} account. Please restart the app and try again.',
  },
};
