import { CustomAvatarCache, type CustomAvatarUrls } from './customAvatarCache';
import { CustomCharacterService } from './customCharacterService';

const NONE: CustomAvatarUrls = Object.freeze({});

/** Follows the picture that a user has given to a built-in speaker. */
export class CharacterAvatarRepository {
  private readonly avatars = CustomAvatarCache.getInstance();
  private readonly characters = CustomCharacterService.getInstance();

  subscribe(
    userId: string,
    speakerId: string,
    next: (avatar: CustomAvatarUrls) => void,
    fail: (error: Error) => void,
  ): () => void {
    let isActive = true;
    let delivered: CustomAvatarUrls | undefined;
    const deliver = () => {
      const avatar = this.avatars.get(userId, speakerId) ?? NONE;
      if (!isActive || avatar === delivered) return;
      delivered = avatar;
      next(avatar);
    };
    const stop = this.avatars.subscribe(deliver);
    if (this.avatars.get(userId, speakerId)) deliver();

    const load = async () => {
      const character = await this.characters.getCustomCharacter(userId, speakerId);
      return {
        customAvatarUrl: character?.customAvatarUrl,
        customAvatarThumbnailUrl: character?.customAvatarThumbnailUrl,
      };
    };
    this.avatars.load(userId, speakerId, load).then(deliver, (error: unknown) => {
      if (isActive) fail(error instanceof Error ? error : new Error(String(error)));
    });

    return () => {
      isActive = false;
      stop();
    };
  }
}
