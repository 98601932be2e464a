import type * as Phone from './deviceStorage';

export { default as deviceStorage } from '@react-native-async-storage/async-storage';

export const onStoredElsewhere: typeof Phone.onStoredElsewhere = (hear) =>
  addEventListener('storage', ({ key }) => key !== null && hear(key));

export const storedAtHand: typeof Phone.storedAtHand = (key) => {
  try {
    return localStorage.getItem(key);
  } catch {
    // Some browsers forbid it.
    return undefined;
  }
};
