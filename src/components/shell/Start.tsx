import { memo, useCallback, useEffect, useState, type ComponentType } from 'react';
import { Provider } from 'react-redux';
import { PersistGate } from 'redux-persist/integration/react';

import { getMarkRuntimeReadinessUseCase } from '@/domain/analytics/markRuntimeReadiness';
import { useLocalAccountSwitchFlow } from '@/hooks/account/useLocalAccountSwitchFlow';
import { useSignedInAccount } from '@/hooks/account/useSignedInAccount';
import { useAppInitializer } from '@/hooks/shell/useAppInitializer';
import { initializeLocalization } from '@/i18n';
import { setRightToLeft } from '@/platform/direction';
import { beginAt, firstAddress } from '@/platform/firstAddress';
import { loadPart } from '@/platform/loadPart';
import { firstLocale } from '@/platform/locale';
import { keepSplash } from '@/platform/splash';
import { currentAccount } from '@/services/account/accountScope';
import { FirstLaunchService } from '@/services/shell/firstLaunch';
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
setRightToLeft(firstLocale()?.textDirection === 'rtl');

/** What is shown: the screens, or before them the introduction, which says when it is over. */
type Shown = ComponentType<{ onDone: () => Promise<void> }>;

const loadScreens = () =>
  loadPart(async (): Promise<Shown> => {
    const { App } = await import('expo-router/build/qualified-entry');
    // Drawn a second time, the router would mount every screen anew and forget the address.
    return memo(App, () => true);
  });
const loadIntroduction = () =>
  loadPart(async (): Promise<Shown> => {
    const [part] = await Promise.all([import('../introduction/Introduction'), initializeLocalization()]);
    return part.Introduction;
  });

/** Developers' own screens, of which the released app has none. */
const OWN =
  process.env.NODE_ENV !== 'production' || process.env.EXPO_PUBLIC_GALLERY === '1'
    ? /^\/(gallery|nuvel-capture)/
    : undefined;

async function loadFirst(): Promise<Shown> {
  const isNew = !OWN?.test(await firstAddress()) && (await launches.needsOnboarding());
  return isNew ? loadIntroduction() : goOn();
}

/** Phones forget where one was. Whoever was in their first chat goes on with that. */
async function goOn(): Promise<Shown> {
  const trial = (await firstAddress()) === '/' ? await launches.findTrial() : null;
  if (trial) beginAt(trial);
  return loadScreens();
}

const launches = FirstLaunchService.getInstance();
/** The launch picture covers its way here. */
const first = launches.hasSurelyCompletedOnboarding() ? loadScreens() : loadFirst();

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

  const [Shown, setShown] = useState<Shown | null>(null);
  const show = useCallback(
    (part: Promise<Shown>) =>
      part.then(
        (found) => setShown(() => found),
        (error) =>
          setShown(() => {
            throw error;
          }),
      ),
    [],
  );
  useEffect(() => void show(first), [show]);
  const showScreens = useCallback(() => show(goOn()), [show]);
  return Shown && <Shown onDone={showScreens} />;
}
