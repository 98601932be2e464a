import { TrendUp } from 'phosphor-react-native';
import { StyleSheet, View } from 'react-native';

import { GachaCoin } from '@/assets/art/GachaArt';
import { AppText } from '@/components/shared/AppText';
import { useTranslation } from '@/i18n';
import { formatNumber } from '@/i18n/numbers';
import { GACHA_DISPLAY_ORDER, getGachaRange, getGachaRates, toRatePercent } from '@/rules/points/gacha';
import { BORDER_RADIUS, IconSizes, SPACING, useTheme } from '@/theme';

import { gachaName } from './GachaResultCard';

interface ProbabilityInfoProps {
  streakMultiplier: number;
  streakDays: number;
}

/** What each result pays this user, and how likely it is. */
export function ProbabilityInfo({ streakMultiplier, streakDays }: ProbabilityInfoProps) {
  const { t } = useTranslation();
  const { palette, ui } = useTheme().colors;
  const rates = getGachaRates();
  const line = { borderColor: ui.divider };
  return (
    <View style={styles.info}>
      <View style={[styles.table, line]}>
        <View aria-hidden style={[styles.row, { backgroundColor: ui.background.subtle }]}>
          <AppText preset="captionBold" style={styles.amountHeading}>
            {t('points.history.gacha.pointsColumn')}
          </AppText>
          <AppText preset="captionBold" style={styles.rate}>
            {t('points.history.gacha.probability.title')}
          </AppText>
        </View>
        {GACHA_DISPLAY_ORDER.map((type) => {
          const [min, max] = getGachaRange(type, streakMultiplier).map((points) => formatNumber(points));
          const amount = min === max ? min : `${min}–${max}`;
          const rate = `${toRatePercent(rates[type])}%`;
          return (
            <View
              key={type}
              accessible
              accessibilityLabel={[t(gachaName(type)), `${amount} ${t('common.points')}`, rate].join(', ')}
              style={[styles.row, styles.result, line]}
            >
              <View style={styles.amount}>
                <GachaCoin type={type} size={24} />
                <AppText preset="bodyMediumBold" style={styles.figures}>
                  {amount}
                </AppText>
              </View>
              <AppText style={styles.rate}>{rate}</AppText>
            </View>
          );
        })}
      </View>
      {streakDays ? (
        <View style={styles.streak}>
          <TrendUp size={IconSizes.xs} weight="bold" color={palette.primary.text} />
          <AppText preset="bodySmallBold" style={[styles.streakText, { color: palette.primary.text }]}>
            {t('points.gacha.streakBonus', {
              days: streakDays,
              percentage: Math.round((streakMultiplier - 1) * 100),
            })}
          </AppText>
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  info: { gap: SPACING.sm },
  table: { borderWidth: 1, borderRadius: BORDER_RADIUS.md, overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'center', padding: SPACING.sm, gap: SPACING.sm },
  result: { borderTopWidth: StyleSheet.hairlineWidth },
  amountHeading: { flex: 3, minWidth: 0, textAlign: 'center' },
  amount: { flex: 3, flexDirection: 'row', alignItems: 'center', gap: SPACING.sm },
  // Amounts are written from left to right in every language.
  figures: { flexShrink: 1, writingDirection: 'ltr' },
  rate: { flex: 2, minWidth: 0, textAlign: 'center' },
  streak: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: SPACING.xs },
  streakText: { flexShrink: 1 },
});
