import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { PressableScale } from '@/components/shared/PressableScale';
import { useTranslation } from '@/i18n';
import type { CharacterDetailTab } from '@/rules/characters/characterPage';
import { BORDER_RADIUS, MIN_TOUCH_SIZE, PRESS_SCALE, SPACING, useTheme } from '@/theme';

const LABELS = {
  information: 'character.detail.tabInformation',
  intimacy: 'character.detail.tabIntimacy',
  rpg: 'character.detail.tabRpg',
} as const;

interface CharacterDetailTabBarProps {
  tabs: readonly CharacterDetailTab[];
  active: CharacterDetailTab;
  onPress: (tab: CharacterDetailTab) => void;
}

export function CharacterDetailTabBar({ tabs, active, onPress }: CharacterDetailTabBarProps) {
  const { t } = useTranslation();
  const { palette, nuvel, ui } = useTheme().colors;
  return (
    <View role="tablist" style={[styles.bar, { backgroundColor: ui.background.default }]}>
      {tabs.map((tab) => {
        const isActive = tab === active;
        return (
          <PressableScale
            key={tab}
            role="tab"
            aria-selected={isActive}
            haptic="selection"
            scaleTo={PRESS_SCALE.subtle}
            onPress={() => onPress(tab)}
            style={[styles.tab, { backgroundColor: isActive ? palette.primary.main : nuvel.lavender }]}
          >
            <AppText
              preset={isActive ? 'bodySmallBold' : 'bodySmallMedium'}
              style={[styles.label, { color: isActive ? palette.primary.contrast : ui.text.secondary }]}
            >
              {t(LABELS[tab])}
            </AppText>
          </PressableScale>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', gap: SPACING.sm, paddingHorizontal: SPACING.md, paddingVertical: SPACING.sm },
  tab: {
    flex: 1,
    minHeight: MIN_TOUCH_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: SPACING.sm,
    borderRadius: BORDER_RADIUS.pill,
  },
  label: { textAlign: 'center' },
});
