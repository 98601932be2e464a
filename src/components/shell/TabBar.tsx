import type { BottomTabBarProps } from 'expo-router/js-tabs';
import { ChatsCircle, GearSix, House, Microphone, PlusCircle, type Icon } from 'phosphor-react-native';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { PressableScale } from '@/components/shared/PressableScale';
import { useClaimablePointsBadge, useUnreadBadge } from '@/hooks/shell/useTabBadges';
import { useTranslation, type TextKey } from '@/i18n';
import { IconSizes, SPACING, TAB_BAR_HEIGHT, useTheme, useThemedStyles, type Theme } from '@/theme';

interface Tab {
  name: string;
  label: TextKey;
  Icon: Icon;
}

export const TABS: Tab[] = [
  { name: '(home)', label: 'common.home', Icon: House },
  { name: 'create', label: 'common.create', Icon: PlusCircle },
  { name: 'talks', label: 'common.talks', Icon: ChatsCircle },
  { name: 'voice-clone', label: 'voiceCloning.tabLabel', Icon: Microphone },
  { name: 'mypage', label: 'common.myPage', Icon: GearSix },
];

/** Lies over the lower end of the screens; see `useBottomInset`. */
export function TabBar({ state, navigation }: Pick<BottomTabBarProps, 'state' | 'navigation'>) {
  const styles = useThemedStyles(createStyles);
  const { bottom } = useSafeAreaInsets();
  const badges: Record<string, string | undefined> = {
    talks: useUnreadBadge(),
    mypage: useClaimablePointsBadge() ? '' : undefined,
  };

  return (
    <View role="tablist" style={[styles.bar, { height: TAB_BAR_HEIGHT + bottom, paddingBottom: bottom }]}>
      {state.routes.map(({ key, name, params }, index) => {
        const tab = TABS.find((candidate) => candidate.name === name);
        if (!tab) return null;
        const isSelected = index === state.index;
        return (
          <TabButton
            key={key}
            tab={tab}
            badge={badges[name]}
            isSelected={isSelected}
            onPress={() => {
              const press = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
              if (!isSelected && !press.defaultPrevented) navigation.navigate(name, params);
            }}
          />
        );
      })}
    </View>
  );
}

interface TabButtonProps {
  tab: Tab;
  /** Empty: a dot. */
  badge: string | undefined;
  isSelected: boolean;
  onPress: () => void;
}

function TabButton({ tab: { label, Icon }, badge, isSelected, onPress }: TabButtonProps) {
  const { t } = useTranslation();
  const { ui, palette } = useTheme().colors;
  const styles = useThemedStyles(createStyles);
  return (
    <PressableScale
      role="tab"
      aria-selected={isSelected}
      aria-label={badge ? `${t(label)}, ${badge}` : t(label)}
      haptic="selection"
      onPress={onPress}
      style={styles.tab}
    >
      <View>
        <Icon
          size={IconSizes.lg}
          weight={isSelected ? 'fill' : 'regular'}
          color={isSelected ? palette.primary.main : ui.text.secondary}
        />
        {badge === undefined ? null : (
          <View style={badge ? styles.badge : styles.dot}>
            {badge ? (
              <Text maxFontSizeMultiplier={1.3} style={styles.count}>
                {badge}
              </Text>
            ) : null}
          </View>
        )}
      </View>
      <Text
        numberOfLines={1}
        adjustsFontSizeToFit
        maxFontSizeMultiplier={1.3}
        style={[styles.label, isSelected && styles.selectedLabel]}
      >
        {t(label)}
      </Text>
    </PressableScale>
  );
}

const createStyles = ({ colors, typography }: Theme) => {
  const { palette, ui } = colors;
  const mark = { position: 'absolute', backgroundColor: palette.error.strong } as const;
  return StyleSheet.create({
    bar: {
      position: 'absolute',
      bottom: 0,
      start: 0,
      end: 0,
      flexDirection: 'row',
      borderTopWidth: 1,
      borderColor: ui.border,
      backgroundColor: ui.background.paper,
    },
    tab: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: SPACING.xs },
    label: { ...typography.preset.microBold, color: ui.text.secondary },
    selectedLabel: { color: palette.primary.text },
    badge: {
      ...mark,
      top: -5,
      start: 14,
      minWidth: 18,
      alignItems: 'center',
      paddingHorizontal: SPACING.xs,
      paddingVertical: SPACING.xxs,
      borderRadius: 9,
    },
    dot: { ...mark, top: -1, end: -3, width: 10, height: 10, borderRadius: 5 },
    count: { ...typography.preset.microBold, color: ui.text.onDark },
  });
};
