import { enter, fadeOut } from '@/platform/animated';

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

// What a view enters or leaves with, as in <AnimatedView entering={enterFade()}>.

export const enterFromBelow = (index = 0, baseDelay = 0) =>
  enter('below', staggerDelay(index, baseDelay), MOTION_SPRING.gentle);

export const enterFromAbove = (delay = 0) => enter('above', delay, MOTION_DURATION.slow);

export const enterFade = (delay = 0) => enter('fade', delay, MOTION_DURATION.base);

export const enterPop = (delay = 0) => enter('pop', delay, MOTION_SPRING.pop);

export const exitFade = () => fadeOut(MOTION_DURATION.fast);
