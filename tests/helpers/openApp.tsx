import { act, waitFor } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

import { useAccountPreparationRetry } from '@/hooks/account/useAccountPreparationRetry';
import { useLocalAccountSwitchFlow } from '@/hooks/account/useLocalAccountSwitchFlow';
import { useResumeAuthMigration } from '@/hooks/account/useResumeAuthMigration';
import { useSignedInAccount } from '@/hooks/account/useSignedInAccount';
import { useAppEffects } from '@/hooks/shell/useAppEffects';
import { useAppInitializer } from '@/hooks/shell/useAppInitializer';
import { selectIsClientDataReady } from '@/state/selectors';
import { restartInitialization } from '@/state/slices/appSlice';
import { store } from '@/state/store';

import { renderHookInApp } from './app';

jest.mock('expo-router', () => ({ useRouter: () => null }));
jest.mock('expo-application', () => ({ getIosIdForVendorAsync: async () => 'device' }));
jest.mock('expo-notifications', () => ({
  addNotificationResponseReceivedListener: () => ({ remove() {} }),
  getLastNotificationResponse: () => null,
  getPermissionsAsync: async () => ({ status: 'denied' }),
  setBadgeCountAsync: async () => {},
  setNotificationHandler: () => {},
}));

/** What the root of the app does, without any screen. */
export function openApp() {
  store.dispatch(restartInitialization());
  return renderHookInApp(() => {
    useLocalAccountSwitchFlow();
    useSignedInAccount();
    useAppInitializer();
    useAppEffects();
    return {
      retryPreparation: useAccountPreparationRetry(),
      transfer: useResumeAuthMigration(),
    };
  });
}

export const untilReady = () => waitFor(() => expect(selectIsClientDataReady(store.getState())).toBe(true));

/** Has the phone tell the app that the user leaves it or comes back. */
export async function moveApp(...states: AppStateStatus[]): Promise<void> {
  const listeners = jest.mocked(AppState.addEventListener).mock.calls;
  await act(async () => states.forEach((state) => listeners.at(-1)![1](state)));
}
