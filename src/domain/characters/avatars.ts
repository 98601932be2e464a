import type { CharacterAvatarRepository } from '@/services/characters/characterAvatarRepository';
import type { SceneAvatarRepository } from '@/services/characters/sceneAvatarRepository';

/** Follows the picture that the user has given to a built-in speaker. */
export class SubscribeCharacterAvatarUseCase {
  constructor(private readonly avatars: CharacterAvatarRepository) {}

  execute(...subscription: Parameters<CharacterAvatarRepository['subscribe']>): () => void {
    return this.avatars.subscribe(...subscription);
  }
}

/** Follows the scene pictures that the user shows beside the characters' own. */
export class SubscribeSceneAvatarsUseCase {
  constructor(private readonly avatars: SceneAvatarRepository) {}

  execute(...subscription: Parameters<SceneAvatarRepository['subscribeByUser']>): () => void {
    return this.avatars.subscribeByUser(...subscription);
  }
}

export class SaveSceneAvatarsUseCase {
  constructor(private readonly avatars: SceneAvatarRepository) {}

  execute(character: Parameters<SceneAvatarRepository['save']>[0]): Promise<void> {
    return this.avatars.save(character);
  }
}
