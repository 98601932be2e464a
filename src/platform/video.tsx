import { useVideoPlayer, VideoView } from 'expo-video';

export interface VideoProps {
  address: string;
  /** Width by height; it is as wide as what it stands in. */
  aspectRatio: number;
  label: string;
}

/** A video with the system's own controls. */
export function Video({ address, aspectRatio, label }: VideoProps) {
  const player = useVideoPlayer(address);
  return (
    <VideoView
      accessibilityLabel={label}
      player={player}
      nativeControls
      contentFit="cover"
      style={{ width: '100%', aspectRatio }}
    />
  );
}
