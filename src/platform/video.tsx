import { useEvent } from 'expo';
import { useVideoPlayer, VideoView, type VideoPlayer } from 'expo-video';
import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

import { holdSound } from './soundSession';

export type VideoStatus = 'loading' | 'ready' | 'error';

export interface VideoProps {
  address: string;
  isPlaying: boolean;
  isMuted: boolean;
  label: string;
  onStatus: (status: VideoStatus) => void;
}

const STATUS: Record<string, VideoStatus> = { readyToPlay: 'ready', error: 'error' };

function mute(player: VideoPlayer, isMuted: boolean): void {
  player.muted = isMuted;
}

/** A film that plays over and over. All of it is seen, without controls. */
export function Video({ address, isPlaying, isMuted, label, onStatus }: VideoProps) {
  const player = useVideoPlayer(address, (made) => {
    made.loop = true;
    made.muted = isMuted;
    // An iPhone would silence other apps for a muted film too.
    made.audioMixingMode = 'auto';
  });
  const { status } = useEvent(player, 'statusChange', { status: player.status });
  const tell = useEffectEvent(onStatus);
  useEffect(() => tell(STATUS[status] ?? 'loading'), [status]);
  useEffect(() => mute(player, isMuted), [player, isMuted]);
  useEffect(() => {
    if (!isPlaying) {
      player.pause();
      return;
    }
    player.play();
    // The system pauses it when the app leaves, and doesn't play on.
    const returns = AppState.addEventListener('change', (state) => {
      if (state === 'active') player.play();
    });
    return () => returns.remove();
  }, [player, isPlaying]);
  const isHeard = isPlaying && !isMuted;
  useEffect(() => (isHeard ? holdSound() : undefined), [isHeard]);
  return (
    <VideoView
      accessibilityLabel={label}
      player={player}
      nativeControls={false}
      contentFit="contain"
      style={{ width: '100%', height: '100%' }}
    />
  );
}
