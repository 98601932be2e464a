import { Platform } from 'react-native';

import { followAd } from './adOutcome';
import { loadService } from './outsideService';

/** Serves once. */
export interface RewardedAd {
  /** Whether the reward was earned, told when the ad is closed. */
  show: () => Promise<boolean>;
}

const unit = Platform.select({
  android: process.env.EXPO_PUBLIC_ADMOB_ANDROID_UNIT,
  ios: process.env.EXPO_PUBLIC_ADMOB_IOS_UNIT,
});
const sdk =
  process.env.EXPO_PUBLIC_ADMOB_ANDROID_UNIT || process.env.EXPO_PUBLIC_ADMOB_IOS_UNIT
    ? loadService(
        () => require('react-native-google-mobile-ads') as typeof import('react-native-google-mobile-ads'),
      )
    : null;

/** Where nothing serves ads, what they would pay is given without any. */
export const hasAds = !!sdk && !!unit;

const KEYWORDS = ['AI', 'image', 'generation', 'art', 'creative', 'design', 'technology'];

let starting: Promise<unknown> | null = null;

/** The library asks for the user's consent where the law wants that. Before it has, no ad may be asked for. */
function start(ads: NonNullable<typeof sdk>): Promise<unknown> {
  starting ??= ads.AdsConsent.gatherConsent()
    .then(() => ads.default().initialize())
    .catch((error) => {
      starting = null;
      throw error;
    });
  return starting;
}

export async function loadRewardedAd({ isPersonalised }: { isPersonalised: boolean }): Promise<RewardedAd> {
  if (!sdk || !unit) return { show: async () => true };
  const { AdEventType, RewardedAd, RewardedAdEventType } = sdk;
  await start(sdk);
  const ad = RewardedAd.createForAdRequest(unit, {
    requestNonPersonalizedAdsOnly: !isPersonalised,
    keywords: KEYWORDS,
  });
  await new Promise<void>((resolve, reject) => {
    ad.addAdEventListener(RewardedAdEventType.LOADED, () => resolve());
    ad.addAdEventListener(AdEventType.ERROR, reject);
    ad.load();
  });
  const happenings = {
    earned: RewardedAdEventType.EARNED_REWARD,
    closed: AdEventType.CLOSED,
    failed: AdEventType.ERROR,
  } as const;
  return {
    async show() {
      const outcome = followAd((happening, listener) =>
        ad.addAdEventListener(happenings[happening], () => listener()),
      );
      const [isEarned] = await Promise.all([outcome, ad.show()]);
      return isEarned;
    },
  };
}
