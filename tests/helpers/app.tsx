import { QueryClientProvider } from '@tanstack/react-query';
import { render, renderHook } from '@testing-library/react-native';
import type { ReactElement, ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { AudioFocusProvider } from '@/hooks/ui/audioFocus';
import { queryClient } from '@/state/queryClient';
import { store } from '@/state/store';
import { createTheme, getTypography, ThemeContext } from '@/theme';

const theme = createTheme('light', getTypography(), 'light', () => {});
const screen = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, left: 0, right: 0, bottom: 34 },
};

/** What a screen and its hooks need around them. */
export function App({ children }: { children?: ReactNode }) {
  return (
    <Provider store={store}>
      <QueryClientProvider client={queryClient}>
        <AudioFocusProvider>
          <ThemeContext value={theme}>
            <SafeAreaProvider initialMetrics={screen}>{children}</SafeAreaProvider>
          </ThemeContext>
        </AudioFocusProvider>
      </QueryClientProvider>
    </Provider>
  );
}

export const renderInApp = (element: ReactElement) => render(element, { wrapper: App });
export const renderHookInApp = <Result,>(hook: () => Result) => renderHook(hook, { wrapper: App });
