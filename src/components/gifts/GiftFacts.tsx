import { Heart } from 'phosphor-react-native';
import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { PointsAmount } from '@/components/shared/PointsAmount';
import { getGiftAxisTarget } from '@/constants/intimacyAxes';
import { useTranslation } from '@/i18n';
import { formatNumber } from '@/i18n/numbers';
import type { GiftRarity, GiftWrapper } from '@/rules/gifts/gift';
import { calculateGiftPreview } from '@/rules/gifts/preview';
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
  /** Who gets it: some like one gift better than another. */
  receiverId: string;
  verdict: Pick<ContentVerdict, 'romance'>;
}

/** What a gift costs, and by how much it strengthens which axis of the bond. */
export function GiftFacts({ wrapper, receiverId, verdict }: GiftFactsProps) {
  const { t } = useTranslation();
  const { features, palette } = useTheme().colors;
  const axis = t(getAxisTargetLabelKey(getGiftAxisTarget(wrapper), verdict));
  const bonus = formatNumber(calculateGiftPreview(wrapper, receiverId).estimatedIntimacyBonus, {
    signed: true,
  });
  return (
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
        <AppText preset="captionBold" style={styles.number}>
          {bonus}
        </AppText>
        <AppText preset="captionBold">{axis}</AppText>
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
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    alignItems: 'center',
    gap: SPACING.sm,
  },
  pair: { flexDirection: 'row', alignItems: 'center', gap: SPACING.xs },
  // A sign stands before its number in every language.
  number: { writingDirection: 'ltr' },
  price: {
    paddingHorizontal: SPACING.sm,
    paddingVertical: SPACING.xxs,
    borderRadius: BORDER_RADIUS.pill,
  },
});
