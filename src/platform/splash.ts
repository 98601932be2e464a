import { hide, preventAutoHideAsync } from 'expo-splash-screen';

/** The picture with which the phone opens the app stays until the app has drawn something itself. */
export function keepSplash(): void {
  preventAutoHideAsync().catch(() => {
    // Then it goes by itself.
  });
}

/** Does nothing when it is gone already. */
export const hideSplash = (): void => hide();
