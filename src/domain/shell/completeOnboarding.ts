import { logger } from '@/services/shared/logger';
import { FirstLaunchService } from '@/services/shell/firstLaunch';
import { selectAppLaunchInfo } from '@/state/selectors';
import { setLaunchInfo } from '@/state/slices/appSlice';
import { store } from '@/state/store';

/** The user knows the app now: from here on it begins with its tabs. It never fails, so that nobody is held up. */
export async function completeOnboarding(): Promise<void> {
  try {
    await FirstLaunchService.getInstance().markOnboardingCompleted();
    const launchCount = selectAppLaunchInfo(store.getState())?.launchCount || 1;
    store.dispatch(setLaunchInfo({ isFirstLaunch: false, launchCount, hasCompletedOnboarding: true }));
  } catch (error) {
    logger.error('Trial end: failed to mark onboarding completed:', error);
  }
}
