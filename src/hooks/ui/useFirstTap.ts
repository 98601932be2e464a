import { useState } from 'react';

const PAUSE_MS = 300;

/** Runs what a tap asks for, unless it is the second one of a double tap: that was meant for what stood there before. */
export function useFirstTap(): (work: () => void) => void {
  const [onTap] = useState(() => {
    let last = -Infinity;
    return (work: () => void) => {
      if (performance.now() - last < PAUSE_MS) return;
      last = performance.now();
      work();
    };
  });
  return onTap;
}
