import type { FileRequest } from '../engine/types';

const MEGABYTE = 1_048_576;

/** Folders of one user each. */
const OWN_FOLDER = /^(?:chatImages|users)\/([^/]+)\/./;

/** Whether the app may do this itself; the functions of the back end may do everything. */
export function mayUseFile({ caller, operation, path, size, contentType }: FileRequest): boolean {
  if (!caller) return false;
  if (path.startsWith('content/')) return operation === 'read';
  if (OWN_FOLDER.exec(path)?.[1] !== caller.uid) return false;
  return operation !== 'write' || (contentType.startsWith('image/') && size <= 10 * MEGABYTE);
}
