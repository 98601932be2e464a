import type * as Phone from './firstAddress';

const BASE = process.env.EXPO_BASE_URL ?? '';

export const firstAddress: typeof Phone.firstAddress = async () =>
  location.pathname.slice(BASE.length) + location.search;

export const beginAt: typeof Phone.beginAt = (address) => history.replaceState(null, '', BASE + address);

// The router reads the page's own.
export const takeChosenAddress: typeof Phone.takeChosenAddress = () => undefined;
