import { useCallback, useEffect } from 'react';

import { fetchRelationships, updateInteraction } from '@/domain/relationship/relationships';
import { useAccount } from '@/hooks/account/useAccount';
import type { IntimacyInteractionType, InteractionDetails } from '@/rules/relationship/gains';
import { findTargetId, type RelationshipTarget } from '@/rules/relationship/relationshipRecord';
import { useAppDispatch, useAppSelector } from '@/state/store';

/** How close the user is to the character of a chat, or to a speaker. */
export function useRelationship(target: RelationshipTarget) {
  const account = useAccount();
  const dispatch = useAppDispatch();
  const targetId = findTargetId(target);
  const relationship = useAppSelector(({ relationship: { relationships } }) =>
    targetId ? relationships[targetId] : undefined,
  );
  const isKnown = relationship !== undefined;
  const error = useAppSelector((state) => (isKnown ? null : state.relationship.error));

  /** Reads the record again, after something that the back end has added to it. */
  const refresh = useCallback(() => {
    if (targetId) void dispatch(fetchRelationships(targetId));
  }, [dispatch, targetId]);

  useEffect(() => {
    if (account && !isKnown) refresh();
  }, [account, isKnown, refresh]);

  const handleInteraction = useCallback(
    (type: IntimacyInteractionType, details?: InteractionDetails) => {
      if (targetId) void dispatch(updateInteraction({ targetId, type, ...details }));
    },
    [dispatch, targetId],
  );

  const isLoading = targetId !== null && !isKnown && !error;
  return { relationship, isLoading, error, refresh, handleInteraction };
}
