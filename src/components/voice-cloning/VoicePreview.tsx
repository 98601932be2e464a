import { MusicNotes, Pause, Play } from 'phosphor-react-native';
import { useEffect, useEffectEvent } from 'react';

import { IconTextButton } from '@/components/shared/IconTextButton';
import { useAudioPlayer } from '@/hooks/ui/useAudioPlayer';
import { useVoicePreview } from '@/hooks/voice-cloning/useVoicePreview';
import { useTranslation } from '@/i18n';
import { showError } from '@/platform/toast';
import type { UserVoiceClone } from '@/rules/voices/voiceClone';
import { IconSizes, useTheme } from '@/theme';

type Player = ReturnType<typeof useAudioPlayer>;

/** The one player of a screen with voices. It says when it fails. */
export function useVoicePlayer(): Player {
  const { t } = useTranslation();
  const player = useAudioPlayer('voice-clone');
  const { error } = player;
  const tell = useEffectEvent(() => showError(t('voiceCloning.status.playError')));
  useEffect(() => {
    if (error) tell();
  }, [error]);
  return player;
}

/** Lets a finished voice be heard. */
export function VoicePreview({ voice, player }: { voice: UserVoiceClone; player: Player }) {
  const { t } = useTranslation();
  const color = useTheme().colors.ui.text.primary;
  const { make, isMaking, isMissing } = useVoicePreview(voice);
  const isHeld = player.currentAudioUrl === voice.previewAudioUrl;
  const isPlaying = isHeld && player.isPlaying;

  if (voice.status !== 'OK') return null;
  const label = (text: string) => ({ title: text, accessibilityLabel: `${voice.name}: ${text}` });
  if (isMissing || isMaking) {
    return (
      <IconTextButton
        fullWidth
        variant="secondary"
        {...label(
          t(isMaking ? 'voiceCloning.status.generatingPreview' : 'voiceCloning.status.generatePreview'),
        )}
        leftIcon={<MusicNotes size={IconSizes.md} color={color} />}
        loading={isMaking}
        onPress={make}
      />
    );
  }
  const Icon = isPlaying ? Pause : Play;
  return (
    <IconTextButton
      fullWidth
      variant="secondary"
      title={t(isPlaying ? 'voiceCloning.status.playing' : 'voiceCloning.status.playPreview')}
      accessibilityLabel={`${voice.name}: ${t(isPlaying ? 'common.mediaPreview.pause' : 'voiceCloning.status.playPreview')}`}
      leftIcon={<Icon size={IconSizes.md} weight="fill" color={color} />}
      loading={isHeld && player.isLoading}
      // It is short, and begins anew each time.
      onPress={() => (isPlaying ? player.stopAudio() : player.playAudio(voice.previewAudioUrl!))}
    />
  );
}
