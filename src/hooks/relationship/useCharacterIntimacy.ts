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
  const { relationship: stored, isLoading, error } = useRelationship({ sessionId: character?.id });
  // Of strangers there is an empty record.
  const relationship = stored?.interactionCount || stored?.intimacy ? stored : undefined;
  const next = relationship ? getNextLevel(relationship.level) : null;
  // Friends stay friends.
  const hasNext = next !== null && getShownLevel(next, verdict) === next;
  return {
    relationship,
    isLoading,
    error,
    progressWithinLevel: !relationship
      ? 0
      : hasNext
        ? calculateProgressWithinLevel(relationship.intimacy, relationship.level)
        : 1,
    nextLevel: hasNext ? next : null,
    getLevelName: (level: number) => getIntimacyLevelName(getShownLevel(level, verdict), t),
    getConversationChanges: (level: number): readonly string[] => {
      const key = getSpeakersIntimacyLevelKey(getShownLevel(level, verdict));
      return t(`speakers.intimacyLevels.${key}.conversationChanges`, { returnObjects: true });
    },
  };
}
