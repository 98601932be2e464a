import type { PictureProps } from './picture';

/** The browser's own: it is drawn once, and fetched when it comes into view. */
export function Picture({ address, aspectRatio }: PictureProps) {
  return (
    <img
      alt=""
      decoding="async"
      loading="lazy"
      draggable={false}
      src={address ?? undefined}
      style={{ display: 'block', width: '100%', aspectRatio, objectFit: 'cover' }}
    />
  );
}
