import { fileAddress, forgetFile, keepFile, readFile } from '@/platform/fileStore';
import { randomId } from '@/platform/randomId';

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

export async function listFiles(): Promise<string[]> {
  await files.ready();
  return files.keys();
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
  const replaced = files.get(path);
  await files.set(path, info);
  if (replaced) await forgetFile(replaced.name);
  return info;
}

export async function deleteFile(path: string): Promise<void> {
  const info = await findFile(path);
  if (!info) return;
  await files.set(path, null);
  await forgetFile(info.name);
}

/** What an upload may be given as; the files of a phone give their bytes themselves. */
export async function toBytes(data: Blob | Uint8Array | ArrayBuffer): Promise<Uint8Array> {
  if (data instanceof Uint8Array) return data;
  if ('bytes' in data) return data.bytes();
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

/** Whether the upload was one that had been let. */
export async function receiveUpload(
  key: string,
  contentType: string | null,
  bytes: Uint8Array,
): Promise<boolean> {
  const upload = uploads.get(key);
  if (!upload || upload.contentType !== contentType || upload.expiresAt < Date.now()) return false;
  uploads.delete(key);
  await saveFile(upload.path, bytes, { contentType }, upload.name);
  return true;
}

export { fileAddress, readFile };
