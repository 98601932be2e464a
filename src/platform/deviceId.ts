import { getAndroidId, getIosIdForVendorAsync } from 'expo-application';
import { Platform } from 'react-native';

import { secureText } from './secureStore';

const kept = secureText('kovani.device', 'kovani.device.id');

/** The device's own id, which outlasts a new installation. The system may need a moment before it can tell. */
export async function getDeviceId(): Promise<string | null> {
  if (Platform.OS !== 'ios') return getAndroidId();
  // An iPhone gives each installation another one, but leaves the app its keychain, where it has one.
  const known = await kept.read().catch(() => null);
  if (known) return known;
  const id = await getIosIdForVendorAsync();
  if (id) await kept.write(id).catch(() => {});
  return id;
}
