import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

/**
 * While active, the phone's back button, or a browser's Back and its escape key, does this instead of leaving the
 * screen.
 */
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

/** While active, whoever leaves with a browser's Back is held, and can be let go. Phones leave through the navigator. */
export function useBrowserLeaving(_active: boolean, _onLeave: (goOn: () => void) => void): void {}
