import { AppleLogo, Gift, GoogleLogo, LinkSimple, ShieldCheck, type Icon } from 'phosphor-react-native';
import { Platform, StyleSheet, View } from 'react-native';

import { GuideCat } from '@/assets/art/GuideCat';
import { AppModal } from '@/components/shared/AppModal';
import { AppText } from '@/components/shared/AppText';
import { DialogBody } from '@/components/shared/DialogBody';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { useTranslation } from '@/i18n';
import { BORDER_RADIUS, IconSizes, SPACING, useTheme } from '@/theme';

interface SignInModalProps {
  visible: boolean;
  onClose: () => void;
  onGoogleSignIn: () => void;
  onAppleSignIn: () => void;
  isGoogleSignInLoading?: boolean;
  isAppleSignInLoading?: boolean;
}

/** Says what linking the account brings, and with whom it can be linked. Who opens it does the rest. */
export function SignInModal({
  visible,
  onClose,
  onGoogleSignIn,
  onAppleSignIn,
  isGoogleSignInLoading = false,
  isAppleSignInLoading = false,
}: SignInModalProps) {
  const { t } = useTranslation();
  const { nuvel, ui } = useTheme().colors;
  const isBusy = isGoogleSignInLoading || isAppleSignInLoading;
  return (
    <AppModal visible={visible} onRequestClose={() => (isBusy ? undefined : onClose())}>
      <DialogBody onClose={onClose} busy={isBusy}>
        <AppText heading preset="headingLarge" style={styles.title}>
          {t('auth.modal.title')}
        </AppText>
        <View aria-hidden style={styles.pictures}>
          <View style={styles.cat}>
            <GuideCat pose="welcome" />
          </View>
          <View style={styles.cat}>
            <GuideCat pose="chat" />
          </View>
          <View style={[styles.badge, { backgroundColor: nuvel.lavender }]}>
            <LinkSimple size={IconSizes.lg} weight="bold" color={ui.text.primary} />
          </View>
        </View>
        <View style={[styles.benefits, { backgroundColor: ui.background.subtle }]}>
          <Benefit
            icon={ShieldCheck}
            title={t('auth.signInBenefits.secureAccount')}
            text={t('auth.signInBenefits.dataPersistence')}
          />
          <Benefit icon={Gift} title={t('auth.signInBenefits.bonusPoints')} />
        </View>
        <IconTextButton
          fullWidth
          variant="outline"
          title={t('auth.googleSignIn')}
          leftIcon={<GoogleLogo size={IconSizes.md} weight="bold" color={ui.text.primary} />}
          loading={isGoogleSignInLoading}
          disabled={isAppleSignInLoading}
          onPress={onGoogleSignIn}
        />
        {Platform.OS === 'ios' ? (
          <IconTextButton
            fullWidth
            variant="outline"
            title={t('auth.appleSignIn')}
            leftIcon={<AppleLogo size={IconSizes.md} weight="fill" color={ui.text.primary} />}
            loading={isAppleSignInLoading}
            disabled={isGoogleSignInLoading}
            onPress={onAppleSignIn}
          />
        ) : null}
      </DialogBody>
    </AppModal>
  );
}

function Benefit({ icon: Sign, title, text }: { icon: Icon; title: string; text?: string }) {
  const { palette, ui } = useTheme().colors;
  return (
    <View accessible style={styles.benefit}>
      <View style={[styles.circle, { backgroundColor: ui.background.card }]}>
        <Sign size={IconSizes.md} color={palette.primary.text} />
      </View>
      <View style={styles.texts}>
        <AppText preset="bodyMediumBold">{title}</AppText>
        {text ? (
          <AppText preset="bodySmall" color="secondary">
            {text}
          </AppText>
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { textAlign: 'center' },
  pictures: { flexDirection: 'row', justifyContent: 'center', alignItems: 'flex-end', gap: SPACING.md },
  cat: { width: 104, aspectRatio: 16 / 17 },
  badge: {
    position: 'absolute',
    top: 0,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
  },
  benefits: { gap: SPACING.md, padding: SPACING.md, borderRadius: BORDER_RADIUS.xl },
  benefit: { flexDirection: 'row', alignItems: 'center', gap: SPACING.md },
  circle: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center', borderRadius: 20 },
  texts: { flex: 1, gap: SPACING.xxs },
});
