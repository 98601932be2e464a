import { memo } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Skeleton } from '@/components/shared/Skeleton';
import { useFrameSize } from '@/hooks/ui/useFrameSize';
import { BORDER_RADIUS, IconSizes, SPACING, useTheme } from '@/theme';

/** Both margins, the two icons and the gap between the first and the text. */
const BESIDE_TEXT = 4 * SPACING.md + IconSizes.md + IconSizes.xs + SPACING.sm;

/** Stands where `SafeFilterButton` will be. */
export const HomeSkeletonFilterButton = memo(function HomeSkeletonFilterButton({
  style,
}: {
  style?: StyleProp<ViewStyle>;
}) {
  const { disabled, card } = useTheme().colors.ui.background;
  const text = useFrameSize().width - BESIDE_TEXT;
  return (
    <View style={[styles.box, { borderColor: disabled, backgroundColor: card }, style]}>
      <Skeleton animation="wave" width={IconSizes.md} height={IconSizes.md} radius={IconSizes.md} />
      <View style={styles.texts}>
        <Skeleton animation="wave" width={Math.floor(text * 0.6)} height={16} />
        <Skeleton animation="wave" width={Math.floor(text * 0.4)} height={12} />
      </View>
      <Skeleton animation="wave" width={IconSizes.xs} height={IconSizes.xs} radius={IconSizes.xs} />
    </View>
  );
});

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.sm,
    margin: SPACING.md,
    padding: SPACING.md,
    borderWidth: 1,
    borderRadius: BORDER_RADIUS.xxl,
    overflow: 'hidden',
  },
  texts: { flex: 1, gap: SPACING.xxs },
});
