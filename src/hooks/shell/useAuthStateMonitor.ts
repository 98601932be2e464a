import { useEffect } from 'react';
import { shallowEqual, useStore } from 'react-redux';

import { getAuth, onAuthStateChanged } from '@/platform/firebase/auth';
import { serializeUser, type SerializedUser } from '@/rules/account/user';
import { clearUser, setUser } from '@/state/slices/authSlice';
import { reset as resetPoints } from '@/state/slices/pointsSlice';
import type { RootState } from '@/state/store';

/** A change of account may leave nobody signed in for a moment, which no screen should see. */
const ABSENCE_MS = 300;

/** Keeps the store's word on who is signed in up to date. */
export function useAuthStateMonitor(): void {
  const { dispatch, getState } = useStore<RootState>();

  useEffect(() => {
    let absence: ReturnType<typeof setTimeout> | undefined;

    function show(user: SerializedUser | null) {
      const { isInitialized, user: shown } = getState().auth;
      if (isInitialized && shallowEqual(shown, user)) return;
      if (shown && shown.uid !== user?.uid) dispatch(resetPoints());
      dispatch(user ? setUser(user) : clearUser());
    }

    const stopListening = onAuthStateChanged(getAuth(), (user) => {
      clearTimeout(absence);
      if (user) show(serializeUser(user));
      else absence = setTimeout(show, ABSENCE_MS, null);
    });
    return () => {
      clearTimeout(absence);
      stopListening();
    };
  }, [dispatch, getState]);
}
