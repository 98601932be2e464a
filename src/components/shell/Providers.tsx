import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { PersistGate } from 'redux-persist/integration/react';

import { AppFrame } from '@/components/shared/AppFrame';
import { ThemeProvider } from '@/components/shared/ThemeProvider';
import { AudioFocusProvider } from '@/hooks/ui/audioFocus';
import { persistor, store } from '@/state/store';

import { QueryProvider } from './QueryProvider';

/** What every screen stands in. Nothing is drawn before the device's own record and the theme are read. */
export function Providers({ children }: { children: ReactNode }) {
  return (
    <Provider store={store}>
      <AudioFocusProvider>
        <QueryProvider>
          <PersistGate persistor={persistor}>
            <ThemeProvider>
              <AppFrame>{children}</AppFrame>
            </ThemeProvider>
          </PersistGate>
        </QueryProvider>
      </AudioFocusProvider>
    </Provider>
  );
}
