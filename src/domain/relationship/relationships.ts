import {
  applyInteraction,
  type IntimacyInteractionType,
  type InteractionDetails,
} from '@/rules/relationship/gains';
import { changeRelationship, fetchRelationship } from '@/services/relationship/relationshipService';
import { createOwnedRequest } from '@/state/ownedRequest';

export const fetchRelationships = createOwnedRequest('relationship', 'fetch', {
  work: async (account, targetId: string) => ({
    speakerId: targetId,
    data: await fetchRelationship(account, targetId),
  }),
  ownerChanged: 'RELATIONSHIP_OWNER_CHANGED',
  failed: 'RELATIONSHIP_READ_FAILED',
});

interface Interaction extends InteractionDetails {
  /** The chat session, or the speaker where there is none. */
  targetId: string;
  type: IntimacyInteractionType;
}

export const updateInteraction = createOwnedRequest('relationship', 'update', {
  async work(account, { targetId, type, ...details }: Interaction) {
    let levelBefore = 0;
    const data = await changeRelationship(account, targetId, (record) => {
      levelBefore = record.level;
      return applyInteraction(record, type, details);
    });
    return { speakerId: targetId, data, levelUp: data.level !== levelBefore };
  },
  ownerChanged: 'RELATIONSHIP_OWNER_CHANGED',
  failed: 'RELATIONSHIP_WRITE_FAILED',
});
