import { StyleSheet, View } from 'react-native';

import { Skeleton } from '@/components/shared/Skeleton';
import { useAwaitedCards } from '@/hooks/shell/firstCards';
import { useFrameSize } from '@/hooks/ui/useFrameSize';
import {
  BORDER_RADIUS,
  getCharacterGridColumnCount,
  getHomeSectionDisplayCount,
  SPACING,
  useTheme,
} from '@/theme';

import {
  CHARACTER_CARD_ASPECT_RATIO,
  CHARACTER_CARD_BORDER_RADIUS,
  CHARACTER_CARD_SPACING,
  getHorizontalCardWidth,
} from './characterCardSizes';
import { HomeSkeletonFilterButton } from './HomeSkeletonFilterButton';

const TABS = [72, 88, 88];
const BANNERS = [0, 1, 2, 3];

/** The classic view while it loads. */
export function HomeClassicSkeleton() {
  useAwaitedCards();
  const { background } = useTheme().colors.ui;
  const { width } = useFrameSize();
  return (
    <View pointerEvents="none" style={[styles.page, { backgroundColor: background.default }]}>
      <View style={styles.tabs}>
        {TABS.map((tab, index) => (
          <Skeleton key={index} width={tab} height={36} radius={BORDER_RADIUS.pill} />
        ))}
      </View>
      <View style={styles.banner}>
        <Skeleton animation="wave" width={width - 2 * SPACING.md} height={80} radius={BORDER_RADIUS.md} />
        <View style={styles.dots}>
          {BANNERS.map((banner) => (
            <Skeleton key={banner} width={6} height={6} radius={3} />
          ))}
        </View>
      </View>
      <HomeSkeletonFilterButton />
      <View style={[styles.divider, { backgroundColor: background.default }]} />
      <Section count={getHomeSectionDisplayCount(width)} />
      <Section count={getCharacterGridColumnCount(width)} />
    </View>
  );
}

function Section({ count }: { count: number }) {
  const text = { backgroundColor: useTheme().colors.ui.background.paper };
  const width = getHorizontalCardWidth(useFrameSize().width);
  const height = Math.floor(width / CHARACTER_CARD_ASPECT_RATIO);
  return (
    <View style={styles.section}>
      <View style={styles.header}>
        <Skeleton width={120} height={18} />
        <Skeleton width={56} height={12} />
      </View>
      <View style={styles.grid}>
        {Array.from({ length: count }, (_, index) => (
          <View key={index} style={styles.card}>
            <Skeleton animation="wave" width={width} height={height} radius={CHARACTER_CARD_BORDER_RADIUS} />
            <View style={styles.texts}>
              <Skeleton width={44} height={8} style={text} />
              <Skeleton width={Math.floor(width * 0.6)} height={12} style={text} />
            </View>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  tabs: {
    flexDirection: 'row',
    gap: SPACING.sm,
    paddingTop: SPACING.sm,
    paddingBottom: SPACING.xs,
    paddingStart: SPACING.md,
  },
  banner: { alignItems: 'center', gap: SPACING.xs, marginVertical: SPACING.sm },
  dots: { flexDirection: 'row', gap: SPACING.sm, marginVertical: SPACING.sm },
  divider: { height: 8 },
  section: { gap: SPACING.sm, paddingHorizontal: CHARACTER_CARD_SPACING, marginBottom: SPACING.lg },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: CHARACTER_CARD_SPACING,
    rowGap: SPACING.sm,
  },
  card: { borderRadius: CHARACTER_CARD_BORDER_RADIUS, overflow: 'hidden' },
  texts: { position: 'absolute', bottom: SPACING.sm, start: SPACING.sm, gap: SPACING.xs },
});
