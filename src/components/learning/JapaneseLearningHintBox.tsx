import { useRouter } from 'expo-router';
import {
  BookmarkSimple,
  BookOpen,
  CaretDown,
  CaretUp,
  ChatCircleText,
  Info,
  PencilSimple,
  Translate,
  type Icon,
} from 'phosphor-react-native';
import { memo, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { HapticSwitch } from '@/components/shared/HapticSwitch';
import { PressableScale } from '@/components/shared/PressableScale';
import { useVocabulary } from '@/hooks/vocabulary/useVocabulary';
import { useTranslation } from '@/i18n';
import { Unhurried } from '@/platform/fadingRows';
import { hasCorrectionChanges } from '@/rules/learning/correctionDiff';
import type {
  JapaneseLearningData,
  JapaneseLearningToken,
  VocabularyHint,
} from '@/rules/learning/learningData';
import type { VocabularyWordInput } from '@/rules/vocabulary/reviewSchedule';
import { BORDER_RADIUS, IconSizes, MIN_TOUCH_SIZE, PRESS_SCALE, SPACING, useTheme } from '@/theme';

import { CorrectionDiff } from './CorrectionDiff';
import { DictionarySheet } from './DictionarySheet';
import { ExplainingText, JapaneseText, WithJapanese } from './Japanese';
import { RubyText } from './RubyText';

type Data = Required<JapaneseLearningData>;

interface HintBoxProps {
  data: Data;
  /** It opens and closes with every change of this, too. */
  defaultExpanded?: boolean;
  /** Takes what the learner could say next. */
  onInsert?: (text: string) => void;
}

/** What a reply of the lesson means, how it is read, and what can be said next. */
export const JapaneseLearningHintBox = memo(function JapaneseLearningHintBox({
  data,
  defaultExpanded = true,
  onInsert,
}: HintBoxProps) {
  const { t } = useTranslation();
  const { ui, palette } = useTheme().colors;
  const [isOpen, setOpen] = useState(defaultExpanded);
  const [wasExpanded, setWasExpanded] = useState(defaultExpanded);
  if (wasExpanded !== defaultExpanded) {
    setWasExpanded(defaultExpanded);
    setOpen(defaultExpanded);
  }
  /** Undefined until the first word is looked up. */
  const [word, setWord] = useState<VocabularyWordInput | null>();
  const Caret = isOpen ? CaretUp : CaretDown;
  return (
    <View style={[styles.box, { backgroundColor: ui.background.paper, borderColor: ui.border }]}>
      <PressableScale
        aria-expanded={isOpen}
        accessibilityLabel={t('chat.japaneseLearning.hintBox.title')}
        scaleTo={PRESS_SCALE.subtle}
        onPress={() => setOpen(!isOpen)}
        style={styles.header}
      >
        <Unhurried height={IconSizes.sm}>
          <BookOpen size={IconSizes.sm} color={palette.primary.text} />
          <AppText preset="bodySmallBold" style={styles.shrinking}>
            {t('chat.japaneseLearning.hintBox.title')}
          </AppText>
          {data.jlpt ? (
            <AppText preset="micro" color="secondary" style={[styles.badge, { borderColor: ui.border }]}>
              {`JLPT ${data.jlpt}`}
            </AppText>
          ) : null}
          <Caret size={IconSizes.xs} color={ui.text.secondary} style={styles.caret} />
        </Unhurried>
      </PressableScale>
      {isOpen || word !== undefined ? (
        // The chat itself may be no lesson any more.
        <WithJapanese>
          {isOpen ? <Hints data={data} lookUp={setWord} onInsert={onInsert} /> : null}
          {word === undefined ? null : <DictionarySheet word={word} onClose={() => setWord(null)} />}
        </WithJapanese>
      ) : null}
    </View>
  );
});

interface HintsProps {
  data: Data;
  lookUp: (word: VocabularyWordInput) => void;
  onInsert?: (text: string) => void;
}

function Hints({ data, lookUp, onInsert }: HintsProps) {
  const { t } = useTranslation();
  const router = useRouter();
  const { palette } = useTheme().colors;
  const { showFurigana, setFurigana, isSaved } = useVocabulary();
  const { reading, hintText, userFeedback, grammarTip, nextPrompt, culturalNote } = data;
  const tokens = data.tokens.filter(({ surface }) => surface);
  const hints = data.vocabularyHints.filter((hint) => hint.word && hint.reading);
  const corrections = data.corrections.filter((each) => hasCorrectionChanges(each.original, each.corrected));

  function lookUpToken({ surface, reading: own, meaning }: JapaneseLearningToken) {
    const hint = hints.find((each) => each.word === surface);
    lookUp({ word: surface, reading: own || hint?.reading || surface, meaning, example: hint?.example });
  }

  return (
    <View style={styles.body}>
      {tokens.length ? (
        <View>
          <View style={styles.line}>
            <AppText preset="caption" color="secondary">
              {t('japaneseLearning.furigana')}
            </AppText>
            <HapticSwitch
              accessibilityLabel={t('japaneseLearning.furigana')}
              value={showFurigana}
              onValueChange={setFurigana}
            />
          </View>
          <RubyText tokens={tokens} showFurigana={showFurigana} onTokenPress={lookUpToken} />
        </View>
      ) : reading ? (
        <JapaneseText selectable>{reading}</JapaneseText>
      ) : null}
      {hintText ? (
        <Section isFirst icon={Translate} isPrimary label={t('japaneseLearning.translation')}>
          <ExplainingText selectable>{hintText}</ExplainingText>
        </Section>
      ) : null}
      {corrections.length ? (
        <Section icon={PencilSimple} label={t('japaneseLearning.correction')}>
          {corrections.map((correction, index) => (
            <CorrectionDiff key={index} correction={correction} />
          ))}
        </Section>
      ) : null}
      {userFeedback ? (
        <Section icon={ChatCircleText} label={t('chat.japaneseLearning.hintBox.userFeedback')}>
          <ExplainingText selectable>{userFeedback}</ExplainingText>
        </Section>
      ) : null}
      {grammarTip ? (
        <Section icon={PencilSimple} label={t('chat.japaneseLearning.hintBox.grammarTip')}>
          <ExplainingText selectable preset="bodySmall" color="secondary">
            {grammarTip}
          </ExplainingText>
        </Section>
      ) : null}
      {hints.length ? (
        <Section icon={BookmarkSimple} label={t('chat.japaneseLearning.hintBox.vocabularyTitle')}>
          {hints.map((hint, index) => (
            <Hint
              key={index}
              hint={hint}
              isSaved={isSaved(hint.word, hint.reading)}
              onPress={() => lookUp(hint)}
            />
          ))}
          <PressableScale
            accessibilityRole="link"
            onPress={() => router.push('/vocabulary')}
            style={styles.link}
          >
            <AppText preset="bodySmallBold" style={{ color: palette.primary.text }}>
              {t('japaneseLearning.vOpen')}
            </AppText>
          </PressableScale>
        </Section>
      ) : null}
      {nextPrompt ? (
        <Section icon={ChatCircleText} isPrimary label={t('chat.japaneseLearning.hintBox.nextPrompt')}>
          <PressableScale
            accessibilityLabel={`${t('japaneseLearning.insertPrompt')}: ${nextPrompt}`}
            disabled={!onInsert}
            onPress={() => onInsert?.(nextPrompt)}
            style={[styles.prompt, { borderColor: palette.primary.main }]}
          >
            <JapaneseText>{nextPrompt}</JapaneseText>
            <AppText preset="captionBold" style={{ color: palette.primary.text }}>
              {t('japaneseLearning.insertPrompt')}
            </AppText>
          </PressableScale>
        </Section>
      ) : null}
      {culturalNote ? (
        <Section icon={Info} label={t('chat.japaneseLearning.hintBox.culturalNote')}>
          <ExplainingText selectable preset="bodySmall" color="secondary">
            {culturalNote}
          </ExplainingText>
        </Section>
      ) : null}
    </View>
  );
}

interface SectionProps {
  icon: Icon;
  label: string;
  isPrimary?: boolean;
  /** Nothing parts it from what stands above. */
  isFirst?: boolean;
  children: ReactNode;
}

function Section({ icon: SectionIcon, label, isPrimary, isFirst, children }: SectionProps) {
  const { palette, ui } = useTheme().colors;
  const color = isPrimary ? palette.primary.text : ui.text.secondary;
  return (
    <>
      {isFirst ? null : <View style={[styles.divider, { backgroundColor: ui.divider }]} />}
      <View style={styles.section}>
        <View style={styles.label}>
          <SectionIcon size={IconSizes.xs} color={color} />
          <AppText heading preset="captionBold" style={[styles.shrinking, { color }]}>
            {label}
          </AppText>
        </View>
        {children}
      </View>
    </>
  );
}

interface HintProps {
  hint: VocabularyHint;
  isSaved: boolean;
  onPress: () => void;
}

function Hint({ hint: { word, reading, meaning }, isSaved, onPress }: HintProps) {
  const { palette, ui } = useTheme().colors;
  // Many words are written as they are read.
  const spoken = reading === word ? '' : ` (${reading})`;
  return (
    <PressableScale
      accessibilityLabel={`${word}${spoken} ${meaning}`.trim()}
      haptic="selection"
      scaleTo={PRESS_SCALE.subtle}
      onPress={onPress}
      style={styles.hint}
    >
      <View style={styles.grown}>
        <JapaneseText>
          {word}
          <JapaneseText preset="bodySmall" color="secondary">
            {spoken}
          </JapaneseText>
        </JapaneseText>
        {meaning ? (
          <ExplainingText preset="bodySmall" color="secondary">
            {meaning}
          </ExplainingText>
        ) : null}
      </View>
      <BookmarkSimple
        size={IconSizes.md}
        weight={isSaved ? 'fill' : 'regular'}
        color={isSaved ? palette.primary.main : ui.text.secondary}
      />
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  box: { paddingHorizontal: SPACING.md, borderWidth: 1, borderRadius: BORDER_RADIUS.lg },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.sm,
    minHeight: MIN_TOUCH_SIZE,
    paddingVertical: SPACING.xs,
  },
  shrinking: { flexShrink: 1 },
  caret: { marginStart: 'auto' },
  badge: { flexShrink: 0, paddingHorizontal: SPACING.sm, borderWidth: 1, borderRadius: BORDER_RADIUS.pill },
  body: { gap: SPACING.sm, paddingBottom: SPACING.md },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  section: { gap: SPACING.xs },
  label: { flexDirection: 'row', alignItems: 'center', gap: SPACING.xs },
  divider: { height: StyleSheet.hairlineWidth },
  hint: { flexDirection: 'row', alignItems: 'center', gap: SPACING.sm, minHeight: MIN_TOUCH_SIZE },
  grown: { flex: 1 },
  link: { alignSelf: 'flex-end', justifyContent: 'center', minHeight: MIN_TOUCH_SIZE },
  prompt: {
    gap: SPACING.xs,
    padding: SPACING.sm,
    borderWidth: 1,
    borderRadius: BORDER_RADIUS.md,
  },
});
