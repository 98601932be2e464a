import { applicationId } from 'expo-application';
import { storeUrl } from 'expo-store-review';
import { Linking } from 'react-native';

/** The app's page in the phone's store, where its newest version is. */
export function openStorePage(): void {
  // An iPhone needs the address from the build's settings; the Play Store finds the app by its name.
  Linking.openURL(storeUrl() ?? `market://details?id=${applicationId}`).catch((error) =>
    console.warn('The store page could not be opened:', error),
  );
}
