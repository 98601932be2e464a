import { Image, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppModal } from '@/components/shared/AppModal';
import { CloseButton } from '@/components/shared/CloseButton';
import { useTranslation } from '@/i18n';
import { SPACING, useTheme } from '@/theme';

interface ImagePreviewModalProps {
  isVisible: boolean;
  imageUrl: string;
  onClose: () => void;
}

/** One picture, as large as the screen. */
export function ImagePreviewModal({ isVisible, imageUrl, onClose }: ImagePreviewModalProps) {
  const { t } = useTranslation();
  const { ui } = useTheme().colors;
  const { top } = useSafeAreaInsets();
  return (
    <AppModal visible={isVisible} onRequestClose={onClose}>
      <View style={[styles.screen, { backgroundColor: ui.background.dark }]}>
        <Pressable accessible={false} tabIndex={-1} onPress={onClose} style={styles.picture}>
          <Image
            accessible
            accessibilityLabel={t('common.mediaPreview.imageTitle')}
            source={{ uri: imageUrl }}
            resizeMode="contain"
            style={styles.picture}
          />
        </Pressable>
        <View style={[styles.close, { top: top + SPACING.md }]}>
          <CloseButton color={ui.background.paper} onPress={onClose} />
        </View>
      </View>
    </AppModal>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  picture: { flex: 1, width: '100%', outlineWidth: 0 },
  close: { position: 'absolute', end: SPACING.md },
});
