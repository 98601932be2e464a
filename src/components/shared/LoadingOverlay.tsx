import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n';
import { useTheme } from '@/theme';

import { LoadingDotsAnimation } from './LoadingDotsAnimation';

/** Covers and dims its parent while an action runs. */
export function LoadingOverlay() {
  const { t } = useTranslation();
  const { dark } = useTheme().colors.ui.background;
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={t('common.loading')}
      style={[StyleSheet.absoluteFill, styles.overlay, { backgroundColor: `${dark}66` }]}
    >
      <LoadingDotsAnimation size={120} />
    </View>
  );
}

const styles = StyleSheet.create({
  overlay: { alignItems: 'center', justifyContent: 'center', zIndex: 999 },
});
