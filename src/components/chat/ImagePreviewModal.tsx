import { Image, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppModal } from '@/components/shared/AppModal';
import { AppText } from '@/components/shared/AppText';
import { CloseButton } from '@/components/shared/CloseButton';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { getScrim } from '@/components/shared/overlayParts';
import { useMediaExport } from '@/hooks/scenes/useMediaExport';
import { useTranslation } from '@/i18n';
import { Zoom } from '@/platform/zoom';
import { BORDER_RADIUS, MIN_TOUCH_SIZE, SPACING, useTheme } from '@/theme';

interface ImagePreviewModalProps {
  isVisible: boolean;
  imageUrl: string;
  onClose: () => void;
}

/** One picture, nearly as large as the screen: to be looked at closely, and kept. */
export function ImagePreviewModal({ isVisible, imageUrl, onClose }: ImagePreviewModalProps) {
  return (
    <AppModal visible={isVisible} onRequestClose={onClose}>
      <Preview imageUrl={imageUrl} onClose={onClose} />
    </AppModal>
  );
}

function Preview({ imageUrl, onClose }: Omit<ImagePreviewModalProps, 'isVisible'>) {
  const { t } = useTranslation();
  const theme = useTheme();
  const { ui, nuvel } = theme.colors;
  const { top, bottom } = useSafeAreaInsets();
  const { exportMedia, isExporting } = useMediaExport();
  const title = t('common.mediaPreview.imageTitle');
  return (
    <View
      style={[
        styles.screen,
        {
          paddingTop: top + SPACING.md,
          paddingBottom: bottom + SPACING.md,
          backgroundColor: getScrim(theme),
        },
      ]}
    >
      <Pressable accessible={false} tabIndex={-1} onPress={onClose} style={styles.beside} />
      <View style={[styles.card, { backgroundColor: ui.background.default }]}>
        <View style={styles.header}>
          <AppText heading preset="headingSmall" style={styles.title}>
            {title}
          </AppText>
          <CloseButton color={nuvel.lavender} onPress={onClose} />
        </View>
        <View style={[styles.surface, { backgroundColor: ui.background.paper }]}>
          <Zoom label={title}>
            <Image
              accessible
              accessibilityLabel={title}
              source={{ uri: imageUrl }}
              resizeMode="contain"
              style={styles.picture}
            />
          </Zoom>
        </View>
        <View style={styles.buttons}>
          <IconTextButton
            title={t('common.save')}
            variant="secondary"
            loading={isExporting}
            onPress={() => exportMedia(imageUrl, 'image')}
            style={styles.button}
          />
          <IconTextButton title={t('common.close')} onPress={onClose} style={styles.button} />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', paddingHorizontal: SPACING.md },
  beside: { position: 'absolute', inset: 0, outlineWidth: 0 },
  card: {
    flex: 1,
    width: '100%',
    maxWidth: 600,
    gap: SPACING.sm,
    padding: SPACING.md,
    borderRadius: BORDER_RADIUS.xxxl,
    overflow: 'hidden',
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: SPACING.sm },
  // In the middle, whatever stands beside it.
  title: { flex: 1, paddingStart: MIN_TOUCH_SIZE + SPACING.sm, textAlign: 'center' },
  surface: { flex: 1, borderRadius: BORDER_RADIUS.xl, overflow: 'hidden' },
  picture: { flex: 1, width: '100%', height: '100%' },
  buttons: { flexDirection: 'row', gap: SPACING.sm },
  button: { flex: 1, borderRadius: BORDER_RADIUS.pill },
});
