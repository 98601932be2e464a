import { Pause, Play } from 'phosphor-react-native';
import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { PressableScale } from '@/components/shared/PressableScale';
import type { FeedAudioPreview } from '@/hooks/home/useFeedAudioPreview';
import { useTranslation } from '@/i18n';
import { formatClock } from '@/rules/chat/expressionMode';
import { IconSizes, MIN_TOUCH_SIZE, SPACING, useTheme } from '@/theme';

import { DeckAudioWaveform } from './DeckAudioWaveform';

/** What a card shows until it has the deck's player. */
const SILENT: Omit<FeedAudioPreview, 'toggle'> = {
  previewAudioUrl: null,
  isPlaying: false,
  duration: 0,
  progress: { get: () => 0, subscribe: () => () => {} },
};

/** Plays the character's voice, and shows how far it is. */
export function DeckVoiceRow({ audio }: { audio?: FeedAudioPreview }) {
  const { t } = useTranslation();
  const { primary } = useTheme().colors.palette;
  const { isPlaying, progress, duration } = audio ?? SILENT;
  const Icon = isPlaying ? Pause : Play;
  return (
    <PressableScale
      accessibilityLabel={t(isPlaying ? 'common.mediaPreview.pause' : 'common.mediaPreview.play')}
      accessibilityState={{ disabled: !audio }}
      disabled={!audio}
      onPress={audio?.toggle}
      accessibilityRole="button"
      style={styles.row}
    >
      <View style={[styles.disc, { backgroundColor: primary.main }]}>
        <Icon size={IconSizes.sm} weight="fill" color={primary.contrast} />
      </View>
      <DeckAudioWaveform isPlaying={isPlaying} progress={progress} />
      <AppText preset="micro" color="secondary">
        {formatClock(Math.floor(duration))}
      </AppText>
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACING.sm, height: MIN_TOUCH_SIZE },
  disc: { alignItems: 'center', justifyContent: 'center', width: 32, height: 32, borderRadius: 16 },
});
