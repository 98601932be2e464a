import type { DeepLink } from '@/rules/shell/deepLink';

import { loadService } from './outsideService';

const sdk = process.env.EXPO_PUBLIC_APPSFLYER_KEY
  ? loadService(() => (require('react-native-appsflyer') as typeof import('react-native-appsflyer')).default)
  : null;

/** Tells where an installation came from, and which link opened the app; null without its key. */
export const attribution = sdk && {
  start: () =>
    sdk.initSdk({
      devKey: process.env.EXPO_PUBLIC_APPSFLYER_KEY!,
      isDebug: false,
      // Only iPhones need it.
      appId: process.env.EXPO_PUBLIC_APPSFLYER_APP_ID || undefined,
      timeToWaitForATTUserAuthorization: 10,
      onInstallConversionDataListener: true,
      onDeepLinkListener: true,
    }),

  onDeepLink(listener: (link: DeepLink) => void): void {
    sdk.onDeepLink(listener);
  },

  onInstall(listener: (record: Record<string, unknown>) => void): void {
    // iPhones tell of the first launch with true, Android phones with "true".
    sdk.onInstallConversionData(({ data }) =>
      listener({ ...data, is_first_launch: String(data?.is_first_launch) }),
    );
  },

  getId: () =>
    new Promise<string>((resolve, reject) => {
      sdk.getAppsFlyerUID((error, id) => (error ? reject(error) : resolve(id)));
    }),

  setPushToken(token: string): void {
    // Without a callback the library writes to the console.
    sdk.updateServerUninstallToken(token, () => {});
  },

  logEvent: (name: string, values: object) => sdk.logEvent(name, values),
};

/** Where shared links lead. */
export const linkAddress = () => process.env.EXPO_PUBLIC_APPSFLYER_LINK || 'kovani://';
