import type { VideoProps } from './video';

export function Video({ address, aspectRatio, label }: VideoProps) {
  return (
    <video
      aria-label={label}
      controls
      playsInline
      preload="metadata"
      src={address}
      style={{ display: 'block', width: '100%', aspectRatio, objectFit: 'cover' }}
    />
  );
}
