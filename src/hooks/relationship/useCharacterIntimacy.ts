import { useTranslation } from '@/i18n';
import { calculateProgressWithinLevel, getNextLevel } from '@/rules/relationship/intimacy';
import {
  getIntimacyLevelName,
  getShownLevel,
  getSpeakersIntimacyLevelKey,
} from '@/rules/relationship/levelTexts';
import type { ContentVerdict } from '@/rules/safety/contentPolicy';

import { useRelationship } from './useRelationship';

/** What a character's page tells of the bond with the user. */
export function useCharacterIntimacy({
  character,
  verdict,
}: {
  character: { id: string } | null | undefined;
  verdict: Pick<ContentVerdict, 'romance'>;
}) {
  const { t } = useTranslation();
  const { relationship, isLoading, error } = useRelationship({ sessionId: character?.id });
  return {
    relationship,
    isLoading,
    error,
    progressWithinLevel: relationship
      ? calculateProgressWithinLevel(relationship.intimacy, relationship.level)
      : 0,
    nextLevel: relationship ? getNextLevel(relationship.level) : null,
    getLevelName: (level: number) => getIntimacyLevelName(getShownLevel(level, verdict), t),
    getConversationChanges: (level: number): readonly string[] => {
      const key = getSpeakersIntimacyLevelKey(getShownLevel(level, verdict));
      return t(`speakers.intimacyLevels.${key}.conversationChanges`, { returnObjects: true });
    },
  };
}
