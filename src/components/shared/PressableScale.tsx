import { use, useState, type ReactNode, type Ref } from 'react';
import {
  StyleSheet,
  View,
  type GestureResponderEvent,
  type LayoutChangeEvent,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { ReactReduxContext } from 'react-redux';

import { AnimatedPressable, createPressScale } from '@/platform/animated';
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
  onLayout,
  ...props
}: PressableScaleProps) {
  const [scaleStyle, setPressed] = usePressScale(scaleTo);
  const [size, setSize] = useState({ width: MIN_TOUCH_SIZE, height: MIN_TOUCH_SIZE });

  // Read at each press: screens hold many pressables, which needn't all be drawn again when the setting changes.
  const redux = use(ReactReduxContext);
  const feel = (kind: PressHaptic) => {
    const state = redux?.store.getState() as RootState | undefined;
    if (kind !== 'none') void HAPTICS[kind]?.(state?.settings?.hapticsEnabled ?? true);
  };

  const measure = (event: LayoutChangeEvent) => {
    const width = Math.min(event.nativeEvent.layout.width, MIN_TOUCH_SIZE);
    const height = Math.min(event.nativeEvent.layout.height, MIN_TOUCH_SIZE);
    if (width !== size.width || height !== size.height) setSize({ width, height });
    onLayout?.(event);
  };

  const inline = (size.width - MIN_TOUCH_SIZE) / 2;
  const block = (size.height - MIN_TOUCH_SIZE) / 2;

  return (
    <AnimatedPressable
      accessibilityRole={onPress || onLongPress ? 'button' : undefined}
      {...props}
      onLayout={measure}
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
      {inline || block ? (
        <View style={[styles.reach, { start: inline, end: inline, top: block, bottom: block }]} />
      ) : null}
      {children}
    </AnimatedPressable>
  );
}

const styles = StyleSheet.create({
  // Part of the pressable, beyond its edges: what is smaller than a fingertip can be hit all the same.
  reach: { position: 'absolute' },
});
