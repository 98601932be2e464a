import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { PressableScale } from '@/components/shared/PressableScale';
import { MIN_TOUCH_SIZE, SPACING, useTheme } from '@/theme';

interface DeckActionProps {
  accessibilityLabel: string;
  /** For one that stays pressed until the next press. */
  isPressed?: boolean;
  icon: ReactNode;
  /** Under the icon, where there is room for it. */
  caption?: string;
  disabled?: boolean;
  onPress?: () => void;
}

/** One of the round buttons beside a character's portrait. */
export function DeckAction({ icon, caption, isPressed, ...props }: DeckActionProps) {
  const { ui } = useTheme().colors;
  return (
    <PressableScale
      {...props}
      aria-pressed={isPressed}
      accessibilityState={{ selected: isPressed, disabled: props.disabled }}
      accessibilityRole="button"
      style={styles.action}
    >
      <View style={[styles.disc, { backgroundColor: ui.background.default }]}>{icon}</View>
      {caption ? (
        <AppText preset="micro" color="secondary" numberOfLines={1}>
          {caption}
        </AppText>
      ) : null}
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  action: { alignItems: 'center', gap: SPACING.xs, minWidth: MIN_TOUCH_SIZE },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: MIN_TOUCH_SIZE,
    height: MIN_TOUCH_SIZE,
    borderRadius: MIN_TOUCH_SIZE / 2,
  },
});
