import { useRouter } from 'expo-router';
import { CaretRight } from 'phosphor-react-native';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { RTLFlip } from '@/components/shared/direction';
import { PointsIcon } from '@/components/shared/PointsIcon';
import { PressableScale } from '@/components/shared/PressableScale';
import { useClaimablePointsBadge } from '@/hooks/shell/useTabBadges';
import { useCountUp } from '@/hooks/ui/useCountUp';
import { useTranslation } from '@/i18n';
import { formatNumber } from '@/i18n/numbers';
import { useAppSelector } from '@/state/store';
import { BORDER_RADIUS, PRESS_SCALE, SPACING, useTheme } from '@/theme';

import { NotificationBadge } from './NotificationBadge';

interface PointsDisplayProps {
  /** In place of opening the points screen. */
  onPress?: () => void;
  /** For tight places. */
  compact?: boolean;
}

/** The balance, which leads to where there is more of it; a dot says that some can be claimed today. */
export function PointsDisplay({ onPress, compact = false }: PointsDisplayProps) {
  const { t } = useTranslation();
  const router = useRouter();
  const { palette, ui } = useTheme().colors;
  const { points, isLoading, initialized } = useAppSelector((state) => state.points);
  const hasClaimable = useClaimablePointsBadge();
  const shown = useCountUp(points, { enabled: initialized });
  if (isLoading) return <ActivityIndicator size="small" color={ui.text.secondary} />;

  const iconSize = compact ? 16 : 20;
  return (
    <PressableScale
      accessibilityLabel={`${t('points.title')}: ${initialized ? formatNumber(points) : '—'}`}
      haptic="selection"
      scaleTo={PRESS_SCALE.subtle}
      onPress={onPress ?? (() => router.push('/points'))}
      style={[styles.card, compact && styles.compact, { backgroundColor: ui.background.default }]}
    >
      <View style={styles.slot}>
        <PointsIcon size={iconSize} />
        {compact ? null : (
          <AppText preset="bodyMediumMedium" color="secondary">
            {t('points.title')}
          </AppText>
        )}
      </View>
      <View style={styles.slot}>
        {hasClaimable && !compact ? (
          <View style={[styles.dot, { backgroundColor: palette.error.strong }]} />
        ) : null}
        <AppText preset="headingSmall" numberOfLines={1}>
          {initialized ? formatNumber(shown) : '—'}
        </AppText>
        <RTLFlip>
          <CaretRight size={iconSize} color={ui.text.secondary} />
        </RTLFlip>
      </View>
      <NotificationBadge visible={hasClaimable && compact} size={8} style={styles.corner} />
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: SPACING.sm,
    minHeight: 56,
    paddingHorizontal: SPACING.md,
    borderRadius: BORDER_RADIUS.lg,
  },
  compact: { minHeight: 36, paddingHorizontal: SPACING.sm },
  slot: { flexDirection: 'row', alignItems: 'center', gap: SPACING.xs },
  dot: { width: 8, height: 8, borderRadius: 4, marginEnd: SPACING.xxs },
  corner: { top: SPACING.xs, end: SPACING.xs },
});
