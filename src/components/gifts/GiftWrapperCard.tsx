import { Clock, LockSimple } from 'phosphor-react-native';
import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { PressableScale } from '@/components/shared/PressableScale';
import { useGiftWrapperUsageLimit } from '@/hooks/gifts/useGiftWrapperUsageLimit';
import { useTranslation } from '@/i18n';
import { formatNumber } from '@/i18n/numbers';
import type { GiftWrapper } from '@/rules/gifts/gift';
import { getLocalizedGiftName } from '@/rules/gifts/names';
import { isGiftAvailable } from '@/rules/gifts/seasons';
import type { GiftUsageLimitStatus } from '@/rules/gifts/usage';
import type { ContentVerdict } from '@/rules/safety/contentPolicy';
import { BORDER_RADIUS, IconSizes, PRESS_SCALE, SPACING, useTheme } from '@/theme';

import { GiftArtwork } from './GiftArtwork';
import { GiftBadge, GiftFacts, RarityBadge } from './GiftFacts';

interface GiftWrapperCardProps {
  wrapper: GiftWrapper;
  receiverId: string;
  verdict: Pick<ContentVerdict, 'romance'>;
  onSelect: (usage: GiftUsageLimitStatus | undefined) => void;
}

export function GiftWrapperCard({ wrapper, receiverId, verdict, onSelect }: GiftWrapperCardProps) {
  const { t, i18n } = useTranslation();
  const { colors } = useTheme();
  const { usageStatus, isLoading } = useGiftWrapperUsageLimit(wrapper);
  const isInSeason = isGiftAvailable(wrapper.seasonalAvailability);
  const isAvailable = isInSeason && usageStatus?.canUse === true;
  const name = getLocalizedGiftName(wrapper, i18n.language);
  return (
    <PressableScale
      disabled={!isAvailable}
      haptic="selection"
      scaleTo={PRESS_SCALE.subtle}
      accessibilityLabel={`${name}, ${formatNumber(wrapper.fixedPoints)} ${t('common.points')}`}
      accessibilityState={{ disabled: !isAvailable, busy: isLoading }}
      onPress={() => onSelect(usageStatus)}
      style={[styles.card, { backgroundColor: colors.ui.background.paper }]}
    >
      <View style={[styles.content, !isAvailable && styles.pale]}>
        <View style={styles.badges}>
          <RarityBadge rarity={wrapper.rarity} />
          {wrapper.usageLimit && usageStatus ? <LimitBadge usage={usageStatus} /> : null}
          {wrapper.seasonalAvailability ? (
            <GiftBadge
              text={t('gift.seasonal')}
              color={colors.palette.secondary.contrast}
              background={isInSeason ? colors.features.premium.main : colors.ui.background.disabled}
            />
          ) : null}
        </View>
        <GiftArtwork wrapper={wrapper} size={140} />
        <AppText preset="bodySmallBold" numberOfLines={2} style={styles.name}>
          {name}
        </AppText>
        <GiftFacts wrapper={wrapper} receiverId={receiverId} verdict={verdict} />
      </View>
      {isAvailable || isLoading ? null : <Obstacle usage={isInSeason ? usageStatus : undefined} />}
    </PressableScale>
  );
}

/** How often it can still be given; the colour warns of the last times. */
function LimitBadge({ usage }: { usage: GiftUsageLimitStatus }) {
  const { t } = useTranslation();
  const { accent, error, warning } = useTheme().colors.palette;
  const { canUse, currentUsage, maxUsesPerDay, isPermanentLimit } = usage;
  const isScarce = maxUsesPerDay > 0 && currentUsage >= 0.8 * maxUsesPerDay;
  const tone = !canUse ? error : isScarce ? warning : accent;
  const text = isPermanentLimit
    ? t(canUse ? 'gift.one_time_only' : 'gift.used')
    : maxUsesPerDay > 0
      ? t('gift.usage_count', { current: currentUsage, max: maxUsesPerDay })
      : t('gift.limited_use');
  return <GiftBadge text={text} color={tone.contrast} background={tone.main} />;
}

/** Without its usage it is out of season, or nobody knows whether it can be given. */
function Obstacle({ usage }: { usage: GiftUsageLimitStatus | undefined }) {
  const { t } = useTranslation();
  const { background, text } = useTheme().colors.ui;
  const Icon = usage ? Clock : LockSimple;
  const reason = usage?.isPermanentLimit ? 'gift.used_up' : 'gift.usage_limit_reached';
  return (
    <View style={[styles.obstacle, { backgroundColor: `${background.dark}80` }]}>
      <Icon size={IconSizes.xl} weight="fill" color={text.onDark} />
      <AppText preset="bodySmallBold" color="onDark" style={styles.name}>
        {t(usage ? reason : 'gift.not_available')}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { width: '48.9%', borderRadius: BORDER_RADIUS.xxl, overflow: 'hidden' },
  content: { alignItems: 'center', gap: SPACING.sm, padding: SPACING.sm, paddingBottom: SPACING.md },
  pale: { opacity: 0.6 },
  badges: { alignSelf: 'stretch', flexDirection: 'row', flexWrap: 'wrap', gap: SPACING.xs },
  name: { textAlign: 'center' },
  obstacle: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.xs,
    padding: SPACING.sm,
  },
});
