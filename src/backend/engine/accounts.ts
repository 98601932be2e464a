import type { ProviderAccount } from '@/platform/accountChooser';
import { randomId } from '@/platform/randomId';

import type { Caller } from './app';
import { Table } from './table';

export interface Account {
  uid: string;
  createdAt: number;
  lastSignInAt: number;
  displayName: string | null;
  photoURL: string | null;
  email: string | null;
  /** The Google and Apple accounts that open this one; none for an anonymous account. */
  providers: ProviderAccount[];
}

export interface Token {
  text: string;
  caller: Caller;
  issuedAt: number;
  expiresAt: number;
}

const HOUR = 3_600_000;
const tokens = new Map<string, Token>();

export const accounts = new Table<Account>('accounts', {
  isRow: ({ uid, providers }) => typeof uid === 'string' && Array.isArray(providers),
});

export const findAccount = (uid: string) => accounts.get(uid);

/** The account that a Google or Apple account opens. */
export const findAccountOf = ({ providerId, id }: ProviderAccount): Account | undefined =>
  accounts
    .values()
    .find(({ providers }) =>
      providers.some((provider) => provider.providerId === providerId && provider.id === id),
    );

export function newAccount(provider?: ProviderAccount): Account {
  const now = Date.now();
  return {
    uid: randomId(),
    createdAt: now,
    lastSignInAt: now,
    displayName: provider?.name ?? null,
    photoURL: provider?.photoURL ?? null,
    email: provider?.email ?? null,
    providers: provider ? [provider] : [],
  };
}

/** Tokens are random and known to the engine alone, so nobody can make one up or read anything in it. */
export function issueToken(caller: Caller): Token {
  const issuedAt = Date.now();
  const token = { text: randomId(32), caller, issuedAt, expiresAt: issuedAt + HOUR };
  tokens.set(token.text, token);
  return token;
}

/** Who sent a token, or null when it is unknown or too old, or its account is gone. */
export function verifyToken(text: string): Caller | null {
  const token = tokens.get(text);
  const isValid = token && token.expiresAt > Date.now() && findAccount(token.caller.uid);
  return isValid ? token.caller : null;
}
