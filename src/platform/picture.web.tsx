import type { PictureProps } from './picture';

/** What the browser still has needn't fade in again: it is there from the first frame. */
const hideUntilLoaded = (image: HTMLImageElement | null) => {
  if (image?.complete) image.decoding = 'sync';
  else if (image) image.style.opacity = '0';
};

/** The browser's own: it is drawn once, and fetched when it comes into view unless it fills its place. */
export function Picture({ address, aspectRatio, fades = false, isWhole = false, onError }: PictureProps) {
  return (
    <img
      ref={fades ? hideUntilLoaded : undefined}
      alt=""
      decoding="async"
      loading={aspectRatio ? 'lazy' : 'eager'}
      draggable={false}
      src={address ?? undefined}
      onLoad={(event) => event.currentTarget.style.removeProperty('opacity')}
      onError={onError}
      style={{
        display: 'block',
        width: '100%',
        height: aspectRatio ? undefined : '100%',
        aspectRatio,
        objectFit: isWhole ? 'contain' : 'cover',
        transition: fades ? 'opacity 200ms' : undefined,
      }}
    />
  );
}
