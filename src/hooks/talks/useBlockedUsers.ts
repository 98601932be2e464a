import { fetchBlockedUsers } from '@/domain/home/blockedUsers';
import { useAccountQuery } from '@/hooks/shared/useAccountQuery';
import { selectBlockedUsers } from '@/state/slices/blockSlice';
import { useAppDispatch, useAppSelector } from '@/state/store';

/** Whom the user has blocked. The store knows first when that changes. */
export function useBlockedUsers() {
  const dispatch = useAppDispatch();
  const users = useAppSelector(selectBlockedUsers);
  const { data, error, fetchStatus, refetch } = useAccountQuery(
    ['blockedUsers'],
    (account) => dispatch(fetchBlockedUsers(account)).unwrap(),
    { staleTime: 0 },
  );
  return { data: data || users.length ? users : undefined, error, fetchStatus, refetch };
}
