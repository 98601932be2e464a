import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { BORDER_RADIUS, SPACING, useTheme } from '@/theme';

interface CardBadgeProps {
  text: string;
  /** Chooses the background where none is given. */
  variant?: 'translucent' | 'solid';
  /** In the flow, or at a corner of what it stands in. */
  position?: 'inline' | 'top-left' | 'top-right' | 'bottom-left' | 'bottom-right';
  backgroundColor?: string;
  textColor?: string;
  icon?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A few words in a pill. */
export function CardBadge({
  text,
  variant = 'translucent',
  position = 'inline',
  backgroundColor,
  textColor,
  icon,
  containerStyle,
  testID,
}: CardBadgeProps) {
  const { nuvel, ui } = useTheme().colors;
  return (
    <View
      testID={testID}
      style={[
        styles.badge,
        { backgroundColor: backgroundColor ?? (variant === 'solid' ? nuvel.apricot : nuvel.lavender) },
        position !== 'inline' && styles.pinned,
        position.startsWith('top') && styles.top,
        position.startsWith('bottom') && styles.bottom,
        position.endsWith('left') && styles.start,
        position.endsWith('right') && styles.end,
        containerStyle,
      ]}
    >
      {icon}
      <AppText preset="badge" style={[styles.text, { color: textColor ?? ui.text.primary }]}>
        {text}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'flex-start',
    maxWidth: '100%',
    paddingHorizontal: SPACING.sm,
    paddingVertical: 3,
    borderRadius: BORDER_RADIUS.pill,
  },
  pinned: { position: 'absolute', zIndex: 10 },
  top: { top: SPACING.sm },
  bottom: { bottom: SPACING.sm },
  // Mirrored with the card where one reads from the right.
  start: { start: SPACING.sm },
  end: { end: SPACING.sm },
  text: { flexShrink: 1 },
});
