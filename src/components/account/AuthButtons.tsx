import { Gift, User } from 'phosphor-react-native';
import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { isHosted } from '@/constants/backEnd';
import { useTranslation } from '@/i18n';
import { IconSizes, SPACING, useTheme } from '@/theme';

/** Invites to link the account, and says what that brings. */
export function AuthButtons({ onPress, loading }: { onPress: () => void; loading?: boolean }) {
  const { t } = useTranslation();
  const { primary } = useTheme().colors.palette;
  return (
    <View style={styles.column}>
      <IconTextButton
        fullWidth
        title={t(isHosted() ? 'auth.signInTitle' : 'auth.device.open')}
        leftIcon={<User size={IconSizes.md} color={primary.contrast} />}
        loading={loading}
        onPress={onPress}
      />
      <View style={styles.bonus}>
        <Gift size={IconSizes.sm} color={primary.text} />
        <AppText preset="bodySmallBold" style={[styles.text, { color: primary.text }]}>
          {t('auth.signInBenefits.bonusPoints')}
        </AppText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: SPACING.sm },
  bonus: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: SPACING.xs },
  text: { flexShrink: 1 },
});
