import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { useTranslation } from '@/i18n';
import { AnimatedView } from '@/platform/animated';
import type { GiftWrapper } from '@/rules/gifts/gift';
import { getLocalizedGiftName } from '@/rules/gifts/names';
import type { ContentVerdict } from '@/rules/safety/contentPolicy';
import { useAppSelector } from '@/state/store';
import { BORDER_RADIUS, enterFade, SPACING, useTheme } from '@/theme';

import { GiftArtwork } from './GiftArtwork';
import { GiftFacts, RarityBadge, useRarity } from './GiftFacts';

interface GiftConfirmationProps {
  selectedWrapper: GiftWrapper;
  receiverId: string;
  sending: boolean;
  verdict: Pick<ContentVerdict, 'romance'>;
  onSendGift: () => void;
}

export function GiftConfirmation({
  selectedWrapper,
  receiverId,
  sending,
  verdict,
  onSendGift,
}: GiftConfirmationProps) {
  const { t, i18n } = useTranslation();
  const { paper } = useTheme().colors.ui.background;
  const { colors } = useRarity(selectedWrapper.rarity);
  const points = useAppSelector((state) => state.points.points);
  const rest = points - selectedWrapper.fixedPoints;
  return (
    <AnimatedView entering={enterFade()} style={styles.step}>
      <View style={[styles.preview, { borderColor: colors.border, backgroundColor: paper }]}>
        <RarityBadge rarity={selectedWrapper.rarity} />
        <GiftArtwork wrapper={selectedWrapper} size={196} />
        <AppText heading preset="headingSmall" style={[styles.centred, { color: colors.text }]}>
          {getLocalizedGiftName(selectedWrapper, i18n.language)}
        </AppText>
        <GiftFacts wrapper={selectedWrapper} receiverId={receiverId} verdict={verdict} />
      </View>
      {/* Once it is sent, the balance is the one after it. */}
      {rest >= 0 || sending ? (
        <AppText preset="caption" color="secondary" style={[styles.centred, sending && styles.hidden]}>
          {t('gift.balance_after', { points: rest })}
        </AppText>
      ) : null}
      <IconTextButton
        fullWidth
        title={t('gift.send_gift')}
        haptic="none"
        disabled={rest < 0 && !sending}
        loading={sending}
        onPress={onSendGift}
      />
    </AnimatedView>
  );
}

const styles = StyleSheet.create({
  step: { gap: SPACING.md },
  preview: {
    alignItems: 'center',
    gap: SPACING.sm,
    padding: SPACING.md,
    borderWidth: 2,
    borderRadius: BORDER_RADIUS.xxl,
  },
  centred: { textAlign: 'center' },
  // Its line stays, so that the button doesn't move.
  hidden: { visibility: 'hidden', opacity: 0 },
});
