import { lazy, Suspense, useEffect, useState, useSyncExternalStore } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';

import { useTranslation } from '@/i18n';
import { dialogQueue, type DialogButton, type DialogRequest } from '@/platform/dialog';
import { loadPart, prepareParts } from '@/platform/loadPart';
import { BORDER_RADIUS, SPACING, useTheme, useThemedStyles, type Theme } from '@/theme';

import { ModalFrame, useIsModalOpen } from './ModalFrame';
import { getScrim } from './overlayParts';
import { PressableScale } from './PressableScale';
import { createTopmost } from './useTopmost';

const useIsTopmost = createTopmost();

/** It leads on by the router, which somebody new does without at first. */
const loadNoPoints = () => import('./NoPointsDialog');
const NoPointsDialog = lazy(async () => ({ default: (await loadPart(loadNoPoints)).NoPointsDialog }));
const NEEDED_AFTER_MS = 5000;

/** Shows what `showDialog` and `showNoPoints` ask for. */
export function DialogHost() {
  const request = useSyncExternalStore(dialogQueue.subscribe, dialogQueue.current);
  const isTopmost = useIsTopmost(useIsModalOpen());
  const isVisible = !!request && isTopmost;
  // It is seen until it has gone.
  const [shown, setShown] = useState(request);
  useEffect(() => prepareParts(() => [loadNoPoints], NEEDED_AFTER_MS), []);
  if (isVisible && request !== shown) setShown(request);
  if (!shown) return null;
  if (!shown.noPoints) return <Dialog key={shown.id} request={shown} isVisible={isVisible} />;
  return (
    <Suspense fallback={null}>
      <NoPointsDialog key={shown.id} request={shown} isVisible={isVisible} />
    </Suspense>
  );
}

/** Two short choices stand side by side; anything else is a list. */
const fitSideBySide = (labels: string[]) =>
  labels.length === 2 && labels.every((label) => label.length <= 12);

function Dialog({ request, isVisible }: { request: DialogRequest; isVisible: boolean }) {
  const { t } = useTranslation();
  const theme = useTheme();
  const styles = useThemedStyles(createStyles);
  const buttons: DialogButton[] = request.buttons.length ? request.buttons : [{}];
  const labels = buttons.map(
    ({ text, style }) => text ?? t(style === 'cancel' ? 'common.cancel' : 'common.ok'),
  );
  const actions = buttons.filter(({ style }) => style !== 'cancel');
  const dismiss = () => {
    // What only tells something leaves no choice to make.
    if (request.cancelable || !request.buttons.length) dialogQueue.settle(request);
  };

  return (
    <ModalFrame visible={isVisible} onRequestClose={dismiss}>
      <View style={[styles.scrim, { backgroundColor: getScrim(theme) }]}>
        <Pressable accessible={false} tabIndex={-1} style={styles.beside} onPress={dismiss} />
        <View style={styles.body} accessibilityViewIsModal>
          <ScrollView
            style={styles.texts}
            contentContainerStyle={styles.textsContent}
            alwaysBounceVertical={false}
          >
            {request.title ? (
              <Text accessibilityRole="header" style={styles.title}>
                {request.title}
              </Text>
            ) : null}
            {request.message ? <Text style={styles.message}>{request.message}</Text> : null}
          </ScrollView>
          <View style={fitSideBySide(labels) ? styles.row : styles.list}>
            {buttons.map((button, index) => (
              <Choice
                key={index}
                label={labels[index]!}
                style={button.style}
                // With a single way forward, it stands out.
                prominent={actions.length === 1 && button === actions[0]}
                onPress={() => dialogQueue.settle(request, button)}
              />
            ))}
          </View>
        </View>
      </View>
    </ModalFrame>
  );
}

interface ChoiceProps {
  label: string;
  style: DialogButton['style'];
  prominent: boolean;
  onPress: () => void;
}

function Choice({ label, style, prominent, onPress }: ChoiceProps) {
  const { palette, ui } = useTheme().colors;
  const styles = useThemedStyles(createStyles);
  const destructive = style === 'destructive';
  const [background, color] = prominent
    ? destructive
      ? [palette.error.strong, ui.text.onDark]
      : [palette.primary.main, palette.primary.contrast]
    : [ui.background.subtle, destructive ? palette.error.text : ui.text.primary];
  return (
    <PressableScale
      haptic="selection"
      onPress={onPress}
      style={[styles.choice, { backgroundColor: style === 'cancel' ? 'transparent' : background }]}
    >
      <Text style={[styles.choiceText, { color }]}>{label}</Text>
    </PressableScale>
  );
}

const createStyles = ({ colors, typography }: Theme) =>
  StyleSheet.create({
    scrim: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      padding: SPACING.lg,
    },
    // The browser's focus may land here first; a ring around the whole screen would say nothing.
    beside: { position: 'absolute', inset: 0, outlineWidth: 0 },
    body: {
      width: '100%',
      maxWidth: 340,
      maxHeight: '90%',
      padding: SPACING.lg,
      gap: SPACING.lg,
      borderRadius: BORDER_RADIUS.xxxl,
      // In the dark, a body stands out from what it covers by its edge alone.
      borderWidth: 1,
      borderColor: colors.ui.border,
      backgroundColor: colors.ui.background.paper,
    },
    texts: { flexGrow: 0, flexShrink: 1 },
    textsContent: { gap: SPACING.sm },
    title: { ...typography.preset.headingSmall, color: colors.ui.text.primary, textAlign: 'center' },
    message: { ...typography.preset.bodyMedium, color: colors.ui.text.secondary, textAlign: 'center' },
    list: { gap: SPACING.sm },
    // Large type puts them below one another.
    row: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACING.sm },
    choice: {
      flexGrow: 1,
      flexBasis: 'auto',
      maxWidth: '100%',
      minHeight: 48,
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: SPACING.md,
      paddingVertical: SPACING.sm,
      borderRadius: BORDER_RADIUS.pill,
    },
    choiceText: { ...typography.preset.button, minWidth: 0, textAlign: 'center' },
  });
