const { withGradleProperties, withPodfileProperties } = require('expo/config-plugins');

/** Adds to app.json what depends on the settings: the files of a Firebase project, and the ids for ads. */
module.exports = ({ config }) => {
  const { GOOGLE_SERVICES_FILE, GOOGLE_SERVICE_INFO_PLIST, ADMOB_ANDROID_APP_ID, ADMOB_IOS_APP_ID } =
    process.env;
  const hasProject = GOOGLE_SERVICES_FILE || GOOGLE_SERVICE_INFO_PLIST;
  return {
    ...config,
    android: { ...config.android, googleServicesFile: GOOGLE_SERVICES_FILE },
    ios: { ...config.ios, googleServicesFile: GOOGLE_SERVICE_INFO_PLIST },
    plugins: [
      ...config.plugins,
      withStaticFrameworks,
      withRoomForRecords,
      ...(hasProject
        ? [
            '@react-native-firebase/app',
            '@react-native-firebase/auth',
            '@react-native-google-signin/google-signin',
          ]
        : []),
      ...(ADMOB_ANDROID_APP_ID || ADMOB_IOS_APP_ID
        ? [
            [
              'react-native-google-mobile-ads',
              {
                androidAppId: ADMOB_ANDROID_APP_ID || undefined,
                iosAppId: ADMOB_IOS_APP_ID || undefined,
              },
            ],
          ]
        : []),
    ],
  };
};

/** The Firebase libraries for iOS are Swift frameworks. */
function withStaticFrameworks(config) {
  return withPodfileProperties(config, (properties) => {
    properties.modResults['ios.useFrameworks'] = 'static';
    return properties;
  });
}

/** Where the embedded back end keeps its records, Android refuses everything beyond 6 MB unless told otherwise. */
function withRoomForRecords(config) {
  return withGradleProperties(config, (properties) => {
    const size = { type: 'property', key: 'AsyncStorage_db_size_in_MB', value: '1024' };
    properties.modResults = [...properties.modResults.filter(({ key }) => key !== size.key), size];
    return properties;
  });
}
