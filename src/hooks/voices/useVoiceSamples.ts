import { useEffect, useEffectEvent } from 'react';

import { useAudioPlayer } from '@/hooks/ui/useAudioPlayer';
import { useTranslation } from '@/i18n';
import type { Speaker } from '@/rules/characters/speaker';
import { resolvePreviewAudioUrl } from '@/rules/voices/previewAudio';

export interface VoiceSamples {
  addressOf: (speaker: Speaker) => string | undefined;
  playing: string | null;
  loading: string | null;
  toggle: (address: string) => void;
}

/** The samples of voices that are offered together, of which one is heard at a time. That of the chosen one is fetched ahead. */
export function useVoiceSamples(chosen: Speaker | undefined): VoiceSamples {
  const { language } = useTranslation().i18n;
  const { playAudio, loadSource, currentAudioUrl, isPlaying, isLoading } = useAudioPlayer('voiceSamples');
  const addressOf = (speaker: Speaker) => resolvePreviewAudioUrl(speaker, language);

  const ahead = chosen && addressOf(chosen);
  const prepare = useEffectEvent((address: string) => {
    // Whoever chooses what they are listening to hears it to its end.
    if (!isPlaying && !isLoading) loadSource(address);
  });
  useEffect(() => {
    if (ahead) prepare(ahead);
  }, [ahead]);

  return {
    addressOf,
    playing: isPlaying ? currentAudioUrl : null,
    loading: isLoading ? currentAudioUrl : null,
    toggle: (address) => void playAudio(address),
  };
}
