import { useEffect, useRef } from 'react';

import type { PictureProps } from './picture';

/** What the browser still has needn't fade in again: it is there from the first frame. */
const hideUntilLoaded = (image: HTMLImageElement | null) => {
  if (image?.complete) image.decoding = 'sync';
  else if (image) image.style.opacity = '0';
};

/** The browser's own: it is drawn once, and fetched when it comes into view unless it fills its place. */
export function Picture({
  address,
  aspectRatio,
  fades = false,
  isWhole = false,
  isBlurred = false,
  runsOut = false,
  onError,
}: PictureProps) {
  if (isBlurred) return <Colours address={address} />;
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
        maskImage: runsOut ? 'linear-gradient(#000 62%, transparent)' : undefined,
        transition: fades ? 'opacity 200ms' : undefined,
      }}
    />
  );
}

const DOTS = { width: 12, height: 16 };

/** So few dots, drawn that large, are a blur for nothing. The browser's own is made anew for each frame of a scroll. */
function Colours({ address }: Pick<PictureProps, 'address'>) {
  const canvas = useRef<HTMLCanvasElement>(null);
  useEffect(() => {
    const image = new Image();
    image.onload = () => {
      const context = canvas.current?.getContext('2d');
      if (!context) return;
      context.imageSmoothingQuality = 'high';
      context.drawImage(image, 0, 0, DOTS.width, DOTS.height);
    };
    if (address) image.src = address;
    return () => {
      image.onload = null;
    };
  }, [address]);
  return (
    <canvas
      ref={canvas}
      {...DOTS}
      style={{ display: 'block', width: '100%', height: '100%', objectFit: 'cover' }}
    />
  );
}
