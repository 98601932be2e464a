import { useEffect, useMemo, useState } from 'react';

import { useSteady } from '@/hooks/ui/useSteady';
import { useCanPlay } from '@/hooks/voices/useAudible';
import { keepAwake } from '@/platform/keepAwake';
import type { VoiceDramaScene } from '@/rules/dramas/drama';
import { buildPlaylist } from '@/rules/dramas/scenes';

import { useAudioQueuePlayer } from './useAudioQueuePlayer';

/**
 * A scene that begins to be heard by itself. Where it can't be heard, its lines are read: each as soon as the user asks
 * for it.
 */
export function useScenePlayback({ lines: all }: VoiceDramaScene) {
  const lines = useMemo(() => {
    const voiced = buildPlaylist(all);
    return voiced.length ? voiced : all;
  }, [all]);
  const canHear = useCanPlay(lines[0]?.audioUrl);
  const isQuiet = canHear === false;
  const player = useAudioQueuePlayer();
  const [read, setRead] = useState(0);

  const { start } = useSteady({
    // Voices may be found only when somebody has begun to read.
    start: () =>
      player.playQueue(
        lines.map(({ lineId, audioUrl }) => ({ id: lineId, url: audioUrl! })),
        read,
      ),
  });
  useEffect(() => {
    if (canHear) start();
  }, [canHear, start]);

  const { isPlaying } = player;
  useEffect(() => (isPlaying ? keepAwake() : undefined), [isPlaying]);

  const index = isQuiet ? read : player.currentIndex;
  return {
    lines,
    /** Where it is in them; -1 before the first. */
    index,
    line: lines[index],
    isQuiet,
    hasEnded: isQuiet ? read === lines.length - 1 : player.hasEnded,
    goTo: isQuiet ? (place: number) => lines[place] && setRead(place) : player.jumpTo,
    player,
  };
}
