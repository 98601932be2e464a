import { SPECIAL_INTIMACY_BOOST_WRAPPER_ID } from '@/constants/intimacyAxes';

import type { GiftWrapper } from './gift';
import { getSeasonalBonusMultiplier } from './seasons';

export interface GiftPreview {
  wrapperId: string;
  characterId: string;
  estimatedIntimacyBonus: number;
  bonusBreakdown: {
    fixedPoints: number;
    wrapperMultiplier: number;
    characterPreference: number;
    seasonalBonus: number;
    finalIntimacyBonus: number;
  };
}

const SPECIAL_BOOST = 1000;

/** What a gift brings. The back end adds by the same rule. */
export function calculateGiftPreview(
  wrapper: Pick<
    GiftWrapper,
    'id' | 'fixedPoints' | 'intimacyMultiplier' | 'characterPreferences' | 'seasonalAvailability'
  >,
  characterId: string,
  now: Date | number = Date.now(),
): GiftPreview {
  const isSpecial = wrapper.id === SPECIAL_INTIMACY_BOOST_WRAPPER_ID;
  const characterPreference = (!isSpecial && wrapper.characterPreferences?.[characterId]) || 1;
  const seasonalBonus = isSpecial ? 1 : getSeasonalBonusMultiplier(wrapper.seasonalAvailability, now);
  const base = Math.min(50, Math.max(10, wrapper.fixedPoints * 0.5));
  const product = base * wrapper.intimacyMultiplier * characterPreference * seasonalBonus;
  // Products such as 50 × 1.16 come out a hair too small.
  const bonus = isSpecial ? SPECIAL_BOOST : Math.floor(Number(product.toFixed(6)));
  return {
    wrapperId: wrapper.id,
    characterId,
    estimatedIntimacyBonus: bonus,
    bonusBreakdown: {
      fixedPoints: isSpecial ? 0 : wrapper.fixedPoints,
      wrapperMultiplier: wrapper.intimacyMultiplier,
      characterPreference,
      seasonalBonus,
      finalIntimacyBonus: bonus,
    },
  };
}
