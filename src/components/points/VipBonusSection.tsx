import { Gift } from 'phosphor-react-native';
import { StyleSheet } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { buttonSizeTokens, getButtonContentColor } from '@/components/shared/buttonTokens';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { getNextJstMidnight } from '@/constants/japanTime';
import { useTranslation } from '@/i18n';
import { formatTime } from '@/services/shared/dates';
import { useTheme } from '@/theme';

import { PointsSectionCard, PointsSectionHeader } from './PointsSection';

interface VipBonusSectionProps {
  canClaim: boolean;
  isClaiming: boolean;
  onClaim: () => void;
}

/** The bonus that everybody can claim once a day. */
export function VipBonusSection({ canClaim, isClaiming, onClaim }: VipBonusSectionProps) {
  const { t } = useTranslation();
  const theme = useTheme();
  const { secondary } = theme.colors.palette;
  const variant = canClaim ? 'secondary' : 'outline';
  return (
    <PointsSectionCard
      emphasized
      style={[styles.card, { backgroundColor: secondary.light, borderColor: secondary.main }]}
    >
      <PointsSectionHeader
        title={t('points.vip.title')}
        description={t('points.vip.description')}
        titleTone="accent"
      />
      <IconTextButton
        fullWidth
        title={t(`points.vip.${isClaiming ? 'claimingButton' : canClaim ? 'claimButton' : 'claimedButton'}`)}
        variant={variant}
        leftIcon={
          <Gift
            size={buttonSizeTokens.medium.iconSize}
            color={getButtonContentColor(theme, variant, !canClaim)}
          />
        }
        disabled={!canClaim}
        loading={isClaiming}
        onPress={onClaim}
      />
      <AppText preset="bodySmall" style={[styles.centred, { color: secondary.text }]}>
        {t('points.vip.rewardText')}
      </AppText>
      {canClaim ? null : (
        <AppText preset="bodySmall" color="secondary" style={styles.centred}>
          {t('points.newDay', { time: formatTime(getNextJstMidnight()) })}
        </AppText>
      )}
    </PointsSectionCard>
  );
}

const styles = StyleSheet.create({
  card: { borderWidth: 1.5 },
  centred: { textAlign: 'center' },
});
