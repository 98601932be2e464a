import { resolveConsistentAxisValues } from '@/constants/intimacyAxes';
import { collection, doc, getFirestore, writeBatch, type DocumentData } from '@/platform/firebase/firestore';
import { calculateIntimacyLevel } from '@/rules/relationship/intimacy';
import type { RelationshipRecord } from '@/rules/relationship/relationshipRecord';
import { cleanDataForFirebase } from '@/rules/shared/cleanData';
import { whileCurrent, type AccountScope } from '@/services/account/accountOwner';
import { readDocuments } from '@/services/characters/auditedReads';

/** By chat session, or by speaker where a chat has none. */
export type Relationships = Record<string, RelationshipRecord>;

const relationshipsOf = (userId: string) => collection(getFirestore(), 'users', userId, 'relationships');

function readRelationship(data: DocumentData): RelationshipRecord {
  const intimacy = data.intimacy || 0;
  return {
    lastInteracted: '',
    interactionCount: 0,
    conversationLength: 0,
    streakDays: 0,
    lastStreakCheck: '',
    lastConversationDate: '',
    dailyMessageCount: 0,
    lastMessageDate: '',
    lastSpecialTopicDate: null,
    ...data,
    intimacy,
    axisValues: resolveConsistentAxisValues(data.axisValues, intimacy),
    level: calculateIntimacyLevel(intimacy),
  };
}

export async function fetchAllRelationships({ userId, isCurrent }: AccountScope): Promise<Relationships> {
  const { docs } = await whileCurrent(isCurrent, () =>
    readDocuments('fetchAllRelationships', relationshipsOf(userId)),
  );
  return Object.fromEntries(docs.map((found) => [found.id, readRelationship(found.data())]));
}

/** All of them are written, or none. */
export async function batchUpsertRelationships(
  relationships: Relationships,
  { userId, isCurrent }: AccountScope,
): Promise<void> {
  const batch = writeBatch(getFirestore());
  for (const [targetId, record] of Object.entries(relationships)) {
    batch.set(doc(relationshipsOf(userId), targetId), cleanDataForFirebase(record), { merge: true });
  }
  await whileCurrent(isCurrent, () => batch.commit());
}
