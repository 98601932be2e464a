import { useRef } from 'react';
import type { GestureResponderEvent, ViewProps } from 'react-native';

import { isRightToLeft } from '@/platform/direction';

const LEAST = 50;

/** For a view that is no pager: a finger that is swept sideways over it leads to the next one or the one before. */
export function useFling(onFling: (step: 1 | -1) => void): ViewProps {
  const start = useRef<{ x: number; y: number } | null>(null);
  const placeOf = ({ nativeEvent: { changedTouches, touches } }: GestureResponderEvent) => {
    const [touch] = changedTouches;
    // With two fingers nobody leafs.
    return touch && touches.length <= 1 ? { x: touch.pageX, y: touch.pageY } : null;
  };
  return {
    onTouchStart: (event) => void (start.current = placeOf(event)),
    onTouchCancel: () => void (start.current = null),
    onTouchEnd(event) {
      const [from, to] = [start.current, placeOf(event)];
      start.current = null;
      if (!from || !to) return;
      const x = to.x - from.x;
      if (Math.abs(x) < LEAST || Math.abs(x) < 2 * Math.abs(to.y - from.y)) return;
      onFling(x < 0 === isRightToLeft() ? -1 : 1);
    },
  };
}
