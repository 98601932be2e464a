import type { HomeChatItem } from '@/rules/home/homeChatItem';

type Pictured = Pick<HomeChatItem, 'avatarUrl' | 'avatarThumbnailUrl' | 'sceneAvatarUrls'>;

/** The character's pictures in the order in which they are leafed through. */
export function getStoryImages({ avatarUrl, avatarThumbnailUrl, sceneAvatarUrls = [] }: Pictured): string[] {
  const first = avatarUrl || avatarThumbnailUrl;
  const scenes = sceneAvatarUrls.filter((address) => address && address !== first);
  return first ? [first, ...scenes] : scenes;
}

/** What stands in for the first picture until it is there. */
export const getPlaceholder = ({ avatarUrl, avatarThumbnailUrl }: Pictured): string | undefined =>
  avatarUrl && avatarThumbnailUrl !== avatarUrl ? avatarThumbnailUrl || undefined : undefined;
