import { isLiquidGlassAvailable } from 'expo-glass-effect';
import { useSyncExternalStore } from 'react';
import { AccessibilityInfo } from 'react-native';

export { GlassView } from 'expo-glass-effect';

const available = isLiquidGlassAvailable();
const listeners = new Set<() => void>();
/** Until the system has answered, it counts as reduced. */
let transparencyReduced = true;

function set(reduced: boolean) {
  transparencyReduced = reduced;
  listeners.forEach((listener) => listener());
}

if (available) {
  let changed = false;
  AccessibilityInfo.addEventListener('reduceTransparencyChanged', (reduced) => {
    changed = true;
    set(reduced);
  });
  AccessibilityInfo.isReduceTransparencyEnabled().then(
    (reduced) => changed || set(reduced),
    () => {},
  );
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export function useGlass(): boolean {
  const reduced = useSyncExternalStore(subscribe, () => transparencyReduced);
  return available && !reduced;
}
