import { useEffect, useMemo, useState } from 'react';

import { useAudioFocus } from '@/hooks/ui/audioFocus';
import { useGatedAudioStatus } from '@/hooks/ui/useGatedAudioStatus';
import { useCanPlay } from '@/hooks/voices/useAudible';
import { useSpeakerInfo } from '@/hooks/voices/useSpeakerInfo';
import { useTranslation } from '@/i18n';
import { createSoundPlayer, preparePlayback, type SoundPlayer } from '@/platform/audio';
import { resolvePreviewAudioUrl } from '@/rules/voices/previewAudio';

/** How much has been played, from 0 to 1. Apart from the rest, since it changes many times a second. */
export interface AudioProgress {
  get: () => number;
  subscribe: (listener: () => void) => () => void;
}

export interface FeedAudioPreview {
  previewAudioUrl: string | null;
  isPlaying: boolean;
  toggle: () => void;
  progress: AudioProgress;
  /** Seconds; 0 until it is known. */
  duration: number;
}

interface Options {
  /** Whose sample is heard where there is no opening line. */
  speakerId?: string;
  isActive: boolean;
  openingDialogueAudioUrl?: string;
  /** Whose player it is. */
  scope?: string;
}

/** Every start begins at the beginning, and any later wish makes it void while it waits. */
function createPreview(player: SoundPlayer, requestFocus: () => void) {
  let wishes = 0;
  let startsWhenLoaded = false;

  async function start() {
    const wish = ++wishes;
    startsWhenLoaded = false;
    requestFocus();
    try {
      await preparePlayback().catch(() => {});
      if (wish === wishes) await player.seekTo(0);
      if (wish === wishes) await player.play();
    } catch {
      // It stays silent, and the button says so. A browser refuses every sound before the first touch.
    }
  }

  function pause() {
    wishes++;
    startsWhenLoaded = false;
    try {
      player.pause();
    } catch {
      // It is as good as silent.
    }
  }

  function open(url: string, startsByItself: boolean) {
    pause();
    try {
      player.setSource(url);
      // Not before: what was loaded until now still tells of its end.
      startsWhenLoaded = startsByItself;
    } catch {
      // The next tap tries again.
    }
  }

  return {
    open,
    pause,
    follow() {
      if (startsWhenLoaded && player.status.loaded) void start();
    },
    toggle(url: string) {
      const { playing, loaded } = player.status;
      if (playing) pause();
      else if (loaded) void start();
      else open(url, true);
    },
    close() {
      pause();
      player.setSource(null);
    },
  };
}

const progressOf = (player: SoundPlayer): AudioProgress => ({
  get() {
    const { position, duration } = player.status;
    return duration > 0 ? Math.min(1, Math.max(0, position / duration)) : 0;
  },
  subscribe: (listener) => player.subscribe(listener),
});

/** The voice of the character that one sees: one player for all of them. An opening line speaks by itself. */
export function useFeedAudioPreview({
  speakerId,
  isActive,
  openingDialogueAudioUrl,
  scope = 'feed',
}: Options): FeedAudioPreview {
  const { language } = useTranslation().i18n;
  const { register, unregister, requestFocus } = useAudioFocus(scope);
  const [player] = useState(createSoundPlayer);
  const [preview] = useState(() => createPreview(player, requestFocus));
  const [progress] = useState(() => progressOf(player));
  const { isPlaying, isLoaded, didJustFinish } = useGatedAudioStatus(player);
  const { speaker } = useSpeakerInfo(isActive && !openingDialogueAudioUrl ? speakerId : undefined);
  const address = openingDialogueAudioUrl || resolvePreviewAudioUrl(speaker, language) || null;
  // Nearly every device has a voice: the button is there until it is known that it would do nothing.
  const previewAudioUrl = useCanPlay(address) === false ? null : address;
  const speaksByItself = !!openingDialogueAudioUrl;

  useEffect(() => {
    register({ pause: preview.pause, stop: preview.pause });
    const unsubscribe = player.subscribe(preview.follow);
    return () => {
      unsubscribe();
      unregister();
      preview.close();
    };
  }, [player, preview, register, unregister]);

  // Two characters may share a voice.
  useEffect(() => {
    if (!isActive || !previewAudioUrl) return;
    preview.open(previewAudioUrl, speaksByItself);
    return preview.pause;
  }, [preview, isActive, previewAudioUrl, speaksByItself, speakerId]);

  // Some players would begin anew as soon as somebody moves them to the beginning.
  useEffect(() => {
    if (didJustFinish) player.pause();
  }, [player, didJustFinish]);

  const duration = isLoaded ? player.status.duration : 0;
  return useMemo(
    () => ({
      previewAudioUrl,
      isPlaying,
      duration,
      progress,
      toggle() {
        if (isActive && previewAudioUrl) preview.toggle(previewAudioUrl);
      },
    }),
    [preview, progress, previewAudioUrl, isActive, isPlaying, duration],
  );
}
