/** A picture of a chat scene that the user shows beside the character's own. */
export interface SceneAvatarImage {
  generationId: string;
  imageUrl: string;
  prompt?: string;
  addedAt: number;
}

/** By character; those without pictures are left out. */
export type SceneAvatars = Record<string, SceneAvatarImage[]>;

export const MAX_SCENE_AVATARS = 6;

/** Other pictures are deleted after a while. */
export const isSelectableSceneImage = ({ isPersistent }: { isPersistent?: boolean }): boolean =>
  isPersistent === true;

export const canAddSceneAvatar = (images: readonly SceneAvatarImage[]): boolean =>
  images.length < MAX_SCENE_AVATARS;

type Addition =
  { ok: true; images: SceneAvatarImage[] } | { ok: false; reason: 'limit-reached' | 'duplicate' };

export function addSceneAvatar(images: readonly SceneAvatarImage[], image: SceneAvatarImage): Addition {
  if (!canAddSceneAvatar(images)) return { ok: false, reason: 'limit-reached' };
  const isKnown = images.some(({ generationId }) => generationId === image.generationId);
  return isKnown ? { ok: false, reason: 'duplicate' } : { ok: true, images: [...images, image] };
}

export const removeSceneAvatar = (
  images: readonly SceneAvatarImage[],
  generationId: string,
): SceneAvatarImage[] => images.filter((image) => image.generationId !== generationId);
