import { useAppSelector } from '@/state/store';

export function useAuthState() {
  const user = useAppSelector((state) => state.auth.user);
  const initializing = useAppSelector((state) => state.auth.isLoading);
  return {
    user,
    initializing,
    isAnonymous: user?.isAnonymous === true,
    isLoggedIn: user !== null && !user.isAnonymous,
  };
}
