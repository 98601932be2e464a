import { useRealtimeSubscription } from '@/hooks/shared/useRealtimeSubscription';
import type { SceneAvatars } from '@/rules/characters/sceneAvatars';
import { emptyObject } from '@/rules/shared/lists';
import { sceneAvatarRepository } from '@/services/characters/sceneAvatarRepository';

/** The scene pictures that the user has put beside the avatars of their characters. */
export const useSceneAvatars = (): SceneAvatars =>
  useRealtimeSubscription(['sceneAvatars'], sceneAvatarRepository.follow).data ?? emptyObject<SceneAvatars>();
