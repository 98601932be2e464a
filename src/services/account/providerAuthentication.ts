import {
  getAuth,
  GoogleAuthProvider,
  OAuthProvider,
  reauthenticateWithCredential,
  updateProfile,
  type AuthCredential,
  type User,
} from '@/platform/firebase/auth';
import { providerSignIn } from '@/platform/firebase/providerSignIn';
import type { AuthMigrationPrincipal } from '@/rules/account/authMigration';
import { logger } from '@/services/shared/logger';

import { accountOf, assertCurrent, whileCurrent, type AccountScope } from './accountScope';
import { demand } from './transfer/failure';
import { isSamePrincipal, parseMigrationPrincipal } from './transfer/records';

export type AuthProvider = keyof typeof providerSignIn;

/** What proves to the back end that somebody owns an account of the provider. */
export interface ProviderProof {
  credential: AuthCredential;
  principal: AuthMigrationPrincipal;
}

/** As Apple's own dialog tells it. */
const CANCELLED = 'ERR_REQUEST_CANCELED';

export const cancelled = () => Object.assign(new Error('AUTH_PROVIDER_CANCELLED'), { code: CANCELLED });
export const isCancelled = (error: unknown) => (error as { code?: unknown } | null)?.code === CANCELLED;

/** Has the user pick an account of the provider, or prove again the one that was picked last. */
export async function proveProviderAccount(
  account: AccountScope,
  provider: AuthProvider,
  again = false,
): Promise<ProviderProof> {
  const device = providerSignIn[provider];
  const proof = await whileCurrent(account, () => (again ? device.proveAgain() : device.pick()));
  if (!proof) throw cancelled();
  const { accountId, idToken, rawNonce } = proof;
  const principal = parseMigrationPrincipal({ providerId: `${provider}.com`, uid: accountId });
  const credential =
    provider === 'google'
      ? GoogleAuthProvider.credential(idToken)
      : new OAuthProvider(principal.providerId).credential({ idToken, rawNonce });
  return { credential, principal };
}

/** Apple's credentials serve only once. */
export async function renewProof(
  account: AccountScope,
  provider: AuthProvider,
  { principal }: ProviderProof,
): Promise<ProviderProof> {
  const fresh = await proveProviderAccount(account, provider, true);
  demand(isSamePrincipal(fresh.principal, principal), 'IDENTITY_INVALID');
  return fresh;
}

/** Has the user prove once more who they are. */
export async function reauthenticate(account: AccountScope, provider: AuthProvider): Promise<User> {
  const { credential } = await proveProviderAccount(account, provider);
  const { user } = await whileCurrent(account, () =>
    reauthenticateWithCredential(getAuth().currentUser!, credential),
  );
  return user;
}

/** The next person on this device has to pick an account of their own. */
export async function forgetProviderAccounts(): Promise<void> {
  for (const device of Object.values(providerSignIn)) {
    await device.forget().catch((error) => logger.warn('AUTH_PROVIDER_SESSION_END_FAILED', error));
  }
}

/** Takes over the provider's name and Google's picture, where the user has none. */
export async function takeOverProviderProfile(user: User): Promise<User> {
  const provider = user.providerData.find(({ providerId }) => /^(google|apple)\.com$/.test(providerId));
  const displayName = user.displayName || provider?.displayName || null;
  const picture = provider?.providerId === 'google.com' ? provider.photoURL : null;
  const photoURL = user.photoURL || picture;
  if (displayName === user.displayName && photoURL === user.photoURL) return user;

  const account = accountOf(user.uid);
  try {
    await whileCurrent(account, () => updateProfile(user, { displayName, photoURL }));
  } catch (error) {
    assertCurrent(account);
    logger.warn('AUTH_PROFILE_ENRICHMENT_FAILED', error);
  }
  return getAuth().currentUser!;
}
