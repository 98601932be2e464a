import { Clock, Gift } from 'phosphor-react-native';
import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { PointsIcon } from '@/components/shared/PointsIcon';
import { getNextJstMidnight } from '@/constants/japanTime';
import { useTranslation } from '@/i18n';
import { formatNumber } from '@/i18n/numbers';
import {
  DAILY_LOGIN_BONUS_CYCLE_LENGTH,
  DAILY_LOGIN_BONUS_REWARDS,
  isCycleComplete,
} from '@/rules/points/dailyLoginBonus';
import { applyStreakMultiplier, calculateStreakMultiplier } from '@/rules/points/streakMultiplier';
import { formatTime } from '@/services/shared/dates';
import { IconSizes, SPACING, useTheme } from '@/theme';

import { Confetti } from './Confetti';
import { DailyLoginBonusGrid } from './DailyLoginBonusGrid';
import { PointsSectionCard } from './PointsSection';

interface StreakInfoCardProps {
  streakDays: number;
  claimedDays: readonly number[];
  /** Today's day of the cycle; null until it is known. */
  today: number | null;
  canClaim: boolean;
  isClaiming: boolean;
  /** It came on this very screen. */
  isCelebrated: boolean;
  onClaim: () => void;
}

/** The login streak, and the bonus that each day brings. */
export function StreakInfoCard({
  streakDays,
  claimedDays,
  today,
  canClaim,
  isClaiming,
  isCelebrated,
  onClaim,
}: StreakInfoCardProps) {
  const { t } = useTranslation();
  const { palette, ui } = useTheme().colors;
  const multiplier = calculateStreakMultiplier(streakDays);
  const newDay = t('points.newDay', { time: formatTime(getNextJstMidnight()) });

  function title(): string {
    if (canClaim && today) {
      const amount = applyStreakMultiplier(DAILY_LOGIN_BONUS_REWARDS[today - 1]!.amount, multiplier);
      return `${formatNumber(amount, { signed: true })} ${t('points.dailyLoginBonus.bannerClaim')}`;
    }
    if (!today || !claimedDays.includes(today)) return newDay;
    return t(`points.dailyLoginBonus.${isCycleComplete(claimedDays) ? 'cycleComplete' : 'claimedButton'}`);
  }

  return (
    <PointsSectionCard emphasized style={styles.card}>
      {isCelebrated ? <Confetti /> : null}
      <View style={styles.streak}>
        <Gift size={IconSizes.md} color={ui.text.primary} />
        <AppText preset="bodyLargeBold">
          {t('points.streak.daysCount', { days: formatNumber(streakDays) })}
        </AppText>
        {streakDays ? (
          <AppText preset="bodySmallBold" style={{ color: palette.primary.text }}>
            {t('points.streak.multiplierActive', { multiplier })}
          </AppText>
        ) : null}
      </View>
      <IconTextButton
        fullWidth
        title={title()}
        leftIcon={canClaim ? <PointsIcon size={IconSizes.md} /> : undefined}
        accessibilityLabel={isClaiming ? t('points.dailyLoginBonus.claimingButton') : undefined}
        disabled={!canClaim}
        loading={isClaiming}
        onPress={onClaim}
      />
      {today ? (
        <AppText preset="bodySmallBold" style={[styles.centred, { color: palette.primary.text }]}>
          {t('points.dailyLoginBonus.progressLabel', { day: today, total: DAILY_LOGIN_BONUS_CYCLE_LENGTH })}
        </AppText>
      ) : null}
      <DailyLoginBonusGrid
        claimedDays={claimedDays}
        claimableDay={canClaim ? today : null}
        onClaim={onClaim}
        streakMultiplier={multiplier}
      />
      <View style={styles.footer}>
        <Clock size={IconSizes.xs} weight="bold" color={palette.primary.text} />
        <AppText preset="bodySmallBold" style={styles.footerText}>
          {newDay}
        </AppText>
      </View>
    </PointsSectionCard>
  );
}

const styles = StyleSheet.create({
  card: { padding: SPACING.md, overflow: 'hidden' },
  streak: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: SPACING.sm,
  },
  centred: { textAlign: 'center' },
  footer: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: SPACING.xs },
  footerText: { flexShrink: 1 },
});
