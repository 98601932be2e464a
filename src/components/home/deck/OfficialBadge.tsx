import { SealCheck } from 'phosphor-react-native';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { useTranslation } from '@/i18n';
import { BORDER_RADIUS, SPACING, useTheme } from '@/theme';

interface OfficialBadgeProps {
  size?: 'sm' | 'md';
  style?: StyleProp<ViewStyle>;
}

/** Marks the makers' own characters. */
export function OfficialBadge({ size = 'sm', style }: OfficialBadgeProps) {
  const { t } = useTranslation();
  const { nuvel, ui } = useTheme().colors;
  const isSmall = size === 'sm';
  return (
    <View
      style={[
        styles.badge,
        isSmall ? styles.small : styles.medium,
        { backgroundColor: nuvel.apricot },
        style,
      ]}
    >
      <SealCheck size={isSmall ? 12 : 14} weight="fill" color={ui.text.primary} />
      <AppText preset={isSmall ? 'microBold' : 'micro'} numberOfLines={1} style={styles.text}>
        {t('common.officialBadge')}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    flexShrink: 0,
    gap: SPACING.xs,
    borderRadius: BORDER_RADIUS.pill,
  },
  small: { paddingHorizontal: 6, paddingVertical: 3 },
  medium: { paddingHorizontal: SPACING.sm, paddingVertical: SPACING.xs },
  text: { includeFontPadding: false },
});
