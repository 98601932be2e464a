import { applicationId } from 'expo-application';
import { storeUrl } from 'expo-store-review';
import { Linking, Platform } from 'react-native';

/** The app's page in the phone's store, where its newest version is. */
export function openStorePage(): void {
  // The Play Store finds the app by its name. The App Store's address is in the build's settings, or else one looks
  // there oneself.
  const store = Platform.OS === 'ios' ? 'itms-apps://apps.apple.com' : `market://details?id=${applicationId}`;
  Linking.openURL(storeUrl() ?? store).catch((error) =>
    console.warn('The store page could not be opened:', error),
  );
}
