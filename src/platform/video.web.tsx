import { useEffect, useRef } from 'react';

import type { VideoProps } from './video';

export type { VideoStatus } from './video';

export function Video({ address, isPlaying, isMuted, label, onStatus }: VideoProps) {
  const video = useRef<HTMLVideoElement>(null);
  useEffect(() => {
    const element = video.current!;
    element.muted = isMuted;
    // A browser may not let it sound before a tap.
    if (isPlaying) element.play().catch(() => {});
    else element.pause();
  }, [isPlaying, isMuted, address]);
  return (
    <video
      ref={video}
      aria-label={label}
      loop
      muted={isMuted}
      playsInline
      preload="auto"
      src={address}
      onLoadStart={() => onStatus('loading')}
      onLoadedData={() => onStatus('ready')}
      onError={() => onStatus('error')}
      style={{ display: 'block', width: '100%', height: '100%', objectFit: 'contain' }}
    />
  );
}
