import { useEffect, useRef, useState } from 'react';

import { useReducedMotion } from '@/platform/motion';

/** Counts up smoothly to a higher value, and shows any other at once. */
export function useCountUp(value: number, { enabled = true, durationMs = 700 } = {}): number {
  const reducedMotion = useReducedMotion();
  const [shown, setShown] = useState(value);
  const target = useRef(value);

  useEffect(() => {
    const start = target.current;
    target.current = value;
    if (!enabled || reducedMotion || value <= start) {
      setShown(value);
      return;
    }
    const begun = performance.now();
    const step = () => {
      const progress = Math.min((performance.now() - begun) / durationMs, 1);
      setShown(Math.round(start + (value - start) * (1 - (1 - progress) ** 3)));
      if (progress < 1) frame = requestAnimationFrame(step);
    };
    let frame = requestAnimationFrame(step);
    return () => cancelAnimationFrame(frame);
  }, [value, enabled, durationMs, reducedMotion]);

  return shown;
}
