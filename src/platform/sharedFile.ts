export interface SharedFile {
  /** Of a picture or a film. */
  address: string;
  kind: 'image' | 'video';
  /** Of the sheet. */
  title: string;
}

/** Bytes. */
const LARGEST = 104_857_600;

/** What the address gives has to be what it is said to be; some servers don't say. */
export function checkShared(kind: SharedFile['kind'], size: number, type: string): void {
  if (!size || size > LARGEST) throw new Error('Invalid media file');
  if (type && type !== 'application/octet-stream' && !type.startsWith(`${kind}/`)) {
    throw new Error('Unexpected media type');
  }
}
