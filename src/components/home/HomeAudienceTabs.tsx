import { memo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { PressableScale } from '@/components/shared/PressableScale';
import { BORDER_RADIUS, PRESS_SCALE, SPACING, useTheme } from '@/theme';

export interface AudienceTab {
  id: string;
  label: string;
}

interface HomeAudienceTabsProps {
  tabs: readonly AudienceTab[];
  activeIndex: number;
  onTabPress: (index: number) => void;
}

/** Chooses for whom the characters of the classic view are. */
export const HomeAudienceTabs = memo(function HomeAudienceTabs({
  tabs,
  activeIndex,
  onTabPress,
}: HomeAudienceTabsProps) {
  const { palette, ui } = useTheme().colors;
  const isLarge = useWindowDimensions().fontScale > 1;
  return (
    <View role="tablist" style={[styles.row, isLarge && styles.lines]}>
      {tabs.map(({ id, label }, index) => {
        const isSelected = index === activeIndex;
        return (
          <PressableScale
            key={id}
            role="tab"
            aria-selected={isSelected}
            aria-label={label}
            haptic="selection"
            scaleTo={PRESS_SCALE.subtle}
            hitSlop={{ top: 6, bottom: 6 }}
            onPress={() => onTabPress(index)}
            style={[
              styles.chip,
              {
                width: isLarge ? undefined : index === 0 ? 80 : 108,
                backgroundColor: isSelected ? palette.primary.main : ui.background.subtle,
              },
            ]}
          >
            <AppText
              preset="bodySmallMedium"
              numberOfLines={1}
              style={{ color: isSelected ? palette.primary.contrast : ui.text.secondary }}
            >
              {label}
            </AppText>
          </PressableScale>
        );
      })}
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: SPACING.sm,
    paddingHorizontal: SPACING.lg,
    paddingTop: 14,
    paddingBottom: 10,
  },
  lines: { flexWrap: 'wrap' },
  chip: {
    flexShrink: 1,
    alignItems: 'center',
    paddingHorizontal: SPACING.sm,
    paddingVertical: 6,
    borderRadius: BORDER_RADIUS.pill,
  },
});
