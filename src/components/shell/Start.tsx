import { useEffect, useState, type ComponentType } from 'react';
import { Provider } from 'react-redux';
import { PersistGate } from 'redux-persist/integration/react';

import { getMarkRuntimeReadinessUseCase } from '@/domain/analytics/markRuntimeReadiness';
import { useLocalAccountSwitchFlow } from '@/hooks/account/useLocalAccountSwitchFlow';
import { useSignedInAccount } from '@/hooks/account/useSignedInAccount';
import { useAppInitializer } from '@/hooks/shell/useAppInitializer';
import { loadPart } from '@/platform/loadPart';
import { keepSplash } from '@/platform/splash';
import { currentAccount } from '@/services/account/accountScope';
import { persistor, store } from '@/state/store';

import { ErrorBoundary } from './ErrorBoundary';
import { StartFailure } from './StartFailure';

getMarkRuntimeReadinessUseCase().beginLaunch();
keepSplash();
try {
  // Looks for the saved user, which takes some turns of the disk: the screens are built in between.
  currentAccount();
} catch {
  // The app meets the same failure again, where it can be told.
}
/** The launch picture covers their way here. */
const screens = loadPart(
  async () => (await import('expo-router/build/qualified-entry')).App as ComponentType,
);

/** Nothing begins before the device's own record is read. */
export function Start() {
  return (
    <ErrorBoundary instead={() => <StartFailure />}>
      <Provider store={store}>
        <PersistGate persistor={persistor}>
          <StartedApp />
        </PersistGate>
      </Provider>
    </ErrorBoundary>
  );
}

/** The account is prepared while the router and the screens are still on their way. */
function StartedApp() {
  useLocalAccountSwitchFlow();
  useAppInitializer();
  useSignedInAccount();

  const [Screens, setScreens] = useState<ComponentType | null>(null);
  useEffect(() => {
    screens.then(
      (App) => setScreens(() => App),
      (error) =>
        setScreens(() => {
          throw error;
        }),
    );
  }, []);
  return Screens && <Screens />;
}
