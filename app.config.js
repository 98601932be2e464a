const {
  IOSConfig,
  withEntitlementsPlist,
  withGradleProperties,
  withMainApplication,
  withPlugins,
  withPodfile,
  withPodfileProperties,
  withXcodeProject,
} = require('expo/config-plugins');

const questions = require('./src/i18n/permissions.json');

/** Adds to app.json what depends on the settings: the files of a Firebase project, and the ids of other services. */
module.exports = ({ config }) => {
  const {
    GOOGLE_SERVICES_FILE,
    GOOGLE_SERVICE_INFO_PLIST,
    ADMOB_ANDROID_APP_ID,
    ADMOB_IOS_APP_ID,
    EXPO_PUBLIC_APPSFLYER_KEY,
    EXPO_PUBLIC_APPSFLYER_APP_ID,
    EXPO_PUBLIC_APPSFLYER_LINK,
  } = process.env;
  const storeId = EXPO_PUBLIC_APPSFLYER_APP_ID?.replace(/^id/, '');
  const link = URL.canParse(EXPO_PUBLIC_APPSFLYER_LINK) ? new URL(EXPO_PUBLIC_APPSFLYER_LINK) : null;
  return {
    ...config,
    android: {
      ...config.android,
      googleServicesFile: GOOGLE_SERVICES_FILE,
      intentFilters: link && [
        {
          action: 'VIEW',
          autoVerify: true,
          category: ['BROWSABLE', 'DEFAULT'],
          data: [{ scheme: 'https', host: link.host, pathPrefix: link.pathname }],
        },
      ],
    },
    ios: {
      ...config.ios,
      googleServicesFile: GOOGLE_SERVICE_INFO_PLIST,
      appStoreUrl: storeId && `https://apps.apple.com/app/id${storeId}`,
      associatedDomains: link ? [`applinks:${link.host}`] : undefined,
      // By these an iPhone knows from which side the app's language is read.
      infoPlist: { ...config.ios.infoPlist, CFBundleLocalizations: ['en', ...Object.keys(questions)] },
    },
    plugins: [
      // The first one has the last word.
      ...(GOOGLE_SERVICE_INFO_PLIST
        ? [withStaticFrameworks]
        : [withoutPaidCapabilities, withoutGoogleSignIn]),
      ...config.plugins,
      withQuestions,
      withDirection,
      withRoomForRecords,
      [withFirebase, { android: GOOGLE_SERVICES_FILE, ios: GOOGLE_SERVICE_INFO_PLIST }],
      ...(EXPO_PUBLIC_APPSFLYER_KEY ? ['react-native-appsflyer'] : []),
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

/** An iPhone asks for the microphone, among others, in the user's language. */
function withQuestions(config) {
  return withXcodeProject(config, async (xcode) => {
    const { modRequest, modResults: project } = xcode;
    xcode.modResults = await IOSConfig.Locales.setLocalesAsync(
      { locales: questions },
      { projectRoot: modRequest.projectRoot, project },
    );
    return xcode;
  });
}

/**
 * React Native's own look at an Android phone's language never finds one that is written from the right. Later the app
 * could only tell it for its next start.
 */
function withDirection(config) {
  return withMainApplication(config, (application) => {
    const { modResults } = application;
    modResults.contents = modResults.contents.replace(
      /^( *)super\.onCreate\(\)$/m,
      `$&
$1com.facebook.react.modules.i18nmanager.I18nUtil.instance.forceRTL(
$1  this,
$1  resources.configuration.layoutDirection == android.view.View.LAYOUT_DIRECTION_RTL
$1)`,
    );
    return application;
  });
}

/** These plugins stop the build where a system lacks its file: there they change nothing. */
function withFirebase(config, files) {
  const before = { android: { ...config.mods?.android }, ios: { ...config.mods?.ios } };
  const changed = withPlugins(config, [
    '@react-native-firebase/app',
    '@react-native-firebase/auth',
    '@react-native-google-signin/google-signin',
  ]);
  for (const system of ['android', 'ios']) if (!files[system]) changed.mods[system] = before[system];
  return changed;
}

/** Apple signs these for paying developers alone. Without a Firebase project the app has no use for them. */
function withoutPaidCapabilities(config) {
  return withEntitlementsPlist(config, (entitlements) => {
    delete entitlements.modResults['aps-environment'];
    delete entitlements.modResults['com.apple.developer.applesignin'];
    delete entitlements.modResults['com.apple.developer.associated-domains'];
    return entitlements;
  });
}

/** The other native half of this library is left out by react-native.config.js. */
function withoutGoogleSignIn(config) {
  return withPodfile(config, (podfile) => {
    const { modResults } = podfile;
    modResults.contents = modResults.contents.replace(
      /^ *use_expo_modules!$/m,
      "$&(exclude: ['@react-native-google-signin/google-signin'])",
    );
    return podfile;
  });
}

/** The Firebase libraries for iOS are Swift frameworks. Those that build on React Native itself can't be any. */
function withStaticFrameworks(config) {
  return withPodfileProperties(config, (properties) => {
    properties.modResults['ios.useFrameworks'] = 'static';
    properties.modResults['ios.forceStaticLinking'] = JSON.stringify(['react-native-appsflyer']);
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
