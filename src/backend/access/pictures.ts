import type { Fields } from '../engine/types';

/** What a payment has got as a picture: the back end's own, kept by the payment's id. */
export interface PictureOrder {
  status: 'pending' | 'completed' | 'failed';
  isFromPhoto: boolean;
  /** Why it has failed, as a text that the app has in every language. */
  failure?: string;
  /** Where the picture is until the app has stored it. */
  url?: string;
  /** With it the painter paints the same person again. */
  recipe?: object;
  /** The payment was given back. */
  isTakenBack?: true;
}

export const pictureOrderAt = (uid: string, paymentId: string) =>
  `users/${uid}/pointRecords/picture_${paymentId}`;

/** Where the app stores a picture. The back end paints it there, so that one that fits needn't be sent back. */
export const paintedAt = (uid: string, paymentId: string) => `users/${uid}/generated/img_${paymentId}.png`;

/**
 * The record of a picture has the id of its payment, so that each pays for one. It can't be written once the payment was
 * taken back, and it doesn't hide that the picture came of a photo.
 */
export function isPaidPicture(
  read: (path: string) => Fields | undefined,
  uid: string,
  id: string,
  record: Fields | undefined,
): boolean {
  const order = read(pictureOrderAt(uid, id)) as PictureOrder | undefined;
  return (
    order?.status === 'completed' &&
    !order.isTakenBack &&
    record?.paymentId === id &&
    (record.type === 'image-edit') === order.isFromPhoto
  );
}
