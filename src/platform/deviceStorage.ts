/** Texts by key, kept on the device. */
export { default as deviceStorage } from '@react-native-async-storage/async-storage';

/** Hears of the keys whose texts other tabs of a browser have changed. On a phone there are none. */
export const onStoredElsewhere = (_hear: (key: string) => void): void => {};

/** A text, if it can be had without waiting: phones never say what there is, or that there is none. */
export const storedAtHand = (_key: string): string | null | undefined => undefined;
