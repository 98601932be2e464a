/** What pictures are by their first bytes, whatever their sender says: an error page is none. */
const KINDS: [type: string, isIt: (bytes: Uint8Array) => boolean][] = [
  ['image/png', (bytes) => startsWith(bytes, 0, '\x89PNG')],
  ['image/jpeg', (bytes) => bytes[0] === 0xff && bytes[1] === 0xd8 && bytes[2] === 0xff],
  ['image/webp', (bytes) => startsWith(bytes, 0, 'RIFF') && startsWith(bytes, 8, 'WEBP')],
  ['image/gif', (bytes) => startsWith(bytes, 0, 'GIF8')],
];

function startsWith(bytes: Uint8Array, from: number, text: string): boolean {
  return [...text].every((sign, index) => bytes[from + index] === sign.charCodeAt(0));
}

export const kindOfPicture = (bytes: Uint8Array): string | undefined =>
  KINDS.find(([, isIt]) => isIt(bytes))?.[0];

/** How wide a PNG is, in pixels; undefined for anything else. */
export function widthOfPng(bytes: Uint8Array): number | undefined {
  if (kindOfPicture(bytes) !== 'image/png' || bytes.length < 24) return undefined;
  return new DataView(bytes.buffer, bytes.byteOffset).getUint32(16);
}
