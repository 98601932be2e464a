import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

/** While active, the phone's back button, or a browser's escape key, does this instead of leaving the screen. */
export function useBackButton(active: boolean, onBack: () => void): void {
  const back = useEffectEvent(onBack);
  useEffect(() => {
    if (!active) return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      back();
      return true;
    });
    return () => subscription.remove();
  }, [active]);
}
