import { useEffect } from 'react';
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

/** For the first page: with it, what lies beneath comes to light. */
export const useFadingSplash = (): void => useEffect(hideSplash, []);
