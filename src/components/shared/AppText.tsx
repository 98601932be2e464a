import { Text, type TextProps } from 'react-native';

import { useTheme, type ThemeColors, type TypographyPreset } from '@/theme';

interface AppTextProps extends TextProps {
  preset?: TypographyPreset;
  color?: keyof ThemeColors['ui']['text'];
  /** Names what follows it, also to screen readers. */
  heading?: boolean;
}

/** Text in the app's own sizes and colours. */
export function AppText({
  preset = 'bodyMedium',
  color = 'primary',
  heading = false,
  style,
  ...props
}: AppTextProps) {
  const { textColors, typography } = useTheme();
  return (
    <Text
      accessibilityRole={heading ? 'header' : undefined}
      {...props}
      style={[typography.preset[preset], textColors[color], style]}
    />
  );
}
