import { use, type ReactNode, type Ref } from 'react';
import type { GestureResponderEvent, PressableProps, StyleProp, View, ViewStyle } from 'react-native';
import { ReactReduxContext } from 'react-redux';

import { createPressable, createPressScale } from '@/platform/animated';
import { lightTap, mediumTap, selectionFeedback } from '@/platform/haptics';
import type { RootState } from '@/state/store';
import { MIN_TOUCH_SIZE, MOTION_SPRING, PRESS_SCALE } from '@/theme';

export type PressHaptic = 'none' | 'selection' | 'light' | 'medium';

export interface PressableScaleProps extends Omit<PressableProps, 'children' | 'style'> {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** The scale while pressed. */
  scaleTo?: number;
  haptic?: PressHaptic;
  longPressHaptic?: PressHaptic;
  ref?: Ref<View>;
}

const AnimatedPressable = createPressable(MIN_TOUCH_SIZE);
const usePressScale = createPressScale(MOTION_SPRING.press);

const HAPTICS = { selection: selectionFeedback, light: lightTap, medium: mediumTap };

/**
 * The pressable that everything tappable is made of. It is a button to screen readers and the keyboard; a card
 * that holds buttons of its own is given another `accessibilityRole`.
 */
export function PressableScale({
  children,
  style,
  scaleTo = PRESS_SCALE.standard,
  haptic = 'light',
  longPressHaptic = 'medium',
  onPress,
  onPressIn,
  onPressOut,
  onLongPress,
  ...props
}: PressableScaleProps) {
  const [scaleStyle, setPressed] = usePressScale(scaleTo);

  // Read at each press: screens hold many pressables, which needn't all be drawn again when the setting changes.
  const redux = use(ReactReduxContext);
  const feel = (kind: PressHaptic) => {
    const state = redux?.store.getState() as RootState | undefined;
    if (kind !== 'none') void HAPTICS[kind]?.(state?.settings?.hapticsEnabled ?? true);
  };

  return (
    <AnimatedPressable
      accessibilityRole={onPress || onLongPress ? 'button' : undefined}
      {...props}
      onPressIn={(event: GestureResponderEvent) => {
        setPressed(true);
        onPressIn?.(event);
      }}
      onPressOut={(event: GestureResponderEvent) => {
        setPressed(false);
        onPressOut?.(event);
      }}
      onPress={
        onPress &&
        ((event: GestureResponderEvent) => {
          feel(haptic);
          onPress(event);
        })
      }
      onLongPress={
        onLongPress &&
        ((event: GestureResponderEvent) => {
          feel(longPressHaptic);
          onLongPress(event);
        })
      }
      style={[style, scaleStyle]}
    >
      {children}
    </AnimatedPressable>
  );
}
