import {
  selectAccountPreparation,
  selectAppLaunchInfo,
  selectAuthUser,
  selectIsClientDataReady,
  selectIsInitializing,
} from '@/state/selectors';
import type { RootState } from '@/state/store';

/** The app has not learnt yet what it needs in order to show anything. */
export const selectIsStarting = (state: RootState) =>
  selectIsInitializing(state) || selectAppLaunchInfo(state) === null;

/** What covers the screens until the account's data may be read. */
export type LaunchCover = 'loading' | 'start-failed' | 'account-failed' | null;

export function selectLaunchCover(state: RootState): LaunchCover {
  const { error, initialization } = state.app;
  if (initialization.phase === 'error' && error) return 'start-failed';
  const user = selectAuthUser(state);
  const { status, userId } = selectAccountPreparation(state);
  const isOfUser = user !== null && userId === user.uid;
  if (!selectIsStarting(state) && isOfUser && status === 'error') return 'account-failed';
  return selectIsClientDataReady(state) ? null : 'loading';
}

export const selectNeedsOnboarding = (state: RootState) =>
  !selectIsStarting(state) && selectAppLaunchInfo(state)?.hasCompletedOnboarding !== true;

/** Until then the launch picture covers everything. */
export const selectMayShowScreens = (state: RootState) => selectLaunchCover(state) !== 'loading';

export const selectMustUpdate = (state: RootState) => !selectIsStarting(state) && state.app.needsUpdate;

/** The tabs are first shown to a user who knows the app and whose data is there. */
export const selectMayShowTabs = (state: RootState) =>
  selectIsClientDataReady(state) && selectAppLaunchInfo(state)?.hasCompletedOnboarding === true;
