import { getAndroidId, getIosIdForVendorAsync } from 'expo-application';
import { Platform } from 'react-native';

/** The device's own id, which outlasts a new installation. The system may need a moment before it can tell. */
export async function getDeviceId(): Promise<string | null> {
  return Platform.OS === 'ios' ? getIosIdForVendorAsync() : getAndroidId();
}
