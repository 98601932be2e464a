import { getRandomBytes } from 'expo-crypto';

/** An id that nobody can guess. */
export function randomId(bytes = 14): string {
  return Array.from(getRandomBytes(bytes), (byte) => byte.toString(16).padStart(2, '0')).join('');
}
