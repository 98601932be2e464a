import type { ReactNode } from 'react';
import { StyleSheet, View, type TextProps } from 'react-native';

import { cubicBezier, motion } from '@/platform/animated';
import { MIN_TOUCH_SIZE, SPACING, useTheme, type Theme } from '@/theme';

import { AppText } from './AppText';
import { BackButton } from './BackButton';
import { CloseButton } from './CloseButton';

// What all sheets and dialogs have in common.

export const SCRIM_OPACITY = 0.4;

/** Lies between an overlay and what it covers. */
export const getScrim = ({ colors }: Theme): string =>
  colors.ui.background.dark + Math.round(SCRIM_OPACITY * 255).toString(16);

/** Brings a panel up from below the screen. */
export const RISING = motion({
  animationName: {
    from: { transform: [{ translateY: '100%' }] },
    to: { transform: [{ translateY: '0%' }] },
  },
  animationDuration: 320,
  animationTimingFunction: cubicBezier(0.33, 1, 0.68, 1),
});

/** Shows that a panel can be pulled down. */
export function OverlayHandle() {
  const { disabled } = useTheme().colors.ui.text;
  return (
    <View style={styles.top}>
      <View style={[styles.handle, { backgroundColor: disabled }]} />
    </View>
  );
}

interface OverlayHeaderProps {
  title?: string;
  /** For a title in another language than the app's. */
  titleProps?: TextProps;
  subtitle?: string;
  /** Before the title. */
  icon?: ReactNode;
  /** Leads to what the overlay showed before. */
  onBack?: () => void;
  /** Without it there is no close button. */
  onClose?: () => void;
  busy?: boolean;
}

/** What an overlay is about, and the ways out of it. */
export function OverlayHeader({
  title,
  titleProps,
  subtitle,
  icon,
  onBack,
  onClose,
  busy = false,
}: OverlayHeaderProps) {
  const { nuvel } = useTheme().colors;
  if (!title && !subtitle && !onClose) return null;
  return (
    <View style={styles.header}>
      <View style={styles.row}>
        {onBack ? <BackButton onPress={onBack} busy={busy} color={nuvel.softPrimary} /> : null}
        {icon}
        <View style={styles.texts}>
          {title ? (
            <AppText heading preset="headingMedium" {...titleProps}>
              {title}
            </AppText>
          ) : null}
        </View>
        {onClose ? <CloseButton onPress={onClose} busy={busy} color={nuvel.softPrimary} /> : null}
      </View>
      {subtitle ? (
        <AppText preset="bodySmall" color="secondary">
          {subtitle}
        </AppText>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  top: { alignItems: 'center', paddingVertical: 10 },
  handle: { width: 32, height: 4, borderRadius: 2 },
  header: { gap: SPACING.xs, paddingBottom: SPACING.sm },
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACING.sm, minHeight: MIN_TOUCH_SIZE },
  texts: { flex: 1 },
});
