import { BookmarkSimple, Check } from 'phosphor-react-native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppBottomSheet } from '@/components/shared/AppBottomSheet';
import { AppText } from '@/components/shared/AppText';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { useVocabulary } from '@/hooks/vocabulary/useVocabulary';
import { useTranslation } from '@/i18n';
import type { VocabularyWordInput } from '@/rules/vocabulary/reviewSchedule';
import { IconSizes, SPACING, useTheme } from '@/theme';

import { ExplainingText, JapaneseText, useJapanese, WithJapanese } from './Japanese';

interface DictionarySheetProps {
  /** The sheet is there as long as a word is. */
  word: VocabularyWordInput | null;
  onClose: () => void;
}

/** What a word means. It can be kept for later. */
export function DictionarySheet({ word, onClose }: DictionarySheetProps) {
  return (
    <AppBottomSheet
      isVisible={!!word}
      onClose={onClose}
      title={word?.word}
      titleProps={useJapanese('headingLarge')}
    >
      <WithJapanese>{word ? <Entry {...word} /> : null}</WithJapanese>
    </AppBottomSheet>
  );
}

function Entry(word: VocabularyWordInput) {
  const { t } = useTranslation();
  const { palette, ui } = useTheme().colors;
  const { isSaved, save } = useVocabulary();
  const { reading, meaning, example } = word;
  const isKept = isSaved(word.word, reading);
  return (
    <View style={styles.entry}>
      {reading && reading !== word.word ? (
        <JapaneseText selectable color="secondary">
          {reading}
        </JapaneseText>
      ) : null}
      <Part label={t('japaneseLearning.dictMeaning')}>
        <ExplainingText selectable>{meaning}</ExplainingText>
      </Part>
      {example ? (
        <Part label={t('japaneseLearning.dictExample')}>
          <JapaneseText selectable>{example}</JapaneseText>
        </Part>
      ) : null}
      <IconTextButton
        fullWidth
        haptic="light"
        variant={isKept ? 'outline' : 'primary'}
        disabled={isKept}
        title={t(isKept ? 'japaneseLearning.dictSaved' : 'japaneseLearning.dictSave')}
        leftIcon={
          isKept ? (
            <Check size={IconSizes.md} color={ui.text.secondary} />
          ) : (
            <BookmarkSimple size={IconSizes.md} weight="fill" color={palette.primary.contrast} />
          )
        }
        onPress={() => save(word)}
      />
    </View>
  );
}

function Part({ label, children }: { label: string; children: ReactNode }) {
  return (
    <View>
      <AppText preset="captionBold" color="secondary">
        {label}
      </AppText>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ entry: { gap: SPACING.md } });
