import { useAccount } from '@/hooks/account/useAccount';
import { useAccountPages, useAccountQuery } from '@/hooks/shared/useAccountQuery';
import { useAction } from '@/hooks/shared/useAction';
import { useTranslation } from '@/i18n';
import type { VoiceDramaProgress, VoiceDramaScene } from '@/rules/dramas/drama';
import { isSceneCompleted } from '@/rules/dramas/scenes';
import {
  getDramaDetail,
  getPublishedDramas,
  markSceneCompleted,
  unlockScene,
  type DramaPageCursor,
} from '@/services/dramas/voiceDramaRepository';
import { logger } from '@/services/shared/logger';
import { refreshQueries } from '@/state/queryClient';

const DRAMA = 'voice-drama';
const detailKey = (dramaId: string) => [DRAMA, 'detail', dramaId];

/** The dramas that this user understands. */
export function useVoiceDramaList() {
  const { language } = useTranslation().i18n;
  return useAccountPages([DRAMA, 'list', language], async (account, after: DramaPageCursor | undefined) => {
    const { items, next } = await getPublishedDramas(account, after);
    return { items: items.filter((drama) => !drama.language || drama.language === language), next };
  });
}

/** One drama with its scenes and what the user has seen of it; null when there is no such drama. */
export const useVoiceDramaDetail = (dramaId: string) =>
  useAccountQuery(detailKey(dramaId), (account) => getDramaDetail(account, dramaId), {
    staleTime: 2 * 60 * 1000,
  });

interface Unlocking {
  done: (scene: VoiceDramaScene) => void;
  /** The points turned out to be too few; who tells the user comes after it. */
  onInsufficientPoints: () => void;
}

export const useVoiceDramaSceneUnlock = (dramaId: string, { done, onInsufficientPoints }: Unlocking) =>
  useAction(
    async (account, scene: VoiceDramaScene) => {
      await unlockScene(account, dramaId, scene.sceneKey);
      return scene;
    },
    {
      refresh: [detailKey(dramaId)],
      failed: 'voiceDrama.unlockFailed',
      insteadOfPoints() {
        onInsufficientPoints();
        return false;
      },
      done,
    },
  );

/** Notes a scene as watched. Nobody waits for it, and it goes on when the screen is left. */
export function useSceneCompletion(dramaId: string) {
  const account = useAccount();
  return async (sceneKey: string, progress: VoiceDramaProgress) => {
    if (!account || isSceneCompleted(progress, sceneKey)) return;
    try {
      await markSceneCompleted(account, dramaId, sceneKey);
      refreshQueries([detailKey(dramaId)]);
    } catch (error) {
      logger.warn('VOICE_DRAMA_PROGRESS_NOT_KEPT', error);
    }
  };
}
