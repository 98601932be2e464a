import { Eye, EyeSlash } from 'phosphor-react-native';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { PressableScale } from '@/components/shared/PressableScale';
import { loadToneTexts } from '@/content/relationship';
import { useTranslation } from '@/i18n';
import type { CustomIntimacyBehaviors } from '@/rules/characters/intimacyBehaviors';
import { generateIntimacySpecialBehaviors } from '@/rules/relationship/behaviors';
import type { ToneTexts } from '@/rules/relationship/tone';
import type { ContentVerdict } from '@/rules/safety/contentPolicy';
import { logger } from '@/services/shared/logger';
import { BORDER_RADIUS, IconSizes, PRESS_SCALE, SPACING, useTheme } from '@/theme';

import { CharacterDetailSection } from './CharacterDetailSection';

interface CharacterIntimacyResponseStyleSectionProps {
  intimacyLevel: number;
  levelName: string;
  verdict: ContentVerdict;
  customIntimacyBehaviors?: CustomIntimacyBehaviors;
}

/** How the character behaves towards the user by now: covered, as it gives some of the play away. */
export function CharacterIntimacyResponseStyleSection({
  intimacyLevel,
  levelName,
  verdict,
  customIntimacyBehaviors,
}: CharacterIntimacyResponseStyleSectionProps) {
  const { t, i18n } = useTranslation();
  const { nuvel, ui } = useTheme().colors;
  const { language } = i18n;
  const [isRevealed, setRevealed] = useState(false);
  const [texts, setTexts] = useState<{ of: string; tone: ToneTexts }>();
  useEffect(() => {
    let isShown = true;
    loadToneTexts(language).then(
      (tone) => isShown && setTexts({ of: language, tone }),
      (error) => logger.error('BEHAVIORS_NOT_LOADED', error),
    );
    return () => {
      isShown = false;
    };
  }, [language]);

  const title = t('character.intimacyResponseStyle.title');
  const Icon = isRevealed ? Eye : EyeSlash;
  const told =
    texts?.of === language
      ? generateIntimacySpecialBehaviors(
          texts.tone,
          intimacyLevel,
          language,
          verdict,
          customIntimacyBehaviors,
        ) || t('character.intimacyResponseStyle.noStyle')
      : '';
  return (
    <CharacterDetailSection
      title={title}
      subtitle={t('character.intimacyResponseStyle.subtitle', { level: levelName })}
    >
      <PressableScale
        accessibilityRole="button"
        accessibilityLabel={isRevealed ? undefined : title}
        aria-expanded={isRevealed}
        scaleTo={PRESS_SCALE.subtle}
        onPress={() => setRevealed(!isRevealed)}
        style={[styles.panel, { backgroundColor: nuvel.lavender }, !isRevealed && styles.cover]}
      >
        {isRevealed ? <AppText style={styles.text}>{told}</AppText> : null}
        <Icon size={isRevealed ? IconSizes.xs : IconSizes.lg} color={ui.text.secondary} />
      </PressableScale>
    </CharacterDetailSection>
  );
}

const styles = StyleSheet.create({
  panel: {
    flexDirection: 'row',
    gap: SPACING.sm,
    minHeight: 96,
    padding: SPACING.md,
    borderRadius: BORDER_RADIUS.md,
  },
  cover: { alignItems: 'center', justifyContent: 'center' },
  text: { flex: 1 },
});
