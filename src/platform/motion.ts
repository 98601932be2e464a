import { useSyncExternalStore } from 'react';
import { AccessibilityInfo } from 'react-native';
import { useReducedMotion as useReducedMotionAtStart } from 'react-native-reanimated';

let current: boolean | undefined;
const listeners = new Set<() => void>();

function set(reduced: boolean) {
  if (current === reduced) return;
  current = reduced;
  listeners.forEach((listener) => listener());
}

let watching = false;

function subscribe(listener: () => void) {
  if (!watching) {
    watching = true;
    AccessibilityInfo.addEventListener('reduceMotionChanged', set);
  }
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** The system's reduce-motion setting, followed while the app runs. */
export function useReducedMotion(): boolean {
  const atStart = useReducedMotionAtStart();
  return useSyncExternalStore(subscribe, () => current) ?? atStart;
}
