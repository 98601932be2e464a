import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { LaunchPrompts } from '@/components/launch/LaunchPrompts';
import { ScreenLoadingView } from '@/components/shared/ScreenLoadingView';
import { selectLaunchCover, selectMustUpdate } from '@/domain/shell/launchState';
import { useTranslation } from '@/i18n';
import { hideSplash, isSplashHidden } from '@/platform/splash';
import { useAppSelector } from '@/state/store';

import { LaunchFailures } from './LaunchFailures';
import { LaunchSplash } from './LaunchSplash';

/** Lies over the screens and decides what the user sees of them while the app starts. */
export function LaunchGates() {
  const cover = useAppSelector(selectLaunchCover);
  const mustUpdate = useAppSelector(selectMustUpdate);
  // After the introduction it has long been gone.
  const [hasSplash, setSplash] = useState(() => !isSplashHidden());

  return (
    <>
      {cover === 'loading' && !mustUpdate && !hasSplash ? <Loading /> : null}
      <LaunchFailures />
      {hasSplash ? (
        <LaunchSplash ready={cover !== 'loading'} onLayout={hideSplash} onFinished={() => setSplash(false)} />
      ) : null}
      {hasSplash || cover || mustUpdate ? null : <LaunchPrompts />}
    </>
  );
}

function Loading() {
  const { t } = useTranslation();
  return (
    <View accessibilityViewIsModal style={StyleSheet.absoluteFill}>
      <ScreenLoadingView message={t('common.loading')} />
    </View>
  );
}
