import Constants from 'expo-constants';

/** As the store shows it. */
export const appVersion = Constants.expoConfig?.version;
export const buildNumber =
  Constants.expoConfig?.ios?.buildNumber ?? Constants.expoConfig?.android?.versionCode ?? 1;

/** Automatic tests would spoil the statistics, so a build for them reports nothing. */
export const isTestBuild = process.env.EXPO_PUBLIC_TEST_BUILD === '1';
