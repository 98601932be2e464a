import { useEffect, useState, useSyncExternalStore } from 'react';
import { AccessibilityInfo, StyleSheet, Text, useWindowDimensions, View } from 'react-native';

import { AnimatedView } from '@/platform/animated';
import { toastState, type Toast, type ToastType } from '@/platform/toast';
import { BORDER_RADIUS, enterFromAbove, exitFade, SPACING, useTheme } from '@/theme';

import { createTopmost } from './useTopmost';

const GLYPHS: Record<ToastType, string> = { success: '✓', error: '✕', warning: '!', info: 'ℹ' };

const useIsTopmost = createTopmost();

/** The last one that was drawn: it only moves when the modal around it closes. */
let drawnId = 0;

export function ToastHost({ isOpen }: { isOpen?: boolean }) {
  const toast = useSyncExternalStore(toastState.subscribe, toastState.current);
  const isTopmost = useIsTopmost(isOpen);
  return toast && isTopmost ? <ToastView key={toast.id} toast={toast} /> : null;
}

function ToastView({ toast }: { toast: Toast }) {
  const { colors, typography } = useTheme();
  const { fontScale } = useWindowDimensions();
  // Large type puts fewer words in a line.
  const linesOf = (lines: number) => Math.ceil(lines * Math.max(1, fontScale));
  const { text1, text2, position, topOffset, bottomOffset } = toast;
  const type = toast.type && toast.type in GLYPHS ? toast.type : 'info';
  const { bg, text } = toast.colors ?? { bg: colors.palette[type].main, text: colors.palette[type].contrast };

  const [isNew] = useState(() => toast.id !== drawnId);
  useEffect(() => {
    drawnId = toast.id;
    if (isNew) AccessibilityInfo.announceForAccessibility([text1, text2].filter(Boolean).join('. '));
  }, [toast.id, isNew, text1, text2]);

  return (
    <AnimatedView
      entering={isNew ? enterFromAbove() : undefined}
      exiting={exitFade()}
      style={[styles.place, position === 'bottom' ? { bottom: bottomOffset } : { top: topOffset }]}
    >
      <View role="alert" style={[styles.row, { backgroundColor: bg }]}>
        <View aria-hidden style={[styles.badge, { backgroundColor: text }]}>
          <Text style={[typography.preset.bodySmallBold, { color: bg }]}>{GLYPHS[type]}</Text>
        </View>
        <View style={styles.texts}>
          <Text
            numberOfLines={linesOf(text2 ? 2 : 5)}
            style={[typography.preset.bodySmallMedium, { color: text }]}
          >
            {text1}
          </Text>
          {text2 ? (
            <Text
              numberOfLines={linesOf(4)}
              style={[typography.preset.caption, styles.message, { color: text }]}
            >
              {text2}
            </Text>
          ) : null}
        </View>
      </View>
    </AnimatedView>
  );
}

const styles = StyleSheet.create({
  // What it covers can still be tapped.
  place: {
    position: 'absolute',
    start: 0,
    end: 0,
    zIndex: 1000,
    alignItems: 'center',
    pointerEvents: 'none',
  },
  row: {
    width: '90%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    borderRadius: BORDER_RADIUS.xxl,
    paddingHorizontal: SPACING.md,
    paddingVertical: 12,
  },
  badge: {
    width: 28,
    height: 28,
    borderRadius: BORDER_RADIUS.xl,
    alignItems: 'center',
    justifyContent: 'center',
  },
  texts: { flex: 1 },
  message: { marginTop: 2 },
});
