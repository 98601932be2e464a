import type * as Phone from './shareText';

export const shareText: typeof Phone.shareText = async (text, title) => {
  if (!navigator.share) throw new Error('SHARE_UNAVAILABLE');
  try {
    await navigator.share({ text, title });
  } catch (error) {
    if ((error as Error).name !== 'AbortError') throw error;
  }
};
