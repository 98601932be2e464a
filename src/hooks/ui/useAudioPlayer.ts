import { useEffect, useLayoutEffect, useMemo, useState, useSyncExternalStore } from 'react';

import { useLocalActionFlow } from '@/hooks/shared/useLocalActionFlow';
import { useTranslation } from '@/i18n';
import { createSoundPlayer } from '@/platform/audio';
import { useAppSelector } from '@/state/store';

import { useAudioFocus } from './audioFocus';
import { createClipPlayer } from './clipPlayer';
import { useGatedAudioStatus } from './useGatedAudioStatus';

/**
 * The calling component's own player; while it plays, every other player of the app is paused. It stays the same
 * whatever it does: `usePlayback` tells that to those who show it.
 */
export function useQuietPlayer(scope = 'audio') {
  const userId = useAppSelector((state) => state.auth.user?.uid);
  const { register, unregister, requestFocus } = useAudioFocus(scope);
  const [source] = useState(createSoundPlayer);
  const measureReplay = useLocalActionFlow('media_reuse', 'unknown', userId);
  const [clips] = useState(() => createClipPlayer(source, requestFocus, measureReplay));

  // What one user was listening to is silenced, and forgotten before it can be seen, when another signs in.
  useLayoutEffect(() => {
    clips.open();
    return clips.close;
  }, [clips, userId]);

  useEffect(() => {
    register({ pause: clips.pause, stop: clips.stop });
    return unregister;
  }, [clips, register, unregister]);

  return useMemo(
    () => ({
      playAudio: clips.play,
      pauseAudio: clips.pause,
      stopAudio: clips.stop,
      loadSource: clips.load,
      clips,
      source,
    }),
    [clips, source],
  );
}

export type QuietPlayer = ReturnType<typeof useQuietPlayer>;

/** What a player does now. */
export function usePlayback({ clips, source }: QuietPlayer) {
  const { t } = useTranslation();
  const status = useGatedAudioStatus(source);
  const view = useSyncExternalStore(clips.subscribe, clips.view);
  const { url } = view;
  const error = view.error && t(view.error);
  const isPlaying = !!url && status.isPlaying;
  const isLoading = !error && (view.pending || (!!url && !status.isLoaded));
  const hasEnded = view.ended || (!!url && status.isLoaded && status.didJustFinish && !status.isPlaying);
  return useMemo(
    () => ({ currentAudioUrl: url, isPlaying, isLoading, error, hasEnded }),
    [url, isPlaying, isLoading, error, hasEnded],
  );
}

/** Both in one, for a component that shows what its player does. */
export function useAudioPlayer(scope?: string) {
  const player = useQuietPlayer(scope);
  const playback = usePlayback(player);
  const { playAudio, pauseAudio, stopAudio, loadSource } = player;
  return useMemo(
    () => ({ playAudio, pauseAudio, stopAudio, loadSource, ...playback }),
    [playAudio, pauseAudio, stopAudio, loadSource, playback],
  );
}
