import { Pause, Play, SkipBack, SkipForward, type Icon } from 'phosphor-react-native';
import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { RTLFlip } from '@/components/shared/direction';
import { PressableScale } from '@/components/shared/PressableScale';
import { useTranslation } from '@/i18n';
import { formatNumber } from '@/i18n/numbers';
import { IconSizes, SPACING, useTheme } from '@/theme';

interface DramaPlayerProps {
  isPlaying: boolean;
  /** -1 before the first. */
  currentIndex: number;
  totalTracks: number;
  onPlayPause: () => void;
  onPrev: () => void;
  onNext: () => void;
}

/** How many of the lines have been reached, and what leads on and back. */
export function DramaPlayer({
  isPlaying,
  currentIndex,
  totalTracks,
  onPlayPause,
  onPrev,
  onNext,
}: DramaPlayerProps) {
  const { t } = useTranslation();
  const { palette, nuvel } = useTheme().colors;
  const reached = currentIndex + 1;
  const PlayPause = isPlaying ? Pause : Play;
  return (
    <View style={styles.player}>
      <View style={[styles.bar, { backgroundColor: nuvel.softPrimary }]}>
        <View
          style={[
            styles.reached,
            { width: `${(reached / totalTracks) * 100}%`, backgroundColor: palette.primary.main },
          ]}
        />
      </View>
      <AppText preset="caption" color="hint" style={styles.count}>
        {reached ? `${formatNumber(reached)} / ${formatNumber(totalTracks)}` : ' '}
      </AppText>
      <View style={styles.buttons}>
        <Skip
          icon={SkipBack}
          label={t('voiceDrama.previousLine')}
          disabled={currentIndex <= 0}
          onPress={onPrev}
        />
        <PressableScale
          accessibilityLabel={t(isPlaying ? 'common.mediaPreview.pause' : 'common.mediaPreview.play')}
          haptic="light"
          hitSlop={SPACING.sm}
          onPress={onPlayPause}
          style={[styles.round, styles.main, { backgroundColor: palette.primary.main }]}
        >
          <PlayPause size={IconSizes.xl} weight="fill" color={palette.primary.contrast} />
        </PressableScale>
        <Skip
          icon={SkipForward}
          label={t('voiceDrama.nextLine')}
          disabled={reached >= totalTracks}
          onPress={onNext}
        />
      </View>
    </View>
  );
}

interface SkipProps {
  icon: Icon;
  label: string;
  disabled: boolean;
  onPress: () => void;
}

function Skip({ icon: SkipIcon, label, disabled, onPress }: SkipProps) {
  const { nuvel, palette, ui } = useTheme().colors;
  return (
    <PressableScale
      accessibilityLabel={label}
      disabled={disabled}
      haptic="selection"
      hitSlop={SPACING.sm}
      onPress={onPress}
      style={[styles.round, { backgroundColor: nuvel.softPrimary }, disabled && styles.disabled]}
    >
      <RTLFlip>
        <SkipIcon size={IconSizes.lg} weight="fill" color={disabled ? ui.text.hint : palette.primary.text} />
      </RTLFlip>
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  player: { gap: SPACING.xs },
  bar: { height: 4, borderRadius: 2, overflow: 'hidden' },
  reached: { height: 4 },
  count: { alignSelf: 'flex-end' },
  buttons: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: SPACING.lg },
  round: { width: 58, height: 58, alignItems: 'center', justifyContent: 'center', borderRadius: 29 },
  main: { width: 76, height: 76, borderRadius: 38 },
  disabled: { opacity: 0.4 },
});
