import type * as Phone from './ownAddress';

export const isOwnAddress: typeof Phone.isOwnAddress = (address) => {
  try {
    const { protocol, origin } = new URL(address, location.href);
    return protocol === 'data:' || origin === location.origin;
  } catch {
    return false;
  }
};
