import { askForAccount } from '@/platform/accountChooser';
import type { ProviderProof, ProviderSignIn } from '@/platform/providerProof';

import { createProviderAccount, listProviderAccounts, providerToken } from './providerAccounts';

function signInWith(provider: 'google' | 'apple'): ProviderSignIn {
  const providerId = `${provider}.com` as const;
  let last: ProviderProof | null = null;
  async function pick(): Promise<ProviderProof | null> {
    const chosen = await askForAccount(await listProviderAccounts(providerId));
    if (!chosen) return null;
    const account = 'id' in chosen ? chosen : await createProviderAccount(providerId, chosen);
    last = { accountId: account.id, idToken: providerToken(account) };
    return last;
  }
  return {
    pick,
    proveAgain: async () => last ?? pick(),
    async forget() {
      last = null;
    },
  };
}

/** Stands in for the dialogs of Google and Apple, with accounts that exist on this device only. */
export const chooserSignIn = { google: signInWith('google'), apple: signInWith('apple') };
