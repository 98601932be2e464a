import { useEffect } from 'react';
import { Pressable, StyleSheet, Text, useColorScheme, View } from 'react-native';

import { initializeLocalization, useTranslation } from '@/i18n';
import { startAnew } from '@/platform/updates';
import { BORDER_RADIUS, getColors, MIN_TOUCH_SIZE, SPACING } from '@/theme';

const retry = () => startAnew().catch((error) => console.error('The app could not be started anew:', error));

/** When not even the screens could be loaded. It does without the kit, in which the fault may lie. */
export function StartFailure() {
  const { t } = useTranslation();
  const { ui, palette } = getColors(useColorScheme() === 'dark' ? 'dark' : 'light');
  useEffect(() => void initializeLocalization(), []);
  const color = ui.text.primary;
  return (
    <View style={[styles.page, { backgroundColor: ui.background.default }]}>
      <Text role="heading" style={[styles.title, { color }]}>
        {t('common.error.title')}
      </Text>
      <Text style={[styles.text, { color }]}>{t('common.error.unexpected')}</Text>
      <Pressable
        role="button"
        onPress={retry}
        style={[styles.button, { backgroundColor: palette.primary.main }]}
      >
        <Text style={[styles.text, { color: palette.primary.contrast }]}>{t('common.retry')}</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: SPACING.md, padding: SPACING.lg },
  title: { fontSize: 20, fontWeight: '700', textAlign: 'center' },
  text: { fontSize: 16, textAlign: 'center' },
  button: {
    minHeight: MIN_TOUCH_SIZE,
    justifyContent: 'center',
    paddingHorizontal: SPACING.lg,
    borderRadius: BORDER_RADIUS.md,
  },
});
