import { StyleSheet, View } from 'react-native';

import { IntimacyRadarChart } from '@/components/relationship/IntimacyRadarChart';
import { AppText } from '@/components/shared/AppText';
import { resolveConsistentAxisValues } from '@/constants/intimacyAxes';
import type { useCharacterIntimacy } from '@/hooks/relationship/useCharacterIntimacy';
import { useTranslation } from '@/i18n';
import { formatNumber } from '@/i18n/numbers';
import { getEffectiveAxisLabels } from '@/rules/relationship/axisLabels';
import type { ContentVerdict } from '@/rules/safety/contentPolicy';
import { BORDER_RADIUS, SPACING, useTheme } from '@/theme';

import { CharacterDetailSection, Lines } from './CharacterDetailSection';
import { Bar } from './StatBar';

interface CharacterIntimacySectionProps extends ReturnType<typeof useCharacterIntimacy> {
  consecutiveLoginDays: number;
  /** The character's own names of the axes. */
  customIntimacyAxes?: readonly { label?: string }[];
  verdict: Pick<ContentVerdict, 'romance'>;
}

/** What has grown between the user and a speaker, and what comes next. */
export function CharacterIntimacySection({
  relationship,
  isLoading,
  error,
  progressWithinLevel,
  nextLevel,
  getLevelName,
  getConversationChanges,
  consecutiveLoginDays,
  customIntimacyAxes,
  verdict,
}: CharacterIntimacySectionProps) {
  const { t } = useTranslation();
  const { border } = useTheme().colors.ui;
  const title = t('speakers.characterInfo.intimacyTitle');
  if (!relationship) {
    return (
      <CharacterDetailSection title={title}>
        <AppText color="secondary">
          {t(
            `speakers.characterInfo.${isLoading ? 'loading' : error ? 'intimacyLoadFailed' : 'noConversationYet'}`,
          )}
        </AppText>
      </CharacterDetailSection>
    );
  }
  const { level, intimacy, axisValues } = relationship;
  const labels = getEffectiveAxisLabels(customIntimacyAxes, verdict, (key) => t(`relationship.axis.${key}`));
  const values = resolveConsistentAxisValues(axisValues, intimacy);
  return (
    <CharacterDetailSection title={title}>
      <View style={styles.row}>
        <AppText preset="bodyLargeBold" style={styles.rest}>
          {getLevelName(level)}
        </AppText>
        <AppText preset="bodyLargeBold">{formatNumber(Math.round(intimacy))}</AppText>
      </View>
      <Bar share={progressWithinLevel} label={getLevelName(level)} />
      <AppText preset="bodySmall" color="secondary">
        {t('speakers.characterInfo.streakDays', { days: consecutiveLoginDays })}
      </AppText>
      <View style={styles.chart}>
        <IntimacyRadarChart axisValues={values} axisLabels={labels} size={200} />
      </View>
      <View style={styles.axes}>
        {labels.map((label, axis) => (
          <View key={axis} style={styles.row}>
            <AppText preset="bodySmall" color="secondary" numberOfLines={1} style={styles.rest}>
              {label}
            </AppText>
            <AppText preset="bodySmallBold">{formatNumber(values[axis]!)}</AppText>
          </View>
        ))}
      </View>
      <Lines
        title={t('speakers.characterInfo.conversationChangesTitle')}
        lines={getConversationChanges(level)}
      />
      {nextLevel === null ? (
        <AppText>{t('speakers.characterInfo.maxLevelReached')}</AppText>
      ) : (
        <View style={[styles.next, { borderColor: border }]}>
          <AppText preset="bodySmallBold" color="secondary">
            {getLevelName(nextLevel)}
          </AppText>
          <Lines
            title={t('speakers.characterInfo.nextLevelChangesTitle')}
            lines={getConversationChanges(nextLevel)}
          />
        </View>
      )}
      <Lines
        title={t('speakers.characterInfo.intimacyTipsTitle')}
        lines={[t('speakers.characterInfo.dailyConversationTip'), t('speakers.characterInfo.consecutiveTip')]}
      />
    </CharacterDetailSection>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACING.sm },
  rest: { flex: 1 },
  chart: { alignItems: 'center' },
  axes: { gap: SPACING.xs },
  next: { gap: SPACING.xs, padding: SPACING.md, borderWidth: 1, borderRadius: BORDER_RADIUS.md },
});
