import { useState, type ReactNode } from 'react';
import { Pressable, ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AnimatedView, motion } from '@/platform/animated';
import { KeyboardAvoidingView } from '@/platform/keyboard';
import { useReducedMotion } from '@/platform/motion';
import { BORDER_RADIUS, MOTION_DURATION, SPACING, useTheme } from '@/theme';

import { CloseButton } from './CloseButton';
import { FADE, useModalPanel } from './ModalFrame';
import { getScrim, OverlayHandle, OverlayHeader, RISING } from './overlayParts';
import { usePullDown } from './usePullDown';

const MOVING = motion({ transitionProperty: 'transform', transitionDuration: MOTION_DURATION.base });

interface DialogBodyProps {
  children?: ReactNode;
  title?: string;
  subtitle?: string;
  /** Leads to what the dialog showed before. */
  onBack?: () => void;
  onClose: () => void;
  /** Keeps the dialog from being closed while one of its actions runs. */
  busy?: boolean;
  placement?: 'bottom' | 'center';
  /** The content begins at its top again whenever this changes. */
  scrollKey?: string | number;
  /** Under the scrolling content. */
  footer?: ReactNode;
  bodyStyle?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

/** The inside of the app's dialogs, as the whole content of an `AppModal`. */
export function DialogBody({
  children,
  title,
  subtitle,
  onBack,
  onClose,
  busy = false,
  placement = 'bottom',
  scrollKey,
  footer,
  bodyStyle,
  contentContainerStyle,
}: DialogBodyProps) {
  const theme = useTheme();
  const { background, border } = theme.colors.ui;
  const { bottom } = useSafeAreaInsets();
  const docked = placement === 'bottom';
  const sides = { paddingHorizontal: docked ? SPACING.md : SPACING.lg };
  const pull = usePullDown(onClose);
  const isOpen = useModalPanel(docked);
  const reducedMotion = useReducedMotion();
  const [height, setHeight] = useState(0);
  const moves = !reducedMotion && [RISING, !(isOpen && pull.distance) && MOVING];
  const place = { transform: [{ translateY: isOpen ? pull.distance : height }] };
  return (
    <KeyboardAvoidingView
      behavior="padding"
      keyboardVerticalOffset={docked ? -bottom : 0}
      style={[styles.scrim, docked ? styles.bottom : styles.center]}
    >
      <AnimatedView
        style={[
          styles.shade,
          { backgroundColor: getScrim(theme), opacity: isOpen || !docked ? 1 : 0 },
          docked && !reducedMotion && FADE,
        ]}
      />
      <Pressable
        // Keyboard and screen reader have the close button.
        accessible={false}
        tabIndex={-1}
        disabled={busy}
        onPress={() => onClose()}
        style={styles.beside}
      />
      <AnimatedView
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        style={[
          styles.body,
          docked ? [styles.dockedBody, { paddingBottom: bottom }, place, moves] : styles.card,
          {
            backgroundColor: docked ? background.default : background.paper,
            borderColor: border,
          },
          bodyStyle,
        ]}
      >
        <View {...(docked && !busy ? pull.handlers : null)} style={styles.top}>
          {docked ? <OverlayHandle /> : null}
          {title ? (
            <View style={[sides, !docked && styles.cardHeader]}>
              <OverlayHeader
                title={title}
                subtitle={subtitle}
                onBack={onBack}
                onClose={onClose}
                busy={busy}
              />
            </View>
          ) : null}
        </View>
        <ScrollView
          key={scrollKey}
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          alwaysBounceVertical={false}
          style={styles.scroll}
          contentContainerStyle={[
            styles.content,
            sides,
            !title && (docked ? styles.underHandle : styles.underClose),
            contentContainerStyle,
          ]}
        >
          {children}
        </ScrollView>
        {footer}
        {title ? null : (
          <View style={styles.close}>
            <CloseButton onPress={onClose} busy={busy} color={theme.colors.nuvel.softPrimary} />
          </View>
        )}
      </AnimatedView>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  scrim: { flex: 1, alignItems: 'center' },
  shade: { position: 'absolute', inset: 0 },
  bottom: { justifyContent: 'flex-end' },
  center: { justifyContent: 'center', padding: SPACING.md },
  // The browser's focus may land here first; a ring around the whole screen would say nothing.
  beside: { position: 'absolute', inset: 0, outlineWidth: 0 },
  body: { width: '100%', maxWidth: 600, maxHeight: '92%', overflow: 'hidden' },
  dockedBody: { borderTopStartRadius: BORDER_RADIUS.xxxl, borderTopEndRadius: BORDER_RADIUS.xxxl },
  // In the dark, a card stands out from what it covers by its edge alone.
  card: { borderRadius: BORDER_RADIUS.xxxl, borderWidth: 1 },
  // The page would follow the finger.
  top: { touchAction: 'none', userSelect: 'none' },
  cardHeader: { paddingTop: SPACING.md },
  scroll: { flexGrow: 0, flexShrink: 1 },
  content: { paddingBottom: 20, gap: SPACING.md },
  underHandle: { paddingTop: 28 },
  underClose: { paddingTop: 52 },
  close: { position: 'absolute', top: SPACING.sm, end: SPACING.sm },
});
