import { useAuthReadyEffects } from './useAuthReadyEffects';
import { useAuthStateMonitor } from './useAuthStateMonitor';

/** Follows who is signed in and prepares their account, from the start on. */
export function useSignedInAccount(): void {
  useAuthStateMonitor();
  useAuthReadyEffects();
}
