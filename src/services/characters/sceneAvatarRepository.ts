import { collection, doc, getFirestore, onSnapshot, setDoc } from '@/platform/firebase/firestore';
import { cleanDataForFirebase } from '@/rules/shared/cleanData';
import { isRecord } from '@/rules/shared/values';
import { registerSessionResource } from '@/services/account/sessionResources';
import {
  auditFirebaseSnapshot,
  trackFirebaseSubscription,
  type FirebaseCallMeta,
} from '@/services/api/callAudit';

import { SharedSubscriptions } from './sharedSubscriptions';

/** A picture of a chat scene that the user shows beside the character's own. */
export interface SceneAvatarImage {
  generationId: string;
  imageUrl: string;
  prompt?: string;
  addedAt: number;
}

/** By character; those without pictures are left out. */
export type SceneAvatars = Record<string, SceneAvatarImage[]>;

export interface SceneAvatarsOfCharacter {
  userId: string;
  characterId: string;
  images: SceneAvatarImage[];
}

const LISTENING: FirebaseCallMeta = {
  database: 'firestore',
  operation: 'onSnapshot',
  caller: 'services/repositories/SceneAvatarRepository:subscribeByUser',
};

const sceneAvatars = (userId: string) => collection(getFirestore(), 'users', userId, 'characterSceneAvatars');

function readImages(stored: unknown): SceneAvatarImage[] {
  if (!Array.isArray(stored)) return [];
  return stored.filter(isRecord).flatMap(({ generationId, imageUrl, prompt, addedAt }) => {
    if (typeof generationId !== 'string' || typeof imageUrl !== 'string' || !imageUrl) return [];
    return {
      generationId,
      imageUrl,
      ...(typeof prompt === 'string' && { prompt }),
      addedAt: typeof addedAt === 'number' ? addedAt : 0,
    };
  });
}

export class SceneAvatarRepository {
  private readonly subscriptions = new SharedSubscriptions<SceneAvatars>();

  constructor() {
    registerSessionResource(() => this.subscriptions.clear());
  }

  /** Follows all scene avatars of a user. */
  subscribeByUser(
    userId: string,
    next: (avatars: SceneAvatars) => void,
    fail?: (error: Error) => void,
  ): () => void {
    if (!userId) return () => {};
    return this.subscriptions.subscribe(
      userId,
      (emit, failed) =>
        trackFirebaseSubscription(LISTENING, () =>
          onSnapshot(
            sceneAvatars(userId),
            auditFirebaseSnapshot(LISTENING, ({ docs }) => {
              const characters = docs.map((document) => [document.id, readImages(document.data().images)]);
              emit(Object.fromEntries(characters.filter(([, images]) => images!.length)));
            }),
            failed,
          ),
        ),
      next,
      fail,
    );
  }

  async save({ userId, characterId, images }: SceneAvatarsOfCharacter): Promise<void> {
    await setDoc(doc(sceneAvatars(userId), characterId), {
      userId,
      characterId,
      images: images.map(cleanDataForFirebase),
      updatedAt: Date.now(),
    });
  }
}
