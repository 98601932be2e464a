import { serializeUser } from '@/rules/account/user';
import type { NewBalance } from '@/rules/points/functions';
import { getDueConsent } from '@/services/launch/aiConsent';
import { backEnd } from '@/services/shared/backEnd';
import { setAccountPreparationStatus } from '@/state/slices/accountPreparationSlice';
import { setInitializationPhase, setInitializing, setLaunchInfo } from '@/state/slices/appSlice';
import { setUser } from '@/state/slices/authSlice';
import { setPoints } from '@/state/slices/pointsSlice';
import { store } from '@/state/store';

/** The gallery stands outside of the app, which would sign the user in. */
export async function signIn(): Promise<void> {
  const { auth, functions } = backEnd;
  const { user } = await auth.signInAnonymously(auth.getAuth());
  const claim = functions.httpsCallable<object, NewBalance>(
    functions.getFunctions(),
    'onCallClaimInitialPoints',
  );
  const { data } = await claim({ deviceId: user.uid });
  store.dispatch(setUser(serializeUser(user)));
  store.dispatch(setLaunchInfo({ isFirstLaunch: false, launchCount: 2, hasCompletedOnboarding: true }));
  store.dispatch(setInitializing(false));
  store.dispatch(setInitializationPhase('complete'));
  const { userId, revision } = store.getState().accountPreparation;
  store.dispatch(setAccountPreparationStatus({ userId, revision, status: 'ready' }));
  store.dispatch(setPoints(data.newPoints));
  // The back end hears of it when the user has agreed to its models in the app.
  await getDueConsent();
}
