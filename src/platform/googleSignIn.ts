import { GoogleSignin, type User } from '@react-native-google-signin/google-signin';

import type { ProviderProof, ProviderSignIn } from './providerProof';

GoogleSignin.configure({ webClientId: process.env.EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID });

async function requirePlayServices(): Promise<void> {
  try {
    await GoogleSignin.hasPlayServices({ showPlayServicesUpdateDialog: true });
  } catch (error) {
    throw new Error('AUTH_GOOGLE_PLAY_SERVICES_UNAVAILABLE', { cause: error });
  }
}

function proofOf({ user, idToken }: User): ProviderProof {
  if (!idToken) throw new Error('AUTH_PROVIDER_TOKEN_MISSING');
  return { accountId: user.id, idToken };
}

async function pick(): Promise<ProviderProof | null> {
  await requirePlayServices();
  // Google asks for an account only while it has none.
  await GoogleSignin.signOut();
  const answer = await GoogleSignin.signIn();
  return answer.type === 'success' ? proofOf(answer.data) : null;
}

export const googleSignIn: ProviderSignIn = {
  pick,
  async proveAgain() {
    await requirePlayServices();
    const known = await GoogleSignin.signInSilently();
    return known.type === 'success' ? proofOf(known.data) : pick();
  },
  async forget() {
    await GoogleSignin.signOut();
  },
};
