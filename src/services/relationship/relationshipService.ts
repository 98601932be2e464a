import { collection, doc, getFirestore } from '@/platform/firebase/firestore';
import {
  readRelationship,
  type RelationshipRecord,
  type Relationships,
} from '@/rules/relationship/relationshipRecord';
import { cleanDataForFirebase } from '@/rules/shared/cleanData';
import { assertCurrent, whileCurrent, type AccountScope } from '@/services/account/accountScope';
import { audited } from '@/services/api/audited';

type Change = (record: RelationshipRecord) => RelationshipRecord;

const at = (operation: string) => audited(`services/relationship/RelationshipService:${operation}`);
const relationshipsOf = ({ userId }: AccountScope) =>
  collection(getFirestore(), 'users', userId, 'relationships');

export async function fetchRelationship(
  account: AccountScope,
  targetId: string,
): Promise<RelationshipRecord> {
  const found = await whileCurrent(account, () =>
    at('fetchRelationship').getDoc(doc(relationshipsOf(account), targetId)),
  );
  return readRelationship(found.data());
}

/**
 * Works on what is stored at that moment, never on a copy: messages, gifts and other devices change the same records
 * at the same time. All are written, or none.
 */
const changeStored = (
  account: AccountScope,
  targetIds: string[],
  change: Change,
  { isNew }: { isNew: boolean },
): Promise<Relationships> =>
  whileCurrent(account, () =>
    at('changeRelationships').runTransaction(getFirestore(), async (transaction) => {
      const found = await Promise.all(
        targetIds.map((id) => transaction.get(doc(relationshipsOf(account), id))),
      );
      assertCurrent(account);
      const changed = found
        .filter((document) => isNew || document.data())
        .map((document) => [document, change(readRelationship(document.data()))] as const);
      for (const [{ ref }, record] of changed) {
        transaction.set(ref, cleanDataForFirebase(record), { merge: true });
      }
      return Object.fromEntries(changed.map(([{ id }, record]) => [id, record]));
    }),
  );

/** The first change begins the relationship. */
export async function changeRelationship(
  account: AccountScope,
  targetId: string,
  change: Change,
): Promise<RelationshipRecord> {
  return (await changeStored(account, [targetId], change, { isNew: true }))[targetId]!;
}

/** Gives them as they are afterwards. One that is deleted meanwhile stays deleted. */
export async function changeAllRelationships(account: AccountScope, change: Change): Promise<Relationships> {
  const { docs } = await whileCurrent(account, () =>
    at('changeAllRelationships').getDocs(relationshipsOf(account)),
  );
  const targetIds = docs.map(({ id }) => id);
  return targetIds.length ? changeStored(account, targetIds, change, { isNew: false }) : {};
}
