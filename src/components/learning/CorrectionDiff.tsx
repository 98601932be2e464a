import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import type { JapaneseLearningCorrection } from '@/rules/learning/learningData';
import { diffCorrection, hasCorrectionChanges } from '@/rules/learning/correctionDiff';
import { BORDER_RADIUS, SPACING, useThemedStyles, type Theme } from '@/theme';

import { ExplainingText, JapaneseText } from './Japanese';

/** What the learner wrote and how it is said, in one line. */
export function CorrectionDiff({ correction }: { correction: JapaneseLearningCorrection }) {
  const styles = useThemedStyles(createStyles);
  const { original, corrected, explanation } = correction;
  const segments = useMemo(() => diffCorrection(original, corrected), [original, corrected]);
  return hasCorrectionChanges(original, corrected) ? (
    <View style={styles.box}>
      <JapaneseText selectable>
        {segments.map(({ type, text }, index) => (
          <JapaneseText
            key={index}
            preset={type === 'added' ? 'bodyLargeBold' : 'bodyLarge'}
            style={styles[type]}
          >
            {text}
          </JapaneseText>
        ))}
      </JapaneseText>
      {explanation ? (
        <ExplainingText selectable preset="bodySmall" color="secondary">
          {explanation}
        </ExplainingText>
      ) : null}
    </View>
  ) : null;
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    box: {
      gap: SPACING.xs,
      padding: SPACING.sm,
      borderWidth: 1,
      borderRadius: BORDER_RADIUS.sm,
      borderColor: colors.ui.border,
    },
    same: {},
    removed: { color: colors.palette.error.text, textDecorationLine: 'line-through' },
    added: { color: colors.palette.success.text },
  });
