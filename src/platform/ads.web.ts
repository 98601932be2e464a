import { showPlaceholderAd } from './adPlaceholder';
import type * as Phone from './ads';

export const loadRewardedAd: typeof Phone.loadRewardedAd = async () => ({ show: showPlaceholderAd });
