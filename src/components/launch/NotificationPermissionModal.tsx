import { Bell, ChatCircleDots, Clock, Gift } from 'phosphor-react-native';
import { StyleSheet, View } from 'react-native';

import { GuideCat } from '@/assets/art/GuideCat';
import { AppModal } from '@/components/shared/AppModal';
import { AppText } from '@/components/shared/AppText';
import { getButtonContentColor } from '@/components/shared/buttonTokens';
import { DialogBody } from '@/components/shared/DialogBody';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { useTranslation } from '@/i18n';
import { BORDER_RADIUS, IconSizes, SPACING, useTheme } from '@/theme';

interface NotificationPermissionModalProps {
  isVisible: boolean;
  onRequestPermission: () => void;
  onRequestLater: () => void;
  onClose: () => void;
}

/** The app's own question, before the system's, which can't be asked twice. */
export function NotificationPermissionModal({
  isVisible,
  onRequestPermission,
  onRequestLater,
  onClose,
}: NotificationPermissionModalProps) {
  const { t } = useTranslation();
  const theme = useTheme();
  const { nuvel, ui, palette } = theme.colors;
  const benefits = [...t('notifications.benefits', { returnObjects: true })].reverse();
  return (
    <AppModal visible={isVisible} onRequestClose={onClose}>
      <DialogBody
        placement="center"
        onClose={onClose}
        bodyStyle={styles.body}
        contentContainerStyle={styles.content}
      >
        <View style={[styles.picture, { backgroundColor: nuvel.softPrimary }]}>
          <View style={styles.cat}>
            <GuideCat pose="chat" />
          </View>
        </View>
        <AppText heading preset="headingMedium" style={styles.centered}>
          {t('notifications.title')}
        </AppText>
        <AppText color="secondary" style={styles.centered}>
          {t('notifications.description')}
        </AppText>
        <View style={[styles.benefits, { backgroundColor: nuvel.lavender }]}>
          {benefits.map(({ text }, index) => {
            const Icon = index ? Gift : ChatCircleDots;
            return (
              <View key={text} style={styles.benefit}>
                <View style={[styles.badge, { backgroundColor: ui.background.paper }]}>
                  <Icon size={IconSizes.sm} color={palette.primary.text} />
                </View>
                <AppText preset="bodySmall" style={styles.rest}>
                  {text}
                </AppText>
              </View>
            );
          })}
        </View>
        <View style={styles.buttons}>
          <IconTextButton
            fullWidth
            title={t('notifications.allow')}
            leftIcon={<Bell size={IconSizes.md} color={getButtonContentColor(theme, 'primary')} />}
            onPress={onRequestPermission}
          />
          <IconTextButton
            fullWidth
            variant="secondary"
            title={t('notifications.later')}
            leftIcon={<Clock size={IconSizes.md} color={getButtonContentColor(theme, 'secondary')} />}
            onPress={onRequestLater}
          />
        </View>
      </DialogBody>
    </AppModal>
  );
}

const styles = StyleSheet.create({
  body: { width: '90%', maxWidth: 394, maxHeight: '90%' },
  content: { gap: SPACING.md, paddingHorizontal: SPACING.md, paddingTop: SPACING.md, paddingBottom: 20 },
  picture: { alignItems: 'center', borderRadius: BORDER_RADIUS.xl, aspectRatio: 331 / 144 },
  cat: { height: '100%', aspectRatio: 16 / 17 },
  centered: { textAlign: 'center' },
  benefits: { gap: SPACING.sm, padding: SPACING.md, borderRadius: BORDER_RADIUS.md },
  benefit: { flexDirection: 'row', alignItems: 'center', gap: SPACING.sm },
  badge: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center', borderRadius: 16 },
  rest: { flex: 1 },
  buttons: { gap: SPACING.sm },
});
