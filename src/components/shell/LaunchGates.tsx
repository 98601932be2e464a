import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { LaunchPrompts } from '@/components/launch/LaunchPrompts';
import { ScreenLoadingView } from '@/components/shared/ScreenLoadingView';
import { getMarkRuntimeReadinessUseCase } from '@/domain/analytics/markRuntimeReadiness';
import {
  selectIsStarting,
  selectLaunchCover,
  selectMustUpdate,
  selectNeedsOnboarding,
} from '@/domain/shell/launchState';
import { useAccountPreparationRetry } from '@/hooks/account/useAccountPreparationRetry';
import { useResumeAuthMigration } from '@/hooks/account/useResumeAuthMigration';
import { useTranslation } from '@/i18n';
import { hideSplash } from '@/platform/splash';
import { storageFailureOf } from '@/platform/storageFailure';
import { FirstLaunchService } from '@/services/shell/firstLaunch';
import { selectAccountPreparation, selectAppLaunchInfo } from '@/state/selectors';
import { restartInitialization, setLaunchInfo } from '@/state/slices/appSlice';
import { useAppDispatch, useAppSelector } from '@/state/store';

import { ForceUpdateScreen } from './ForceUpdateScreen';
import { InitializationErrorView } from './InitializationErrorView';
import { LaunchSplash } from './LaunchSplash';

/** Lies over the screens and decides what the user sees of them while the app starts. */
export function LaunchGates() {
  const dispatch = useAppDispatch();
  const cover = useAppSelector(selectLaunchCover);
  const mustUpdate = useAppSelector(selectMustUpdate);
  const needsOnboarding = useAppSelector(selectNeedsOnboarding);
  const startFailure = useAppSelector(({ app }) => app.initialization.errors.at(-1));
  const { failure } = useAppSelector(selectAccountPreparation);
  const retryPreparation = useAccountPreparationRetry();
  const transfer = useResumeAuthMigration();
  const [hasSplash, setSplash] = useState(true);

  const launch = useAppSelector(selectAppLaunchInfo);
  // There is no introduction yet: new users count as introduced and go straight home.
  useEffect(() => {
    if (!launch || !needsOnboarding) return;
    void FirstLaunchService.getInstance().markOnboardingCompleted();
    dispatch(setLaunchInfo({ ...launch, hasCompletedOnboarding: true }));
  }, [dispatch, launch, needsOnboarding]);

  const isShellReady = useAppSelector(
    (state) => !selectIsStarting(state) && state.app.initialization.phase === 'complete',
  );
  useEffect(() => {
    if (isShellReady) getMarkRuntimeReadinessUseCase().shellReady();
  }, [isShellReady]);

  return (
    <>
      {cover && !mustUpdate ? (
        <View accessibilityViewIsModal style={StyleSheet.absoluteFill}>
          {cover === 'start-failed' ? (
            <InitializationErrorView
              kind={storageFailureOf(startFailure)}
              onRetry={() => dispatch(restartInitialization())}
            />
          ) : null}
          {cover === 'account-failed' ? (
            <InitializationErrorView
              kind={failure}
              onRetry={retryPreparation}
              onResume={transfer.available ? transfer.resume : undefined}
              resumeBusy={transfer.busy}
            />
          ) : null}
          {cover === 'loading' && !hasSplash ? <Loading /> : null}
        </View>
      ) : null}
      {mustUpdate ? <ForceUpdateScreen /> : null}
      {hasSplash ? (
        <LaunchSplash ready={cover !== 'loading'} onLayout={hideSplash} onFinished={() => setSplash(false)} />
      ) : null}
      {hasSplash || cover || mustUpdate ? null : <LaunchPrompts />}
    </>
  );
}

function Loading() {
  const { t } = useTranslation();
  return <ScreenLoadingView message={t('common.loading')} />;
}
