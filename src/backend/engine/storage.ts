import type * as Sdk from 'firebase/storage';

import { shippedPictureAddress } from '@/platform/shippedPicture';

import { mayUseFile } from '../access/files';
import { getApp, serviceError, type EmbeddedApp } from './app';
import { deleteFile, fileAddress, findFile, readFile, saveFile, toBytes, type FileInfo } from './files';
import type { FileRequest } from './types';

async function check(
  ref: Sdk.StorageReference,
  request: Pick<FileRequest, 'operation' | 'size' | 'contentType'>,
): Promise<void> {
  const app = ref.storage.app as EmbeddedApp;
  await app.restoring?.();
  if (mayUseFile({ ...request, caller: app.caller, path: ref.fullPath })) return;
  throw serviceError('storage/unauthorized', `The user may not ${request.operation} '${ref.fullPath}'`);
}

async function find(ref: Sdk.StorageReference, operation: 'read' | 'delete'): Promise<FileInfo> {
  const file = await findFile(ref.fullPath);
  await check(ref, { operation, size: file?.size ?? 0, contentType: file?.contentType ?? '' });
  if (file) return file;
  throw serviceError('storage/object-not-found', `There is no file '${ref.fullPath}'`);
}

function describe(ref: Sdk.StorageReference, file: FileInfo): Sdk.FullMetadata {
  const { name, size, contentType, cacheControl, customMetadata } = file;
  const time = new Date(file.createdAt).toISOString();
  return {
    ref,
    bucket: ref.bucket,
    fullPath: ref.fullPath,
    name: ref.name,
    size,
    contentType,
    cacheControl,
    customMetadata,
    timeCreated: time,
    updated: time,
    generation: String(file.createdAt),
    metageneration: '1',
    downloadTokens: [name],
  };
}

export const getStorage: typeof Sdk.getStorage = (app = getApp()) => ({
  app,
  maxOperationRetryTime: 0,
  maxUploadRetryTime: 0,
});

export const ref = (parent: Sdk.FirebaseStorage | Sdk.StorageReference, path = ''): Sdk.StorageReference => {
  const [storage, base] = 'fullPath' in parent ? [parent.storage, parent.fullPath] : [parent, ''];
  const parts = `${base}/${path}`.split('/').filter(Boolean);
  const fullPath = parts.join('/');
  const bucket = 'kovani';
  const reference = {
    storage,
    bucket,
    fullPath,
    name: parts.at(-1) ?? '',
    toString: () => `gs://${bucket}/${fullPath}`,
  };
  return reference as Sdk.StorageReference;
};

export const uploadBytes: typeof Sdk.uploadBytes = async (to, data, metadata = {}) => {
  const bytes = await toBytes(data);
  const { cacheControl, customMetadata } = metadata;
  const contentType = metadata.contentType ?? ((data as Blob).type || 'application/octet-stream');
  await check(to, { operation: 'write', size: bytes.length, contentType });
  const file = await saveFile(to.fullPath, bytes, { contentType, cacheControl, customMetadata });
  return { ref: to, metadata: describe(to, file) };
};

export const uploadString: typeof Sdk.uploadString = async (to, text, format = 'raw', metadata = {}) => {
  const [type, bytes] = decode(text, format);
  return uploadBytes(to, bytes, { ...metadata, contentType: metadata.contentType ?? type });
};

function decode(text: string, format: string): [contentType: string | undefined, bytes: Uint8Array] {
  if (format === 'raw') return [undefined, new TextEncoder().encode(text)];
  const [type, body] =
    format === 'data_url' ? (/^data:([^,]*);base64,(.*)$/s.exec(text)?.slice(1) ?? []) : [undefined, text];
  try {
    const binary = atob(body!.replace(/-/g, '+').replace(/_/g, '/'));
    return [type, Uint8Array.from(binary, (character) => character.charCodeAt(0))];
  } catch {
    throw serviceError('storage/invalid-format', `The text is not of the form '${format}'`);
  }
}

export const uploadBytesResumable: typeof Sdk.uploadBytesResumable = (to, data, metadata) => {
  const totalBytes = 'size' in data ? data.size : data.byteLength;
  const snapshot = {
    ref: to,
    totalBytes,
    bytesTransferred: 0,
    state: 'running',
    metadata,
  } as Sdk.UploadTaskSnapshot;
  const upload = uploadBytes(to, data, metadata).then(
    (result) => Object.assign(snapshot, { ...result, bytesTransferred: totalBytes, state: 'success' }),
    (error) => {
      snapshot.state = 'error';
      throw error;
    },
  );
  // Whoever watches the task by `on` alone hears of a failure there.
  upload.catch(() => {});

  const on: Sdk.UploadTask['on'] = (_event, observer, error, complete) => {
    const watcher =
      typeof observer === 'function'
        ? { next: observer, error, complete }
        : (observer ?? { error, complete });
    let watching = true;
    const tell = (work: () => void) => () => watching && work();
    void Promise.resolve().then(tell(() => watcher.next?.({ ...snapshot })));
    upload.then(
      tell(() => {
        watcher.next?.({ ...snapshot });
        watcher.complete?.();
      }),
      (failure) => watching && watcher.error?.(failure),
    );
    return () => {
      watching = false;
    };
  };
  const task = {
    snapshot,
    on,
    then: upload.then.bind(upload),
    catch: upload.catch.bind(upload),
    cancel: () => false,
    pause: () => false,
    resume: () => false,
  };
  snapshot.task = task;
  return task;
};

/** Some pictures are there from the start: the app ships with them. */
async function findShipped(path: string): Promise<string | undefined> {
  if (!path.startsWith('content/')) return undefined;
  const picture = (await import('@/assets/samples')).samples[path];
  return picture === undefined ? undefined : shippedPictureAddress(picture);
}

export const getDownloadURL: typeof Sdk.getDownloadURL = async (from) =>
  (await findShipped(from.fullPath)) ?? fileAddress((await find(from, 'read')).name);

export const getMetadata: typeof Sdk.getMetadata = async (from) => describe(from, await find(from, 'read'));

export const getBytes: typeof Sdk.getBytes = async (from) => {
  const { name } = await find(from, 'read');
  return (await readFile(name)).slice().buffer as ArrayBuffer;
};

export const deleteObject: typeof Sdk.deleteObject = async (target) => {
  await find(target, 'delete');
  await deleteFile(target.fullPath);
};
