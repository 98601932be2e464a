import { useLayoutEffect } from 'react';

import { useIsScreenSeen } from '@/hooks/ui/screenSeen';

const LONGEST_MS = 1000;

let seenSkeletons = 0;
const waiting = new Set<() => void>();

/** For what stands where Home's cards will be. */
export function useAwaitedCards(): void {
  const isSeen = useIsScreenSeen();
  useLayoutEffect(() => {
    if (!isSeen) return;
    seenSkeletons++;
    return () => {
      seenSkeletons--;
      // Another one may take its place at once.
      queueMicrotask(() => {
        if (!seenSkeletons) waiting.forEach((go) => go());
      });
    };
  }, [isSeen]);
}

export const areCardsAwaited = () => seenSkeletons > 0;

/**
 * Goes on once the screen that one sees awaits no cards, at once or after a while in any case. Gives back how to call it
 * off.
 */
export function afterFirstCards(goOn: () => void): () => void {
  if (!areCardsAwaited()) {
    goOn();
    return () => {};
  }
  const callOff = () => {
    clearTimeout(timer);
    waiting.delete(go);
  };
  const go = () => {
    callOff();
    goOn();
  };
  const timer = setTimeout(go, LONGEST_MS);
  waiting.add(go);
  return callOff;
}
