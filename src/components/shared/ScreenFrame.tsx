import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useBottomInset } from '@/hooks/ui/useBottomInset';
import { KeyboardAvoidingView } from '@/platform/keyboard';
import { SPACING, useTheme } from '@/theme';

export interface ScreenFrameProps {
  /** Off where nothing stands above the screen. */
  header?: boolean;
  /** Off where a list, or the screen itself, fills the room. */
  scrolls?: boolean;
  /** The content begins at its top again whenever this changes. */
  scrollKey?: string | number;
  /** Keeps its place above the content. */
  above?: ReactNode;
  /** Keeps its place above keyboard and tab bar. */
  footer?: ReactNode;
  children?: ReactNode;
  contentStyle?: StyleProp<ViewStyle>;
}

/** A screen's content. It needs no navigator around it. */
export function ScreenFrame({
  header = true,
  scrolls = true,
  scrollKey,
  above,
  footer,
  children,
  contentStyle,
}: ScreenFrameProps) {
  const { background } = useTheme().colors.ui;
  const { top } = useSafeAreaInsets();
  const paddingBottom = useBottomInset();
  return (
    <KeyboardAvoidingView
      automaticOffset
      behavior="padding"
      // What the footer keeps free below it lies behind the keyboard.
      keyboardVerticalOffset={footer ? SPACING.md - paddingBottom : 0}
      style={[styles.fill, !header && { paddingTop: top }]}
    >
      {above}
      {scrolls ? (
        <ScrollView
          key={scrollKey}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={[styles.content, !footer && { paddingBottom }, contentStyle]}
        >
          {children}
        </ScrollView>
      ) : (
        <View style={[styles.fill, contentStyle]}>{children}</View>
      )}
      {footer ? (
        <View style={[styles.footer, { paddingBottom, backgroundColor: background.default }]}>{footer}</View>
      ) : null}
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { flexGrow: 1, gap: SPACING.md, padding: SPACING.md },
  footer: { paddingHorizontal: SPACING.md, paddingTop: SPACING.sm },
});
