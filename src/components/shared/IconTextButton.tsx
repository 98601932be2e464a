import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { textEnd, textStart } from '@/platform/direction';
import { useTheme } from '@/theme';

import { buttonSizeTokens, getButtonColors, type ButtonSize, type ButtonVariant } from './buttonTokens';
import { PressableScale, type PressHaptic } from './PressableScale';

interface IconTextButtonProps {
  title: string;
  onPress: () => unknown;
  variant?: ButtonVariant;
  size?: ButtonSize;
  /** Drawn as given; see `getButtonContentColor`. */
  leftIcon?: ReactNode;
  rightIcon?: ReactNode;
  disabled?: boolean;
  /** A spinner takes the place of the content. */
  loading?: boolean;
  fullWidth?: boolean;
  testID?: string;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  haptic?: PressHaptic;
}

/** The app's standard button. */
export function IconTextButton({
  title,
  onPress,
  variant = 'primary',
  size = 'medium',
  leftIcon,
  rightIcon,
  disabled = false,
  loading = false,
  fullWidth = false,
  testID,
  accessibilityLabel = title,
  style,
  haptic = variant === 'primary' || variant === 'success' ? 'light' : 'selection',
}: IconTextButtonProps) {
  const theme = useTheme();
  const { iconSize: _, textPreset, ...box } = buttonSizeTokens[size];
  const { background, border, content } = getButtonColors(theme, variant, disabled);
  const idle = disabled || loading;
  // In a browser, a title of several lines takes all the room there is: centred, it would stand away from its icon.
  const textAlign = !leftIcon === !rightIcon ? 'center' : leftIcon ? textStart() : textEnd();
  return (
    <PressableScale
      testID={testID}
      accessibilityLabel={accessibilityLabel}
      accessibilityState={{ disabled: idle, busy: loading }}
      disabled={idle}
      haptic={haptic}
      // Not the event of the press, which nobody here expects.
      onPress={idle ? undefined : () => void onPress()}
      accessibilityRole="button"
      style={[
        styles.button,
        box,
        { backgroundColor: background, borderColor: border, borderWidth: variant === 'outline' ? 1 : 0 },
        fullWidth && styles.fullWidth,
        style,
      ]}
    >
      {loading ? (
        <ActivityIndicator size="small" color={content} />
      ) : (
        <>
          {leftIcon ? <View style={styles.icon}>{leftIcon}</View> : null}
          <Text style={[theme.typography.preset[textPreset], styles.title, { color: content, textAlign }]}>
            {title}
          </Text>
          {rightIcon ? <View style={styles.icon}>{rightIcon}</View> : null}
        </>
      )}
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', maxWidth: '100%' },
  fullWidth: { width: '100%' },
  icon: { flexShrink: 0 },
  title: { flexShrink: 1, minWidth: 0 },
});
