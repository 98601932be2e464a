import { Heart, Pentagon } from 'phosphor-react-native';
import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { PointsAmount } from '@/components/shared/PointsAmount';
import { getGiftAxisTarget } from '@/constants/intimacyAxes';
import { useTranslation } from '@/i18n';
import { formatNumber } from '@/i18n/numbers';
import type { GiftRarity, GiftWrapper } from '@/rules/gifts/gift';
import { getAxisTargetLabelKey } from '@/rules/relationship/axisLabels';
import type { ContentVerdict } from '@/rules/safety/contentPolicy';
import { BORDER_RADIUS, SPACING, useTheme } from '@/theme';

const TIERS = { common: 'common', rare: 'uncommon', epic: 'epic', legendary: 'legendary' } as const;

/** The colours of a rarity, and its name; one that nobody knows has none. */
export function useRarity(rarity: GiftRarity) {
  const { t } = useTranslation();
  const { features } = useTheme().colors;
  const isKnown = Object.hasOwn(TIERS, rarity);
  return {
    colors: features.rarity[isKnown ? TIERS[rarity] : 'seasonal'],
    label: isKnown ? t(`gift.rarity.${rarity}`) : '',
  };
}

export function GiftBadge({ text, color, background }: { text: string; color: string; background: string }) {
  return text ? (
    <AppText preset="microBold" style={[styles.badge, { color, backgroundColor: background }]}>
      {text}
    </AppText>
  ) : null;
}

export function RarityBadge({ rarity }: Pick<GiftWrapper, 'rarity'>) {
  const { colors, label } = useRarity(rarity);
  return <GiftBadge text={label} color={colors.text} background={`${colors.border}30`} />;
}

interface GiftFactsProps {
  wrapper: GiftWrapper;
  verdict: Pick<ContentVerdict, 'romance'>;
}

/** What a gift costs, how much it weighs, and which axis of the bond it strengthens. */
export function GiftFacts({ wrapper, verdict }: GiftFactsProps) {
  const { t } = useTranslation();
  const { features, palette, ui } = useTheme().colors;
  return (
    <View style={styles.facts}>
      <View style={styles.row}>
        <View style={[styles.price, { backgroundColor: features.points.background }]}>
          <PointsAmount
            preset="captionBold"
            points={wrapper.fixedPoints}
            style={{ color: features.points.text }}
          />
        </View>
        <View style={styles.pair}>
          <Heart size={14} weight="fill" color={palette.error.text} />
          <AppText preset="captionBold">x{formatNumber(wrapper.intimacyMultiplier)}</AppText>
        </View>
      </View>
      <View style={styles.pair}>
        <Pentagon size={12} weight="fill" color={ui.text.secondary} />
        <AppText preset="micro" color="secondary">
          {t(getAxisTargetLabelKey(getGiftAxisTarget(wrapper), verdict))}
        </AppText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    paddingHorizontal: SPACING.sm,
    paddingVertical: SPACING.xxs,
    borderRadius: BORDER_RADIUS.pill,
    overflow: 'hidden',
    textTransform: 'uppercase',
  },
  facts: { alignItems: 'center', gap: SPACING.xs },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    alignItems: 'center',
    gap: SPACING.sm,
  },
  pair: { flexDirection: 'row', alignItems: 'center', gap: SPACING.xs },
  price: {
    paddingHorizontal: SPACING.sm,
    paddingVertical: SPACING.xxs,
    borderRadius: BORDER_RADIUS.pill,
  },
});
