import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { ExplainingText, JapaneseText } from '@/components/learning/Japanese';
import { AppText } from '@/components/shared/AppText';
import { Card } from '@/components/shared/Card';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { Notice } from '@/components/shared/Notice';
import { useBottomInset } from '@/hooks/ui/useBottomInset';
import { useFirstTap } from '@/hooks/ui/useFirstTap';
import { useTranslation } from '@/i18n';
import { formatNumber } from '@/i18n/numbers';
import type { VocabularyEntry } from '@/rules/vocabulary/reviewSchedule';
import { SPACING, useTheme } from '@/theme';

interface VocabularyReviewProps {
  ids: readonly string[];
  entries: readonly VocabularyEntry[];
  review: (id: string, correct: boolean) => void;
  onEnd: () => void;
}

/** One word after another: does the learner still know it? */
export function VocabularyReview({ ids, entries, review, onEnd }: VocabularyReviewProps) {
  const { t } = useTranslation();
  const { palette } = useTheme().colors;
  const paddingBottom = useBottomInset();
  const [done, setDone] = useState(0);
  const [isRevealed, setRevealed] = useState(false);
  const turn = useFirstTap();
  const entry = entries.find(({ id }) => id === ids[done]);

  if (!entry) {
    return (
      <Notice
        guide="lesson"
        title={t('japaneseLearning.vReviewDone')}
        message={t(done === 1 ? 'japaneseLearning.vReviewDoneOne' : 'japaneseLearning.vReviewDoneBody', {
          n: done,
        })}
        action={t('japaneseLearning.vBack')}
        onAction={onEnd}
      />
    );
  }

  const { id, word, reading, meaning, example } = entry;
  const answer = (isRemembered: boolean) =>
    turn(() => {
      review(id, isRemembered);
      setDone(done + 1);
      setRevealed(false);
    });

  return (
    <View style={[styles.review, { paddingBottom }]}>
      <AppText preset="bodySmallMedium" color="secondary" style={styles.centred}>
        {`${formatNumber(done + 1)} / ${formatNumber(ids.length)}`}
      </AppText>
      <Card style={styles.card}>
        <ScrollView contentContainerStyle={styles.content}>
          <JapaneseText selectable preset="display" style={styles.centred}>
            {word}
          </JapaneseText>
          {isRevealed ? (
            <>
              {reading && reading !== word ? (
                <JapaneseText selectable preset="headingSmall" color="secondary" style={styles.centred}>
                  {reading}
                </JapaneseText>
              ) : null}
              <ExplainingText
                selectable
                preset="headingMedium"
                style={[styles.centred, { color: palette.primary.text }]}
              >
                {meaning}
              </ExplainingText>
              {example ? (
                <JapaneseText selectable style={styles.centred}>
                  {example}
                </JapaneseText>
              ) : null}
            </>
          ) : null}
        </ScrollView>
      </Card>
      {isRevealed ? (
        <View style={styles.answers}>
          <IconTextButton
            variant="outline"
            haptic="light"
            title={t('japaneseLearning.vForgot')}
            onPress={() => answer(false)}
            style={styles.answer}
          />
          <IconTextButton
            title={t('japaneseLearning.vRemembered')}
            onPress={() => answer(true)}
            style={styles.answer}
          />
        </View>
      ) : (
        <IconTextButton
          fullWidth
          title={t('japaneseLearning.vShowAnswer')}
          onPress={() => turn(() => setRevealed(true))}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  review: { flex: 1, gap: SPACING.md, padding: SPACING.md },
  centred: { textAlign: 'center' },
  card: { flex: 1 },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: SPACING.md },
  answers: { flexDirection: 'row', gap: SPACING.sm },
  answer: { flex: 1 },
});
