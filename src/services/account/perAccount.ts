import { currentAccount, type AccountScope } from './accountScope';

/** Gives the one thing of each name that an account has, which is there until the account is over. */
export function perAccount<T>() {
  const things = new WeakMap<AccountScope, Map<string, T>>();
  return (scope: AccountScope, name: string, create: (account: AccountScope) => T): T => {
    // A screen's own scope is over long before the account's.
    const signedIn = currentAccount();
    const account = signedIn?.userId === scope.userId ? signedIn : scope;
    const named = things.get(account) ?? new Map<string, T>();
    things.set(account, named);
    if (!named.has(name)) named.set(name, create(account));
    return named.get(name)!;
  };
}
