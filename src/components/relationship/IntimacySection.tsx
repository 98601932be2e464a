import { ChatCircleDots, Flame, Gift, SunHorizon } from 'phosphor-react-native';
import { Image, StyleSheet, View } from 'react-native';

import { levelEmblems } from '@/assets/gifts';
import { AppText } from '@/components/shared/AppText';
import { Card } from '@/components/shared/Card';
import { resolveConsistentAxisValues, type AxisTarget } from '@/constants/intimacyAxes';
import { useTranslation } from '@/i18n';
import { formatNumber } from '@/i18n/numbers';
import { getEffectiveAxisLabels } from '@/rules/relationship/axisLabels';
import {
  calculateProgressWithinLevel,
  getNextLevel,
  getRemainingToNextLevel,
  INTIMACY_LEVELS,
} from '@/rules/relationship/intimacy';
import { getIntimacyLevelKey, getIntimacyLevelName, getShownLevel } from '@/rules/relationship/levelTexts';
import type { ContentVerdict } from '@/rules/safety/contentPolicy';
import { isCount } from '@/rules/shared/values';
import { BORDER_RADIUS, IconSizes, SPACING, useTheme } from '@/theme';
import { getIntimacyLevelColor } from '@/theme/intimacyLevelColor';

import { IntimacyRadarChart } from './IntimacyRadarChart';

export interface IntimacySectionProps {
  intimacy?: number;
  /** Missing until the relationship has been read. */
  level?: number;
  streakDays?: number;
  axisValues?: readonly number[];
  /** The character's own names of the axes. */
  customIntimacyAxes?: readonly { label?: string }[];
  /** With somebody who stays a friend the levels end with the best friend. */
  verdict: Pick<ContentVerdict, 'romance'>;
}

const countOf = (value: unknown) => (isCount(value) ? value : 0);

const GAINS = [
  { key: 'howMessage', target: 0, Icon: ChatCircleDots },
  { key: 'howLogin', target: 3, Icon: SunHorizon },
  { key: 'howStreak', target: 'all', Icon: Flame },
  { key: 'howGift', target: null, Icon: Gift },
] as const satisfies { key: string; target: AxisTarget | null; Icon: unknown }[];

/** How close the user and a character are, and how they get closer. */
export function IntimacySection({
  intimacy,
  level,
  streakDays,
  axisValues,
  customIntimacyAxes,
  verdict,
}: IntimacySectionProps) {
  const { t } = useTranslation();
  const points = countOf(intimacy);
  const labels = getEffectiveAxisLabels(customIntimacyAxes, verdict, (key) => t(`relationship.axis.${key}`));
  const values = resolveConsistentAxisValues(axisValues, points);
  return (
    <View style={styles.section}>
      {level === undefined ? null : (
        <Level points={points} level={level} days={Math.floor(countOf(streakDays))} verdict={verdict} />
      )}

      <AppText heading preset="bodyLargeBold">
        {t('relationship.sheet.howTitle')}
      </AppText>
      <View style={styles.tiles}>
        {GAINS.map(({ key, target, Icon }) => (
          <Gain
            key={key}
            Icon={Icon}
            title={t(`relationship.sheet.${key}`)}
            gain={t(`relationship.sheet.${key}Value`)}
            axis={target === null ? null : target === 'all' ? t('relationship.axisAll') : labels[target]}
          />
        ))}
      </View>

      <AppText heading preset="bodyLargeBold">
        {t('relationship.sheet.breakdownTitle')}
      </AppText>
      <Card style={styles.breakdown}>
        <IntimacyRadarChart
          axisValues={values}
          axisLabels={labels}
          size={124}
          variant="nuvel"
          showLabels={false}
        />
        <View style={styles.axes}>
          {labels.map((label, axis) => (
            <View key={axis} style={styles.axis}>
              <AppText preset="bodySmall" color="secondary" style={styles.rest}>
                {label}
              </AppText>
              <AppText preset="bodySmallBold">{formatNumber(values[axis]!)}</AppText>
            </View>
          ))}
        </View>
      </Card>
      <AppText preset="caption" color="secondary">
        {t('relationship.sheet.breakdownNote')}
      </AppText>
    </View>
  );
}

interface LevelProps extends Required<Pick<IntimacySectionProps, 'level' | 'verdict'>> {
  points: number;
  days: number;
}

