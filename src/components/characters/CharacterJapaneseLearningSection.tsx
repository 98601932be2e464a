import { BookOpen, ChatCircle, Info, PencilSimple, TextItalic, TextT } from 'phosphor-react-native';
import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { useTranslation } from '@/i18n';
import { getLearningLevel } from '@/rules/learning/level';
import { BORDER_RADIUS, IconSizes, SPACING, useTheme } from '@/theme';

import { CharacterDetailSection } from './CharacterDetailSection';

const ICONS = { 'hiragana-only': TextT, 'hiragana-katakana': TextItalic, 'basic-kanji': PencilSimple };

const FEATURES = [
  { key: 'conversation', Icon: ChatCircle },
  { key: 'vocabulary', Icon: BookOpen },
  { key: 'grammar', Icon: Info },
] as const;

/** What somebody teaches, and at which level. */
export function CharacterJapaneseLearningSection({ level: stored }: { level: string | undefined }) {
  const { t } = useTranslation();
  const { palette, ui } = useTheme().colors;
  const level = getLearningLevel(stored);
  const [frame, color] =
    level === 'hiragana-only'
      ? [palette.accent.main, palette.accent.text]
      : [palette.info.main, palette.info.text];
  const Icon = ICONS[level];
  return (
    <CharacterDetailSection title={t('character.japaneseLearning.title')} accentColor={frame}>
      <AppText heading preset="bodyLargeBold">
        {t('character.japaneseLearning.levelTitle')}
      </AppText>
      <View style={[styles.level, { backgroundColor: `${frame}20` }]}>
        <Icon size={18} color={color} />
        <View style={styles.texts}>
          <AppText preset="bodyLargeBold" style={{ color }}>
            {t(`character.japaneseLearning.levels.${level}.title`)}
          </AppText>
          <AppText preset="bodySmall" color="secondary">
            {t(`character.japaneseLearning.levels.${level}.description`)}
          </AppText>
        </View>
      </View>
      <View style={[styles.line, { backgroundColor: ui.border }]} />
      <AppText heading preset="bodyLargeBold">
        {t('character.japaneseLearning.aboutTitle')}
      </AppText>
      <AppText>{t('character.japaneseLearning.aboutDescription')}</AppText>
      <View style={styles.features}>
        {FEATURES.map(({ key, Icon: Feature }) => (
          <View key={key} style={styles.feature}>
            <Feature size={IconSizes.xs} color={ui.text.secondary} />
            <AppText preset="bodySmall" style={styles.texts}>
              {t(`character.japaneseLearning.features.${key}`)}
            </AppText>
          </View>
        ))}
      </View>
    </CharacterDetailSection>
  );
}

const styles = StyleSheet.create({
  level: { flexDirection: 'row', gap: SPACING.sm, padding: SPACING.md, borderRadius: BORDER_RADIUS.md },
  texts: { flex: 1 },
  line: { height: 1 },
  features: { gap: SPACING.sm },
  feature: { flexDirection: 'row', alignItems: 'center', gap: SPACING.sm },
});
