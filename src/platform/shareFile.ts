import { Directory, File, Paths } from 'expo-file-system';
import { Platform, Share } from 'react-native';

import { isKeptAddress } from './fileStore';
import { randomId } from './randomId';
import { checkShared, type SharedFile } from './sharedFile';

async function fetchInto(folder: Directory, address: string): Promise<File> {
  if (!isKeptAddress(address)) return File.downloadFileAsync(address, folder);
  const kept = new File(address);
  const copy = new File(folder, kept.name);
  await kept.copy(copy);
  return copy;
}

/** Hands a file to the system, from which the user keeps it or sends it on. */
export async function shareFile({ address, kind, title }: SharedFile): Promise<void> {
  const folder = new Directory(Paths.cache, `kovani-export-${Date.now()}-${randomId(4)}`);
  folder.create({ intermediates: true });
  try {
    const file = await fetchInto(folder, address);
    checkShared(kind, file.exists ? file.size : 0, file.type);
    if (Platform.OS === 'ios') {
      await Share.share({ url: file.uri, title });
      return;
    }
    // Android's own sheet takes texts alone.
    const chosen = await Directory.pickDirectoryAsync().catch(() => null);
    chosen?.createFile(file.name, file.type || null).write(await file.bytes());
  } finally {
    if (folder.exists) folder.delete();
  }
}
