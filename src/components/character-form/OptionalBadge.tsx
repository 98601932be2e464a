import { StyleSheet } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { useTranslation } from '@/i18n';
import { BORDER_RADIUS, SPACING, useTheme } from '@/theme';

/** Beside the name of a field that may stay empty, among others that may not. */
export function OptionalBadge() {
  const { t } = useTranslation();
  const { nuvel } = useTheme().colors;
  return (
    <AppText preset="caption" color="secondary" style={[styles.badge, { backgroundColor: nuvel.lavender }]}>
      {t('character.quickCreate.profile.optional')}
    </AppText>
  );
}

const styles = StyleSheet.create({
  badge: { paddingHorizontal: SPACING.sm, borderRadius: BORDER_RADIUS.pill, overflow: 'hidden' },
});
