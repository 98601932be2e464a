import { StyleSheet, View } from 'react-native';

import { GuideCat } from '@/assets/art/GuideCat';
import { AppModal } from '@/components/shared/AppModal';
import { AppText } from '@/components/shared/AppText';
import { DialogBody } from '@/components/shared/DialogBody';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { useTranslation } from '@/i18n';

/** What a voice of one's own is for. */
export function AboutVoices({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  const { t } = useTranslation();
  return (
    <AppModal visible={visible} onRequestClose={onClose}>
      <DialogBody placement="center" onClose={onClose} bodyStyle={styles.body}>
        <View style={styles.cat}>
          <GuideCat pose="voice" />
        </View>
        <AppText heading preset="headingMedium" style={styles.centred}>
          {t('voiceCloning.aboutSheetTitle')}
        </AppText>
        {[...t('voiceCloning.descriptionLong').split('\n\n'), t('voiceCloning.onlyHeight')].map(
          (paragraph) => (
            <AppText key={paragraph} preset="bodyLarge" color="secondary">
              {paragraph.trim()}
            </AppText>
          ),
        )}
        <IconTextButton fullWidth title={t('common.close')} onPress={onClose} />
      </DialogBody>
    </AppModal>
  );
}

const styles = StyleSheet.create({
  body: { maxWidth: 367 },
  cat: { alignSelf: 'center', width: 116, height: 123 },
  centred: { textAlign: 'center' },
});
