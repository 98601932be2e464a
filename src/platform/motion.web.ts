import { useSyncExternalStore } from 'react';

const setting = matchMedia('(prefers-reduced-motion: reduce)');

function subscribe(listener: () => void) {
  setting.addEventListener('change', listener);
  return () => setting.removeEventListener('change', listener);
}

export const useReducedMotion = (): boolean => useSyncExternalStore(subscribe, () => setting.matches);
