import { ThemeProvider as NavigationTheme } from 'expo-router';
import { useEffect, useMemo, type ReactNode } from 'react';

import { ProviderAccountChooser } from '@/components/account/ProviderAccountChooser';
import { getMarkRuntimeReadinessUseCase } from '@/domain/analytics/markRuntimeReadiness';
import { useAppInitializer } from '@/hooks/shell/useAppInitializer';
import { useDeepLinks } from '@/hooks/shell/useDeepLinks';
import { useIsSettled } from '@/hooks/shell/useIsSettled';
import { useLocalAccountSwitchFlow } from '@/hooks/shell/useLocalAccountSwitchFlow';
import { useOverTheAirUpdates } from '@/hooks/shell/useOverTheAirUpdates';
import { useSignedInAccount } from '@/hooks/shell/useSignedInAccount';
import { useTranslation } from '@/i18n';
import { setRightToLeft } from '@/platform/direction';
import { getAuth } from '@/platform/firebase/auth';
import { firstLocale } from '@/platform/locale';
import { observability } from '@/platform/observability';
import { restHiddenScreens } from '@/platform/screens';
import { keepSplash } from '@/platform/splash';
import { setSpokenLanguage } from '@/platform/spokenLanguage';
import { useTheme } from '@/theme';
import { getNavigationTheme } from '@/theme/navigation';

import { AppEffects } from './AppEffects';
import { GlobalErrorBoundary } from './GlobalErrorBoundary';
import { LaunchGates } from './LaunchGates';
import { Providers } from './Providers';
import { RootStack } from './RootStack';

getMarkRuntimeReadinessUseCase().beginLaunch();
keepSplash();
restHiddenScreens();
setRightToLeft(firstLocale()?.textDirection === 'rtl');
// Looks for the saved user while the first picture is drawn.
getAuth();

function RootLayout() {
  return (
    <Providers>
      <GlobalErrorBoundary>
        <NavigationAppearance>
          <App />
        </NavigationAppearance>
      </GlobalErrorBoundary>
    </Providers>
  );
}

function NavigationAppearance({ children }: { children: ReactNode }) {
  const theme = useTheme();
  const value = useMemo(() => getNavigationTheme(theme), [theme]);
  return <NavigationTheme value={value}>{children}</NavigationTheme>;
}

function App() {
  useLocalAccountSwitchFlow();
  const restart = useAppInitializer();
  useSignedInAccount();
  useOverTheAirUpdates();
  useDeepLinks();

  const { language } = useTranslation().i18n;
  useEffect(() => setSpokenLanguage(language), [language]);

  const isSettled = useIsSettled();

  return (
    <>
      <RootStack />
      <LaunchGates onRetryStart={restart} />
      <ProviderAccountChooser />
      {isSettled ? <AppEffects /> : null}
    </>
  );
}

export default observability.wrap(RootLayout);
