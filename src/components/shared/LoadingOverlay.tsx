import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n';
import { coverSiblings } from '@/platform/coverSiblings';
import { useTheme } from '@/theme';

import { LoadingDotsAnimation } from './LoadingDotsAnimation';

/** Covers and dims its parent while an action runs. */
export function LoadingOverlay() {
  const { t } = useTranslation();
  const { dark } = useTheme().colors.ui.background;
  const cover = useRef<View>(null);
  useEffect(() => coverSiblings(cover.current), []);
  return (
    <View
      ref={cover}
      accessibilityViewIsModal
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
