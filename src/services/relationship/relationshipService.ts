import { resolveConsistentAxisValues } from '@/constants/intimacyAxes';
import { collection, doc, getFirestore, type DocumentData } from '@/platform/firebase/firestore';
import { calculateIntimacyLevel } from '@/rules/relationship/intimacy';
import type { RelationshipRecord } from '@/rules/relationship/relationshipRecord';
import { cleanDataForFirebase } from '@/rules/shared/cleanData';
import { whileCurrent, type AccountScope } from '@/services/account/accountScope';
import { audited } from '@/services/api/audited';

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

export async function fetchAllRelationships(account: AccountScope): Promise<Relationships> {
  const { docs } = await whileCurrent(account, () =>
    audited('fetchAllRelationships').getDocs(relationshipsOf(account.userId)),
  );
  return Object.fromEntries(docs.map((found) => [found.id, readRelationship(found.data())]));
}

/** All of them are written, or none. */
export async function batchUpsertRelationships(
  account: AccountScope,
  relationships: Relationships,
): Promise<void> {
  const batch = audited('batchUpsertRelationships').writeBatch(getFirestore());
  for (const [targetId, record] of Object.entries(relationships)) {
    batch.set(doc(relationshipsOf(account.userId), targetId), cleanDataForFirebase(record), { merge: true });
  }
  await whileCurrent(account, () => batch.commit());
}
