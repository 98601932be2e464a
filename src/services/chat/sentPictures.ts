import { getStorage, ref } from '@/platform/firebase/storage';
import { randomId } from '@/platform/randomId';
import { whileCurrent, type AccountScope } from '@/services/account/accountScope';
import { audited } from '@/services/api/audited';

const at = (operation: string) => audited(`services/chat/sentPictures:${operation}`);

/** Stores a picture that goes with a message, a JPEG as a data address, and gives the address that it has there. */
export async function uploadChatImage(
  account: AccountScope,
  sessionId: string,
  picture: string,
): Promise<string> {
  const { userId } = account;
  const file = ref(getStorage(), `chatImages/${userId}/${sessionId}/${Date.now()}_${randomId(4)}.jpg`);
  await whileCurrent(account, () =>
    at('upload').uploadString(file, picture, 'data_url', {
      contentType: 'image/jpeg',
      cacheControl: 'public, max-age=31536000, immutable',
      customMetadata: { type: 'user-chat-image', userId, sessionId },
    }),
  );
  return whileCurrent(account, () => at('address').getDownloadURL(file));
}
