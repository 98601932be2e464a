import { FadeIn, FadeInDown, FadeInUp, FadeOut, ReduceMotion, ZoomIn } from 'react-native-reanimated';

export const MOTION_DURATION = { fast: 140, base: 220, slow: 360 } as const;

export const MOTION_SPRING = {
  press: { damping: 18, stiffness: 420, mass: 0.6 },
  pop: { damping: 12, stiffness: 260, mass: 0.7 },
  gentle: { damping: 20, stiffness: 180, mass: 0.9 },
} as const;

export const PRESS_SCALE = { subtle: 0.98, standard: 0.96, strong: 0.92 } as const;

export const STAGGER_STEP_MS = 50;
export const STAGGER_MAX_ITEMS = 8;

export function staggerDelay(index: number, baseDelay = 0): number {
  return baseDelay + Math.min(index, STAGGER_MAX_ITEMS) * STAGGER_STEP_MS;
}

// What a view enters or leaves with, as in <Animated.View entering={enterFade()}>.

export function enterFromBelow(index = 0, baseDelay = 0) {
  const { damping, stiffness, mass } = MOTION_SPRING.gentle;
  return FadeInDown.delay(staggerDelay(index, baseDelay))
    .springify()
    .damping(damping)
    .stiffness(stiffness)
    .mass(mass)
    .reduceMotion(ReduceMotion.System);
}

export function enterFromAbove(delay = 0) {
  return FadeInUp.duration(MOTION_DURATION.slow).delay(delay).reduceMotion(ReduceMotion.System);
}

export function enterFade(delay = 0) {
  return FadeIn.duration(MOTION_DURATION.base).delay(delay).reduceMotion(ReduceMotion.System);
}

export function exitFade() {
  return FadeOut.duration(MOTION_DURATION.fast).reduceMotion(ReduceMotion.System);
}

export function enterPop(delay = 0) {
  const { damping, stiffness, mass } = MOTION_SPRING.pop;
  return ZoomIn.delay(delay)
    .springify()
    .damping(damping)
    .stiffness(stiffness)
    .mass(mass)
    .reduceMotion(ReduceMotion.System);
}
