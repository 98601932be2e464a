import { IntimacyLevel } from '@/rules/relationship/intimacy';

import type { Theme } from './theme';

/** The colour in which a level of intimacy is shown. */
export function getIntimacyLevelColor(level: number, { colors }: Pick<Theme, 'colors'>): string {
  const { ui, palette, features } = colors;
  switch (level) {
    case IntimacyLevel.STRANGER:
      return ui.text.disabled;
    case IntimacyLevel.FRIEND:
      return palette.success.main;
    case IntimacyLevel.CLOSE_FRIEND:
      return features.premium.main;
    case IntimacyLevel.BEST_FRIEND:
    case IntimacyLevel.SOULMATE:
      return palette.secondary.main;
    default:
      return ui.text.secondary;
  }
}
