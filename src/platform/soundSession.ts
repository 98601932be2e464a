import { Platform } from 'react-native';

/** Whoever only speaks or listens does without it until then. */
const library = () => require('expo-audio') as typeof import('expo-audio');

/** The next clip may follow at once. */
const QUIET_MS = 1000;

const holds = new Set<object>();
let quiet: ReturnType<typeof setTimeout> | undefined;

/**
 * While this app is heard or listens, an iPhone lowers or stops what other apps play. That may end only when nobody here
 * needs it any more: it would cut off whoever still speaks or listens. Gives back how to let go.
 */
export function holdSound(): () => void {
  if (Platform.OS !== 'ios') return () => {};
  const hold = {};
  holds.add(hold);
  clearTimeout(quiet);
  return () => {
    if (!holds.delete(hold) || holds.size) return;
    quiet = setTimeout(() => {
      library()
        .setIsAudioActiveAsync(false)
        .catch((error) => console.warn('Other apps stay quiet:', error));
    }, QUIET_MS);
  };
}
