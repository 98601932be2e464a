import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  type SharedValue,
} from 'react-native-reanimated';

/**
 * What becomes of a view while its page comes in from -1, stands in front at 0 and leaves up to 1: pairs of such a
 * place and the value there. `shift` is a part of the view's own width, `turn` is in degrees.
 */
export type PageCourse = Partial<
  Record<'opacity' | 'shift' | 'drop' | 'scale' | 'turn' | 'width', readonly (readonly [number, number])[]>
>;

/** Where a `SidePager` stands, under the finger too. */
export type PagePlace = SharedValue<number>;

export const usePagePlace = (): PagePlace => useSharedValue(0);

interface WithPageProps {
  place: PagePlace;
  page: number;
  course: PageCourse;
  /** Holds wherever the course says nothing, and for browsers that can't follow a finger. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

type Steps = Partial<Record<keyof PageCourse, { places: number[]; values: number[] }>>;

const stepsOf = (course: PageCourse): Steps =>
  Object.fromEntries(
    Object.entries(course).map(([name, points]) => [
      name,
      { places: points.map(([place]) => place), values: points.map(([, value]) => value) },
    ]),
  );

/** Moves as its page does. */
export function WithPage({ place, page, course, style, children }: WithPageProps) {
  // Not within the animation: the compiler takes functions that need nothing around them out of it, where it can't
  // call them any more.
  const steps = stepsOf(course);
  const moving = useAnimatedStyle(() => {
    const at = place.get() - page;
    const find = (name: keyof PageCourse, rest: number) => {
      const step = steps[name];
      return step ? interpolate(at, step.places, step.values, Extrapolation.CLAMP) : rest;
    };
    return {
      ...(course.opacity ? { opacity: find('opacity', 1) } : {}),
      ...(course.width ? { width: find('width', 0) } : {}),
      transform: [
        { translateX: `${100 * find('shift', 0)}%` as const },
        { translateY: find('drop', 0) },
        { scale: find('scale', 1) },
        { rotate: `${find('turn', 0)}deg` },
      ],
    };
  });
  return <Animated.View style={[style, moving]}>{children}</Animated.View>;
}
