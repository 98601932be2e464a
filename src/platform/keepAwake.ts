import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';

import { randomId } from './randomId';

/** Keeps the screen from going dark, which would silence the app. Gives back how to let it. */
export function keepAwake(): () => void {
  const tag = randomId();
  const isAwake = activateKeepAwakeAsync(tag);
  // Some browsers can't, and none does for a page that is out of sight.
  isAwake.catch(() => {});
  return () => void isAwake.then(() => deactivateKeepAwake(tag)).catch(() => {});
}
