import { Pause, Play } from 'phosphor-react-native';
import { use } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { PressableScale } from '@/components/shared/PressableScale';
import { useCanPlay } from '@/hooks/voices/useAudible';
import { useTranslation } from '@/i18n';
import type { ChatMessage } from '@/rules/chat/messages';
import { BORDER_RADIUS, PRESS_SCALE, SPACING, useTheme } from '@/theme';

import { AudioBars } from './AudioBars';
import { ReplyAudioContext } from './messageContext';

export const CHIP_HEIGHT = 32;

/** Plays the spoken reply; before there is one, it says that one is being made. What can't be heard here has none. */
export function AudioChip({ message }: { message: ChatMessage }) {
  const { t } = useTranslation();
  const { palette } = useTheme().colors;
  const audio = use(ReplyAudioContext);
  const address = message.metadata?.audioStorageUrl;
  const canPlay = useCanPlay(address);
  if (!address) {
    return !audio.awaited.includes(message.id) ? null : (
      <View
        accessible
        accessibilityRole="progressbar"
        accessibilityLabel={t('chat.message.generatingAudio')}
        style={[styles.chip, styles.waiting, { backgroundColor: palette.primary.light }]}
      >
        <ActivityIndicator size="small" color={palette.primary.text} />
        <AudioBars active={false} color={palette.primary.text} />
      </View>
    );
  }
  if (!canPlay) return null;
  const isHeld = audio.address === address;
  const isActive = isHeld && audio.isPlaying;
  const isBusy = isHeld && audio.isLoading;
  const color = isActive ? palette.primary.contrast : palette.primary.text;
  const Icon = isActive ? Pause : Play;
  return (
    <PressableScale
      accessibilityLabel={t(isActive ? 'chat.message.stopAudio' : 'chat.message.playAudio')}
      accessibilityState={{ busy: isBusy, disabled: isBusy }}
      disabled={isBusy}
      haptic="selection"
      scaleTo={PRESS_SCALE.subtle}
      onPress={() => audio.toggle(address)}
      style={[
        styles.chip,
        isBusy && styles.waiting,
        { backgroundColor: isActive ? palette.primary.main : palette.primary.light },
      ]}
    >
      {isBusy ? (
        <ActivityIndicator size="small" color={color} />
      ) : (
        <Icon size={14} weight="fill" color={color} />
      )}
      <AudioBars active={isActive} color={color} />
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.xs,
    height: CHIP_HEIGHT,
    paddingHorizontal: SPACING.sm + SPACING.xxs,
    borderRadius: BORDER_RADIUS.pill,
  },
  waiting: { opacity: 0.7 },
});
