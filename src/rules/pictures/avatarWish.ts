import type { PictureWish } from './functions';
import { DEFAULT_PRAXEL_SETTINGS, type PraxelImageSettings } from './praxelImage';

export type ImageModel = 'wan2.7-image' | 'praxel-image';

/** What a screen holds of an avatar that is to be made: part of its draft, so that it outlasts a change of step. */
export interface AvatarWish {
  /** The user's own version of the composed prompt; missing while that is left as it is. */
  prompt?: string;
  /** The id of a style sample. */
  sample?: string;
  model: ImageModel;
  praxel: PraxelImageSettings;
  /** The address of the photo that it starts from. */
  photoUrl?: string;
}

export const NEW_AVATAR_WISH: AvatarWish = { model: 'wan2.7-image', praxel: DEFAULT_PRAXEL_SETTINGS };

/** What one picture is made of. */
export interface PictureOrder extends Omit<PictureWish, 'language'>, Omit<AvatarWish, 'prompt' | 'sample'> {}
