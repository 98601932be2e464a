import { getStorage, ref } from '@/platform/firebase/storage';
import { whileCurrent, type AccountScope } from '@/services/account/accountScope';
import { audited } from '@/services/api/audited';

/** The address of each of these pictures of the app's own; null where there is none. */
export async function findSamplePictures(
  account: AccountScope,
  paths: readonly string[],
): Promise<Record<string, string | null>> {
  const find = async (path: string) => {
    try {
      const file = ref(getStorage(), path);
      return await whileCurrent(account, () =>
        audited('services/pictures/samplePictures').getDownloadURL(file),
      );
    } catch (error) {
      if ((error as { code?: unknown }).code === 'storage/object-not-found') return null;
      throw error;
    }
  };
  const found = await Promise.all(paths.map(async (path) => [path, await find(path)] as const));
  return Object.fromEntries(found);
}
