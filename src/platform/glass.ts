export { GlassView } from 'expo-glass-effect';

/** Whether the platform has its glass material, and the user wants to see through things. */
export function useGlass(): boolean {
  return false;
}
