import { ThemeProvider as NavigationTheme } from 'expo-router';
import { useEffect, useMemo, type ReactNode } from 'react';

import { ProviderAccountChooser } from '@/components/account/ProviderAccountChooser';
import { Coverable } from '@/components/shared/Coverable';
import { selectLaunchCover, selectMustUpdate } from '@/domain/shell/launchState';
import { useDeepLinks } from '@/hooks/shell/useDeepLinks';
import { useIsSettled } from '@/hooks/shell/useIsSettled';
import { useOverTheAirUpdates } from '@/hooks/shell/useOverTheAirUpdates';
import { useScreenFocus } from '@/hooks/shell/useScreenFocus';
import { usePageTitle } from '@/hooks/ui/usePageTitle';
import { useTranslation } from '@/i18n';
import { observability } from '@/platform/observability';
import { PaintingPage } from '@/platform/paintingPage';
import { restHiddenScreens } from '@/platform/screens';
import { setSpokenLanguage } from '@/platform/spokenLanguage';
import { useAppSelector } from '@/state/store';
import { useTheme } from '@/theme';
import { getNavigationTheme } from '@/theme/navigation';

import { AppEffects } from './AppEffects';
import { GlobalErrorBoundary } from './GlobalErrorBoundary';
import { LaunchGates } from './LaunchGates';
import { Providers } from './Providers';
import { RootStack } from './RootStack';
import { AddressedScreen } from './routes';

restHiddenScreens();

function RootLayout() {
  return (
    <>
      <AddressedScreen />
      <Providers>
        <GlobalErrorBoundary>
          <NavigationAppearance>
            <App />
          </NavigationAppearance>
        </GlobalErrorBoundary>
      </Providers>
    </>
  );
}

function NavigationAppearance({ children }: { children: ReactNode }) {
  const theme = useTheme();
  const value = useMemo(() => getNavigationTheme(theme), [theme]);
  return <NavigationTheme value={value}>{children}</NavigationTheme>;
}

function App() {
  useOverTheAirUpdates();
  useDeepLinks();
  usePageTitle();
  useScreenFocus();

  const { language } = useTranslation().i18n;
  useEffect(() => setSpokenLanguage(language), [language]);

  const isSettled = useIsSettled();
  const isCovered = useAppSelector((state) => selectLaunchCover(state) !== null || selectMustUpdate(state));

  return (
    <>
      <Coverable isCovered={isCovered}>
        <RootStack />
      </Coverable>
      <LaunchGates />
      <ProviderAccountChooser />
      <PaintingPage />
      {isSettled ? <AppEffects /> : null}
    </>
  );
}

export default observability.wrap(RootLayout);
