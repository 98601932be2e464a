import { useEffect } from 'react';

import { FirstLaunchService } from '@/services/shell/firstLaunch';
import { selectAppLaunchInfo } from '@/state/selectors';
import { setLaunchInfo } from '@/state/slices/appSlice';
import { useAppDispatch, useAppSelector } from '@/state/store';

import { HomeRedirect } from './HomeRedirect';

/** There is no introduction yet: new users count as introduced and go straight home. */
export function OnboardingScreen() {
  const dispatch = useAppDispatch();
  const launch = useAppSelector(selectAppLaunchInfo);
  const isDone = launch?.hasCompletedOnboarding === true;

  useEffect(() => {
    if (!launch || isDone) return;
    void FirstLaunchService.getInstance()
      .markOnboardingCompleted()
      .then(() => dispatch(setLaunchInfo({ ...launch, hasCompletedOnboarding: true })));
  }, [dispatch, launch, isDone]);

  return isDone ? <HomeRedirect /> : null;
}
