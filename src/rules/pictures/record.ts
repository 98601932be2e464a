import { timestampToMillis } from '@/rules/shared/timestamps';
import { isRecord } from '@/rules/shared/values';

/** A picture and its small version. */
export interface StoredPicture {
  imageUrl: string;
  thumbnailUrl: string;
}

/** `imageGenerations/{id}`: one for each picture that was made for somebody. */
export interface ImageGenerationRecord extends StoredPicture {
  userId: string;
  /** The id too. Until the record is there, the payment can be taken back. */
  paymentId: string;
  /** As the user saw it. */
  prompt: string;
  /** "image-edit": it came of a photo, which nobody has judged. */
  type: 'text-to-image' | 'image-edit';
  status: 'completed';
  storagePath: string;
  thumbnailPath: string;
  inputImageId: string | null;
  generationSettings: { model: string; quality: string; aspectRatio: string };
  metadata: { fileSize: number; mimeType: string; dimensions: string };
  createdAt: Date;
  updatedAt: Date;
  isPublic: boolean;
  isArchived: boolean;
}

export interface ImageHistoryItem extends StoredPicture {
  id: string;
  prompt: string;
  timestamp: number;
  type: ImageGenerationRecord['type'];
  /** It came of a photo, and no model has found that it shows an adult: a character that has it stays a friend. */
  isUnjudged: boolean;
}

const textOf = (value: unknown) => (typeof value === 'string' ? value : '');

export function readHistoryItem(id: string, record: unknown): ImageHistoryItem {
  const { prompt, imageUrl, thumbnailUrl, createdAt, type, isAdult } = isRecord(record) ? record : {};
  return {
    id,
    prompt: textOf(prompt),
    imageUrl: textOf(imageUrl),
    thumbnailUrl: textOf(thumbnailUrl),
    timestamp: timestampToMillis(createdAt, 0),
    type: type === 'image-edit' ? type : 'text-to-image',
    isUnjudged: type === 'image-edit' && isAdult !== true,
  };
}
