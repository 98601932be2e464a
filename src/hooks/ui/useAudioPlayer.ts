import { useEffect, useLayoutEffect, useMemo, useState, useSyncExternalStore } from 'react';

import { useLocalActionFlow } from '@/hooks/shared/useLocalActionFlow';
import { useTranslation } from '@/i18n';
import { createSoundPlayer } from '@/platform/audio';
import { useAppSelector } from '@/state/store';

import { useAudioFocus } from './audioFocus';
import { createClipPlayer } from './clipPlayer';
import { useGatedAudioStatus } from './useGatedAudioStatus';

/** The calling component's own player; while it plays, every other player of the app is paused. */
export function useAudioPlayer(scope = 'audio') {
  const { t } = useTranslation();
  const userId = useAppSelector((state) => state.auth.user?.uid);
  const { register, unregister, requestFocus } = useAudioFocus(scope);
  const [player] = useState(createSoundPlayer);
  const measureReplay = useLocalActionFlow('media_reuse', 'unknown', userId);
  const [clips] = useState(() => createClipPlayer(player, requestFocus, measureReplay));
  const status = useGatedAudioStatus(player);
  const view = useSyncExternalStore(clips.subscribe, clips.view);

  // What one user was listening to is silenced, and forgotten before it can be seen, when another signs in.
  useLayoutEffect(() => {
    clips.open();
    return clips.close;
  }, [clips, userId]);

  useEffect(() => {
    register({ pause: clips.pause, stop: clips.stop });
    return unregister;
  }, [clips, register, unregister]);

  const { url } = view;
  const error = view.error && t(view.error);
  const isPlaying = !!url && status.isPlaying;
  const isLoading = !error && (view.pending || (!!url && !status.isLoaded));
  const hasEnded = view.ended || (!!url && status.isLoaded && status.didJustFinish && !status.isPlaying);

  return useMemo(
    () => ({
      playAudio: clips.play,
      pauseAudio: clips.pause,
      stopAudio: clips.stop,
      loadSource: clips.load,
      currentAudioUrl: url,
      isPlaying,
      isLoading,
      error,
      hasEnded,
    }),
    [clips, url, isPlaying, isLoading, error, hasEnded],
  );
}
