import { focusManager, onlineManager, QueryClientProvider } from '@tanstack/react-query';
import { useEffect, type ReactNode } from 'react';
import { AppState } from 'react-native';

import { watchConnection } from '@/platform/network';
import { subscribeAppState } from '@/services/shared/appState';
import { queryClient } from '@/state/queryClient';

/** The embedded back end is reached without a connection. */
const watchBackend = process.env.EXPO_PUBLIC_BACKEND === 'firebase' ? watchConnection : () => () => {};

/** The cache of the back end's data. It refreshes what is old when the app comes back, and waits while offline. */
export function QueryProvider({ children }: { children: ReactNode }) {
  useEffect(() => {
    onlineManager.setEventListener(watchBackend);
    const focus = (state: string) => focusManager.setFocused(state === 'active');
    focus(AppState.currentState);
    const appState = subscribeAppState(focus);
    return () => {
      appState.remove();
      onlineManager.setEventListener(() => () => {});
      focusManager.setFocused(undefined);
    };
  }, []);
  return <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>;
}
