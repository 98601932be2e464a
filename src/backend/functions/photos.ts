import { isKeptAddress } from '@/platform/fileStore';

import type { Change, Fields } from '../engine/types';

/**
 * Whether the picture shows somebody whom nobody has judged: it came of a photo that no model has looked at, or it is a
 * file of which no painter's record knows.
 */
export function showsStranger({ documents }: Change, address: unknown): boolean {
  if (typeof address !== 'string' || !address) return false;
  const records = ['imageUrl', 'thumbnailUrl'].flatMap((field) =>
    documents.list('imageGenerations', { [field]: address }),
  );
  if (!records.length) return isKeptAddress(address);
  return records.some(({ data }) => data.type === 'image-edit' && data.isAdult !== true);
}

/** The address of such a picture that the character or what was made of its speaker has. */
export function findStranger(
  change: Change,
  settings: Fields | undefined,
  customization: Fields | undefined,
): string | undefined {
  const pictures = [
    settings?.avatarImage,
    customization?.customAvatarUrl,
    customization?.customAvatarThumbnailUrl,
  ];
  return pictures.find((address) => showsStranger(change, address)) as string | undefined;
}
