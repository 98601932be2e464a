import { Flame, Trash } from 'phosphor-react-native';
import { memo, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { ExplainingText, JapaneseText, WithJapanese } from '@/components/learning/Japanese';
import { AppText } from '@/components/shared/AppText';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { Notice } from '@/components/shared/Notice';
import { PressableScale } from '@/components/shared/PressableScale';
import { Screen } from '@/components/shared/Screen';
import { useBottomInset } from '@/hooks/ui/useBottomInset';
import { useFirstTap } from '@/hooks/ui/useFirstTap';
import { useSteady } from '@/hooks/ui/useSteady';
import { useVocabulary } from '@/hooks/vocabulary/useVocabulary';
import { useTranslation } from '@/i18n';
import { formatNumber } from '@/i18n/numbers';
import { isMastered, type VocabularyEntry } from '@/rules/vocabulary/reviewSchedule';
import { BORDER_RADIUS, IconSizes, MIN_TOUCH_SIZE, SPACING, useTheme } from '@/theme';

import { VocabularyReview } from './VocabularyReview';

/** The learner's saved words, and how far they are with them. */
export function VocabularyScreen() {
  const vocabulary = useVocabulary();
  const { entries, dueEntries, review } = vocabulary;
  /** The words under review, as they were due at its start. */
  const [reviewed, setReviewed] = useState<string[] | null>(null);
  return (
    <WithJapanese>
      <Screen scrolls={false}>
        {reviewed ? (
          <VocabularyReview
            ids={reviewed}
            entries={entries}
            review={review}
            onEnd={() => setReviewed(null)}
          />
        ) : (
          <Words {...vocabulary} startReview={() => setReviewed(dueEntries.map(({ id }) => id))} />
        )}
      </Screen>
    </WithJapanese>
  );
}

type WordsProps = ReturnType<typeof useVocabulary> & { startReview: () => void };

function Words(props: WordsProps) {
  const { t } = useTranslation();
  const paddingBottom = useBottomInset();
  const onTap = useFirstTap();
  // The next word moves up below the finger.
  const { remove } = useSteady({ remove: (id: string) => onTap(() => props.remove(id)) });
  return (
    <FlatList
      data={props.entries}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <Word entry={item} remove={remove} />}
      ListHeaderComponent={<Head {...props} />}
      ListEmptyComponent={
        <Notice title={t('japaneseLearning.vEmptyTitle')} message={t('japaneseLearning.vEmptyBody')} />
      }
      contentContainerStyle={[styles.list, { paddingBottom }]}
    />
  );
}

function Head({ entries, dueEntries, streakDays, savedToday, reviewedToday, startReview }: WordsProps) {
  const { t } = useTranslation();
  const due = dueEntries.length;
  return (
    <View style={styles.head}>
      <View style={styles.counts}>
        <Count isStreak value={streakDays} label={t('japaneseLearning.vStreak', { n: streakDays })} />
        <Count value={savedToday} label={t('japaneseLearning.vTodaySaved')} />
        <Count value={reviewedToday} label={t('japaneseLearning.vTodayReviewed')} />
      </View>
      {due ? (
        <IconTextButton
          fullWidth
          title={`${t('japaneseLearning.vStartReview')} · ${t('japaneseLearning.vDue', { n: due })}`}
          onPress={startReview}
        />
      ) : entries.length ? (
        <AppText color="secondary" style={styles.centred}>
          {t('japaneseLearning.vAllCaughtUp')}
        </AppText>
      ) : null}
    </View>
  );
}

function Count({ value, label, isStreak }: { value: number; label: string; isStreak?: boolean }) {
  const { palette, ui } = useTheme().colors;
  return (
    <View accessible style={[styles.count, { backgroundColor: ui.background.card }]}>
      <View style={styles.value}>
        {isStreak ? <Flame size={IconSizes.md} weight="fill" color={palette.primary.main} /> : null}
        <AppText preset="headingLarge">{formatNumber(value)}</AppText>
      </View>
      <AppText preset="caption" color="secondary" style={styles.centred}>
        {label}
      </AppText>
    </View>
  );
}

const Word = memo(function Word({ entry, remove }: { entry: VocabularyEntry; remove: (id: string) => void }) {
  const { t } = useTranslation();
  const { palette, ui } = useTheme().colors;
  const { id, word, reading, meaning } = entry;
  return (
    <View style={[styles.row, { backgroundColor: ui.background.card }]}>
      <View style={styles.texts}>
        <JapaneseText selectable preset="bodyLargeBold">
          {word}
          {reading && reading !== word ? (
            <JapaneseText preset="bodySmall" color="secondary">{` (${reading})`}</JapaneseText>
          ) : null}
        </JapaneseText>
        {meaning ? (
          <ExplainingText selectable preset="bodyMedium" color="secondary">
            {meaning}
          </ExplainingText>
        ) : null}
        {isMastered(entry) ? (
          <AppText preset="captionBold" style={{ color: palette.success.text }}>
            {t('japaneseLearning.vMastered')}
          </AppText>
        ) : null}
      </View>
      <PressableScale
        accessibilityLabel={`${t('japaneseLearning.vRemove')}: ${word}`}
        onPress={() => remove(id)}
        style={styles.remove}
      >
        <Trash size={IconSizes.md} color={ui.text.secondary} />
      </PressableScale>
    </View>
  );
});

const styles = StyleSheet.create({
  list: { flexGrow: 1, gap: SPACING.sm, padding: SPACING.md },
  head: { gap: SPACING.md, marginBottom: SPACING.sm },
  counts: { flexDirection: 'row', gap: SPACING.sm },
  count: {
    flex: 1,
    alignItems: 'center',
    gap: SPACING.xs,
    paddingHorizontal: SPACING.xs,
    paddingVertical: SPACING.md,
    borderRadius: BORDER_RADIUS.lg,
  },
  value: { flexDirection: 'row', alignItems: 'center', gap: SPACING.xs },
  centred: { textAlign: 'center' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.sm,
    paddingStart: SPACING.md,
    paddingVertical: SPACING.sm,
    borderRadius: BORDER_RADIUS.lg,
  },
  texts: { flex: 1 },
  remove: {
    width: MIN_TOUCH_SIZE,
    height: MIN_TOUCH_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
