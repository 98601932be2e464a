// Phone builds read this outside of Expo's commands, which know the settings already.
require('@expo/env').load(__dirname, { silent: true });

const { ADMOB_ANDROID_APP_ID, ADMOB_IOS_APP_ID } = process.env;

/** Without an app id the ad library stops the whole app at its start, so such a build leaves it out. */
module.exports = {
  dependencies: {
    'react-native-google-mobile-ads': {
      platforms: {
        ...(ADMOB_ANDROID_APP_ID ? {} : { android: null }),
        ...(ADMOB_IOS_APP_ID ? {} : { ios: null }),
      },
    },
  },
};
