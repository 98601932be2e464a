import { getAuth, signInAnonymously, signOut } from '@/platform/firebase/auth';
import { serializeUser } from '@/rules/account/user';
import { setAccountPreparationStatus } from '@/state/slices/accountPreparationSlice';
import { setInitializationPhase, setInitializing, setLaunchInfo } from '@/state/slices/appSlice';
import { setUser } from '@/state/slices/authSlice';
import { store } from '@/state/store';

export function showPreparation(status: 'ready' | 'pending'): void {
  const { userId, revision } = store.getState().accountPreparation;
  store.dispatch(setAccountPreparationStatus({ userId, revision, status }));
}

/** Somebody new, whose data may be read, without what the app's root does for them. */
export async function signInReady(): Promise<string> {
  await signOut(getAuth());
  const { user } = await signInAnonymously(getAuth());
  store.dispatch(setUser(serializeUser(user)));
  store.dispatch(setLaunchInfo({ isFirstLaunch: false, launchCount: 2, hasCompletedOnboarding: true }));
  store.dispatch(setInitializing(false));
  store.dispatch(setInitializationPhase('complete'));
  showPreparation('ready');
  return user.uid;
}
