import { currentAccount, type AccountScope } from '@/services/account/accountScope';
import { selectAuthUser, selectIsClientDataReady } from '@/state/selectors';
import { useAppSelector, type RootState } from '@/state/store';

function selectAccount(state: RootState): AccountScope | null {
  if (!selectIsClientDataReady(state)) return null;
  const account = currentAccount();
  return account?.userId === selectAuthUser(state)?.uid ? account : null;
}

/**
 * The account whose data may be shown and changed now; null while there is none, or while it is being prepared.
 * It stays the same object from sign-in to sign-out.
 */
export const useAccount = (): AccountScope | null => useAppSelector(selectAccount);
