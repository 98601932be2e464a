import { createContext, use, useCallback, useRef, type ReactNode } from 'react';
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

const ShowContext = createContext<(part: View | null) => void>(() => {});

/** Scrolls the screen to one of its parts. */
export const useShowPart = () => use(ShowContext);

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
  const scroll = useRef<ScrollView>(null);
  const start = useRef<View>(null);
  const show = useCallback((part: View | null) => {
    part?.measureInWindow((_x, y) =>
      start.current?.measureInWindow((_left, top) => scroll.current?.scrollTo({ y: y - top - SPACING.md })),
    );
  }, []);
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
          ref={scroll}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={[styles.content, !footer && { paddingBottom }, contentStyle]}
        >
          <View ref={start} style={styles.start} />
          <ShowContext value={show}>{children}</ShowContext>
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
  start: { position: 'absolute', top: 0 },
  content: { flexGrow: 1, gap: SPACING.md, padding: SPACING.md },
  footer: { paddingHorizontal: SPACING.md, paddingTop: SPACING.sm },
});
