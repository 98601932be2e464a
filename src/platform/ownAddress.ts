import { isKeptAddress } from './fileStore';
import { isShippedAddress } from './shippedPicture';

/** Whether a file lies on the device, where nobody else hears of who asks for it. */
export const isOwnAddress = (address: string): boolean =>
  isKeptAddress(address) ||
  isShippedAddress(address) ||
  // While it is developed, the app gets its own pictures from the bundler.
  process.env.NODE_ENV === 'development';
