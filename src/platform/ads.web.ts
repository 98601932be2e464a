import type * as Phone from './ads';

export const hasAds: typeof Phone.hasAds = false;

export const loadRewardedAd: typeof Phone.loadRewardedAd = async () => ({ show: async () => true });
