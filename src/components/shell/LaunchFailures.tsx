import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { getMarkRuntimeReadinessUseCase } from '@/domain/analytics/markRuntimeReadiness';
import { selectIsStarting, selectLaunchCover, selectMustUpdate } from '@/domain/shell/launchState';
import { useAccountPreparationRetry } from '@/hooks/account/useAccountPreparationRetry';
import { useResumeAuthMigration } from '@/hooks/account/useResumeAuthMigration';
import { storageFailureOf } from '@/platform/storageFailure';
import { selectAccountPreparation } from '@/state/selectors';
import { restartInitialization } from '@/state/slices/appSlice';
import { useAppDispatch, useAppSelector } from '@/state/store';

import { ForceUpdateScreen } from './ForceUpdateScreen';
import { InitializationErrorView } from './InitializationErrorView';

/** Covers whatever is shown when the app can't go on, and says why. */
export function LaunchFailures() {
  const dispatch = useAppDispatch();
  const cover = useAppSelector(selectLaunchCover);
  const mustUpdate = useAppSelector(selectMustUpdate);
  const startFailure = useAppSelector(({ app }) => app.initialization.errors.at(-1));
  const { failure } = useAppSelector(selectAccountPreparation);
  const retryPreparation = useAccountPreparationRetry();
  const transfer = useResumeAuthMigration();

  const isShellReady = useAppSelector(
    (state) => !selectIsStarting(state) && state.app.initialization.phase === 'complete',
  );
  useEffect(() => {
    if (isShellReady) getMarkRuntimeReadinessUseCase().shellReady();
  }, [isShellReady]);

  if (mustUpdate) return <ForceUpdateScreen />;
  if (cover !== 'start-failed' && cover !== 'account-failed') return null;
  return (
    <View accessibilityViewIsModal style={StyleSheet.absoluteFill}>
      {cover === 'start-failed' ? (
        <InitializationErrorView
          kind={storageFailureOf(startFailure)}
          onRetry={() => dispatch(restartInitialization())}
        />
      ) : (
        <InitializationErrorView
          kind={failure}
          onRetry={retryPreparation}
          onResume={transfer.available ? transfer.resume : undefined}
          resumeBusy={transfer.busy}
        />
      )}
    </View>
  );
}
