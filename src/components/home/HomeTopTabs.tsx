import { memo } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { PressableScale } from '@/components/shared/PressableScale';
import { useTranslation } from '@/i18n';
import type { HomeViewMode } from '@/state/slices/settingsSlice';
import { BORDER_RADIUS, MIN_TOUCH_SIZE, PRESS_SCALE, SPACING, useTheme } from '@/theme';

const MODES: readonly HomeViewMode[] = ['feed', 'classic'];

interface HomeTopTabsProps {
  activeMode: HomeViewMode;
  onChange: (mode: HomeViewMode) => void;
  style?: StyleProp<ViewStyle>;
}

/** Chooses between Home's two views. */
export const HomeTopTabs = memo(function HomeTopTabs({ activeMode, onChange, style }: HomeTopTabsProps) {
  const { t } = useTranslation();
  const { palette, nuvel, ui } = useTheme().colors;
  return (
    <View style={[styles.container, style]}>
      <View role="tablist" style={styles.row}>
        {MODES.map((mode) => {
          const isSelected = mode === activeMode;
          const label = t(`home.viewMode.${mode}`);
          return (
            <PressableScale
              key={mode}
              role="tab"
              aria-selected={isSelected}
              aria-label={label}
              haptic="selection"
              scaleTo={PRESS_SCALE.subtle}
              onPress={() => onChange(mode)}
              style={styles.tab}
            >
              <View
                style={[
                  styles.pill,
                  { backgroundColor: isSelected ? palette.primary.main : nuvel.softPrimary },
                ]}
              >
                <AppText
                  preset="bodyMediumBold"
                  numberOfLines={1}
                  maxFontSizeMultiplier={1.3}
                  style={{ color: isSelected ? palette.primary.contrast : ui.text.secondary }}
                >
                  {label}
                </AppText>
              </View>
            </PressableScale>
          );
        })}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  container: {
    flexGrow: 1,
    flexShrink: 1,
    minWidth: 0,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 6,
  },
  row: { flexDirection: 'row', justifyContent: 'center', gap: SPACING.sm, width: '100%', maxWidth: 272 },
  tab: {
    flex: 1,
    minWidth: 0,
    maxWidth: 132,
    minHeight: MIN_TOUCH_SIZE,
    justifyContent: 'center',
    borderRadius: BORDER_RADIUS.pill,
  },
  pill: {
    width: '100%',
    minHeight: 32,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: SPACING.xs,
    borderRadius: BORDER_RADIUS.pill,
  },
});
