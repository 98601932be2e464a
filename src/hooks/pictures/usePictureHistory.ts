import { useAccountPages } from '@/hooks/shared/useAccountQuery';
import { readPictureHistory } from '@/services/pictures/pictureHistory';

export const PICTURE_HISTORY = ['pictureHistory'];

/** The pictures that were made for the user, newest first; read when somebody looks. */
export const usePictureHistory = (isLookedAt: boolean) =>
  useAccountPages(isLookedAt ? PICTURE_HISTORY : null, readPictureHistory);
