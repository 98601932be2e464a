import { Directory, File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import { Platform } from 'react-native';

import { isKeptAddress } from './fileStore';
import { randomId } from './randomId';
import { checkShared, type SharedFile } from './sharedFile';
import { isShippedAddress, shippedPictureFile } from './shippedPicture';

async function fetchInto(folder: Directory, address: string): Promise<File> {
  const isShipped = isShippedAddress(address);
  if (!isShipped && !isKeptAddress(address)) return File.downloadFileAsync(address, folder);
  const file = isShipped ? await shippedPictureFile(address) : new File(address);
  // A resource has no ending, by which others know what it is.
  const copy = new File(folder, isShipped ? 'kovani.webp' : file.name);
  await file.copy(copy);
  return copy;
}

/** Whoever was chosen may still be reading the file when the system's sheet has closed. */
const READ_MS = 60_000;

/** An Android phone's sheet offers nobody who would keep the file. */
async function addToPictures(file: File): Promise<void> {
  const { Asset, requestPermissionsAsync } =
    require('expo-media-library') as typeof import('expo-media-library');
  // From Android 11 on, an app may add its own without asking.
  if (Number(Platform.Version) < 30) await requestPermissionsAsync(true);
  await Asset.create(file.uri);
}

/**
 * Hands a file to the system, from which the user keeps it or sends it on. True when it has been put among the user's
 * pictures instead, without a word.
 */
export async function shareFile({ address, kind, title }: SharedFile): Promise<boolean> {
  const isKept = Platform.OS === 'android';
  const folder = new Directory(Paths.cache, `kovani-export-${Date.now()}-${randomId(4)}`);
  folder.create({ intermediates: true });
  try {
    const file = await fetchInto(folder, address);
    checkShared(kind, file.exists ? file.size : 0, file.type);
    if (isKept) await addToPictures(file);
    else await shareAsync(file.uri, { dialogTitle: title, mimeType: file.type || undefined });
  } catch (error) {
    folder.delete();
    throw error;
  }
  setTimeout(() => folder.delete(), READ_MS);
  return isKept;
}
