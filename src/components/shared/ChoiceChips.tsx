import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { BORDER_RADIUS, MIN_TOUCH_SIZE, PRESS_SCALE, SPACING, useTheme } from '@/theme';

import { AppText } from './AppText';
import { PressableScale } from './PressableScale';

interface ChoiceChipsProps<Value> {
  /** What is chosen here, for screen readers. */
  label: string;
  choices: readonly { value: Value; label: string }[];
  isChosen: (value: Value) => boolean;
  onPress: (value: Value) => void;
  /** Onto further lines; else the row scrolls sideways. */
  wraps?: boolean;
}

/** Choices that are all in sight. */
export function ChoiceChips<Value extends string | undefined>({
  label,
  choices,
  isChosen,
  onPress,
  wraps = false,
}: ChoiceChipsProps<Value>) {
  const { palette, nuvel, ui } = useTheme().colors;
  const chips = choices.map((choice): ReactNode => {
    const isSelected = isChosen(choice.value);
    return (
      <PressableScale
        key={choice.value ?? ''}
        role="tab"
        aria-selected={isSelected}
        aria-label={choice.label}
        haptic="selection"
        scaleTo={PRESS_SCALE.subtle}
        onPress={() => onPress(choice.value)}
        style={[styles.chip, { backgroundColor: isSelected ? palette.primary.main : nuvel.lavender }]}
      >
        <AppText
          preset="bodySmallMedium"
          numberOfLines={1}
          style={{ color: isSelected ? palette.primary.contrast : ui.text.secondary }}
        >
          {choice.label}
        </AppText>
      </PressableScale>
    );
  });
  if (wraps) {
    return (
      <View role="tablist" aria-label={label} style={[styles.row, styles.wrapping]}>
        {chips}
      </View>
    );
  }
  return (
    <ScrollView
      horizontal
      role="tablist"
      aria-label={label}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.strip}
      contentContainerStyle={[styles.row, styles.sides]}
    >
      {chips}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0 },
  row: { flexDirection: 'row', gap: SPACING.sm },
  wrapping: { flexWrap: 'wrap' },
  sides: { paddingHorizontal: SPACING.md, paddingVertical: SPACING.sm },
  chip: {
    maxWidth: '100%',
    minHeight: MIN_TOUCH_SIZE,
    justifyContent: 'center',
    paddingHorizontal: SPACING.md,
    borderRadius: BORDER_RADIUS.pill,
  },
});
