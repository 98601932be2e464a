import { useEffect, useState } from 'react';

import type { SoundPlayer, SoundStatus } from '@/platform/audio';

const flags = ({ playing, loaded, finished }: SoundStatus) => ({
  isPlaying: playing,
  isLoaded: loaded,
  didJustFinish: finished,
});

/** A player reports many times a second; this changes only when one of its flags does. */
export function useGatedAudioStatus(player: SoundPlayer) {
  const [status, setStatus] = useState(() => flags(player.status));
  useEffect(() => {
    const update = (next: SoundStatus) =>
      setStatus((last) =>
        last.isPlaying === next.playing &&
        last.isLoaded === next.loaded &&
        last.didJustFinish === next.finished
          ? last
          : flags(next),
      );
    update(player.status);
    return player.subscribe(update);
  }, [player]);
  return status;
}
