import { hide, preventAutoHideAsync } from 'expo-splash-screen';

/** The picture with which the phone opens the app stays until the app has drawn something itself. */
export function keepSplash(): void {
  preventAutoHideAsync().catch(() => {
    // Then it goes by itself.
  });
}

let isHidden = false;

/** Does nothing when it is gone already. */
export function hideSplash(): void {
  isHidden = true;
  hide();
}

export const isSplashHidden = (): boolean => isHidden;

/** The same, seen by the user: what lies beneath comes to light. */
export const fadeSplash = hideSplash;