function Level({ points, level, days, verdict }: LevelProps) {
  const { t } = useTranslation();
  const theme = useTheme();
  const { palette, ui } = theme.colors;
  const shown = getShownLevel(level, verdict);
  const journey = INTIMACY_LEVELS.filter((each) => getShownLevel(each, verdict) === each);
  const next = getNextLevel(shown);
  const nextShown = next !== null && journey.includes(next) ? next : null;
  const remaining = nextShown === null ? null : getRemainingToNextLevel(points, level);
  const progress = calculateProgressWithinLevel(points, level);
  const color = getIntimacyLevelColor(shown, theme);
  const nameOf = (each: number) => getIntimacyLevelName(each, t);
  return (
    <>
      <Card style={styles.hero}>
        <Image aria-hidden source={levelEmblems[shown]!} style={styles.emblem} />
        <View style={styles.rest}>
          <AppText preset="headingSmall" numberOfLines={1}>
            {nameOf(shown)}
          </AppText>
          <View style={styles.row}>
            <AppText preset="display">{formatNumber(Math.round(points))}</AppText>
            {days > 0 ? (
              <View style={[styles.chip, styles.row, { backgroundColor: palette.secondary.light }]}>
                <Flame size={IconSizes.xs} weight="fill" color={palette.secondary.text} />
                <AppText preset="captionBold" style={{ color: palette.secondary.text }}>
                  {t('chat.intimacy.streak', { days })}
                </AppText>
              </View>
            ) : null}
          </View>
          {remaining === null ? null : (
            <>
              <View
                accessible
                role="progressbar"
                aria-valuemin={0}
                aria-valuemax={100}
                aria-valuenow={Math.round(progress * 100)}
                style={[styles.track, { backgroundColor: ui.background.default }]}
              >
                <View style={[styles.bar, { width: `${progress * 100}%`, backgroundColor: color }]} />
              </View>
              <AppText preset="caption" color="secondary">
                {t('chat.intimacy.remaining', { points: Math.ceil(remaining) })}
              </AppText>
            </>
          )}
        </View>
      </Card>

      <View style={styles.journey}>
        {journey.map((each) => (
          <View
            key={each}
            accessible
            role="img"
            aria-label={nameOf(each)}
            style={[
              styles.stop,
              each === shown && { borderColor: palette.primary.main, backgroundColor: palette.primary.light },
            ]}
          >
            <Image source={levelEmblems[each]!} style={[styles.stopEmblem, each > shown && styles.ahead]} />
          </View>
        ))}
      </View>

      <Card style={styles.stage}>
        <AppText preset="captionBold" style={{ color: palette.primary.text }}>
          {t('relationship.sheet.nowLabel')}
        </AppText>
        <AppText preset="bodySmall">{t(`relationship.sheet.hint.${getIntimacyLevelKey(shown)}`)}</AppText>
      </Card>
      <View style={[styles.stage, styles.outlined, { borderColor: ui.border }]}>
        <AppText preset="captionBold" color="secondary">
          {nextShown === null
            ? t('relationship.sheet.maxLabel')
            : t('relationship.sheet.nextLabel', { level: nameOf(nextShown) })}
        </AppText>
        {nextShown === null ? null : (
          <AppText preset="bodySmall" color="secondary">
            {t(`relationship.sheet.hint.${getIntimacyLevelKey(nextShown)}`)}
          </AppText>
        )}
      </View>
    </>
  );
}

interface GainProps {
  Icon: typeof Gift;
  title: string;
  gain: string;
  axis?: string | null;
}

function Gain({ Icon, title, gain, axis }: GainProps) {
  const { palette } = useTheme().colors;
  return (
    <Card style={styles.tile}>
      <View style={[styles.icon, { backgroundColor: palette.primary.light }]}>
        <Icon size={IconSizes.sm} weight="fill" color={palette.primary.text} />
      </View>
      <AppText preset="caption" color="secondary">
        {title}
      </AppText>
      <AppText preset="bodySmallBold">{gain}</AppText>
      {axis ? (
        <AppText
          preset="micro"
          style={[styles.chip, { backgroundColor: palette.accent.light, color: palette.accent.text }]}
        >
          {axis}
        </AppText>
      ) : null}
    </Card>
  );
}

const styles = StyleSheet.create({
  section: { gap: SPACING.md },
  rest: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACING.xs },
  hero: { flexDirection: 'row', alignItems: 'center' },
  emblem: { width: 88, height: 88 },
  chip: {
    paddingHorizontal: SPACING.sm,
    paddingVertical: SPACING.xxs,
    borderRadius: BORDER_RADIUS.pill,
    overflow: 'hidden',
  },
  track: { height: 6, marginVertical: SPACING.xs, borderRadius: BORDER_RADIUS.pill, overflow: 'hidden' },
  bar: { height: '100%', borderRadius: BORDER_RADIUS.pill },
  journey: { flexDirection: 'row', justifyContent: 'space-between' },
  stop: {
    flexBasis: 48,
    flexShrink: 1,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: 'transparent',
    borderRadius: BORDER_RADIUS.md,
  },
  stopEmblem: { width: 36, height: 36 },
  ahead: { opacity: 0.3 },
  stage: { gap: SPACING.xs },
  outlined: { padding: SPACING.md, borderWidth: 1, borderRadius: BORDER_RADIUS.xxl },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACING.sm },
  tile: { flexBasis: '47%', flexGrow: 1, alignItems: 'flex-start', gap: SPACING.xs },
  icon: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BORDER_RADIUS.pill,
  },
  breakdown: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center' },
  axes: { flexGrow: 1, minWidth: 140, gap: SPACING.xs },
  axis: { flexDirection: 'row', gap: SPACING.sm },
});
