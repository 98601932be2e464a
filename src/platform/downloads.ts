import { Directory, File, Paths } from 'expo-file-system';

/** The system may empty it when it needs the room. */
const folderOf = (name: string) => new Directory(Paths.cache, name);

/** The address of a file that was downloaded whole; null when there is none. */
export function findDownload(folder: string, name: string): string | null {
  const file = new File(folderOf(folder), name);
  return file.exists && file.size > 0 ? file.uri : null;
}

/** Fetches a file that can then be found. One that broke off never can. */
export async function download(url: string, folder: string, name: string): Promise<void> {
  folderOf(folder).create({ intermediates: true, idempotent: true });
  const part = new File(folderOf(folder), `${name}.part`);
  await File.downloadFileAsync(url, part, { idempotent: true });
  if (!part.exists || !part.size) throw new Error('DOWNLOAD_EMPTY');
  const file = new File(folderOf(folder), name);
  if (file.exists) file.delete();
  await part.move(file);
}
