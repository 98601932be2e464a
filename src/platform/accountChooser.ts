import {
  createProviderAccount,
  listProviderAccounts,
  providerToken,
  type ProviderAccount,
} from '@/backend/engine/providerAccounts';

import type { ProviderProof, ProviderSignIn } from './providerSignIn';

/** An account to pick, or what a new one is to hold. */
export type ChosenAccount = ProviderAccount | { name: string; email: string | null };

export interface ChooserRequest {
  provider: 'google' | 'apple';
  accounts: ProviderAccount[];
  /** Null leaves it. */
  settle: (chosen: ChosenAccount | null) => void;
}

let current: ChooserRequest | null = null;
const listeners = new Set<() => void>();

function show(request: ChooserRequest | null) {
  current = request;
  listeners.forEach((listener) => listener());
}

/** For the host alone. */
export const chooserState = {
  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
  current: () => current,
};

function ask(provider: ChooserRequest['provider'], accounts: ProviderAccount[]) {
  current?.settle(null);
  return new Promise<ChosenAccount | null>((resolve) => {
    const request: ChooserRequest = {
      provider,
      accounts,
      settle(chosen) {
        if (current === request) show(null);
        resolve(chosen);
      },
    };
    show(request);
  });
}

function signInWith(provider: ChooserRequest['provider']): ProviderSignIn {
  const providerId = `${provider}.com` as const;
  let last: ProviderProof | null = null;
  async function pick(): Promise<ProviderProof | null> {
    const chosen = await ask(provider, await listProviderAccounts(providerId));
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
