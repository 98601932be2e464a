import { useEffect } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';

import { Coverable } from '@/components/shared/Coverable';
import { GlobalErrorBoundary } from '@/components/shell/GlobalErrorBoundary';
import { LaunchFailures } from '@/components/shell/LaunchFailures';
import { Providers } from '@/components/shell/Providers';
import { selectLaunchCover, selectMustUpdate } from '@/domain/shell/launchState';
import { useTranslation } from '@/i18n';
import { useFadingSplash } from '@/platform/splash';
import { setSpokenLanguage } from '@/platform/spokenLanguage';
import { useAppSelector } from '@/state/store';
import { useTheme } from '@/theme';

import { OnboardingScreen } from './OnboardingScreen';

/** Until a browser has told them. */
const NO_INSETS = {
  frame: { x: 0, y: 0, width: 0, height: 0 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

interface IntroductionProps {
  /** Shows the app in its place. */
  onDone: () => Promise<void>;
}

/**
 * Stands in place of the app, without its router, so that the first page is there at once. The address stays as it is:
 * a link that led here is followed afterwards.
 */
export function Introduction({ onDone }: IntroductionProps) {
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics ?? NO_INSETS}>
      <Providers>
        <GlobalErrorBoundary>
          <Pages onDone={onDone} />
        </GlobalErrorBoundary>
      </Providers>
    </SafeAreaProvider>
  );
}

function Pages({ onDone }: IntroductionProps) {
  const { language } = useTranslation().i18n;
  useEffect(() => setSpokenLanguage(language), [language]);
  useFadingSplash();

  const { colors, isDarkMode } = useTheme();
  const hasFailed = useAppSelector((state) => {
    const cover = selectLaunchCover(state);
    return selectMustUpdate(state) || (cover !== null && cover !== 'loading');
  });
  return (
    <View style={[styles.fill, { backgroundColor: colors.ui.background.default }]}>
      <StatusBar barStyle={isDarkMode ? 'light-content' : 'dark-content'} />
      <Coverable isCovered={hasFailed}>
        <OnboardingScreen onDone={onDone} />
      </Coverable>
      <LaunchFailures />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
