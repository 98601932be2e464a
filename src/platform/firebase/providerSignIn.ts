import type { ProviderSignIn } from '../providerProof';

export const providerSignIn: Record<'google' | 'apple', ProviderSignIn> =
  process.env.EXPO_PUBLIC_BACKEND === 'firebase'
    ? {
        google: require('@/platform/googleSignIn').googleSignIn,
        apple: require('@/platform/appleSignIn').appleSignIn,
      }
    : require('@/backend/engine/providerSignIn').chooserSignIn;
