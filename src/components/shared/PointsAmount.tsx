import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { useTranslation } from '@/i18n';
import { formatNumber } from '@/i18n/numbers';
import { SPACING, useTheme, type TypographyPreset } from '@/theme';

import { AppText } from './AppText';
import { PointsIcon } from './PointsIcon';

interface PointsAmountProps {
  points: number;
  /** Whether it says that it was gained or spent. */
  signed?: boolean;
  preset?: TypographyPreset;
  style?: StyleProp<TextStyle>;
}

/** So many Credits: the coin and the number. Whoever hears it is told the word. */
export function PointsAmount({ points, signed, preset = 'bodyMediumBold', style }: PointsAmountProps) {
  const { t } = useTranslation();
  const { typography } = useTheme();
  const amount = formatNumber(points, { signed });
  return (
    <View style={styles.amount}>
      <PointsIcon size={typography.preset[preset].fontSize} />
      <AppText
        preset={preset}
        accessibilityLabel={`${amount} ${t('common.points')}`}
        style={[styles.number, style]}
      >
        {amount}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  amount: { flexDirection: 'row', alignItems: 'center', gap: SPACING.xs },
  // A sign stands before its number in every language.
  number: { writingDirection: 'ltr' },
});
