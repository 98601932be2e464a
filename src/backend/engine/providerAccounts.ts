import type { ProviderAccount } from '@/platform/accountChooser';
import { randomId } from '@/platform/randomId';

import { serviceError } from './app';
import { Table } from './table';

const accounts = new Table<ProviderAccount>('providerAccounts');

/** Until then none may be forgotten. */
export const providerAccountsReady = accounts.ready;

/** Within a turn, as `Table.put`. The chooser no longer names who has deleted their account. */
export const forgetProviderAccount = ({ id }: ProviderAccount) => accounts.put(id, null);

/** What an account chooser offers for one provider. */
export async function listProviderAccounts(
  providerId: ProviderAccount['providerId'],
): Promise<ProviderAccount[]> {
  await accounts.ready();
  return accounts.values().filter((account) => account.providerId === providerId);
}

export async function createProviderAccount(
  providerId: ProviderAccount['providerId'],
  { name = null, email = null, photoURL = null }: Partial<ProviderAccount>,
): Promise<ProviderAccount> {
  await accounts.ready();
  const account = { providerId, id: randomId(), name, email, photoURL };
  await accounts.set(account.id, account);
  return account;
}

/** The identity token that picking the account gives, for `GoogleAuthProvider` and `OAuthProvider`. */
export const providerToken = (account: ProviderAccount): string => JSON.stringify(account);

/** The account that a credential proves. */
export function readProviderToken(providerId: string, token: string | undefined): ProviderAccount {
  try {
    const { id, name = null, email = null, photoURL = null, ...rest } = JSON.parse(token!) as ProviderAccount;
    if (id && typeof id === 'string' && rest.providerId === providerId) {
      return { providerId: rest.providerId, id, name, email, photoURL };
    }
  } catch {
    // Not one of our tokens.
  }
  throw serviceError('auth/invalid-credential', 'The identity token names no account of this provider');
}
