import {
  collection,
  getFirestore,
  limit,
  orderBy,
  query,
  startAfter,
  where,
  type QueryDocumentSnapshot,
} from '@/platform/firebase/firestore';
import { readHistoryItem, type ImageHistoryItem } from '@/rules/pictures/record';
import { whileCurrent, type AccountScope } from '@/services/account/accountScope';
import { audited } from '@/services/api/audited';

const PAGE = 20;

export interface ImageHistoryPage {
  items: ImageHistoryItem[];
  /** Where the next page begins, if there is one. */
  next?: QueryDocumentSnapshot;
}

/** The pictures that were made for the user, newest first. */
export async function readPictureHistory(
  account: AccountScope,
  after?: QueryDocumentSnapshot,
): Promise<ImageHistoryPage> {
  const wanted = query(
    collection(getFirestore(), 'imageGenerations'),
    where('userId', '==', account.userId),
    orderBy('createdAt', 'desc'),
    ...(after ? [startAfter(after)] : []),
    // One more tells whether there is another page.
    limit(PAGE + 1),
  );
  const { docs } = await whileCurrent(account, () =>
    audited('services/pictures/pictureHistory').getDocs(wanted),
  );
  const shown = docs.slice(0, PAGE);
  return {
    items: shown.map((one) => readHistoryItem(one.id, one.data())),
    ...(docs.length > PAGE && { next: shown.at(-1) }),
  };
}
