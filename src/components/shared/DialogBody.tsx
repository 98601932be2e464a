import type { ReactNode } from 'react';
import { Pressable, ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTranslation } from '@/i18n';
import { KeyboardAvoidingView } from '@/platform/keyboard';
import { BORDER_RADIUS, SPACING, useTheme, useThemedStyles, type Theme } from '@/theme';

import { CloseButton } from './CloseButton';

interface DialogBodyProps {
  children?: ReactNode;
  onClose: () => void;
  /** Keeps the dialog from being closed while one of its actions runs. */
  busy?: boolean;
  placement?: 'bottom' | 'center';
  /** Under the scrolling content. */
  footer?: ReactNode;
  surface?: 'paper' | 'canvas';
  bodyStyle?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

/** The inside of the app's dialogs, as the whole content of an `AppModal`. */
export function DialogBody({
  children,
  onClose,
  busy = false,
  placement = 'bottom',
  footer,
  surface = 'paper',
  bodyStyle,
  contentContainerStyle,
}: DialogBodyProps) {
  const { t } = useTranslation();
  const { background } = useTheme().colors.ui;
  const styles = useThemedStyles(createStyles);
  const { bottom } = useSafeAreaInsets();
  const docked = placement === 'bottom';
  return (
    <KeyboardAvoidingView
      behavior="padding"
      keyboardVerticalOffset={docked ? -bottom : 0}
      style={[styles.scrim, docked ? styles.bottom : styles.center]}
    >
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('common.close')}
        accessibilityState={{ disabled: busy, busy }}
        disabled={busy}
        onPress={() => onClose()}
        // The keyboard has the close button.
        tabIndex={-1}
        style={styles.beside}
      />
      <View
        style={[
          styles.body,
          docked ? [styles.dockedBody, { paddingBottom: bottom }] : styles.card,
          { backgroundColor: surface === 'canvas' ? background.default : background.paper },
          bodyStyle,
        ]}
      >
        <ScrollView
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          alwaysBounceVertical={false}
          style={styles.scroll}
          contentContainerStyle={[styles.content, contentContainerStyle]}
        >
          {children}
        </ScrollView>
        {footer}
        <View style={styles.close}>
          <CloseButton onPress={onClose} busy={busy} color={background.default} />
        </View>
      </View>
    </KeyboardAvoidingView>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    scrim: { flex: 1, alignItems: 'center', backgroundColor: `${colors.ui.background.dark}4D` },
    bottom: { justifyContent: 'flex-end' },
    center: { justifyContent: 'center', padding: SPACING.md },
    // The browser's focus may land here first; a ring around the whole screen would say nothing.
    beside: { position: 'absolute', inset: 0, outlineWidth: 0 },
    body: { width: '100%', maxWidth: 600, maxHeight: '92%', overflow: 'hidden' },
    dockedBody: { borderTopStartRadius: BORDER_RADIUS.xxl, borderTopEndRadius: BORDER_RADIUS.xxl },
    card: { borderRadius: BORDER_RADIUS.xxl },
    scroll: { flexGrow: 0, flexShrink: 1 },
    content: { paddingHorizontal: 24, paddingTop: 52, paddingBottom: 20, gap: 16 },
    close: { position: 'absolute', top: SPACING.sm, end: SPACING.sm },
  });
