// Phone builds read this outside of Expo's commands, which know the settings already.
require('@expo/env').load(__dirname, { silent: true });

const { dependencies } = require('./package.json');

const {
  GOOGLE_SERVICES_FILE,
  GOOGLE_SERVICE_INFO_PLIST,
  ADMOB_ANDROID_APP_ID,
  ADMOB_IOS_APP_ID,
  EXPO_PUBLIC_APPSFLYER_KEY,
} = process.env;

/** The libraries of these services, with the setting that each system needs for them. */
const services = [
  [/^@react-native-(firebase|google-signin)\//, GOOGLE_SERVICES_FILE, GOOGLE_SERVICE_INFO_PLIST],
  [/^react-native-google-mobile-ads$/, ADMOB_ANDROID_APP_ID, ADMOB_IOS_APP_ID],
  [/^react-native-appsflyer$/, EXPO_PUBLIC_APPSFLYER_KEY, EXPO_PUBLIC_APPSFLYER_KEY],
];

/** Without its setting, a library would only make the build longer, and that of the ads ends the app at its start. */
const leftOut = services.flatMap(([name, android, ios]) => {
  const platforms = { ...(android ? {} : { android: null }), ...(ios ? {} : { ios: null }) };
  return Object.keys(dependencies)
    .filter((library) => name.test(library))
    .map((library) => [library, { platforms }]);
});

module.exports = { dependencies: Object.fromEntries(leftOut) };
