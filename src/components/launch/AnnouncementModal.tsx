import { StyleSheet, View } from 'react-native';

import { AnnouncementRobot } from '@/assets/art/AnnouncementRobot';
import { AppModal } from '@/components/shared/AppModal';
import { AppText } from '@/components/shared/AppText';
import { DialogBody } from '@/components/shared/DialogBody';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { useTranslation } from '@/i18n';
import type { Announcement } from '@/rules/launch/announcement';

interface AnnouncementModalProps {
  visible: boolean;
  onClose: () => void;
  announcement: Announcement | null;
}

/** News from the makers of the app, in their own words. */
export function AnnouncementModal({ visible, onClose, announcement }: AnnouncementModalProps) {
  const { t } = useTranslation();
  if (!announcement) return null;
  return (
    <AppModal visible={visible} onRequestClose={onClose}>
      <DialogBody
        placement="center"
        onClose={onClose}
        bodyStyle={styles.body}
        contentContainerStyle={styles.content}
      >
        <View style={styles.picture}>
          <AnnouncementRobot />
        </View>
        <AppText heading preset="headingLarge" style={styles.text}>
          {announcement.title}
        </AppText>
        <AppText color="secondary" style={styles.text}>
          {announcement.message}
        </AppText>
        <IconTextButton fullWidth title={t('announcement.understood')} onPress={onClose} />
      </DialogBody>
    </AppModal>
  );
}

const styles = StyleSheet.create({
  body: { width: '88%', maxWidth: 360 },
  content: { alignItems: 'center', gap: 12, paddingHorizontal: 20, paddingTop: 44, paddingBottom: 20 },
  picture: { width: 145, height: 98.921 },
  text: { textAlign: 'center' },
});
