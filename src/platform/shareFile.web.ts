import type * as Phone from './shareFile';
import { checkShared } from './sharedFile';

const ENDINGS: Record<string, string> = {
  'image/jpeg': 'jpg',
  'image/png': 'png',
  'image/webp': 'webp',
  'video/mp4': 'mp4',
  'video/webm': 'webm',
};

function download(file: File): void {
  const address = URL.createObjectURL(file);
  Object.assign(document.createElement('a'), { href: address, download: file.name }).click();
  // The browser still has to begin with it.
  setTimeout(() => URL.revokeObjectURL(address), 60_000);
}

/** A browser opens its sheet only shortly after a tap. Where it has none or that was too long ago, the file is downloaded. */
export const shareFile: typeof Phone.shareFile = async ({ address, kind, title }) => {
  const answer = await fetch(address);
  if (!answer.ok) throw new Error('Invalid media file');
  const content = await answer.blob();
  checkShared(kind, content.size, content.type);
  const ending = ENDINGS[content.type] ?? (kind === 'video' ? 'mp4' : 'png');
  const file = new File([content], `kovani-${Date.now()}.${ending}`, { type: content.type });
  try {
    if (navigator.canShare?.({ files: [file] })) await navigator.share({ files: [file], title });
    else download(file);
  } catch (error) {
    // Whoever closes the sheet has changed their mind.
    if ((error as Error).name !== 'AbortError') download(file);
  }
  return false;
};
