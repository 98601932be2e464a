import { isKeptAddress } from '@/platform/fileStore';
import { doc, getFirestore } from '@/platform/firebase/firestore';
import { fitPicture } from '@/platform/pictureSize';
import { widthOfPng } from '@/rules/pictures/kind';
import type { ImageGenerationRecord, StoredPicture } from '@/rules/pictures/record';
import { whileCurrent, type AccountScope } from '@/services/account/accountScope';
import { audited } from '@/services/api/audited';

import { uploadPicture } from './uploads';

/** In pixels. */
const WIDTH = 1024;
const THUMBNAIL_WIDTH = 256;

interface Made {
  /** Where the back end has put it. */
  address: string;
  /** What it was paid with; its record has the same id. */
  paymentId: string;
  prompt: string;
  model: string;
  isFromPhoto: boolean;
}

/** Keeps a picture that was made, with a small version, and writes it into the user's history. */
export async function storePicture(
  account: AccountScope,
  picture: Uint8Array,
  { address, paymentId, prompt, model, isFromPhoto }: Made,
): Promise<StoredPicture> {
  const [whole, small] = await whileCurrent(account, () =>
    Promise.all([
      widthOfPng(picture) === WIDTH ? picture : fitPicture(picture, { width: WIDTH }),
      fitPicture(picture, { width: THUMBNAIL_WIDTH }),
    ]),
  );
  const name = `img_${paymentId}.png`;
  // The embedded back end paints where the picture is to stay. Others give it with their answer, or for a while.
  const isInPlace = whole === picture && isKeptAddress(address) && !address.startsWith('data:');
  const [file, thumbnail] = await Promise.all([
    isInPlace
      ? { publicUrl: address, objectPath: `users/${account.userId}/generated/${name}` }
      : uploadPicture(account, 'generated', name, whole),
    uploadPicture(account, 'thumbnails', `img_${paymentId}_thumb.png`, small),
  ]);
  const now = new Date();
  const record: ImageGenerationRecord = {
    userId: account.userId,
    paymentId,
    prompt,
    type: isFromPhoto ? 'image-edit' : 'text-to-image',
    status: 'completed',
    imageUrl: file.publicUrl,
    thumbnailUrl: thumbnail.publicUrl,
    storagePath: file.objectPath,
    thumbnailPath: thumbnail.objectPath,
    inputImageId: null,
    generationSettings: { model, quality: 'high', aspectRatio: '1:1' },
    metadata: { fileSize: whole.length, mimeType: 'image/png', dimensions: `${WIDTH}x${WIDTH}` },
    createdAt: now,
    updatedAt: now,
    isPublic: false,
    isArchived: false,
  };
  const place = doc(getFirestore(), 'imageGenerations', paymentId);
  await whileCurrent(account, () => audited('services/pictures/storePicture').setDoc(place, record));
  return { imageUrl: record.imageUrl, thumbnailUrl: record.thumbnailUrl };
}
