import { StyleSheet } from 'react-native';

import { PressableScale, type PressableScaleProps } from '@/components/shared/PressableScale';
import { MIN_TOUCH_SIZE } from '@/theme';

export interface RoundButtonProps extends PressableScaleProps {
  accessibilityLabel: string;
  /** Behind the icon; nothing otherwise. */
  color?: string;
}

/** An icon to press, in the header and beside the text field of a chat. */
export function RoundButton({ color, disabled, accessibilityState, style, ...props }: RoundButtonProps) {
  return (
    <PressableScale
      {...props}
      disabled={disabled}
      accessibilityState={{ ...accessibilityState, disabled: !!disabled }}
      style={[styles.button, { backgroundColor: color }, style]}
    />
  );
}

const styles = StyleSheet.create({
  button: {
    width: MIN_TOUCH_SIZE,
    height: MIN_TOUCH_SIZE,
    borderRadius: MIN_TOUCH_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
