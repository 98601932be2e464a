import { Info } from 'phosphor-react-native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { Card } from '@/components/shared/Card';
import { PressableScale } from '@/components/shared/PressableScale';
import { TextField } from '@/components/shared/TextField';
import { useBuiltInBehaviors } from '@/hooks/relationship/useBuiltInBehaviors';
import { resolveDeviceLanguage, useTranslation } from '@/i18n';
import { showDialog } from '@/platform/dialog';
import type { CustomIntimacyBehaviors, IntimacyBehaviorTexts } from '@/rules/characters/intimacyBehaviors';
import { getBehaviorLanguage } from '@/rules/relationship/behaviors';
import { INTIMACY_LEVELS } from '@/rules/relationship/intimacy';
import { getIntimacyLevelName, getShownLevel } from '@/rules/relationship/levelTexts';
import type { ContentVerdict } from '@/rules/safety/contentPolicy';
import { IconSizes, SPACING, useTheme } from '@/theme';

const MAX_INTIMACY_BEHAVIOR_TEXT_LENGTH = 500;

interface IntimacyBehaviorsSectionProps {
  customIntimacyBehaviors: CustomIntimacyBehaviors | undefined;
  /** Gives the whole row of a level that has changed. */
  onBehaviorsChange: (level: number, behaviors: IntimacyBehaviorTexts) => void;
  /** What the character may be. A friend has the behaviours of friends alone. */
  verdict: ContentVerdict;
  disabled?: boolean;
}

/** Where a character gets behaviours of its own for each level of intimacy. */
export function IntimacyBehaviorsSection({
  customIntimacyBehaviors,
  onBehaviorsChange,
  verdict,
  disabled = false,
}: IntimacyBehaviorsSectionProps) {
  const { t } = useTranslation();
  const { primary } = useTheme().colors.palette;
  const builtIn = useBuiltInBehaviors(verdict);
  const explain = () => {
    const lines = t('character.intimacyBehaviors.infoDescription').split('\n');
    // The last line tells of the level that friends don't have.
    showDialog(
      t('character.intimacyBehaviors.infoTitle'),
      (verdict.romance ? lines : lines.slice(0, -1)).join('\n'),
    );
  };
  return (
    <Card>
      <View style={styles.heading}>
        <AppText heading preset="headingSmall" style={styles.title}>
          {t('character.intimacyBehaviors.title')}
        </AppText>
        <PressableScale accessibilityLabel={t('character.intimacyBehaviors.infoTitle')} onPress={explain}>
          <Info size={IconSizes.lg} color={primary.text} />
        </PressableScale>
      </View>
      <AppText preset="bodySmall" color="secondary">
        {t('character.intimacyBehaviors.description')}
      </AppText>
      {builtIn &&
        INTIMACY_LEVELS.filter((level) => getShownLevel(level, verdict) === level).map((level) => (
          <LevelSection
            key={level}
            title={getIntimacyLevelName(level, t)}
            custom={customIntimacyBehaviors?.[level]}
            builtIn={builtIn(level)}
            onChange={(behaviors) => onBehaviorsChange(level, behaviors)}
            disabled={disabled}
          />
        ))}
    </Card>
  );
}

interface LevelSectionProps {
  title: string;
  custom: IntimacyBehaviorTexts | undefined;
  builtIn: Required<IntimacyBehaviorTexts>;
  onChange: (behaviors: IntimacyBehaviorTexts) => void;
  disabled: boolean;
}

function LevelSection({ title, custom, builtIn, onChange, disabled }: LevelSectionProps) {
  const [language] = useState(() => getBehaviorLanguage(resolveDeviceLanguage()));
  const row = custom ?? builtIn;
  const shown = (row[language] ?? row.en).join('\n');
  /** As it is typed, with blanks and empty lines, for as long as the form holds what came of it. */
  const [typed, setTyped] = useState({ text: shown, shown });

  // Each change is told at once: on phones the field keeps the keyboard when "Save" is pressed.
  function change(text: string) {
    const lines = text
      .split('\n')
      .map((line) => line.trim())
      .filter(Boolean);
    const phrases = lines.length ? lines : builtIn[language];
    setTyped({ text, shown: phrases.join('\n') });
    onChange({ ...builtIn, ...custom, [language]: phrases });
  }

  return (
    <TextField
      multiline
      numberOfLines={4}
      label={title}
      placeholder={builtIn[language].join('\n')}
      value={typed.shown === shown ? typed.text : shown}
      maxLength={MAX_INTIMACY_BEHAVIOR_TEXT_LENGTH}
      editable={!disabled}
      onChangeText={change}
      onBlur={() => setTyped({ text: shown, shown })}
      style={disabled && styles.pale}
    />
  );
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', gap: SPACING.sm },
  title: { flex: 1 },
  pale: { opacity: 0.5 },
});
