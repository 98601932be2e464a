import { useRouter, useSegments } from 'expo-router';
import { Plant } from 'phosphor-react-native';
import { StyleSheet, View } from 'react-native';

import { Notice } from '@/components/shared/Notice';
import { useBottomInset } from '@/hooks/ui/useBottomInset';
import { useTranslation } from '@/i18n';
import { SPACING, useTheme } from '@/theme';

/** Stands at an address whose screen is yet to come. */
export function UnavailableScreen() {
  const { t } = useTranslation();
  const router = useRouter();
  const isTab = useSegments()[0] === '(tabs)';
  const { palette, nuvel } = useTheme().colors;
  const paddingBottom = useBottomInset();
  return (
    <Notice
      icon={
        <View style={[styles.circle, { backgroundColor: nuvel.lavender }]}>
          <Plant size={48} color={palette.accent.text} />
        </View>
      }
      message={t('common.errors.serviceUnavailable')}
      action={t('common.back')}
      onAction={isTab ? undefined : () => (router.canGoBack() ? router.back() : router.replace('/'))}
      style={{ paddingBottom }}
    />
  );
}

const styles = StyleSheet.create({ circle: { padding: SPACING.lg, borderRadius: 999 } });
