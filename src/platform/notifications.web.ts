import type * as Phone from './notifications';

// Nobody sends pushes to a browser, so it answers like a phone whose user wants none.
export const canNotify: typeof Phone.canNotify = () => false;
export const mayNotify: typeof Phone.mayNotify = async () => false;
export const askToNotify: typeof Phone.askToNotify = async () => false;
export const getPushAddress: typeof Phone.getPushAddress = async () => null;

/** Shown on the icon of the app when the browser has installed it. */
export const setBadge: typeof Phone.setBadge = async (count) => {
  await navigator.setAppBadge?.(count);
};
