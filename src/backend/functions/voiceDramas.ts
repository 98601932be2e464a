import type { DramaFunctions } from '@/rules/dramas/functions';
import { isSceneUnlocked } from '@/rules/dramas/scenes';
import { mapProgress } from '@/rules/dramas/storedDrama';
import { isDatabaseKey } from '@/rules/shared/databaseValues';

import { charge } from './points';
import { FunctionError, requireCaller, type FunctionArea } from './types';

export const voiceDramas: FunctionArea<DramaFunctions> = {
  callable: {
    /** Asked again, by a second tap or from another tab, it costs nothing more. */
    onCallVoiceDramaUnlockScene({ dramaId, sceneKey }, call) {
      const { uid } = requireCaller(call);
      if (!isDatabaseKey(dramaId) || typeof sceneKey !== 'string') {
        throw new FunctionError('invalid-argument', 'BAD_SCENE');
      }
      return call.server.change((change) => {
        const { documents } = change;
        const drama = `voiceDramas/${dramaId}`;
        const scene = documents.list(`${drama}/scenes`, { sceneKey }).at(0)?.data;
        if (documents.get(drama)?.status !== 'published' || !scene) {
          throw new FunctionError('not-found', 'SCENE_NOT_FOUND');
        }
        const place = `users/${uid}/voiceDramaProgress/${dramaId}`;
        const { unlockedSceneKeys, totalSpentPoints } = mapProgress(documents.get(place), dramaId);
        const pointsCost = Number(scene.cost);
        if (isSceneUnlocked({ unlockedSceneKeys }, { cost: pointsCost, sceneKey })) {
          return { unlockedSceneKeys, pointsCost: 0 };
        }
        charge(change, uid, pointsCost, 'voice_drama');
        const unlocked = [...unlockedSceneKeys, sceneKey];
        documents.merge(place, {
          dramaId,
          unlockedSceneKeys: unlocked,
          totalSpentPoints: totalSpentPoints + pointsCost,
          updatedAt: new Date(call.server.now()),
        });
        return { unlockedSceneKeys: unlocked, pointsCost };
      });
    },
  },
};
