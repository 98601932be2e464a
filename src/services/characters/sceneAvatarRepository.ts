import { collection, doc, getFirestore } from '@/platform/firebase/firestore';
import { isSessionId } from '@/rules/characters/characterIdentity';
import type { SceneAvatarImage, SceneAvatars } from '@/rules/characters/sceneAvatars';
import { assertAgeRule } from '@/rules/safety/ageRule';
import { cleanDataForFirebase } from '@/rules/shared/cleanData';
import { isRecord } from '@/rules/shared/values';
import { assertCurrent, whileCurrent, type AccountScope } from '@/services/account/accountScope';
import { audited } from '@/services/api/audited';
import { readStoredPolicyUser } from '@/services/safety/storedPolicyUser';
import { SharedSubscriptions } from '@/services/shared/sharedSubscriptions';

import { characterRepository } from './characterRepository';
import { customCharacterRepository } from './customCharacterRepository';

const at = (operation: string) => audited(`services/repositories/SceneAvatarRepository:${operation}`);

const sceneAvatars = ({ userId }: AccountScope) =>
  collection(getFirestore(), 'users', userId, 'characterSceneAvatars');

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

const subscriptions = new SharedSubscriptions<SceneAvatars>();

export const sceneAvatarRepository = {
  /** Follows all scene avatars of the user. */
  follow(
    account: AccountScope,
    next: (avatars: SceneAvatars) => void,
    fail?: (error: Error) => void,
  ): () => void {
    return subscriptions.subscribe(
      account.userId,
      (emit, failed) =>
        at('subscribeByUser').onSnapshot(
          sceneAvatars(account),
          ({ docs }) => {
            const characters = docs.map((document) => [document.id, readImages(document.data().images)]);
            emit(Object.fromEntries(characters.filter(([, images]) => images!.length)));
          },
          failed,
        ),
      next,
      fail,
    );
  },

  /** The change is made to the list as it is stored by then, so that of two quick ones none is lost. */
  async change(
    account: AccountScope,
    characterId: string,
    change: (images: SceneAvatarImage[]) => SceneAvatarImage[],
  ): Promise<void> {
    const characters = isSessionId(characterId) ? characterRepository : customCharacterRepository;
    // Without it the back end still has its say.
    const character = await characters.read(account, characterId).catch(() => null);
    const user = await whileCurrent(account, () => readStoredPolicyUser(account.userId));
    const document = doc(sceneAvatars(account), characterId);
    await whileCurrent(account, () =>
      at('save').runTransaction(getFirestore(), async (transaction) => {
        const before = readImages((await transaction.get(document)).data()?.images);
        assertCurrent(account);
        const images = change(before);
        if (images === before) return;
        assertAgeRule([character, images], user.profileAge);
        transaction.set(document, {
          userId: account.userId,
          characterId,
          images: images.map(cleanDataForFirebase),
          updatedAt: Date.now(),
        });
      }),
    );
  },
};
