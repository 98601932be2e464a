import { isKeptAddress } from '@/platform/fileStore';
import { functionsFetch } from '@/platform/firebase/http';
import type { UploadTarget } from '@/rules/pictures/functions';
import { whileCurrent, type AccountScope } from '@/services/account/accountScope';
import { ApiError, callFunction } from '@/services/api';

const bytesOf = (dataAddress: string): Uint8Array =>
  Uint8Array.from(atob(dataAddress.slice(dataAddress.indexOf(',') + 1)), (sign) => sign.charCodeAt(0));

/** The embedded back end's own files lie on the device. */
const isAddress = (address: unknown): address is string =>
  typeof address === 'string' && (/^https?:\/\//.test(address) || isKeptAddress(address));

export interface UploadedFile {
  publicUrl: string;
  objectPath: string;
}

/** Sends one file to where the back end has said, and gives the address at which it is read. */
async function send(
  account: AccountScope,
  { uploadUrl, publicUrl, objectPath }: UploadTarget,
  bytes: Uint8Array,
  headers: Record<string, string>,
): Promise<UploadedFile> {
  const answer = await whileCurrent(account, () =>
    functionsFetch(uploadUrl, {
      method: 'PUT',
      headers,
      body: bytes as Uint8Array<ArrayBuffer>,
      signal: account.signal,
    }),
  );
  if (!answer.ok) throw new ApiError('UPLOAD_REFUSED', answer.status, 'UPLOAD_REFUSED');
  // A page without a service worker learns only now where it can see the file.
  const received = await whileCurrent(account, () => answer.json().catch(() => null));
  const address = received?.publicUrl ?? publicUrl;
  if (!isAddress(address)) throw new ApiError('UPLOAD_NOT_UNDERSTOOD', 502, 'UPLOAD_NOT_UNDERSTOOD');
  return { publicUrl: address, objectPath };
}

/** Stores a picture that was made, or its small version. */
export async function uploadPicture(
  account: AccountScope,
  kind: 'generated' | 'thumbnails',
  fileName: string,
  bytes: Uint8Array,
): Promise<UploadedFile> {
  const contentType = 'image/png';
  const target = await callFunction(account, 'onCallCreateImageUploadUrl', { kind, fileName, contentType });
  return send(account, target, bytes, { 'Content-Type': contentType });
}

/** Stores a photo that a picture is to start from, a JPEG as a data address, and gives the address that it has there. */
export async function uploadAvatarPhoto(account: AccountScope, photo: string): Promise<string> {
  const { userId } = account;
  const bytes = bytesOf(photo);
  const contentType = 'image/jpeg';
  const target = await callFunction(account, 'onCallCreateAvatarUploadUrl', {
    contentType,
    expectedOwnerUid: userId,
  });
  const folder = `users/${userId}/avatars/`;
  const { objectPath, ownerUid = userId, uploadHeaders } = target;
  const isOwn = objectPath.startsWith(folder) && !objectPath.slice(folder.length).includes('/');
  if (!isOwn || ownerUid !== userId) {
    throw new ApiError('Avatar upload owner response mismatch', 409, 'AVATAR_UPLOAD_OWNER_CHANGED');
  }
  const cacheControl = uploadHeaders?.['Cache-Control'];
  const headers = { 'Content-Type': contentType, ...(cacheControl && { 'Cache-Control': cacheControl }) };
  return (await send(account, target, bytes, headers)).publicUrl;
}
