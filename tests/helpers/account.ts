import { ready } from '@/backend/engine/server';
import { getAuth, signInAnonymously, signOut } from '@/platform/firebase/auth';
import { serializeUser } from '@/rules/account/user';
import { currentAccount, type AccountScope } from '@/services/account/accountScope';
import { setAccountPreparationStatus } from '@/state/slices/accountPreparationSlice';
import { setInitializationPhase, setInitializing, setLaunchInfo } from '@/state/slices/appSlice';
import { setUser } from '@/state/slices/authSlice';
import { setPoints } from '@/state/slices/pointsSlice';
import { store } from '@/state/store';

import { putInTree } from './backEnd';

const { dispatch, getState } = store;

export function showPreparation(status: 'ready' | 'pending'): void {
  const { userId, revision } = getState().accountPreparation;
  dispatch(setAccountPreparationStatus({ userId, revision, status }));
}

/** Somebody new, whose data may be read, without what the app's root does for them. */
export async function signInAnew({ points }: { points?: number } = {}): Promise<AccountScope> {
  await ready();
  await signOut(getAuth());
  const { user } = await signInAnonymously(getAuth());
  dispatch(setUser(serializeUser(user)));
  dispatch(setLaunchInfo({ isFirstLaunch: false, launchCount: 2, hasCompletedOnboarding: true }));
  dispatch(setInitializing(false));
  dispatch(setInitializationPhase('complete'));
  showPreparation('ready');
  if (points !== undefined) await givePoints(points);
  return currentAccount()!;
}

/** To the signed-in user, who sees them. */
export async function givePoints(points: number): Promise<void> {
  await putInTree(`users/${getAuth().currentUser!.uid}/points`, points);
  dispatch(setPoints(points));
}
