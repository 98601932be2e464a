import { AppleAuthenticationScope, signInAsync } from 'expo-apple-authentication';
import { CryptoDigestAlgorithm, digestStringAsync } from 'expo-crypto';

import type { ProviderProof, ProviderSignIn } from './providerProof';
import { randomId } from './randomId';

/** Apple puts the hash into the token. Only who knows what was hashed can use it. */
async function ask(): Promise<ProviderProof | null> {
  const rawNonce = randomId(32);
  const nonce = await digestStringAsync(CryptoDigestAlgorithm.SHA256, rawNonce);
  const requestedScopes = [AppleAuthenticationScope.FULL_NAME, AppleAuthenticationScope.EMAIL];
  try {
    const { user, identityToken } = await signInAsync({ requestedScopes, nonce });
    if (!identityToken) throw new Error('AUTH_PROVIDER_TOKEN_MISSING');
    return { accountId: user, idToken: identityToken, rawNonce };
  } catch (error) {
    if ((error as { code?: unknown }).code === 'ERR_REQUEST_CANCELED') return null;
    throw error;
  }
}

/** A token serves once, and the device keeps no session that could be ended. */
export const appleSignIn: ProviderSignIn = { pick: ask, proveAgain: ask, forget: async () => {} };
