import {
  fileAddress,
  forgetFile,
  forgetStrayFiles,
  keepFile,
  readFile,
  readFileAt,
} from '@/platform/fileStore';
import { randomId } from '@/platform/randomId';
import { inTurn } from '@/platform/recordStore';

import type { StoredFile } from '../functions/types';
import { Table } from './table';

/** What is known of a file besides its bytes. */
export interface FileInfo {
  /** Its name on the device: new with every upload and not to be guessed, since the address has it. */
  name: string;
  size: number;
  contentType: string;
  cacheControl?: string;
  customMetadata?: Record<string, string>;
  createdAt: number;
}

const files = new Table<FileInfo>('files');

export async function findFile(path: string): Promise<FileInfo | undefined> {
  await files.ready();
  return files.get(path);
}

/** A name for a file to come; players go by the ending. */
const newFileName = (path: string) => randomId() + (/\.\w+$/.exec(path)?.[0] ?? '');

export async function saveFile(
  path: string,
  bytes: Uint8Array,
  about: Pick<FileInfo, 'contentType' | 'cacheControl' | 'customMetadata'>,
  name = newFileName(path),
): Promise<FileInfo> {
  await files.ready();
  const info: FileInfo = { ...about, name, size: bytes.length, createdAt: Date.now() };
  await keepFile(name, bytes, info.contentType);
  let replaced: FileInfo | undefined;
  try {
    await inTurn(() => {
      replaced = files.get(path);
      return [files.put(path, info)];
    });
  } catch (error) {
    await forgetFile(name);
    throw error;
  }
  if (replaced) await forgetFile(replaced.name);
  return info;
}

/** Deletes all files for whose path, or name on the device, it holds. */
export async function deleteFiles(isUnwanted: (path: string, name: string) => boolean): Promise<void> {
  await files.ready();
  let names: string[] = [];
  await inTurn(() => {
    const unwanted = files.keys().filter((path) => isUnwanted(path, files.get(path)!.name));
    names = unwanted.map((path) => files.get(path)!.name);
    return unwanted.map((path) => files.put(path, null));
  });
  await Promise.all(names.map(forgetFile));
}

export const deleteFile = (path: string): Promise<void> => deleteFiles((one) => one === path);

/** Uploads that were cut off leave files of which nobody knows. */
export async function forgetStrays(age: number): Promise<void> {
  await files.ready();
  // A tab that has slept hears first what others have kept.
  await inTurn(() => []);
  await forgetStrayFiles(new Set(files.values().map(({ name }) => name)), age);
}

/** A stored file by its path, or by the address that the app has of it. */
export async function readStored(place: string): Promise<StoredFile | undefined> {
  const path = await findPath(place);
  const info = path && files.get(path);
  if (!info) return undefined;
  return { path, contentType: info.contentType, bytes: await readFile(info.name) };
}

async function findPath(place: string): Promise<string | undefined> {
  await files.ready();
  if (files.get(place)) return place;
  // Some browsers show a file only when its address is the file itself, in base64.
  const letters = place.startsWith('data:') ? place.length - place.indexOf(',') - 1 : undefined;
  for (const path of files.keys()) {
    const { name, size } = files.get(path)!;
    if (place.endsWith(`/${name}`)) return path;
    const isAsLong = letters === Math.ceil(size / 3) * 4;
    if (isAsLong && (await fileAddress(name)) === place) return path;
  }
  return undefined;
}

/** What an upload may be given as. Phones tell where a file lies, or have it give its bytes itself. */
export async function toBytes(data: Blob | Uint8Array | ArrayBuffer | { uri: string }): Promise<Uint8Array> {
  if (data instanceof Uint8Array) return data;
  if ('bytes' in data) return (data as Blob).bytes();
  if ('uri' in data) return readFileAt(data.uri);
  return new Uint8Array(await new Response(data).arrayBuffer());
}

interface Upload {
  path: string;
  contentType: string;
  name: string;
  expiresAt: number;
}

const uploads = new Map<string, Upload>();

/** Lets whoever has the key upload one file, within a quarter of an hour. */
export async function openUpload(
  path: string,
  contentType: string,
): Promise<{ key: string; address: string }> {
  const key = randomId(32);
  const name = newFileName(path);
  uploads.set(key, { path, contentType, name, expiresAt: Date.now() + 900_000 });
  return { key, address: await fileAddress(name) };
}

/** Gives the address at which the file is read; undefined when the upload wasn't one that had been let. */
export async function receiveUpload(
  key: string,
  contentType: string | null,
  bytes: Uint8Array,
): Promise<string | undefined> {
  const upload = uploads.get(key);
  if (!upload || upload.contentType !== contentType || upload.expiresAt < Date.now()) return undefined;
  uploads.delete(key);
  await saveFile(upload.path, bytes, { contentType }, upload.name);
  return fileAddress(upload.name);
}

export { fileAddress, readFile };
