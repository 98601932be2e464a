import { useEffect, useState, useSyncExternalStore } from 'react';

import { usePlayback, useQuietPlayer } from '@/hooks/ui/useAudioPlayer';

import { createAudioQueue } from './audioQueue';

/** A list of sounds, heard one after the other. It falls silent when another player of the app begins. */
export function useAudioQueuePlayer(scope = 'voice-drama') {
  const player = useQuietPlayer(scope);
  const [queue] = useState(() => createAudioQueue(player));
  useEffect(() => queue.follow(), [queue]);
  const { isPlaying, isLoading } = usePlayback(player);
  const { items, currentIndex, isWaiting, hasEnded } = useSyncExternalStore(queue.subscribe, queue.view);
  // Between two of them it goes on playing.
  return { ...queue, items, currentIndex, hasEnded, isPlaying: isPlaying || isLoading || isWaiting };
}

export type AudioQueuePlayer = ReturnType<typeof useAudioQueuePlayer>;
