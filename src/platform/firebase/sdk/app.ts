import { getApps } from '@react-native-firebase/app';

/** A phone reads its project from the native files that the build took in. Without them it took in no library either. */
function hasProject(): boolean {
  try {
    return getApps().length > 0;
  } catch {
    return false;
  }
}

if (!hasProject()) {
  throw new Error(
    'This build has no Firebase project. Set GOOGLE_SERVICES_FILE (Android) or GOOGLE_SERVICE_INFO_PLIST (iOS) ' +
      'to the file of the project, run `npx expo prebuild --clean` and build the app again.',
  );
}

export { deleteApp, getApp, initializeApp } from '@react-native-firebase/app';
