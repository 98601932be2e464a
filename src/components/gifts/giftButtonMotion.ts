import type { ViewStyle } from 'react-native';

import { motion } from '@/platform/animated';
import { useReducedMotion } from '@/platform/motion';

const scaled = (scale: number) => ({ transform: [{ scale }] });
const turned = (degrees: number) => ({ transform: [{ rotate: `${degrees}deg` }] });

/** Each moves for a moment and rests until the interval is over. */
const MOTIONS = {
  pulse: motion({
    animationName: { '0%': scaled(1), '17%': scaled(1.1), '33%': scaled(1), '100%': scaled(1) },
    animationDuration: 3000,
    animationIterationCount: 'infinite',
    animationTimingFunction: 'ease-in-out',
  }),
  wobble: motion({
    animationName: {
      '0%': turned(0),
      '4%': turned(3),
      '13%': turned(-3),
      '20%': turned(2),
      '24%': turned(-1),
      '27%': turned(0),
      '100%': turned(0),
    },
    animationDuration: 3000,
    animationIterationCount: 'infinite',
    animationTimingFunction: 'ease-in-out',
  }),
  glow: motion({
    animationName: {
      '0%': { opacity: 0 },
      '20%': { opacity: 0.6 },
      '40%': { opacity: 0 },
      '100%': { opacity: 0 },
    },
    animationDuration: 5000,
    animationIterationCount: 'infinite',
    animationTimingFunction: 'ease-in-out',
  }),
};

/** For the `AnimatedView` around the gift button, while it is to draw attention. The glow is a light behind it. */
export function useGiftButtonMotion(
  isEnabled: boolean,
  type: keyof typeof MOTIONS = 'wobble',
): ViewStyle | undefined {
  const reducedMotion = useReducedMotion();
  return isEnabled && !reducedMotion ? MOTIONS[type] : undefined;
}
