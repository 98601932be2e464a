import { useEffect, useState, type ComponentType } from 'react';
import { Provider } from 'react-redux';
import { PersistGate } from 'redux-persist/integration/react';

import { getMarkRuntimeReadinessUseCase } from '@/domain/analytics/markRuntimeReadiness';
import { useLocalAccountSwitchFlow } from '@/hooks/account/useLocalAccountSwitchFlow';
import { useSignedInAccount } from '@/hooks/account/useSignedInAccount';
import { useAppInitializer } from '@/hooks/shell/useAppInitializer';
import { keepSplash } from '@/platform/splash';
import { persistor, store } from '@/state/store';

import { ErrorBoundary } from './ErrorBoundary';
import { StartFailure } from './StartFailure';

const RETRY_MS = 2000;

/** A script of its own in a browser. The launch picture covers a connection that breaks off meanwhile. */
async function loadScreens(): Promise<ComponentType> {
  try {
    return (await import('expo-router/build/qualified-entry')).App;
  } catch (error) {
    // A fault in the screens themselves would only come again.
    if ((error as Error).name !== 'AsyncRequireError') throw error;
    console.warn('The screens could not be loaded:', error);
    await new Promise((resolve) => setTimeout(resolve, RETRY_MS));
    return loadScreens();
  }
}

getMarkRuntimeReadinessUseCase().beginLaunch();
keepSplash();
const screens = loadScreens();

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
