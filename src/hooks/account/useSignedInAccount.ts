import { useEffect, useSyncExternalStore } from 'react';
import { shallowEqual, useStore } from 'react-redux';

import { getPrepareAccountUseCase } from '@/domain/account/prepareAccount';
import { getSetAppBadgeCountUseCase } from '@/domain/notifications/setAppBadgeCount';
import { getInitializePointsUseCase } from '@/domain/points/initializePoints';
import { getAuth, onAuthStateChanged, onIdTokenChanged } from '@/platform/firebase/auth';
import { serializeUser, type SerializedUser } from '@/rules/account/user';
import { currentAccount, followAccount } from '@/services/account/accountScope';
import { subscribeAppState } from '@/services/shared/appState';
import { logger } from '@/services/shared/logger';
import { selectAccountPreparation } from '@/state/selectors';
import { invalidateAccountPreparation } from '@/state/slices/accountPreparationSlice';
import { clearUser, setUser } from '@/state/slices/authSlice';
import { useAppDispatch, useAppSelector, type RootState } from '@/state/store';

/** A change of account may leave nobody signed in for a moment, which no screen should see. */
const ABSENCE_MS = 300;
/** Whoever changes the user in this tab tells the store in the end; of another tab's change nobody else does. */
const CHANGE_MS = 1000;

/** Follows who is signed in and prepares their account, from the start on. */
export function useSignedInAccount(): void {
  useStoredUser();
  useAccountPreparation();
  useEffect(() => {
    const appState = subscribeAppState((state) =>
      state === 'active' ? getInitializePointsUseCase().retryPendingClaim() : undefined,
    );
    return () => appState.remove();
  }, []);
}

/** Keeps the store's word on who is signed in up to date. */
function useStoredUser(): void {
  const { dispatch, getState } = useStore<RootState>();

  useEffect(() => {
    let absence: ReturnType<typeof setTimeout> | undefined;
    let change: ReturnType<typeof setTimeout> | undefined;

    function show(user: SerializedUser | null) {
      const { isInitialized, user: shown } = getState().auth;
      if (isInitialized && shallowEqual(shown, user)) return;
      dispatch(user ? setUser(user) : clearUser());
    }

    const stopListening = onAuthStateChanged(getAuth(), (user) => {
      clearTimeout(absence);
      if (user) show(serializeUser(user));
      else absence = setTimeout(show, ABSENCE_MS, null);
    });
    // A link changes what the user is, not who.
    const stopFollowing = onIdTokenChanged(getAuth(), (user) => {
      clearTimeout(change);
      if (user) change = setTimeout(() => show(serializeUser(user)), CHANGE_MS);
    });
    return () => {
      clearTimeout(absence);
      clearTimeout(change);
      stopListening();
      stopFollowing();
    };
  }, [dispatch, getState]);
}

/** Prepares every account that begins, and anew whenever that has lost its ground. */
function useAccountPreparation(): void {
  const dispatch = useAppDispatch();
  const account = useSyncExternalStore(followAccount, currentAccount);
  const userId = useAppSelector((state) => selectAccountPreparation(state).userId);
  const revision = useAppSelector((state) => selectAccountPreparation(state).revision);

  useEffect(() => {
    if (account && account.userId === userId) void getPrepareAccountUseCase().execute(account);
  }, [account, userId, revision]);

  useEffect(() => {
    let known = currentAccount();
    return followAccount(() => {
      const last = known;
      known = currentAccount();
      if (!last) return;
      // Nothing of it is shown any more, though the store still waits for who comes next.
      if (!known) dispatch(invalidateAccountPreparation());
      getSetAppBadgeCountUseCase()
        .execute(0)
        .catch((error) => logger.warn('APP_BADGE_RESET_FAILED', error));
    });
  }, [dispatch]);
}
