import type * as Phone from './attribution';

/** A browser tells of no installation. */
export const attribution: typeof Phone.attribution = null;

export const linkAddress: typeof Phone.linkAddress = () =>
  process.env.EXPO_PUBLIC_APPSFLYER_LINK || `${window.location.origin}/`;
