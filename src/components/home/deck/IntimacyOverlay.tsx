import { useTranslation } from '@/i18n';
import { getIntimacyLevelName, getShownLevel } from '@/rules/relationship/levelTexts';
import type { RelationshipRecord } from '@/rules/relationship/relationshipRecord';
import type { ContentVerdict } from '@/rules/safety/contentPolicy';
import { useTheme } from '@/theme';

import { CardBadge } from './CardBadge';

interface IntimacyOverlayProps {
  /** Missing until the user has talked with the character. */
  relationship?: Pick<RelationshipRecord, 'level'>;
  verdict: Pick<ContentVerdict, 'romance'>;
}

/** How close the user and the character are. */
export function IntimacyOverlay({ relationship, verdict }: IntimacyOverlayProps) {
  const { t } = useTranslation();
  const { secondary } = useTheme().colors.ui.text;
  const level = getShownLevel(relationship?.level ?? 0, verdict);
  return (
    <CardBadge
      text={getIntimacyLevelName(level, t)}
      textColor={secondary}
      containerStyle={{ alignSelf: 'center' }}
    />
  );
}
