import { describeScene } from '@/content/scenePrompt';
import { useAccount } from '@/hooks/account/useAccount';
import { useSceneAvatars } from '@/hooks/home/useSceneAvatars';
import { tellFailure } from '@/hooks/shared/tellFailure';
import { useTranslation } from '@/i18n';
import { showWarning } from '@/platform/toast';
import {
  addSceneAvatar,
  canAddSceneAvatar,
  MAX_SCENE_AVATARS,
  removeSceneAvatar,
  type SceneAvatarImage,
} from '@/rules/characters/sceneAvatars';
import type { SceneImageHistoryItem } from '@/rules/scenes/task';
import { emptyArray } from '@/rules/shared/lists';
import { sceneAvatarRepository } from '@/services/characters/sceneAvatarRepository';

export interface SceneAvatarManager {
  images: readonly SceneAvatarImage[];
  canAdd: boolean;
  isApplied: (generationId: string) => boolean;
  remove: (generationId: string) => void;
  /** Adds or takes away, whichever the user saw. */
  toggle: (item: Pick<SceneImageHistoryItem, 'id' | 'imageUrl' | 'prompt'>) => void;
}

/** The scene pictures that the user shows beside a character's own. Several can be changed at a time. */
export function useSceneAvatarManager(characterId: string): SceneAvatarManager {
  const { t } = useTranslation();
  const account = useAccount();
  const images = useSceneAvatars()[characterId] ?? emptyArray<SceneAvatarImage>();
  const isApplied = (id: string) => images.some(({ generationId }) => generationId === id);

  function change(next: (stored: SceneAvatarImage[]) => SceneAvatarImage[]): void {
    if (!account) return;
    sceneAvatarRepository
      .change(account, characterId, next)
      .catch((error) => tellFailure(error, 'sceneAvatar.saveError'));
  }
  const remove = (id: string) => change((stored) => removeSceneAvatar(stored, id));

  return {
    images,
    canAdd: canAddSceneAvatar(images),
    isApplied,
    remove,
    toggle({ id, imageUrl, prompt }) {
      if (isApplied(id)) return remove(id);
      const image = { generationId: id, imageUrl, prompt: describeScene(prompt), addedAt: Date.now() };
      change((stored) => {
        const added = addSceneAvatar(stored, image);
        if (added.ok) return added.images;
        if (added.reason === 'limit-reached') {
          showWarning(t('sceneAvatar.limitReached', { max: MAX_SCENE_AVATARS }));
        }
        return stored;
      });
    },
  };
}
