import { Stack, useRouter, useSegments } from 'expo-router';
import { Plant } from 'phosphor-react-native';
import { StyleSheet, Text, View } from 'react-native';

import { IconTextButton } from '@/components/shared/IconTextButton';
import { useTranslation } from '@/i18n';
import { SPACING, TAB_BAR_HEIGHT, useTheme, useThemedStyles, type Theme } from '@/theme';

/** Stands at an address whose screen is yet to come. The title, a translation key, is for screens without a header. */
export function UnavailableScreen({ title }: { title?: string }) {
  const { t } = useTranslation();
  const router = useRouter();
  const isTab = useSegments()[0] === '(tabs)';
  const { palette } = useTheme().colors;
  const styles = useThemedStyles(createStyles);
  return (
    <View style={[styles.screen, isTab && styles.aboveTabs]}>
      {title ? <Stack.Screen options={{ headerShown: true, title: t(title) }} /> : null}
      <View style={styles.circle}>
        <Plant size={48} color={palette.accent.text} />
      </View>
      <Text style={styles.message}>{t('common.errors.serviceUnavailable')}</Text>
      {isTab ? null : (
        <IconTextButton
          title={t('common.back')}
          variant="outline"
          onPress={() => (router.canGoBack() ? router.back() : router.replace('/'))}
        />
      )}
    </View>
  );
}

const createStyles = ({ colors, typography }: Theme) =>
  StyleSheet.create({
    screen: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      gap: SPACING.lg,
      padding: SPACING.xl,
    },
    aboveTabs: { paddingBottom: TAB_BAR_HEIGHT + SPACING.xl },
    circle: { padding: SPACING.lg, borderRadius: 999, backgroundColor: colors.nuvel.lavender },
    message: { ...typography.preset.bodyLarge, color: colors.ui.text.secondary, textAlign: 'center' },
  });
