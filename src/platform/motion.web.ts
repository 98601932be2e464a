import { useSyncExternalStore } from 'react';

const setting = matchMedia('(prefers-reduced-motion: reduce)');

// Asked, the browser first lays out the page; every button would ask at each drawing.
let isReduced = setting.matches;
setting.addEventListener('change', () => (isReduced = setting.matches));

function subscribe(listener: () => void) {
  setting.addEventListener('change', listener);
  return () => setting.removeEventListener('change', listener);
}

export const useReducedMotion = (): boolean => useSyncExternalStore(subscribe, () => isReduced);
