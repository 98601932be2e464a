import {
  arrayUnion,
  collection,
  doc,
  documentId,
  getFirestore,
  limit,
  orderBy,
  query,
  serverTimestamp,
  startAfter,
  Timestamp,
  where,
} from '@/platform/firebase/firestore';
import type { VoiceDrama, VoiceDramaDetail } from '@/rules/dramas/drama';
import { mapDrama, mapProgress, mapScene } from '@/rules/dramas/storedDrama';
import { whileCurrent, type AccountScope } from '@/services/account/accountScope';
import { callFunction } from '@/services/api';
import { audited } from '@/services/api/audited';

const at = (operation: string) => audited(`services/dramas/voiceDramaRepository:${operation}`);

const dramas = () => collection(getFirestore(), 'voiceDramas');
const progressOf = ({ userId }: AccountScope, dramaId: string) =>
  doc(getFirestore(), 'users', userId, 'voiceDramaProgress', dramaId);

/** Where the next page of the published dramas begins. The cache holds it, so it is no object of the database. */
export interface DramaPageCursor {
  /** Dramas without a date are left out by an order of dates, and follow after all others. */
  phase: 'dated' | 'missing';
  id?: string;
  publishedAt?: { seconds: number; nanoseconds: number } | null;
}

/** A page of the published dramas, the newest first. It may hold none though others follow. */
export async function getPublishedDramas(
  account: AccountScope,
  after?: DramaPageCursor,
  pageSize = 20,
): Promise<{ items: VoiceDrama[]; next: DramaPageCursor | null }> {
  const { phase, id, publishedAt: time } = after ?? { phase: 'dated' };
  const isDated = phase === 'dated';
  const place = isDated ? [time && new Timestamp(time.seconds, time.nanoseconds), id] : [id];
  const wanted = query(
    dramas(),
    where('status', '==', 'published'),
    ...(isDated ? [orderBy('publishedAt', 'desc')] : []),
    orderBy(documentId()),
    ...(id ? [startAfter(...place)] : []),
    // The one more tells whether others follow.
    limit(pageSize + 1),
  );
  const { docs } = await whileCurrent(account, () => at('getPublishedDramas').getDocs(wanted));
  const page = docs.slice(0, pageSize);
  const items = page
    .filter((found) => isDated || !('publishedAt' in found.data()))
    .map((found) => mapDrama(found.data(), found.id));

  if (docs.length === page.length) return { items, next: isDated ? { phase: 'missing' } : null };
  const last = page.at(-1)!;
  if (!isDated) return { items, next: { phase, id: last.id } };
  const { publishedAt } = last.data();
  if (publishedAt !== null && !(publishedAt instanceof Timestamp)) {
    throw new Error('INVALID_DRAMA_PUBLISHED_AT');
  }
  const { seconds, nanoseconds } = publishedAt ?? {};
  return { items, next: { phase, id: last.id, publishedAt: publishedAt && { seconds, nanoseconds } } };
}

/** A drama with all of its scenes and what the user has seen of it; null when there is none of this id. */
export async function getDramaDetail(
  account: AccountScope,
  dramaId: string,
): Promise<VoiceDramaDetail | null> {
  const { getDoc, getDocs } = at('getDramaDetail');
  const drama = doc(dramas(), dramaId);
  const [found, scenes, progress] = await whileCurrent(account, () =>
    Promise.all([
      getDoc(drama),
      getDocs(query(collection(drama, 'scenes'), orderBy('sceneNumber'))),
      getDoc(progressOf(account, dramaId)),
    ]),
  );
  const stored = found.data();
  return stored
    ? {
        drama: mapDrama(stored, dramaId),
        scenes: scenes.docs.map((scene) => mapScene(scene.data())),
        progress: mapProgress(progress.data(), dramaId),
      }
    : null;
}

/** Adds to what is stored, as another device may have seen other scenes meanwhile. */
export const markSceneCompleted = (account: AccountScope, dramaId: string, sceneKey: string): Promise<void> =>
  whileCurrent(account, () =>
    at('markSceneCompleted').setDoc(
      progressOf(account, dramaId),
      {
        completedSceneKeys: arrayUnion(sceneKey),
        lastWatchedSceneKey: sceneKey,
        dramaId,
        updatedAt: serverTimestamp(),
      },
      { merge: true },
    ),
  );

export const unlockScene = (account: AccountScope, dramaId: string, sceneKey: string) =>
  callFunction(account, 'onCallVoiceDramaUnlockScene', { dramaId, sceneKey });
