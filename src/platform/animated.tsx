import type { ReactNode, Ref } from 'react';
import { Pressable, View, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';
import Animated, {
  cubicBezier,
  FadeIn,
  FadeInDown,
  FadeInUp,
  FadeOut,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  ZoomIn,
  type CSSAnimationProperties,
  type CSSTransitionProperties,
} from 'react-native-reanimated';

import { isRightToLeft } from './direction';
import { useReducedMotion } from './motion';

export interface Spring {
  damping: number;
  stiffness: number;
  mass: number;
}

/** Gestures are heard only within it, and a modal stands outside that of the app. */
export { GestureHandlerRootView as GestureRoot } from 'react-native-gesture-handler';
export { cubicBezier };

export const AnimatedView = Animated.View;

/** For many at once: it has transitions, and neither comes nor goes by itself. */
export const TransitionView = Animated.View;

/** What moves a view, as part of the style of an `AnimatedView`. Times are in milliseconds. */
export const motion = (properties: Partial<CSSAnimationProperties & CSSTransitionProperties>) =>
  // React Native has types of its own for these properties.
  properties as ViewStyle;

const entrances = { fade: FadeIn, above: FadeInUp, below: FadeInDown, pop: ZoomIn };

export type Entrance = keyof typeof entrances;

/** For a view's `entering`; the pace is a spring or a duration. */
export function enter(entrance: Entrance, delay: number, pace: number | Spring) {
  const animation = entrances[entrance].delay(delay).reduceMotion(ReduceMotion.System);
  if (typeof pace === 'number') return animation.duration(pace);
  return animation.springify().damping(pace.damping).stiffness(pace.stiffness).mass(pace.mass);
}

/** For a view's `exiting`. */
export const fadeOut = (duration: number) => FadeOut.duration(duration).reduceMotion(ReduceMotion.System);

export interface ReachingPressableProps extends Omit<PressableProps, 'children' | 'style'> {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<View>;
}

const AnimatedPressable = Animated.createAnimatedComponent(Pressable);

/** Makes the pressable that can be hit within `minSize`, also where it is smaller. */
export function createPressable(minSize: number) {
  // Part of the pressable, beyond its edges. It is laid out by its style alone: measuring would hold up a list that
  // scrolls.
  const reach: ViewStyle = {
    position: 'absolute',
    top: '50%',
    start: '50%',
    width: '100%',
    height: '100%',
    minWidth: minSize,
    minHeight: minSize,
  };
  const fromLeft: ViewStyle = { ...reach, transform: [{ translateX: '-50%' }, { translateY: '-50%' }] };
  const fromRight: ViewStyle = { ...reach, transform: [{ translateX: '50%' }, { translateY: '-50%' }] };
  return function ReachingPressable({ children, ...props }: ReachingPressableProps) {
    return (
      <AnimatedPressable {...props}>
        <View style={isRightToLeft() ? fromRight : fromLeft} />
        {children}
      </AnimatedPressable>
    );
  };
}

/** Makes the hook that gives such a pressable its style, which shrinks while it is pressed. */
export function createPressScale(spring: Spring) {
  return function usePressScale(scaleTo: number) {
    const reducedMotion = useReducedMotion();
    const scale = useSharedValue(1);
    const style = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));
    const setPressed = (pressed: boolean) => {
      if (!pressed || !reducedMotion) scale.set(withSpring(pressed ? scaleTo : 1, spring));
    };
    return [style as ViewStyle, setPressed] as const;
  };
}
