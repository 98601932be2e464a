import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { useTranslation } from '@/i18n';
import { useTheme } from '@/theme';

import { LoadingDotsAnimation } from './LoadingDotsAnimation';

interface ScreenLoadingViewProps {
  message?: string;
  style?: StyleProp<ViewStyle>;
  backgroundColor?: string;
}

/** Fills a screen, or any area, while its data loads. */
export function ScreenLoadingView({ message, style, backgroundColor }: ScreenLoadingViewProps) {
  const { t } = useTranslation();
  const { colors, typography } = useTheme();
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={message || t('common.loading')}
      style={[styles.fill, { backgroundColor: backgroundColor ?? colors.ui.background.default }, style]}
    >
      <LoadingDotsAnimation />
      {message ? (
        <Text style={[typography.preset.bodySmall, styles.message, { color: colors.ui.text.secondary }]}>
          {message}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  message: { marginTop: 16, textAlign: 'center' },
});
