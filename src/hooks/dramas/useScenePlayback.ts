import { useEffect, useMemo, useState } from 'react';

import { useSteady } from '@/hooks/ui/useSteady';
import { useCanPlay } from '@/hooks/voices/useAudible';
import { keepAwake } from '@/platform/keepAwake';
import type { VoiceDramaScene } from '@/rules/dramas/drama';
import { buildPlaylist, silenceBefore } from '@/rules/dramas/scenes';

import type { AudioQueuePlayer } from './useAudioQueuePlayer';

/**
 * A scene that begins to be heard by itself. Where it can't be heard, its lines are read: each as soon as the user asks
 * for it. The player may have heard another scene before.
 */
export function useScenePlayback({ lines: all }: VoiceDramaScene, player: AudioQueuePlayer) {
  const lines = useMemo(() => {
    const voiced = buildPlaylist(all);
    return voiced.length ? voiced : all;
  }, [all]);
  const canHear = useCanPlay(lines[0]?.audioUrl);
  const isQuiet = canHear === false;
  const [read, setRead] = useState(0);

  const { start } = useSteady({
    // Voices may be found only when somebody has begun to read.
    start: () =>
      player.playQueue(
        lines.map((line, place) => ({
          id: line.lineId,
          url: line.audioUrl!,
          pause: silenceBefore(line, lines[place - 1]),
        })),
        read,
      ),
  });
  useEffect(() => {
    if (canHear) start();
  }, [canHear, start]);

  const isBegun = player.items[0]?.id === lines[0]?.lineId;
  const isPlaying = isBegun && player.isPlaying;
  useEffect(() => (isPlaying ? keepAwake() : undefined), [isPlaying]);

  const index = isQuiet ? read : isBegun ? player.currentIndex : -1;
  return {
    lines,
    /** Where it is in them; -1 before the first. */
    index,
    line: lines[index],
    isQuiet,
    isPlaying,
    hasEnded: isQuiet ? read === lines.length - 1 : isBegun && player.hasEnded,
    goTo: isQuiet ? (place: number) => lines[place] && setRead(place) : player.jumpTo,
  };
}
