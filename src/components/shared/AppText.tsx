import { Text, type TextProps } from 'react-native';

import { useTheme, type ThemeColors, type TypographyPreset } from '@/theme';

interface AppTextProps extends TextProps {
  preset?: TypographyPreset;
  color?: keyof ThemeColors['ui']['text'];
  /** Names what follows it, also to screen readers. */
  heading?: boolean;
}

/** The screen's own title stands above them all. */
const levelOf = (preset: TypographyPreset) => (preset === 'headingLarge' ? 2 : 3);

/** Text in the app's own sizes and colours. */
export function AppText({
  preset = 'bodyMedium',
  color = 'primary',
  heading = false,
  numberOfLines,
  children,
  style,
  ...props
}: AppTextProps) {
  const { textColors, typography } = useTheme();
  return (
    <Text
      accessibilityRole={heading ? 'header' : undefined}
      // Browsers have levels, phones don't.
      {...(heading && { 'aria-level': levelOf(preset) })}
      {...props}
      numberOfLines={numberOfLines}
      style={[typography.preset[preset], textColors[color], style]}
    >
      {/* Of so few lines none is to be empty. */}
      {numberOfLines && typeof children === 'string' ? children.replace(/\s*\n\s*/g, ' ') : children}
    </Text>
  );
}
