import { osName, osVersion } from 'expo-device';
import { Platform } from 'react-native';

/** What the app runs on; the name has its version with it, where that is known. */
export const operatingSystem = {
  platform: Platform.OS,
  name: `${osName ?? Platform.OS} ${osVersion ?? ''}`.trim(),
};
