import { useEffect, useState } from 'react';

import { MOTION_DURATION } from '@/theme';

/**
 * What a dialog shows, also while it leaves after that is gone. What comes meanwhile waits for it, and begins anew by
 * its `turn` as a key.
 */
export function useLeaving<Thing>(thing: Thing | null | undefined) {
  const [{ shown, turn }, show] = useState({ shown: thing ?? null, turn: 0 });
  if (thing && !shown) show({ shown: thing, turn: turn + 1 });
  const isOpen = thing === shown;
  useEffect(() => {
    if (isOpen || !shown) return;
    const timer = setTimeout(show, MOTION_DURATION.base, { shown: null, turn });
    return () => clearTimeout(timer);
  }, [isOpen, shown, turn]);
  return { shown, isOpen, turn };
}
