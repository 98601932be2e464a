import { deviceStorage } from './deviceStorage';
import { once } from './once';
import { randomId } from './randomId';

const KEY = 'deviceId';

/** A browser has no id of its own, so it is given one that it keeps. */
export const getDeviceId = once(async (): Promise<string | null> => {
  const kept = await deviceStorage.getItem(KEY);
  if (kept) return kept;
  const made = randomId();
  await deviceStorage.setItem(KEY, made);
  return made;
});
